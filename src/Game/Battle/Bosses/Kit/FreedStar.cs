namespace Torvane;

/// <summary>
/// The last boss of each region has swallowed a star. It rises out of the blast, to where it burns in the later skies, and lights up this one. When the
/// very last boss falls all of them do.
/// </summary>
sealed class FreedStar : Component
{
    const float Still = 0.35f, Rising = 1.9f, Between = 0.05f;

    public int region;

    /// <summary>What the boss of a level sets free: mostly nothing.</summary>
    public static IEnumerable<SceneObject> Of(int level)
    {
        if (level % Region.Levels != 0)
            yield break;
        var last = level / Region.Levels - 1;
        var first = level == SyncDataUtil.MAX_LEVEL ? 0 : last;
        var light = first == last ? Region.LightOf(last) : Color.Hex("#FFDCA0");
        for (var region = first; region < Math.Max(last, first + 1); region++)
            yield return Make(region);
        yield return new("Dawn")
        {
            new Particles("engine/glow")
            {
                Loop = false, Bursts = [new(0.4f, 1)], From = Emitter.Circle(), Lifetime = 3.4f, Speed = 0, Size = 30,
                Colors = new Gradient(Color.White, light).Fade((0, 0), (0.25f, 0.5f), (1, 0)), Look = BossKit.Light, Order = -30,
            },
            new AudioSource { Clip = "Evolve", PlayOnEnabled = true },
            new SceneObject("Sweep", Layers.Breaker, tag: "destroyall") { new CircleCollider(1), new Body { Kinematic = true }, new Dawning() },
        };
    }

    static SceneObject Make(int region)
    {
        var light = Region.LightOf(region);
        return new("Star", scale: 0.2f)
        {
            new FreedStar { region = region },
            new SpriteRenderer("engine/flare") { Size = new(1.1f), Color = Color.Lerp(light, Color.White, 0.65f), Look = BossKit.Light, Order = 44 },
            new SceneObject("Halo") { new SpriteRenderer("engine/glow") { Size = new(2.6f), Color = light.Fade(0.6f), Look = BossKit.Light, Order = 43 } },
            new TrailRenderer("engine/trail", 0.4f) { Lifetime = 0.6f, Color = light.Fade(0.7f), Order = 43 },
        };
    }

    /// <summary>Its light sweeps the field clean, and the view closes in on it.</summary>
    sealed class Dawning : Component
    {
        const float Far = 14, Seconds = 1.2f, Near = 0.88f;

        protected override void OnEnabled()
        {
            CameraFollow.Instance.OrNull()?.Zoom(Near, Seconds / 2);
            Transform.LocalScale = new(0.1f);
            Transform.ScaleTo(Far, Seconds).Then(() => Host.SetActive(false));
        }

        protected override void OnDisabled() => CameraFollow.Instance.OrNull()?.Zoom(1, Seconds);
    }

    protected override void OnEnabled()
    {
        var delay = Still + Between * region;
        Transform.ScaleTo(1.3f, Still).With(Ease.OutBack);
        Transform.MoveTo(QorBackground.starPlaces[region], Rising).Delay(delay).With(Ease.InOutQuad);
        Transform.SpinTo(180, Still + Rising);
        After(delay + Rising / 2, () => Transform.ScaleTo(0.7f, Rising / 2));
    }
}
