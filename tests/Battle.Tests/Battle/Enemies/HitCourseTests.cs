/*
 * Plays out hits from the player's side against enemies, rocks, hens and eggs, and writes each
 * outcome as a short text for Kept.Check. The tables name the targets and the ways to hit, and the
 * test pairs them: the means go to all targets, the troubles to the leading enemies alone. Meet
 * does the work for a pair: it makes a fresh target between two standing neighbours, hits it up to
 * three times, reads health and states, waits for the states to end and clears the field. All
 * pairs share one battle, so each must leave the field empty for the next.
 */
using System.Globalization;

namespace Torvane.Tests;

/// <summary>
/// What each thing that the player's side hits with, or lays upon an enemy, does to each that it may meet: three times, then for how long; and what that takes from
/// those beside it. See <see cref="Kept"/>.
/// </summary>
public sealed class HitCourseTests : IDisposable
{
    const string Folder = "Enemies";
    /// <summary>
    /// Three plain bites take 60 of 100, so an ordinary target ends at 40, while one that takes
    /// double damage is gone at the third (100, 60, 20, gone). Enemies is how many entries at the
    /// head of victims have an Enemy; change it when an enemy is added there.
    /// </summary>
    const int Health = 100, Bite = 20, Times = 3, Enemies = 5;
    /// <summary>
    /// Seconds from one hit to the next, and how long to wait at most for the states to end.
    /// </summary>
    const float Between = 0.7f, Longest = 8;

    static readonly Vector2 at = new(0, 3);
    /// <summary>
    /// Offsets in x of the two neighbours. The distances differ, 1 and 2, so the text can tell by
    /// distance alone which of them was hurt.
    /// </summary>
    static readonly float[] beside = [1, -2];

    /// <summary>
    /// These are makers, not things made, so each meeting gets a target that nothing has touched.
    /// The enemies must stand first, because the troubles take a slice from the start. The order
    /// also decides the order of names in the text.
    /// </summary>
    static readonly (string Name, Func<Victim> Make)[] victims =
    [
        ("dart", static () => Enemy()),
        ("warden", static () => Enemy(static enemy => enemy.enableShield(), shield: true)),
        ("leader", static () => Enemy(static enemy => enemy.bigEnemy = 1)),
        ("old one", static () => Enemy(static enemy => (enemy.enemyOld, enemy.dontDestroy) = (true, true))),
        ("boss", static () => Enemy(static enemy => enemy.boss = true)),
        ("small rock", static () => Rock("Rock", 1)),
        ("iron", static () => Rock("Rock", 3, isIron: true)),
        ("powder", static () => Rock("Rock", 3, isExplose: true)),
        ("rock under current", static () => Rock("ElectricRock", 2)),
        ("hen", static () => Bird("Hen")),
        ("egg", static () => Bird("HenEgg")),
    ];

