/*
 * Scales the component's transform to the size in the entry given to Move, over that entry's time.
 */
namespace Torvane;

/// <summary>Grows from nothing to its size, and shrinks again.</summary>
public class UIScaleAnim : UIAnim
{
    public new record Propertys(ANIM Id, Vector2 Size, float Time = 0.5f, Ease Ease = default) : UIAnim.Propertys(Id, Time, Ease);

    public Propertys[] datas = [new(ANIM.SHOW, Vector2.One, 0.32f, Ease.OutBack), new(ANIM.HIDE, new(0.6f), 0.2f, Ease.InQuad)];

    public override IReadOnlyList<UIAnim.Propertys> Datas => datas;

    public override void Stop()
    {
        base.Stop();
        Tweens.Stop(Transform);
    }

    protected override Tween Move(UIAnim.Propertys data)
    {
        // Showing restarts from zero; other entries start from the current scale, so hiding
        // shrinks from there to 0.6 by default.
        if (data.Id == ANIM.SHOW)
            Transform.LocalScale = Vector2.Zero;
        return Transform.ScaleTo(((Propertys)data).Size, data.Time);
    }
}
