/*
 * Tests for passive skill cards, which lend their bonuses through the shared ShipStatsManager.
 * Take puts a card to work at a given level, and the tests then read the ship's bonus values or
 * the skill's own data. Mode and Ship look their singletons up at each use, so a test has to
 * create its TestGame before it touches either.
 */
namespace Torvane;

public class PassiveTests
{
    static RaduvizoZManager Mode => RaduvizoZManager.Instance;

    static ShipStatsManager Ship => ShipStatsManager.Instance;

    static T Take<T>(T skill, int level) where T : RaduvizoZSkill
    {
        // A skill that already sits on a placed object, as the mines do, keeps its host; a bare
        // one gets a new object first, because Initialize needs its transform.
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
            // Cards from earlier rounds go on lending, so only the growth since this reading
            // belongs to the new card. Adding up all six bonuses spares the test from knowing
            // which one a card raises. A growth of 15 at level 3 has to appear as " 5% " in the
            // text, and the leading blank keeps "15%" from passing for it.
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
        Ship.Level = 8;
        var hunt = Take(new ThrillOfTheHuntSkill(), 5);
        Assert.Equal((10f, 8f), (Ship.BonusDamage, Ship.BonusEvade));
        // Starting wave 16 changes nothing yet. The second 10 and 8 come with wave 17, when 16
        // lies behind.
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
        // The reference is held across UpdateProperty, so the update has to write the new time
        // into these same effects; a replaced collection would leave the old time here.
        var burn = mines.objCon.Data[0][0].AOEDamage.effects;
        var before = burn[0].Time;
        // The bonus is a percentage: 40 makes the factor 1.4. It changes after the mines were
        // taken, so UpdateProperty has to run before the burn time follows.
        Ship.BonusEffectTime = 40;
        mines.UpdateProperty();
        Assert.Equal(before * 1.4f, burn[0].Time, 3);
    }
}
