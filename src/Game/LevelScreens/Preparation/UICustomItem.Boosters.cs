namespace Torvane;

// The boosters and the ship for this battle.
public partial class UICustomItem
{
    /// <summary>The last button, behind those of the boosters.</summary>
    const int Ship = 6;
    internal const int ShipLevel = 9;

    public static string[]
        bombNameKey = ["title_booster_bomb_thunder", "title_booster_bomb_dragon"],
        bombDescKey = ["desc_booster_bomb_thunder", "desc_booster_bomb_dragon"],
        shieldNameKey = ["title_booster_shield_ice", "title_booster_shield_fire", "title_booster_shield_la"],
        shieldDescKey = ["desc_booster_shield_ice", "desc_booster_shield_fire", "desc_booster_shield_la"],
        supportNameKey = ["title_celestial_blessing"],
        supportDescKey = ["desc_celestial_blessing"];

    /// <summary>In the order of the buttons: what each one does in the battle.</summary>
    internal static readonly string[] hints = ["txt_hint_bullet", "txt_hint_super", "txt_hint_health", "txt_hint_bomb", "txt_hint_shield", "txt_hint_slow", "txt_hint_ship"];

    /// <summary>Over what is lost or not open yet.</summary>
    static readonly Color dull = new(0.3f, 0.35f, 0.5f);

    public BoosterCell[] cells = new BoosterCell[Ship];
    public Tile btnSpaceship;
    public Icon imgSpaceship, lockSpaceship;
    public Image markSpaceship;
    public Label txtSpaceship, txtHint;
    public PriceTag txtCrystal;
    public BoosterKinds kinds;
    public SceneObject contentBoosters;

    static bool IsShipOpen => ItemManager.PlayerLevel >= ShipLevel;

    /// <summary>Chooses a booster, or takes it off again. One of which none is left can be bought.</summary>
    public void ClickBooster(int button)
    {
        var booster = cells[button].booster;
        var wasChosen = booster.IsChosen;
        Touch(button);
        booster.Kind = Booster.None;
        if (HasKinds(booster))
            OpenKinds(button);
        else if (!wasChosen)
            Choose(button, 0);
        RefreshBoosters();
    }

    /// <summary>Chooses a kind of the booster, or offers it for crystals.</summary>
    public void Choose(int button, int kind)
    {
        var booster = cells[button].booster;
        var (name, text) = kind > 0 ? Describe(booster.kinds[kind]) : ("", Text(hints[button]));
        if (kind > 0)
            txtHint.Text = name;
        if (booster.TryChoose(kind))
        {
            RefreshBoosters();
            return;
        }
        Offer(this, button, booster, kind, RefreshBoosters, name, text);
    }

    /// <summary>Sells a booster, and chooses it, on a screen that may be gone by then.</summary>
    internal static void Offer(BasePopup screen, int button, Booster booster, int kind, Action changed, string name = "", string text = null)
    {
        var item = booster.kinds[0] == TypeRewardAll.ITEM_SLOW ? UIDialogBuyItem.SlowMotion : button;
        UIDialogBuyItem.Show(item, booster.Price(kind), Buy, desc: text ?? Text(hints[button]), name: name, itemType: booster.kinds[kind]);

        void Buy()
        {
            if (screen == null)
                return;
            if (booster.TryBuy(kind))
                booster.TryChoose(kind);
            else
                UIDialogBuyItem.ShowNotEnoughCrystal(booster.Price(kind));
            changed();
        }
    }

    public void ClickSpaceShip()
    {
        Touch(Ship);
        UIChooseSpaceship.Show(UIChooseSpaceship.ForLevel);
    }

    /// <summary>Shows the ship that was chosen for this battle, or the player's own.</summary>
    public void ChangeImageSpaceship(int index, bool isChoose)
    {
        var ship = (isChoose ? index : 0) + 1;
        imgSpaceship.Picture = IconConfig.GetShipSkinSprite(ship, isChoose ? 0 : WKEncryptedData.GetInt("SkinActive" + ship));
        txtSpaceship.Text = IsShipOpen ? Text($"txt_ship{ship}_skin0") : Text("btn_limit_lv", ShipLevel);
        btnSpaceship.Chosen = isChoose;
    }

    /// <summary>Whether the player can take it into the battle as he is.</summary>
    public bool CheckHasItem(RecommentItem item) => item == RecommentItem.ItemSpaceShip
        ? UIChooseSpaceship.HasAny
        : cells[(int)item].booster is { Left: > 0 } || cells[(int)item].booster.IsFree(0);

    void ResetBoosters()
    {
        CloseKinds();
        ItemManager.startShip = 0;
        foreach (var cell in cells)
            cell.booster.Kind = Booster.None;
        if (!isEndless)
            AutoRecommentItem();
    }

