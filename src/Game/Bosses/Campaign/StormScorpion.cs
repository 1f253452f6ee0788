/*
 * Three templates hand the same Design to BossDesign.Slot, each with its own difficulty. Design
 * hangs a bomb layer on the Sting through More, and LayBombs, an attack in both phases, later
 * takes a detonator from the owner and starts its routine. Within Design, difficulty changes
 * nothing but the number of bombs.
 */
namespace Torvane;

/// <summary>The boss of level 36: it carries its tail overhead. That drops bombs before it, and lights them one by the other.</summary>
static class StormScorpion
{
    [Template("DataBossCampaign/LevelBoss36-1")]
    static SceneObject Medium() => BossDesign.Slot(36, Design, 1);

    [Template("DataBossCampaign/LevelBoss36-2")]
    static SceneObject Hard() => BossDesign.Slot(36, Design, 2);

    [Template("DataBossCampaign/LevelBoss36-3")]
    static SceneObject Crazy() => BossDesign.Slot(36, Design, 3);

    /// <summary>
    /// Bombs gets 3 + difficulty, so 4, 5 or 6. Tail link i sits at 0.95 + 0.34 * i and loses a
    /// tenth in size, so the fourth is at 1.97 with size 0.7.
    /// </summary>
    static BossDesign Design(int difficulty) => new("StormScorpion")
    {
        Light = "#C88AFF",
        Size = new(2.8f, 2.2f),
        Parts =
        [
            .. Enumerable.Range(0, 4).Select(static i => new BossPart($"Tail{i + 1}", "scorpion-link", 0.2f * MathF.Sin(i * 1.4f), 0.95f + 0.34f * i, 3 - i) { Size = 1 - 0.1f * i, Sway = (5, 2 + 0.2f * i) }),
            .. BodyPlans.Shell("scorpion-head", "storm").Select(static part => part.Name == "Head" ? part with { Palette = null } : part),
            new("Sting", "scorpion-sting", 0, 1.75f, 14) { Muzzle = new(0, -0.8f), Sway = (7, 2.4f), More = () => Bombs(3 + difficulty) },
        ],
        Phases =
        [
            [BossAttacks.Aim("Claw"), LayBombs, BossAttacks.Blades("Claw")],
            [BossAttacks.Burst("Heart"), LayBombs, BossAttacks.Hose("Head"), BossAttacks.Splinters("Sting")],
        ],
    };

    static BossAttack LayBombs => BossAttacks.Do("Sting", static hub =>
    {
        // The list needs an entry by the time the attack fires.
        var detonator = hub.owner.detonators[0];
        detonator.Run(MireTemplates.LayAndZap(detonator));
    }) with { Gesture = Gestures.Slam, Rest = 4 };

    static SceneObject Bombs(int count)
    {
        var detonator = MireTemplates.Laying(count);
        return new("Bombs", at: new(0, -0.7f)) { detonator, detonator.bombLauncher, detonator.lrLaser };
    }
}
