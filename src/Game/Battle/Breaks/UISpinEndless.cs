using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>
/// The wheel that comes before a boss of an endless run. Half of what lies on
/// it helps the ship at once. The prize belongs to the player from the moment
/// the wheel turns; however the wheel is left, the boss comes after it. Until
/// then the battle stands still: some of the last wave may be left.
/// </summary>
public sealed class UISpinEndless : SingletonPopup<UISpinEndless>
{
    internal const int LongestPause = 900;

    const int Sectors = 6, PauseGrows = 30;

    /// <summary>The percent below which a draw stops on each sector.</summary>
    static readonly int[] rateItem = [20, 40, 60, 75, 85, 100];

    public PrizeWheel wheel;
    public SpinProgress progress;
    public PushButton btnSpin;
    public CloseButton btnClose;
    public Label txtRemainToday;
    public int indexQuay; // the sector that was drawn, from 1

    /// <summary>What lies on the wheel, sector by sector.</summary>
    public (TypeRewardAll Kind, int Amount)[] prizes = [];

    Action activeEndSpin;
    bool hasSpun;

    static int SpinsToday => WKEncryptedData.GetInt(GAMESTATE.SPIN_ENDLESS_SUCCESS);

    /// <param name="callback">What comes after the wheel.</param>
    public static void Show(Action callback)
    {
        ItemManager.isSpiningEndless = true;
        if (GameManager.Instance != null)
            GameManager.Instance.DisableSlowMotion();
        Time.Scale = 0;
        AnalysticManager.VideoPopupShow(PlacementName.SpinEndless);
        Instance.activeEndSpin = callback;
        Instance.Open();
    }

    public void ClickSpin()
    {
        if (hasSpun)
            return;
        AnalysticManager.VideoPopupClick(PlacementName.SpinEndless);
        RewardVideo.Play(PlacementName.SpinEndless, StartSpin(), "SpinEndless");
    }

    public void ClickSkip()
    {
        wheel.Hurry();
        if (hasSpun || !IsShowed)
            return;
        ItemManager.turnSkipEndless++;
        Leave();
    }

    /// <summary>The back key and the cross. A wheel that turns cannot be left, only hurried on.</summary>
    public override void Hide() => ClickSkip();

    /// <summary>On to the boss.</summary>
    public void Leave() => Hide(() =>
    {
        Release();
        activeEndSpin?.Invoke();
    });

    /// <summary>The reward popup calls it when the result of the tenth spin was claimed.</summary>
    public void CollectRewardProgress() => progress.Pay(2, Give);

    protected override Element Build() => new PopupFrame(Text("title_spin_endgame"), 660, 1010, ClickSkip)
    {
        new Rays(900).At(0, 125),
        new PrizeWheel(Sectors, 560).At(0, 125).Out(out wheel),
        new SpinProgress(PIECE).At(0, -252).Out(out progress),
        new MainButton(Text("btn_spin_video"), ClickSpin, 400, icon: RewardVideo.Sign) { new VideoStateAutoCheck() }.At(0, -366).Out(out btnSpin),
        new Label("", 22, Ink.Dim).At(0, -458).Out(out txtRemainToday),
    }.Out(out btnClose);

    protected override void OnBegin()
    {
        if (Player.Instance != null)
            Player.Instance.SetHtc(false);
        var gold = UISpinEndgame.BaseGold;
        var boosters = Boosters(gold);
        prizes = [(ENERGY, 10), Draw(boosters), (GOLD, gold), Draw(boosters), (GOLD, 2 * gold), Draw(boosters)];
        wheel.Fill([.. prizes.Select(static prize => (RewardLook.Of(prize.Kind).Icon, prize.Kind == GOLD ? Grouped(prize.Amount) : "x" + prize.Amount))]);
        WriteSpinsToday();
        progress.Show();
    }

    protected override void OnDestroyed() => Release();

    /// <summary>What the ship does not have already.</summary>
    static List<(TypeRewardAll Kind, int Amount)> Boosters(int gold)
    {
        var all = new List<(TypeRewardAll, int)>();
        if (!ItemManager.activeBoom)
            all.Add((ITEM_BOMB, 1));
        if (!ItemManager.activeInvi)
            all.Add((ITEM_SHIELD, 1));
        if (!ItemManager.life)
            all.Add((ITEM_LIFE, 1));
        all.Add(PlayerController.Instance is { } ship && ship.levelBull < PlayerController.CapOf(ship.typeBull + 1) ? (ITEM_POWER, 2) : (CRYSTAL, 1));
        all.Add((ITEM_SUPER, 1));
        if (all.Count <= 2)
            all.Add((GOLD, gold));
        return all;
    }

    static (TypeRewardAll Kind, int Amount) Draw(List<(TypeRewardAll Kind, int Amount)> boosters)
    {
        var drawn = boosters[Rand.Range(0, boosters.Count)];
        boosters.Remove(drawn);
        return drawn;
    }

