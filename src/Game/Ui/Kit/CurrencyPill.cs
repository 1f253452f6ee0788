namespace Torvane;

/// <summary>
/// What the player owns of a currency, at the top of a screen. A new amount counts up to its place, and what was paid is heard; the plus leads to more.
/// </summary>
public sealed class CurrencyPill : Image
{
    const float CountTime = 0.7f, Alone = 76, BesidePlus = 112;

    public Icon icon;
    public Label amount;

    long value;
    float shown;

    CurrencyPill() { }

    public CurrencyPill(string currency, long value, float width = 200, Action more = null) : base("ui/pill", width, 56)
    {
        Add(new Icon(currency, 44).Pin(0, 0.5f).At(8, 0).Out(out icon));
        Add(new Label("", 28, width: width - (more == null ? Alone : BesidePlus), height: 40).Pin(0, 0.5f).At(58, 0).Out(out amount));
        if (more != null)
        {
            var plus = new Button(44, 44, more).Pin(1, 0.5f).At(-4, 0);
            plus.Add(new Image("ui/round", 40, 40) { new Icon("plus", 26).At(0, 1) });
            Add(plus);
        }
        Jump(value);
    }

    /// <summary>How a number is written.</summary>
    public Func<long, string> Form
    {
        private get;
        set
        {
            field = value;
            Jump(this.value);
        }
    } = Grouped;

    public long Value
    {
        get => value;
        set
        {
            if (this.value == value)
                return;
            var more = value > this.value;
            this.value = value;
            Tweens.Stop(this);
            Tweens.Drive(this, shown, value, CountTime, Write).Unscaled().Then(() => Write(value));
            if (more)
                icon.Transform.PunchScale(0.35f, 0.5f, 6).Unscaled();
            else
                SoundManager.instance.PlaySoundUI("Pay", isOneShot: true, dupDelay: 0.1f);
        }
    }

    /// <summary>The amount stands where it does beside a plus.</summary>
    public void LeaveRoom() => amount.Rect.Width = Rect.Width - BesidePlus;

    /// <summary>Shows another amount without counting.</summary>
    public void Jump(long to)
    {
        Tweens.Stop(this);
        Write(to);
        shown = value = to;
    }

    void Write(float number)
    {
        shown = number;
        Write((long)number);
    }

    void Write(long number) => amount.Text = Form(number);
}
