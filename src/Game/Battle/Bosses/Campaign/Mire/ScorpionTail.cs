/*
 * Moves the sting through a timed stab and bends a chain of links after it. Of builds the tail,
 * its warnings and its deadly point once; Stab picks the target and starts StabAt, which runs the
 * steps on a clock. Between them stands stuckAt: while it is set, OnLateFrame holds the sting at
 * that place in the world, whatever the body does, and then lays the links anew. OnDisabled undoes
 * a stab that was cut short.
 */
namespace Torvane;

/// <summary>Leads a tail from the back of its body over the top to the sting, and lets that stab at the ship.</summary>
sealed class ScorpionTail : Component
{
    /// <summary>
    /// 1.3 + 0.25 + 2 + 0.8 = 4.35 seconds. Shock is left out because it is the first part of
    /// Stuck, not a step of its own.
    /// </summary>
    public const float Length = Sign + Fall + Stuck + Return;
    const float Sign = 1.3f, Fall = 0.25f, Shock = 0.4f, Stuck = 2, Return = 0.8f;
    /// <summary>
    /// Needle is how far the tip lies below the sting's own position, so each target for the tip is
    /// raised by it. Lowest and Edge bound the tip, not the sting.
    /// </summary>
    const float Above = 1.4f, Needle = 1.55f, Lowest = -4.6f, Edge = 3;
    const int Links = 20, Behind = 5;                       // so many of its links lie behind the body

    static readonly Vector2 root = new(0, 0.95f);

    /// <summary>How much more the sting is hurt while it sticks. At all other times the shell covers it, and the clock of the raid league does not wait.</summary>
    static float Weakness => BattleMode.Current.HastensBosses ? 6 : 2;

    public Transform sting;
    public WKBaseModule module;
    public Transform[] links;
    public SceneObject column, spot;                        // where it will come down
    public SceneObject point;                               // kills while it falls; once the sting sticks, nobody is hurt by it

    /// <summary>
    /// Home is local to the body, stuckAt is a place in the world; mixing them up would tear the
    /// sting off its tail as soon as the boss moves.
    /// </summary>
    Vector2 home;
    Vector2? stuckAt;
    bool isOut;

    /// <summary>
    /// Expects the sting to be the first module of phase 1 and a child of the body called "Sting".
    /// Its position at this moment becomes home, so it must be at rest when this is called.
    /// </summary>
    public static SceneObject Of(WKBossController boss, SceneObject body)
    {
        var (sting, module) = (body.Transform.Find("Sting"), boss.phase1Objs[0]);
        var tail = new SceneObject("Tail");
        var links = new Transform[Links];
        for (var i = 0; i < Links; i++)
        {
            // Links shrink from 1.1 to 0.72 towards the sting. The first five are drawn at orders
            // 0 to 4, below the shell's 8, the others at 12, above it but below the sting's 16.
            var link = new SceneObject($"Link{i + 1}", scale: 1.1f - 0.02f * i) { new SpriteRenderer("bosses/scorpion-link") { Order = i < Behind ? i : 12 } };
            tail.Add(link);
            links[i] = link.Transform;
        }
        var sparks = new Particles("engine/spark")
        {
            PlayOnEnable = false, Loop = false, Duration = 0.05f, Bursts = [new(7)], From = Emitter.Circle(0.3f), Lifetime = (0.15f, 0.35f), Speed = (2, 4.5f),
            Size = (0.12f, 0.22f), Colors = new Gradient(Color.White, Color.Hex("#FF7AE0")).Fade((0, 1), (1, 0)), Look = BossKit.Light, Order = 20,
        };
        sting.Host.Add(new SceneObject("Sparks", at: new(0, -0.4f)) { sparks });
        module.psCritDmgImpact = sparks;
        module.invokeOnDes += BossKit.TearOff(body.Get<WKAnimEvent>(), "Tail", 0.3f, 0.6f);
        // Its centre lies 1.2 below the sting, and with the radius of 0.36 it reaches just to the
        // tip at 1.55.
        var point = new SceneObject("Point", Layers.EnemyBullet, at: new(0, 0.35f - Needle), tag: "Ebull", active: false) { new CircleCollider(0.36f) };
        sting.Host.Add(point);
        var made = new ScorpionTail
        {
            sting = sting, module = module, links = links, home = sting.LocalPosition, point = point,
            column = Warnings.Line(12, Color.Hex("#FF7AE0"), width: 1.2f), spot = Warnings.Spot(1.6f),
        };
        // The warnings hang beside the boss, not on it, so that they stay put while it moves; that
        // is why the sting's end has to switch them off by name.
        module.deactivateOnDes = [made.column, made.spot];
        boss.Transform.Parent.Host.Add(made.column);
        boss.Transform.Parent.Host.Add(made.spot);
        made.Arch();
        tail.Add(made);
        return tail;
    }

