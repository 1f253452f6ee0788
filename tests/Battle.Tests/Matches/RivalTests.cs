/*
 * Plays whole matches against computer rivals in simulated time and checks how they fly, fight,
 * talk and leave. Commands go in as text through MatchSide.Do, game.Run lets the seconds pass,
 * Hears waits for a word from the match, and the rival's state is then read from
 * Match.mCachedPlayerDatas, where index 0 is the player and index 1 the first rival. Tests that
 * play several duels clear the shared list of heard words before each one, and afterwards leave
 * and run 14 seconds so that nothing of the old match reaches the next. Other tests ask Rivals,
 * RivalForm and MatchLedger directly, without a match.
 */
using Torvane.Tests;

namespace Torvane;

/// <summary>Rivals of the local world against a player who flies as figures say.</summary>
public sealed class RivalTests : IDisposable
{
    readonly TestGame game = new();
    /// <summary>
    /// Grows with each poll in Hears and is emptied only by Clear. A word left over from an earlier
    /// duel would make the next wait succeed at once.
    /// </summary>
    readonly List<string> heard = [];

    /// <summary>
    /// The id "ann" comes back in the attack record that a rival must throw back, and 200_000 in
    /// the direct calls to Rivals, so a change here has to be made there too.
    /// </summary>
    public RivalTests()
    {
        MatchSide.Enter(RoomHub.Rooms.Connect, "ann", 200_000);
        RoomHub.HasBots = true;
    }

    /// <summary>
    /// Looked up anew at each use, so no test holds on to the controller of an earlier duel.
    /// </summary>
    static PVPBaseController Match => PvPGameFlowHandler.Instance.PVPController;

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Polls while the game runs, for at most the given seconds, and adds what it hears to the
    /// list. It compares whole entries, not parts of them, and also succeeds if the word was
    /// already there. Empty entries are dropped, so waiting for "" never succeeds and simply
    /// collects for the full time.
    /// </summary>
    bool Hears(string what, double within)
    {
        return game.RunUntil(() =>
        {
            heard.AddRange(MatchSide.Heard(withCounts: false).Split(", ", StringSplitOptions.RemoveEmptyEntries));
            return heard.Contains(what);
        }, within);
    }

    [Fact]
    public void One_comes_flies_falls_or_not_and_may_want_another_match()
    {
        // The player does nothing for a minute, so the wave from 2 to 9 is the rival's own
        // progress. After "fall" the rival needs time to win, hence another 60 seconds.
        MatchSide.Do("play 2 0");
        Assert.True(Hears("StartGame", 30), string.Join(' ', heard));
        var rival = Match.mCachedPlayerDatas[1];
        Assert.Equal(People.Find(rival.id).Name, rival.name);
        Assert.InRange(rival.cp, 160_000, 250_000);
        game.Run(60);
        Assert.InRange(Match.mCachedPlayerDatas[1].wave, 2, 9);
        MatchSide.Do("fall");
        Assert.True(Hears("LoseGame", 60), string.Join(' ', heard));
    }

    [Fact]
    public void Each_attack_of_the_players_ship_reaches_him()
    {
        MatchSide.Do("play 2 0");
        Assert.True(Hears("StartGame", 30), string.Join(' ', heard));
        var ship = new WKPvpTrapController();
        TrapManager.instance = new() { pvpTrapCtrls = [ship] };
        // The loop ends early if the rival falls, for a fallen one can feel nothing more; six
        // strikes are the most that are tried.
        for (var strike = 0; strike < 6 && Match.mCachedPlayerDatas[1] is { isDefeat: false }; strike++)
        {
            // A strike counts as felt when either number of the pair moves, so a blocked attack is
            // as good as a hit here.
            var before = Felt();
            ship.strikes++;
            game.Run(5);
            Assert.NotEqual(before, Felt());
        }
    }

