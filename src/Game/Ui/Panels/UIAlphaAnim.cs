/*
 * Fades a panel through the alpha of one CanvasGroup, which the first use finds beside it or adds.
 */
namespace Torvane;

/// <summary>Fades in and out.</summary>
public class UIAlphaAnim : UIAnim
{
    public CanvasGroup canvasGroup;
    public Propertys[] datas = [new(ANIM.SHOW, 0.25f), new(ANIM.HIDE, 0.2f)];

    public override IReadOnlyList<Propertys> Datas => datas;

    CanvasGroup Group => canvasGroup ??= Get<CanvasGroup>() ?? Host.AddComponent<CanvasGroup>();

    public void SetAlpha(float alpha) => Group.Alpha = alpha;

    public override void Stop()
    {
        base.Stop();
        // Else a fade under way would go on writing the alpha after the state is back at NONE.
        Tweens.Stop(Group);
    }

    protected override Tween Move(Propertys data)
    {
        // Showing restarts from 0, while hiding fades from whatever alpha is there.
        if (data.Id == ANIM.SHOW)
            SetAlpha(0);
        return Group.FadeTo(data.Id == ANIM.SHOW ? 1 : 0, data.Time);
    }
}
