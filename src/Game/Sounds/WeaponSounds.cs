/*
 * Describes the sounds of shots, beams, charges and thunder as layers of synthesis. A method with
 * a Sound attribute takes no input and returns a fresh Synth, whose tones and noises are added one
 * by one, some with an echo, flange or reverb at the end. The attribute holds the sound's name,
 * which can differ from the method's, and its loudness, mostly an offset from a few shared levels.
 * The methods don't depend on each other, except that the two shorter charges get their layers
 * from Charging.
 */
using Torvane.Engine.Synthesis;

namespace Torvane;

/// <summary>Shots. The player's come ten times a second, so they are soft, short and dark; what can hurt him is brighter.</summary>
static class WeaponSounds
{
    /// <summary>
    /// Attributes take only constants, so these must stay const. The compiler folds Quiet - 2 into
    /// -32.5, Plain + 1 into -27.5 and Heavy + 6 into -19. Changing a level moves the sounds
    /// written as offsets from it together and keeps their distances.
    /// </summary>
    const float Quiet = -30.5f, Plain = -28.5f, Heavy = -25, Stray = 0.05f;

    /// <summary>
    /// The triangle carries the pitch. The saw starts an octave lower at 440, and its low-pass
    /// closes from 2400 to 500, so it adds body without staying bright. The noise lasts 0.012 s and
    /// is only the click at the start.
    /// </summary>
    [Sound("YellowShot", Loudness = Quiet, Vary = Stray)]
    static Synth YellowShot() => new()
    {
        new Tone(Timbre.Triangle, 880, 330) { Decay = 0.09f, Slide = 0.07f },
        new Tone(Timbre.Saw, 440, 220) { Level = 0.3f, Decay = 0.06f, LowPass = 2400, LowPassTo = 500 },
        new Noise { Level = 0.12f, Decay = 0.012f, HighPass = 3000, LowPass = 9000 },
    };

    /// <summary>
    /// With FmRatio 1 the modulator runs at the tone's own frequency, so the overtones stay
    /// harmonic. FmDecay is half of the decay: the shot starts bright and ends as a nearly plain
    /// sine.
    /// </summary>
    [Sound("Shot Pulse", Loudness = Quiet, Vary = Stray)]
    static Synth Pulse() => new()
    {
        new Tone(Timbre.Sine, 1100, 260) { Decay = 0.08f, Slide = 0.05f, Fm = 1.5f, FmRatio = 1, FmDecay = 0.04f },
        new Noise { Level = 0.1f, Decay = 0.015f, BandPass = 4000 },
    };

    [Sound("Shot Twin", Loudness = Quiet, Vary = Stray)]
    static Synth Twin() => new()
    {
        new Tone(Timbre.Square, 760, 240) { Level = 0.8f, Decay = 0.08f, Slide = 0.06f, LowPass = 2600, LowPassTo = 600, Voices = 2, Detune = 20 },
        new Tone(Timbre.Sine, 420, 170) { Level = 0.7f, Decay = 0.07f, Slide = 0.05f },
    };

    [Sound("Shot Plasma", Loudness = Plain, Vary = Stray)]
    static Synth Plasma() => new()
    {
        new Tone(Timbre.Saw, 620, 180) { Decay = 0.16f, Slide = 0.12f, LowPass = 3200, LowPassTo = 260, Resonance = 0.45f, Voices = 3, Detune = 24 },
        new Tone(Timbre.Sine, 320, 140) { Level = 0.35f, Decay = 0.12f, Slide = 0.08f },
        new Noise { Level = 0.5f, Decay = 0.07f, BandPass = 2400, BandPassTo = 700 },
    };

    /// <summary>
    /// The lowest loudness of all, -32.5. The sine starts two octaves under the triangle, 440
    /// against 1760, and keeps so short and high a shot from sounding thin.
    /// </summary>
    [Sound("Shot Needle", Loudness = Quiet - 2, Vary = Stray)]
    static Synth Needle() => new()
    {
        new Tone(Timbre.Triangle, 1760, 900) { Decay = 0.045f, Slide = 0.03f },
        new Tone(Timbre.Sine, 440, 300) { Level = 0.5f, Decay = 0.04f },
    };