    IEnumerator<Wait> StartSpin()
    {
        yield return Wait.Frame;
        if (hasSpun)
            yield break;
        hasSpun = true;
        AnalysticManager.VideoWatched(PlacementName.SpinEndless);
        var roll = Rand.Range(0, 100);
        indexQuay = Array.FindIndex(rateItem, rate => roll < rate) + 1;
        if (prizes[indexQuay - 1].Kind == CRYSTAL && ItemManager.GetTimeReceiveCrystal() >= ItemManager.max_crystal_bonus_video)
            indexQuay = 3;
        Log.Info("indexQuay:" + indexQuay);
        ItemManager.SetProgress(1);
        var won = Grant();
        if (IsDestroyed)
        {
            // The wheel is gone, but the video was seen.
            UIRewardAll.ShowItem(won);
            yield break;
        }
        btnSpin.Host.SetActive(false);
        btnClose.Host.SetActive(false);
        progress.Show();
        wheel.Turn(PrizeWheel.PlaceOf(indexQuay - 1, Sectors), () =>
        {
            WriteSpinsToday();
            UIRewardAll.ShowItem(won);
        });
    }

    /// <summary>Books the spin and gives its prize, and on the day's last one a gift.</summary>
    List<(TypeRewardAll Kind, int Amount)> Grant()
    {
        ItemManager.WriteTimestamp(GAMESTATE.COUNT_DOWN_SPINENDLESS, ItemManager.Now.AddSeconds(ItemManager.timeCappingEndless));
        ItemManager.timeCappingEndless = Math.Min(LongestPause, ItemManager.timeCappingEndless + PauseGrows);
        var token = WKUtils.NewId_FromRandomLong();
        if (UpdateProfileBehaviour.ENABLED)
            UpdateProfileBehaviour.OnSpinEndless(indexQuay, token);
        WKEncryptedData.AddInt(GAMESTATE.SPIN_ENDLESS_SUCCESS, 1);
        WKEncryptedData.AddInt(GAMESTATE.COUNT_VIDEO_BONUS_SUCCESS, 1);
        ItemManager.SetTurnDontWatchVideo(0);
        var prize = prizes[indexQuay - 1];
        var won = new List<(TypeRewardAll, int)> { (Give(prize, $"{indexQuay}", token), prize.Amount) };
        if (SpinsToday == SyncDataUtil.MAX_VIDEO_INGAME && UIGameplay.instance is { uiDoubleGold: { } offers })
            won.Add((offers.RandomGiftMaxVideo(), 1));
        return won;
    }

    /// <summary>Answers what it was: of stones there are many kinds. Power and super come down to the ship once the player has taken note.</summary>
    static TypeRewardAll Give((TypeRewardAll Kind, int Amount) prize, string description, string token)
    {
        switch (prize.Kind)
        {
            case GOLD:
                GoldInapp.UpdateGold(prize.Amount, CollectGold.SpinEndless, PVPType.PvP1vs1);
                break;
            case CRYSTAL:
                GoldInapp.UpdateCrystal(prize.Amount, CollectCrystal.SpinEndless, description, true, token, TransactionSource.SpinEndless);
                ItemManager.SetTimeReceiveCrystal(ItemManager.GetTimeReceiveCrystal() + prize.Amount);
                break;
            case ENERGY:
                ItemManager.SetPVPEnergy(prize.Amount, CollectEnergy.SpinEndless);
                break;
            case TICKET_MINISHIP:
                ItemManager.SetTicketMiniship(prize.Amount, false, token, TransactionSource.SpinEndless);
                break;
            case PIECE:
                ItemManager.AddPiece(prize.Amount, PieceSource.SpinEndGame, token, TransactionSource.SpinEndless);
                break;
            case RANDOM_EVOLVE_STONE:
                return UISpinEndgame.ClaimStone(token, TransactionSource.SpinEndless);
            case ITEM_BOMB:
                ItemInGamePlay.Instance.Give(BoosterType.Bomb);
                break;
            case ITEM_SHIELD:
                ItemInGamePlay.Instance.Give(BoosterType.Shield);
                break;
            case ITEM_LIFE:
                Player.GainLife();
                break;
            case ITEM_POWER:
                ItemManager.buffPower = true;
                break;
            case ITEM_SUPER:
                ItemManager.buffSuper = true;
                break;
        }
        if (GameManager.Instance is { hud: { } hud })
            hud.UpdateBoosters();
        return prize.Kind;
    }

    void WriteSpinsToday() => txtRemainToday.Text = Text("txt_video_watched", $"{SpinsToday}/{SyncDataUtil.MAX_VIDEO_INGAME}");

    /// <summary>The battle is as before the wheel.</summary>
    static void Release()
    {
        ItemManager.isSpiningEndless = false;
        Time.Scale = 1;
        if (GameManager.Instance != null)
            GameManager.Instance.EnableSlowMotion();
        if (Player.Instance != null)
            Player.Instance.SetHtc(true);
    }
}
