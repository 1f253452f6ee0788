namespace Torvane;

/// <summary>What the ship brings into a kind of battle, and what it may do there.</summary>
abstract partial class BattleMode
{
    // Who flies.

    /// <summary>Other players fly against this one.</summary>
    public virtual bool HasRivals => false;

    /// <summary>What the ship does reaches other players: its attacks, its skills and its looks.</summary>
    public virtual bool SendsAttacks => false;

    /// <summary>Some rounds of matches have a rule of their own.</summary>
    public virtual bool HasRound(TZScript.PvpMultiverseModeType type) => false;

    /// <summary>The player tries things that he may not own, at their best.</summary>
    public virtual bool IsTrial => false;

    /// <summary>The ship is that of a run, with weapons and skills of its own.</summary>
    public virtual bool HasRunArms => false;

    /// <summary>A mate flies along, against two others.</summary>
    public virtual bool HasTeams => false;

    // What it begins with.

    /// <summary>What the player has comes along.</summary>
    public virtual bool Brings(Belonging thing) => thing != Belonging.Strength || !ItemManager.isPvpFullSkill;

    /// <summary>Puts on what this kind of battle lends, over what the player wears (<see cref="Sortie.Outfit"/>). The ship is not there yet.</summary>
    public virtual void Outfit() { }

    /// <summary>Lends the ship that is flown first, or a drone. It is there by now.</summary>
    public virtual void Lend(Player ship) { }

    /// <summary>The event's own ship flies in place of the player's.</summary>
    public virtual bool HasEventShip => false;

    /// <summary>The weapon has all its power from the start.</summary>
    public virtual bool BeginsStrong => false;

    /// <summary>Boosters that this kind of battle adds.</summary>
    public virtual void AddBoosters() { }

    /// <summary>What a booster of its own adds to the damage, as a share. Asked once, and used up by then.</summary>
    public virtual float TakeDamageBooster() => 0;

    // What it may do.

    public virtual bool May(ShipTrick trick) => trick is ShipTrick.Merge or ShipTrick.Change;

    /// <summary>The only ship that may fly, from 0; -1 where any may.</summary>
    public virtual int OnlyShip => -1;

    /// <summary>Another ship goes on at the weapon's level, whatever it can bear itself.</summary>
    public virtual bool KeepsWeaponLevel => false;

    /// <summary>Drones are as strong as they can be.</summary>
    public virtual bool HasBestDrones => ItemManager.isPvpFullSkill;

    /// <summary>The drone that flies along from the start and grows with the weapon, by its number; 0 is none.</summary>
    public virtual int OwnDrone => 0;

    /// <summary>A drone that has been called stays until the end.</summary>
    public virtual bool KeepsDrones => false;

    /// <summary>All players of the world wear its boss down together. Next to that, what one of them takes is little.</summary>
    public virtual bool SharesBoss => false;

    // Its barrier.

    /// <summary>What each wave adds to a barrier that holds so much. Half a level's waves fill it.</summary>
    public virtual float BarrierOfWave(float full, int waves)
    {
        const int Many = 999;
        return waves > Many ? 0 : full / MathF.Ceiling(BattleGearConfig.instance.barrWavRat * waves);
    }

    /// <summary>And each kill of what its wave adds.</summary>
    public virtual float BarrierOfKill(float ofWave, int enemies) => enemies > 0 ? ofWave / enemies : ofWave;

    /// <summary>It is the boss that the player has to beat to go on.</summary>
    public virtual bool IsNextBoss => false;
}