    /// <summary>
    /// Pitch and filters rise here: the saw from 300 to 420, its low-pass from 700 to 2200, the
    /// noise band from 900 to 3000. The short attacks take away the click, so it swells.
    /// </summary>
    [Sound("Shot Wave", Loudness = Plain - 1, Vary = Stray)]
    static Synth Wave() => new()
    {
        new Tone(Timbre.Saw, 300, 420) { Attack = 0.01f, Decay = 0.18f, LowPass = 700, LowPassTo = 2200, Resonance = 0.5f, Voices = 3, Detune = 16 },
        new Noise { Level = 0.25f, Attack = 0.02f, Decay = 0.14f, BandPass = 900, BandPassTo = 3000, Resonance = 0.4f },
    };

    /// <summary>
    /// A ratio of 1.41 puts the side tones between the harmonics, which sounds metallic. The
    /// modulation fades in the same 0.09 s as the slide, so the tail is close to a clean sine.
    /// </summary>
    [Sound("Shot Ion", Loudness = Plain - 2, Vary = Stray)]
    static Synth Ion() => new()
    {
        new Tone(Timbre.Sine, 700, 180) { Decay = 0.13f, Slide = 0.09f, Fm = 4, FmRatio = 1.41f, FmDecay = 0.09f },
        new Tone(Timbre.Sine, 260, 130) { Level = 0.4f, Decay = 0.09f },
    };

    /// <summary>
    /// Noise leads at 1.4, and the sine is the thump beneath it. The longest layer decays in 0.05
    /// s, half of the 0.1 s between shots at ten a second, so single shots stay apart.
    /// </summary>
    [Sound("Shot Gatling", Loudness = Quiet, Vary = Stray)]
    static Synth Gatling() => new()
    {
        new Noise { Level = 1.4f, Decay = 0.045f, LowPass = 5000, LowPassTo = 1200 },
        new Tone(Timbre.Sine, 280, 110) { Level = 0.6f, Decay = 0.05f, Slide = 0.03f },
    };

    [Sound("Shot Lance", Loudness = Plain, Vary = Stray)]
    static Synth Lance() => new()
    {
        new Tone(Timbre.Saw, 1400, 180) { Decay = 0.22f, Slide = 0.18f, LowPass = 5000, LowPassTo = 500, Resonance = 0.3f, Voices = 4, Detune = 18 },
        new Tone(Timbre.Sine, 260, 110) { Level = 0.4f, Decay = 0.1f },
        new Echo(0.07f, 0.3f, 0.2f),
    };

    [Sound("BulletLaser4", Loudness = Plain - 2, Vary = Stray)]
    static Synth Laser() => new()
    {
        new Tone(Timbre.Saw, 1250, 240) { Decay = 0.14f, Slide = 0.11f, LowPass = 4200, LowPassTo = 700, Resonance = 0.25f, Voices = 2, Detune = 14 },
        new Tone(Timbre.Sine, 620, 180) { Level = 0.5f, Decay = 0.1f, Slide = 0.08f },
        new Echo(0.06f, 0.25f, 0.15f),
    };

    [Sound("Bullet10", Loudness = Plain, Vary = Stray)]
    static Synth Bullet10() => new()
    {
        new Tone(Timbre.Sine, 380, 130) { Level = 0.5f, Decay = 0.14f, Slide = 0.1f, Drive = 1 },
        new Tone(Timbre.Square, 640, 160) { Level = 0.6f, Decay = 0.1f, Slide = 0.07f, LowPass = 2500, LowPassTo = 500 },
        new Noise { Level = 0.5f, Decay = 0.05f, LowPass = 6000, LowPassTo = 1200 },
    };

