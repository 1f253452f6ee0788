/*
 * Builds the sounds of ships, drones, shields, bosses and warnings as synth recipes, each call
 * returning a fresh Synth with no shared state. Sources are listed first and effects such as Echo,
 * Flange, Squash and Reverb after them, and the collection initializer adds them in that order.
 * Many recipes are a swell followed by a hit, where the hit's At is matched by hand to the swell's
 * Attack. The sustained ones pass a loop length that equals Attack plus Hold in all their layers.
 * Glitch is a helper that three named sounds call with different figures.
 */
using Torvane.Engine.Synthesis;

namespace Torvane;

/// <summary>What ships, drones and enemies do apart from shooting and bursting.</summary>
static class ShipSounds
{
    /// <summary>
    /// A click and a low thump at 0 give the mechanical part, and the two notes at 0 and 0.06 say
    /// that something changed. The filter closes from 3000 to 900 so the square loses its edge
    /// before the echo returns.
    /// </summary>
    [Sound("ShotSwitch", Loudness = -27)]
    static Synth ShotSwitch() => new()
    {
        new Noise { Level = 0.5f, Decay = 0.03f, BandPass = 2500 },
        new Tone(Timbre.Square) { Level = 0.3f, Notes = "a4 e5", Every = 0.06f, Decay = 0.14f, LowPass = 3000, LowPassTo = 900 },
        new Tone(Timbre.Sine, 150, 80) { Level = 0.7f, Decay = 0.09f },
        new Echo(0.09f, 0.3f, 0.2f),
    };

    /// <summary>
    /// The saw climbs two octaves with a Slide of 0.3 while the noise opens to its peak at 0.18.
    /// The three chimes come at 0.26, 0.31 and 0.36, around the end of that climb, and so confirm
    /// the new ship.
    /// </summary>
    [Sound("ChangeShip", Loudness = -25)]
    static Synth ChangeShip() => new()
    {
        new Noise { Level = 0.5f, Attack = 0.18f, Decay = 0.25f, BandPass = 500, BandPassTo = 4000, Resonance = 0.4f },
        new Tone(Timbre.Saw, 110, 440) { Level = 0.6f, Attack = 0.15f, Decay = 0.3f, Slide = 0.3f, LowPass = 600, LowPassTo = 4000, Voices = 5, Detune = 18 },
        new Tone(Timbre.Sine) { Level = 0.35f, At = 0.26f, Notes = "a4 e5 a5", Every = 0.05f, Decay = 0.5f, Fm = 1, FmRatio = 2, FmDecay = 0.2f },
        new Reverb(1.1f, 0.22f),
    };

    /// <summary>
    /// Four clanks fall at 0, 0.13, 0.26 and 0.39; the beat after them would be 4 x 0.13 = 0.52,
    /// and there the low hit and the final note land instead. The saw's swell peaks at 0.45, just
    /// ahead. Changing Every or Repeat means moving both At values of 0.52.
    /// </summary>
    [Sound("Transform10", Loudness = -22)]
    static Synth Transform() => new()
    {
        new Noise(4000, 1500) { Level = 0.5f, Every = 0.13f, Repeat = 4, Decay = 0.05f, BandPass = 1800 },
        new Tone(Timbre.Square, 140, 90) { Level = 0.5f, Every = 0.13f, Repeat = 4, Decay = 0.09f, LowPass = 1500 },
        new Tone(Timbre.Saw, 110, 220)
        {
            Level = 0.7f, Attack = 0.45f, Decay = 0.6f, LowPass = 350, LowPassTo = 4500, Resonance = 0.3f, Voices = 5, Detune = 20, Drive = 1,
        },
        new Tone(Timbre.Sine, 140, 52) { Level = 0.6f, At = 0.52f, Decay = 0.6f, Slide = 0.15f, Drive = 1 },
        new Tone(Timbre.Saw) { Level = 0.8f, At = 0.52f, Notes = "a3", Decay = 0.9f, LowPass = 4500, LowPassTo = 400, Voices = 7, Detune = 22 },
        new Reverb(1.5f, 0.25f),
    };

    /// <summary>
    /// A pass-by: both layers swell for about 0.15 and fade over 0.3, the saw dropping an octave as
    /// it goes. The flange adds the moving comb colour of something travelling past.
    /// </summary>
    [Sound("MiniShipFly", Loudness = -28)]
    static Synth Fly() => new()
    {
        new Noise { Attack = 0.16f, Decay = 0.32f, BandPass = 700, BandPassTo = 2600, Resonance = 0.35f },
        new Tone(Timbre.Saw, 330, 165) { Level = 0.35f, Attack = 0.14f, Decay = 0.3f, LowPass = 1500, LowPassTo = 500, Voices = 4, Detune = 20 },
        new Flange(3, 1.2f, 0.5f),
        new Reverb(0.6f, 0.15f),
    };

