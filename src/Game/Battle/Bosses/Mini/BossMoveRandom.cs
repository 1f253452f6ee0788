namespace Torvane;

/// <summary>Moves a mini-boss in hops, anywhere in a box or from side to side.</summary>
public class BossMoveRandom : Component
{
    public float posX1 = -2, posX2 = 2, posY1 = 2, posY2 = 4;
    public float timeNextMove = 2;
    public float speedMove = 1.5f;         // seconds that a hop takes
    public bool isZicZac;
    public float posZicX = 2, posZicY = 0.5f;
    public int countZic;

    Vector2 randomPos;

    public void StopMove() => HaltAll();

    /// <summary>Stays where it is for so many seconds, and hops on.</summary>
    public void Rest(float seconds)
    {
        StopMove();
        Tweens.Stop(Transform);
        Run(Hop(seconds));
    }

    /// <summary>Who is still above the view comes at once.</summary>
    protected override void OnEnabled() => Run(Hop(GameManager.IsInsideScreen(Transform.Position) ? timeNextMove : 0.4f));

    IEnumerator<Wait> Hop(float wait)
    {
        yield return wait;
        if (isZicZac)
        {
            countZic++;
            randomPos = new(Rand.Range(-0.5f, 0.5f) + (countZic % 2 == 0 ? posZicX : -posZicX), Rand.Range(-posZicY, posZicY));
        }
        else
            randomPos = new(Rand.Range(posX1, posX2), Rand.Range(posY1, posY2));
        Transform.MoveTo(randomPos, speedMove).With(Ease.Linear).Then(() =>
        {
            if (Host.Active)
                Run(Hop(timeNextMove));
        });
    }
}
