namespace Torvane;

/// <summary>Short notices that slide in, stay a moment and go by themselves: <c>ToastManager.Show(text)</c>. They block nothing.</summary>
public partial class ToastManager : TSingleton<ToastManager>
{
    const float Stay = 1, PerLetter = 0.04f, Leave = 0.5f, Widest = 560, SlideTime = 0.3f, Slide = 70;
    const int Order = 100;

    const float Top = 490, Gap = 10;

    public bool isShowing;
    public SceneObject toastObj;
    public Label textToast;

    Image bubble;
    Vector2 place;
    CanvasGroup look;
    Routine corShow, corOverwrite;

    /// <param name="duration">In seconds; 0 is one second, or as long as the text takes to read.</param>
    public static void Show(string content, float duration = 0) => Instance.Take(content, duration);

    protected override void OnWake()
    {
        look = new();
        bubble = new Image("ui/bubble", 100, 80) { look, new Label("", 28, Ink.Ice, Widest, wrap: true).Out(out textToast) }.Hidden();
        bubble.Overhang = 10;
        toastObj = bubble.Host;
        Host.Add(new Canvas("Toasts", Order, SortingLayers.Of("dialog")) { bubble }.Host);
    }

    void Take(string content, float duration)
    {
        Log.Info("Show Toast: " + content);
        if (!isShowing)
            Begin();
        else if (UpdateProfileBehaviour.config.toOvTi > 0)
        {
            Halt(corOverwrite);
            Halt(corShow);
            corOverwrite = Run(Overwrite());
        }

        void Begin()
        {
            Halt(corOverwrite);
            Halt(corShow);
            Write(content);
            SoundManager.instance.PlaySoundUI("Toast", isOneShot: true);
            corShow = Run(ShowFor(duration > 0 ? duration : Math.Max(Stay, content.Length * PerLetter)));
        }

        IEnumerator<Wait> Overwrite()
        {
            yield return Wait.Real(UpdateProfileBehaviour.config.toOvTi);
            Begin();
        }
    }

    void Write(string content)
    {
        textToast.Text = content;
        bubble.Rect.Size = new(textToast.TextWidth + 64, textToast.TextHeight + 40);
        place = new(0, FreeHeight(bubble.Rect.Height / 2));
    }

    /// <summary>As high as it covers no title of what is open, and no achievement.</summary>
    static float FreeHeight(float half)
    {
        var y = Top;
        foreach (var (above, below) in Scenes.FindAll<PopupFrame>().Select(static frame => frame.title)
            .Concat(Scenes.FindAll<PlaceHead>().Select(static head => head.title))
            .Where(static title => title.OrNull()?.Host.Active == true)
            .Select(static title => (HeightOf(title, title.Rect.Max), HeightOf(title, title.Rect.Min)))
            .Concat(UIRewardAll.Notice is { } notice ? [notice] : []).OrderByDescending(static title => title.Item1))
            if (y + half > below && y - half < above)
                y = below - Gap - half;
        return y;

        static float HeightOf(Label title, Vector2 point) => title.Rect.ToWorld(point).Y * 100;
    }

    /// <summary>In real time: a paused battle has toasts, too.</summary>
    IEnumerator<Wait> ShowFor(float seconds)
    {
        isShowing = true;
        toastObj.SetActive(true);
        Move(from: 1, to: 0, alpha: 1, Ease.OutBack);
        yield return Wait.Real(seconds);
        Move(from: 0, to: 0.6f, alpha: 0, Ease.InQuad);
        yield return Wait.Real(Leave);
        toastObj.SetActive(false);
        isShowing = false;
    }

    void Move(float from, float to, float alpha, Ease ease)
    {
        Tweens.Stop(bubble.Rect);
        Tweens.Stop(look);
        look.Alpha = 1 - alpha;
        look.FadeTo(alpha, SlideTime).Unscaled();
        bubble.Rect.AnchoredPosition = place + new Vector2(0, Slide * from);
        bubble.Rect.AnchoredMoveTo(place + new Vector2(0, Slide * to), SlideTime).With(ease).Unscaled();
    }
}
