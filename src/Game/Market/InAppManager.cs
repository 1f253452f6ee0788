namespace Torvane;

/// <summary>
/// Buys packs of the store for credit. The store keeps each order that was paid until the game
/// says that it is granted for good, and the mark of what was granted lies in the player's own
/// store beside the things themselves: so a pack comes once and whole, whenever the program ends.
/// </summary>
public static partial class InAppManager
{
    /// <summary>The orders of which the store still knows, one after another.</summary>
    const string Granted = "GrantedOrders";

    const string LastCredit = "StoreCredit";

    static readonly Lazy<Dictionary<IapStatus, Action<Purchase>>> grants =
        new(static () => Marked.Methods<GrantsAttribute>().ToDictionary(static found => found.Mark.Family,
            static found => found.Method.CreateDelegate<Action<Purchase>>()));

    /// <summary>What was granted when the program began: that much is on the disk.</summary>
    static string[] stored;

    /// <summary>In hundredths, as the store has last told it.</summary>
    public static int Credit { get; private set; }

    /// <summary>"4.99".</summary>
    public static string GetPrice(string product) => Product.Write(Product.Price(product) ?? 0);

    public static bool CanPay(string product) => Credit >= Product.Price(product);

    /// <summary>Nobody shall see unasked what he cannot pay. What has no price is no pack, and always in reach.</summary>
    public static bool IsInReach(string product) => Product.Price(product) == null || CanPay(product);

    /// <summary>Asks the player, takes the credit and grants the pack. What goes wrong is told by itself.</summary>
    /// <param name="whenDone">For the screen that sells; a pack does not need it.</param>
    public static void PurchaseProduct(string product, int pack, IapStatus family, Action<PurchaseCallBack> whenDone = null, bool isSale = false, int extra = 0)
    {
        whenDone ??= static _ => { };
        var seller = ZELPlugins.PopupManager.Instance.Top;
        if (Product.Price(product) is not { } price || !CanGrant(family, pack))
        {
            Log.Error($"Nobody sells {product} as pack {pack} of {family}");
            whenDone(new(false));
        }
        else if (!Web.Reachable)
        {
            ToastManager.Show(Text("msg_check_internet"));
            whenDone(new(false, cancel: true));
        }
        else if (Credit < price)
            Refuse(price, whenDone);
        else
        {
            var items = family switch
            {
                IapStatus.BuyItem => ShopPacks.Shown(pack, isSale),
                IapStatus.UnLock or IapStatus.NewShip => [new(Ships.Kind(pack), 0)],
                IapStatus.BestSale => BestSalePacks.Of(pack, extra),
                IapStatus.FlashSale => UIFlashSale.Items(pack - 1),
                _ => PackTable.Of(family, pack),
            };
            var title = (family, pack) switch // of what the shop sells and no picture shows
            {
                (IapStatus.SkipAds, _) => Text("txt_no_videos"),
                (IapStatus.BuyItem, ShopPacks.DoubleGold) => Text("title_double_gold"),
                _ => "",
            };
            DialogConfirm.Show(Text("msg_buy_for_credit", Product.Write(Credit - price)), Pay,
                () => whenDone(new(false, cancel: true)), title: title,
                picture: () => Ware(items, price, Color.White));
        }

        void Pay()
        {
            if (seller is { IsShowed: false } or { IsOver: true }) // its offer has ended while he was asked
            {
                ToastManager.Show(Text("txt_offer_over"));
                whenDone(new(false, cancel: true));
                return;
            }
            var order = new Order { id = WKUtils.NewId_FromRandomLong(), product = product, family = family, pack = pack, isSale = isSale, extra = extra };
            WaitScene.ShowProcessInapp();
            RequestBehaviour.PostRequest(new BuyRequest { order = order }, reply =>
            {
                WaitScene.HideProcessInapp();
                if (reply.status == Reply.OK)
                {
                    Take(reply);
                    whenDone(Fulfil(order));
                }
                else if (reply.status == StoreResponse.TooDear)
                {
                    Credit = reply.credit;
                    Refuse(price, whenDone);
                }
                else
                {
                    DialogConfirm.Show(Text("msg_payment_fail"));
                    whenDone(new(false));
                }
            });
        }
    }

