namespace Torvane;

/// <summary>A listed part of an award.</summary>
public class Set2
{
    public List<int> Data = [];
}
