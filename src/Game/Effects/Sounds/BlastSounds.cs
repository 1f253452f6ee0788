/*
 * Describes each hit and explosion as layers that sound together, followed in many by a Reverb.
 * Small, Medium and Hit build a family from one recipe, and the named methods beside them just
 * choose its pitch, so a change to the recipe reaches all three variants. At delays a layer, and
 * layers with the same At form one blow. Loudness runs from -35 for plain hits to -16 for the
 * boss. Where a sound has both, Squash stands before Reverb.
 */
using Torvane.Engine.Synthesis;

namespace Torvane;

/// <summary>Hits and explosions: a crack, a body, a drop in the bass and debris, each size longer and deeper than the one before.</summary>
[Sounds]
static class BlastSounds
{
    /// <summary>
    /// All four layers start together; the short noise gives the crack, and the square's fall from
    /// 700 to 120 a hint of a machine.
    /// </summary>
    [Sound("Enemy_Die", Loudness = -27)]
    static Synth EnemyDie() => new()
    {
        new Noise { Decay = 0.03f, LowPass = 8000, LowPassTo = 2000 },
        new Noise { Level = 0.9f, Decay = 0.3f, LowPass = 3200, LowPassTo = 180, Drive = 1.5f },
        new Tone(Timbre.Sine, 230, 48) { Decay = 0.24f, Slide = 0.12f },
        new Tone(Timbre.Square, 700, 120) { Level = 0.16f, Decay = 0.12f, Slide = 0.1f, LowPass = 2500 },
        new Reverb(0.5f, 0.12f),
    };

    [Sound("Small Explosion 1", Loudness = -29)]
    static Synth Small1() => Small(1);

    [Sound("Small Explosion 2", Loudness = -29)]
    static Synth Small2() => Small(0.85f);

    [Sound("Small Explosion 3", Loudness = -29)]
    static Synth Small3() => Small(1.2f);

    /// <summary>
    /// Pitch scales the tones and the opening filter but no times, so the variants differ in colour
    /// and not in length: at 0.85 the sine falls from 221 to 51, at 1.2 from 312 to 72.
    /// </summary>
    static Synth Small(float pitch) => new()
    {
        new Noise { Decay = 0.16f, LowPass = 4200 * pitch, LowPassTo = 300, Drive = 1 },
        new Tone(Timbre.Sine, 260 * pitch, 60 * pitch) { Decay = 0.16f, Slide = 0.08f },
        new Tone(Timbre.Crackle, 400 * pitch, 60) { Level = 0.3f, Decay = 0.2f, HighPass = 900, LowPass = 5000 },
    };

    [Sound("Grenade_explosion", Loudness = -23)]
    static Synth Grenade() => Medium(1);

    [Sound("Explosion 1", Loudness = -23)]
    static Synth Medium1() => Medium(0.9f);

    [Sound("Explosion 2", Loudness = -23)]
    static Synth Medium2() => Medium(1.15f);

    /// <summary>
    /// The crack and the debris stay the same for each pitch; the body and the bass move. At 0.9
    /// the sine falls from 144 to 36, at 1.15 from 184 to 46. The crackle waits until 0.05, when
    /// the crack of 0.04 has died.
    /// </summary>
    static Synth Medium(float pitch) => new()
    {
        new Noise { Level = 0.9f, Decay = 0.04f, LowPass = 9000, LowPassTo = 2500 },
        new Noise { Decay = 0.55f, LowPass = 2600 * pitch, LowPassTo = 120, Sweep = 0.45f, Drive = 2 },
        new Tone(Timbre.Rumble) { Level = 1.4f, Decay = 0.7f, LowPass = 900, LowPassTo = 200 },
        new Tone(Timbre.Sine, 160 * pitch, 40 * pitch) { Level = 1.1f, Decay = 0.45f, Slide = 0.14f, Drive = 0.5f },
        new Tone(Timbre.Crackle, 300, 20) { Level = 0.35f, At = 0.05f, Decay = 0.6f, HighPass = 900, LowPass = 5000 },
        new Squash(1.4f),
        new Reverb(0.9f, 0.18f),
    };

    /// <summary>
    /// The layers of Medium without its pitch, with decays about twice as long: the rumble takes
    /// 1.5 instead of 0.7.
    /// </summary>
    [Sound("Big Explosion", Loudness = -19)]
    static Synth Big() => new()
    {
        new Noise { Decay = 0.06f, LowPass = 10000, LowPassTo = 2500 },
        new Noise { Decay = 1.1f, LowPass = 2400, LowPassTo = 80, Sweep = 0.9f, Drive = 2.5f },
        new Tone(Timbre.Rumble) { Level = 2, Decay = 1.5f, LowPass = 1100, LowPassTo = 110 },
        new Tone(Timbre.Sine, 150, 30) { Level = 1.3f, Decay = 0.9f, Slide = 0.25f, Drive = 1 },
        new Tone(Timbre.Crackle, 500, 12) { Level = 0.4f, At = 0.08f, Decay = 1.2f, HighPass = 700, LowPass = 4500 },
        new Squash(1.6f),
        new Reverb(1.6f, 0.25f),
    };

