using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>
/// The wheel at the end of a level: six prizes, one spin, and a prize of its own for every tenth. The prize belongs to the player from the moment
/// the wheel turns; however the wheel is left, the way that led to it goes on.
/// </summary>
public partial class UISpinEndgame : SingletonPopup<UISpinEndgame>
{
    const int Sectors = 6, CrystalTable = 4, CrystalSector = 4, MostShows = 19;

    /// <summary>The first wheel comes after level 6, or after the next one.</summary>
    const int LastFreeLevel = 8;

    /// <summary>What lies where, by table: gold counts in <see cref="baseGold"/>.</summary>
    static readonly (TypeRewardAll Kind, int Amount)[][] prizes =
    [
        [(ENERGY, 10), (GOLD, 2), (GOLD, 1), (GOLD, 2), (GOLD, 1), (GOLD, 3)],
        [(ENERGY, 10), (GOLD, 2), (GOLD, 1), (CRYSTAL, 1), (GOLD, 1), (GOLD, 3)],
        [(ENERGY, 10), (GOLD, 2), (GOLD, 1), (CRYSTAL, 1), (RANDOM_EVOLVE_STONE, 1), (GOLD, 3)],
        [(CRYSTAL, 1), (GOLD, 2), (GOLD, 1), (CRYSTAL, 2), (RANDOM_EVOLVE_STONE, 1), (GOLD, 3)],
    ];

    /// <summary>By table, the percent below which a draw stops on each sector. With the crystal subscription, crystals come more often.</summary>
    public int[]
        rateItem1 = [20, 35, 55, 70, 90, 100], rateItem2 = [22, 37, 59, 69, 90, 100], rateItem3 = [31, 46, 76, 86, 92, 100],
        rateItemCrystal = [50, 65, 76, 86, 92, 100], rateItem2SubCrystal = [20, 35, 55, 70, 90, 100], rateItem3SubCrystal = [28, 43, 71, 86, 92, 100];

    public PushButton btnSpin, btnSpinFree;
    public PrizeWheel wheel;
    public CloseButton btnClose;
    public Label txtGoodLuck;
    public SceneObject bottomContent, videoGift;
    public IconButton btnSubBattle;
    public CheckBox objTick;
    public Label txtRemainToday;
    public SpinProgress progress;

    public int baseGold, typeSpin, indexQuay, timeDontShow = 3600, timeSkipSpin = 300;
    public Action activeEndSpin;

    bool hasSpun;

    /// <summary>Can the player turn it now, for a video or without one?</summary>
    public static bool CanSpin => IsFree || IronSourceManager.IsRewardVideoAvailable;

    /// <summary>Whether the wheel is still allowed today.</summary>
    public static bool MayShowMore => ItemManager.GetCountSpinEndgameShow() <= MostShows && SpinsToday < SyncDataUtil.MAX_VIDEO_INGAME;

    /// <summary>In which the wheels of a battle count: whole hundreds, by the player's level.</summary>
    internal static int BaseGold => (int)(new EndGameGoldManager().LevelToGoldReward(ItemManager.PlayerLevel, 0, 10) * 5 * 0.7f) / 100 * 100;

    static int SpinsToday => WKEncryptedData.GetInt(GAMESTATE.SPIN_ENDGAME_SUCCESS);

    internal static bool IsFirst => ItemManager.PlayerLevel <= LastFreeLevel && WKEncryptedData.GetInt("FirstSpinEndgameGold") == 0;

    static bool IsFree => IsFirst || WKEncryptedData.GetInt(GAMESTATE.SUB_BATTLE) == 1;

    (TypeRewardAll Kind, int Amount)[] Prizes => [.. prizes[typeSpin - 1].Select(prize => prize.Kind == GOLD ? (GOLD, prize.Amount * baseGold) : prize)];

    /// <summary>Draws whether the wheel takes the place of an offer.</summary>
    public static bool IsDrawn()
    {
        const int Chance = 70, FromLevel = 6, LongestPause = 3600;
        return MayShowMore && ItemManager.PlayerLevel >= FromLevel && Rand.Range(0, 100) < Chance
            && ItemManager.PauseLeft("TimeShowAgainSpin", LongestPause) == TimeSpan.Zero
            && ItemManager.PauseLeft("TimeSkipSpin", LongestPause) == TimeSpan.Zero;
    }

    /// <param name="callback">What comes after the wheel.</param>
    public static void Show(Action callback)
    {
        ItemManager.SetCountSpinEndgameShow(1);
        if (UIGameplay.instance != null)
            AnalysticManager.VideoPopupShow(PlacementName.SpinEndGame);
        Instance.activeEndSpin = callback;
        Instance.Open();
    }

    /// <summary>A wheel that turns cannot be left, only hurried on.</summary>
    public override void Hide()
    {
        wheel.Hurry();
        if (!IsShowed || ItemManager.isSpiningEndgame)
            return;
        if (!hasSpun)
        {
            // Who refuses again and again is asked less often.
            ItemManager.SetTurnDontWatchVideo(1);
            ItemManager.WriteTimestamp("TimeSkipSpin", ItemManager.Now.AddSeconds(timeSkipSpin * ItemManager.GetTurnDontWatchVideo()));
        }
        Hide(activeEndSpin);
    }

    public void ClickSkip() => Hide();

    /// <summary>Keeps the wheel away for an hour.</summary>
    public void ClickDontShowAgain(bool isOn) => ItemManager.WriteTimestamp("TimeShowAgainSpin", ItemManager.Now.AddSeconds(isOn ? timeDontShow : 0));

    public void ClickSpin()
    {
        if (hasSpun || UiSubscription.hasInstance)
            return;
        if (IsFree)
        {
            Run(StartSpin());
            return;
        }
        if (UIGameplay.instance != null)
            AnalysticManager.VideoPopupClick(PlacementName.SpinEndGame);
        RewardVideo.Play(PlacementName.SpinEndGame, StartSpin(), "SpinEndgame");
    }

    protected override void OnBegin()
    {
        baseGold = BaseGold;
        var hasCrystals = UIGameplay.instance != null && UIGameplay.instance.uiDoubleGold is { isShowCrystal: true };
        typeSpin = hasCrystals ? CrystalTable : ItemManager.PlayerLevel switch { <= 10 => 1, <= 30 => 2, _ => 3 };
        wheel.Fill([.. Prizes.Select(static prize => (RewardLook.Of(prize.Kind).Icon, prize.Kind == GOLD ? Grouped(prize.Amount) : "x" + prize.Amount))]);
        ShowWays();
        progress.Show();
    }

    /// <summary>Who has the battle subscription needs no video.</summary>
    void ClickSubscription() => UiSubscription.Show(SubscriptionState.BattleSubscription, () =>
    {
        if (this != null)
            ShowWays();
    });

    void ShowWays()
    {
        btnSubBattle.Host.SetActive(WKEncryptedData.GetInt(GAMESTATE.SUB_BATTLE) == 0);
        bottomContent.SetActive(!IsFree);
        btnSpinFree.Host.SetActive(IsFree);
        btnSpin.Host.SetActive(!IsFree);
        WriteSpinsToday();
    }

    protected override void OnDestroyed() => ItemManager.isSpiningEndgame = false;

    void WriteSpinsToday() =>
        txtRemainToday.Text = Text("txt_video_watched", $"{SpinsToday}/{SyncDataUtil.MAX_VIDEO_INGAME}");
}
