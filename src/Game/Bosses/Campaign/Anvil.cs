/*
 * Describes the boss of level 40 as a BossDesign that three templates share. Design takes the
 * parts of BodyPlans.Fortress and changes Outer, Inner and Head by name, leaving the others as
 * they come. The difficulty goes through BossDesign.Slot and, within this design, only sets the
 * number of mines.
 */
namespace Torvane;

/// <summary>The boss of level 40, and of the whole Mire: a smithy with two red-hot hammers. Its mines follow the ship, and at last it drops itself.</summary>
static class Anvil
{
    [Template("DataBossCampaign/LevelBoss40-1")]
    static SceneObject Medium() => BossDesign.Slot(40, Design, 1);

    [Template("DataBossCampaign/LevelBoss40-2")]
    static SceneObject Hard() => BossDesign.Slot(40, Design, 2);

    [Template("DataBossCampaign/LevelBoss40-3")]
    static SceneObject Crazy() => BossDesign.Slot(40, Design, 3);

    static BossDesign Design(int difficulty) => new("TheAnvil")
    {
        Light = "#FF7A3A",
        Size = new(3, 1.8f),
        Parts = [.. BodyPlans.Fortress("anvil-bridge", "steel").Select(part => part.Name switch
        {
            "Outer" => part with { Picture = "anvil-hammer", Palette = null, Order = 9, X = 1.75f, Y = 0.35f, Area = new(0, -1.2f, 1, 0.8f), Share = 0.15f, Muzzle = new(0, -1.6f), Sway = (4, 2.6f) },
            "Inner" => part with { Phase = 1, Share = 0.15f },
            "Head" => part with { Palette = null, Phase = 2, Share = 0.4f, Muzzle = new(0, -0.2f), More = () => Mines(difficulty) },
            _ => part,
        })],
        Phases =
        [
            [BossAttacks.Tide("Outer"), BossAttacks.Ring("Outer") with { InTurn = true, Times = 1, Between = 1.6f }, BossAttacks.Curtain("Inner")],
            [BossAttacks.Needles("Inner"), Strew, BossAttacks.Fan("Head", ways: 5)],
            [BossAttacks.Boulders("Head"), BossAttacks.Crash("Head"), Strew, BossAttacks.Burst("Head")],
        ],
    };

    /// <summary>
    /// Finds the thrower that Mines hangs in the Head through More, so the two must stay together.
    /// Reading the property makes a new attack each time, as both later phases do.
    /// </summary>
    static BossAttack Strew => BossAttacks.Do("Head", static hub => hub.owner.InChildren<WKMineThrower>().ThrowMines()) with { Gesture = Gestures.Shiver, Rest = 3 };

    /// <summary>
    /// The difficulty is the count: 1, 2 or 3 mines.
    /// </summary>
    static SceneObject Mines(int count) => new("Mines") { new WKMineThrower { mineCount = count, prefabMine = Content.Load("Pools/AttractMine") } };
}
