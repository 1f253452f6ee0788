namespace Torvane;

/// <summary>
/// A row of a boss's table: a picture, its place, and what it can do. What a boss has on both sides is one row, drawn and placed for the
/// right one; its two parts are called by the name with an R and an L.
/// </summary>
/// <param name="Picture">Of the folder "bosses"; nothing for what only holds others.</param>
/// <param name="X">From the middle of what it hangs on. Its picture's pivot lies there, and it turns about it.</param>
sealed record BossPart(string Name, string Picture, float X, float Y, int Order)
{
    public bool Twice { get; init; }

    /// <summary>The part that it hangs on; a row before this one.</summary>
    public string On { get; init; }

    /// <summary>Degrees, and how large its picture is.</summary>
    public float Turn { get; init; }
    public float Size { get; init; } = 1;

    public string Palette { get; init; }

    /// <summary>Where shots reach it, and where it is touched.</summary>
    public HitArea Area { get; init; }

    /// <summary>The phase in which it can be hurt, and which ends when all such parts are gone. Until then it rings dull.</summary>
    public int Phase { get; init; } = -1;

    /// <summary>Its share of the boss's health; that of each, where there are two.</summary>
    public float Share { get; init; }

    /// <summary>Its end is that of the whole phase.</summary>
    public bool IsCritical { get; init; }

    /// <summary>It leaves a burnt stump.</summary>
    public bool LeavesWreck { get; init; }

    /// <summary>The phase at whose start it is thrown off, for what covers something.</summary>
    public int BurstsAt { get; init; } = -1;

    /// <summary>From where it fires, and where light gathers before that.</summary>
    public Vector2? Muzzle { get; init; }

    /// <summary>It never stands quite still: degrees to each side, and seconds there and back.</summary>
    public (float Degrees, float Seconds) Sway { get; init; }

    /// <summary>It beats like a heart: how much larger, and seconds.</summary>
    public (float Growth, float Seconds) Beat { get; init; }

    /// <summary>It turns all the time, with all that hangs on it: degrees a second.</summary>
    public float Spins { get; init; }

    /// <summary>What else belongs to it.</summary>
    public Func<SceneObject> More { get; init; }

    public bool IsHurt => Phase >= 0;
}

/// <summary>A box about a point of a part, or without a height a circle with that radius.</summary>
readonly record struct HitArea(float X, float Y, float Width, float Height = 0, float Turn = 0)
{
    /// <summary>Up and down from its middle.</summary>
    public float Reach => Height == 0 ? Width : Height / 2;

    public Collider Make(int side) => Height == 0 ? new CircleCollider(Width, new(X * side, Y)) : new BoxCollider(Width, Height, new(X * side, Y), Turn * side);
}
