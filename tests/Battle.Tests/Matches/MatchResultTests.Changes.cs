/*
 * Flies a table of matches against a single save and holds each to an exact account of what it
 * moved. Fly opens the room through Enter, hands each step of the course to Do and waits for the
 * end, while Ledger.Of around it notes the changes. The rows share streaks, purse and counters, so
 * their order is part of what they expect. Look, Last, Ask and Flags read the page, the match
 * history, a server reply and the switches that are on. The instance shares rivals, wave and
 * screens among these methods, and Enter resets the first two before each flight.
 */
using System.Reflection;
using System.Text.RegularExpressions;
using Torvane.Clan;
using Torvane.Tests;

namespace Torvane;

// What matches of all kinds move in the save, one after the other on the same day.
public sealed partial class MatchResultTests
{
    /// <summary>What each match moves that was flown to its end.</summary>
    static readonly string[] always =
    [
        "DAILY_QUEST_PROGRESS2+1", "Energy_Time-10", "NEW_PVP_TOTAL_MATCH+1", "NewbieEvent_LastDayProgressConsume_Energy+10",
        "NewbieEvent_LastDayProgressPVP+1", "PVP_LASHIELD_READY-1", "pvpMatchCount+1", "pvpTotalMatch+1", "timesPlayPVP+1",
    ];

    /// <summary>What hangs on the enemies that fell, or on chance.</summary>
    internal static readonly string[] Chance =
    [
        "BATTLE_PASS_EXP", "EXPERT_EXP", "H_EVENT_", "LETTER_EVENT", "MatchLedgerNumber", "PIGGY_EXP", "TipCount", "WEEKLY_QUEST_PROGRESS1", "coutChickenKill", "pvpPointTemp",
    ];

    /// <summary>
    /// Null until a test assigns a list, and Look writes nothing as long as it is null. That keeps
    /// the pages of an opening flight out of the record.
    /// </summary>
    List<string> screens;

