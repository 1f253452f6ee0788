namespace Torvane;

/// <summary>What the hangar shows beside the choice of ships: skins, dialogs, a trial, effects and the time of a rented ship.</summary>
public partial class IconPickUpgrade
{
    const float UpgradeTime = 0.5f;

    /// <summary>Buttons to what a ship can have; each is there when what it leads to is.</summary>
    public SideCard tryNow, btnSkin, btnCostume, btnItems;

    /// <summary>These stand with the skins.</summary>
    public SideCard btnAugment, btnZarozed;

    /// <summary>How far the golden version of the ship is; it stands there too.</summary>
    public StarRow zarozedPower;

    public SceneObject fxSkinShip;      // sparkles
    public WKUI_SkinVariant skinVariant;
    public AudioSource asEvolveSwitchBack;
    public SceneObject fxUnlock, fxUpgrade;
    public CountdownPill uiRentGun;

    /// <summary>What an upgrade has brought, written over the ship. It goes with what it tells of.</summary>
    public Label txtGain;
    public CanvasGroup lookGain;

    /// <summary>The position of the skin on view.</summary>
    public int shipSkinIndex;

    /// <summary>True for half a second after each upgrade, in which the buttons wait.</summary>
    public bool isUpgrade;

    (string, int, int, int, int) gained; // what was on view then

    /// <summary>The tab, the ship and its skin, the drone and its.</summary>
    (string, int, int, int, int) OnView => (uiUpgrade.tabs.Lit, index, shipSkinIndex, uiUpgrade.currentIndexMini, uiUpgrade.indexSkinDrone);

    /// <summary>The skins of the ship are open. Ships are not changed meanwhile.</summary>
    public bool CheckSkinShow() => uiUpgrade.uiMainSkin is { Active: true };

    public void ClickSkin()
    {
        UIWingsEquip.instance.OrNull()?.OnClickOtherTab();
        ItemManager.SetClickSkin(index, 1);
        btnSkin.badge.Count = 0;
        uiUpgrade.groupMain.SetActive(false);
        uiUpgrade.uiMainSkin.SetActive(true);
    }

    /// <summary>Opens the skins of the ship on view with this one.</summary>
    public void ShowSkin(int skin)
    {
        if (!CheckSkinShow())
            ClickSkin();
        uiUpgrade.skins.ShowSkin(skin);
    }

    /// <summary>The back key leaves the skins of the ship on view. False where they are not open.</summary>
    public bool CloseSkinView()
    {
        if (!CheckSkinShow())
            return false;
        uiUpgrade.uiMainSkin.SetActive(false);
        uiUpgrade.groupMain.SetActive(true);
        spaceship[index - 1].ShowSkin();
        HandClickSpaceship(index);
        FlashSaleManager.currentSkinFlash = FlashSaleManager.GetSkinFlashSale(index);
        if (FlashSaleManager.currentSkinFlash != 0)
            FlashSaleManager.ShowSkinFlashSale(false);
        return true;
    }

    public void ShowNotiSkin() => btnSkin.badge.Count = UIUpgradeShip.CheckNotiUnlockSkin(index) || UIUpgradeShip.CheckNotiUpgradeSkin(index) ? -1 : 0;

    public void ClickShipCostume() => UICostumeShip.Show(index);

    /// <summary>The ship on view has changed its costume.</summary>
    public void ShowCostume()
    {
        mainSpaceship.Show(index, ItemManager.GetSpaceshipSkinIndex(index));
        spaceship[index - 1].ShowSkin();
    }

    public void ClickZarozedShip() => UIZarozed.Show(index - 1);

    public void OnClickAugment() => UIAugment.Show(index, shipSkinIndex);

    public bool CheckShipSkinHasAugment()
    {
        var hasAugment = LocalAugmentConfig.ShipSkinHasAugment(index, shipSkinIndex);
        btnAugment?.Host.SetActive(hasAugment);
        return hasAugment;
    }

    public void TryNow()
    {
        if (!CheckSkinShow())
            Try(index);
    }

