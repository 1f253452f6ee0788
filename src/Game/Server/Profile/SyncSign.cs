namespace Torvane;

/// <summary>Shows that messages to the profile service wait, and whether they are on their way. Only who wants to know more sees it.</summary>
public sealed class SyncSign : Row
{
    static readonly Color sending = new(0, 1, 1, 0.6f), waiting = new(1, 0.92f, 0.016f, 0.6f), cutOff = new(1, 0, 0, 0.6f);

    public Icon icon;
    public Label text;

    public SyncSign() : base(6)
    {
        Add(new Icon("refresh", 20).Out(out icon));
        Add(new Label("SYNC", 17).Out(out text));
    }

    protected override void OnFrame()
    {
        var isAnythingLeft = UpdateProfileBehaviour.currentProfile.m.Count > 0;
        var (color, spin) = UpdateProfileBehaviour.isUploading ? (sending, 360) : UpdateProfileBehaviour.canUpload ? (waiting, 90) : (cutOff, 0);
        icon.Tint = text.Tint = isAnythingLeft ? color : default;
        icon.Transform.LocalRotation -= spin * Time.Delta;
    }
}
