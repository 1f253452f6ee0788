/*
 * Takes requests for glitch and teleport effects, and the sprites and images they would cover. The
 * effect methods have empty bodies, so a call changes nothing.
 */
namespace Torvane;

/// <summary>Lets the ship break up like a bad signal for a moment.</summary>
[StandIn]
public partial class GlitchManager : Component
{
    public static GlitchManager instance;

    public void TriggerGlitchEffect(float duration = 0.5f) { }
    public void TriggerTeleportEffect(float duration = 1, float flashIntensity = 0.8f) { }
    public void SetupGlitchOverlays(SceneObject target, List<SpriteRenderer> spriteRenderers = null) { }
    public void SetupImageGlitchOverlays(SceneObject target, List<Image> images = null, bool useSR = false) { }
    public void AddSpriteRenderersToGlitchList(IEnumerable<SpriteRenderer> sprites) { }
    public void AddImagesToGlitchList(IEnumerable<Image> images, bool useSR = false) { }
    public void ClearOverlays() { }

    /// <summary>
    /// The last one to wake takes the place of an earlier one; until then instance is null.
    /// </summary>
    protected override void OnWake() => instance = this;
}
