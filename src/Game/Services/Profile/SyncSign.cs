namespace Torvane;

/// <summary>
/// Shows that messages to the profile service wait, and whether they are on their way; a press sends them. Only who wants to know more sees it.
/// </summary>
public sealed class SyncSign : Row, IClick
{
    static readonly Color sending = new(0, 1, 1, 0.6f), waiting = new(1, 0.92f, 0.016f, 0.6f), cutOff = new(1, 0, 0, 0.6f);

    public Icon icon;
    public Label text;

    float spin;

    SyncSign() { }

    public SyncSign(int size) : base(6)
    {
        Add(new Icon("refresh", size).Out(out icon));
        Add(new Label("SYNC", size).Out(out text));
    }

    public void OnPointerClick(Touch touch) => UpdateProfileBehaviour.TrySync();

    protected override void OnBegin()
    {
        Look();
        Every(0.5f, 0.5f, Look);
    }

    protected override void OnFrame() => icon.Transform.LocalRotation -= spin * Time.Delta;

    void Look()
    {
        (var color, spin) = UpdateProfileBehaviour.isUploading ? (sending, 360) : UpdateProfileBehaviour.canUpload ? (waiting, 90) : (cutOff, 0);
        TakesPresses = UpdateProfileBehaviour.HasDue;
        icon.Tint = text.Tint = TakesPresses ? color : default;
    }
}
