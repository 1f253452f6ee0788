/*
 * Builds the canvas of the battle screen and that of the HUD. Each component is made before its
 * canvas, so that Out can store the parts in its fields while the tree is put together.
 */
namespace Torvane;

static class UIGameplayTemplate
{
    [Template("Battle/Display")]
    static SceneObject Build()
    {
        var ui = new UIGameplay();
        var status = new BattleStatus();
        return new Canvas("UIGameplay", layer: SortingLayers.Of("ui"))
        {
            ui,
            status,
            new CurrencyPill("gold", 0).Pin(0, 1).At(20, -20).Out(out status.gold),
            new Label("", 24, Ink.Ice) { LetterSpacing = 2 }.Pin(0.5f, 1).At(0, -36).Out(out status.place),
            new IconButton("pause", size: 60).Pin(1, 1).At(-20, -18).Out(out ui.btnPause),
        }.Host;
    }

    [Template("WK/CanvasHUD")]
    static SceneObject BuildHud()
    {
        var hud = new WKCanvasHUD();
        // Shares its layer with the battle screen, so the order ranks the two.
        return new Canvas("CanvasHUD", order: -1, layer: SortingLayers.Of("ui")) { hud }.Host;
    }
}
