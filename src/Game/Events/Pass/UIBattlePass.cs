/*
 * Shows the player's standing in the pass and handles the presses on it. SetInfoBattlePass redraws
 * everything from BattlePassManager, and it runs before opening and after a claim, a skipped level
 * or a purchase. Claims and skips are decided in BattlePassManager; a refusal leads to an offer or
 * a message here. The popup belongs to the season in which it was made.
 */
namespace Torvane;

/// <summary>The pass of the month, level by level: a gift for everybody at the left, and one for who has bought it at the right.</summary>
public partial class UIBattlePass : SingletonPopup<UIBattlePass>
{
    const string Tab = "btn_battle_pass";
    internal const int FromLevel = 13;

    public PlacePage page;
    public ScrollView list;
    public UIItemBattlePass[] listReward = [];
    public Label txtLevelBattle, txtSkip;
    public ProgressBar imgProgress;
    public SmallButton skipCrystal;
    public MainButton btnActive;

    /// <summary>
    /// IsOver compares it with the present season, and Skip relies on that too.
    /// </summary>
    readonly int season = BattlePassManager.GetSeasonNumber();

    internal override bool IsOver => season != BattlePassManager.GetSeasonNumber();

    internal override Action Anew => Show;

    [Tab(Place.Rewards, 30)]
    static PlaceTab PassTab() => new("medal", Tab, Show) { FromLevel = FromLevel, Sign = static () => BattlePassManager.Waiting };

    [Card(Shelf.Rewards, 10)]
    static PlaceCard PassCard() => new(Tab, Show)
    {
        FromLevel = FromLevel, Icon = "medal", Palette = "legend", Sign = static () => BattlePassManager.Waiting,
        Line = static () => Text("txt_pass_level", BattlePassManager.GetBattlePassLevel()),
        Progress = static () => Share, Left = static () => BattlePassManager.SeasonLeft,
    };

    /// <summary>
    /// Level 30 is reached at 29 * 2000 = 58000 experience. More can still be earned, and
    /// GetExpCurrent then starts over every 2000, so a complete pass needs its own case in Share
    /// and in the text.
    /// </summary>
    static bool IsComplete => BattlePassManager.GetBattlePassLevel() >= BattlePassManager.MaxLevel;

    /// <summary>How much of the level is done.</summary>
    static float Share => IsComplete ? 1 : BattlePassManager.GetExpCurrent() / (float)BattlePassManager.LevelExp;

    public static void Show()
    {
        Instance.SetInfoBattlePass(isJumpLv: true);
        _instance.Open();
    }

    public void SetInfoBattlePass(bool isJumpLv)
    {
        var level = BattlePassManager.GetBattlePassLevel();
        txtLevelBattle.Text = Text("txt_pass_level", level);
        imgProgress.Value = Share;
        imgProgress.text.Text = IsComplete ? Text("btn_done") : $"{Grouped(BattlePassManager.GetExpCurrent())} / {Grouped(BattlePassManager.LevelExp)}";
        skipCrystal.Host.SetActive(!IsComplete);
        txtSkip.Host.SetActive(!IsComplete);
        // The cost is a whole-number division by 100, so it is 0 when fewer than 100 points are
        // missing: at 1950 of 2000, 50 / 100 gives 0.
        skipCrystal.Text = BattlePassManager.SkipCost == 0 ? Text("btn_free") : Grouped(BattlePassManager.SkipCost);
        var isBought = BattlePassManager.GetBattlePassBuyed() == 1;
        btnActive.Host.SetActive(!isBought);
        SetRoom(isBought);
        foreach (var row in listReward)
            row.Refresh(level);
        page.foot.ShowSigns();
        // The row of the present level has the index level - 1, so this goes to the one before it
        // and leaves the last reached gift in sight. At level 1 the index would be -1, hence the
        // Max.
        if (isJumpLv)
            list.Offset = list.OffsetOf(listReward[Math.Max(0, level - 2)].Rect);
    }

    /// <summary>The last bit of a level is free, and nobody is asked about it.</summary>
    public void ClickSkipCrystal()
    {
        if (BattlePassManager.SkipCost == 0)
            Skip();
        else
            DialogConfirm.Show(Text("msg_skip_level"), Skip, picture: static () => new PriceTag("crystal", BattlePassManager.SkipCost, 52));
    }

    /// <summary>
    /// Called at once for a free skip, or later from the dialog. The month may have changed while
    /// the dialog was open.
    /// </summary>
    void Skip()
    {
        if (IsOver)
            return; // he has been asked about another month
        if (BattlePassManager.SkipLevel())
            SetInfoBattlePass(isJumpLv: true);
        else
            UIDialogBuyItem.ShowNotEnoughCrystal(BattlePassManager.SkipCost);
    }

    public void ClickActiveBattle() => UIActiveBattle.Show();

    /// <summary>A gift of a level, which counts from 0.</summary>
    public void ClickClaimItem(int level, bool isPaid)
    {
        // A claim takes everything that waits, on both sides, so all rows are redrawn and not just
        // this one. If it fails on the paid side without the pass, the pass is offered.
        if (BattlePassManager.Claim(level, isPaid))
            SetInfoBattlePass(isJumpLv: false);
        else if (isPaid && BattlePassManager.GetBattlePassBuyed() == 0)
            UIActiveBattle.Show();
        else
            ToastManager.Show(Text("msg_pass_locked", level + 1));
    }
}
