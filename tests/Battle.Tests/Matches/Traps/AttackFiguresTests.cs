namespace Torvane.Tests;

/// <summary>
/// What each attack of other players puts on the field: how much harm for how long, where, with what pictures, and what it does to ship and enemies. The second
/// one does the same, and whatever grows is stronger. See <see cref="Kept"/>.
/// </summary>
public sealed class AttackFiguresTests : IDisposable
{
    const int PerSecond = 5, Silence = 4, Longest = 40;
    const float Edge = 3.6f;

    readonly TestGame game = TestBattle.Load();

    public AttackFiguresTests()
    {
        TrapManager.InitInstance();
        GameManager.state = GameManager.State.Playing;
        LevelManager.Instance.On = false; // no waves
        Player.Instance.SetInvul(100_000);
        PlayerController.Instance.shootBanned = true;
        game.Run(4);
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void Each_attack_does_what_it_did()
    {
        List<string> found = [];
        foreach (var (mark, method) in Marked.Methods<AttacksAttribute>().DistinctBy(static one => one.Method).OrderBy(static one => (one.Mark.Type, one.Mark.Number, one.Mark.Skin)))
        {
            var attack = mark.Type == PvpAttackType.Ship ? PvpAttack.OfShip(mark.Number, 0, expertSkill: mark.Skin) : PvpAttack.Of(mark.Type, mark.Number);
            found.Add(Tell($"{mark.Type} {mark.Number}{(mark.Skin > 0 ? $" in look {mark.Skin}" : "")}", attack.Strike, wait: 6,
                mark.Type == PvpAttackType.Booster ? [("of 3", 3), ("of 1", 1)] : mark.Skin == 7 ? [("at level 6", 6), ("at level 13", 13)] : [("evolved", 2)]));
        }
        Kept.Check("Attacks", "All", found);
    }

    [Fact]
    public void Each_drone_does_what_it_did()
    {
        List<string> found = [];
        for (var drone = 1; drone <= DronePVPSkill.Count; drone++)
            foreach (var skin in (int[])[2, 6])
                found.Add(Tell($"Drone {drone} in look {skin}", level => Assert.True(TrapManager.instance.ActiveSkillDrone(drone, isTry: true, skin, level)), grown: ("evolved", 2)));
        Kept.Check("Attacks", "Drones", found);
    }

    /// <summary>What comes again and again in a wave, and what is there once it is over.</summary>
    [Fact]
    public void Each_hazard_of_a_wave_does_what_it_did()
    {
        List<string> found = [];
        foreach (var name in Marked.Methods<TemplateAttribute>().Select(static one => one.Mark.Path).Where(static name => name != null && name.StartsWith("Hazards/", StringComparison.Ordinal)).Order())
        {
            SceneObject hazard = null;
            var during = Strike(() => hazard = Content.Load(name).Make(), wait: Longest);
            hazard.Destroy();
            game.Run(20); // what has begun still ends
            var after = Strike(static () => { }, wait: 10);
            found.Add($"{name["Hazards/".Length..]}: {during}{(after is { Harm: 0, Signs: "" } ? "" : $" | and after it: {after}")}");
        }
        Kept.Check("Attacks", "Hazards", found);
    }

    /// <summary>Once more, ever stronger, weaker after that, and as strong as nothing limits it. What is as before is left out.</summary>
    string Tell(string name, Action<int> strike, int wait = 0, params (string Name, int Level)[] grown)
    {
        var first = Strike(() => strike(0), wait);
        var (last, told) = (first, $"{name}: {first}");
        Add("again", 0, first);
        foreach (var (level, number) in grown)
            Add(level, number, last);
        var strongest = last;
        Add("weaker after that", 0, first);
        PvPGameFlowHandler.Instance.PVPController.mPvPGameConfig = DuelKind.Two.Ask(PVPType.PvP1vs1Champion);
        Add("of champions", grown[^1].Level, strongest);
        PvPGameFlowHandler.Instance.PVPController.mPvPGameConfig = null;
        return told;

        void Add(string what, int level, Figures before)
        {
            last = Strike(() => strike(level), wait);
            if (!IsLike(last, before))
                told += $" | {what}: {last}";
        }
    }

    /// <summary>Chance and the ship's place make a little difference.</summary>
    static bool IsLike(Figures one, Figures other) =>
        one.Signs == other.Signs && Math.Abs(one.Seconds - other.Seconds) <= 2 && Math.Abs(one.Harm - other.Harm) <= 5 + other.Harm / 5;

    /// <param name="Sides">How far it reaches to the left and to the right.</param>
    sealed record Figures(int Seconds, int Harm, int High, string Sides, string Signs)
    {
        public override string ToString() => $"{Seconds} s, {Harm} harm at {High}{Sides}, {Signs}";
    }

    /// <summary>Whatever could hit the ship now, or soon will.</summary>
    static IEnumerable<Component> Hazards() =>
    [
        .. Scenes.FindAll<Collider>().Where(static area => area.Running && area.Host.Tag == "Ebull"), .. Scenes.FindAll<MarkedStrike>(), .. Scenes.FindAll<AreaBlast>(),
        .. Scenes.FindAll<LineLaser>().Where(static beam => beam.Running && beam.Host.Active && (beam.mask & Layers.Mask(Layers.Player)) != 0),
    ];

    Figures Strike(Action strike, int wait)
    {
        Rand.Seed(1);
        var (ship, gun) = (Player.Instance, PlayerController.Instance);
        ship.Transform.Position = new(0, -3);
        foreach (var debuff in Enum.GetValues<PlayerDebuff>())
            gun.RemoveDebuff(debuff);
        strike();
        var (harm, y, last, lanes) = (0, 0f, 0, 0);
        SortedSet<string> more = [];
        var (left, right, mists) = (Edge, -Edge, 0);
        for (var step = 1; step < Longest * PerSecond && step - Math.Max(last, wait * PerSecond) < Silence * PerSecond; step++)
        {
            game.Step(60 / PerSecond);
            foreach (var hazard in Hazards())
            {
                (harm, last) = (harm + 1, step);
                y += hazard.Transform.Position.Y;
                var x = Math.Clamp(hazard.Transform.Position.X, -Edge, Edge);
                (left, right) = (Math.Min(left, x), Math.Max(right, x));
            }
            mists = Math.Max(mists, TrapManager.instance.trapDarkMist.darkMist.Count(static mist => mist.Active));
            lanes = Math.Max(lanes, Scenes.FindAll<SpriteRenderer>().Count(static sign => sign.Running && sign.Host.Active && (sign.Host.Name == "Line" || sign.Host.Tag == Warnings.Tag)));
            if (Scenes.FindAll<EBull>().Exists(static shot => shot.Running && shot.canPierceShield))
                more.Add("pierces");
            if (Scenes.FindAll<DronePVPSkill>().Count > 0)
                last = step;
            foreach (var sprite in Scenes.FindAll<SpriteRenderer>())
                if (sprite.Running && sprite.Host.Active && sprite.Picture?.Path is { } path && (path.StartsWith("rivals/", StringComparison.Ordinal) || path.StartsWith("traps/", StringComparison.Ordinal)))
                {
                    more.Add(path[(path.LastIndexOf('/') + 1)..]);
                    last = step;
                }
            more.UnionWith(Enum.GetValues<PlayerDebuff>().Where(debuff => debuff != 0 && gun.HasDebuff(debuff)).Select(static debuff => $"{debuff}"));
            var traps = TrapManager.instance;
            foreach (var (isOn, change) in new[] { (traps.isShield, $"{traps.maxEnemyShield} shields"), (traps.isFrozen, "frost"), (traps.isBombBullet, "bombs") })
                if (isOn)
                    (last, _) = (step, more.Add(change));
        }
        if (lanes > 0)
            more.Add($"{lanes} marked");
        if (mists > 0)
            more.Add($"{mists} mists");
        return new(last / PerSecond, harm, harm == 0 ? 0 : (int)MathF.Round(y / harm), harm == 0 ? "" : $" from {(int)MathF.Round(left)} to {(int)MathF.Round(right)}", string.Join(' ', more));
    }
}
