namespace Torvane;

static class RunPages
{
    /// <summary>The firing range of the roguelite mode.</summary>
    [GalleryPage("RaduvizoZ/Range")]
    static SceneObject Range() => ArmRange.Build();

    [GalleryPage("RaduvizoZ/Ship")]
    static SceneObject Ship() => Page(static () => new UIRaduvizoZUpgrade());

    [GalleryPage("RaduvizoZ/Talents")]
    static SceneObject Talents() => Page(static () => new UIRaduvizoZTalent());

    [GalleryPage("RaduvizoZ/More of it")]
    static SceneObject Resources()
    {
        UIWatchAds.Show();
        return Page(static () => new Sheet("Nothing"));
    }

    static SceneObject Page(Func<Sheet> tab)
    {
        RaduvizoZManager.CheckingCurrentSeason();
        return new Canvas("Page") { new PageBackground("green-space"), tab() }.Host;
    }
}
