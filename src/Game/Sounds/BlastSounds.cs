/*
 * Builds the sounds of blasts and hits as stacks of noise and tone layers, with Squash and Reverb,
 * where used, listed after them. Blast makes nine of them from a size and a pitch, and Hit makes
 * three from a pitch alone, so a change in either is heard in all that call it. The rest are
 * written out layer by layer, because their character lies in layers that those two do not have.
 * Each method takes nothing and returns a new Synth, while its attribute holds the name, the
 * loudness and, for some, how far it may vary.
 */
using Torvane.Engine.Synthesis;

namespace Torvane;

/// <summary>Hits and explosions: a crack, a body, a drop in the bass and debris, each size longer and deeper than the one before.</summary>
static class BlastSounds
{
    /// <summary>
    /// At size 0.3 the body fades in 0.55 * 0.3 = 0.165, and the bass falls from 240 * 1.15 = 276
    /// to about 60.
    /// </summary>
    [Sound("Small Explosion 1", Loudness = -26, Vary = 0.06f)]
    static Synth Small1() => Blast(0.3f, 1.15f);

    /// <summary>
    /// Only the pitch differs from the first, so it lasts exactly as long; the bass starts at 228.
    /// </summary>
    [Sound("Small Explosion 2", Loudness = -26, Vary = 0.06f)]
    static Synth Small2() => Blast(0.3f, 0.95f);

    /// <summary>
    /// The brightest of the three: the body's filter opens at 6500 * 1.4 = 9100 and the bass starts
    /// at 336.
    /// </summary>
    [Sound("Small Explosion 3", Loudness = -26, Vary = 0.06f)]
    static Synth Small3() => Blast(0.3f, 1.4f);

    /// <summary>
    /// A little longer than the small explosions, with the body at 0.22, and given twice their
    /// Vary.
    /// </summary>
    [Sound("Enemy_Die", Loudness = -27, Vary = 0.12f)]
    static Synth EnemyDie() => Blast(0.4f, 1.1f);

    /// <summary>
    /// The deepest and longest of the three deaths: the bass falls from 192 to about 42, and the
    /// body takes 0.3 to fade.
    /// </summary>
    [Sound("Enemy_Die 2", Loudness = -27, Vary = 0.12f)]
    static Synth EnemyDie2() => Blast(0.55f, 0.8f);

    /// <summary>
    /// As short as a small explosion but higher than any of them, with the bass falling from 360 to
    /// 78.
    /// </summary>
    [Sound("Enemy_Die 3", Loudness = -27, Vary = 0.12f)]
    static Synth EnemyDie3() => Blast(0.3f, 1.5f);

    /// <summary>
    /// Size 1 leaves the lengths in Blast as they are written, so this is the one to listen to when
    /// tuning them.
    /// </summary>
    [Sound("Explosion 1", Loudness = -20, Vary = 0.08f)]
    static Synth Medium1() => Blast(1, 0.85f);

    /// <summary>
    /// Pitch moves the body, the hiss and the bass, here 288 to 62, but not the crack, the rumble
    /// or the crackle.
    /// </summary>
    [Sound("Explosion 2", Loudness = -20, Vary = 0.08f)]
    static Synth Medium2() => Blast(1, 1.2f);

    /// <summary>
    /// The rumble grows with size twice over, in level (0.6 * 1.9 = 1.14) and in length (0.8 * 1.9
    /// = 1.52), so it outlasts the body at 1.05. The crackle waits until 0.095, where a small blast
    /// has it at 0.015.
    /// </summary>
    [Sound("Big Explosion", Loudness = -17, Vary = 0.05f)]
    static Synth Big() => Blast(1.9f, 0.9f);

    /// <param name="size">1 is a grenade; larger ones last longer and reach deeper.</param>
    static Synth Blast(float size, float pitch = 1) => new()
    {
        new Noise { Level = 2.2f, Decay = 0.022f + 0.012f * size, HighPass = 900, LowPass = 9000 },
        new Noise
        {
            Level = 1.2f, At = 0.004f, Hold = 0.02f * size, Decay = 0.55f * size, LowPass = 6500 * pitch, LowPassTo = 350, Sweep = 0.5f * size, Drive = 2,
        },
        new Noise(3800 * pitch, 700) { Level = 0.7f, Decay = 0.4f * size, BandPass = 1300 * pitch, BandPassTo = 450 },
        new Tone(Timbre.Sine, 240 * pitch, 52 * pitch) { Level = 0.55f, Slide = 0.08f + 0.07f * size, Decay = 0.4f * size, Drive = 1.2f },
        new Tone(Timbre.Rumble) { Level = 0.6f * size, Decay = 0.8f * size, LowPass = 900, LowPassTo = 200 },
        new Tone(Timbre.Crackle, 500, 20) { Level = 0.7f, At = 0.05f * size, Decay = 0.7f * size, HighPass = 900, LowPass = 6500 },
        new Squash(1.3f),
        new Reverb(0.4f + 0.6f * size, 0.1f + 0.07f * size),
    };

