namespace Torvane;

// What is seen of an object.
public partial class WKUtils
{
    public static List<Transform> FindChildrenContainSpriteName(Transform t, string str) =>
        [.. t.Host.AllInChildren<SpriteRenderer>(inactive: true).Where(sprite => sprite.Picture?.Path?.Contains(str) == true)
            .Select(sprite => sprite.Transform)];

    /// <summary>The middle of what is seen of an object, or its place where nothing is.</summary>
    public static Vector2 GetCenterOfObject(SceneObject go)
    {
        var sprite = go.Get<SpriteRenderer>() ?? go.Transform.Find("Sprite")?.Host.Get<SpriteRenderer>();
        if (sprite != null)
            return sprite.Bounds.Center;

        var center = Vector2.Zero;
        foreach (var part in go.AllInChildren<SpriteRenderer>())
            center = IsZero(center) ? part.Bounds.Center : (center + part.Bounds.Center) / 2;
        return IsZero(center) ? go.Transform.Position : center;
    }

    /// <summary>Makes a rectangle of the interface as long as the line between two points of the world, and lays it there if told to.</summary>
    public static void UIDrawLine(Vector2 pointA, Vector2 pointB, RectTransform imageRectTransform, float lineWidth, bool repos)
    {
        imageRectTransform.SizeDelta = new(Vector2.Distance(pointA, pointB) / imageRectTransform.Scale.Y, lineWidth);
        imageRectTransform.Pivot = new(0, 0.5f);
        if (repos)
            imageRectTransform.Position = pointA;
        imageRectTransform.Rotation = DirectionAngle(pointB - pointA);
    }
}