    /// <summary>Asks the store how the player stands, and grants what was paid for in a run that ended too early.</summary>
    public static void Visit()
    {
        stored ??= ReadGranted();
        RequestBehaviour.PostRequest(new StoreRequest { granted = stored, credit = WKEncryptedData.HasKey(LastCredit) ? DecodeData.Get(LastCredit) : null },
            static reply =>
        {
            if (reply.status != Reply.OK)
                return;
            if (reply.isLost)
                DialogConfirm.Show(Text("msg_world_lost"));
            Take(reply);
            var paid = reply.paid ?? [];
            foreach (var order in paid)
                Fulfil(order);
            WKEncryptedData.SetString(Granted, string.Join(' ', ReadGranted().Where(id => paid.Exists(order => order.id == id))));
            DialogInapp.Refresh();
        });
    }

    static void Take(StoreResponse reply)
    {
        Credit = reply.credit;
        DecodeData.Set(LastCredit, Credit);
        foreach (var renewed in reply.renewed ?? [])
            HandleSubscriptions.ReceiveSubscriptionProduct(renewed, buyItem: false, "");
        BestSale.Follow(reply.sale, reply.saleMonth, ItemManager.ConvertTimestampToUTCtime(reply.saleEnd));
        GoldInapp.UpdateUI();
        if (GoldInapp.instanceExists)
            GoldInapp.Instance.ActiveSpriteSale();
    }

    static bool CanGrant(IapStatus family, int pack) => grants.Value.ContainsKey(family) || PackTable.Of(family, pack).Length > 0;

    static string[] ReadGranted() => WKEncryptedData.GetString(Granted).Split(' ', StringSplitOptions.RemoveEmptyEntries);

    /// <summary>What is bought, and its price.</summary>
    static Column Ware(PackItem[] items, int price, Color ink)
    {
        var ware = new Column(16);
        if (items.Length > 0)
            ware.Add(PackCard.Cells(items, 500));
        ware.Add(new PriceTag("credit", Product.Write(price), 46, ink));
        ware.Rebuild();
        return ware;
    }

    static void Refuse(int price, Action<PurchaseCallBack> whenDone)
    {
        DialogConfirm.Show(Text("msg_not_enough_credit", Product.Write(Credit)), picture: () => Ware([], price, Ink.Danger));
        whenDone(new(false));
    }

    /// <summary>Once for each order. All changes are made in this frame, and so are saved together.</summary>
    internal static PurchaseCallBack Fulfil(Order order)
    {
        var known = ReadGranted();
        if (order is not { id: not null } || known.Contains(order.id) || !CanGrant(order.family, order.pack))
            return new(false);
        WKEncryptedData.SetString(Granted, string.Join(' ', known.Append(order.id)), skipSaveGap: true);
        var purchase = new Purchase(order);
        if (grants.Value.TryGetValue(order.family, out var grant))
            grant(purchase);
        else
            purchase.GivePack();
        var isFirst = DecodeData.Get("FirstBuyInapp") == 0;
        if (isFirst)
            DecodeData.Set("FirstBuyInapp", 1);
        Stored.AddInt("TimesPurchase", 1);
        NewQuestManager.SetDailyQuestProgress(NewDailyQuestID.MAKE_PURCHASE, 1);
        NewbieEventManager.CompleteAniversaryQuest(Product.Price(order.product) ?? 0);
        CalcVip(order.product, out var points, out var newLevel);
        UpdateProfileBehaviour.OnFulfillIap(order.product, points, newLevel, order.id);
        AnalysticManager.IAP(order.product, Product.Price(order.product) ?? 0, isFirst);
        purchase.ShowResult();
        DialogGetVipPoint.Show(points);
        IFollowsPlayer.RefreshAll();
        return new(true, vipPoint: points, transactionId: order.id);
    }
}
