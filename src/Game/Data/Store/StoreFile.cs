using System.Text;

namespace Torvane;

/// <summary>
/// The store on the disk. The copy before the last is kept, and what cannot be read or came from elsewhere is set aside under another name, never overwritten.
/// </summary>
static class StoreFile
{
    public const string Name = WKEncryptedData.CRYPTO_DATA_KEY;
    const int EndLength = 64;

    static readonly StoreText text = new();
    static Task writing = Task.CompletedTask;
    static volatile bool hasFailed;
    static double retryAt;
    static byte[] known; // the end of the text that this run has last read or written
    static string other;

    /// <summary>The saves that came from elsewhere while the game ran, the latest at the end. Each run keeps one, the last.</summary>
    public static IEnumerable<string> Others => Files.HasFolder && Directory.Exists(Files.Folder)
        ? Directory.GetFiles(Files.Folder, Name + ".other*").OrderBy(File.GetLastWriteTimeUtc).Select(Path.GetFileName)
        : [];

    /// <summary>The last write failed, and it is time to try again.</summary>
    public static bool HasFailed => hasFailed && Time.Real >= retryAt;

    /// <summary>What was reached since the last good write is not on the disk.</summary>
    public static bool IsFailing => hasFailed;

    /// <summary>
    /// The text that says why the game must not begin, or null: where a save is there that cannot be read, it would be begun afresh, and where the
    /// first one cannot be written, all would be lost.
    /// </summary>
    public static string FindTrouble()
    {
        if (!Files.HasFolder)
            return null;
        var copies = new[] { Name, Files.Previous(Name) }.Where(Files.Exists).ToArray();
        if (copies.Length > 0)
            return copies.Any(static name => TryReadBytes(name) != null) ? null : "msg_trouble_read";
        const string Probe = "probe";
        const int SizeOfASave = 64 * 1024;
        try
        {
            Files.Write(Probe, new byte[SizeOfASave]);
            return null;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Error(failure, "trying to save");
            return "msg_trouble_write";
        }
        finally
        {
            TryDelete(Probe);
        }
    }

    /// <summary>The newest copy that can be read, or null without any.</summary>
    public static WKEncryptedData Read(out bool isDamaged)
    {
        isDamaged = false;
        if (!Files.HasFolder)
            return null;
        foreach (var name in new[] { Name, Files.Previous(Name) })
        {
            if (!Files.Exists(name))
                continue;
            if (TryReadBytes(name) is { } bytes && StoreText.TryRead(bytes, out var data))
            {
                known = EndOf(bytes);
                return data;
            }
            SetAside(name);
            isDamaged = true;
        }
        return null;
    }

    /// <summary>Copies the values and writes them on another thread. False while the last write is still under way.</summary>
    public static bool TryWrite(WKEncryptedData data)
    {
        if (!writing.IsCompleted)
            return false;
        if (!Files.HasFolder)
            return true;
        text.Take(data);
        writing = Task.Run(WriteText);
        return true;
    }

    public static void Write(WKEncryptedData data)
    {
        Finish();
        if (!Files.HasFolder)
            return;
        text.Take(data);
        WriteText();
    }

    /// <summary>Returns once the last write is on the disk.</summary>
    public static void Finish() => writing.Wait();

    /// <summary>Puts a text from elsewhere in the store's place.</summary>
    public static void Write(string enciphered)
    {
        Finish();
        if (Files.HasFolder)
            Put(Encoding.UTF8.GetBytes(enciphered));
    }

    public static void Delete()
    {
        Finish();
        if (!Files.HasFolder)
            return;
        Files.Delete(Files.Previous(Name));
        Files.Delete(Name);
    }

    /// <summary>Keeps what is there under another name, where nothing overwrites it. A disk that has damaged a file may take no change either.</summary>
    static void SetAside(string name)
    {
        var number = 1;
        while (Files.Exists($"{Name}.damaged{number}"))
            number++;
        try
        {
            File.Move(Files.Full(name), Files.Full($"{Name}.damaged{number}"));
            Log.Warn($"The stored game {name} cannot be read. It is kept as {Name}.damaged{number}.");
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Error(failure, $"setting the damaged {name} aside");
        }
    }

    static byte[] TryReadBytes(string name)
    {
        try
        {
            return Files.Read(name);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Error(failure, $"reading {name}");
            return null;
        }
    }

    static void TryDelete(string name)
    {
        try
        {
            Files.Delete(name);
            Files.Delete(name + ".new");
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Error(failure, $"deleting {name}");
        }
    }

    static void Put(ReadOnlySpan<byte> bytes)
    {
        Files.Write(Name, bytes, keepPrevious: true, beforeReplacing: KeepOther);
        known = EndOf(bytes);
    }

    /// <summary>
    /// A program that keeps folders alike may have brought the save of another machine, or the player has put a copy back. It gets a name that was never used
    /// before, as he may have renamed an earlier one. What is still being copied is completed under that name.
    /// </summary>
    static void KeepOther()
    {
        if (Files.Exists(Name) && !IsKnown())
            File.Move(Files.Full(Name), Files.Full(other ??= $"{Name}.other{Random.Shared.Next(100000, 999999)}"), overwrite: true);
    }

    static bool IsKnown()
    {
        try
        {
            using var file = File.OpenHandle(Files.Full(Name), share: FileShare.ReadWrite | FileShare.Delete);
            var end = new byte[EndLength];
            var length = RandomAccess.Read(file, end, Math.Max(0, RandomAccess.GetLength(file) - EndLength));
            return known != null && end.AsSpan(0, length).SequenceEqual(known);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    /// <summary>No two texts share it: the cipher carries each change on to the end.</summary>
    static byte[] EndOf(ReadOnlySpan<byte> text) => text[Math.Max(0, text.Length - EndLength)..].ToArray();

    static void WriteText()
    {
        const double RetryAfter = 5;
        try
        {
            Put(text.Encipher());
            hasFailed = false;
        }
        catch (Exception failure)
        {
            retryAt = Time.Real + RetryAfter;
            hasFailed = true;
            Log.Error(failure, "UNHANDLED ERROR in EncAndWriteToDisk");
        }
    }
}
