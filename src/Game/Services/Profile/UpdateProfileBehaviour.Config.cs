using System.Globalization;
using System.Reflection;
using System.Security.Cryptography;
using System.Text.Json;

namespace Torvane;

// Where the switches come from: the makers' file, and another one that sets some of them for single players or clans.
public partial class UpdateProfileBehaviour
{
    const string ConfigFile = "remoteChopper", CustomConfigFile = "customConfigEnc.txt", StoreListFile = "remoteChopperLS.json";

    /// <summary>What holds for some players only. A key names several ids, with commas between them.</summary>
    sealed class CustomConfig
    {
        public string[] upv = []; // may see who others are,
        public string[] ucu = []; // and write to them

        public Dictionary<string, Dictionary<string, JsonElement>> puc = [], pcc = []; // switches by player, and by clan
    }

    /// <summary>The switches stay as they are where no newer ones can be had.</summary>
    public static void DownloadConfig()
    {
        var isTest = WKEncryptedData.GetInt("ServerTest", setDefault: false) == 1 || WKEncryptedData.GetInt("UseTestUpbConfig", setDefault: false) == 1;
        WKRemoteSOManager.Download<ProfileCacheConfig>($"{ConfigFile}{(isTest ? "Test" : "")}.json", static loaded =>
        {
            if (loaded == null)
                return;
            ProfileCacheConfig.instance = loaded;
            if (HomeController.instanceExists)
                HomeController.ShowHomeVideo();
            if (config.loadLS)
                LoadLS();
            if (config.rpCache && currentProfile.m.Count >= config.lsMsgTh)
            {
                EventLog.Add("Cache_TooManyMsgs", ("m", currentProfile.m.Count));
                ItemManager.SetMoreInfo(1); // the player sees how many wait
            }
            ResourceHost.Get(CustomConfigFile, static text => ApplyCustomConfig(text, SyncGameManager.GetCurrentId(), WKEncryptedData.GetClanId()));
        }, encrypted: false);
    }

    /// <summary>Sends the whole save of a player whose messages do not get through, or whom the makers want to look into.</summary>
    static void LoadLS()
    {
        if (currentProfile.m.Count >= config.lsMsgTh)
        {
            Log.Warn($"{currentProfile.m.Count} messages wait for the profile service: it gets the whole save");
            LocalSaveBehaviour.Request();
            return;
        }
        ResourceHost.Get(StoreListFile, static text =>
        {
            if (Read<string[]>(text, StoreListFile)?.Contains(SyncGameManager.GetCurrentId()) == true)
                LocalSaveBehaviour.Request();
        });
    }

    /// <summary>Holds for this run, as nothing of it is kept.</summary>
    internal static void ApplyCustomConfig(string text, string player, int clan)
    {
        if (string.IsNullOrEmpty(text) || player == "" || Read<CustomConfig>(Decipher(text), CustomConfigFile) is not { } custom)
            return;
        if (custom.upv.Contains(player))
            config.hPvpPL = config.hPvpHB = config.hClanEPL = config.hPvpEP = false;
        if (custom.ucu.Contains(player))
            config.hTChat = config.hMail = false;
        ApplyCustomCacheConfig(custom.puc, player);
        if (clan > 0)
            ApplyCustomCacheConfig(custom.pcc, clan.ToString(CultureInfo.InvariantCulture));
    }

    static void ApplyCustomCacheConfig(Dictionary<string, Dictionary<string, JsonElement>> switches, string id)
    {
        foreach (var (name, value) in switches.Where(entry => entry.Key.Split(',').Contains(id)).SelectMany(static entry => entry.Value))
        {
            try
            {
                if (typeof(ProfileCacheConfig).GetField(name, BindingFlags.Public | BindingFlags.Instance) is { } field)
                    field.SetValue(config, value.Deserialize(field.FieldType));
            }
            catch (JsonException failure)
            {
                Log.Warn($"The switch {name} cannot be {value}: {failure.Message}");
            }
        }
    }

    static string Decipher(string text)
    {
        try
        {
            return WKCryptoMessage.Decrypt(Convert.FromBase64String(text));
        }
        catch (Exception failure) when (failure is FormatException or CryptographicException)
        {
            Log.Warn($"{CustomConfigFile} cannot be read: {failure.Message}");
            return null;
        }
    }

    static T Read<T>(string json, string file) where T : class
    {
        try
        {
            return string.IsNullOrEmpty(json) ? null : ConfigJson.Read<T>(json);
        }
        catch (JsonException failure)
        {
            Log.Warn($"{file} cannot be read: {failure.Message}");
            return null;
        }
    }
}