    /// <summary>
    /// Four rising notes at 0, 0.055, 0.11 and 0.165 over a sine that climbs two octaves. Drone
    /// Despawn plays the same four backwards, so a change of tune belongs in both.
    /// </summary>
    [Sound("DroneSpawn1", Loudness = -27)]
    static Synth DroneSpawn() => new()
    {
        new Tone(Timbre.Triangle) { Level = 0.6f, Notes = "e4 a4 b4 e5", Every = 0.055f, Decay = 0.16f, LowPass = 4000 },
        new Tone(Timbre.Sine, 90, 360) { Level = 0.6f, Attack = 0.1f, Decay = 0.22f },
        new Noise { Level = 0.25f, Attack = 0.15f, Decay = 0.15f, BandPass = 1200, BandPassTo = 4200 },
        new Echo(0.11f, 0.35f, 0.25f),
        new Reverb(0.8f, 0.15f),
    };

    /// <summary>
    /// The spawn's notes in reverse at the same spacing, with the noise band falling where the
    /// other rises. It has no echo, so the drone simply goes.
    /// </summary>
    [Sound("Drone Despawn", Loudness = -29)]
    static Synth DroneDespawn() => new()
    {
        new Tone(Timbre.Triangle) { Level = 0.6f, Notes = "e5 b4 a4 e4", Every = 0.055f, Decay = 0.16f, LowPass = 3000 },
        new Noise { Level = 0.25f, Attack = 0.05f, Decay = 0.2f, BandPass = 3000, BandPassTo = 600 },
        new Reverb(0.8f, 0.18f),
    };

    /// <summary>
    /// The noise is the body of the flame, and its tremolo at 19 makes it flutter. Rumble is cut to
    /// below 800 and given a Level of 2, the only one above 1 in this class; the crackle is kept
    /// above 900, so the two leave each other room.
    /// </summary>
    [Sound("fire11", Loudness = -24)]
    static Synth Fire() => new()
    {
        new Noise { Attack = 0.05f, Hold = 0.15f, Decay = 0.7f, BandPass = 500, BandPassTo = 1500, Resonance = 0.2f, Tremolo = 0.35f, TremoloRate = 19 },
        new Tone(Timbre.Rumble) { Level = 2, Attack = 0.04f, Decay = 0.9f, LowPass = 800, LowPassTo = 200 },
        new Tone(Timbre.Crackle, 120, 40) { Level = 0.6f, Decay = 0.9f, HighPass = 900, LowPass = 4500 },
        new Reverb(0.9f, 0.15f),
    };

    /// <summary>
    /// An FmRatio of 3.53 is not a whole number, so the overtones fall out of tune with the notes
    /// and sound like ice and not like a flute. The five notes jump about instead of climbing and
    /// are all struck by 0.18.
    /// </summary>
    [Sound("frost11", Loudness = -25)]
    static Synth Frost() => new()
    {
        new Tone(Timbre.Sine) { Level = 0.4f, Notes = "e6 b5 g6 d6 a6", Every = 0.045f, Decay = 0.5f, Fm = 1.6f, FmRatio = 3.53f, FmDecay = 0.12f },
        new Noise { Level = 0.5f, Attack = 0.02f, Decay = 0.45f, BandPass = 5500, BandPassTo = 1800, Resonance = 0.3f },
        new Tone(Timbre.Crackle, 500, 60) { Level = 0.3f, Decay = 0.45f, HighPass = 2000, LowPass = 8000 },
        new Tone(Timbre.Sine, 260, 120) { Level = 0.5f, Decay = 0.2f },
        new Reverb(1.4f, 0.28f),
    };

    /// <summary>
    /// Everything opens upwards: the saw's filter, the noise band, and the sine, which triples from
    /// 220 to 660. Shield Down turns these directions round, which is how the two are told apart.
    /// </summary>
    [Sound("ShieldStart1", Loudness = -25)]
    static Synth Shield() => new()
    {
        new Tone(Timbre.Saw)
        {
            // Sweep here and Slide on the sine below are both 0.25, well short of the decays, so
            // the opening is done early and the rest is a steady hum. Change the two together.
            Level = 0.6f, Notes = "a3", Attack = 0.09f, Decay = 0.75f, LowPass = 500,
            LowPassTo = 3500, Sweep = 0.25f, Resonance = 0.4f, Voices = 5, Detune = 18,
        },
        new Tone(Timbre.Sine, 220, 660) { Level = 0.7f, Attack = 0.05f, Decay = 0.5f, Slide = 0.25f, Tremolo = 0.3f, TremoloRate = 22 },
        new Noise { Level = 0.2f, Attack = 0.1f, Decay = 0.4f, BandPass = 1500, BandPassTo = 5000 },
        new Flange(3.5f, 0.7f, 0.5f),
        new Reverb(1.2f, 0.22f),
    };

