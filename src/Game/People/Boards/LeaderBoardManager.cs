/*
 * Shows one of three lists kept in GAMESTATE, picked by the selected tab. Read has FirebaseManager
 * fill them, Shown and Rank both draw on Whole, and Open hands the pressed row to the detail
 * panel.
 */
namespace Torvane;

/// <summary>The first boards of the game, from the hosted database: forty rows each. A press on one tells more of its player.</summary>
public sealed class LeaderBoardManager : ManagerLeaderBoard
{
    ButonClose detail;

    [Scene("LeaderBoard")]
    internal static new IEnumerable<SceneObject> Build()
    {
        var board = new LeaderBoardManager();
        foreach (var part in Build(board, new LeagueDectect()))
            yield return part;
        // Runs only once the caller has taken all the parts; Read and Open need detail, so they
        // must come later.
        board.list.InParents<PlacePage>().Cover(board.detail = new());
    }

    protected override List<User> Shown => [.. Whole.Take(FirebaseManager.BoardSize)];

    /// <summary>
    /// Looked up in the whole list, since a country's can be longer than the forty rows shown.
    /// </summary>
    protected override string Rank => PlaceIn(Whole);

    List<User> Whole => tabs.Selected switch { 0 => GAMESTATE.USall, 1 => GAMESTATE.UScontry, _ => GAMESTATE.USfr };

    protected override void Read(int tab, Action<bool> whenDone)
    {
        detail.Hide();
        // Tabs 0 and 1 share one reading, which fills both lists. Friends report true even if some
        // could not be read, as creatldfriend counts those as done.
        if (tab == 2)
            FirebaseManager.creatldfriend(DataStorage.Friends, () => whenDone(true));
        else
            FirebaseManager.Gettop30scorebylive(whenDone);
    }

    protected override void Open(User user) => detail.Show(user);
}

/// <summary>The player's league in tournaments.</summary>
public sealed class LeagueDectect : Row
{
    public LeagueDectect() : base(10)
    {
        // Keeps the index below within the names: a league of 0 becomes 1 and takes the first.
        var league = Math.Clamp(ItemManager.tournamentLeague, 1, RoomManager.LeagueName.Length);
        Add(new Label(RoomManager.LeagueName[league - 1], 24, Ink.Ice, 150, 36, Align.Right));
        Add(new PowerMark(league, 62));
    }
}
