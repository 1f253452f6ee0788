namespace Torvane;

/// <summary>The results of live matches and survival rooms. What a match moves, <see cref="MatchStake"/> has moved by then.</summary>
public partial class GameManager
{
    public int mvpPoint;

    [StandIn]
    public void ShowLoseSurvival(bool isDisconectOrPing) { }

    [StandIn]
    public virtual IEnumerator<Wait> ShowVictorySurvival() => Nothing();

    [StandIn]
    public virtual IEnumerator<Wait> ShowDefeatSurvival() => Nothing();

    [StandIn]
    public virtual IEnumerator<Wait> ShowDieSquadSurvival() => Nothing();

    [StandIn]
    IEnumerator<Wait> ShowVictoryPVP2Player(float delay) => Nothing();

    [StandIn]
    IEnumerator<Wait> ShowDefeatPVP2Player(float delay) => Nothing();

    [StandIn]
    IEnumerator<Wait> ShowVictoryPVP4Player(float delay) => Nothing();

    [StandIn]
    IEnumerator<Wait> ShowDefeatPvP4Player(float delay) => Nothing();

    static IEnumerator<Wait> Nothing()
    {
        yield break;
    }
}
