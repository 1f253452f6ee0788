/*
 * Shows the screens of the roguelite mode. Ship and Talents put a sheet on the page itself, while
 * the pages for resources, effects, a talent and a gift first open a window and then return a page
 * with an empty sheet behind it. Range is built wholly by ArmRange.
 */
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

    [GalleryPage("RaduvizoZ/What it means")]
    static SceneObject Figures()
    {
        UIRunEffects.Show();
        return Page(static () => new Sheet("Nothing"));
    }

    [GalleryPage("RaduvizoZ/New talent")]
    static SceneObject NewTalent()
    {
        UIRunTalent.Show(RaduvizoZTalent.Instance.TalentData[4][RaduvizoZTalent.Mid]);
        return Page(static () => new Sheet("Nothing"));
    }

    [GalleryPage("RaduvizoZ/Gift of the map")]
    static SceneObject Gift()
    {
        // Indexes count from 0, so this is the fourth reward of the third chapter.
        UIRunGift.Show(RaduvizoZManager.Instance.chapterData[2].rewards[3]);
        return Page(static () => new Sheet("Nothing"));
    }

    /// <summary>
    /// The tab comes as a function so that its sheet is made only after the season has been
    /// checked.
    /// </summary>
    static SceneObject Page(Func<Sheet> tab)
    {
        RaduvizoZManager.CheckingCurrentSeason();
        return new Canvas("Page") { new PageBackground("green-space"), tab() }.Host;
    }
}