    /// <summary>Lends a ship for one battle, in a skin or as the player wears it.</summary>
    internal static void Try(int ship, int? skin = null, int? costume = null)
    {
        var sortie = Sortie.Renew(level: 0);
        (sortie.ship, sortie.lent) = (ship - 1, new() { ship = ship, skin = skin ?? 0, costume = costume is { } worn ? (ship, worn) : default });
        if (skin is { } look)
            ItemManager.SetSpaceshipSkinIndex(ship, look);
        WaitScene.LoadScene("Loading");
    }

    /// <param name="thing">What has come to the player; without one it is the ship on view.</param>
    public void ShowFxUnlock(Element thing = null)
    {
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_UNLOCK);
        Replay(fxUnlock);
        (thing ?? mainSpaceship).Transform.PunchScale(0.2f, 0.7f, 4);
    }

    /// <param name="thing">What has become stronger; without one it is the ship on view.</param>
    public void ShowFxUpgrade(Element thing = null)
    {
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_UPGRADE);
        Replay(fxUpgrade);
        (thing ?? mainSpaceship).Transform.PunchScale(0.12f, UpgradeTime, 4).Delay(HangarLights.Charge);
        Pause();
    }

    /// <summary>The next upgrade wants a press of its own.</summary>
    internal void Pause()
    {
        isUpgrade = true;
        After(UpgradeTime, EndUpgrade);
    }

    /// <summary>Lets what was won rise from the ship, and its figure leap.</summary>
    public void ShowGain(string gain, StatRow stat = null)
    {
        const float From = 190, Way = 150, Time = 1.4f, Leave = 0.3f;
        (txtGain.Text, gained) = (gain, OnView);
        Tweens.Stop(lookGain);
        Tweens.Stop(txtGain.Transform);
        (lookGain.Alpha, txtGain.Transform.LocalScale) = (1, Vector2.Zero);
        txtGain.At(0, From);
        txtGain.Transform.ScaleTo(1, 0.35f).With(Ease.OutBackBy(2.5f)).Delay(HangarLights.Charge);
        txtGain.Rect.AnchoredMoveYTo(From + Way, Time).With(Ease.OutCubic).Delay(HangarLights.Charge);
        lookGain.FadeTo(0, Leave).Delay(HangarLights.Charge + Time - Leave);
        stat?.value.Transform.PunchScale(0.35f, 0.45f, 5).Delay(HangarLights.Charge);
    }

    /// <summary>A merged ship can be kept out of battles.</summary>
    public void CheckShowShipUsePVP()
    {
        uiUpgrade.btnUsePVP11.Host.SetActive(index > LastSoldShip && ItemManager.OwnsShip(index));
        var isOn = ItemManager.GetShipUsePvP(index) == 1;
        uiUpgrade.btnUsePVP11.note.Text = Text(isOn ? "txt_on" : "txt_off");
        uiUpgrade.btnUsePVP11.icon.Tint = Color.White.Fade(isOn ? 1 : 0.4f);
    }

    public void HideUI(bool hide)
    {
        uiUpgrade.HideUI(hide);
        if (GoldInapp.instanceExists)
            GoldInapp.Instance.HideUI(hide);
    }

    /// <summary>Golden ships come late, and only for what the player owns.</summary>
    void CheckUIMain(int ship)
    {
        const int FirstLevelWithGold = 40;
        if (btnZarozed == null)
            return;
        var golden = ItemManager.OwnsShip(ship) && ItemManager.PlayerLevel >= FirstLevelWithGold;
        btnZarozed.Host.SetActive(golden);
        zarozedPower.Count = golden ? ZarozedManager.GetZarozedShipLv(ship - 1, TypeZarozedShip.GOLDEN) : 0;
        zarozedPower.Host.SetActive(zarozedPower.Count > 0);
    }

    void CheckRentShip(int ship) => uiRentGun.Host.SetActive(Rentmanager._is_count_time && Rentmanager.rentedShip == ship);

    void ShowTimeRentShip()
    {
        if (uiRentGun.Host.ActiveSelf)
            uiRentGun.Set(Rentmanager.timeLeft);
    }

    void EndUpgrade() => isUpgrade = false;

    static void Replay(SceneObject effect)
    {
        effect.SetActive(false);
        effect.SetActive(true);
    }
}
