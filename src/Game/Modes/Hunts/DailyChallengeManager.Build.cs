/*
 * Lays out the sheet of hunts from the top down: a card for each open hunt, then, where any are
 * closed, a header and a row of locked cards, the soonest first. The constructor does this once,
 * from what Open answers at that moment. After that only the waiting times change: ShowTimes
 * rewrites them on the cards that Closed has put into the dictionary.
 */
namespace Torvane;

public partial class DailyChallengeManager
{
    const float Top = 366, Room = 880, Gap = 20, Highest = 280, Later = 276, LaterHeight = 204;

    /// <summary>Those that are open.</summary>
    public UiTypeDailyChallenge[] cards = [];

    /// <summary>Those whose day is still to come.</summary>
    readonly Dictionary<TypeChallenge, PictureCard> closed = [];

    DailyChallengeManager() { }

    /// <param name="all">For developers: every day brings everything.</param>
    public DailyChallengeManager(bool all = false) : base("Hunts")
    {
        var hunts = Enum.GetValues<TypeChallenge>();
        var open = all ? hunts : Open;
        var later = hunts.Except(open).OrderBy(UntilOpen).ToArray();
        var below = later.Length > 0 ? Later : 0;
        // With two open and three closed, (880 - 276) / 2 - 20 gives 282, so the height is held at
        // 280. The 4 left over are halved above and below, and the first card begins at 364.
        var height = Math.Min(Highest, (Room - below) / open.Length - Gap);
        cards = [.. open.Select(hunt => new UiTypeDailyChallenge(hunt, height))];
        var at = Top - (Room - below - open.Length * (height + Gap)) / 2;
        foreach (var card in cards)
        {
            Add(card.At(0, at - height / 2));
            at -= height + Gap;
        }
        if (later.Length == 0)
            return;
        var row = new Row(Gap);
        foreach (var hunt in later)
            row.Add(Closed(hunt, (PictureCard.Whole + Gap) / later.Length - Gap, open.Length > 1));
        Add(new SectionHeader(Text("txt_next_hunts"), PictureCard.Whole).At(0, at - 18));
        Add(row.At(0, at - 50 - LaterHeight / 2));
    }

    protected override void OnBegin() => Every(1, 1, ShowTimes);

    void ShowTimes()
    {
        foreach (var (hunt, card) in closed)
            card.line.Text = UntilOpen(hunt).ToShortText();
    }

    /// <param name="hasTime">On a newcomer's first days nobody can say when.</param>
    PictureCard Closed(TypeChallenge hunt, float width, bool hasTime)
    {
        var planet = ChallengePlanet.Of(hunt);
        var card = new PictureCard(Text(UiTypeDailyChallenge.NameOf(hunt)), "", new Icon(planet.Icon, 96), null, planet.Palette, width, LaterHeight);
        card.ShowLock("");
        if (!hasTime)
            return card;
        card.Clicked = () => ToastManager.Show(Text("txt_opens_in", UntilOpen(hunt).ToShortText()));
        // Only cards with a known time are kept here, so ShowTimes never writes a time on a
        // newcomer's locked card.
        closed[hunt] = card;
        ShowTimes();
        return card;
    }
}
