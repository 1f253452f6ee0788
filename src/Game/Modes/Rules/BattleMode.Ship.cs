namespace Torvane;

/// <summary>What the ship brings into a kind of battle, and what it may do there.</summary>
abstract partial class BattleMode
{
    /// <summary>The event's own ship flies in place of the player's.</summary>
    public virtual bool HasEventShip => false;

    /// <summary>What the player has made stronger counts. Elsewhere all fly alike, as in duels with everything at its best.</summary>
    public virtual bool HasOwnStrength => !ItemManager.isPvpFullSkill;

    /// <summary>Puts on what this kind of battle lends, after <see cref="Loadout.Lend"/>. The ship is not there yet.</summary>
    public virtual void Outfit() { }

    /// <summary>The ship that was chosen for this battle begins it, in place of the one in use.</summary>
    public virtual bool TakesStartShip => true;

    public virtual bool TakesExtraLife => TakesStartShip;

    /// <summary>More power, as a booster, falls with the first kill.</summary>
    public virtual bool TakesPower => true;

    /// <summary>So does the super power.</summary>
    public virtual bool TakesSuper => true;

    /// <summary>Its weapons and skills are those of a run.</summary>
    public virtual bool HasRunArms => false;

    /// <summary>The barrier is a gear of the ship.</summary>
    public virtual bool HasBarrier => true;

    /// <summary>What each wave adds to a barrier that holds so much. Half a level's waves fill it.</summary>
    public virtual float BarrierOfWave(float full, int waves)
    {
        const int Many = 999;
        return waves > Many ? 0 : full / MathF.Ceiling(BattleGearConfig.instance.barrWavRat * waves);
    }
}
