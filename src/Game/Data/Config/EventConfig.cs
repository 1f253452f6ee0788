namespace Torvane;

/// <summary>Tuning of the live events.</summary>
public partial class EventConfig : WKRemoteScriptableObject<EventConfig>
{
    public int umem = 1;                                        // above 0: the event scene plays its merged event music, else the menu music
    public int evbodp = 50;                                     // damage percentage of one event booster
    public int evbomax = 20;                                    // most event boosters the player can hold
    public int prevMiniEvAppVer = 6210;                         // app versions up to this one (62.1 is 6210) run the previous mini events
    public int prevMiniEvVer = 177;                             // the mini-event version that such app versions run
    public int revealNext;                                      // above 0: upcoming costumes, skins and wings are shown
    public ShipCostume nextShipCostume = ShipCostume.EASTER25;  // the upcoming costume, hidden until revealed
    public ShipSkin nextShipSkin;                               // the upcoming skin
    public ShipSkin[] blockedSkins = [];                        // shown as dark shapes: nobody can have or try them yet
    public int nextWingIndex;                                   // the upcoming wing
    public int ShowFlashSale = 1;                               // 1: the event scene may show the flash sale (subject to its own date checks)

    /// <summary>The skin y of the ship x.</summary>
    public struct ShipSkin
    {
        public int x, y;
    }

    /// <summary>Upcoming costumes, skins and wings are shown.</summary>
    public static bool CanRevealNext => instance.revealNext > 0 || GameManager.isInspector || ItemManager.hasEarlyAccess;

    /// <summary>This version of the game still runs the mini events before the current ones.</summary>
    public bool IsPreviousMiniEventVersion() =>
        WKDebugHotkey.instance == null && UserFootprint.GetIntVersion(WKUtils.AppVersion) <= prevMiniEvAppVer;
}
