namespace Torvane;

/// <summary>
/// Heat and cold. Far from neutral they slow the ship or its weapon, and either end stops it: with the cold it freezes for a while, with the
/// heat it dies. What many hazards bring in one frame counts only up to a limit.
/// </summary>
public partial class Player
{
    public const float TEMPERATURE_DEFAULT = 50, TEMPERATURE_MAX = 100, TEMPERATURE_BURNED = 70, TEMPERATURE_CHILLED = 30, TEMPERATURE_MIN = 0;
    public const float TEMP_MAX_FRAME_DELTA = 5;

    const float SlowDecay = 0.75f;              // of the way back, far from neutral

    public float _temperature = TEMPERATURE_DEFAULT;
    public TemperatureState tempState;
    public bool _eleShieldOn;                   // an elemental shield kept the last change away
    public float tempDecayPerSec = 1.5f, tempDecayMult = 1;
    public float tempCurFrameDelta;
    public float curTempFrozenDur = -1;
    public Particles psTempBurned, psTempChilled, psTempFrozen;
    public SpriteRenderer srFrozenBlock;
    public SceneObject frozenSpr;               // shown while the ship cannot move

    /// <summary>What shots gain that are fired in the heat, behind an elemental shield.</summary>
    public static float TEMP_BURNED_DMGMULT => UpdateProfileBehaviour.config.brndDmgMul;

    public float temperature
    {
        get => _temperature;
        set
        {
            if (Spaceship14.isInfernoEthereal || value > TEMPERATURE_BURNED && Spaceship14.isDragonfireCostume)
                value = TEMPERATURE_BURNED;
            var leavesNeutral = value > TEMPERATURE_DEFAULT && value > _temperature || value < TEMPERATURE_DEFAULT && value < _temperature;
            if (curTempFrozenDur > 0 && value > _temperature || isInvul && leavesNeutral)
                return;
            _eleShieldOn = isElementalShieldOn;
            // Ice thaws behind a shield, too, and embers cool down: it only holds what it brings itself.
            var comesBack = _temperature < TEMPERATURE_CHILLED && value > _temperature || _temperature > TEMPERATURE_BURNED && value < _temperature;
            if (!_eleShieldOn || comesBack)
                _temperature = Math.Clamp(value, Ship == Ship9 && evolve_currentActiveTime > 0 ? TEMPERATURE_DEFAULT : TEMPERATURE_MIN, TEMPERATURE_MAX);
            Battle.hud?.SetTemperature(_temperature, -1);
            if (!isDie)
                FeelTemperature();
        }
    }

    /// <summary>For what acts in each frame.</summary>
    public void AddTempInFrame(float delta)
    {
        var resistance = Battle.mod_ThermalResist.total;
        if (resistance > 0 && (delta > 0 && _temperature > TEMPERATURE_DEFAULT || delta < 0 && _temperature < TEMPERATURE_DEFAULT))
            delta *= 1 - resistance;
        tempCurFrameDelta += delta;
    }

    public void TempSetFrozen()
    {
        if (curTempFrozenDur > 0)
            return;
        curTempFrozenDur = GameplayConfig.Get(GameplayConfigId.TmpFroDur);
        if (tempState != TemperatureState.frozen)
            ShowTemperature(TemperatureState.frozen);
    }

    /// <summary>A frozen ship does not move a part of itself.</summary>
    public void RefreshFrozenStatus()
    {
        if (playerCtrl.currentWKShipSkin != null)
            playerCtrl.currentWKShipSkin.SetSpeed(playerCtrl.isFrozen || tempState == TemperatureState.frozen ? 0 : 1);
    }

    /// <summary>It cannot move, and its weapon is frozen.</summary>
    public void BeFrozenMove() => Run(WaitRefreshMove());

    /// <summary>Neutral at once, also if the ship is frozen.</summary>
    void ResetTemperature()
    {
        (curTempFrozenDur, tempCurFrameDelta, _temperature) = (-1, 0, TEMPERATURE_DEFAULT);
        Battle.hud?.SetTemperature(_temperature, -1);
        if (tempState != TemperatureState.normal)
            ShowTemperature(TemperatureState.normal);
    }

    /// <summary>Back towards neutral, a little in each frame.</summary>
    void StepTemperature()
    {
        if (_temperature != TEMPERATURE_DEFAULT && curTempFrozenDur <= 0 && !Spaceship14.isInfernoEthereal)
        {
            var isFar = _temperature is <= TEMPERATURE_CHILLED or >= TEMPERATURE_BURNED;
            var step = Time.Delta * tempDecayMult * (1 + Battle.mod_ThermalResist.total) * tempDecayPerSec * (isFar ? SlowDecay : 1);
            temperature = Math.Abs(TEMPERATURE_DEFAULT - _temperature) <= step ? TEMPERATURE_DEFAULT
                : _temperature + Math.Sign(TEMPERATURE_DEFAULT - _temperature) * step;
        }
        if (curTempFrozenDur > 0)
            curTempFrozenDur -= Time.Delta;
    }

    void ApplyFrameTemperature()
    {
        if (tempCurFrameDelta == 0)
            return;
        var delta = Math.Clamp(tempCurFrameDelta, -TEMP_MAX_FRAME_DELTA, TEMP_MAX_FRAME_DELTA);
        tempCurFrameDelta = 0;
        temperature += delta;
    }

    void FeelTemperature()
    {
        if (_temperature >= TEMPERATURE_MAX)
        {
            Die(false, "Temperature Max");
            return;
        }
        if (_temperature <= TEMPERATURE_MIN)
        {
            TempSetFrozen();
            return;
        }
        var state = _temperature >= TEMPERATURE_BURNED ? TemperatureState.burned
            : _temperature <= TEMPERATURE_CHILLED ? TemperatureState.chilled : TemperatureState.normal;
        if (state != tempState)
            ShowTemperature(state);
    }

    void ShowTemperature(TemperatureState state)
    {
        tempState = state;
        Switch(psTempBurned, state == TemperatureState.burned);
        Switch(psTempChilled, state == TemperatureState.chilled);
        Switch(psTempFrozen, state == TemperatureState.frozen);
        srFrozenBlock?.Host.SetActive(state == TemperatureState.frozen);
        RefreshFrozenStatus();
        Battle.hud?.SetScreenColorTemp(state);

        static void Switch(Particles effect, bool on)
        {
            if (on)
                effect?.Play();
            else
                effect?.Stop();
        }
    }
}
