namespace Torvane;

/// <summary>How much health the bosses on the field have left together. What a hit took stays pale for a moment.</summary>
public sealed class BossHealthBar : Image
{
    const float Edge = 3, Slow = 0.35f, SlideTime = 0.3f, HealTime = 0.5f;

    public Image fill, lost;

    static readonly Color ink = Color.Hex("#FF3C86");

    float share = 1, pale = 1, most, healed;
    bool isShown;
    CanvasGroup look;

    /// <summary>How much health they have left, 0 to 1; 1 before they come.</summary>
    public float Share => share;

    /// <summary>The same for a text, at least 1; null where none of them is left.</summary>
    public static int? Percent =>
        GameManager.aliveBosses.Exists(static boss => boss.hp > 0) && Scenes.Find<BossHealthBar>() is { } bar ? Math.Max(1, (int)(bar.share * 100)) : null;

    BossHealthBar() { }

    public BossHealthBar(float width, float height = 20) : base("ui/bar", width, height, Color.Hex("#FF9CBC"))
    {
        BorderScale = height / 28;
        Add(Part(Color.Hex("#E8ECFF").Fade(0.85f), height).Out(out lost));
        Add(Part(ink, height).Out(out fill));
        Add(look = new CanvasGroup { Alpha = 0 });
    }

    static Image Part(Color tint, float height) =>
        new Image("ui/bar-fill", 10, height - Edge * 2, tint) { BorderScale = (height - Edge * 2) / 20 }.Pin(0, 0.5f).At(Edge, 0);

    protected override void OnFrame()
    {
        look ??= Get<CanvasGroup>();
        float left = 0, whole = 0;
        if (BattleMode.Current.SharesBoss)
        {
            // Its parts know nothing of what all others have done to it.
            foreach (var boss in WKBossController.instances)
                (left, whole) = (Math.Max(boss.hp, 0), boss.maxHp);
        }
        else
            foreach (var boss in GameManager.aliveBosses)
            {
                left += Math.Max(boss.hp, 0);
                whole += boss.maxHp;
            }
        // A boss that falls counts on as lost until the last one is gone.
        most = whole > 0 ? Math.Max(most, whole) : 0;
        if (most > 0 != isShown)
        {
            isShown = most > 0;
            Tweens.Stop(look);
            look.FadeTo(isShown ? 1 : 0, SlideTime);
            if (isShown)
                (share, pale, healed) = (1, 1, 0);
        }
        if (!isShown)
            return;
        healed = left / most > share ? 1 : Math.Max(0, healed - Time.Delta / HealTime);
        fill.Tint = Color.Lerp(ink, Ink.Green, healed);
        share = left / most;
        pale = Math.Max(share, pale - Slow * Time.Delta);
        Stretch(fill, share);
        Stretch(lost, pale);
    }

    void Stretch(Image part, float to)
    {
        part.Host.SetActive(to > 0);
        part.Rect.Width = Math.Max(part.Rect.Height, (Rect.Width - Edge * 2) * to);
    }
}
