namespace Torvane.Engine;

/// <summary>What a parameter must be for an animator to change its state. A parameter exists by being asked for here.</summary>
public readonly record struct If
{
    enum Kind : byte { Is, Not, Over, Under, Pulled }

    readonly Kind kind;
    readonly float value;

    If(string parameter, Kind kind, float value) => (Parameter, this.kind, this.value) = (parameter, kind, value);

    internal string Parameter { get; }
    internal bool IsTrigger => kind == Kind.Pulled;

    public static If On(string flag) => new(flag, Kind.Is, 1);
    public static If Off(string flag) => new(flag, Kind.Is, 0);
    public static If Is(string number, float value) => new(number, Kind.Is, value);
    public static If Not(string number, float value) => new(number, Kind.Not, value);
    public static If Over(string number, float value) => new(number, Kind.Over, value);
    public static If Under(string number, float value) => new(number, Kind.Under, value);

    /// <summary>A trigger was pulled. The change that it brings about uses it up.</summary>
    public static If Pulled(string trigger) => new(trigger, Kind.Pulled, 0);

    internal bool Holds(float now) => kind switch
    {
        Kind.Is => now == value,
        Kind.Not => now != value,
        Kind.Over => now > value,
        Kind.Under => now < value,
        _ => now > 0,
    };
}

/// <summary>A way from one state to another, taken when all its conditions hold.</summary>
public class Passage(string to, params If[] when)
{
    public string To => to;
    internal If[] When => when;
    internal bool AtEnd { get; init; }

    /// <summary>Seconds in which the old pose melts into the new one.</summary>
    public float Blend;
}

/// <summary>A passage that is open in every state but its own goal.</summary>
public sealed class FromAny(string to, params If[] when) : Passage(to, when);
