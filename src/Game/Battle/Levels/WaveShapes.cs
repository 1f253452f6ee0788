using System.Text.Json.Nodes;

namespace Torvane;

/// <summary>
/// The figures that waves are made of, each a few words long: "rows": ["crab*4", "dart*13"]. They are spelled out as groups, and groups that a
/// wave has besides come after them.
/// </summary>
static class WaveShapes
{
    const int Columns = 13;

    /// <param name="Words">What may be said besides the figure itself.</param>
    readonly record struct Shape(string[] Words, Func<JsonObject, IEnumerable<JsonObject>> Groups);

    /// <summary>What every wave can have.</summary>
    static readonly HashSet<string> common = ["name", "sway", "bob", "corners", "march", "spin", "rockets", "divers", "hazard", "hazards", "power", "super"];

    static readonly HashSet<string> ofRocks = ["speed", "hp", "drop"];

    static readonly Dictionary<string, Shape> shapes = new()
    {
        ["groups"] = new([], static _ => []),
        ["rocks"] = new([.. ofRocks], static _ => []),
        ["boss"] = new([], static _ => []),
        ["rows"] = new(["path"], Rows),
        ["wheel"] = new(["round"], Wheel),
        ["escort"] = new(["by"], Escort),
        ["train"] = new(["path", "guard"], Train),
        ["gates"] = new(["who"], Gates),
        ["streams"] = new(["who"], Streams),
        ["snake"] = new(["guard"], Snake),
        ["ambush"] = new(["guard"], Ambush),
        ["block"] = new([], Block),
        ["lanes"] = new(["who"], Lanes),
        ["shower"] = new(["path", "guard"], Shower),
        ["galaxy"] = new(["round"], Galaxy),
        ["doors"] = new(["behind"], Doors),
        ["drawing"] = new(["who", "path"], Drawing),
        ["pictures"] = new(["who", "every", "dive", "guarded"], Pictures),
    };

    /// <summary>What a wave is called after: its figure, or "groups".</summary>
    public static string Of(JsonObject wave) => shapes.Keys.Where(wave.ContainsKey).OrderBy(static name => name == "groups").FirstOrDefault()
        ?? throw new LevelFault(wave, $"A wave needs one of {string.Join(", ", shapes.Keys)}.");

    public static void SpellOut(JsonObject wave)
    {
        var name = Of(wave);
        var shape = shapes[name];
        foreach (var (word, value) in wave)
            if (word != name && word != "groups" && !common.Contains(word) && !shape.Words.Contains(word))
                throw new LevelFault(value ?? wave, $"Nobody knows what \"{word}\" is in a wave of {name}.");
        JsonObject[] made = [.. shape.Groups(wave)];
        if (made.Length == 0)
        {
            if ((wave["power"] ?? wave["super"]) is { } lost)
                throw new LevelFault(lost, "A wave of groups alone says in them who carries it.");
            return;
        }
        Arm(wave, made);
        var written = wave["groups"]?.DeepClone().AsArray() ?? [];
        wave["groups"] = new JsonArray([.. made, .. written.Select(static group => group.DeepClone())]);
    }

    /// <summary>What can be asked only when the game's templates are known; levels may be read before that.</summary>
    public static JsonObject Check(JsonObject wave) => !wave.ContainsKey("hazard") || Content.Exists(wave["hazard"].ToString()) ? wave
        : throw new LevelFault(wave["hazard"], $"There is no template \"{wave["hazard"]}\".");

    /// <summary>Its power-ups go one to each group in turn, the super power to the first.</summary>
    static void Arm(JsonObject wave, JsonObject[] groups)
    {
        const int Usual = 2;
        var power = wave.ContainsKey("power") ? wave["power"].ToInt() : Usual;
        for (var i = 0; i < groups.Length; i++)
            if ((power + groups.Length - 1 - i) / groups.Length is > 0 and var share)
                groups[i]["power"] = share;
        if (wave.ContainsKey("super"))
            groups[0]["super"] = wave["super"].ToInt();
    }

