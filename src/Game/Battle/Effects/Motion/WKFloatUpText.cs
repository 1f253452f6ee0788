/*
 * Lets a label rise and fade, then returns the object to the pool. Float resets text, place and
 * alpha each time, since a reused object still has those of its last run.
 */
namespace Torvane;

/// <summary>A text that rises, fades, and goes back to the pool.</summary>
public class WKFloatUpText : Component
{
    public Label text;

    Tween twnPos, twnAlpha;

    [Template("Pools/GoldText")]
    static SceneObject Gold()
    {
        var text = new Label("", 40, Color.Hex("#FFC933")) { Outline = 4, SortingLayer = SortingLayers.Of("effect"), Order = 51 };
        return new("GoldText", scale: 0.01f) { new WKFloatUpText { text = text }, text.Host };
    }

    public void Float(string str, float duration, float distance)
    {
        text.Text = str;
        twnPos.Stop();
        // An old fade left running would despawn the object during the new text.
        twnAlpha.Stop();
        text.Transform.LocalPosition = Vector2.Zero;
        text.SetAlpha(1);
        // The distance is in the parent's scale: at the template's 0.01, 100 is a rise of 1
        // outside it.
        twnPos = text.Transform.LocalMoveYTo(distance, duration);
        twnAlpha = text.FadeTo(0, duration).Then(() => PoolUtils.Despawn(Transform, false));
    }
}
