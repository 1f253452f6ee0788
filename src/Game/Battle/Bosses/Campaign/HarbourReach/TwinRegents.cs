/*
 * Makes the fight of level 16 out of the regent of level 12. The three templates call Pair, which
 * lets BossDesign.Slot make a slot from Design and sets it to spawn two bosses. Design takes parts
 * and phases from a MaskedRegent design but has its own health and Finish: first the regent's own,
 * then Share for size, colours, lower hands and crown, then Mourn for the clips and effects of the
 * survivor. During the fight SharedCrown passes the crown between the two.
 */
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
        twins.grief = true; // a third life follows theirs
        (twins.spawnCount, twins.duoBoss_posOffset, twins.duoBoss_posMult) = (2, new(1.5f, 0), 0.2f); // so their outer hands stay on the field
        if (difficulty == 1)
            (twins.bulletSpeedMult, twins.animSpeedMult) = (0.76f, 0.8f); // there are two of them
        return slot;
    }

    static BossDesign Design(int difficulty)
    {
        // MaskedRegent.Design makes a new object at each call, so the change to its phases below
        // does not reach the boss of level 12.
        var regent = MaskedRegent.Design(difficulty);
        // Put in the place of the old attack, so that the later ones keep their numbers: on
        // difficulty 1 the Tune taken over below disables number 3 of this phase, the noose, and
        // would hit another attack if the order changed.
        if (difficulty == 1)
            regent.Phases[2][0] = BossAttacks.Fan("Skull", ways: 5); // whoever is left fights on at once
        return new("MaskedRegent")
        {
            Health = difficulty == 1 ? 0.15f : 0.23f,
            Light = regent.Light, Size = regent.Size, Way = regent.Way, Pace = regent.Pace, Parts = regent.Parts, Phases = regent.Phases, Tune = regent.Tune,
            Finish = (boss, body) =>
            {
                // The new design has a Finish of its own, so the regent's must be called here, or
                // phase 2 would not be set angry.
                regent.Finish(boss, body);
                Share(boss, body);
                Mourn(boss, body);
            },
        };
    }

    static void Share(WKBossController boss, SceneObject body)
    {
        // The scale in grief is the inverse, about 1.79, and undoes this one: 0.56 * 1.79 = 1, the
        // size the regent has in level 12.
        boss.Transform.LocalScale = new(Size);
        (boss.grief_scale, boss.grief_hpMult) = (1 / Size, 1.3f);
        boss.grief_animSpdIncr = boss.grief_bulletSpdIncr = 0.2f;
        var bar = BossKit.Bar("Bar", new(0, -1.5f), 1.6f);
        boss.healthBar = bar.Get<WKProgressBar>();
        // The health bar hangs in the same group as the hands. The group starts inactive, and
        // SharedCrown turns it on when its boss has no sibling, so hands and bar appear together.
        var hands = new SceneObject("MoreHands", active: false) { LowerHand(1), LowerHand(-1), bar };
        // This comes before the loop, so that the group gets a ColorChange as well. What Mourn
        // adds comes after it and keeps its own colours.
        body.Add(hands);
        // The skull keeps its colour: turned it would be green, as what heals.
        foreach (var part in body.Transform.GetChildren())
            if (part.Host.Name != "Skull")
                part.Host.Add(new ColorChange { hue = 45 });
        // MoreHands is still inactive here, so inactive objects must be searched too, or its
        // ColorChange would be missing from the list.
        boss.colorChange = [.. body.AllInChildren<ColorChange>(inactive: true)];
        boss.colorChangeGroup = new() { presets = [new() { hue = 300 }], colorChanges = boss.colorChange };
        boss.grief_colorIndex = 0;
        boss.Host.Add(boss.colorChangeGroup);
        // The crown is found by the name that MaskedRegent gives the part; the two must stay the
        // same.
        boss.Host.Add(new SharedCrown { boss = boss, crown = body.Transform.Find("Crown").Host, hands = hands });
    }

    /// <summary>Who is left bows and weeps, and rises in the place of both.</summary>
    static void Mourn(WKBossController boss, SceneObject body)
    {
        const float Bow = 14, Sunk = -0.35f, Risen = 1.2f;
        var tears = new Particles("engine/glow")
        {
            PlayOnEnable = false, Loop = false, Duration = 1, Rate = 22, From = Emitter.Box(0.7f, 0.05f),
            Lifetime = (0.5f, 0.9f), Speed = 0.1f, Gravity = new(0, -5), Size = (0.1f, 0.2f),
            Colors = new Gradient(Color.White, Color.Hex("#FF8AE8")).Fade((0, 1), (1, 0)), Look = BossKit.Light, Order = 20,
        };
        // Two rings, 0.2 s apart. Within 0.6 s a ring grows from a tenth of its size to the full
        // 7, so the second is gone after 0.8 s.
        boss.grief_fxStart = new("engine/ring")
        {
            PlayOnEnable = false, Loop = false, Bursts = [new(0, 1), new(0.2f, 1)], From = Emitter.Circle(), Speed = 0,
            Lifetime = 0.6f, Size = 7, Sizes = new() { { 0, 0.1f }, { 1, 1 } },
            Colors = new Gradient(Color.White, Color.Hex("#FF3A8A")).Fade((0, 1), (1, 0)), Look = BossKit.Light, Order = 21,
        };
        // The spread runs the lambda at once, for 1 and for -1, and so both trails are added to
        // the body here, at x = 0.5 and -0.5.
        boss.grief_fxTrails = [.. new[] { 1, -1 }.Select(side =>
        {
            var trail = new Particles("engine/glow")
            {
                Rate = 14, From = Emitter.Circle(0.1f), Lifetime = (0.6f, 1), Speed = 0, Gravity = new(0, 0.6f), Size = (0.2f, 0.4f),
                Sizes = new() { { 0, 1 }, { 1, 0.2f } }, StartColor = Color.Hex("#8A5AC8").Fade(0.3f), Look = BossKit.Light, Order = -1,
            };
            body.Add(new SceneObject("Trail", at: new(0.5f * side, -1.2f)) { trail });
            return trail;
        })];
        boss.grief_fxTrailColor = Color.Hex("#FF4A7A").Fade(0.8f);
        boss.grief_sound = "Boss Roar";
        (boss.animPreGriefId, boss.grief_animId) = ("Mourn", "Rise");
        body.Add(new SceneObject("Tears", at: new(0, 0.2f)) { tears });
        body.Add(new SceneObject("Outcry") { boss.grief_fxStart });
        // Mourn ends bowed by 14 degrees and sunk by 0.35, just where Rise begins; with different
        // values the body would jump between the clips. The event finds the particles by the name
        // of their object, "Tears".
        boss.anim.Add(new Clip("Mourn", Risen).Turn("", (0, 0), (0.5f, Bow), (Risen, Bow)).Move("", (0, 0, 0), (0.5f, 0, Sunk), (Risen, 0, Sunk))
            .At(0.2f, static (WKAnimEvent hub) => hub.OnPlayParticle("Tears")));
        // It swings past upright, to -0.4 * 14 = -5.6 degrees at 0.7 s, before it stands straight.
        boss.anim.Add(new Clip("Rise", Risen).Turn("", (0, Bow), (0.7f, -0.4f * Bow), (Risen, 0)).Move("", (0, 0, Sunk), (0.8f, 0, 0.25f), (Risen, 0, 0))
            .Shake(0.6f, 0.4f)
            .At(Risen - 0.1f, static (WKAnimEvent hub) => BossKit.Open(hub.owner, 0)).Next("P0_S0").Blend(0.3f));
    }

    /// <summary>
    /// Side is 1 or -1 and mirrors the hand to x = 1.5 or -1.5. The gun hangs on the hand, and so
    /// comes and goes with MoreHands.
    /// </summary>
    static SceneObject LowerHand(int side)
    {
        var hand = BossKit.Picture("Look", "regent-hand", new(1.5f * side, -1.3f), 14, isLeft: side < 0);
        hand.Add(MiniBossKit.Held("Gun", MiniBossKit.Repeating(BossAttacks.Aim("").Shot(), 4, side > 0 ? 3 : 5), 0, -0.3f));
        return hand;
    }
}
