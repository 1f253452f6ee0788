/*
 * Builds the pictures of a slider and hands two of their rects to the base, Filled for the
 * coloured part and Handle for the knob.
 */
namespace Torvane;

/// <summary>A value to drag along a bar.</summary>
public sealed class SliderBar : Slider
{
    SliderBar() { }

    public SliderBar(float width, float value, Action<float> changed = null, float min = 0, float max = 1) : base(width, 56, value, min, max, changed)
    {
        Inset = 24;
        var track = new Image("ui/bar", width - 20, 24) { BorderScale = 0.85f };
        // The fill is sized within this room, which is 4 smaller than the track on each side, so
        // it stays inside the rim.
        var room = new SceneObject("Fill", transform: new RectTransform());
        track.Add(room);
        ((RectTransform)room.Transform).Fill(4, 4, 4, 4);
        var fill = new Image("ui/bar-fill", 10, 10, Ink.Cyan) { BorderScale = 0.8f };
        room.Add(fill);
        fill.Fill();
        fill.Add(new Image("ui/bar-shine") { BorderScale = 0.8f }.Fill());
        Filled = fill.Rect;
        Add(track);
        Add(new Image("ui/knob", 56, 56).Out(out Image knob));
        Handle = knob.Rect;
    }
}