    /// <summary>
    /// The saw falls two octaves while its filter closes from 3000 to 250, like power draining
    /// away. There is no burst of noise, which leaves that to Shield Break.
    /// </summary>
    [Sound("Shield Down", Loudness = -27)]
    static Synth ShieldDown() => new()
    {
        new Tone(Timbre.Saw, 440, 110) { Level = 0.6f, Decay = 0.5f, LowPass = 3000, LowPassTo = 250, Resonance = 0.4f, Voices = 5, Detune = 20 },
        new Tone(Timbre.Sine, 600, 140) { Level = 0.7f, Decay = 0.45f, Tremolo = 0.4f, TremoloRate = 18 },
        new Reverb(0.9f, 0.2f),
    };

    /// <summary>
    /// A hard crack of 0.05 comes first, then six shards 0.03 apart, the last at 0.15. Their order
    /// is jumbled and the FmRatio of 2.76 is not whole, so they sound like broken glass and not a
    /// scale. The crackle thins from 900 to 50 as the pieces settle.
    /// </summary>
    [Sound("Shield Break", Loudness = -22)]
    static Synth ShieldBreak() => new()
    {
        new Noise { Level = 0.7f, Decay = 0.05f, HighPass = 1500, LowPass = 9000 },
        new Tone(Timbre.Sine) { Level = 0.35f, Notes = "f6 c6 e6 g5 b5 d5", Every = 0.03f, Decay = 0.35f, Fm = 2.2f, FmRatio = 2.76f, FmDecay = 0.12f },
        new Tone(Timbre.Sine, 320, 60) { Decay = 0.35f, Slide = 0.15f, Drive = 1 },
        new Tone(Timbre.Crackle, 900, 50) { Level = 0.5f, Decay = 0.6f, HighPass = 1800, LowPass = 8000 },
        new Reverb(1.1f, 0.22f),
    };

    /// <summary>
    /// The swish reaches its peak at 0.03 and the metallic ring begins at that same moment. Keep
    /// the noise's Attack and the ring's At equal, or the blade rings before or after it cuts.
    /// </summary>
    [Sound("Ship13Blade", Loudness = -26)]
    static Synth Blade() => new()
    {
        new Noise { Attack = 0.03f, Decay = 0.2f, BandPass = 1500, BandPassTo = 5200, Resonance = 0.45f },
        new Tone(Timbre.Sine, 1150, 980) { Level = 0.3f, At = 0.03f, Decay = 0.5f, Fm = 1.8f, FmRatio = 2.41f, FmDecay = 0.3f },
        new Tone(Timbre.Sine, 240, 110) { Level = 0.6f, Decay = 0.12f },
        new Reverb(0.9f, 0.18f),
    };

    /// <summary>
    /// Departure and arrival: the rising tone takes 0.22 to swell and 0.05 to die, and 0.22 + 0.05
    /// = 0.27 is where the falling tone and the chord begin. Retime the first half and both At
    /// values have to follow, or a gap or an overlap appears.
    /// </summary>
    [Sound("Teleport", Loudness = -24)]
    static Synth Teleport() => new()
    {
        new Tone(Timbre.Sine, 180, 1400) { Level = 0.7f, Attack = 0.22f, Decay = 0.05f, Fm = 2, FmRatio = 1.5f },
        new Noise { Level = 0.4f, Attack = 0.22f, Decay = 0.06f, BandPass = 700, BandPassTo = 5000, Resonance = 0.3f },
        new Tone(Timbre.Sine, 900, 70) { At = 0.27f, Decay = 0.45f, Slide = 0.25f },
        new Tone(Timbre.Saw) { Level = 0.25f, At = 0.27f, Notes = "e4", Decay = 0.5f, LowPass = 4000, LowPassTo = 400, Voices = 5, Detune = 25 },
        new Flange(5, 1.5f, 0.6f),
        new Reverb(1.3f, 0.28f),
    };

    /// <summary>
    /// The square sags two octaves while a tremolo of 0.9 at a rate of 23 chops it nearly to
    /// silence each time, like a motor that cannot catch. Sparks join at 0.1, once the first burst
    /// has mostly faded.
    /// </summary>
    [Sound("BrokenGun", Loudness = -25)]
    static Synth BrokenGun() => new()
    {
        new Noise(6000, 900) { Level = 0.6f, Decay = 0.16f, BandPass = 1800, BandPassTo = 600, Drive = 1 },
        new Tone(Timbre.Square, 300, 75) { Level = 0.5f, Decay = 0.42f, LowPass = 1800, LowPassTo = 250, Tremolo = 0.9f, TremoloRate = 23 },
        new Tone(Timbre.Sine, 180, 55) { Decay = 0.2f, Slide = 0.1f },
        new Tone(Timbre.Crackle, 250, 30) { Level = 0.4f, At = 0.1f, Decay = 0.5f, HighPass = 1200, LowPass = 6000 },
        new Reverb(0.6f, 0.14f),
    };

