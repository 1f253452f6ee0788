namespace Torvane;

/// <summary>Counts on a label from one number to another, or shows the best result so far: <c>label.CountUp(4200)</c>.</summary>
public class RollNumber : Component
{
    public long begin, end;
    public float timeRoll = 1;

    /// <summary>Shows the highest endless wave.</summary>
    public bool highWave;

    /// <summary>The one beside it, where no other is set.</summary>
    public Label mesh { get => field ??= Get<Label>(); set; }

    long? shown;
    bool hugs;

    public void Roll(long start, long finish, float time)
    {
        (begin, end, timeRoll) = (start, finish, time);
        if (!Tweens.Running(this))
            hugs = mesh.Hug;
        Tweens.Stop(this);
        Write(begin);
        if (begin == end)
            return;
        if (hugs)
        {
            // What stands beside it stays where it is while the number grows.
            mesh.Hug = false;
            mesh.Rect.Size = mesh.Measure(Grouped(Math.Max(begin, end)));
        }
        Tweens.Drive(this, 0, 1, timeRoll, share => Write(begin + (long)((end - begin) * (double)share))).With(Ease.Linear).Unscaled().Then(() =>
        {
            mesh.Hug = hugs;
            Write(begin = end);
        });
    }

    /// <summary>Goes on from the number that stands there. The first one is there at once.</summary>
    public void RollTo(long value)
    {
        if (value != end || shown == null)
            Roll(shown ?? value, value, timeRoll);
    }

    /// <summary>The best result so far is a new one.</summary>
    public void UpdateHighScore()
    {
        Write(EndlessLevelGenerator.GetHighestWave());
        mesh.Blink();
    }

    protected override void OnEnabled()
    {
        if (highWave)
            Write(EndlessLevelGenerator.GetHighestWave());
        else if (begin != end)
            Roll(begin, end, timeRoll);
    }

    void Write(long value)
    {
        shown = value;
        mesh.Text = Grouped(value);
    }
}
