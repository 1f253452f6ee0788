namespace Torvane;

/// <summary>A listed part of an award.</summary>
public class Set3
{
    public List<int> Data = [];
}
