/*
 * Builds each page from a single campaign level. Of makes that level the current one, finds the
 * region it belongs to, and joins a sky with the scenery of that region.
 */
namespace Torvane;

/// <summary>The gallery's pages on what drifts by behind a battle: one for each region of the campaign that has it.</summary>
static class SceneryPages
{
    [GalleryPage("Scenery/Open space")]
    static SceneObject Open() => Of(1);

    [GalleryPage("Scenery/The Mire")]
    static SceneObject Mire() => Of(21);

    [GalleryPage("Scenery/Drowned Moons")]
    static SceneObject Moons() => Of(45);

    [GalleryPage("Scenery/The Shelf")]
    static SceneObject Shelf() => Of(69);

    [GalleryPage("Scenery/Furnace Belt")]
    static SceneObject Furnace() => Of(93);

    [GalleryPage("Scenery/The Pale Rot")]
    static SceneObject Rot() => Of(117);

    [GalleryPage("Scenery/Wild Tide")]
    static SceneObject Tide() => Of(121);

    [GalleryPage("Scenery/The Engine")]
    static SceneObject Engine() => Of(145);

    [GalleryPage("Scenery/Cinder Deep")]
    static SceneObject Cinder() => Of(169);

    [GalleryPage("Scenery/The Unlit")]
    static SceneObject Unlit() => Of(193);

    static SceneObject Of(int level)
    {
        // Set before sky and scenery are made, and left set when the page is returned.
        GameManager.levelScene = level;
        var region = Region.OfLevel(level);
        var sky = new QorBackground { mater = [region] };
        // The scenery is handed the very sky that is shown, so both work on one object.
        return new("Page") { new SceneObject("Space") { sky }, Sceneries.Of(region, sky) };
    }
}
