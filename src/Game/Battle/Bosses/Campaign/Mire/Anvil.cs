/*
 * Wires a boss together from named parts, lists of attacks per phase and two helpers found by
 * type. Finish puts a Smithy on the finished body, and the Heart's More builds the mine thrower.
 * Drop, Forge and Strew hold no state: when one fires, it looks its helper up below the owner, so
 * both must hang there before the first attack. The Smithy in turn finds its hammers by name,
 * which ties it to the part "Hammer" and its Twice.
 */
namespace Torvane;

/// <summary>
/// The boss of level 40, and of the whole Mire: an anvil that forges by itself. It drops its hammers on the ship; without them its bellows blow, and its
/// mines follow; and behind the grate burns the star that it has swallowed, from which it forges blades.
/// </summary>
static class Anvil
{
    [Boss(40)]
    static BossDesign Design(int difficulty) => new("TheAnvil")
    {
        Light = "#FF7A3A",
        Speaks = (2, "anvil-grate"),
        Size = new(3.2f, 2),
        Way = [new(0, 3.4f), new(-0.5f, 3.6f), new(0.5f, 3.6f), new(0, 3.1f)],
        Parts =
        [
            new("Shoulder", "anvil-shoulder", 1.35f, 0.5f, 3)
            {
                // Shares add up to 1 when a doubled part counts twice: 2 × 0.15 here, 2 × 0.15 for
                // the hammers, 0.4 for the Heart.
                Twice = true, Area = new(0.25f, -0.1f, 0.62f), Phase = 1, Share = 0.15f, Muzzle = new(0.28f, -0.3f), Sway = (3, 2.2f),
            },
            new("Body", "anvil-body", 0, 0, 5),
            new("Heart", "anvil-heart", 0, -0.45f, 7)
            {
                Area = new(0, 0, 0.58f), Phase = 2, Share = 0.4f, Muzzle = new(0, 0), Beat = (0.07f, 1), More = () => Mines(difficulty),
            },
            new("Grate", "anvil-grate", 0, -0.45f, 9) { BurstsAt = 2 },
            new("Hammer", "anvil-sledge", 1.8f, -0.85f, 12)
            {
                Twice = true, LeavesWreck = true, Area = new(0, -0.32f, 1.4f, 0.9f), Phase = 0, Share = 0.15f, Muzzle = new(0, -0.8f), Sway = (5, 2.6f),
            },
        ],
        Phases =
        [
            [BossAttacks.Tide("Hammer"), Drop, Drop, BossAttacks.Boulders("Heart").Of(EnemyBulls.Iron)],
            [BossAttacks.Needles("Shoulder") with { Gesture = Gestures.Swell }, Strew.First(), BossAttacks.Hose("Heart"), BossAttacks.Fan("Heart", ways: 5)],
            [BossAttacks.Boulders("Heart").Of(EnemyBulls.Iron), Forge, BossAttacks.Crash("Heart"), Strew, BossAttacks.Burst("Heart")],
        ],
        Finish = (boss, body) => body.Add(Smithy.Of(body, boss, atOnce: difficulty == 3 ? 2 : 1)),
    };

    /// <summary>
    /// Lasts covers the hammer's whole trip of 2.85 seconds, because the first phase lists Drop
    /// twice in a row and a hammer that isn't home yet is passed over.
    /// </summary>
    static BossAttack Drop => BossAttacks.Do("Heart", static hub => hub.owner.InChildren<Smithy>().Drop()) with
    {
        Warning = 0.6f,
        Lasts = Smithy.Length,
        Rest = 0.6f,
    };

    /// <summary>
    /// Three waves 1.5 seconds apart. A blade needs 1.8 seconds from glow to end, so each new wave
    /// appears while the last one still falls.
    /// </summary>
    static BossAttack Forge => BossAttacks.Do("Heart", static hub => hub.owner.InChildren<Smithy>().Rain()) with
    {
        Gesture = Gestures.Slam,
        Times = 3,
        Between = 1.5f,
        Rest = 2,
    };

    static BossAttack Strew =>
        BossAttacks.Do("Heart", static hub => hub.owner.InChildren<WKMineThrower>().ThrowMines()) with { Gesture = Gestures.Shiver, Rest = 3 };

    /// <summary>
    /// The difficulty is the number of mines, so difficulty 3 lays three at a throw.
    /// </summary>
    static SceneObject Mines(int count) => new("Mines")
    {
        new WKMineThrower { mineCount = count, prefabMine = Content.Load("Pools/AttractMine"), placer = new() { screenSize = new(6, 8), cellWidth = 2 } },
    };
}
