/*
 * Does each deed to the ship several times and checks that it shows the same signs and leaves the
 * state of the battle as it was. ShipSigns.See carries out a deed and returns the signs it saw as
 * text, which is compared with the text in the table. Look takes a picture of the resting ship and
 * screen, and Compare reports what differs from the picture before. Lose kills the ship and brings
 * it back, so that a deed is also cut short by a death. Findings are gathered in a list, and one
 * run names them all.
 */
namespace Torvane;

/// <summary>Whatever helps or troubles the ship does the same each time in a battle, and leaves nothing behind, also where a death cuts it short.</summary>
public class AgainTests
{
    /// <summary>
    /// These must be names from ShipSigns.All, since they are matched by name after a death. A sign
    /// that helps the ship, such as "safe", is not looked for there.
    /// </summary>
    static readonly string[] troubles = ["silent", "held", "ill", "hot or cold"];

    /// <summary>
    /// The last text is compared as a whole, so the order of the signs and the rounding count too.
    /// "evolved 6, silent 1.2, enemy held 6" stands for three signs, each with its measure behind
    /// it.
    /// </summary>
    static readonly (string Name, Action<ShipGame> Do, string Does)[] deeds =
    [
        ("a super power", static game => game.Ship.SuperPower(false, 0, 0), "super 10"),
        ("an evolution", static game => game.Ship.ActivateEvolve(true), "evolved 6, silent 1.2, enemy held 6"),
        ("the shield of ship 8", static game => game.Ship.ActiveShield(3, true), "safe 3"),
        ("the shield of ship 12", static game => game.Ship.ActiveShield12(3, true), "safe 3"),
        ("a lent shield", static game => game.Ship.LendShield(3), "safe 3"),
        ("golden wings", static game => game.Ship.ActiveShieldHawkWing(), "safe 8"),
        ("a bubble", static game => game.Ship.ActivateShieldBubble(true, 3), "safe 3, elements 3"),
        ("a safe zone", static game => game.Ship.ActiveSafeZone(0), "safe 3"),
        ("a dodge", static game => game.Ship.Evade(1, true), "half there 1"),
        ("a cloak", static game => game.Ship.EvadeFixedDuration(4, EvadeType.Cloak), "half there 4"),
        ("a glitch", static game => game.Ship.StartGlitching(), "safe 5, glitching 4"),
        ("an ice column", static game => game.Ship.ActivateIceColumn(), ""),
        ("a flame column", static game => game.Ship.InitFlameColumn(50), ""),
        ("an electric blast", static game => game.Ship.UseEmpBlast(3), "enemy held 3"),
        Booster(BoosterType.Bomb, static boosters => boosters.BoomClick(false, false), "safe 2, damage 1000"),
        Shield(ShieldType.Ice, "safe 10, elements 10, hot or cold 10"), Shield(ShieldType.Fire, "safe 10, elements 10, hot or cold 10"),
        Shield(ShieldType.LA, "elements 15, hot or cold 15"), Shield(ShieldType.Basic, "safe 10"),
        Booster(BoosterType.Support, static boosters => boosters.SupportClick(false), "super 9"),
        ("a chain", static game => game.Gun.FireChainLightning(game.Ship.Transform, 10, 3, true), "damage 10"),
        ("missiles", static game => game.Gun.FireMissileBarrage(10, 5, 0.1f, null, null, null, true), "damage 50"),
        ("a block of ice", static game => game.Ship.BeFrozenMove(), "silent 1.5, held 1.5"),
        ("a frozen weapon", static game => game.Gun.FreezeWeapon(2), "silent 2"),
        ("cold", static game => game.Ship.temperature = 29, "hot or cold 14.2"),
        ("heat", static game => game.Ship.temperature = 71, "hot or cold 14.2"),
        Debuff(PlayerDebuff.Disoriented, "ill 3"), Debuff(PlayerDebuff.Jammed, "silent 3, ill 3"), Debuff(PlayerDebuff.Corroded, "ill 3"),
        Debuff(PlayerDebuff.Disrupted, "silent 1, held 1, ill 3"), Debuff(PlayerDebuff.Fear, "silent 3, ill 3"), Debuff(PlayerDebuff.Slow, "held 3, ill 3"),
        Debuff(PlayerDebuff.Stun, "silent 3, held 3, ill 3"),
        ("a drone", static _ => BonusMiniController.ShowDrone(0), "company 14"),
        Wing(SuperWings.Angel, "super 12"), Wing(SuperWings.Hawk, "safe 8, super 10"), Wing(SuperWings.Carnival, "super 10, weapon +2"),
        Wing(SuperWings.Infinity, "super 10, enemy held 6"), Wing(SuperWings.XFire, "super 10, fire 6, damage 125"),
        Wing(SuperWings.FireAndIce, "super 10, fire 6, enemy held 6, damage 125"), Wing(SuperWings.Shield, "safe 8, super 10"),
        Wing(SuperWings.Eggbit, "safe 5, glitching 4, super 10"), Wing(SuperWings.Dragon, "super 10"),
        Wing(SuperWings.Phantom, "super 10, stronger 30", static () => ItemManager.SetSpaceshipSkinIndex(1, 3)),
    ];

