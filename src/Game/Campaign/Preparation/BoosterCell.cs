namespace Torvane;

/// <summary>A booster on the screen before a battle: how many are left, whether it comes along, and that more can be bought.</summary>
public sealed class BoosterCell : Element
{
    public ItemCell cell;
    public Image plus;

    /// <summary>What one more costs, where none is left.</summary>
    public PriceTag price;

    public Booster booster;

    /// <summary>The player has only just reached it.</summary>
    public Ribbon news;

    bool isPointedOut;

    BoosterCell() { }

    public BoosterCell(Booster booster, float size, Action clicked) : base("Booster", size, size)
    {
        this.booster = booster;
        Add(new ItemCell("gift", "", size: size, clicked: clicked).Out(out cell));
        cell.Add(new Image("ui/round", size * 0.3f, size * 0.3f) { new Icon("plus", size * 0.19f).At(0, 1) }.Pin(1, 1).At(size * 0.07f, size * 0.07f)
            .Out(out plus));
        cell.Add(new Ribbon(Text("txt_new"), "green").Pin(0, 1).At(-8, 6).Scaled(0.7f).Hidden().Out(out news));
        cell.Add(new PriceTag("crystal", booster.Price(0), size * 0.19f).Pin(0.5f, 0).At(size * 0.18f, size * 0.045f).Out(out price));
    }

    /// <summary>One comes along after a loss, and the player takes none of his own.</summary>
    public bool IsGift => booster.kinds[0] == UIRetryBooster.Booster;

    /// <summary>Off, it shows a padlock and does nothing.</summary>
    public bool IsOpen
    {
        get => cell.Interactable;
        set => (cell.Interactable, cell.Locked) = (value, !value);
    }

    /// <summary>It pulses until it is touched.</summary>
    public bool IsPointedOut
    {
        get => isPointedOut;
        set
        {
            if (isPointedOut == value)
                return;
            isPointedOut = value;
            Tweens.Stop(cell.icon.Transform);
            cell.icon.Transform.LocalScale = Vector2.One;
            if (value)
                cell.icon.Breathing(0.2f);
        }
    }

    public void Refresh()
    {
        var kind = Math.Max(booster.Kind, 0);
        var look = RewardLook.Of(booster.kinds[kind]);
        (cell.icon.Picture, cell.Tier, cell.Chosen) = (look.Icon, look.Tier, IsGift || booster.IsChosen);
        var isForSale = IsOpen && !cell.Chosen && booster.Left == 0 && !booster.IsFree(kind);
        plus.Host.SetActive(isForSale);
        price.Host.SetActive(isForSale);
        price.amount.Tint = GoldInapp.CheckCrystal(booster.Price(0)) ? Color.White : Ink.Danger;
        cell.amount.Text = !booster.IsOpen ? Text("btn_limit_lv", booster.level)
            : booster.IsFree(kind) ? "∞"
            : booster.IsChosen && booster.Left == 0 ? "" // the last one comes along: "x0" would say that there is none
            : $"x{booster.Left}";
        cell.amount.Rect.AnchoredPosition = new(isForSale ? -0.2f * cell.Rect.Size.X : 0, cell.amount.Rect.AnchoredPosition.Y);
    }
}