    /// <summary>
    /// The plain case: pitch 1 leaves the square at 330 to 1100, chopped at 31.
    /// </summary>
    [Sound("Glitch 1", Loudness = -28)]
    static Synth Glitch1() => Glitch(1, 31);

    /// <summary>
    /// Higher but chopped more slowly: the square runs from 495 to 1650.
    /// </summary>
    [Sound("Glitch 2", Loudness = -28)]
    static Synth Glitch2() => Glitch(1.5f, 23);

    /// <summary>
    /// Lower but chopped fastest: the square runs from 231 to 770.
    /// </summary>
    [Sound("Glitch 3", Loudness = -28)]
    static Synth Glitch3() => Glitch(0.7f, 41);

    /// <summary>
    /// The three layers are chopped at rate, 0.61 of it and half of it, so at 31 they pulse at 31,
    /// 18.91 and 15.5 and the gaps seldom line up. Pitch scales the square at both ends but only
    /// the start of the noise and the sine, whose ends stay at 7000 and 140. The sine therefore
    /// falls only while pitch is above about 0.64, and the noise rises only while it is below 2.8.
    /// </summary>
    static Synth Glitch(float pitch, float rate) => new()
    {
        new Tone(Timbre.Square, 330 * pitch, 1100 * pitch) { Level = 0.4f, Decay = 0.25f, LowPass = 3500, Tremolo = 1, TremoloRate = rate },
        new Noise(2500 * pitch, 7000) { Level = 0.4f, Decay = 0.22f, LowPass = 5000, Tremolo = 1, TremoloRate = rate * 0.61f },
        new Tone(Timbre.Sine, 220 * pitch, 140) { Level = 0.4f, Decay = 0.2f, Tremolo = 0.8f, TremoloRate = rate * 0.5f },
    };

    /// <summary>
    /// Attack 0.05 plus Hold 0.95 makes exactly the loop length of 1, and the decay lies beyond it
    /// to cover the next attack. Vibrato at 4 and tremolo at 8 complete whole cycles in that time,
    /// so the seam does not jump. A new loop length needs new holds and rates that still fit.
    /// </summary>
    [Sound("Stunned", Loudness = -31)]
    static Synth Stunned() => new(loop: 1)
    {
        new Tone(Timbre.Sine, 330) { Attack = 0.05f, Hold = 0.95f, Decay = 0.12f, Vibrato = 2, VibratoRate = 4, Tremolo = 0.4f, TremoloRate = 8 },
        new Tone(Timbre.Crackle, 90) { Level = 0.4f, Attack = 0.05f, Hold = 0.95f, Decay = 0.05f, HighPass = 1500, LowPass = 6000 },
    };

    /// <summary>
    /// Both layers rise for 0.3 and hold for 1.7, which adds up to the loop of 2; the decay of 0.4
    /// reaches past the seam, over the following rise. Very quiet and filtered low, since it lies
    /// under everything else.
    /// </summary>
    [Sound("Engine", Loudness = -36)]
    static Synth Engine() => new(loop: 2)
    {
        new Tone(Timbre.Rumble) { Attack = 0.3f, Hold = 1.7f, Decay = 0.4f, LowPass = 420 },
        new Tone(Timbre.Saw, 55) { Level = 0.35f, Attack = 0.3f, Hold = 1.7f, Decay = 0.4f, LowPass = 350, Voices = 4, Detune = 14 },
    };

    /// <summary>
    /// Attack 0.5 and Hold 2.5 fill the loop of 3. The slow movements fit it as well: a wobble rate
    /// of 1 gives three turns, 0.6667 gives two and the tremolo at 2 gives six, so each layer ends
    /// where it began. Rounding 0.6667 to 0.7 would leave a jump at the seam.
    /// </summary>
    [Sound("Black Hole", Loudness = -26)]
    static Synth BlackHole() => new(loop: 3)
    {
        new Tone(Timbre.Saw, 82) { Attack = 0.5f, Hold = 2.5f, Decay = 0.7f, LowPass = 900, Wobble = 0.8f, WobbleRate = 1, Voices = 6, Detune = 28, Drive = 1 },
        new Noise { Level = 0.5f, Attack = 0.5f, Hold = 2.5f, Decay = 0.7f, BandPass = 500, Wobble = 1, WobbleRate = 0.6667f, Resonance = 0.5f },
        new Tone(Timbre.Sine, 82) { Level = 0.5f, Attack = 0.5f, Hold = 2.5f, Decay = 0.7f, Tremolo = 0.5f, TremoloRate = 2 },
    };

