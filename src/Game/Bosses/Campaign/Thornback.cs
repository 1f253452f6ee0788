/*
 * Three templates hand one Design to BossDesign.Slot, each with its difficulty. Design lists the
 * body parts and two rows of attacks, which name the part they come from, so a renamed part needs
 * its attacks renamed too. Thorns builds the burr shot for both rows: with two ways from the
 * Plate, with five from the Shell.
 */
namespace Torvane;

/// <summary>The boss of level 24: all thorns. It sows them before it, and each opens; without its armour it curls up, and rolls at the ship.</summary>
static class Thornback
{
    [Template("DataBossCampaign/LevelBoss24-1")]
    static SceneObject Medium() => BossDesign.Slot(24, Design, 1);

    [Template("DataBossCampaign/LevelBoss24-2")]
    static SceneObject Hard() => BossDesign.Slot(24, Design, 2);

    [Template("DataBossCampaign/LevelBoss24-3")]
    static SceneObject Crazy() => BossDesign.Slot(24, Design, 3);

    /// <summary>
    /// Plate comes twice, so the shares make 2 * 0.24 + 0.52 = 1. The second row leaves Plate out,
    /// as that belongs to phase 0. Difficulty matters to Thorns alone: 3 takes DoubleBurr, 1 and 2
    /// the same Burr. Five ways 28 apart span 112.
    /// </summary>
    static BossDesign Design(int difficulty) => new("Thornback")
    {
        Light = "#FF7A5A",
        Size = new(2.8f, 2),
        Parts =
        [
            .. BodyPlans.Rays("thorn-quill", new(0.25f, 0.5f), turns: [-12, -32, -52, -72, -92]),
            new("Paw", "thorn-paw", 0.72f, -0.35f, 3) { Twice = true, Sway = (4, 2.2f) },
            new("Shell", "thorn-shell", 0, 0.3f, 5) { Muzzle = new(0, 0.1f), Beat = (0.02f, 2) },
            new("Plate", "thorn-plate", 0.95f, 0.15f, 8) { Twice = true, Area = new(0.32f, 0.05f, 0.62f), Phase = 0, Share = 0.24f, Muzzle = new(0.34f, -0.08f), Sway = (2, 2.8f) },
            new("Head", "thorn-head", 0, -0.45f, 10) { Area = new(0, 0, 0.56f), Phase = 1, Share = 0.52f, Muzzle = new(0, -0.48f), Sway = (3, 3.1f) },
        ],
        Phases =
        [
            [Thorns("Plate", difficulty), BossAttacks.Blades("Plate"), BossAttacks.Ring("Shell")],
            [BossAttacks.Needles("Head", 6).Then(BossAttacks.Boulders("Head")), BossAttacks.Crash("Shell") with { Rolls = true }, Thorns("Shell", difficulty, ways: 5), BossAttacks.Swirl("Shell")],
        ],
    };

    /// <summary>Slow ones that open on their way; on Crazy twice.</summary>
    static BossAttack Thorns(string from, int difficulty, int ways = 2) => new(from, () => new QorNwayShot
    {
        _BulletPrefab = difficulty == 3 ? EnemyBulls.DoubleBurr : EnemyBulls.Burr, _BulletNum = ways, _WayNum = ways, _BetweenAngle = 28, _BulletSpeed = 2.4f, hasExplosiveBullet = true, shotAudioClip = "Enemy Shot 3",
    }) { Gesture = Gestures.Slam, InTurn = true, Between = 1.8f, Rest = 2 };
}
