namespace Torvane;

static class RunPages
{
    /// <summary>The firing range of the roguelite mode.</summary>
    [GalleryPage("RaduvizoZ/Range")]
    static SceneObject Range() => ArmRange.Build();
}