    [Sound("BulletThunder", Loudness = Plain, Vary = Stray)]
    static Synth Thunder() => new()
    {
        new Tone(Timbre.Saw, 190, 120)
        {
            // At 47 swells a second the tremolo is heard as a rough buzz, not as a pulse. The
            // high-pass at 150 thins the fundamental once the pitch has sunk below it on its way
            // to 120.
            Level = 0.7f, Decay = 0.16f, LowPass = 4500, LowPassTo = 700, HighPass = 150, Drive = 2, Tremolo = 0.8f, TremoloRate = 47,
        },
        new Noise(9000, 2500) { Level = 0.5f, Decay = 0.09f, BandPass = 3200, BandPassTo = 1200 },
        new Tone(Timbre.Crackle, 900, 200) { Level = 0.2f, Decay = 0.14f, HighPass = 1200, LowPass = 7000 },
    };

    /// <summary>
    /// The noise band climbs from 500 to 1900, while that of ShortMissile falls from 2600 to 700.
    /// This tells the two launches apart more than their lengths do.
    /// </summary>
    [Sound("BulletRocket3", Loudness = Plain, Vary = Stray)]
    static Synth Rocket() => new()
    {
        new Noise { Attack = 0.015f, Decay = 0.32f, BandPass = 500, BandPassTo = 1900, Resonance = 0.35f },
        new Tone(Timbre.Rumble) { Level = 1.2f, Decay = 0.25f, LowPass = 700 },
        new Tone(Timbre.Sine, 170, 70) { Decay = 0.1f, Slide = 0.06f },
    };

    [Sound("ShortMissileLaunch", Loudness = Plain, Vary = Stray)]
    static Synth ShortMissile() => new()
    {
        new Tone(Timbre.Sine, 220, 60) { Level = 0.8f, Decay = 0.08f, Slide = 0.04f },
        new Noise { Attack = 0.01f, Decay = 0.26f, BandPass = 2600, BandPassTo = 700, Resonance = 0.3f },
        new Tone(Timbre.Saw, 180, 420) { Level = 0.25f, Attack = 0.03f, Decay = 0.2f, LowPass = 1500, Voices = 3 },
    };

    /// <summary>
    /// Noise and rumble end almost together: 0.03 + 0.1 + 0.6 = 0.73 s and 0.02 + 0.7 = 0.72 s.
    /// Lengthening one alone leaves the other's tail bare.
    /// </summary>
    [Sound("MissileLaunch1", Loudness = Heavy, Vary = Stray)]
    static Synth Missile() => new()
    {
        new Tone(Timbre.Sine, 240, 70) { Level = 0.7f, Decay = 0.16f, Slide = 0.09f, Drive = 1 },
        new Noise { Attack = 0.03f, Hold = 0.1f, Decay = 0.6f, BandPass = 650, BandPassTo = 2200, Resonance = 0.3f },
        new Tone(Timbre.Rumble) { Attack = 0.02f, Level = 0.8f, Decay = 0.7f, LowPass = 900, LowPassTo = 300, HighPass = 90 },
        new Reverb(0.8f, 0.18f),
    };

    [Sound("BossShot", Loudness = Plain + 1, Vary = Stray)]
    static Synth BossShot() => new()
    {
        new Tone(Timbre.Square, 460, 130) { Decay = 0.2f, Slide = 0.15f, LowPass = 4500, LowPassTo = 700, Resonance = 0.4f, Voices = 2, Detune = 30 },
        new Tone(Timbre.Sine, 180, 70) { Level = 0.5f, Decay = 0.16f, Slide = 0.1f, Drive = 1 },
        new Noise { Level = 0.5f, Decay = 0.07f, BandPass = 2200 },
    };

    /// <summary>
    /// Both tones rise by half, 520 to 780 and 260 to 390, so they stay an octave apart. The other
    /// two enemy shots fall.
    /// </summary>
    [Sound("Enemy Shot 1", Loudness = Quiet + 1, Vary = Stray)]
    static Synth EnemyShot1() => new()
    {
        new Tone(Timbre.Square, 520, 780) { Level = 0.4f, Decay = 0.08f, LowPass = 2400 },
        new Tone(Timbre.Sine, 260, 390) { Decay = 0.09f },
    };

