/*
 * Shows the heroes' map with the stored hero level at 24 and world 2, 3 or 4 chosen.
 */
namespace Torvane;

static class HeroPages
{
    [GalleryPage("Heroes/Worlds")]
    static SceneObject Worlds() => Page(24, 3);

    [GalleryPage("Heroes/A world to come")]
    static SceneObject ToCome() => Page(24, 4);

    [GalleryPage("Heroes/An inferno")]
    static SceneObject Inferno() => Page(24, 2);

    /// <summary>
    /// The canvas is an argument, so it is built before Lent can run the preparation.
    /// </summary>
    static SceneObject Page(int next, int world) => ShopPages.Lent(() =>
    {
        DecodeData.Set(GAMESTATE.LEVEL_HERO, next);
        ItemManager.planetHero = world;
    }, new Canvas("Page") { new PageBackground(), Content.Load("Levels/Heroes").Build() }.Host);
}
