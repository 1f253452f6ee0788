namespace Torvane;

/// <summary>The waves of endless runs, live matches, survival rooms and tournaments, which are made up as they go.</summary>
public partial class LevelManager
{
    [StandIn]
    public void StartEndless() { }

    [StandIn]
    public void StartLastEndless() { }

    [StandIn]
    public void ShowEndlessWave(bool checkMileStone = true) { }

    [StandIn]
    public void OnRevive() { }

    [StandIn]
    void LoadStream() { }

    [StandIn]
    void LoadNextBatch() { }

    [StandIn]
    void ShowStreamWave() { }

    [StandIn]
    void ShowTournamentWave() { }

    [StandIn]
    void SyncMatchTime() { }

    [StandIn]
    void ReportWaveStart() { }

    [StandIn]
    void ReportWaveEnd() { }
}
