namespace Torvane;

/// <summary>A chapter of the roguelite mode.</summary>
[StandIn]
public partial class ChapterDataSO
{
    public int id;
    public string planetName = "";
}
