/*
 * Runs the attacks of drones 11 to 15. The shared Act waits 3 seconds, starts Use and starts it
 * again after each CoolDown, or only once where that is 0. Use is the part each skill writes, and
 * levels from PvpConfig set how much most of them do, by a table read through Of or by a
 * comparison. Marks, bolts and the search for the ship come from DroneTrick, while ShotCutter
 * rides on the slashes of Miniship15PvpSkill and works by itself.
 */
namespace Torvane;

/// <summary>The skill of one of the newest drones, turned against the ship. It begins a while after the drone has come.</summary>
abstract class MinishipPvpSkill : DroneTrick
{
    const float UntilFirst = 3;

    /// <summary>From one use to the next; 0 for only one.</summary>
    protected virtual float CoolDown => 0;

    protected sealed override IEnumerator<Wait> Act()
    {
        yield return UntilFirst;
        do
        {
            // Started beside Act and not waited for, so CoolDown counts from the beginning of a
            // use: Miniship13PvpSkill is busy for about 7.5 of its 20 s.
            Run(Use());
            yield return CoolDown;
        }
        while (CoolDown > 0);
    }

    protected abstract IEnumerator<Wait> Use();

    /// <summary>What a table by level has for this one.</summary>
    protected static T Of<T>(T[] byLevel, int level) => byLevel[Math.Clamp(level, 0, byLevel.Length - 1)];
}

/// <summary>Small ships sink into the field on both sides and burst into rockets that find the ship.</summary>
sealed class Miniship11PvpSkill : MinishipPvpSkill
{
    const float waitFireTime = 1.2f, Sinks = 0.5f, POS_X = 1.8f, POS_Y = 9, DISTANCE_Y = -3.5f;

    /// <summary>
    /// Ships by level, read through Of: level 2 gives 6, a level above 5 stays at 16 and one below
    /// 0 at 4.
    /// </summary>
    static readonly int[] fireNum = [4, 4, 6, 8, 12, 16];

    readonly QorHomingShot rockets = new()
    {
        _BulletPrefab = EnemyBulls.Seeker, _BulletNum = 2, _BulletSpeed = 2.6f, _BetweenDelay = 0.15f, _InitialPooling = false,
        shotAudioClip = "Enemy Shot 3",
    };
    SceneObject ship;

    protected override float CoolDown => 15;

    protected override void Furnish(SceneObject host)
    {
        host.Add(ship = new("Ship", active: false) { new SpriteRenderer("ships/skills/squad-1") { Size = new(0.8f, 0.87f), Order = 32 } });
        host.Add(rockets);
    }

    /// <summary>The drone may go in the middle of it.</summary>
    protected override void OnDisabled() => ship.SetActive(false);

    protected override IEnumerator<Wait> Use()
    {
        for (var i = 0; i < Of(fireNum, PvpConfig.instance.Mini11Skin2PvpLevel); i++)
        {
            // Even turns come on the right at 1.8, odd ones on the left at -1.8. Each sinks from 9
            // to 5.5.
            ship.Transform.Position = new(i % 2 == 0 ? POS_X : -POS_X, POS_Y);
            ship.SetActive(true);
            ship.Transform.MoveYTo(POS_Y + DISTANCE_Y, Sinks).With(Ease.OutBack);
            yield return Sinks;
            ship.SetActive(false);
            BulletController.SpawnImpact("EffHitBull10", ship.Transform.Position, 0, ImpactType.BulletImpact, false, 1);
            // The rockets hang on the host and not on the ship, so they have to be brought to the
            // place of the burst before they fire.
            rockets.Transform.Position = ship.Transform.Position;
            rockets.Shot();
            // The 0.5 s of sinking is taken off, so the ships come 1.2 s apart.
            yield return waitFireTime - Sinks;
        }
    }
}

