namespace Torvane;

/// <summary>
/// The boss of level 64: a silver spinner with scythes for arms and its spindle on its back. It hangs webs and mows what sticks to them; without its
/// scythes it ropes the ship, and leaps.
/// </summary>
static class SilkReaver
{
    [Template("DataBossCampaign/LevelBoss64-1")]
    static SceneObject Medium() => BossDesign.Slot(64, Design, 1);

    [Template("DataBossCampaign/LevelBoss64-2")]
    static SceneObject Hard() => BossDesign.Slot(64, Design, 2);

    [Template("DataBossCampaign/LevelBoss64-3")]
    static SceneObject Crazy() => BossDesign.Slot(64, Design, 3);

    static BossDesign Design(int difficulty) => new("SilkReaver")
    {
        Light = "#FF8AC8",
        Size = new(2.6f, 2.4f),
        Parts =
        [
            .. BodyPlans.Spinner("reaver-leg", new(0.25f, 0.2f), turns: [34, 6, -20]),
            new("Spindle", "reaver-spindle", 0, 0.85f, 6) { Area = new(0, -0.1f, 0.62f), Phase = 2, Share = 0.36f, Muzzle = new(0, -0.1f), Sway = (4, 2.2f) },
            new("Head", "reaver-head", 0, -0.15f, 10) { Area = new(0, -0.1f, 0.6f), Phase = 1, Share = 0.28f, Muzzle = new(0, -0.75f), Sway = (3, 3.1f) },
            new("Scythe", "reaver-scythe", 0.5f, 0.05f, 12) { Twice = true, Area = new(0.95f, -0.2f, 0.8f, 2.2f, -8), Phase = 0, Share = 0.18f, Muzzle = new(0.7f, -1.2f), Sway = (4, 2.6f) },
        ],
        Phases =
        [
            [BossAttacks.Blades("Scythe"), Webs(difficulty).Then(BossAttacks.Aim("Scythe")), BossAttacks.Needles("Head")],
            [BossAttacks.Fan("Head", ways: 6), Rope.Then(BossAttacks.Crash("Head"))],
            [BossAttacks.Chase("Spindle"), Webs(difficulty).Then(BossAttacks.Burst("Spindle")), BossAttacks.Thread("Spindle")],
        ],
    };

    static BossAttack Webs(int difficulty) => BossAttacks.Do("Head", static _ => Weaver.HangWeb()) with { Gesture = Gestures.Nod, Warning = 0.8f, Times = difficulty == 3 ? 2 : 1, Between = 0.6f, Rest = 0.4f };

    /// <summary>While it holds, the ship is slow: there is still time to get out from under it.</summary>
    static BossAttack Rope => new("Head", null)
    {
        Gesture = Gestures.Point, Warning = 0.6f, Lasts = 2.4f, Rest = 0,
        Arm = static () =>
        {
            var rope = new LineRenderer("engine/beam", 0.16f) { Color = Color.Hex("#FFD0EC"), Order = 30 };
            return new("Rope") { new WKWebber { range = 9, speedMult = 0.55f, lrLink = rope }, new SceneObject("Line", active: false) { rope } };
        },
    };
}
