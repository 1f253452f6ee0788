using System.Text.Json;
using System.Text.Json.Nodes;

namespace Torvane;

/// <summary>A level as its file has it, with the curve's strength put in and the shapes of its waves spelled out.</summary>
sealed class LevelFile
{
    const string Missions = "levels/Missions";

    static readonly HashSet<string> words = ["hard", "dive", "waves", "flown", "like"];
    static readonly Dictionary<string, LevelFile> read = [];

    readonly string path, text;
    readonly Dictionary<int, Exception> faults = [];

    public JsonObject Data { get; }

    public JsonArray Waves { get; }

    /// <summary>So many of them are the level's own. Endless runs and challenges know the others, too.</summary>
    public int Flown => Data.ContainsKey("flown") ? Data["flown"].ToInt() : Waves.Count;

    /// <summary>The level of the campaign that is as hard.</summary>
    public int Level { get; }

    /// <param name="level">Whose strength its enemies have; a mission says that by itself.</param>
    internal LevelFile(string path, string text, int level)
    {
        (this.path, this.text) = (path, text);
        Data = Parse(path, text);
        Waves = Data["waves"] as JsonArray ?? throw Told(new LevelFault(Data, "A level lacks \"waves\"."));
        if (Data.FirstOrDefault(static member => !words.Contains(member.Key)) is { Key: { } stranger })
            throw Told(new LevelFault(Data[stranger], $"Nobody knows what \"{stranger}\" is."));
        var isMission = Data.ContainsKey("like");
        Level = isMission ? Data["like"].ToInt() : level;
        var curve = DifficultyCurve.Of(Level);
        (isMission ? curve.OfMission() : curve).Harden(Data);
        for (var number = 1; number <= Waves.Count; number++)
            try
            {
                WaveShapes.SpellOut(Waves[number - 1].AsObject());
            }
            catch (Exception exception)
            {
                faults[number] = exception;
            }
    }

    /// <summary>By the name of a level, "Level5"; null where there is none that can be read.</summary>
    public static LevelFile Find(string name)
    {
        if (read.TryGetValue(name, out var file))
            return file;
        try
        {
            var isOfCampaign = name.StartsWith("Level", StringComparison.Ordinal) & int.TryParse(name.AsSpan(Math.Min(5, name.Length)), out var level);
            var path = $"{(isOfCampaign ? Chapter.OfLevel(level)?.Folder : Missions)}/{name}.json";
            if (Content.Text(path) is { } text)
                file = new(path, text, level);
        }
        catch (FormatException exception)
        {
            Log.Error(exception.Message);
        }
        return read[name] = file;
    }

    /// <summary>What somebody wrote by hand. A mistake in it is told with its line.</summary>
    public static JsonObject Parse(string path, string text)
    {
        try
        {
            return JsonNode.Parse(text).AsObject();
        }
        catch (Exception exception) when (exception is JsonException or InvalidOperationException)
        {
            throw new FormatException($"content/{path}:{(exception as JsonException)?.LineNumber + 1 ?? 1}: {exception.Message}");
        }
    }

    /// <summary>Reads something of a wave. What is wrong there is told with the file and the line.</summary>
    public T Read<T>(int number, Func<JsonObject, T> part)
    {
        try
        {
            return faults.TryGetValue(number, out var fault) ? throw fault : part(WaveShapes.Check(Waves[number - 1].AsObject()));
        }
        catch (Exception exception)
        {
            throw Told(exception as LevelFault ?? new LevelFault(Waves[number - 1], exception.Message));
        }
    }

    FormatException Told(LevelFault fault) => new($"content/{path}:{LevelFault.Line(text, fault.Place)}: {fault.Message}");
}
