namespace Torvane;

/// <summary>A panel with a title plate on its upper edge and, where it may be closed, a cross at its corner.</summary>
public class PopupFrame : Panel
{
    public Label title;
    public CloseButton close;

    protected PopupFrame() { }

    public PopupFrame(string title, float width, float height, Action closed = null) : base(width, height)
    {
        if (title != null)
        {
            var plate = new TitlePlate(title, Math.Min(width - 100, TitlePlate.Widest));
            this.title = plate.text;
            Add(plate.Pin(0.5f, 1).At(0, 46));
        }
        if (closed != null)
            Add(new CloseButton(closed).Pin(1, 1).At(Math.Min(14, 358 - width / 2), 14).Out(out close)); // whole on a wide one, too
    }
}