/// <summary>Spears of ice form beside the drone, one after another, and fall to marked places. At the highest level four more freeze the ship.</summary>
sealed class Miniship12PvpSkill : MinishipPvpSkill
{
    const float FIRE_DISTANCE = -7.5f, ShortFlight = 0.85f, Between = 0.4f, Pause = 1.55f, Forms = 1.5f, Flies = 0.3f, Radius = 0.8f, Wide = 1.5f;
    const int fireNum = 16;

    static readonly Vector2[] slots = [new(-0.6f, -0.4f), new(0.6f, -0.4f), new(-1.4f, 0.1f), new(1.4f, 0.1f)];

    protected override float CoolDown => 18;

    protected override IEnumerator<Wait> Use()
    {
        for (var i = 0; i < fireNum; i++)
        {
            Throw(i % slots.Length, Radius);
            yield return Between;
        }
        // Ends only this use; Act goes on counting the cooldown.
        if (PvpConfig.instance.Mini12Skin2PvpLevel < RaduvizoZSkill.MAX_LEVEL)
            yield break;
        // Together with the last Between this makes 1.95 s since the last spear was thrown. That
        // one lands after 1.8, so the four wide ones begin on a clear field.
        yield return Pause;
        for (var spear = 0; spear < slots.Length; spear++)
            Throw(spear, Wide, Freeze);
    }

    void Throw(int spear, float radius, Action<Vector2> then = null)
    {
        var from = At + slots[spear];
        // The two outer spears start higher and fly 6.375 instead of 7.5. Measured from the drone,
        // the inner ones land 7.9 below it and the outer ones 6.275.
        var to = from + new Vector2(0, FIRE_DISTANCE * (spear < 2 ? 1 : ShortFlight));
        // The spear hangs for 1.5 s while it forms and then flies for 0.3. The strike gets the
        // sum, 1.8, so the blast meets the tip's arrival; change both together.
        PoolUtils.Spawn("RivalSpear", from, 180).MoveTo(to, Flies).With(Ease.Linear).Delay(Forms);
        // A spear with a callback takes no life, only the callback's effect counts.
        Strike(to, Forms + Flies, radius, then, isDeadly: then == null);
    }

    static void Freeze(Vector2 at)
    {
        // The callback is told only the place, so the radius here has to be the one given to Throw
        // for these spears.
        if (Caught(at, Wide) is { } ship)
            ship.temperature = Player.TEMPERATURE_MIN;
    }

    /// <summary>
    /// The picture is a child, so the clip can scale it while the tween moves the root. The release
    /// time equals the flight and the forming together.
    /// </summary>
    [Template("Pools/RivalSpear")]
    static SceneObject Spear() => new("RivalSpear")
    {
        new EffectRelease { time = Forms + Flies },
        new SceneObject("Body") { new SpriteRenderer("run/shots/frost") { Size = new(0.5f, 1.3f), Order = 33 } },
        new Animator { new Clip("Form", Forms + Flies).Scale("Body", (0, 0), (Forms * 0.8f, 1), (Forms + Flies, 1)).Fade("Body", (0, 0.3f), (Forms * 0.8f, 1)) },
    };
}

/// <summary>Beads of lightning circle the drone and eat the ship's shots.</summary>
sealed class Miniship13PvpSkill : MinishipPvpSkill
{
    const float ExistTime = 7, WaitTime = 0.5f, Around = 1.2f, Turns = 180, Reach = 10, Near = 2, Sweep = 1, SweepGap = 0.05f, Shines = 0.08f;
    const int numOfBall = 6, Sweeps = 5, MostAtOnce = 10, CHECK_COUNT_MAX = 6;

    static readonly int[] attackCount = [30, 30, 36, 42, 48, 54];

    readonly List<Hit> found = [];
    readonly List<BulletController> targets = [];
    Transform[] balls = [];
    /// <summary>
    /// Strokes into the air since the last search for shots.
    /// </summary>
    int checkCount;

    protected override float CoolDown => 20;