    /// <summary>Whatever the player can do to others, each of it twice, in duel after duel: he does not live for ever.</summary>
    [Fact]
    public void He_feels_each_attack_each_time_and_nothing_else()
    {
        // One entry for each value of the enum, so a new event is tried without a change here, but
        // also adds a line to the result. The actions look up localPlayerData when they run, not
        // now, and so write to the player of the duel then being played.
        var ways = Enum.GetValues<PvPPlayerData.CustomEventId>().Select(static sent => ($"{sent}", (Action)(() => PvPGameManager.localPlayerData.AddCustomEvent(sent, "3")))).ToList();
        // Wings and drones are states of the player, not events. (6, 0, 0) sets wing 6 with the
        // super wing on and no drone; (0, 2, 4) sets drone 2 in look 4 with the super wing off.
        foreach (var (wing, drone, look) in new[] { (1, 0, 0), (6, 0, 0), (0, 1, 3), (0, 2, 4) })
            ways.Add((wing > 0 ? $"wing {wing}" : $"drone in look {look}", () =>
                (PvPGameManager.localPlayerData.wingPvP, PvPGameManager.localPlayerData.isSuperWingPVP, PvPGameManager.localPlayerData.dronePvP, PvPGameManager.localPlayerData.skinDronePvP) =
                    (wing, wing > 0, drone, look)));
        // The record names the rival's id, which is known only during a duel; it is therefore
        // built when the action runs.
        ways.Add(("his own wing, thrown back", static () => PvPGameManager.localPlayerData.AddCustomEvent(PvPPlayerData.CustomEventId.OnReflectAttack,
            PvPGameManager.AttackRecord(Match.mCachedPlayerDatas[1].id, PvpAttackType.Wing, "14"))));
        List<string> found = [];
        foreach (var (name, send) in ways)
        {
            heard.Clear();
            MatchSide.Do("play 2 0");
            Assert.True(Hears("StartGame", 40), string.Join(' ', heard));
            var felt = 0;
            // The second round shows whether the same attack works again. For that the super wing
            // and the look of the drone are switched off in between, and four seconds pass so that
            // switching them on is a change once more.
            for (var time = 0; time < 2; time++)
            {
                var before = Felt();
                send();
                game.Run(5);
                felt += Felt() != before ? 1 : 0;
                (PvPGameManager.localPlayerData.isSuperWingPVP, PvPGameManager.localPlayerData.skinDronePvP) = (false, 0);
                game.Run(4);
            }
            found.Add($"{name}: {felt} of 2");
            MatchSide.Do("leave");
            game.Run(14);
        }
        // The loop demands only that the duels start. What was felt goes to the check as lines
        // ending in 0, 1 or 2 of 2, in the order in which the ways were added.
        Kept.Check("Matches", "Felt", found);
    }

    /// <summary>
    /// How often the rival was hit and how often he blocked. Tuples compare by value, so two calls
    /// can be compared directly, and default, which is (0, 0), means that neither has happened.
    /// </summary>
    static (double, double) Felt()
    {
        var events = Match.mCachedPlayerDatas[1].customEvents;
        return (events[(int)PvPPlayerData.CustomEventId.OnAttacked], events[(int)PvPPlayerData.CustomEventId.OnBlockAttack]);
    }

    /// <summary>Not always, so duel after duel until he does.</summary>
    bool DoesInSomeDuel(Action deed, Func<PvPPlayerData, bool> isDone)
    {
        // A duel gives the deed one chance: 33 seconds of quiet, the deed, then 6 seconds in which
        // the rival must respond while he still stands. With 25 duels a rare habit has time to
        // show, and the loop stops after the first success.
        const int Duels = 25, Begins = 33, Seconds = 6;
        var isSeen = false;
        for (var duel = 0; duel < Duels && !isSeen; duel++)
        {
            heard.Clear();
            MatchSide.Do("play 2 0");
            Assert.True(Hears("StartGame", 40), string.Join(' ', heard));
            game.Run(Begins); // what he says by himself at the beginning is over
            deed();
            isSeen = game.RunUntil(() => Match.mCachedPlayerDatas[1] is { isDefeat: false } rival && isDone(rival), Seconds);
            MatchSide.Do("leave");
            game.Run(14);
        }
        return isSeen;
    }

    /// <summary>
    /// The first two cases allow exactly one answer, as least and most are equal. The third takes
    /// any code from 1 to ChatMood.Emotions.
    /// </summary>
    [Theory]
    [InlineData(ChatMood.GoodLuck, ChatMood.GoodLuck, ChatMood.GoodLuck), InlineData(ChatMood.WellPlayed, ChatMood.Thanks, ChatMood.Thanks), InlineData(3, 1, ChatMood.Emotions)]
    public void He_answers_what_he_is_told(int said, int least, int most) =>
        Assert.True(DoesInSomeDuel(() => PvPGameManager.localPlayerData.chatCode = said, rival => rival.chatCode >= least && rival.chatCode <= most));