    /// <summary>
    /// Two stages. First a tone climbs from 60 to 900 while four small bursts go off at 0.05, 0.16,
    /// 0.27 and 0.38. Then five layers strike together at 0.5, and debris follows at 0.6. To move
    /// the blast, change all of these times together, or it falls apart.
    /// </summary>
    [Sound("Boss Explosion", Loudness = -16)]
    static Synth Boss() => new()
    {
        new Tone(Timbre.Sine, 60, 900) { Level = 0.25f, Attack = 0.35f, Decay = 0.02f },
        new Noise { Level = 0.4f, At = 0.05f, Every = 0.11f, Repeat = 4, Decay = 0.12f, LowPass = 3500, LowPassTo = 400, Drive = 1 },
        new Noise { At = 0.5f, Decay = 0.08f, LowPass = 11000, LowPassTo = 2500 },
        new Noise { At = 0.5f, Decay = 2.2f, LowPass = 2800, LowPassTo = 60, Sweep = 1.8f, Drive = 3 },
        new Tone(Timbre.Rumble) { Level = 2.4f, At = 0.5f, Decay = 2.8f, LowPass = 1200, LowPassTo = 90 },
        new Tone(Timbre.Sine, 170, 26) { Level = 1.4f, At = 0.5f, Decay = 1.8f, Slide = 0.4f, Drive = 1 },
        new Tone(Timbre.Saw, 220, 40) { Level = 0.3f, At = 0.5f, Decay = 1.4f, LowPass = 2400, LowPassTo = 150, Voices = 5, Detune = 40 },
        new Tone(Timbre.Crackle, 700, 8) { Level = 0.4f, At = 0.6f, Decay = 2.2f, HighPass = 700, LowPass = 4500 },
        new Squash(1.7f),
        new Reverb(2.6f, 0.3f),
    };

    /// <summary>
    /// The saw falls four octaves, from 880 to 55, like an engine running down. The faint sine an
    /// octave above its start comes in at 0.1 and peaks at 0.2, so it rings over the noise.
    /// </summary>
    [Sound("Player Explosion", Loudness = -18)]
    static Synth Player() => new()
    {
        new Tone(Timbre.Saw, 880, 55) { Level = 0.35f, Decay = 0.9f, LowPass = 4000, LowPassTo = 200, Voices = 5, Detune = 35 },
        new Noise { Decay = 0.9f, LowPass = 3000, LowPassTo = 90, Sweep = 0.8f, Drive = 2 },
        new Tone(Timbre.Sine, 190, 32) { Level = 1.2f, Decay = 0.8f, Slide = 0.2f, Drive = 0.7f },
        new Tone(Timbre.Sine, 1760) { Level = 0.1f, At = 0.1f, Attack = 0.1f, Decay = 1.2f },
        new Squash(1.4f),
        new Reverb(1.8f, 0.28f),
    };

    /// <summary>
    /// Noise swells for 0.22 and fades in 0.03, so it still sounds when the blast sets in at 0.24.
    /// The four layers of the blast share that time and must move with the length of the swell.
    /// </summary>
    [Sound("Bomb+1", Loudness = -17)]
    static Synth Bomb() => new()
    {
        new Noise { Level = 0.35f, Attack = 0.22f, Decay = 0.03f, BandPass = 400, BandPassTo = 5000 },
        new Noise { At = 0.24f, Decay = 1.5f, LowPass = 3400, LowPassTo = 70, Sweep = 1.1f, Drive = 2.5f },
        new Tone(Timbre.Sine, 210, 28) { Level = 1.4f, At = 0.24f, Decay = 1.3f, Slide = 0.3f, Drive = 1 },
        new Tone(Timbre.Saw, 110, 55) { Level = 0.35f, At = 0.24f, Decay = 1.4f, LowPass = 3000, LowPassTo = 150, Resonance = 0.3f, Voices = 5, Detune = 24 },
        new Tone(Timbre.Rumble) { Level = 2, At = 0.24f, Decay = 2, LowPass = 900, LowPassTo = 90 },
        new Squash(1.6f),
        new Reverb(2.2f, 0.28f),
    };

    /// <summary>
    /// Six notes start 0.04 apart, from 0.03 to 0.23. Each decays over 0.35, so they run together
    /// into one shimmer.
    /// </summary>
    [Sound("Bomb2", Loudness = -21)]
    static Synth Bomb2() => new()
    {
        new Noise { Decay = 0.4f, LowPass = 4200, LowPassTo = 200, Drive = 1.5f },
        new Tone(Timbre.Sine, 200, 44) { Decay = 0.4f, Slide = 0.14f },
        new Tone(Timbre.Sine) { Level = 0.14f, At = 0.03f, Notes = "a5 e5 c5 a5 g5 d6", Every = 0.04f, Decay = 0.35f, Fm = 1.5f, FmRatio = 3.5f, FmDecay = 0.1f },
        new Reverb(1.2f, 0.22f),
    };

