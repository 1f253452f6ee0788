/*
 * Strikes a ship with the attacks marked by AttacksAttribute, then with drones, traps and helpful
 * gifts, and writes one line on what came of each. Suffer resets the field, strikes, steers the
 * ship towards whatever is near and gathers the effects. Fire measures the ship's own shots before
 * the first attack and again after each, so that an attack which leaves the weapon changed is
 * noticed. Hear fills the shared list of hits from the log while the game runs. Kept gets the
 * lines together, after the last attack.
 */
using System.Text.RegularExpressions;

namespace Torvane.Tests;

/// <summary>
/// What each attack does to a ship that seeks whatever could hurt it, or help it, and to the enemies around: they fall after a while. The file says when the ship
/// was hit for the first time, how often, and what else has come over it. See <see cref="Kept"/>.
/// </summary>
public sealed partial class AttackHarmTests : IDisposable
{
    /// <summary>
    /// The field is looked at five times a second, 12 frames apart. Silence, Longest and
    /// EnemiesFall are in seconds and are multiplied by PerSecond before they are compared with a
    /// step.
    /// </summary>
    const int PerSecond = 5, Silence = 3, Longest = 26, EnemiesFall = 5, Many = 20;
    const float Tough = 1e7f;

    static readonly (string Change, Func<Enemy, bool> IsOn)[] changes =
    [
        ("shielded", static enemy => enemy.isShield), ("with frost", static enemy => enemy.isFrozenAttack), ("with bombs", static enemy => enemy.isFireBomb),
        ("behind a beam", static enemy => enemy.hasLaserShield), ("with fragments", static enemy => enemy.deadFragBuffs > 0),
    ];

    readonly TestGame game = TestBattle.Load();
    readonly List<string> hits = [];

    /// <summary>Where the ship is, if it seeks nothing.</summary>
    Vector2? stays;

    /// <summary>
    /// The game is loaded by the field's initializer, which runs before this body, so the managers
    /// and the player can be reached here.
    /// </summary>
    public AttackHarmTests()
    {
        TrapManager.InitInstance();
        GameManager.state = GameManager.State.Playing;
        LevelManager.Instance.On = false; // no waves
        Player.Instance.canDie = false;
        game.Run(4);
        WKDebug.publicLogExtra = true; // the ship tells each hit
        Log.Written += Hear;
    }

    static Player Ship => Player.Instance;

    static PlayerController Gun => PlayerController.Instance;

    static PVPBaseController Match => PvPGameFlowHandler.Instance.PVPController;

    public void Dispose()
    {
        // The event is static: without this the finished test would go on hearing lines from later
        // games.
        Log.Written -= Hear;
        game.Dispose();
    }

    /// <summary>
    /// The group is lazy and ends before " wi:" or " (", if either follows, so "Player Die False TH
    /// Laser (3)" would give "Laser".
    /// </summary>
    [GeneratedRegex("^Player Die False (?:TH )?(.*?)(?: wi:.*| \\(.*)?$")]
    private static partial Regex Hit();

    void Hear(LogLine line)
    {
        if (Hit().Match(line.Text) is { Success: true } hit)
            hits.Add(hit.Groups[1].Value.Trim());
    }

    [Fact]
    public void Who_flies_into_each_attack_suffers_what_he_did()
    {
        var traps = TrapManager.instance;
        var attacks = new List<(string Name, Action Strike)>();
        // A method with several marks is tried once, under the first of them. Sorting keeps the
        // lines in the same order from run to run.
        foreach (var (mark, _) in Marked.Methods<AttacksAttribute>().DistinctBy(static one => one.Method).OrderBy(static one => (one.Mark.Type, one.Mark.Number, one.Mark.Skin)))
        {
            var attack = mark.Type == PvpAttackType.Ship ? PvpAttack.OfShip(mark.Number, 0, expertSkill: mark.Skin) : PvpAttack.Of(mark.Type, mark.Number);
            var name = $"{mark.Type} {mark.Number}{(mark.Skin > 0 ? $" in look {mark.Skin}" : "")}";
            var strongest = mark.Skin == 7 ? 13 : 2;
            attacks.Add((name, () => attack.Strike(strongest)));
            if (mark.Skin is 5 or 7)
                attacks.Add(($"{name}, at first", () => attack.Strike(0)));
            if (mark.Skin is 5 or 7 && mark.Number is 6 or 8 or 12) // what it does to enemies
                attacks.Add(($"{name}, of a champion", () => StrikeAsChampion(attack, strongest)));
            if (mark.Skin is 5 or 7 && mark.Number == 5) // its lightning crosses the field
                attacks.Add(($"{name}, who stays before it", () => StrikeAt(new(0, 4), attack, strongest)));
        }
        for (var drone = 1; drone <= DronePVPSkill.Count; drone++)
        {
            // The strikes run only after the loop, and a lambda shares the loop's own variable.
            // Without this copy each would strike with the number at which the loop ended.
            var number = drone;
            var skin = DroneTrick.Has(drone, 4) ? 4 : 2; // those with a trick of their own
            attacks.Add(($"Drone {drone} in look {skin}", () => traps.ActiveSkillDrone(number, isTry: true, skin, 0)));
        }
        for (var kind = 0; kind < 10; kind++)
        {
            var number = kind;
            attacks.Add(($"Trap {kind} of late levels", () => traps.ActiveTrap(number)));
        }
        attacks.Add(("Hearts", traps.trapAngelHeart.ActivateMain));
        attacks.Add(("A great heart", traps.trapAngelHeart.ShootSup));
        attacks.Add(("Shields of the turkey", () => traps.trapChickenRain.ActivateSupport(false)));
        attacks.Add(("Presents", () => traps.trapChristmasGift.Active(false)));
        // The measure for all later calls of Fire. It has to be taken before anything strikes.
        var before = Fire();
        List<string> found = [$"Nothing: {Suffer(static () => { })}"];
        foreach (var (name, strike) in attacks)
        {
            found.Add($"{name}: {Suffer(strike)}");
            // Suffer leaves the weapon banned and the attack's traces in place; Fire clears what
            // Clear knows of, so a difference of 15% or more comes from something that outlasts
            // it.
            var now = Fire();
            Assert.True(MathF.Abs(now - before) < before * 0.15f, $"After \"{name}\" the ship's shots do {now} where they did {before}.");
        }
        Kept.Check("Attacks", "Suffered", found);
    }

