namespace Torvane;

/// <summary>
/// The turn of the day that a battle was paid with, as long as
/// the battle lasts. Whoever leaves the battle has used it; if
/// the program dies in its midst, the player gets it back.
/// </summary>
public sealed class TurnInPlay : Component
{
    const string Key = "TurnInPlay";

    /// <param name="turn">"planet 2": the mode, and what it needs to give the turn back.</param>
    public static void Begin(string turn) => WKEncryptedData.SetString(Key, turn);

    /// <summary>It has brought its result, and does not come back whatever happens.</summary>
    public static void End() => WKEncryptedData.SetString(Key, "");

    /// <summary>The number of a turn of this mode that was lost, or null.</summary>
    public static int? TakeBack(string mode)
    {
        if (WKEncryptedData.GetString(Key).Split(' ') is not [var lost, var number] || lost != mode)
            return null;
        WKEncryptedData.SetString(Key, "");
        return int.TryParse(number, System.Globalization.CultureInfo.InvariantCulture, out var turn) ? turn : null;
    }

    protected override void OnDestroyed() => End();

    protected override void OnQuit() => End();
}
