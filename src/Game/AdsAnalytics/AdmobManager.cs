namespace Torvane;

/// <summary>Keeps the plan of offers and advertisements.</summary>
[StandIn]
public partial class AdmobManager : TSingleton<AdmobManager>
{
    public readonly AdShowHandler handler = new();

    /// <summary>Reads which of the maker's games to show.</summary>
    public void LoadConfig() { }
}