    /// <summary>
    /// The sender must be the rival's own id; the flag alone could not show who wants to talk.
    /// </summary>
    [Fact]
    public void He_may_want_to_talk_too() =>
        Assert.True(DoesInSomeDuel(static () => PvPGameManager.localPlayerData.chatAfterMacth = true, static rival => rival.chatAfterMacth && rival.chatSenderID == rival.id));

    [Fact]
    public void One_of_a_league_that_can_throws_a_wing_back()
    {
        // The points are set before the first duel starts, because the rival is chosen and
        // equipped for the player's league. The player sends wing 6, and the record that comes
        // back must name "ann" as its target and the same wing 6.
        DecodeData.Set(GAMESTATE.PVP_POINT, 20_000);
        Assert.True(DoesInSomeDuel(static () => (PvPGameManager.localPlayerData.wingPvP, PvPGameManager.localPlayerData.isSuperWingPVP) = (6, true),
            static rival => rival.customEventsParams[(int)PvPPlayerData.CustomEventId.OnReflectAttack] == PvPGameManager.AttackRecord("ann", PvpAttackType.Wing, "6")));
    }

    [Fact]
    public void He_answers_goals_with_some_of_his_own()
    {
        const PvPPlayerData.CustomEventId Goal = PvPPlayerData.CustomEventId.OnFootballSend;
        MatchSide.Do("play 2 0");
        Assert.True(Hears("StartGame", 30), string.Join(' ', heard));
        // Twenty goals, two seconds apart, give the rival 40 seconds of reasons to answer.
        for (var goal = 0; goal < 20; goal++) // before he is six waves ahead
        {
            PvPGameManager.localPlayerData.AddCustomEvent(Goal, "1$5");
            game.Run(2);
        }
        // The outcome of the wait is not used: if no goal comes, the text is still empty and the
        // pattern below fails. The pattern wants two numbers parted by a dollar sign, of which
        // only the first may be negative, as in "-0.5$5".
        game.RunUntil(static () => Told() != "", 15);
        Assert.Matches(@"^-?[\d.]+\$[\d.]+$", Told());

        static string Told() => Match.mCachedPlayerDatas[1].customEventsParams[(int)Goal];
    }

    [Fact]
    public void He_stays_near_a_player_to_whom_bosses_are_easy()
    {
        // Nine seconds a wave, with no longer stay at a boss. The rival may be four waves behind
        // or two ahead: when the player enters wave 10, he must be in 6 to 12. Once he has fallen,
        // there is nothing left to compare.
        const int Seconds = 9, Waves = 24;
        MatchSide.Do("play 2 0");
        Assert.True(Hears("StartGame", 30), string.Join(' ', heard));
        for (var wave = 2; wave <= Waves; wave++)
        {
            game.Run(Seconds);
            MatchSide.Do($"wave {wave} 0");
            if (Match.mCachedPlayerDatas[1] is { isDefeat: false } rival)
                Assert.InRange(rival.wave, wave - 4, wave + 2);
        }
    }

    [Fact]
    public void Whoever_is_through_with_a_race_first_has_won_it()
    {
        // The mode has to be in place before "play", since the match takes its rules from it when
        // it starts.
        PvPLevelGenerator.IncreaseMatchCount();
        TZScript.PvpMultiverseManager.Init(new() { ontime = true, tillEndMs = 1_000_000, modes = [(int)TZScript.PvpMultiverseModeType.F1ShipRace] });
        MatchSide.Do("play 2 0");
        Assert.True(Hears("StartGame", 30), string.Join(' ', heard));
        // Stops one short of ShipRaceWaves, so the player never finishes the race. The rival does,
        // and stands one wave beyond the last; the player loses although he has not fallen.
        for (var wave = 2; wave < LevelManager.ShipRaceWaves; wave++)
        {
            game.Run(9);
            MatchSide.Do($"wave {wave} 0");
        }
        Assert.True(Hears("LoseGame", 60), string.Join(' ', heard));
        Assert.True(Match.mCachedPlayerDatas[1] is { isDefeat: false, wave: LevelManager.ShipRaceWaves + 1 });
    }

