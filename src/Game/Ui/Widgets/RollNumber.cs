using System.Globalization;

namespace Torvane;

/// <summary>Counts on a label from one number to another, or shows the best result so far, which blinks when it is new.</summary>
public class RollNumber : Component
{
    const int Blinks = 5;
    const float Blink = 0.15f;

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

    public void UpdateHighScore()
    {
        WriteBest();
        Run(BlinkParts());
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

    IEnumerator<Wait> BlinkParts()
    {
        for (var i = 0; i < 2 * Blinks; i++)
        {
            foreach (var part in Transform)
                part.Host.SetActive(i % 2 == 1);
            yield return Blink;
        }
    }
}
