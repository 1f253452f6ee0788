namespace Torvane;

static class UIWatingTemplate
{
    // Many answers come at once; nothing should flicker then.
    const float Patience = 0.35f;

    [Template("PopUps/UIWating")]
    static SceneObject Build()
    {
        var sign = new CanvasGroup { Alpha = 0 };
        var ring = new Image("engine/ring", 190, 190, Ink.Cyan.Fade(0.35f)) { Look = new() { Additive = 1 } };
        var comet = new SceneObject("Comet", transform: new RectTransform()) { new Icon("ship", 56).Turned(-90).At(0, 78) };
        comet.Transform.SpinTo(-360, 1.1f).With(Ease.Linear).Loop().Unscaled();
        sign.FadeTo(1, 0.2f).Delay(Patience).Unscaled();
        return new Sheet("UIWating")
        {
            new UIWating(),
            new SceneObject("Sign", transform: new RectTransform())
            {
                sign,
                ring,
                comet,
                new Label(LocalizationManager.GetLocalizedValue("txt_waiting"), 26, Ink.Ice).At(0, -140),
            },
        }.Host;
    }
}