    /// <summary>
    /// Each row goes through the same steps: prepare, fly under the ledger, compare. A streak shows
    /// why rows can't be moved or dropped: the super, champion and arena wins each add 1 to
    /// WIN_STREAK_PVP, so the arena loss after them expects WIN_STREAK_PVP-3. A new row in between
    /// changes what the later ones must say.
    /// </summary>
    [Fact]
    public void All_that_a_match_moves()
    {
        // The clock stands still at noon, so no row can slip into another day and start the daily
        // counters afresh.
        MachineClock.UtcNow = static () => new(2026, 12, 30, 12, 0, 0, DateTimeKind.Utc);
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        DecodeData.Set(GAMESTATE.GOLD, 50_000);
        DecodeData.Set(GAMESTATE.CRYSTAl, 50);
        // The power is kept twice, in the save and in a static field, and both must agree. The
        // inner assignment sets the field and passes the same number on to the save.
        WKEncryptedData.SetInt("CombatPower", ItemManager.combatPower = 500_000);
        ItemManager.SetPVPEnergy(500);
        GAMESTATE.user_id = "me";
        GAMESTATE.miniEventInfor = [new() { type = MiniEvent.PVP_CHAMPION, enable = true }];
        game.Load(UIMultiplayer.Scene);
        game.Run(2);
        // Configs used by more than one row are asked for once. The arena has none, and its null
        // is what Enter takes as the sign for it.
        PvPGameConfig two = DuelKind.Two.Ask(PVPType.PvP1vs1, 1000), four = DuelKind.Four.Ask(PVPType.PvP1vs3, 5000),
            teams = DuelKind.Teams.Ask(PVPType.PvP2vs2, 2, BetType.Crystal), arena = null,
            friends = DuelKind.Two.Ask(PVPType.PvP1vs1, 1000, code: "Ann"), clan = DuelKind.Two.Ask(PVPType.PvP1vs1Clan, 4, BetType.Crystal, "Ben");
        // Flown outside Ledger.Of and before screens has a list, so neither its moves nor its
        // pages count for any row.
        Fly(two, "I 2, Ann 3, I fall"); // much else begins with the first one
        // From here on Look keeps the pages.
        screens = [];
        // A row holds the config, the course and the expected moves, then the history line after
        // the bar. Moves listed in always are left out when they happen and written with no: when
        // they don't. The numbers in a row hang together: the first win at a stake of 1000 spends
        // 1000 and earns 2160, which leaves GOLD+1160. A loss at that stake is GOLD-1000.
        foreach (var (config, course, moved) in new[]
        {
            (two, "I 4, Ann 3, Ann falls",
                "BATTLE_PASS_PROGRESS3+1 BoosterKeysSeen+4 DAILY_QUEST_PROGRESS11+52 DTPVP+1000 GOLD+1160 GoldEarnedTodayNew+2160 HALLOWEEN_TASK675+2 " +
                "LETTER_TOTAL_COLLECTED67+2 NEW_PVP_WIN_MATCH+1 OP_DEFEATED_1VS1minievent062025_1+1 PVP_POINT+26 TODAY_PVP_POINT+26 TOTAL_GOLD_SPEND+1000 " +
                "WEEKLY_QUEST_PROGRESS0+26 WEEKLY_QUEST_PROGRESS3+2160 WIN_STREAK_PVP+1 WinMulti2+1 WinPVPCounter2+1 getClanPoint+52 impactWinPoint+60 " +
                "longestStreak+1 timeWinPVPConsecutive+1 | won 26 4:3 Ann"),
            (two, "I 2, Ann 3, I fall",
                "GOLD-1000 HALLOWEEN_TASK675+1 LETTER_TOTAL_COLLECTED67+1 LoseMulti2+1 PVP_PASS_FREE_CLAIMED320+2 PVP_PASS_PAID_CLAIMED320+2 PVP_POINT-18 " +
                "TODAY_PVP_POINT-18 TOTAL_GOLD_SPEND+1000 WIN_STREAK_PVP-1 WinPVPCounter2-1 timeWinPVPConsecutive-1 | lost -18 2:3 Ann"),
            (two, "I 4, Ann 3, I leave",
                "GOLD-1000 LoseMulti2+1 PVP_POINT-18 PVP_POINT_DISCONNECT_SYNC-18 TODAY_PVP_POINT-8 TOTAL_GOLD_SPEND+1000 no:DAILY_QUEST_PROGRESS2+1 " +
                "no:NewbieEvent_LastDayProgressPVP+1 no:timesPlayPVP+1 | lost -18 4:3 Ann"),
            (DuelKind.Two.Ask(PVPType.PvP1vs1, 1000, code: "304512"), "I 4, Ann 3, Ann falls",
                "GOLD+900 GoldEarnedTodayNew+1900 HALLOWEEN_TASK675+2 LETTER_TOTAL_COLLECTED67+2 PVP_POINT_DISCONNECT_SYNC+18 TOTAL_GOLD_SPEND+1000 " +
                "WEEKLY_QUEST_PROGRESS3+1900 WinMulti2+1 timeWinPVPConsecutive+1 no:NEW_PVP_TOTAL_MATCH+1 | won 0 4:3 Ann"),
            (friends, "I 4, Ann 3, Ann falls",
                "DAILY_QUEST_PROGRESS11+20 GOLD+900 GoldEarnedTodayNew+1900 HALLOWEEN_TASK675+2 LETTER_TOTAL_COLLECTED67+2 TOTAL_GOLD_SPEND+1000 " +
                "WEEKLY_QUEST_PROGRESS3+1900 WinMulti2+1 getClanPoint+20 longestStreak+1 timeWinPVPConsecutive+1 no:Energy_Time-10 " +
                "no:NEW_PVP_TOTAL_MATCH+1 no:NewbieEvent_LastDayProgressConsume_Energy+10 | won 0 4:3 Ann"),
            (friends, "I 2, Ann 3, I fall",
                "GOLD-1000 HALLOWEEN_TASK675+1 LETTER_TOTAL_COLLECTED67+1 LoseMulti2+1 TOTAL_GOLD_SPEND+1000 timeWinPVPConsecutive-2 no:Energy_Time-10 " +
                "no:NEW_PVP_TOTAL_MATCH+1 no:NewbieEvent_LastDayProgressConsume_Energy+10 | lost 0 2:3 Ann"),
            (clan, "I 4, Ann 3, Ann falls",
                "CRYSTAl+4 ClanDuelsToday+1 CrystalEarnedTodayNew+8 HALLOWEEN_TASK675+2 LETTER_TOTAL_COLLECTED67+2 TOTAL_CRYSTAL_SPEND+4 " +
                "TRVKGifts_TotalCrystal+4 WEEKLY_QUEST_PROGRESS4+8 WinMulti2+1 timeWinPVPConsecutive+1 no:Energy_Time-10 no:NEW_PVP_TOTAL_MATCH+1 " +
                "no:NewbieEvent_LastDayProgressConsume_Energy+10 | won 0 4:3 Ann"),
            (clan, "I 2, Ann 3, I fall",
                "CRYSTAl-4 ClanDuelsToday+1 HALLOWEEN_TASK675+1 LETTER_TOTAL_COLLECTED67+1 LoseMulti2+1 TOTAL_CRYSTAL_SPEND+4 TRVKGifts_TotalCrystal+4 " +
                "timeWinPVPConsecutive-1 no:Energy_Time-10 no:NEW_PVP_TOTAL_MATCH+1 no:NewbieEvent_LastDayProgressConsume_Energy+10 | lost 0 2:3 Ann"),
            (DuelKind.Two.Ask(PVPType.PvP1vs1Super, 1, BetType.Crystal), "I 4, Ann 3, Ann falls",
                "BATTLE_PASS_PROGRESS3+1 CRYSTAl+1 CrystalEarnedTodayNew+2 DAILY_QUEST_PROGRESS11+36 GOLD+110 GoldEarnedTodayNew+110 HALLOWEEN_TASK675+2 " +
                "LETTER_TOTAL_COLLECTED67+2 NEW_PVP_WIN_MATCH+1 OP_DEFEATED_1VS1minievent062025_1+1 PVP_POINT+18 REMAIN_SUPER_LEAGUE1+1 " +
                "TODAY_PVP_POINT+18 TOTAL_CRYSTAL_SPEND+1 TRVKGifts_TotalCrystal+1 WEEKLY_QUEST_PROGRESS0+18 WEEKLY_QUEST_PROGRESS3+110 " +
                "WEEKLY_QUEST_PROGRESS4+2 WIN_STREAK_PVP+1 WinMulti2+1 WinPVPCounter2+1 getClanPoint+36 impactWinPoint+1 timeWinPVPConsecutive+1 | won 18 " +
                "4:3 Ann"),
            (DuelKind.Two.Ask(PVPType.PvP1vs1Champion), "I 4, Ann 3, Ann leaves",
                "BATTLE_PASS_PROGRESS3+1 CLAIM_WIN_STREAK_PVP0+1 CURRENT_STAGE_STREAK+1 DAILY_QUEST_PROGRESS11+100 GOLD+1300 GoldEarnedTodayNew+1300 " +
                "HALLOWEEN_TASK675+2 LETTER_TOTAL_COLLECTED67+2 NEW_PVP_WIN_MATCH+1 OP_DEFEATED_1VS1minievent062025_1+1 PVP_POINT+50 TODAY_PVP_POINT+50 " +
                "WEEKLY_QUEST_PROGRESS0+50 WEEKLY_QUEST_PROGRESS3+1300 WIN_STREAK_PVP+1 WinMulti2+1 WinPVPCounter2+1 getClanPoint+100 impactWinPoint+2 " +
                "timeWinPVPConsecutive+1 | won 50 4:3 Ann"),
            (arena, "I 4, Ann 3, Ann falls",
                "ArenaPlayedToday+1 BATTLE_PASS_PROGRESS3+1 CLAIM_WIN_STREAK_PVP1+1 CURRENT_STAGE_STREAK+1 CrystalEarnedTodayNew+1 " +
                "DAILY_QUEST_PROGRESS11+12 HALLOWEEN_TASK675+2 JoinArena+1 LETTER_TOTAL_COLLECTED67+2 NEW_PVP_WIN_MATCH+1 " +
                "OP_DEFEATED_1VS1minievent062025_1+1 PVP_PASS_FREE_CLAIMED321+2 PVP_PASS_PAID_CLAIMED321+2 PVP_POINT+27 TODAY_PVP_POINT+27 " +
                "TOTAL_CRYSTAL_SPEND+1 TRVKGifts_TotalCrystal+1 WEEKLY_QUEST_PROGRESS0+27 WEEKLY_QUEST_PROGRESS4+1 WIN_STREAK_PVP+1 WinMulti2+1 " +
                "WinPVPCounter2+1 arenaHeartCount+3 arenaWinCount+1 getClanPoint+12 impactWinPoint+3 longestStreak+1 timeWinPVPConsecutive+1 " +
                "no:PVP_LASHIELD_READY-1 | won 27 4:3 Ann"),
            (arena, "I 2, Ann 3, I fall",
                "HALLOWEEN_TASK675+1 LETTER_TOTAL_COLLECTED67+1 LoseMulti2+1 PVP_POINT-18 TODAY_PVP_POINT-18 WIN_STREAK_PVP-3 WinPVPCounter2-3 " +
                "arenaHeartCount-1 impactWinPoint-6 timeWinPVPConsecutive-3 no:PVP_LASHIELD_READY-1 | lost -18 2:3 Ann"),
            (four, "I 4, Ann 3, Bob 3, Cid 2, Ann falls, Bob falls, Cid falls",
                "BATTLE_PASS_PROGRESS3+1 GOLD+15240 GoldEarnedTodayNew+20240 HALLOWEEN_TASK675+2 LETTER_TOTAL_COLLECTED67+2 NEW_PVP_WIN_MATCH+1 " +
                "OP_DEFEATED_1VS3minievent062025_1+3 PVP_POINT+39 TODAY_PVP_POINT+39 TOTAL_GOLD_SPEND+5000 WEEKLY_QUEST_PROGRESS0+39 " +
                "WEEKLY_QUEST_PROGRESS3+20240 WIN_STREAK_PVP+1 WinMulti4+1 WinPVPCounter4+1 impactWinPoint+2 timeWinPVPConsecutive+1 | won 39 4:3 " +
                "Ann+Bob+Cid"),
            (four, "I 4, Ann 5, Bob 3, Cid 2, I fall",
                "GOLD-5000 HALLOWEEN_TASK675+1 LETTER_TOTAL_COLLECTED67+1 LoseMulti4+1 PVP_PASS_FREE_CLAIMED322+2 PVP_PASS_PAID_CLAIMED322+2 PVP_POINT-12 " +
                "TODAY_PVP_POINT-12 TOTAL_GOLD_SPEND+5000 WIN_STREAK_PVP-1 WinPVPCounter4-1 impactWinPoint-2 timeWinPVPConsecutive-1 | lost -12 4:5 " +
                "Ann+Bob+Cid"),
            (teams, "I 4, Ann 3, Bob 3, Cid 4, Ann falls, Bob falls",
                "BATTLE_PASS_PROGRESS3+1 CRYSTAl+2 CrystalEarnedTodayNew+4 GOLD+180 GoldEarnedTodayNew+180 HALLOWEEN_TASK675+2 LETTER_TOTAL_COLLECTED67+2 " +
                "NEW_PVP_WIN_MATCH+1 OP_DEFEATED_2VS2minievent062025_1+2 PVP_POINT+26 TODAY_PVP_POINT+26 TOTAL_CRYSTAL_SPEND+2 TRVKGifts_TotalCrystal+2 " +
                "WEEKLY_QUEST_PROGRESS0+26 WEEKLY_QUEST_PROGRESS3+180 WEEKLY_QUEST_PROGRESS4+4 WIN_STREAK_PVP+1 WinMulti4t+1 bestRank+1 " +
                "timeWinPVPConsecutive+1 | won 26 4:4 Cid+Bob+Ann"),
            (teams, "I 2, Ann 3, Bob 3, Cid 2, Cid falls, I fall, wait 5",
                "CLAIM_STAGE_PVP_REWARD3+2 CRYSTAl-2 HALLOWEEN_TASK675+1 LETTER_TOTAL_COLLECTED67+1 LoseMulti4t+1 PVP_POINT-18 TODAY_PVP_POINT-18 " +
                "TOTAL_CRYSTAL_SPEND+2 TRVKGifts_TotalCrystal+2 WIN_STREAK_PVP-1 timeWinPVPConsecutive-1 | lost -18 2:3 Cid+Bob+Ann"),
        })
        {
            // These three are set anew for each row, so that none starts with what the flight
            // before has left of them.
            ItemManager.isCurrentEvent = true;
            WKEncryptedData.SetString("lastOpponent", ""); // who is met again and again is worth less
            WKEncryptedData.SetBool(PvPBooster.Shield.Flag, true);
            // Taken after the switches above are set and before the flight. Only what the flight
            // itself turns on and leaves on can then show up as a difference.
            var flags = Flags();
            // The arena has no config, so its heading starts with a blank and the colon.
            screens.Add($"{config?.pvpType} {config?.bet}: {course}");
            // Chance is passed along because those amounts differ from run to run and could not be
            // written into a row. None of its names turns up in the expected text.
            var changes = Ledger.Of(() => Fly(config, course), Chance).Split(' ');
            // Both differences compare whole words, amount included. Were the energy to fall by 9,
            // the row would show Energy_Time-9 as an extra and no:Energy_Time-10 as missing.
            // Switches still on come last, and since no row names one, any that is left on fails
            // the comparison.
            Assert.Equal(moved, string.Join(' ', [.. changes.Except(always), .. always.Except(changes).Select(static one => "no:" + one), Last(), .. Flags().Except(flags)]));
        }
        Kept.Check("Matches", "Screens", screens);
        // The clan points of the rows add up to this: 52 for the first win, 20 for the win against
        // a friend, 36 for the super duel, 100 for the champion and 12 for the arena make 220. The
        // later wins list no getClanPoint at all. A change to one of these rows changes this sum
        // too.
        Assert.Equal(220, Ask(new ReadFullClanInfoRequest { userId = "me" }).members.Find(static member => member.userId == "me").point);
    }

