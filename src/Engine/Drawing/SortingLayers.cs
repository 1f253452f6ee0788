namespace Torvane.Engine;

/// <summary>Named layers, from the back to the front. "Default" is number 0, those behind it are negative.</summary>
public static class SortingLayers
{
    static string[] names = ["Default"];
    static int first;

    /// <summary>Names all layers from the back to the front; "Default" is one of them.</summary>
    public static void Set(params string[] backToFront)
    {
        var middle = Array.IndexOf(backToFront, "Default");
        if (middle < 0)
            throw new ArgumentException("One sorting layer is named Default.", nameof(backToFront));
        names = backToFront;
        first = -middle;
    }

    public static int Of(string name)
    {
        var index = Array.IndexOf(names, name);
        if (index >= 0)
            return index + first;
        Log.Error($"There is no sorting layer \"{name}\".");
        return 0;
    }
}
