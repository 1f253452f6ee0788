/*
 * Describes the sounds of the roguelite skills as recipes for the synthesizer. Each method returns
 * a Synth made of tones and noises that sound together, and its Sound attribute holds the name by
 * which skills ask for it, in acFire or through PlaySoundFx. That string is the link, not the
 * method's name, so renaming it means changing the skills too. Times are in seconds from the start
 * of the sound: a layer lasts about Attack plus Hold plus Decay, later by At if it has one.
 */
using Torvane.Engine.Synthesis;

namespace Torvane;

/// <summary>The skills of the roguelite mode. Each is heard once in some seconds, over a gun that never rests.</summary>
static class RunSkillSounds
{
    /// <summary>
    /// Loudness grows towards zero, so Soft lies 3 below Plain. Sounds that are heard often go
    /// lower still, such as Soft - 5 = -35, and a few heavy blows stand above Plain.
    /// </summary>
    const float Soft = -30, Plain = -27, Stray = 0.05f;

    /// <summary>
    /// The modulation fades in 0.1 seconds, half the tone's decay, so the metallic edge is confined
    /// to the start. The noise band falls by an octave meanwhile, from 5200 to 2600.
    /// </summary>
    [Sound("Run Needles", Loudness = Soft, Vary = Stray)]
    static Synth Needles() => new()
    {
        new Tone(Timbre.Sine, 2400, 1500) { Decay = 0.2f, Fm = 0.8f, FmRatio = 1.5f, FmDecay = 0.1f },
        new Noise { Level = 0.4f, Attack = 0.01f, Decay = 0.12f, BandPass = 5200, BandPassTo = 2600, Resonance = 0.5f },
    };

    /// <summary>Two barks and a hiss.</summary>
    [Sound("Run Hounds", Loudness = Plain, Vary = Stray)]
    static Synth Hounds() => new()
    {
        new Tone(Timbre.Saw, 260, 140) { Repeat = 2, Every = 0.09f, Decay = 0.08f, Slide = 0.05f, LowPass = 1600 },
        new Noise { Level = 0.7f, At = 0.05f, Attack = 0.04f, Decay = 0.35f, BandPass = 900, BandPassTo = 2600 },
    };

    /// <summary>A small dog.</summary>
    [Sound("Run Bark", Loudness = Soft, Vary = Stray)]
    static Synth Bark() => new()
    {
        new Tone(Timbre.Square, 420, 210) { Decay = 0.05f, Slide = 0.03f, LowPass = 2200 },
        new Noise { Level = 0.8f, Decay = 0.03f, LowPass = 3200 },
    };

    /// <summary>A box of tools falls open.</summary>
    [Sound("Run Unfold", Loudness = Plain)]
    static Synth Unfold() => new()
    {
        new Tone(Timbre.Square) { Notes = "d4 a4 d5", Every = 0.07f, Decay = 0.07f, LowPass = 1800 },
        new Noise { Level = 0.6f, Repeat = 3, Every = 0.07f, Decay = 0.02f, BandPass = 2600 },
    };

    /// <summary>A tap on ivory.</summary>
    [Sound("Run Cue", Loudness = Soft, Vary = Stray)]
    static Synth Cue() => new()
    {
        new Tone(Timbre.Sine, 1900, 1500) { Decay = 0.05f },
        new Noise { Level = 0.6f, Decay = 0.014f, BandPass = 3000 },
    };

    /// <summary>
    /// At -32 it lies 2 below the tap of the cue. The pitch has finished falling after 0.04
    /// seconds, before the tone has died away at 0.07.
    /// </summary>
    [Sound("Run Cushion", Loudness = Soft - 2, Vary = Stray)]
    static Synth Cushion() => new()
    {
        new Tone(Timbre.Sine, 480, 320) { Decay = 0.07f, Slide = 0.04f },
        new Noise { Level = 0.4f, Decay = 0.03f, LowPass = 1400 },
    };

