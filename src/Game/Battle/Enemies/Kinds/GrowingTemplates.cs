/*
 * Builds enemies with a countdown: the tadpole, which turns into a blister, the blister itself,
 * and two bells that sink and burst. The time of each change is one constant that feeds the clip,
 * the ticking rings and the enemy's own timer alike, so the warning and the event agree. The
 * animators sit on the root, because their clips name "Wrapper/Visual" and their timed calls ask
 * for the Enemy there.
 */
namespace Torvane;

/// <summary>Enemies that do not stay what they are: rings that come faster and faster tell how long they will.</summary>
static class GrowingTemplates
{
    /// <summary>
    /// Childhood is the tadpole's life before it morphs, Falling the time a bell sinks before it
    /// bursts, Blink the delay of the mortar's shield.
    /// </summary>
    const float Childhood = 10, Falling = 2.2f, Blink = 1.5f;

    /// <summary>Grows into a blister unless it is shot in time.</summary>
    [Template("Pools/EnemyTadpole")]
    static SceneObject Tadpole()
    {
        var made = EnemyTemplates.Build("EnemyTadpole", "tadpole",
            setUp: static enemy => (enemy.morphPrefab, enemy.morphLifeTime) = (Content.Load("Pools/EnemyGrownBlister"), Childhood));
        // The picture grows from 0.8 to 1.1 by 8.8 s, draws in to 1 at 9.4 s and swells to 1.4 at
        // 10 s, when the morph is due. Halfway, at 5 s, UpHp is called with the stage, or with 0
        // when there is no game manager.
        made.Add(new Animator
        {
            new Clip("Grow", Childhood).Scale("Wrapper/Visual", (0, 0.8f), (Childhood - 1.2f, 1.1f), (Childhood - 0.6f, 1), (Childhood, 1.4f))
                .At(0.1f, static (Enemy enemy) => enemy.ShowTickingTimeBomb(Childhood))
                .At(Childhood / 2, static (Enemy enemy) => enemy.UpHp(GameManager.Instance?.Mode.Stage ?? 0)),
        });
        return made;
    }

    [Template("Pools/EnemyGrownBlister")]
    static SceneObject Blister()
    {
        var made = V2Templates.Enemy("EnemyGrownBlister", "blister");
        made.Add(new Newborn { kind = "blister", leap = 0.3f, isGrown = true });
        // The enemy's morphFx and the local are the same particles: the enemy holds them to play,
        // and the child object added below gives them a place in the scene.
        var splash = made.Get<Enemy>().morphFx = new("engine/disc")
        {
            PlayOnEnable = false, Loop = false, Bursts = [new(14)], From = Emitter.Circle(0.2f),
            Lifetime = (0.3f, 0.6f), Speed = (1.5f, 3.5f), Drag = 3, Gravity = new(0, -3), Size = (0.08f, 0.2f),
            Colors = new Gradient(Color.White, Color.Hex("#E86AD8")).Fade((0, 1), (1, 0)), Order = 12,
        };
        made.Add(new SceneObject("Splash") { splash });
        return made;
    }

    /// <summary>A bell full of shot. It draws breath, sinks, and goes off.</summary>
    [Template("Pools/EnemyPetard")]
    static SceneObject Petard() => Bell("EnemyPetard", isShielded: false);

    /// <summary>One whose shield blinks: shoot in between.</summary>
    [Template("Pools/EnemyMortar")]
    static SceneObject Mortar() => Bell("EnemyMortar", isShielded: true);

    static SceneObject Bell(string name, bool isShielded)
    {
        Animator fuse = null;
        var made = EnemyTemplates.Busy(name, "petard", enemy =>
        {
            var charge = EnemyGuns.Burst(EnemyBulls.Pearl, 10, 2.2f);
            enemy.wrapper.Host.Add(charge.Host);
            fuse = new()
            {
                new Clip("Sink", Falling).Scale("Wrapper/Visual", (0, 1), (0.5f, 1.15f), (0.8f, 1),
                    (1.2f, 1.2f), (1.4f, 1.02f), (1.7f, 1.28f), (1.85f, 1.08f), (Falling, 1.5f))
                    .At(0, static (Enemy petard) => petard.ShowTickingTimeBomb(Falling)),
            };
            // The fuse is off until the EnemySpecial, which holds it as animBomb, needs it; if it
            // ran from the start, the rings would show long before the bell sinks.
            fuse.On = false;
            return new EnemySpecial
            {
                isShield = isShielded, timeDelayShield = Blink, objShield = enemy.objShield,
                isDestroyAtt = true, posYStart = 4.9f, timeDelayStartMove = Rand.Range(1.5f, 6), timeStartMove = 1.6f, timeDelayDestroy = Falling,
                body = enemy.wrapper.Find("Visual").Host, animBomb = fuse, gunAttack = charge,
            };
        });
        // The fuse is made inside the habit, where the EnemySpecial needs it, but it can join the
        // root only now that Busy has returned it.
        made.Add(fuse);
        return made;
    }
}
