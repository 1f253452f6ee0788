/*
 * Shows the offer of a replacement ship and passes the player's choice on to UIGameplay. Build
 * lays out the sheet and fills the fields, OnBegin ties the clicks, and each showing runs
 * OnEnabled, which picks the buttons by Screen.countRelife and then has ChangeShipBackUp and
 * ShowWay fill in the ship and the progress. The ship, energy and gold set there are what the
 * click handlers send later, so the player pays what was shown. The gold and crystal offers pass
 * through HasEnergy first; the video goes straight on.
 */
namespace Torvane;

/// <summary>
/// Offers to fight on in another ship, in place of the lost one: for a video, or for energy and gold; the second time for energy and a crystal.
/// </summary>
public class UiBackUpShip : Singleton<UiBackUpShip>
{
    const float Way = 500, Ring = 250, ShipHeight = 190;

    public Button btnVideo, btnGold, btnCrystal, btnRelife, btnSkip;
    public Image imgLifeTime, imgBackUpShip;
    public ProgressBar imgProgressLevel;
    public Label txtWave, txtShip, txtCrystal, txtGold;
    public PriceTag txtEnergyTimeGold, txtEnergyTimeCrystal;

    /// <summary>The player's ship, on its way through the level.</summary>
    public Element rectShipDecor;

    public CanvasGroup group;
    public int goldCost, requierdEnergy;

    /// <summary>From 0, as the battle counts ships.</summary>
    int ship;

    static UIGameplay Screen => UIGameplay.instance;

    /// <summary>
    /// btnRelife is left out here because Build hands it its action when it makes the button.
    /// </summary>
    protected override void OnBegin()
    {
        btnSkip.Clicked += ClickSkip;
        btnVideo.Clicked += ClickBackUpVideo;
        btnGold.Clicked += ClickBackUpGold;
        btnCrystal.Clicked += ClickBackUpCrystal;
    }

    protected override void OnEnabled()
    {
        const float Come = 0.25f;
        _instance = this;
        goldCost = GameManager.Instance.Mode.ReviveGold;
        txtGold.Text = Grouped(goldCost);
        txtCrystal.Text = "x1";
        var revives = Screen.countRelife;
        // No revive yet brings gold, and video if one is ready; exactly one brings only the
        // crystal; from two on, none of the three is shown.
        var hasVideo = revives == 0 && IronSourceManager.IsRewardVideoAvailable;
        btnVideo.Host.SetActive(hasVideo);
        btnGold.Host.SetActive(revives == 0);
        btnCrystal.Host.SetActive(revives == 1);
        if (hasVideo)
            AnalysticManager.VideoPopupShow(PlacementName.BackUpShip);
        ChangeShipBackUp();
        ShowWay();
        UISaveMe.ComeUp(group);
        imgBackUpShip.Transform.LocalScale = Vector2.Zero;
        // Starts once Come has passed and runs unscaled, so the ship still pops up if the game's
        // time stands still; OnDisabled sets the scale back to 1.
        imgBackUpShip.Transform.ScaleTo(1, 2 * Come).With(Ease.OutBack).Delay(Come).Unscaled();
    }

    protected override void OnDisabled() => Time.Scale = 1;

    public void ChangeShipBackUp()
    {
        // The mode counts ships from 0, while skins, icons and names count from 1, hence each ship
        // + 1 below. The energy price follows the same number: ship 3 is shown as number 4 and
        // costs 4 energy.
        ship = GameManager.Instance.Mode.BackUpShip(Screen.countRelife);
        requierdEnergy = ship + 1;
        // Both price tags are filled, though at most one of their buttons is visible, so this
        // needn't know which offer is on.
        foreach (var energy in new[] { txtEnergyTimeGold, txtEnergyTimeCrystal })
        {
            energy.Set("energy", requierdEnergy);
            energy.amount.Text = "x" + requierdEnergy;
        }
        var skin = ItemManager.GetSkinActive(ship + 1);
        imgBackUpShip.Picture = IconConfig.GetShipSkinSprite(ship + 1, skin);
        txtShip.Text = ShipName(ship + 1, skin);
    }

    public void ClickBackUpGold()
    {
        if (HasEnergy())
            Screen.ClickBackUpShipGold(ship, requierdEnergy, goldCost);
    }

    public void ClickBackUpCrystal()
    {
        if (HasEnergy())
            Screen.ClickBackUpShipCrystal(ship, requierdEnergy, 1);
    }

    public void ClickBackUpVideo() => Screen.ClickBackUpShipVideo(ship);

