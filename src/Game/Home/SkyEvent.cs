namespace Torvane;

/// <summary>The event of the hour as a small world in the home screen's sky, with its name and the time that is left. There is one at the most.</summary>
public sealed class SkyEvent : Button
{
    const float Side = 150;

    public Label name, time;
    public Badge badge;
    public PlaceCard shown;

    Sheet world;

    public SkyEvent() : base(Side, Side + 36) => Take(CardAttribute.Of(Shelf.Sky).FirstOrDefault());

    void Take(PlaceCard card)
    {
        world?.Host.DestroyNow();
        (shown, Clicked, world) = (card, card == null ? null : card.Press, card == null ? null : new Sheet("World"));
        if (card == null)
            return;
        Add(world);
        world.Add((card.Picture?.Invoke() ?? new Icon("planet", Side * 0.9f)).Pin(0.5f, 1).At(0, 0));
        world.Add(new Badge(card.Waiting).Pin(1, 1).At(-12, -12).Out(out badge));
        world.Add(new Label(Capitals(Text(card.Name)), 22, width: Side + 20, height: 30) { Outline = 3 }.Pin(0.5f, 0).At(0, 28).Out(out name));
        world.Add(new Label("", 20, Ink.Gold, Side, 26) { Outline = 3 }.Pin(0.5f, 0).Out(out time));
    }

    protected override void OnBegin()
    {
        Refresh();
        Every(1, 1, Refresh);
    }

    /// <summary>Events come and go while the player looks.</summary>
    void Refresh()
    {
        var card = CardAttribute.Of(Shelf.Sky).FirstOrDefault();
        if (card?.Name != shown?.Name)
            Take(card);
        if (shown == null)
            return;
        badge.Count = shown.Waiting;
        time.Text = shown.Left?.Invoke().ToShortText() ?? "";
    }
}
