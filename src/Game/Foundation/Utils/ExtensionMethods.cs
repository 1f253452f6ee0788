namespace Torvane.Torm.Utilitys;

/// <summary>Single bits of a number, and walks by index. Bit 32 is bit 0 again.</summary>
public static class ExtensionMethods
{
    public static int SetBitTo1(this int value, int position) => value | 1 << position;

    public static int SetBitTo0(this int value, int position) => value & ~(1 << position);

    public static bool IsBitSetTo1(this int value, int position) => (value >> position & 1) == 1;

    public static bool IsBitSetTo0(this int value, int position) => !value.IsBitSetTo1(position);

    /// <summary>What the action adds to the list is walked too.</summary>
    public static void ForIndex<T>(this IReadOnlyList<T> list, Action<int> action)
    {
        for (var i = 0; i < list.Count; i++)
            action?.Invoke(i);
    }

    /// <summary>Gives an object back to the shared pool after some seconds, or at once when they are negative.</summary>
    public static void Despawn(this Transform transform, float time)
    {
        if (time < 0)
            PoolUtils.Despawn(transform, false);
        else
            PoolUtils.Despawn(transform, time);
    }
}
