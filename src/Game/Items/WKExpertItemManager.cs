namespace Torvane;

/// <summary>The expert items that exist, and the pair that the present ship carries.</summary>
public static partial class WKExpertItemManager
{
    public const int MAX_EQUIP_SLOTS = 2, RARITY_COUNT = 4;

    public static readonly List<ExpertItemInfo> expertItemInfos = ExpertItemCatalogue.Items;

    /// <summary>Those that the player can get.</summary>
    public static readonly List<ExpertItemInfo> readyExpertItemInfos = expertItemInfos.FindAll(static item => item.ready);

    public static readonly Dictionary<ExpertItemId, ExpertItemInfo> expertItemInfoDic = expertItemInfos.ToDictionary(static item => item.itemId);

    public static ExpertItem[] equippedExpertItems = new ExpertItem[MAX_EQUIP_SLOTS];

    /// <summary>On every chance roll of an item.</summary>
    public static float chanceMult = 1;

    public static float missileBarrageBaseDmg = 30;

    public static Picture missileBarrageSprite => Atlas.Load("bullets/rocket");

    /// <param name="hpPercPerSec">The share of its health that a target loses in a second.</param>
    [StandIn]
    public static void FirePiercingLaser(float hpPercPerSec, float width, bool burn) { }

    [StandIn]
    public static void StopPiercingLaser() { }

    [StandIn]
    public static void ActivateSpinShield(int numShields) { }

    [StandIn]
    public static void StopSpinShield() { }
}