    /// <summary>
    /// Noise and saw grow for 0.94 and are cut off in 0.05, ending at 0.99. The arrival starts at
    /// 0.98, so boom, blast and chord cover the cut with no silence between. The four figures move
    /// as one.
    /// </summary>
    [Sound("Warp In", Loudness = -23)]
    static Synth WarpIn() => new()
    {
        new Noise { Level = 0.6f, Attack = 0.94f, Decay = 0.05f, BandPass = 300, BandPassTo = 4000, Resonance = 0.3f },
        new Tone(Timbre.Saw, 55, 440) { Level = 0.5f, Attack = 0.94f, Decay = 0.05f, LowPass = 300, LowPassTo = 5000, Voices = 5, Detune = 25 },
        new Tone(Timbre.Sine, 260, 70) { Level = 0.5f, At = 0.98f, Decay = 0.6f, Slide = 0.25f, Drive = 1 },
        new Noise { At = 0.98f, Hold = 0.1f, Decay = 0.7f, BandPass = 3200, BandPassTo = 500, Resonance = 0.2f, Drive = 1 },
        new Tone(Timbre.Saw) { Level = 0.3f, At = 0.98f, Notes = "a3 e4", Every = 0, Decay = 0.9f, LowPass = 4000, LowPassTo = 400, Voices = 4, Detune = 18 },
        new Reverb(1.6f, 0.25f),
    };

    /// <summary>It draws breath for 0.8 seconds, then it is gone.</summary>
    [Sound("Warp Out", Loudness = -22)]
    static Synth WarpOut() => new()
    {
        new Tone(Timbre.Saw, 165, 82) { Level = 0.4f, Attack = 0.3f, Decay = 0.5f, LowPass = 500, LowPassTo = 1500, Voices = 4, Detune = 18 },
        new Noise { Level = 0.4f, Attack = 0.78f, Decay = 0.05f, BandPass = 400, BandPassTo = 3000, Resonance = 0.3f },
        new Noise { At = 0.8f, Attack = 0.02f, Decay = 1.1f, BandPass = 900, BandPassTo = 4500, Resonance = 0.25f },
        new Tone(Timbre.Saw, 110, 880) { Level = 0.5f, At = 0.8f, Attack = 0.02f, Decay = 1, LowPass = 5000, LowPassTo = 700, Voices = 5, Detune = 24 },
        new Tone(Timbre.Sine, 220, 75) { Level = 0.5f, At = 0.8f, Decay = 0.4f, Slide = 0.15f, Drive = 1 },
        new Flange(4, 0.7f, 0.4f),
        new Reverb(1.8f, 0.28f),
    };

    /// <summary>
    /// Pitch, filter and noise band all sink while the flange smears them. There is no reverb, so
    /// nothing lingers once the ship has vanished.
    /// </summary>
    [Sound("Cloak", Loudness = -27)]
    static Synth Cloak() => new()
    {
        new Tone(Timbre.Saw, 660, 165)
        {
            // The filter closes from 3500 to 250 over a saw that is itself falling two octaves, so
            // brightness goes faster than pitch; the high resonance keeps the closing audible.
            Level = 0.5f, Attack = 0.05f, Decay = 0.7f, LowPass = 3500, LowPassTo = 250, Resonance = 0.5f, Voices = 5, Detune = 30,
        },
        new Noise { Level = 0.3f, Attack = 0.1f, Decay = 0.5f, BandPass = 4500, BandPassTo = 600, Resonance = 0.4f },
        new Flange(5, 1, 0.7f),
    };

    /// <summary>
    /// Strong modulation at a ratio of 0.71 puts overtones below and between the normal ones, which
    /// gives the sickly gurgle. Over it five rising bubbles come at 0, 0.07 and so on to 0.28,
    /// fading because RepeatLevel is below 1.
    /// </summary>
    [Sound("Infect", Loudness = -26)]
    static Synth Infect() => new()
    {
        new Tone(Timbre.Sine, 220, 190) { Decay = 0.5f, Fm = 5, FmRatio = 0.71f, FmDecay = 0.5f, Vibrato = 1.5f, VibratoRate = 13 },
        new Tone(Timbre.Sine, 300, 700) { Level = 0.4f, Every = 0.07f, Repeat = 5, RepeatLevel = 0.8f, Decay = 0.05f },
        new Reverb(0.8f, 0.2f),
    };

    /// <summary>
    /// The pitch springs upwards, with the triangle starting an octave above the sine and dying
    /// sooner. Short and dry, so bounces close together do not pile up.
    /// </summary>
    [Sound("Bounce", Loudness = -30)]
    static Synth Bounce() => new()
    {
        new Tone(Timbre.Sine, 210, 520) { Decay = 0.13f, Slide = 0.09f },
        new Tone(Timbre.Triangle, 420, 900) { Level = 0.25f, Decay = 0.08f },
    };

