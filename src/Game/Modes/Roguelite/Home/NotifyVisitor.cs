/*
 * Brings each element it visits to the visitor's own IsOpen state, through its dot, its alpha
 * animation and its effect. Any of these may be missing and is then passed over. The new state is
 * stored on the element, so visiting it again without a change does nothing.
 */
namespace Torvane.Torm.Utilitys.Data;

/// <summary>Opens or closes the marks of those it visits.</summary>
public sealed class NotifyVisitor : Visitor<NotifyVisitingElement>
{
    const float NOTIFY_SCALE_UP = 1.2f, PulseTime = 0.3f;

    public bool IsOpen = true;

    public void Visit(NotifyVisitingElement element)
    {
        // Without the second test, each repeated visit would start the pulse and the animation
        // over.
        if (element == null || element.IsOpen == IsOpen)
            return;
        element.IsOpen = IsOpen;
        DotNotifyAction(element.dot);
        AttentionNotifyAction(element.attention);
        VfxNotifyAction(element.vfx);
    }

    void DotNotifyAction(Transform dot)
    {
        if (dot == null)
            return;
        // An earlier pulse is stopped and the size reset, or the next one would start from a
        // half-grown dot.
        Tweens.Stop(dot);
        dot.LocalScale = Vector2.One;
        dot.Host.SetActive(IsOpen);
        if (IsOpen)
            dot.ScaleTo(NOTIFY_SCALE_UP, PulseTime).BackAndForth();
    }

    void AttentionNotifyAction(UIAlphaAnim attention)
    {
        if (attention != null)
            attention.Play(IsOpen ? UIAnim.ANIM.SHOW : UIAnim.ANIM.HIDE);
    }

    void VfxNotifyAction(SceneObject vfx)
    {
        if (vfx != null)
            vfx.SetActive(IsOpen);
    }
}
