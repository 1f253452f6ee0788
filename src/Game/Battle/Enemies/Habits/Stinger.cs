/*
 * Throws stings through a mine thrower and marks them as its own, so that they can wither when it
 * is disabled. Of makes the common part: three stings for the jelly, which has an enemy and begins
 * after its flight, and six for the maze, which has neither.
 */
namespace Torvane;

/// <summary>Strews stings over the field, all at once and again and again. They wither with it.</summary>
public sealed class Stinger : Component
{
    public Enemy enemy;                           // a maze has none
    public WKMineThrowerLite thrower;
    public float pause = 8;                       // 0 strews only when it is told to

    [Template("Pools/EnemyJelly")]
    static SceneObject Jelly()
    {
        var stinger = Of(3);
        // The enemy is set in here and read on the next line, so the set-up must have run by then.
        var made = EnemyTemplates.Build("EnemyJelly", "jelly", setUp: enemy => (stinger.enemy, enemy.specialExplosionAudio) = (enemy, ["Run Bubble"]));
        var flight = stinger.enemy.eFly;
        flight.goesOwnWay = true;
        made.Add(stinger.thrower);
        made.Add(stinger);
        made.Add(new BeginsAfterFlight { flight = flight, behaviour = stinger });
        return made;
    }

    /// <summary>A maze that stands beside a wave, and changes.</summary>
    [Template("Hazards/Stings")]
    static SceneObject Maze()
    {
        var stinger = Of(6);
        return new("Stings") { stinger.thrower, stinger };
    }

    public static Stinger Of(int stings) => new()
    {
        thrower = new()
        {
            mineCount = stings, prefabMine = Content.Load("Pools/Sting"),
            placer = new() { screenSize = new(6, 9), cellWidth = 1.5f, minDistanceToPlayer = 1.6f },
        },
    };

    public void Strew()
    {
        thrower.ThrowMines();
        SoundManager.instance.PlaySoundFx("Enemy Shot 3", 0.8f, 0.3f);
        // Claimed only after the throw, when the thrower's list holds the new ones.
        foreach (var mine in thrower.mines)
            mine.Get<Sting>().owner = this;
    }

    protected override void OnEnabled()
    {
        if (pause > 0)
            Run(StrewOnAndOn());
    }

    protected override void OnDisabled()
    {
        // A mine may be gone by now, or have another owner; only those that are still its own
        // wither.
        foreach (var mine in thrower.mines)
            if (mine != null && mine.Get<Sting>() is { } sting && sting.owner == this)
                sting.Wither();
    }

    IEnumerator<Wait> StrewOnAndOn()
    {
        while (true)
        {
            // A maze has no enemy, so the pattern does not match and it never waits here.
            while (enemy is { isHelpless: true })
                yield return Wait.Frame;
            Strew();
            yield return pause;
        }
    }
}
