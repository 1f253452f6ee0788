/*
 * Turns flying missiles a little towards their targets in each physics step. A skill registers a
 * missile with Steer and calls Step regularly; Step drops those that were hidden or have left the
 * screen, and HideAll clears the rest when the skill ends.
 */
namespace Torvane;

/// <summary>Steers a skill's missiles, each towards the enemy nearest to it; without any they leave by the upper edge.</summary>
sealed class Missiles
{
    const int MostSeen = 50;

    static readonly Vector2 DETECT_SIZE = new(8, 16), nullPoint = new(0, 20);

    readonly TargetDetection<IDamageable> targetDetection = new(["Enemy"], null, MostSeen);
    readonly List<IDamageable> targets = [];
    readonly List<(SkillObjContainer Missile, float Turn)> chasing = [];

    /// <summary>Large ones leave long trails.</summary>
    /// <param name="turn">Degrees a second.</param>
    public void Steer(SkillObjContainer missile, float turn)
    {
        const float Trail = 0.25f;
        missile.Tf.Host.Get<TrailRenderer>().Lifetime = Trail * missile.Tf.LocalScale.X * missile.Tf.LocalScale.X;
        // A missile used again may still be listed; two entries would turn it twice in one step.
        Forget(missile.Tf.Host);
        chasing.Add((missile, turn));
    }

    public void Forget(SceneObject missile) => chasing.RemoveAll(one => one.Missile.Tf.Host == missile);

    public void HideAll()
    {
        foreach (var (missile, _) in chasing)
            missile.Tf.Host.SetActive(false);
        chasing.Clear();
    }

    /// <summary>In each physics step.</summary>
    public void Step()
    {
        if (chasing.Count == 0)
            return;
        targetDetection.CheckTargets(default, DETECT_SIZE, 0, targets);
        // Runs backwards, so RemoveAt does not shift entries still to be visited.
        for (var i = chasing.Count - 1; i >= 0; i--)
        {
            var (missile, turn) = chasing[i];
            if (!missile.Tf.Host.Active || !GameManager.IsInsideScreen(missile.Tf.Position, new(1)))
            {
                missile.Tf.Host.SetActive(false);
                chasing.RemoveAt(i);
                continue;
            }
            var aim = TimedSkill.Nearest(missile.Tf.Position, targets)?.Transform.Position ?? nullPoint;
            var most = turn * Time.Delta;
            // At 180 degrees a second and a step of 0.02 seconds it turns by 3.6 degrees at most,
            // the short way round.
            missile.Tf.Rotation += Math.Clamp(WKUtils.ShortWay(WKUtils.Get2DRotationToward(aim, missile.Tf.Position) - missile.Tf.Rotation), -most, most);
            // Just the direction changes; the speed is carried over, so the launcher must have
            // given the missile one.
            missile.RgBody.Velocity = missile.Tf.Up * missile.RgBody.Velocity.Length();
        }
    }
}
