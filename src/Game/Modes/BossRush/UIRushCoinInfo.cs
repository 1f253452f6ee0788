/*
 * Lists what each league pays in raid coins for one boss level, with the player's own league in
 * gold. Show stores the level in a static field before opening, because Build reads it for the
 * amounts and the caption.
 */
namespace Torvane;

/// <summary>How many raid coins a win at a level pays in each league.</summary>
public sealed class UIRushCoinInfo : SingletonPopup<UIRushCoinInfo>
{
    const float Width = 480;

    static int level;

    public static void Show(int of)
    {
        level = of;
        Instance.Open();
    }

    protected override Element Build()
    {
        var leagues = new Column(10);
        // Leagues count from 1 and their names from 0. The names set the number of rows, so a name
        // added there also needs a medal and coins for its league.
        for (var league = 1; league <= UIBossRush.strLeague.Length; league++)
            leagues.Add(new Well(Width - 60, 70)
            {
                UIBossRush.MedalOf(league, 50).Pin(0, 0.5f).At(14, 0),
                new Label(Text(UIBossRush.strLeague[league - 1]), 27, league == GAMESTATE.raidLeague.league ? Ink.Gold : Color.White, 200, 40, Align.Left)
                    .Pin(0, 0.5f).At(80, 0),
                new Label($"{NewbieEventManager.GetRaidCoinByLeague(league, level)}", 30, width: 90, height: 40, align: Align.Right).Pin(1, 0.5f).At(-66, 0),
                new Icon("gold", 40) { Picture = RewardLook.Of(TypeRewardAll.BOSS_RUSH_COIN).Icon }.Pin(1, 0.5f).At(-14, 0),
            });
        return new PopupFrame(Text("txt_raid_coin"), Width, 600, OnCloseClick)
        {
            new Label(Text("txt_coins_by_league", level), 25, Ink.Ice, Width - 60, 40).At(0, 210),
            leagues.At(0, -36),
        };
    }
}
