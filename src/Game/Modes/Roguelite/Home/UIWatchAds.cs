/*
 * Sells and gives the resources of a run: videos with a daily limit, sapphires traded for coins, a
 * sapphire pack and the map pass. UpdateUI writes every card from the stored counts and the
 * manager, and is called before opening, after each trade or video, and by Refresh. A trade is
 * settled here at once, while videos and purchases come back later, through Reward and Grant.
 * Those two are static and work without the popup. Each count is lowered and stored before its
 * reward is given.
 */
namespace Torvane;

/// <summary>Where more coins, sapphires and energy come from: some videos a day, a trade, the store, and the pass of the map.</summary>
public class UIWatchAds : SingletonPopup<UIWatchAds>, IFollowsPlayer
{
    const int BUY_XCOIN_PRICE = 10, TradedCoins = 50, PurchasesOfDay = 2;
    const string Pass = "raduvizoz_pass", Sapphires = "raduvizoz_sapphire";

    /// <summary>
    /// The number travels with the purchase, and Grant compares it to tell the two products apart;
    /// Sapphires is 2.
    /// </summary>
    enum Pack { Pass = 1, Sapphires }

    /// <summary>The videos, as the profile service counts them: what they bring, where they left off today, and how many there are.</summary>
    static readonly (TypeRewardAll Kind, int Amount, string Left, int Most)[] videos =
    [
        (TypeRewardAll.X_ENERGY, 1, GAMESTATE.X_WATCH_X_ENERGY_REMAIN, 3), (TypeRewardAll.X_COIN, 20, GAMESTATE.X_WATCH_X_COIN_REMAIN, 3),
        (TypeRewardAll.X_SAPPHIRE, 5, GAMESTATE.X_WATCH_X_SAPPHIRE_REMAIN, 1),
    ];

    /// <summary>
    /// One card for each video, at the same index as in videos.
    /// </summary>
    public ShopCard[] watch = new ShopCard[videos.Length];
    public ShopCard buyXCoinBtn, buyXSapphireBtn, buttonBuyBattlePass;

    static RaduvizoZManager Mode => RaduvizoZManager.Instance;

    static string Today => TimeFromToGoogle.Now.Date.ToString();

    public static void Show()
    {
        AnalysticManager.VideoPopupShow(PlacementName.RaduvizoZTalent);
        // The counts may have changed since the last showing, so they are written before the popup
        // opens.
        Instance.UpdateUI();
        Instance.Open();
    }

    void IFollowsPlayer.Refresh() => UpdateUI();

    public void UpdateUI()
    {
        for (var i = 0; i < videos.Length; i++)
        {
            // With 2 of 3 left the card reads "2/3"; at 0 it can't be pressed and its price is
            // dimmed.
            var left = Left(videos[i].Left);
            watch[i].Interactable = left > 0;
            watch[i].IsFree($"{left}/{videos[i].Most}");
            if (left == 0)
                watch[i].price.amount.Tint = Ink.Dim;
        }
        var purchases = Left(GAMESTATE.X_BUY_DAILY_SAPPHIRE);
        buyXSapphireBtn.Interactable = purchases > 0;
        buyXSapphireBtn.CostsCredit(Sapphires).WithRibbon($"{purchases}/{PurchasesOfDay}");
        if (purchases == 0)
            buyXSapphireBtn.price.amount.Tint = Ink.Dim;
        buyXCoinBtn.price.icon.Picture = RewardLook.Of(TypeRewardAll.X_SAPPHIRE).Icon;
        (buyXCoinBtn.price.amount.Text, buyXCoinBtn.price.amount.Tint) = ($"{BUY_XCOIN_PRICE}", Mode.XSapphire >= BUY_XCOIN_PRICE ? Color.White : Ink.Danger);
        // The pass is bought once, after which the card only says that it is owned.
        buttonBuyBattlePass.Interactable = !Mode.XMapRewardIAP;
        if (Mode.XMapRewardIAP)
            buttonBuyBattlePass.Costs("check", Text("txt_owned"));
        else
            buttonBuyBattlePass.CostsCredit(Pass);
    }

