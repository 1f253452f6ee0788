/*
 * Runs a cycle on two countdowns: QueueEvolve starts a charge, StepEvolve counts it down and calls
 * ActivateEvolve, and once the form's time has run out it calls DeactivateEvolve and QueueEvolve
 * again. The form's countdown starts in Evolve_OnFinishAnim_Intro, which the skin reports, or
 * which ActivateEvolve calls itself where there is no skin. Between charge and form neither
 * countdown is above 0, so StepEvolve just waits. EndCutChange finishes a change whose clip was
 * replaced by another.
 */
namespace Torvane;

/// <summary>
/// The evolved form: the ship charges for it, flies in it for a while, and charges again. Its time runs from when the change has been seen.
/// </summary>
public partial class Player
{
    const float ShieldOverlap = 0.5f, LeastCharge = 0.0001f, LastSecond = 1;

    // By ship
    public Vector2[] evolveActivateInterval = Of(new Vector2(16, 23));  // from the shortest charge to the longest
    public float[][] evolveActiveDur = ActiveTimes();                   // by evolve level, from 1
    public Particles[] evolveEffects = Of<Particles>(null);

    public Vector2 curEvolveIntervalRange;
    public float cardEvolveTime;                // what the talent takes off
    public float evolveIntervalMult = 1, evolveActiveDurMult = 1;

    // Seconds; -1 is not running
    public float evolve_currentActiveTime = -1, evolve_totalActiveTime = -1, evolve_currentQueueTime = -1, evolve_totalQueueTime = -1;

    public float evolveCdModDur;
    public int evolveCdModTimes;                // charges that it still changes; below 0 all
    public int lastEvolveShipType = -1;
    public bool isEvolveWaitingS15;
    public Routine corDelayEvolve;

    public WKProgressBar evolveActivateProg;
    public SpriteRenderer evolve_prog_bg, evolve_prog_fill;
    public Color[] evolve_prog_colors = [];     // ground and fill of a charge, then those of the form
    public Sound acEvolveActivate = "Evolve", acEvolveDeactivate = "Evolve End";
    public List<SceneObject> evolveOutDisableObjs = [];

    /// <summary>
    /// Tells EndCutChange which of the two ends to make up for: set by ActivateEvolve, cleared when
    /// the intro ends or a new charge is queued.
    /// </summary>
    bool isChanging;                            // into the form; its time has not begun

    Particles EvolveEffect => evolveEffects[Ship];

    /// <summary>
    /// Level 0 counts as level 1, because a forced change can happen on a ship without an evolve
    /// level.
    /// </summary>
    float EvolveLasts => evolveActiveDurMult * evolveActiveDur[Ship][Math.Max(1, evolveLevel) - 1];

    /// <summary>A new charge begins.</summary>
    public void QueueEvolve(bool deactiveEvolving)
    {
        if (Battle.Mode.HasRunArms)
            return;
        isChanging = false;
        evolve_currentActiveTime = -1;
        ShowEvolveBar(evolveLevel > 0);
        // At level 0 no charge starts and the bar stays hidden, which is how a forced form ends
        // for good.
        if (evolveLevel > 0)
        {
            playerCtrl.isPlayingTransAnim = false;
            cardEvolveTime = Battle.talentEvolveValue;
            // The talent shortens both ends of the range: 16 to 23 with 2 taken off becomes 14 to
            // 21, before the multiplier.
            curEvolveIntervalRange = evolveActivateInterval[Ship] - new Vector2(cardEvolveTime);
            evolve_totalQueueTime = curEvolveIntervalRange.GetRandomWithin() * evolveIntervalMult;
            if (IsTryNowBattle)
                evolve_totalQueueTime *= UpdateProfileBehaviour.config.tryEvMu;
            // The charge must be set before the mod is applied, since ApplyEvolveCooldownMod
            // ignores a charge that is not running.
            evolve_currentQueueTime = evolve_totalQueueTime;
            ApplyEvolveCooldownMod();
            ColorEvolveBar(0);
        }
        WKShipSkin.instance?.RefreshEvolveGlow();
    }

    /// <summary>The next charges take longer or shorter.</summary>
    /// <param name="mod">Seconds.</param>
    /// <param name="times">How many; below 0 all.</param>
    public void SetEvolveCooldownMod(float mod, int times)
    {
        (evolveCdModDur, evolveCdModTimes) = (mod, times);
        // A longer charge applies at once, a shorter one only if more than half of it can be used.
        // With -10 and 6 seconds left it applies now; with 4 left it is kept for the next charge.
        if (mod > 0 || evolve_currentQueueTime > Math.Abs(mod) / 2)
            ApplyEvolveCooldownMod();
    }

