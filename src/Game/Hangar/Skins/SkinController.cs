namespace Torvane;

/// <summary>
/// The skins of the hangar's ship: one of them on view, with what it takes to have
/// it, to wear it and to make it stronger. How it looks stands in its other file.
/// </summary>
public partial class SkinController : Component, IFollowsPlayer
{
    static UIUpgradeShip Screen => UIUpgradeShip.instance;

    static IconPickUpgrade Hangar => IconPickUpgrade.instance;

    /// <summary>The ship's number.</summary>
    public int typeSpaceship;

    /// <summary>The skins on view and in use.</summary>
    public int indexShow, inActive;

    bool IsOwned => Owns(indexShow);

    int Level => ItemManager.GetPowerSkinShip(typeSpaceship, indexShow);

    int Last => Shown(typeSpaceship).Last();

    /// <summary>The skins of a ship that a player may see. One that is announced, and those after it, stay a secret until they are there.</summary>
    internal static IEnumerable<int> Shown(int ship)
    {
        var (best, next) = (ShipModel.Of(ship).BestSkin, EventConfig.instance.nextShipSkin);
        return Enumerable.Range(0, (next.x == ship && next.y > 0 && !EventConfig.CanRevealNext ? Math.Min(best, next.y - 1) : best) + 1);
    }

    /// <summary>Announced, but not to be had yet: only its shape is shown.</summary>
    internal static bool IsEmptySkin(int ship, int skin) =>
        WKDebugHotkey.instance == null && EventConfig.instance.blockedSkins.Contains(new() { x = ship, y = skin }) && !Owns(ship, skin);

    protected override void OnEnabled()
    {
        typeSpaceship = Hangar.index;
        inActive = ItemManager.GetSkinActive(typeSpaceship);
        var tried = ItemManager.skinTryNow;
        ItemManager.skinTryNow = 0;
        FillStrip();
        ShowSkin(tried != 0 ? tried : inActive);
    }

    protected override void OnFrame() => Bench.TakeKeys(Back, Next, equip, buy, upgrade, promote);

    public void Next() => ShowSkin(indexShow >= Last ? 0 : indexShow + 1);

    public void Back() => ShowSkin(indexShow == 0 ? Last : indexShow - 1);

    public void ShowSkin(int index)
    {
        index = Math.Clamp(index, 0, Last);
        var from = Math.Sign(index - indexShow);
        indexShow = Hangar.shipSkinIndex = index;
        stage.Show(typeSpaceship, index, new(from, 0));
        stage.Skin?.SetAllBlack(IsEmptySkin(typeSpaceship, index));
        Screen.SetInfoPowerSkin(index);
        Hangar.CheckShipSkinHasAugment();
        Refresh();
    }

    /// <summary>The one thing that the golden button does: wears the skin, buys it, or makes it of two others.</summary>
    public void Feature()
    {
        if (IsEmptySkin(typeSpaceship, indexShow))
            return;
        if (IsOwned)
            Equip();
        else if (SkinPrice.OfMerge(typeSpaceship, indexShow) is { } merge)
            Merge(merge);
        else if (SkinPrice.OfUnlock(typeSpaceship, indexShow) is { } price)
            Buy(price);
    }

    /// <summary>Lends the skin for one battle; the hangar then opens on it again.</summary>
    public void TryNow() => IconPickUpgrade.Try(typeSpaceship, indexShow);

    public void CelebrateUpgrade()
    {
        Hangar.ShowFxUpgrade();
        Hangar.ShowGain(Text("txt_gain_damage", GainOf(indexShow)), stat);
        stage.Transform.PunchScale(0.12f, 0.5f, 4).Delay(HangarLights.Charge);
    }

    void Equip()
    {
        inActive = indexShow;
        ItemManager.SetSkinActive(typeSpaceship, inActive);
        ItemManager.SetSpaceshipSkinIndex(typeSpaceship, inActive);
        if (IconPickUpgrade.IsFavourite(typeSpaceship))
            IconPickUpgrade.SetFavourite(typeSpaceship);
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_UPGRADE);
        stage.Transform.PunchScale(0.12f, 0.5f, 4);
        Screen.UpdateStar(typeSpaceship);
        Refresh();
    }

    void Buy(ShipPrice price)
    {
        if (SkinPrice.Obstacle(typeSpaceship) is { } obstacle)
        {
            if (ItemManager.OwnsShip(typeSpaceship))
                DialogConfirm.Show(obstacle, ClickRequireVip, title: "VIP");
            else
                ToastManager.Show(obstacle);
        }
        else if (!price.HasStones)
            ToastManager.Show(Text("txt_not_stone_upgrade"));
        else if (!price.HasMoney)
            price.ShowMissing();
        else
            Ask("txt_do_you_buy_item", price, static currency => currency switch
            {
                ResourceType.Crystal => SkinUnlockType.Crystal,
                ResourceType.Piece => SkinUnlockType.Piece,
                _ => SkinUnlockType.Gold,
            });
    }

    static void ClickRequireVip() => WaitScene.LoadScene("Vip");

    void Merge(ShipPrice price)
    {
        if (!HasParts)
            ToastManager.Show(Text("msg_need_both_skins"));
        else if (!price.HasStones)
            ToastManager.Show(Text("txt_not_stone_upgrade"));
        else
            Ask("msg_merge_skins", price, static _ => SkinUnlockType.Merge);
    }

    /// <summary>The skin and its price are those of the question, whatever is on view when it is answered; the money may have gone meanwhile.</summary>
    void Ask(string question, ShipPrice price, Func<ResourceType, SkinUnlockType> way)
    {
        var (ship, skin) = (typeSpaceship, indexShow);
        DialogConfirm.Show(Text(question), () =>
        {
            if (!price.IsAffordable || Inventory.GetUnlockShipSkin(ship, skin))
                return;
            var bindingToken = WKUtils.NewId_FromRandomLong();
            price.Pay(ShipPrice.Ware.Skin, bindingToken);
            Inventory.SetUnlockShipSkin($"{ship}{skin}", 1, way(price.Currency), bindingToken);
            AnalysticManager.BuySkin(ship, skin);
            AchivermentManager.Instance.UpdateData();
            Hangar.UpdateCP(true);
            Screen.SetInfoRequireStoneUpgrade();
            ToastManager.Show(Text("title_congratulation"));
            if (this == null || !Host.Active)
                return;
            ShowSkin(skin);
            Hangar.ShowFxUnlock();
            Equip();
            Screen.SetInfoPowerSkin(skin);
        }, title: ShipName(ship, skin), picture: () => price.WithPicture(skin));
    }

    /// <summary>The first skin comes with the ship.</summary>
    internal static bool Owns(int ship, int skin) => skin == 0 ? ItemManager.OwnsShip(ship) : Inventory.GetUnlockShipSkin(ship, skin);

    bool Owns(int skin) => Owns(typeSpaceship, skin);

    bool HasParts => Inventory.GetUnlockShipSkin(typeSpaceship, SkinMerge.FirstOf(typeSpaceship))
        && Inventory.GetUnlockShipSkin(typeSpaceship, SkinMerge.Other);
}
