/*
 * Lays out rows, an offer and a choice dialog with made-up contents, so that their looks can be
 * judged without a player's data or a server. Each method builds a fresh canvas in a single
 * expression and keeps nothing afterwards. The values are picked to set variants of the same
 * control next to each other.
 */
namespace Torvane;

/// <summary>The gallery's pages on forms that many screens share.</summary>
static class FormPages
{
    /// <summary>
    /// Stands in wherever a control takes a click action, so the control can be pressed with no
    /// effect. Where it is left out, as with the second and third faces, the control is shown
    /// without an action.
    /// </summary>
    static readonly Action nothing = static () => { };

    [GalleryPage("Kit/People")]
    static SceneObject People() => new Canvas("Page")
    {
        new PageBackground(),
        new Column(12)
        {
            new PersonRow(new Face(3, 78, "fr", isHere: true, nothing), "Ferrywoman", "Here. Level 64", new SmallButton("DUEL", nothing, palette: "gold")),
            new PersonRow(new Face(7, 78, "jp"), "Morning <b>Star</b>", "Two hours ago", new PriceTag("star", "1,204")),
            new PersonRow(new Face(1, 78, "br", isHere: true), "You", "#14", new PriceTag("star", "980"), isOwn: true),
            new EventRow("Lucky road", "Roll and take what you land on", new Icon("gift", 84), static () => "5d 4h", 0.4f, nothing),
            new EventRow("Boss hunter", "From level 12 on", new Icon("target", 84), clicked: nothing).WithBadge(2),
            new Row(20)
            {
                new LeagueMark(0, 84), new LeagueMark(2, 84), new LeagueMark(6, 84), new LeagueMark(9, 84), new LeagueMark(10, 84), new LeagueMark(15, 84),
            },
        },
    }.Host;

    /// <summary>
    /// The contents come from the same kind of text that PackTable reads, as names with amounts
    /// between commas. The time left is asked for through a callback, which gives 24 minutes each
    /// time, so the countdown stands still here.
    /// </summary>
    [GalleryPage("Kit/Offer")]
    static SceneObject Offer() => new Canvas("Page")
    {
        new PageBackground(),
        new OfferFrame("FLASH SALE", new ShipPicture(9, 3, 290), PackTable.Read("CRYSTAL 30, EPIC_CHEST 2, GOLD 25000, TICKET_MATRIX 3"),
            "bosspack5", nothing, nothing, static () => TimeSpan.FromMinutes(24))
            .InsteadOf("9.99", 50),
    }.Host;

    /// <summary>
    /// The third option is the only one with a why text, so it can be compared with the open ones.
    /// </summary>
    [GalleryPage("Kit/Choice")]
    static SceneObject Choice() => new Canvas("Page")
    {
        new PageBackground(),
        new ChoiceFrame("1 VS 1", nothing,
            new("swords", "Free league", "Your ship as it is", nothing, new PriceTag("energy", 10)),
            new("crown", "Super league", "All skills, plain looks. 3/10 today", nothing, new PriceTag("energy", 10)),
            new("trophy", "Champions", "", nothing, why: "From 400,000 power"),
            new("friends", "With a friend", "A room with a code", nothing)),
    }.Host;
}
