/*
 * Describes a boss in three phases as data, then adds what the data cannot say. Design lists the
 * parts and attacks; its Finish hangs an ash cocoon, a healing effect and a Phoenix on the body,
 * and Rekindle reworks the clip that opens the last phase so that wings and a crest of fire grow
 * in. In that phase the Ashes attack calls Phoenix.Rise, which turns the cocoon on through its
 * shield. Parts are looked up by name, so a renamed part must be renamed there too.
 */
using Torvane.TZScript;

namespace Torvane;

/// <summary>
/// The boss of level 176: a dragon of ash. It breathes fire; without its wings it lays mist over the field; and when only its heart is left it
/// rises again with a head and wings of flame, wraps itself in ash and heals, once. On Crazy it does so twice.
/// </summary>
static class AshenDragon
{
    /// <summary>
    /// The shares make up the whole health, with a Twice part counted double: 2 * 0.13 for the
    /// wings, 0.42 for the chest and 0.32 for the head give 1. Blaze and Crest have neither Area
    /// nor Share.
    /// </summary>
    [Boss(176)]
    static BossDesign Design(int difficulty) => new("AshenDragon")
    {
        Light = "#FFA04A",
        Size = new(3.2f, 3),
        Way = [new(0, 3), new(-0.7f, 3.2f), new(0.7f, 3.2f), new(0, 2.7f)],
        Parts =
        [
            new("Tail3", "dragon-tail", 0, 1.75f, 0) { Sway = (12, 1.9f), Size = 0.9f },
            new("Tail2", "dragon-link", 0, 1.45f, 1) { Sway = (8, 2.1f), Size = 0.85f },
            new("Tail1", "dragon-link", 0, 1.1f, 2) { Sway = (6, 2.3f) },
            new("Wing", "dragon-wing", 0.35f, 0.45f, 3)
            {
                Twice = true, Area = new(0.8f, 0.3f, 1.2f, 1.2f), Phase = 0, Share = 0.13f, Muzzle = new(0.9f, -0.2f), Sway = (7, 1.5f),
            },
            new("Chest", "dragon-chest", 0, 0.25f, 6) { Area = new(0, 0, 0.6f), Phase = 2, Share = 0.42f, Muzzle = new(0, 0.04f), Beat = (0.04f, 1.2f) },
            new("Neck", "dragon-link", 0, -0.45f, 7) { Sway = (6, 1.7f) },
            new("Head", "dragon-head", 0, -0.95f, 10) { Area = new(0, 0, 0.55f), Phase = 1, Share = 0.32f, Muzzle = new(0, -0.6f), Sway = (4, 2.2f) },
            new("Blaze", "phoenix-wing", 0.25f, 0.45f, 4) { Twice = true, Muzzle = new(1.3f, 0.5f), Sway = (9, 0.9f) },
            new("Crest", "phoenix-head", 0, -0.55f, 9) { Muzzle = new(0, -0.8f), Sway = (5, 1.5f) },
        ],
        Phases =
        [
            [BossAttacks.Dust("Wing"), BossAttacks.Flames("Head"), BossAttacks.Blades("Wing")],
            [BossAttacks.Aim("Head"), Mist.Then(BossAttacks.Weave("Head")) with { Seldom = 1 }, BossAttacks.Status("Head", EnemyBulls.Daze)],
            [
                Feathers, Ashes, BossAttacks.Flames("Crest").Then(BossAttacks.Burst("Chest", 12)), BossAttacks.Thread("Chest"),
                Mist.Then(BossAttacks.Ring("Chest")) with { Seldom = 1 },
            ],
        ],
        Finish = (boss, body) =>
        {
            var heart = boss.phase2Objs[0];
            var ash = new Particles("engine/smoke")
            {
                Rate = 40, From = Emitter.Circle(0.42f), Lifetime = (0.6f, 1.1f), Speed = 0.2f,
                Size = (0.7f, 1.3f), Angle = (0, 360), Spin = (-60, 60), Order = 19,
                Colors = new Gradient(Color.Hex("#C8B0B0"), Color.Hex("#3A2A30")).Fade((0, 0), (0.3f, 0.6f), (1, 0)),
            };
            // The sparks start on a rim of radius 1.6 and fly inwards at 2.2 for 0.7 seconds. That
            // is 1.54, so they end just short of the middle.
            var healing = new Particles("engine/glow")
            {
                PlayOnEnable = false, Rate = 24, From = Emitter.Circle(1.6f, 1), Lifetime = 0.7f, Speed = -2.2f, Size = (0.14f, 0.3f),
                Colors = new Gradient(Color.Hex("#FF6A2A"), Color.White), InWorld = false, Look = BossKit.Light, Order = 20,
            };
            var shield = new TZShield { boss = boss, modsHeal = [heart], maxSize = 2.4f, maxTimeHeal = 4, particlesHeal = [healing] };
            // Starts switched off. Phoenix.Rise turns it on through shield.Host, which is this
            // object.
            var cocoon = new SceneObject("Ashes", active: false)
            {
                shield, ash, new SpriteRenderer("enemies/shield") { Size = new(1.15f), Color = Color.Hex("#FFB090"), Order = 18 },
                new AudioSource { Clip = "Shield Down", PlayOnEnabled = true },
            };
            body.Add(cocoon);
            body.Add(new SceneObject("Healing") { healing });
            body.Add(new Phoenix { shield = shield, heart = heart, left = difficulty == 3 ? 2 : 1 });
            // The cocoon hangs on the body and not on the heart, so a heart that breaks while it
            // heals has to switch it off here.
            heart.invokeOnDes += () => cocoon.SetActive(false);
            Rekindle(boss, body);
        },
    };

