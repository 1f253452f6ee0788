namespace Torvane;

/// <summary>A chest on a <see cref="UIProgress"/>: still out of reach, ready to be opened, or empty.</summary>
public class UIChest : Button
{
    public enum State { Disable, Close, Open }

    static readonly Color ENABLE_COLOR = Color.White, DISABLE_COLOR = Color.White.Fade(1 / 3f);

    /// <summary>The one at the end, which is larger.</summary>
    public bool isSpecialChest;

    public Action<int> _OnClicked;
    public Icon icon;
    public Image light, claimed;

    protected UIChest() { }

    public UIChest(int index, string picture, float size) : base(size, size)
    {
        Clicked = () => _OnClicked?.Invoke(index);
        Add(new Rays(size * 1.7f).Hidden().Out(out light));
        Add(new Icon(picture, size).Out(out icon));
        Add(new Image("ui/round", size * 0.42f, size * 0.42f, palette: "green") { new Icon("check", size * 0.26f).At(0, 1) }.Pin(1, 0).Hidden()
            .Out(out claimed));
    }

    /// <summary>An empty one can no longer be pressed; the others are: one to open it, one to see what is in it.</summary>
    public virtual void SetState(State state)
    {
        light.Host.SetActive(state == State.Close);
        claimed.Host.SetActive(state == State.Open);
        icon.Tint = state == State.Open ? DISABLE_COLOR : ENABLE_COLOR;
        Interactable = state != State.Open;
    }
}