    /// <param name="config">None for the arena. A duel of the clan without a code begins in its lobby.</param>
    void Enter(PvPGameConfig config)
    {
        // The rivals of the last flight go before a new room is sought, and the wave count starts
        // again from zero. Otherwise the next course would act on rivals of a room that is over.
        rivals.ForEach(static rival => rival.Leave());
        rivals.Clear();
        wave = 0;
        // The null check comes first, since the pattern after it reads the config. A clan duel
        // with a code, such as the one with Ben, fails the pattern and goes by its code below.
        if (config is null or { pvpType: PVPType.PvP1vs1Clan, password: "" })
        {
            Meet(config == null ? "Arena" : "Clan");
            return;
        }
        // An empty password means a search for anyone, any other one opens a room by that code.
        if (config.password == "")
            MatchSearch.QuickPlay(config);
        else
            MatchSearch.PlayByCode(config, isNew: true);
        Come();
    }

    /// <summary>
    /// Flies one course from the search to the multiplayer scene, where the next can start. Unless
    /// it ends with the player leaving, a course must bring a result dialog shortly after its last
    /// step, or the wait below fails. Look is called at the start and again at the result, so a
    /// finished flight gives two pages and one that is left gives one.
    /// </summary>
    void Fly(PvPGameConfig config, string course)
    {
        Enter(config);
        // The panel is opened only for the look at the page and is toggled back right after it,
        // before the course begins.
        InGameChatManager.Instance?.ToggleControlPanel();
        Look();
        InGameChatManager.Instance?.ToggleControlPanel();
        // The steps are parted by a comma and a blank and done strictly in turn: "I 4, Ann 3, Ann
        // falls" makes three calls of Do.
        Array.ForEach(course.Split(", "), Do);
        // Who leaves gets no result dialog and is already on his way to the multiplayer scene.
        // This has to return before the wait for a dialog, which would run out.
        if (course.EndsWith("I leave", StringComparison.Ordinal))
        {
            Assert.True(Until(static () => Scenes.Current == UIMultiplayer.Scene, 5));
            Run(1);
            return;
        }
        Assert.True(Until(static () => UIGameplay.instance.dialogWin.Active || UIGameplay.instance.dialogLose.Active, 5));
        // The result gets time to fill in before its page is read, and the room is left only after
        // that.
        Run(4);
        Look();
        PvPGameFlowHandler.Instance.LeaveRoom(static () => Scenes.Load(UIMultiplayer.Scene));
        Run(1);
    }

