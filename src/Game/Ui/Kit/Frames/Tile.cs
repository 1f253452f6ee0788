namespace Torvane;

/// <summary>A card on a panel, as a row of a list or one of several choices. What is chosen has a bright frame.</summary>
public class Tile : Button
{
    public Image face, mark;

    protected Tile() { }

    public Tile(float width, float height, Action clicked = null) : base(width, height, clicked)
    {
        face = new() { Picture = Atlas.Load("ui/card"), Kind = ImageKind.Sliced };
        Host.Add(face);
        Add(new Image("ui/chosen") { BorderScale = 0.8f }.Fill(-2, -2, -2, -2).Hidden().Out(out mark));
        TakesPresses = clicked != null;
    }

    public bool Chosen
    {
        get => mark.Host.ActiveSelf;
        set
        {
            mark.Host.SetActive(value);
            face.Tint = value ? new(1.25f, 1.35f, 1.5f) : Color.White;
        }
    }
}
