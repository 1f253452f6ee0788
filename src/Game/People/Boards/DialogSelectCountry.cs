/*
 * Offers a tile for each country found among People.All and makes the pressed one the player's
 * own. Show keeps the caller's callback in the shared popup, and Choose saves the code, marks the
 * boards for a new reading and closes with that callback.
 */
namespace Torvane;

/// <summary>Where the player lives, if his system does not say it or is wrong: the countries that have a board.</summary>
public sealed class DialogSelectCountry : SingletonPopup<DialogSelectCountry>
{
    const float Width = 640, CellWide = 186, CellHigh = 124, FlagSize = 78;
    const int Columns = 3;

    public Grid countries;

    Action whenChosen;

    public static void Show(Action whenChosen)
    {
        Instance.whenChosen = whenChosen;
        Instance.Open();
    }

    public void Choose(string code)
    {
        // Saving comes before Hide, so that whenChosen already finds the new code through
        // GetMyContryCode.
        FlagManager.SaveCountryCode(code);
        // While this is true, Gettop30scorebylive reads the lists again instead of answering at
        // once.
        FirebaseManager.GEttop30 = true; // another board is his now
        Hide(whenChosen);
    }

    protected override Element Build()
    {
        countries = new Grid(new(CellWide, CellHigh), 10, Columns);
        // Distinct leaves one tile for each code however many people share it. The order follows
        // the translated names in the player's culture, so it changes with the language.
        foreach (var (code, name) in People.All.Select(static person => person.Country).Distinct()
            .Select(static code => (code, FlagManager.GetCountryNane(code))).OrderBy(static country => country.Item2, StringComparer.CurrentCulture))
            countries.Add(new Tile(CellWide, CellHigh, () => Choose(code))
            {
                new Image(FlagManager.GetCountryFlag(code), FlagSize, FlagSize).At(0, 14),
                new Label(name, 19, Ink.Ice, CellWide - 16, 26).Pin(0.5f, 0).At(0, 8),
            });
        return new PopupFrame(Text("txt_country"), Width, 960, OnCloseClick) { new ScrollView(Width - 50, 850, layout: countries).Pin(0.5f, 0).At(0, 28) };
    }
}
