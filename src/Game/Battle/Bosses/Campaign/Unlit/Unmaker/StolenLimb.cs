namespace Torvane;

/// <summary>A limb that belonged to somebody else. It remembers how it was torn off, and can fly home the same way.</summary>
sealed class StolenLimb : Component
{
    const float Growing = 0.7f, Remembered = 1.6f, Home = 0.25f;

    static readonly Color echo = Color.Hex("#E8C0FF").Fade(0.85f);

    public WKBaseModule part;
    public SceneObject look;

    readonly WKTimeBody past = new() { stopsShip = false };
    Vector2 size;
    Transform guns;

    public bool IsTorn { get; private set; }

    public bool IsHome => look.Transform.Parent == Transform;

    /// <summary>It grows out of the hole.</summary>
    public void Wear()
    {
        look.SetActive(true);
        look.Transform.LocalScale = size * 0.05f;
        look.Transform.ScaleTo(size, Growing).With(Ease.OutBack);
    }

    public void Remember()
    {
        IsTorn = true;
        past.StartRecording();
        After(Remembered, past.StopRecording);
    }

    /// <summary>Once more, when it was only an echo.</summary>
    public void Tear(WKAnimEvent hub)
    {
        if (look.Get<Body>() is { } body)
            body.Kinematic = false;
        guns.Host.SetActive(false);
        BossKit.TearOff(hub, Host.Name + "/Look", MathF.Sign(Transform.LocalPosition.X) * 0.7f, 0.4f)();
        Remember();
    }

    /// <summary>Backwards along its way. Nothing hurts it any more.</summary>
    public IEnumerator<Wait> Return()
    {
        IsTorn = false;
        past.PlayBackward(fromEnd: true);
        while (past.playIndex > 0)
            yield return Wait.Frame;
        past.StopPlaying();
        var thing = look.Transform;
        thing.SetParent(Transform);
        thing.LocalMoveTo(default, Home);
        thing.LocalTurnTo(0, Home);
        thing.ScaleTo(size, Home);
        look.Get<SpriteRenderer>().Color = echo;
        part.effectBurning?.Stop();
        guns.Host.SetActive(true);
    }

    protected override void OnWake()
    {
        size = look.Transform.LocalScale;
        guns = Transform.Find("Guns");
        look.Add(past);
        part.invokeOnDes += Remember;
    }
}
