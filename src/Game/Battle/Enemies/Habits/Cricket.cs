namespace Torvane;

/// <summary>A hazard of waves: crickets creep in along the sides, crouch, and leap at the ship again and again until they are shot.</summary>
public sealed class Crickets : Component
{
    const float First = 2, Side = 3, Outside = 4.3f;
    const int Most = 2;

    public float pause = 5;

    readonly List<Cricket> alive = [];

    [Template("Hazards/Crickets")]
    static SceneObject Build() => new("Crickets") { new Crickets() };

    protected override void OnEnabled() => Every(First, pause, Send);

    protected override void OnDisabled()
    {
        CancelAll();
        foreach (var cricket in alive)
            cricket.Leave();
        alive.Clear();
    }

    void Send()
    {
        alive.RemoveAll(static cricket => cricket is not { Host.Active: true });
        if (alive.Count >= Most)
            return;
        var side = alive.Count > 0 ? -MathF.Sign(alive[0].home.X) : Rand.Range(0, 2) * 2 - 1;
        var cricket = PoolUtils.Spawn<Cricket>("EnemyCricket", new(side * Outside, 5.4f));
        cricket.Creep(new(side * (Side - 0.3f), Rand.Range(0.4f, 3)));
        alive.Add(cricket);
    }
}

/// <summary>It goes to its place along a curve. From there it leaps at the ship, and springs back.</summary>
public sealed class Cricket : Component
{
    const float Creeping = 1.8f, Crouching = 1.5f, Leaping = 1.5f, Strength = 12;

    public Vector2 home;
    public Enemy enemy;
    public PathMovement path;

    [Template("Pools/EnemyCricket")]
    static SceneObject Build()
    {
        Enemy enemy = null;
        var made = EnemyTemplates.Build("EnemyCricket", "cricket", setUp: made => (enemy = made).isNotInWave = true);
        var path = new PathMovement
        {
            cuverPath = true, LoopPath = false, useOriPosWithCuver = false, dynamicStartPoint = true,
            durationMove = Creeping, jumpToChar = true, loopJump = true, delayJump = Crouching, jumpDuration = Leaping,
        };
        made.Add(path);
        made.Add(new Cricket { enemy = enemy, path = path });
        return made;
    }

    public void Creep(Vector2 to)
    {
        home = to;
        enemy.hp = enemy.maxHp = Strength * DifficultyCurve.Here.Strength;
        // On Crazy they wait for a shot, and leap at whoever fires it.
        path.hitToFly = GameManager.difficultLevelCampaign == (int)LevelCaimpaign.Crazy;
        (path.jumpToChar, path.loopJump) = (!path.hitToFly, !path.hitToFly);
        var from = Transform.Position;
        path.paths = [from, new(to.X + MathF.Sign(to.X) * 0.3f, (from.Y + to.Y) / 2), to];
        path.ReinitStartPoint();
    }

    /// <summary>Its wave is over.</summary>
    public void Leave()
    {
        if (enemy is { Host.Active: true })
            enemy.Des();
    }
}