    [Fact]
    public void He_collects_what_decides_the_match()
    {
        // As in the race, the mode is set first and the match started after it.
        PvPLevelGenerator.IncreaseMatchCount();
        TZScript.PvpMultiverseManager.Init(new() { ontime = true, tillEndMs = 1_000_000, modes = [(int)TZScript.PvpMultiverseModeType.ChickenDinner] });
        MatchSide.Do("play 2 0");
        Assert.True(Hears("StartGame", 30), string.Join(' ', heard));
        for (var wave = 2; wave < 6; wave++)
        {
            game.Run(14);
            MatchSide.Do($"wave {wave} 0");
            var rival = Match.mCachedPlayerDatas[1];
            // Ten to fifteen items for a wave, where the wave being flown may have given nothing
            // yet or all it has. In wave 3 he must have 20 to 45.
            Assert.InRange(rival.countItem, 10 * (rival.wave - 1), 15 * rival.wave);
        }
    }

    /// <summary>He leads a newcomer who has not got through his first wave, and nobody attacks him.</summary>
    [Fact]
    public void He_waits_for_a_newcomer_and_does_not_throw_his_lives_away()
    {
        // The player sends no wave at all and so stays in the first one for the whole 150 seconds,
        // while the rival may go no further than wave 4.
        const int Duels = 3, Seconds = 150, Respite = 30;
        for (var duel = 0; duel < Duels; duel++)
        {
            heard.Clear();
            MatchSide.Do("play 2 0");
            Assert.True(Hears("StartGame", 40), string.Join(' ', heard));
            game.Run(1); // he hears of the start, too
            // Starting at minus 30 lets the first life be lost at any time; the pause is demanded
            // only between one loss and the next.
            var (lives, fell) = (Match.mCachedPlayerDatas[1].life, -Respite);
            for (var second = 0; second < Seconds && Match.mCachedPlayerDatas[1] is { isDefeat: false } rival; second++)
            {
                Assert.InRange(rival.wave, 1, 4);
                // State is read once a second, so one second of tolerance is given: after a loss
                // at 40 the next may be seen at 69, but not at 68.
                if (rival.life < lives)
                {
                    Assert.True(second - fell >= Respite - 1, $"Duel {duel + 1}: lives lost after {fell} and {second} s");
                    (lives, fell) = (rival.life, second);
                }
                game.Run(1);
            }
            MatchSide.Do("leave");
            game.Run(14);
        }
    }

    [Fact]
    public void Three_come_for_four_and_teams_have_an_end()
    {
        MatchSide.Do("play 4 0 teams");
        Assert.True(Hears("StartGame", 40), string.Join(' ', heard));
        // The player and three rivals, with no id twice.
        Assert.Equal(4, Match.mCachedPlayerDatas.Select(static player => player.id).Distinct().Count());
        // If the player's side wins, the wait for "LoseGame" runs its full 320 seconds and fails,
        // but has collected "WinGame" on the way. The order of the two conditions matters.
        Assert.True(Hears("LoseGame", 320) || heard.Contains("WinGame"), string.Join(' ', heard));
    }

    [Fact]
    public void Who_has_left_after_a_match_does_not_come_back_as_the_next_rival()
    {
        const int Named = 7;
        // A room number is RoomsOfTwo plus a place in People.All, and leads to that very person.
        // Once his id is among the met rivals, the same number must lead to someone else.
        Assert.Equal(People.All[Named], Rivals.For(LocalWorld.RoomsOfTwo + Named, 200_000, []));
        LocalWorld.Keep<MetRivals>().Add(People.All[Named].Id);
        Assert.NotEqual(People.All[Named], Rivals.For(LocalWorld.RoomsOfTwo + Named, 200_000, []));
    }

    [Fact]
    public void No_two_in_a_row_fly_alike()
    {
        float? last = null;
        for (var duel = 0; duel < 40; duel++)
        {
            var person = People.All[Rivals.Nearest(200_000)];
            // The subtraction comes before the ??, so in the first duel, with no last pilot, the
            // difference is null and counts as 1, which passes. After a freedom of 2, one of 2.5
            // fails and one of 3 passes.
            Assert.False(Math.Abs(person.Freedom - last ?? 1) < 1, $"Duel {duel + 1}: {last}, {person.Freedom}");
            last = person.Freedom;
            // Marks him as met, as a played duel would, so that the next choice has to take him
            // into account.
            LocalWorld.Keep<MetRivals>().Add(person.Id);
        }
    }

