/*
 * Posts an account's id and version numbers through RequestBehaviour and gives the caller two
 * answers: whether the service replied OK, and whether the upload may go on.
 */
using System.Globalization;

namespace Torvane;

/// <summary>Asks the game's service whether this device may still upload an account's progress.</summary>
public class UpdateLastVersionBehaviour : Component
{
    const int Patience = 10;

    /// <summary>
    /// The second answer needs an OK status; with config.lstVer off, that alone is enough.
    /// </summary>
    public void Request(string id, int version, int lastVersion, UpdateLastVersionCompleteDelegage callback) =>
        RequestBehaviour.PostRequest(new UpdateLastVersionRequest
        {
            id = id, ver = version, lastVer = lastVersion, platform = ((int)DeviceType.ANDROID).ToString(CultureInfo.InvariantCulture),
        },
            reply => callback(reply.status == Reply.OK, reply.status == Reply.OK && (reply.ok || !UpdateProfileBehaviour.config.lstVer)), Patience);
}
