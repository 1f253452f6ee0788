namespace Torvane.ZELPlugins;

/// <summary>
/// How all popups come and go: windows spring up, whole pages settle down onto
/// the screen. A motion starts from wherever the last one was interrupted.
/// </summary>
sealed class PopupMotion
{
    public const float ShowTime = 0.22f, HideTime = 0.14f;

    const float FadeTime = 0.12f, SmallWindow = 0.84f, LargePage = 1.05f;

    readonly CanvasGroup look;
    readonly Transform body;
    readonly Vector2 rest;
    readonly bool isPage;
    Tween scale, fade;

    /// <summary>It is out of sight until it is shown.</summary>
    public PopupMotion(CanvasGroup look)
    {
        this.look = look;
        body = look.Transform;
        rest = body.LocalScale;
        isPage = body is RectTransform rect && rect.Width >= Renderer.Screen.X && rect.Height >= Renderer.Screen.Y;
        look.Alpha = 0;
    }

    float Away => isPage ? LargePage : SmallWindow;

    /// <summary>Answers how long it takes.</summary>
    public float Show()
    {
        Stop();
        body.LocalScale = rest * Away;
        scale = body.ScaleTo(rest, ShowTime).With(isPage ? Ease.OutCubic : Ease.OutBack).Unscaled();
        fade = look.FadeTo(1, FadeTime).Unscaled();
        return ShowTime;
    }

    public float Hide()
    {
        Stop();
        scale = body.ScaleTo(rest * (1 + (Away - 1) * 0.5f), HideTime).With(Ease.InQuad).Unscaled();
        fade = look.FadeTo(0, HideTime).With(Ease.InQuad).Unscaled();
        return HideTime;
    }

    void Stop()
    {
        scale.Stop();
        fade.Stop();
    }
}
