namespace Torvane;

/// <summary>What the ship brings into a kind of battle, and how it is lost there.</summary>
abstract partial class BattleMode
{
    /// <summary>The last word on each enemy of a wave.</summary>
    public virtual void Adjust(SpawnEnemy wave, EnemyObject record, EnemyFlyObject flight, int index) { }

    /// <summary>How likely a rock bursts as it goes, and a large one is of iron or explodes, in percent.</summary>
    public virtual (float Bursts, float Iron, float Explodes) Rocks(int wave) => default;

    /// <summary>A ship in its winter costume meets enemies that carry gifts.</summary>
    public virtual bool HasGiftBearers => false;

    /// <summary>The end of a wave turns the bullets that still fly into coins.</summary>
    public virtual bool CelebratesWaves => false;

    // What the ship brings along.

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

    /// <summary>The barrier is a gear of the ship.</summary>
    public virtual bool HasBarrier => true;

    /// <summary>What each wave adds to a barrier that holds so much. Half a level's waves fill it.</summary>
    public virtual float BarrierOfWave(float full, int waves)
    {
        const int Many = 999;
        return waves > Many ? 0 : full / MathF.Ceiling(BattleGearConfig.instance.barrWavRat * waves);
    }

    // How it is lost.

    /// <summary>What the mode itself sets against a lethal hit, by the name that the log shall know; null is nothing.</summary>
    public virtual string Absorb(Player ship, bool isForced, string killSource) => null;

    /// <summary>Nothing has saved the ship.</summary>
    public virtual void LoseShip(GameManager battle) => GameManager.state = GameManager.State.GameOver;

    /// <summary>What the pause asks before it lets the player out; null lets him go.</summary>
    public virtual string LeaveQuestion => null;

    /// <summary>Away from the pause, once what the battle had lent is given back.</summary>
    public virtual Action WayOut => static () => WaitScene.LoadScene("Home");
}
