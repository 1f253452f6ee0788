namespace Torvane;

/// <summary>Slow motion, and the fuel that it burns.</summary>
public partial class GameManager
{
    /// <summary>The longest slow motion, in seconds.</summary>
    public const float maxSlowMotionDur = 1.25f;

    public bool canUseSlowMotion = true;
    public bool isSlowMotionS15;          // it belongs to ship 15, and burns no fuel
    public float curSlowMotionDur = -1;   // unscaled seconds left; -1 is none
    public List<MoveWave> activeMoveWaves = [];

    bool _isSlowMotion;
    SlowMotionVeil slowMotionVeil;
    float _timeFuel;

    /// <summary>Seconds of slow motion left in the tank.</summary>
    public float timeFuel
    {
        get => _timeFuel;
        set
        {
            _timeFuel = value;
            if (hud != null && hud.progTimeFuel != null && ItemManager.maxTimeFuel > 0)
                hud.progTimeFuel.progress = value / ItemManager.maxTimeFuel;
        }
    }

    public bool isSlowMotion
    {
        get => _isSlowMotion;
        set
        {
            if (_isSlowMotion == value)
                return;
            _isSlowMotion = value;
            if (slowMotionVeil == null)
                slowMotionVeil = Content.Load("Effects/SlowMotionVeil").Make<SlowMotionVeil>();
            slowMotionVeil.Show(value);
        }
    }

    /// <summary>Allows it to start.</summary>
    public void EnableSlowMotion() => canUseSlowMotion = true;

    /// <summary>Forbids its start. One that runs goes on.</summary>
    public void DisableSlowMotion() => canUseSlowMotion = false;

    /// <param name="s15">It is ship 15's, and needs no fuel.</param>
    public void ActivateSlowMotion(bool s15)
    {
        if (!canUseSlowMotion || !s15 && timeFuel <= 0)
            return;
        isSlowMotion = true;
        Time.Scale = ItemManager.rate_Slow_Motion;
        curSlowMotionDur = s15 ? ShipConfig.instance.s15SMoDur : maxSlowMotionDur;
        if (!s15 && hud != null)
            hud.ShowTimeFuel(true);
    }

    public void ActivateS15SlowMotion()
    {
        if (!canUseSlowMotion)
            return;
        isSlowMotionS15 = true;
        ActivateSlowMotion(true);
    }

    /// <summary>Nearly stops all that flies, enemies and waves, for some seconds.</summary>
    public void SuperSlowAll(float duration)
    {
        foreach (var enemy in aliveEnemies)
            if (enemy.eFly != null)
                enemy.ApplySlowed(duration, 0.05f);
        foreach (var wave in activeMoveWaves)
            wave.moveSpeedMult = 0.01f;
        Run(LetWavesGo(duration));
    }

    /// <summary>Tells who tries ship 15 out how its black hole works, the first few times.</summary>
    public void CheckS15Tut()
    {
        if (ItemManager.shipTryNow == 15 && WKEncryptedData.GetInt("S15BHCount") < ShipConfig.instance.s15BhTu)
            Run(ShowS15Hint());
    }

    IEnumerator<Wait> LetWavesGo(float duration)
    {
        yield return duration;
        foreach (var wave in activeMoveWaves)
            wave.moveSpeedMult = 1;
    }

    static IEnumerator<Wait> ShowS15Hint()
    {
        yield return 2;
        HUDAssistant.ShowDialog(null, 4);
    }

    void RunSlowMotion()
    {
        if (!_isSlowMotion || Time.Scale <= 0)
            return;
        if (curSlowMotionDur > 0)
        {
            curSlowMotionDur -= Time.UnscaledDelta;
            if (!isSlowMotionS15 && (timeFuel -= Time.UnscaledDelta) <= 0)
            {
                Time.Scale = 1;
                if (hud != null && hud.timeFuelContainer != null)
                    hud.timeFuelContainer.SetActive(false);
            }
        }
        else if (curSlowMotionDur > -1)
            Time.Scale = 1;
        if (Time.Scale <= ItemManager.rate_Slow_Motion)
            return;
        isSlowMotionS15 = false;
        isSlowMotion = false;
        curSlowMotionDur = -1;
        if (hud != null)
            hud.ShowTimeFuel(false);
    }
}
