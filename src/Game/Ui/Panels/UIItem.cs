/*
 * Writes a picture, a tint and an amount into a cell. Fill spreads a list over the cells and calls
 * SetData(UIItemData) on each, which stores the type and hands the rest to the narrower overloads.
 * These write to the icon and label that were assigned, or else to those of the ItemCell beside
 * it, looked up at first use.
 */
using System.Globalization;

namespace Torvane;

/// <summary>What a cell shows.</summary>
public record struct UIItemData(Picture Picture, int Quantity, Color IconColor, TypeRewardAll Type, bool isHaveX = true)
{
    public UIItemData(TypeRewardAll type, int quantity) : this(RewardLook.Of(type).Icon, quantity, Color.White, type) { }
}

/// <summary>Fills a cell with things and their amounts. It lies on an <see cref="ItemCell"/>, or names its picture and its label.</summary>
public class UIItem : Component
{
    const char X_SIGN = 'x';

    public bool isHaveX = true;
    public int quantity;

    TypeRewardAll type;

    public Image icon { get => field ??= Get<ItemCell>()?.icon; set; }

    public Label quantityText { get => field ??= Get<ItemCell>()?.amount; set; }

    /// <summary>One thing for each cell. The cells that are left are hidden.</summary>
    public static void Fill(IReadOnlyList<UIItem> items, IReadOnlyList<UIItemData> datas)
    {
        // With 5 cells and 3 things, cells 3 and 4 are hidden; things beyond the last cell are not
        // shown.
        for (var i = 0; i < items.Count; i++)
        {
            items[i].Host.SetActive(i < datas.Count);
            if (i < datas.Count)
                items[i].SetData(datas[i]);
        }
    }

    public virtual void SetData(UIItemData data)
    {
        // Once a type other than NONE is stored, later fills skip this, so handlers do not pile
        // up. The handler reads the field when pressed and so tells of the latest type.
        if (type == TypeRewardAll.NONE && Get<ItemCell>() is { } cell)
        {
            cell.Clicked += () => UIItemInfo.Show(type);
            cell.TakesPresses = true;
        }
        type = data.Type;
        SetData(data.Picture, true);
        SetData(data.Quantity, data.isHaveX);
        SetData(data.IconColor);
    }

    public virtual void SetData(Picture picture, bool isActive)
    {
        icon.Picture = picture;
        icon.Host.SetActive(isActive);
    }

    public virtual void SetData(int quantity, bool isHaveX)
    {
        (this.quantity, this.isHaveX) = (quantity, isHaveX);
        var digits = quantity.ToString(CultureInfo.InvariantCulture);
        // The digits are not grouped: 1500 gives "x1500". Text in another form goes straight to
        // the string overload.
        SetData(isHaveX ? X_SIGN + digits : digits);
    }

    public virtual void SetData(Color color) => icon.Tint = color;

    public virtual void SetData(string text) => quantityText.Text = text;
}