    /// <summary>
    /// The champion's rules are set within the strike, because Suffer calls Clear just before it,
    /// and Clear sets them back to null.
    /// </summary>
    static void StrikeAsChampion(PvpAttack attack, int level)
    {
        Match.mPvPGameConfig = DuelKind.Two.Ask(PVPType.PvP1vs1Champion);
        attack.Strike(level);
    }

    /// <summary>
    /// Like the champion's rules, the place has to be set within the strike, after Clear has
    /// forgotten the last one.
    /// </summary>
    void StrikeAt(Vector2 at, PvpAttack attack, int level)
    {
        stays = at;
        attack.Strike(level);
    }

    string Suffer(Action strike)
    {
        // The same seed before each attack makes its random draws independent of the attacks tried
        // before it.
        Rand.Seed(1);
        Clear();
        hits.Clear();
        // Two rows of four: x is -2.4, -0.8, 0.8 and 2.4, and y is 2 or 3.5, as i / 4 is a whole
        // division.
        Enemy[] enemies = [.. Enumerable.Range(0, 8).Select(static i => Target(new(i % 4 * 1.6f - 2.4f, 2 + i / 4 * 1.5f)))];
        (Gun.levelBull, Gun.shootBanned) = (8, false);
        Ship.safeSpaceShip8.SetActive(true); // its shield is only seen, so that it keeps nothing off
        strike();
        var (first, last, coldest, hottest, goo, safe, silent) = (0, 0, Player.TEMPERATURE_DEFAULT, Player.TEMPERATURE_DEFAULT, 0f, 0, 0);
        SortedSet<string> more = [];
        Dictionary<string, int> most = [];
        // Goes on until nothing has been near for 15 steps, counted from step 30 at the earliest,
        // so that effects which follow the enemies' fall at step 25 are still seen. A quiet attack
        // thus ends after step 44, and a restless one after step 129.
        for (var step = 1; step < Longest * PerSecond && step - Math.Max(last, (EnemiesFall + 1) * PerSecond) < Silence * PerSecond; step++)
        {
            var places = Places().ToArray();
            // A ship that is still safe counts as activity too, so that the time of its safety is
            // counted to the end, up to the longest run.
            if (places.Length > 0 || Ship.isInvul)
                last = step;
            // Flies to the nearest place, held a little within the bounds that Places allows. With
            // nothing there it returns to (0, -3); a place in stays overrules both.
            Ship.Transform.Position = stays ?? (places.Length == 0 ? new(0, -3)
                : Vector2.Clamp(places.MinBy(static at => Vector2.DistanceSquared(at, Ship.Transform.Position)), new(-3.2f, -6), new(3.2f, 5)));
            game.Step(60 / PerSecond);
            // Steps start at 1, so 0 can mean that no hit has come yet.
            if (hits.Count > 0 && first == 0)
                first = step;
            (coldest, hottest, goo) = (Math.Min(coldest, Ship.temperature), Math.Max(hottest, Ship.temperature), Math.Max(goo, Ship._gooAmount));
            safe += Ship.isInvul ? 1 : 0;
            silent += Gun.isFrozen ? 1 : 0;
            more.UnionWith(Enum.GetValues<PlayerDebuff>().Where(static debuff => debuff != 0 && Gun.HasDebuff(debuff)).Select(static debuff => $"{debuff}"));
            // Keeps the highest number of enemies that had the change at the same time, since it
            // may be gone again by the end.
            foreach (var (change, isOn) in changes)
                most[change] = Math.Max(most.GetValueOrDefault(change), enemies.Count(isOn));
            // Twice their life, dealt once, so that attacks that act through enemies also show
            // what happens when these fall.
            if (step == EnemiesFall * PerSecond)
                foreach (var enemy in enemies)
                    enemy.TakeDamageByLazer(2 * Tough, 0, DamageType.Beam, 1);
        }
        Gun.shootBanned = true;
        // Some may be gone since their fall, which OrNull allows for.
        Array.ForEach(enemies, static enemy => enemy.OrNull()?.Host.Destroy());
        more.UnionWith(most.Where(static change => change.Value > 0).Select(static change => $"{change.Value} enemies {change.Key}"));
        if (Gun.levelBull != 8)
            more.Add($"weapon {Gun.levelBull}");
        if (MathF.Abs(coldest - Player.TEMPERATURE_DEFAULT) > 1)
            more.Add($"down to {coldest:0}°");
        if (MathF.Abs(hottest - Player.TEMPERATURE_DEFAULT) > 1)
            more.Add($"up to {hottest:0}°");
        if (goo > 0.05f)
            more.Add($"goo {goo:0.#}");
        if (TrapManager.instance.trapAngelHeart is { TotalHeart: > 0 } hearts)
            more.Add($"{hearts.TotalHeart} hearts");
        if (TrapManager.instance.trapChickenRain is { shieldStack: > 0 } rain)
            more.Add($"{rain.shieldStack} shields");
        // A whole division: 7 steps give 1 s, and fewer than 5 give 0 s, though the line is still
        // written.
        if (silent > 0)
            more.Add($"weapon silent for {silent / PerSecond} s");
        if (!Ship.safeSpaceShip8.ActiveSelf)
            more.Add("shield taken");
        if (safe > 0)
            more.Add($"safe for {safe / PerSecond} s");
        // Above 20 the count is rounded down to a multiple of 20, so 47 hits read as 40 and small
        // shifts don't change the text. The first step becomes seconds: 7 gives 1.4. The rest
        // follows in the set's sorted order.
        return string.Join(", ", (string[])[hits.Count == 0 ? "no hit" : $"{(hits.Count > Many ? hits.Count / Many * Many : hits.Count)} hits from second {first / (float)PerSecond:0.#}", .. more]);
    }

