namespace Torvane;

/// <summary>
/// Which shot comes next. Shot 0 of a phase is its main one; the others lie in a bag, from which each is drawn once before the bag is
/// filled again. When a change is due, the boss's <see cref="WKAnimEvent"/> decides.
/// </summary>
public partial class WKBossController
{
    public int[] phaseShots = [1, 1, 1, 1, 1, 1]; // how many shots each phase has; its length is the number of phases

    // Tables by phase and shot, in fillings of the bag.
    public WKArrayInt[] phaseShotDelay = [];      // passed before its first one
    public WKArrayInt[] phaseShotLimit = [];      // that still hold it; 0 is no limit
    public WKArrayInt[] phaseShotGap = [];        // passed after each that held it
    public int[] phaseForcedFirstShot = [-1, -1, -1, -1, -1, -1];

    public bool useRandomShot = true;             // false: one after the other
    public float switchShotChance = 0.25f;
    public bool manualMainShot;                   // its main shot is started anew each time
    public Action onFilterPhaseShots;             // takes out of extFilteredPhaseShots what may not come now
    public bool permaFilterPhaseShots = true;     // and with that out of the bag
    public WKSimpleSpawner mainSpawner;
    public List<WKListInt> tmpDisabledShots = [];
    public float enableShotDelay = 5;
    public bool childDesCancelDynShots = true;
    public AudioSource asShotSwitch, asShotSwitchBack;

    public List<int>[] listPhaseShots = [];
    public Dictionary<int, List<WKBaseModule>>[] listPhaseShotModules = []; // who carries each shot
    public List<List<WKBaseModule>> phaseMainShots = [];
    public List<int> extFilteredPhaseShots = [];
    public string currentShotTypeName = "";
    public string lastShotTypeName = "";
    public int currentShotTypeIndex;
    public int mainShotCount;                     // since the last change

    WKArrayInt[] curPhaseShotGap = [];
    List<int> phaseShotRandom = [];
    readonly List<int> expiredPhaseShots = [];
    bool initedTDS;

    public void InitTmpDisabledShots()
    {
        if (initedTDS)
            return;
        initedTDS = true;
        WKDebug.Log(DevId.Sibrel, "InitTmpDisabledShots");
        for (var phase = 0; phase < phaseShots.Length; phase++)
            if (phase >= tmpDisabledShots.Count)
                tmpDisabledShots.Add(new());
            else
                tmpDisabledShots[phase] ??= new();
    }

    /// <summary>Fills the bag for the present phase.</summary>
    public void InitPhaseShotRandom()
    {
        expiredPhaseShots.Clear();
        phaseShotRandom = [];
        if (currentPhase >= listPhaseShots.Length)
            return;
        var shots = listPhaseShots[currentPhase];
        foreach (var shot in shots)
            if (shot != 0 && MayCome(shot))
                phaseShotRandom.Add(shot);
        shots.RemoveAll(expiredPhaseShots.Contains);
        FilterTmpDisabledShots();
    }

    public void FilterTmpDisabledShots()
    {
        if (currentPhase < tmpDisabledShots.Count)
            phaseShotRandom.RemoveAll(tmpDisabledShots[currentPhase].array.Contains);
    }

    /// <summary>Draws from the bag; -1 where nothing can come.</summary>
    public int GetNextShotIndex()
    {
        if (phaseShotRandom.Count == 0)
            InitPhaseShotRandom();
        var forced = currentPhase < phaseForcedFirstShot.Length ? phaseForcedFirstShot[currentPhase] : -1;
        if (mainShotCount == 0 && forced >= 0 && phaseShotRandom.Remove(forced))
            return forced;
        extFilteredPhaseShots = permaFilterPhaseShots ? phaseShotRandom : [.. phaseShotRandom];
        onFilterPhaseShots?.Invoke();
        var count = extFilteredPhaseShots.Count;
        if (count == 0)
            return -1;
        var shot = extFilteredPhaseShots[useRandomShot ? Rand.Range(0, count) : (extFilteredPhaseShots.IndexOf(currentShotTypeIndex) + 1) % count];
        phaseShotRandom.Remove(shot);
        return shot;
    }

