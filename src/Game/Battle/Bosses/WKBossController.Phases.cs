namespace Torvane;

/// <summary>The phases: which parts belong to each, what ends one and begins the next, and the flight in place of one.</summary>
public partial class WKBossController
{
    const int MaxPhases = 6;

    // The parts of each phase, and what is there in that phase only.
    public WKBaseModule[] phase0Objs = [], phase1Objs = [], phase2Objs = [], phase3Objs = [], phase4Objs = [], phase5Objs = [];
    public SceneObject[] phase0OnlyObjs = [], phase1OnlyObjs = [], phase2OnlyObjs = [], phase3OnlyObjs = [], phase4OnlyObjs = [], phase5OnlyObjs = [];

    public float[] phaseDuration = [];     // seconds after which a phase ends by itself
    public bool hideExpOnTimedPhaseChange;
    public SceneObject changePhaseBlocker; // shown at every change
    public Label txtPhaseTimer;
    public bool disablePrevPhasesFlashes = true;
    public bool ignoreInactiveKillPhase = true;

    // It may flee instead of entering the next phase.
    public bool flyAwayEnabled = true;
    public bool[] flyAwayPhases = [];
    public int flyAwayPhase;
    public WKBossFlyAway objFlyAway;
    public float timeToPosFlyAway = -1;    // below zero it leaves its place at once, else a second later
    public SceneObject objDialog;
    public bool fliedAway;

    public int currentPhase;
    public float curPhaseDur = -1;         // seconds left; -1 is no limit
    public List<WKBaseModule[]> phaseObjects = [];
    public List<SceneObject[]> phaseOnlyObjects = [];
    public Dictionary<string, WKBaseModule> allModules = [];

    bool isChangingPhase;
    int phaseSecondsShown = -1;

    public bool isAllPhaseChildrenDead => Array.TrueForAll(CurrentModules, static module => module.isDead);

    /// <summary>Whether there is anything left to fight after this phase.</summary>
    public bool HasNextPhase => currentPhase + 1 < phaseShots.Length && Modules(currentPhase + 1).Length > 0;

    WKBaseModule[] CurrentModules => Modules(currentPhase);

    public void ChangePhase(int toPhase)
    {
        // The last death of the old phase asks for the next one, too.
        if (isChangingPhase || Modules(toPhase).Length == 0 || toPhase > 0 && FlyAway(false))
            return;
        isChangingPhase = true;
        KillCurrentPhase(false);
        isChangingPhase = false;
        if (changePhaseBlocker != null)
            changePhaseBlocker.SetActive(true);
        mainShotCount = 0;
        SetParameter("phase", toPhase);
        ReleaseAllAnimOverrides();
        currentPhase = toPhase;
        foreach (var module in CurrentModules)
            module.Host.SetActive(true);
        RefreshPhaseOnlyObjects();
        RefreshDeadFlashes();
        InitPhaseShotRandom();
        curPhaseDur = -1;
        RefreshPhaseDuration();
        StartPhaseAnger();
        // Its parts may have died before their time, and no further death would end it.
        if (isAllPhaseChildrenDead)
            LeavePhase();
    }

    /// <param name="to1HP">Leaves each part with the last bit of its health.</param>
    public void KillCurrentPhase(bool to1HP)
    {
        foreach (var module in CurrentModules)
            if (module.Host.Active || !ignoreInactiveKillPhase)
                module.Kill(to1HP);
    }

    /// <summary>Flees, if this is the phase for it. Answers whether it does.</summary>
    public bool FlyAway(bool forced)
    {
        if (fliedAway)
            return false;
        if (!forced && !(flyAwayEnabled && objFlyAway != null && flyAwayPhases.ElementAtOrDefault(currentPhase) && currentPhase == flyAwayPhase))
            return false;
        SetParameter("flyAwayEnabled", true);
        EndTricks();
        PlayState(forced ? "FlyAway" : $"P{currentPhase}_FlyAway");
        if (timeToPosFlyAway < 0)
            Detach();
        else
            TimerManager.inst.WaitForTime(1, () =>
            {
                if (this != null)
                    Detach();
            });
        return true;
    }

    public void ReleaseAllAnimOverrides()
    {
        foreach (var phase in phaseObjects)
            foreach (var module in phase)
                module.ReleaseAnimOverride();
    }

