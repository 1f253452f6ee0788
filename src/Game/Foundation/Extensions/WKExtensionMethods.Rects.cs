/*
 * Turns insets from the anchors into the two corner offsets of a RectTransform and back, shifts
 * anchored positions, and carries an Image's settings and size over to another. OffsetMin holds
 * left and bottom as they are, while OffsetMax holds right and top negated, so the setters and
 * getters of those two sides both flip the sign and agree with each other.
 */
namespace Torvane;

// Rectangles and pictures of the interface. Insets count inwards from the anchors.
public static partial class WKExtensionMethods
{
    public static void AddAnchoredPosition(this RectTransform rect, float x, float y) => rect.AnchoredPosition += new Vector2(x, y);

    public static void AddAnchoredPositionX(this RectTransform rect, float value) => rect.AddAnchoredPosition(value, 0);

    public static void AddAnchoredPositionY(this RectTransform rect, float value) => rect.AddAnchoredPosition(0, value);

    /// <summary>
    /// Insets of 10, 20, 5 and 8 give the offsets (10, 8) and (-20, -5); a negative inset reaches
    /// out beyond the anchors.
    /// </summary>
    public static void SetLeftRightTopBottom(this RectTransform rect, float left, float right, float top, float bottom)
    {
        rect.OffsetMin = new(left, bottom);
        rect.OffsetMax = new(-right, -top);
    }

    public static void SetLeft(this RectTransform rect, float val) => rect.OffsetMin = rect.OffsetMin with { X = val };

    public static void SetBottom(this RectTransform rect, float val) => rect.OffsetMin = rect.OffsetMin with { Y = val };

    public static void SetRight(this RectTransform rect, float val) => rect.OffsetMax = rect.OffsetMax with { X = -val };

    public static void SetTop(this RectTransform rect, float val) => rect.OffsetMax = rect.OffsetMax with { Y = -val };

    public static float GetLeft(this RectTransform rect) => rect.OffsetMin.X;

    public static float GetBottom(this RectTransform rect) => rect.OffsetMin.Y;

    public static float GetRight(this RectTransform rect) => -rect.OffsetMax.X;

    public static float GetTop(this RectTransform rect) => -rect.OffsetMax.Y;

    /// <summary>Its size in the world.</summary>
    public static Vector2 GlobalSize(this RectTransform rect) => rect.Size * rect.Scale;

    public static void CopyFrom(this Image img, Image from)
    {
        WKUtils.CopySettings(from, img, typeof(Image));
        // The size belongs to the rectangle and not to the Image, so it is copied separately.
        img.Rect.SizeDelta = from.Rect.SizeDelta;
    }
}
