namespace Torvane;

public partial class AdmobManager
{
    /// <summary>Reads which of the maker's games to show.</summary>
    [StandIn]
    public void LoadConfig() { }
}
