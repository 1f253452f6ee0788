/*
 * Asks the game's service, per account, whether its stored games are encrypted and whether this
 * device may still upload. Favourable answers are kept in static fields for the run, and then the
 * callback runs at once, before the method returns; otherwise it waits for the service.
 * UpdateLastVersion hands a yes to Accept, which stores the marker and asks once more for the
 * automatic id. Both kinds of request go through components that Requester creates on first use.
 */
namespace Torvane;

/// <summary>
/// The second value tells something only where success is true.
/// </summary>
public delegate void GetEncryptionStatusCompleteDelegage(bool success, bool encrypted);

public delegate void UpdateLastVersionCompleteDelegage(bool success, bool accepted);

// Two small exchanges with the game's service, for the cloud save.
public partial class WKEncryptedData
{
    /// <summary>
    /// 1 stands for encrypted. A stored 0 and a missing account read alike, so both lead to a new
    /// request.
    /// </summary>
    static readonly Dictionary<string, int> encStatus = [];
    /// <summary>
    /// Holds the keys made by GetCurLastVersionKey, not bare account ids.
    /// </summary>
    static readonly List<string> validatedLastVersions = [];
    static bool isUpdatingLastVersion;
    static GetEncryptionStatusBehaviour encryptionStatusRequest;
    static UpdateLastVersionBehaviour lastVersionRequest;

    /// <summary>Asks whether an account's stored games are encrypted, again and again if the service does not answer.</summary>
    public static void ValidateEncryptionStatus(string id, GetEncryptionStatusCompleteDelegage callback, int retries = 3)
    {
        // Three retries mean four requests at most, each begun from the answer to the one before.
        // The caller hears only the final result.
        CheckEncryptionStatus(id, (success, encrypted) =>
        {
            if (success)
                callback(true, encrypted);
            else if (retries > 0)
                ValidateEncryptionStatus(id, callback, retries - 1);
            else
                callback(false, false);
        });
    }

    /// <summary>A yes is remembered for this run, a no is asked again.</summary>
    public static void CheckEncryptionStatus(string accId, GetEncryptionStatusCompleteDelegage callback)
    {
        const int Encrypted = 1;
        if (encStatus.GetValueOrDefault(accId) == Encrypted)
        {
            callback(true, true);
            return;
        }
        Requester(ref encryptionStatusRequest).Request(accId, (success, encrypted) =>
        {
            // A failed request leaves what was known untouched.
            if (success)
                encStatus[accId] = encrypted ? Encrypted : 0;
            callback(success, encrypted);
        });
    }

    /// <summary>Where the marker of an account's last version is stored.</summary>
    public static string GetCurLastVersionKey(string accountId = null) =>
        "lastVersion" + (string.IsNullOrEmpty(accountId) ? SyncGameManager.GetCurrentId() : accountId);

    public static int GetCurLastVersion() => GetInt(GetCurLastVersionKey());

    public static void SetCurLastVersion(int value, string accountId = null) => encData.ints[GetCurLastVersionKey(accountId)] = value;

    public static void InitLastVersion(string accountId = null) => SetCurLastVersion(SECURITY_VERSION, accountId);

    /// <summary>Asks the service whether this device may still upload the account's progress. If not, the account's progress is downloaded again.</summary>
    public static void UpdateLastVersion(UpdateLastVersionCompleteDelegage callback = null)
    {
        // Taken before the request, so the answer is booked to the account that asked, even if
        // another one is current by then.
        var key = GetCurLastVersionKey();
        if (validatedLastVersions.Contains(key))
        {
            callback?.Invoke(true, true);
            return;
        }
        var userId = SyncGameManager.GetCurrentOrDeviceId();
        if (string.IsNullOrEmpty(userId))
            userId = SyncGameManager.GetCurrentId();
        if (string.IsNullOrEmpty(userId))
        {
            Log.Info("UpdateLastVersion: NULL userId");
            callback?.Invoke(false, false);
            return;
        }
        if (isUpdatingLastVersion)
            Log.Warn("WARNING: DUPLICATE UPDATE LAST VERSION!!!");
        isUpdatingLastVersion = true;
        Requester(ref lastVersionRequest).Request(userId, SECURITY_VERSION, GetCurLastVersion(), (success, accepted) =>
        {
            isUpdatingLastVersion = false;
            // A refusal starts the download, while a failed request changes nothing, so the next
            // call asks again.
            if (success && accepted)
                Accept(key);
            else if (success)
                SyncGameManager.TriggerRedownload();
            callback?.Invoke(success, accepted);
        });
    }

    static void Accept(string key)
    {
        // The marker goes into the store and outlasts the run; the list only spares further
        // requests during this one.
        encData.ints[key] = SECURITY_VERSION;
        if (!validatedLastVersions.Contains(key))
            validatedLastVersions.Add(key);
        var autoId = SyncGameManager.GetAutoGenId();
        // lastVersionRequest exists here, because Accept is called only from its answer. This
        // second result is merely logged; the caller's callback does not wait for it.
        if (!string.IsNullOrEmpty(autoId))
            lastVersionRequest.Request(autoId, SECURITY_VERSION, SECURITY_VERSION, (success, accepted) =>
            {
                if (success && accepted)
                    Log.Info("UpdateLastVersion ALSO BLOCKED AUTOGEN ID: " + autoId);
            });
    }

    /// <summary>
    /// Takes the field by reference so that the new component is stored in it and used again by
    /// later calls.
    /// </summary>
    static T Requester<T>(ref T request) where T : Component, new()
    {
        if (request == null)
        {
            request = new();
            // The component is placed in a kept object of its own, named after its type.
            new SceneObject(typeof(T).Name) { request }.Place().Keep();
        }
        return request;
    }
}
