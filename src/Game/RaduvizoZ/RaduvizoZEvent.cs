namespace Torvane;

/// <summary>The board on which the parts of the mode find one another.</summary>
[StandIn]
public static partial class RaduvizoZEvent
{
    public static T ReadPost<T>(int id) where T : class => null;
}