    /// <summary>Each beat of a wing of flame sheds feathers, and those of the other side fall into their gaps.</summary>
    static BossAttack Feathers => new("Blaze", static () => new QorSinWaveBulletNwayShot
    {
        _BulletPrefab = EnemyBulls.Heat, _BulletNum = 8, _WayNum = 4, _BetweenAngle = 19, _WaveRangeSize = 26,
        _WaveSpeed = 3, _NextLineDelay = 0.45f, _BulletSpeed = 2.4f, shotAudioClip = "Enemy Shot 2",
    })
    { Gesture = Gestures.Beat, InTurn = true, Between = 1.3f, Lasts = 0.6f };

    /// <summary>What it has lost comes back as fire, which flickers when the heart is hit.</summary>
    static void Rekindle(WKBossController boss, SceneObject body)
    {
        var (heart, crest) = (boss.phase2Objs[0].hitFlash, body.Transform.Find("Crest").Host);
        SceneObject[] wings = [body.Transform.Find("BlazeR").Host, body.Transform.Find("BlazeL").Host];
        crest.Add(new WKAttachExistanceGrp { targets = wings });
        // The event turns on Crest alone, at 0.9, which is when the scale keys below leave zero:
        // move one and the other must follow. The wings are left to the group that the crest has
        // just been given.
        var rise = boss.anim.Clips.Find(static clip => clip.Name == "P2_In").Say(0.9f, "Charge")
            .At(0.9f, static (WKAnimEvent hub) => hub.OnEnableObject("Crest"));
        foreach (var flame in wings.Append(crest))
        {
            flame.SetActive(false);
            var look = flame.Transform.Find("Look").Host;
            var fire = look.Get<SpriteRenderer>();
            // The flames cannot be hit themselves, so each gets a copy of its own picture, one
            // order higher, in the look and colour of the heart's flash. WKAttachColor ties that
            // copy to the heart.
            var flicker = new SpriteRenderer { Picture = fire.Picture, FlipX = fire.FlipX, Order = fire.Order + 1, Look = heart.Look, Color = heart.Color };
            look.Add(new SceneObject("Flicker") { flicker, new WKAttachColor { target = heart, mine = flicker } });
            rise.Scale(flame.Name, (0, 0), (0.9f, 0), (1.4f, 1.25f), (1.8f, 1));
        }
    }

    /// <summary>Hides a part of the field, never a bullet.</summary>
    static BossAttack Mist => BossAttacks.Do("Head", static _ =>
    {
        TrapManager.InitInstance();
        TrapManager.instance.enemyMist.Active();
    }) with
    { Gesture = Gestures.Sway, Times = 2, Between = 0.5f, Warning = 0.5f, Lasts = 0.5f, Rest = 0.3f };

    /// <summary>
    /// The gesture and its second are spent even when Rise refuses, so the attack may pass without
    /// any healing.
    /// </summary>
    static BossAttack Ashes => BossAttacks.Do("Chest", static hub => hub.Get<Phoenix>().Rise()) with { Gesture = Gestures.Swell, Lasts = 1, Rest = 0.4f };

    sealed class Phoenix : Component
    {
        /// <summary>How much of its health the heart gets back while the ashes fall, once it has no more than that left.</summary>
        const float Share = 0.2f, NotAbove = 0.7f;

        public TZShield shield;
        public WKBaseModule heart;
        public int left;

        public void Rise()
        {
            // Refusing here costs no charge: with 1000 health at most, a heart at 701 keeps its
            // charge for a later Ashes, and one at 700 uses it.
            if (left == 0 || heart.hp > heart.maxHp * NotAbove)
                return;
            left--;
            // A share for each second of the healing: a heart of 1000 gets 1000 * 0.2 / 4 = 50. It
            // is set before the shield wakes. Starting from 0.7 or less, 0.2 more ends at 0.9 at
            // most, so the healing itself cannot overfill the heart.
            shield.healAmount = heart.maxHp * Share / shield.maxTimeHeal;
            shield.Host.SetActive(true);
        }
    }
}
