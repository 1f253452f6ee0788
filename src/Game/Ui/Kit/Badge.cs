using System.Globalization;

namespace Torvane;

/// <summary>The sign at a corner. Red with a number: so many things wait to be taken. A small blue dot: there is something to see or to do.</summary>
public sealed class Badge : Image
{
    public Label number;

    float size;
    int count;
    bool isArrow;

    Badge() { }

    /// <summary>-1 is a dot without a number, 0 hides it.</summary>
    public Badge(int count, float size = 36) : base("ui/badge", size, size)
    {
        this.size = size;
        Add(new Label("", size * 0.6f).At(0, size * 0.03f).Out(out number));
        Count = count;
    }

    /// <summary>Green, with an arrow in place of a number: the player can make this stronger with what he has.</summary>
    public bool IsArrow
    {
        get => isArrow;
        set
        {
            isArrow = value;
            Count = count;
        }
    }

    public int Count
    {
        get => count;
        set
        {
            var grown = value > count && count >= 0 && Host.Active;
            count = value;
            var isDot = value < 0 && !isArrow;
            (Picture, Kind) = isArrow ? (Atlas.Load("ui/badge-up"), ImageKind.Simple) : (Atlas.Load("ui/badge", isDot ? "dot" : null), ImageKind.Sliced);
            number.Text = isArrow || isDot ? "" : value > 99 ? "99+" : value.ToString(CultureInfo.InvariantCulture);
            Rect.Height = isDot ? size * 0.66f : size;
            BorderScale = Rect.Height / 40;
            Rect.Width = isArrow || isDot ? Rect.Height : Math.Max(size, number.TextWidth + size * 0.55f);
            Host.SetActive(value != 0);
            if (grown)
                Transform.PunchScale(0.3f, 0.4f, 5).Unscaled();
        }
    }
}
