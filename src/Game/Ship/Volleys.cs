/*
 * Tables that say which shots leave ships 1, 2, 3, 4 and 7, and from where, at which angle and
 * with what weight. The index into a table is the weapon level, so each has 17 entries and their
 * order matters. Regular volleys come from the helpers Fan, Big and Block; those of ships 2 and 4
 * are put together in their own methods from smaller groups that are reused. The tables are built
 * once and shared, so whoever reads them must not write to their arrays.
 */
namespace Torvane;

/// <summary>What the ships fire at each weapon level, from 0 to 15, and with the super power, which is level 16.</summary>
static class Volleys
{
    const float Nose = 1;

    /// <summary>A fan that grows wider; the last levels have big shots in it.</summary>
    public static readonly Barrel[][] Ship1 =
    [
        [new(0, Nose, 0)],
        [new(0.08f, Nose, 0), new(-0.08f, Nose, 0)],
        [new(0, 1.1f, 0), new(-0.16f, Nose, 0), new(0.16f, Nose, 0)],
        Fan(2, 5),
        Fan(2.5f, 5, 0),
        Fan(2, 4, 6),
        Fan(0, 2.5f, 5, 7.5f),
        Fan(2, 4, 6, 8),
        Fan(0, 2.5f, 5, 7.5f, 10),
        Fan(2, 4, 6, 8, 10),
        Fan(0, 2.5f, 5, 7.5f, 10, 12.5f),
        Fan(1.5f, 3.5f, 5.5f, 7.5f, 9.5f, 11.5f),
        Fan(1.5f, 3.5f, 5.5f, 7.5f, 9.5f, 11.5f, 0),
        Fan(1.5f, 3.5f, 5.5f, 7.5f, 9.5f, 11.5f, 0.5f),
        Big(Fan(1.5f, 3.5f, 5.5f, 7.5f, 9.5f, 11.5f, 0.5f), 0.5f, 3.5f),
        Big(Fan(1.5f, 3.5f, 5.5f, 7.5f, 9.5f, 11.5f, 0.5f), 0.5f, 1.5f, 3.5f, 5.5f),
        Fan(0.5f, 2, 3.5f, 5, 7.5f, 10, 12.5f),
    ];

    /// <summary>
    /// Levels 0 to 3 share one volley of four shots. From level 4 on, each second level adds a
    /// wider pair, up to 14 shots at levels 12 and 13. Levels 14 and 15 keep those 14 and make four
    /// and then eight of them big.
    /// </summary>
    public static readonly Barrel[][] Ship1Evolved =
    [
        Fan(1, 3), Fan(1, 3), Fan(1, 3), Fan(1, 3),
        Fan(1, 3, 6), Fan(1, 3, 6),
        Fan(1, 3, 6, 9), Fan(1, 3, 6, 9),
        Fan(1, 3, 6, 9, 12), Fan(1, 3, 6, 9, 12),
        Fan(1, 3, 6, 9, 12, 15), Fan(1, 3, 6, 9, 12, 15),
        Fan(1, 3, 6, 9, 12, 15, 18), Fan(1, 3, 6, 9, 12, 15, 18),
        Big(Fan(1, 3, 6, 9, 12, 15, 18), 1, 6),
        Big(Fan(1, 3, 6, 9, 12, 15, 18), 1, 3, 6, 9),
        Fan(1, 3, 6, 9, 12, 15, 18),
    ];

    /// <summary>Rows of shots from all along the wings.</summary>
    public static readonly Barrel[][] Ship2 = MakeShip2();

    /// <summary>A tight block straight ahead.</summary>
    public static readonly Barrel[][] Ship3 =
    [
        [new(0, 0, 0, 1.15f)],
        [new(-0.1f, 0, 0, 1.15f), new(0.1f, 0, 0, 1.15f)],
        [new(0, 0, 0, 1.15f), new(0.28f, -0.1f, 0, 1.15f, Row: 1), new(-0.28f, -0.1f, 0, 1.15f, Row: 1)],
        [new(0.08f, 0, 0, 1.15f), new(-0.08f, 0, 0, 1.15f), new(0.28f, -0.1f, 0, 1.15f, Row: 1), new(-0.28f, -0.1f, 0, 1.15f, Row: 1)],
        [
            new(0, 0.03f, 0, 1.15f), new(0.15f, 0, 0, 1.15f, Row: 1), new(-0.15f, 0, 0, 1.15f, Row: 1),
            new(0.28f, -0.1f, 0, 1.15f, Row: 2), new(-0.28f, -0.1f, 0, 1.15f, Row: 2),
        ],
        [
            new(0.15f, 0.1f, 0, 1.15f), new(-0.15f, 0.1f, 0, 1.15f), new(0.32f, 0.05f, 0, 1.15f, Row: 1), new(-0.32f, 0.05f, 0, 1.15f, Row: 1),
            new(0.47f, 0, 0, 1.15f, Row: 2), new(-0.47f, 0, 0, 1.15f, Row: 2),
        ],
        Block(1.15f, 1.15f, 1.15f, 1.15f),
        Block(2.3f, 1.15f, 1.15f, 1.15f),
        Block(2.3f, 1.15f, 1.15f, 1.15f),
        Block(1.15f, 1.15f, 1.15f, 1.15f),
        Block(2.3f, 1.15f, 1.15f, 1.15f),
        Block(2.3f, 2.3f, 1.15f, 1.15f),
        Block(2.3f, 1.3f, 1.3f, 1.3f),
        Block(2.3f, 1.45f, 1.45f, 1.45f),
        Block(4.6f, 1.45f, 1.45f, 1.45f, bigCentre: true),
        Block(4.6f, 1.45f, 1.45f, 2.175f, bigCentre: true, bigMiddle: true),
        Block(2.35f, 2, 2, 2),
    ];

