/*
 * Holds a page of the pilots' screen and a page that lays out the building blocks of the hangar
 * and home screens side by side. The first changes the pilots' state and opens the real screen;
 * the second sets the looks of loose parts by hand, and its buttons do nothing.
 */
namespace Torvane;

/// <summary>The gallery's page on what the hangar and the home screen are made of.</summary>
static class HangarPages
{
    static readonly Action nothing = static () => { };

    [GalleryPage("Hangar/Pilots")]
    static SceneObject Pilots() => PopupPages.Page(static () =>
    {
        foreach (var pilot in new[] { 2, 5, 17 })
            PilotManager.SetPilotUnlock(pilot, 1, PilotSource.Mini, WKUtils.NewId_FromRandomLong());
        // Pilot 5 is among those unlocked just above, so the captain's seat goes to a pilot the
        // player has.
        PilotManager.Seat(PilotManager.Captain, 5);
        UIPilotForce.Show();
    });

    [GalleryPage("Kit/Prices and pads")]
    static SceneObject Parts()
    {
        PriceButton power = new("POWER UP", nothing, 384, 118, "gold", "bolt"), weapon = new("WEAPON UP", nothing, 278, 118, icon: "missile"),
            full = new("WEAPON UP", nothing, 278, 118);
        power.Set("gold", 9000, true);
        weapon.Set("gold", 160_000, false);
        weapon.SetStones(6, false);
        full.ShowNoPrice("MAX");
        full.Interactable = false;
        // The bar matches its text: 4/8 is 0.5, and Next at 0.625 is 5/8, one step further.
        var stat = new StatRow("missile", "Weapon", Ink.Cyan);
        (stat.bar.Value, stat.bar.Next, stat.value.Text) = (0.5f, 0.625f, "4/8");
        var card = new SideCard("gift", "Offer", nothing);
        (card.note.Text, card.badge.Count) = ("04:10:09", -1);
        var stage = new ShipStage(280).At(0, 330);
        stage.Show(4, 3);
        return new Canvas("Page")
        {
            new PageBackground(),
            new HoloPad(400).At(0, 190),
            stage,
            new Panel(676, 100) { stat }.At(0, 20),
            new Row(14) { power, weapon }.At(0, -110),
            new Row(24) { full, card }.At(0, -270),
            new Road(688, nothing, static _ => { }).At(0, -430),
        }.Host;
    }
}
