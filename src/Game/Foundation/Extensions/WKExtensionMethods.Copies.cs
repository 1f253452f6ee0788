/*
 * Offers two ways to copy: CloneObject makes a shallow copy through reflection, DeepClone a
 * separate object graph by way of JSON.
 */
using System.Reflection;
using System.Text.Json;

namespace Torvane;

// Copies of plain objects.
public static partial class WKExtensionMethods
{
    internal static readonly JsonSerializerOptions WithFields = new() { IncludeFields = true };

    /// <summary>Copies what can be set through properties; fields stay as the constructor left them.</summary>
    public static T CloneObject<T>(this T source) where T : class
    {
        if (source == null)
            return null;

        // Creates the runtime type, not T, so a subclass stays one; it needs a public constructor
        // without parameters. Property values are handed over as they are, so both objects share
        // their lists and other references.
        var copy = Activator.CreateInstance(source.GetType());
        foreach (var property in source.GetType().GetProperties(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic))
            if (property.CanRead && property.CanWrite && property.GetIndexParameters().Length == 0)
                property.SetValue(copy, property.GetValue(source));
        return (T)copy;
    }

    public static T DeepClone<T>(this T source) =>
        source == null ? default : JsonSerializer.Deserialize<T>(JsonSerializer.Serialize(source, WithFields), WithFields);
}
