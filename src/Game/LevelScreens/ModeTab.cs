namespace Torvane;

/// <summary>A mode at the foot of the campaign screen. Until the player is far enough it shows its lock, and the level that opens it.</summary>
public sealed class ModeTab : Button
{
    public const float Width = 172, Height = 116;

    static readonly Look grey = new() { Grey = 1 };

    public UIChooseLevel.Type mode;

    /// <summary>The level from which it opens.</summary>
    public int fromLevel;

    /// <summary>What it shows; null where there is nothing yet.</summary>
    public SceneObject group;

    public Image light;
    public Icon icon;
    public Label caption;

    ModeTab() { }

    public ModeTab(UIChooseLevel.Type mode, string icon, string caption, int fromLevel = 0, SceneObject group = null) : base(Width, Height)
    {
        (this.mode, this.fromLevel, this.group) = (mode, fromLevel, group);
        this.Named(mode.ToString());
        var isLocked = DecodeData.Get(GAMESTATE.LEVEL) < fromLevel;
        Add(new Image("ui/tab", Width - 8, Height - 10).Hidden().Out(out light));
        Add(new Icon(icon, 60) { Look = isLocked ? grey : null }.At(0, 16).Out(out this.icon));
        Add(new Label(isLocked ? Text("btn_limit_lv", fromLevel) : caption, isLocked ? 19 : 21, width: Width - 16, height: 30)
            .At(0, -34).Out(out this.caption));
        if (isLocked)
            Add(new Icon("lock", 30, Ink.Ice).At(30, 2));
        IsOpen = group is { ActiveSelf: true };
    }

    public bool IsOpen
    {
        get => light.Host.ActiveSelf;
        set
        {
            light.Host.SetActive(value);
            group?.SetActive(value);
            caption.Tint = value ? Color.White : Ink.Dim;
            icon.Tint = Color.White.Fade(value ? 1 : 0.8f);
            icon.Transform.LocalScale = new(value ? 1.12f : 1);
        }
    }
}
