/*
 * Flies matches under many starting conditions and records the first page, the last page and the
 * moves of each. For each row Begin puts the save back to a common start, prepare changes what
 * that row is about, and Fly runs under Ledger.Of. The small functions at the end are such
 * preparations, so they must run after Begin and before the flight. Only what Begin resets is the
 * same for each row, and the rest carries over.
 */
using System.Text.RegularExpressions;
using Torvane.Tests;

namespace Torvane;

// Matches of further kinds and ends, and of players who have had much, or nothing. The file has what the room promises, what the result says, and what has moved.
public sealed partial class MatchResultTests
{
    /// <summary>
    /// A row needs no expected text of its own, as its results are gathered in found and checked
    /// together at the end.
    /// </summary>
    [Fact]
    public void What_a_match_promises_and_brings_to_whom()
    {
        MachineClock.UtcNow = static () => new(2026, 12, 30, 12, 0, 0, DateTimeKind.Utc);
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        GAMESTATE.user_id = "me";
        ItemManager.SetPVPEnergy(900);
        game.Load(UIMultiplayer.Scene);
        game.Run(2);
        PvPGameConfig two = DuelKind.Two.Ask(PVPType.PvP1vs1, 5000), four = DuelKind.Four.Ask(PVPType.PvP1vs3), teams = DuelKind.Teams.Ask(PVPType.PvP2vs2), arena = null;
        const string Won = "I 4, Ann 3, Ann falls", Lost = "I 2, Ann 3, I fall";
        // Flown before screens has a list and outside the ledger, so it leaves no trace in what is
        // found.
        Fly(two, Lost); // much else begins with the first one
        List<string> found = [];
        // A row without a preparation starts from Begin alone. The clan duels of the day are the
        // exception and must stay in order: Visit sets their count to 0, the second row prepares
        // nothing and builds on the first, and the last sets 11 to be the twelfth.
        foreach (var (who, prepare, config, course) in new (string, Action, PvPGameConfig, string)[]
        {
            ("", null, two, "I 4, Ann 3, time"), ("", null, two, "I 4, Ann 5, time"), ("", null, two, "wait 32, I 9, Ann 3"), ("", null, two, "wait 32, I 3, Ann 9, I 4, wait 2"),
            ("met five times", static () => Meets(5), two, Won), ("met five times", static () => Meets(5), two, Lost), ("met ten times", static () => Meets(10), two, Won),
            ("with 5 points", static () => DecodeData.Set(GAMESTATE.PVP_POINT, 5), two, Lost), ("with no point", static () => DecodeData.Set(GAMESTATE.PVP_POINT, 0), two, Lost),
            ("just below a league", static () => DecodeData.Set(GAMESTATE.PVP_POINT, 795), two, Won), ("just above a league", static () => DecodeData.Set(GAMESTATE.PVP_POINT, 805), two, Lost),
            ("in the last league", static () => DecodeData.Set(GAMESTATE.PVP_POINT, 31_000), two, Won), ("in the last league", static () => DecodeData.Set(GAMESTATE.PVP_POINT, 31_000), two, Lost),
            ("after four wins", static () => Wins(4), two, Won), ("after four wins", static () => Wins(4), two, Lost), ("strong, after eight wins", static () => Wins(8), four, "I 4, Ann 3, Bob 3, Cid 2, Ann falls, Bob falls, Cid falls"),
            ("with double points", static () => DuelOffers.Give(isWin: true, 1), two, Won), ("with no loss", static () => DuelOffers.Give(isWin: false, 1), two, Lost),
            ("with a double stake", static () => ItemManager.SetPVPMatchX2(1), two, Won), ("with a double stake", static () => ItemManager.SetPVPMatchX2(1), two, Lost),
            ("who has won much", static () => WKEncryptedData.SetFloat("pvpVirtualAmount", 25), two, Won), ("who wins too much now", static () => WKEncryptedData.SetFloat("pvpVirtualAmount", 39), two, Won),
            ("who wins far too much now", static () => WKEncryptedData.SetFloat("pvpVirtualAmount", 59), two, Won), ("who has won too much", static () => WKEncryptedData.SetInt("noBetPlay", 1), two, Won),
            ("", null, DuelKind.Two.Ask(PVPType.PvP1vs1Super, 1, BetType.Crystal), Lost), ("", null, DuelKind.Two.Ask(PVPType.PvP1vs1Champion), Lost),
            ("", null, DuelKind.Four.Ask(PVPType.PvP1vs3Super, 1, BetType.Crystal), "I 4, Ann 3, Bob 3, Cid 2, Ann leaves, Bob falls, Cid falls"), ("", null, four, "I 4, Ann 3, Bob 5, Cid 2, time"),
            ("", null, DuelKind.Teams.Ask(PVPType.PvP2vs2Super, 2, BetType.Crystal), "I 4, Ann 3, Bob 3, Cid 2, Ann falls, Bob falls"), ("", null, teams, "I 4, Ann 5, Bob 5, Cid 4, time, wait 3"),
            ("", null, DuelKind.Two.Ask(PVPType.PvPSocketInvite, code: "Ann"), Won), ("", null, DuelKind.Two.Ask(PVPType.PvP1vs1Super, 0, BetType.Crystal, "112345"), Won),
            ("", null, DuelKind.Teams.Ask(PVPType.PvP2vs2, code: "12345"), "I 4, Ann 3, Bob 3, Cid 4, Ann falls, Bob falls"),
            ("by chance", Draw, DuelKind.Two.Ask(PVPType.PVP1vs1Random), Won), ("by chance", Draw, DuelKind.Four.Ask(PVPType.PVP1vs3Random), "I 4, Ann 5, Bob 3, Cid 2, I fall"),
            ("with one heart", static () => FlyArena(4, 1), arena, Lost), ("before the twelfth win", static () => FlyArena(11, 2), arena, Won),
            ("the first of the day", Visit, DuelKind.Two.Ask(PVPType.PvP1vs1Clan), Won), ("the second of the day", null, DuelKind.Two.Ask(PVPType.PvP1vs1Clan), Lost),
            ("the twelfth of the day", static () => GAMESTATE.turnPlayClanPvP = 11, DuelKind.Two.Ask(PVPType.PvP1vs1Clan), Won),
        })
        {
            // Begin goes first, so that a preparation can overrule it: the points are set to 3000
            // here and then to 5 for the row that wants so few.
            Begin();
            prepare?.Invoke();
            // A new list for each row makes the first entry the page before the course and the
            // last one the result.
            screens = [];
            // The usual moves are dropped without a word, and one that fails to happen isn't
            // marked as it is in the test of all moves.
            var moved = Ledger.Of(() => Fly(config, course), [.. Chance, "HALLOWEEN", "NewbieEvent"]).Split(' ').Except(always);
            found.Add($"{config?.pvpType.ToString() ?? "Arena"}{(config is { bet: > 0 } ? $" for {config.bet}" : "")}{(who == "" ? "" : $", {who}")}: {course}");
            // The numbers after Power and the bolt are masked, commas included. Look has indented
            // the page by four blanks, which are trimmed here because the line brings its own.
            found.Add("    " + Regex.Replace(screens[0], @"(?<=Power |\[bolt\] )[\d,]+", "…").Trim());
            // A running clock such as 11:59:58 would differ between runs. The indent of Look stays
            // on this one.
            found.Add(Regex.Replace(screens[^1], @"\d\d:\d\d:\d\d", "…"));
            // What has been won towards the day's limit is added only when it is above zero.
            found.Add($"    {string.Join(' ', moved)} {Last()}{(PVPFeeManager.VirtualAmount() is > 0 and var won ? $" | {won} of what may be won in a day" : "")}");
            ZELPlugins.PopupManager.Instance.HideAllPopup(null);
        }
        Kept.Check("Matches", "Kinds", found);

        void Visit() // much else begins with the first one
        {
            // The count is set to 0 after the stay at home, so whatever that visit does to it is
            // overruled.
            game.Load("Home");
            game.Run(12);
            GAMESTATE.turnPlayClanPvP = 0;
        }

        // Covers purse, points, power, shield, offers, streak and hearts. Level, energy and the
        // count of clan duels aren't touched and pass from row to row.
        static void Begin()
        {
            DecodeData.Set(GAMESTATE.GOLD, 50_000);
            DecodeData.Set(GAMESTATE.CRYSTAl, 50);
            DecodeData.Set(GAMESTATE.PVP_POINT, 3000);
            WKEncryptedData.SetInt("CombatPower", ItemManager.combatPower = 500_000);
            WKEncryptedData.SetString("lastOpponent", "");
            WKEncryptedData.SetBool(PvPBooster.Shield.Flag, true);
            PVPFeeManager.ResetPastDay();
            // Both offers are begun with no time at all, which ends what an earlier row may have
            // given.
            Array.ForEach([GAMESTATE.PVP_SALE_WIN, GAMESTATE.PVP_SALE_LOSE], static sale => PaidTime.Begin(sale, TimeSpan.Zero));
            ItemManager.SetWinStreak(0);
            // The amount passed is added to what is there, so its negative brings it to zero: with
            // 1 left, -1 is added.
            ItemManager.SetPVPMatchX2(-ItemManager.GetPVPMatchX2());
            WKEncryptedData.SetInt("arenaHeartCount", 3);
        }

        // Each round makes a new calculator, so the meetings must be counted outside of it. Begin
        // clears the last opponent, which is why this has to come after it.
        static void Meets(int times)
        {
            for (var met = 0; met < times; met++)
                new PVPPointCalculator().AddOpponents("Ann");
        }

        static void Wins(int count)
        {
            // One call stands for one win, so four wins take four calls, while the 0 in Begin
            // clears the streak.
            for (var win = 0; win < count; win++)
                ItemManager.SetWinStreak(1);
        }

        // Puts the player in the middle of an arena run by writing its saved numbers: 11 wins and
        // 2 hearts for the row before the twelfth win. The hearts replace the 3 from Begin.
        static void FlyArena(int wins, int hearts) => Array.ForEach([("JoinArena", 1), ("arenaWinCount", wins), ("arenaHeartCount", hearts)], static one => WKEncryptedData.SetInt(one.Item1, one.Item2));

        // The configs of the random kinds are already asked for when the table is built, but this
        // runs only just before their flight.
        static void Draw() => PVPRandomModeController.Init(isOnline: true, 3_600_000);
    }
}
