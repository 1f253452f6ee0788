using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>Boosters, and the things of all other modes.</summary>
public static partial class PromiseTests
{
    static IEnumerable<Promise> Modes =>
    [
        Chosen(ITEM_POWER, static flown => flown.Dropped(), 1),
        Chosen(ITEM_SUPER, static flown => flown.Dropped(), 1),
        Chosen(ITEM_LIFE, static flown => flown.ShotsToFall(), 2),
        Chosen(ITEM_SHIELD, static flown => SafeAfter(flown, GameManager.Instance.hud.btnShield), 10),
        Chosen(ITEM_BOMB, static flown => SafeAfter(flown, GameManager.Instance.hud.btnBomb), 2),
        Chosen(ITEM_BOMB, static flown => SafeAfter(flown, GameManager.Instance.hud.btnBomb), 2, Battle.Hero),
        Beside(PilotSquad.Mega, ITEM_LIFE, static flown => flown.ShotsToFall(), 3),
        Beside(PilotSquad.Eastern, ITEM_SHIELD, static _ => ItemInGamePlay.Instance.shieldUseCount, 2),
        Beside(PilotSquad.Suicide, ITEM_BOMB, static _ => ItemInGamePlay.Instance.bombUseCount, 2),

        new("Damage booster of the tide", Battle.Tide, static () =>
        {
            WKEncryptedData.SetInt(GAMESTATE.EVENT_BOOSTER_10, 1);
            ItemManager.SetEventBoosterUsing(GAMESTATE.EVENT_BOOSTER_10, true);
        }, static flown => flown.Damage(), 1.5),
        new("Attack +3 in a run of attack 22", Battle.Run, static () =>
        {
            RaduvizoZManager.CheckingCurrentSeason(); // which would take it back
            WKEncryptedData.SetInt(GAMESTATE.X_TALENT_ACTIVE_MID + 1, 1);
        }, static flown => flown.Damage(), 25 / 22d),
    ];

    /// <summary>A booster of which the player has one. He has chosen it for his last battle, so it is chosen again.</summary>
    static Promise Chosen(TypeRewardAll booster, Func<Flown, double> measure, double times, Battle where = Battle.Campaign) =>
        new($"{booster}, {where}", where, () =>
        {
            var one = Array.Find(Booster.All(), one => one.kinds[0] == booster);
            one.Add(1);
            one.TryChoose(0);
            one.Record(where == Battle.Hero ? "Hero" : "");
        }, measure, times);

    /// <summary>The player's own booster, and a squad that brings another one.</summary>
    static Promise Beside(PilotSquad squad, TypeRewardAll booster, Func<Flown, double> measure, double times) =>
        new($"{booster} and squad {squad}", Battle.Campaign, Squad(squad, null, 0).Take + Chosen(booster, null, 0).Take, measure, times);

    /// <summary>How long nothing can hurt the ship once a button is pressed, if it is there.</summary>
    static double SafeAfter(Flown flown, BoosterButton button) => flown.Seconds(static () => ItemManager.isInvi, () =>
    {
        if (button.Host.Active)
            button.Click();
    });
}
