/*
 * Live repeats while the grave is enabled: the light shows for a second as a warning, then the
 * crypt raises its fallen at the grave's place, and a pause follows. Build hangs crypt and light
 * on the enemy's picture and ties the enemy's death to Bury.
 */
namespace Torvane;

/// <summary>Raises its dead again and again. They crumble when it falls.</summary>
public sealed class Grave : Component
{
    const float Sign = 1;

    public Enemy enemy;
    public Crypt crypt;
    public SceneObject light;
    public float pause = 4.5f;

    [Template("Pools/EnemyGrave")]
    static SceneObject Build() => EnemyTemplates.Busy<Enemy>("EnemyGrave", "grave", static enemy =>
    {
        var grave = new Grave
        {
            enemy = enemy, crypt = Crypt.Of(3, rest: 3),
            light = new("Light", active: false)
            {
                new SpriteRenderer("engine/glow") { Size = new(2.4f), Color = Color.Hex("#C84AFF"), Look = BossKit.Light, Order = 1 },
                new Animator { new Clip("Rise", Sign).Scale("", (0, 0.2f), (Sign, 1)) },
            },
        };
        enemy.wrapper.Host.Add(grave.crypt.Host);
        enemy.wrapper.Host.Add(grave.light);
        enemy.onKilled += grave.crypt.Bury;
        return grave;
    });

    protected override void OnEnabled() => Run(Live());

    /// <summary>
    /// Disabling may fall within the warning, when the light is still on.
    /// </summary>
    protected override void OnDisabled() => light.SetActive(false);

    IEnumerator<Wait> Live()
    {
        while (true)
        {
            light.SetActive(true);
            yield return Sign;
            light.SetActive(false);
            // Asked after the warning, so a grave made helpless meanwhile raises nobody. A single
            // place is given, so all three rise there.
            if (GameManager.isPlaying && !enemy.isHelpless)
                crypt.Raise(enemy.wrapper.Position);
            yield return pause;
        }
    }
}