    public void RefreshPhaseOnlyObjects()
    {
        for (var phase = 0; phase < currentPhase; phase++)
            foreach (var thing in phaseOnlyObjects[phase])
                thing.SetActive(false);
    }

    public void RefreshDeadFlashes()
    {
        if (!disablePrevPhasesFlashes)
            return;
        for (var phase = 0; phase < currentPhase; phase++)
            foreach (var module in phaseObjects[phase])
            {
                if (module.hitBox != null)
                    module.hitBox.On = false;
                if (module.healthBar != null)
                    module.healthBar.Host.SetActive(false);
            }
    }

    public void RefreshPhaseDuration()
    {
        if (phaseDuration.ElementAtOrDefault(currentPhase) is > 0 and var duration)
            curPhaseDur = duration;
    }

    WKBaseModule[] Modules(int phase) => phase < phaseObjects.Count ? phaseObjects[phase] : [];

    void InitPhaseObjects()
    {
        phaseObjects = [phase0Objs, phase1Objs, phase2Objs, phase3Objs, phase4Objs, phase5Objs];
        phaseOnlyObjects = [phase0OnlyObjs, phase1OnlyObjs, phase2OnlyObjs, phase3OnlyObjs, phase4OnlyObjs, phase5OnlyObjs];
        allModules = [];
        var count = 0;
        for (var phase = 0; phase < MaxPhases; phase++)
            foreach (var module in phaseObjects[phase])
            {
                if (string.IsNullOrEmpty(module.moduleId))
                    module.moduleId = count.ToString();
                module.myPhase = phase;
                allModules[module.moduleId] = module;
                count++;
            }
        if (!BattleMode.Current.May(EnemyTrick.Defend))
            canHeal = canBlockDmg = false;
        SetModuleProps();
    }

    /// <summary>Makes the parts of all phases its own. Answers the health of them together.</summary>
    float JoinModules()
    {
        var total = 0f;
        jumpers = [];
        phaseMainShots = [.. phaseObjects.Select(static _ => new List<WKBaseModule>())];
        listPhaseShotModules = [.. listPhaseShots.Select(static _ => new Dictionary<int, List<WKBaseModule>>())];
        for (var phase = 0; phase < phaseObjects.Count; phase++)
            foreach (var module in phaseObjects[phase])
            {
                module.parentBossController = this;
                module.InitModule();
                module.prefabBurning ??= prefabBurning;
                if (module.isJumper)
                    jumpers.Add(module);
                if (module.isShieldGen)
                    shieldGens.AddDistinct(module);
                if (module.phaseMainShot >= 0)
                    phaseMainShots[module.phaseMainShot].Add(module);
                foreach (var shot in module.disableShotsOnDes)
                    Carriers(phase, shot).Add(module);
                total += module.hp;
            }
        return total;
    }

    List<WKBaseModule> Carriers(int phase, int shot)
    {
        if (phase >= listPhaseShotModules.Length)
            return [];
        if (!listPhaseShotModules[phase].TryGetValue(shot, out var carriers))
            listPhaseShotModules[phase].Add(shot, carriers = []);
        return carriers;
    }

    void CountPhaseDown()
    {
        if (curPhaseDur > 0)
            curPhaseDur -= Time.Delta;
        else if (curPhaseDur > -1)
        {
            curPhaseDur = -1;
            if (hideExpOnTimedPhaseChange)
                foreach (var module in CurrentModules)
                    module.burnOnDes = false;
            ChangePhase(currentPhase + 1);
        }
        var left = (int)Math.Max(curPhaseDur, 0);
        if (txtPhaseTimer == null || left == phaseSecondsShown)
            return;
        phaseSecondsShown = left;
        txtPhaseTimer.Text = left.ToStringMMSS();
    }

    /// <summary>Leaves its place in the scene with all that is seen of it, and cannot be hurt any more.</summary>
    void Detach()
    {
        var body = anim.Transform;
        var enemies = Host.AllInChildren<Enemy>(inactive: true);
        var holder = new SceneObject("FlyAway").Place(body.Parent);
        holder.Transform.SetParent(null);
        body.SetParent(holder.Transform);
        if (objDialog != null)
        {
            objDialog.Transform.SetParent(null);
            objDialog.SetActive(true);
        }
        foreach (var enemy in enemies)
        {
            enemy.enableDamage = false;
            enemy.On = false;
        }
        fliedAway = true;
    }
}
