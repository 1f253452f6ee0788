namespace Torvane;

/// <summary>
/// The boss of level 124: a wave with a shell. It strings nets across the field, open at one side each; without its curls it hides behind a
/// shield under which only its feet are bare; and at last it breaks, and floods the lower half of the field.
/// </summary>
static class TideBreaker
{
    [Boss(124)]
    static BossDesign Design(int difficulty) => new("TideBreaker")
    {
        Light = "#F08AE8",
        Size = new(3, 2.4f),
        Way = [new(0, 3.2f), new(-0.5f, 3.4f), new(0.5f, 3.4f), new(0, 3)],
        Parts =
        [
            new("Foot", "tide-foot", 0.42f, -0.55f, 2)
            {
                Twice = true, Area = new(0.7f, -0.62f, 0.7f, 0.9f), Phase = 1, Share = 0.07f, Muzzle = new(0.52f, -0.4f), Sway = (5, 2.1f),
            },
            new("Curl", "tide-curl", 0.82f, 0.36f, 4)
            {
                Twice = true, Area = new(0.5f, 0.6f, 1.5f, 1.3f), Phase = 0, Share = 0.08f, Muzzle = new(0.02f, 0.14f), Sway = (4, 2.8f),
            },
            new("Hull", "tide-hull", 0, 0, 6) { Muzzle = new(0, -0.66f), Beat = (0.015f, 2.6f) },
            new("Heart", "tide-heart", 0, 0, 8) { Area = new(0, 0, 0.55f), Phase = 2, Share = 0.7f, Muzzle = new(0, 0), Beat = (0.08f, 1) },
            new("Plate", "tide-plate", 0.01f, 0, 11) { Twice = true, BurstsAt = 2 },
        ],
        Phases =
        [
            [BossAttacks.Tide("Curl"), Nets, Breakers("Hull")],
            [BossAttacks.Aim("Foot"), Breakers("Hull"), Nets, BossAttacks.Blades("Foot")],
            [
                BossAttacks.Ring("Heart"), Nets.Then(BossAttacks.Aim("Heart")), BossAttacks.Crash("Heart"), Flooding,
                Breakers("Heart", rows: difficulty == 3 ? 3 : 2),
            ],
        ],
        Finish = (boss, body) =>
        {
            var flood = new SceneObject("Flood") { new Flood() };
            boss.Transform.Parent.Host.Add(flood);
            boss.phase2Objs[0].deactivateOnDes = [flood];
            // On Crazy a third row closes the way round the second.
            WKElectroMatrix[] rows = [Row(boss, 1, -3.6f), Row(boss, -1, -1.2f), .. difficulty == 3 ? [Row(boss, 1, 1.2f)] : Array.Empty<WKElectroMatrix>()];
            body.Add(new WKAnimEventRemote
            {
                methods = [new() { name = "cast", action = () => Array.ForEach(rows, row => NetTemplates.Cast(row, body.Transform.Position, default)) }],
            });
            BossKit.GiveShield(boss, body, new(0, 0.2f));
            foreach (var curl in boss.phase0Objs)
                curl.invokeOnDes += () => boss.EngageShield(boss.phase0Objs.All(static part => part.isDead));
            foreach (var foot in boss.phase1Objs)
                (foot.isShieldGen, foot.hitBox.On) = (true, false); // until then it must not catch what is meant for a curl
        },
    };

    /// <summary>Waves from shore to shore.</summary>
    static BossAttack Breakers(string from, int rows = 2) => BossAttacks.Rank(from, rows, EnemyBulls.Pearl, static x => 0.3f * MathF.Sin(x * 9));

    static BossAttack Nets => BossAttacks.Do("Hull", static hub => hub.Get<WKAnimEventRemote>().RemoteInvoke("cast")) with
    {
        Gesture = Gestures.Swell,
        Warning = 0.8f,
        Lasts = 5.4f,
        Rest = 0.6f,
    };

    static BossAttack Flooding => BossAttacks.Do("Heart", static hub => hub.owner.Transform.Parent.Host.InChildren<Flood>().Rise()) with
    {
        Gesture = Gestures.Swell,
        Warning = 0.5f,
        Lasts = Flood.Lasting,
        Rest = 0.4f,
    };

    /// <summary>Beside the boss: a net stays where it hangs when he moves on. It leaves a way round at one side.</summary>
    static WKElectroMatrix Row(WKBossController boss, int side, float height)
    {
        var net = NetTemplates.Make(stays: 1.8f,
            [[new(3.3f * side, height), new(1.5f * side, height + 0.5f), new(-0.1f * side, height - 0.3f), new(-1.5f * side, height + 0.2f)]]);
        boss.Transform.Parent.Host.Add(net.Host);
        foreach (var part in boss.childModules)
            part.invokeOnDes += () => net.Host.SetActive(false);
        return net;
    }
}
