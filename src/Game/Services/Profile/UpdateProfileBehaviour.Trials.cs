namespace Torvane;

// What developers try on the queue, with words typed as gift codes.
public partial class UpdateProfileBehaviour
{
    /// <summary>Nothing can be queued. Whoever tells of something has to bear it.</summary>
    public static bool TEST_EXCEPTION;

    static Routine corTestSend;

    /// <summary>Earns crystals in matches that never were, until there are so many messages more. They go out together.</summary>
    public static void TestSend(int count)
    {
        Instance.Halt(corTestSend);
        corTestSend = Instance.Run(Send(count));
    }

    static IEnumerator<Wait> Send(int count)
    {
        config.upload = false;
        for (var match = 0; match < count / 2; match++)
        {
            var token = WKUtils.NewId_FromRandomLong();
            GoldInapp.UpdateCrystal(Rand.Range(1, 100), CollectCrystal.PvP, "PVP2Player", save: true, token, TransactionSource.None);
            OnPlayPvp(token, PVPType.PvP1vs1, win: 1, token);
            yield return Wait.Frame;
        }
        config.upload = true;
    }
}
