namespace Torvane;

/// <summary>The waves of a kind of battle.</summary>
abstract partial class BattleMode
{
    /// <summary>Makes the level, as the battle begins.</summary>
    public virtual void LoadLevel(GameManager battle) { }

    /// <summary>Which row of the tables of strength counts, from 1.</summary>
    public virtual int Stage => GameManager.levelScene;

    /// <summary>Makes the waves; where they are made up as they go, the next ones.</summary>
    public virtual void LoadWaves(LevelManager waves) { }

    /// <summary>The waves are there as soon as the battle is, and may begin.</summary>
    public virtual bool BeginsAtOnce => true;

    /// <summary>A level without any waves is a fault, and is left again.</summary>
    public virtual bool NeedsWaves => true;

    /// <summary>A wave that is missing keeps its place, and play passes over it.</summary>
    public virtual bool KeepsPlaces => false;

    /// <summary>What still lives of the last wave goes when a new one comes.</summary>
    public virtual bool SweepsField => false;

    public virtual void ShowFirstWave(LevelManager waves) => ShowWave(waves);

    /// <summary>Makes a wave the next one, with the banners of its boss.</summary>
    public virtual void ShowWave(LevelManager waves) => waves.Assign();

    /// <summary>How many have been made up so far, where they are made up as they go.</summary>
    public virtual int Known => 0;

    /// <summary>Play has reached the last wave that is loaded.</summary>
    public virtual void LoadMore(LevelManager waves) { }

    /// <summary>Seconds between a wave that is cleared and the next one.</summary>
    public virtual float Pause => 1;

    /// <summary>The wave that was shown begins: its enemies come soon.</summary>
    public virtual void StartWave(LevelManager waves) => waves.Spawn(LevelManager.StartDelay);

    /// <summary>The last word on a wave's enemies before they come.</summary>
    public virtual void Prepare(LevelManager waves, SpawnEnemy spawner) { }

    public virtual void Step(LevelManager waves) { }

    /// <summary>A wave is cleared: on to the next number.</summary>
    public virtual void EndWave(LevelManager waves) => waves.waveIndex++;

    public virtual void EndLastWave() => GameManager.state = GameManager.State.WaitWin;

    /// <summary>The end of a wave turns the bullets that still fly into coins.</summary>
    public virtual bool CelebratesWaves => false;

    /// <summary>So many of a wave may be left when the next one is called. They fly on beside it.</summary>
    public virtual int Few => 0;

    /// <summary>The same when a boss comes next: he has the field for himself, unless the mode is in a hurry.</summary>
    public virtual int FewBeforeBoss => 0;

    /// <summary>All enemies of a wave are gone. False where it goes on.</summary>
    public virtual bool MayEnd(SpawnEnemy wave) => true;

    /// <summary>The number of the last wave, from 0, by which the barrier grows.</summary>
    public virtual int LastWave(LevelManager waves) => waves.waveLength - 1;

    /// <summary>All waves are beaten, but the result takes a moment to come.</summary>
    public virtual bool IsFlown => false;

    /// <summary>The last of its bosses is gone, and the battle is won.</summary>
    public virtual bool EndsWithBoss => false;

    /// <summary>Sets off the traps that come by themselves.</summary>
    public virtual void StartTraps(TrapManager traps) { }
}
