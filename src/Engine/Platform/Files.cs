using System.Runtime.InteropServices;
using System.Text;

namespace Torvane.Engine;

/// <summary>
/// The player's own files, named from one folder. Whatever happens while one is written,
/// the old file or the new one is there afterwards, never half of one.
/// </summary>
public static class Files
{
    static readonly Lock writing = new();
    static string folder;
    static FileStream claim;

    /// <summary>Where everything of the player's lives; made when first written to. Null is none: the stores live in memory alone.</summary>
    public static string Folder
    {
        get => folder ?? throw new InvalidOperationException("No data folder has been chosen yet.");
        set => folder = value == null ? null : Path.GetFullPath(value);
    }

    public static bool HasFolder => folder != null;

    /// <summary>
    /// Keeps other programs out of the folder until this one ends, in whatever way: two would overwrite each other's files. False when one is in it.
    /// </summary>
    public static bool Claim()
    {
        const int WouldBlock = 11, WouldBlockMac = 35, SharingViolation = 32; // what Linux, macOS and Windows say of a lock that another program holds
        Directory.CreateDirectory(Folder);
        try
        {
            claim = new FileStream(Full("lock"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            return true;
        }
        catch (IOException failure) when ((failure.HResult & 0xFFFF) is WouldBlock or WouldBlockMac or SharingViolation)
        {
            return false;
        }
    }

    /// <summary>The place the system keeps for a program's data, in Linux ~/.local/share/NAME.</summary>
    public static string SystemFolder(string program) => Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), program);

    /// <summary>The full path of a file; a name may not lead out of the folder.</summary>
    public static string Full(string name)
    {
        var path = Path.GetFullPath(Path.Combine(Folder, name));
        if (path != Folder && !path.StartsWith(Path.EndsInDirectorySeparator(Folder) ? Folder : Folder + Path.DirectorySeparatorChar, StringComparison.Ordinal))
            throw new ArgumentException($"\"{name}\" leads out of the data folder.");
        return path;
    }

    /// <summary>The name under which <see cref="Write(string, ReadOnlySpan{byte}, bool)"/> keeps the copy before the last.</summary>
    public static string Previous(string name) => name + ".old";

    public static bool Exists(string name) => File.Exists(Full(name));

    /// <summary>The file's bytes, or null without a file.</summary>
    public static byte[] Read(string name)
    {
        var path = Full(name);
        // A pipe has no length, and whoever reads it waits for ever.
        return !File.Exists(path) ? null : new FileInfo(path).Length == 0 ? [] : File.ReadAllBytes(path);
    }

    /// <summary>The file's text, or null without a file.</summary>
    public static string ReadText(string name)
    {
        var path = Full(name);
        return File.Exists(path) ? File.ReadAllText(path) : null;
    }

    public static void Write(string name, string text, bool keepPrevious = false) => Write(name, Encoding.UTF8.GetBytes(text), keepPrevious);

    /// <param name="beforeReplacing">Called once the new file is on the disk, while the old one still has its name.</param>
    public static void Write(string name, ReadOnlySpan<byte> bytes, bool keepPrevious = false, Action beforeReplacing = null)
    {
        var path = Full(name);
        var fresh = path + ".new";
        lock (writing)
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path));
            using (var file = new FileStream(fresh, FileMode.Create, FileAccess.Write, FileShare.None, bufferSize: 0))
            {
                file.Write(bytes);
                file.Flush(flushToDisk: true);
            }
            beforeReplacing?.Invoke();
            if (keepPrevious && File.Exists(path))
                File.Replace(fresh, path, Previous(path));
            else
                File.Move(fresh, path, overwrite: true);
            SyncFolder(Path.GetDirectoryName(path));
        }
    }

    public static void Delete(string name)
    {
        lock (writing)
        {
            var path = Full(name);
            if (File.Exists(path))
                File.Delete(path);
        }
    }

    /// <summary>A new name is safe from a power cut only once the folder is on the disk, too.</summary>
    static void SyncFolder(string path)
    {
        if (!OperatingSystem.IsLinux() || OpenFile(path, 0) is not (>= 0 and var descriptor))
            return;
        _ = Sync(descriptor);
        _ = CloseFile(descriptor);
    }

    [DllImport("libc", EntryPoint = "open")]
    static extern int OpenFile([MarshalAs(UnmanagedType.LPUTF8Str)] string path, int flags);

    [DllImport("libc", EntryPoint = "fsync")]
    static extern int Sync(int descriptor);

    [DllImport("libc", EntryPoint = "close")]
    static extern int CloseFile(int descriptor);
}