    /// <summary>Made anew for each life, counted since something, or kept for the next time.</summary>
    static readonly string[] mayStay =
    [
        "Until", "EndTime", ".timeBubblePop", ".bubbleSeconds", ".celestialBlessingEnd", ".cooldownShield8", ".cooldownShield12", ".WaitShield8",
        ".WaitShield12", ".checkActive", "everActive", ".ship8_shieldStartDmg", ".timesDied", ".fadeTime", ".evolve_totalActiveTime", ".lastEvolveShipType",
        ".flameColumnDamage", ".timeplaySound", ".timeSuperFinal", ".timeEndSuper", ".currentSuperWing", ".stunDur", ".miniStunCooldown", ".lastMiniStun",
        ".ship5levelBull", ".bull6_injExp_dmg", ".bull7evolve_timeTillNextShot", ".ship9laserRayRadius", ".isFireShieldStart", ".isFireMain11",
        ".countSpecial11", ".dmgCurrent11", ".countHit13", ".timeCooldown13", ".shieldType", "/Label shown", "/Emp shown", "/Arming shown",
    ];

    /// <summary>The time of the battle, and a mark that moves when the weapon changes by what the ship takes.</summary>
    static readonly string[] clocks = ["/Head/Progress", "/Bottom/Power"];

    /// <summary>
    /// The booster is given before it is used, so that there is one to spend at each repetition.
    /// The support is set each time as well, because the support booster depends on a choice that
    /// an earlier deed could have changed.
    /// </summary>
    static (string, Action<ShipGame>, string) Booster(BoosterType kind, Action<ItemInGamePlay> use, string does) => ($"{kind}", _ =>
    {
        ItemManager.typeActiveSupport = (int)SupportType.CelestialBlessing;
        ItemInGamePlay.Instance.Give(kind);
        use(ItemInGamePlay.Instance);
    }, does);

    /// <summary>
    /// The kind is a setting of the gun and not an argument of the click, so it has to be set
    /// first.
    /// </summary>
    static (string, Action<ShipGame>, string) Shield(ShieldType kind, string does) => ($"a shield of {kind}", game =>
    {
        game.Gun.shieldType = kind;
        ItemInGamePlay.Instance.Give(BoosterType.Shield);
        ItemInGamePlay.Instance.InviClick(false);
    }, does);

    /// <summary>
    /// The debuff is asked for with a length of 3, which is why most of its signs read 3. Disrupted
    /// is silent and held for 1 and ill for the whole 3.
    /// </summary>
    static (string, Action<ShipGame>, string) Debuff(PlayerDebuff kind, string does) => ($"{kind}", game => game.Gun.ApplyDebuff(kind, 3), does);

    /// <summary>
    /// The wing is counted from 1 in the stored key and from 0 when it is equipped. It is owned and
    /// equipped before the super power starts, and "first" runs ahead of both, for the wing that
    /// also wants a certain skin.
    /// </summary>
    static (string, Action<ShipGame>, string) Wing(int wing, string does, Action first = null) => ($"wing {wing}", game =>
    {
        first?.Invoke();
        DecodeData.Set(GAMESTATE.SUPER_WING + wing, 1);
        ItemManager.SetSuperWingEquip(1, wing - 1);
        game.Ship.SuperPower(false, 0, 0);
    }, does);

    [Fact]
    public void Each_does_the_same_again_and_leaves_nothing()
    {
        using var game = new ShipGame();
        var enemy = StandingEnemy.Stand(3, 3);
        Lose(game); // some signs are only there from then on
        // The first picture is taken after a death, so that the signs a death brings along do not
        // count as left behind by the first deed.
        var before = Look(game);
        List<string> wrong = [];
        foreach (var (name, deed, does) in deeds)
        {
            // The second time finds what the first one used up or left on, and the third passes a
            // pause to the watch. The expected text is the same for the three of them.
            foreach (var time in new[] { "first", "second", "paused" })
                if (ShipSigns.See(game, enemy, deed, isPaused: time == "paused") is var seen && seen != does)
                    wrong.Add($"{name}, the {time} time: {seen}");
            // The new picture takes the place of the old one, so a trace is reported once, under
            // the deed that left it, and not again for those that follow.
            before = Compare(name, before, Look(game), wrong); // or the death before that
            // Half a second is shorter than most of the effects in the table, so the death falls
            // into the middle of them.
            deed(game);
            game.Run(0.5);
            Lose(game);
            // Lose has already run on for 1.2 seconds after the new life, so a trouble that still
            // holds has outlived the death.
            if (ShipSigns.All.Where(sign => sign.Holds(game)).Select(static sign => sign.Name).Intersect(troubles).ToArray() is { Length: > 0 } still)
                wrong.Add($"{name}, cut short by a death: still {string.Join(", ", still)}");
            // The watch runs once with nothing done and its result is dropped, so that the rest of
            // this deed is not measured with the next.
            ShipSigns.See(game, enemy, static _ => { });
        }
        Assert.True(wrong.Count == 0, string.Join("\n", wrong));
    }

