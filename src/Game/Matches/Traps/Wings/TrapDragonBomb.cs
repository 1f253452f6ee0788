/*
 * Drops up to three eggs onto random places and lets each burst by itself. Active starts the eggs
 * whose object is inactive, so one still falling, waiting or bursting is left alone. An egg falls
 * in StartMoving, then watches in OnFrame for fire, the ship or the end of its time. Burst sets
 * off the blast and turns the object off, which frees it for the next attack.
 */
namespace Torvane;

/// <summary>Eggs that fly to marked places and lie there. They burst when the ship comes near, or after a while.</summary>
public sealed class TrapDragonBomb : Component
{
    const int Bombs = 3;

    public DragonWingsBomb[] dragonBombs = [];

    [Attacks(PvpAttackType.Wing, SuperWings.Dragon)]
    static PvpAttack Attack() => new("dragon-bomb", "txt_attack_dragonbomb", static _ => TrapManager.instance.Trap<TrapDragonBomb>().Active());

    /// <summary>Each gets a third of the field's height for itself, so there is a way between them.</summary>
    public void Active()
    {
        // With i from 0 to 2 the heights are -4.8 to -3.1, -1.4 to 0.3 and 2 to 3.7, so two eggs
        // lie at least 1.7 apart.
        const float Third = 3.4f, Lowest = -4.8f;
        for (var i = 0; i < dragonBombs.Length; i++)
            if (!dragonBombs[i].Host.ActiveSelf)
                dragonBombs[i].StartMoving(new(Rand.Range(-2.6f, 2.6f), Lowest + Third * (i + Rand.Range(0, 0.5f))));
    }

    [Template("Traps/TrapDragonBomb")]
    static SceneObject Build()
    {
        var trap = new TrapDragonBomb { dragonBombs = [.. Enumerable.Range(0, Bombs).Select(static _ => DragonWingsBomb.Build())] };
        return new("TrapDragonBomb") { trap, trap.dragonBombs.Select(static bomb => bomb.Host) };
    }
}

public sealed class DragonWingsBomb : Component
{
    const float explodeTime = 6, moveTime = 2, radius = 2, Above = 9, Fuse = 0.3f, Body = 0.7f, RadiusByFire = 3, FuseByFire = 0.8f;

    static readonly List<Hit> near = [];

    public SceneObject warnFx, bombFx;

    bool isScanning;
    double end;

    public static DragonWingsBomb Build()
    {
        var bomb = new DragonWingsBomb
        {
            warnFx = Warnings.Spot(radius * 2),
            bombFx = new("Egg") { new SpriteRenderer("rivals/attacks/dragon-bomb") { Size = new(1.6f), Order = 31 }, new WKSpin { speed = 60 } },
        };
        _ = new SceneObject("DragonWingsBomb", active: false) { bomb, bomb.warnFx, bomb.bombFx };
        return bomb;
    }

    public void StartMoving(Vector2 pos)
    {
        isScanning = false;
        Host.SetActive(true);
        Transform.Position = pos;
        // The last burst may have left the scale at 1.5.
        Transform.LocalScale = Vector2.One;
        warnFx.SetActive(true);
        // The object already stands at the target, so the picture starts at world height 9: for a
        // target at -4.8 that is 13.8 above it.
        bombFx.Transform.LocalPosition = new(0, Above - pos.Y);
        // Watching starts only on landing, so a falling egg cannot burst and its 6 seconds count
        // from there.
        bombFx.Transform.LocalMoveTo(default, moveTime).With(Ease.InQuad).Then(() => (isScanning, end) = (true, Time.Now + explodeTime));
    }

    protected override void OnFrame()
    {
        if (!isScanning)
            return;
        // Fire is asked first, so a burning egg gets the wider blast even when the ship is near
        // too.
        if (IsOnFire())
            Burst(RadiusByFire, FuseByFire);
        else if (Time.Now >= end || Player.Instance != null && Vector2.Distance(Player.Instance.Transform.Position, Transform.Position) <= radius)
            Burst(radius, Fuse);
    }

    bool IsOnFire()
    {
        Physics.OverlapCircle(Transform.Position, Body, Layers.Mask(Layers.EnemyBullet), near);
        return near.Exists(static hit => hit.Object.Get<DragonWingsBombDetonator>() != null);
    }

    /// <summary>It swells to what its blast will reach.</summary>
    void Burst(float reach, float fuse)
    {
        // Ends the watching, so that the frames during the fuse do not burst it again.
        isScanning = false;
        Transform.ScaleTo(reach / radius, fuse);
        bombFx.Transform.PunchScale(0.6f, fuse);
        After(fuse, () =>
        {
            AreaBlast.At(Transform.Position, 1, reach, isEnemy: true);
            CameraFollow.Instance?.ShakeCamera(false, 0.5f, 0.2f);
            SoundManager.instance.PlaySoundFx("Explosion 2");
            Host.SetActive(false);
        });
    }
}

/// <summary>On fire that makes an egg burst, and further than by itself.</summary>
public sealed class DragonWingsBombDetonator : Component;
