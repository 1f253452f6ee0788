namespace Torvane;

/// <summary>Short notices that slide in, stay a moment and go by themselves: <c>ToastManager.Show(text)</c>. They block nothing.</summary>
public partial class ToastManager : TSingleton<ToastManager>
{
    const float Leave = 0.5f, Widest = 560, SlideTime = 0.3f, Slide = 70;
    const int Order = 101; // also above the loading screen

    const float Top = 490, Lowest = 200;

    public bool isShowing;
    public SceneObject toastObj;
    public Label textToast;

    Image bubble;
    Vector2 place;
    CanvasGroup look;
    Routine corShow, corOverwrite;

    /// <param name="duration">In seconds. It stays longer if it takes longer to read.</param>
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
            textToast.Text = content;
            Fit();
            SoundManager.instance.PlaySoundUI("Toast", isOneShot: true);
            corShow = Run(ShowFor(Math.Max(duration, TimeToRead(content))));
        }

        IEnumerator<Wait> Overwrite()
        {
            yield return Wait.Real(UpdateProfileBehaviour.config.toOvTi);
            Begin();
        }
    }

    void Fit() => bubble.Rect.Size = new(textToast.TextWidth + 64, textToast.TextHeight + 40);

    /// <summary>
    /// The place between two heights where a notice covers the least of what one reads, looks at or presses, and of
    /// such places the highest; or the strip that is left above a tall popup or result. What still fades in counts, too.
    /// </summary>
    /// <param name="half">Of its size.</param>
    /// <param name="own">The notice.</param>
    internal static float FreeHeight(Vector2 half, float highest, float lowest, Transform own)
    {
        const float Step = 4, Largest = 300;
        const int Much = 10;
        var taken = new List<(float Above, float Below, int Weight)>();
        // Also of the place behind a popup. Another notice must be read as well.
        HashSet<Element> dear =
        [
            .. Scenes.FindAll<PopupFrame>().Select(static frame => frame.title), .. Scenes.FindAll<PlaceHead>().Select(static head => head.title),
            .. Scenes.FindAll<ToastManager>().Select(static toasts => toasts.bubble),
            .. Scenes.FindAll<UIRewardAll>().Select(static rewards => rewards.achivementNoti),
        ];
        var front = ZELPlugins.PopupManager.Instance.popupStacks.TryPeek(out var top) ? top.OrNull() : null;
        foreach (var part in Scenes.FindAll<Element>())
            if (part.Rect is { } rect && part.Running && rect != own && rect.Parent != own && IsLookedAt(part) && (dear.Contains(part) || IsInFront(part)))
            {
                var growth = part.InParents<BasePopup>()?.Transform.LocalScale ?? Vector2.One; // a popup may still spring up
                var (corner, other) = (rect.ToWorld(rect.Min) * 100 / growth, rect.ToWorld(rect.Max) * 100 / growth);
                var (least, most) = (Vector2.Min(corner, other), Vector2.Max(corner, other)); // a wheel's prizes stand on their heads
                if (least.X < half.X && most.X > -half.X)
                    taken.Add((most.Y, least.Y, part is Button || dear.Contains(part) ? Much : 1));
            }
        var (best, fewest) = (highest, int.MaxValue);
        for (var y = highest; y >= lowest && fewest > 0; y -= Step)
            Try(y);
        if (front == null)
            fewest = Math.Min(fewest, 1); // only a popup hides what lies there
        for (var y = highest; y <= Renderer.Screen.Y / 2 - half.Y && fewest > 0; y += Step)
            Try(y);
        return best;

        void Try(float y)
        {
            if (taken.Sum(at => at.Below < y + half.Y && at.Above > y - half.Y ? at.Weight : 0) is var covered && covered < fewest)
                (best, fewest) = (y, covered);
        }

        static bool IsLookedAt(Element part) =>
            part is PrizeWheel || part.Rect.Height < Largest && part is (Label { Text: not "" } or Image { Look: not { Additive: > 0 } } or Button);

        bool IsInFront(Element part) =>
            UIRewardAll.IsShowing() ? part.InParents<UIRewardAll>() != null : front == null || part.InParents<BasePopup>() == front;
    }

    /// <summary>In real time: a paused battle has toasts, too.</summary>
    IEnumerator<Wait> ShowFor(float seconds)
    {
        isShowing = true;
        toastObj.SetActive(false);
        yield return Wait.Frame; // many come together with a popup, and find a place beside its title
        FindPlace();
        toastObj.SetActive(true);
        Move(from: 1, to: 0, alpha: 1, Ease.OutBack);
        var front = ZELPlugins.PopupManager.Instance.Top;
        for (var until = Time.Real + seconds; Time.Real < until;)
        {
            yield return Wait.Frame;
            Fit(); // its language may have changed
            if (ZELPlugins.PopupManager.Instance.Top is not { } top || top == front)
                continue;
            front = top; // it makes way for one that comes later
            FindPlace();
            Tweens.Stop(bubble.Rect);
            bubble.Rect.AnchoredMoveTo(place, SlideTime).Unscaled();
        }
        Move(from: 0, to: 0.6f, alpha: 0, Ease.InQuad);
        yield return Wait.Real(Leave);
        toastObj.SetActive(false);
        isShowing = false;
    }

    void FindPlace() => place = new(0, FreeHeight(bubble.Rect.Size / 2, Top, Lowest, bubble.Transform));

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
