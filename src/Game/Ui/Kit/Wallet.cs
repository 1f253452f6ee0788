namespace Torvane;

/// <summary>What is spent on a page, where that is not gold and crystals. The amounts follow by themselves; a plus leads to where more comes from.</summary>
public sealed class Wallet : Row
{
    const float Wide = 640, WidestPill = 313;

    readonly List<(CurrencyPill Pill, Func<long> Owned)> purses = [];

    Wallet() { }

    public Wallet(params (Picture Icon, Func<long> Owned, Action More)[] purses) : base(14)
    {
        foreach (var (icon, owned, more) in purses)
        {
            var pill = new CurrencyPill("gold", owned(), Math.Min(WidestPill, Wide / purses.Length), more);
            pill.icon.Picture = icon;
            this.purses.Add((pill, owned));
            Add(pill);
        }
        this.Pin(0.5f, 1).At(0, -18);
    }

    public CurrencyPill this[int purse] => purses[purse].Pill;

    protected override void OnFrame()
    {
        foreach (var (pill, owned) in purses)
            pill.Value = owned();
    }
}
