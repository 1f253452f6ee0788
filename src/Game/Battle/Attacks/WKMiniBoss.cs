namespace Torvane;

/// <summary>Gives a mini boss its attacks: every few seconds, while it is seen and the ship is in front of it, it plays one of its skills by chance.</summary>
public class WKMiniBoss : Component
{
    const string Idle = "P0_S0", Skill = "P0_S";
    const float Top = 5.8f;

    public Animator anim;
    public int skills;                     // its clips are called P0_S1, P0_S2, …
    public QorBaseShot[] shots = [];
    public QorShotCtrl[] ctrls = [];
    public float viewAngle = 45;           // to each side of its up
    public float actionGap = 5;
    public float curActionGap;

    readonly Dictionary<string, SceneObject> objectCache = [];

    /// <summary>The state that its animator plays; nothing while that is hidden.</summary>
    public string currentClipName => anim != null ? anim.State : "";

    public bool IsTargetInRange() =>
        PlayerController.Instance != null && WKUtils.Angle2D(Transform.Up, PlayerController.Instance.Transform.Position - Transform.Position) <= viewAngle;

    public void UseSkill(int id)
    {
        curActionGap = actionGap;
        anim.Play(Skill + id, 0);
    }

    /// <summary>Fires the shot of that name, or else starts the controller.</summary>
    public void OnFire(string id)
    {
        if (Array.Find(shots, shot => shot.Host.Name == id) is { } shot)
            shot.Shot();
        else
            Control(id)?.StartShotRoutine();
    }

    public void OnStopFire(string id) => Control(id)?.StopShotRoutine();

    public void OnEnableObject(string objPath) => GetObject(objPath)?.SetActive(true);

    public void OnDisableObject(string objPath) => GetObject(objPath)?.SetActive(false);

    public SceneObject GetObject(string path)
    {
        if (objectCache.TryGetValue(path, out var known))
            return known;
        var found = Transform.Find(path)?.Host;
        if (found != null)
            objectCache.Add(path, found);
        return found;
    }

    protected override void OnWake()
    {
        if (anim == null)
            anim = InChildren<Animator>();
    }

    protected override void OnEnabled() => curActionGap = actionGap;

    protected override void OnFrame()
    {
        if (curActionGap > 0)
            curActionGap -= Time.Delta;
        if (skills > 0 && curActionGap <= 0 && currentClipName == Idle && Transform.Position.Y < Top && IsTargetInRange())
            UseSkill(Rand.Range(1, skills + 1));
    }

    QorShotCtrl Control(string id) => Array.Find(ctrls, control => control.Host.Name == id);
}
