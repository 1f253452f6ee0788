/*
 * Describes a two-phase boss as data and wires up what the data cannot hold. Design lists the
 * parts and attacks, and its Finish works on the built body: it hooks clips, hangs a Melody beside
 * the boss and adds one cloud or two. Mount gives the four pipes their shots, recoil and flares,
 * gathers them in one group, and hands the flares to the Melody. Organ finds that group by its
 * name, while the other attacks written here find the Melody and the clouds by type, so they rely
 * on Finish having run.
 */
namespace Torvane;

/// <summary>
/// The boss of level 108: a tower that has grown out of the rot, with four pipes. They play one after the other, and a tune that one had better
/// remember. Without them its sac lies bare, and it breathes a cloud that swallows shots; when the air clears it is time to fire.
/// </summary>
static class VenomSpire
{
    /// <summary>
    /// How long one cloud plays before it is stopped. Breath also starts the next cloud after this
    /// time, so a change here moves both.
    /// </summary>
    const float Thick = 2.2f;

    /// <summary>
    /// The shares add up to one whole: four pipes at 0.07 make 0.28, and the Heart's 0.72 makes it
    /// 1. Raise one and another has to give. A part marked Twice is found below as two, with L and
    /// R at the end of its name.
    /// </summary>
    [Boss(108)]
    static BossDesign Design(int difficulty) => new("VenomSpire")
    {
        Light = "#FF5AB8",
        Size = new(2.4f, 3),
        Way = [new(0, 2.9f), new(-0.8f, 3.1f), new(0.8f, 3.1f), new(0, 2.7f)],
        Pace = 1.1f,
        Parts =
        [
            new("Bine", "orchid-feeler", 0.2f, 0.1f, 0) { Twice = true, Turn = 62, Size = 1.05f, Sway = (8, 2.9f) },
            new("Root", "orchid-feeler", 0.14f, -0.45f, 0) { Twice = true, Turn = 24, Size = 0.95f, Sway = (9, 2.2f) },
            new("Outer", "spire-barrel", 1.2f, -0.02f, 1)
            {
                Twice = true, Turn = 7, Area = new(0, 0, 0.72f, 1.3f), Phase = 0, Share = 0.07f, Muzzle = new(0, -0.66f), Sway = (3, 2.6f),
            },
            new("Trunk", "spire-trunk", 0, 0.25f, 3),
            new("Inner", "spire-barrel", 0.62f, -0.12f, 5)
            {
                Twice = true, Size = 0.9f, Area = new(0, 0, 0.66f, 1.2f), Phase = 0, Share = 0.07f, Muzzle = new(0, -0.6f), Sway = (2, 2.1f),
            },
            new("Heart", "spire-bulb", 0, -0.8f, 7) { Area = new(0, 0, 0.66f), Phase = 1, Share = 0.72f, Muzzle = new(0, 0.1f), Beat = (0.08f, 1.3f) },
            new("Sepal", "spire-sepal", 0.02f, -0.25f, 9) { Twice = true, BurstsAt = 1, Sway = (2, 1.9f) },
            new("Head", "spire-cap", 0, 1, 12) { Size = 0.9f, Muzzle = new(0, -0.5f), Sway = (1.5f, 3.1f) },
        ],
        Phases =
        [
            [BossAttacks.Needles("Inner", 4), Tune, Organ, BossAttacks.Fan("Head", ways: 6)],
            [BossAttacks.Aim("Heart", ways: 4), Breath(difficulty), Encore, BossAttacks.Whirl("Heart"), BossAttacks.Verdict("Heart")],
        ],
        Finish = (boss, body) =>
        {
            // Broken off, the organ falls silent at once.
            boss.anim.Clips.Find(static clip => clip.Name == "P0_S2_Out").At(0, static (WKAnimEvent hub) => hub.OnAnimGroupStop("Organ"));
            // The tune may still be playing when the pipes are gone. It is only stopped here and
            // not taken away, because Encore needs the same Melody in this phase.
            boss.anim.Clips.Find(static clip => clip.Name == "P1_In").At(0, static (WKAnimEvent hub) => Plays(hub).Stop());
            // Behind its sepals it catches no shots.
            boss.phase1Objs[0].hitBox.On = false;
            // It lies over the field, wherever the tower stands.
            var melody = new SceneObject("Melody") { new Melody { pipes = Mount(body) } };
            boss.Transform.Parent.Host.Add(melody);
            // The Melody does not hang under the boss, so it has to be tied to the Heart by hand
            // to go when the Heart goes.
            boss.phase1Objs[0].deactivateOnDes = [melody];
            // A second one follows the first where the tower is at its hardest.
            for (var i = 0; i < (difficulty == 3 ? 2 : 1); i++)
            {
                var cloud = RotTemplates.Cloud(1.5f);
                cloud.damageReduction = 0.5f;
                // The same spot as the Heart has in Parts, so that the cloud lies over it. Move
                // the two together.
                cloud.Transform.LocalPosition = new(0, -0.8f);
                body.Add(cloud.Host);
            }
        },
    };

