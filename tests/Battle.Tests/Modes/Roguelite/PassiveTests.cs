/*
 * Takes the passive cards of a run without any screen and reads the ship's shared bonuses before
 * and after. Take puts a card on a scene object, starts it and sets its level, and then the tests
 * move the waves by hand through Mode.StartWave. All of them read the one ShipStatsManager, so a
 * bonus left by one card would count for the next. The last test therefore prepares the run anew
 * for each card and level, and the first compares differences only.
 */
namespace Torvane;

public class PassiveTests
{
    static RaduvizoZManager Mode => RaduvizoZManager.Instance;

    static ShipStatsManager Ship => ShipStatsManager.Instance;

    /// <summary>
    /// The scene object is built only when the card has none, so the same card can be taken again
    /// at another level. The level is set last, after the skill has started, and callers read the
    /// bonuses straight away.
    /// </summary>
    static T Take<T>(T skill, int level) where T : RaduvizoZSkill
    {
        if (skill.Host == null)
            new SceneObject("Skill") { skill }.Place();
        skill.Initialize(skill.Transform);
        skill.SkillExecute();
        skill.SkillLevel = level;
        return skill;
    }

    [Fact]
    public void What_a_card_promises_for_each_level_is_what_it_lends()
    {
        using var game = new TestGame();
        PassiveSkill[] cards =
            [new AmmoSpeedSkill(), new ShipCoreSkill(), new PowerfulRecipeSkill(), new RangeRecipeSkill(), new GoldCollectorSkill(), new EffectCoreSkill()];
        foreach (var card in cards)
        {
            // The cards are not stopped between turns, so only the rise counts. A card that lends
            // 30 at level 3 must say " 10% ", and the spaces keep 110% from passing for it.
            var before = Lent();
            Take(card, 3);
            Assert.Contains($" {(Lent() - before) / 3}% ", card.CardData.LocalizeDescription);
        }

        static float Lent() => Ship.BonusSpeed + Ship.BonusCoolDown + Ship.BonusDamage + Ship.BonusRange + Ship.BonusGold + Ship.BonusEffectTime;
    }

    /// <summary>Also the one that fell just before the card was taken.</summary>
    [Fact]
    public void The_hunt_counts_every_boss_that_fell()
    {
        using var game = new TestGame();
        Mode.Prepare(0);
        Mode.StartWave(8);
        // Wave 8 is still the current one here, yet the card at once lends one share, 10 and 8.
        // Wave 16 adds nothing, wave 17 the second share.
        Ship.Level = 8;
        var hunt = Take(new ThrillOfTheHuntSkill(), 5);
        Assert.Equal((10f, 8f), (Ship.BonusDamage, Ship.BonusEvade));
        Mode.StartWave(16);
        Assert.Equal((10f, 8f), (Ship.BonusDamage, Ship.BonusEvade));
        Mode.StartWave(17);
        Assert.Equal((20f, 16f), (Ship.BonusDamage, Ship.BonusEvade));
        hunt.Stop();
        Assert.Equal((0f, 0f), (Ship.BonusDamage, Ship.BonusEvade));
    }

    [Fact]
    public void Mines_burn_longer_with_the_core_that_is_taken_after_them()
    {
        using var game = new TestGame();
        Mode.Prepare(0);
        NanoMineSkill.Build(out var mines).Place();
        Take(mines, RaduvizoZSkill.MAX_LEVEL);
        // The effects are fetched once and read again after UpdateProperty, so the longer time has
        // to appear in this same collection. The bonus is in percent: 40 gives 1.4 times the time.
        var burn = mines.objCon.Data[0][0].AOEDamage.effects;
        var before = burn[0].Time;
        Ship.BonusEffectTime = 40;
        mines.UpdateProperty();
        Assert.Equal(before * 1.4f, burn[0].Time, 3);
    }

    /// <summary>What a card has brought after 17 waves, each with a hit that takes all but the last life, at its first level and at its last.</summary>
    [Fact]
    public void Each_passive_helps_from_wave_to_wave_and_takes_back_what_it_lent()
    {
        using var game = new TestGame();
        (PassiveSkill Card, string First, string Last)[] rows =
        [
            (new AmmoSpeedSkill(), "speed 10", "speed 50"), (new ShipCoreSkill(), "cooldown 3", "cooldown 15"),
            (new RangeRecipeSkill(), "range 10", "range 50"), (new EffectCoreSkill(), "effects 8", "effects 40"),
            (new PowerfulRecipeSkill(), "damage 8", "damage 40"), (new GoldCollectorSkill(), "gold 8", "gold 40"),
            (new EnergyRecipeSkill(), "life 1", "life 9"), (new RegenModuleSkill(), "2 heals", "8 heals"), (new SpectrePlateSkill(), "5 plates", "28 plates"),
            (new ThrillOfTheHuntSkill(), "damage 12, evading 8", "damage 20, evading 16"), (new BattleFurySkill(), "damage 2", "damage 10"),
        ];
        List<string> wrong = [];
        foreach (var (card, first, last) in rows)
            foreach (var (level, gives) in new[] { (1, first), (RaduvizoZSkill.MAX_LEVEL, last) })
            {
                Ship.OnReleaseGame();
                Mode.Prepare(0);
                Mode.StartWave(1);
                Take(card, level);
                var (heals, armor) = (0, 0);
                for (var wave = 2; wave <= 17; wave++)
                {
                    // Life is put back to 1 before each of the 16 waves, so every wave has
                    // something to heal and only what StartWave gives is added.
                    Ship.Hp = 1;
                    var life = Ship.Hp;
                    Mode.StartWave(wave);
                    heals += Ship.Hp - life;
                    // This sums the plates held at each start of a wave, not those newly given:
                    // one that stays for three starts counts three times.
                    armor += Ship.Armor;
                }
                var given = Lent();
                if (heals > 0)
                    given.Add($"{heals} heals");
                if (armor > 0)
                    given.Add($"{armor} plates");
                // The order is that of the list in Lent, then heals, then plates, and the expected
                // texts must keep it. Mismatches are gathered, so that one run names every card
                // that is off.
                if (string.Join(", ", given) != gives)
                    wrong.Add($"{card.Arm} {level}: {string.Join(", ", given)}");
                card.Stop();
                if (card is not GoldCollectorSkill && Lent().Count > 0) // the pay is reckoned afterwards
                    wrong.Add($"{card.Arm} {level} keeps {string.Join(", ", Lent())}");
            }
        Assert.True(wrong.Count == 0, string.Join("\n", wrong));

        static List<string> Lent() => [.. new (string Name, float Share)[]
        {
            ("damage", Ship.BonusDamage), ("cooldown", Ship.BonusCoolDown), ("speed", Ship.BonusSpeed), ("effects", Ship.BonusEffectTime),
            ("gold", Ship.BonusGold), ("range", Ship.BonusRange), ("evading", Ship.BonusEvade), ("life", Ship.BonusMaxHp),
        }.Where(static one => one.Share != 0).Select(static one => $"{one.Name} {one.Share:0.#}")];
    }
}