    /// <summary>
    /// Both layers swell for 0.75 seconds and then break off within 0.12, so the peak comes near
    /// the end. Whatever is released on it should follow after about 0.75 seconds.
    /// </summary>
    [Sound("Run Breath In", Loudness = Soft)]
    static Synth BreathIn() => new()
    {
        new Noise { Attack = 0.75f, Decay = 0.12f, BandPass = 500, BandPassTo = 3800, Resonance = 0.4f },
        new Tone(Timbre.Triangle, 180, 700) { Level = 0.4f, Attack = 0.75f, Decay = 0.1f },
    };

    /// <summary>
    /// The reverse of the breath in: full at once, then falling. Pitch drops from 700 to 120 in 0.2
    /// seconds while the low-pass closes from 3600 to 300, so the bright start turns dull.
    /// </summary>
    [Sound("Run Breath Out", Loudness = Plain, Vary = Stray)]
    static Synth BreathOut() => new()
    {
        new Tone(Timbre.Saw, 700, 120) { Decay = 0.3f, Slide = 0.2f, LowPass = 3600, LowPassTo = 300, Voices = 3, Detune = 20 },
        new Noise { Level = 0.8f, Decay = 0.16f, BandPass = 2600, BandPassTo = 700 },
    };

    /// <summary>Something heavy on a string.</summary>
    [Sound("Run Bola", Loudness = Soft, Vary = Stray)]
    static Synth Bola() => new()
    {
        new Noise { Repeat = 3, Every = 0.08f, RepeatLevel = 0.8f, Attack = 0.03f, Decay = 0.05f, BandPass = 900, BandPassTo = 1700, Resonance = 0.5f },
    };

    /// <summary>
    /// The crackle lasts 0.2 + 0.2 + 0.4 = 0.8 seconds and the saw 0.25 + 0.5 = 0.75, so they swell
    /// and end nearly together.
    /// </summary>
    [Sound("Run Beads", Loudness = Plain)]
    static Synth Beads() => new()
    {
        new Tone(Timbre.Crackle, 260, 900) { Attack = 0.2f, Hold = 0.2f, Decay = 0.4f, HighPass = 900 },
        new Tone(Timbre.Saw, 110, 220) { Level = 0.5f, Attack = 0.25f, Decay = 0.5f, LowPass = 1400, Tremolo = 0.6f, TremoloRate = 30 },
    };

    /// <summary>
    /// Three layers start at once and end in turn: the noise gives the crack and is gone after 0.05
    /// seconds, the low sine gives the blow for 0.35, and the crackle trails on to 0.5. At -24 it
    /// stands 3 above Plain.
    /// </summary>
    [Sound("Run Overload", Loudness = -24, Vary = Stray)]
    static Synth Overload() => new()
    {
        new Noise { Decay = 0.05f, HighPass = 1800 },
        new Tone(Timbre.Crackle, 1500, 90) { Decay = 0.5f, HighPass = 700 },
        new Tone(Timbre.Sine, 260, 50) { Decay = 0.35f, Slide = 0.16f, Drive = 1.4f },
    };

    /// <summary>
    /// The two layers move against each other: the noise band sinks from 1500 to 800 while the
    /// tone, at half level, climbs from 380 to 620.
    /// </summary>
    [Sound("Run Snowball", Loudness = Soft, Vary = Stray)]
    static Synth Snowball() => new()
    {
        new Noise { Attack = 0.01f, Decay = 0.1f, BandPass = 1500, BandPassTo = 800 },
        new Tone(Timbre.Sine, 380, 620) { Level = 0.5f, Decay = 0.12f, Slide = 0.08f },
    };

    /// <summary>
    /// The notes start at 0, 0.03 and 0.06 seconds but ring for 0.25, so they blend into one chord.
    /// The ratio of 2.76 is not a whole number, which makes the overtones inharmonic, as in struck
    /// glass.
    /// </summary>
    [Sound("Run Glass", Loudness = Plain, Vary = Stray)]
    static Synth Glass() => new()
    {
        new Tone(Timbre.Sine) { Notes = "e7 b7 g7", Every = 0.03f, Decay = 0.25f, Fm = 1.6f, FmRatio = 2.76f, FmDecay = 0.06f },
        new Noise { Level = 0.8f, Decay = 0.12f, HighPass = 3200 },
    };

