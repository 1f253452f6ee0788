namespace Torvane;

/// <summary>Works out which kind of player this is, and keeps it.</summary>
[StandIn]
public partial class DataProcessor
{
    public static void Update() { }
}
