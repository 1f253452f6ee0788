using static Torvane.RaduvizoZ.CONSTANTS;

namespace Torvane;

/// <summary>A stronger attack for a while.</summary>
public partial class ShipStatsManager
{
    STimer boosterTimer;
    float boosterValue;
    WKEffectAttacher boosterVfx;

    /// <summary>A later one replaces the value, and never ends sooner than the one before.</summary>
    public void SetBooster(BOOSTER booster, float time, float value)
    {
        boosterTimer ??= TimerManager.inst.PopSTimer();
        gameplayPost?.UpdateBooster?.Invoke(booster, true);
        BonusDamage += value - boosterValue;
        boosterValue = value;
        boosterVfx?.Detach();
        var ship = Player.Instance;
        if (ship != null && (boosterVfx = PoolUtils.Spawn<WKEffectAttacher>("AttackBuff", ship.Transform.Position)) != null)
            (boosterVfx.target, boosterVfx.detachDelay) = (ship.Transform, -1);
        if (time > boosterTimer.TimeRemaining)
            boosterTimer.Start(time, () => ReleaseBooster(booster));
    }

    public void ReleaseBooster(BOOSTER booster)
    {
        BonusDamage -= boosterValue;
        gameplayPost?.UpdateBooster?.Invoke(booster, false);
        boosterVfx?.Detach();
        ForgetBooster();
    }

    /// <summary>Its timer goes back by itself when the battle closes, and belongs to another then.</summary>
    void ForgetBooster()
    {
        TimerManager.inst.StopTimer(ref boosterTimer);
        boosterValue = 0;
        boosterVfx = null;
    }
}
