namespace Torvane;

// The bar at the top of a screen, and the buttons on it.
public partial class GoldInapp
{
    const int LastVipWithEnergy = 13, FirstLevelWithShop = 5;

    /// <summary>The bar of the invitation screen hears nothing of friends.</summary>
    public bool InvitePvP;

    /// <summary>Shows what it was made with until something changes.</summary>
    public bool notUpdate;

    /// <summary>The shop's tabs that the buttons open: 0 coins, 1 packs, 2 items, 3 crystals.</summary>
    public int idShowGold = 3, idShowCrystal = 3;

    public CurrencyPill energyPill, goldPill, crystalPill, creditPill;
    public Ribbon labelCrystalSale;

    /// <summary>The marker of more information, where a screen has one.</summary>
    public SceneObject moreInfo;

    static bool isHeld;

    CanvasGroup canvasGroup;

    public bool IsSaleLabelShown => labelCrystalSale != null && labelCrystalSale.Host.Active;

    /// <summary>
    /// While a wheel turns or a chest is closed, its prize is the player's already, but not yet to be seen: the bar shows what he pays, and what comes in only
    /// afterwards.
    /// </summary>
    public static void Hold(bool isHeld)
    {
        GoldInapp.isHeld = isHeld;
        UpdateUI();
    }

    internal static void Write(CurrencyPill pill, long value) => pill.Value = isHeld ? Math.Min(pill.Value, value) : value;

    /// <summary>Shows the balances on the bar of this screen, if it has one, and on its buttons what can be paid.</summary>
    public static void UpdateUI()
    {
        if (!isHeld)
        {
            Scenes.FindAll<PriceButton>().ForEach(static button => button.FollowBalance());
            Scenes.FindAll<PriceTag>().ForEach(static tag => tag.FollowBalance());
        }
        if (instanceExists)
            _instance.ShowBalances();
    }

    public void ShowMoreInfo()
    {
        if (moreInfo != null)
            moreInfo.SetActive(ItemManager.GetMoreInfo() > 0);
    }

    public void HideUI(bool hide)
    {
        if (canvasGroup == null)
            canvasGroup = Host.Get<CanvasGroup>() ?? Host.AddComponent<CanvasGroup>();
        canvasGroup.Alpha = hide ? 0 : 1;
    }

    /// <summary>Meanwhile no gold counts twice.</summary>
    internal static bool HasCrystalSale => BestSale.IsOn || ItemManager.isBlackFriday;

    /// <summary>Marks the crystals while there is a sale of them.</summary>
    public void ActiveSpriteSale()
    {
        if (labelCrystalSale != null)
            labelCrystalSale.Host.SetActive((HasCrystalSale || IsBestSaleCrystal()) && ItemManager.PlayerLevel >= FirstLevelWithShop);
        if (HasCrystalSale)
            ShopPacks.DoubleAllGold(false);
    }

    public void ClickGold()
    {
        if (CanOpenShop())
            DialogInapp.Show(idShowGold, true, null, 0);
    }

    public void ClickCrystal()
    {
        if (CanOpenShop())
            DialogInapp.Show(idShowCrystal, true, null, 1);
    }

    public void ClickEnergy()
    {
        if (ItemManager.vip <= LastVipWithEnergy && CanOpenShop())
            PopupBonusEnergy.Show();
    }

    protected override void OnEnabled()
    {
        _instance = this;
        if (!notUpdate)
            ShowBalances();
        ActiveSpriteSale();
    }

    /// <summary>A page that lay over the screen had a bar of its own; the one below it counts again.</summary>
    protected override void OnDestroyed()
    {
        if (_instance != this || Scenes.FindAll<GoldInapp>().LastOrDefault() is not { } other)
            return;
        _instance = other;
        other.ShowBalances();
    }

    protected override void OnBegin()
    {
        ShowMoreInfo();
        if (!InvitePvP)
            BeginNotices();
        // A match that is found here must lead on, too.
        if (Scenes.Find<PvPRoomBehaviour>() == null)
            Host.AddComponent<PvPModeManager>();
    }

    void ShowBalances()
    {
        if (goldPill == null)
            return;
        if (energyPill != null)
            EnergyTimeManager.UpdateText();
        if (creditPill != null)
            creditPill.Value = InAppManager.Credit;
        Write(goldPill, ReadGold());
        Write(crystalPill, ReadCrystal());
    }

    /// <summary>Nothing else may be going on, and the shop comes only after the first levels.</summary>
    static bool CanOpenShop() =>
        ItemManager.allowClickShop && !ItemManager.isPlayingMiniEvent && !GAMESTATE.isWaitting && ItemManager.PlayerLevel >= FirstLevelWithShop
        && !ItemManager.isNewChest && !ItemManager.isFrozenChest && !ItemManager.isShowRetryBooster && !ItemManager.isShowRate && !ItemManager.isShowDailyGift
        && !ItemManager.isTutorial;
}
