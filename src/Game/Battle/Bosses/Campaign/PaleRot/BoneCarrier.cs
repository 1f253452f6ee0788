namespace Torvane;

/// <summary>
/// The boss of level 116: a ship of ribs whose crew does not stay dead. It raises them from two coffins; without those they mend its piers; and at
/// last the skull on the bridge feeds them its own life.
/// </summary>
static class BoneCarrier
{
    [Boss(116)]
    static BossDesign Design(int difficulty) => new("BoneCarrier")
    {
        Light = "#D05AFF",
        Size = new(3.4f, 2),
        Way = [new(0, 3.4f), new(-0.6f, 3.6f), new(0.6f, 3.6f), new(0, 3.1f)],
        Pace = 1,
        Parts =
        [
            new("Spine", "bone-spine", 0, 0.2f, 2) { Beat = (0.015f, 2.6f) },
            new("Claw", "bone-claw", 2.15f, -0.05f, 4)
            {
                Twice = true, Area = new(0.05f, 0, 0.95f, 1.2f), Phase = 1, Share = 0.12f, Muzzle = new(0.1f, -0.4f), Sway = (6, 2.4f),
            },
            new("Bay", "bone-bay", 1.2f, -0.1f, 7)
            {
                Twice = true, Area = new(0, 0, 0.95f, 1.1f), Phase = 0, Share = 0.13f, Muzzle = new(0, -0.1f), Sway = (3, 2.9f),
            },
            new("Head", "bone-head", 0, -0.15f, 10) { Area = new(0, 0, 1.1f, 1.4f), Phase = 2, Share = 0.5f, Muzzle = new(0, -0.4f), Sway = (2, 3.2f) },
        ],
        Phases =
        [
            [BossAttacks.Aim("Bay"), Raise(difficulty).First(), BossAttacks.Fan("Head", ways: 5)],
            [BossAttacks.Needles("Claw", 4), Raise(difficulty).Then(Mend).First() with { Rounds = 2 }, BossAttacks.Weave("Head")],
            [BossAttacks.Ring("Head"), Raise(difficulty).Then(Feed).First() with { Rounds = 2 }, Ribs(3), BossAttacks.Petals("Head")],
        ],
        Finish = (boss, body) =>
        {
            var crew = new Crew
            {
                boss = boss, crypt = Crypt.Of(difficulty == 3 ? 4 : 3, rest: 2),
                healer = new() { hpPercPerUnit = 1, bossHpSetter = new(), fxHeal = Mending(), seHeal = new() { clips = ["Heal"], volume = 0.7f } },
            };
            crew.crypt.calls = 3 + difficulty; // whoever always goes for the crew must win as well
            body.Add(crew.crypt.Host);
            body.Add(new SceneObject("Crew") { crew, crew.healer, crew.healer.bossHpSetter, new SceneObject("Mending") { crew.healer.fxHeal } });
            boss.phase2Objs[0].invokeOnDes += crew.crypt.Bury;
        },
    };

    static BossAttack Ribs(int pairs) => BossAttacks.Rank("Head", pairs, EnemyBulls.Blade, static x => 0.5f - x * x);

    static BossAttack Raise(int difficulty) => Call(static crew => crew.Raise()) with { Times = difficulty == 3 ? 2 : 1, Between = 2.4f };

    static BossAttack Mend => Call(static crew => crew.Mend()) with { Warning = 2.6f };

    static BossAttack Feed => Call(static crew => crew.Feed()) with { Warning = 1.4f };

    static BossAttack Call(Action<Crew> what) => BossAttacks.Do("Head", hub => what(hub.InChildren<Crew>())) with
    {
        Gesture = Gestures.Nod,
        Lasts = 0.3f,
        Rest = 1.2f,
    };

    /// <summary>Only healing is green.</summary>
    static Particles Mending() => new("engine/star")
    {
        PlayOnEnable = false, Loop = false, Duration = 0.8f, Rate = 40, From = Emitter.Box(4.4f, 1.4f),
        Lifetime = (0.5f, 0.9f), Speed = 0.2f, Gravity = new(0, 1.6f), Size = (0.15f, 0.35f),
        Colors = new Gradient(Color.Hex("#E8FFE0"), Color.Hex("#4AE88A")).Fade((0, 0), (0.2f, 1), (1, 0)), Look = BossKit.Light, Order = 16,
    };

    /// <summary>What the carrier and its dead do for each other.</summary>
    sealed class Crew : Component
    {
        const float Price = -3, Gift = 260, Least = 0.15f;

        public WKBossController boss;
        public Crypt crypt;
        public WKGroupHealer healer;

        Transform Bay(char side) => Transform.Parent.Find("Bay" + side);

        public void Raise()
        {
            SoundManager.instance.PlaySoundFx("Warp In", 0.8f);
            crypt.Raise(Bay('R').Position, Bay('L').Position);
        }

        /// <summary>The weakest part gains from each of them that lives.</summary>
        public void Mend()
        {
            healer.healers = crypt.raiser.enemies;
            healer.bossHpSetter.target = boss.phaseObjects[boss.currentPhase].Where(static part => part.hp > 0).MinBy(static part => part.hpPercent);
            healer.healerHpSetters =
                [.. healer.healers.Where(static riser => riser is { hp: > 0 }).Select(static riser => new WKSetEnemyHp { target = riser })];
            healer.Heal();
        }

        /// <summary>It loses some of its life, and each of them gains much.</summary>
        public void Feed()
        {
            var head = boss.phase2Objs[0];
            foreach (var riser in crypt.raiser.enemies)
                // It never gives the last that it has.
                if (riser is { Host.Active: true, hp: > 0 } && head.hpPercent > Least)
                {
                    new WKSetEnemyHp { target = riser, clamped = false }.SetHpPercent(Gift);
                    riser.Transform.ScaleTo(1.35f, 0.5f).With(Ease.OutBack);
                    new WKSetEnemyHp { target = head }.AddHpPercent(Price);
                }
            SoundManager.instance.PlaySoundFx("Evolve", 0.6f);
        }
    }
}