    /// <summary>
    /// The loudest sound here, and not made by Blast, which has no detuned saws. The body's filter
    /// closes in 1.9, before its decay of 2.2 is over, so the end is dark; the rumble at 2.8 goes
    /// on longest.
    /// </summary>
    [Sound("Boss Explosion", Loudness = -14)]
    static Synth Boss() => new()
    {
        new Noise { Level = 0.9f, Decay = 0.1f, HighPass = 500, LowPass = 12000 },
        new Noise { Level = 1.3f, Hold = 0.06f, Decay = 2.2f, LowPass = 6500, LowPassTo = 220, Sweep = 1.9f, Drive = 2.5f },
        new Noise(2600, 300) { Level = 0.5f, Decay = 1.6f, BandPass = 1100, BandPassTo = 250 },
        new Tone(Timbre.Rumble) { Level = 1.3f, Decay = 2.8f, LowPass = 900, LowPassTo = 120 },
        new Tone(Timbre.Sine, 180, 34) { Level = 0.9f, Decay = 1.7f, Slide = 0.4f, Drive = 1 },
        new Tone(Timbre.Saw, 220, 55) { Level = 0.4f, Decay = 1.5f, LowPass = 3800, LowPassTo = 250, Voices = 5, Detune = 40 },
        new Tone(Timbre.Crackle, 900, 10) { Level = 0.7f, At = 0.1f, Decay = 2.4f, HighPass = 700, LowPass = 6000 },
        new Squash(1.5f),
        new Reverb(2.6f, 0.28f),
    };

    /// <summary>The player's ship: a short crack, and then its engines wail and die. No other blast falls silent so slowly.</summary>
    [Sound("Grenade_explosion", Loudness = -16)]
    static Synth Player() => new()
    {
        new Noise { Level = 2, Decay = 0.05f, HighPass = 900, LowPass = 9000 },
        new Tone(Timbre.Sine, 220, 48) { Level = 0.8f, Decay = 0.35f, Slide = 0.12f, Drive = 1.2f },
        new Noise { Level = 0.7f, Decay = 0.4f, LowPass = 6000, LowPassTo = 500, Drive = 2 },
        new Tone(Timbre.Saw, 1320, 82)
        {
            Level = 0.6f, At = 0.06f, Hold = 0.2f, Decay = 1.5f, Slide = 0.7f, LowPass = 5200,
            LowPassTo = 250, Voices = 4, Detune = 30, Tremolo = 0.5f, TremoloRate = 14,
        },
        new Tone(Timbre.Crackle, 500, 12) { Level = 0.5f, At = 0.2f, Decay = 1.4f, HighPass = 1500, LowPass = 7000 },
        new Reverb(2.2f, 0.3f),
    };

    /// <summary>
    /// Five detuned saws fall an octave, 110 to 55, under the noise. The second layer is the crack:
    /// short, high and louder than the body, so that the start is not lost in the long roar.
    /// </summary>
    [Sound("Bomb+1", Loudness = -15)]
    static Synth Bomb() => new()
    {
        new Noise { Level = 1.2f, Decay = 1.6f, LowPass = 7000, LowPassTo = 250, Sweep = 1.2f, Drive = 2.5f },
        new Noise { Level = 2, Decay = 0.05f, HighPass = 700, LowPass = 9000 },
        new Noise(3200, 500) { Level = 0.8f, At = 0.01f, Decay = 1.1f, BandPass = 1100, BandPassTo = 350 },
        new Tone(Timbre.Sine, 240, 46) { Level = 0.6f, Decay = 0.9f, Slide = 0.25f, Drive = 1.5f },
        new Tone(Timbre.Saw, 110, 55) { Level = 0.35f, Decay = 1.4f, LowPass = 3000, LowPassTo = 150, Resonance = 0.3f, Voices = 5, Detune = 24 },
        new Tone(Timbre.Rumble) { Level = 0.8f, Decay = 1.8f, LowPass = 900, LowPassTo = 200 },
        new Squash(1.6f),
        new Reverb(2.2f, 0.28f),
    };

    /// <summary>
    /// Six notes begin 0.04 apart from 0.03 on, the last at 0.23. Each takes 0.35 to fade, so they
    /// run together into a shimmer over the thump.
    /// </summary>
    [Sound("Bomb2", Loudness = -20)]
    static Synth Bomb2() => new()
    {
        new Noise { Level = 1.2f, Decay = 0.45f, LowPass = 6000, LowPassTo = 400, Drive = 1.5f },
        new Tone(Timbre.Sine, 200, 52) { Decay = 0.4f, Slide = 0.14f },
        new Tone(Timbre.Sine)
        {
            Level = 0.14f, At = 0.03f, Notes = "a5 e5 c5 a5 g5 d6", Every = 0.04f, Decay = 0.35f, Fm = 1.5f, FmRatio = 3.5f, FmDecay = 0.1f,
        },
        new Reverb(1.2f, 0.22f),
    };