    /// <summary>The heavy shot of ship 4, by its kind and weight, and the pairs that leave its wings.</summary>
    public static readonly (int Kind, float Weight, WingPair[] Pairs)[] Ship4 = MakeShip4();

    /// <summary>The shots from the nose of ship 7 by number and weight, big ones first, and the weight of those from its sides.</summary>
    public static readonly (int Big, float BigWeight, int Count, float Weight, float Side)[] Ship7 =
    [
        (0, 0, 1, 2.248f, 1.405f), (0, 0, 2, 1.687f, 2.202f), (0, 0, 3, 1.5f, 3), (0, 0, 4, 1.5f, 4), (0, 0, 4, 2.25f, 5), (0, 0, 5, 2.2f, 6),
        (0, 0, 5, 2.5f, 6), (0, 0, 6, 2.3f, 6), (0, 0, 6, 2.7f, 6), (0, 0, 7, 2.6f, 6), (0, 0, 7, 2.6f, 6), (0, 0, 7, 2.8f, 7), (0, 0, 7, 3, 8),
        (0, 0, 8, 3, 8), (2, 4, 6, 3, 8), (4, 4, 4, 3, 8), (4, 4, 5, 3, 8),
    ];

    /// <summary>One to each side: how far out, and at which angle.</summary>
    public readonly record struct WingPair(float Out, float Angle, bool Big = false);

    /// <summary>One shot to each side for every angle, one alone for 0.</summary>
    static Barrel[] Fan(params ReadOnlySpan<float> angles)
    {
        // The order follows the arguments, with the positive angle before the negative: Fan(0,
        // 2.5f, 5) gives 0, 2.5, -2.5, 5, -5.
        var fan = new List<Barrel>();
        foreach (var angle in angles)
        {
            fan.Add(new(0, Nose, angle));
            // Without this test an angle of 0 would put two shots in the same place.
            if (angle != 0)
                fan.Add(new(0, Nose, -angle));
        }
        return [.. fan];
    }

    /// <summary>
    /// Angles are compared without their sign, so one angle picks the shots on both sides: 0.5 and
    /// 3.5 make four big ones. The match is exact, so an angle must be written just as in the fan;
    /// one that isn't there changes nothing. The other shots keep their weight.
    /// </summary>
    static Barrel[] Big(Barrel[] fan, params float[] angles) =>
        [.. fan.Select(shot => angles.Contains(MathF.Abs(shot.Angle)) ? shot with { Big = true, Weight = 1.25f } : shot)];

    /// <summary>
    /// Seven shots, each row a little further out and further back. The weight for the middle row
    /// counts twice and the outermost pair is fixed at 1.15, so Block(2.35f, 2, 2, 2) weighs 2.35 +
    /// 2 + 2 + 4 + 2.3 = 12.65 in all.
    /// </summary>
    static Barrel[] Block(float centre, float right, float left, float middle, bool bigCentre = false, bool bigMiddle = false) =>
    [
        new(0, 0.15f, 0, centre, bigCentre),
        new(0.15f, 0.1f, 0, right, Row: 1), new(-0.15f, 0.1f, 0, left, Row: 1),
        new(0.32f, 0.05f, 0, middle, bigMiddle, 2), new(-0.32f, 0.05f, 0, middle, bigMiddle, 2),
        new(0.47f, 0, 0, 1.15f, Row: 3), new(-0.47f, 0, 0, 1.15f, Row: 3),
    ];

