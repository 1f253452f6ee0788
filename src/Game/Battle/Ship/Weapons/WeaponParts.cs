/*
 * Fits the player's gun with shot sounds and lets each ship model mount its own parts; it also
 * builds the missile's trail and the muzzle flash. The trail is a template that is found by its
 * path, whereas Flash is called directly and hands back its particles.
 */
namespace Torvane;

/// <summary>What goes with each ship's weapon: the flash at the nose and the sounds of the shots.</summary>
static class WeaponParts
{
    public static void Mount(PlayerController gun)
    {
        // A model without a sound gives null here instead of a load. The sounds are set before the
        // models mount their parts.
        gun.clip = [.. ShipModel.Each(static model => model.Sound == null ? null : SoundLibrary.Load(model.Sound), missing: null)];
        foreach (var model in ShipModel.All)
            model.Mount(gun);
    }

    /// <summary>Follows a missile and fades behind it.</summary>
    [Template("Pools/FxMissileTrail")]
    static SceneObject MissileTrail()
    {
        var light = new Look { Additive = 1 };
        // Smoke comes by distance travelled, so its puffs keep their spacing at different speeds,
        // and a missile at rest leaves none.
        var smoke = new Particles("engine/smoke")
        {
            RateOverDistance = 9, From = Emitter.Circle(0.03f), Lifetime = (0.3f, 0.5f),
            Speed = 0, Size = (0.14f, 0.26f), Order = BulletController.DEFAULT_SORTORDER - 1,
            Colors = new Gradient(Color.Hex("#BFF3FF"), Color.Hex("#3C6F98")).Fade((0, 0.5f), (1, 0)),
        };
        // The glow comes by time instead: 60 a second, each living 0.1 s, keeps about six alive,
        // even at rest.
        var fire = new Particles("engine/glow")
        {
            Rate = 60, From = Emitter.Circle(), Lifetime = 0.1f, Speed = 0, Size = (0.22f, 0.34f), Look = light, Order = BulletController.DEFAULT_SORTORDER - 1,
            Colors = new Gradient(Color.White, Color.Hex("#1FB4FF")).Fade((0, 0.8f), (1, 0)),
        };
        return new("FxMissileTrail")
        {
            new WKEffectAttacher { pss = [smoke, fire], copyRot = true, fadeOutDur = 0.5f },
            new SceneObject("Smoke", at: new(0, -0.2f)) { smoke, new WKOptimize_Particle() },
            new SceneObject("Fire", at: new(0, -0.2f)) { fire },
        };
    }

    /// <summary>For each muzzle of a skin; in interface units.</summary>
    public static Particles Flash()
    {
        var light = new Look { Additive = 1 };
        // It neither loops nor starts by itself; whoever holds the flash has to play it for each
        // shot.
        var flash = new Particles("engine/glow")
        {
            Loop = false, PlayOnEnable = false, Duration = 0.05f, Bursts = [new(1)], From = Emitter.Circle(), Speed = 0, Lifetime = 0.08f, Size = (84, 112),
            InWorld = false, Order = 4, Look = light, Colors = new Gradient(Color.Hex("#BFF3FF"), Color.Hex("#1FB4FF")).Fade((0, 0.8f), (1, 0)),
        };
        // The object is made to carry the flash at its place; the caller gets the particles alone.
        _ = new SceneObject("Muzzle", at: new(0, 62)) { flash };
        return flash;
    }
}