    /// <summary>
    /// The tone jumps from 260 to 900 within 0.03 seconds, which makes the pop; the noise waits
    /// 0.02 seconds so that it follows the pop and doesn't cover it.
    /// </summary>
    [Sound("Run Cork", Loudness = Soft, Vary = Stray)]
    static Synth Cork() => new()
    {
        new Tone(Timbre.Sine, 260, 900) { Decay = 0.05f, Slide = 0.03f },
        new Noise { Level = 0.5f, At = 0.02f, Decay = 0.06f, BandPass = 1800 },
    };

    /// <summary>A bugle.</summary>
    [Sound("Run Salute", Loudness = Plain)]
    static Synth Salute() => new() { new Tone(Timbre.Saw) { Notes = "d5 d5 a5", Every = 0.09f, Decay = 0.14f, LowPass = 2400, Voices = 2, Detune = 10 } };

    /// <summary>A giggle.</summary>
    [Sound("Run Imp", Loudness = Plain)]
    static Synth Imp() => new()
    {
        new Tone(Timbre.Square) { Notes = "a5 d6 a5 e6 a5", Every = 0.06f, Decay = 0.06f, LowPass = 2600, Pulse = 0.3f },
        new Tone(Timbre.Crackle, 80) { Level = 0.6f, Decay = 0.4f },
    };

    /// <summary>
    /// Asked for as "Run Hop", though the method is called Hopping. The pitch climbs by a factor of
    /// three, 240 to 720, through nearly the whole 0.16 seconds.
    /// </summary>
    [Sound("Run Hop", Loudness = Soft)]
    static Synth Hopping() => new() { new Tone(Timbre.Triangle, 240, 720) { Decay = 0.16f, Slide = 0.14f } };

    /// <summary>
    /// The sine drops from 190 to 45 in 0.12 seconds for the thump. Noise with a closing low-pass
    /// and half a second of crackle outlast it as falling debris.
    /// </summary>
    [Sound("Run Stamp", Loudness = -24, Vary = Stray)]
    static Synth Stamp() => new()
    {
        new Tone(Timbre.Sine, 190, 45) { Decay = 0.3f, Slide = 0.12f, Drive = 1.4f },
        new Noise { Attack = 0.01f, Decay = 0.4f, LowPass = 3000, LowPassTo = 400 },
        new Tone(Timbre.Crackle, 140, 40) { Level = 0.5f, Decay = 0.5f },
    };

    /// <summary>
    /// The rumble carries on to 0.95 seconds, while the crackle above it is spent after 0.5.
    /// </summary>
    [Sound("Run Storm Comes", Loudness = Plain)]
    static Synth StormComes() => new()
    {
        new Tone(Timbre.Rumble) { Attack = 0.05f, Decay = 0.9f, LowPass = 700 },
        new Tone(Timbre.Crackle, 500, 60) { Level = 0.6f, Decay = 0.5f, HighPass = 900 },
    };

    /// <summary>
    /// Loops every 2 seconds, so the layers are cut to that length: the crackle lasts 1.8 + 0.2 =
    /// 2, and the rumble 0.2 + 1.6 + 0.4 = 2.2, longer by as much as its attack. Change the loop
    /// and these times together.
    /// </summary>
    [Sound("Run Storm", Loudness = -33)]
    static Synth Storm() => new(loop: 2)
    {
        new Tone(Timbre.Rumble) { Attack = 0.2f, Hold = 1.6f, Decay = 0.4f, LowPass = 500 },
        new Tone(Timbre.Crackle, 26) { Level = 0.5f, Hold = 1.8f, Decay = 0.2f, HighPass = 1200 },
    };

