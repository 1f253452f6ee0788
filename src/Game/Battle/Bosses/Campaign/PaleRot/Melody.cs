using Torvane.Engine.Synthesis;

namespace Torvane;

/// <summary>
/// The pipes of a boss play a tune, a lane of the field for each note; then they play it again, and each lane burns with its note. Every time it is one
/// note longer. Who has lost his pipes still knows the last tune, but plays it to nobody first.
/// </summary>
sealed class Melody : Component
{
    const int Shortest = 3, Longest = 5;
    const float Width = 1.7f, Length = 14, Note = 0.45f, Breath = 0.5f, Sign = 0.75f, Unprepared = 1, Burning = 0.5f;

    static readonly float[] pitches = [1, 1.19f, 1.5f, 1.78f];
    static readonly Color pink = Color.Hex("#FF5AB8");

    /// <summary>From the left to the right.</summary>
    public Animator[] pipes = [];

    readonly List<int> tune = [];
    readonly SceneObject[] sounding = new SceneObject[pitches.Length], marks = new SceneObject[pitches.Length], fires = new SceneObject[pitches.Length];

    [Sound("Organ Pipe", Loudness = -21)]
    static Synth Pipe() => new()
    {
        new Tone(Timbre.Sine, 220, 220) { Attack = 0.02f, Decay = 0.7f },
        new Tone(Timbre.Sine, 440, 440) { Level = 0.5f, Attack = 0.03f, Decay = 0.6f },
        new Tone(Timbre.Saw, 220, 220) { Level = 0.3f, Attack = 0.02f, Decay = 0.5f, LowPass = 1500 },
    };

    public void Play() => Begin(isNew: true);

    public void Repeat() => Begin(isNew: tune.Count == 0);

    protected override void OnWake()
    {
        for (var lane = 0; lane < pitches.Length; lane++)
        {
            var x = (lane - 1.5f) * Width;
            sounding[lane] = new("Sounding", at: new(x, 0), active: false) { new SpriteRenderer(Width * 0.92f, Length, pink.Fade(0.22f)) { Order = -10 } };
            marks[lane] = Warnings.Line(Length, pink);
            marks[lane].Transform.LocalPosition = new(x, 0);
            marks[lane].Get<BoxCollider>().Size = new(Width * 0.8f, Length);
            LineRenderer light = Beam(pink, 15), core = Beam(Color.White, 16);
            var opening = new Animator { new Clip("Open", 10).Drive<LineRenderer>("", static beam => beam.Width,
                static (beam, width) => beam.Width = width, (0, 0.1f), (0.12f, Width), (Burning, Width * 0.6f)) };
            fires[lane] = new("Fire", Layers.EnemyBullet, at: new(x, 0), tag: "Ebull", active: false)
            {
                new BoxCollider(Width * 0.58f, Length), light, opening, new SceneObject("Core") { core },
                new WKAttachLineWidth { lrFrom = light, lrTo = core, mult = 0.35f },
            };
            foreach (var thing in new[] { sounding[lane], marks[lane], fires[lane] })
                Host.Add(thing);
        }
    }

    static LineRenderer Beam(Color color, int order)
    {
        var beam = new LineRenderer("engine/beam", Width)
        {
            InWorld = false, TextureLength = 2, ScrollSpeed = 3, Color = color, Look = BossKit.Light, Order = order,
        };
        beam.Set(new(0, -Length / 2), new(0, Length / 2));
        return beam;
    }

    protected override void OnDisabled() => Stop();

    /// <summary>It breaks off, also in the middle of a note, and no lane burns on.</summary>
    public void Stop()
    {
        HaltAll();
        CancelAll();
        foreach (var thing in sounding.Concat(marks).Concat(fires))
            thing?.SetActive(false);
    }

    /// <summary>A tune that still sounds ends: nobody could follow two.</summary>
    void Begin(bool isNew)
    {
        Stop();
        Run(Perform(isNew));
    }

    IEnumerator<Wait> Perform(bool isNew)
    {
        if (isNew)
        {
            Compose();
            foreach (var note in tune)
            {
                Sound(note);
                sounding[note].SetActive(true);
                yield return Note * 0.8f;
                sounding[note].SetActive(false);
                yield return Note * 0.2f;
            }
            yield return Breath;
        }
        foreach (var note in tune.ToArray())
        {
            marks[note].SetActive(true);
            yield return isNew ? Sign : Unprepared;
            marks[note].SetActive(false);
            fires[note].SetActive(true);
            Sound(note);
            After(Burning, () => fires[note].SetActive(false));
        }
    }

    /// <summary>No note comes twice in a row.</summary>
    void Compose()
    {
        if (tune.Count == Longest)
            tune.Clear();
        do
            tune.Add(tune.Count == 0 ? Rand.Range(0, pitches.Length) : (tune[^1] + Rand.Range(1, pitches.Length)) % pitches.Length);
        while (tune.Count < Shortest);
    }

    void Sound(int note)
    {
        SoundManager.instance.PlaySoundFx("Organ Pipe", 1, 0, pitches[note]);
        if (pipes[note].Host.Active)
            pipes[note].Play("Pipe_Fire", 0);
    }
}
