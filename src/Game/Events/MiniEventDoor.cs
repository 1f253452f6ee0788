namespace Torvane;

/// <summary>The way into a mini event, and what the lists of events tell of it.</summary>
public sealed class MiniEventDoor(Action open)
{
    public Action Open => open;

    /// <summary>What waits behind it, as <see cref="Entry.Sign"/>.</summary>
    public Func<int> Sign { get; init; } = static () => 0;

    /// <summary>Once it is over: gives what the player had won and not taken, and says how much gold the rest is worth.</summary>
    public Func<Present, int> Rest { get; init; } = static _ => 0;

    /// <summary>Its prizes: how many the player has reached, and how many there are.</summary>
    public Func<(int Reached, int All)> Prizes { get; init; }
}

/// <summary>
/// Marks the static method that makes the <see cref="MiniEventDoor"/> of a kind. While there is none, or it answers null, the calendar leaves the weeks of that
/// kind to the next one.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class EntersAttribute(MiniEvent kind) : MarkAttribute
{
    public MiniEvent Kind => kind;
}
