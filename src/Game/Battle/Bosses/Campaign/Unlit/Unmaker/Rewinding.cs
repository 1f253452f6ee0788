/*
 * Stages the false death of the boss and its return. The P3_In clip made by Death calls Begin in
 * its first frame, and Begin starts the Rewind coroutine: shots are swept, the pieces fly apart
 * while group records them, the recording runs backwards, and the torn limbs come home. This
 * happens on entering the last phase, and again from OnFrame at half health if left allows it. The
 * flag isOn spans the whole sequence, so that it cannot start twice and OnDisabled knows whether
 * there is something to undo.
 */
using Torvane.Engine.Synthesis;

namespace Torvane;

/// <summary>The Unmaker's last trick: it flies to pieces, and takes that back.</summary>
sealed class Rewinding : BossTrick
{
    const float Throes = 1.8f, Apart = 3.2f, BetweenLimbs = 0.22f, Breath = 0.4f;
    const float Again = 0.5f, Regained = 0.58f;   // of the star's health

    public WKBossController boss;
    public FreedStars helpers;
    /// <summary>
    /// Rewinds still to come, the one on entering the last phase included. Begin counts it down; at
    /// zero OnFrame stops watching the star's health, and the end of Rewind calls the helpers.
    /// </summary>
    public int left = 1;
    public Transform[] pieces = [];
    public readonly WKTimeBodyGroup group = new();

    bool isOn;
    SlowMotionVeil veil;

    WKBaseModule Star => boss.phase3Objs[0];

    /// <summary>A blast, played backwards.</summary>
    [Sound("Rewind", Loudness = -20)]
    static Synth Sound() => new()
    {
        new Noise { Attack = 1.7f, Decay = 0.03f, LowPass = 300, LowPassTo = 7000, Sweep = 1.7f },
        new Tone(Timbre.Sine, 46, 150) { Slide = 1.7f, Attack = 1.7f, Decay = 0.03f, Drive = 1 },
        new Tone(Timbre.Saw, 90, 720) { Slide = 1.7f, Level = 0.25f, Attack = 1.6f, Decay = 0.05f, LowPass = 2400, Tremolo = 0.6f, TremoloRate = 19 },
    };

    /// <summary>Like that of any boss. What comes after it is up to <see cref="Begin"/>.</summary>
    public static Clip Death()
    {
        // The clip is built before it is known which boss will play it, so the event looks up the
        // Rewinding below whatever hub fires it.
        var clip = new Clip("P3_In", 30).At(0, static (WKAnimEvent hub) => hub.InChildren<Rewinding>().Begin());
        var shaking = new List<(float, float, float)> { (0, 0, 0) };
        // Two sines of different pace keep the shaking from looking regular, and the last term
        // lets the body sink by up to about 0.18. The key after the loop brings it back to zero,
        // or it would stay displaced.
        for (var at = 0.06f; at < Throes; at += 0.06f)
            shaking.Add((at, MathF.Sin(at * 61) * 0.08f, MathF.Sin(at * 43) * 0.06f - at * 0.1f));
        shaking.Add((Throes + 0.1f, 0, 0));
        return clip.Move("", [.. shaking]);
    }

    /// <summary>The star that it had swallowed rises, and burns again.</summary>
    public void Free()
    {
        const float Rising = 3;
        // Index 2 relies on the order in which Unmaker fills pieces: Ring, Hole, Star, LidR, LidL.
        // Change one only with the other.
        var star = pieces[2];
        // Let go of first, so that the boss no longer carries it along while it rises.
        star.SetParent(null);
        star.MoveTo(new(0, 5.4f), Rising).With(Ease.InOutQuad);
        star.ScaleTo(0.55f, Rising).With(Ease.InOutQuad);
        star.SpinTo(180, Rising);
    }

    void Begin()
    {
        if (isOn)
            return;
        isOn = true;
        left--;
        Run(Rewind());
    }

    protected override void OnFrame()
    {
        // With left at 1 from the start this never gets through, since entering the phase has
        // already used that one up. With 2 it fires once, when the star is down to half.
        if (isOn || left <= 0 || boss.currentPhase != Star.myPhase || Star.isDead || Star.hp > Star.maxHp * Again)
            return;
        Star.enableDamage = false;
        Star.ShowHitBox(false);
        // The limbs that came home after the first rewind are torn off again here, so that they
        // have a fresh recording to fly back along.
        foreach (var limb in boss.Host.AllInChildren<StolenLimb>())
            limb.Tear(boss.animEvent);
        boss.anim.Play("P3_In", 0);
    }

    protected override void OnDisabled()
    {
        // If the boss is switched off midway, the end of Rewind is never reached; what it would
        // have restored for the player, the veil and the sky is restored here.
        if (isOn)
        {
            Player.Instance?.SetHtc(true);
            veil?.Show(false);
            TurnSky(false);
        }
        isOn = false;
    }

