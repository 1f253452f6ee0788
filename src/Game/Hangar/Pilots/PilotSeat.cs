/*
 * Builds the parts of a seat once, in the constructor, and keeps them in fields. Show then only
 * switches, retints and refills them, reading level and energy from PilotManager, so it must be
 * called again after any change. Chosen moves the gold mark independently of Show.
 */
namespace Torvane;

/// <summary>A seat of the player's ship, with who sits in it. One that is not bought yet has a padlock and its price.</summary>
public sealed class PilotSeat : Button
{
    public PilotPicture picture;
    public Label name, level;
    public Image badge, mark;
    public ProgressBar energy;
    public Icon empty;
    public PriceTag price;

    PilotSeat() { }

    public PilotSeat(float side, Action clicked, bool isCaptain = false) : base(side, side, clicked)
    {
        Add(new PilotPicture(side).Out(out picture));
        Add(new Image("ui/chosen", side + 8, side + 8) { Picture = Atlas.Load("ui/chosen", "chosen-gold") }.Hidden().Out(out mark));
        Add(new Icon("plus", side * 0.34f, Ink.Ice.Fade(0.6f)).Out(out empty));
        Add(new PriceTag("crystal", UIPilotForce.costUnlockCoPilot, 26).Pin(0.5f, 0).At(0, 16).Out(out price));
        if (isCaptain)
            Add(new Icon("crown", 62).Pin(0.5f, 1).At(0, 40));
        Add(new Image("ui/round", 48, 48, palette: isCaptain ? "gold" : null) { new Label("", 25, isCaptain ? Ink.Deep : Ink.White).At(0, 1).Out(out level) }
            .Pin(0, 0).At(-8, -8).Out(out badge));
        Add(new Label("", isCaptain ? 28 : 23, width: side + 24, height: 36).Pin(0.5f, 0).At(0, -44).Out(out name));
        Add(new ProgressBar(side * 0.82f, 1, Ink.Green, 24, "").Pin(0.5f, 0).At(0, -78).Out(out energy));
    }

    public bool Chosen
    {
        set => mark.Host.SetActive(value);
    }

    public void Show(int pilot, bool isOpen)
    {
        picture.Show(pilot);
        // Comes after picture.Show, which resets this tint to white; the other way round a locked
        // seat would look open.
        picture.home.Tint = isOpen ? Color.White : new(0.55f, 0.6f, 0.75f);
        empty.Host.SetActive(pilot == 0);
        empty.Set(isOpen ? "plus" : "lock");
        price.Host.SetActive(!isOpen);
        badge.Host.SetActive(pilot > 0);
        energy.Host.SetActive(pilot > 0);
        name.Text = pilot > 0 ? SOPilot.NameOf(pilot) : "";
        // An empty seat stops here. Its badge and bar are already hidden, so the old numbers they
        // hold can't be seen.
        if (pilot == 0)
            return;
        level.Text = $"{PilotManager.GetPilotLevel(pilot)}";
        energy.Count(PilotManager.GetPilotEnergy(pilot), SyncDataUtil.MAX_PILOT_ENERGY);
        // Red below 5 points, the energy that IsTired compares with; the bar itself counts against
        // the full maximum.
        energy.fill.Tint = PilotManager.IsTired(pilot) ? Ink.Danger : Ink.Green;
    }
}
