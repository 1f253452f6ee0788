namespace Torvane;

/// <summary>What a super wing is made of: a pair of pictures from art/wings, perhaps a lower pair, and what drifts off it.</summary>
public sealed record WingLook(string Shape, string Palette = null, string Lower = null, string Motes = null)
{
    /// <summary>The size of the lower pair and how far below the other it lies, in units of the pictures.</summary>
    public const float LowerSize = 0.62f, LowerY = -46;

    const float IconWidth = 160, IconScale = 0.26f;

    /// <summary>From the first.</summary>
    static readonly WingLook[] all =
    [
        new("blades"), new("bat", "violet"), new("feathers", "pearl"), new("hawk", "blue"), new("butterfly", Motes: "engine/flare"),
        new("panels"), new("crystals"), new("pixels", "indigo"), new("flames", "frost", Motes: "engine/spark"), new("chevrons", "indigo"),
        new("veil", "violet"), new("panels", "lagoon", Lower: "chevrons"),
        new("flames", "blue", Lower: "crystals"), new("shields"), new("blades", "blue", Lower: "panels"),
        new("bat", "indigo", Lower: "claws"), new("feathers", "pearl", Lower: "rays", Motes: "engine/star"), new("claws", "lagoon"),
        new("waves", "lagoon", Motes: "engine/ring"), new("butterfly", "pearl", Lower: "hearts"),
        new("rays", "lagoon"), new("liberty", "blue", Motes: "engine/star"),
        new("dragon", Motes: "engine/spark"), new("tail", "frost"), new("fir", "pearl", Motes: "engine/star"),
        new("scales", "blue"), new("hearts", "violet"), new("clover", "lagoon"),
        new("pixels", "violet", Lower: "butterfly"), new("hawk", "indigo", Lower: "hawk", Motes: "engine/star"),
        new("waves", "blue", Lower: "waves", Motes: "engine/ring"),
    ];

    public static int Count => all.Length;

    /// <param name="wing">From 1.</param>
    public static WingLook Of(int wing) => all[Math.Clamp(wing, 1, Count) - 1];

    /// <summary>Both sides of it in one picture.</summary>
    public static Picture Icon(int wing)
    {
        var look = Of(wing);
        return Atlas.Compose($"wing {wing}", new(IconWidth), [.. look.Lower == null ? [] : Pair(look.Lower, LowerSize, LowerY), .. Pair(look.Shape, 1, 0)]);

        IEnumerable<PicturePart> Pair(string shape, float size, float y) => new[] { false, true }
            .Select(flip => new PicturePart("wings/" + shape, look.Palette, new Vector2(flip ? -2 : 2, y * IconScale - 6), size * IconScale, flip));
    }
}
