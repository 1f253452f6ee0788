/*
 * Extends JsonNode with conversions, lookups and edits that work on parsed nodes as well as on
 * nodes built in code. The private helpers at the end carry the array work: ConvertAll and
 * FindIndex answer null and -1 for anything but an array, and SameValue decides equality for
 * IndexOf and so for RemoveString. Edits change the given tree in place, while CloneData,
 * CloneDataFull and Shuffle can give a separate one.
 */
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Torvane;

// Reading, searching and changing JSON trees. A node belongs to one tree only, so whatever would share one copies it.
public static partial class WKExtensionMethods
{
    static readonly JsonSerializerOptions Indented = new() { WriteIndented = true };

    // Numbers and flags count by their text, "5" like 5; what is kept as such is taken without one.
    public static int ToInt(this JsonNode value) =>
        value is JsonValue known && known.TryGetValue(out int whole) ? whole : int.Parse(value.ToString(), CultureInfo.InvariantCulture);

    public static long ToLong(this JsonNode value) => long.Parse(value.ToString(), CultureInfo.InvariantCulture);

    /// <summary>
    /// A node built in code gives out only the exact type it was made from, so float, double and
    /// int are tried in turn before the text is parsed. AddOrSetFloat and ToJsonData store doubles,
    /// which the second attempt narrows back to the same float.
    /// </summary>
    public static float ToFloat(this JsonNode value) => value is not JsonValue known ? float.Parse(value.ToString(), CultureInfo.InvariantCulture)
        : known.TryGetValue(out float number) ? number
        : known.TryGetValue(out double exact) ? (float)exact
        : known.TryGetValue(out int whole) ? whole
        : float.Parse(value.ToString(), CultureInfo.InvariantCulture);

    public static double ToDouble(this JsonNode value) => double.Parse(value.ToString(), CultureInfo.InvariantCulture);

    public static bool ToBool(this JsonNode value) => value is JsonValue known && known.TryGetValue(out bool flag) ? flag : bool.Parse(value.ToString());

    /// <summary>
    /// A null element stays null here, whereas ToArrayFloat and ToArrayInt throw on one.
    /// </summary>
    public static string[] ToArrayString(this JsonNode value) => ConvertAll(value, element => element?.ToString());

    public static float[] ToArrayFloat(this JsonNode value) => ConvertAll(value, ToFloat);

    public static int[] ToArrayInt(this JsonNode value) => ConvertAll(value, ToInt);

    /// <summary>
    /// The list is new but its nodes still belong to the array, so they cannot be added to another
    /// tree without a copy.
    /// </summary>
    public static List<JsonNode> ToList(this JsonNode value) => value is JsonArray array ? [.. array] : null;

    public static Dictionary<string, float> ToDicFloat(this JsonNode value) =>
        value.AsObject().ToDictionary(member => member.Key, member => member.Value.ToFloat());

    public static Dictionary<string, long> ToDicLong(this JsonNode value) =>
        value.AsObject().ToDictionary(member => member.Key, member => member.Value.ToLong());

    public static JsonObject ToJsonData(this Dictionary<string, float> values)
    {
        var json = new JsonObject();
        foreach (var (key, value) in values)
            json[key] = (double)value;
        return json;
    }

    public static string GetKeyByIndex(this JsonNode value, int index)
    {
        var members = value.AsObject();
        return index < members.Count ? members.GetAt(index).Key : null;
    }

    public static bool ContainsKey(this JsonNode value, string key) => value is JsonObject members && members.ContainsKey(key);

    public static int GetIndexByKey(this JsonNode value, string key) => value.AsObject().IndexOf(key);

    /// <summary>Takes a member out and gives its value. An array is left alone and gives nothing.</summary>
    public static JsonNode Remove(this JsonNode value, string key)
    {
        if (value is JsonArray)
            return null;
        // The removed node has no parent any more and may go into another tree. A missing key
        // throws, but a member holding null is removed and gives null.
        return value.AsObject().Remove(key, out var removed) ? removed : throw new KeyNotFoundException(key);
    }

    public static void RemoveAt(this JsonNode value, int index)
    {
        if (value is JsonArray array)
            array.RemoveAt(index);
        else
            value.AsObject().RemoveAt(index);
    }

    /// <summary>Adds to a member, which is made when missing, and gives its new value.</summary>
    public static float AddOrSetFloat(this JsonNode value, string key, float add, bool removeIfZero)
    {
        var sum = value.ContainsKey(key) ? value[key].ToFloat() + add : add;
        // Writing first makes sure that the member exists, because Remove throws on a missing key.
        // With 3 stored, adding -5 under removeIfZero deletes the member and still returns -2.
        value[key] = (double)sum;
        if (removeIfZero && sum <= 0)
            value.Remove(key);
        return sum;
    }

    public static int AddOrSetInt(this JsonNode value, string key, int add, bool removeIfZero)
    {
        var sum = value.ContainsKey(key) ? value[key].ToInt() + add : add;
        value[key] = sum;
        if (removeIfZero && sum < 1)
            value.Remove(key);
        return sum;
    }

    /// <summary>Mind the order: the text to match comes before the key.</summary>
    public static int GetObjectIndexWithKeyValue(this JsonNode array, string value, string key) =>
        FindIndex(array, element => element.ContainsKey(key) && element[key]?.ToString() == value);

