namespace Torvane;

// The old board of those who went furthest in endless flights.
public partial class FirebaseManager
{
    public const string EndlessBoard = "LeadboardEndless_New1";

    /// <summary>The best thirty, the player among them where he belongs there.</summary>
    public static void GetTop30EndLess(Action<UserEndless[]> whenRead) => Read<UserEndless[]>(EndlessBoard, rows =>
    {
        const int Rows = 30;
        var us = GAMESTATE.Us;
        var own = new UserEndless { id = us.k, name = us.n, idCountry = us.idCountry, score = us.b };
        whenRead([.. rows.Append(own).OrderByDescending(static row => row.score).Take(Rows)]);
    });

    [GalleryPage("People/Endless board of old")]
    static SceneObject Endless()
    {
        UserEndless[] rows = [];
        var list = new PersonList(1000, index => new PersonRow(new Face(People.Find(rows[index].id)?.Avatar ?? 1, 78, rows[index].idCountry), $"{index + 1}. {rows[index].name}", "",
            new Label(Grouped(rows[index].score), 28, Ink.Gold), isOwn: rows[index].id == GAMESTATE.Us.k));
        GetTop30EndLess(read =>
        {
            rows = read;
            list.Count = rows.Length;
        });
        return new Canvas("Page") { new PageBackground(), list }.Host;
    }
}