    /// <summary>Against a player who takes the same time for each wave.</summary>
    [Fact]
    public void Some_stay_near_and_others_fly_a_race_of_their_own()
    {
        const int Newcomer = 3, Duels = 8, PerWave = 13, Seconds = 290;
        // Three won duels are entered in the ledger without being played, so that the rivals no
        // longer treat the player as a newcomer.
        for (var duel = 0; duel < Newcomer; duel++)
            MatchLedger.Settle(MatchLedger.Stake(PVPType.PvP1vs1), MatchEnd.Won);
        // The least free pilot's widest gap must be smaller than that of the freest by at least
        // two waves, since both are whole numbers.
        Assert.True(Apart(People.All.MinBy(static one => one.Freedom)) + 1 < Apart(People.All.MaxBy(static one => one.Freedom)));

        // Plays eight duels against one chosen person and returns the largest distance in waves,
        // ahead or behind, found at the end of a duel.
        int Apart(Person person)
        {
            var most = 0;
            for (var duel = 0; duel < Duels; duel++)
            {
                // Whoever has been met is passed over, so without this the same person would not
                // come for the second duel.
                LocalWorld.Keep<MetRivals>().ids.Clear();
                heard.Clear();
                PvPGameFlowHandler.Instance.SetPhotoEventCallback(PVPMode.PVPSingle);
                var config = DuelKind.Two.Ask(PVPType.PvP1vs1);
                // Asks for the room whose number stands for this person; the check after the duel
                // proves that it was he who came.
                config.roomFilters = [LocalWorld.RoomsOfTwo + People.All.ToList().IndexOf(person)];
                PvPGameFlowHandler.Instance.QuickPlay(config);
                Assert.True(Hears("StartGame", 40), string.Join(' ', heard));
                var wave = 1;
                // Counts in steps of 13 seconds, which gives at most 23 rounds and brings the
                // player to wave 24 if the match lasts.
                for (var second = 0; second < Seconds && !Match.isMatchEnded; second += PerWave)
                {
                    game.Run(PerWave);
                    MatchSide.Do($"wave {++wave} 0");
                }
                Assert.Equal(person.Id, Match.mCachedPlayerDatas[1].id);
                most = Math.Max(most, Math.Abs(Match.mCachedPlayerDatas[1].wave - wave));
                MatchSide.Do("leave");
                game.Run(14);
            }
            return most;
        }
    }

    /// <summary>Who comes to players of each league, and what he brings along. The strongest of all people, the weakest, and one between.</summary>
    [Fact]
    public void Each_league_has_rivals_who_suit_it()
    {
        // A person's power depends on the time, so the clock is held still before anyone is
        // sorted; otherwise the three chosen and their figures could differ from run to run.
        MachineClock.UtcNow = static () => new(2026, 12, 30, 12, 0, 0, DateTimeKind.Utc);
        // Sorted from weak to strong, so the three taken below are the weakest, the middle one and
        // the strongest.
        var all = People.All.OrderBy(static one => one.Power(LocalWorld.Now)).ToArray();
        List<string> found = [];
        // Six leagues with three people each give 18 lines, in this order.
        foreach (var points in new[] { 0, 400, 2500, 8500, 19_000, 40_000 })
            foreach (var person in new[] { all[0], all[all.Length / 2], all[^1] })
            {
                DecodeData.Set(GAMESTATE.PVP_POINT, points);
                heard.Clear();
                PvPGameFlowHandler.Instance.SetPhotoEventCallback(PVPMode.PVPSingle);
                var config = DuelKind.Two.Ask(PVPType.PvP1vs1);
                config.roomFilters = [LocalWorld.RoomsOfTwo + People.All.ToList().IndexOf(person)];
                // The same three come again in each league, which they could not if they were
                // still among those already met.
                LocalWorld.Keep<MetRivals>().ids.Clear();
                PvPGameFlowHandler.Instance.QuickPlay(config);
                // Waits only until all are in the room, not for the start, and reads the rival
                // half a second later. His figures are thus those he brings along, before the
                // fight changes them.
                Assert.True(Hears("AllPlayerJoinedRoomDone", 40), string.Join(' ', heard));
                game.Run(0.5);
                var rival = Match.mCachedPlayerDatas[1];
                found.Add($"{points} against {person.Name}: power {rival.cp / 1000}k, level {rival.userLv}, points {rival.pvpPoint}, {rival.unlockedShips.Length} ships, ship {rival.ownedShip} in look {rival.shipSkill} of {rival.shipSkinLevel}, " +
                    $"evolved {rival.evolveLevel} {rival.droneEvolveLevel}, boosters {rival.bShield} {rival.bBomb} {rival.bSupport}, honor {rival.lastHonor}, {rival.winPercent}%, lives {rival.life}");
                MatchSide.Do("leave");
                game.Run(14);
            }
        Kept.Check("Matches", "Rivals", found);
    }

