namespace Torvane;

/// <summary>A mode at the foot of the campaign screen. Until the player is far enough it shows its lock, and the level that opens it.</summary>
public sealed class ModeTab : Button
{
    static readonly Look grey = new() { Grey = 0.8f };

    public UIChooseLevel.Type mode;

    /// <summary>The level from which it opens.</summary>
    public int fromLevel;

    /// <summary>What it shows; null where there is nothing yet.</summary>
    public SceneObject group;

    public Image light;
    public Icon icon;
    public Label caption;

    ModeTab() { }

    public ModeTab(UIChooseLevel.Type mode, string icon, string caption, int fromLevel, SceneObject group, float width) : base(width, FootBar.Height)
    {
        (this.mode, this.fromLevel, this.group) = (mode, fromLevel, group);
        this.Named(mode.ToString());
        var isLocked = ItemManager.PlayerLevel < fromLevel;
        Add(new Image("ui/tab", width - 8, FootBar.Height - 8).Hidden().Out(out light));
        Add(new Icon(icon, isLocked ? 48 : 54) { Look = isLocked ? grey : null }.At(0, isLocked ? 22 : 13).Out(out this.icon));
        Add(new Label(caption, 20, width: width - 16, height: 30).At(0, isLocked ? -15 : -32).Out(out this.caption));
        if (isLocked)
            Add(new Row(5) { new Icon("lock", 20, Ink.Ice), new Label(Text("btn_limit_lv", fromLevel), 17, Ink.Ice) }.At(0, -37));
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