    /// <summary>
    /// Two crackles make the rubble: a dense, higher one at 0.03, then a sparser, lower one at 0.08
    /// that dies last, like chips before lumps.
    /// </summary>
    [Sound("Stone_Explose", Loudness = -24, Vary = 0.12f)]
    static Synth Stone() => new()
    {
        new Noise(5200, 1400) { Level = 0.8f, Decay = 0.22f, LowPass = 3000, LowPassTo = 400, Drive = 1 },
        new Tone(Timbre.Sine, 230, 90) { Level = 0.6f, Decay = 0.14f, Slide = 0.06f, Drive = 1 },
        new Tone(Timbre.Crackle, 240, 25) { Level = 0.9f, At = 0.03f, Decay = 0.55f, BandPass = 1500, Resonance = 0.5f },
        new Tone(Timbre.Crackle, 90, 12) { Level = 1.1f, At = 0.08f, Decay = 0.6f, BandPass = 600, Resonance = 0.6f },
        new Reverb(0.6f, 0.12f),
    };

    /// <summary>
    /// Both tones slide up, where the blasts slide down. The second starts at 0.045, just before
    /// the first ends its slide at 0.05, so they are heard as one pop.
    /// </summary>
    [Sound("etfx_explosion_bubble", Loudness = -27, Vary = 0.08f)]
    static Synth Bubble() => new()
    {
        new Tone(Timbre.Sine, 320, 1150) { Decay = 0.07f, Slide = 0.05f },
        new Tone(Timbre.Sine, 700, 1700) { Level = 0.35f, At = 0.045f, Decay = 0.05f, Slide = 0.04f },
        new Noise { Level = 0.12f, Decay = 0.02f, BandPass = 3500 },
        new Reverb(0.4f, 0.1f),
    };

    /// <summary>
    /// The middle one of three, with the numbers in Hit unchanged: a thud from 420 to 180.
    /// </summary>
    [Sound("Hit 1", Loudness = -32, Vary = 0.08f)]
    static Synth Hit1() => Hit(1);

    /// <summary>
    /// A fifth higher in number: the thud starts at 504 and the click sits at 2640.
    /// </summary>
    [Sound("Hit 2", Loudness = -32, Vary = 0.08f)]
    static Synth Hit2() => Hit(1.2f);

    /// <summary>
    /// About as far below the first as the second is above it, since 1 / 1.2 is 0.83; the thud
    /// starts at 353.
    /// </summary>
    [Sound("Hit 3", Loudness = -32, Vary = 0.08f)]
    static Synth Hit3() => Hit(0.84f);

    /// <summary>
    /// Pitch scales the click and the thud together and leaves their lengths alone, so all three
    /// hits are equally short. There is no Reverb, which keeps quick runs of hits apart.
    /// </summary>
    static Synth Hit(float pitch) => new()
    {
        new Noise { Level = 1.6f, Decay = 0.035f, BandPass = 2200 * pitch },
        new Tone(Timbre.Sine, 420 * pitch, 180 * pitch) { Decay = 0.05f, Slide = 0.03f },
    };

    /// <summary>
    /// The ratio of 2.76 is not a whole number, so the overtones do not line up with 640 and it
    /// rings like metal. They fade before the tone does, which leaves a plainer ring at the end.
    /// </summary>
    [Sound("Hit Metal", Loudness = -31, Vary = 0.06f)]
    static Synth HitMetal() => new()
    {
        new Tone(Timbre.Sine, 640) { Decay = 0.16f, Fm = 2.5f, FmRatio = 2.76f, FmDecay = 0.1f },
        new Tone(Timbre.Sine, 180, 90) { Decay = 0.06f },
        new Noise { Level = 0.3f, Decay = 0.02f, BandPass = 3000 },
    };

    /// <summary>
    /// A ratio of 1.5 keeps the overtones in tune, so this hums where metal clangs, and the Tremolo
    /// makes it shiver as it sinks.
    /// </summary>
    [Sound("Hit Shield", Loudness = -26, Vary = 0.05f)]
    static Synth HitShield() => new()
    {
        new Tone(Timbre.Sine, 520, 380) { Decay = 0.3f, Fm = 2, FmRatio = 1.5f, FmDecay = 0.25f, Tremolo = 0.4f, TremoloRate = 30 },
        new Noise { Level = 0.2f, Decay = 0.12f, BandPass = 3500, BandPassTo = 1500 },
        new Reverb(0.7f, 0.2f),
    };

    /// <summary>
    /// Much the loudest of the hits. The square tone drops an octave, 440 to 220, and is struck
    /// again after 0.09 while the last stroke, at 0.1, is still fading, so it works as an alarm
    /// over the thump.
    /// </summary>
    [Sound("Hit Player", Loudness = -19)]
    static Synth HitPlayer() => new()
    {
        new Tone(Timbre.Sine, 240, 80) { Level = 0.5f, Decay = 0.25f, Slide = 0.1f, Drive = 1.5f },
        new Noise { Level = 1.1f, Decay = 0.22f, LowPass = 6500, LowPassTo = 500, Drive = 1.5f },
        new Tone(Timbre.Square, 440, 220) { Level = 0.22f, Every = 0.09f, Repeat = 2, Decay = 0.1f, LowPass = 2200 },
        new Reverb(0.7f, 0.15f),
    };
}
