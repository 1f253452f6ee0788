/*
 * Lets tweens and clips move unlike values in one way: a Channel pairs the type it works on with a
 * reader and a writer that carry the value as a Vector4. The Of methods wrap typed accessors in
 * that form and fill unused parts with 0. Animator reads a channel to learn the rest pose and
 * writes it to show a new one.
 */
using System.Numerics;

namespace Torvane.Engine;

/// <summary>What has a colour. Its alpha is how far it can be seen.</summary>
public interface ITinted
{
    Color Tint { get; set; }
}

/// <summary>What shows a picture that can be changed.</summary>
public interface IPictured
{
    Picture Picture { get; set; }
}

/// <summary>One value of one kind of thing, as something that tweens and clips can move.</summary>
public sealed class Channel
{
    /// <summary>
    /// Channels for one part write the whole value back with the other parts as they stand at that
    /// moment, so X and Y can be moved by separate tracks.
    /// </summary>
    public static readonly Channel
        Position = Of<Transform>(t => t.Position, (t, v) => t.Position = v),
        X = Of<Transform>(t => t.Position.X, (t, v) => t.Position = t.Position with { X = v }),
        Y = Of<Transform>(t => t.Position.Y, (t, v) => t.Position = t.Position with { Y = v }),
        LocalPosition = Of<Transform>(t => t.LocalPosition, (t, v) => t.LocalPosition = v),
        LocalX = Of<Transform>(t => t.LocalPosition.X, (t, v) => t.LocalPosition = t.LocalPosition with { X = v }),
        LocalY = Of<Transform>(t => t.LocalPosition.Y, (t, v) => t.LocalPosition = t.LocalPosition with { Y = v }),
        Rotation = Of<Transform>(t => t.Rotation, (t, v) => t.Rotation = v),
        LocalRotation = Of<Transform>(t => t.LocalRotation, (t, v) => t.LocalRotation = v),
        Scale = Of<Transform>(t => t.LocalScale, (t, v) => t.LocalScale = v),
        Anchored = Of<RectTransform>(t => t.AnchoredPosition, (t, v) => t.AnchoredPosition = v),
        AnchoredX = Of<RectTransform>(t => t.AnchoredPosition.X, (t, v) => t.AnchoredPosition = t.AnchoredPosition with { X = v }),
        AnchoredY = Of<RectTransform>(t => t.AnchoredPosition.Y, (t, v) => t.AnchoredPosition = t.AnchoredPosition with { Y = v }),
        Tint = Of<ITinted>(t => t.Tint, (t, v) => t.Tint = v),
        Alpha = Of<ITinted>(t => t.Tint.A, (t, v) => t.Tint = t.Tint with { A = v });

    /// <summary>These two have nothing between one value and the next.</summary>
    internal static readonly Channel
        Active = new(typeof(Transform), t => new(((Transform)t).Host.ActiveSelf ? 1 : 0), (t, v) => ((Transform)t).Host.SetActive(v.X > 0.5f)) { Switches = true },
        Picture = new(typeof(IPictured), null, null) { Switches = true };

    internal readonly Type Kind;
    /// <summary>
    /// Null for Picture, as is Write; Animator goes through IPictured there instead.
    /// </summary>
    internal readonly Func<object, Vector4> Read;
    internal readonly Action<object, Vector4> Write;

    internal bool Switches { get; private init; }

    Channel(Type kind, Func<object, Vector4> read, Action<object, Vector4> write) => (Kind, Read, Write) = (kind, read, write);

    /// <summary>
    /// A single number travels in X: an alpha of 0.5 is read as (0.5, 0, 0, 0). Each call makes a
    /// new channel, and Animator tells channels apart by reference, so each gets its own slot.
    /// </summary>
    public static Channel Of<T>(Func<T, float> read, Action<T, float> write) where T : class =>
        new(typeof(T), o => new(read((T)o), 0, 0, 0), (o, v) => write((T)o, v.X));

    public static Channel Of<T>(Func<T, Vector2> read, Action<T, Vector2> write) where T : class =>
        new(typeof(T), o => new(read((T)o), 0, 0), (o, v) => write((T)o, new(v.X, v.Y)));

    public static Channel Of<T>(Func<T, Color> read, Action<T, Color> write) where T : class =>
        new(typeof(T), o => Pack(read((T)o)), (o, v) => write((T)o, new(v.X, v.Y, v.Z, v.W)));

    /// <summary>
    /// Clip.Tint packs its keys with this too, so the order must match the one in which the colour
    /// writer unpacks them.
    /// </summary>
    internal static Vector4 Pack(Color c) => new(c.R, c.G, c.B, c.A);
}
