/*
 * Describes a flower of two phases, petals and then heart, with two attacks of its own. Blobs aims
 * drops around the ship through Dripping, from the petals first and from the heart later. Reach
 * lays out the feelers of a Snares object, which Finish has to add to the body beforehand.
 */
namespace Torvane;

/// <summary>The boss of level 88: a flower that eats. It drops blobs that hold the ship; without its petals it sends its feelers out.</summary>
static class BlackOrchid
{
    [Boss(88)]
    static BossDesign Design(int difficulty) => new("BlackOrchid")
    {
        Light = "#FF7AC8",
        Size = new(2.8f, 2.6f),
        Parts =
        [
            new("Feeler", "orchid-feeler", 0.42f, -0.35f, 1) { Twice = true, Turn = 16, Sway = (9, 2.3f) },
            new("Root", "orchid-feeler", 0.16f, -0.5f, 0) { Twice = true, Turn = -4, Size = 0.85f, Sway = (7, 1.9f) },
            new("Crest", "orchid-sepal", 0, 0.35f, 2) { Sway = (2, 3.4f) },
            new("Sepal", "orchid-sepal", 0.2f, 0.25f, 3) { Twice = true, Turn = -44, Sway = (3, 2.9f) },
            new("Leaf", "orchid-sepal", 0.2f, -0.1f, 2) { Twice = true, Turn = -128, Size = 0.9f, Sway = (3, 2.5f) },
            new("Petal", "orchid-petal", 0.22f, 0.05f, 6)
            {
                Twice = true, Area = new(0.9f, 0.14f, 1.5f, 1.2f), Phase = 0, Share = 0.22f, Muzzle = new(1.1f, 0), Sway = (4, 2.1f),
            },
            new("Heart", "orchid-lip", 0, -0.2f, 9) { Area = new(0, -0.2f, 0.72f), Phase = 1, Share = 0.56f, Muzzle = new(0, -0.06f), Beat = (0.05f, 1.3f) },
            new("Head", "orchid-heart", 0, 0.42f, 12) { Muzzle = new(0, 0.04f), Sway = (4, 2.6f) },
        ],
        Phases =
        [
            [Blobs("Petal", difficulty), BossAttacks.Dust("Petal"), BossAttacks.Ring("Head")],
            [BossAttacks.Petals("Heart"), Reach().First(), Blobs("Heart", difficulty), BossAttacks.Chase("Head")],
        ],
        Finish = (boss, body) => body.Add(Snares.Make(boss.phase1Objs[0], difficulty == 3 ? 3 : 2)),
    };

    /// <summary>On Crazy they lie in a chain, and one hands the ship on to the next.</summary>
    static BossAttack Blobs(string from, int difficulty) => BossAttacks.Do(from, hub =>
    {
        var mouth = hub.Transform.Position;
        // With no ship, the drops aim at the lower middle of the field.
        var at = PlayerController.Instance != null ? PlayerController.Instance.Transform.Position : new Vector2(0, -4);
        var y = Math.Clamp(at.Y, -4.6f, -1.6f);
        // Four drops at x = -2.6, -0.85, 0.9 and 2.65, by turns half a unit above and below y; at
        // y = -3 they land at -2.5 and -3.5. Otherwise one falls on the ship and one 2.6 towards
        // the other side: a ship at 2 gets drops at 2 and -0.6.
        if (difficulty == 3)
            for (var i = 0; i < 4; i++)
                Dripping.Drop(mouth, new(-2.6f + 1.75f * i, y + (i % 2 == 0 ? 0.5f : -0.5f)));
        else
            foreach (var x in new[] { at.X, at.X > 0 ? at.X - 2.6f : at.X + 2.6f })
                Dripping.Drop(mouth, new(Math.Clamp(x, -2.8f, 2.8f), y));
    }) with
    { Gesture = Gestures.Open, Lasts = 1.2f, Rest = 3 };

    /// <summary>
    /// Searches from the boss and not from the hub's own object. Listed with First() in the second
    /// phase, where the feelers belong to the heart.
    /// </summary>
    static BossAttack Reach() => BossAttacks.Do("Heart", static hub => hub.owner.InChildren<Snares>().Lay()) with
    {
        Gesture = Gestures.Shiver,
        Lasts = 2.6f,
        Rest = 1.2f,
    };
}
