namespace Torvane;

// Saves are gathered: at most one a frame, for callers that can wait one a second, and while a battle is played one in ten seconds. The
// frame only copies the values; another thread enciphers and writes them. A request is never dropped.
public partial class WKEncryptedData
{
    const float SAVE_TIME_LIMIT = 1;
    const float BattleLimit = 10;

    /// <summary>While false, writes that are due wait.</summary>
    public static bool canWriteToDisk = true;

    static bool isDue, mayInterruptBattle, isQueued, isQuitting;
    static double lastSaveTime, queuedUntil, dueSince;
    static long toldInFrame = -1;

    /// <summary>Asks for a write at the end of this frame; with <paramref name="checkLimit"/> up to a second later.</summary>
    public static void Save(bool checkLimit = false, bool canSaveDuringGameplay = false)
    {
        StoreKeeper.Ensure();
        if (isQuitting)
        {
            WriteNow();
            return;
        }
        if (checkLimit && (IsShipInPlay() || Time.Real - lastSaveTime < SAVE_TIME_LIMIT))
        {
            if (!isQueued)
                queuedUntil = Time.Real + SAVE_TIME_LIMIT;
            isQueued = true;
            return;
        }
        isQueued = false;
        lastSaveTime = Time.Real;
        if (!isDue)
            dueSince = Time.Real;
        isDue = true;
        mayInterruptBattle |= canSaveDuringGameplay;
    }

    /// <summary>
    /// The world remembers something else, and whoever has asked it hears so in the next frame. A save waits for that: on the disk are a question, its answer and
    /// what came of it, or nothing of all this.
    /// </summary>
    internal static void SetWorld(string memory)
    {
        encData.world = memory;
        toldInFrame = Time.Frame;
        Save(canSaveDuringGameplay: true);
    }

    /// <summary>Once a frame, after everything else has changed what it wants to change.</summary>
    internal static void EndFrame()
    {
        isQuitting = false; // a program that ends has no more frames: this one began anew
        if (isQueued && Time.Real >= queuedUntil)
            Save();
        if (!isDue && StoreFile.HasFailed)
            isDue = true;
        if (!isDue || !canWriteToDisk || toldInFrame == Time.Frame || GameManager.isPlaying && !mayInterruptBattle && Time.Real - dueSince < BattleLimit)
            return;
        if (StoreFile.TryWrite(Stamped()))
            isDue = mayInterruptBattle = false;
    }

    /// <summary>The window is hidden or the player turned away: whatever was asked for is written, battle or not. No further frame may come.</summary>
    internal static void Leave()
    {
        if (!isDue && !isQueued)
            return;
        StoreFile.Finish();
        StoreFile.TryWrite(Stamped());
        isDue = isQueued = mayInterruptBattle = false;
    }

    /// <summary>Writes on this thread, and returns once it is on the disk. From now on every save does.</summary>
    internal static void Quit()
    {
        isQuitting = true;
        WriteNow();
    }

    /// <summary>Writes at once what could not be written.</summary>
    internal static void TryAgain() => StoreFile.Write(Stamped());

    static void WriteNow()
    {
        isDue = isQueued = mayInterruptBattle = false;
        StoreFile.Write(Stamped());
    }

    static WKEncryptedData Stamped()
    {
        encData.lastWrite = ItemManager.ConvertUTCtimeToTimestamp(TimeFromToGoogle.UtcNow);
        return encData;
    }

    /// <summary>The ship is under the player's hand, which is no time for a hitch.</summary>
    static bool IsShipInPlay() => GameManager.hasInstance && GameManager.Instance.countMove == ShipFlight.InPlay;
}
