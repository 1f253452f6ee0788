namespace Torvane;

/// <summary>A ship flying round in a ring, for whoever must wait. It shows only after a moment, so that nothing flickers where the wait is short.</summary>
public sealed class WaitSign : Element
{
    const float Patience = 0.35f, Appear = 0.2f, Round = 1.1f;

    public Image ring;
    public SceneObject comet;
    public CanvasGroup look;

    WaitSign() { }

    public WaitSign(float size = 190) : base("Wait", size, size)
    {
        Host.Add(look = new());
        Add(new Image("engine/ring", size, size, Ink.Cyan.Fade(0.35f)) { Look = new() { Additive = 1 } }.Out(out ring));
        Add(comet = new SceneObject("Comet", transform: new RectTransform()) { new Icon("ship", size * 0.3f).Turned(-90).At(0, size * 0.41f) });
    }

    protected override void OnEnabled()
    {
        look.Alpha = 0;
        look.FadeTo(1, Appear).Delay(Patience).Unscaled();
        comet.Transform.SpinTo(-360, Round).With(Ease.Linear).Loop().Unscaled();
    }

    protected override void OnDisabled()
    {
        Tweens.Stop(look);
        Tweens.Stop(comet.Transform);
    }
}
