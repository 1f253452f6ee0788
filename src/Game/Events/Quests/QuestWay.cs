namespace Torvane;

/// <summary>Where a quest is done.</summary>
public enum GoSceneQuest { None, Campain, Boss, Endless, PVP, Upgrade, Spin, Chest, Video, Shop, Clan, Daily_Event }

/// <summary>The ways from a quest to the place where it is done.</summary>
static class QuestWay
{
    /// <summary>Null where there is no such place, and a locked one where the player has not come so far.</summary>
    public static Entry Of(GoSceneQuest place) => place switch
    {
        GoSceneQuest.Campain => new PlaceTab("planet", "btn_campaign", static () => WaitScene.LoadScene("ChoseLevel")),
        GoSceneQuest.Boss => Card(Shelf.Solo, "btn_boss"),
        GoSceneQuest.Endless => Card(Shelf.Solo, "btn_endless"),
        GoSceneQuest.PVP => Tab(Place.Modes, "tab_rivals"),
        GoSceneQuest.Upgrade => Tab(Place.Hangar, "tab_ships"),
        GoSceneQuest.Spin => Tab(Place.Chests, "tab_wheel"),
        GoSceneQuest.Chest => Tab(Place.Chests, "btn_chests"),
        GoSceneQuest.Video => new PlaceTab("video", "btn_videos", UIVideoRecord.Show),
        GoSceneQuest.Shop => Tab(Place.Shop, "tab_crystals"),
        GoSceneQuest.Clan => Tab(Place.People, "btn_clan"),
        GoSceneQuest.Daily_Event => Card(Shelf.Solo, "btn_challenge") ?? (Entry)Tab(Place.Modes, "btn_events"),
        _ => null,
    };

    /// <summary>Whether a quest is there for this player: one that leads nowhere yet is not.</summary>
    public static bool IsOpen(GoSceneQuest place) => place == GoSceneQuest.None || Of(place) is { IsLocked: false };

    public static PlaceTab Tab(Place place, string name) => Array.Find(TabAttribute.Of(place), tab => tab.Name == name);

    public static PlaceCard Card(Shelf shelf, string name) => Array.Find(CardAttribute.Of(shelf), card => card.Name == name);
}