    [Fact]
    public void Who_wins_his_duels_meets_rivals_as_good_in_the_arena()
    {
        const int Gentle = 3, All = 8;
        // The pace for a player of whom nothing is known yet, and the measure for all that
        // follows.
        var unknown = RivalForm.Pace(PVPType.PVPArena, false);
        for (var duel = 0; duel < All; duel++)
        {
            // Checked before the win is entered, so it holds after 0, 1, 2 and 3 wins. From the
            // fourth win on the pace may change.
            if (duel <= Gentle)
                Assert.Equal(unknown, RivalForm.Pace(PVPType.PvP1vs1, false));
            MatchLedger.Settle(MatchLedger.Stake(PVPType.PvP1vs1), MatchEnd.Won);
        }
        // Eight wins bring the pace below four fifths of the first one. The arena, in which
        // nothing was played, gives the same value, so the form is shared by both; a match of one
        // against three keeps its fixed 0.9.
        Assert.True(RivalForm.Pace(PVPType.PvP1vs1, false) < unknown * 0.8f);
        Assert.Equal(RivalForm.Pace(PVPType.PvP1vs1, false), RivalForm.Pace(PVPType.PVPArena, false));
        Assert.Equal(0.9f, RivalForm.Pace(PVPType.PvP1vs3, false));
    }

    /// <summary>Also by who has not noticed yet that the match is over. He wants another one, or is gone at once and others come.</summary>
    [Fact]
    public void Nobody_waits_for_the_answer_to_a_rematch()
    {
        MatchSide.Do("play 2 0");
        Assert.True(Hears("StartGame", 40), string.Join(' ', heard));
        Assert.True(game.RunUntil(static () => Match.isMatchEnded, 310)); // he is six waves ahead
        game.Run(0.2);
        // The first start has left "AllPlayerJoinedRoomDone" in the list, which would pass for the
        // answer to the rematch.
        heard.Clear();
        MatchSide.Do("replay");
        Assert.True(Hears("others may come", 8) || heard.Contains("AllPlayerJoinedRoomDone"), string.Join(' ', heard));
    }

    [Fact]
    public void A_mate_who_has_a_blessing_gives_it_when_a_fallen_player_asks()
    {
        const int Blessing = (int)PvPPlayerData.CustomEventId.OnCBSuppActivate;
        bool hadAny = false, hadNone = false;
        // Whether the mate brings a blessing differs from match to match. Up to twelve are played
        // until both cases have been seen.
        for (var match = 0; match < 12 && !(hadAny && hadNone); match++)
        {
            heard.Clear();
            MatchSide.Do("play 4 0 teams");
            Assert.True(Hears("StartGame", 40), string.Join(' ', heard));
            game.Run(2);
            // A bSupport of 0 means that he has a blessing, -1 that he has none or has given it
            // away.
            var hasOne = Match.mCachedPlayerDatas[1].bSupport == 0;
            MatchSide.Do("fall");
            game.Run(2);
            Assert.Equal(0, Match.mCachedPlayerDatas[1].customEvents[Blessing]); // he waits until he is asked
            PvPGameManager.localPlayerData.chatCode = ChatMood.RevivePlease;
            game.Run(5);
            // With a blessing, the event must have been sent and the blessing be used up; without
            // one, no event may come and the -1 stays.
            Assert.Equal((hasOne, -1), (Match.mCachedPlayerDatas[1].customEvents[Blessing] != 0, Match.mCachedPlayerDatas[1].bSupport));
            (hadAny, hadNone) = (hadAny || hasOne, hadNone || !hasOne);
            MatchSide.Do("leave");
            game.Run(14);
        }
        Assert.True(hadAny && hadNone);
    }

