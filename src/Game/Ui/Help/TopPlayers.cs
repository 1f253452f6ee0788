/*
 * A leaderboard popup whose subclasses supply the rows by index. Build makes the frame and a list
 * that creates rows with MakeRow and fills them with FillRow, and OnBegin then tells the list how
 * many there are. Where OwnPlace is not null, the last row is taken out of the list and stands
 * fixed below it.
 */
namespace Torvane;

/// <summary>Players by what they have done, the best first. A face leads to its player.</summary>
public abstract class TopPlayers<T> : SingletonPopup<T> where T : TopPlayers<T>, new()
{
    const float Width = 580, RowHeight = 78;

    /// <summary>The first three.</summary>
    static readonly Color[] medals = [Ink.Gold, Color.Hex("#DCE6F5"), Ink.Orange];

    public RecycledList listUser;

    /// <summary>
    /// Includes the player's own row if OwnPlace is given, so it must then be at least 1: OwnRow
    /// reads RowOf(Count - 1).
    /// </summary>
    protected abstract int Count { get; }

    /// <summary>From 0. Without a country he has no flag.</summary>
    protected abstract (string Id, string Name, int Avatar, string Country, long Value) RowOf(int place);

    /// <summary>Below his value.</summary>
    protected virtual string LineOf(int place) => "";

    /// <summary>The player's place, where he has the last row because the others end before him. That one is always seen.</summary>
    protected virtual string OwnPlace => null;

    protected override Element Build()
    {
        // With an own row the foot is 78 + 12 = 90. The list shrinks from 740 to 650 and its
        // centre moves from -20 to 25, so its top edge stays at 350. The own row, centred at -351,
        // begins 12 below it.
        var foot = OwnPlace == null ? 0 : RowHeight + 12;
        return new PopupFrame(Text("title_leaderboard"), Width + 60, 860, OnCloseClick)
        {
            Count == 0 ? new EmptyState("trophy", Text("txt_nobody_yet")) : null,
            new RecycledList(Width, 740 - foot, RowHeight, MakeRow, FillRow).At(0, foot / 2 - 20).Out(out listUser),
            OwnPlace == null ? null : OwnRow().At(0, RowHeight / 2 - 390),
        };
    }

    protected override void OnBegin() => listUser.Count = OwnPlace == null ? Count : Count - 1;

    Tile OwnRow()
    {
        // FillRow writes the place as index + 1, which is only the position in the list here, so
        // OwnPlace replaces it afterwards.
        var row = MakeRow();
        FillRow(row, Count - 1);
        row.Transform.Find("Place").Host.Get<Label>().Text = OwnPlace;
        return row.Get<Tile>();
    }

    static SceneObject MakeRow() => new Tile(Width, RowHeight)
    {
        new Label("", 30, width: 70, height: 44).Named("Place").Pin(0, 0.5f).At(8, 0),
        new Face(1, 62, "").Named("Face").Pin(0, 0.5f).At(78, 0),
        new Label("", 26, width: 230, height: 40, align: Align.Left).Named("Name").Pin(0, 0.5f).At(152, 0),
        new Label("", 26, Ink.Gold, 170, 40, Align.Right).Named("Value").Pin(1, 0.5f).At(-22, 0),
        new Label("", 19, Ink.Ice, 170, 26, Align.Right).Named("Line").Pin(1, 0.5f).At(-22, -21),
    }.Host;

    /// <summary>
    /// A row is filled again for other players, so every part that differs between them has to be
    /// set here, also when it is empty. The parts are found by the names given in MakeRow, and both
    /// have to change together.
    /// </summary>
    void FillRow(SceneObject row, int index)
    {
        var (id, name, avatar, country, value) = RowOf(index);
        // Index 0 shows "1" in gold; index 3 shows "4" and is past the medals, so it is dim.
        var place = Find("Place");
        (place.Text, place.Tint) = ($"{index + 1}", index < medals.Length ? medals[index] : Ink.Dim);
        var face = row.Transform.Find("Face").Host.Get<Face>();
        face.Show(avatar, id);
        face.flag.Host.SetActive(country != null);
        face.flag.Picture = FlagManager.GetCountryFlag(country);
        Find("Name").Text = name;
        Find("Value").Text = Grouped(value);
        var line = Find("Line").Text = LineOf(index);
        // The value moves up by 9 to make room for a line below it, and back to the middle without
        // one.
        Find("Value").At(-22, line == "" ? 0 : 9);
        row.Get<Tile>().Chosen = id == GAMESTATE.user_id;

        Label Find(string name) => row.Transform.Find(name).Host.Get<Label>();
    }
}
