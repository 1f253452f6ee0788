using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>
/// Asks before one thing is bought, and where the player cannot pay tells what is missing and how to get it. The answers are the caller's; every way out
/// but Yes is a No.
/// </summary>
public partial class UIDialogBuyItem : SingletonPopup<UIDialogBuyItem>
{
    /// <summary>Its number as an item; those of the other boosters are their places on the screen before a battle.</summary>
    public const int SlowMotion = 15;

    const int FirstForGold = 5, LastForGold = 8;

    /// <summary>What the item numbers stand for; bombs and shields have kinds of their own.</summary>
    static readonly TypeRewardAll[]
        items = [ITEM_POWER, ITEM_SUPER, ITEM_LIFE, ITEM_BOMB, ITEM_SHIELD], bombs = [ITEM_BOMB, ITEM_BOMB_THUNDER, ITEM_BOMB_DRAGONFIRE],
        shields = [ITEM_SHIELD, ITEM_SHIELD_ICE, ITEM_SHIELD_FIRE, ITEM_SHIELD_LA];

    public Label txtName, txtContent, txtDesc;
    public ItemCell imgItem;
    public PushButton btnBuy, btnAds;

    /// <summary>To where the player can earn what he lacks.</summary>
    public PushButton btnWay;
    public Label txtWay;

    Action YesAction, NoAction;

    /// <summary>To where he can earn it, else out: Enter pays no crystals.</summary>
    internal override Action TabAction => btnWay.Host.Active ? btnWay.Click : Hide;

    /// <summary>Asks before one item is bought.</summary>
    /// <param name="gold">The price, in crystals unless <paramref name="costGold"/>.</param>
    public static void Show(int item, int gold, Action OnYesAction, Action OnNoAction = null, int typeBomb = 0, int typeShield = 0, string desc = "",
        bool costGold = false, string name = "", TypeRewardAll itemType = NONE)
    {
        var kind = itemType != NONE ? itemType : typeShield != 0 ? shields.ElementAtOrDefault(typeShield) : typeBomb != 0 ? bombs.ElementAtOrDefault(typeBomb)
            : item == SlowMotion ? ITEM_SLOW : items.ElementAtOrDefault(item);
        var isGold = costGold || item is >= FirstForGold and <= LastForGold;
        Instance.Open(string.IsNullOrEmpty(name) ? Text("btn_buy") : name, Text("txt_do_you_buy_item"),
            kind, 1, desc, (isGold ? "gold" : "crystal", gold), OnYesAction, OnNoAction);
    }

    /// <summary>Tells what is missing. With a Yes there is a way to get it, for so many crystals where that is gold.</summary>
    /// <returns>False where nothing is missing: then nothing is shown, for he would pay in vain.</returns>
    public static bool ShowEnough(TypeEnough typeEnough, int valueItem, int crystal, Action OnYesAction, Action OnCloseAction)
    {
        if (valueItem <= 0)
            return false;
        switch (typeEnough)
        {
            case TypeEnough.PIECE or TypeEnough.TICKET:
                if (typeEnough == TypeEnough.PIECE && WantsPieces())
                    OnCloseAction = static () => FlashSaleManager.ShowPieceFlashSale(false);
                Instance.Open(Text("title_not_enough"), Text("txt_do_you_buy_item"),
                    typeEnough == TypeEnough.PIECE ? PIECE : TICKET_MINISHIP, valueItem, "", default, OnYesAction, OnCloseAction);
                break;
            case TypeEnough.CRYSTAL:
                Instance.Open(Text("title_not_enough"), Text("msg_not_enough_crystal_now"), CRYSTAL,
                    valueItem, Text("txt_find_crystals"), default, OnYesAction, OnCloseAction);
                break;
            default:
                Instance.Open(Text("title_not_enough"), Text("msg_not_enough_gold"), GOLD, valueItem,
                    Text("txt_gold_for_crystals"), ("crystal", crystal), OnYesAction, OnCloseAction);
                _instance.btnBuy.Interactable = GoldInapp.CheckCrystal(crystal);
                goldNeed = valueItem;
                ItemManager.typeShowEnoughAds = 1;
                break;
        }
        return true;
    }

