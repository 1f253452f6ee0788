using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>
/// What the tide lends for one flight: what it has to win, and the gear that its shards build.
/// It leads back to the page from which it was opened.
/// </summary>
sealed class UITideTrials : SingletonPopup<UITideTrials>
{
    const int PlainShip = 1;

    /// <summary>The great prize of the summons, and the look that the board brings.</summary>
    static RewardName Summoned => RewardName.Of(Gacha.GachaManager.GetRewardType(Gacha.GachaManager.Immortal));

    static RewardName Rolled => RewardName.Of(SKIN_SHIP_134);

    public static void Show() => Instance.Open();

    /// <summary>Tries the summoned skin, with the tide's own wing.</summary>
    public void ClickSummoned() => Fly(Summoned.Owner, Summoned.Item, SuperWings.Tidal);

    /// <summary>The ship of the summer costume comes along: a button in the battle changes between the two.</summary>
    public void OnClickTryNow()
    {
        var costume = RewardName.Of(SHIP_COSTUME_SUMMER25_2);
        Fly(Rolled.Owner, Rolled.Item, SuperWings.Tidal, (ShipCostume)costume.Item);
        ItemManager.costumeTryNow = (costume.Owner, costume.Item);
    }

    public void ClickTryNowBomb() => Fly(PlainShip, bomb: BombType.Dragonfire);

    public void ClickTryNowShield() => Fly(PlainShip, shield: ShieldType.LA);

    public void ClickTryNowSupport()
    {
        Fly(PlainShip);
        ItemManager.supportTryNow = ItemManager.typeActiveSupport = (int)SupportType.CelestialBlessing;
        ItemManager.activeSupport = true;
    }

    static void Fly(int ship, int skin = 0, int wing = 0, ShipCostume costume = default, BombType bomb = default, ShieldType shield = default)
    {
        if (Manager.hasInstance)
            Manager.back = Manager.Instance.place.Lit;
        ItemManager.TryNow(ship, skin, wing, costume, bomb, shield, isEvent: true);
    }

    protected override Element Build() => new ChoiceFrame(Text("btn_try_now"), Hide,
        Way(Gacha.GachaManager.GetRewardType(Gacha.GachaManager.Immortal), ShipName(Summoned.Owner, Summoned.Item), Text("txt_tidal_wings"), ClickSummoned),
        Way(SKIN_SHIP_134, ShipName(Rolled.Owner, Rolled.Item), Text(static () => $"{Text("txt_tidal_wings")}, {Text("txt_costume_14")}"), OnClickTryNow),
        Way(ITEM_BOMB_DRAGONFIRE, Text("title_booster_bomb_dragon"), Text("txt_type_booster"), ClickTryNowBomb),
        Way(ITEM_SHIELD_LA, Text("title_booster_shield_la"), Text("txt_type_booster"), ClickTryNowShield),
        Way(ITEM_SUPP_CELESTIAL_BLESSING, Text("title_celestial_blessing"), Text("txt_type_booster"), ClickTryNowSupport));

    static ChoiceTile Way(TypeRewardAll kind, string name, string line, Action click) =>
        new("gift", name, line, click) { icon = { Picture = RewardLook.Of(kind).Icon } };
}
