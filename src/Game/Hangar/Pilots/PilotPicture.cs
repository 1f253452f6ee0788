namespace Torvane;

/// <summary>A pilot before the colours of his home. One who is still to come is a dark shape.</summary>
public sealed class PilotPicture : Element
{
    static readonly Look shape = new() { Flash = 0.9f, FlashColor = Color.Hex("#0A1232") };

    public Image home, face;

    PilotPicture() { }

    /// <param name="pilot">From 1; 0 is nobody.</param>
    public PilotPicture(float side, int pilot = 0) : base("Pilot", side, side)
    {
        Add(new Image("ui/cell", side, side) { BorderScale = side / 136 }.Out(out home));
        Add(new Image(Picture.White, side * 0.9f, side * 0.9f).At(0, -side * 0.005f).Out(out face));
        Show(pilot);
    }

    public static Picture FaceOf(int pilot) => Atlas.Load("pilots/" + pilot);

    public void Show(int pilot, bool isKnown = true)
    {
        home.Picture = Atlas.Load("ui/cell", pilot > 0 ? "pilot-" + SOPilot.Of(pilot).Home : null);
        face.Host.SetActive(pilot > 0);
        if (pilot > 0)
            face.Picture = FaceOf(pilot);
        home.Tint = Color.White.Fade(isKnown ? 1 : 0.5f);
        face.Look = isKnown ? null : shape;
    }
}