    static Barrel[][] MakeShip2()
    {
        // The stronger weights are 1.25 and 1.5 times the usual one.
        const float Usual = 1.452f, Strong = 1.815f, Strongest = 2.178f;
        // These helpers differ in how far from the middle the shot starts: 0 here, then 0.25,
        // 0.075, 0.65 and 0.85 to the given side. The last two also start further back.
        static Barrel C(float angle, float weight = Usual) => new(0, 1, angle, weight);
        static Barrel A(int side, float angle, float weight = Usual) => new(side * 0.25f, 1, angle, weight);
        static Barrel N(int side, float angle, float weight = Usual) => new(side * 0.075f, 1, angle, weight);
        static Barrel B(int side, float angle, float weight = Usual) => new(side * 0.65f, 0.9f, angle, weight);
        static Barrel D(int side, float angle, float weight = Usual) => new(side * 0.85f, 0.6f, angle, weight);
        // The side sets only the place, not the sign of the angle. In the volleys below, slanted
        // shots from the left have positive angles and those from the right negative ones, and a
        // new entry has to keep to that.
        const int L = -1, R = 1;

        // Level 9 fires this as it is: ten shots, five from each side. The larger volleys are
        // built on it, so a change here reaches levels 9 to 15.
        Barrel[] nine =
            [B(L, 15), B(L, 10), A(L, 10), A(L, 5), N(R, -2.5f), N(L, 2.5f), A(R, -5), A(R, -10), B(R, -10), B(R, -15)];
        // The spreads copy the shots into new arrays, here of 11 and 12 shots.
        Barrel[] ten = [.. nine, N(L, 0)], eleven = [.. nine, N(R, 0), N(L, 0)];
        Barrel[] thirteen = [D(L, 15), .. eleven, D(R, -15)];

        // The limit of 0.3 lets through the shots that start at 0.075 and 0.25 and keeps out those
        // at 0.65 and 0.85.
        static bool IsInner(Barrel shot) => MathF.Abs(shot.X) < 0.3f;
        static bool IsCentre(Barrel shot) => IsInner(shot) && shot.Angle == 0;
        // Of the 14 shots at level 14, the two straight ones near the middle get the strongest
        // weight and the inner pair at 5 degrees the strong one. At level 15 all eight inner shots
        // are big and strong, and the six outer ones stay as they were.
        return
        [
            [C(0, 1.283f)],
            [A(L, 0, 1.252f), A(R, 0, 1.252f)],
            [A(L, 0), C(0), A(R, 0)],
            [A(L, 7.5f), N(R, -2.5f), N(L, 2.5f), A(R, -7.5f)],
            [A(L, 5), A(L, 10), C(0), A(R, -10), A(R, -5)],
            [A(L, 6.5f), A(L, 10), N(R, -2.5f), N(L, 2.5f), A(R, -10), A(R, -6.5f)],
            [A(L, 6.5f), A(L, 10), B(L, 10), C(0), A(R, -10), A(R, -6.5f), B(R, -10)],
            [A(L, 6.5f), A(L, 10), B(L, 10), N(R, -2.5f), N(L, 2.5f), A(R, -10), A(R, -6.5f), B(R, -10)],
            [B(L, 15), B(L, 10), A(L, 10), A(L, 5), C(0), A(R, -5), A(R, -10), B(R, -10), B(R, -15)],
            nine,
            ten,
            eleven,
            [D(L, 15), .. ten, D(R, -15)],
            thirteen,
            [.. thirteen.Select(shot => IsCentre(shot) ? shot with { Big = true, Weight = Strongest }
                : IsInner(shot) && MathF.Abs(shot.Angle) == 5 ? shot with { Big = true, Weight = Strong } : shot)],
            [.. thirteen.Select(shot => IsInner(shot) ? shot with { Big = true, Weight = Strong } : shot)],
            [
                D(L, 15), D(L, 20), B(L, 15), B(L, 10), A(L, 10, 2.52f), A(L, 5, 2.52f), N(R, -2.5f, 2.64f), N(L, 0, 2.64f), N(L, 2.5f, 2.64f),
                A(R, -5, 2.64f), A(R, -10, 2.64f), B(R, -10, 2.64f), B(R, -15), D(R, -15), D(R, -20),
            ],
        ];
    }

    /// <summary>
    /// Each pair stands for two shots, so the four pairs of level 11 add eight to the heavy one.
    /// Levels 0 and 1 have no pairs.
    /// </summary>
    static (int, float, WingPair[])[] MakeShip4()
    {
        WingPair[] one = [new(0, 15)], two = [new(0, 15), new(0.2f, 30)], three = [new(0.1f, 15), new(0.2f, 30), new(0, 5)],
            four = [.. three, new(0.3f, 45)];
        // The last three entries reuse the four pairs: level 14 makes the pair at 5 big, level 15
        // also the one at 15, and the super power adds a plain pair at 60. The changed pairs are
        // copies, so levels 11 to 13 keep theirs.
        return
        [
            (6, 1.5f, []), (7, 2.2f, []), (6, 2, one), (7, 2, one), (8, 3, one), (9, 4, one), (8, 3, two), (9, 4, two), (9, 5, two),
            (8, 4, three), (9, 5, three), (8, 4, four), (9, 5, four), (9, 6, four),
            (9, 7, [.. four.Select(pair => pair with { Big = pair.Angle == 5 })]),
            (9, 8, [.. four.Select(pair => pair with { Big = pair.Angle is 5 or 15 })]),
            (9, 10, [.. four, new(0.3f, 60)]),
        ];
    }
}
