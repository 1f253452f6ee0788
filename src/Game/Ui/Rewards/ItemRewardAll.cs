/*
 * Wraps a reward's cell with a glow, a piece mark and a bonus ribbon, and plays its arrival. The
 * constructor leaves it at its place with the full amount, so it can be shown without a flight.
 * FlyIn takes it back to a start point and runs one sequence: wait, flight, Shine, Count. Land
 * ends that sequence, and can also be called early to cut it short.
 */
namespace Torvane;

/// <summary>One reward of a result. It flies to its place, lights up there, and counts to its amount.</summary>
public sealed class ItemRewardAll : Element
{
    const float FlightTime = 0.34f, CountTime = 0.4f, GlowTime = 0.45f;

    public ItemCell itemBtn;
    public SceneObject bonusText, piece;

    readonly TypeRewardAll kind;
    readonly int amount;
    readonly Vector2 place;
    readonly Image glow;

    ItemRewardAll() { }

    public ItemRewardAll(TypeRewardAll kind, int amount, Vector2 place, float size, Picture picture = null) : base("Reward", size, size)
    {
        (this.kind, this.amount, this.place) = (kind, amount, place);
        Add(new Image("ui/glow", size * 2.1f, size * 2.1f, Ink.Gold.Fade(0)) { Look = new() { Additive = 1 } }.Out(out glow));
        Add(RewardLook.Cell(kind, amount, size).Out(out itemBtn));
        if (picture != null)
            itemBtn.icon.Picture = picture;
        itemBtn.icon.Rect.Size = new(size * 0.68f);
        itemBtn.amount.Rect.Width = size * 0.78f;
        itemBtn.Add(new Icon("piece", size * 0.3f).Pin(0, 1).At(-4, 4).Hidden().Out(out piece));
        itemBtn.Add(new Ribbon(Text("msg_bonus"), "green").Pin(1, 1).At(10, 10).Scaled(0.7f).Hidden().Out(out bonusText));
        this.At(place.X, place.Y);
        // The cell leaves an amount of 0 blank; this puts the word for unlocked there.
        Write(amount);
    }

    public TypeRewardAll Kind => kind;

    public int Amount => amount;

    /// <summary>"x3", "12,500" for gold, and a word for what is unlocked instead of counted.</summary>
    public static string ValueText(TypeRewardAll kind, int amount)
    {
        if (amount == 0)
            return Text(LocalizationKey.title_unlock);
        var number = Grouped(amount);
        return kind is TypeRewardAll.GOLD or TypeRewardAll.COIN_EVENT ? number : "x" + number;
    }

    /// <summary>Answers when it has landed.</summary>
    public float FlyIn(Vector2 from, float delay)
    {
        Rect.AnchoredPosition = from;
        Transform.LocalScale = Vector2.Zero;
        itemBtn.amount.Text = "";
        Tweens.Sequence(this).AppendWait(delay)
            .Append(Rect.AnchoredMoveTo(place, FlightTime).With(Ease.OutCubic))
            .Join(Transform.ScaleTo(1, FlightTime).With(Ease.OutBackBy(2.2f)))
            .Append(Shine)
            .Append(Tweens.Drive(this, 0, amount, CountTime, Count))
            .Unscaled().Then(Land);
        // The count still runs after this moment: with a delay of 0.2 it answers 0.54, and the
        // amount is complete at about 0.94.
        return delay + FlightTime;
    }

    /// <summary>Ends the flight wherever it is.</summary>
    public void Land()
    {
        // Stopped first, or a running sequence would go on changing what is set below.
        Tweens.Stop(this);
        Rect.AnchoredPosition = place;
        Transform.LocalScale = Vector2.One;
        Write(amount);
    }

    void Shine()
    {
        SoundManager.instance.PlaySoundUI("Count", false, true);
        glow.Tint = Ink.Gold;
        // Runs beside the sequence, so the count does not wait for the glow to fade.
        glow.FadeTo(0, GlowTime).Unscaled();
    }

    /// <summary>
    /// A written 0 would read as unlocked, so a counted reward starts at 1. For 3 of a thing, 0.5
    /// shows x1 and 2.9 shows x2; Land writes the x3.
    /// </summary>
    void Count(float number) => Write(amount == 0 ? 0 : Math.Max(1, (int)number));

    void Write(int number) => itemBtn.amount.Text = ValueText(kind, number);
}