    /// <summary>
    /// Near full strength at once, then everything falls, where MiniShipFly swells in first. That
    /// quick start ties the sound to the moment of the dash.
    /// </summary>
    [Sound("Dash", Loudness = -28)]
    static Synth Dash() => new()
    {
        new Noise { Attack = 0.02f, Decay = 0.25f, BandPass = 3200, BandPassTo = 600, Resonance = 0.35f },
        new Tone(Timbre.Saw, 280, 90) { Level = 0.4f, Decay = 0.2f, LowPass = 1800, LowPassTo = 300, Voices = 3 },
    };

    /// <summary>
    /// The swell peaks at 0.55 and fades until 0.65, so it still sounds when the hit and chord
    /// arrive at 0.6 and no hole opens before them. The chimes follow at 0.66, 0.73, 0.8 and 0.87.
    /// A longer build-up means moving all three At values.
    /// </summary>
    [Sound("Evolve", Loudness = -20)]
    static Synth Evolve() => new()
    {
        new Tone(Timbre.Saw, 110, 220) { Level = 0.5f, Attack = 0.55f, Decay = 0.1f, LowPass = 300, LowPassTo = 5000, Voices = 6, Detune = 20, Drive = 0.6f },
        new Noise { Level = 0.35f, Attack = 0.55f, Decay = 0.08f, BandPass = 600, BandPassTo = 6000 },
        new Tone(Timbre.Sine, 200, 50) { Level = 0.7f, At = 0.6f, Decay = 0.8f, Slide = 0.2f, Drive = 1 },
        new Tone(Timbre.Saw)
        {
            Level = 0.35f, At = 0.6f, Notes = "a3 e4 a4", Every = 0, Decay = 1.4f, LowPass = 6000, LowPassTo = 500, Voices = 5, Detune = 18,
        },
        new Tone(Timbre.Sine) { Level = 0.2f, At = 0.66f, Notes = "a5 c6 e6 a6", Every = 0.07f, Decay = 0.5f, Fm = 1, FmRatio = 3, FmDecay = 0.15f },
        new Reverb(2, 0.28f),
    };

    /// <summary>
    /// The chord of Evolve, a3 e4 a4, taken apart from the top down at 0, 0.07 and 0.14 while the
    /// filter closes. If that chord changes, change these notes with it.
    /// </summary>
    [Sound("Evolve End", Loudness = -25)]
    static Synth EvolveEnd() => new()
    {
        new Tone(Timbre.Saw) { Level = 0.5f, Notes = "a4 e4 a3", Every = 0.07f, Decay = 0.5f, LowPass = 3000, LowPassTo = 300, Voices = 4, Detune = 18 },
        new Noise { Level = 0.35f, Decay = 0.5f, BandPass = 3500, BandPassTo = 400 },
        new Reverb(1.1f, 0.22f),
    };

    /// <summary>
    /// Five notes from 0.25 at 0.08 apart end at 0.57, and the beat after them, 0.25 + 5 x 0.08 =
    /// 0.65, is where the closing chord enters. The chord repeats the first three notes, and the
    /// deep saw swells underneath until 0.4.
    /// </summary>
    [Sound("Revive", Loudness = -21)]
    static Synth Revive() => new()
    {
        new Tone(Timbre.Saw, 55, 220) { Level = 0.5f, Attack = 0.4f, Decay = 0.3f, LowPass = 300, LowPassTo = 4000, Voices = 5, Detune = 18 },
        new Tone(Timbre.Sine) { Level = 0.4f, At = 0.25f, Notes = "a4 c5 e5 a5 e6", Every = 0.08f, Decay = 0.7f, Fm = 1.2f, FmRatio = 2, FmDecay = 0.25f },
        new Tone(Timbre.Triangle) { Level = 0.35f, At = 0.65f, Notes = "a4 c5 e5", Every = 0, Attack = 0.02f, Decay = 1.2f },
        new Reverb(1.8f, 0.3f),
    };

