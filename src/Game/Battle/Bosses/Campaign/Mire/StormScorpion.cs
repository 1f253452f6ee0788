namespace Torvane;

/// <summary>
/// The boss of level 36: it carries its tail overhead, and stabs with it at where the ship is. There the sting sticks for a moment: without its claws
/// that is the time to hit it. It drops bombs, too, and lights them one by the other.
/// </summary>
static class StormScorpion
{
    [Boss(36)]
    static BossDesign Design(int difficulty) => new("StormScorpion")
    {
        Light = "#FF9AE8",
        Size = new(2.8f, 2.4f),
        Way = [new(0, 2.9f), new(-0.6f, 3.1f), new(0.6f, 3.1f), new(0, 2.6f)],
        Parts =
        [
            .. BodyPlans.Spinner("scorpion-leg", new(0.8f, 0.45f), turns: [34, 6, -20]),
            new("Claw", "scorpion-claw", 0.7f, -0.25f, 6)
            {
                Twice = true, Area = new(0.98f, -1.05f, 0.95f, 1.7f), Phase = 0, Share = 0.17f, Muzzle = new(0.98f, -1.8f), Sway = (4, 2.1f),
            },
            new("Shell", "scorpion-body", 0, 0, 8)
            {
                Area = new(0, 0, 0.95f), Phase = 2, Share = 0.34f, Muzzle = new(0, -0.9f), Beat = (0.015f, 1.8f), More = () => Bombs(3 + difficulty),
            },
            new("Sting", "scorpion-sting", 0, 1.35f, 16) { Area = new(0, -0.34f, 0.42f), Phase = 1, Share = 0.32f, Muzzle = new(0, -1.3f), Sway = (6, 2.4f) },
        ],
        Phases =
        [
            [BossAttacks.Aim("Claw"), Stab, Grenades, LayBombs],
            [BossAttacks.Fan("Sting", ways: 5) with { Gesture = Gestures.Shiver }, Stab, Stab.Then(LayBombs)],
            [BossAttacks.Burst("Shell"), LayBombs, BossAttacks.Hose("Shell"), BossAttacks.Crash("Shell")],
        ],
        Finish = static (boss, body) =>
        {
            TrapManager.InitInstance(); // whose blasts its grenades become
            body.Add(ScorpionTail.Of(boss, body));
        },
    };

    static BossAttack Stab => BossAttacks.Do("Shell", static hub => hub.owner.InChildren<ScorpionTail>()?.Stab()) with
    {
        Gesture = Gestures.Rear,
        Warning = 0.5f,
        Lasts = ScorpionTail.Length,
        Rest = 0.8f,
    };

    /// <summary>They burst above the ship: it is safe below, and wherever none was thrown.</summary>
    static BossAttack Grenades =>
        (BossAttacks.Boulders("Claw") with { Gesture = Gestures.Raise, InTurn = true, Times = 2, Between = 1.1f }).Of(Content.Load("EnemyBulls/Grenade"));

    [Template("EnemyBulls/Grenade")]
    static SceneObject Grenade() => new("Grenade", Layers.EnemyBullet, tag: "Ebull")
    {
        new CircleCollider(0.2f), new EBull(), new QorBullet(), new BullTrap { minTimeExplo = 1.4f, maxTimeExplo = 2 },
        new SpriteRenderer("enemy-bullets/burr") { Order = 40 },
        new SceneObject("Fuse") { new SpriteRenderer("engine/glow") { Size = new(1.1f), Color = Color.Hex("#FFB04A"), Look = BossKit.Light, Order = 39 } },
        new SceneObject("Reach") { new SpriteRenderer("engine/ring") { Size = new(1.8f), Color = Color.Hex("#FFB04A").Fade(0.7f), Order = 31 } },
        new Animator { new Clip("Burn", 0.24f, loop: true).Fade("Fuse", (0, 0.2f), (0.12f, 1), (0.24f, 0.2f)) },
    };

    static BossAttack LayBombs => BossAttacks.Do("Shell", static hub =>
    {
        var detonator = hub.owner.detonators[0];
        detonator.Run(MireTemplates.LayAndZap(detonator));
    }) with
    { Gesture = Gestures.Swell, Rest = 4 };

    static SceneObject Bombs(int count)
    {
        var detonator = MireTemplates.Laying(count);
        return new("Bombs", at: new(0, -0.9f)) { detonator, detonator.bombLauncher, detonator.lrLaser };
    }
}
