using System.Numerics;
using System.Runtime.InteropServices;

namespace Torvane.Engine;

/// <summary>
/// For screens that show 75 or 144 pictures a second: the game's 60 steps do not fit them, some would be seen longer than others, and all that moves would
/// jerk. So each picture shows what was one step before it: everything on its way between its last two places.
/// </summary>
public static class Glide
{
    /// <summary>What goes further in one step has leapt.</summary>
    const float Leap = 0.5f;

    /// <summary>The moment that is drawn: 0 is the last step but one, 1 the last.</summary>
    internal static float At = 1;

    struct Thing
    {
        public Drawable Drawable;
        public long Serial; // another one each time that it is shown
        public Matrix3x2 Before, Drawn;
    }

    static readonly List<Thing> things = [];
    static Vector2 eye;

    /// <summary>Where something is drawn that was in one place before the last step and is in another now.</summary>
    public static Vector2 Between(Vector2 before, Vector2 now) => Vector2.DistanceSquared(before, now) < Leap * Leap ? Vector2.Lerp(before, now, At) : now;

    /// <summary>Where the camera looks from.</summary>
    internal static Vector2 Eye(Camera camera) => Between(eye, camera.Eye);

    /// <summary>Before a step: remembers where everything is.</summary>
    internal static void Note()
    {
        things.Clear();
        foreach (var type in Renderer.types)
            for (var i = 0; i < type.Live.End; i++)
                if (type.Live[i] is Drawable { running: true } drawable)
                    things.Add(new() { Drawable = drawable, Serial = drawable.serial, Before = drawable.Transform.World });
        eye = Camera.Main?.Eye ?? default;
    }

    /// <summary>Until <see cref="End"/> the clocks and all places are those of that moment.</summary>
    internal static void Begin()
    {
        if (At == 1)
            things.Clear();
        things.RemoveAll(static thing => !IsOnWay(thing));
        // All are looked at before the first is moved: what hangs below it would come along.
        foreach (ref var thing in CollectionsMarshal.AsSpan(things))
        {
            ref readonly var place = ref thing.Drawable.Transform.World;
            thing.Drawn = Matrix3x2.Lerp(thing.Before, place, At);
            thing.Drawable.shift = thing.Drawn.Translation - place.Translation;
        }
        foreach (ref var thing in CollectionsMarshal.AsSpan(things))
            thing.Drawable.Transform.Show(thing.Drawn);
        Time.Behind = 1 - At;
    }

    internal static void End()
    {
        Time.Behind = 0;
        foreach (ref var thing in CollectionsMarshal.AsSpan(things))
        {
            thing.Drawable.shift = default;
            thing.Drawable.Transform.Moved();
        }
    }

    /// <summary>It has moved or turned a little. What is new, leaps, is turned over or shrinks to nothing is drawn where and as it is.</summary>
    static bool IsOnWay(in Thing thing)
    {
        ref readonly var place = ref thing.Drawable.Transform.World;
        var change = place - thing.Before;
        return change != default && thing.Serial == thing.Drawable.serial && change.Translation.LengthSquared() < Leap * Leap && 4 * Area(change) < Area(place);
    }

    static float Area(in Matrix3x2 at) => at.M11 * at.M11 + at.M12 * at.M12 + at.M21 * at.M21 + at.M22 * at.M22;
}