    /// <summary>They meet whatever is there.</summary>
    static readonly (string Name, Action<Victim> Do)[] means =
    [
        ("a shot", static on => Shoot(on)),
        ("one that is twice as strong by chance", static on => Shoot(on, static shot => (shot.critChance, shot.critDmgMult) = (1, 2))),
        ("one at the head", static on => Shoot(on, static shot => (shot.headShotChance, shot.miniBossHSMult) = (1, 1))),
        ("one through shields", static on => Shoot(on, static shot => shot.shieldPiercingChance = 1)),
        ("one that jams", static on => Shoot(on, static shot => shot.empDur = 3)),
        ("one that stuns", static on => Shoot(on, static shot => shot.stunDuration = 2)),
        ("a hot one", static on => Shoot(on, static shot => shot.tempState = TemperatureState.burned)),
        ("a cold one", static on => Shoot(on, static shot => shot.tempState = TemperatureState.chilled)),
        ("one for bosses", static on => Shoot(on, static shot => shot.bossMult = 2)),
        ("one with a burst to come", static on => Shoot(on, static shot => (shot.bull6_injExp, shot.bull6_injExpChance) = (true, 1))),
        ("one that weakens", static on => Shoot(on, static shot => shot.typeBull = BulletController.BULLET_MAIN_11)),
        ("a drone's that weakens", static on => Shoot(on, static shot => shot.typeBull = BulletController.BULLET_MINISHIP7)),
        ("ship 7's that stuns", static on => Shoot(on, static shot => shot.typeBull = 20)),
        ("a drone's of ice", static on => Shoot(on, static shot => shot.typeBull = BulletController.BULLET_MINISHIP6)),
        ("a rocket of ice", static on => Shoot(on, static shot => shot.typeBull = BulletController.BULLET_ROCKET_11)),
        ("one that freezes", static on => Shoot(on, static shot => shot.frozenDur = 1.5f)),
        ("one of ship 9", static on => Shoot(on, static shot => shot.typeBull = BulletController.BULLET_MAIN_9)),
        ("a nightmare", static on => Shoot(on, static shot => shot.typeBull = BulletController.NIGHT_MARE)),
        ("a blade", static on => Shoot(on, static shot => shot.typeBull = BulletController.BULLET_BLADE_13)),
        ("one with a split", static on => Shoot(on, static shot => shot.typeBull = BulletController.BULLET_MAIN_13_LEFT)),
        ("one of a skill", static on => Shoot(on, static shot => shot.isSkill10 = true)),
        ("one that hits each once", static on => Shoot(on, static shot => shot.reHitSameTarget = false)),
        ("two at once", static on => { Shoot(on); Shoot(on); }),
        ("one that flies on", static on => Shoot(on, static shot => shot.InvisibleBullet = true)),
        ("one that kills", static on => Shoot(on, static shot => shot.dmg = Health)),
        ("one that kills, with a burst to come", static on =>
        {
            // This belongs to the one player, not to the shot, so it has to be set before the shot
            // lands. It is not set back here, so it outlasts this entry.
            PlayerController.Instance.bull6_injExp_dmg = Bite;
            Shoot(on, static shot => (shot.dmg, shot.bull6_injExp, shot.bull6_injExpChance) = (Health, true, 1));
        }),
        ("lightning that jumps", static on => PlayerController.Instance.FireChainLightning(on.Host.Transform, Bite, maxJumps: 2, shipElectFx: false)),
        ("a beam", static on => Harm.Do(on.Shape, Bite, DamageType.Beam)),
        ("a beam for bosses", static on => Harm.Do(on.Shape, Bite, DamageType.Beam, bossMult: 1.5f, bossPercent: 10)),
        ("a beam that goes on when it is gone", static on =>
        {
            // Taken once and kept, because the first call may take the target away and the second
            // is meant to reach the same collider after that.
            var shape = on.Shape;
            Harm.Do(shape, Health, DamageType.Beam);
            Harm.Do(shape, Health, DamageType.Beam);
        }),
        ("a drone's beam", static on => Touch(on, "bullDrone8", new BulletDrone8 { damage = Bite })),
        ("a drone's bomb", static on => PoolUtils.Spawn<BombDrone9Explose>("BombDrone9Explose", on.At).SetInfo(Bite)),
        ("a drone's raid", static on => Touch(on, "BulletDrone10", new BulletDrone10 { damage = Bite })),
        ("a sweep", static on => Touch(on, "enemydestroyall", null)),
        ("the end of all", static on => Touch(on, "destroyall", null)),
    ];