    /// <summary>Friends choose their sides; else the strongest flies with the weakest.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void Hearts_come_from_the_own_side_and_attacks_from_the_other(bool areFriends)
    {
        const int Seconds = 110, Hearts = (int)PvPPlayerData.CustomEventId.OnHSWSuppActivate;
        var (helps, attacks) = (0, 0);
        for (var match = 0; match < 4; match++)
        {
            heard.Clear();
            MatchSide.Do("play 4 0 teams");
            // Set after "play" but before the start is heard, so that the sides are dealt with
            // this choice in force. Friends are told apart by isRedTeam, the others by teamId, and
            // the comparison below follows suit.
            ItemManager.isPvP22Invite = areFriends;
            Assert.True(Hears("StartGame", 40), string.Join(' ', heard));
            if (areFriends)
                Assert.Equal(2, Match.mCachedPlayerDatas.Count(static player => player.isRedTeam));
            for (var second = 0; second < Seconds && !Match.isMatchEnded; second++)
            {
                game.Run(1);
                var mine = Match.LocalPlayer;
                // Skips the player himself and places that are empty.
                foreach (var other in Match.mCachedPlayerDatas.Skip(1).Where(static other => other != null))
                {
                    var isMate = areFriends ? other.isRedTeam == mine.isRedTeam : other.teamId == mine.teamId;
                    // The hearts are a count that is still there a second later, so helps and
                    // attacks add up the seconds in which something was seen, not single deeds.
                    // Only whether they are above zero is used.
                    var (hasHelped, attacksNow) = (other.customEvents[Hearts] != 0, other.isSuperWingPVP || other.dronePvP > 0);
                    Assert.False(hasHelped && !isMate, $"{other.name} sends hearts to the other side.");
                    Assert.False(attacksNow && isMate, $"{other.name} attacks his own side.");
                    (helps, attacks) = (helps + (hasHelped ? 1 : 0), attacks + (attacksNow ? 1 : 0));
                }
            }
            MatchSide.Do("leave");
            game.Run(14);
        }
        Assert.True(helps > 0 && attacks > 0);
    }

    [Fact]
    public void A_fallen_mate_comes_back_by_the_players_blessing()
    {
        var isBack = false;
        for (var match = 0; match < 40 && !isBack; match++)
        {
            heard.Clear();
            MatchSide.Do("play 4 0 teams");
            Assert.True(Hears("StartGame", 40), string.Join(' ', heard));
            // The wait ends for either reason, the end of the match or the fall of the mate, so
            // the end has to be ruled out afterwards. Such a match says nothing and the next one
            // is played.
            if (game.RunUntil(static () => Match.isMatchEnded || Match.mCachedPlayerDatas[1] is { isDefeat: true }, 280) && !Match.isMatchEnded)
            {
                PvPGameManager.localPlayerData.AddCustomEvent(PvPPlayerData.CustomEventId.OnCBSuppActivate, "0");
                isBack = game.RunUntil(static () => Match.mCachedPlayerDatas[1] is { isDefeat: false }, 6);
                // The match may end during these six seconds; only a mate who stays down in a
                // running match is a failure.
                Assert.True(isBack || Match.isMatchEnded);
            }
            MatchSide.Do("leave");
            game.Run(14);
        }
        Assert.True(isBack);
    }