    /// <summary>From the top down. More than seven stand in two lines.</summary>
    static IEnumerable<JsonObject> Rows(JsonObject wave)
    {
        string[] ways = ["drop", "swoop", "-dip", "-swoop", "loop"];
        const float Top = 4.7f, Line = 0.9f, Between = 1.35f;
        var top = Top;
        var rows = wave["rows"].AsArray();
        for (var i = 0; i < rows.Count; i++)
        {
            var (who, count) = Read(rows[i]);
            var lines = Lines(count);
            var path = wave["path"] is JsonArray each ? each[i].ToString() : (string)wave["path"] ?? ways[i % ways.Length];
            yield return new()
            {
                ["who"] = who, ["form"] = lines, ["at"] = Place(0, top - (lines.Count - 1) * Line / 2),
                ["path"] = path, ["gap"] = count > 5 ? 0.1 : 0.2, ["after"] = 0.4 * i,
            };
            top -= (lines.Count - 1) * Line + Between;
        }
    }

    /// <summary>A ring that begins to turn, and what it keeps in its middle.</summary>
    static IEnumerable<JsonObject> Wheel(JsonObject wave)
    {
        const int Middle = 6, Height = 5;
        var (who, count) = Read(wave["wheel"]);
        var lines = Enumerable.Range(0, Height).Select(static _ => new string(' ', Columns).ToCharArray()).ToArray();
        for (var i = 0; i < count; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / count + 0.01f);
            lines[(int)MathF.Round(2 - 2 * sin)][(int)MathF.Round(Middle + 4 * cos)] = 'x';
        }
        if (!wave.ContainsKey("spin"))
            wave["spin"] = 4;
        yield return new()
        {
            ["who"] = who, ["form"] = new JsonArray([.. lines.Select(static line => (JsonNode)new string(line))]), ["at"] = Place(0, 2.9f),
            ["path"] = "loop", ["order"] = "round", ["gap"] = 0.14, ["isSwappedEnemy"] = true,
        };
        if (wave.ContainsKey("round"))
            yield return Guard(wave["round"], 2.9f, 0.8f);
    }

    /// <summary>A big one, and a swarm that circles round it.</summary>
    static IEnumerable<JsonObject> Escort(JsonObject wave)
    {
        var (escort, count) = Read(wave["by"]);
        var big = Guard(wave["escort"], 4.1f, 0);
        big["speed"] = 4;
        yield return big;
        yield return new() { ["who"] = escort, ["count"] = count, ["path"] = "orbit", ["gap"] = 0.38, ["speed"] = 3.4, ["after"] = 0.5 };
    }

    /// <summary>One behind the other across the field.</summary>
    static IEnumerable<JsonObject> Train(JsonObject wave)
    {
        var (who, count) = Read(wave["train"]);
        yield return new() { ["who"] = who, ["count"] = count, ["path"] = (string)wave["path"] ?? "slalom", ["gap"] = 0.42, ["speed"] = 3.1 };
        if (wave.ContainsKey("guard"))
            yield return Guard(wave["guard"], 4.7f, 0.5f);
    }

    /// <summary>Walls that fall, each with a hole at its place: 0 is the left one, 5 the right one.</summary>
    static IEnumerable<JsonObject> Gates(JsonObject wave)
    {
        const int Stones = 7;
        const float Between = 1.8f;
        var holes = wave["gates"].AsArray();
        for (var i = 0; i < holes.Count; i++)
        {
            var hole = holes[i].ToInt();
            var wall = string.Join(' ', Enumerable.Range(0, Stones).Select(stone => stone == hole || stone == hole + 1 ? ' ' : 'x'));
            yield return new()
            {
                ["who"] = Turn(wave["who"], i), ["form"] = new JsonArray(wall), ["at"] = Place(0, -0.8f),
                ["path"] = "rain", ["speed"] = 2.1, ["after"] = i * Between, ["timeLoop"] = 5,
            };
        }
    }

    /// <summary>Rivers at the heights that it names, each against the one above.</summary>
    static IEnumerable<JsonObject> Streams(JsonObject wave)
    {
        var heights = wave["streams"].AsArray();
        for (var i = 0; i < heights.Count; i++)
        {
            var (who, count) = Read(Turn(wave["who"], i));
            yield return new()
            {
                ["who"] = who, ["count"] = count, ["at"] = Place(0, heights[i].ToFloat()), ["path"] = i % 2 == 0 ? "river" : "-river",
                ["gap"] = MathF.Round(5f / count, 2), ["speed"] = 3.1, ["after"] = 0.3 * i,
            };
        }
    }

    /// <summary>Two chains that wind down the field side by side.</summary>
    static IEnumerable<JsonObject> Snake(JsonObject wave)
    {
        var (who, count) = Read(wave["snake"]);
        yield return new() { ["who"] = who, ["count"] = count, ["at"] = Place(-1.7f, 0), ["path"] = "snake", ["gap"] = 0.44, ["speed"] = 3, ["twin"] = true };
        if (wave.ContainsKey("guard"))
            yield return Guard(wave["guard"], 4.7f, 0.5f);
    }

    /// <summary>They come out of nothing, all over the upper half.</summary>
    static IEnumerable<JsonObject> Ambush(JsonObject wave)
    {
        var (who, count) = Read(wave["ambush"]);
        yield return new() { ["who"] = who, ["form"] = Lines(count), ["at"] = Place(0, 2.6f), ["gap"] = 0.12, ["isNewApear"] = 1, ["durationMove"] = 1 };
        if (wave.ContainsKey("guard"))
            yield return Guard(wave["guard"], 4.7f, 0.5f);
    }

    /// <summary>Rows that stand close together, and march.</summary>
    static IEnumerable<JsonObject> Block(JsonObject wave)
    {
        const float Top = 4.7f, Line = 0.95f, Depth = 4;
        if (!wave.ContainsKey("march"))
            wave["march"] = Depth;
        var rows = wave["block"].AsArray();
        for (var i = 0; i < rows.Count; i++)
        {
            var (who, count) = Read(rows[i]);
            yield return new()
            {
                ["who"] = who, ["form"] = Close(count), ["at"] = Place(0, Top - i * Line),
                ["path"] = i % 2 == 0 ? "side" : "-side", ["gap"] = 0.08, ["after"] = 0.2 * i,
            };
        }
    }

    /// <summary>Columns that fall one after the other, each down its lane: 0 is the left one, 5 the right one. Some may fall together.</summary>
    static IEnumerable<JsonObject> Lanes(JsonObject wave)
    {
        const float Left = -2.75f, Width = 1.1f, Beat = 1.2f;
        var beats = wave["lanes"].AsArray();
        for (var i = 0; i < beats.Count; i++)
        {
            var (who, count) = Read(Turn(wave["who"], i));
            foreach (var lane in beats[i] as JsonArray ?? [beats[i].DeepClone()])
                yield return new()
                {
                    ["who"] = who, ["count"] = count, ["at"] = Place(Left + lane.ToInt() * Width, 0),
                    ["path"] = "rain", ["speed"] = 3.6, ["gap"] = 0.28, ["after"] = i * Beat,
                };
        }
    }

    /// <summary>They fall one by one, never where the last ones fell.</summary>
    static IEnumerable<JsonObject> Shower(JsonObject wave)
    {
        const float Golden = 0.618f, Width = 5.8f;
        var (who, count) = Read(wave["shower"]);
        for (var i = 0; i < count; i++)
            yield return new()
            {
                ["who"] = who, ["at"] = Place((Golden * i % 1 - 0.5f) * Width, 0),
                ["path"] = (string)wave["path"] ?? "rain", ["speed"] = 3.4, ["after"] = 0.34 * i,
            };
        if (wave.ContainsKey("guard"))
            yield return Guard(wave["guard"], 4.7f, 0.5f);
    }

    /// <summary>Two arms that wind round a middle, in and out again.</summary>
    static IEnumerable<JsonObject> Galaxy(JsonObject wave)
    {
        var (who, count) = Read(wave["galaxy"]);
        foreach (var arm in (string[])["arm", "other arm"])
            yield return new() { ["who"] = who, ["count"] = (count + 1) / 2, ["path"] = arm, ["gap"] = 0.3, ["speed"] = 3.4 };
        if (wave.ContainsKey("round"))
            yield return Guard(wave["round"], 2.6f, 0.5f);
    }

    /// <summary>Two wings of a gate that open and close before those who stand behind them.</summary>
    static IEnumerable<JsonObject> Doors(JsonObject wave)
    {
        const int Columns = 2;
        var (who, count) = Read(wave["doors"]);
        yield return new()
        {
            ["who"] = who, ["form"] = new JsonArray([.. Enumerable.Repeat("x x", Math.Max(1, count / 2 / Columns)).Select(static line => (JsonNode)line)]),
            ["at"] = Place(-1.05f, 2), ["path"] = "door", ["speed"] = 1.9, ["twin"] = true,
        };
        if (wave.ContainsKey("behind"))
        {
            var (guarded, some) = Read(wave["behind"]);
            yield return new() { ["who"] = guarded, ["form"] = Close(some), ["at"] = Place(0, 4.3f), ["path"] = "drop", ["gap"] = 0.2 };
        }
    }

    /// <summary>Something drawn, each letter another kind. It comes at once, so that it is seen before it is shot to pieces.</summary>
    static IEnumerable<JsonObject> Drawing(JsonObject wave)
    {
        foreach (var (letter, who) in wave["who"].AsObject())
            yield return new()
            {
                ["who"] = who.DeepClone(), ["form"] = wave["drawing"].DeepClone(), ["mark"] = letter,
                ["at"] = Place(0, 2.9f), ["path"] = (string)wave["path"] ?? "drop", ["gap"] = 0.02,
            };
    }

    /// <summary>A row of few that stand close together.</summary>
    static JsonArray Close(int count) => new(string.Join(' ', Enumerable.Repeat('x', count)));

    /// <summary>A swarm that draws one picture after another; after the last one it may dive.</summary>
    static IEnumerable<JsonObject> Pictures(JsonObject wave)
    {
        const float Usual = 2.4f;
        JsonNode[] all = [.. wave["pictures"].AsArray().Select(static picture => (picture is JsonArray ? picture : WaveTables.Formation(picture)).DeepClone())];
        var every = wave.ContainsKey("every") ? wave["every"].ToFloat() : Usual;
        var group = new JsonObject
        {
            ["who"] = Turn(wave["who"], 0), ["form"] = all[0], ["next"] = new JsonArray(all[1..]), ["at"] = Place(0, 3),
            ["path"] = "fan", ["gap"] = 0.06, ["durationTransit"] = every, ["durationNextPointV2"] = 0.7, ["restV2"] = every,
        };
        if (wave.ContainsKey("dive"))
            (group["jumpToChar"], group["delayJump"]) = (true, 0.6);
        if (wave.ContainsKey("guarded"))
            group["protectedEne"] = true;
        yield return group;
    }

    /// <summary>A row of few that drops in from above.</summary>
    static JsonObject Guard(JsonNode said, float y, float after)
    {
        var (who, count) = Read(said);
        return new() { ["who"] = who, ["form"] = Lines(count), ["at"] = Place(0, y), ["path"] = "drop", ["gap"] = 0.3, ["after"] = after };
    }

    /// <summary>Draws so many side by side, as wide as the field; from eight on in staggered lines.</summary>
    static JsonArray Lines(int count)
    {
        const int Most = 7;
        var lines = new JsonArray();
        for (var rows = (count + Most - 1) / Most; count > 0; rows--)
        {
            var here = (count + rows - 1) / rows;
            var step = here == 1 ? 1 : Math.Min(6, (Columns - 1) / (here - 1));
            var line = string.Join(new string(' ', step - 1), Enumerable.Repeat('x', here));
            lines.Add(line.PadLeft((Columns + line.Length) / 2).PadRight(Columns));
            count -= here;
        }
        return lines;
    }

    /// <summary>"dart*13": who, and how many.</summary>
    static (string Who, int Count) Read(JsonNode said)
    {
        var parts = said.ToString().Split('*');
        return parts.Length == 1
            ? (parts[0], 1)
            : int.TryParse(parts[1], out var count) && count > 0 ? (parts[0], count)
            : throw new LevelFault(said, $"How many are \"{said}\"?");
    }

    /// <summary>One of a list, in turn, or always the same.</summary>
    static string Turn(JsonNode said, int turn) => (said is JsonArray list ? list[turn % list.Count] : said)?.ToString() ?? "";

    static JsonArray Place(float x, float y) => new(x, y);
}