    /// <param name="typeIndex">Below zero one is drawn.</param>
    public void SwitchShotType(int typeIndex, string postFix)
    {
        if (!actionsEnabled)
            return;
        if (_pvpSkills.Count > 0 && pvpSkill_countdown < 1)
        {
            QueuePvpSkill();
            return;
        }
        pvpSkill_countdown--;
        if (typeIndex < 0)
            typeIndex = GetNextShotIndex();
        if (typeIndex < 0)
            return;
        currentShotTypeIndex = typeIndex;
        lastShotTypeName = currentShotTypeName;
        currentShotTypeName = ShotName(currentPhase, typeIndex) + postFix;
        PlayState(currentShotTypeName);
        if (typeIndex >= 1 && asShotSwitch != null)
            asShotSwitch.Play();
    }

    /// <summary>Breaks off what it is firing.</summary>
    public void PlayShotOutAnim()
    {
        if (!currentClipName.Contains("_S") || currentClipName.Contains("_S0") || currentShotTypeName == "")
            return;
        PlayState(currentShotTypeName + "_Out");
        if (wkBossMove != null)
            wkBossMove.EndLeap();
    }

    public void StopAllShotCtrls()
    {
        foreach (var control in allShotCtrls)
            control.StopShotRoutine();
    }

    /// <summary>Ends the shots that would end with an animation of their own.</summary>
    public void CancelAllDynamicShots()
    {
        foreach (var shot in allShots)
            if (shot._Shooting && shot.anim != null && !string.IsNullOrEmpty(shot.finishFiringAnim))
                shot.CancelShot();
    }

    internal static string ShotName(int phase, int shot) => $"P{phase}_S{shot}";

    void InitShotLists() => listPhaseShots = Array.ConvertAll(phaseShots, static count => Enumerable.Range(0, count).ToList());

    /// <summary>Whether this filling holds a shot; asking counts as one.</summary>
    bool MayCome(int shot)
    {
        var skipped = false;
        if (Has(curPhaseShotGap, shot) && Has(phaseShotGap, shot))
        {
            ref var gap = ref curPhaseShotGap[currentPhase].array[shot];
            skipped = gap >= 1;
            gap = skipped ? gap - 1 : phaseShotGap[currentPhase].array[shot];
        }
        if (Has(phaseShotDelay, shot) && phaseShotDelay[currentPhase].array[shot] >= 1)
        {
            phaseShotDelay[currentPhase].array[shot]--;
            return false;
        }
        if (skipped)
            return false;
        if (Has(phaseShotLimit, shot) && phaseShotLimit[currentPhase].array[shot] >= 1 && --phaseShotLimit[currentPhase].array[shot] == 0)
            expiredPhaseShots.Add(shot);
        return !(mainSpawner is { spawnPhaseShot: [var phase, var spawning] } && phase == currentPhase && spawning == shot
            && mainSpawner.GetAliveShipCount() > 0);
    }

    bool Has(WKArrayInt[] table, int shot) => currentPhase < table.Length && table[currentPhase] is { } row && shot < row.array.Length;

    /// <summary>What a dead part carried goes with it, unless another part carries it too.</summary>
    void LoseShotsOf(WKBaseModule child)
    {
        foreach (var shot in child.disableShotsOnDes)
        {
            var carriers = Carriers(child.myPhase, shot);
            carriers.Remove(child);
            if (carriers.Count > 0 || !listPhaseShots[child.myPhase].Remove(shot))
                continue;
            SetParameter(ShotName(child.myPhase, shot), false);
            var ending = currentShotTypeName + "_Out";
            if (child.autoDesAnim && shot == currentShotTypeIndex && currentClipName != ending)
                PlayState(ending);
            InitPhaseShotRandom();
        }
    }

    IEnumerator<Wait> DelayEnableShot(int shotIndex, int phaseIndex)
    {
        yield return enableShotDelay;
        if (currentPhase == phaseIndex)
            tmpDisabledShots[phaseIndex].array.Remove(shotIndex);
    }
}
