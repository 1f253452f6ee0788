namespace Torvane;

/// <summary>The bosses of level 16: two regents and one crown. When one has fallen the other rises as large as both, with four hands.</summary>
static class TwinRegents
{
    const float Size = 0.56f;

    [Template("DataBossCampaign/LevelBoss16-1")]
    static SceneObject Medium() => Pair(1);

    [Template("DataBossCampaign/LevelBoss16-2")]
    static SceneObject Hard() => Pair(2);

    [Template("DataBossCampaign/LevelBoss16-3")]
    static SceneObject Crazy() => Pair(3);

    static SceneObject Pair(int difficulty)
    {
        var slot = BossDesign.Slot(16, Design, difficulty);
        var twins = slot.Get<WKBossVariant>();
        (twins.spawnCount, twins.duoBoss_posOffset, twins.duoBoss_posMult) = (2, new(1.5f, 0), 0.2f); // so their outer hands stay on the field
        if (difficulty == 1)
            (twins.bulletSpeedMult, twins.animSpeedMult) = (0.76f, 0.8f); // there are two of them
        return slot;
    }

    static BossDesign Design(int difficulty)
    {
        var regent = MaskedRegent.Design(difficulty);
        if (difficulty == 1)
            regent.Phases[2][0] = BossAttacks.Fan("Skull", ways: 5); // whoever is left fights on at once
        return new("MaskedRegent")
        {
            Health = difficulty == 1 ? 0.15f : 0.23f,
            Light = regent.Light, Size = regent.Size, Way = regent.Way, Pace = regent.Pace, Parts = regent.Parts, Phases = regent.Phases,
            Finish = (boss, body) =>
            {
                regent.Finish(boss, body);
                Share(boss, body);
            },
        };
    }

    static void Share(WKBossController boss, SceneObject body)
    {
        boss.Transform.LocalScale = new(Size);
        (boss.grief_scale, boss.grief_hpMult) = (1 / Size, 1.3f);
        boss.grief_animSpdIncr = boss.grief_bulletSpdIncr = 0.2f;
        var bar = BossKit.Bar("Bar", new(0, -1.5f), 1.6f);
        boss.healthBar = bar.Get<WKProgressBar>();
        var hands = new SceneObject("MoreHands", active: false) { LowerHand(1), LowerHand(-1), bar };
        body.Add(hands);
        // The skull keeps its colour: turned it would be green, as what heals.
        foreach (var part in body.Transform.GetChildren())
            if (part.Host.Name != "Skull")
                part.Host.Add(new ColorChange { hue = 45 });
        boss.colorChange = [.. body.AllInChildren<ColorChange>(inactive: true)];
        boss.colorChangeGroup = new() { presets = [new() { hue = 300 }], colorChanges = boss.colorChange };
        boss.grief_colorIndex = 0;
        boss.Host.Add(boss.colorChangeGroup);
        boss.Host.Add(new SharedCrown { boss = boss, crown = body.Transform.Find("Crown").Host, hands = hands });
    }

    static SceneObject LowerHand(int side)
    {
        var hand = BossKit.Picture("Look", "regent-hand", new(1.5f * side, -1.3f), 14, isLeft: side < 0);
        hand.Add(MiniBossKit.Held("Gun", MiniBossKit.Repeating(BossAttacks.Aim("").Shot(), 4, side > 0 ? 3 : 5), 0, -0.3f));
        return hand;
    }
}
