/*
 * Plays the short scene in which two base skins slide together and the merged skin appears in
 * their place. Measure has to run before the first Play, since both End and Stop bring the skin
 * back to the size it took. Play builds the bases on first use and sends them in from either side,
 * while Step keeps a line from each to the skin. When they meet, End hides them and lets the skin
 * settle.
 */
namespace Torvane;

/// <summary>How a skin that was merged from two others shows itself on menus: both fly into each other, and it is there.</summary>
sealed class SkinMerge(WKShipSkin skin)
{
    /// <summary>The second of the two skins that make the sixth, on every ship.</summary>
    public const int Other = 4;

    public const float Distance = 1.7f, Duration = 0.5f;
    const float Settle = 0.25f, Larger = 1.1f;

    static readonly Look light = new() { Additive = 1 };

    readonly WKShipSkin[] bases = new WKShipSkin[2];
    readonly LineRenderer[] lines = new LineRenderer[2];
    readonly Tween[] ways = new Tween[2];
    Tween settling;
    Vector2 size;

    public bool IsPlaying { get; private set; }

    /// <summary>The first of them.</summary>
    public static int FirstOf(int ship) => ship == 1 ? 3 : 2;

    /// <summary>Remembers how large the skin is.</summary>
    public void Measure() => size = skin.anim.Transform.LocalScale;

    public void Play(Action then)
    {
        // A second call during a running scene starts afresh, with the old tweens stopped.
        Stop();
        IsPlaying = true;
        SoundManager.Instance.PlaySoundUI("Charge");
        skin.anim.Transform.LocalScale = default;
        for (var i = 0; i < bases.Length; i++)
        {
            // The ship index counts from 0, FirstOf from 1: index 0 is ship 1 and pairs skins 3
            // and 4, index 1 pairs 2 and 4.
            var one = bases[i] ??= Make(i == 0 ? FirstOf(skin.shipIndex + 1) : Other);
            one.Host.SetActive(true);
            one.PlayIntro(true, Duration, null);
            one.Transform.LocalPosition = new(i == 0 ? -Distance : Distance, 0);
            ways[i] = one.Transform.LocalMoveXTo(0, Duration).With(Ease.InQuad);
            lines[i].On = true;
        }
        // Both ways last equally long, so the second one's end serves for both.
        ways[1].Then(() => End(then));
        Step();
    }

    /// <summary>Once a frame.</summary>
    public void Step()
    {
        for (var i = 0; IsPlaying && i < lines.Length; i++)
            lines[i].Set(bases[i].Transform.Position, skin.anim.Transform.Position);
    }

    public void Stop()
    {
        // IsPlaying is already false while the skin shrinks from 1.1 times its size, so the
        // settling tween is asked too.
        if (!IsPlaying && !settling.Running)
            return;
        HideParts();
        foreach (var way in ways)
            way.Stop();
        settling.Stop();
        skin.anim.Transform.LocalScale = size;
    }

    void End(Action then)
    {
        HideParts();
        SoundManager.Instance.PlaySoundUI("Evolve");
        skin.Flash(-Duration);
        skin.anim.Transform.LocalScale = size * Larger;
        settling = skin.anim.Transform.ScaleTo(size, Settle);
        // The caller goes on as the settling starts, not 0.25 seconds later.
        then?.Invoke();
    }

    void HideParts()
    {
        IsPlaying = false;
        for (var i = 0; i < bases.Length; i++)
        {
            bases[i]?.Host.SetActive(false);
            lines[i]?.On = false;
        }
    }

    WKShipSkin Make(int number)
    {
        var made = Content.Load($"ShipSkins/{skin.shipIndex + 1}/{number}").Build();
        made.SetActive(false);
        var one = made.Get<WKShipSkin>();
        (one.ctrl, one.isUI, one.isProfile, one.canShine, one.muted) = (skin.ctrl, true, skin.isProfile, false, true);
        (one.shipIndex, one.skinIndex) = (skin.shipIndex, number);
        made.Place(skin.Transform);
        made.Transform.LocalScale = Vector2.One;
        var line = new LineRenderer("engine/lightning", 0.35f) { Jitter = 0.12f, Color = ShipModel.SkinLights[number], Look = light, Order = 4, On = false };
        skin.Host.Add(new SceneObject("Line") { line });
        lines[bases[0] == null ? 0 : 1] = line;
        return one;
    }
}
