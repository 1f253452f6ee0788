/*
 * Grants rewards through RewardAllManager and looks at what is stored afterwards. The widest test
 * walks through all values of TypeRewardAll and holds CanGrant against the waiting table, which
 * names the kinds that must be refused. The others pin down stored keys, what an amount above one
 * does, that looks within a family differ, and how origins convert between enums. xUnit makes a
 * new instance for each case, so each has a TestGame of its own that Dispose ends.
 */
using static Torvane.TypeRewardAll;

namespace Torvane.Tests;

public sealed class RewardTests : IDisposable
{
    /// <summary>
    /// Field initialisers run before the constructor's body, so the game is there when
    /// LoadDataSprites is called.
    /// </summary>
    readonly TestGame game = new();

    public RewardTests() => ItemManager.LoadDataSprites();

    public void Dispose() => game.Dispose();

    /// <summary>Kinds that cannot be granted yet, by the feature that they wait for.</summary>
    static readonly Dictionary<string, Func<TypeRewardAll, bool>> waiting = new()
    {
        ["nothing: it stands for no reward"] = kind => kind is NONE or TEMP_498 or TEMP_499,
        ["nothing: whoever offers a random kind grants what was drawn"] = kind =>
            kind.ToString().Contains("RANDOM") || kind is OLD_WING_RANDOM,
        ["cards"] = kind => Starts(kind, "CARD_"),
        ["expert items"] = kind => Starts(kind, "EXPERT_"),
        ["golden ships"] = kind => Starts(kind, "GOLDEN_SHIP"),
        ["the board events"] = kind => (Starts(kind, "EVENT_L") || Starts(kind, "EVENT_MYSTICAL")) && !BrisaEventManager.counted.Contains(kind),
        ["the clan"] = kind => kind is CLAN_GOLD or CLAN_POINT,
        ["quests"] = kind => kind is DAILY_QUEST_POINT or WEEKLY_QUEST_POINT,
        ["the boss rush"] = kind => kind is BOSS_RUSH_POINT,
        ["VIP points"] = kind => kind is VIP_POINT,
        ["battle gear"] = kind => kind is TECH_CORE or QUARTZ or ONYX,
        ["a battle that uses missiles"] = kind => kind is ITEM_MISSILE,
    };

    /// <summary>
    /// The waiting table has to be exact in both directions: a kind that becomes grantable must
    /// leave it, and a new kind that is refused must be covered by an entry.
    /// </summary>
    [Fact]
    public void Every_kind_is_granted_or_refused()
    {
        var silent = new List<TypeRewardAll>();
        foreach (var kind in Enum.GetValues<TypeRewardAll>())
        {
            // Between two bools != is an exclusive or. It fails for a kind that can be granted
            // though it is listed, and for one that is refused though no entry claims it.
            Assert.True(RewardAllManager.CanGrant(kind) != waiting.Values.Any(waits => waits(kind)), $"{kind}");
            if (!RewardAllManager.CanGrant(kind))
                continue;
            // The store is emptied for each kind, since something already owned from an earlier
            // grant could make this one change nothing.
            WKEncryptedData.DeleteAll();
            var before = WKEncryptedData.GetDataString();
            // Names of origins that all kinds of stores know.
            var source = RewardName.Of(kind).Family == RewardFamily.Ship ? TransactionSource.NewbieEvent : TransactionSource.Event;
            Assert.True(RewardAllManager.UpdateRewardData(kind, 1, "1f", source, DetailSource.Event));
            // A grant that reports success but leaves the stored text as it was is collected
            // instead of failing at once, so that one run names them all.
            if (WKEncryptedData.GetDataString() == before)
                silent.Add(kind);
        }
        Assert.Empty(silent);
    }

