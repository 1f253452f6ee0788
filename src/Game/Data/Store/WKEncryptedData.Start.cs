using System.Text;

namespace Torvane;

// Opening, replacing and wiping the whole store.
public partial class WKEncryptedData
{
    public const string CRYPTO_DATA_KEY = "encData3";
    const string TookFromPrefs = "TookFromPrefs";
    const int SECURITY_VERSION = 1;

    /// <summary>Ids that stand for no account at all.</summary>
    static readonly string[] placeholderIds = ["", "empty", "85084c8a7cc1db24bf49087fb8459db7"];

    /// <summary>True until the store is open.</summary>
    public static bool isIniting = true;

    static bool loadedNextScene;

    public static int GetSecurityVersion() => SECURITY_VERSION;

    public static string GetCurrentId() => GetString("currentID");

    public static int GetClanId() => GetInt("IdClan");

    /// <summary>Makes the account the current one, here and in the profile queue.</summary>
    public static void SetCurrentId(string value)
    {
        Log.Info("SetCurrentId " + value);
        SetString("currentID", value);
        if (string.IsNullOrEmpty(value))
            Log.Error("SET CURRENT ID: NULL");
        else
            UpdateProfileBehaviour.UpdateCurrentProfile();
    }

    /// <summary>Opens the store and goes on to the next scene, which happens once in a run.</summary>
    public static void Init(Action<bool> onComplete = null)
    {
        _ = encData;
        Log.Info("INIT CRYPTO DONE");
        onComplete?.Invoke(true);
        LoadSceneAfterInit();
    }

    public static void LoadSceneAfterInit()
    {
        if (loadedNextScene)
            return;
        loadedNextScene = true;
        Log.Info("LOAD SCENE AFTER INIT CRYPTO");
        if (placeholderIds.Contains(GetCurrentId()))
            SetCurrentId(WKMonoAccount.primeAccountId is { Length: > 0 } id ? id : SyncUtils.GetDeviceId());
        WKUtils.LoadNextScene();
    }

    /// <summary>The record as JSON, as the profile queue uploads it. What the world remembers is not the player's to send.</summary>
    public static string GetDataString()
    {
        var text = new StoreText();
        text.Take(encData, hasWorld: false);
        return text.ToJson();
    }

    /// <summary>Replaces the record by one in JSON. A text that is none changes nothing and gives false.</summary>
    public static bool SetDataString(string str)
    {
        if (!StoreText.TryReadJson(Encoding.UTF8.GetBytes(str ?? ""), out var read))
        {
            Log.Error("Cannot parse data string");
            return false;
        }
        read.world ??= data?.world;
        data = read;
        isIniting = false;
        Save();
        return true;
    }

    /// <summary>Puts an enciphered text in the place of the stored one. The record in memory stays as it is.</summary>
    public static void SetEncData(string encStr) => StoreFile.Write(encStr);

    /// <summary>Begins an empty record. The next save writes it.</summary>
    public static void DeleteAll(bool fullWipe = true)
    {
        Log.Info("DELETE ALL");
        StoreFile.Delete();
        if (fullWipe)
        {
            Prefs.DeleteAll();
            Prefs.Save();
        }
        BeginEmpty();
    }

    static WKEncryptedData Open()
    {
        data = StoreFile.Read(out var isDamaged);
        var isFound = data != null;
        if (isFound)
            Stored.Once(TookFromPrefs, ItemManager.TakeFromPrefs);
        else
            BeginEmpty();
        isIniting = false;
        // All of the game counts up to the player's level.
        if (isFound && DecodeData.Get(GAMESTATE.LEVEL, 1) is var level and (< 1 or > SyncDataUtil.MAX_LEVEL))
            DecodeData.Set(GAMESTATE.LEVEL, Math.Clamp(level, 1, SyncDataUtil.MAX_LEVEL));
        if (isDamaged)
            StoreNotice.Remember(isFound);
        if (isDamaged || !isFound)
            Save();
        StoreKeeper.Ensure();
        return data;
    }

    static void BeginEmpty()
    {
        data = new() { world = data?.world };
        SetInt(TookFromPrefs, 1); // what lies there is of a former game
        InitLastVersion();
    }
}
