namespace Torvane;

/// <summary>The small card of all offers, there while there is any. A single one is opened at once, and tells its amount or its name here, as far as that can be read.</summary>
public sealed class OfferCard : SideCard
{
    const float Readable = 17;

    public PlaceCard[] offers = [];

    public OfferCard() : base("ticket", "", null)
    {
        Clicked = Open;
        icon.At(0, 18).Breathing(0.12f);
        (caption.Rect.Size, caption.Wrap) = (new(88, 40), true);
        (caption.Size, caption.Tint, caption.Outline) = (20, Ink.Gold, 2.5f);
        var light = new Rays(150).At(0, 18);
        Add(light);
        light.Transform.SiblingIndex = 0;
        Refresh();
    }

    public void Refresh()
    {
        offers = CardAttribute.Of(Shelf.Offers);
        var single = offers.Length == 1 ? offers[0] : null;
        icon.Set(single?.Icon ?? "ticket");
        caption.Text = single?.Line?.Invoke() ?? Text(single?.Name ?? "btn_offers");
        if (single != null && caption.ShownSize < Readable)
            caption.Text = Text(single.Name);
        badge.Count = Entry.Sum(offers);
        Host.SetActive(offers.Length > 0);
    }

    void Open()
    {
        if (offers.Length == 1)
            offers[0].Press();
        else
            CardPage.Show(Shelf.Offers);
    }
}