    /// <summary>A text holds it as a part; an array holds it as a whole element.</summary>
    public static bool ContainsString(this JsonNode value, string text) => value is JsonArray
        ? FindIndex(value, element => element?.ToString() == text) >= 0
        : IsText(value) && value.ToString().Contains(text);

    /// <summary>
    /// Elements are compared by their text, so "5" is not added to an array that already holds the
    /// number 5.
    /// </summary>
    public static void AddUniqueString(this JsonNode value, string text)
    {
        if (!value.ContainsString(text))
            value.AsArray().Add(text);
    }

    /// <summary>In an array the first equal element; in an object the member that holds this very node.</summary>
    public static int IndexOf(this JsonNode value, object obj)
    {
        if (value is JsonObject members)
            return members.Select(member => member.Value).ToList().FindIndex(member => member != null && ReferenceEquals(member, obj));
        // A plain value is turned into a node first, so that SameValue can compare kinds: the text
        // "5" does not match the number 5 here, though ContainsString would accept it.
        var wanted = obj as JsonNode ?? JsonSerializer.SerializeToNode(obj);
        return FindIndex(value, element => SameValue(element, wanted));
    }

    /// <summary>
    /// Takes out the first match only and returns the same node for chaining. An object stays
    /// unchanged, since IndexOf looks for nodes in it, not texts.
    /// </summary>
    public static JsonNode RemoveString(this JsonNode value, string text)
    {
        var index = value.IndexOf(text);
        if (index >= 0)
            value.RemoveAt(index);
        return value;
    }

    public static JsonNode ToListDataFromLabels(this JsonNode value, string[] labels)
    {
        foreach (var label in labels)
            value.AsArray().Add(new JsonObject { ["label"] = label });
        return value;
    }

    /// <summary>
    /// Both ends of a range count and the earlier range wins: with bounds 10 and 20, the value 10
    /// gives 0, 15 gives 1 and 25 gives -1.
    /// </summary>
    public static int GetIndexInRangeJson(this float value, JsonNode bounds) =>
        bounds is JsonArray ? value.GetIndexInRangeArray(bounds.ToArrayFloat()) : -1;

    public static int GetRandomIndex(this JsonNode array) => Rand.Range(0, array.AsArray().Count);

    public static JsonNode GetRandomElement(this JsonNode array) => array[array.GetRandomIndex()];

    /// <summary>Shuffles the array itself, or a copy of it.</summary>
    public static JsonNode Shuffle(this JsonNode value, bool apply)
    {
        if (value is not JsonArray array)
            return value;
        var target = apply ? array : array.DeepClone().AsArray();
        var elements = target.ToList();
        elements.Shuffle();
        // Clearing detaches the nodes from the array; adding one that still has a parent would
        // throw. The list taken before keeps them meanwhile.
        target.Clear();
        foreach (var element in elements)
            target.Add(element);
        return target;
    }

    public static JsonNode CloneDataFull(this JsonNode value) => value.DeepClone();

    /// <summary>
    /// Without <paramref name="isChildRef"/> an object's copy keeps
    /// its plain members only, and numbers as doubles of single precision.
    /// </summary>
    public static JsonNode CloneData(this JsonNode value, bool isChildRef)
    {
        // A plain value comes back as the very same node, still tied to its parent.
        if (value is JsonValue)
            return value;
        if (value is not JsonObject members || isChildRef)
            return value.DeepClone();

        var copy = new JsonObject();
        // Nested objects, arrays and null members are left out. Narrowing changes numbers: 0.1
        // becomes 0.10000000149011612, and 16777217 becomes 16777216.
        foreach (var (key, member) in members)
            if (member is JsonValue)
                copy[key] = member.GetValueKind() == JsonValueKind.Number ? (double)member.ToFloat() : member.DeepClone();
        return copy;
    }

    public static string ToFormatedJson(this JsonNode value) => value.ToJsonString(Indented);

    public static void LogLineByLine(this JsonNode value)
    {
        // Indented output uses the platform's line ending, so splitting at the line feed can leave
        // a carriage return to trim.
        foreach (var line in value.ToFormatedJson().Split('\n'))
            Log.Info(line.TrimEnd('\r'));
    }

    static T[] ConvertAll<T>(JsonNode value, Func<JsonNode, T> convert) =>
        value is JsonArray array ? [.. array.Select(convert)] : null;

    static int FindIndex(JsonNode value, Predicate<JsonNode> match) => value.ToList()?.FindIndex(match) ?? -1;

    /// <summary>
    /// Keeps ContainsString from searching the digits of a number: 15 does not contain "5".
    /// </summary>
    static bool IsText(JsonNode value) => value?.GetValueKind() == JsonValueKind.String;

    /// <summary>Texts, numbers and booleans are equal by value; a whole number never equals a broken one.</summary>
    static bool SameValue(JsonNode a, JsonNode b)
    {
        if (ReferenceEquals(a, b))
            return true;
        if (a is not JsonValue || b is not JsonValue || a.GetValueKind() != b.GetValueKind())
            return false;
        // A double of 5 and an int of 5 have the same text, so only IsWhole tells them apart.
        return a.ToString() == b.ToString() && IsWhole(a) == IsWhole(b);
    }

    /// <summary>
    /// A node made from an int does not give itself out as a long, so both types are tried.
    /// </summary>
    static bool IsWhole(JsonNode value) =>
        value is JsonValue number && (number.TryGetValue(out long _) || number.TryGetValue(out int _));
}