    /// <summary>
    /// Three strikes at 0, 0.75 and 1.5, kept in step by four layers: two with three notes each, a
    /// drum with Repeat 3, and a rumble whose Hold of 1.5 lasts until the third. In the second
    /// strike bb3 grinds against the a2 below before both settle on g. It has the highest Loudness
    /// in this class.
    /// </summary>
    [Sound("SoundBoss", Loudness = -17)]
    static Synth BossComes() => new()
    {
        new Tone(Timbre.Saw)
        {
            // Attack, Hold and Decay come to 1.12, longer than the 0.75 between notes, so each
            // strike runs into the next and the menace never lets up.
            Level = 0.8f, Notes = "a2 a2 g2", Every = 0.75f, Attack = 0.02f, Hold = 0.3f, Decay = 0.8f,
            LowPass = 400, LowPassTo = 4200, Sweep = 0.3f, Resonance = 0.35f, Voices = 7, Detune = 26, Drive = 2,
        },
        new Tone(Timbre.Saw)
        {
            Level = 0.6f, Notes = "a3 bb3 g3", Every = 0.75f, Attack = 0.04f, Hold = 0.25f, Decay = 0.8f, LowPass = 4000, Voices = 5, Detune = 26,
        },
        new Tone(Timbre.Sine, 140, 45) { Level = 0.6f, Every = 0.75f, Repeat = 3, Decay = 0.55f, Slide = 0.15f, Drive = 1 },
        new Tone(Timbre.Rumble) { Level = 0.6f, Hold = 1.5f, Decay = 1.5f, LowPass = 500 },
        new Squash(1.3f),
        new Reverb(2.6f, 0.28f),
    };

    /// <summary>
    /// One long swell with no tune. The drum falls at 0.9, just after the noise peaks at 0.85 and
    /// while the saw is still held, so the blow comes at the fullest point.
    /// </summary>
    [Sound("Boss Intro", Loudness = -19)]
    static Synth BossIntro() => new()
    {
        new Tone(Timbre.Saw, 82, 110)
        {
            // Rises for 0.7 and holds until 1.0, which carries it past the drum at 0.9; shorten
            // either and the drum strikes into a fading sound.
            Level = 0.9f, Attack = 0.7f, Hold = 0.3f, Decay = 1.2f, LowPass = 250, LowPassTo = 4200, Resonance = 0.4f, Voices = 7, Detune = 32, Drive = 2,
        },
        new Tone(Timbre.Sine, 130, 45) { Level = 0.6f, At = 0.9f, Decay = 1.3f, Slide = 0.3f, Drive = 1 },
        new Noise { Level = 0.7f, Attack = 0.85f, Decay = 0.6f, BandPass = 300, BandPassTo = 2500, Resonance = 0.3f },
        new Reverb(2.4f, 0.3f),
    };

    /// <summary>
    /// The second saw runs at exactly twice the first, 260 to 140 over 130 to 70, and adds a throat
    /// to the chest. Vibrato at 17 and 23 and tremolo at 21 never settle into a common beat, which
    /// makes it a growl and not a wobble.
    /// </summary>
    [Sound("Boss Roar", Loudness = -20)]
    static Synth BossRoar() => new()
    {
        new Tone(Timbre.Saw, 130, 70)
        {
            // The band moves down from 1500 to 600 like a mouth closing, and the HighPass of 180
            // leaves the bottom to the Rumble layer. Drive and a wide Detune roughen it.
            Attack = 0.06f, Hold = 0.35f, Decay = 0.9f, BandPass = 1500, BandPassTo = 600, Resonance = 0.45f,
            HighPass = 180, Voices = 5, Detune = 60, Drive = 3, Vibrato = 0.8f, VibratoRate = 17,
        },
        new Tone(Timbre.Saw, 260, 140)
        {
            Level = 0.7f, Attack = 0.08f, Hold = 0.3f, Decay = 0.7f, BandPass = 2600, BandPassTo = 1200,
            Resonance = 0.5f, Voices = 3, Detune = 70, Drive = 2, Vibrato = 1.1f, VibratoRate = 23,
        },
        new Noise(2600, 900) { Level = 0.5f, Attack = 0.05f, Hold = 0.2f, Decay = 0.8f, BandPass = 1400, BandPassTo = 500, Tremolo = 0.6f, TremoloRate = 21 },
        new Tone(Timbre.Rumble) { Level = 0.9f, Attack = 0.05f, Hold = 0.3f, Decay = 0.9f, LowPass = 900, LowPassTo = 180, Drive = 1 },
        new Reverb(1.9f, 0.28f),
    };

