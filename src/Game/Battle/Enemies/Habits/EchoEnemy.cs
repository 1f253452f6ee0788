/*
 * An echo goes from whole to broken to back, and only then can it die. CheckDie catches the first
 * death and calls Break, which scatters the pieces and records their flight. CallBack looks over
 * the static list of enabled echoes, and once none of them is whole and unbroken it starts Return
 * on those in pieces. Return plays the recording backwards and shows the enemy again. OnEnabled
 * resets the state for each use.
 */
namespace Torvane;

/// <summary>
/// Once broken it is not gone: its pieces hang in the air until the last echo of its wave has been broken too. Then time runs backwards, and all of
/// them fly together once more.
/// </summary>
public sealed class EchoEnemy : Enemy
{
    const float Apart = 0.9f, Flight = 0.7f, Silence = 0.5f, Left = 0.5f, Flicker = 0.5f;
    const int Broken = 6;

    /// <summary>All echoes on the field.</summary>
    static readonly List<EchoEnemy> wave = [];

    static readonly Color whole = Color.White, again = Color.Hex("#D8A8FF").Fade(0.8f);

    readonly WKTimeBodyGroup group = new() { sloMo = false };
    readonly SceneObject pieces = new("Pieces", active: false);
    readonly GlitchController flicker = new();

    Transform visual;
    /// <summary>
    /// While it flies together both are true; once it is whole again only isBack stays, which lets
    /// the next death through.
    /// </summary>
    bool isBroken, isBack;

    public override bool IsInPieces => isBroken;

    public override void CheckDie()
    {
        if (hp > 0 || isBack)
        {
            base.CheckDie();
            return;
        }
        // Held at 1 so that it does not count as dead while its pieces hang, even if CheckDie is
        // called again.
        hp = 1;
        if (!isBroken)
            Break();
    }

    protected override void OnWake()
    {
        base.OnWake();
        visual = wrapper.Find("Visual");
        visual.Host.Add(flicker);
        group.bodies = new WKTimeBody[Broken];
        for (var i = 0; i < Broken; i++)
            pieces.Add(new SceneObject("Piece")
            {
                new SpriteRenderer("enemies/shard") { Size = new(0.3f), Color = Color.Hex("#C9C4DC"), Order = 4 },
                (group.bodies[i] = new() { stopsShip = false }),
            });
        wrapper.Host.Add(pieces);
        pieces.Add(group);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        wave.Add(this);
        isBack = false;
        Show(isWhole: true, whole);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        wave.Remove(this);
        // The one leaving may have been the last whole echo, and the others would otherwise hang
        // on. It must be off the list before the check.
        CallBack();
    }

    void Break()
    {
        Show(isWhole: false, whole);
        SoundManager.instance.PlaySoundFx("Shield Break", 0.6f);
        group.StartRecording();
        for (var i = 0; i < Broken; i++)
        {
            var piece = group.bodies[i].Transform;
            (piece.LocalPosition, piece.LocalRotation, piece.LocalScale) = (default, i * 60, new(1));
            piece.LocalMoveTo(WKUtils.PointOnArc(Apart * Rand.Range(0.5f, 1), i * 60 + Rand.Range(0, 40f)), Flight).With(Ease.OutCubic);
            piece.SpinTo(i * 60 + 240, Flight).With(Ease.OutCubic);
        }
        // The recording has to be stopped before the call, for it is what Return plays backwards.
        After(Flight, () =>
        {
            foreach (var piece in group.bodies)
                piece.StopRecording();
            CallBack();
        });
    }

    /// <summary>When nobody is whole any more.</summary>
    static void CallBack()
    {
        // With two echoes broken and a third whole nothing happens; once the third breaks and its
        // pieces have flown out, all three return. Those already back do not hold up the rest. The
        // count is asked first because TrueForAll is true for an empty list.
        if (wave.Count == 0 || !wave.TrueForAll(static echo => echo.isBroken || echo.isBack))
            return;
        var first = true;
        foreach (var echo in wave)
            if (echo is { isBroken: true, isBack: false })
            {
                // Set before Return starts, so a further call does not start it twice.
                echo.isBack = true;
                echo.Run(echo.Return());
                if (first)
                    SoundManager.instance.PlaySoundFx("Glitch 2", 0.7f);
                first = false;
            }
    }

    IEnumerator<Wait> Return()
    {
        yield return Silence;
        group.PlayBackward(fromEnd: true);
        // The first piece stands for all, since they were recorded together over the same time.
        while (group.bodies[0].playIndex > 0)
            yield return Wait.Frame;
        group.bodies[0].StopPlaying();
        // Half of its full health, but at least 1: 30 gives 15.
        hp = Math.Max(1, maxHp * Left);
        Show(isWhole: true, again);
        flicker.TriggerTeleport(Flicker, 0.8f);
    }

    void Show(bool isWhole, Color color)
    {
        isBroken = !isWhole;
        enableDamage = isWhole;
        isStopFire = !isWhole;
        if (col != null)
            col.On = isWhole;
        visual.Host.SetActive(isWhole);
        pieces.SetActive(!isWhole);
        foreach (var sprite in visual.Host.AllInChildren<SpriteRenderer>(inactive: true))
            sprite.Color = color;
    }
}
