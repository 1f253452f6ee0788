/*
 * Each static method builds one tab for the place its attribute names, with the level it starts
 * from; most lead to a scene by name, the rivals tab calls GoMulti instead.
 */
namespace Torvane;

/// <summary>The tabs to what has no other place of its own.</summary>
public partial class HomeController
{
    /// <summary>
    /// Inside the initializers, the left Scene is the tab's own member and the right one this
    /// constant.
    /// </summary>
    const string Scene = "Home";

    /// <summary>A page of a single card would be a detour.</summary>
    [Tab(Place.Modes, 10)]
    static PlaceTab SoloTab() => CardAttribute.Of(Shelf.Solo) is not { Length: > 1 } cards ? null
        : new("planet", "tab_solo") { Scene = Scene, Cards = Shelf.Solo, FromLevel = cards.Min(static card => card.FromLevel) };

    /// <summary>
    /// Until MatchSearch.HasFought is true, the cards add 0 and only PvPSeason.Waiting counts.
    /// </summary>
    [Tab(Place.Modes, 20)]
    static PlaceTab RivalsTab() => new("swords", "tab_rivals", GoMulti)
    {
        FromLevel = GAMESTATE.LEVEL_PVP_UNLOCK,
        Sign = static () => Entry.Sum(PvPSeason.Waiting, MatchSearch.HasFought ? Entry.Sum(CardAttribute.Of(Shelf.Rivals)) : 0),
    };

    /// <summary>
    /// FromLevel is fixed when the tab is built, while Sign is computed anew at each call.
    /// </summary>
    [Tab(Place.Modes, 30)]
    static PlaceTab EventsTab() => new("calendar", "btn_events")
    {
        Scene = Scene, Cards = Shelf.Events, FromLevel = FirstEventLevel, Sign = static () => UIEventList.Sign,
    };

    [Tab(Place.Rewards, 50)]
    static PlaceTab AwardsTab() => new("trophy", "btn_awards")
    {
        Scene = "Achivement", FromLevel = FirstQuestLevel, Sign = static () => AchivermentManager.Waiting,
    };

    /// <summary>
    /// Starts one level after FirstClanLevel: if that were 8, this would be 9.
    /// </summary>
    [Tab(Place.People, 40)]
    static PlaceTab RanksTab() => new("trophy", "btn_ranking") { Scene = "NewLeaderBoard", FromLevel = FirstClanLevel + 1 };
}