    public void ApplyEvolveCooldownMod()
    {
        // Without a running charge nothing is counted, so a limited mod is not used up in vain.
        if (evolveCdModTimes == 0 || evolve_currentQueueTime <= 0)
            return;
        // The result stays above 0 because StepEvolve activates the form only when it sees a
        // charge run out; at exactly 0 it would pass the charge by. With 8 of 20 left, -10 gives
        // 0.0001 and the next step activates, while +15 stops at 20.
        evolve_currentQueueTime = Math.Clamp(evolve_currentQueueTime + evolveCdModDur, LeastCharge, Math.Max(LeastCharge, evolve_totalQueueTime));
        if (evolveCdModTimes > 0)
            evolveCdModTimes--;
    }

    /// <param name="forced">Also a ship that cannot do so by itself.</param>
    public void ActivateEvolve(bool forced)
    {
        // The routine takes the request over, forced flag included. A charge that has run out is
        // no longer above 0, so StepEvolve does not ask again meanwhile.
        if (Spaceship15.instance is { isEvolveReady: false })
        {
            isEvolveWaitingS15 = true;
            Run(CorWaitActivateEvolve(forced));
            return;
        }
        // Force overrides a missing evolve level, but not the state of the game.
        if (evolveLevel == 0 && !forced || GameManager.state != GameManager.State.Playing)
            return;
        lastEvolveShipType = Ship;
        isChanging = true;
        // Set before EvolveParts, which derives the length of shields from it.
        evolve_totalActiveTime = EvolveLasts;
        evolve_totalQueueTime = evolve_currentQueueTime = -1;
        ColorEvolveBar(2);
        EvolveEffect?.Play();
        EvolveParts();
        playerCtrl.ActivateEvolve();
        SoundManager.Instance.PlaySoundFx(acEvolveActivate);
        SoundManager.Instance.ingameSfxIntensity = SoundManager.isiMax;
        if (ship9LaserContainer != null && ship9EvolveContainer != null)
            ship9LaserContainer.Position = ship9EvolveContainer.Position;
        Battle.ExpertItem_OnConditionTriggered(ExpertItem_ConditionId.OnEvolve);
        // Without a skin no clip will report its end, so the form's time starts right here.
        if (WKShipSkin.instance == null)
            Evolve_OnFinishAnim_Intro();
    }

    /// <summary>
    /// Ends the form but starts no charge: the caller has to call QueueEvolve afterwards, as
    /// StepEvolve does.
    /// </summary>
    public void DeactivateEvolve()
    {
        evolve_currentActiveTime = -1;
        // Only a skin has a closing clip to wait for.
        playerCtrl.isPlayingTransAnim = WKShipSkin.instance != null;
        WKShipSkin.instance?.anim?.Play("Evolve_Out", 0);
        EvolveEffect?.Stop();
        SoundManager.Instance.PlaySoundFx(acEvolveDeactivate);
        if (Ship == FirstMerged)
            Evolve11DespawnDrone(false);
        else if (Ship == Ship3)
            Evolve3DespawnDrone(false);
        playerCtrl.DeactivateEvolve();
        if (ship9LaserContainer != null)
            ship9LaserContainer.LocalPosition = default;
    }

    // What the skin tells while it changes

    public void Evolve_OnFinishAnim_Intro()
    {
        isChanging = false;
        playerCtrl.isPlayingTransAnim = false;
        // Worked out again, so a level or multiplier that changed during the clip counts.
        evolve_currentActiveTime = evolve_totalActiveTime = EvolveLasts;
        WKDebug.Log(DevId.Quessa, "Set evolve_currentActiveTime:" + evolve_currentActiveTime);
        if (Ship == 0)
            UseEmpBlast(evolve_totalActiveTime);
    }

    public void Evolve_OnStartAnim_Outro() => playerCtrl.isPlayingTransAnim = true;

    public void Evolve_OnFinishAnim_Outro() => playerCtrl.isPlayingTransAnim = false;

    public void SetEvolveActivateProg(float v)
    {
        if (evolveActivateProg != null)
            evolveActivateProg.progress = v;
        Spaceship15.instance?.OnSetEvolveActivateProg(v);
    }

    public void DisableEvolveObjects()
    {
        foreach (var thing in evolveOutDisableObjs)
            thing?.SetActive(false);
    }

