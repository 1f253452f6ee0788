namespace Torvane;

// Hints for players who have seen the first levels: each once, the most useful ones first, then whatever comes.
public sealed partial class LoadingController
{
    const string strKeyTip = "txt_tip";

    static readonly string[] sprTip =
    [
        "shield", "star", "gold", "ticket", "target", "unlock", "evolve", "friends", "shop", "heart", "medal", "drone", "mail", "bell", "trophy",
        "orb", "swords", "wing", "skull", "bolt", "hand", "shield", "energy", "up", "calendar", "drone", "ship", "hand", "powerup", "ship",
        "gold", "skull", "up", "vip", "magnet", "list", "planet", "clan", "target", "energy", "chat", "crystal", "wing", "bomb", "bolt",
        "missile", "card", "user", "gift", "stone", "heart", "chest", "bomb", "star", "gear", "clock", "stone", "potion", "refresh", "clock",
        "pilot", "card", "gear", "world", "crown", "planet", "eye", "chest", "magnet", "swords", "trophy", "world", "music", "back", "medal",
        "key", "star",
    ];

    /// <summary>The turn at which each tip comes.</summary>
    static readonly int[] priorityTip =
    [
        4, 3, 11, 40, 12, 39, 14, 41, 23, 16, 17, 18, 67, 42, 21, 57, 15, 24, 46, 70, 43, 44, 45, 52, 38, 56, 47, 1, 2, 9, 48, 6, 7, 50, 59, 13, 35, 49, 58,
        8, 51, 33, 60, 53, 31, 30, 28, 29, 10, 68, 69, 27, 5, 54, 37, 55, 22, 34, 36, 26, 32, 61, 62, 20, 63, 64, 19, 65, 25, 66, 71, 72, 73, 74, 75, 76, 77,
    ];

    /// <summary>The one that is being read, and how much longer that takes: it comes again until then, or until somebody presses to go on.</summary>
    static int tip;
    static float tipLeft;

    bool hasTip;

    /// <summary>For a screen that has time for one: beginners get what helps beginners, and the last tip congratulates on having read all.</summary>
    public static (string Picture, string Text) AnyTip()
    {
        const int Ahead = 15;
        var read = WKEncryptedData.GetInt("TipCount");
        var turns = read < sprTip.Length ? Math.Min(read + Ahead, sprTip.Length - 1) : sprTip.Length;
        return Tip(Array.IndexOf(priorityTip, Rand.Looks.Range(1, turns + 1)) + 1);
    }

    static (string Picture, string Text) Tip(int number) => (sprTip[number - 1], Text(strKeyTip + number));

    /// <summary>The more days somebody has played, the more often he gets one.</summary>
    void SetInfoTip()
    {
        const int LastLevelWithout = 5;
        const float LastWords = 1.5f; // nobody needs it once more for so little
        if (DecodeData.Get(GAMESTATE.LEVEL) <= LastLevelWithout || Rand.Looks.Range(0, 100) >= Math.Min(10 * ItemManager.GetDayTotalPlay() + 20, 90))
            return;
        if (tipLeft < LastWords)
            ChooseTip();
        hasTip = true;
        var (picture, text) = Tip(tip);
        LoadingScreen.Open().ShowTip(picture, text);
    }

    static void ChooseTip()
    {
        tip = Rand.Looks.Range(1, sprTip.Length + 1);
        var count = WKEncryptedData.GetInt("TipCount");
        if (count < sprTip.Length)
        {
            WKEncryptedData.SetInt("TipCount", ++count);
            tip = Array.IndexOf(priorityTip, count) + 1;
            Log.Info($"numTip:{count} i:{tip}");
        }
        tipLeft = TimeToRead(Tip(tip).Text);
    }
}
