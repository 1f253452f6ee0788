/*
 * Draws one pilot as a button, either in the player's own list or as an offer. The constructor
 * only notes the pilot and the mode; Make adds the pictures and labels later, and MakeAll spreads
 * that over frames. Refresh then reads the pilot's state from PilotManager and must be called
 * again when that changes.
 */
namespace Torvane;

/// <summary>A pilot in the list of them, with his level and how fresh he is.</summary>
public sealed class PilotCell : Button
{
    public const float Side = 104;

    public PilotPicture picture;
    public Label level;
    public Image energy, mark;
    public Icon seat;

    readonly int pilot;
    readonly bool isOffer;

    bool isChosen;

    PilotCell() { }

    /// <param name="isOffer">The player may choose him if he is not there yet.</param>
    public PilotCell(int pilot, Action clicked, bool isOffer = false) : base(Side, Side, clicked) => (this.pilot, this.isOffer) = (pilot, isOffer);

    /// <summary>Thirty at once would halt the screen.</summary>
    public static IEnumerator<Wait> MakeAll(IEnumerable<PilotCell> cells)
    {
        foreach (var cell in cells)
        {
            // The wait comes before each cell, so even the first is made no sooner than a frame
            // later.
            yield return Wait.Frame;
            cell.Make();
        }
    }

    /// <summary>What is seen of it.</summary>
    public void Make()
    {
        Add(new PilotPicture(Side, pilot).Out(out picture));
        Add(new Image(Picture.White, 10, 6, Ink.Green).Pin(0, 0).At(10, 9).Out(out energy));
        Add(new Label("", 21, width: 50, height: 26, align: Align.Right) { Outline = 3 }.Pin(1, 0).At(-9, 14).Out(out level));
        Add(new Icon("crown", 32).Pin(0, 1).At(-3, 5).Out(out seat));
        Add(new Image("ui/chosen", Side + 4, Side + 4) { BorderScale = 0.8f }.Out(out mark));
        // A choice made before the parts existed was only remembered, so it is applied to the new
        // mark here.
        Chosen = isChosen;
        Refresh();
    }

    public bool IsOwned => PilotManager.GetPilotUnlock(pilot) == 1;

    public bool Chosen
    {
        set
        {
            isChosen = value;
            mark?.Host.SetActive(value);
        }
    }

    public void Refresh()
    {
        // Before Make there is nothing to update, and Make calls this itself at its end.
        if (picture == null)
            return;
        // True for an owned pilot in the plain list and for one not yet owned in an offer.
        picture.Show(pilot, IsOwned != isOffer);
        level.Host.SetActive(IsOwned && !isOffer);
        energy.Host.SetActive(IsOwned && !isOffer);
        var (share, seated) = (PilotManager.GetPilotEnergy(pilot) / (float)SyncDataUtil.MAX_PILOT_ENERGY, PilotManager.SeatOf(pilot));
        // The full bar is 84 wide, so half the energy gives 42; an empty one keeps a width of 1.
        energy.Rect.Width = Math.Max(1, (Side - 20) * share);
        energy.Tint = PilotManager.IsTired(pilot) ? Ink.Danger : Ink.Green;
        level.Text = $"{PilotManager.GetPilotLevel(pilot)}";
        // An offer marks pilots already owned with a check; elsewhere a seat below 0 hides the
        // icon, the captain gets the crown and other seats the link.
        seat.Host.SetActive(isOffer ? IsOwned : seated >= 0);
        seat.Set(isOffer ? "check" : seated == PilotManager.Captain ? "crown" : "link");
    }
}
