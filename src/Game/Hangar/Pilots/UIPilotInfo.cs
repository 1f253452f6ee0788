/*
 * Shows a single pilot in a popup, either the player's own or one whose level the caller hands in.
 * Show takes the popup instance, whose controls Build has made, overwrites the picture, name,
 * level line, squads and skill rows, and only then opens it. It changes nothing about the pilot.
 */
namespace Torvane;

/// <summary>One pilot and his skills, wherever he is met: as a prize, or with another player.</summary>
public class UIPilotInfo : SingletonPopup<UIPilotInfo>
{
    public PilotPicture imgPilot;
    public Label txtName, txtLevel, txtSquads;
    public PilotSkillRow[] skills;

    /// <param name="isPlayer">Off, he belongs to somebody else and has this level.</param>
    public static void Show(int pilot, bool isPlayer = true, int pilotLevel = 1)
    {
        var ui = Instance;
        var level = isPlayer ? PilotManager.GetPilotLevel(pilot) : pilotLevel;
        var data = SOPilot.Of(pilot);
        ui.imgPilot.Show(pilot);
        ui.txtName.Text = SOPilot.NameOf(pilot);
        // A pilot of the player's that is not unlocked gets a line on where he comes from in place
        // of a level. With isPlayer off that check is skipped, so the level passed in is shown.
        ui.txtLevel.Text = isPlayer && PilotManager.GetPilotUnlock(pilot) != 1
            ? Source.Tell(RewardFamily.Pilot, 0, pilot, "txt_pilot_prize")
            : Text("txt_lv_x", $"{level}/{PilotManager.MostLevel}");
        // Home and Kind count from 1 while the list counts from 0: a Home of 1 reads All[0], and a
        // value of 0 would throw.
        ui.txtSquads.Text = $"{SOPilotSquad.All[(int)data.Home - 1].squadName} · {SOPilotSquad.All[(int)data.Kind - 1].squadName}";
        for (var i = 0; i < ui.skills.Length; i++)
            ui.skills[i].Show(pilot, i, level);
        ui.Open();
    }

    public void ClickClose() => Hide();

    protected override Element Build()
    {
        // Made before the frame, because its initializer places them by index.
        skills = [new(500), new(500), new(500)];
        return new PopupFrame(null, 600, 620, ClickClose)
        {
            new PilotPicture(230).Pin(0.5f, 1).At(0, 90).Out(out imgPilot),
            new Label("", 38, width: 520, height: 50).Pin(0.5f, 1).At(0, -156).Out(out txtName),
            new Label("", 23, Ink.Cyan, 520, 32).Pin(0.5f, 1).At(0, -208).Out(out txtSquads),
            new Label("", 22, Ink.Gold, 520, 54, wrap: true).Pin(0.5f, 1).At(0, -244).Out(out txtLevel),
            skills[0].At(0, -20), skills[1].At(0, -78), skills[2].At(0, -136),
            new MainButton(Text("title_ok"), ClickClose, 280, 92).Pin(0.5f, 0).At(0, 26),
        };
    }
}
