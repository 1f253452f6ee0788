using static Torvane.CampaignDifficulty;

namespace Torvane;

// How hard a level is to be, what it pays, and what the harder ones ask for.
public partial class UICustomItem
{
    /// <summary>The chosen difficulty.</summary>
    public int index;

    /// <summary>The stars that it asks for.</summary>
    public int conditionStar;

    public SceneObject contentCampaign;
    public DifficultyTile[] txtMode = new DifficultyTile[Count];
    public Label txtRequire, txtStoneDrop;
    public PriceTag txtGoldAward;
    public Icon bonusGoldenLife, stoneBonus;
    public LevelView view;
    public Row modes;

    int shownGold;

    /// <summary>The player has won all that there is.</summary>
    bool IsYetToCome => !isEndless && Level > SyncDataUtil.MAX_LEVEL;

    /// <summary>Before the player's stars open the first harder ones there is nothing to choose.</summary>
    static bool HasChoice => ItemManager.GetAllCurrentStar() >= StarsFor(1, Hard);

    /// <summary>The difficulties that the player has beaten here.</summary>
    static int Passed => DecodeData.Get(GAMESTATE.PASS_CAMPAIGN + Level, 1);

    public void ClickBackMode() => ChooseMode(index - 1);

    public void ClickNextMode() => ChooseMode(index + 1);

    public void ChooseMode(int difficulty)
    {
        index = Math.Clamp(difficulty, Medium, Crazy);
        GameManager.difficultLevelCampaign = index;
        conditionStar = StarsFor(Level, index);
        var passed = Passed;
        for (var i = 0; i < txtMode.Length; i++)
            txtMode[i].Show(i, passed, i == index, HasStarsFor(i) ? 0 : StarsFor(Level, i));
        ShowReward(passed);
        var reason = WhyClosed() ?? (HasStars ? null : Text("msg_require_star", conditionStar));
        txtRequire.Text = reason ?? Text(index < passed ? "txt_star_won" : "txt_star_to_win");
        txtRequire.Tint = reason == null ? Ink.Dim : Ink.Danger;
        btnStart.IsClosed = reason != null;
    }

    /// <summary>All the player's stars together open the harder difficulties.</summary>
    public static int StarsFor(int level, int difficulty)
    {
        const int LateForHard = 100, LateForCrazy = 50;
        return ConfigDifficulCampaign.StarsFor(level, difficulty)
            + (difficulty == Hard && level >= LateForHard ? 30 : difficulty == Crazy && level >= LateForCrazy ? 60 : 0);
    }

    /// <summary>Is this difficulty of the level open, as far as stars go?</summary>
    public static bool HasStarsFor(int difficulty) => difficulty == Medium || ItemManager.GetAllCurrentStar() >= StarsFor(Level, difficulty);

    /// <summary>A star is left in this level, and the player's others open its difficulty.</summary>
    public static bool HasStarToWin(int level) =>
        ItemManager.CampaignStarsOf(level) is < Count and var won && (won == Medium || ItemManager.GetAllCurrentStar() >= StarsFor(level, won));

    bool HasStars => HasStarsFor(index);

    void ShowCampaign()
    {
        txtLevelCampaign.Text = Text("title_level_with_value", Level);
        contentEndless.SetActive(false);
        contentCampaign.SetActive(true);
        view.Show(Level);
        modes.Host.SetActive(!IsYetToCome && HasChoice);
        ChooseMode(Passed);
        if (!HasStars)
            ClickBackMode();
    }

    void ShowReward(int passed)
    {
        var isSubscriber = WKEncryptedData.GetInt("Golden_Subscription") == 1;
        CountTo(GameManager.GoldOfLevel(Level, index, isReplay: index < passed));
        txtGoldAward.amount.Tint = isSubscriber ? Ink.Green : Color.White;

        txtStoneDrop.Host.SetActive(index > Medium);
        txtStoneDrop.Text = Text("msg_drop", index == Hard ? "+25" : "+50");

        // The first victory over a boss brings a golden life and a stone.
        var hasBonus = index == Medium && Level % LevelManager.BossEvery == 0 && ItemManager.PlayerLevel == Level;
        bonusGoldenLife.Host.SetActive(hasBonus);
        stoneBonus.Host.SetActive(hasBonus);
        if (hasBonus && ItemManager.typeStoneBoss.ElementAtOrDefault(Level / LevelManager.BossEvery - 1) is > 0 and var stone)
            stoneBonus.Picture = RewardLook.Of(TypeRewardAll.EVOLVE_STONE_1 + (stone - 1)).Icon;
    }

    void CountTo(int gold)
    {
        const float Seconds = 0.3f;
        Tweens.Stop(txtGoldAward);
        if (IsShowed)
            Tweens.Drive(txtGoldAward, shownGold, gold, Seconds, amount => txtGoldAward.Set((int)amount)).Unscaled().Then(() => txtGoldAward.Set(gold));
        else
            txtGoldAward.Set(gold);
        shownGold = gold;
    }

    /// <summary>What keeps the player from this difficulty, beside the stars.</summary>
    string WhyClosed()
    {
        var passed = Passed;
        if (IsYetToCome)
            return Text("msg_coming_soon");
        if (index > Medium && Level == SyncDataUtil.MAX_LEVEL && index >= GameplayConfig.instance.lv200md && !WKEncryptedData.GetBool("test_b200"))
            return Text("msg_coming_soon");
        if (index == Crazy && passed <= 1)
            return Text("msg_pass_hard_mode_first");
        return index == Hard && passed < 1 ? Text("msg_pass_medium") : null;
    }
}
