namespace Torvane;

/// <summary>The board of the big event.</summary>
[StandIn]
public static partial class BigEventMatrix
{
    /// <summary>Goes on with ten rolls.</summary>
    public static void RunMatrix10(string bindingToken) { }
}
