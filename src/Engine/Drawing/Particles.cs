using System.Numerics;

namespace Torvane.Engine;

/// <summary>Some particles at once, so many seconds after the start.</summary>
public readonly record struct Burst(float At, int Least, int Most)
{
    public Burst(int count) : this(0, count, count) { }

    public Burst(float at, int count) : this(at, count, count) { }
}

/// <summary>
/// Many small pictures with a short life: sparks, smoke, flames, showers of coins. All figures are local units, so an effect
/// on a canvas counts in the canvas's units. What it shows is drawn by lot and never touches the battle; its clock tells
/// <see cref="IsPlaying"/> the same with and without a window.
/// <code>new Particles("engine/spark") { Rate = 30, Lifetime = (0.3f, 0.6f), Speed = (1, 3), Colors = new(Color.White, Color.Clear) }</code>
/// </summary>
public sealed class Particles : Drawable
{
    const float LongestStep = 1 / 20f;

    public Picture Picture = Picture.White;
    public Look Look;

    /// <summary>Seconds of one round. A looping effect begins again, with its bursts.</summary>
    public float Duration = 1;
    public bool Loop = true;
    public float Delay;
    public bool PlayOnEnable = true;

    /// <summary>A looping effect starts as if it had played a round already.</summary>
    public bool Prewarm;
    public bool Unscaled;

    /// <summary>Particles each second, and for each unit that the object moves.</summary>
    public float Rate, RateOverDistance;
    public Burst[] Bursts = [];
    public int Most = 500;

    public Emitter From = Emitter.Cone();
    public Between Lifetime = 1, Speed = 1, Size = 0.2f;

    /// <summary>Degrees at the start, and degrees a second.</summary>
    public Between Angle = 0, Spin = 0;
    public Color StartColor = Color.White;

    /// <summary>The other end of a choice of start colours.</summary>
    public Color? OrColor;

    /// <summary>Pulls all particles, units a second each second.</summary>
    public Vector2 Gravity;

    /// <summary>The share of its speed that a particle loses in a second, roughly.</summary>
    public float Drag;

    /// <summary>Over a particle's life, 0 to 1.</summary>
    public Gradient Colors;
    public Curve Sizes, Speeds;

    /// <summary>Particles stay where they are in the world when the object moves on.</summary>
    public bool InWorld = true;

    /// <summary>Stretches them along their way, by this share of the way of one second.</summary>
    public float Stretch;

    /// <summary>Turns them with their way.</summary>
    public bool FaceWay;

    /// <summary>The share of its size round its middle with which a particle touches.</summary>
    const float Heart = 0.25f;

    struct Particle
    {
        public Vector2 At, Way;
        public float Age, Life, Size, Angle, Spin;
        public Color Color;
        public bool IsInside;
    }

    Particle[] alive = [];
    int count;
    double startedAt = double.NegativeInfinity, stoppedAt = double.NegativeInfinity, drawnAt, begunRound;
    bool emitting, cold;
    float owed;
    int nextBurst;
    Vector2 last;

    public Particles() { }

    public Particles(string picture, string palette = null) => Picture = Atlas.Load(picture, palette);

    /// <summary>True until its last particle may have gone.</summary>
    public bool IsPlaying => IsEmitting || Now < EndOfEmission + Lifetime.Max;

    public bool IsEmitting => emitting && (Loop || Now < startedAt + Delay + Duration);

    double Now => Unscaled ? Time.Real : Time.Now;

    double EndOfEmission => emitting ? Loop ? double.PositiveInfinity : startedAt + Delay + Duration : stoppedAt;

    /// <summary>Starts it, and the effects below it. One that is playing goes on, one that is hidden stays still.</summary>
    public void Play(bool children = true)
    {
        if (!IsEmitting && Host.Active)
        {
            emitting = true;
            startedAt = drawnAt = Now;
            BeginRound(startedAt + Delay);
            last = Transform.Position;
            cold = Prewarm && Loop;
        }
        if (children)
            ForChildren(static p => p.Play(false));
    }

    /// <summary>Lets nothing new out; what is there lives on.</summary>
    public void Stop(bool children = true)
    {
        if (emitting)
            stoppedAt = Math.Min(Now, EndOfEmission);
        emitting = false;
        if (children)
            ForChildren(static p => p.Stop(false));
    }

    /// <summary>Takes away what is there.</summary>
    public void Clear(bool children = true)
    {
        count = 0;
        if (!emitting)
            stoppedAt = double.NegativeInfinity;
        if (children)
            ForChildren(static p => p.Clear(false));
    }

    /// <summary>Lets some out now, whether it plays or not.</summary>
    public void Emit(int number)
    {
        if (!emitting)
            stoppedAt = Now;
        for (var i = 0; i < number; i++)
            Add(Transform.World, Transform.Position, 0);
    }

    /// <summary>How many have come into an area since it was asked last. They are asked where they are by now, seen or not.</summary>
    public int CountEntering(Collider area)
    {
        Advance();
        var entered = 0;
        for (var i = 0; i < count; i++)
        {
            ref var p = ref alive[i];
            var wasInside = p.IsInside;
            p.IsInside = area.On && area.Contains(InWorld ? p.At : Vector2.Transform(p.At, Transform.World), p.Size * Heart);
            if (p.IsInside && !wasInside)
                entered++;
        }
        return entered;
    }

    protected internal override void OnEnabled()
    {
        if (PlayOnEnable)
            Play(false);
    }

