/*
 * Checks how rewards are described to the player. Most tests look up a reward kind with
 * RewardText.Of and pass its parts through RewardText.Write, which gives the finished text that is
 * compared. The last one goes through the screens instead, from the reward window to the popup
 * that explains one item and back. Each test creates its own TestGame before it asks for any text.
 */
using static Torvane.TypeRewardAll;

namespace Torvane;

public class RewardTextTests
{
    [Theory]
    [InlineData(PIECE, "Legendary piece", "Type: Upgrade Item")]
    [InlineData(SKIN_SHIP_42, "Thunder King", "Ship skin")]
    [InlineData(SHIP_COSTUME_HALLOWEEN_9, "Halloween", "Costume for a ship: Glacier")]
    [InlineData(SKIN_SHIP_47, "Thunder Mirage", "Ship skin <color=yellow>(PvP)</color>")]
    [InlineData(DRONE3_SKIN2, "Sentry S2", "Drone skin <color=yellow>(PvP)</color>")]
    [InlineData(TWIN_POWER_14, "Twin Power S14", "Type: Booster")]
    [InlineData(DRONE2_SKIN1, "Firefly S1", "Drone skin")]
    [InlineData(ZAROZED_PARTGOLDEN610, "Zarozed Part X", "Phantom Assassin")]
    [InlineData(EVOLVE_STONE_4, "Evolve stone: Thunder Blade", "Type: Upgrade Item")]
    public void A_reward_tells_what_it_is(TypeRewardAll kind, string name, string type)
    {
        using var game = new TestGame();
        var text = RewardText.Of(kind);
        Assert.Equal((name, type), (RewardText.Write(text.Name), RewardText.Write(text.Type)));
    }

    /// <summary>From the day on which it comes to the level up to which it grows by itself: as the hangar shows it, and the battle counts it.</summary>
    [Theory]
    [InlineData(SKIN_SHIP_93, "+10–20% damage"), InlineData(SKIN_SHIP_46, "+45–90% damage"), InlineData(DRONE5_SKIN4, "+9–30% damage")]
    public void A_skin_tells_the_damage_that_it_adds(TypeRewardAll kind, string damage)
    {
        using var game = new TestGame();
        Assert.Contains(damage, RewardText.Write(RewardText.Of(kind).Detail), StringComparison.Ordinal);
    }

    [Fact]
    public void No_place_in_a_text_stays_empty()
    {
        using var game = new TestGame();
        // Kinds for which Of gives null are passed over. The parts are joined before Write, so one
        // search for a brace covers name, type, detail, bonus and source.
        var open = Enum.GetValues<TypeRewardAll>().Where(static kind => RewardText.Of(kind) is { } text && RewardText.Write(text.Name + text.Type + text.Detail + text.Bonus + text.Source).Contains('{'));
        Assert.Equal([], open);
    }

    [Fact]
    public void A_press_explains_a_reward_and_back_only_closes_that()
    {
        using var game = new TestGame();
        game.Load("Home");
        // Kinds and amounts are parallel arrays: three crystals become entry 0, which is pressed
        // below.
        UIRewardAll.ShowItem([(int)CRYSTAL], [3]);
        game.Run(2);
        var item = UIRewardAll.Instance.itemReward[0].itemBtn;
        game.Press(item);
        Assert.True(UIItemInfo.isShow);
        Assert.Equal("Crystal", UIItemInfo.Instance.txtName.Text);
        game.PressBack();
        Assert.False(UIItemInfo.isShow);
        // The second press of a double click reaches nothing below it.
        Assert.Null(Pointer.PlaceOf(item));
        Assert.True(UIRewardAll.IsShowing());
        // The popup was just seen closed, so the next check proves that gold opens none.
        UIItemInfo.Show(GOLD);
        Assert.False(UIItemInfo.isShow);
    }
}