    /// <summary>They are for enemies alone.</summary>
    static readonly (string Name, Action<Enemy> Do)[] troubles =
    [
        ("flat damage", static on => on.TakeDame(Bite)),
        ("damage over two seconds", static on => on.ApplyDoT(Bite, 2, DamageType.Pure)),
        ("ice", static on => on.eFly.BeFrozen(2)),
        ("a stun", static on => on.ApplyStun(2)),
        ("a slowing, and a weaker one", static on => { on.ApplySlowed(2, 0.4f); on.ApplySlowed(4, 0.7f); }),
        ("a fire, and a shorter one", static on => { on.ApplyBurned(3, 0); on.ApplyBurned(1, 0); on.AddHealth(-Bite, DamageType._NONE); }),
        ("a tear", static on => { on.ApplyRuptured(2); on.AddHealth(-Bite, DamageType._NONE); }),
        ("interference", static on => on.GotHitByEMP(2)),
        ("water", static on => on.AddElementalStatus(ElementalStatus.Wet, 2)),
        ("a charm", static on => { on.SetInvincible(1); on.AddHealth(-Bite, DamageType._NONE); }),
        ("a spell", static on => { on.ApplyShrink(2, 0); on.AddHealth(-Bite, DamageType._NONE); }),
        ("healing", static on => { on.hp = 30; on.GradAddHealth(Bite); }),
        ("a head shot", static on => on.TakeHeadshot()),
        ("an area of ice", static on => on.raduvizoZImpact.StartEffect(AOEDamage.EFFECT.FREEZE, 2, 0.5f)),
        ("an area of fire", static on => on.raduvizoZImpact.StartEffect(AOEDamage.EFFECT.BURN, 2, 0.5f)),
    ];

    readonly ShipGame battle = new();

    public void Dispose() => battle.Dispose();

    /// <summary>
    /// Hp is a function so that health is read anew at each call. Enemy is null for rocks, hens and
    /// eggs, and that null is what tells the two sorts apart below.
    /// </summary>
    sealed record Victim(SceneObject Host, Func<float> Hp, Enemy Enemy = null)
    {
        public Vector2 At => Enemy != null ? Enemy.centerPos : Host.Transform.Position;

        /// <summary>
        /// An enemy has its collider among its children. A stone names its own hit box; an egg has
        /// no Stone, so the collider on its host is taken.
        /// </summary>
        public Collider Shape => Enemy != null ? Enemy.Host.InChildren<Collider>() : Host.Get<Stone>()?.hitBox ?? Host.Get<Collider>();

        /// <summary>
        /// A target can leave by being destroyed, by being switched off, or by running out of
        /// health while its object is still there. The host is asked first, so health is not read
        /// from a destroyed one.
        /// </summary>
        public bool IsGone => Host.IsDestroyed || !Host.Active || Hp() <= 0;
    }