    /// <summary>The player lacks crystals for this price.</summary>
    public static void ShowNotEnoughCrystal(int cost)
    {
        var missing = cost - DecodeData.Get(GAMESTATE.CRYSTAl);
        var (pack, product) = DialogInapp.CrystalsFor(missing);
        var isSale = InappButton.IsCrystalSale(pack);
        if (!ShowEnough(TypeEnough.CRYSTAL, missing, 0,
            () => InAppManager.PurchaseProduct(product, pack, IapStatus.BuyItem, isSale: isSale), () => OfferCrystal(missing)))
            return;
        _instance.btnBuy.icon.Host.SetActive(true);
        _instance.btnBuy.icon.Set("credit");
        _instance.btnBuy.Costs(product);
        _instance.txtDesc.Text = Text(() => Text("txt_find_crystals") + "\n" + Text("txt_crystals_at_once", ShopPacks.Shown(pack, isSale)[0].Amount));
        _instance.Fit();
    }

    /// <summary>The player lacks gold for this price, and may get the rest for crystals.</summary>
    public static void CallShowGoldEnough(int goldCost)
    {
        var missing = goldCost - DecodeData.Get(GAMESTATE.GOLD);
        var price = ItemManager.GetCrystalFromGold(goldCost);
        ShowEnough(TypeEnough.GOLD, missing, price, () =>
        {
            if (GoldInapp.CheckGold(goldCost) || !GoldInapp.TryPayCrystal(price, SpendCrystal.NotEnoughGold, null, TransactionSource.None))
                return;
            GoldInapp.UpdateGold(missing, CollectGold.NotEnoughGold, PVPType.PvP1vs1);
            UIRewardAll.ShowGold(missing);
        }, null);
    }

    /// <summary>The player lacks so many pieces. Chests hold some, and the shop sells them.</summary>
    public static void ShowNotEnoughPieces(int missing)
    {
        if (!ShowEnough(TypeEnough.PIECE, missing, 0, UIChestController.Show, null))
            return;
        _instance.txtContent.Text = Text("txt_piece");
        _instance.btnBuy.icon.Host.SetActive(true);
        _instance.btnBuy.icon.Set("chest");
        _instance.btnBuy.Text = Text("btn_chests");
        _instance.ShowWay("shop", Text("btn_shop"), DialogInapp.ShowItems);
    }

    /// <summary>Adds a way to where the player can earn what he lacks.</summary>
    public void ShowWay(string icon, string name, Action go, string hint = "")
    {
        btnWay.icon.Set(icon);
        btnWay.Text = name;
        btnWay.Clicked = () => Answer(go);
        btnWay.Host.SetActive(true);
        btnBuy.Host.SetActive(YesAction != null);
        txtWay.Text = hint;
        txtWay.Host.SetActive(hint != "");
        Fit();
    }

    public void OnClickYes()
    {
        if (YesAction == null)
            OnClickNo();
        else
            Answer(YesAction);
    }

    public void OnClickNo() => Answer(NoAction ?? OfferGold);

    /// <summary>Back is a No.</summary>
    public override void Hide() => OnClickNo();

    void Open(string title, string content, TypeRewardAll kind, int amount, string desc, (string Currency, int Amount) price, Action yes, Action no)
    {
        (YesAction, NoAction) = (yes, no);
        (txtName.Text, txtContent.Text) = (title, content);
        var look = RewardLook.Of(kind);
        (imgItem.icon.Picture, imgItem.Tier, imgItem.amount.Text) = (look.Icon, look.Tier, amount > 1 ? ItemRewardAll.ValueText(kind, amount) : "");
        txtDesc.Text = desc;
        txtDesc.Host.SetActive(!string.IsNullOrEmpty(desc));
        btnBuy.Host.SetActive(true);
        btnBuy.Interactable = true;
        btnBuy.icon.Host.SetActive(price.Currency != null);
        if (price.Currency != null)
            btnBuy.icon.Set(price.Currency);
        btnBuy.Text = price.Currency == null ? Text(yes == null ? "title_ok" : "btn_buy") : Grouped(price.Amount);
        btnAds.Host.SetActive(false);
        Fit();
        Open();
    }

    /// <summary>Whoever collects pieces is offered more.</summary>
    static bool WantsPieces()
    {
        const int Many = 20;
        return ItemManager.GetPiece() > Many || ItemManager.OwnsShip(ShipPrice.FirstPieceShip);
    }
}
