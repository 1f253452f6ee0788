/*
 * Builds a storm cloud with its gun, warning line and bolt, and runs it in an endless loop from
 * OnEnabled on. Live drifts to a random x, has Aim choose an angle, shows the mark along it for
 * 1.2 seconds and then fires the strike. The gun is shared: the mark hangs on it and the strike
 * gets it as tRot, so one turn sets both. With the pause set here a strike comes every 4 to 5.4
 * seconds.
 */
namespace Torvane;

/// <summary>A hazard of waves: a dark cloud drifts along the top of the field and stops to strike. A thin line shows the way of the lightning first.</summary>
public sealed class Thunderhead : Component
{
    const float Top = 6, Widest = 2.7f, Steepest = 24, Warning = 1.2f, Length = 14;
    const int Order = 18;

    public WKLightningStrike strike;
    public SceneObject mark;
    public Between pause = (2.8f, 4.2f);

    static Color Blue => Color.Hex("#8FC4FF");

    [Template("Hazards/Thunderheads")]
    static SceneObject Build()
    {
        var mark = Warnings.Line(Length, Blue, -0.5f);
        var gun = new SceneObject("Gun", turn: 180) { mark };
        var strike = new WKLightningStrike { tRot = gun.Transform, prefabBeam = Content.Load("Pools/LightningStrike"), shakeMult = 0.4f };
        return new("Thunderhead", at: new(0, Top))
        {
            new Thunderhead { strike = strike, mark = mark }, strike, gun,
            Cloud("#0B0F24", "#1A2248", 30, (1.6f, 2.6f), Order + 1), Cloud("#6A80C8", "#34488C", 14, (0.8f, 1.5f), Order + 2),
        };
    }

    [Template("Pools/LightningStrike")]
    static SceneObject Bolt()
    {
        // The Strike clip calls FadeOut after 0.22 seconds; the release time of 0.6 leaves 0.38
        // for the fade.
        const float Width = 0.8f, Burning = 0.22f;
        var line = new LineRenderer("engine/lightning", Width)
        {
            InWorld = false, TextureLength = 3.2f, Jitter = 0.12f, Color = Color.Hex("#DCEBFF"), Look = BossKit.Light, Order = Order,
        };
        line.Set(default, new(0, Length));
        var glow = new LineRenderer("engine/beam", 0) { InWorld = false, Color = Blue.Fade(0.55f), Look = BossKit.Light, Order = Order - 1 };
        // Half as wide as the line that is drawn, and centred at 7 so that it covers 0 to 14 as
        // the line does.
        var area = new BoxCollider(0.4f, Length, new(0, Length / 2));
        var flash = new SceneObject("Flash") { new SpriteRenderer("engine/flare") { Size = new(4), Color = Blue, Look = BossKit.Light, Order = Order + 3 } };
        return new("LightningStrike", Layers.EnemyBullet, tag: "Ebull")
        {
            line, area, flash, new SceneObject("Glow") { glow, new WKCloneLineRenderer { from = line, to = glow, widthMult = 1.6f } },
            new WKFadeOutLaser { beams = [line], muzzles = [flash.Transform], cols = [area], oriLaserWidth = Width },
            new Animator { new Clip("Strike", 1).At(0, (WKFadeOutLaser bolt) => bolt.Restore()).At(Burning, (WKFadeOutLaser bolt) => bolt.FadeOut()) },
            new EffectRelease { time = 0.6f },
        };
    }

    static SceneObject Cloud(string from, string to, int rate, Between size, int order) => new("Cloud")
    {
        new Particles("engine/smoke")
        {
            Rate = rate, From = Emitter.Box(2.4f, 0.5f), Speed = (0, 0.15f), Lifetime = (1.2f, 2),
            Size = size, Angle = (0, 360), Spin = (-20, 20), Order = order,
            Colors = new Gradient(Color.Hex(from), Color.Hex(to)).Fade((0, 0), (0.3f, 0.85f), (0.7f, 0.85f), (1, 0)),
        },
    };

    protected override void OnEnabled() => Run(Live());

    protected override void OnDisabled()
    {
        // Disabled in mid-cycle, the cloud could otherwise keep its old drift, and the mark would
        // still be lit during the next one.
        Tweens.Stop(Transform);
        mark.SetActive(false);
    }

    IEnumerator<Wait> Live()
    {
        while (true)
        {
            var drift = Rand.Range(pause.Min, pause.Max);
            Transform.MoveXTo(Rand.Range(-Widest, Widest), drift).With(Ease.InOutSine);
            // The wait is as long as the tween, so the cloud has come to rest before it aims.
            yield return drift;
            var way = Aim();
            strike.tRot.LocalRotation = way;
            // Both ends are alike, so the range leaves no spread around the line shown.
            strike.angleRange = [way, way];
            mark.SetActive(true);
            SoundManager.instance.PlaySoundFx("Warning Tick", 0.5f);
            yield return Warning;
            mark.SetActive(false);
            strike.Fire();
        }
    }

    /// <summary>Half the time through the place where the ship is now.</summary>
    float Aim()
    {
        var to = Rand.Range(0, 2) == 0 && PlayerController.Instance is { } ship ? ship.Transform.Position : new(Rand.Range(-Widest, Widest), -4);
        // 180 is straight down. A target at 210 lies 30 off and is cut to 24, which gives 204;
        // ShortWay makes -150 come out the same.
        return 180 + Math.Clamp(WKUtils.ShortWay(QorUtil.GetZangleFromTwoPosition(Transform.Position, to) - 180), -Steepest, Steepest);
    }
}
