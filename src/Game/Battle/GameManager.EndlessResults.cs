namespace Torvane;

/// <summary>The end of endless and tournament runs, and keeping one for later.</summary>
public partial class GameManager
{
    public int startShip;
    public bool endEvent, showEndTournament;

    [StandIn]
    public void ShowEndLess() { }

    [StandIn]
    public void ShowEndLessStageWin() { }

    [StandIn]
    public void SaveEndless() { }

    [StandIn]
    public void UpdateSaveEndlessState() { }

    [StandIn]
    public void OnTournamentEvent(EventFireState tstate) { }
}
