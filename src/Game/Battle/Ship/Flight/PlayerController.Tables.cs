namespace Torvane;

/// <summary>The figures of all weapons. Tables by ship start at ship 1 with entry 1, tables by level have one for each of 0 to 16.</summary>
public partial class PlayerController
{
    /// <summary>All weapons fire at this level while the super power lasts; it is never stored.</summary>
    public const int SUPER_LEVEL_BULL = 16;

    public const float DMGMULT_2 = 0.8f, DMGMULT_3 = 1.1f, DMGMULT_4_MAIN = 1.3f, DMGMULT_4_SUB = 1.2f, DMGMULT_5 = 0.748125f, DMGMULT_6_MAIN = 1.1f,
        DMGMULT_6_FRAG = 1.5f, DMGMULT_9_MAIN = 0.8f;
    public const float ship9dmgMultBossMain = 1.5f, ship9perHitDecrMult = 0.6f;
    public const float ship7dmgMultEnemyExtra = 1.0611f, ship7dmgMultBossExtra = 1.18f, ship9dmgMultBossExtra = 1.1358f, ship10dmgMultBossExtra = 0.9f;
    public const float EVOLVE_L3_PASSIVE_DMGMULT = 1.07f, EVOLVE_L3_ACTIVE_DMGMULT = 1.2f;

    /// <summary>Ship 7 with skin 4: how often a hit of a side shot makes two more, and how strong they are.</summary>
    public const float ship7skin4dupRate = 0.5f, ship7skin4dupDmgMult = 0.5f;

    public const float bull8evolve_dmgMult_lasers = 2.6f;

    /// <summary>Boosters may be used in events above this level.</summary>
    public const int minEventLevelItemUse = 21;

    /// <summary>Developers can stop the shots of ship 6 from bursting.</summary>
    public static bool ship6_noFrags;

    // By level: how strong a ship is there.
    static readonly float[] plain = Levels((1, 17)), late = Levels((1, 13), (0.9548f, 1), (0.92615604f, 1), (0.697004f, 1), (0.93570405f, 1));

    public static readonly float[]
        bull1_powerDmgMult = plain,
        bull2_powerDmgMult = Levels((1, 14), (0.98f, 1), (1, 1), (1.45f, 1)),
        bull3_powerDmgMult = Levels((0.95f, 1), (0.875f, 1), (0.82f, 12), (0.54120004f, 1), (0.5166f, 1), (1.1357f, 1)),
        bull4_powerDmgMult = Levels((0.95f, 1), (1.1f, 1), (0.98f, 1), (1.15f, 11), (1.2349999f, 1), (1.1376001f, 1), (2.3472002f, 1)),
        bull5_powerDmgMult_boss = Levels((0.7875f, 1), (0.63f, 1), (0.5775f, 12), (0.56595f, 1), (0.55439997f, 1), (0.40425f, 1)),
        bull6_powerDmgMult = Levels((1, 1), (0.9f, 12), (0.8644f, 1), (0.75202805f, 3)),
        bull7_powerDmgMult = Levels((1, 1), (1.05f, 12), (0.9429f, 1), (0.914613f, 1), (0.867468f, 1), (1.197483f, 1)),
        bull8_powerDmgMult = late,
        bull9_powerDmgMult = Levels((1, 11), (1.0834f, 1), (1, 1), (0.9093f, 1), (0.918393f, 2), (1.2257365f, 1)),
        bull10_powerDmgMult = Levels((1, 14), (0.98f, 1), (0.88f, 1), (0.95f, 1)),
        bull11_powerDmgMult = bull7_powerDmgMult;

    /// <summary>The tables above by ship. Ship 5 has none of its own: its beam counts them only against bosses.</summary>
    public static readonly float[][] powerDmgMult =
    [
        plain, bull1_powerDmgMult, bull2_powerDmgMult, bull3_powerDmgMult, bull4_powerDmgMult, plain, bull6_powerDmgMult, bull7_powerDmgMult,
        bull8_powerDmgMult, bull9_powerDmgMult, bull10_powerDmgMult, bull11_powerDmgMult, late, late, late, late, late, late, late, late, late,
    ];

    // By ship: its base, and what each upgrade of its power adds.
    public static readonly float[]
        bull_baseDmgMult = [0, 0.9365f, 1.0022f, 1.0341f, 0.5242f, 0.8414f, 0.5464f, 0.5374f, 0.6f, 0.637f, 0.6764f, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1],
        bull_upgrMultPer =
        [
            0, 0.0506f, 0.0506f, 0.0508f, 0.0508f, 0.0606f, 0.0515f, 0.0507f, 0.05f, 0.05f, 0.0414f, 0.0507f, 0.0507f, 0.0507f, 0.0507f, 0.0507f,
            0.0507f, 0.0507f, 0.0507f, 0.0507f, 0.0507f,
        ];

