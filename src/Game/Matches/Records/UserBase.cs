namespace Torvane;

/// <summary>The base of what is known of players, in matches and on boards.</summary>
public abstract class UserBase : IComparable
{
    public virtual int CompareTo(object obj) => 0;

    public virtual UserBase Parse(Dictionary<string, object> table) => null;

    public virtual Dictionary<string, object> ToDictionary() => null;
}
