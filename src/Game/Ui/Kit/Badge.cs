using System.Globalization;

namespace Torvane;

/// <summary>The red dot at a corner: something waits here, or so many things do.</summary>
public sealed class Badge : Image
{
    public Label number;

    int count;
    bool isArrow;

    Badge() { }

    /// <summary>-1 is a dot without a number, 0 hides it.</summary>
    public Badge(int count, float size = 36) : base("ui/badge", size, size)
    {
        BorderScale = size / 40;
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
            (Picture, Kind) = value ? (Atlas.Load("ui/badge-up"), ImageKind.Simple) : (Atlas.Load("ui/badge"), ImageKind.Sliced);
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
            number.Text = isArrow ? "" : value switch { < 0 => "!", > 99 => "99+", _ => value.ToString(CultureInfo.InvariantCulture) };
            Rect.Width = isArrow ? Rect.Height : Math.Max(Rect.Height, number.TextWidth + Rect.Height * 0.55f);
            Host.SetActive(value != 0);
            if (grown)
                Transform.PunchScale(0.3f, 0.4f, 5).Unscaled();
        }
    }
}
