namespace Torvane;

/// <summary>What goes with each ship's weapon: the flash at the nose and the sounds of the shots.</summary>
static class WeaponParts
{
    /// <summary>By ship index.</summary>
    static readonly string[] shotSounds =
    [
        "Shot Pulse", "Shot Twin", "Shot Gatling", "Shot Plasma", "BulletLaser4", "Shot Wave", "Shot Needle", "Shot Ion", "BulletLaser4", "Shot Lance",
        "Shot Plasma", "BulletThunder", "Shot Wave",
    ];

    public static void Mount(PlayerController gun) => gun.clip = [.. shotSounds.Select(SoundLibrary.Load)];

    /// <summary>For each muzzle of a skin; in interface units.</summary>
    public static Particles Flash()
    {
        var light = new Look { Additive = 1 };
        var flash = new Particles("engine/glow")
        {
            Loop = false, PlayOnEnable = false, Duration = 0.05f, Bursts = [new(1)], From = Emitter.Circle(), Speed = 0, Lifetime = 0.07f, Size = (46, 60),
            InWorld = false, Order = 4, Look = light, Colors = new Gradient(Color.Hex("#BFF3FF"), Color.Hex("#1FB4FF")).Fade((0, 0.55f), (1, 0)),
        };
        _ = new SceneObject("Muzzle", at: new(0, 62)) { flash };
        return flash;
    }
}