    protected override Element Build()
    {
        var frame = new PopupFrame(Text("title_run_resources"), 690, 520, () => Hide());
        for (var i = 0; i < videos.Length; i++)
        {
            // A copy for the click, because all functions made in a for loop share its variable:
            // without it each card would ask for video 3, which does not exist.
            var video = i;
            // The three cards stand at x = -224, 0 and 224.
            watch[i] = Card(videos[i].Kind, $"+{videos[i].Amount}", () => Watch(video)).At((i - 1) * 224, 90);
            frame.Add(watch[i]);
        }
        frame.Add(buyXCoinBtn = Card(TypeRewardAll.X_COIN, $"+{TradedCoins}", OnBuyXCoinButtonClick).At(-224, -122));
        frame.Add(buyXSapphireBtn = Card(TypeRewardAll.X_SAPPHIRE, "+50", () => Buy(Sapphires, Pack.Sapphires)).At(0, -122));
        frame.Add(buttonBuyBattlePass = new ShopCard(new Image("offers/pass-run", 96, 96), Text("run_pass"), () => Buy(Pass, Pack.Pass)).At(224, -122).WithTip(Text("run_pass_does")));
        return frame;

        static ShopCard Card(TypeRewardAll kind, string amount, Action click) => new(new Image(RewardLook.Of(kind).Icon, 92, 92), amount, click);
    }

    void OnBuyXCoinButtonClick()
    {
        // The card stays active without enough sapphires, so the check is made here and the player
        // is told.
        if (Mode.XSapphire < BUY_XCOIN_PRICE)
        {
            ToastManager.Show(Text("msg_run_no_sapphire"));
            return;
        }
        var present = new Present(TransactionSource.RavU_TradeXCoin, DetailSource.RavU_Reward);
        // A negative amount takes away. The token of the present goes with it, which ties the
        // price to the coins given below.
        Mode.SetXSapphire(-BUY_XCOIN_PRICE, TransactionSource.RavU_TradeXCoin, present.Token);
        present.Give(TypeRewardAll.X_COIN, TradedCoins);
        present.Show();
        UpdateUI();
    }

    void Watch(int video)
    {
        AnalysticManager.VideoPopupClick(PlacementName.RaduvizoZTalent);
        // The reward is handed over as an iterator, none of whose body runs until the player of
        // the video steps through it.
        RewardVideo.Play(video == 0 ? PlacementName.RaduvizoZMap : PlacementName.RaduvizoZTalent, Reward(video));
    }

    /// <summary>The panel may be gone by the time the video ends.</summary>
    static IEnumerator<Wait> Reward(int video)
    {
        yield return Wait.Frame;
        var (kind, amount, key, _) = videos[video];
        // The count is read again here, not taken from the click, and does not go below 0: 1
        // becomes 0, and 0 stays.
        var left = Math.Max(0, Left(key) - 1);
        DecodeData.Set(key, left);
        AnalysticManager.VideoWatched(PlacementName.RaduvizoZTalent);
        ItemManager.SetTurnDontWatchVideo(0);
        ItemManager.SetDailyVideoWatched(1);
        var present = new Present(TransactionSource.RavU_Video, DetailSource.RavU_Reward);
        // Reports the new count with the day, the index in videos and the token of the present
        // that is given next.
        UpdateProfileBehaviour.OnRavuWatchAdv(Today, video, left, present.Token);
        present.Give(kind, amount);
        present.Show();
        // Only a popup that still exists is updated; the reward has been given either way.
        if (hasInstance)
            Instance.UpdateUI();
    }

    /// <summary>
    /// Nothing is given at this point; that is left to Grant, which is marked with the same status.
    /// </summary>
    static void Buy(string product, Pack pack) => InAppManager.PurchaseProduct(product, (int)pack, IapStatus.RaduvizoZ);

    [Grants(IapStatus.RaduvizoZ)]
    static void Grant(Purchase purchase)
    {
        // The pass is only a switch in the manager and uses up none of the day's purchases, so it
        // ends here.
        if (purchase.Pack == (int)Pack.Pass)
        {
            Mode.SetXMapRewardIAP(true);
            return;
        }
        // Lowers the day's purchases from 2 to 1 to 0. The pack is given even when the count
        // already stands at 0, since it has been bought.
        var left = Math.Max(0, Left(GAMESTATE.X_BUY_DAILY_SAPPHIRE) - 1);
        DecodeData.Set(GAMESTATE.X_BUY_DAILY_SAPPHIRE, left);
        UpdateProfileBehaviour.OnRavuBuyXSapphire(Today, left, purchase.Token);
        purchase.GivePack();
    }

    /// <summary>
    /// A stored count below zero is read as none left.
    /// </summary>
    static int Left(string key) => Math.Max(0, DecodeData.Get(key));
}
