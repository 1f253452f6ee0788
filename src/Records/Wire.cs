using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using MessagePack;
using MessagePack.Resolvers;

namespace Torvane;

/// <summary>
/// How records travel: a map from the name of each public member to its value, enumerations as numbers. Bytes from outside may hold anything;
/// members that a record does not have are passed over, and those that are missing keep what the record began with.
/// </summary>
public static class Wire
{
    static readonly MessagePackSerializerOptions options =
        MessagePackSerializerOptions.Standard.WithResolver(ContractlessStandardResolver.Instance).WithSecurity(MessagePackSecurity.UntrustedData);

    static readonly JsonSerializerOptions json = new()
    {
        IncludeFields = true,
        MaxDepth = 32,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        Converters = { new JsonStringEnumConverter() },
    };

    public static byte[] Write(object record) => MessagePackSerializer.Serialize(record.GetType(), record, options);

    /// <summary>The record in the bytes, or null and the reason why there is none.</summary>
    public static object Read(Type type, byte[] bytes, out string fault) => Try(() => MessagePackSerializer.Deserialize(type, bytes, options), out fault);

    public static byte[] WriteJson(object record) => JsonSerializer.SerializeToUtf8Bytes(record, record.GetType(), json);

    public static string ToText(object record) => JsonSerializer.Serialize(record, record.GetType(), json);

    /// <summary>The record in a text, or null.</summary>
    public static T FromText<T>(string text) where T : class => ReadJson(typeof(T), System.Text.Encoding.UTF8.GetBytes(text ?? ""), out _) as T;

    public static object ReadJson(Type type, byte[] bytes, out string fault) => Try(() => JsonSerializer.Deserialize(bytes, type, json), out fault);

    static object Try(Func<object> read, out string fault)
    {
        fault = null;
        try
        {
            if (read() is { } record)
                return record;
            fault = "there is nothing in it";
        }
        catch (Exception failure) when (failure is MessagePackSerializationException or JsonException or NotSupportedException)
        {
            fault = (failure.InnerException ?? failure).Message;
        }
        return null;
    }
}
