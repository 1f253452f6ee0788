using System.Globalization;

namespace Torvane;

/// <summary>
/// The messages of one account that the profile service has not confirmed yet, in order.
/// Each lies in the store under its number, beside the progress that it tells of:
/// a game that is killed keeps both or neither.
/// </summary>
sealed class UpdateProfileMessagePack
{
    const string Start = "UpdateProfileCache_", Number = "D10";

    readonly string prefix;

    public UpdateProfileMessagePack(string account)
    {
        prefix = Start + account + "_";
        foreach (var key in WKEncryptedData.encData.strings.Keys.Where(key => key.StartsWith(prefix, StringComparison.Ordinal))
            .Order(StringComparer.Ordinal).ToList())
        {
            if (Wire.FromText<UpdateProfileMessage>(WKEncryptedData.GetString(key)) is { } message)
                m.Add(message);
            else
                WKEncryptedData.DeleteKey(key);
        }
        IsFull = m.Count >= UpdateProfileBehaviour.config.limit;
    }

    /// <summary>Too much waited already when the game began: nothing is added until the service has taken some of it.</summary>
    public bool IsFull { get; private set; }

    /// <summary>In the order in which they were made.</summary>
    public List<UpdateProfileMessage> m { get; } = [];

    /// <summary>The last number given.</summary>
    public int mi
    {
        get => WKEncryptedData.GetInt(prefix + "last");
        private set => WKEncryptedData.SetInt(prefix + "last", value);
    }

    /// <summary>The service's version of the profile, as it last told it.</summary>
    public int v
    {
        get => WKEncryptedData.GetInt(prefix + "version");
        set => WKEncryptedData.SetInt(prefix + "version", value);
    }

    public void Add(UpdateProfileMessage message)
    {
        mi = message.i = mi == int.MaxValue ? 1 : mi + 1;
        m.Add(message);
        Keep(message);
    }

    /// <summary>Stores what was changed in a message.</summary>
    public void Keep(UpdateProfileMessage message)
    {
        if (UpdateProfileBehaviour.config.saveUd)
            WKEncryptedData.SetString(Key(message), Wire.ToText(message));
    }

    public void Remove(IEnumerable<UpdateProfileMessage> confirmed)
    {
        foreach (var message in confirmed)
            if (m.Remove(message))
                WKEncryptedData.DeleteKey(Key(message));
        IsFull &= m.Count >= UpdateProfileBehaviour.config.limit;
        WKEncryptedData.Save(checkLimit: true);
    }

    /// <summary>A service that does not know this device yet counts from 1.</summary>
    public void CountFromOne()
    {
        var waiting = m.ToList();
        Remove(waiting);
        mi = 0;
        waiting.ForEach(Add);
    }

    string Key(UpdateProfileMessage message) => prefix + message.i.ToString(Number, CultureInfo.InvariantCulture);
}
