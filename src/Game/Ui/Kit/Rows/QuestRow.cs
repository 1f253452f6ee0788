namespace Torvane;

/// <summary>A quest: what to do, how far it is, what it gives, and the button that leads there or claims it.</summary>
public sealed class QuestRow : Tile
{
    public const float Width = 690, High = 96;

    public Icon icon;
    public Label text;
    public ProgressBar bar;
    public PriceTag reward;
    public SmallButton go, claim;
    public Icon done;

    QuestRow() { }

    /// <param name="claim">What the green button does, once the quest is done.</param>
    /// <param name="go">Leads to the place where it is done; none where there is no such place.</param>
    public QuestRow(string icon, string text, string currency, string reward, Action claim, Action go = null) : base(Width, High)
    {
        Add(new Well(72, 72) { new Icon(icon, 50).Out(out this.icon) }.Pin(0, 0.5f).At(14, 0));
        Add(new Label(text, 24, width: 300, height: 36, align: Align.Left).Pin(0, 0.5f).At(106, 18).Out(out this.text));
        Add(new ProgressBar(300, height: 24, text: "").Pin(0, 0.5f).At(106, -20).Out(out bar));
        Add(new PriceTag(currency, reward, 24, Ink.Gold).At(117, 0).Out(out this.reward));
        Add(new SmallButton(Text("btn_claim"), claim, 156, "green", height: 64).OnEnter().Pin(1, 0.5f).At(-16, 0).Out(out this.claim));
        Add(new SmallButton(Text("btn_go"), go, 156, height: 64).Pin(1, 0.5f).At(-16, 0).Out(out this.go));
        Add(new Icon("check", 50, Ink.Green).Pin(1, 0.5f).At(-68, 0).Out(out done));
        Show(0, 1, false);
    }

    /// <summary>Also for the next quest in a row that is used again.</summary>
    public void Show(int progress, int goal, bool isClaimed)
    {
        var isReady = progress >= goal && !isClaimed;
        bar.Count(progress, goal);
        bar.fill.Tint = progress >= goal ? Ink.Green : Ink.Cyan;
        claim.Host.SetActive(isReady);
        go.Host.SetActive(progress < goal && go.Clicked != null);
        done.Host.SetActive(isClaimed);
        Chosen = isReady;
        text.Tint = isClaimed ? Ink.Dim : Color.White;
    }
}
