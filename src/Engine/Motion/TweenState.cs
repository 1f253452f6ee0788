using System.Numerics;

namespace Torvane.Engine;

/// <summary>What a tween knows while it runs. It is used again after its end; <see cref="Life"/> then tells old handles apart.</summary>
sealed class TweenState
{
    internal enum Form : byte { Straight, ShortTurn, Jump, Punch, Shake, Route, Wait, Sequence }

    const double Rounding = 1e-5;

    public int Life;
    public bool Ended;

    public Form Kind;
    /// <summary>Whom it belongs to: it ends with it, and is found by it.</summary>
    public object Owner;
    public Channel Channel;
    /// <summary>What the channel reads and writes: the owner, or a method.</summary>
    public object Subject;
    public Func<float> Getter;
    public Vector4 End;
    public float Duration, Delay, Rate;
    public Ease Ease;
    public int Legs;
    public bool BackAndForth, BySpeed, Relative, Snap, Unscaled;
    public Action OnEnd, OnLoop;

    /// <summary>How high it jumps; how elastic a punch is; by how many degrees a shake changes its direction.</summary>
    public float Measure;
    /// <summary>Jumps in all, or vibrations a second.</summary>
    public int Count;
    public bool Fades, FaceAhead;
    public Route Route;

    Vector4 start;
    bool begun, hasStart, paused;
    double time;
    int legsDone;
    uint seed;

    List<(TweenState Tween, float At)> parts;
    float lastPut, reached;
    bool played;

    public float LastPut => lastPut;

    public bool Swings => begun && !Ended && Kind is Form.Punch or Form.Shake;

    /// <summary>Its length with all legs and the delay; an endless one counts once.</summary>
    float Total => (Delay + Duration * Math.Max(1, Legs)) / Math.Max(Rate, 1e-3f);

    public void Renew(Form kind, object owner, float duration)
    {
        (Kind, Owner, Subject, Duration) = (kind, owner, owner, duration);
        (Delay, Rate, Legs, Ease) = (0, 1, 1, default);
        BackAndForth = BySpeed = Relative = Snap = Unscaled = Fades = FaceAhead = false;
        Ended = begun = hasStart = paused = played = false;
        (time, legsDone, lastPut, reached) = (0, 0, 0, 0);
    }

    /// <summary>Lets go of everything it held, for its next use.</summary>
    public void Forget()
    {
        Owner = Subject = Channel = null;
        Getter = null;
        OnEnd = OnLoop = null;
        parts?.Clear();
    }

    public List<(TweenState Tween, float At)> Parts => parts;

    public void Stop()
    {
        Ended = true;
        Life++;
    }

    public void Hold(bool hold) => paused = hold;

    public void StartFrom(Vector4 value)
    {
        start = value;
        hasStart = true;
        if (Kind is Form.Straight or Form.ShortTurn)
            Write(value);
    }

    /// <summary>The same without touching the value yet.</summary>
    public void Expect(float from) => (start, hasStart) = (new(from, 0, 0, 0), true);

    public void Take(TweenState tween, float at)
    {
        if (Kind != Form.Sequence)
            throw new InvalidOperationException("Only a tween made by Tweens.Sequence holds others.");
        if (tween.BySpeed)
            tween.Settle(tween.Read());
        tween.Legs = Math.Max(1, tween.Legs);
        parts ??= [];
        var place = parts.Count;
        while (place > 0 && parts[place - 1].At > at)
            place--;
        parts.Insert(place, (tween, at));
        lastPut = at;
        Duration = Math.Max(Duration, at + tween.Total);
    }

    public void Step()
    {
        if (!Lives || paused)
            return;
        time += (Unscaled ? Time.UnscaledDelta : Time.Delta) * (double)Rate;
        if (!PlayTo(time))
            return;
        var call = OnEnd;
        Stop();
        Call(call);
    }

    /// <summary>Goes forward to a time since its making, with all calls on the way. True at the end.</summary>
    bool PlayTo(double until)
    {
        var run = until - Delay;
        if (run < -Rounding)
            return false;
        if (!begun)
            Begin();
        while (legsDone != Legs && (legsDone + 1d) * Duration <= run + Rounding)
        {
            Show(legsDone, 1);
            legsDone++;
            if (parts != null && !BackAndForth && legsDone != Legs)
                Show(legsDone, 0);
            Call(OnLoop);
            if (Ended)
                return false;
            // A loop without length turns once a frame.
            if (Duration == 0)
                return legsDone == Legs;
        }
        if (legsDone == Legs)
            return true;
        Show(legsDone, (float)(run / Duration - legsDone));
        return false;
    }

    void Begin()
    {
        // A punch into a thing that still swings ends where that one began.
        if (!hasStart)
            start = Kind is Form.Punch or Form.Shake && Tweens.Swinging(Subject, Channel) is { } other ? other.start : Read();
        begun = true;
        if (Kind == Form.Route)
            Route.StartAt(new(start.X, start.Y));
        if (Kind == Form.Shake)
            seed = (uint)Rand.Looks.Range(0, int.MaxValue);
        Settle(start);
        if (Relative)
            End += start;
    }