    /// <summary>Not when it is shown: what is shown with it may have started it by then.</summary>
    protected internal override void OnDisabled()
    {
        emitting = false;
        Clear(false);
    }

    protected internal override void Draw(Batch batch)
    {
        Advance();
        if (count == 0)
            return;
        var world = InWorld ? Matrix3x2.Identity : Transform.World;
        // A quad's local corners are one unit wide; the matrix gives them size, angle and place.
        var shape = Picture.Size / MathF.Max(Picture.Size.X, Picture.Size.Y);
        Vector2 min = -shape * Picture.Pivot, max = min + shape;
        for (var i = 0; i < count; i++)
        {
            ref var p = ref alive[i];
            var t = p.Age / p.Life;
            var size = p.Size * (Sizes?.At(t) ?? 1);
            var color = Colors is null ? p.Color : p.Color * Colors.At(t);
            if (size <= 0 || color.A <= 0)
                continue;
            float sin, cos, tall = size;
            if (FaceWay || Stretch > 0)
            {
                var speed = p.Way.Length();
                (cos, sin) = speed > 0 ? (p.Way.Y / speed, -p.Way.X / speed) : (1, 0);
                tall += speed * Stretch;
            }
            else
                (sin, cos) = MathF.SinCos(p.Angle * (MathF.PI / 180));
            var place = new Matrix3x2(cos * size, sin * size, -sin * tall, cos * tall, p.At.X, p.At.Y);
            batch.Quad(Picture, InWorld ? place : place * world, min, max, color, Look);
        }
    }

    /// <summary>The length of a local unit where the particles live.</summary>
    float Unit => InWorld ? MathF.Max(1e-6f, new Vector2(Transform.World.M11, Transform.World.M12).Length()) : 1;

    void ForChildren(Action<Particles> action)
    {
        foreach (var child in Transform)
            ForAll(child, action);
    }

    static void ForAll(Transform at, Action<Particles> action)
    {
        foreach (var component in at.Host.components)
            if (component is Particles particles)
                action(particles);
        foreach (var child in at)
            ForAll(child, action);
    }

    /// <summary>Brings the particles up to now, in steps that are short enough for their paths.</summary>
    void Advance()
    {
        if (cold)
        {
            drawnAt -= Duration;
            begunRound = drawnAt;
            cold = false;
        }
        var due = Math.Min(Now - drawnAt, Math.Max(1, Duration));
        if (due <= 0)
            return;
        var steps = (int)Math.Ceiling(due / LongestStep);
        var step = (float)(due / steps);
        var from = last;
        var to = Transform.World.Translation;
        for (var i = 1; i <= steps; i++)
        {
            var at = Now - due + step * i;
            Age(step);
            last = Vector2.Lerp(from, to, (i - 1) / (float)steps);
            if (emitting)
                Release(at, step, Vector2.Lerp(from, to, i / (float)steps));
        }
        last = to;
        drawnAt = Now;
    }

    void Age(float step)
    {
        var kept = 0;
        var slow = Drag > 0 ? MathF.Exp(-Drag * step) : 1;
        var gravity = Gravity * (step * Unit);
        for (var i = 0; i < count; i++)
        {
            ref var p = ref alive[i];
            p.Age += step;
            if (p.Age >= p.Life)
                continue;
            p.Way = (p.Way + gravity) * slow;
            p.At += p.Way * (step * (Speeds?.At(p.Age / p.Life) ?? 1));
            p.Angle += p.Spin * step;
            if (kept != i)
                alive[kept] = p;
            kept++;
        }
        count = kept;
    }

    void Release(double at, float step, Vector2 place)
    {
        var into = at - begunRound;
        if (into < 0)
            return;
        if (into >= Duration && Loop)
        {
            BeginRound(begunRound + Duration);
            into = at - begunRound;
        }
        var world = Transform.World;
        while (nextBurst < Bursts.Length && Bursts[nextBurst].At <= into)
        {
            var burst = Bursts[nextBurst++];
            for (var left = Rand.Looks.Range(burst.Least, burst.Most + 1); left > 0; left--)
                Add(world, place, 0);
        }
        if (into > Duration)
            return;
        owed += Rate * step + RateOverDistance * Vector2.Distance(last, place) / Unit;
        for (; owed >= 1; owed--)
        {
            var back = Rand.Looks.Value;
            Add(world, Vector2.Lerp(place, last, back), back * step);
        }
    }

    void BeginRound(double at)
    {
        begunRound = at;
        nextBurst = 0;
        owed = 0;
    }

    void Add(Matrix3x2 world, Vector2 place, float age)
    {
        if (count >= Most)
            return;
        if (count == alive.Length)
            Array.Resize(ref alive, Math.Clamp(count * 2, 16, Math.Max(16, Most)));
        From.Draw(out var at, out var way);
        var speed = way * Speed.Draw();
        var size = Size.Draw();
        var angle = Angle.Draw();
        if (InWorld)
        {
            world.Translation = place;
            at = Vector2.Transform(at, world);
            speed = Vector2.TransformNormal(speed, world);
            var right = new Vector2(world.M11, world.M12);
            size *= right.Length();
            angle += MathF.Atan2(right.Y, right.X) * (180 / MathF.PI);
        }
        alive[count++] = new()
        {
            At = at + speed * age, Way = speed, Age = age, Life = MathF.Max(0.001f, Lifetime.Draw()), Size = size, Angle = angle, Spin = Spin.Draw(),
            Color = OrColor is { } other ? Color.Lerp(StartColor, other, Rand.Looks.Value) : StartColor,
        };
    }
}
