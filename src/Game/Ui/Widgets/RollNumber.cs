using System.Globalization;

namespace Torvane;

/// <summary>Counts on a label from one number to another, or shows the best result so far, which blinks when it is new.</summary>
public class RollNumber : Component
{
    public int begin, end;
    public float timeRoll = 1;

    /// <summary>Shows the best score of the level, or the highest endless wave.</summary>
    public bool hightScore, highWave;

    public Label mesh;

    public void Roll(int start, int finish, float time)
    {
        (begin, end, timeRoll) = (start, finish, time);
        Tweens.Stop(this);
        Tweens.Drive(this, begin, end, timeRoll, value => Write((int)value)).With(Ease.Linear);
    }

    protected override void OnEnabled()
    {
        if (hightScore || highWave)
            WriteBest();
        else
            Roll(begin, end, timeRoll);
    }

    void WriteBest() => Write(highWave ? EndlessLevelGenerator.GetHighestWave() : WKEncryptedData.GetInt("HighScore" + GameManager.levelScene));

    void Write(int value) => mesh.Text = value.ToString(CultureInfo.InvariantCulture);
}
