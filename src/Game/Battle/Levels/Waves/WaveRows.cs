using System.Text.Json.Nodes;

namespace Torvane;

/// <summary>
/// Spells out the waves of the levels' files. A wave there is a few groups, "seven darts along this path into that formation", whose kinds,
/// paths and formations have names and are used again; here each enemy gets a record of its own, which also tells its flight.
/// </summary>
static class WaveRows
{
    /// <summary>So many enemies fill the field by themselves.</summary>
    public const int Crowd = 30;

    const string Flights = "Paths/";
    const float EntrySpeed = 6.5f, CrossingSpeed = 2.6f, Above = 9;

    /// <summary>Who flies in begins just beyond the edge: nobody waits for him.</summary>
    static readonly Vector2 outside = new(4.3f, 7);

    /// <summary>Shots of a group are this share of their period apart, so that no two coincide.</summary>
    const float Golden = 0.618f;

    /// <summary>Members of a group leave it one after the other, never together.</summary>
    const float BetweenAttacks = 1.3f;

    static readonly string[] attacks = ["delayJump", "delayStartMoveAround", "timeDelayMoveSquid"];

    /// <summary>All that a record can say, and what it says where nobody says anything else.</summary>
    static readonly JsonObject plain = new()
    {
        ["Hp"] = 10, ["point"] = 10, ["typeEnemy"] = 0, ["bigEnemy"] = 0,
        ["isDrop"] = true, ["percentDrop"] = 4, ["dropType"] = 0, ["dropBonusEnemy"] = 0,
        ["isFire"] = false, ["isLoop"] = true, ["timeLoop"] = 4, ["delayStartFire"] = 0.5, ["speedBullet"] = 4, ["isFireBomb"] = false,
        ["isFrozenAttack"] = false, ["elemTrailType"] = 0, ["elemDBombType"] = 0, ["isV2Behave"] = false, ["typeV2Behave"] = 0, ["template"] = "",
        ["isShield"] = false, ["timeDelayShield"] = 0, ["delayDisableShield"] = 0, ["protectedEne"] = false,

        ["isCuver"] = true, ["loopPath"] = false, ["isNewApear"] = 0, ["delayTimeStart"] = 0, ["durationMove"] = 1,
        ["hitToFly"] = false, ["durationHit"] = 2, ["jumpToChar"] = false, ["delayJump"] = 5, ["flyEndless"] = 0,
        ["moveToChar"] = false, ["durationMoveToChar"] = 2.5, ["newType"] = false,
        ["isSquidMove"] = false, ["timeDelayMoveSquid"] = 1, ["durationSquidMove"] = 1.6, ["durationBetweentSquidMove"] = 1.2,
        ["isMoveRound"] = false, ["isLoopMoveAroud"] = true, ["delayStartMoveAround"] = 3, ["delayNextMoveAround"] = 4,
        ["isSwapped"] = false, ["nextSwad"] = 2,
        ["isSwappedEnemy"] = false, ["durationSwap"] = 0.8, ["totalPointSwapp"] = 0, ["idSwapp"] = 0,
        ["isMoveType2"] = false, ["durationTransit"] = 4, ["durationNextPointV2"] = 1.2, ["durationMove2"] = 0.1, ["speedMove2"] = 0, ["restV2"] = 0,
        ["isTeleEnemy"] = false, ["timeBetwenMove"] = 0, ["durationMoveTele"] = 1.5,
    };

    /// <summary>Who does not do the first of these needs nothing of the others either: most records stay half as long.</summary>
    static readonly string[][] parts =
    [
        ["isShield", "timeDelayShield", "delayDisableShield"],
        ["isSquidMove", "timeDelayMoveSquid", "durationSquidMove", "durationBetweentSquidMove"],
        ["isMoveRound", "isLoopMoveAroud", "delayStartMoveAround", "delayNextMoveAround"],
        ["isSwapped", "nextSwad"],
        ["isSwappedEnemy", "durationSwap", "totalPointSwapp", "idSwapp"],
        ["isMoveType2", "durationTransit", "durationNextPointV2", "durationMove2", "speedMove2", "restV2"],
        ["isTeleEnemy", "timeBetwenMove", "durationMoveTele"],
    ];

    /// <summary>What a group says of all its members together.</summary>
    static readonly HashSet<string> words =
        ["who", "count", "form", "mark", "at", "order", "next", "path", "speed", "gap", "after", "again", "twin", "power", "super", "fire"];

    /// <summary>The records of "Level2-3", also as "Paths/Level2-3". Nothing where there is no such wave.</summary>
    public static JsonNode Read(string name)
    {
        var (level, number) = LevelContent.FindWave(name.StartsWith(Flights, StringComparison.Ordinal) ? name[Flights.Length..] : name);
        return number == 0 ? null : level.Read(number, _ => Write(level.Data, number));
    }