    /// <summary>What a skin adds at its full worth: half of it at once, a twentieth with each upgrade. The last row is for ships 9 and up.</summary>
    static readonly float[][] skinDmgMultAdd =
    [
        [0, 0.25f, 0.5f, 1, 0.7f, 0.6f, 1, 0.8f],
        [0, 0.45f, 0.9f, 0.65f, 0.65f, 0.6f, 0.9f, 0.75f],
        [0, 0.4f, 0.8f, 0.6f, 0.6f, 0.5f, 0.8f, 0.65f],
        [0, 0.45f, 0.9f, 0.7f, 0.7f, 0.575f, 0.9f, 0.7375f],
        [0, 0.35f, 0.7f, 0.55f, 0.55f, 0.475f, 0.7f, 0.5875f],
        [0, 0.3f, 0.6f, 0.45f, 0.45f, 0.375f, 0.6f, 0.4875f],
        [0, 0.25f, 0.5f, 0.35f, 0.35f, 0.3f, 0.5f, 0.4f],
        [0, 0.2f, 0.4f, 0.3f, 0.3f, 0.25f, 0.4f, 0.325f],
        [0, 0.15f, 0.3f, 0.2f, 0.2f, 0.175f, 0.3f, 0.2375f],
    ];

    /// <summary>By levels collected above the cap in live matches; only ship 10 with skin 5 does.</summary>
    public static readonly float[] extraPowerMult =
    [
        0, 0.150035f, 0.1951416f, 0.2371374f, 0.2760224f, 0.3117966f, 0.34446f, 0.3740126f, 0.4004544f, 0.4237854f, 0.4440056f, 0.461115f,
        0.4751136f, 0.4860014f, 0.4937784f, 0.4984446f, 0.5f,
    ];

    /// <summary>The same ship's chance to shrug off an opponent's attack, by weapon level.</summary>
    public static readonly float[] ship10skin5_atkBlock =
    [
        0.1f, 0.1257756f, 0.1497759f, 0.1719984f, 0.1924431f, 0.21111f, 0.2279991f, 0.2431104f, 0.2564439f, 0.2679996f, 0.2777775f, 0.2857776f,
        0.2919999f, 0.2964444f, 0.2991111f, 0.3f,
    ];

    /// <summary>By ship index: how much each does beside the first, as the range measures it. The last five have no weapon.</summary>
    static readonly float[] damageOfKind = [1, 1, 1.1f, 1.3f, 1.6f, 1.7f, 1.8f, 2, 2.7f, 2.8f, 3, 4, 5.4f, 6, 6.2f, 0, 0, 0, 0, 0];

    /// <summary>By ship index: how strongly its beam burns.</summary>
    public static readonly float[] valueShip = [1, 1.2f, 1.2f, 1.3f, 1.4f, 1.5f, 1.7f, 2, 2.5f, 3, 3.5f, 3.5f, 3.5f, 3.5f, 3.5f, 3.5f, 3.5f, 3.5f, 3.5f, 3.5f];

    // Ship indices.
    public static readonly int[] laserShips = [4, 8, 9, 13, 14], homingShips = [3, 6, 8, 9, 10, 12, 13, 14];

    /// <summary>What each of one, two, or three and more targets takes of a splash.</summary>
    public static readonly float[] laser5sharedDmg = [0.7f, 0.6f, 0.5f];

    // What the evolve form adds; lists go by its level.
    public const float bull1evolve_dmgMult = 1.3f, bull3evolve_dmgMult = 1.064f, bull7evolve_dmgMult = 1.62f, bull8evolve_dmgMult = 1.35f,
        bull10evolve_dmgMult = 1.3125f, bull10_dmgMult = 0.75f, bull12evolve_dmgMult = 1.2f, bull13evolve_dmgMult = 1.2f;

    public static readonly float[]
        bull2evolve_dmgMult = [1, 0.9265f, 1.003f, 1.003f],
        bull4evolve_dmgMult = [1, 1.272f, 1.484f, 1.484f],
        bull5evolve_dmgMult = [1, 1.15f, 1.3f, 1.3f],
        bull6evolve_dmgMult = bull5evolve_dmgMult,
        bull9evolve_dmgMult = [1, 1.2f, 1.3f, 1.3f];

    public const float bull7evolve_shotInterval = 1.5f, evolve4_arrowDmg = 50;

    /// <summary>Ship 12's thunder, by evolve level from 1.</summary>
    public static readonly float[] thunderInterval12 = [1.1f, 0.9f, 0.7f], thunderDmg12 = [3, 7, 12];