    /// <summary>A voice behind a mask.</summary>
    [Sound("Sing", Loudness = Quiet + 3, Vary = Stray)]
    static Synth Sing() => new()
    {
        new Tone(Timbre.Saw, 330, 349)
        {
            // The two saws keep a fifth between them, 494 / 330 and 523 / 349 both being about
            // 1.5, and rise by a semitone. The resonant bands colour them somewhat as a mouth does
            // a vowel.
            Attack = 0.05f, Hold = 0.08f, Decay = 0.3f, BandPass = 700, BandPassTo = 1100, Resonance = 0.45f, Vibrato = 0.35f, Voices = 3,
        },
        new Tone(Timbre.Saw, 494, 523) { Level = 0.5f, Attack = 0.06f, Hold = 0.06f, Decay = 0.3f, BandPass = 1200, Resonance = 0.4f, Vibrato = 0.3f },
        new Reverb(0.9f, 0.25f),
    };

    /// <summary>
    /// FmRatio 0.5 sets the modulator an octave under the tone, which adds partials below it and
    /// makes the shot growl.
    /// </summary>
    [Sound("Enemy Shot 2", Loudness = Quiet + 1, Vary = Stray)]
    static Synth EnemyShot2() => new()
    {
        new Tone(Timbre.Sine, 480, 150) { Decay = 0.12f, Fm = 3, FmRatio = 0.5f, FmDecay = 0.1f },
        new Noise { Level = 0.1f, Decay = 0.03f, BandPass = 2000 },
    };

    /// <summary>
    /// The triangle runs two octaves above the saw from start to end: 960 is four times 240, and
    /// 440 four times 110.
    /// </summary>
    [Sound("Enemy Shot 3", Loudness = Quiet + 2, Vary = Stray)]
    static Synth EnemyShot3() => new()
    {
        new Tone(Timbre.Saw, 240, 110) { Decay = 0.14f, LowPass = 1800, LowPassTo = 300, Resonance = 0.5f, Voices = 2, Detune = 25 },
        new Tone(Timbre.Triangle, 960, 440) { Level = 0.3f, Decay = 0.06f },
    };

    /// <summary>
    /// The sine drops from 880 onto the saw's steady 110, which is also the pitch of the first saw
    /// in Beam. Retune the two sounds together, or the step from one to the other is heard.
    /// </summary>
    [Sound("Beam Start", Loudness = Heavy + 3)]
    static Synth BeamStart() => new()
    {
        new Tone(Timbre.Saw, 110, 110) { Hold = 0.1f, Decay = 0.5f, LowPass = 6000, LowPassTo = 500, Resonance = 0.3f, Voices = 5, Detune = 22, Drive = 1 },
        new Tone(Timbre.Sine, 880, 110) { Level = 0.7f, Decay = 0.2f, Slide = 0.12f },
        new Noise { Level = 0.4f, Decay = 0.2f, BandPass = 5000, BandPassTo = 900 },
        new Flange(4, 0.8f, 0.5f),
        new Reverb(0.9f, 0.2f),
    };

    /// <summary>
    /// In each layer attack and hold add up to the loop, 0.1 + 1.4 = 1.5 s, and the decay of 0.12 s
    /// lies beyond it, about as long as the attack. A new loop length needs new holds.
    /// </summary>
    [Sound("Beam", Loudness = Heavy - 3)]
    static Synth Beam() => new(loop: 1.5f)
    {
        new Tone(Timbre.Saw, 110)
        {
            // The rates fit the loop: 8 a second gives 12 whole wobbles in 1.5 s, and the noise's
            // 16 gives 24. A rate that leaves a fraction would jump at the seam.
            Attack = 0.1f, Hold = 1.4f, Decay = 0.12f, LowPass = 3200, HighPass = 90, Wobble = 0.4f, WobbleRate = 8, Voices = 5, Detune = 18, Drive = 1,
        },
        new Tone(Timbre.Saw, 220) { Level = 0.4f, Attack = 0.1f, Hold = 1.4f, Decay = 0.12f, LowPass = 4000, Voices = 4, Detune = 24 },
        new Noise { Level = 0.4f, Attack = 0.1f, Hold = 1.4f, Decay = 0.12f, BandPass = 2600, Tremolo = 0.5f, TremoloRate = 16 },
    };