    public static JsonArray Write(JsonObject level, int number)
    {
        var records = new JsonArray();
        var health = Health(level, number);
        foreach (var group in level["waves"][number - 1]["groups"].AsArray())
        {
            var (more, each) = group.ContainsKey("again") ? (group["again"][0].ToInt(), group["again"][1].ToFloat()) : default;
            for (var turn = 0; turn <= more; turn++)
            {
                WriteGroup(records, group, health, mirrored: false, turn * each);
                if (group.ContainsKey("twin"))
                    WriteGroup(records, group, health, mirrored: true, turn * each);
            }
        }
        return records;
    }

    /// <summary>The record of a single one, by its kind.</summary>
    public static JsonObject One(string kind, float strength, Vector2 at = default)
    {
        var records = new JsonArray();
        WriteGroup(records, new JsonObject { ["who"] = kind, ["path"] = "drop", ["at"] = new JsonArray(at.X, at.Y) }, strength, mirrored: false, 0);
        return records[0].AsObject();
    }

    /// <summary>
    /// The records of a rock wave. Its rocks are drawn like a formation that falls as it stands: small "o", middle-sized "O", large "@", of iron "i", of
    /// powder "x", under current "z"; "c" is a hen, "C" an angry one and "e" an egg.
    /// </summary>
    public static JsonNode ReadRocks(string name)
    {
        var (level, number) = LevelContent.FindWave(name);
        return number == 0 ? null : level.Read(number, wave => WriteRocks(wave, Health(level.Data, number)));
    }

    static JsonArray WriteRocks(JsonObject wave, float strength)
    {
        const string Sizes = "oO@ix";
        const int Large = 3;
        var (speed, health) = (Number(wave, "speed", 3), strength * Number(wave, "hp", 10));
        var drawing = Drawing(wave["rocks"]);
        var bottom = Formation.Places(drawing).Min(place => place.Y);
        var records = new JsonArray();
        for (var size = 0; size < Sizes.Length; size++)
            foreach (var place in Formation.Places(drawing, Sizes[size].ToString()))
                records.Add(new JsonObject
                {
                    ["x"] = place.X, ["delayTime"] = (place.Y - bottom) / speed, ["type"] = Math.Min(size + 1, Large), ["speed"] = speed,
                    ["hp"] = health * Math.Min(size + 1, Large), ["point"] = 10 * Math.Min(size + 1, Large),
                    ["isDrop"] = true, ["percentDrop"] = Number(wave, "drop", 4),
                    ["isIron"] = Sizes[size] == 'i', ["isExplose"] = Sizes[size] == 'x',
                });
        foreach (var (letter, who) in new[] { ("c", "Hen"), ("C", "AngryHen"), ("e", "HenEgg"), ("z", "ElectricRock") })
            foreach (var place in Formation.Places(drawing, letter))
                records.Add(new JsonObject
                {
                    ["x"] = place.X, ["delayTime"] = (place.Y - bottom) / speed, ["who"] = who, ["type"] = who == "ElectricRock" ? 2 : 1,
                    ["speed"] = speed, ["hp"] = health * 2, ["point"] = 30, ["isDrop"] = true, ["percentDrop"] = Number(wave, "drop", 4),
                });
        return records;
    }

    /// <summary>
    /// The same records, and for each who only crosses the field another one who does so from the other side, unless somebody comes from there already.
    /// </summary>
    public static JsonArray FromBothSides(JsonArray records)
    {
        if (records.Count > Crowd)
            return records;
        var flown = records.Select(Points).ToList();
        var all = records.DeepClone().AsArray();
        foreach (var record in records.Where(static record => record["loopPath"].ToBool()))
        {
            var points = Points(record).ConvertAll(Mirror);
            if (flown.Exists(points.SequenceEqual))
                continue;
            var other = record.DeepClone().AsObject();
            other["dropBonusEnemy"] = 0;
            WritePoints(other, points);
            all.Add(other);
        }
        return all;
    }

    /// <summary>The same records, but one of so many who have nothing of their own is of another kind, and as much stronger.</summary>
    public static JsonArray With(JsonArray records, string kind, int each)
    {
        string[] ofKind = ["typeEnemy", "template", "isFire", "isFireBomb", "timeLoop", "speedBullet", "point"];
        var said = WaveTables.Kind(kind);
        var all = records.DeepClone().AsArray();
        foreach (var record in all.Where(static record => IsPlain(new(record))).Where((_, i) => i % each == each / 2))
        {
            record["Hp"] = record["Hp"].ToInt() * said["Hp"].ToInt() / WaveTables.Kind("dart")["Hp"].ToInt();
            foreach (var word in ofKind)
                if (said[word] is { } value)
                    record[word] = value.DeepClone();
        }
        return all;
    }

