/*
 * Turns the values of a WKEncryptedData into bytes for the disk and back. Saving has two steps:
 * Take copies the values into arrays, then Encipher or ToJson writes from those copies, so the
 * store may go on changing while StoreFile enciphers on another thread. Both steps share the
 * buffers of the instance, so one must end before the other begins. Reading is static, uses
 * buffers of its own and answers false for text it cannot understand.
 */
using System.Buffers;
using System.Buffers.Text;
using System.Globalization;
using System.Text;
using System.Text.Json;

namespace Torvane;

/// <summary>
/// The store as text: six random digits and the JSON of the record, enciphered, as Base64. Its buffers are used again and again, so a save
/// leaves nothing to collect.
/// </summary>
sealed class StoreText
{
    const int DigitCount = 6;

    /// <summary>
    /// The arrays are usually longer than their contents: only the entries below the matching count
    /// belong to the latest Take, and older ones may lie behind.
    /// </summary>
    KeyValuePair<string, float>[] floats = [];
    KeyValuePair<string, int>[] ints = [];
    KeyValuePair<string, string>[] strings = [];
    int floatCount, intCount, stringCount;
    /// <summary>
    /// Raw JSON, passed through without being interpreted; null leaves the property out of the
    /// record.
    /// </summary>
    string world;
    long lastWrite;

    readonly ArrayBufferWriter<byte> plain = new();
    byte[] enciphered = [];

    /// <summary>Copies the values as they are now.</summary>
    public void Take(WKEncryptedData data, bool hasWorld = true)
    {
        floatCount = Copy(data.floats, ref floats);
        intCount = Copy(data.ints, ref ints);
        stringCount = Copy(data.strings, ref strings);
        world = hasWorld ? data.world : null;
        lastWrite = data.lastWrite;
    }

    /// <summary>The bytes to store; they are valid until the next call.</summary>
    public ReadOnlySpan<byte> Encipher()
    {
        // Sets the writer back to its start but keeps its memory for the next save.
        plain.ResetWrittenCount();
        // Not from the game's own source of chance: a save must not change a battle.
        Utf8Formatter.TryFormat(Random.Shared.Next(100000, 999999), plain.GetSpan(DigitCount), out _);
        // TryFormat only fills the span; without this step the JSON would overwrite the digits. As
        // they stand in the first block and CBC chains the blocks, equal values normally still
        // give texts with different ends, by which StoreFile knows its own file.
        plain.Advance(DigitCount);
        WriteJson();

        // 100 plain bytes become 112 enciphered ones and 152 of Base64. The buffer must hold the
        // larger number, because the encoding happens in place; a new one gets a quarter more,
        // here 190.
        var length = WKCryptography.EncryptedLength(plain.WrittenCount);
        var textLength = Base64.GetMaxEncodedToUtf8Length(length);
        if (enciphered.Length < textLength)
            enciphered = new byte[textLength * 5 / 4];
        WKCryptography.Encrypt(plain.WrittenSpan, enciphered);
        Base64.EncodeToUtf8InPlace(enciphered, length, out var written);
        return enciphered.AsSpan(0, written);
    }

    /// <summary>
    /// Leaves out the digits, so the result suits TryReadJson but not TryRead. It uses the same
    /// writer as Encipher.
    /// </summary>
    public string ToJson()
    {
        plain.ResetWrittenCount();
        WriteJson();
        return Encoding.UTF8.GetString(plain.WrittenSpan);
    }

    public static bool TryRead(ReadOnlySpan<byte> text, out WKEncryptedData data)
    {
        data = null;
        // The size is an upper bound; the decoder reports the true length, and only that part is
        // deciphered.
        var enciphered = new byte[Base64.GetMaxDecodedFromUtf8Length(text.Length)];
        if (Base64.DecodeFromUtf8(text, enciphered, out _, out var length) != OperationStatus.Done)
            return false;
        var plain = new byte[length];
        // The digits are skipped without a look at them, and a text with nothing behind them is
        // refused.
        return WKCryptography.TryDecrypt(enciphered.AsSpan(0, length), plain, out length)
            && length > DigitCount && TryReadJson(plain.AsSpan(DigitCount, length - DigitCount), out data);
    }