    /// <summary>
    /// The pitch takes 0.35 of the 0.55 seconds to climb from 180 to 560; after that the wobble of
    /// the vibrato is left on a steady note.
    /// </summary>
    [Sound("Run Bubble", Loudness = Plain)]
    static Synth Bubble() => new()
    {
        new Tone(Timbre.Sine, 180, 560) { Attack = 0.05f, Decay = 0.5f, Slide = 0.35f, Vibrato = 0.6f, VibratoRate = 9 },
        new Noise { Level = 0.3f, Attack = 0.1f, Decay = 0.4f, BandPass = 1200, BandPassTo = 2600, Resonance = 0.6f },
    };

    /// <summary>
    /// Varies by 0.3, six times Stray, so many catches in a row don't sound like one repeated note.
    /// At -33 they also stay in the background.
    /// </summary>
    [Sound("Run Catch", Loudness = Soft - 3, Vary = 0.3f)]
    static Synth Catch() => new() { new Tone(Timbre.Sine, 620, 980) { Decay = 0.08f, Slide = 0.05f } };

    /// <summary>One pipe of an organ; the next spear has the next one.</summary>
    [Sound("Run Pipe", Loudness = Soft)]
    static Synth Pipe() => new()
    {
        new Tone(Timbre.Triangle, 587) { Attack = 0.02f, Hold = 0.1f, Decay = 0.22f },
        new Tone(Timbre.Sine, 1174) { Level = 0.5f, Attack = 0.02f, Hold = 0.1f, Decay = 0.2f },
        new Noise { Level = 0.12f, Decay = 0.08f, BandPass = 3000 },
    };

    /// <summary>
    /// 293.7 and 440 are d4 and a4, a fifth apart, in the same envelope so that they sound as one
    /// chord. The reverb lengthens it past the 0.88 seconds of the tones.
    /// </summary>
    [Sound("Run Organ", Loudness = Plain)]
    static Synth Organ() => new()
    {
        new Tone(Timbre.Triangle, 293.7f) { Attack = 0.08f, Hold = 0.3f, Decay = 0.5f },
        new Tone(Timbre.Triangle, 440) { Level = 0.7f, Attack = 0.08f, Hold = 0.3f, Decay = 0.5f },
        new Reverb(0.9f, 0.18f),
    };

    /// <summary>A line is ruled across the sky.</summary>
    [Sound("Run Ruler", Loudness = Plain)]
    static Synth Ruler() => new()
    {
        new Tone(Timbre.Saw, 220, 330) { Attack = 0.02f, Hold = 0.5f, Decay = 0.5f, LowPass = 2600, LowPassTo = 900, Voices = 3, Detune = 12 },
        new Noise { Level = 0.3f, Attack = 0.02f, Hold = 0.4f, Decay = 0.4f, BandPass = 4200 },
    };

    /// <summary>
    /// The dot takes up a step without a note, so the sounding notes begin at 0, 0.16 and 0.24
    /// seconds.
    /// </summary>
    [Sound("Run Survey", Loudness = Soft)]
    static Synth Survey() => new() { new Tone(Timbre.Square) { Notes = "e6 . e6 a6", Every = 0.08f, Decay = 0.05f, LowPass = 3000 } };

    /// <summary>Two bolts are drawn back.</summary>
    [Sound("Run Cock", Loudness = Plain)]
    static Synth Cock() => new()
    {
        new Noise { Repeat = 2, Every = 0.14f, Decay = 0.05f, BandPass = 1900, Resonance = 0.4f },
        new Tone(Timbre.Square, 180, 90) { Level = 0.4f, Repeat = 2, Every = 0.14f, Decay = 0.05f },
    };

    /// <summary>
    /// The lowest loudness here and no layer longer than 0.045 seconds, so about 22 a second fit
    /// without overlapping.
    /// </summary>
    [Sound("Run Rattle", Loudness = Soft - 5, Vary = Stray)]
    static Synth Rattle() => new()
    {
        new Noise { Decay = 0.035f, LowPass = 4200, LowPassTo = 900 },
        new Tone(Timbre.Sine, 250, 100) { Level = 0.6f, Decay = 0.045f, Slide = 0.03f },
    };