    static bool IsPlain(WaveRecord record) => record.Whole("typeEnemy") is 0 or 2 or 5 && record.Text("template") == null
        && !Array.Exists(["isFire", "isV2Behave", "isTeleEnemy", "isSquidMove"], word => record.Flag(word, false));

    static List<Vector2> Points(JsonNode record) =>
        [.. Enumerable.Range(0, record["totalPaths"].ToInt()).Select(i => new Vector2(record["x" + i].ToFloat(), record["y" + i].ToFloat()))];

    static void WriteGroup(JsonArray records, JsonNode group, float health, bool mirrored, float later)
    {
        var common = Common(group);
        var places = Places(group, "form", mirrored);
        var next = group.ContainsKey("next") ? Pictures(group, mirrored) : null;
        int first = records.Count, power = mirrored ? 0 : (int)Number(group, "power", 0), super = mirrored ? 0 : (int)Number(group, "super", 0);
        for (var i = 0; i < places.Count; i++)
        {
            var record = common.DeepClone().AsObject();
            record["Hp"] = (int)MathF.Ceiling(health * record["Hp"].ToFloat());
            record["delayTimeStart"] = later + Number(group, "after", 0) + i * Number(group, "gap", 0);
            if (IsDue(i, super, places.Count))
                record["dropBonusEnemy"] = (int)DropBonusEnemy.super;
            else if (IsDue(i, power, places.Count))
                record["dropBonusEnemy"] = (int)DropBonusEnemy.bullet;
            WriteFlight(record, group, places, i, mirrored);
            if (!group.ContainsKey("fire"))
                record["delayStartFire"] = record["delayStartFire"].ToFloat() + Golden * i % 1 * record["timeLoop"].ToFloat();
            foreach (var key in attacks)
                if (record.ContainsKey(key))
                    record[key] = record[key].ToFloat() + i * BetweenAttacks;
            if (next != null)
                WritePoints(record, next.ConvertAll(picture => picture[i % picture.Count]), "totalPathsV2", "xV2", "yV2");
            if (record.ContainsKey("isSwappedEnemy"))
                JoinWheel(record, first, places.Count, i);
            records.Add(record);
        }
        if (group.ContainsKey("fire"))
            Drill(records, records.Count - places.Count, group["fire"]);
    }

    /// <summary>Lets a group fire by the beat: "together", or in a "row", one after the other. The last one to arrive gives the sign.</summary>
    static void Drill(JsonArray records, int first, JsonNode how)
    {
        const float Beat = 0.16f;
        var step = how.ToString() switch { "together" => 0, "row" => Beat, _ => throw new LevelFault(how, $"Nobody fires \"{how}\".") };
        var sign = records.Skip(first).Max(record => record["delayTimeStart"].ToFloat() + record["delayStartFire"].ToFloat());
        for (var i = first; i < records.Count; i++)
            records[i]["delayStartFire"] = sign - records[i]["delayTimeStart"].ToFloat() + (i - first) * step;
    }

    /// <summary>What all members of a group have: by their kind, and by the group's own words.</summary>
    static JsonObject Common(JsonNode group)
    {
        var record = plain.DeepClone().AsObject();
        Add(WaveTables.Kind(Said(group, "who")));
        Add(group);
        if (group.ContainsKey("next"))
            record["isMoveType2"] = true;
        foreach (var part in parts)
            if (!record[part[0]].ToBool())
                foreach (var key in part)
                    record.Remove(key);
        return record;

        void Add(JsonNode said)
        {
            foreach (var (key, value) in said.AsObject())
                if (record.ContainsKey(key))
                    record[key] = value.DeepClone();
                else if (said != group || !words.Contains(key))
                    throw new LevelFault(said[key], $"Nobody knows what \"{key}\" is.");
        }
    }

    /// <summary>What the group changes into: one formation, or several in turn.</summary>
    static List<List<Vector2>> Pictures(JsonNode group, bool mirrored) => group["next"] is JsonArray { Count: > 0 } all && all[0] is JsonArray
        ? [.. all.Select(picture => Places(group, "next", mirrored, picture))] : [Places(group, "next", mirrored)];

