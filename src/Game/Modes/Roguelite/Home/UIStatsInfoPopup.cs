/*
 * Presents one weapon over a screen and lets the player mount it. Make has to come first: it
 * builds the sheet, fills the fields and joins the button to EquipButtonClick. Show with a weapon
 * then writes its data and leaves an action in OnEquipButtonClick that knows this weapon, so the
 * same popup serves one weapon after another. The plain Show only opens it with all rows hidden.
 */
namespace Torvane;

/// <summary>A weapon of the roguelite mode: its level, what it does, and the button that mounts it.</summary>
public class UIStatsInfoPopup : UICanvas
{
    const float Width = 600, RowHeight = 44;

    /// <summary>
    /// Replaced at each showing of a weapon; null before the first, when a press only plays the
    /// sound.
    /// </summary>
    public Action OnEquipButtonClick;

    /// <summary>Holds a row for each figure.</summary>
    public Column statRect;

    /// <summary>The weapon, and its shadow behind it.</summary>
    public Image icon, fadeIcon;
    public Label popupName, popupLevel, descriptionText;
    /// <summary>
    /// A label's index is the number of its figure, as in StatNames and GetWeaponStats.
    /// </summary>
    public List<Label> statsText = [];
    public UIButton EquipButton;
    public Sound equipWeaponAudio = "Power Up";

    /// <summary>All of this over a screen, hidden at first.</summary>
    public static Sheet Make(out UIStatsInfoPopup popup)
    {
        var ui = popup = new() { statRect = new(6, Width - 80) };
        for (var i = 0; i < RaduvizoZStatDataSO.WeaponData.Figures; i++)
        {
            var text = new Label("", 25, Ink.Ice, Width - 110, RowHeight, Align.Left);
            // The label goes straight into its well, because SetStats hides a row through the
            // label's parent.
            ui.statRect.Add(new Well(Width - 80, RowHeight) { text });
            ui.statsText.Add(text);
        }
        var sheet = new Sheet("Weapon", dark: 0.72f)
        {
            ui,
            new UIAlphaAnim(),
            new UIEventPopupCanvasComponent { CloseAction = ui.Hide, CloseActions = RaduvizoZManager.CloseActions },
            new Panel(Width, 800)
            {
                new UIScaleAnim(),
                new Icon("missile", 300) { Tint = Ink.Cyan.Fade(0.15f) }.At(0, 210).Out(out ui.fadeIcon),
                new Icon("missile", 170).At(0, 210).Out(out ui.icon),
                new Label("", 38, width: Width - 80, height: 50) { Outline = 3 }.At(0, 90).Out(out ui.popupName),
                new Label("", 26, Ink.Gold).At(0, 50).Out(out ui.popupLevel),
                new Label("", 24, Ink.Ice, Width - 80, wrap: true).At(0, -2).Out(out ui.descriptionText),
                ui.statRect.Pin(0.5f, 1).At(0, -450),
                new MainButton("", null, 320, 96) { new UIType1Button().Out(out ui.EquipButton) }.Pin(0.5f, 0).At(0, 40),
                new CloseButton(null).Pin(1, 1).At(14, 14).Out(out ui.closeButton),
            },
        }.Hidden();
        // EquipButton is only set while the sheet above is being made, so it can't be joined any
        // earlier.
        ui.EquipButton.OnClick = ui.EquipButtonClick;
        ui.OnInit();
        return sheet;
    }

    public override void Show()
    {
        // Every row is hidden here, and Show with a weapon brings back those that have a figure.
        base.Show();
        for (var i = 0; i < statsText.Count; i++)
            SetStats(i, null);
    }

    /// <summary>One that is still coming stays.</summary>
    public override void Hide()
    {
        // Ignored while an animation still runs, and that goes for the call after mounting too:
        // the weapon is then mounted, but the popup stays.
        if (Array.TrueForAll(Anims, static anim => anim.state == UIAnim.ANIM.NONE))
            base.Hide();
    }

    /// <summary>A weapon as it is at present.</summary>
    public void Show(RaduvizoZ.CONSTANTS.WEAPON_NAME weapon)
    {
        var (mode, index) = (RaduvizoZManager.Instance, (int)weapon);
        // Weapons count from 1 and the data from 0, so weapon 3 is read at 2. NONE must not come
        // in here.
        var data = mode.WeaponDatas[index - 1];
        // Must come before the rows are written, since it hides them all.
        Show();
        UIUpdate(index, mode.GetWeaponLevel(index));
        SetIcon(data.CardData.Icon);
        SetName(data.CardData.Name);
        SetDescription(data.CardData.LocalizeDescription);
        for (var i = 0; i < statsText.Count; i++)
        {
            var (name, figure) = (data.StatNames[i], mode.GetWeaponStats(index, i));
            // A figure of 0 hides its row. The first one is a plain number and the others get a
            // percent sign, so 5 reads "+5" or "+5%".
            SetStats(i, figure == 0 ? null : Text(() => Text("txt_x_is", Text(name), $"<color=#5DFFA0>+{Decimal(figure)}{(name == data.StatNames[0] ? "" : "%")}</color>")));
        }
        // Keeps the weapon of this showing. The button is updated before Hide, which may leave the
        // popup open.
        OnEquipButtonClick = () =>
        {
            ShipStatsManager.Instance.Weapon = weapon;
            UIUpdate(index, mode.GetWeaponLevel(index));
            Hide();
        };
    }

    /// <param name="index">Of the weapon.</param>
    public void UIUpdate(int index, int level)
    {
        // Compares numbers that both count from 1, unlike the index used for WeaponDatas.
        var isEquipped = index == (int)ShipStatsManager.Instance.Weapon;
        EquipButton.SetState(isEquipped ? UIButton.STATE.SELECTING : UIButton.STATE.OPENING);
        EquipButton.SetData(Text(isEquipped ? "btn_run_equipped" : "btn_run_equip"));
        popupLevel.Text = Text("run_level", level);
    }

    public void SetIcon(Picture picture) => icon.Picture = fadeIcon.Picture = picture;

    public void SetName(string text) => popupName.Text = text;

    public void SetDescription(string text) => descriptionText.Text = text;

    /// <param name="text">None hides the row.</param>
    public void SetStats(int index, string text)
    {
        // The parent is the well around the label, so its background goes as well.
        statsText[index].Transform.Parent.Host.SetActive(text != null);
        if (text == null)
            return;
        statsText[index].Text = text;
        // A row may just have come back or changed its text, so the column is laid out anew.
        statRect.Rebuild();
    }

    void EquipButtonClick(int index)
    {
        OnEquipButtonClick?.Invoke();
        SoundManager.instance.PlaySoundFx(equipWeaponAudio);
    }
}