    void ShowBoosters()
    {
        for (var i = 0; i < cells.Length; i++)
        {
            cells[i].IsOpen = cells[i].booster.IsOpen && !IsUsedUp(i);
            cells[i].news.Host.SetActive(!isEndless && cells[i].booster.level == ItemManager.PlayerLevel);
        }
        btnSpaceship.Interactable = IsShipOpen && !IsUsedUp(Ship);
        lockSpaceship.Host.SetActive(!btnSpaceship.Interactable);
        markSpaceship.Host.SetActive(btnSpaceship.Interactable);
        ChangeImageSpaceship(ItemManager.startShip, ItemManager.startShip > 0);
        contentBoosters.SetActive(!IsYetToCome);
        txtHint.Text = IsYetToCome ? StarGate.Promise(ItemManager.GetAllCurrentStar())
            : UIRetryBooster.HasGift ? Text("txt_gift_comes_along")
            : cells[0].booster.IsOpen ? Text("msg_choose_boosters_start")
            : Text("txt_boosters_open", cells[0].booster.level);
        RefreshBoosters();
        if (!isEndless)
            CheckRecommentItem();
    }

    void RefreshBoosters()
    {
        foreach (var cell in cells)
            cell.Refresh();
        txtCrystal.Set(DecodeData.Get(GAMESTATE.CRYSTAl));
        ShowEnergy();
    }

    /// <summary>Chooses what the last battle began with, as far as it is there.</summary>
    void AutoRecommentItem()
    {
        foreach (var cell in cells)
            cell.booster.Restore();
        var ship = WKEncryptedData.GetInt("RecordItemStartShip");
        if (ship > 0 && IsShipOpen && UIChooseSpaceship.IsReady(ship + 1))
            ItemManager.startShip = ship;
    }

    /// <summary>After a defeat the player is pointed to one booster that he has never tried.</summary>
    void CheckRecommentItem()
    {
        if (Level != GAMESTATE.lastLoseLevel)
            return;
        foreach (var item in Enum.GetValues<RecommentItem>())
        {
            var isOpen = item == RecommentItem.ItemSpaceShip ? IsShipOpen : cells[(int)item].IsOpen;
            if (!isOpen || WKEncryptedData.GetInt("IsUsed" + item) == 1)
                continue;
            if (CheckHasItem(item))
                PointOut(item);
            return;
        }
    }

    void PointOut(RecommentItem item)
    {
        WKEncryptedData.SetInt("IsUsed" + item, 1);
        if (item == RecommentItem.ItemSpaceShip)
            imgSpaceship.Breathing(0.1f);
        else
            cells[(int)item].IsPointedOut = true;
    }

    void Touch(int button)
    {
        txtHint.Text = Text(hints[button]);
        CloseKinds();
        if (button == Ship)
        {
            Tweens.Stop(imgSpaceship.Transform);
            imgSpaceship.Transform.LocalScale = Vector2.One;
        }
        else
        {
            cells[button].IsPointedOut = false;
            cells[button].news.Host.SetActive(false);
        }
        if (button <= (int)RecommentItem.ItemShield)
            WKEncryptedData.SetInt("IsUsed" + (RecommentItem)button, 1);
        else if (button == Ship)
            WKEncryptedData.SetInt("IsUsed" + RecommentItem.ItemSpaceShip, 1);
    }

    // Some bombs and shields come in several kinds, once the player has found more than the plain one.

    static bool HasKinds(Booster booster) => Enumerable.Range(1, booster.kinds.Length - 1).Any(booster.IsUnlocked);

    void OpenKinds(int button)
    {
        kinds = new(cells[button], kind =>
        {
            CloseKinds();
            Choose(button, kind);
        }, () => CloseKinds());
        Host.Add(kinds.Host);
    }

    bool CloseKinds()
    {
        var wasOpen = kinds != null;
        if (wasOpen)
            kinds.Host.DestroyNow();
        return wasOpen;
    }

    /// <summary>The name of a special kind, and all that it does.</summary>
    internal static (string Name, string Text) Describe(TypeRewardAll kind) => kind switch
    {
        TypeRewardAll.ITEM_BOMB_THUNDER => (Text(bombNameKey[0]), Text(bombDescKey[0])),
        TypeRewardAll.ITEM_BOMB_DRAGONFIRE => (Text(bombNameKey[1]), Text(bombDescKey[1])),
        TypeRewardAll.ITEM_SHIELD_ICE => (Text(shieldNameKey[0]), Text(shieldDescKey[0])),
        TypeRewardAll.ITEM_SHIELD_FIRE => (Text(shieldNameKey[1]), Text(shieldDescKey[1])),
        TypeRewardAll.ITEM_SHIELD_LA => (Text(shieldNameKey[2]), Text(shieldDescKey[2])),
        _ => default,
    };
}
