namespace Torvane;

/// <summary>
/// While it is shown, balls glide over the field, and then lightning from the boss strikes one after the other. Who is between the two dies.
/// </summary>
public class WKBossLightningMatrix : Component
{
    const float BeforeFirst = 1, Beat = 0.05f;
    const int Rounds = 4;

    public Template prefabBall;
    public Transform[] ballSpawnPoints = [];
    public int[] maxBalls = [14, 20];             // least and most, but no more than there are cells
    public float spawnGap = 0.1f, detonateGap = 0.1f;
    public int nRows = 5, nCols = 3;
    public float cellWidth = 2;
    public float lineRadius = 0.2f;
    public WKBoxCol2DLine line;                   // goes from ball to ball, and then all are struck at once; without it they are struck in turn

    public List<WKBossLightningMatrix_Ball> balls = [];
    public List<WKBossLightningMatrix_Cell> cells = [];

    public void Activate(bool isOn)
    {
        HaltAll();
        if (line != null)
            line.Host.SetActive(false);
        if (isOn)
            Run(ReleaseBalls());
        else
            foreach (var ball in balls)
                ball.Explode();
    }

    public void InitMatrix()
    {
        cells.Clear();
        for (var row = 0; row < nRows; row++)
            for (var column = 0; column < nCols; column++)
                cells.Add(new() { pos = new Vector2(column - nCols / 2f, row - nRows / 2f) * cellWidth });
    }

    /// <summary>Another way to end it: each flickers, and then lightning strikes all of them at once, several times.</summary>
    public void TriggerFlicker() => Run(FlickerAll());

    protected override void OnEnabled() => Activate(true);

    protected override void OnDisabled() => Activate(false);

    IEnumerator<Wait> ReleaseBalls()
    {
        InitMatrix();
        balls = [];
        for (var left = Math.Min(maxBalls.GetRandomBetween(), cells.Count); left > 0; left--)
        {
            var ball = PoolUtils.Spawn<WKBossLightningMatrix_Ball>(prefabBall, ballSpawnPoints.GetRandomELement().Position);
            var cell = cells.GetRandomElement();
            cells.Remove(cell);
            (cell.ball, ball.targetPos) = (ball, cell.pos);
            balls.Add(ball);
            yield return spawnGap;
        }
        yield return BeforeFirst;
        if (line != null)
            TriggerFlicker();
        else
            Run(Detonate2());
    }

    IEnumerator<Wait> Detonate2()
    {
        balls.Shuffle();
        foreach (var ball in balls)
        {
            Strike(ball, "LightningMatrix2 ");
            yield return detonateGap;
            ball.ShowLine(false);
            ball.Explode();
        }
    }

    IEnumerator<Wait> FlickerAll()
    {
        line.Transform.Position = Transform.Position;
        line.Host.SetActive(true);
        balls.Shuffle();
        foreach (var ball in balls)
        {
            line.target = ball.Transform;
            yield return detonateGap;
            line.Transform.Position = ball.Transform.Position;
            ball.Flicker();
        }
        line.Host.SetActive(false);
        Run(Detonate());
    }

    IEnumerator<Wait> Detonate()
    {
        for (var round = 0; round < Rounds; round++)
        {
            foreach (var ball in balls)
                Strike(ball, "LightningMatrix ");
            yield return Beat;
        }
        foreach (var ball in balls)
        {
            ball.ShowLine(false);
            ball.Explode();
        }
    }

    void Strike(WKBossLightningMatrix_Ball ball, string source)
    {
        Vector2 from = Transform.Position, way = ball.Transform.Position - from;
        ball.lrDetonate.Set(from, from + way);
        ball.ShowLine(true);
        SoundManager.instance.PlaySoundFx("Thunder Strike", 0.6f, 0.3f);
        GameManager.CircleCastKillPlayer(from, lineRadius, way, way.Length(), source + Host.Name);
    }
}

public sealed class WKBossLightningMatrix_Cell
{
    public WKBossLightningMatrix_Ball ball;
    public Vector2 pos;
}
