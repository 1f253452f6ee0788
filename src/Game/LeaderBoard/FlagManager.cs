namespace Torvane;

/// <summary>The player's country.</summary>
[StandIn]
public static partial class FlagManager
{
    /// <summary>True once the country is known, so that the start waits for no network.</summary>
    public static bool gotCountryCode = true;

    public static void LoadCountryCode(Action onComplete, bool isExtra) => onComplete?.Invoke();
}
