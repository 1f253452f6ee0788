namespace Torvane;

/// <summary>All things of one kind that a boss brings into the field with one attack, or that are left there from the last one.</summary>
sealed class Brought
{
    /// <summary>So many of its signs told of something that did not come.</summary>
    public const string Misleads = "misleads";

    Vector2 least = new(float.MaxValue), most = new(float.MinValue), leastOnField = new(float.MaxValue), mostOnField = new(float.MinValue);
    float seconds, moved, turned, length, width, life, leftmost = float.MaxValue, rightmost = float.MinValue;
    double first = double.NaN, last;

    public int Count { get; private set; }

    public int Misled { get; set; }

    /// <param name="when">Seconds since the attack began.</param>
    /// <param name="life">Percent of the boss's, where it is alive.</param>
    public void Come(Vector2 at, Vector2 boss, double when, Vector2 size, float life)
    {
        Count++;
        if (double.IsNaN(first))
            first = when;
        last = when;
        length += Math.Max(size.X, size.Y);
        width += Math.Min(size.X, size.Y);
        this.life += life;
        (least, most) = (Vector2.Min(least, at - boss), Vector2.Max(most, at - boss));
        (leastOnField, mostOnField) = (Vector2.Min(leastOnField, at), Vector2.Max(mostOnField, at));
    }

    /// <param name="before">Its way until the last look, and since.</param>
    public void Stay(float seconds, Vector2 before, Vector2 way)
    {
        const float Least = 0.02f;
        this.seconds += seconds;
        moved += way.Length();
        if (before.Length() > Least && way.Length() > Least)
            turned += Math.Abs(float.RadiansToDegrees(MathF.Atan2(before.X * way.Y - before.Y * way.X, Vector2.Dot(before, way))));
    }

    /// <summary>On its first way.</summary>
    public void Fly(Vector2 way)
    {
        var degrees = float.RadiansToDegrees(MathF.Atan2(way.X, -way.Y));
        (leftmost, rightmost) = (Math.Min(leftmost, degrees), Math.Max(rightmost, degrees));
    }

    public void Tell(IDictionary<string, float> figures)
    {
        if (Count == 0)
        {
            figures["left over"] = seconds;
            return;
        }
        figures["count"] = Count;
        figures[Misleads] = Misled;
        figures["seconds"] = seconds;
        (figures["first"], figures["last"]) = ((float)first, (float)last);
        (figures["left"], figures["low"], figures["right"], figures["high"]) = (least.X, least.Y, most.X, most.Y);
        (figures["west"], figures["south"], figures["east"], figures["north"]) = (leastOnField.X, leastOnField.Y, mostOnField.X, mostOnField.Y);
        (figures["long"], figures["wide"]) = (length / Count, width / Count);
        figures["speed"] = moved / seconds;
        figures["turns"] = turned / Count;
        if (life > 0)
            figures["life"] = life / Count;
        if (leftmost <= rightmost)
            (figures["from"], figures["to"]) = (leftmost, rightmost);
    }
}
