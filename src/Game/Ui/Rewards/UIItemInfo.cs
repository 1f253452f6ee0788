/*
 * Runs a single popup that is built hidden in OnWake and filled anew for each reward. Show gathers
 * the words from RewardText and the picture and tier from RewardLook or the expert item, then Fill
 * writes them, fits the frame's height and opens it. A press on a close button or Enter leads
 * through ClickClose to Hide, which fades it out. While it fades, isOpen is already false but
 * popupInfo is still active.
 */
namespace Torvane;

/// <summary>Explains a reward in plain words: what it is, what it does and where it comes from. It lies above everything, results too.</summary>
public class UIItemInfo : Singleton<UIItemInfo>
{
    const int Order = 60;
    /// <summary>
    /// FixedHeight is the frame with its head and no words below; Fill adds the words.
    /// </summary>
    const float Width = 560, Inner = Width - 84, FixedHeight = 258, Gap = 14;

    public SceneObject popupInfo;
    public ItemCell imgItem;
    public Label txtName, txtType, txtDetail, txtDetailSub, txtFooter;

    PopupFrame frame;
    CanvasGroup look;
    bool isOpen;

    public static bool isShow => instanceExists && _instance.isOpen;

    /// <summary>The kind that was shown last.</summary>
    public static TypeRewardAll showingItem { get; private set; }

    /// <summary>A kind that explains itself, as gold does, shows nothing.</summary>
    /// <param name="isUnlock">Off, a twin power is marked as locked.</param>
    public static void Show(TypeRewardAll item, bool isUnlock = true)
    {
        // Set before the check below, so it also names a kind that then shows nothing. The
        // overload for expert items leaves it alone.
        showingItem = item;
        // The name is tested as written, since its key may have no text yet. A popup that is
        // already open stays as it is.
        if (RewardText.Of(item) is not { } text || RewardText.Write(text.Name) == "")
            return;
        var look = RewardLook.Of(item);
        var type = RewardName.Of(item).Family == RewardFamily.TwinPower && !isUnlock ? text.Type + " <color=yellow>({txt_locked})</color>" : text.Type;
        // Places that Source.Tell finds go before the source in the tuning table, which serves
        // only when the answer is null or empty.
        Instance.Fill(text with { Type = type, Source = Source.Tell(item) is { Length: > 0 } places ? places : text.Source }, look.Icon, look.Tier);
    }

    /// <summary>
    /// Mythical in the picture as in the text, which describes the item with all of its pieces.
    /// </summary>
    public static void Show(ExpertItemInfo item) => Instance.Fill(RewardText.Of(item), item.PictureOf(ExpertItemRarity.Mythical), Tier.Mythic);

    public static void ClickClose()
    {
        SoundManager.PlayClick();
        // A press during the fade still clicks, but does not start a second Hide.
        if (isShow)
            _instance.Hide();
    }

    protected override void OnWake()
    {
        _instance = this;
        Host.Add(new Canvas("Explanation", Order, SortingLayers.Of("dialog"))
        {
            new Sheet("Item", dark: 0.6f)
            {
                new CanvasGroup().Out(out look),
                new Button(1440, 2560, ClickClose),
                new PopupFrame(null, Width, FixedHeight, ClickClose)
                {
                    new ItemCell("gift", "", size: 150).Pin(0.5f, 1).At(0, 66).Out(out imgItem),
                    Line(34, Ink.White, 44).Pin(0.5f, 1).At(0, -98).Out(out txtName),
                    Line(22, Ink.Cyan, 30).Pin(0.5f, 1).At(0, -144).Out(out txtType),
                    new Column(Gap, Inner, 0, VerticalAlign.Top)
                    {
                        Words(25, Ink.Ice).Out(out txtDetail), Words(26, Ink.Gold).Out(out txtDetailSub), Words(21, Ink.Dim).Out(out txtFooter),
                    }
                        .Pin(0.5f, 1).At(0, -194),
                }.Out(out frame),
            }.Hidden().Out(out popupInfo),
        }.Host);
    }

    protected override void OnFrame()
    {
        if (isOpen && Input.Down(Key.Enter))
            ClickClose();
    }

    static Label Line(float size, Color color, float height) => new("", size, color, Inner, height);

    static Label Words(float size, Color color) => new("", size, color, Inner, wrap: true);

    void Fill(RewardText text, Picture picture, Tier tier)
    {
        (imgItem.icon.Picture, imgItem.Tier) = (picture, tier);
        txtName.Text = RewardText.Write(text.Name);
        txtType.Text = RewardText.Write(text.Type);
        // Each text brings its height and a gap, so one gap is taken off beforehand. Two texts of
        // 60 and 30 give 244 + 74 + 44 = 362, which is the fixed 258, both texts and the one gap
        // between them.
        var height = FixedHeight - Gap;
        foreach (var (label, words) in ((Label, string)[])[(txtDetail, text.Detail), (txtDetailSub, text.Bonus), (txtFooter, text.Source)])
        {
            label.Text = RewardText.Write(words);
            // An empty label is switched off, to agree with the height, which counts neither it
            // nor a gap for it.
            label.Host.SetActive(label.Text != "");
            height += label.Text == "" ? 0 : label.TextHeight + Gap;
        }
        frame.Rect.Height = height;
        isOpen = true;
        // A fade left over from Hide would otherwise go on and switch off the popup that has just
        // been opened again.
        Tweens.Stop(look);
        look.Alpha = 1;
        popupInfo.SetActive(true);
        frame.Transform.LocalScale = new(0.8f);
        frame.Transform.ScaleTo(1, 0.22f).With(Ease.OutBack).Unscaled();
    }

    /// <summary>It takes presses until it is gone: the second one of two quick ones buys nothing that lies below.</summary>
    void Hide()
    {
        isOpen = false;
        Input.Rest(Key.Enter);
        look.FadeTo(0, 0.25f).Unscaled().Then(() => popupInfo.SetActive(false));
    }
}
