using System.Globalization;
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Torvane;

// Texts, encodings and rounding.
public partial class WKUtils
{
    const string HexDigits = "0123456789ABCDEF";

    // Apart from the game's chance: a token must never depend on, or change, how a battle goes.
    static readonly Random _rnd = new();

    /// <summary>
    /// The binding token of one player action. Make it once and hand it to every change that the action causes.
    /// </summary>
    public static string NewId_FromRandomLong() => _rnd.Next().ToString("x");

    public static string Base64Encode(string plainText) => Convert.ToBase64String(Encoding.UTF8.GetBytes(plainText));

    public static string Base64Decode(string base64EncodedData) => Encoding.UTF8.GetString(Convert.FromBase64String(base64EncodedData));

    /// <summary>Gzip in Base64, or the text itself when that is shorter. Nothing marks which.</summary>
    public static string CompressString(string originalString)
    {
        Log.Info($"Compressing string with length: {originalString.Length}");
        var compressed = Convert.ToBase64String(JsonCompressor.CompressJson(originalString));
        Log.Info($"Compressed string length: {compressed.Length}");
        if (compressed.Length <= originalString.Length)
            return compressed;
        Log.Info("Couldn't compress, returning original string");
        return originalString;
    }

    /// <summary>"999", "1.5K", "2.0M", "2.5B".</summary>
    public static string GetCompactNumber(float rawNumber)
    {
        static string Short(float number, string unit) => number.ToString("F1", CultureInfo.InvariantCulture) + unit;

        return rawNumber switch
        {
            < 1_000 => MathF.Floor(rawNumber).ToString("F0", CultureInfo.InvariantCulture),
            < 1_000_000 => Short(rawNumber / 1_000, "K"),
            < 1_000_000_000 => Short(rawNumber / 1_000_000, "M"),
            _ => Short(rawNumber / 1_000_000_000, "B"),
        };
    }

    public static float RoundToTwoDecimalPlaces(float val) => MathF.Round(val * 100) / 100;

    public static float RoundToOneDecimalPlaces(float val) => MathF.Round(val * 10) / 10;

    /// <summary>Prices grow by a rate for each level and end in a zero.</summary>
    public static int GetUpgradeGold(int level, float basePrice, float rate) =>
        10 * (int)MathF.Round(basePrice * MathF.Pow(rate, level - 1) / 10);

    /// <summary>-1 for what is no hexadecimal digit.</summary>
    public static int HexToInt(char hexChar) => HexDigits.IndexOf(char.ToUpperInvariant(hexChar));

    /// <summary>"RRGGBB", without a hash.</summary>
    public static Color HexToRGB(string hexColor)
    {
        float Channel(int at) => (16 * HexToInt(hexColor[at]) + HexToInt(hexColor[at + 1])) / 255f;
        return new Color(Channel(0), Channel(2), Channel(4));
    }

    public static char GetHex(int integer) => integer is >= 0 and < 16 ? HexDigits[integer] : 'F';

    /// <summary>One line of an object's public fields, for the log.</summary>
    public static string VarsToString(object script, bool valuesOnly)
    {
        static string Text(object value) => value is float or double
            ? ((IFormattable)value).ToString("F2", CultureInfo.InvariantCulture)
            : $"{value}";

        var text = new StringBuilder();
        foreach (var field in script.GetType().GetFields())
            if (!field.IsStatic)
                text.Append(valuesOnly ? "" : field.Name + ": ").Append(Text(field.GetValue(script))).Append(", ");
        return text.ToString().TrimEnd(',', ' ');
    }

    /// <summary>Takes keys and values in turn.</summary>
    public static string GetJsonFromPairs(params object[] parameters)
    {
        var json = new JsonObject();
        for (var i = 0; i + 1 < parameters.Length; i += 2)
            json[$"{parameters[i]}"] = JsonSerializer.SerializeToNode(parameters[i + 1]);
        return json.ToJsonString();
    }

    public static float NormalizeFloat(float value, float min, float max) => (value - min) / (max - min);

    public static float AddResist(float baseResist, float addedResist) => baseResist + addedResist;

    /// <summary>0 clears the flag, a positive number sets it, a negative one leaves it.</summary>
    public static void SetBoolByInt(ref bool setBool, int byInt)
    {
        if (byInt >= 0)
            setBool = byInt != 0;
    }

    /// <summary>The <paramref name="to"/> numbers that follow on from the first: the second argument is a count.</summary>
    public static List<int> GetArrayFromRange(int from, int to) => [.. Enumerable.Range(from, to)];
}
