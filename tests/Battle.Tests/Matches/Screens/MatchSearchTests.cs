/*
 * Tests how an opponent is found: the order in which rooms are tried, the codes that stand for
 * stakes, the windows that lead to a duel and the search itself. The first tests call pure
 * functions and compare whole sequences. The later ones show windows or send requests to the local
 * world, then step the game until the callback has run. Power, points and the random ship flag are
 * static and are set by the test before it searches.
 */
namespace Torvane;

public sealed class MatchSearchTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The search tries one below and one above, returns to its own room, then goes one further
    /// out. Numbers beyond the range of the kind are skipped: 368 has nothing above it, 370 goes
    /// down no further than 369, and 7000 has nothing below. The super league stays in its own
    /// room.
    /// </summary>
    [Theory]
    [InlineData(PVPType.PvP1vs1, 100, 2, "100 99 101 100 98 102 100")]
    [InlineData(PVPType.PvP1vs1, 368, 2, "368 367 368 366 368")]
    [InlineData(PVPType.PvP1vs3, 370, 3, "370 369 371 370 372 370 373 370")]
    [InlineData(PVPType.PvP2vs2, 7000, 1, "7000 7001 7000")]
    [InlineData(PVPType.PvP1vs1Super, 100, 2, "100")]
    public void The_search_widens_step_by_step(PVPType type, int own, int steps, string rooms) =>
        Assert.Equal(rooms, string.Join(' ', MatchSearch.Widen(type, own, [steps, steps, steps])));

    /// <summary>
    /// Two neighbouring hundreds are tried with the own room in between. From 3000 that goes up,
    /// from 4950 down. A last step of 1 also tries the next number in each hundred, as in 3001,
    /// 3101 and 3201. A room of -1 is left as it is.
    /// </summary>
    [Theory]
    [InlineData(3000, 0, "3000 3100 3000 3200 3000")]
    [InlineData(4950, 0, "4950 4850 4950 4750 4950")]
    [InlineData(3000, 1, "3000 3100 3000 3200 3000 3001 3000 3101 3000 3201 3000")]
    [InlineData(-1, 2, "-1")]
    public void The_arena_looks_in_other_hundreds_as_well(int own, int steps, string rooms) =>
        Assert.Equal(rooms, string.Join(' ', UIArenaHome.Rooms(own, [0, 0, 0, 0, steps])));

    [Fact]
    public void A_room_s_code_tells_its_stake_and_league()
    {
        foreach (var (coin, type) in new[] { (0, BetType.Gold), (1000, BetType.Gold), (20_000, BetType.Gold), (1, BetType.Crystal), (3, BetType.Crystal) })
            foreach (var isSuper in new[] { false, true })
            {
                // Stake, currency and league must all be read back from the one number. The
                // highest code in the range reads as a free gold room.
                var code = RoomCodeFactory.CoinToRoomCode(coin, isSuper);
                Assert.Equal((coin, type, isSuper),
                    (RoomCodeFactory.RoomCodeToCoin(code), RoomCodeFactory.ConvertToBetType(code), RoomCodeFactory.IsSuperLeague(code)));
                Assert.InRange(code, 1, 9_999_999);
            }
        Assert.Equal((0, BetType.Gold), (RoomCodeFactory.RoomCodeToCoin(9_999_999), RoomCodeFactory.ConvertToBetType(9_999_999)));
    }

    [Fact]
    public void The_first_duel_is_a_free_one_also_for_the_strong()
    {
        UINewPlay1vs1.Show();
        game.Settle();
        // The power is high, yet until a duel has been fought the three buttons must leave the
        // first window open and open neither of the others.
        ItemManager.combatPower = 500_000;
        foreach (var press in new Action[]
        {
            UINewPlay1vs1.Instance.ClickSuperLeague, UINewPlay1vs1.Instance.ClickStake, UINewPlay1vs1.Instance.ClickPlayWithFriend,
        })
        {
            press();
            game.Settle();
            Assert.Equal((true, false, false), (UINewPlay1vs1.hasInstance, UIQuickPlay1vs1.hasInstance, UIPlayWithFriend.hasInstance));
        }
        Assert.False(MatchSearch.HasFought);
    }

    [Fact]
    public void Who_enters_no_friend_s_room_is_back_among_the_other_ways()
    {
        UIPlayWithFriend.Show();
        game.Settle();
        UIPlayWithFriend.Instance.ClickJoin();
        game.Settle();
        Assert.Equal((true, false), (UIDialogJoin.hasInstance, UIPlayWithFriend.hasInstance));
        game.PressBack();
        game.Settle();
        Assert.Equal((false, true), (UIDialogJoin.hasInstance, UIPlayWithFriend.hasInstance));
    }

    /// <summary>
    /// The message names the wanted power from cp, and adds the points only if some are wanted.
    /// </summary>
    [Theory]
    [InlineData(0, "From 400,000 power"), InlineData(1500, "From 400,000 power, 1,500 points")]
    public void The_champions_room_tells_what_it_wants(int points, string text)
    {
        (ItemManager.combatPower, GAMESTATE.championRoomSetting) = (350_000, new() { enable = true, cp = 400_000, vCp = 300_000, pvpP = points });
        UINewPlay1vs1.Show();
        game.Settle();
        UINewPlay1vs1.Instance.OnClickChampionRoom();
        game.Step(1);
        Assert.Equal(text, ToastManager.Instance.textToast.Text);
    }

    [Theory]
    [InlineData(0, false, true), InlineData(300, true, true), InlineData(10_000_000, true, false)]
    public void The_next_above_and_below_are_two_people(int points, bool hasBelow, bool hasAbove)
    {
        Web.Server = LocalWorld.Answer;
        DecodeData.Set(GAMESTATE.PVP_POINT, points);
        MatchSearch.Find(DuelKind.Two.Ask(PVPType.PvP1vs1), static _ => { });
        game.Step(5);
        var found = GAMESTATE.sugIds;
        // The list has two places, the lower neighbour first and the higher one second. A missing
        // neighbour leaves an empty string, so the count stays 2 with nobody below 0 points or
        // nobody above ten million.
        Assert.Equal((2, hasBelow, hasAbove), (found.Count, found[0] != "", found[1] != ""));
        Assert.NotEqual(found[0], found[1]);
    }

    [Fact]
    public void The_service_names_a_rival_of_the_player_s_size_and_not_the_last_one_again()
    {
        Web.Server = LocalWorld.Answer;
        var found = new List<int[]>();
        void Ask()
        {
            ItemManager.combatPower = 300_000;
            MatchSearch.Find(new() { pvpType = PVPType.PvP1vs1, maxPlayer = 2 }, found.Add);
            game.Step(3);
        }
        Ask();
        var first = People.All[found[0][0] - 69];
        // The bounds are 0.8 and 1.25 times the player's 300,000.
        Assert.InRange(first.Power(LocalWorld.Now), 240_000, 375_000);
        // Once the rival is noted as met, the next search must name somebody else. With a server
        // that fails, the callback still gets a room to go to.
        LocalWorld.Keep<MetRivals>().Add(first.Id);
        Ask();
        Assert.NotEqual(found[0], found[1]);
        Web.Server = static _ => WebReply.Failed("nobody");
        Ask();
        Assert.Equal([1011], found[2]);
    }

    [Fact]
    public void Ships_are_drawn_only_while_their_window_is_open()
    {
        Assert.False(PVPRandomModeController.isOnline);
        PVPRandomModeController.Init(isOnline: true, 2000);
        Assert.True(PVPRandomModeController.isOnline);
        // The flag is set anew by each search: a friend's room switches the drawing off, and the
        // ordinary search after it switches it on again.
        foreach (var isForFriend in new[] { false, true, false })
        {
            MatchSearch.Find(new() { pvpType = PVPType.PvP1vs1, maxPlayer = 2 }, static _ => { }, isForFriend);
            game.Step(3);
            Assert.Equal(!isForFriend, ItemManager.IsPVPRandomShip());
        }
        game.Run(3);
        Assert.False(PVPRandomModeController.isOnline);
        TZScript.PvpMultiverseManager.Init(new() { ontime = true, tillEndMs = 90_000, modes = [1] }); // likewise the rules that are voted for
        Assert.True(TZScript.PvpMultiverseManager.Instance.Left > TimeSpan.Zero);
        TZScript.PvpMultiverseManager.Init(new() { tillEndMs = 90_000 });
        Assert.False(TZScript.PvpMultiverseManager.Instance.Left > TimeSpan.Zero);
        // The number is the time in milliseconds until the state turns over. An open window of
        // 2000 has closed after 3 seconds, and a closed one of 1000 has opened after 2.
        PVPRandomModeController.Init(isOnline: false, 1000);
        game.Run(2);
        Assert.True(PVPRandomModeController.isOnline);
    }
}