    protected override void Furnish(SceneObject host)
    {
        balls = [.. Enumerable.Range(0, numOfBall).Select(static _ => new SceneObject("Bead", active: false) { new SpriteRenderer("ships/skills/lightning-bead") { Size = new(0.6f), Color = Ink.Rival, Order = 33 } }.Transform)];
        host.Add(balls.Select(static ball => ball.Host));
    }

    protected override void OnFrame()
    {
        // The beads are children of this host, so following the drone and turning here carries
        // them all: 180 degrees a second, a full circle in 2 s.
        Transform.Position = At;
        Transform.Rotation += Turns * Time.Delta;
    }

    protected override IEnumerator<Wait> Use()
    {
        checkCount = 0;
        RaduvizoZSkill.ArrangeObjectInCircle(balls, WaitTime, Around);
        var count = Of(attackCount, PvpConfig.instance.Mini13Skin2PvpLevel);
        for (var i = 0; i < count; i++)
        {
            Attack(balls[i % numOfBall]);
            // The strokes share the 7 s whatever their number: 30 come about 0.23 s apart, 54
            // about 0.13.
            yield return ExistTime / count;
        }
        yield return WaitTime;
        // Called by hand, because the component stays enabled after a use and the beads would
        // otherwise remain until the drone goes.
        OnDisabled();
    }

    protected override void OnDisabled()
    {
        foreach (var ball in balls)
            ball.Host.SetActive(false);
    }

    void Attack(Transform ball)
    {
        var shot = NextTarget();
        var at = shot != null ? shot.Transform.Position : new(Rand.Range(-3f, 3), Rand.Range(-6f, 1));
        if (shot != null)
            shot.Destroy();
        else
            checkCount++;
        Bolt(ball, at, Shines);
        SoundManager.instance.PlaySoundFx("Zap", 0.4f, 0.1f, 1.6f);
        Run(Clear(at));
    }

    /// <summary>Below the drone, and not close to it. After some strokes into the air it looks for new ones.</summary>
    BulletController NextTarget()
    {
        // A search needs an empty list and six misses, so from zero the seventh stroke is the
        // first that can find a shot.
        if (targets.Count == 0 && checkCount >= CHECK_COUNT_MAX)
        {
            checkCount = 0;
            targets.AddRange(Shots(At, Reach));
        }
        while (targets.Count > 0)
        {
            // Taken from the end, and tested again below, since a shot may have gone or flown on
            // since the search.
            var shot = targets[^1];
            targets.RemoveAt(targets.Count - 1);
            if (shot != null && shot.Host.Active && shot.Transform.Position.Y <= At.Y && Vector2.Distance(shot.Transform.Position, At) > Near)
                return shot;
        }
        return null;
    }

    IEnumerator<Wait> Clear(Vector2 at)
    {
        for (var left = Sweeps; left > 0; left--)
        {
            // Looks five times within about 0.2 s, so shots that fly into the place just after the
            // stroke are caught as well.
            foreach (var shot in Shots(at, Sweep))
                shot.Destroy();
            yield return SweepGap;
        }
    }

    BulletController[] Shots(Vector2 at, float radius)
    {
        Physics.OverlapCircle(at, radius, Layers.Mask(Layers.PlayerBullet), found, MostAtOnce);
        // Copied into an array, because several Clear routines can be under way and all use the
        // same list. Hits without a BulletController are dropped.
        return [.. found.Select(static hit => hit.Object.Get<BulletController>()).Where(static shot => shot != null)];
    }
}

/// <summary>A shower of meteors on the lower half of the field. They take no life, but heat the ship; too much of that destroys it.</summary>
sealed class Miniship14PvpSkill : MinishipPvpSkill
{
    const float Charges = 0.5f, betweenMeteorTime = 0.4f, CAST_TIME = 0.9f, Radius = 0.75f, Heat = 20;
    const int numOfMeteors = 12;

    static readonly Vector2 DAMAGE_AREA = new(2.5f, -4.2f);