    /// <summary>The air is drawn out of the room.</summary>
    [Sound("Run Silence", Loudness = Plain)]
    static Synth Silence() => new()
    {
        new Noise { Attack = 0.5f, Decay = 0.05f, BandPass = 3600, BandPassTo = 300, Resonance = 0.5f },
        new Tone(Timbre.Sine, 60, 240) { Attack = 0.5f, Decay = 0.08f },
    };

    /// <summary>
    /// The loudest of these sounds. All layers hold for 1.9 seconds and fade for 0.5, so they stop
    /// as one; a beam of another length needs all three changed. The sine at 55 lies an octave
    /// below the saw.
    /// </summary>
    [Sound("Run White", Loudness = -22)]
    static Synth White() => new()
    {
        new Tone(Timbre.Saw, 110) { Hold = 1.9f, Decay = 0.5f, LowPass = 4200, LowPassTo = 1500, Voices = 4, Detune = 18 },
        new Noise { Level = 0.6f, Hold = 1.9f, Decay = 0.5f, BandPass = 2600, Tremolo = 0.4f, TremoloRate = 22 },
        new Tone(Timbre.Sine, 55) { Hold = 1.9f, Decay = 0.5f, Drive = 1 },
    };

    /// <summary>
    /// Opens the meteor shower. Its noise swells for 0.4 seconds, a little less than the 0.5 of
    /// charge before the first stone.
    /// </summary>
    [Sound("Run Sky", Loudness = Plain)]
    static Synth Sky() => new()
    {
        new Tone(Timbre.Rumble) { Attack = 0.1f, Decay = 1, LowPass = 600 },
        new Noise { Level = 0.5f, Attack = 0.4f, Decay = 0.4f, BandPass = 700, BandPassTo = 2400 },
    };

    /// <summary>
    /// Has no Vary because MeteorShowerSkill passes a random factor of 0.8 to 1.25 with each play.
    /// It decays in 0.22 seconds, so at the fastest rate, a stone every 0.12, two beats overlap.
    /// </summary>
    [Sound("Run Drum", Loudness = -26)]
    static Synth Drum() => new()
    {
        new Tone(Timbre.Sine, 170, 62) { Decay = 0.22f, Slide = 0.08f, Drive = 1.2f },
        new Noise { Level = 0.7f, Decay = 0.09f, LowPass = 2600, LowPassTo = 500 },
    };

    /// <summary>
    /// The rumble starts at 0.05 seconds, just after the first crack of noise has died at 0.04, so
    /// the strike is heard before the roll.
    /// </summary>
    [Sound("Run Thunder", Loudness = -25, Vary = Stray)]
    static Synth Thunder() => new()
    {
        new Noise { Decay = 0.04f, HighPass = 2000 },
        new Tone(Timbre.Crackle, 1200, 120) { Decay = 0.4f, HighPass = 900 },
        new Tone(Timbre.Rumble) { Level = 0.8f, At = 0.05f, Decay = 0.6f, LowPass = 600 },
    };

    /// <summary>A gong under water.</summary>
    [Sound("Run Hush", Loudness = Plain)]
    static Synth Hush() => new()
    {
        new Tone(Timbre.Sine, 146.8f, 110) { Decay = 0.9f, Fm = 1.2f, FmRatio = 1.41f, FmDecay = 0.5f, LowPass = 700 },
        new Noise { Level = 0.4f, Attack = 0.05f, Decay = 0.5f, LowPass = 900, LowPassTo = 120 },
    };

    /// <summary>
    /// Two beeps, at 0 and 0.2 seconds. Each decays in 0.14, which leaves a short gap that keeps
    /// them apart.
    /// </summary>
    [Sound("Run Alarm", Loudness = Plain)]
    static Synth Alarm() => new() { new Tone(Timbre.Square, 440) { Repeat = 2, Every = 0.2f, Decay = 0.14f, LowPass = 1800 } };

    /// <summary>For as long as there is time to leave.</summary>
    [Sound("Run Siren", Loudness = Plain)]
    static Synth Siren() => new()
    {
        new Tone(Timbre.Saw, 330) { Attack = 0.2f, Hold = 2.6f, Decay = 0.3f, LowPass = 1500, Vibrato = 5, VibratoRate = 1, Voices = 2, Detune = 8 },
    };