    /// <summary>
    /// The ship can't die and its gun is banned from shooting, so the battle goes on through all
    /// pairs and the damage comes from the hits in the tables.
    /// </summary>
    [Fact]
    public void Each_hit_does_what_it_did()
    {
        List<string> found = [];
        battle.Ship.canDie = false;
        battle.Gun.shootBanned = true;
        foreach (var (name, hit) in means)
            Tell(name, victims, hit);
        // The slice keeps on.Enemy from being null, which the troubles don't check.
        foreach (var (name, lay) in troubles)
            Tell(name, victims[..Enemies], on => lay(on.Enemy));
        Kept.Check(Folder, "hits", found);

        // Targets with the same outcome are put together by using the text from Meet as the key.
        // If dart and leader both gave "80 60 40" and iron "gone", the line would read "a shot:
        // dart, leader 80 60 40 · iron gone". Groups come in the order in which their first target
        // stands in the table.
        void Tell(string name, (string Name, Func<Victim> Make)[] victims, Action<Victim> hit) => found.Add($"{name}: {string.Join(" · ", victims
            .GroupBy(victim => Meet(victim.Make, hit), static victim => victim.Name).Select(static like => $"{string.Join(", ", like)} {like.Key}"))}");
    }

    /// <summary>Its health after each time, what is on it, and when that has gone.</summary>
    string Meet(Func<Victim> make, Action<Victim> hit)
    {
        // Seeded for each meeting, so that chance doesn't depend on which pairs were played
        // before, and a new entry leaves the outcomes of the others alone.
        Rand.Seed(3);
        var victim = make();
        Enemy[] others = [.. beside.Select(static x => StandingEnemy.Stand(at.X + x, at.Y))];
        // One step with everybody in place before the first hit.
        battle.Step();
        // Read before the hits; only the difference counts, since the total runs on through all
        // meetings.
        var killed = GameManager.Instance.totalEnemiesKilled;
        List<string> told = [];
        // A set, as the same state is usually seen after each of the three hits and should be told
        // once. Ordinal order keeps the text the same under any culture.
        var seen = new SortedSet<string>(StringComparer.Ordinal);
        for (var time = 0; time < Times && !victim.IsGone; time++)
        {
            // The shots that are there before the hit, so that the new one can be found by what is
            // missing here.
            var shots = Scenes.FindAll<BulletController>().ToHashSet();
            hit(victim);
            // Null for a means that spawns no BulletController, such as a beam; the check below
            // then fails quietly. Of two new shots it finds the first.
            var mine = Scenes.FindAll<BulletController>().Find(one => !shots.Contains(one));
            // 0.7 × 60 makes 42 steps between hits.
            for (var frame = 0; frame < Between * 60; frame++)
            {
                battle.Step();
                // Looked at in the third step: the hit has had time to work, and a brief state has
                // not yet run out by the next hit.
                if (!victim.IsGone && frame == 2)
                    seen.UnionWith(States(victim.Enemy));
                // A shot that is still active by now was not used up by its target, so the damage
                // it has left is told.
                if (frame == 2 && mine is { Host.Active: true })
                    seen.Add($"it flies on with {mine.dmg:0}");
            }
            told.Add(victim.IsGone ? "gone" : $"{victim.Hp():0}");
        }
        // Waits step by step until no state is left. A target without an Enemy has no states, so
        // rocks and birds don't wait at all.
        var last = Time.Now;
        while (!victim.IsGone && States(victim.Enemy).Any() && Time.Now - last < Longest)
            battle.Step();
        // Counted from the last hit, which came 0.7 s before the wait began. A stun of 2 s leaves
        // about 1.3 s to wait, and 1.3 + 0.7 gives "for 2 s".
        var left = Time.Now - last + Between;
        // Zip pairs each neighbour with its offset, as both arrays were built in the same order. A
        // loss under half a point is not told.
        foreach (var (other, x) in others.Zip(beside))
            if (!other.Host.Active)
                seen.Add(FormattableString.Invariant($"who is {Math.Abs(x)} away is gone, too"));
            else if (StandingEnemy.Lost(other) is >= 0.5f and var lost)
                seen.Add(FormattableString.Invariant($"takes {lost:0} from who is {Math.Abs(x)} away"));
        // One kill or none is what a single target should give, so only other numbers are told. A
        // neighbour that dies adds to the count as well.
        if (GameManager.Instance.totalEnemiesKilled - killed is not (0 or 1) and var many)
            seen.Add($"counts as {many}");
        // Above 8 s the states count as lasting for good. Up to 0.8 s nothing is said of time,
        // because they had ended by the end of the last round or just after it.
        if (seen.Count > 0)
            told.Add($"({string.Join(", ", seen)}{(left > Longest ? " for good" : left > Between + 0.1 ? $" for {left.ToString("0.#", CultureInfo.InvariantCulture)} s" : "")})");
        // Only now, when all is written down: clearing destroys what the lines above read.
        Clear(victim);
        foreach (var other in others)
            other.Host.Destroy();
        return string.Join(' ', told);
    }

    /// <summary>
    /// Tells what departs from the usual: times above zero, flags that are set, factors other than
    /// 1. It reads the enemy anew whenever it is enumerated, which the wait in Meet relies on.
    /// </summary>
    static IEnumerable<string> States(Enemy enemy)
    {
        if (enemy == null)
            yield break;
        if (enemy.stunDuration > 0)
            yield return "stunned";
        if (enemy.checkFrozen)
            yield return "in ice";
        if (enemy.burnedDuration > 0)
            yield return "burning";
        if (enemy.curEmpDur > 0)
            yield return "jammed";
        if (enemy.isRuptured)
            yield return "torn";
        if (enemy.HasElementalStatus(ElementalStatus.Wet))
            yield return "wet";
        if (enemy.currentSpeedMult != 1)
            yield return FormattableString.Invariant($"at {enemy.currentSpeedMult:0.##} speed");
        // The factor stretches the time between shots, so its inverse is told: 2 gives "fires 0.5
        // times as often".
        if (enemy.timeLoopMult != 1)
            yield return FormattableString.Invariant($"fires {1 / enemy.timeLoopMult:0.##} times as often");
        if (enemy.dmgRecvMult != 1)
            yield return FormattableString.Invariant($"hurt {enemy.dmgRecvMult:0.##} times as much");
    }

    void Clear(Victim victim)
    {
        // The flags that made it a boss or an old one are taken off before it is destroyed.
        if (victim.Enemy is { } enemy)
            enemy.boss = enemy.enemyOld = false;
        if (!victim.Host.IsDestroyed)
            victim.Host.Destroy();
        EBull.DestroyAll();
        foreach (var shot in Scenes.FindAll<BulletController>())
            shot.Host.Destroy();
        // A copy, because destroying rocks can change the list that is walked.
        foreach (var rock in GameManager.aliveStones.ToArray())
            rock.Host.Destroy(); // the hen of an egg
        // Time for what was destroyed to leave before the next target comes.
        battle.Run(0.3);
    }

    /// <summary>
    /// The change comes after StartNew, so starting can't undo it, and before SetHp, so the target
    /// begins with 100 whatever the change did to its health. A shield has to be told to SetInfo as
    /// well, hence its own parameter.
    /// </summary>
    static Victim Enemy(Action<Enemy> change = null, bool shield = false)
    {
        var enemy = PoolUtils.Spawn<Enemy>("EnemyNew", at);
        enemy.SetInfo(Health, 0, 0, 0, 0, 4, false, false, true, 3, shield, 1, false, 0, 0, DropBonusEnemy.normal, false, 100, 0, false, 0, 0);
        enemy.isNotInWave = true;
        enemy.StartNew(0, 0);
        change?.Invoke(enemy);
        enemy.SetHp(Health);
        return new(enemy.Host, () => enemy.hp, enemy);
    }

    static Victim Rock(string template, int type, bool isIron = false, bool isExplose = false)
    {
        var rock = PoolUtils.Spawn<Stone>(template, at);
        rock.SetInfo(type, Health, 0, false, 0, 10, isIron, isExplose);
        // Set after SetInfo, so that the rock stays at the place where the hits go.
        rock.speed = 0;
        return new(rock.Host, () => rock.hp);
    }

    /// <summary>
    /// Made straight from its template without SetInfo, so health and speed are set by hand. The
    /// egg is asked for first; what has no EggController must have a Stone.
    /// </summary>
    static Victim Bird(string template)
    {
        var made = Content.Load("Enemies/" + template).Make(at);
        if (made.Get<EggController>() is { } egg)
        {
            (egg.hp, egg.speed) = (Health, 0);
            return new(made, () => egg.hp);
        }
        var hen = made.Get<Stone>();
        (hen.hp, hen.speed) = (Health, 0);
        return new(made, () => hen.hp);
    }

    /// <summary>
    /// Spawned right on the target, so it needs no flight. The values of a plain shot are set first
    /// and load comes last, so an entry needs to name only what differs.
    /// </summary>
    static void Shoot(Victim on, Action<BulletController> load = null)
    {
        var shot = PoolUtils.Spawn<BulletController>("BullPlayer", on.At);
        (shot.dmg, shot.typeBull, shot.bossMult, shot.tempState) = (Bite, 0, 1, TemperatureState.normal);
        shot.critChance = shot.headShotChance = shot.shieldPiercingChance = shot.empDur = shot.stunDuration = shot.frozenDur = 0;
        load?.Invoke(shot);
    }

    /// <summary>
    /// For means that are known by a tag and a collider, with or without a component; null leaves
    /// the tag alone to work. The component is added before the thing is placed.
    /// </summary>
    static void Touch(Victim on, string tag, Component what)
    {
        var thing = new SceneObject(tag, Layers.PlayerBullet, on.At, tag: tag) { new CircleCollider(0.3f) };
        if (what != null)
            thing.Add(what);
        thing.Place();
        // 0.6 s, so it is gone before the next hit at 0.7 s and can't hit twice in one round for
        // being left over.
        thing.Destroy(Between - 0.1f);
    }
}
