namespace Torvane;

/// <summary>
/// A thing in a list of its kind: a drone, a wing, or a ship in one of its skins or costumes. What is not the player's has a padlock, or a sign once he can
/// have it; what is worn has a tick.
/// </summary>
public sealed class SkinCell : Tile
{
    public Element thing;
    public Icon padlock;
    public Badge sign;
    public Image worn;

    /// <summary>It is worn in duels.</summary>
    public Icon PvPTxt;
    public PriceTag power;

    /// <summary>Only the shape of the thing is seen.</summary>
    public bool IsSecret
    {
        init
        {
            foreach (var image in thing.Host.AllInChildren<Image>(inactive: true))
                image.Tint = value ? Color.Black : image.Tint;
        }
    }

    SkinCell() { }

    public SkinCell(int ship, int skin, Action clicked = null, int costume = 0, float side = 104) : this(new ShipPicture(ship, skin, side * 0.78f, costume).Resting(),
        clicked, side)
    { }

    /// <param name="thing">About 0.8 of the cell high.</param>
    public SkinCell(Element thing, Action clicked = null, float side = 104) : base(side, side, clicked)
    {
        Add((this.thing = thing).At(0, 2));
        Add(new Icon("lock", side * 0.27f, Ink.Ice).Pin(1, 1).At(-6, -6).Out(out padlock));
        Add(new Image("ui/round", side * 0.3f, side * 0.3f, palette: "green") { new Icon("check", side * 0.18f).At(0, 1) }.Pin(1, 0).At(4, -4).Out(out worn));
        Add(new Icon("swords", side * 0.27f).Pin(0, 0).At(5, 5).Hidden().Out(out PvPTxt));
        Add(new Badge(0, 30) { IsArrow = true }.Pin(1, 1).At(6, 6).Out(out sign));
        Add(new PriceTag("bolt", 0, 19).Pin(0.5f, 0).At(0, 5).Hidden().Out(out power));
        power.amount.Outline = 2.5f;
        Refresh(true, false);
    }

    public void Refresh(bool isOwned, bool isWorn, bool hasSign = false)
    {
        padlock.Host.SetActive(!isOwned && !hasSign);
        worn.Host.SetActive(isOwned && isWorn);
        sign.Count = hasSign ? -1 : 0;
    }

    /// <summary>How far an own one is upgraded.</summary>
    public void ShowPower(int level)
    {
        power.Host.SetActive(true);
        power.Set(level);
    }
}
