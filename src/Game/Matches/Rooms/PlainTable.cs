/*
 * Turns a dictionary of plain values into bytes and back. Write and Read are the two ways in;
 * WriteTable and WriteValue call each other for nested tables, as ReadTable and ReadValue do on
 * the way back. Each value is preceded by one byte for its Kind, and each table or list by its
 * count, so both directions must keep the same order and widths. Write throws on a type it does
 * not know, while Read answers null when the bytes do not fit.
 */
using System.Text;

namespace Torvane;

/// <summary>
/// Tables of plain values as bytes, which is all that travels between the players of a room: flags, numbers, texts, lists of them, and tables within tables.
/// </summary>
static class PlainTable
{
    /// <summary>
    /// The length is in bytes and is checked only on reading. The outermost table has depth 0, so
    /// with 6 as the deepest, seven tables may lie within one another.
    /// </summary>
    const int LongestMessage = 1 << 20, Deepest = 6;

    /// <summary>
    /// The position of a name is the byte that travels. A new kind belongs at the end, or programs
    /// with the old order would read the values after it as something else.
    /// </summary>
    enum Kind : byte { None, No, Yes, Int, Float, Double, Text, Byte, Ints, Floats, Texts, Table }

    public static byte[] Write(Dictionary<string, object> table)
    {
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        WriteTable(writer, table);
        return stream.ToArray();
    }

    /// <summary>Null for what is no table, or not whole.</summary>
    public static Dictionary<string, object> Read(byte[] message)
    {
        // Checked before anything is parsed, so an overlong message costs no work.
        if (message.Length > LongestMessage)
            return null;
        using var reader = new BinaryReader(new MemoryStream(message), Encoding.UTF8);
        try
        {
            // A message cut short ends in an EndOfStreamException, which is an IOException and so
            // becomes null below, as do an unknown kind, a bad count and too deep a nesting.
            return ReadTable(reader, 0);
        }
        catch (Exception failure) when (failure is IOException or InvalidDataException or FormatException or ArgumentException)
        {
            return null;
        }
    }

    static void WriteTable(BinaryWriter writer, Dictionary<string, object> table)
    {
        writer.Write(table.Count);
        foreach (var (key, value) in table)
        {
            writer.Write(key);
            WriteValue(writer, value);
        }
    }

    /// <summary>
    /// The exact type decides: a long or a list of bool matches no case and throws, even if its
    /// value would fit an int. A flag needs no byte beyond its kind. A null text within a list is
    /// written as an empty one and comes back so, whereas a null value in a table stays null.
    /// </summary>
    static void WriteValue(BinaryWriter writer, object value)
    {
        switch (value)
        {
            case null: writer.Write((byte)Kind.None); break;
            case bool flag: writer.Write((byte)(flag ? Kind.Yes : Kind.No)); break;
            case int number: writer.Write((byte)Kind.Int); writer.Write(number); break;
            case float number: writer.Write((byte)Kind.Float); writer.Write(number); break;
            case double number: writer.Write((byte)Kind.Double); writer.Write(number); break;
            case string text: writer.Write((byte)Kind.Text); writer.Write(text); break;
            case byte number: writer.Write((byte)Kind.Byte); writer.Write(number); break;
            case int[] list: WriteList(writer, Kind.Ints, list, static (writer, number) => writer.Write(number)); break;
            case float[] list: WriteList(writer, Kind.Floats, list, static (writer, number) => writer.Write(number)); break;
            case string[] list: WriteList(writer, Kind.Texts, list, static (writer, text) => writer.Write(text ?? "")); break;
            case Dictionary<string, object> table: writer.Write((byte)Kind.Table); WriteTable(writer, table); break;
            default: throw new ArgumentException($"{value.GetType()} is no plain value.");
        }
    }

    /// <summary>
    /// Kind, then count, then the items without a kind of their own, which is the order that
    /// ReadValue and ReadList expect.
    /// </summary>
    static void WriteList<T>(BinaryWriter writer, Kind kind, T[] list, Action<BinaryWriter, T> write)
    {
        writer.Write((byte)kind);
        writer.Write(list.Length);
        foreach (var item in list)
            write(writer, item);
    }

    /// <summary>
    /// The depth grows by one with each table inside another; the limit stops a message of
    /// endlessly nested tables from exhausting the stack, which no catch could handle.
    /// </summary>
    static Dictionary<string, object> ReadTable(BinaryReader reader, int depth)
    {
        if (depth > Deepest)
            throw new InvalidDataException();
        var table = new Dictionary<string, object>();
        // The key is read before its value, as it was written. A key that occurs twice keeps its
        // last value instead of failing.
        for (var left = ReadCount(reader); left > 0; left--)
            table[reader.ReadString()] = ReadValue(reader, depth);
        return table;
    }

    static object ReadValue(BinaryReader reader, int depth) => (Kind)reader.ReadByte() switch
    {
        Kind.None => null,
        Kind.No => false,
        Kind.Yes => true,
        Kind.Int => reader.ReadInt32(),
        Kind.Float => reader.ReadSingle(),
        Kind.Double => reader.ReadDouble(),
        Kind.Text => reader.ReadString(),
        Kind.Byte => reader.ReadByte(),
        Kind.Ints => ReadList(reader, static reader => reader.ReadInt32()),
        Kind.Floats => ReadList(reader, static reader => reader.ReadSingle()),
        Kind.Texts => ReadList(reader, static reader => reader.ReadString()),
        Kind.Table => ReadTable(reader, depth + 1),
        _ => throw new InvalidDataException(),
    };

    static T[] ReadList<T>(BinaryReader reader, Func<BinaryReader, T> read)
    {
        // The count is checked before the array is made, so a few bytes cannot ask for a huge one.
        var list = new T[ReadCount(reader)];
        for (var i = 0; i < list.Length; i++)
            list[i] = read(reader);
        return list;
    }

    /// <summary>No list is longer than what is left of its message.</summary>
    static int ReadCount(BinaryReader reader)
    {
        var count = reader.ReadInt32();
        // Every item takes at least one byte. With 8 bytes left, a count of 9 is refused here; a
        // count of 8 passes, but if these are ints, the third one runs past the end and fails
        // there.
        return count >= 0 && count <= reader.BaseStream.Length - reader.BaseStream.Position ? count : throw new InvalidDataException();
    }
}
