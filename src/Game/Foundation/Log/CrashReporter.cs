/*
 * Posts logged errors as JSON to the address in the settings, for the listed accounts. Apply
 * creates, updates or destroys the single instance. Hear only queues lines, on whichever thread
 * logs them, and OnLateFrame sends them within a limit per minute. A mark file, written on waking
 * and deleted on quitting or destruction, lets the next run see that this one broke off.
 */
using System.Collections.Concurrent;
using System.Diagnostics;

namespace Torvane;

/// <summary>
/// Tells the makers what goes wrong on the machines of a few players. <see cref="ExtraConfig"/> names these and the address. Also a run that broke off is told,
/// by the next one.
/// </summary>
public sealed class CrashReporter : Component
{
    const string RunMark = "Running";
    const float Minute = 60;

    static CrashReporter instance;

    readonly ConcurrentQueue<LogLine> heard = new();
    readonly Stopwatch age = Stopwatch.StartNew();
    ExtraConfig settings;
    double beganMinute;
    int frames, sent;

    /// <summary>Begins or, where the settings do not want it, ends.</summary>
    public static void Apply(ExtraConfig settings)
    {
        // Needs an https address and the current id in the list; a missing list counts as no.
        var isWanted = WebImage.IsOnWeb(settings.bta) && settings.btus?.Contains(WKEncryptedData.GetCurrentId()) == true;
        if (isWanted && instance == null)
            new SceneObject("Crash reporter") { new DontDesTroyObject(), new CrashReporter { settings = settings } }.Place();
        else if (isWanted)
            instance.settings = settings;
        else if (instance != null)
            instance.Host.Destroy();
    }

    protected override void OnWake()
    {
        instance = this;
        Log.Written += Hear;
        if (!settings.btcnc)
            return;
        // Read before the mark is overwritten below, since a file still there means the last run
        // never cleaned up. This report counts towards the first minute's limit.
        if (Files.ReadText(RunMark) is { } version)
            Send($"The last run, of version {version}, broke off", null);
        Files.Write(RunMark, WKUtils.AppVersion);
    }

    protected override void OnLateFrame()
    {
        frames++;
        // The current frame is already part of the new minute, so frames restarts at 1.
        if (age.Elapsed.TotalSeconds - beganMinute > Minute)
            (beganMinute, frames, sent) = (age.Elapsed.TotalSeconds, 1, 0);
        // The queue is emptied even past the limit: with a limit of 3 and five lines waiting,
        // three are sent and two are dropped, not delayed.
        while (heard.TryDequeue(out var line))
            if (sent < settings.btrpm)
                Send(line.Text, line.Exception);
    }

    protected override void OnQuit() => Files.Delete(RunMark);

    protected override void OnDestroyed()
    {
        Log.Written -= Hear;
        Files.Delete(RunMark);
        if (instance == this)
            instance = null;
    }

    /// <summary>On any thread.</summary>
    void Hear(LogLine line)
    {
        // Errors that carry an exception pass only if bthuhe is set.
        if (line.Level == LogLevel.Error && (line.Exception == null || settings.bthuhe))
            heard.Enqueue(line);
    }

    void Send(string text, Exception exception)
    {
        sent++;
        var report = new Dictionary<string, object>
        {
            ["account"] = WKEncryptedData.GetCurrentId(), ["version"] = WKUtils.AppVersion,
            ["system"] = Environment.OSVersion.VersionString, ["text"] = text, ["exception"] = exception?.ToString(),
        };
        // Frames are averaged over the current minute so far: 1800 in 30 seconds give 60. The
        // lower bound avoids dividing by zero.
        if (settings.btps)
            (report["frameRate"], report["megabytes"]) = (Math.Round(frames / Math.Max(0.001, age.Elapsed.TotalSeconds - beganMinute)),
                Environment.WorkingSet >> 20);
        Web.Post(settings.bta, ConfigJson.Write(report), timeout: Minute);
    }
}
