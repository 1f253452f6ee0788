namespace Torvane;

/// <summary>What the enemies of a match may do: those who are new to matches meet gentler ones in the first waves.</summary>
public partial class PVPDifficultyHandler(int matchCount)
{
    const int AllFromWave = 7;

    /// <summary>Jumps towards the ship.</summary>
    public bool IsEnemyMoveToPlayerEnable(int wave) => IsAllowed(1, 2, wave);

    /// <summary>Bursts into shots when it dies.</summary>
    public bool IsEnemyExploseEnable(int wave) => IsAllowed(2, 5, wave);

    /// <summary>Leaves its place for a dive. With one life the dive of the very first wave would end the match of every fifth pilot at once.</summary>
    public bool IsEnemyFlyAttackEnable(int wave) => IsAllowed(3, 8, wave) && (wave > 1 || PvPGameFlowHandler.Instance.Config?.maxPlayer != 4);

    bool IsAllowed(int matches, int beginner, int wave) => matchCount >= matches && (matchCount > beginner || wave >= AllFromWave);
}
