/*
 * Lays out a tile for each language name and marks the one in use. Tiles hand over numbers from 1,
 * while the list and LanguageSetting are indexed from 0, so ClickLanguage takes one off before it
 * marks the tile and changes the language.
 */
namespace Torvane;

/// <summary>The fifteen languages to choose from. A press changes every text at once, and the list stays open.</summary>
public sealed class UIChooseLanguage : SingletonPopup<UIChooseLanguage>
{
    const int Columns = 3;

    static readonly Vector2 cell = new(184, 84);

    public List<Tile> languages = [];

    public static void Show() => Instance.Open();

    protected override Element Build()
    {
        var grid = new Grid(cell, 10, Columns);
        foreach (var name in LocalizationManager.languageName)
        {
            // Taken before the tile is added, so the first one gets 1, and declared inside the
            // loop, so each press keeps its own number. As that number becomes a LanguageSetting,
            // the names must stand in the order of its values.
            var index = languages.Count + 1;
            var tile = new Tile(cell.X, cell.Y, () => ClickLanguage(index)) { new Label(name, 25, width: cell.X - 24, height: 48) };
            languages.Add(tile);
            grid.Add(tile);
        }
        grid.Rebuild();
        return new PopupFrame(Text("title_language"), 640, grid.Rect.Height + 130, ClickClose)
        {
            grid.Pin(0.5f, 1).At(0, -80),
        };
    }

    protected override void OnBegin() => Mark(LocalizationManager.GetLanguage());

    /// <param name="indexLanguage">From 1 on.</param>
    public void ClickLanguage(int indexLanguage)
    {
        Mark(indexLanguage - 1);
        // When the settings exist the change goes through them, otherwise straight to
        // LocalizationManager.
        if (UISetting.hasInstance)
            UISetting.Instance.ChangeLanguage(indexLanguage - 1);
        else
            LocalizationManager.ChangeLaguage((LanguageSetting)(indexLanguage - 1));
    }

    public void ClickClose() => Hide();

    /// <summary>
    /// Mark(2) chooses the third tile and clears the others; an index outside the list leaves none
    /// chosen.
    /// </summary>
    void Mark(int index)
    {
        for (var i = 0; i < languages.Count; i++)
            languages[i].Chosen = i == index;
    }
}
