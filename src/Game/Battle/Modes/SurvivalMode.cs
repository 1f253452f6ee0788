/*
 * Sets the rules for a survival room: everybody starts with the same plain outfit, and pickups,
 * quest items, coins, stones and barriers are switched off. LoadWaves asks for waves by the batch,
 * and the first is not shown from here. LoseShip records the cause of death in the room and shows
 * the loss. The squad version differs only in its scenes.
 */
namespace Torvane;

/// <summary>A room of players who fly on until one is left.</summary>
[StandIn]
class SurvivalMode : StreamMode
{
    const int Batch = 25;

    public SurvivalMode() : this("SurvivalGame", "LoadingSurvivalGame") { }

    protected SurvivalMode(string scene, string loading) : base(GamePlayMode.Survival, scene, loading) { }

    public override int Known => PvPLevelGenerator.Instance.pvpLevelData.Length;

    public override void LoadWaves(LevelManager waves)
    {
        waves.LoadSurvival(Batch);
    }

    public override void ShowFirstWave(LevelManager waves) { }

    public override void ShowWave(LevelManager waves) => waves.ShowPvPWave();

    public override void GoHome(UIGameplay screen) => WaitScene.LoadScene("EndLessChose");

    public override bool HasPickups => false;

    public override bool HasQuestItems => false;

    public override int CoinsOfKill => 0;

    public override void RollForStone(GameManager battle) { }

    /// <summary>Everybody begins with the first ship as it was built.</summary>
    public override void Outfit()
    {
        // Lend runs before the life and the ship are overwritten below.
        Loadout.Lend();
        ItemManager.life = false;
        ItemManager.startShip = 0;
        SurvivalManager.ResetAllSkins();
        SurvivalManager.ResetEvolveState();
    }

    public override bool TakesPower => false;

    public override bool TakesSuper => false;

    public override bool HasBarrier => false;

    public override void LoseShip(GameManager battle)
    {
        const int KilledByEnemy = 1, KilledByTrap = 2;
        // A trap recorded in optTrapInfo makes the reason 2, otherwise it is 1. It is set before
        // the loss is shown; without a room it is skipped.
        if (SurvivalManager.Instance is { } room)
            room.deadReason = room.optTrapInfo != null ? KilledByTrap : KilledByEnemy;
        battle.ShowLoseSurvival(false);
        base.LoseShip(battle);
    }
}

/// <summary>The same in squads: who falls waits for his mates.</summary>
[StandIn]
sealed class SquadSurvivalMode() : SurvivalMode("SurvivalSquadGame", "LoadingSurvivalSquadGame");
