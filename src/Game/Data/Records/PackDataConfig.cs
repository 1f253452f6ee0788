namespace Torvane;

/// <summary>How hard the campaign is, by bands of levels.</summary>
public class PackDataConfig
{
    public List<DataConfigLevel> PackData = [new(), new(), new()];
}