    /// <summary>
    /// Found letters and Ann's trophies and hearts vary, so they become dots: "Ann · [trophy] 3 ·
    /// [heart] 2" is kept as "Ann · [trophy] …". Only single digits are matched there. With no list
    /// the page isn't even read, as the argument is then skipped.
    /// </summary>
    void Look() => screens?.Add("    " + Regex.Replace(PageText.Now(), @"(?<=Letters found: )[A-Z ]+|(?<=Ann · \[trophy\] )\d · \[heart\] \d", "…"));

    T Ask<T>(IRequest<T> request) where T : Reply, new()
    {
        // The reply comes through the callback while the game steps, not from the call itself.
        // Without an answer within the three steps this stays null, and callers that read a field
        // of it fail.
        T heard = null;
        RequestBehaviour.PostRequest(request, reply => heard = reply);
        game.Step(3);
        return heard;
    }

    /// <summary>As the list of past matches has it.</summary>
    string Last()
    {
        // The first record is taken as the match just flown. The rows call this once Ledger.Of has
        // returned, so asking for the history adds nothing to the counted moves. A win reads like
        // "| won 26 4:3 Ann": the change in points, the own waves against the other's, then the
        // opponents.
        var match = Ask(new ReadPvPUserHistoryRequest { id = GAMESTATE.user_id }).records[0];
        return $"| {(match.win ? "won" : "lost")} {match.change} {match.w}:{match.oW} {string.Join('+', match.opNames)}";
    }

    /// <summary>What is switched on: nothing that a match has switched on stays so.</summary>
    static List<string> Flags() =>
    [
        .. from type in typeof(GameManager).Assembly.GetTypes()
           where !type.ContainsGenericParameters && type != typeof(WKEncryptedData) && type != typeof(WayBack)
           from field in type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
           where field.FieldType == typeof(bool) && !field.IsLiteral && (bool)field.GetValue(null) && !field.Name.StartsWith("isBuff") // by the last ship
           select $"{type.Name}.{field.Name}",
    ];
}
