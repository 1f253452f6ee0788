namespace Torvane;

/// <summary>A rock under current. That comes and goes: pass it while it is dark, or break it.</summary>
public sealed class StoneElectric : Stone
{
    const float Beat = 1.1f;

    public SceneObject electronic;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        electronic.SetActive(false);
        Every(Beat, Beat, () => electronic.SetActive(!electronic.ActiveSelf));
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        CancelAll();
    }
}
