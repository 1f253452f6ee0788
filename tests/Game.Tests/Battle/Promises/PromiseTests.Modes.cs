namespace Torvane;

/// <summary>Boosters, and the things of all other modes.</summary>
public static partial class PromiseTests
{
    static IEnumerable<Promise> Modes =>
    [
        new("Power-up", Battle.Campaign, static () => Choose("PowerUp", ref ItemManager.numPower), static flown => flown.Dropped(), 1),
        new("Super Power", Battle.Campaign, static () => Choose("SuperPower", ref ItemManager.numSuper), static flown => flown.Dropped(), 1),
        new("Extra life", Battle.Campaign, static () => Choose("Life", ref ItemManager.numLife), static flown => flown.Survived(), 3),
        new("Shield", Battle.Campaign, static () => Choose("ActiveInvi", ref ItemManager.numShield), static flown => Safe(flown, GameManager.Instance.hud.btnShield), 10),
        new("Bomb", Battle.Campaign, static () => Choose("ActiveBoom", ref ItemManager.numBoom), static flown => Safe(flown, GameManager.Instance.hud.btnBomb), 2),
        new("Bomb in a hero world", Battle.Hero, static () => Choose("ActiveBoomHero", ref ItemManager.numBoom), static flown => Safe(flown, GameManager.Instance.hud.btnBomb), 2),
        new("Damage booster of the tide", Battle.Tide, static () =>
        {
            WKEncryptedData.SetInt(GAMESTATE.EVENT_BOOSTER_10, 1);
            ItemManager.SetEventBoosterUsing(GAMESTATE.EVENT_BOOSTER_10, true);
        }, static flown => flown.One(), 1 + EventConfig.instance.evbodp / 100d),
        new("Attack +3 in a run of attack 22", Battle.Run, static () =>
        {
            RaduvizoZManager.CheckingCurrentSeason(); // which would take it back
            WKEncryptedData.SetInt(GAMESTATE.X_TALENT_ACTIVE_MID + 1, 1);
        }, static flown => flown.One(), 25 / 22d),
    ];

    /// <summary>The player has one of this booster, and has chosen it in his last battle: so it is chosen again.</summary>
    static void Choose(string booster, ref int number)
    {
        WKEncryptedData.SetInt("RecordItem" + booster, 1);
        number = 1;
    }

    /// <summary>How long nothing can hurt the ship once a booster is pressed, if it is there.</summary>
    static double Safe(Flown flown, BoosterButton booster) => flown.Seconds(() =>
    {
        if (booster.Host.Active)
            booster.Click();
    }, static () => ItemManager.isInvi);
}
