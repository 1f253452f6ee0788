/*
 * Builds a boss design as a mini-boss under one WKMiniBoss, with no phase modules. BuildSmall
 * assembles the parts, then Skill hangs each attack's guns on its limbs and returns the clip that
 * fires them. Guns and clip meet through a shared id, so both must form it alike.
 */
namespace Torvane;

/// <summary>The same figure as a mini-boss: one health for all of it, and a few attacks that it chooses from.</summary>
sealed partial class BossDesign
{
    /// <summary>It has the attacks of the first phase, and stands still between them.</summary>
    /// <param name="reach">How far from its middle shots meet it.</param>
    public SceneObject BuildSmall(float size, float reach)
    {
        var skeleton = new BossSkeleton(Parts);
        var body = new SceneObject("Body", scale: size);
        // Called without hub and modules, Assemble gives the parts no health module, bar or hitbox
        // of their own.
        var made = Assemble(skeleton, body);
        var clips = new Animator { new Clip("P0_S0", 2, loop: true).Move("", (0, 0, 0), (1, 0, 0.1f), (2, 0, 0)) };
        for (var skill = 1; skill <= Phases[0].Length; skill++)
            clips.Add(Skill(Phases[0][skill - 1], skill, skeleton, made));
        body.Add(clips);
        // The shots are gathered from the body's children, so this must follow the loop in which
        // Skill adds the guns.
        body.Add(new WKMiniBoss
        {
            anim = clips, skills = Phases[0].Length, actionGap = 1.6f, viewAngle = 180, shots = [.. body.AllInChildren<QorBaseShot>(inactive: true)],
        });
        // Divided by the body's scale: a reach of 1.2 at size 0.6 gives 2.
        return MiniBossKit.Boss(name, body, new CircleCollider(reach / size));
    }

    static Clip Skill(BossAttack attack, int number, BossSkeleton skeleton, Dictionary<string, SceneObject> made)
    {
        var id = "S" + number;
        var limbs = skeleton.Limbs(attack.From);
        foreach (var limb in limbs)
        {
            var guns = made.TryGetValue(limb.Path, out var part) ? part.Transform.Find("Guns").Host : null;
            if (attack.Shot != null)
                guns.Add(BossKit.Gun(id + limb.Side, attack.Shot()));
            if (attack.Arm != null)
                AddArm(guns, attack, id);
        }
        var posture = new Posture(skeleton);
        var clip = new Clip("P0_" + id, Seconds(attack, skeleton)).At(0.1f, static (WKMiniBoss _) => SoundManager.instance.PlaySoundFx("Charge", 0.6f))
            .Next("P0_S0").Blend(0.2f);
        for (var volley = 0; volley < Volleys(attack, skeleton); volley++)
        {
            var shot = attack.Warning + volley * attack.Between;
            // The first gesture starts with the clip, a later one at the shot before: Warning 1
            // and Between 0.5 give shots at 1, 1.5, 2 and signs at 0, 1, 1.5.
            var sign = volley == 0 ? 0 : shot - attack.Between;
            var (part, firing) = Firing(attack, limbs, volley);
            attack.Gesture(posture, part, sign, shot);
            posture.Charge(part, Math.Max(sign, shot - 0.9f), shot);
            foreach (var limb in firing)
            {
                if (attack.Shot != null)
                    clip.At(shot, (WKMiniBoss boss) => boss.OnFire(id + limb.Side));
                // Switched on a whole Warning early, because Fading counts Warning + Lasts from
                // then; it goes out Lasts after the shot.
                if (attack.Arm != null)
                    clip.At(shot - attack.Warning, (WKMiniBoss boss) => boss.OnEnableObject($"{limb.Path}/Guns/{id}"));
            }
        }
        return posture.Put(clip);
    }
}