    [Theory, InlineData("TALENT_"), InlineData("TWIN_POWER_"), InlineData("AUGMENT_")]
    public void No_two_of_a_family_look_alike(string family)
    {
        // Distinct keeps the first of equals in their order, so the two sequences match only if no
        // look occurs twice.
        var looks = Enum.GetValues<TypeRewardAll>().Where(kind => Starts(kind, family)).Select(RewardLook.Of).ToArray();
        Assert.Equal(looks, looks.Distinct());
    }

    static bool Starts(TypeRewardAll kind, string prefix) => kind.ToString().StartsWith(prefix, StringComparison.Ordinal);

    /// <summary>
    /// The keys are written out in full because saves depend on them: under another spelling, what
    /// a player already owns would no longer be found.
    /// </summary>
    [Theory]
    [InlineData(SKIN_SHIP_153, "SkinDC153"), InlineData(SKIN_SHIP_94, "SkinDC94"), InlineData(SUPER_WING_2, "SuperWing2")]
    [InlineData(SHIP_COSTUME_HALLOWEEN_9, "SCOST91"), InlineData(SHIP_COSTUME_VIP_15, "SCOST1511"), InlineData(DRONE12_SKIN3, "SNDE123")]
    [InlineData(TWIN_POWER_14, "TP214"), InlineData(PILOT26, "PLUN26"), InlineData(SHIP_8, "SpaceShipDC8")]
    public void What_is_unlocked_is_owned_once_whatever_the_amount(TypeRewardAll kind, string key)
    {
        var source = RewardName.Of(kind).Family == RewardFamily.Ship ? TransactionSource.NewbieEvent : TransactionSource.Event;
        // Three are granted, yet the key must read 1, because owning is a mark and not a count.
        RewardAllManager.UpdateRewardData(kind, 3, "1f", source, DetailSource.NONE);
        Assert.Equal(1, DecodeData.Get(key));
    }

    [Fact]
    public void An_amount_of_two_augments()
    {
        // For a skin of ship 1 the second unit turns into its augment. Skin 4 of ship 9 has none,
        // so there the same amount gives the skin alone.
        RewardAllManager.UpdateRewardData(SKIN_SHIP_11, 2, "1f", TransactionSource.Event, DetailSource.NONE);
        Assert.True(ItemManager.GetShipSkinAugment(1, 1));
        RewardAllManager.UpdateRewardData(SKIN_SHIP_94, 2, "1f", TransactionSource.Event, DetailSource.NONE); // has no augments
        Assert.Equal((true, false), (Inventory.GetUnlockShipSkin(9, 4), ItemManager.GetShipSkinAugment(9, 4)));
        // Parts are filled one after another: an amount of 2 must mark both part 1 and part 2.
        RewardAllManager.UpdateRewardData(ITEM_SHIELD_LA_PART, 2, "1f", TransactionSource.Event, DetailSource.NONE);
        Assert.True(ItemManager.CheckStatusItem(ITEM_SHIELD_LA_PART, 1, 0));
        Assert.True(ItemManager.CheckStatusItem(ITEM_SHIELD_LA_PART, 2, 0));
    }

    [Theory]
    [InlineData(TransactionSource.Chrono, ItemSource.Chrono), InlineData(TransactionSource.Spin, ItemSource.Spin), InlineData(TransactionSource.Inbox, ItemSource.Inbox)]
    public void Origins_convert_by_name(TransactionSource from, ItemSource to) => Assert.Equal(to, RewardAllManager.Convert<ItemSource>(from));

    [Fact]
    public void An_origin_of_another_spelling_is_none()
    {
        // Both messages have to be announced before the conversions that log them. None is refused
        // although ItemSource has NONE, which shows that names are matched with their case.
        game.Expect("IAP has not been implement convert yet!!!!!!!").Expect("None has not been implement convert yet!!!!!!!");
        Assert.Equal(ItemSource.NONE, RewardAllManager.Convert<ItemSource>(TransactionSource.IAP));
        Assert.Equal(ItemSource.NONE, RewardAllManager.Convert<ItemSource>(TransactionSource.None));
    }
}
