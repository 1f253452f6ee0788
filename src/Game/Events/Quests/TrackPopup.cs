namespace Torvane;

/// <summary>A popup with the steps of a <see cref="RewardTrack"/>. Some of them sell their gifts first.</summary>
public abstract class TrackPopup<T> : SingletonPopup<T> where T : TrackPopup<T>, new()
{
    const float Width = 690, Gap = 10, Top = 116, ButtonHigh = 160;

    public MainButton buyButton;
    public Column rows;

    protected PopupFrame frame;

    PriceTag total;
    Label offer;

    /// <summary>Those that count the same lie side by side.</summary>
    protected abstract RewardTrack[] Tracks { get; }

    protected abstract string Title { get; }

    protected abstract string Icon { get; }

    /// <summary>What the gifts cost, where they are for sale.</summary>
    protected virtual (string Product, IapStatus Family, int Extra)? Sale => null;

    /// <summary>What is bought.</summary>
    protected virtual string Offer => Text("txt_opens_padlocks");

    /// <summary>The room for more above the rows.</summary>
    protected virtual float HeadHigh => 0;

    protected virtual string Write(int number) => Grouped(number);

    /// <summary>What stands above the steps about all that was counted.</summary>
    protected virtual string Tell(string total) => total;

    public static void Show()
    {
        Instance.UpdateUI();
        _instance.Open();
    }

    public void ClickPaid()
    {
        if (Sale is { } sale)
            InAppManager.PurchaseProduct(sale.Product, 1, sale.Family, static _ =>
            {
                if (hasInstance)
                    _instance.UpdateUI();
            }, extra: sale.Extra);
        else
            UpdateUI(); // they are sold no more
    }

    protected override Element Build() => frame = new(Title, Width, 100, () => Hide())
    {
        new PriceTag(Icon, "", 34, Ink.Gold).Pin(0.5f, 1).At(0, -56).Out(out total),
        new Column(Gap).Pin(0.5f, 1).At(0, -Top - HeadHigh).Out(out rows),
        new MainButton("", ClickPaid, 380, icon: "credit").Pin(0.5f, 0).At(0, 26).Out(out buyButton),
        new Label("", 24, Ink.Ice, Width - 60, 34).Pin(0.5f, 0).At(0, 138).Out(out offer),
    };

    protected virtual void UpdateUI()
    {
        while (rows.Transform.Count > 0)
            rows.Transform[0].Host.DestroyNow();
        var tracks = Tracks;
        total.amount.Text = Tell(Write(tracks[0].Total));
        for (var step = 0; step < tracks[0].Steps.Length; step++)
            rows.Add(new TrackRow(step, tracks, Icon, Write, Claim));
        frame.Rect.Height = Top + HeadHigh + tracks[0].Steps.Length * (TrackRow.High + Gap) + (Sale != null ? ButtonHigh : 0) + 20;
        buyButton.Host.SetActive(Sale != null);
        offer.Host.SetActive(Sale != null);
        offer.Text = Offer;
        if (Sale is { } sale)
            buyButton.Costs(sale.Product);
    }

    void Claim(RewardTrack track, int step)
    {
        if (track.Claim(step, Tracks))
            UpdateUI();
        else if (!track.IsOpen)
        {
            ToastManager.Show(Text("msg_unlock_gifts"));
            buyButton.Transform.PunchScale(0.15f, 1, 10, 1).Unscaled();
        }
    }
}
