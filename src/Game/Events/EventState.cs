namespace Torvane;

// Which events run.
public partial class ItemManager
{
    /// <summary>The big event is on: battles bring its coins and letters.</summary>
    public static bool isCurrentEvent;

    /// <summary>The board of the big event is open.</summary>
    public static bool isBigEventMatrix;

    /// <summary>A board shows what it has drawn: until then the purses are closed.</summary>
    public static bool isPlayingMiniEvent;

    /// <summary>The shop of one is open.</summary>
    public static bool isShowUIEventDrone;

    /// <summary>On the last days of the drone event its tickets are cheaper.</summary>
    public static bool isBestSaleTicket => CheckMiniEvent(MiniEvent.DRONE_FORCE) && MiniEvents.Left is { Ticks: > 0, Days: <= 4 };

    /// <summary>Boxes can be found and broken.</summary>
    public static bool isEasterEggEvent;
}

public partial class GAMESTATE
{
    /// <summary>The big event, whose number ends the keys of all that belongs to it.</summary>
    public static int version = 67;

    /// <summary>The name of the big event.</summary>
    public static string nameBigEvent => Text("title_event_tide");

    /// <summary>The name of its coins.</summary>
    public static string nameSubEventCoin => Text("txt_tidal_coin");

    /// <summary>The mini event. The remote configuration leads older games to the one before.</summary>
    public static int versionMiniEvent = 199;

    /// <summary>Ends the keys of all that belongs to the mini event.</summary>
    public static string nameMiniEvent = "minievent062025_1";

    /// <summary>The mini events that run; none until the service has told.</summary>
    public static List<EventMiniInfo> miniEventInfor;

    /// <summary>The big event's window, its best players and the player's own rank among them.</summary>
    public static EventInfo eventInfo;
    public static List<EventGame> EV = [];
    public static int rank;

    /// <summary>The award of the big event that has ended: 0 none, 1 to be claimed, 2 claimed.</summary>
    public static int CheckClamGive;

    /// <summary>The season of RaduvizoZ. A new one comes with a new version of the game.</summary>
    public const int seasonRaduvizoZ = 22;

    /// <summary>1 while the live offer can be bought, which clears it.</summary>
    public static int hasLiveOps;
}
