using System.Collections;
using System.Globalization;
using System.Text.Json;

namespace Torvane;

/// <summary>Lenient look-ups in loose data, draws for any thread, and a typed download.</summary>
public static class Util
{
    static readonly Lock syncLock = new();
    static readonly Random rand = new();

    public static IEnumerator<Wait> IDelayForSecond(float second, Action callback)
    {
        yield return second;
        callback?.Invoke();
        yield return Wait.Frame;
    }

    /// <summary>"" for what is missing.</summary>
    public static string TryGetDictString(Dictionary<string, object> dict, string key) =>
        Convert.ToString(dict.GetValueOrDefault(key), CultureInfo.InvariantCulture) ?? "";

    public static float TryGetDictFloat(Dictionary<string, object> dict, string key) =>
        float.TryParse(TryGetDictString(dict, key), CultureInfo.InvariantCulture, out var number) ? number : 0;

    public static int TryGetDictInt(Dictionary<string, object> dict, string key) =>
        int.TryParse(TryGetDictString(dict, key), CultureInfo.InvariantCulture, out var number) ? number : 0;

    /// <summary>Nothing where the value is no sequence.</summary>
    public static List<float> TryGetDictFloats(Dictionary<string, object> dict, string key) =>
        dict.GetValueOrDefault(key) is IEnumerable values and not string
            ? [.. values.Cast<object>().Select(value => Convert.ToSingle(value, CultureInfo.InvariantCulture))]
            : null;

    public static Dictionary<string, object> TryGetDictByDict(Dictionary<string, object> topUser, string key) =>
        topUser[key] as Dictionary<string, object>;

    public static List<T> ArrayToList<T>(T[] array) => [.. array];

    public static T[] ListToArrays<T>(List<T> list) => [.. list];

    /// <summary>Both ends are possible.</summary>
    public static int RandomSyncLockInt(int min, int max)
    {
        lock (syncLock)
            return rand.Next(min, max + 1);
    }

    public static int RandomSyncLockData(List<int> datas)
    {
        lock (syncLock)
            return datas[rand.Next(datas.Count)];
    }

    /// <summary>A whole number within the bounds plus some hundredths: between 1 and 2 it reaches 2.99.</summary>
    public static float RandomSyncLockFloat(float min, float max)
    {
        lock (syncLock)
            return rand.Next((int)MathF.Ceiling(min), (int)MathF.Ceiling(max + 1)) + rand.Next(100) * 0.01f;
    }

    /// <summary>Fetches a JSON text as an object. A text that cannot be read, or used, counts as a failure.</summary>
    public static IEnumerator<Wait> DownloadTxt<T>(string url, Action<T> successCallback, Action<string> faildCallback)
    {
        var request = Web.Get(url);
        yield return request;
        var failure = request.Reply.Error;
        if (failure == null)
            try
            {
                successCallback?.Invoke(JsonSerializer.Deserialize<T>(request.Reply.Text, WKExtensionMethods.WithFields));
            }
            catch (Exception exception)
            {
                failure = exception.Message;
            }
        if (failure != null)
            faildCallback?.Invoke(failure);
    }
}
