/*
 * The world boss leaderboard, drawn straight from GAMESTATE.usLB. Show sets the length of the list
 * and opens the popup; the list makes its rows with MakeRow and has FillRow write a user into
 * each. Rows read usLB when they are filled, not a copy taken at Show, and their order is that of
 * usLB, which nothing here sorts.
 */
namespace Torvane;

/// <summary>Who has done most damage to the world boss: the list in <see cref="GAMESTATE.usLB"/>.</summary>
public class UiLeadeboardEndLess : SingletonPopup<UiLeadeboardEndLess>
{
    const float Width = 580, RowHeight = 78;

    /// <summary>The first three.</summary>
    static readonly Color[] medals = [Ink.Gold, Color.Hex("#DCE6F5"), Ink.Orange];

    public RecycledList listUser;

    public static void Show()
    {
        Log.Info($"World boss, players: {GAMESTATE.usLB.Count}");
        // The list is used before Open, so getting Instance must already have run Build. Setting
        // the count on each Show lets it follow a usLB that has grown or shrunk.
        Instance.listUser.Count = GAMESTATE.usLB.Count;
        Instance.Open();
    }

    protected override Element Build() => new PopupFrame(Text("title_leaderboard"), Width + 60, 860, OnCloseClick)
    {
        GAMESTATE.usLB.Count == 0 ? new EmptyState("trophy", Text("txt_nobody_yet")) : null,
        new RecycledList(Width, 740, RowHeight, MakeRow, FillRow).At(0, -20).Out(out listUser),
    };

    static SceneObject MakeRow() => new Tile(Width, RowHeight)
    {
        new Label("", 30, width: 70, height: 44).Named("Place").Pin(0, 0.5f).At(8, 0),
        new Face(1, 62).Named("Face").Pin(0, 0.5f).At(78, 0),
        new Label("", 26, width: 230, height: 40, align: Align.Left).Named("Name").Pin(0, 0.5f).At(152, 0),
        new Label("", 26, Ink.Gold, 170, 40, Align.Right).Named("Damage").Pin(1, 0.5f).At(-22, 0),
    }.Host;

    /// <summary>
    /// The index has to lie within usLB. Rows are reused, so place, face, name, damage and
    /// highlight are all written each time, and the names looked up must match those in MakeRow.
    /// </summary>
    static void FillRow(SceneObject row, int index)
    {
        var user = GAMESTATE.usLB[index];
        var place = Find("Place");
        (place.Text, place.Tint) = ($"{index + 1}", index < medals.Length ? medals[index] : Ink.Dim);
        row.Transform.Find("Face").Host.Get<Face>().Show(user.avaOff, user.id);
        Find("Name").Text = user.name;
        Find("Damage").Text = Grouped(user.totalDamage);
        row.Get<Tile>().Chosen = user.id == GAMESTATE.user_id;

        Label Find(string name) => row.Transform.Find(name).Host.Get<Label>();
    }
}