    IEnumerator<Wait> Rewind()
    {
        var hub = boss.animEvent;
        foreach (var shadow in boss.Host.AllInChildren<ShadowShip>())
            shadow.Host.Destroy();
        hub.OnUseBeam(1);
        hub.OnReturnToStart(0);
        Player.Instance?.SetHtc(false);
        hub.OnPlayParticle("LastBlasts");
        for (var passed = 0f; passed < Throes; passed += 0.3f)
        {
            Sweep();
            hub.OnMiniShakeScreen(0.15f);
            SoundManager.instance.PlaySoundFx("Explosion 1", 0.7f);
            yield return 0.3f;
        }
        hub.OnStopParticle("LastBlasts");
        Sweep();

        var blast = Content.Load("Bosses/Blast").Make(boss.Transform.Position);
        blast.Destroy(4);
        FlyApart();
        // Made at the first rewind and only shown again at the second.
        veil ??= Content.Load("Effects/SlowMotionVeil").Make<SlowMotionVeil>();
        veil.Show(true);
        // As long as the tweens in FlyApart last, so the recording covers the whole way out before
        // it is turned round.
        yield return WKTimeBody.maxRecordTime;

        // And now time turns.
        SoundManager.instance.PlaySoundFx("Rewind");
        TurnSky(true);
        blast.Destroy();
        var inward = Content.Load("Bosses/Unblast").Make(boss.Transform.Position);
        inward.Destroy(4);
        group.PlayBackward(fromEnd: true);
        while (WKTimeBody.isPlayingRewind)
            yield return Wait.Frame;
        // The last one that was lost comes first.
        var limbs = boss.Host.AllInChildren<StolenLimb>().Where(static limb => limb.IsTorn).Reverse().ToArray();
        foreach (var pair in limbs.Chunk(2))
        {
            SoundManager.instance.PlaySoundFx("Glitch 1", 0.7f);
            foreach (var limb in pair)
                limb.Run(limb.Return());
            yield return BetweenLimbs;
        }
        // True at once when no limb was torn. A limb counts as home when its look has its old
        // parent back, though it still glides for 0.25 seconds; the Breath that follows covers
        // that.
        while (!Array.TrueForAll(limbs, static limb => limb.IsHome))
            yield return Wait.Frame;
        yield return Breath;
        veil.Show(false);
        TurnSky(false);

        foreach (var side in "RL")
            hub.OnBlowAway($"Lid{side}/Look|{(side == 'R' ? 1 : -1)}|0.2");
        hub.OnPlayAudio("Roar");
        hub.OnMiniShakeScreen(0.4f);
        // Lifts the star clear of the half at which OnFrame strikes: 500 of 1000 becomes 580. On
        // the first rewind a star with more than that keeps what it has.
        if (Star.hp < Star.maxHp * Regained)
            Star.health = Star.maxHp * Regained;
        BossKit.Open(boss, Star.myPhase);
        Player.Instance?.SetHtc(true);
        isOn = false;
        boss.anim.Play("P3_S0");
        if (left == 0)
            helpers.Rise();
    }

    static void TurnSky(bool isBack)
    {
        if (QorBackground.instance is { } sky)
            sky.runsBack = isBack;
    }

    void FlyApart()
    {
        // Pieces that have no parent any more are left out. At a second rewind the time body added
        // by the first is used again.
        group.bodies = [.. pieces.Where(piece => piece.Parent != null).Select(static piece => piece.Host.GetOrAddComponent<WKTimeBody>())];
        // Recording starts before the tweens, so the pose at rest is its first entry, and playing
        // backwards ends there.
        group.StartRecording();
        for (var i = 0; i < group.bodies.Length; i++)
        {
            var piece = group.bodies[i].Transform;
            // Spreads the pieces evenly round a circle, beginning at 40 degrees: five of them go
            // to 40, 112, 184, 256 and 328. With none the loop does not run, so nothing is divided
            // by zero.
            piece.MoveTo(piece.Position + Apart * WKUtils.PointOnArc(1, 40 + i * 360f / group.bodies.Length), WKTimeBody.maxRecordTime).With(Ease.OutQuad);
            piece.SpinTo(piece.LocalRotation + (i % 2 == 0 ? 200 : -160), WKTimeBody.maxRecordTime);
            piece.ScaleTo(0.35f, WKTimeBody.maxRecordTime);
        }
    }

    /// <summary>Nobody is hit while he cannot fly.</summary>
    static void Sweep()
    {
        List<EBull> shots = [];
        Scenes.FindAll(shots);
        // Only shots that carry a QorBullet are cleared; whatever else the search finds stays.
        foreach (var shot in shots)
            if (shot.Get<QorBullet>() != null)
                shot.HitFlore();
    }

    /// <summary>A blast that goes home.</summary>
    [Template("Bosses/Unblast")]
    static SceneObject Unblast() => new("Unblast")
    {
        new Particles("engine/ring")
        {
            // Four rings, a quarter of a second apart, stand still and shrink from 11 to 0.44
            // while they grow brighter, which is what makes the blast seem to close.
            Loop = false, Bursts = [new(0, 1), new(0.25f, 1), new(0.5f, 1), new(0.75f, 1)], From = Emitter.Circle(), Lifetime = 0.8f,
            Speed = 0, Size = 11, Sizes = new() { { 0, 1 }, { 1, 0.04f } },
            Colors = new Gradient(Color.Hex("#C86AF0"), Color.White).Fade((0, 0), (0.3f, 0.9f), (1, 1)), Look = BossKit.Light, Order = 41,
        },
        new SceneObject("Sparks")
        {
            new Particles("engine/spark")
            {
                // They start near a circle of radius 5, and the negative speed draws them inwards.
                Rate = 90, Duration = 1.4f, Loop = false, From = Emitter.Circle(5, 0.6f), Lifetime = (0.6f, 0.9f), Speed = (-7, -5),
                Size = (0.1f, 0.22f), Stretch = 0.06f, FaceWay = true,
                Colors = new Gradient(Color.Hex("#FF8AE8"), Color.White).Fade((0, 0), (0.3f, 1), (1, 1)), Look = BossKit.Light, Order = 42,
            },
        },
    };
}