    public void Stab()
    {
        // The ship's place is read once, here, so it can still get away during the warning. A ship
        // at (3.6, -5) gives a tip at (3, -4.6) and thus a sting at (3, -3.05). While one stab is
        // out, another call does nothing.
        if (!isOut && !module.isDead && PlayerController.Instance is { } ship)
            Run(StabAt(new(Math.Clamp(ship.Transform.Position.X, -Edge, Edge), Math.Max(ship.Transform.Position.Y, Lowest) + Needle)));
    }

    /// <summary>
    /// Whatever step a stab had reached, the next one starts from rest. The tween is stopped before
    /// the sting is put home, or it could carry it off again.
    /// </summary>
    protected override void OnDisabled()
    {
        (isOut, stuckAt) = (false, null);
        Mark(false);
        point.SetActive(false);
        Tweens.Stop(sting);
        sting.LocalPosition = home;
        sting.Host.Tag = "Ebull";
        module.dmgRecvMult = 1;
    }

    /// <summary>
    /// The pin comes before Arch, so that the last link meets the sting where it is drawn in this
    /// frame.
    /// </summary>
    protected override void OnLateFrame()
    {
        if (module.isDead)
            return;
        if (stuckAt is { } place)
            sting.Position = place;
        Arch();
    }

    /// <summary>It rises at one side, and comes down from above.</summary>
    void Arch()
    {
        // Control points of a cubic curve from the root to the sting. Links and sting are placed
        // in local coordinates, so the tail has to share the body's space.
        Vector2 end = sting.LocalPosition, first = root + new Vector2(2.5f, 0.6f), second = end + new Vector2(1.5f, 1.9f);
        for (var i = 0; i < Links; i++)
        {
            // Runs from 0.02 for the first link to 0.97 for the last, so neither sits right on an
            // end. The rotation follows the curve's derivative, without its factor 3, which
            // wouldn't change the direction.
            float at = (i + 0.4f) / Links, rest = 1 - at;
            links[i].LocalPosition = rest * rest * rest * root + 3 * rest * rest * at * first + 3 * rest * at * at * second + at * at * at * end;
            links[i].LocalRotation = QorUtil.GetZangleFromTwoPosition(default,
                rest * rest * (first - root) + 2 * rest * at * (second - first) + at * at * (end - second));
        }
    }

    void Mark(bool isShown)
    {
        column.SetActive(isShown);
        spot.SetActive(isShown);
    }

    /// <summary>
    /// Counted from the start: it falls at 1.3 seconds, sticks at 1.55, the column goes out at
    /// 1.95, it pulls free at 3.55 and is home at 4.35.
    /// </summary>
    IEnumerator<Wait> StabAt(Vector2 place)
    {
        isOut = true;
        column.Transform.Position = new(place.X, 0);
        spot.Transform.Position = place - new Vector2(0, Needle);
        Mark(true);
        // It is up after 0.91 seconds and hangs still for the remaining 0.39, the last chance to
        // leave the column.
        sting.MoveTo(new(place.X, Above), Sign * 0.7f).With(Ease.InOutQuad);
        SoundManager.instance.PlaySoundFx("Lock On", 0.6f);
        yield return Sign;
        point.SetActive(true);
        sting.MoveTo(place, Fall).With(Ease.InQuad);
        yield return Fall;
        point.SetActive(false);
        spot.SetActive(false);
        // Set only when the fall is over, since the pin would override the tween in every frame.
        stuckAt = place;
        sting.Host.Tag = "";
        module.dmgRecvMult = Weakness;
        module.parentBossController.animEvent.OnMiniShakeScreen(0.3f);
        SoundManager.instance.PlaySoundFx("Hit Metal");
        yield return Shock;
        Mark(false);
        yield return Stuck - Shock;
        // Let go before the way home starts, for the same reason; the damage factor and the tag go
        // back to normal together with it.
        stuckAt = null;
        module.dmgRecvMult = 1;
        sting.Host.Tag = "Ebull";
        sting.LocalMoveTo(home, Return).With(Ease.InOutQuad);
        yield return Return;
        isOut = false;
    }
}
