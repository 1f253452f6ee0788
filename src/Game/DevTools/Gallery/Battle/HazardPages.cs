/*
 * Builds one gallery scene per hazard from its template under Hazards/, set beside a Field and a
 * star background by a shared method. The help page is put together by hand instead, because it
 * lines up three helpers and gives each a collider tagged Player below it.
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

    [GalleryPage("Hazards/Castaway")]
    static SceneObject Castaway() => Page("Castaway");

    /// <summary>What comes to help, each with somebody below who takes it.</summary>
    [GalleryPage("Hazards/Help")]
    static SceneObject Help()
    {
        var page = new SceneObject("Page") { new SceneObject("Field") { new Field() }, new StarBackground() };
        string[] helps = ["SupportGun", "SupportLaser", "PulseBuoy"];
        for (var i = 0; i < helps.Length; i++)
        {
            var help = Content.Load("Battle/" + helps[i]).Build();
            // The helpers stand at x = -2.2, 0 and 2.2, all at y = 6. Each hand takes its helper's
            // x but a height of its own, -1, 0.5 or 2.
            help.Transform.LocalPosition = new(i * 2.2f - 2.2f, 6);
            page.Add(help);
            page.Add(new SceneObject("Hand", Layers.Player, tag: "Player", at: new(i * 2.2f - 2.2f, i * 1.5f - 1)) { new CircleCollider(0.3f) });
        }
        return page;
    }

    static SceneObject Page(string hazard) => new("Page")
    {
        new SceneObject("Field") { new Field() }, new StarBackground(), Content.Load("Hazards/" + hazard).Build(),
    };
}
