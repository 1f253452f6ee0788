/*
 * Builds one line with a skill's sign, name and new level, invisible until it is needed.
 * LevelUpSkill fills it, slides it in while it fades in, and fades it out after a stay. The same
 * line is reused for later skills, so each call first clears what the last one left running.
 */
namespace Torvane;

/// <summary>A line that tells of a skill's new level, and is gone soon.</summary>
public sealed class UISkillItem : Image
{
    const float Coming = 0.25f, Stay = 2, From = -320;

    public class Data(RaduvizoZSkill skill, int nextLevel)
    {
        public readonly CardData Card = skill.CardData;
        public int NextLevel = nextLevel;
    }

    public SkillSign icon;
    public Label name, nextLevel;
    public CanvasGroup group;

    UISkillItem() { }

    public UISkillItem(int row) : base("ui/fade", 300, 64, Ink.Deep.Fade(0.8f))
    {
        Add(new SkillSign(58).Pin(0, 0.5f).At(10, 0).Out(out icon));
        Add(new Label("", 23, width: 210, height: 30, align: Align.Left) { Outline = 2.5f }.Pin(0, 0.5f).At(76, 14).Out(out name));
        Add(new Label("", 23, Ink.Gold, 210, 30, Align.Left) { Outline = 2.5f }.Pin(0, 0.5f).At(76, -14).Out(out nextLevel));
        Add(new CanvasGroup { Alpha = 0 }.Out(out group));
        // Rows stand 70 apart: row 0 at 200, row 1 at 130.
        this.Pin(0, 0.5f).At(0, 200 - row * 70);
    }

    public void LevelUpSkill(Data data)
    {
        icon.Show(data.Card);
        name.Text = data.Card.Name;
        nextLevel.Text = Text("run_level", data.NextLevel);
        // Without this, the fade-out of an earlier message could hide the new one too soon.
        Tweens.Stop(group);
        group.Alpha = 0;
        // X is set to 0 and not read, because a call during a slide would otherwise take the
        // half-way place as the goal.
        var place = Rect.AnchoredPosition with { X = 0 };
        Rect.AnchoredPosition = place with { X = From };
        Rect.AnchoredMoveTo(place, Coming).With(Ease.OutBackBy(0.8f));
        group.FadeTo(1, Coming).Then(() => group.FadeTo(0, Coming).Delay(Stay));
    }
}
