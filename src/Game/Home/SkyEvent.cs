namespace Torvane;

/// <summary>The event of the hour as a small world in the home screen's sky, with its name and the time that is left. There is one at the most.</summary>
public sealed class SkyEvent : Button
{
    const float Side = 150;

    public Label name, time;
    public Badge badge;
    public PlaceCard shown;

    SkyEvent() { }

    public SkyEvent(PlaceCard card) : base(Side, Side + 36)
    {
        shown = card;
        this.Hidden(card == null);
        if (card == null)
            return;
        Clicked = card.Press;
        Add((card.Picture?.Invoke() ?? new Icon("planet", Side * 0.9f)).Pin(0.5f, 1).At(0, 0));
        Add(new Badge(card.Waiting).Pin(1, 1).At(-12, -12).Out(out badge));
        Add(new Label(Capitals(Text(card.Name)), 22, width: Side + 20, height: 30) { Outline = 3 }.Pin(0.5f, 0).At(0, 28).Out(out name));
        Add(new Label("", 20, Ink.Gold, Side, 26) { Outline = 3 }.Pin(0.5f, 0).Out(out time));
    }

    protected override void OnBegin()
    {
        if (shown?.Left == null)
            return;
        Refresh();
        Every(1, 1, Refresh);
    }

    void Refresh()
    {
        badge.Count = shown.Waiting;
        var left = shown.Left();
        this.Hidden(left <= TimeSpan.Zero);
        time.Text = left.ToShortText();
    }
}
