namespace Torvane;

/// <summary>Voices of a boss that sing one after the other, on every second beat of the music. A light gathers in each mouth one beat before.</summary>
sealed class SingingMasks : Component
{
    public WKBossController boss;
    public bool inCanon;                          // each repeats what the last one sang, a beat later

    readonly List<Mouth> mouths = [];

    /// <summary>A mouth for a part.</summary>
    public static SceneObject Mouth(string name, QorBaseShot song, Vector2 at) => new(name, at: at)
    {
        song, new SpriteRenderer("engine/flare") { Size = new(1.3f), Color = Color.Hex("#FFB45A").Fade(0), Look = BossKit.Light, Order = 22 }, new Mouth { song = song },
    };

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
            while (IsEarlier(beat))
                yield return Wait.Frame;
            next.song.Shot();
            if (inCanon && before is { IsAble: true })
            {
                before.Open();
                while (IsEarlier(beat + 1))
                    yield return Wait.Frame;
                before.song.Shot();
            }
            before = next;
        }
    }

    /// <summary>The music may have begun anew in between.</summary>
    static bool IsEarlier(int beat) => SoundManager.instance.Beat is var now && now < beat && now > beat - 3;
}

sealed class Mouth : Component
{
    public QorBaseShot song;

    public bool IsAble => Host.Active && InParents<WKBaseModule>() is { hp: > 0 };

    public void Open()
    {
        var light = Get<SpriteRenderer>();
        light.FadeTo(1, 0.35f).Then(() => light.FadeTo(0, 0.2f));
    }
}
