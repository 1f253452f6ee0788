namespace Torvane;

/// <summary>Names the difficulty of a level or a boss, or the special mission that is flown.</summary>
public class ModeCampaign : Component
{
    protected override void OnBegin()
    {
        var difficulty = BattleMode.Current.Difficulty;
        Host.SetActive(difficulty != null);
        if (difficulty is not var (name, tint))
            return;
        var txtMode = Get<Label>();
        txtMode.Text = Text("title_mode", name);
        txtMode.Tint = tint ?? txtMode.Tint;
    }
}
