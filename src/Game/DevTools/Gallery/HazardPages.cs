/*
 * Shows one hazard on each page, loaded by name from the "Hazards/" content and set over the
 * stars.
 */
namespace Torvane;

/// <summary>The gallery's pages on what a wave can bring beside its enemies.</summary>
static class HazardPages
{
    [GalleryPage("Hazards/Thunderheads")]
    static SceneObject Thunderheads() => Page("Thunderheads");

    [GalleryPage("Hazards/Crickets")]
    static SceneObject Crickets() => Page("Crickets");

    [GalleryPage("Hazards/Vents")]
    static SceneObject Vents() => Page("Vents");

    [GalleryPage("Hazards/Acid rain")]
    static SceneObject AcidRain() => Page("AcidRain");

    [GalleryPage("Hazards/Whirlpools")]
    static SceneObject Whirlpools() => Page("Whirlpools");

    /// <summary>
    /// The name has to match the content's exactly. The Field beside the hazard puts the game state
    /// on Playing, as no level does.
    /// </summary>
    static SceneObject Page(string hazard) => new("Page") { new SceneObject("Field") { new Field() }, new StarBackground(), Content.Load("Hazards/" + hazard).Build() };
}
