/*
 * Records where bullets fly for the public, concrete subclasses of QorBaseShot, found by
 * reflection, so a new kind joins without a change here. Fire sets up one shot, runs it for three
 * seconds and returns the places of its bullets as text. The test gathers a usual line per kind
 * and the variants that differ from it, then hands the list to Kept.Check. All runs share one
 * battle, so Fire has to clean up and begin under equal conditions every time.
 */
using System.Reflection;

namespace Torvane.Tests;

/// <summary>
/// Where the bullets of each kind of pattern shot are after one second and after three, as they are usually set, with each of their own switches turned, thicker, and
/// with all that any kind can be told. The gun stands above the middle, the ship below it on the right. See <see cref="Kept"/>.
/// </summary>
public sealed class ShotCourseTests : IDisposable
{
    const int Bullets = 8;

    static readonly Vector2 gun = new(0, 3), target = new(2, -3);

    /// <summary>
    /// Settings that the base class offers to all kinds. They are tried on QorNwayShot alone.
    /// </summary>
    static readonly (string Name, Action<QorBaseShot> Set)[] common =
    [
        ("of any speed", static shot => shot._BulletSpeedRange = [1, 4]),
        ("faster and faster", static shot => (shot._AccelerationSpeed, shot._MaximumSpeed) = (2, 4)),
        ("slower and slower", static shot => (shot._AccelerationSpeed, shot._MinimumSpeed) = (-2, 0.5f)),
        ("turning", static shot => shot._AccelerationTurn = 40),
        ("turning as it comes", static shot => shot._AccelerationTurnRange = [-40, 40]),
        ("standing still for a while", static shot => (shot._UsePauseAndResume, shot._PauseTime, shot._ResumeTime) = (true, 0.5f, 2)),
        ("gone after two seconds", static shot => shot._AutoReleaseTime = 2),
        ("aside", static shot => (shot.bShift, shot.bShiftAmount) = (true, new(0.5f, 0.5f))),
        ("each aimed", static shot => (shot.aimOnShot, shot._TargetTransform) = (true, PlayerController.Instance.Transform)),
        ("from a muzzle", static shot => shot.shotOrigin = new SceneObject("Muzzle", at: new(-2, 4)).Place().Transform),
        ("burst", static shot => (shot._BulletPrefab, shot.hasExplosiveBullet) = (EnemyBulls.Burr, true)),
        ("twice as fast", static shot => shot.SetSpeedMult(2)),
        ("twice as many", static shot => shot.SetNumberMult(2)),
    ];

    readonly ShipGame battle = new();

    public void Dispose() => battle.Dispose();

    [Fact]
    public void Bullets_of_each_kind_fly_where_they_did()
    {
        // The ship must last through all the runs, and its own fire must not interfere.
        battle.Ship.canDie = false;
        battle.Gun.shootBanned = true;
        List<string> found = [];
        // Reflection promises no useful order, so the kinds are sorted ordinally to keep the lines
        // in place on any machine.
        foreach (var kind in typeof(QorBaseShot).Assembly.GetTypes().Where(static kind => kind.IsSubclassOf(typeof(QorBaseShot)) && !kind.IsAbstract && kind.IsPublic)
            .OrderBy(static kind => kind.Name, StringComparer.Ordinal))
        {
            var usual = Fire(kind, static _ => { });
            found.Add($"{kind.Name}: {usual}");
            // Fields of the base class are left out here. The switch is flipped on a fresh shot
            // each time, so nothing carries over to the next variant.
            foreach (var field in kind.GetFields(BindingFlags.Public | BindingFlags.Instance).Where(field => field.FieldType == typeof(bool) && field.DeclaringType != typeof(QorBaseShot)))
                Add($"{field.Name} turned", shot => field.SetValue(shot, !(bool)field.GetValue(shot)));
            // The added 0.3 makes a field that is 0 change too: 0 becomes 0.3 and 10 becomes 15.3.
            foreach (var field in kind.GetFields(BindingFlags.Public | BindingFlags.Instance).Where(field => field.FieldType == typeof(float) && field.DeclaringType != typeof(QorBaseShot)))
                Add($"{field.Name} more", shot => field.SetValue(shot, 1.5f * (float)field.GetValue(shot) + 0.3f));
            Add("thicker", static shot => shot.Thicken(1.5f));

            void Add(string name, Action<QorBaseShot> set)
            {
                // A variant with the same course as the usual shot gets no line, so a setting that
                // begins to matter shows up as a new one.
                if (Fire(kind, set) is var other && other != usual)
                    found.Add($"    {name}: {other}");
            }
        }
        foreach (var (name, set) in common)
            found.Add($"{name}: {Fire(typeof(QorNwayShot), set)}");
        Kept.Check("Enemies", "shots", found);
    }

    string Fire(Type kind, Action<QorBaseShot> set)
    {
        // Starts each run at the same point of a 60-frame cycle, and the seed below repeats the
        // random numbers. Without both, a result would depend on the runs before it.
        battle.Game.RunUntil(static () => Time.Frame % 60 == 0, 2);
        Rand.Seed(6);
        var shot = (QorBaseShot)Activator.CreateInstance(kind);
        (shot._BulletPrefab, shot._BulletNum, shot._BulletSpeed, shot._InitialPooling) = (EnemyBulls.Orb, Bullets, 2, false);
        if (shot is QorPaintShot paint)
            paint._PaintDataText = "*.*\n***\n";
        set(shot);
        var host = new SceneObject("Gun", at: gun) { shot };
        host.Place();
        battle.Ship.Transform.Position = target;
        shot.Shot();
        // The second call goes on from the first, so the places are those after one second and
        // after three.
        var course = $"{After(1)} · {After(2)}";
        // Gun and bullets must be gone before the next run, since After collects every EBull in
        // the scene.
        host.Destroy();
        EBull.DestroyAll();
        battle.Step();
        return course;
    }

    string After(int seconds)
    {
        for (var frame = 0; frame < seconds * 60; frame++)
        {
            // The ship is put back before each step, so aimed and homing shots always have the
            // same target.
            battle.Ship.Transform.Position = target;
            battle.Step();
        }
        var places = Scenes.FindAll<EBull>().ConvertAll(static bullet => bullet.Transform.Position);
        // The shift of 0.013 moves round values such as 0.25 off the edge of rounding, where tiny
        // float differences would flip the digit. The third part of the format writes a rounded
        // zero as 0, never as -0.
        return places.Count == 0 ? "none" : string.Join(' ', places.Select(static at => FormattableString.Invariant($"{at.X + 0.013f:0.#;-0.#;0},{at.Y + 0.013f:0.#;-0.#;0}")));
    }
}
