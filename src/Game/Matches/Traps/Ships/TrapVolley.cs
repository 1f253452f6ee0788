namespace Torvane;

/// <summary>Shots from the edges of the field, one after another. Where each will come from a muzzle glows first, and a thin line shows the way.</summary>
public abstract class TrapVolley : Component, IRivalTrap
{
    const int Jitter = 10;

    /// <summary>Around the upper half of the field, each turned as its shots fly. No two volleys in a row come from the same one.</summary>
    static readonly (Vector2 At, float Way)[] anchors =
    [
        (new(-2.6f, 5.8f), 188), (new(0, 6), 180), (new(2.6f, 5.8f), 172), (new(-3.4f, 3.6f), 215), (new(3.4f, 3.6f), 145),
    ];

    // By strength.
    public int[] numShots = [], numShotsChampions = [];
    public float[] timeGapRange = [1, 1.4f], timeGapRangeChampions;

    readonly List<int> availAnchors = [];
    readonly List<TrapMuzzle> muzzles = [];
    int nShots, curAnchor = -1;

    public void Activate(int level) => Run(Fire(level));

    /// <summary>Whoever has sent it fights no more.</summary>
    public void Stop()
    {
        HaltAll();
        foreach (var muzzle in muzzles)
            muzzle.Host.SetActive(false);
    }

    protected virtual int StrengthOf(int level) => TrapStrength.Evolved(level);

    protected virtual float GapOf(int strength) => 1;

    protected abstract QorBaseShot MakeShot();

    /// <summary>Changes the bullets of an evolved sender.</summary>
    protected virtual void Arm(QorBullet bullet, int level) { }

    IEnumerator<Wait> Fire(int level)
    {
        var strength = StrengthOf(level);
        nShots = TrapStrength.Of(numShots, numShotsChampions)[strength];
        for (var i = 0; i < nShots; i++) // a later call may have shortened it
        {
            var (at, way) = anchors[NextAnchor()];
            Free().Fire(at, way + Rand.Range(-Jitter, Jitter), bullet => Arm(bullet, level));
            yield return TrapStrength.Of(timeGapRange, timeGapRangeChampions ?? timeGapRange).GetRandomWithin() * GapOf(strength);
        }
    }

    int NextAnchor()
    {
        if (availAnchors.Count == 0)
        {
            availAnchors.AddRange(Enumerable.Range(0, anchors.Length));
            availAnchors.Remove(curAnchor);
        }
        curAnchor = availAnchors[Rand.Range(0, availAnchors.Count)];
        availAnchors.Remove(curAnchor);
        return curAnchor;
    }

    TrapMuzzle Free()
    {
        var muzzle = muzzles.Find(static one => !one.Host.ActiveSelf);
        if (muzzle == null)
        {
            muzzles.Add(muzzle = TrapMuzzle.Build(MakeShot()));
            Host.Add(muzzle.Host);
        }
        return muzzle;
    }
}

/// <summary>A gun that comes to fire once.</summary>
public sealed class TrapMuzzle : Component
{
    const float Warning = 0.9f, Longest = 2, Way = 13;

    public QorBaseShot shot;
    public SceneObject sign, flash;

    public static TrapMuzzle Build(QorBaseShot shot)
    {
        var muzzle = new TrapMuzzle
        {
            shot = shot, sign = Warnings.Line(Way, Color.Hex("#FF3DC8"), from: -0.5f, width: 0.5f),
            flash = new("Flash", active: false) { new SpriteRenderer("engine/flare") { Size = new(1.8f), Order = 33, Look = new() { Additive = 1 } } },
        };
        _ = new SceneObject("Muzzle", active: false)
        {
            muzzle, shot, muzzle.sign, muzzle.flash,
            new SceneObject("Body", turn: 180) { new SpriteRenderer("rivals/traps/muzzle") { Size = new(1.1f, 1), Order = 31 } },
            new Animator { new Clip("Come", Warning).Scale("Body", (0, 0), (0.2f, 1.15f), (0.3f, 1), (Warning - 0.2f, 1), (Warning, 1.3f)) },
        };
        return muzzle;
    }

    /// <param name="way">0 is up.</param>
    public void Fire(Vector2 at, float way, Action<QorBullet> arm = null)
    {
        Transform.Position = at;
        Transform.Rotation = way;
        shot.onGetBullet = arm;
        Host.SetActive(true);
        Run(Fire());
    }

    IEnumerator<Wait> Fire()
    {
        sign.SetActive(true);
        yield return Warning;
        sign.SetActive(false);
        flash.SetActive(true);
        shot.Shot();
        yield return 0.15f;
        flash.SetActive(false);
        for (var end = Time.Now + Longest; shot._Shooting && Time.Now < end;)
            yield return Wait.Frame;
        Host.SetActive(false);
    }
}