    /// <summary>
    /// Two crackles make the rubble: the finer one at 0.03 in a high band, then the sparser and
    /// lower one at 0.08, as if larger pieces fell last.
    /// </summary>
    [Sound("Stone_Explose", Loudness = -25)]
    static Synth Stone() => new()
    {
        new Noise(5200, 1400) { Level = 0.8f, Decay = 0.22f, LowPass = 3000, LowPassTo = 400, Drive = 1 },
        new Tone(Timbre.Sine, 170, 62) { Decay = 0.18f, Slide = 0.06f, Drive = 1 },
        new Tone(Timbre.Crackle, 240, 25) { Level = 0.9f, At = 0.03f, Decay = 0.55f, BandPass = 1500, Resonance = 0.5f },
        new Tone(Timbre.Crackle, 90, 12) { Level = 1.1f, At = 0.08f, Decay = 0.6f, BandPass = 600, Resonance = 0.6f },
        new Reverb(0.6f, 0.12f),
    };

    /// <summary>
    /// The pitch rises here, where explosions let it fall, and that makes it a pop. The second,
    /// higher chirp starts at 0.045, before the first has died at 0.07.
    /// </summary>
    [Sound("etfx_explosion_bubble", Loudness = -28)]
    static Synth Bubble() => new()
    {
        new Tone(Timbre.Sine, 320, 1150) { Decay = 0.07f, Slide = 0.05f },
        new Tone(Timbre.Sine, 700, 1700) { Level = 0.35f, At = 0.045f, Decay = 0.05f, Slide = 0.04f },
        new Noise { Level = 0.12f, Decay = 0.02f, BandPass = 3500 },
        new Reverb(0.4f, 0.1f),
    };

    [Sound("Hit 1", Loudness = -35)]
    static Synth Hit1() => Hit(1);

    [Sound("Hit 2", Loudness = -35)]
    static Synth Hit2() => Hit(1.2f);

    [Sound("Hit 3", Loudness = -35)]
    static Synth Hit3() => Hit(0.84f);

    /// <summary>
    /// Two layers of at most 0.05 and no reverb keep it short when hits come close together. Pitch
    /// scales all frequencies: at 1.2 the tone falls from 504 to 216.
    /// </summary>
    static Synth Hit(float pitch) => new()
    {
        new Noise { Level = 0.6f, Decay = 0.03f, BandPass = 2200 * pitch },
        new Tone(Timbre.Sine, 420 * pitch, 180 * pitch) { Decay = 0.05f, Slide = 0.03f },
    };

    /// <summary>
    /// A ratio that is no whole number gives overtones out of tune with the note, as struck metal
    /// has.
    /// </summary>
    [Sound("Hit Metal", Loudness = -32)]
    static Synth HitMetal() => new()
    {
        new Tone(Timbre.Sine, 640) { Decay = 0.16f, Fm = 2.5f, FmRatio = 2.76f, FmDecay = 0.1f },
        new Tone(Timbre.Sine, 180, 90) { Decay = 0.06f },
        new Noise { Level = 0.3f, Decay = 0.02f, BandPass = 3000 },
    };

    /// <summary>
    /// Tremolo at 30 gives about nine flutters within the decay of 0.3.
    /// </summary>
    [Sound("Hit Shield", Loudness = -29)]
    static Synth HitShield() => new()
    {
        new Tone(Timbre.Sine, 520, 380) { Decay = 0.3f, Fm = 2, FmRatio = 1.5f, FmDecay = 0.25f, Tremolo = 0.4f, TremoloRate = 30 },
        new Noise { Level = 0.2f, Decay = 0.12f, BandPass = 3500, BandPassTo = 1500 },
        new Reverb(0.7f, 0.2f),
    };

    /// <summary>
    /// The square sounds twice, 0.09 apart, each time falling an octave, as an alarm on top of the
    /// thud.
    /// </summary>
    [Sound("Hit Player", Loudness = -21)]
    static Synth HitPlayer() => new()
    {
        new Tone(Timbre.Sine, 190, 45) { Level = 1.1f, Decay = 0.3f, Slide = 0.1f, Drive = 1 },
        new Noise { Level = 0.8f, Decay = 0.18f, LowPass = 5000, LowPassTo = 300, Drive = 1.5f },
        new Tone(Timbre.Square, 440, 220) { Level = 0.22f, Every = 0.09f, Repeat = 2, Decay = 0.1f, LowPass = 2200 },
        new Reverb(0.7f, 0.15f),
    };
}