    /// <summary>
    /// The pauses are part of it: half a second lets the death take its course before the new life
    /// is given, and 1.2 seconds let the ship settle before it is looked at.
    /// </summary>
    static void Lose(ShipGame game)
    {
        game.Ship.Die(true, "a test");
        game.Run(0.5);
        game.Battle.Relife(1);
        game.Run(1.2);
    }

    [Fact]
    public void Another_ship_leaves_nothing_to_the_one_that_follows()
    {
        using var game = new ShipGame();
        var enemy = StandingEnemy.Stand(3, 3);
        Lose(game);
        var before = Look(game);
        List<string> wrong = [];
        // The first ship is left out because it is the one that the others change back to.
        foreach (var ship in ShipModel.All.Skip(1))
        {
            var seen = ShipSigns.See(game, enemy, _ =>
            {
                // SetShip counts from 0, so the number is lowered by one, and 0 below is the first
                // ship.
                game.Ship.SetShip(ship.Number - 1, 3);
                game.Run(3);
                // In the table above an evolution of the first ship lasts 6, so changing back
                // after 3 seconds is meant to fall into a running one.
                game.Ship.ActivateEvolve(true);
                game.Run(3);
                game.Ship.SetShip(0, 3);
            });
            // The signs are sought by name within the text. "safe" is let through, the others
            // would be something the first ship has taken over.
            if (ShipSigns.All.Any(sign => sign.Name != "safe" && seen.Contains(sign.Name)))
                wrong.Add($"After ship {ship.Number}: {seen}");
            before = Compare($"Ship {ship.Number}", before, Look(game), wrong);
        }
        Assert.True(wrong.Count == 0, string.Join("\n", wrong));
    }

    /// <summary>The ship at rest: all that its battle notes about it, and what is shown round it.</summary>
    static Dictionary<string, object> Look(ShipGame game)
    {
        // Without a rest the pictures would differ by effects that are still running out.
        ShipSigns.Rest(game);
        var ship = ObjectState.Of(game.Ship.Host).Where(static one => (IsNote(one.Key) || IsShown(one.Key)) && !Array.Exists(mayStay, one.Key.EndsWith));
        // The name of the part is put before the key, so that equal paths in the two parts of the
        // screen stay apart.
        var screen = new[] { game.Battle.hud.Host, UIGameplay.instance.Host }.SelectMany(static part => ObjectState.Of(part)
            .Select(one => KeyValuePair.Create(part.Name + one.Key, one.Value)));
        // Children of the same name give the same key, and ToDictionary throws on a second one, so
        // the first is kept.
        return ship.Concat(screen.Where(static one => !Array.Exists(clocks, one.Key.Contains))).DistinctBy(static one => one.Key).ToDictionary();

        static bool IsNote(string what) => what.StartsWith(" Player") && !what.Contains(".sec"); // these are clocks

        // Which model or evolved form is visible goes with the ship that flies, so those two
        // branches are left out.
        static bool IsShown(string what) => what.EndsWith(" shown") && !what.StartsWith("/Ships/") && !what.StartsWith("/Evolve form/");
    }

    /// <summary>
    /// Walks through the keys of the earlier picture: a key that is new in the later one is not
    /// reported, and one that has vanished throws. The later picture is returned to serve as the
    /// next measure.
    /// </summary>
    static Dictionary<string, object> Compare(string name, Dictionary<string, object> before, Dictionary<string, object> after, List<string> wrong)
    {
        // The list pattern looks at the first character of the text, so values written with an
        // opening bracket are passed over, as "none" is.
        foreach (var (what, then) in before)
            if (!ObjectState.IsSame(then, after[what]) && then is not "none" && then as string is not ['[', ..]) // made when it is first needed
                wrong.Add($"{name} leaves {what}: {then}, now {after[what]}");
        return after;
    }
}