    // By level, for the ships whose patterns have bases of their own.
    public static readonly float[]
        dmgLaserShip5 =
        [
            2.178f, 4.356f, 6.534f, 8.712f, 10.89f, 13.068f, 15.246f, 17.424f, 19.602f, 21.78f, 23.958f, 26.136f, 28.314f, 30.492f, 32.75f, 35, 45.375f,
        ],
        dmgSubShip5 = [0, 0, 4.5f, 5, 5.4f, 5.8f, 6.3f, 6.7f, 7.2f, 7.6f, 8.1f, 8.5f, 8.9f, 9.3f, 9.7f, 10.1f, 15],
        bullet9MainDamage =
        [
            2.05f, 4.39f, 5.76f, 9.28f, 13.09f, 14.57f, 17.05f, 19.49f, 23.08f, 24.12f, 26.34f, 26.8f, 31.76f, 36.72f, 39.72f, 42.72f, 47.13f,
        ],
        bullet9RocketDamage = [3, 3.3f, 3.6f, 3.9f, 4.2f, 4.5f, 4.8f, 5.1f, 5.4f, 5.7f, 6, 6.3f, 6.6f, 6.9f, 7, 7.1f, 7.3f],
        bullet9SubArmDuration = [4, 3.8f, 3.6f, 3.4f, 3.2f, 3, 2.8f, 2.6f, 2.4f, 2.2f, 2, 1.8f, 1.6f, 1.4f, 1.3f, 1.2f, 1],
        bullet9SubDuration = [5, 4.9f, 4.8f, 4.7f, 4.6f, 4.5f, 4.4f, 4.3f, 4.2f, 4.1f, 4, 3.8f, 3.7f, 3.6f, 3.5f, 3.4f, 3.2f],
        dmgBullet10 = [2.5f, 5, 7.5f, 10, 12.5f, 15, 17.5f, 20, 22.5f, 25, 27.5f, 30, 32.5f, 35, 37.5f, 40, 50],
        dmgLaze10 = [2.4f, 4.8f, 7.2f, 9.6f, 12, 14.4f, 16.8f, 19.2f, 21.6f, 24, 26.4f, 28.8f, 31.2f, 33.6f, 36, 38.4f, 50],
        dmgMain11 = [8, 10, 12, 10, 12, 14, 14, 16, 16, 18, 18, 20, 22, 22, 24, 24, 28],
        dmgMain11_2 = [2, 2.2f, 2.4f, 2.6f, 2.8f, 3, 3.2f, 3.4f, 3.6f, 3.8f, 4, 4.2f, 4.4f, 4.7f, 5.1f, 5.5f, 8],
        dmgFireBurn11 = [6, 6.5f, 7, 7.5f, 8, 8.5f, 9, 9.5f, 10, 10.5f, 11, 12, 13, 14.5f, 16, 17.5f, 20],
        bullet12MainDamage = [5, 5.5f, 6, 6.5f, 7, 7.5f, 8, 8.5f, 9, 10, 11, 12, 13, 14, 15, 16.5f, 20],
        bullet12SubDamage = [1, 1.5f, 2, 2.5f, 3, 3.5f, 4, 4.5f, 5, 5.5f, 6, 6.5f, 7, 7.5f, 8, 8.5f, 10.5f],
        bullet13MainDamage = [10, 12, 14, 16, 18, 20, 22, 24, 26, 28, 30, 32, 35, 38, 42, 46, 55],
        bullet13SubDamage = [1, 1.5f, 2, 2.5f, 3, 3.5f, 4, 4.5f, 5, 5.5f, 6, 7.5f, 8, 9, 10, 12, 15],
        bullet14MainDamage = bullet9MainDamage,
        bullet15MainDamage = bullet9MainDamage;

    /// <summary>Shots in one side spray of ship 9.</summary>
    public static readonly int[] maxSubBullet = [4, 4, 4, 6, 6, 6, 8, 8, 8, 8, 10, 10, 10, 12, 12, 12, 14];

    /// <summary>Degrees of the side shots and the rockets of ship 13.</summary>
    public static readonly int[] rotSub13 = [90, 80, 70, 60, 50, 40, 30, 20, 10], rotRocket13 = [50, 40, 35, 30, 25, 20, 15, 10, 5, 0];

    // Sizes of the shots of ship 6.
    public static readonly float[] ship6_bullMain_scale = [0.7f, 0.8f, 0.9f, 1, 1.1f], ship6_bullSub_scale = [0.66f, 0.77f, 0.91f, 1];

    static float[] Levels(params ReadOnlySpan<(float Value, int Times)> runs)
    {
        var table = new List<float>();
        foreach (var (value, times) in runs)
            table.AddRange(Enumerable.Repeat(value, times));
        return [.. table];
    }
}