    /// <summary>One of a league that does everything. The player, too, sends what the match does not allow.</summary>
    [Theory]
    [InlineData(PVPType.PvP1vs1, "wing drone look blow hit"), InlineData(PVPType.PvPCoUp, "wing drone look blow hit"),
     InlineData(PVPType.PvP1vs1Super, "drone look hit"), InlineData(PVPType.PVPArena, "booster")]
    public void He_keeps_to_the_rules_of_the_match(PVPType type, string forbidden)
    {
        const int Points = 20_000, Seconds = 280, PerWave = 14, PerAttack = 30;
        // Both get the mode without attacks, and both forbid the rival the same things, though
        // only the duel reports peace.
        var isPeaceful = type is PVPType.PvP1vs1 or PVPType.PvPCoUp;
        if (isPeaceful)
        {
            PvPLevelGenerator.IncreaseMatchCount();
            TZScript.PvpMultiverseManager.Init(new() { ontime = true, tillEndMs = 1_000_000, modes = [(int)TZScript.PvpMultiverseModeType.NoAttack] });
        }
        DecodeData.Set(GAMESTATE.PVP_POINT, Points);
        // With a ship above 5 the two checks of ownedShip differ: he starts in ship 1 and must
        // have changed to his own by the end.
        var person = People.All.First(static one => one.Ship > 5);
        var config = DuelKind.Two.Ask(type);
        config.roomFilters = [LocalWorld.RoomsOfTwo + People.All.ToList().IndexOf(person)];
        PvPGameFlowHandler.Instance.SetPhotoEventCallback(PVPMode.PVPSingle);
        PvPGameFlowHandler.Instance.QuickPlay(config);
        Assert.True(Hears("StartGame", 40), string.Join(' ', heard));
        Assert.Equal(type == PVPType.PvP1vs1, PvPGameManager.IsPeace); // two who fly together have no rule
        Assert.Equal(1, Match.mCachedPlayerDatas[1].ownedShip);
        HashSet<string> seen = [];
        for (var second = 0; second < Seconds && Match.mCachedPlayerDatas[1] is { isDefeat: false } rival; second++)
        {
            var mine = PvPGameManager.localPlayerData;
            (mine.dronePvP, mine.skinDronePvP) = (1, second % PerAttack == 0 ? 2 : 0);
            // The bomb is sent at 0, 30, 60 seconds and so on, together with the drone's look. The
            // rival must not be hit by either.
            if (isPeaceful && second % PerAttack == 0)
                mine.AddCustomEvent(PvPPlayerData.CustomEventId.OnDFBombAttack, "3");
            // Repeated each second with the same number for 14 seconds: wave 1 up to second 13,
            // wave 2 from second 14.
            MatchSide.Do($"wave {1 + second / PerWave} 0");
            game.Run(1);
            // Notes what was seen in at least one second. A booster counts from 0 upwards, as -1
            // means none.
            foreach (var (what, isSeen) in new[]
            {
                ("wing", rival.isSuperWingPVP), ("drone", rival.dronePvP > 0), ("look", rival.isPvpSkin), ("booster", rival.bBomb >= 0 || rival.bShield >= 0),
                ("hit", Felt() != default), ("blow", rival.customEvents.Any(static one => one != 0)),
            })
                if (isSeen)
                    seen.Add(what);
        }
        // Things that are seen but not forbidden are fine, and none has to be seen: a wing is
        // allowed in PvP1vs1Super, but its absence is no failure.
        Assert.Empty(seen.Intersect(forbidden.Split(' ')));
        Assert.Equal(person.Ship, Match.mCachedPlayerDatas[1].ownedShip);
    }

    /// <summary>An average pilot wins somewhat more than half of his duels, and the lead changes.</summary>
    [Fact, Trait("Category", "Long")]
    public void Rivals_are_worth_beating()
    {
        // A fixed seed, so the simulated pilot takes the same chances in each run.
        var chance = new RandomStream(5);
        var (won, changes, counted) = (0, 0, 0);
        for (var duel = 0; duel < 60; duel++)
        {
            heard.Clear();
            MatchSide.Do("play 2 0");
            Assert.True(Hears("StartGame", 40), string.Join(' ', heard));
            // Wave 1, 13 seconds until the next one, three lives, and not in the lead.
            var (wave, left, lives, ahead) = (1, 13f, 3, false);
            for (var second = 0; second < 310 && !heard.Contains("WinGame") && !heard.Contains("LoseGame"); second++)
            {
                if (--left <= 0)
                {
                    wave++;
                    // A sixth wave takes 55 seconds, others 13.5, times 0.75 to 1.25 for chance
                    // values from 0 to 1: about 41 to 69 seconds, or 10 to 17.
                    left = (wave % 6 == 0 ? 55 : 13.5f) * (0.75f + 0.5f * chance.Value);
                    MatchSide.Do($"wave {wave} 0");
                }
                // One life in 350 seconds on average, so the third is seldom lost within the 310
                // seconds of a duel.
                if (chance.Value < 1 / 350f && --lives == 0)
                    MatchSide.Do("fall");
                // Lets one full second pass and collects what is said, as "" is never heard; the
                // loop ends on the words found this way.
                Hears("", 1);
                var rival = Match.mCachedPlayerDatas[1];
                // Being level changes nothing; the lead passes only when the other one is really
                // ahead. The player starts as not ahead, so his first lead counts as a change.
                if (rival != null && rival.wave != wave && wave > rival.wave != ahead)
                    (ahead, changes) = (!ahead, changes + 1);
            }
            MatchSide.Do("leave");
            game.Run(14); // the offer of a rematch has ended, too
            // The first 20 duels do not count as won or lost, but their changes of lead do.
            if (duel < 20)
                continue;
            counted++;
            won += heard.Contains("WinGame") ? 1 : 0;
        }
        // Of the 40 counted duels 17 to 27 must be won. More than 60 changes in all 60 duels means
        // more than one per duel on average.
        Assert.True(won >= counted * 0.42 && won <= counted * 0.68 && changes > 60, $"{won} of {counted} won, {changes} changes of lead");
    }
}
