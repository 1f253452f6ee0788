namespace Torvane;

/// <summary>
/// The boss of level 32: a black rose that blooms out of a skull. Where it sows, gravestones rise, which stop every shot: behind them one outlives its
/// dirge, and only beside them one can answer it.
/// </summary>
static class Gravebloom
{
    [Boss(32)]
    static BossDesign Design(int difficulty) => new("Gravebloom")
    {
        Light = "#FF5A8A",
        Size = new(2.8f, 2.8f),
        Parts =
        [
            new("Vine", "grave-vine", 0.5f, -0.35f, 0) { Twice = true, Sway = (6, 2.7f) },
            new("Root", "grave-vine", 0.3f, -0.7f, 1) { Twice = true, Turn = -38, Size = 0.8f, Sway = (8, 2.1f) },
            .. new[] { 16f, 50, 84, 118, 152 }.Select(static (turn, i) => new BossPart($"Leaf{i + 1}", "grave-petal", 0.1f, 0, 2 + i % 2)
            {
                Twice = true, Turn = -turn, Size = 0.98f, Sway = (2, 2.4f + 0.3f * i),
            }),
            new("Petal", "grave-petal", 0.12f, 0.05f, 6)
            {
                Twice = true, Turn = -58, Size = 0.8f, Area = new(0, 0.85f, 0.52f), Phase = 0, Share = 0.1f, Muzzle = new(0, 1.1f), Sway = (4, 1.9f),
            },
            new("Lip", "grave-petal", 0.1f, -0.05f, 7)
            {
                Twice = true, Turn = -126, Size = 0.76f, Area = new(0, 0.8f, 0.52f), Phase = 0, Share = 0.1f, Muzzle = new(0, 1.1f), Sway = (5, 2.2f),
            },
            new("Heart", "grave-heart", 0, 0, 9)
            {
                Area = new(0, 0, 0.68f), Phase = 1, Share = 0.6f, Muzzle = new(0, -0.5f), Beat = (0.04f, 1.5f), More = () => Basket(difficulty),
            },
        ],
        Phases =
        [
            [BossAttacks.Aim("Lip"), Sow.First(), BossAttacks.Dust("Petal")],
            [BossAttacks.Gate("Heart").Then(BossAttacks.Gate("Heart", 150)), Sow.Then(Dirge(difficulty)).First(), BossAttacks.Whirl("Heart")],
        ],
        // It never sows twice in a row.
        Finish = static (boss, _) => boss.useRandomShot = false,
    };

    static BossAttack Sow => BossAttacks.Do("Heart", static hub => hub.owner.InChildren<WKGridThrower>().ThrowObjects()) with
    {
        Gesture = Gestures.Swell,
        Rest = 2.6f,
    };

    /// <summary>Thick and slow, and at the ship: stay behind a stone.</summary>
    static BossAttack Dirge(int difficulty) => new("Heart", () => new QorRandomLockOnShot
    {
        _BulletPrefab = EnemyBulls.Orb, _BulletNum = 34 + 8 * difficulty, _RandomRangeSize = 62, _RandomSpeedMin = 2,
        _RandomSpeedMax = 2.9f, _RandomDelayMin = 0.05f, _RandomDelayMax = 0.1f, shotAudioClip = "Enemy Shot 1",
    })
    { Gesture = Gestures.Shiver, Lasts = 3.4f, Rest = 1.6f };

    /// <summary>On Crazy its stones are haunted: what is in them gets out when they break.</summary>
    static SceneObject Basket(int difficulty)
    {
        var thrower = MireTemplates.Throwing(3);
        thrower.objectPrefab = Content.Load(difficulty == 3 ? "Pools/HauntedSeed" : "Pools/GraveSeed");
        (thrower.grid.numRows, thrower.grid.gridHeight, thrower.grid.gridCenter) = (4, 2.6f, new(0, -1.9f));
        return new("Basket") { thrower, thrower.grid };
    }
}
