namespace Torvane;

/// <summary>One of a pilot's skills: what it is, what it is worth, and what his next level adds.</summary>
public sealed class PilotSkillRow : Element
{
    public Icon icon;
    public Label name, value, gain;

    PilotSkillRow() { }

    public PilotSkillRow(float width) : base("Skill", width, 48)
    {
        Add(new Icon("bolt", 38).Pin(0, 0.5f).Out(out icon));
        Add(new Label("", 23, Ink.Ice, width - 234, 40, Align.Left).Pin(0, 0.5f).At(48, 0).Out(out name));
        Add(new Label("", 25, width: 104, height: 40, align: Align.Right).Pin(1, 0.5f).At(-82, 0).Out(out value));
        Add(new Label("", 21, Ink.Green, 72, 40, Align.Right).Pin(1, 0.5f).Out(out gain));
    }

    /// <param name="index">0 to 2; the first is his best.</param>
    public void Show(int pilot, int index, int level)
    {
        var (id, rank) = SOPilot.Of(pilot).Skills.ElementAt(index);
        var skill = SOPilotSkill.Of(id);
        icon.Set(skill.Icon);
        name.Text = Text("txt_pilot_skill" + id);
        value.Text = skill.Write(skill.ValueAt(rank, level));
        gain.Text = level < PilotManager.MostLevel ? skill.Write(skill.StepAt(rank)) : "";
    }
}