    /// <summary>Turns a speed into a duration.</summary>
    void Settle(Vector4 from)
    {
        if (BySpeed)
        {
            BySpeed = false;
            var way = Kind == Form.Route ? Route.Length : Kind == Form.ShortTurn ? Math.Abs(ShortWay(End.X - from.X))
                : Relative ? End.Length() : Vector4.Distance(End, from);
            Duration = Duration > 0 ? way / Duration : 0;
        }
        if (Duration < 1e-4f)
            Duration = 0;
    }

    Vector4 Read() => Getter != null ? new(Getter(), 0, 0, 0) : Channel == null ? default : Channel.Read(Subject);

    void Write(Vector4 value)
    {
        if (Snap)
            value = new(MathF.Round(value.X), MathF.Round(value.Y), MathF.Round(value.Z), MathF.Round(value.W));
        Channel.Write(Subject, value);
    }

    void Show(int leg, float t)
    {
        if (BackAndForth && (leg & 1) == 1)
            t = 1 - t;
        switch (Kind)
        {
            case Form.Wait:
                return;
            case Form.Sequence:
                ShowParts(t * Duration);
                return;
            case Form.Punch:
            case Form.Shake:
                Write(start + Vibration(t));
                return;
        }
        var share = Ease.At(t);
        if (Kind == Form.Route)
        {
            var place = Route.At(share);
            Write(new(place, 0, 0));
            if (FaceAhead)
                Face(Route.Heading(share));
            return;
        }
        if (share == 1)
        {
            Write(End);
            return;
        }
        var way = Kind == Form.ShortTurn ? new(ShortWay(End.X - start.X), 0, 0, 0) : End - start;
        var value = start + way * share;
        if (Kind == Form.Jump)
        {
            var hop = share * Count % 1;
            value.Y += Measure * 4 * hop * (1 - hop);
        }
        Write(value);
    }

    void Face(Vector2 ahead)
    {
        var degrees = MathF.Atan2(ahead.Y, ahead.X) * (180 / MathF.PI) - 90;
        var transform = (Transform)Subject;
        if (Channel == Channel.LocalPosition)
            transform.LocalRotation = degrees;
        else
            transform.Rotation = degrees;
    }

    static float ShortWay(float degrees) => degrees - 360 * MathF.Round(degrees / 360);

    /// <summary>Swings from one turning point to the next: the first leads the way, the last is the rest.</summary>
    Vector4 Vibration(float t)
    {
        var swings = Math.Max(2, (int)(Count * Duration));
        var swing = 0;
        while (swing < swings - 1 && Reached(swing + 1, swings) <= t)
            swing++;
        float from = Reached(swing, swings), to = Reached(swing + 1, swings);
        return Vector4.Lerp(Turn(swing, swings), Turn(swing + 1, swings), Ease.At((t - from) / (to - from)));
    }

    /// <summary>The share of the time at which a swing begins. Swings that fade grow longer.</summary>
    float Reached(int swing, int swings) => Fades ? swing * (swing + 1f) / (swings * (swings + 1f)) : swing / (float)swings;

    Vector4 Turn(int swing, int swings)
    {
        if (swing == 0 || swing == swings)
            return default;
        var force = Fades ? 1 - (swing - 1f) / swings : 1;
        if (Kind == Form.Punch)
            return End * (swing % 2 == 1 ? force : -force * Measure);
        // Each time about the opposite way, more or less.
        var angle = Chance(0) * 360;
        for (var i = 1; i < swing; i++)
            angle += 180 + (Chance(i) * 2 - 1) * Measure;
        var (sin, cos) = MathF.SinCos(angle * (MathF.PI / 180));
        return End * force * new Vector4(cos, sin, 0, 0);
    }

    float Chance(int i)
    {
        var x = seed + (uint)i * 0x9E3779B9;
        x = (x ^ (x >> 16)) * 0x85EBCA6B;
        x = (x ^ (x >> 13)) * 0xC2B2AE35;
        return (x >> 8) / (float)0xFFFFFF;
    }

    void ShowParts(float at)
    {
        if (parts == null)
            return;
        if (at >= reached)
        {
            for (var i = 0; i < parts.Count && !Ended; i++)
            {
                var (part, from) = parts[i];
                if (at + Rounding >= from && !part.played && part.Lives && part.PlayTo((at - from) * (double)part.Rate))
                {
                    part.played = true;
                    Call(part.OnEnd);
                }
            }
        }
        else
        {
            for (var i = parts.Count - 1; i >= 0; i--)
                if (parts[i].Tween is { begun: true, Lives: true } part)
                    part.ReturnTo((at - parts[i].At) * part.Rate - part.Delay);
        }
        reached = at;
    }

    bool Lives
    {
        get
        {
            if (!Ended && Owner != null && !Owner.Alive())
                Stop();
            return !Ended;
        }
    }

    /// <summary>Goes back without calling anybody.</summary>
    void ReturnTo(float run)
    {
        if (run >= Duration * Legs && run > 0)
            return;
        played = false;
        legsDone = Duration > 0 && run > 0 ? (int)(run / Duration) : 0;
        Show(legsDone, Duration > 0 ? Math.Max(0, run / Duration - legsDone) : 0);
    }

    public override string ToString() => (Owner is Transform transform ? transform.Host : Owner)?.ToString() ?? "nobody";

    void Call(Action call)
    {
        if (call == null)
            return;
        try
        {
            call();
        }
        catch (Exception exception)
        {
            Log.Error(exception, $"A tween's call on {this}");
        }
    }
}
