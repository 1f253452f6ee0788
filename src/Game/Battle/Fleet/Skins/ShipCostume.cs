namespace Torvane;

/// <summary>The costumes that ships can wear; a costume is stored by its number.</summary>
public enum ShipCostume
{
    NONE, HALLOWEEN, WORLDCUP, CHRISTMAS, DRAGONFIRE, CELESTIAL, VOIDSHADOW, CHRISTMAS24, LUNARNY25, VALENTINE25, STPATRICK25, VIP15, EASTER25, ZEL25, SUMMER25,
}
