using System.Globalization;
using System.Reflection;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Torvane.Tests;

/// <summary>
/// Everything that can be asked of the world is asked by one player, on days that differ: first as somebody who knows nothing, then with what the answers have told,
/// as the number of a room or a season. The files in World are named after the days and hours; a line has what is not nothing in an answer, and of a list how long it
/// is, with its first and its last entry. See <see cref="Kept"/>; an empty file adds a day.
/// </summary>
public sealed class WorldTests
{
    const string Folder = "World", Me = "me";

    static readonly string[] nothing = ["", "0", "false", "{}", $"{Reply.NO_ANSWER}"];

    static readonly JsonSerializerOptions form = new() { IncludeFields = true };

    readonly Dictionary<string, JsonNode> told = [];

    public static TheoryData<string> Days => [.. Kept.Names(Folder)];

    [Theory, MemberData(nameof(Days))]
    public void The_world_says_what_it_did(string day)
    {
        using var game = new TestGame();
        var now = DateTime.ParseExact(day, "yyyy-MM-dd HH", CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal);
        (MachineClock.UtcNow, MachineClock.Elapsed, MachineClock.Offset) = (() => now, static () => 0, static () => TimeSpan.Zero);
        Web.Server = LocalWorld.Answer;
        GAMESTATE.Us = new(); // whoever played before has filled it
        WKEncryptedData.SetString("primeAccountId_202304030", GAMESTATE.user_id = Me);
        SyncDataUtil.SetNameUser("Me");
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        DecodeData.Set(GAMESTATE.PVP_POINT, 1200);
        WKEncryptedData.SetInt("CombatPower", ItemManager.combatPower = 300_000);
        game.Step();
        var methods = Marked.Methods<AnswersAttribute>().Select(static one => one.Method).Where(static method => method.DeclaringType == typeof(LocalWorld) && method.Name != "Ping")
            .OrderBy(static method => method.Name, StringComparer.Ordinal).ToArray();
        var first = Array.ConvertAll(methods, Ask);
        var second = Array.ConvertAll(methods, Ask);
        Kept.Check(Folder, day, [.. methods.Index().SelectMany(one => first[one.Index] == second[one.Index] ? new[] { $"{one.Item.Name}: {first[one.Index]}" }
            : [$"{one.Item.Name}: {first[one.Index]}", $"    then: {second[one.Index]}"])]);
    }

    string Ask(MethodInfo method)
    {
        Rand.Seed(1);
        try
        {
            var answer = JsonSerializer.SerializeToNode(method.Invoke(null, [Fill(method.GetParameters()[0].ParameterType)]), form);
            Learn(answer);
            return Tell(answer);
        }
        catch (TargetInvocationException)
        {
            return "cannot say";
        }
    }

    void Learn(JsonNode answer)
    {
        if (answer is JsonObject all)
            foreach (var (name, value) in all)
                if (value is JsonValue && !nothing.Contains($"{value}"))
                    told[name] = value;
                else
                    Learn(value);
        else if (answer is JsonArray list)
            Learn(list.FirstOrDefault());
    }

    /// <summary>A question of this player, with 1 wherever it has a number.</summary>
    object Fill(Type type)
    {
        if (type == typeof(int) || type == typeof(long) || type == typeof(float) || type == typeof(double))
            return Convert.ChangeType(1, type, CultureInfo.InvariantCulture);
        if (type.IsEnum || !type.IsClass || type.IsArray || type.IsGenericType || type.GetConstructor([]) == null)
            return null;
        var record = Activator.CreateInstance(type);
        foreach (var field in type.GetFields(BindingFlags.Public | BindingFlags.Instance))
            if ((field.Name switch
            {
                "id" or "userId" or "u" or "k" when field.FieldType == typeof(string) => Me,
                "n" or "name" or "nickname" when field.FieldType == typeof(string) => "Me",
                "size" or "limit" => 100,
                "eventId" => EventCalendar.Tide(MachineClock.UtcNow()).Number,
                var name => Remember(name, field.FieldType) ?? (field.FieldType == typeof(string) ? null : Fill(field.FieldType)),
            }) is { } value)
                field.SetValue(record, value);
        return record;
    }

    object Remember(string name, Type type)
    {
        try
        {
            return told.GetValueOrDefault(name).Deserialize(type, form);
        }
        catch (JsonException)
        {
            return null; // it means something else here
        }
    }

    /// <summary>What begins with a capital follows from the rest.</summary>
    static string Tell(JsonNode node) => node switch
    {
        JsonObject all => $"{{{string.Join(' ', all.Where(static one => !char.IsUpper(one.Key[0])).Select(static one => (one.Key, Text: Tell(one.Value))).Where(static one => !nothing.Contains(one.Text)).Select(static one => $"{one.Key}:{one.Text}"))}}}",
        JsonArray { Count: > 3 } list => $"{list.Count} [{Tell(list[0])} … {Tell(list[^1])}]",
        JsonArray { Count: > 0 } list => $"[{string.Join(' ', list.Select(Tell))}]",
        JsonValue value when value.TryGetValue(out long stamp) && stamp > 1_000_000_000_000 => $"{DateTime.UnixEpoch.AddMilliseconds(stamp):MM-dd HH:mm}",
        JsonArray or null => "",
        _ => $"{node}",
    };
}
