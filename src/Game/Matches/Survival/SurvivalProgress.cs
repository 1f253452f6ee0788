namespace Torvane;

/// <summary>The way from the last wave that everybody had to reach to the next one, and how far the player is on it.</summary>
public sealed class SurvivalProgress : Component
{
    const int Wide = 128;

    public ProgressBar slider = new(Wide, 0, Ink.Gold, 22, "");
    public Label FromWave = new("", 20, Ink.Ice) { Outline = 2 }, ToWave = new("", 24, Ink.Gold) { Outline = 2 };

    int currentTargetWave, lastTargetWave, myLastWave;

    /// <summary>Its parts, side by side.</summary>
    public Row Bar => new(8) { this, FromWave, slider, ToWave };

    public void OnUpdateProgess(int myWave, int targetWave)
    {
        if (targetWave != currentTargetWave)
        {
            (lastTargetWave, currentTargetWave) = (currentTargetWave, targetWave);
            slider.Value = 0;
            ToWave.Transform.PunchScale(0.3f, 0.4f, 4);
        }
        if (myWave != myLastWave)
            slider.text.Transform.PunchScale(0.3f, 0.3f, 4);
        myLastWave = myWave;
        (FromWave.Text, ToWave.Text, slider.text.Text) = (UISurvivalGame.FormatWave(lastTargetWave),
            UISurvivalGame.FormatWave(targetWave), UISurvivalGame.FormatWave(myWave));
        slider.Value = (myWave - lastTargetWave) / (float)Math.Max(1, targetWave - lastTargetWave);
    }
}
