namespace Torvane;

/// <summary>Voices of a boss that sing one after the other, on every second beat of the music. A light gathers in each mouth one beat before.</summary>
sealed class SingingMasks : BossTrick
{
    public WKBossController boss;
    public bool inCanon;                          // each repeats what the last one sang, a beat later

    readonly List<Mouth> mouths = [];

    /// <summary>A mouth for a part, and the flames of its crown.</summary>
    public static SceneObject Mouth(string name, QorBaseShot song, Vector2 at)
    {
        Particles[] flames = [Flame(), Flame(), Flame()];
        WKSetParticleGroupColor Coloured(string light) => new() { pss = flames, colors = [.. flames.Select(_ => Color.Hex(light))] };
        var mouth = new Mouth { song = song, flames = new() { pss = [.. flames] }, sings = Coloured("#FFB03A"), repeats = Coloured("#6FB4FF") };
        return new(name, at: at)
        {
            song, new SpriteRenderer("engine/flare") { Size = new(1.3f), Color = Color.Hex("#FFB45A").Fade(0), Look = BossKit.Light, Order = 22 },
            mouth, mouth.flames, mouth.sings, mouth.repeats,
            flames.Select((flame, i) => new SceneObject("Flame", at: new(0.36f * (i - 1), 0.95f - at.Y - (i == 1 ? 0.34f : 0.44f))) { flame }),
        };
    }

    public void Sing(int notes) => Run(SingAll(notes));

    protected override void OnBegin() => InChildren(mouths, inactive: true);

    IEnumerator<Wait> SingAll(int notes)
    {
        Mouth before = null;
        var beat = (int)SoundManager.instance.Beat + 2;
        for (var note = 0; note < notes; note++, beat += 2)
        {
            var able = mouths.FindAll(static mouth => mouth.IsAble);
            if (able.Count == 0)
                yield break;
            var next = able[note % able.Count];
            next.Open();
            while (IsEarlier(ref beat))
                yield return Wait.Frame;
            next.Sing();
            if (inCanon && before is { IsAble: true })
            {
                before.Open(isRepeating: true);
                beat++;
                while (IsEarlier(ref beat))
                    yield return Wait.Frame;
                before.Sing();
                beat--;
            }
            before = next;
        }
    }

    static Particles Flame() => new("engine/glow")
    {
        PlayOnEnable = false, Rate = 34, From = Emitter.Circle(0.07f), Speed = (0.1f, 0.4f), Lifetime = (0.3f, 0.55f),
        Gravity = new(0, 2.6f), Size = (0.34f, 0.56f), Sizes = new() { { 0, 1 }, { 1, 0.2f } },
        Colors = new Gradient(Color.White, Color.White).Fade((0, 0.9f), (0.5f, 0.7f), (1, 0)), Look = BossKit.Light, Order = 13,
    };

    /// <summary>The music may have begun anew in between, and it goes on while the battle is paused: then the song waits for a later beat.</summary>
    static bool IsEarlier(ref int beat)
    {
        var now = SoundManager.instance.Beat;
        if (Time.Scale == 0)
            beat = (int)now + 1;
        return now < beat && now > beat - 3;
    }
}

sealed class Mouth : Component
{
    const float Burning = 0.9f;

    public QorBaseShot song;
    public WKParticleGroup flames;
    public WKSetParticleGroupColor sings, repeats; // so that one hears with his eyes who is only the echo

    public bool IsAble => Host.Active && InParents<WKBaseModule>() is { hp: > 0 };

    public void Open(bool isRepeating = false)
    {
        (isRepeating ? repeats : sings).SetColors();
        flames.Play();
        Cancel(flames.Stop);
        After(Burning, flames.Stop);
        var light = Get<SpriteRenderer>();
        light.FadeTo(1, 0.35f).Then(() => light.FadeTo(0, 0.2f));
    }

    /// <summary>It may have fallen since it opened.</summary>
    public void Sing()
    {
        if (IsAble)
            song.Shot();
    }
}