    /// <summary>
    /// Fm 8 is the strongest modulation here and 0.37 no simple ratio, so the fall is heard as
    /// tearing more than as a note. FmDecay equals the decay, which keeps it rough to the end.
    /// </summary>
    [Sound("Zap", Loudness = Plain + 2, Vary = Stray)]
    static Synth Zap() => new()
    {
        new Tone(Timbre.Sine, 1500, 140) { Decay = 0.2f, Slide = 0.15f, Fm = 8, FmRatio = 0.37f, FmDecay = 0.2f },
        new Tone(Timbre.Crackle, 1500, 300) { Level = 0.7f, Decay = 0.22f, HighPass = 1000, LowPass = 7000 },
        new Tone(Timbre.Sine, 120, 50) { Level = 0.6f, Decay = 0.12f },
        new Reverb(0.5f, 0.15f),
    };

    /// <summary>
    /// The layers die one after another, from the first noise at 0.09 s to the rumble at 1.1 s, so
    /// a sharp crack rolls off into the depth. The loudness is a number of its own and doesn't
    /// follow the levels above.
    /// </summary>
    [Sound("Thunder Strike", Loudness = -22)]
    static Synth ThunderStrike() => new()
    {
        new Noise { Decay = 0.09f, LowPass = 9000, LowPassTo = 1500, Drive = 2 },
        new Tone(Timbre.Crackle, 2500, 60) { Decay = 0.5f, HighPass = 700, LowPass = 6000 },
        new Noise { Level = 0.9f, Decay = 0.9f, LowPass = 5000, LowPassTo = 250, Drive = 1 },
        new Tone(Timbre.Rumble) { Level = 1.2f, Decay = 1.1f, LowPass = 1800, LowPassTo = 150 },
        new Tone(Timbre.Sine, 120, 45) { Level = 0.6f, Decay = 0.6f, Slide = 0.2f },
        new Reverb(1.4f, 0.25f),
    };

    [Sound("Charge", Loudness = Heavy + 6)]
    static Synth Charge() => Charging(0.9f);

    /// <summary>As long as the blast takes that kills the player's ship.</summary>
    [Sound("Charge Blast", Loudness = Heavy + 6)]
    static Synth ChargeBlast() => Charging(1.42f);

    /// <summary>
    /// The peak comes after the given seconds: attack and hold of each tone add up to them, as 0.04
    /// + 0.86 for 0.9, and the noise swells all the way. Below 0.04 the saw's hold would turn
    /// negative.
    /// </summary>
    static Synth Charging(float seconds) => new()
    {
        new Tone(Timbre.Saw, 110, 440)
        {
            // Both tones climb two octaves, 110 to 440 and 311 to 1244, so their ratio stays about
            // 2.83, an octave and a tritone. That tense interval never resolves.
            Attack = 0.04f, Hold = seconds - 0.04f, Decay = 0.08f, LowPass = 900, LowPassTo = 4500, Resonance = 0.35f, Voices = 3, Detune = 16,
        },
        new Tone(Timbre.Square, 311, 1244)
        {
            Level = 0.6f, Attack = 0.02f, Hold = seconds - 0.02f, Decay = 0.08f, LowPass = 4000, Tremolo = 1, TremoloRate = 11,
        },
        new Noise { Level = 0.35f, Attack = seconds, Decay = 0.06f, BandPass = 800, BandPassTo = 5000 },
    };

    [Sound("Charge Long", Loudness = Heavy)]
    static Synth ChargeLong() => new()
    {
        new Tone(Timbre.Saw, 55, 220)
        {
            // There is no hold: the layers swell for the whole 2.3 s and then break off. The sine
            // starts at twice the saw's pitch and ends at three times it, 660 over 220.
            Attack = 2.3f, Decay = 0.12f, LowPass = 180, LowPassTo = 4000, Resonance = 0.4f, Voices = 5, Detune = 20, Drive = 0.6f,
        },
        new Tone(Timbre.Sine, 110, 660) { Level = 0.4f, Attack = 2.3f, Decay = 0.12f, Tremolo = 0.7f, TremoloRate = 14 },
        new Noise { Level = 0.25f, Attack = 2.3f, Decay = 0.1f, BandPass = 500, BandPassTo = 6000 },
        new Flange(3, 0.4f, 0.4f),
    };
}
