namespace Torvane.Engine;

/// <summary>
/// The place and size of an interface element. Its anchors are points of the parent's rectangle, as fractions from the lower left:
/// where both are one point the element keeps its size, where they lie apart it stretches with the parent.
/// </summary>
public sealed class RectTransform : Transform
{
    Vector2 anchorMin = new(0.5f), anchorMax = new(0.5f), pivot = new(0.5f), sizeDelta, size, reference, corner;

    public RectTransform() { }

    public RectTransform(float width, float height)
    {
        size = sizeDelta = new(width, height);
        corner = Min;
    }

    public Vector2 AnchorMin
    {
        get => anchorMin;
        set => Set(ref anchorMin, value);
    }

    public Vector2 AnchorMax
    {
        get => anchorMax;
        set => Set(ref anchorMax, value);
    }

    /// <summary>The point of the element that its position means, and round which it turns.</summary>
    public Vector2 Pivot
    {
        get => pivot;
        set => Set(ref pivot, value);
    }

    /// <summary>The size beyond that between the anchors.</summary>
    public Vector2 SizeDelta
    {
        get => sizeDelta;
        set => Set(ref sizeDelta, value);
    }

    /// <summary>From the anchors to the pivot.</summary>
    public Vector2 AnchoredPosition
    {
        get => LocalPosition - reference;
        set => LocalPosition = reference + value;
    }

    /// <summary>From the lower anchor to the lower left corner.</summary>
    public Vector2 OffsetMin
    {
        get => AnchoredPosition - sizeDelta * pivot;
        set => SetOffsets(value, OffsetMax);
    }

    /// <summary>From the upper anchor to the upper right corner.</summary>
    public Vector2 OffsetMax
    {
        get => AnchoredPosition + sizeDelta * (Vector2.One - pivot);
        set => SetOffsets(OffsetMin, value);
    }

    public Vector2 Size
    {
        get => size;
        set => SizeDelta = sizeDelta + value - size;
    }

    public float Width
    {
        get => size.X;
        set => Size = new(value, size.Y);
    }

    public float Height
    {
        get => size.Y;
        set => Size = new(size.X, value);
    }

    /// <summary>The share of the room left over that it takes in a <see cref="Row"/> or <see cref="Column"/>.</summary>
    public float Flex { get; set; }

    /// <summary>True for what layout groups leave alone.</summary>
    public bool Floats { get; set; }

    /// <summary>The corners, seen from the pivot.</summary>
    public Vector2 Min => -pivot * size;

    public Vector2 Max => size - pivot * size;

    public Vector2 Middle => size * (new Vector2(0.5f) - pivot);

    /// <summary>Something shrunk to nothing contains no point.</summary>
    public bool Contains(Vector2 inWorld)
    {
        if (World.GetDeterminant() == 0)
            return false;
        var point = ToLocal(inWorld);
        var (min, max) = (Min, Max);
        return point.X >= min.X && point.X < max.X && point.Y >= min.Y && point.Y < max.Y;
    }

    /// <summary>Fills the parent but for these margins.</summary>
    public void Fill(float left = 0, float bottom = 0, float right = 0, float top = 0)
    {
        (anchorMin, anchorMax) = (Vector2.Zero, Vector2.One);
        Refresh(AnchoredPosition);
        SetOffsets(new(left, bottom), new(-right, -top));
    }

    protected override void ParentChanged() => Refresh(AnchoredPosition);

    void Set(ref Vector2 field, Vector2 value)
    {
        if (field == value)
            return;
        var place = AnchoredPosition;
        field = value;
        Refresh(place);
    }

    void SetOffsets(Vector2 min, Vector2 max)
    {
        sizeDelta = max - min;
        Refresh(min + sizeDelta * pivot);
    }

    /// <summary>Takes anchors, size and place from the parent anew, and hands a change of size on.</summary>
    void Refresh(Vector2 anchoredPosition)
    {
        var before = (size, corner);
        if (Parent is RectTransform parent)
        {
            size = (anchorMax - anchorMin) * parent.size + sizeDelta;
            reference = parent.Min + (anchorMin + (anchorMax - anchorMin) * pivot) * parent.size;
        }
        else
        {
            size = sizeDelta;
            reference = Vector2.Zero;
        }
        var place = reference + anchoredPosition;
        if (place != LocalPosition)
            LocalPosition = place;
        corner = Min;
        if (before == (size, corner))
            return;
        foreach (var child in this)
            if (child is RectTransform rect)
                rect.Refresh(rect.AnchoredPosition);
    }
}