    public static bool TryReadJson(ReadOnlySpan<byte> json, out WKEncryptedData data)
    {
        data = null;
        try
        {
            var reader = new Utf8JsonReader(json);
            if (!reader.Read() || reader.TokenType != JsonTokenType.StartObject)
                return false;
            // Filled apart and handed out only at the end, so a record that breaks off halfway
            // never reaches the caller.
            var read = new WKEncryptedData();
            // Each case must leave the reader on the last token of its value, so that the next
            // Read finds a property name or the end of the record.
            while (reader.Read() && reader.TokenType == JsonTokenType.PropertyName)
            {
                var name = reader.GetString();
                reader.Read();
                switch (name)
                {
                    case "floats":
                        // Accepts the strings that WriteJson uses for NaN and the infinities.
                        ReadMap(ref reader, read.floats, static (ref Utf8JsonReader r) => r.TokenType == JsonTokenType.String
                            ? float.Parse(r.GetString(), CultureInfo.InvariantCulture) : r.GetSingle());
                        break;
                    case "ints":
                        ReadMap(ref reader, read.ints, static (ref Utf8JsonReader r) => r.GetInt32());
                        break;
                    case "strings":
                        ReadMap(ref reader, read.strings, static (ref Utf8JsonReader r) => r.GetString() ?? "");
                        break;
                    case "world":
                        read.world = JsonElement.ParseValue(ref reader).GetRawText();
                        break;
                    case "lastWrite":
                        read.lastWrite = reader.GetInt64();
                        break;
                    default:
                        // Passes over a nested value as a whole; otherwise its inner names would
                        // be taken for those of the record.
                        reader.Skip();
                        break;
                }
            }
            while (reader.Read()) { } // what follows the record must be nothing
            data = read;
            return true;
        }
        catch (Exception failure) when (failure is JsonException or InvalidOperationException or FormatException)
        {
            // Besides broken JSON, this covers a value of the wrong type and a number that does
            // not fit, such as 3000000000 among the ints.
            return false;
        }
    }

    /// <summary>
    /// The reader is a ref struct that must be advanced in place, which a plain Func cannot
    /// express.
    /// </summary>
    delegate T ReadValue<T>(ref Utf8JsonReader reader);

    static void ReadMap<T>(ref Utf8JsonReader reader, Dictionary<string, T> into, ReadValue<T> read)
    {
        if (reader.TokenType == JsonTokenType.Null)
            return;
        while (reader.Read() && reader.TokenType == JsonTokenType.PropertyName)
        {
            var key = reader.GetString();
            reader.Read();
            // Where a key occurs twice, the later value wins.
            into[key] = read(ref reader);
        }
    }

    static int Copy<T>(Dictionary<string, T> map, ref KeyValuePair<string, T>[] into)
    {
        // Grows with room to spare: 100 entries make an array of 189, so a few new keys do not
        // cost another allocation.
        if (into.Length < map.Count)
            into = new KeyValuePair<string, T>[map.Count * 5 / 4 + 64];
        ((ICollection<KeyValuePair<string, T>>)map).CopyTo(into, 0);
        return map.Count;
    }

    void WriteJson()
    {
        // Disposing the writer at the end of the method flushes it; the callers read the plain
        // buffer only after that.
        using var json = new Utf8JsonWriter(plain);
        json.WriteStartObject();
        json.WriteStartObject("floats");
        foreach (var (key, value) in floats.AsSpan(0, floatCount))
        {
            // JSON has no number for NaN or infinity, and WriteNumber would throw.
            if (float.IsFinite(value))
                json.WriteNumber(key, value);
            else
                json.WriteString(key, value.ToString(CultureInfo.InvariantCulture));
        }
        json.WriteEndObject();
        json.WriteStartObject("ints");
        foreach (var (key, value) in ints.AsSpan(0, intCount))
            json.WriteNumber(key, value);
        json.WriteEndObject();
        json.WriteStartObject("strings");
        foreach (var (key, value) in strings.AsSpan(0, stringCount))
            json.WriteString(key, value);
        json.WriteEndObject();
        if (world != null)
        {
            json.WritePropertyName("world");
            // Nothing checks this text here, so world must be valid JSON, or the whole record
            // could not be read again.
            json.WriteRawValue(world, skipInputValidation: true);
        }
        json.WriteNumber("lastWrite", lastWrite);
        json.WriteEndObject();
    }
}
