namespace Torvane;

/// <summary>Asks the game's service whether this device may still upload an account's progress.</summary>
[StandIn]
public class UpdateLastVersionBehaviour : Component
{
    public void Request(string id, int version, int lastVersion, UpdateLastVersionCompleteDelegage callback) => callback(false, false);
}
