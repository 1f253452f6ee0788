namespace Torvane;

/// <summary>What may be offered between the end of a battle and its result. At most one thing; every way ends at the result.</summary>
public partial class UIGameplay
{
    // Results
    const int Lost = 0, Won = 1, EndlessEnd = 2;

    const int ExpOfCore = 1000, SubscriptionShows = 4, BossPacks = 9, SocialLinks = 7;

    /// <summary>By kind of pack, how often it may follow a level; and the share of the draws, in percent, below which it is drawn.</summary>
    public int[] maxShowMatrix = [1, 1, 1, 1, 3, 2, 2, 2];
    static readonly int[] matrixDraws = [10, 15, 20, 25, 55, 70, 85, 100];

    public TypeBuyMatrix packShowMatrix;
    public int posShowMatrix = 1; // where in the chain it was offered
    public int typeSocialShow;

    /// <summary>The battle has ended, and its result follows.</summary>
    public bool isOver;

    /// <summary>Something has come up by itself since. One thing is enough until the next scene.</summary>
    public bool hasComeUp;

    /// <summary>The way to a result: 0 lost, 1 won, 2 the end of an endless run.</summary>
    public void ShowInappPopup(int result)
    {
        var battle = GameManager.Instance;
        isOver = true;
        if (battle.Mode.IsLevel && result == Lost)
            ItemManager.countLoseCampaign++;
        if (GAMESTATE.CHINA_VERSION || !battle.Mode.HasOffers)
        {
            CheckShowPopupAfterSale(result);
            return;
        }
        var action = AdmobManager.Instance.handler.GetNextAdShowAction();
        Log.Info("Next ad action: " + action);
        if (action == AdShowAction.InappPopup)
        {
            if (Rand.Range(0, 100) < ItemManager.rateInappPopupEndgame && ItemManager.PlayerLevel > 12 && ItemManager.IsOfferAllowed())
                CheckShowInapp(result, Rand.Range(0, 100) < ItemManager.ratePopupMatrixEndgame && IsAllowShowMatrix());
            else
                CheckShowPopupAfterSale(result);
        }
        else if (action == AdShowAction.AdmobShow && CrossAdsManager.ShowInterAd(() => CheckShowPopupAfterSale(result)))
            return;
        else if (CanOfferRetry(battle) && ItemManager.countLoseCampaign >= Rand.Range(3, 6))
        {
            ItemManager.countLoseCampaign = 0;
            hasComeUp = true;
            EndgameBonusController.Instance.ResetCooldown();
            UIRetryBooster.Show(() => CheckShowPopupAfterSale(result));
            WaitForEyes();
        }
        else
            CheckShowPopupAfterSale(result);
    }

    /// <summary>What every offer does when it closes. One that went with the battle leads nowhere.</summary>
    public void CheckShowPopupAfterSale(int result)
    {
        var battle = GameManager.Instance.OrNull();
        switch (result)
        {
            case Lost: battle?.ShowLose(); break;
            case Won: battle?.ShowWin(); break;
            case EndlessEnd: battle?.ShowEndLess(); break;
        }
    }

    /// <summary>Goes on by one step in the order of offers.</summary>
    public void CheckShowInapp(int result, bool isMatrix)
    {
        if (isMatrix && CheckShowPopupMatrix())
        {
            ItemManager.CountOffer();
            hasComeUp = true;
            OfferMatrix(1, ShowResult);
            WaitForEyes();
            return;
        }
        ItemManager.typeInappShow = NextOffer(ItemManager.typeInappShow);
        var isOffered = ItemManager.typeInappShow switch
        {
            1 => UIStarterPack3Day.IsOffered && InAppManager.IsInReach(UIStarterPack3Day.Product) && Offer(UIStarterPack3Day.Show),
            2 => OfferSale(ShowResult),
            3 => !MonthlySubscriptionManager.HasAll && UIMonthlySubscription.IsInReach && Offer(UIMonthlySubscription.Show),
            4 => OfferPackOfTheDay(ShowResult),
            _ => false,
        };
        hasComeUp |= isOffered;
        if (isOffered)
        {
            ItemManager.CountOffer();
            WaitForEyes();
        }
        else
            ShowResult();

        void ShowResult() => CheckShowPopupAfterSale(result);

        bool Offer(Action<Action> show)
        {
            show(ShowResult);
            return true;
        }
    }

    /// <summary>Whoever gives up twice has not meant what lies there by then.</summary>
    static void WaitForEyes() => ZELPlugins.PopupManager.Instance.Top?.WaitForEyes();