    /// <summary>Gives the battle up.</summary>
    public void ClickSkip()
    {
        Screen.HideSaveMe();
        Screen.ShowInappPopup(0);
    }

    public static Sheet Build()
    {
        // Made first, because the Out calls below write each widget into its fields while the
        // sheet is being put together.
        var ui = new UiBackUpShip { group = new() };
        return new Sheet("BackUpShip", 0.66f)
        {
            ui,
            ui.group,
            new PopupFrame(Text("title_backup_ship"), 620, 860)
            {
                new Label("", 28, Ink.Ice, 560, 38).At(0, 334).Out(out ui.txtWave),
                new ProgressBar(Way, 0, Ink.Cyan, 22).At(0, 292).Out(out ui.imgProgressLevel),
                new Icon("ship", 52).Turned(-90).At(-Way / 2, 292).Out(out ui.rectShipDecor),
                new Image("ui/glow", 420, 420, Ink.Cyan.Fade(0.35f)).At(0, 92),
                new Image("ui/battle/countdown", Ring, Ring, Ink.Cyan).At(0, 92).Out(out ui.imgLifeTime),
                new Image("ui/icons/ship", ShipHeight, ShipHeight) { KeepAspect = true }.At(0, 92).Out(out ui.imgBackUpShip),
                new Label("", 36, Ink.Gold).At(0, -62).Out(out ui.txtShip),
                new Label(Text("txt_backup_ship"), 26, Ink.Ice, 520, 36).At(0, -106),
                new Row(18)
                {
                    Take("btn_take_over", null, out ui.btnVideo, new Icon(RewardVideo.Sign, 40), new Label(RewardVideo.Word("btn_watch"), 28)),
                    Take("btn_take_over", "gold", out ui.btnGold, new Icon("gold", 36), new Label("", 26).Out(out ui.txtGold),
                        new PriceTag("energy", 0, 26).Out(out ui.txtEnergyTimeGold)),
                    Take("btn_take_over", "purple", out ui.btnCrystal, new Icon("crystal", 36), new Label("", 26).Out(out ui.txtCrystal),
                        new PriceTag("energy", 0, 26).Out(out ui.txtEnergyTimeCrystal)),
                }.At(0, -206),
                UISaveMeTemplate.Other("heart", "btn_relife_free", static () => Screen.Offer(isBackUp: false)).At(0, -308).Out(out ui.btnRelife),
                new SmallButton(Text("btn_skip"), width: 240, palette: "dark").At(0, -380).Out(out ui.btnSkip),
            }.At(0, 20),
        };
    }

    /// <summary>A button that says what it does, and below that what it takes.</summary>
    static PushButton Take(string text, string palette, out Button field, params Element[] price)
    {
        // The row with the words moves up to 26 to make room for the well at -21, which holds the
        // price parts in the order given.
        var button = new PushButton(Text(text), null, 268, 124, palette);
        button.row.At(0, 26);
        var well = new Image("ui/well", 236, 46);
        var row = new Row(6);
        foreach (var part in price)
            row.Add(part);
        well.Add(row);
        button.Add(well.At(0, -21));
        field = button;
        return button;
    }

    void ShowWay()
    {
        // Without a level manager it falls back to the first wave of one, so the popup can still
        // be drawn.
        var (wave, waves) = LevelManager.instanceExists ? (LevelManager.Instance.waveIndex, LevelManager.Instance.waveLength) : (0, 1);
        txtWave.Text = Text("msg_wave_reached", wave + 1, waves);
        if (BossHealthBar.Percent is { } left)
            txtWave.Text += " · " + Text("txt_boss_left", left);
        // Max keeps a level of no waves from dividing by zero, and the clamp keeps the ship on the
        // bar. Wave index 4 of 10 reads as wave 5 but gives a share of 0.4, since only finished
        // waves count.
        var share = Math.Clamp(wave / (float)Math.Max(1, waves), 0, 1);
        imgProgressLevel.Value = share;
        // The bar is Way wide and centred on 0, so a share of 0.4 puts the ship at -50 and a share
        // of 0 at -250, its left end. The height 292 must match that of the bar in Build.
        rectShipDecor.At((share - 0.5f) * Way, 292);
    }

    bool HasEnergy()
    {
        // On too little energy it opens the energy popup and returns false, so the caller drops
        // the click and the player has to press again.
        if (EnergyTimeManager.CheckEnoughEnergy(requierdEnergy))
            return true;
        PopupBonusEnergy.Show(requierdEnergy);
        return false;
    }
}
