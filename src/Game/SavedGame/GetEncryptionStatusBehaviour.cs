namespace Torvane;

/// <summary>Asks the game's service whether an account's stored games are encrypted.</summary>
[StandIn]
public class GetEncryptionStatusBehaviour : Component
{
    public void Request(string id, GetEncryptionStatusCompleteDelegage callback) => callback(false, false);
}