    static List<Vector2> Places(JsonNode group, string key, bool mirrored, JsonNode drawing = null)
    {
        drawing ??= group.ContainsKey(key) ? Drawing(group[key]) : new JsonArray("x");
        var at = group.ContainsKey("at") ? Point(group["at"]) : default;
        var places = Formation.Places(drawing, key == "form" && group.ContainsKey("mark") ? group["mark"].ToString() : null).ConvertAll(place => place + at);
        places = (group.ContainsKey("order") ? group["order"].ToString() : "") switch
        {
            "" => places,
            "back" => [.. Enumerable.Reverse(places)],
            "out" => [.. places.OrderBy(place => MathF.Abs(place.X - at.X))],
            "in" => [.. places.OrderByDescending(place => MathF.Abs(place.X - at.X))],
            "round" => [.. places.OrderBy(place => MathF.Atan2(place.Y - at.Y, place.X - at.X))],
            var order => throw new LevelFault(group["order"], $"Nobody knows the order \"{order}\"."),
        };
        // Without a formation they follow one another.
        if (key == "form" && group.ContainsKey("count"))
            places = [.. Enumerable.Repeat(places, group["count"].ToInt()).SelectMany(same => same)];
        return mirrored ? places.ConvertAll(Mirror) : places;
    }

    static void WriteFlight(JsonObject record, JsonNode group, List<Vector2> places, int index, bool mirrored)
    {
        var place = places[index];
        if (record.ContainsKey("isTeleEnemy"))
        {
            WritePoints(record, [.. places[index..], .. places[..index]]);
            return;
        }
        if (record["isNewApear"].ToInt() != 0)
        {
            if (record["isNewApear"].ToInt() == EnemyFlyObject.OnMark && record["template"].ToString() == "")
                throw new LevelFault(group["isNewApear"] ?? group,
                    "Only a kind with a template of its own comes by a mark; this one would wait above the field for ever.");
            WritePoints(record, [place with { Y = Above }, place]);
            return;
        }
        var said = Said(group, "path");
        var path = WaveTables.Path(said);
        mirrored ^= said.ToString().StartsWith('-');
        var isSmooth = !path.ContainsKey("straight");
        var isCrossing = path.ContainsKey("past");
        var points = path[isCrossing ? "past" : path.ContainsKey("to") ? "to" : "in"].AsArray().Select(Point).ToList();
        if (path.ContainsKey("again"))
            points = Repeat(points, path["again"]);
        if (mirrored)
            points = points.ConvertAll(Mirror);
        if (!path.ContainsKey("in"))
            points = points.ConvertAll(point => point + place);
        if (!isCrossing)
        {
            points[0] = Vector2.Clamp(points[0], -outside, outside);
            points.Add(place);
        }
        record["isCuver"] = isSmooth;
        record["loopPath"] = isCrossing;
        var seconds = new Route([.. points], isSmooth).Length / Number(group, "speed", isCrossing ? CrossingSpeed : EntrySpeed);
        record["durationMove"] = seconds;
        // Who flies in fires when it has arrived.
        if (!isCrossing)
            record["delayStartFire"] = record["delayStartFire"].ToFloat() + seconds;
        WritePoints(record, points);
    }

    /// <summary>"again": [2, 4, 3] flies the points 2 to 4 three times more.</summary>
    static List<Vector2> Repeat(List<Vector2> points, JsonNode again)
    {
        var (first, last) = (again[0].ToInt(), again[1].ToInt() + 1);
        return [.. points[..last], .. Enumerable.Repeat(points[first..last], again[2].ToInt()).SelectMany(round => round), .. points[last..]];
    }

    static void WritePoints(JsonObject record, List<Vector2> points, string count = "totalPaths", string x = "x", string y = "y")
    {
        record[count] = points.Count;
        for (var i = 0; i < points.Count; i++)
            (record[x + i], record[y + i]) = (points[i].X, points[i].Y);
    }

    /// <summary>Each member goes round the places of all others.</summary>
    static void JoinWheel(JsonObject record, int first, int count, int index)
    {
        record["idSwapp"] = first + index;
        record["totalPointSwapp"] = count;
        for (var turn = 0; turn < count; turn++)
            record["ID" + turn] = first + (index + turn + 1) % count;
    }

    /// <summary>How strong the enemies of a wave are: by their level, and more from wave to wave.</summary>
    static float Health(JsonObject level, int number) => Number(level, "strength", 1) * (1 + Number(level, "growth", 0) * (number - 1));

    /// <summary>A formation that has a name, or one that is drawn on the spot.</summary>
    static JsonNode Drawing(JsonNode form) => form is JsonArray ? form : WaveTables.Formation(form);

    /// <summary>Spreads a few evenly over all, from the first one on: what they carry is wanted soon.</summary>
    static bool IsDue(int index, int some, int all) => some > 0 && index * some % all < some;

    static Vector2 Mirror(Vector2 point) => point with { X = -point.X };

    static Vector2 Point(JsonNode point) => new(point[0].ToFloat(), point[1].ToFloat());

    static JsonNode Said(JsonNode group, string key) => group[key] ?? throw new LevelFault(group, $"A group lacks \"{key}\".");

    static float Number(JsonNode from, string key, float otherwise) => from.ContainsKey(key) ? from[key].ToFloat() : otherwise;
}