    /// <summary>
    /// Six syllables 0.17 apart, the last at 0.85, each a little softer through RepeatLevel. Three
    /// layers make up every syllable, so Every, Repeat and RepeatLevel have to be the same in all
    /// of them or the laugh comes apart.
    /// </summary>
    [Sound("Boss Laugh", Loudness = -21)]
    static Synth BossLaugh() => new()
    {
        new Tone(Timbre.Saw, 150, 96)
        {
            // Here and in the next layer one saw passes through two resonant bands, near 760 and
            // 1250, much as a throat shapes a vowel. Moving the bands changes the vowel; moving
            // the pitch changes only the voice. Attack plus Decay is 0.175, so syllables barely
            // touch.
            Every = 0.17f, Repeat = 6, RepeatLevel = 0.9f, Attack = 0.025f, Decay = 0.15f, BandPass = 760,
            BandPassTo = 560, Resonance = 0.7f, HighPass = 160, Voices = 3, Detune = 35, Drive = 2,
        },
        new Tone(Timbre.Saw, 150, 96)
        {
            Level = 0.7f, Every = 0.17f, Repeat = 6, RepeatLevel = 0.9f, Attack = 0.02f, Decay = 0.13f,
            BandPass = 1250, BandPassTo = 1000, Resonance = 0.75f, HighPass = 300, Voices = 3, Detune = 30,
        },
        new Noise { Level = 0.25f, Every = 0.17f, Repeat = 6, RepeatLevel = 0.9f, Attack = 0.01f, Decay = 0.06f, BandPass = 1800 },
        new Reverb(1.8f, 0.3f),
    };

    /// <summary>
    /// Breath with a little voice under it, both falling. It is quiet and has a Vary, unlike the
    /// other boss sounds, so that hearing it often is less tiresome.
    /// </summary>
    [Sound("Boss Sigh", Loudness = -31, Vary = 0.05f)]
    static Synth BossSigh() => new()
    {
        new Noise { Level = 0.7f, Attack = 0.06f, Decay = 0.45f, BandPass = 1500, BandPassTo = 300, Resonance = 0.3f },
        new Tone(Timbre.Saw, 120, 62) { Level = 0.5f, Attack = 0.04f, Decay = 0.4f, LowPass = 900, LowPassTo = 200, Voices = 3, Detune = 25 },
        new Reverb(0.9f, 0.18f),
    };

    /// <summary>
    /// Each whoop rises by about half an octave, 440 to 622 and 110 to 155, an uneasy interval that
    /// does not resolve. The saw doubles the square two octaves lower for weight. The three whoops
    /// start at 0, 0.42 and 0.84.
    /// </summary>
    [Sound("Danger", Loudness = -18)]
    static Synth Danger() => new()
    {
        new Tone(Timbre.Square, 440, 622)
        {
            // Attack, Hold and Decay make 0.35 of the 0.42 between whoops, so 0.07 is left for a
            // breath that keeps them countable. The saw below uses the same figures and has to
            // follow any change.
            Level = 0.5f, Every = 0.42f, Repeat = 3, Attack = 0.01f, Hold = 0.2f, Decay = 0.14f, LowPass = 2400, Voices = 3, Detune = 10,
        },
        new Tone(Timbre.Saw, 110, 155) { Level = 0.6f, Every = 0.42f, Repeat = 3, Attack = 0.01f, Hold = 0.2f, Decay = 0.14f, LowPass = 1100, Voices = 3 },
        new Reverb(0.9f, 0.18f),
    };

    /// <summary>
    /// Two beeps on one pitch at 0 and 0.13. The longer layer lasts 0.1, so a short gap keeps them
    /// two; the sine under the square softens its edge.
    /// </summary>
    [Sound("WarningBeep1", Loudness = -27)]
    static Synth WarningBeep() => new()
    {
        new Tone(Timbre.Square) { Level = 0.5f, Notes = "e5 e5", Every = 0.13f, Hold = 0.05f, Decay = 0.04f, LowPass = 3000 },
        new Tone(Timbre.Sine) { Notes = "e5 e5", Every = 0.13f, Hold = 0.05f, Decay = 0.05f },
        new Echo(0.16f, 0.3f, 0.15f),
    };

    /// <summary>Dangers fall by three whole tones or stand still; what is good for the ship rises.</summary>
    [Sound("Warning Tick", Loudness = -22)]
    static Synth WarningTick() => new()
    {
        new Tone(Timbre.Square) { Level = 0.6f, Notes = "eb6 a5", Every = 0.075f, Hold = 0.02f, Decay = 0.06f, LowPass = 5500 },
        new Tone(Timbre.Sine) { Notes = "eb6 a5", Every = 0.075f, Hold = 0.02f, Decay = 0.07f },
    };

    /// <summary>
    /// Four pulses on one pitch at 0, 0.06, 0.12 and 0.18, making it one of the warnings that stand
    /// still. Hold plus Decay is 0.045, which leaves 0.015 of quiet before the next pulse; without
    /// that gap they would blur into one tone. Both layers carry the same notes and times.
    /// </summary>
    [Sound("Lock On", Loudness = -22)]
    static Synth LockOn() => new()
    {
        new Tone(Timbre.Square) { Level = 0.6f, Notes = "f6 f6 f6 f6", Every = 0.06f, Hold = 0.015f, Decay = 0.03f, LowPass = 5500 },
        new Tone(Timbre.Sine) { Notes = "f6 f6 f6 f6", Every = 0.06f, Hold = 0.015f, Decay = 0.03f },
    };
}
