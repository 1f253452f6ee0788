/*
 * Turns a JSON array into a typed array by way of each element's text, read the same in every
 * culture.
 */
using System.Globalization;
using System.Text.Json.Nodes;

namespace Torvane;

public static class JsonDataExtensions
{
    public static T[] ToArray<T>(this JsonNode jsonData)
    {
        if (jsonData is not JsonArray elements)
            throw new ArgumentException("Provided JsonData is null or not an array.");

        var array = new T[elements.Count];
        for (var i = 0; i < array.Length; i++)
            try
            {
                // A null element becomes null for a reference type but raises the
                // InvalidCastException for a value type; text that does not parse raises a
                // FormatException, which passes through.
                array[i] = (T)Convert.ChangeType(elements[i]?.ToString(), typeof(T), CultureInfo.InvariantCulture);
            }
            catch (InvalidCastException)
            {
                throw new InvalidCastException($"Element at index {i} could not be converted to type {typeof(T).Name}.");
            }
        return array;
    }
}
