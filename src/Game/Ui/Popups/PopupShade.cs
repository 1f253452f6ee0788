namespace Torvane.ZELPlugins;

/// <summary>
/// Dims what lies under the top popup and keeps presses from it. When another popup comes to the top, a second shade takes over from the
/// first in such a way that the background keeps its darkness: only the popup between the two is seen to change.
/// </summary>
sealed class PopupShade(Action clicked)
{
    const float Darkness = 0.72f, MeltTime = 0.2f;

    Image shade, other;
    Transform place;
    Tween melting;

    /// <param name="popup">The top one, or nothing.</param>
    /// <param name="takesPresses">Off, it no longer matters that it is still to be seen.</param>
    public void MoveUnder(Transform popup, bool takesPresses)
    {
        shade ??= Make();
        other ??= Make();
        var light = (1 - shade.Tint.A) * (1 - other.Tint.A);
        var moves = popup != null && place != null && popup != place;
        if (moves)
            (shade, other) = (other, shade);
        place = popup;
        if (popup != null)
            Put(popup);
        shade.Host.Get<PressArea>().TakesPresses = takesPresses;
        other.Host.Get<PressArea>().TakesPresses = false;

        var rises = moves && IsAbove(shade, other);
        var (upper, lower) = rises ? (shade, other) : (other, shade);
        var (from, to) = !moves ? (0f, 0f) : rises ? (0f, Darkness) : (other.Tint.A, 0f);
        var goal = popup == null ? 1 : 1 - Darkness;
        melting.Stop();
        Melt(0);
        melting = Tweens.Drive(shade, 0, 1, popup == null ? PopupMotion.HideTime : MeltTime, Melt).Unscaled().Then(Clear);

        void Melt(float share)
        {
            upper.Tint = Ink.Deep.Fade(float.Lerp(from, to, share));
            lower.Tint = Ink.Deep.Fade(Math.Clamp(1 - float.Lerp(light, goal, share) / (1 - upper.Tint.A), 0, 1));
        }
    }

    void Put(Transform popup)
    {
        var at = shade.Transform;
        at.SetParent(popup.Parent, keepWorld: false);
        at.SiblingIndex = popup.Parent.Count;
        at.SiblingIndex = popup.SiblingIndex;
        shade.Host.SetActive(true);
    }

    void Clear()
    {
        other.Host.SetActive(false);
        shade.Host.SetActive(place != null);
    }

    Image Make()
    {
        var made = new Image(Picture.White, Renderer.Screen.X * 2, Renderer.Screen.Y * 2, Ink.Deep.Fade(0)) { new PressArea { Clicked = clicked } };
        return made.Named("Shade").Hidden();
    }

    /// <summary>One that never lay anywhere is below.</summary>
    static bool IsAbove(Image a, Image b) => b.Transform.Parent == null || a.Transform.SiblingIndex > b.Transform.SiblingIndex;
}
