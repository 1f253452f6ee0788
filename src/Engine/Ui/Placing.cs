namespace Torvane.Engine;

/// <summary>Settings that can be hung on a new part of the interface where it is made: <c>new Label("Hello").Pin(0, 1).At(20, -20)</c>.</summary>
public static class Placing
{
    /// <summary>Puts it at a distance from its anchors.</summary>
    public static T At<T>(this T part, float x, float y) where T : Component
    {
        if (part.Transform is RectTransform rect)
            rect.AnchoredPosition = new(x, y);
        else
            part.Transform.LocalPosition = new(x, y);
        return part;
    }

    /// <summary>Hangs it on a point of its parent by its own same point, each a fraction from the lower left: (1, 1) is the upper right corner.</summary>
    public static T Pin<T>(this T part, float x, float y) where T : Component
    {
        var rect = (RectTransform)part.Transform;
        rect.AnchorMin = rect.AnchorMax = rect.Pivot = new(x, y);
        return part;
    }

    /// <summary>Fills its parent but for a margin.</summary>
    public static T Fill<T>(this T part, float left = 0, float bottom = 0, float right = 0, float top = 0) where T : Component
    {
        ((RectTransform)part.Transform).Fill(left, bottom, right, top);
        return part;
    }

    /// <summary>Takes a share of the room that is left in its row or column.</summary>
    public static T Flex<T>(this T part, float share = 1) where T : Component
    {
        ((RectTransform)part.Transform).Flex = share;
        return part;
    }

    /// <summary>Stands apart from the order of its row, column or grid.</summary>
    public static T Floating<T>(this T part) where T : Component
    {
        ((RectTransform)part.Transform).Floats = true;
        return part;
    }

    public static T Turned<T>(this T part, float degrees) where T : Component
    {
        part.Transform.LocalRotation = degrees;
        return part;
    }

    public static T Scaled<T>(this T part, float scale) where T : Component
    {
        part.Transform.LocalScale = new(scale);
        return part;
    }

    public static T Named<T>(this T part, string name) where T : Component
    {
        part.Host.Name = name;
        return part;
    }

    /// <summary>Hidden at first.</summary>
    public static T Hidden<T>(this T part, bool hidden = true) where T : Component
    {
        part.Host.SetActive(!hidden);
        return part;
    }

    /// <summary>Hands a component of it, or below it, to a field: <c>new PriceTag("gold", 5).Out(out screen.price)</c>.</summary>
    public static T Out<T, TPart>(this T part, out TPart field) where T : Component where TPart : class
    {
        field = part as TPart ?? (typeof(TPart) == typeof(SceneObject) ? part.Host as TPart
            : part.Transform as TPart ?? part.Host.InChildren<TPart>(inactive: true));
        if (field is null)
            throw new InvalidOperationException($"{part} has no {typeof(TPart).Name}.");
        return part;
    }
}
