/*
 * Sends knives out in mirrored pairs, lets them fly ahead and calls them back to the ship. Plan
 * times each pair, then Return and HideAll. A knife changes parents on its way: a lagging holder
 * while it gathers, the skill itself while it flies, and the first holder on the way home. Tweens
 * and velocity can both move it, so velocity is cleared before a tween starts.
 */
using static Torvane.AOEDamage;

namespace Torvane;

/// <summary>Poisoned knives gather around the ship, go, and come home.</summary>
public sealed class SpaceDaggerSkill : TimedSkill
{
    const int DAGGER = 0;
    const float First = 0.01f, Between = 0.3f, Gathering = 0.5f, Stopping = 0.2f, Returning = 0.25f, ReturnFirst = 2, ReturnStep = 0.3f;

    /// <summary>Where a pair gathers beside the ship.</summary>
    static readonly Vector2[] init = [new(0.8f, -1), new(1.2f, -0.6f)];

    static readonly Vector2 below = new(0, -1);
    /// <summary>
    /// The share of the gap closed per second, by holder. The same index picks from holders, init
    /// and this, so the three must be equally long.
    /// </summary>
    static readonly float[] follows = [5, 8];

    /// <summary>They follow the ship with a lag, the second closer.</summary>
    public Transform[] holders = [];

    readonly Picture[] knives = SkillParts.ByLevel("ships/skills/knife");

    public override int Id => 4;

    protected override void Prepare() => Listen(DAGGER, DealDamage);

    protected override void SetLevel(int level)
    {
        foreach (var dagger in objCon.Data[DAGGER])
        {
            dagger.Tf.Host.Get<SpriteRenderer>().Picture = knives[SkillData.Level];
            dagger.Tf.Host.Get<TrailRenderer>().Color = (level < MAX_LEVEL ? StatusTemplates.Of(EFFECT.POISON) : SkillParts.Top).Fade(0.6f);
        }
    }

    protected override void Plan()
    {
        // Levels 0 and 1 give two pairs, level 5 gives six, which takes just the twelve knives
        // made in Build. The sixth pair then starts at 1.5, leaves at 2.0 and is called home at
        // 3.2.
        for (var pair = 0; pair <= Math.Max(1, SkillLevel); pair++)
        {
            var (holder, place) = (holders[pair % init.Length], init[pair % init.Length]);
            At(pair == 0 ? First : pair * Between, () =>
            {
                GetDagger(holder, place);
                GetDagger(holder, place * new Vector2(-1, 1));
            });
        }
        var home = ReturnFirst + ReturnStep * Math.Max(0, SkillLevel - 1);
        At(home, Return);
        At(home + Returning, HideAll);
    }

    protected override void StopActivation()
    {
        base.StopActivation();
        HideAll();
    }

    protected override void OnLateFrame()
    {
        // In a frame of 0.02 seconds the first holder closes 5 * 0.02, a tenth of the gap. The cap
        // of 1 keeps a long frame from throwing it past the ship.
        for (var i = 0; i < holders.Length; i++)
            holders[i].Position += (Ship - holders[i].Position) * Math.Min(1, follows[i] * Time.Delta);
    }

    void GetDagger(Transform holder, Vector2 place)
    {
        var dagger = ShowNext(DAGGER, Ship);
        // A knife that was used before may still have a move or a speed, and either would pull it
        // off its way to the holder.
        Tweens.Stop(dagger.Tf);
        dagger.RgBody.Velocity = default;
        dagger.Tf.SetParent(holder);
        dagger.Tf.LocalMoveTo(place, Gathering).With(Ease.InOutSine).Then(() =>
        {
            // Taken off the holder, the knife no longer sways with the ship, and its own velocity
            // carries it straight up.
            dagger.Tf.SetParent(Transform);
            dagger.RgBody.Velocity = new(0, SkillData.Speed * AMPLIFY_SPEED);
        });
        SoundManager.Instance.PlaySoundFx("Run Knife", 0.8f, 0.05f);
    }

    void Return()
    {
        foreach (var dagger in objCon.Data[DAGGER])
        {
            if (!dagger.Tf.Host.ActiveSelf)
                continue;
            dagger.RgBody.Velocity = default;
            dagger.Tf.Rotation = WKUtils.Get2DRotationToward(Ship, dagger.Tf.Position);
            dagger.Tf.SetParent(holders[0]);
            dagger.Tf.LocalMoveTo(below, Returning).With(Ease.InQuad);
        }
        SoundManager.Instance.PlaySoundFx("Run Slash");
    }

    /// <summary>
    /// Takes hidden knives too, so that none keeps a running move or stays tied to a holder for the
    /// next round.
    /// </summary>
    void HideAll()
    {
        foreach (var dagger in objCon.Data[DAGGER])
        {
            Tweens.Stop(dagger.Tf);
            dagger.Tf.Host.SetActive(false);
            dagger.Tf.SetParent(Transform);
        }
    }

    void DealDamage(Collider other, SceneObject dagger, Body body)
    {
        // This wall stands 0.6 outside the field, and the knife flies on for another 0.2 seconds
        // before it halts. It stays shown while it waits, since Return passes over hidden ones.
        if (other.Host.Tag == SkillParts.WALL_TAG)
            Later(Stopping, () => body.Velocity = default);
        else
            TryEffect(Hit(other, IDamageable.HitImpactType.Penetrate), Chance, EFFECT.POISON);
    }

    [Template("Run/SpaceDagger")]
    static SceneObject Build()
    {
        SceneObject[] holders = [new("Near"), new("Far")];
        var dagger = SkillParts.Toucher("Dagger", new BoxCollider(0.22f, 0.8f), new SpriteRenderer("ships/skills/knife") { Size = new(0.32f, 0.88f), Order = 4 },
            new TrailRenderer("engine/trail", 0.18f) { Lifetime = 0.15f, Order = 3 });
        var arm = SkillParts.Arm(new SpaceDaggerSkill { holders = [.. holders.Select(static holder => holder.Transform)], acFire = ["Run Draw"] },
            null, (dagger, 12));
        arm.Add(holders);
        return arm;
    }
}
