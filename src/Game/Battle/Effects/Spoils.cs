using System.Numerics;

namespace Torvane;

/// <summary>
/// The coins of a battle. They leap out of what falls and fly to the counter at the head of the screen; after a wave a trail of them comes
/// down for the ship to gather. They are for the eye and the ear: what a battle pays is settled at its end.
/// </summary>
public sealed class Spoils : Drawable
{
    const int Most = 200, TrailLength = 16;
    const float Size = 0.36f, SpinRate = 9;
    const float FlightTime = 0.48f, Drag = 5;
    const float Top = 6.9f, Bottom = -7, TrailSpeed = 5.6f, TrailStep = 0.46f, Reach = 0.95f;
    const float Row = 0.3f, Volume = 0.3f;

    /// <summary>The half tones by which coins in a row climb; the last one stays.</summary>
    static readonly int[] climb = [0, 5, 7, 12];

    static readonly Vector2 counter = new(-3.1f, 5.92f);

    /// <summary>The present battle's, where it has gold to win.</summary>
    static Spoils present;

    enum Course { Leaping, Falling, Flying }

    struct Coin
    {
        public Course Course;
        public Vector2 At, Before, From, Speed;
        public float Age, Wait;
    }

    readonly Coin[] coins = new Coin[Most];
    readonly Picture picture = Atlas.Load("pickups/coin");
    int count, landed, inRow;
    double lastLanding;
    Vector2 lastFall;

    public Spoils() => Order = 30; // below the enemies' bullets, like all that is no danger

    /// <summary>Coins that have reached the counter since the last call.</summary>
    public static int TakeLanded()
    {
        if (present == null)
            return 0;
        var coins = present.landed;
        present.landed = 0;
        return coins;
    }

    /// <summary>Some are still on their way to the counter.</summary>
    public static bool AreComing => present != null && present.HasFlying();

    /// <summary>Something has fallen.</summary>
    public static void Drop(Vector2 at, int coins = 1)
    {
        if (present == null)
            return;
        present.lastFall = at;
        Scatter(at, coins);
    }

    public static void Scatter(Vector2 at, int coins = 1)
    {
        for (var i = 0; present != null && i < coins; i++)
            present.Leap(at, 2.6f, 0.16f + i * 0.03f);
    }

    /// <summary>A battle is won: a fountain, where the last enemy fell.</summary>
    public static void Pour(int coins)
    {
        for (var i = 0; present != null && i < coins; i++)
            present.Leap(present.lastFall, 8, 0.45f + i * 0.028f);
    }

    /// <summary>A winding trail, for the time until the next wave.</summary>
    public static void Trail()
    {
        if (present == null)
            return;
        var chance = Rand.Looks;
        float middle = chance.Range(-1.2f, 1.2f), width = chance.Range(0.5f, 1.7f), turns = chance.Range(0.25f, 0.5f), start = chance.Range(0, MathF.Tau);
        for (var i = 0; i < TrailLength; i++)
            present.Add(new() { Course = Course.Falling, At = new(middle + width * MathF.Sin(start + i * turns), Top + i * TrailStep), Age = i * 0.06f });
    }

    protected override void OnWake() => present = this;

    protected override void OnFrame()
    {
        for (var i = count - 1; i >= 0; i--)
        {
            coins[i].Before = coins[i].At;
            if (!Move(ref coins[i], Time.Delta))
                coins[i] = coins[--count];
        }
    }

    protected override void Draw(Batch batch)
    {
        for (var i = 0; i < count; i++)
        {
            ref var coin = ref coins[i];
            var half = new Vector2(MathF.Max(0.12f, MathF.Abs(MathF.Cos(coin.Age * SpinRate))), 1) * (Size / 2);
            var at = Glide.Between(coin.Before, coin.At);
            batch.Quad(picture, Matrix3x2.Identity, at - half, at + half, Color.White);
        }
    }

    void Leap(Vector2 at, float speed, float wait)
    {
        var way = Rand.Looks.InDisc() + new Vector2(0, 0.35f);
        Add(new() { Course = Course.Leaping, At = at, Speed = way * speed, Wait = wait + Rand.Looks.Range(0, 0.12f) });
    }

    void Add(in Coin coin)
    {
        if (count < Most)
            coins[count++] = coin with { Before = coin.At };
    }

    /// <summary>False when its way is over.</summary>
    bool Move(ref Coin coin, float seconds)
    {
        coin.Age += seconds;
        switch (coin.Course)
        {
            case Course.Leaping:
                coin.At += coin.Speed * seconds;
                coin.Speed *= MathF.Exp(-Drag * seconds);
                if (coin.Age >= coin.Wait)
                    Collect(ref coin);
                return true;
            case Course.Falling:
                coin.At.Y -= TrailSpeed * seconds;
                if (Player.Instance is { IsDeath: false } ship && Vector2.DistanceSquared(ship.Transform.Position, coin.At) < Reach * Reach)
                    Collect(ref coin);
                return coin.At.Y > Bottom;
            default:
                // Sideways first, then up: so a stream of them bends.
                var share = MathF.Min(1, coin.Age / FlightTime);
                var eased = share * share;
                var bend = new Vector2(counter.X, coin.From.Y);
                coin.At = Vector2.Lerp(Vector2.Lerp(coin.From, bend, eased), Vector2.Lerp(bend, counter, eased), eased);
                if (share < 1)
                    return true;
                Land();
                return false;
        }
    }

    static void Collect(ref Coin coin) => (coin.Course, coin.From, coin.Age) = (Course.Flying, coin.At, 0);

    /// <summary>Coins that come in a row ring higher and higher.</summary>
    void Land()
    {
        landed++;
        inRow = Time.Now - lastLanding < Row ? Math.Min(inRow + 1, climb.Length - 1) : 0;
        lastLanding = Time.Now;
        SoundManager.instance.PlaySoundFx("smb_coin", Volume, 0.05f, MathF.Pow(2, climb[inRow] / 12f));
    }

    bool HasFlying()
    {
        for (var i = 0; i < count; i++)
            if (coins[i].Course != Course.Falling)
                return true;
        return false;
    }
}
