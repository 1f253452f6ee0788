/*
 * Fires shots for the clips and counts the main shots that end, to decide when the boss switches.
 * OnBegin calls IndexShots, which files shots by object name; OnFire and the group calls look them
 * up there, while OnFirePath goes by path. OnShotTypeEnd raises owner.mainShotCount, and
 * IsTimeForNext weighs it against idleRange.
 */
namespace Torvane;

/// <summary>Calls that fire, and the rule for when a boss goes on to its next shot.</summary>
public partial class WKAnimEvent
{
    const float Kick = 0.2f, KickTime = 0.15f;

    // What clips fire by the names of the objects.
    public QorBaseShot[] baseShots = [];
    public QorShotCtrl[] shotCtrls = [];
    public List<QorBaseShot> shakingShots = [];  // kick the boss
    public List<string> jumpingShotIds;          // fire in a jump, too

    public int[] idleRange = [1, 2];             // main shots after which it may, and must, go on
    public float MaxAnimSpeedIncrease = 2.6f;
    public float animSpeed = 1;

    readonly Dictionary<string, QorBaseShot> dicBaseShots = [];
    readonly Dictionary<string, QorShotCtrl> dicShotCtrls = [];

    public void OnFire(string id)
    {
        // In a jump only the ids in jumpingShotIds pass, and a missing list lets none through.
        if (!IsPlaying || !dicBaseShots.TryGetValue(id, out var shot) || IsJumping && jumpingShotIds?.Contains(id) != true || !shot.Host.Active)
            return;
        shot.Shot();
        if (shakingShots.Contains(shot) && owner != null)
            owner.ShakeOnce(Kick, 0, KickTime);
    }

    public void OnFireGroup(string id)
    {
        if (IsPlaying && !IsJumping && dicShotCtrls.TryGetValue(id, out var control) && control.Host.Active)
            control.StartShotRoutine();
    }

    public void OnStopFireGroup(string id)
    {
        if (dicShotCtrls.TryGetValue(id, out var control))
            control.StopShotRoutine();
    }

    public void OnFirePath(string path) => OnFireShot(GetShot(path));

    public QorBaseShot GetShot(string path) => At<QorBaseShot>(path);

    public void OnFireShot(QorBaseShot shot)
    {
        if (shot != null && IsPlaying && !IsJumping && shot.Host.Active)
            shot.Shot();
    }

    public void OnStopShot(string id)
    {
        if (dicBaseShots.TryGetValue(id, out var shot))
            shot.HaltAll();
    }

    /// <summary>One main shot is over: the boss may go on to another shot.</summary>
    public void OnShotTypeEnd(string id) => OnShotTypeEnd();

    public void OnShotTypeEnd()
    {
        // A clip of an earlier phase may still be ending.
        if (owner is not { actionsEnabled: true } || owner.currentClipName is not [_, >= '0' and <= '9' and var phase, ..] || phase - '0' < owner.currentPhase)
            return;
        // Counted before the jump is checked, so a shot that ends in the air still brings the next
        // switch closer.
        owner.mainShotCount++;
        if (IsJumping)
            return;
        // With fewer than two shots in the phase there is nothing to switch to, and the main shot
        // is at most started again below.
        if (IsPlaying && owner.listPhaseShots.ElementAtOrDefault(owner.currentPhase)?.Count >= 2 && IsTimeForNext())
        {
            owner.mainShotCount = 0;
            owner.SwitchShotType(-1, "");
        }
        else if (owner.manualMainShot)
            owner.SwitchShotType(0, "_Pre");
    }

    public void OnMainShotStart()
    {
        if (owner == null)
            return;
        owner.isUsingBeam = false;
        // With no main shot in this phase none would report its end, so the end is declared at
        // once.
        if (HasNoMainShot)
            OnShotTypeEnd();
    }

    public void OnUseBeam(int isOn) => owner.isUsingBeam = isOn > 0;

    public void OnShotSwitchTo() => owner.asShotSwitch.OrNull()?.Play();

    public void OnShotSwitchBack() => owner.asShotSwitchBack.OrNull()?.Play();

    public void OnUsePvpSkill() => owner.UsePvpSkill();

    public void OnIncreaseAnimSpeed(float rate)
    {
        // The limit is checked before multiplying, so the last step may pass it: at rate 1.5 the
        // speed goes 1, 1.5, 2.25, 3.375, and only then are calls refused.
        if (animSpeed >= MaxAnimSpeedIncrease)
            return;
        animSpeed *= rate;
        owner.SetAnimSpeedMult(owner.animSpeedMult * rate);
    }

    bool HasNoMainShot => owner.phaseMainShots.ElementAtOrDefault(owner.currentPhase) is { Count: 0 };

    /// <summary>
    /// With idleRange 1 and 2, the first main shot leads on by the chance switchShotChance, and the
    /// second does so for certain.
    /// </summary>
    bool IsTimeForNext() =>
        owner.mainShotCount >= idleRange[1] || owner.mainShotCount >= idleRange[0] && owner.switchShotChance > Rand.Value || HasNoMainShot;

    /// <summary>
    /// Must run after OnWake, which may take the arrays over from parentEvent. Of two objects with
    /// the same name the first stays reachable and the other is only logged; shots added to the
    /// arrays later are not found by id.
    /// </summary>
    void IndexShots()
    {
        dicBaseShots.Clear();
        dicShotCtrls.Clear();
        foreach (var shot in baseShots)
            if (shot != null && !dicBaseShots.TryAdd(shot.Host.Name, shot))
                Log.Error("ERROR: Duplicated QorBaseShot name: " + shot.Host.Name);
        foreach (var control in shotCtrls)
            if (control != null && !dicShotCtrls.TryAdd(control.Host.Name, control))
                Log.Error("ERROR: Duplicated QorShotCtrl name: " + control.Host.Name);
    }
}
