namespace Torvane;

/// <summary>The words that the campaign's bosses' clips share. A clip is a posture that announces a shot, the shot, and the way back to rest.</summary>
static class BossClips
{
    /// <summary>Told to every boss's clips.</summary>
    public const string ShipIsGone = "isPlayerDead";

    public static Clip Fire(this Clip clip, float at, string id) => clip.At(at, (WKAnimEvent hub) => hub.OnFire(id));

    public static Clip Say(this Clip clip, float at, string sound) => clip.At(at, (WKAnimEvent hub) => hub.OnPlayAudio(sound));

    /// <summary>Turns a light up until the shot, and lets it die after that.</summary>
    public static Clip Charge(this Clip clip, string light, float from, float shot) =>
        clip.Fade(light, (from, 0), (shot, 1), (shot + 0.25f, 0)).Scale(light, (from, 0.5f), (shot, 1.1f), (shot + 0.25f, 1.5f));

    /// <summary>Raises what the boss has on both sides; below zero lowers it.</summary>
    public static Clip Raise(this Clip clip, string part, params (float At, float Degrees)[] keys) =>
        clip.Turn(part + "R", keys).Turn(part + "L", Array.ConvertAll(keys, static key => (key.At, -key.Degrees)));

    /// <summary>Stands still from here on; the next main shot sends it on its way again.</summary>
    public static Clip Stay(this Clip clip, float at = 0) => clip.At(at, (WKAnimEvent hub) => hub.OnUseBeam(1));

    public static Clip Shake(this Clip clip, float at, float seconds) => clip.At(at, (WKAnimEvent hub) => hub.OnMiniShakeScreen(seconds));

    /// <summary>The main shot of a phase: over and over, until the boss goes on to another one.</summary>
    public static Clip MainShot(int phase, float length) =>
        new Clip($"P{phase}_S0", length, loop: true).At(0, (WKAnimEvent hub) => hub.OnUseBeam(0)).At(1.2f, (WKAnimEvent hub) => hub.OnMainShotStart())
            .At(length, (WKAnimEvent hub) => hub.OnShotTypeEnd()).Leaves(phase);

    /// <summary>Another shot of a phase, after which the main one goes on. One hears it breathe out.</summary>
    public static Clip Special(int phase, int shot, float length) =>
        new Clip($"P{phase}_S{shot}", length).At(length, static (WKAnimEvent hub) => hub.OnShotSwitchBack()).Leaves(phase).Next($"P{phase}_S0").Blend(0.2f);

    /// <summary>What a shot becomes when the ship is gone.</summary>
    public static Clip BreakOff(int phase, int shot) => new Clip($"P{phase}_S{shot}_Out", 0.1f).Next($"P{phase}_S0").Blend(0.4f);

    /// <summary>Two ways to laugh, 0 and 1, until the ship is back. Now and then it changes from one to the other.</summary>
    public static Clip Gloat(int phase, int way, float length) => new Clip($"P{phase}_Gloat{way}", length, loop: true)
        .At(0, static (WKAnimEvent hub) => hub.OnRandomizeVar(3)).Leaves(phase).To($"P{phase}_S0", If.Off(ShipIsGone)).Blend(0.3f)
        .Next($"P{phase}_Gloat{1 - way}", If.Under("rndVar", 1)).Blend(0.1f);

    /// <summary>The way into a phase. The first one is that into the fight.</summary>
    public static Clip Entry(int phase, float length) => new Clip($"P{phase}_In", length).Leaves(phase).Next($"P{phase}_S0").Blend(0.3f);

    /// <summary>The boss trembles under one blast after another, until it bursts.</summary>
    public static Clip Death(float length)
    {
        var clip = new Clip("Die", length).At(0, static (WKAnimEvent hub) => hub.OnPlayParticle("LastBlasts"));
        var shaking = new List<(float, float, float)> { (0, 0, 0) };
        for (var at = 0.06f; at < length - 0.1f; at += 0.06f)
            shaking.Add((at, MathF.Sin(at * 61) * 0.07f, MathF.Sin(at * 43) * 0.05f - at * 0.12f));
        clip.Move("", [.. shaking]);
        for (var at = 0f; at < length - 0.3f; at += 0.35f)
            clip.Shake(at, 0.12f).At(at, static (WKAnimEvent _) => SoundManager.instance.PlaySoundFx("Explosion 1", 0.7f));
        return clip.At(length, (WKAnimEvent hub) => hub.OnForceKill());
    }

    /// <summary>Every clip gives way when a later phase has begun.</summary>
    static Clip Leaves(this Clip clip, int phase) => clip.To($"P{phase + 1}_In", If.Over("phase", phase)).Blend(0.3f);
}
