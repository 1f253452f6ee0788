/*
 * Checks the numbers behind a ship: how hits are shared between armor and life, how boosters and
 * talents add up, and which waves open gifts. The first tests take a bare ship from Fresh, which
 * prepares it without a scene and records the hits it reports. The last two go through the mode's
 * manager, where balances, talents and records are kept, and so call CheckingCurrentSeason first.
 */
using static Torvane.RaduvizoZ.CONSTANTS;

namespace Torvane;

public class ShipStatsTests
{
    /// <summary>Life, armor and the hit; what is left, and the hits that the screen hears of.</summary>
    [Theory]
    [InlineData(3, 2, 1, 3, 1, "ARMOR 1")]
    [InlineData(3, 2, 3, 2, 0, "ARMOR 2, HP 1")]
    [InlineData(3, 2, 2, 3, 0, "ARMOR 2")]
    [InlineData(3, 0, 5, 0, 0, "HP 5")]
    [InlineData(2, 0, -5, 3, 0, "")]
    public void Armor_goes_before_life(int hp, int armor, int damage, int hpLeft, int armorLeft, string heard)
    {
        using var game = new TestGame();
        var ship = Fresh(out var hits);
        ship.Hp = hp;
        ship.Armor = armor;
        // Setting up life and armor may already have been reported, so the list is emptied before
        // the hit that counts.
        hits.Clear();
        // A hit is a lower value given to Hp. With 3 life and 2 armor, a hit of 3 takes both armor
        // and one life. A rise counts as healing, stops at the full 3 and is not reported.
        ship.Hp -= damage;
        Assert.Equal((hpLeft, armorLeft, heard), (ship.Hp, ship.Armor, string.Join(", ", hits)));
    }

    [Fact]
    public void A_berserker_comes_back_once()
    {
        using var game = new TestGame();
        var ship = Fresh(out _);
        ship.AddTalentSkill(TALENT_SKILL.BERSERKER);
        // The first fall to zero is turned into one life and 100 bonus damage. The bonus must have
        // run out after 51 seconds, and the second fall is final.
        ship.Hp = 0;
        Assert.Equal((1, 100f), (ship.Hp, ship.BonusDamage));
        game.Run(51);
        Assert.Equal(0, ship.BonusDamage);
        ship.Hp = 0;
        Assert.Equal(0, ship.Hp);
    }

    [Fact]
    public void Of_two_boosters_the_higher_value_counts_and_the_later_end()
    {
        using var game = new TestGame();
        var ship = Fresh(out _);
        // Arguments are seconds, then value. The best value is 100 and the latest end 30 seconds,
        // so 100 still counts at 29 seconds, long after its own ten, and nothing is left at 31.
        ship.SetBooster(BOOSTER.ATTACK, 30, 50);
        ship.SetBooster(BOOSTER.ATTACK, 10, 100);
        ship.SetBooster(BOOSTER.ATTACK, 10, 20);
        game.Run(29);
        Assert.Equal(100, ship.BonusDamage);
        game.Run(2);
        Assert.Equal(0, ship.BonusDamage);
    }

    /// <summary>What talents give is counted anew each time, and nothing of a run stays.</summary>
    [Fact]
    public void Talents_neither_double_nor_get_lost()
    {
        using var game = new TestGame();
        RaduvizoZManager.CheckingCurrentSeason();
        var (mode, tree, ship) = (RaduvizoZManager.Instance, RaduvizoZTalent.Instance, ShipStatsManager.Instance);
        mode.SetXCoin(100, TransactionSource.None, "");
        mode.SetXSapphire(25, TransactionSource.None, "");
        Assert.False(tree.Learn(tree.TalentData[2][RaduvizoZTalent.Mid]));                     // the row below it is not learned yet
        Assert.True(tree.Learn(tree.TalentData[1][RaduvizoZTalent.Mid]));
        Assert.True(tree.Learn(tree.TalentData[2][RaduvizoZTalent.Mid]));
        Assert.True(tree.Learn(tree.TalentData[0][RaduvizoZTalent.Right]));
        Assert.True(tree.Learn(tree.TalentData[0][RaduvizoZTalent.Left]));
        Assert.False(tree.Learn(tree.TalentData[1][RaduvizoZTalent.Right]));                   // 5 sapphires are left
        // Three runs must start with equal numbers, although each is given bonuses of its own.
        // Talents that piled up, or bonuses that stayed, would show from the second round on.
        for (var run = 0; run < 3; run++)
        {
            mode.Prepare(0);
            Assert.Equal((4, 3f, 2, 1), (ship.Hp, ship.TalentATKBonus, ship.WeaponLevel, ship.GetWaveSkillPoint(0)));
            (ship.BonusDamage, ship.BonusGold, ship.BonusMaxHp, ship.Armor) = (40, 20, 2, 3);
            ship.OnReleaseGame();
            Assert.Equal((0f, 0f, 0, 0), (ship.BonusDamage, ship.BonusGold, ship.BonusMaxHp, ship.Armor));
        }
        game.Restart();
        RaduvizoZManager.CheckingCurrentSeason();
        RaduvizoZManager.Instance.Prepare(0);
        // The lessons cost 28 of 100 coins and 20 of 25 sapphires. Four life after the restart
        // shows that the talents were saved and are counted once.
        Assert.Equal((72, 5, 4), (RaduvizoZManager.Instance.XCoin, RaduvizoZManager.Instance.XSapphire, ShipStatsManager.Instance.Hp));
    }

    [Fact]
    public void Only_a_better_wave_is_a_record_and_opens_gifts()
    {
        using var game = new TestGame();
        RaduvizoZManager.CheckingCurrentSeason();
        var mode = RaduvizoZManager.Instance;
        mode.SetHighestWave(17, 0);
        mode.SetHighestWave(9, 0);
        // Wave 9 after wave 17 changes nothing. Two gifts are open, the pass makes them four, and
        // wave 32 opens all eight together with the next chapter.
        Assert.Equal((17, 2, 0), (mode.GetHighestWave(0), Open(), mode.HighestChapter));
        mode.SetXMapRewardIAP(true);
        Assert.Equal(4, Open());
        mode.SetHighestWave(32, 0);
        Assert.Equal((8, 1, true), (Open(), mode.HighestChapter, mode.IsCanClaimReward()));

        int Open() => mode.chapterData[0].rewards.Count(static reward => reward.State == REWARD_STATES.CAN_CLAIM);
    }

    static ShipStatsManager Fresh(out List<string> hits)
    {
        // A lambda cannot capture an out parameter, so it writes to a local that refers to the
        // same list.
        var heard = hits = [];
        RaduvizoZEvent.PublishPost(new UIRaduvizoZGameplay.Post { DamageReceiving = (damage, type) => heard.Add($"{type} {damage}") });
        var ship = ShipStatsManager.Instance;
        ship.Prepare();
        ship.OnStartGame();
        return ship;
    }
}
