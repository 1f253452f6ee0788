namespace Torvane;

/// <summary>What the profile service hears of a battle.</summary>
public partial class GameManager
{
    /// <summary>Ties all that this battle grants together.</summary>
    public string BindingToken;

    [StandIn]
    public void UpdatePlayingGameProfile() { }

    [StandIn]
    public void UpdateEndingGameProfile(bool isWin) { }
}
