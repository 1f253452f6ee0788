using System.Numerics;

namespace Torvane.Engine;

/// <summary>The tweens that places, sizes and colours know. Seconds become a speed with <see cref="Tween.BySpeed"/>.</summary>
public static class Tweening
{
    public static Tween MoveTo(this Transform t, Vector2 place, float seconds) => Tweens.To(t, Channel.Position, place, seconds);
    public static Tween MoveXTo(this Transform t, float x, float seconds) => Tweens.To(t, Channel.X, x, seconds);
    public static Tween MoveYTo(this Transform t, float y, float seconds) => Tweens.To(t, Channel.Y, y, seconds);

    public static Tween LocalMoveTo(this Transform t, Vector2 place, float seconds) => Tweens.To(t, Channel.LocalPosition, place, seconds);
    public static Tween LocalMoveXTo(this Transform t, float x, float seconds) => Tweens.To(t, Channel.LocalX, x, seconds);
    public static Tween LocalMoveYTo(this Transform t, float y, float seconds) => Tweens.To(t, Channel.LocalY, y, seconds);

    /// <summary>Moves an interface element, seen from its anchors.</summary>
    public static Tween AnchoredMoveTo(this RectTransform t, Vector2 place, float seconds) => Tweens.To(t, Channel.Anchored, place, seconds);
    public static Tween AnchoredMoveXTo(this RectTransform t, float x, float seconds) => Tweens.To(t, Channel.AnchoredX, x, seconds);
    public static Tween AnchoredMoveYTo(this RectTransform t, float y, float seconds) => Tweens.To(t, Channel.AnchoredY, y, seconds);

    /// <summary>Turns to an angle in the world, the short way round.</summary>
    public static Tween TurnTo(this Transform t, float degrees, float seconds) => Turn(t, Channel.Rotation, degrees, seconds);
    public static Tween LocalTurnTo(this Transform t, float degrees, float seconds) => Turn(t, Channel.LocalRotation, degrees, seconds);

    /// <summary>Turns the local angle through every degree up to the one given: 720 from 0 is twice round.</summary>
    public static Tween SpinTo(this Transform t, float degrees, float seconds) => Tweens.To(t, Channel.LocalRotation, degrees, seconds);

    public static Tween ScaleTo(this Transform t, float scale, float seconds) => ScaleTo(t, new Vector2(scale), seconds);
    public static Tween ScaleTo(this Transform t, Vector2 scale, float seconds) => Tweens.To(t, Channel.Scale, scale, seconds);

    /// <summary>Goes to a place in one or more hops, each so high.</summary>
    public static Tween JumpTo(this Transform t, Vector2 place, float height, int jumps, float seconds) =>
        Jump(t, Channel.Position, place, height, jumps, seconds);
    public static Tween LocalJumpTo(this Transform t, Vector2 place, float height, int jumps, float seconds) =>
        Jump(t, Channel.LocalPosition, place, height, jumps, seconds);

    /// <summary>
    /// Goes from where it stands through all points, rounded or straight, and back to its start if closed. <paramref name="face"/> turns its up ahead.
    /// </summary>
    public static Tween MoveAlong(this Transform t, ReadOnlySpan<Vector2> points, float seconds, bool smooth = true, bool closed = false, bool face = false) =>
        Follow(t, Channel.Position, points, seconds, smooth, closed, face);
    public static Tween LocalMoveAlong(this Transform t, ReadOnlySpan<Vector2> points, float seconds, bool smooth = true, bool closed = false, bool face = false) =>
        Follow(t, Channel.LocalPosition, points, seconds, smooth, closed, face);

    /// <summary>
    /// Knocks it out of its place; it swings back <paramref name="vibrato"/> times a second, beyond its place as far as it is elastic (0 to 1).
    /// </summary>
    public static Tween PunchPlace(this Transform t, Vector2 by, float seconds, int vibrato = 10, float elasticity = 1) =>
        Punch(t, Channel.LocalPosition, new(by, 0, 0), seconds, vibrato, elasticity);
    public static Tween PunchScale(this Transform t, float by, float seconds, int vibrato = 10, float elasticity = 1) =>
        Punch(t, Channel.Scale, new(by, by, 0, 0), seconds, vibrato, elasticity);
    public static Tween PunchTurn(this Transform t, float degrees, float seconds, int vibrato = 10, float elasticity = 1) =>
        Punch(t, Channel.LocalRotation, new(degrees, 0, 0, 0), seconds, vibrato, elasticity);

    /// <summary>Shakes it about its place. Randomness is by how many degrees (0 to 180) each swing may leave the line of the last.</summary>
    public static Tween ShakePlace(this Transform t, float seconds, float strength = 1, int vibrato = 10, float randomness = 90, bool fade = true) =>
        Shake(t, Channel.LocalPosition, strength, seconds, vibrato, randomness, fade);
    public static Tween ShakeScale(this Transform t, float seconds, float strength = 1, int vibrato = 10, float randomness = 90, bool fade = true) =>
        Shake(t, Channel.Scale, strength, seconds, vibrato, randomness, fade);
    public static Tween ShakeTurn(this Transform t, float seconds, float degrees = 90, int vibrato = 10, float randomness = 90, bool fade = true) =>
        Shake(t, Channel.LocalRotation, degrees, seconds, vibrato, randomness, fade);

    /// <summary>Changes only how far it can be seen.</summary>
    public static Tween FadeTo(this ITinted t, float alpha, float seconds) => Tweens.To(t, Channel.Alpha, alpha, seconds);
    public static Tween ColorTo(this ITinted t, Color color, float seconds) => Tweens.To(t, Channel.Tint, color, seconds);

    static Tween Turn(Transform t, Channel channel, float degrees, float seconds) =>
        new(Tweens.Start(TweenState.Form.ShortTurn, t, seconds, channel, new(degrees, 0, 0, 0)));

    static Tween Jump(Transform t, Channel channel, Vector2 place, float height, int jumps, float seconds)
    {
        var state = Tweens.Start(TweenState.Form.Jump, t, seconds, channel, new(place, 0, 0));
        (state.Measure, state.Count) = (height, Math.Max(1, jumps));
        return new(state);
    }

    static Tween Follow(Transform t, Channel channel, ReadOnlySpan<Vector2> points, float seconds, bool smooth, bool closed, bool face)
    {
        var state = Tweens.Start(TweenState.Form.Route, t, seconds, channel);
        (state.Route ??= new()).Set(points, smooth, closed);
        state.FaceAhead = face;
        return new(state);
    }

    static Tween Punch(Transform t, Channel channel, Vector4 by, float seconds, int vibrato, float elasticity)
    {
        var state = Tweens.Start(TweenState.Form.Punch, t, seconds, channel, by);
        (state.Count, state.Measure, state.Fades) = (vibrato, elasticity, true);
        return new(state);
    }

    static Tween Shake(Transform t, Channel channel, float strength, float seconds, int vibrato, float randomness, bool fade)
    {
        var state = Tweens.Start(TweenState.Form.Shake, t, seconds, channel, new(strength));
        (state.Count, state.Measure, state.Fades) = (vibrato, randomness, fade);
        return new(state);
    }
}
