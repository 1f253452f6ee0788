using static Torvane.RaduvizoZ.CONSTANTS;

namespace Torvane;

/// <summary>A stronger attack for a while, and life that comes back.</summary>
public partial class ShipStatsManager
{
    STimer boosterTimer;
    float boosterValue;
    WKEffectAttacher boosterVfx;

    /// <summary>Of two the higher value counts, and the later end.</summary>
    public void SetBooster(BOOSTER booster, float time, float value)
    {
        value = Math.Max(value, boosterValue);
        boosterTimer ??= TimerManager.inst.PopSTimer();
        gameplayPost?.UpdateBooster?.Invoke(booster, true);
        BonusDamage += value - boosterValue;
        boosterValue = value;
        boosterVfx?.Detach();
        boosterVfx = Mark("AttackBuff", -1);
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

    public void Heal(int hits)
    {
        const float Shown = 2;
        Hp += hits;
        Mark("HealOnce", Shown);
    }

    /// <summary>Follows the ship for so many seconds; -1 is for ever.</summary>
    static WKEffectAttacher Mark(string effect, float seconds)
    {
        if (Player.Instance is not { } ship || PoolUtils.Spawn<WKEffectAttacher>(effect, ship.Transform.Position) is not { } mark)
            return null;
        (mark.target, mark.detachDelay) = (ship.Transform, seconds);
        return mark;
    }

    /// <summary>Its timer goes back by itself when the battle closes, and belongs to another then.</summary>
    void ForgetBooster()
    {
        TimerManager.inst.StopTimer(ref boosterTimer);
        boosterValue = 0;
        boosterVfx = null;
    }
}
