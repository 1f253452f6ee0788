namespace Torvane;

/// <summary>The red cross at the corner of a popup.</summary>
public sealed class CloseButton : Button
{
    CloseButton() { }

    public CloseButton(Action clicked, float size = 64) : base(size, size, clicked)
    {
        Host.Add(new Image { Picture = Atlas.Load("ui/round", "danger"), Overhang = size / 16 });
        Add(new Icon("close", size * 0.52f).At(0, size * 0.02f));
    }
}