    /// <summary>Each pipe is kicked back by its shot, and the whole tower trembles with it. Answers their flares, from the left to the right.</summary>
    static Animator[] Mount(SceneObject body)
    {
        var trunk = body.Transform.Find("Trunk");
        // One recoil serves all four pipes. It moves the Trunk's picture and not the Trunk itself.
        var recoil = new WKRecoilController { recoilContainer = trunk.Find("Look"), recoilRecoverSpeed = 9 };
        trunk.Host.Add(recoil);
        var organ = new WKAnimGroup { stopOnPlay = true };
        // Kept by name, because the pipes are built in the order they fire but returned from left
        // to right.
        var flares = new Dictionary<string, Animator>();
        // The order of fire, with the pause after each pipe. The pauses add up to 2.25, below the
        // 2.5 that Organ leaves between its two rounds.
        foreach (var (pipe, rest) in new[] { ("OuterR", 0.45f), ("InnerL", 0.45f), ("OuterL", 0.45f), ("InnerR", 0.9f) })
        {
            var barrel = body.Transform.Find(pipe);
            var shot = new QorNwayShot
            {
                _BulletPrefab = EnemyBulls.Orb, _BulletNum = 3, _WayNum = 3, _BetweenAngle = 24,
                _BulletSpeed = 2.7f, shotAudioClip = "Enemy Shot 3", recoilCtrl = recoil, recoilDistance = 0.07f,
            };
            // At scale 0 the flare cannot be seen. Pipe_Fire swells it to 1.3 at 0.06, shrinks it
            // to 0 at 0.3 and goes on to Rest, which keeps it hidden.
            var flare = new Animator
            {
                new Clip("Rest", 1).Scale("", (0, 0)), new Clip("Pipe_Fire", 0.3f).Scale("", (0, 0.4f), (0.06f, 1.3f), (0.3f, 0)).Next("Rest"),
            };
            barrel.Find("Guns").Host.Add(new SceneObject("Organ" + pipe)
            {
                shot,
                new SceneObject("Flare")
                {
                    new SpriteRenderer("engine/flare") { Size = new(1.1f), Color = Color.Hex("#FF8AD0"), Look = BossKit.Light, Order = 14 }, flare,
                },
            });
            // Joins kick, shot and flare in one step of the group. The kick takes 0.4, a little
            // less than the shortest pause of 0.45.
            var fire = new WKAnimFire
            {
                target = barrel.Find("Look"), from = new(0, 0.24f), duration = 0.4f, shot = shot, animId = "Pipe",
                animGroup = new() { anims = [flare] }, targetSub = flare.Transform, fromSub = new(0, 0.24f),
            };
            barrel.Host.Add(fire);
            organ.anims.Add(new() { anim = fire, afterDelay = rest });
            flares[pipe] = flare;
        }
        // Organ and the hook in Finish call the group by this name, so all three have to agree.
        body.Add(new SceneObject("Organ") { organ });
        return [flares["OuterL"], flares["InnerL"], flares["InnerR"], flares["OuterR"]];
    }

    static BossAttack Organ => BossAttacks.Do("Outer", static hub => hub.OnAnimGroupPlay("Organ")) with
    {
        Gesture = static (posture, _, start, shot) =>
        {
            Gestures.Raise(posture, "Outer", start, shot);
            // The attack belongs to the Outer pipes, but the Inner ones fire in it too, so they
            // have to give warning as well.
            posture.Charge("Inner", start, shot);
        },
        Warning = 1.2f,
        Times = 2,
        Between = 2.5f,
        Lasts = 2.2f,
        Rest = 0.8f,
        PlayedBy = ["Inner", "Outer"],
    };

    static BossAttack Tune => BossAttacks.Do("Inner", static hub => Plays(hub).Play()) with
    {
        Gesture = Gestures.Raise,
        Warning = 0.8f,
        Lasts = 5,
        Rest = 0.6f,
        PlayedBy = ["Inner", "Outer"],
    };

    /// <summary>
    /// Works without the pipes: the Melody hangs beside the boss and outlives them.
    /// </summary>
    static BossAttack Encore => BossAttacks.Do("Heart", static hub => Plays(hub).Repeat()) with
    {
        Gesture = Gestures.Swell,
        Warning = 0.8f,
        Lasts = 4,
        Rest = 0.4f,
    };

    /// <summary>
    /// The search starts at the boss's parent, since Finish put the Melody there and not below the
    /// boss.
    /// </summary>
    static Melody Plays(WKAnimEvent hub) => hub.owner.Transform.Parent.Host.InChildren<Melody>();

    static BossAttack Breath(int difficulty) => BossAttacks.Do("Heart", static hub =>
    {
        var wait = 0f;
        foreach (var cloud in hub.Host.AllInChildren<ThickCloudProtectEnemy>())
        {
            cloud.After(wait, () => cloud.cloudParticles.Play());
            // The sum is taken before the call, so this cloud stops just when the next one starts:
            // the first runs from 0 to 2.2, a second from 2.2 to 4.4. The attack itself lasts only
            // 0.2, so that Hail follows while the air is still thick.
            cloud.After(wait += Thick, () => cloud.cloudParticles.Stop());
        }
    }) with
    {
        Gesture = Gestures.Swell,
        Lasts = 0.2f,
        Rest = 0.1f,
        Next = difficulty == 1 ? BossAttacks.Hail("Heart") : BossAttacks.Hail("Heart").Then(BossAttacks.Burst("Heart", 12)),
    };
}
