namespace Torvane;

public class BannerTests
{
    public static TheoryData<GamePlayMode, string> Counters => new()
    {
        { GamePlayMode.Campaign, "5/10" },
        { GamePlayMode.BossRush, "FIGHT!" },
        { GamePlayMode.RaduvizoZ, "before" }, { GamePlayMode.Endless, "5" },
    };

    [Theory, MemberData(nameof(Counters))]
    public void The_wave_is_counted_as_the_mode_counts(GamePlayMode mode, string text)
    {
        using var game = new ShipGame();
        game.Battle.Mode = BattleMode.Of(mode);
        var banner = WaveDisplay.Instance;
        banner.waveText.Text = "before";
        banner.ShowWave(4, 10);
        Assert.Equal(text, banner.waveText.Text);
    }

    [Fact]
    public void Each_banner_stays_for_its_whole_time()
    {
        using var game = new ShipGame();
        var banner = WaveDisplay.Instance;
        banner.ShowWave(0, 10);
        game.Run(1.5);
        banner.ShowWave(1, 10);
        game.Run(1.5);
        Assert.True(banner.titleWave.Active);
        game.Run(0.6);
        Assert.False(banner.titleWave.Active);
    }

    public static TheoryData<GamePlayMode, int, int, Action, string, string> Titles => new()
    {
        { GamePlayMode.Campaign, 7, 2, static () => { }, "LEVEL 7", "CRAZY" },
        { GamePlayMode.BossCampaign, 11, 2, static () => { }, "Night Manta - II", "" },
        { GamePlayMode.Endless, 3, 0, static () => { }, "STAGE", "3" },
        { GamePlayMode.Campaign, 0, 0, static () => (ItemManager.isSpecialMode, ItemManager.isSpecialSkin, ItemManager.levelSpecial) = (true, true, 7), "MISSION SS7", "GET READY" },
    };

    [Theory, MemberData(nameof(Titles))]
    public void The_title_names_what_is_played(GamePlayMode mode, int level, int difficulty, Action state, string title, string below)
    {
        using var game = new ShipGame();
        state();
        WaveDisplay.Instance.ShowLevelMode(mode == GamePlayMode.Campaign ? BattleMode.Of("Level") : BattleMode.Of(mode), level, difficulty);
        Assert.Equal((title, below), (WaveDisplay.Instance.txtLevel.Text, WaveDisplay.Instance.txtMode.Text));
    }

    public static TheoryData<int, int, int, bool, string, int, int> Bosses => new()
    {
        // boss, difficulty, newer boss, an event; the name, and what the battle knows
        { 12, 2, -1, false, "Ruby Hydra - II", 12, 1 },
        { 0, 1, -1, false, "Lantern Moth - I", 1, 0 },
        { 0, 0, 5, false, "Typhus", 5, 0 },
        { 77, 3, -1, true, "Starfish", 77, 2 },
    };

    [Theory, MemberData(nameof(Bosses))]
    public void A_boss_is_named_to_the_player_and_to_the_battle(int boss, int difficulty, int newer, bool isEvent, string name, int current, int rank)
    {
        using var game = new ShipGame();
        game.Battle.Mode = BattleMode.Of(isEvent ? GamePlayMode.Event : GamePlayMode.Campaign);
        var view = NameBossView.Instance;
        view.Show(boss, difficulty, newer);
        Assert.Equal((name, current, rank), (view.nameBoss.Text, game.Battle.bossCurrent, game.Battle.bossDifficult));
        Assert.True(view.mSpriteRenderer.On);
        game.Run(2.1);
        Assert.Equal(0, view.nameBoss.Transform.LocalPosition.X, 0.01f);
        game.Run(2.5);
        Assert.False(view.mSpriteRenderer.On);
    }

    [Fact]
    public void Special_missions_name_no_boss()
    {
        using var game = new ShipGame();
        game.Battle.Mode = new MissionMode();
        NameBossView.Instance.Show(3, 1, -1);
        Assert.Equal(0, game.Battle.bossCurrent);
        Assert.False(NameBossView.Instance.mSpriteRenderer.On);
    }
}
