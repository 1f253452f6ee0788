/*
 * Moves one enemy shot each frame according to its pattern and despawns it once it leaves the
 * field. OnEnabled takes the chapter's speed and restarts the age, on which chasing, blinking and
 * parting all depend. The three templates differ only in name, picture, pattern and radius and
 * share Build; a spread shot turns into three normal ones, which do not part again.
 */
namespace Torvane;

/// <summary>How the enemies' shots of the roguelite mode fly: straight, after the ship for a second, or apart in three after a second. These blink before.</summary>
public sealed class RaduvizoZEnemyBullet : Component
{
    public enum EnemyAttackPattern { NORMAL, CHASE, SPREAD }

    const float CHASE_TIME = 1, SPREAD_TIME = 1, Side = 5, Below = 1, ChaseShare = 60 / 70f;
    const float Warning = 0.3f, Blink = 0.1f, Swollen = 1.05f;

    static readonly float[] splinters = [45, -45, 0];

    public EnemyAttackPattern atkPattern;
    public EBull bull;
    public SpriteRenderer seen;
    public float speed;

    float age;

    protected override void OnEnabled() => (speed, age) = (RaduvizoZManager.Instance.curLevelPathSO.BulletSpeed, 0);

    protected override void OnFrame()
    {
        var at = Transform.Position;
        if (at.Y <= -Below - ItemManager.sizeYCamera || at.Y >= ItemManager.sizeYCamera || MathF.Abs(at.X) >= Side)
        {
            bull.Despawn();
            return;
        }
        age += Time.Delta;
        // When the second is over or the ship is gone, the shot drops to the last branch and flies
        // on in the direction it last turned to.
        if (atkPattern == EnemyAttackPattern.CHASE && age < CHASE_TIME && Player.Instance is { } ship)
        {
            var way = ship.Transform.Position - at;
            Transform.Rotation = QorUtil.GetZangleFromTwoPosition(at, ship.Transform.Position) + 180;
            // Never steps past the ship. At speed 7 it chases at 6 a second, so a frame of 0.02 s
            // allows 0.12; with the ship 0.05 away it moves just 0.05.
            Transform.Position = at + WKUtils.Normalized(way) * Math.Min(way.Length(), speed * ChaseShare * Time.Delta);
        }
        else if (atkPattern == EnemyAttackPattern.SPREAD && age >= SPREAD_TIME)
            Part();
        else
            Transform.Position = at - Transform.Up * (speed * Time.Delta);
        // Runs in the frame of parting too: the time left is then 0 or less, which puts out the
        // flash.
        if (atkPattern == EnemyAttackPattern.SPREAD)
            Warn(SPREAD_TIME - age);
    }

    void Warn(float left)
    {
        // Lit in the first half of each tenth in the last 0.3 s: 0.28 left gives 0.08 and is lit,
        // 0.23 gives 0.03 and is dark.
        var isLit = left is > 0 and < Warning && left % Blink > Blink / 2;
        seen.OwnLook.Flash = isLit ? 1 : 0;
        seen.Size = isLit ? new(Swollen) : null;
    }

    void Part()
    {
        // The turns do not build on the shot's own rotation; 0 goes straight down, as flight is
        // against Up. The splinters keep the enemy that fired.
        foreach (var turn in splinters)
            PoolUtils.Spawn<EBull>("UniXEBullNormal", Transform.Position, turn).fireEnemy = bull.fireEnemy;
        bull.Despawn();
    }

    [Template("Pools/UniXEBullNormal")]
    static SceneObject Pearl() => Build("UniXEBullNormal", "pearl", EnemyAttackPattern.NORMAL, 0.1f);

    [Template("Pools/UniXEBullChase")]
    static SceneObject Comet() => Build("UniXEBullChase", "comet", EnemyAttackPattern.CHASE, 0.1f);

    [Template("Pools/UniXEBullSpread")]
    static SceneObject Trefoil() => Build("UniXEBullSpread", "trefoil", EnemyAttackPattern.SPREAD, 0.14f);

    static SceneObject Build(string name, string picture, EnemyAttackPattern pattern, float radius)
    {
        const int Order = 40;
        // Made ahead of the object because the bullet component needs references to both.
        var (bull, seen) = (new EBull(), new SpriteRenderer("run/enemy-bullets/run/" + picture) { Order = Order });
        return new(name, Layers.EnemyBullet, tag: "Ebull")
        {
            new CircleCollider(radius), bull, new RaduvizoZEnemyBullet { bull = bull, atkPattern = pattern, seen = seen }, seen,
        };
    }
}
