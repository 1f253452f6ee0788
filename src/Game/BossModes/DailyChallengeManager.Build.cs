/*
 * Lays out the page of hunts: one large card for each open hunt, and below them a row of small
 * locked cards for those to come. The constructor computes the layout once and remembers the day
 * and the locked cards. A repeating timer then refreshes the countdowns, or has UIDailyChallenge
 * show the hunts anew once the date has changed.
 */
namespace Torvane;

public partial class DailyChallengeManager
{
    const float Top = 366, Room = 880, Gap = 20, Highest = 280, Later = 276, Small = 216, SmallHeight = 204;

    /// <summary>Those that are open.</summary>
    public UiTypeDailyChallenge[] cards = [];

    /// <summary>Those that are still to come.</summary>
    readonly Dictionary<TypeChallenge, PictureCard> closed = [];

    DateTime day;

    DailyChallengeManager() { }

    /// <param name="all">For developers: every day brings everything.</param>
    public DailyChallengeManager(bool all = false) : base("Hunts")
    {
        var hunts = Enum.GetValues<TypeChallenge>();
        var open = all ? hunts : Open;
        // With a single one to choose from, the others are still a secret.
        var later = open.Length > 1 ? hunts.Except(open).OrderBy(UntilOpen).ToArray() : [];
        // The open cards share what the locked row leaves over. Two of them beside locked ones
        // would get (880 - 276) / 2 - 20 = 282 and are held to 280; three get about 181.
        var height = Math.Min(Highest, (Room - (later.Length > 0 ? Later : 0)) / open.Length - Gap);
        cards = [.. open.Select(hunt => new UiTypeDailyChallenge(hunt, height))];
        for (var i = 0; i < cards.Length; i++)
            Add(cards[i].At(0, Top - height / 2 - i * (height + Gap)));
        // Must be set before the early return, since ShowTimes compares it even when nothing is
        // locked.
        day = ItemManager.Now.Date;
        if (later.Length == 0)
            return;
        var row = new Row(Gap);
        foreach (var hunt in later)
            row.Add(closed[hunt] = Closed(hunt));
        // Header and row hang below the last open card, so they move up when the open cards take
        // less height.
        Add(new SectionHeader(Text("txt_next_hunts"), PictureCard.Whole).At(0, Top - cards.Length * (height + Gap) - 18));
        Add(row.At(0, Top - cards.Length * (height + Gap) - 50 - SmallHeight / 2));
    }

    protected override void OnBegin() => Every(1, 1, ShowTimes);

    /// <summary>The next day, with the page still open, brings others.</summary>
    void ShowTimes()
    {
        if (ItemManager.Now.Date != day)
            UIDailyChallenge.ShowHunts();
        else
            foreach (var (hunt, card) in closed)
                card.line.Text = UntilOpen(hunt).ToShortText();
    }

    static PictureCard Closed(TypeChallenge hunt)
    {
        var planet = ChallengePlanet.Of(hunt);
        // The toast works out the remaining time when the card is tapped, not when it is built.
        var card = new PictureCard(Text(UiTypeDailyChallenge.NameOf(hunt)), "", new Icon(planet.Icon, 96), () => ToastManager.Show(Text("txt_opens_in", UntilOpen(hunt).ToShortText())), planet.Palette, Small, SmallHeight);
        card.ShowLock(UntilOpen(hunt).ToShortText());
        return card;
    }
}
