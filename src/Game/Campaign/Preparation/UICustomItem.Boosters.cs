namespace Torvane;

// The boosters and the ship for this battle.
public partial class UICustomItem
{
    /// <summary>The last button, behind those of the boosters.</summary>
    const int Ship = 6;
    internal const int ShipLevel = 9;

    internal const string ShipHint = "txt_hint_ship";

    /// <summary>By button: stored as 1 once the player knows it.</summary>
    static readonly string[] known =
        ["IsUsedItemBullet", "IsUsedItemSuper", "IsUsedItemHeath", "IsUsedItemBomb", "IsUsedItemShield", "IsUsedItemSlow", "IsUsedItemSpaceShip"];

    /// <summary>Over what is lost or not open yet.</summary>
    static readonly Color dull = new(0.3f, 0.35f, 0.5f);

    public BoosterPicker boosters;
    public Tile btnSpaceship;
    public Icon imgSpaceship, lockSpaceship;
    public Image markSpaceship;
    public Label txtSpaceship, txtHint;
    public PriceTag powerSpaceship;
    public PriceTag txtCrystal;
    public SceneObject contentBoosters;

    /// <summary>The one that the result of a loss has advised, if the player comes from there.</summary>
    Booster advised;

    public BoosterCell[] cells => boosters.cells;

    public BoosterKinds kinds => boosters.kinds;

    static bool IsShipOpen => ItemManager.PlayerLevel >= ShipLevel;

    public void ClickSpaceShip()
    {
        boosters.CloseKinds();
        Touch(Ship);
        UIChooseSpaceship.Show(UIChooseSpaceship.ForLevel);
    }

    /// <summary>Shows the ship that was chosen for this battle, or the player's own.</summary>
    public void ChangeImageSpaceship(int index, bool isChoose)
    {
        var ship = (isChoose ? index : 0) + 1;
        imgSpaceship.Picture = IconConfig.GetShipSkinSprite(ship,
            ship == ItemManager.retryShip ? ItemManager.retrySkin : isChoose ? 0 : ItemManager.GetSkinActive(ship));
        txtSpaceship.Text = IsShipOpen || isChoose ? Text($"txt_ship{ship}_skin0") : Text("btn_limit_lv", ShipLevel);
        powerSpaceship.Set(SwipPrefShip.PowerShip(ship));
        btnSpaceship.Chosen = isChoose;
    }

    /// <summary>Whether the player can take it into the battle as he is.</summary>
    public bool CheckHasItem(RecommentItem item) => item == RecommentItem.ItemSpaceShip
        ? UIChooseSpaceship.HasAny
        : cells[(int)item].booster is { Left: > 0 } || cells[(int)item].booster.IsFree(0);

    void ResetBoosters()
    {
        boosters.CloseKinds();
        sortie = isEndless ? Sortie.Renew() : Sortie.Renew(Level);
        foreach (var cell in cells)
        {
            cell.booster.Kind = Booster.None;
            cell.booster.Introduce();
        }
        if (!isEndless)
            AutoRecommentItem();
        advised = isEndless ? null : Array.Find(cells, static cell => !cell.IsGift && cell.booster.kinds[0] == ItemManager.advisedBooster)?.booster;
        ItemManager.advisedBooster = TypeRewardAll.NONE;
        if (advised is { IsChosen: false })
            advised.TryChoose(0);
    }

    void ShowBoosters()
    {
        for (var i = 0; i < cells.Length; i++)
        {
            cells[i].IsOpen = cells[i].booster.IsOpen && !IsUsedUp(i);
            cells[i].news.Host.SetActive(!isEndless && cells[i].booster.level == ItemManager.PlayerLevel && !IsKnown(i));
            cells[i].Host.SetActive(i == 0 || cells[i - 1].booster.IsOpen); // and the next one, which says when it opens
        }
        btnSpaceship.Interactable = IsShipOpen && !IsUsedUp(Ship);
        lockSpaceship.Host.SetActive(IsUsedUp(Ship) || !IsShipOpen && ItemManager.startShip == 0); // a new ship begins before others can be chosen
        btnSpaceship.Host.SetActive(ItemManager.PlayerLevel >= ShipLevel - 1);
        boosters.Columns = cells.Count(static cell => cell.Host.ActiveSelf) > 4 ? 3 : 4; // in even rows
        markSpaceship.Host.SetActive(btnSpaceship.Interactable);
        ChangeImageSpaceship(ItemManager.startShip, ItemManager.startShip > 0);
        contentBoosters.SetActive(!IsYetToCome && cells[0].booster.IsOpen);
        txtHint.Text = IsYetToCome ? StarGate.Promise(ItemManager.GetAllCurrentStar())
            : UIRetryBooster.HasGift ? Text("txt_gift_comes_along")
            : advised != null ? Text(BoosterPicker.HintOf(advised))
            : Array.Find(cells, static cell => cell.news.Host.ActiveSelf) is { } news ? New(BoosterPicker.HintOf(news.booster))
            : ItemManager.PlayerLevel == ShipLevel && !IsKnown(Ship) ? New(ShipHint)
            : Array.Exists(cells, static cell => cell.booster.IsChosen) ? Text("txt_as_last_time")
            : cells[0].booster.IsOpen ? Text("msg_choose_boosters_start")
            : Text("txt_one_hit");
        boosters.Refresh();
        if (!isEndless)
            CheckRecommentItem();

        static string New(string hint) => Text(() => $"<color=#FFD45C>{Text("txt_new")}</color> {Text(hint)}");
    }

    void ShowWallet()
    {
        txtCrystal.Set(DecodeData.Get(GAMESTATE.CRYSTAl));
        txtEnergy.Set("energy", Energy);
    }

    /// <summary>Chooses what the last battle began with, as far as it is there.</summary>
    void AutoRecommentItem()
    {
        boosters.Restore();
        UIChooseSpaceship.Restore(isCampaign: true);
    }

    /// <summary>After a defeat the player is pointed to one booster that he has never tried.</summary>
    void CheckRecommentItem()
    {
        if (Level != GAMESTATE.lastLoseLevel)
            return;
        foreach (var item in Enum.GetValues<RecommentItem>())
        {
            var isOpen = item == RecommentItem.ItemSpaceShip ? IsShipOpen : cells[(int)item].IsOpen;
            if (!isOpen || IsKnown(ButtonOf(item)))
                continue;
            if (CheckHasItem(item))
                PointOut(item);
            return;
        }
    }

    static int ButtonOf(RecommentItem item) => item == RecommentItem.ItemSpaceShip ? Ship : (int)item;

    static bool IsKnown(int button) => WKEncryptedData.GetInt(known[button]) == 1;

    void PointOut(RecommentItem item)
    {
        WKEncryptedData.SetInt(known[ButtonOf(item)], 1);
        if (item == RecommentItem.ItemSpaceShip)
            imgSpaceship.Breathing(0.1f);
        else
            cells[(int)item].IsPointedOut = true;
    }

    void Touch(int button)
    {
        txtHint.Text = Text(button == Ship ? ShipHint : BoosterPicker.hints[button]);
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
        WKEncryptedData.SetInt(known[button], 1);
    }
}