    /// <summary>Draws a kind of matrix pack, and answers whether it may still be shown.</summary>
    public bool CheckShowPopupMatrix()
    {
        var draw = Rand.Range(0, 100);
        var pack = Array.FindIndex(matrixDraws, limit => draw < limit);
        if (ItemManager.GetCountMatrixEndgame(pack) >= maxShowMatrix[pack])
            return false;
        packShowMatrix = (TypeBuyMatrix)pack;
        return true;
    }

    static bool CanOfferRetry(GameManager battle) =>
        EndgameBonusController.Instance.IsCooldownPassed() && IronSourceManager.IsRewardVideoAvailable
            && ItemManager.PlayerLevel > 8 && battle.Mode.IsLevel;

    static int NextOffer(int offer)
    {
        switch (offer)
        {
            case 0:
                return ItemManager.GetDayTotalPlay() > 3 ? 2 : 1;
            case 1 or 2:
                var subscription = ClientSubscriptionManager.showSubscription;
                if (ItemManager.isShowedSub || ItemManager.GetCountShowSub((int)subscription) > SubscriptionShows)
                    return 4;
                if (subscription == SubscriptionState.Nothing)
                    return offer;
                ItemManager.isShowedSub = true;
                return 3;
            default:
                return 4;
        }
    }

    bool OfferSale(Action whenClosed)
    {
        var item = BestSale.IsOn ? 0 : DailySale.Pack;
        if (BestSale.IsOn && BestSale.IsInReach)
            UIBestSale.Show(ItemManager.packBestSaling, whenClosed);
        else if (item != 0 && InAppManager.IsInReach(DialogSaleItem.ProductOf(item, true)) && ItemManager.IsShowSalePack(item, true))
            DialogSaleItem.Show(item, true, whenClosed);
        else
            return TryOfferMatrix(2, whenClosed);
        return true;
    }

    bool OfferPackOfTheDay(Action whenClosed)
    {
        ItemManager.showedPack = ItemManager.GetSalePackRandom();
        var pack = (int)ItemManager.showedPack;
        if (CheckShowBossPack())
        {
            var next = NextBossPack;
            DialogBossPack.Show(next, null, whenClosed);
            WKEncryptedData.SetInt("BossPackShowed2", next + 1);
        }
        else if (CheckShowSocial())
            UIGoSocial.Show(typeSocialShow, whenClosed);
        else if (TryOfferMatrix(3, whenClosed))
            return true;
        else if (ItemManager.GetCountNotSaleShow(pack) <= 2
            && InAppManager.IsInReach(DialogSaleItem.ProductOf(pack, false)) && ItemManager.IsShowSalePack(pack, false))
        {
            DialogSaleItem.ShowRandom(whenClosed, false);
            ItemManager.SetCountNotSaleShow(pack, true);
            ItemManager.typeInappShow = 0;
        }
        else
            return false;
        return true;
    }

    bool TryOfferMatrix(int position, Action whenClosed)
    {
        if (!IsAllowShowMatrix() || !CheckShowPopupMatrix())
            return false;
        OfferMatrix(position, whenClosed);
        return true;
    }

    void OfferMatrix(int position, Action whenClosed)
    {
        posShowMatrix = position;
        UIBuyMatrix.Show(whenClosed);
    }

    /// <summary>Has a ship earned enough experience for an expert core?</summary>
    static bool IsAllowShowMatrix()
    {
        var isAllowed = Enumerable.Range(1, 10).Any(static ship => Inventory.GetExpExpert(ship) >= ExpOfCore);
        Log.Info("IsAllowShowMatrix: " + isAllowed);
        return isAllowed;
    }

    /// <summary>The first that was neither shown nor bought.</summary>
    static int NextBossPack =>
        Enumerable.Range(WKEncryptedData.GetInt("BossPackShowed2", 1), BossPacks + 1).First(static pack => WKEncryptedData.GetInt("BossPack" + pack) == 0);

    /// <summary>One boss pack for each sixteen levels.</summary>
    static bool CheckShowBossPack()
    {
        var next = NextBossPack;
        var reached = ItemManager.PlayerLevel / 4 / 4;
        Log.Info($"Boss pack {next}, reached {reached}");
        return next <= BossPacks && next <= reached && DialogBossPack.IsInReach(next);
    }

    /// <summary>Chooses the first link to a community whose time has come again.</summary>
    bool CheckShowSocial()
    {
        for (var link = 1; link <= SocialLinks; link++)
            if (PopupSocialNetwork.Address(link) != "" && ItemManager.PauseLeft("TSOSHOW2" + link, UIGoSocial.Days * TimeSpan.SecondsPerDay) == TimeSpan.Zero)
            {
                typeSocialShow = link;
                Log.Info("typeSocialShow: " + link);
                return true;
            }
        return false;
    }
}
