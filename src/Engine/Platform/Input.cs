using System.Text;

namespace Torvane.Engine;

/// <summary>
/// The player's pointer and keys, as one frame of logic sees them. The window reports what happens; so may a test or a bot,
/// with the same calls. A press is there in one frame only, and one that was let go at once still lasts until the next.
/// </summary>
public static class Input
{
    enum Kind : byte { Move, Press, Release, Wheel, KeyDown, KeyUp, Text }

    readonly record struct Event(Kind Kind, Vector2 At = default, int Code = 0);

    const int KeyCodes = 512;
    const int FirstRepeat = 24, NextRepeat = 3; // frames a key is held
    const int MostWaiting = 12;

    static readonly Queue<Event> events = new();
    static readonly int[] heldFor = new int[KeyCodes]; // frames; 0 while up
    static readonly bool[] released = new bool[KeyCodes];
    static readonly bool[] used = new bool[KeyCodes];
    static readonly double[] restsUntil = new double[KeyCodes];
    static readonly StringBuilder text = new();
    static bool isPressLost;

    /// <summary>Where the pointer is in the view: 7.2 by 12.8 units around the centre, y up.</summary>
    public static Vector2 Pointer { get; private set; }

    /// <summary>True in the frame of the press.</summary>
    public static bool PointerDown { get; private set; }

    public static bool PointerHeld { get; private set; }

    /// <summary>True in the frame of the release.</summary>
    public static bool PointerUp { get; private set; }

    /// <summary>Notches turned in this frame, away from the player positive.</summary>
    public static float Wheel { get; private set; }

    /// <summary>Something of all this came in this frame: somebody is there.</summary>
    public static bool Any { get; private set; }

    /// <summary>What was typed in this frame.</summary>
    public static string Typed { get; private set; } = "";

    public static bool Down(Key key) => heldFor[(int)key] == 1 && !used[(int)key];

    public static bool Held(Key key) => heldFor[(int)key] > 0;

    public static bool Up(Key key) => released[(int)key];

    /// <summary>Keeps the rest of a press from everybody else: one that closes a list must not close the screen as well.</summary>
    public static void Use(Key key) => (used[(int)key], released[(int)key]) = (true, false);

    /// <summary>Keeps a quick second press from everybody, too: it is not for what comes to light after the first one.</summary>
    public static void Rest(Key key, float seconds = 0.35f)
    {
        Use(key);
        restsUntil[(int)key] = Math.Max(restsUntil[(int)key], Time.Real + seconds);
    }

    /// <summary>Down, and again and again while the key stays down.</summary>
    public static bool Repeated(Key key)
    {
        var frames = heldFor[(int)key];
        return frames == 1 || frames >= FirstRepeat && (frames - FirstRepeat) % NextRepeat == 0;
    }

    public static bool Control => Held(Key.LeftControl) || Held(Key.RightControl) || Held(Key.LeftSuper) || Held(Key.RightSuper);

    public static bool Shift => Held(Key.LeftShift) || Held(Key.RightShift);

    // What happens: seen by the game from its next frame on.

    public static void Move(Vector2 to) => events.Enqueue(new(Kind.Move, to));

    /// <summary>Presses that the game was too slow for are lost, so that it does not go on pressing by itself later.</summary>
    public static void Press(Vector2 at)
    {
        Move(at);
        isPressLost = events.Count > MostWaiting;
        if (!isPressLost)
            events.Enqueue(new(Kind.Press));
    }

    public static void Release()
    {
        if (!isPressLost)
            events.Enqueue(new(Kind.Release));
        isPressLost = false;
    }

    public static void Turn(float notches) => events.Enqueue(new(Kind.Wheel, new(0, notches)));

    public static void PressKey(Key key) => events.Enqueue(new(Kind.KeyDown, Code: (int)key));

    public static void ReleaseKey(Key key) => events.Enqueue(new(Kind.KeyUp, Code: (int)key));

    public static void Type(string typed)
    {
        foreach (var rune in typed.EnumerateRunes())
            events.Enqueue(new(Kind.Text, Code: rune.Value));
    }

    /// <summary>Once a frame of logic. What would undo or overtake something of this frame waits for the next one.</summary>
    internal static void Step()
    {
        PointerDown = PointerUp = false;
        Wheel = 0;
        Array.Clear(released);
        for (var key = 0; key < KeyCodes; key++)
            if (heldFor[key] > 0)
                heldFor[key]++;

        Any = events.Count > 0;
        while (events.TryPeek(out var next) && Take(next))
            events.Dequeue();

        Typed = text.Length == 0 ? "" : text.ToString();
        text.Clear();
    }

    internal static void Reset()
    {
        events.Clear();
        Array.Clear(heldFor);
        Array.Clear(used);
        Array.Clear(restsUntil);
        PointerHeld = isPressLost = false;
        Pointer = default;
        Step();
    }

    static bool Take(Event next)
    {
        var turned = PointerDown || PointerUp;
        switch (next.Kind)
        {
            case Kind.Move when !turned:
                Pointer = next.At;
                return true;
            case Kind.Press when !turned:
                PointerDown = !PointerHeld;
                PointerHeld = true;
                return true;
            case Kind.Release when !turned:
                PointerUp = PointerHeld;
                PointerHeld = false;
                return true;
            case Kind.Wheel:
                Wheel += next.At.Y;
                return true;
            case Kind.KeyDown when !released[next.Code]:
                if (heldFor[next.Code] == 0)
                    (heldFor[next.Code], used[next.Code]) = (1, Time.Real < restsUntil[next.Code]);
                return true;
            case Kind.KeyUp when heldFor[next.Code] != 1:
                released[next.Code] = heldFor[next.Code] > 0 && !used[next.Code];
                heldFor[next.Code] = 0;
                return true;
            case Kind.Text:
                text.Append(new Rune(next.Code).ToString());
                return true;
            default:
                return false;
        }
    }
}
