using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;

namespace Torvane;

/// <summary>
/// Tells the profile service of every change of progress. Messages wait until the service has confirmed
/// them, through battles, lost networks and killed games, and go out in order, a batch at a time.
/// </summary>
public partial class UpdateProfileBehaviour : TSingleton<UpdateProfileBehaviour>
{
    public const int CLIENT_VERSION = 202504280;

    const float RealtimeRetry = 1;
    const string SentUtcDif = "SentUtcDif";

    static UpdateProfileMessagePack _currentProfile;
    static int _sessionIndex;
    internal static bool isUploading;
    static bool isUploadPaused;
    static double lastReply; // in real time
    static float pause;      // seconds from then to the next batch

    /// <summary>Messages are queued only while somebody can ever answer them.</summary>
    public static bool ENABLED => !Web.Cut;

    public static ProfileCacheConfig config => ProfileCacheConfig.instance;

    public static ProfileCacheConfig GetConfig() => config;

    internal static UpdateProfileMessagePack currentProfile => _currentProfile ??= new(WKMonoAccount.primeAccountId);

    /// <summary>Whether what is decided by the service can be asked of it now.</summary>
    public static bool canUpload => ENABLED && Web.Reachable && SyncUtils.GetPassword() != "" && !isUploadPaused;

    /// <summary>The player looks on while the service decides over a message.</summary>
    static bool realtimeMsgQueued => currentProfile.m.Exists(message => receivers.Value.Contains(message.m));

    /// <summary>Something waits that may go out. What a beginner does waits until he has come further.</summary>
    internal static bool HasDue => currentProfile.m.Count > 0
        && (DecodeData.Get(GAMESTATE.LEVEL) >= config.startLv || currentProfile.m.Count >= config.limit || realtimeMsgQueued);

    /// <summary>Counts the runs of the game.</summary>
    static int sessionIndex
    {
        get
        {
            if (_sessionIndex == 0)
                WKEncryptedData.SetInt("SessionIndex", _sessionIndex = WKEncryptedData.GetInt("SessionIndex") + 1);
            return _sessionIndex;
        }
    }

    /// <summary>Makes the current account's messages the ones that are queued.</summary>
    public static void UpdateCurrentProfile() => (_currentProfile, bestKnown) = (null, null);

    public static bool IsMessageAlreadyQueued(UpdateProfileMessageId id) => currentProfile.m.Exists(message => message.m == id);

    /// <summary>The player asks for it: whatever waits goes out now.</summary>
    public static void TrySync() => pause = 0;

    /// <summary>The service knows this device by a new word.</summary>
    internal static void OnSetPW()
    {
        if (ENABLED)
            currentProfile.CountFromOne();
    }

    internal static void QueueMessage(UpdateProfileMessageId id, params (string Key, object Value)[] values)
    {
        if (TEST_EXCEPTION)
            throw new InvalidOperationException("TEST EXCEPTION QUEUE MESSAGE");
        if (!ENABLED || !config.enabled || DecodeData.Get(GAMESTATE.LEVEL) <= 0)
            return;
        if (!currentProfile.IsFull)
            Terms.Apart(() => currentProfile.Add(GetMessage(id, values)));
        if (!hasInstance && !Scenes.Unloading)
            _ = Instance;
    }

    static UpdateProfileMessage GetMessage(UpdateProfileMessageId id, (string Key, object Value)[] values) => new()
    {
        m = id,
        t = ItemManager.ConvertUTCtimeToTimestamp(MachineClock.UtcNow() + MachineClock.Offset()),
        tu = ItemManager.ConvertUTCtimeToTimestamp(TimeFromToGoogle.Now),
        tt = (int)TimeFromToGoogle.timeType,
        s = sessionIndex,
        c = DecodeData.Get(GAMESTATE.LEVEL),
        av = UserFootprint.GetIntVersion(WKUtils.AppVersion),
        v = values.ToDictionary(value => value.Key, value => value.Value is Enum kind ? Convert.ToInt32(kind) : value.Value),
    };

    protected override void OnWake()
    {
        Host.Keep();
        if (bestKnown == null)
            NoteBest();
    }

    protected override void OnLateFrame()
    {
        if (!isUploading && !GameManager.isPlaying && currentProfile.m.Count > 0
            && Time.Real >= lastReply + (realtimeMsgQueued ? Math.Min(pause, RealtimeRetry) : pause) && MayUpload())
            Upload();
    }

    static bool MayUpload() => ENABLED && !isUploadPaused && config.enabled && config.upload && SyncUtils.GetPassword() != "" && HasDue;

    static void Upload()
    {
        var batch = currentProfile.m.Take(Math.Max(1, config.perReq)).ToList();
        foreach (var message in batch)
        {
            message.sc++;
            message.ic = message.s != sessionIndex;
        }
        var (password, system) = (SyncUtils.GetPassword(), RuntimeInformation.OSDescription);
        var request = new UpdateProfileRequest
        {
            u = WKMonoAccount.primeAccountId,
            pw = password,
            s = system,
            di = Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(SyncUtils.GetDeviceId()))),
            m = Convert.ToBase64String(WKDynCryptoMessage.Encrypt(Wire.ToText(batch), password + system)),
            cv = CLIENT_VERSION,
            st = ItemManager.ConvertUTCtimeToTimestamp(MachineClock.UtcNow() + MachineClock.Offset()),
            ut = ItemManager.ConvertUTCtimeToTimestamp(TimeFromToGoogle.Now),
            ud = TimeFromToGoogle.utcDif,
            cs = currentProfile.m.Count,
        };
        isUploading = true;
        UISyncData.ShowMuch(config);
        var pack = currentProfile;
        RequestBehaviour.PostRequest(request, reply => TakeReply(reply, pack, batch), Math.Max(1, config.timeout));
    }

    static void TakeReply(UpdateProfileResponse reply, UpdateProfileMessagePack pack, List<UpdateProfileMessage> batch)
    {
        isUploading = false;
        lastReply = Time.Real;
        pause = reply.status is Reply.OK or UpdateProfileResponse.SEND_STORE or UpdateProfileResponse.GO_ON ? config.fastRetry : config.recon;
        if (reply.status == Reply.NO_ANSWER)
            return;
        isUploadPaused |= reply.status is UpdateProfileResponse.PAUSE or UpdateProfileResponse.TOO_OLD;
        if (reply.status is Reply.OK or UpdateProfileResponse.SEND_STORE)
        {
            pack.Remove(batch);
            if (batch.Exists(static message => message.m == UpdateProfileMessageId.SetUtcDif))
                WKEncryptedData.SetBool(SentUtcDif, true);
            TellResults(reply, batch);
        }
        if (reply.status is UpdateProfileResponse.SEND_SNAPSHOT or UpdateProfileResponse.LOST_MESSAGES || reply.v > pack.v)
            OnSyncProfile();
        pack.v = reply.v;
        if (pack.m.Count == 0)
            pause = 0;
        if (reply.status == UpdateProfileResponse.SEND_STORE)
            LocalSaveBehaviour.Request();
        if (config.sOW && pack.m.Count == 0 && !string.IsNullOrEmpty(reply.j) && ProfileCopy.Take(reply.j, config))
            GoldInapp.UpdateUI();
    }
}
