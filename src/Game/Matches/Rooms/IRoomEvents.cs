namespace Torvane;

/// <summary>What somebody hears who is linked to the rooms. All of it comes while he steps his link, but for his own properties.</summary>
public interface IRoomEvents
{
    void OnLinked() { }

    /// <summary>There is no service, or it does not want this program.</summary>
    void OnLinkFailed(string cause) { }

    /// <summary>The link is gone, by whoever's doing.</summary>
    void OnLinkLost(string cause) { }

    void OnJoined() { }
    void OnJoinFailed(RoomRequest request, string cause) { }
    void OnLeft() { }
    void OnPlayerEntered(RoomPlayer player) { }

    /// <summary>He went, or did not come back in time.</summary>
    void OnPlayerLeft(RoomPlayer player) { }

    /// <summary>His link is lost, or back.</summary>
    void OnPlayerAway(RoomPlayer player) { }

    /// <summary>Also for one's own, which are heard inside the call that sets them.</summary>
    void OnPropertiesChanged(RoomPlayer player, Dictionary<string, object> changed) { }

    void OnRoomChanged(Dictionary<string, object> changed) { }
    void OnMasterChanged() { }
    void OnRaised(byte code, object content, int sender) { }
}

/// <summary>The ways into a room.</summary>
public enum RoomRequest { Random, Create, Join, Rejoin }