    /// <summary>Where something could hit the ship now, or is marked, or falls as a present.</summary>
    static IEnumerable<Vector2> Places() =>
        Scenes.FindAll<Collider>().Where(static area => area.Running && area.Host.Tag is "Ebull" or "poison" or "hollow" or Warnings.Tag && area.Host.Layer == Layers.EnemyBullet).Select(static area => area.Transform.Position)
            .Concat(Scenes.FindAll<MarkedStrike>().Select(static strike => strike.Transform.Position))
            .Concat(Scenes.FindAll<GiftDrop>().Where(static gift => gift.Running).Select(static gift => gift.Transform.Position))
            .Where(static at => MathF.Abs(at.X) < 3.4f && at.Y is > -6.2f and < 5.2f);

    static Enemy Target(Vector2 at)
    {
        var enemy = Content.Load("Pools/EnemyNew").Make(at).Get<Enemy>(); // a new one, as it never comes back
        enemy.SetHp(Tough);
        (enemy.enableDamage, enemy.isFire) = (true, true);
        return enemy;
    }

    /// <summary>
    /// Takes back what an earlier attack may have left on ship, weapon and match. It also forgets
    /// stays and the match's rules, so whatever a strike needs of these must be set afterwards.
    /// </summary>
    void Clear()
    {
        foreach (var debuff in Enum.GetValues<PlayerDebuff>())
            Gun.RemoveDebuff(debuff);
        Ship.ClearInvulStatus();
        Ship.temperature = Player.TEMPERATURE_DEFAULT;
        (TrapManager.instance.trapAngelHeart.TotalHeart, TrapManager.instance.trapChickenRain.shieldStack) = (0, 0);
        (Match.mPvPGameConfig, stays) = (null, null);
    }

    /// <summary>What the ship's shots do to something before it in some seconds.</summary>
    float Fire()
    {
        Rand.Seed(1);
        Clear();
        (Gun.levelBull, Gun.shootBanned) = (8, false);
        Ship.Transform.Position = new(0, -3);
        var enemy = Target(new(0, 1));
        game.Run(6);
        Gun.shootBanned = true;
        // The enemy starts with Tough as its life, so what is missing is what the shots did in six
        // seconds.
        var harm = Tough - enemy.hp;
        enemy.Host.Destroy();
        // With the weapon banned, a second passes before the next attack begins, so that shots
        // still under way can leave.
        game.Run(1);
        return harm;
    }
}
