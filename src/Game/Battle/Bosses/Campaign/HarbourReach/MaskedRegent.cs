namespace Torvane;

/// <summary>
/// The boss of level 12: a mask without a face, served by two hands. The hands conduct the fire; without them the mask weeps and its crown
/// spins; and what burns behind it has waited for that. Two of them end level 16.
/// </summary>
static class MaskedRegent
{
    public static readonly Vector2 CrownPlace = new(0, 0.55f);

    [Boss(12)]
    public static BossDesign Design(int difficulty) => new("MaskedRegent")
    {
        Health = 1.65f,
        Light = "#FF8AD8",
        Size = new(2.2f, 2.4f),
        Way = [new(0, 3), new(-0.35f, 3.25f), new(0.35f, 3.25f), new(0, 2.7f)],
        Pace = 1.8f,
        Parts =
        [
            new("Robe", "regent-robe", 0, -0.1f, 0) { Twice = true, Sway = (4, 3.2f) },
            new("Crown", null, CrownPlace.X, CrownPlace.Y, 3) { Muzzle = new(0, 0) },
            .. Enumerable.Range(-2, 5).Select(Blade),
            new("Skull", "regent-skull", 0, 0.2f, 7) { Area = new(0, 0.05f, 0.7f), Phase = 2, Share = 0.44f, Muzzle = new(0, -0.1f), Sway = (3, 2.2f) },
            new("Mask", "regent-mask", 0, 0.2f, 10) { Twice = true, Area = new(0.4f, 0, 0.8f, 2), Phase = 1, Share = 0.15f, Muzzle = new(0.4f, 0.25f) },
            new("Hand", "regent-hand", 2.25f, -0.35f, 15)
            {
                Twice = true, Area = new(0, -0.35f, 1, 1.2f), Phase = 0, Share = 0.13f, Muzzle = new(0, -0.28f), Sway = (4, 2.4f),
            },
            new("Clap", null, 0, -1.5f, 18) { Muzzle = new(0, 0) },
        ],
        Phases =
        [
            [
                BossAttacks.Tide("Hand") with { Gesture = Gestures.Point }, BossAttacks.Swirl("Clap") with { Gesture = clap, Warning = 1.5f, Between = 1.6f },
                BossAttacks.Curtain("Hand"),
            ],
            [BossAttacks.Seekers("Mask", difficulty == 3 ? 3 : 2), SpinCrown(difficulty), Peek],
            [BossAttacks.Petals("Skull") with { Gesture = Gestures.Shiver }, Scream, BossAttacks.Verdict("Skull"), BossAttacks.Noose("Skull")],
        ],
        // Who meets it first has not yet seen a noose.
        Tune = slot => slot.disabledShots = difficulty == 1 ? [new(), new(), new() { array = [3] }] : null,
        Finish = static (boss, _) => boss.phaseAngry[2] = true,
    };

    /// <summary>Five stand round the crown, by their place from the middle one.</summary>
    static BossPart Blade(int place)
    {
        var at = WKUtils.PointOnArc(0.75f, place * 26);
        return new($"Blade{place + 3}", "regent-blade", at.X, at.Y, 3) { On = "Crown", Turn = -place * 26 };
    }

    /// <summary>The hands reach far out, and clap.</summary>
    static readonly Gesture clap = static (posture, _, start, shot) =>
        posture.Move("Hand", (start, 0, 0), (shot - 0.45f, 0.35f, 0.85f), (shot - 0.2f, 0.4f, 0.85f),
            (shot, -1.83f, -0.75f), (shot + 0.35f, -1.83f, -0.75f), (shot + 1, 0, 0));

    /// <summary>The halves of the mask part, and something looks out.</summary>
    static BossAttack Peek => new("Skull", static () => new QorLinearLockOnShot
    {
        _BulletPrefab = EnemyBulls.Needle, _BulletNum = 12, _BetweenDelay = 0.07f, _BulletSpeed = 6, shotAudioClip = "Enemy Shot 1",
    })
    {
        Gesture = static (posture, _, start, shot) =>
        {
            posture.Move("Mask", (start, 0, 0), (shot - 0.3f, 0.34f, 0), (shot + 0.9f, 0.34f, 0), (shot + 1.2f, 0, 0));
            posture.Turn("Mask", (start, 0), (shot - 0.3f, -9), (shot + 0.9f, -9), (shot + 1.2f, 0));
        },
        Warning = 1.3f, Times = 2, Between = 1.5f, Lasts = 0.9f,
    };

    static BossAttack SpinCrown(int difficulty) => BossAttacks.Whirl("Crown", arms: difficulty == 3 ? 5 : 4) with
    {
        Gesture = static (posture, part, start, shot) => posture.Turn(part, (start, 0), (shot, 150), (shot + 2.6f, 1260), (shot + 3.4f, 1440)),
    };

    /// <summary>Three of them, each with a way through.</summary>
    static BossAttack Scream => BossAttacks.Ring("Skull") with { Gesture = Gestures.Swell, Times = 3, Between = 1 };
}
