namespace Torvane;

/// <summary>
/// A record of tuning values, one for each class. It starts as the one that ships with the game ("tuning/CLASS.json" changes what the class
/// itself says) and is replaced by a downloaded one.
/// </summary>
public abstract class WKRemoteScriptableObject<T> where T : WKRemoteScriptableObject<T>, new()
{
    public static T instance
    {
        get => SharedRecord<T>.Get(LoadShipped);
        set => SharedRecord<T>.Set(value);
    }

    /// <summary>Downloads a newer record. Without one the last good download serves, else the record stays and nobody is called back.</summary>
    public static void LoadRemoteConfig(string fileName = null, Action onLoaded = null, bool encrypt = true, bool compress = false, bool hasIOS = false)
    {
        if (string.IsNullOrEmpty(fileName))
            fileName = typeof(T).Name;
        if (WKEncryptedData.GetInt("ServerTest", setDefault: false) == 1)
            fileName += "Test";
        WKRemoteSOManager.Download<T>(fileName, loaded =>
        {
            if (loaded == null)
                return;
            instance = loaded;
            onLoaded?.Invoke();
        }, encrypt, compress);
    }

    /// <summary>The record as the host offers it: enciphered, compressed, or both.</summary>
    public void ExportToClipboard() => WKRemoteSOManager.Export((T)this, isEncrypted: true, isCompressed: false);

    public void ExportToClipboardComNotEnc() => WKRemoteSOManager.Export((T)this, isEncrypted: false, isCompressed: true);

    public void ExportToClipboardComAndEnc() => WKRemoteSOManager.Export((T)this, isEncrypted: true, isCompressed: true);

    public void ForceSave() { }

    /// <summary>Called on each new record, to fill in what it lacks.</summary>
    protected internal virtual void Complete() { }

    static T LoadShipped()
    {
        var shipped = ConfigJson.Shipped<T>(typeof(T).Name);
        shipped.Complete();
        return shipped;
    }
}