    protected override IEnumerator<Wait> Use()
    {
        yield return Charges;
        // Twelve meteors 0.4 s apart make a shower of about 5 s. CoolDown stays 0 here, so it
        // comes once.
        for (var left = numOfMeteors; left > 0; left--)
        {
            Vector2 at = new(Rand.Range(-DAMAGE_AREA.X, DAMAGE_AREA.X), Rand.Range(DAMAGE_AREA.Y, 1));
            PoolUtils.Spawn("RivalMeteor", at);
            // Stone and mark both take CAST_TIME, so the heat comes when the stone lands.
            Strike(at, CAST_TIME, Radius, Burn, isDeadly: false);
            yield return betweenMeteorTime;
        }
    }

    static void Burn(Vector2 at)
    {
        // Adds up from hit to hit, 20 each, unlike Freeze, which sets the temperature at once.
        if (Caught(at, Radius) is { } ship)
            ship.temperature += Heat;
    }

    [Template("Pools/RivalMeteor")]
    static SceneObject Meteor() => new("RivalMeteor")
    {
        new EffectRelease { time = CAST_TIME },
        new SceneObject("Stone") { new SpriteRenderer("ships/skills/meteor") { Size = new(0.62f, 0.97f), Order = 33, Look = SkillParts.Fiery } },
        new Animator { new Clip("Fall", CAST_TIME).Move("Stone", (0, 1.6f, 7), (CAST_TIME, 0, 0)).With(Ease.InQuad).Turn("Stone", (0, 13)) },
    };
}

/// <summary>Swings its blade: crescents that fly down, to the right, to the left, straight, and cut the ship's shots on their way.</summary>
sealed class Miniship15PvpSkill : MinishipPvpSkill
{
    /// <summary>Seconds after the beginning, where to, and from which level on.</summary>
    static readonly (float At, float Way, int Level)[] slashes =
    [
        (0.01f, 165, 0), (0.2f, 195, 0), (0.4f, 180, 2), (0.65f, 165, 3), (0.65f, 195, 3), (0.9f, 180, 5),
    ];

    readonly QorLinearShot blade = new()
    {
        _BulletPrefab = Content.Load("RivalBulls/Slash"), _BulletNum = 1, _BulletSpeed = 4.5f,
        scaleBullets = true, bulletScale = new(2), _InitialPooling = false, shotAudioClip = "Shot Wave",
    };

    protected override float CoolDown => 3;

    protected override void Furnish(SceneObject host) => host.Add(blade);

    protected override IEnumerator<Wait> Use()
    {
        // The time already waited for. At level 3 the waits are 0.01, 0.19, 0.2 and 0.25, and the
        // two slashes at 0.65 leave together. This needs the table to stay sorted by time.
        var past = 0f;
        foreach (var (at, way, level) in slashes)
        {
            if (PvpConfig.instance.Mini15Skin2PvpLevel < level)
                continue;
            if (at > past)
                yield return at - past;
            past = at;
            // Read anew for each slash, as the drone may have moved since the last.
            blade.Transform.Position = At;
            blade._Angle = way;
            blade.Shot();
        }
    }

    [Template("RivalBulls/Slash")]
    static SceneObject Slash()
    {
        var slash = EnemyBulls.Blade.Build();
        slash.Add(new ShotCutter());
        return slash;
    }
}

/// <summary>Destroys the ship's shots that it touches.</summary>
sealed class ShotCutter : Component
{
    const float Radius = 0.5f;

    static readonly List<Hit> touched = [];

    protected override void OnPhysicsStep()
    {
        Physics.OverlapCircle(Transform.Position, Radius, Layers.Mask(Layers.PlayerBullet), touched);
        // Goes through a copy, since the list is shared by all cutters and must not change under
        // the loop while shots are destroyed.
        foreach (var hit in touched.ToArray())
            hit.Object.Get<BulletController>()?.Destroy();
    }
}
