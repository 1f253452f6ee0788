/*
 * Announces a talent that was just learned, with its icon, its name and what it gave. Show fills
 * the parts that Build made and then opens the popup; the frame and the OK button both close it
 * through ClickOk.
 */
namespace Torvane;

/// <summary>A new weapon, a new card, or something else that will be felt in the next run.</summary>
public class UIRunTalent : SingletonPopup<UIRunTalent>
{
    public Image talentIconPopup;
    public Label talentNamePopup, descriptionPopup;

    public static void Show(RaduvizoZTalentSO talent)
    {
        var ui = Instance;
        // The parts are filled before Open, and replaced at each showing, so nothing of an earlier
        // talent remains.
        ui.talentIconPopup.Picture = talent.Icon;
        (ui.talentNamePopup.Text, ui.descriptionPopup.Text) = (talent.Name, talent.Gave);
        ui.Open();
    }

    public void ClickOk() => Hide();

    protected override Element Build() => new PopupFrame(Text("title_run_talent"), 580, 590, ClickOk)
    {
        new Rays(420).At(0, 128),
        new Image("ui/hex", 190, 190, palette: Tier.Legend.Palette()) { new Image(Picture.White, 104, 104).At(0, 4).Out(out talentIconPopup) }.At(0, 128)
            .Breathing(),
        new Label("", 36, width: 500, height: 50) { Outline = 3, Capitals = true }.At(0, -4).Out(out talentNamePopup),
        new Label("", 26, Ink.Ice, 490, 116, wrap: true).At(0, -88).Out(out descriptionPopup),
        new MainButton(Text("title_ok"), ClickOk, 300).At(0, -216),
    };
}
