/*
 * Active puts the cloud back at its start and sets two movements going: a steady sink of 10
 * seconds, and Drift, which picks a new x every 2 to 4 seconds. When the sink ends, Lift sets
 * isDone, which ends Drift, and shrinks the cloud.
 */
namespace Torvane;

/// <summary>A cloud of poison that sinks through the field, drifting from side to side, and lifts at its foot.</summary>
public class TrapPoisonArena : ArenaTrap
{
    const float Foot = -6, SinkTime = 10, LiftTime = 2;

    public SceneObject poisonFx;
    public Transform posStart;

    bool isDone;
    Tween sinking;

    public void Active()
    {
        // Comes first, or an old Drift could go on beside the new one once isDone is false again.
        HaltAll();
        Tweens.Stop(poisonFx.Transform);
        isDone = false;
        poisonFx.Transform.Position = posStart.Position;
        poisonFx.Transform.LocalScale = Vector2.One;
        poisonFx.SetActive(true);
        sinking.Stop();
        sinking = poisonFx.Transform.MoveYTo(Foot, SinkTime).With(Ease.Linear).Then(Lift);
        Run(Drift());
    }

    IEnumerator<Wait> Drift()
    {
        while (!isDone)
        {
            var seconds = Rand.Range(2f, 4);
            poisonFx.Transform.MoveXTo(Rand.Range(-3.5f, 3.5f), seconds).With(Ease.Linear);
            yield return seconds;
        }
    }

    void Lift()
    {
        isDone = true;
        poisonFx.Transform.ScaleTo(0, LiftTime).With(Ease.InQuad).Then(() => poisonFx.SetActive(false));
    }
}
