namespace Torvane;

/// <summary>What a kind of battle drops, what the ship brings into it, and how it is lost there.</summary>
abstract partial class BattleMode
{
    // What enemies and rocks leave.

    /// <summary>Pickups that help the ship.</summary>
    public virtual bool HasPickups => true;

    /// <summary>Kills may leave them by chance.</summary>
    public virtual bool DropsByChance => HasPickups;

    public virtual bool DropsShips => true;

    public virtual bool DropsDrones => HasPickups;

    /// <summary>What the quest of the week collects.</summary>
    public virtual bool HasQuestItems => true;

    /// <summary>Coins of an enemy. They are for the eye: a battle's gold is settled at its end.</summary>
    public virtual int CoinsOfKill => 5;

    /// <summary>The event's own ship flies in place of the player's.</summary>
    public virtual bool HasEventShip => false;

    /// <summary>Asked each frame until an evolve stone is due: each kind of battle has its own occasions for one.</summary>
    public virtual void RollForStone(GameManager battle) { }

    /// <summary>The chance of that stone, before what each occasion makes of it.</summary>
    public virtual float StonePercent(GameManager battle) => 0;

    /// <summary>The last word on each enemy of a wave.</summary>
    public virtual void Adjust(SpawnEnemy wave, EnemyObject record, EnemyFlyObject flight, int index) { }

    /// <summary>Those who fire do so more often and faster, the hotter it is, and so does a part of the others, from 0 to 1.</summary>
    protected static void Heat(EnemyObject record, float heat, float others = 1)
    {
        const float SlowestBullet = 3, FastestBullet = 12;
        if (!record.isFire && others < 1 && Rand.Value >= others)
            return;
        if (!record.isFire)
            (record.isFire, record.isLoop, record.delayStartFire, record.timeLoop) = (true, true, Rand.Range(0.5f, 3), Rand.Range(3f, 5));
        // Never so often that nobody gets below them any more.
        record.timeLoop = Math.Max(Math.Min(record.timeLoop, 18f / heat), record.timeLoop / (1 + 0.25f * heat));
        record.speedBullet = Math.Min(FastestBullet, Math.Max(SlowestBullet, record.speedBullet) * (0.8f + 0.15f * heat));
    }

    /// <summary>How likely a rock bursts as it goes, and a large one is of iron or explodes, in percent.</summary>
    public virtual (float Bursts, float Iron, float Explodes) Rocks(int wave) => default;

    /// <summary>A ship in its winter costume meets enemies that carry gifts.</summary>
    public virtual bool HasGiftBearers => false;

    /// <summary>The end of a wave turns the bullets that still fly into coins.</summary>
    public virtual bool CelebratesWaves => false;

    // What the ship brings along.

    /// <summary>What the player has made stronger counts. Elsewhere all fly alike, as in duels with everything at its best.</summary>
    public virtual bool HasOwnStrength => !ItemManager.isPvpFullSkill;

    /// <summary>Multiplies all that its enemies suffer.</summary>
    public virtual float Harm => 1;

    /// <summary>The longer a wave lasts the less it withstands, from so many seconds on: nobody shall wait for its last enemies.</summary>
    protected static float Tire(float after, float afterWithBoss) =>
        LevelManager.Instance is { } waves && waves != null ? 1 + Math.Max(0, waves.WaveSeconds - (waves.isBossWave ? afterWithBoss : after)) / 4 : 1;

    /// <summary>Puts on what this kind of battle lends, after <see cref="Sortie.Lend"/>. The ship is not there yet.</summary>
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
