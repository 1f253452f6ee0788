/*
 * Gives an enemy a pull on the player that works only while it is inside the screen. Undertow
 * builds that pull with its sound and rings, and is public so that other hazards can use it; it
 * comes inactive, and whoever takes it must switch it on.
 */
namespace Torvane;

/// <summary>A small burnt-out sun. It draws the ship in as long as it is in sight, the more the nearer that is.</summary>
public sealed class Sun : Component
{
    public Enemy enemy;
    public SceneObject undertow;

    [Template("Pools/EnemySun")]
    static SceneObject Build()
    {
        var sun = new Sun { undertow = Undertow(3, new() { pullType = PullType.additive, speed = 0.75f, maxSpeed = 2.2f }) };
        var made = EnemyTemplates.Build("EnemySun", "sun", setUp: enemy => sun.enemy = enemy);
        sun.enemy.eFly.goesOwnWay = true;
        // Hung on the wrapper, so that it moves with the enemy.
        sun.enemy.wrapper.Host.Add(sun.undertow);
        made.Add(sun);
        return made;
    }

    /// <summary>What pulls, and a sign that it does: rings that close.</summary>
    public static SceneObject Undertow(float size, WKPullPlayer pull)
    {
        const float Period = 1.5f;
        // The rings run half a period apart. The second closes at 0.75 seconds and is wide again
        // at 0.76, while it is all but invisible, and it ends at the 0.57 it began with, so the
        // loop has no seam.
        return new("Undertow", active: false)
        {
            pull, new AudioSource { Clip = "Gravity Open", PlayOnEnabled = true, Volume = 0.35f },
            new SceneObject("First") { Ring() },
            new SceneObject("Second") { Ring() },
            new Animator
            {
                new Clip("Close", Period, loop: true)
                    .Scale("First", (0, 1), (Period, 0.15f)).Fade("First", (0, 0), (0.4f, 0.8f), (Period, 0)).Turn("First", (0, 0), (Period, -70))
                    .Scale("Second", (0, 0.57f), (Period / 2, 0.15f), (Period / 2 + 0.01f, 1), (Period, 0.57f))
                    .Fade("Second", (0, 0.5f), (Period / 2, 0), (Period / 2 + 0.4f, 0.8f), (Period, 0.5f)),
            },
        };

        SpriteRenderer Ring() => new("effects/undertow") { Size = new(size), Order = -9 };
    }

    /// <summary>
    /// No frame comes after this to switch it off.
    /// </summary>
    protected override void OnDisabled() => undertow.SetActive(false);

    protected override void OnFrame() => undertow.SetActive(enemy.isInsideScreen);
}
