using System.Globalization;

namespace Torvane;

/// <summary>
/// A level of the campaign that is won and not settled yet: the ship still leaves, or an offer lies before the result. If the program dies meanwhile, the next
/// start opens that battle again with its result.
/// </summary>
sealed class WonLevel : Component
{
    const string Key = "WonLevel";

    public static void Note()
    {
        BattleFare.Use();
        WKEncryptedData.SetString(Key, $"{GameManager.levelScene} {GameManager.difficultLevelCampaign}", skipSaveGap: true);
    }

    /// <summary>Its result is there, or nobody waits for it any more.</summary>
    public static void Settle()
    {
        if (WKEncryptedData.GetString(Key) != "")
            WKEncryptedData.SetString(Key, "");
    }

    /// <summary>Makes it the level in play. False without one.</summary>
    public static bool TakeUp()
    {
        if (WKEncryptedData.GetString(Key).Split(' ') is not [var won, var hardness]
            || !int.TryParse(won, CultureInfo.InvariantCulture, out var level) || !int.TryParse(hardness, CultureInfo.InvariantCulture, out var difficulty))
            return false;
        (GameManager.levelScene, GameManager.difficultLevelCampaign) = (level, difficulty);
        return true;
    }

    protected override void OnBegin()
    {
        const float ScreenIsThere = 0.1f;
        if (TakeUp())
            After(ScreenIsThere, ShowResult);
    }

    protected override void OnDestroyed() => Settle();

    static void ShowResult()
    {
        GameManager.state = GameManager.State.Win;
        GameManager.Instance.ShowWin();
        InAppManager.Visit(); // home has not asked yet, and the result may lead on without it
    }
}