    void StepEvolve()
    {
        // Comes first, so that an intro cut short starts the form's time within this same step.
        EndCutChange();
        // The active time is asked for too, so that a forced form at level 0 still runs down.
        var isRunning = !playerCtrl.isPlayingOutro && (evolveLevel > 0 || evolve_currentActiveTime > 0)
            && WKPongGame.instance is not { isGameStarted: true, Host.Active: true } && !Battle.Mode.HasRunArms;
        ShowEvolveBar(isRunning);
        // Frozen, the ship keeps its bar, but both countdowns stand still.
        if (!isRunning || playerCtrl.isFrozen || tempState == TemperatureState.frozen)
            return;
        if (evolve_currentQueueTime > 0)
        {
            evolve_currentQueueTime -= Time.Delta * (UIGameplay.instance?.perReduceEvolveGolden ?? 1);
            // The bar fills during a charge and empties during the form: 5 of 20 seconds left
            // gives 0.75 here, 1.5 of 6 left gives 0.25 below.
            SetEvolveActivateProg((evolve_totalQueueTime - evolve_currentQueueTime) / evolve_totalQueueTime);
            if (evolve_currentQueueTime <= 0)
                ActivateEvolve(false);
        }
        else if (evolve_currentActiveTime > 0)
        {
            evolve_currentActiveTime -= Time.Delta;
            SetEvolveActivateProg(evolve_currentActiveTime / evolve_totalActiveTime);
            if (evolve_currentActiveTime > 0)
            {
                // True only in the step that crosses one second, such as from 1.01 to 0.99, so the
                // clip is started once.
                if (evolve_currentActiveTime <= LastSecond && evolve_currentActiveTime + Time.Delta > LastSecond)
                    WKShipSkin.instance?.anim?.Play("Evolve_Last", 0);
                return;
            }
            DeactivateEvolve();
            QueueEvolve(false);
            // Fires after QueueEvolve, so whatever reacts to it finds the new charge already
            // running.
            Battle.ExpertItem_OnConditionTriggered(ExpertItem_ConditionId.OnEvolveEnd);
        }
    }

    /// <summary>A change ends with its clip. Where another clip has cut that short, the ship would stay harmless for ever.</summary>
    void EndCutChange()
    {
        // Goes on only if a skin with an animation shows some clip other than these two; without a
        // skin there is nothing to have been cut.
        if (!playerCtrl.isPlayingTransAnim || WKShipSkin.instance is not { anim.State: not ("Evolve" or "Evolve_Out") })
            return;
        if (isChanging)
            Evolve_OnFinishAnim_Intro();
        else
            Evolve_OnFinishAnim_Outro();
    }

    /// <summary>What single ships gain besides stronger shots.</summary>
    void EvolveParts()
    {
        switch (Ship)
        {
            case 1 when IsEquippedCostume(2, ShipCostume.SUMMER25, true):
                ActivateShieldBubble(true, evolve_totalActiveTime);
                break;
            case Ship3:
                Evolve3SpawnDrone();
                break;
            case Ship8:
                checkActive = false;
                // Asks for half a second more than the form lasts: 6.5 for a form of 6.
                ActiveShield(evolve_totalActiveTime + ShieldOverlap, false);
                break;
            case Ship9:
                temperature = TEMPERATURE_DEFAULT;
                break;
            case Ship10 when evolveLevel == 1:
                ship10Controller?.ActivateSkill();
                break;
            case FirstMerged:
                playerCtrl.fxShield11?.SetActive(true);
                if (evolveLevel > 1)
                    Evolve11SpawnDrone();
                break;
            case Ship12:
                checkActive = false;
                isEvole12 = true;
                ActiveShield12(evolve_totalActiveTime + ShieldOverlap, false);
                break;
        }
    }

    void ShowEvolveBar(bool shown)
    {
        // StepEvolve calls this again and again, so the bars are laid out anew only when the
        // visibility really changes.
        if (evolveActivateProg == null || evolveActivateProg.Host.ActiveSelf == shown)
            return;
        evolveActivateProg.Host.SetActive(shown);
        RepositionProgBars();
    }

    void ColorEvolveBar(int first)
    {
        // Takes two neighbouring colours, 0 and 1 or 2 and 3; an array too short for the pair
        // leaves the bar as it is.
        if (evolve_prog_colors.Length > first + 1 && evolve_prog_bg != null && evolve_prog_fill != null)
            (evolve_prog_bg.Color, evolve_prog_fill.Color) = (evolve_prog_colors[first], evolve_prog_colors[first + 1]);
    }

    static float[][] ActiveTimes()
    {
        // Repeat hands out one array, so the ships not replaced below share it. To change one
        // ship, give it an array of its own; writing to an element would change them together.
        var times = Of(new[] { 6f, 6, 6 });
        times[Ship14] = [4, 4, 4];
        times[Ship15] = [1.5f, 1.5f, 1.5f];
        return times;
    }

    /// <summary>
    /// One entry for each ship, so that Ship can be used as the index.
    /// </summary>
    static T[] Of<T>(T value) => [.. Enumerable.Repeat(value, GameManager.ShipCount)];
}
