using System.Text.Json;

namespace Torvane;

/// <summary>
/// The developers' log. A line carries its owner's tag and colour; "WKDebug.json" in the data folder switches tags and
/// sets colours from the next start on. Ordinary lines are for development runs, errors are always written.
/// </summary>
public static class WKDebug
{
    /// <summary>The settings file.</summary>
    public class WKDebugConfig
    {
        public Dictionary<DevId, bool> logEnabledDevs { get; set; } = Enum.GetValues<DevId>().ToDictionary(dev => dev, _ => true);

        public Dictionary<DevId, string> logHexColors { get; set; } = new()
        {
            [DevId.NONE] = "CCCCCC",
            [DevId.Velko] = "CCCCCC",
            [DevId.Quessa] = "FFAE00",
            [DevId.Pavo] = "CCCCCC",
            [DevId.Sibrel] = "00ABFF",
            [DevId.Torm] = "25CC4A",
            [DevId.Marouk] = "E03C7A",
            [DevId.Lestrel] = "B4D7FF",
        };
    }

    const string configPath = "WKDebug.json";
    const int SplitLength = 1000;

    /// <summary>Shows the log on the screen.</summary>
    public static bool showLogWindow;

    /// <summary>Enemies show their health as numbers.</summary>
    public static bool showEnemyHp;

    /// <summary>The player's ship keeps a log of its deaths.</summary>
    public static bool publicDebugLog;

    /// <summary>More lines about what touches the player's ship.</summary>
    public static bool publicLogExtra;

    /// <summary>The battle shows how long its waves took.</summary>
    public static bool showWaveTimes;

    /// <summary>Writes long texts in pieces, for log viewers that cut them off.</summary>
    public static bool useLogSplit;

    static readonly Dictionary<Color, string> hexColors = [];
    static WKDebugConfig debugConfig;

    /// <summary>Whether ordinary lines are written, where the developers' panel exists.</summary>
    public static bool logging { get; set; }

    public static bool isTestingShipUI => Scenes.Current == "TestUIShip";

    public static void Log(DevId dev, string str, bool stackTrace = false)
    {
        if (!logging)
            return;
        LoadSettings();
        if (debugConfig.logEnabledDevs.GetValueOrDefault(dev, true))
            Log(debugConfig.logHexColors.GetValueOrDefault(dev), $"[{dev}] {str}", stackTrace);
    }

    public static void Log(Color color, string str, bool stackTrace = false)
    {
        if (!logging)
            return;
        if (!hexColors.TryGetValue(color, out var colorHex))
            hexColors[color] = colorHex = color.ToHex();
        Log(colorHex, str, stackTrace);
    }

    /// <summary>The colour is six digits, or nothing.</summary>
    public static void Log(string colorHex, string str, bool stackTrace = false)
    {
        if (logging && WKDebugHotkey.instance != null)
            LogSplit(stackTrace ? $"{str}\n\n{Environment.StackTrace}" : str, colorHex: colorHex);
    }

    public static void LogError(string str) =>
        LogSplit($"av{WKUtils.AppVersion} uv{UpdateProfileBehaviour.CLIENT_VERSION} {str}\n\n{Environment.StackTrace}", isError: true);

    public static void LogSplit(string str, bool isError = false, string colorHex = null)
    {
        for (; useLogSplit && str.Length > SplitLength; colorHex = null)
        {
            Write(str[..SplitLength]);
            str = " " + str[SplitLength..];
        }
        Write(str);
        if (isError && !useLogSplit)
            LogColor(colorHex, str);

        void Write(string text)
        {
            if (isError)
                Engine.Log.Error(text);
            else
                LogColor(colorHex, text);
        }
    }

    public static void LogColor(string colorHex, string str) =>
        Engine.Log.Info(colorHex == null ? str : $"<color=#{colorHex}>{str}</color>");

    /// <summary>Reads the settings once in a run.</summary>
    public static void LoadSettings(bool useDefault = false)
    {
        if (debugConfig == null && !useDefault)
            ReadConfig();
        debugConfig ??= new();
    }

    public static void ReadConfig()
    {
        Engine.Log.Info("Reading debug config file: " + configPath);
        debugConfig = new();
        try
        {
            if (Files.ReadText(configPath) is { Length: > 0 } text
                && JsonSerializer.Deserialize<WKDebugConfig>(text) is { logEnabledDevs: not null, logHexColors: not null } read)
                debugConfig = read;
        }
        catch (Exception exception) when (exception is JsonException or IOException)
        {
            Engine.Log.Warn($"{configPath} cannot be read, so every tag is on: {exception.Message}");
        }
    }

    /// <summary>Leaves a file to edit.</summary>
    public static void WriteConfig()
    {
        Engine.Log.Info("Writing debug config file: " + configPath);
        LoadSettings();
        Files.Write(configPath, JsonSerializer.Serialize(debugConfig));
    }
}