    /// <summary>
    /// Five swishes 0.09 seconds apart come at about eleven a second, and the tremolo of the
    /// ringing tone has the rate 11 to match. Change Every and TremoloRate together.
    /// </summary>
    [Sound("Run Blades", Loudness = Plain)]
    static Synth Blades() => new()
    {
        new Noise { Repeat = 5, Every = 0.09f, Attack = 0.02f, Decay = 0.07f, BandPass = 1800, BandPassTo = 3400, Resonance = 0.5f },
        new Tone(Timbre.Sine, 2600) { Level = 0.15f, Decay = 0.5f, Tremolo = 0.9f, TremoloRate = 11 },
    };

    /// <summary>
    /// Noise band and tone both rise, 600 to 3000 and 140 to 420, for the rush of speed; the noise
    /// lasts 0.4 seconds, slightly longer than the tone.
    /// </summary>
    [Sound("Run Dash", Loudness = Plain, Vary = Stray)]
    static Synth Dashing() => new()
    {
        new Noise { Attack = 0.05f, Decay = 0.35f, BandPass = 600, BandPassTo = 3000, Resonance = 0.3f },
        new Tone(Timbre.Saw, 140, 420) { Level = 0.4f, Attack = 0.03f, Decay = 0.3f, LowPass = 1500 },
    };

    /// <summary>
    /// Played once for a whole volley of MiniReinforcementSkill, however many cadets fire. It is
    /// quiet and 0.05 seconds short because it returns at each interval.
    /// </summary>
    [Sound("Run Cadet", Loudness = Soft - 2, Vary = Stray)]
    static Synth Cadet() => new() { new Tone(Timbre.Triangle, 1250, 640) { Decay = 0.05f, Slide = 0.03f } };

    /// <summary>A lift with a heavy load.</summary>
    [Sound("Run Rise", Loudness = Plain)]
    static Synth Rise() => new()
    {
        new Tone(Timbre.Saw, 73.4f, 146.8f) { Attack = 0.05f, Hold = 0.4f, Decay = 0.3f, LowPass = 900, Voices = 3, Detune = 14 },
        new Noise { Level = 0.5f, At = 0.45f, Decay = 0.06f, LowPass = 1800 },
    };

    /// <summary>
    /// The deep sine is the blow. Above it the triangle sinks from 880 to 587, a fifth from a5 to
    /// d5, and outlasts the blow by about 0.14 seconds.
    /// </summary>
    [Sound("Run Reaper", Loudness = -25, Vary = Stray)]
    static Synth Reaper() => new()
    {
        new Tone(Timbre.Sine, 300, 70) { Decay = 0.28f, Slide = 0.12f, Drive = 1.2f },
        new Tone(Timbre.Triangle, 880, 587) { Level = 0.4f, Attack = 0.02f, Decay = 0.4f, Vibrato = 0.4f, VibratoRate = 8 },
        new Noise { Level = 0.6f, Decay = 0.12f, BandPass = 1700, BandPassTo = 600 },
    };

    /// <summary>
    /// Noise alone: the band climbs from 2600 to 6000 over 0.22 seconds, like a blade leaving its
    /// sheath.
    /// </summary>
    [Sound("Run Draw", Loudness = Soft)]
    static Synth Draw() => new() { new Noise { Attack = 0.1f, Decay = 0.12f, BandPass = 2600, BandPassTo = 6000, Resonance = 0.5f } };

    /// <summary>
    /// The ratio of 1.41 gives a metallic clang, gone after 0.05 seconds, while the plain tone
    /// rings on to 0.14.
    /// </summary>
    [Sound("Run Knife", Loudness = Soft, Vary = Stray)]
    static Synth Knife() => new()
    {
        new Tone(Timbre.Sine, 3300) { Decay = 0.14f, Fm = 1, FmRatio = 1.41f, FmDecay = 0.05f }, new Noise { Level = 0.4f, Decay = 0.03f, HighPass = 4000 },
    };
}
