/*
 * Plays short written courses of a match, one after the other in a single game session, and checks
 * that the second round of all of them tells the same as the first. Play sets the player's means,
 * starts a match, hands each step to Do and collects what Tell hears after it. Run moves the game
 * and the guests on together, so nothing happens between steps unless a step lets time pass. The
 * guests list is shared by these methods and is emptied at the end of a course, while the game and
 * the cable live on through both rounds.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using Torvane.Tests;

namespace Torvane;

/// <summary>
/// Whatever a match tells its screens, in each course that it can take: one match after the other in one session, and then all of them once more.
/// The file has the first time, and the second must be like it.
/// </summary>
public sealed partial class MatchAgainTests : IDisposable
{
    const int Stake = 1000;

    readonly TestGame game = new();
    /// <summary>
    /// The player's own line alone goes through this cable; guests connect directly, so a cut parts
    /// him from them and not them from each other.
    /// </summary>
    readonly Cable cable = new();
    readonly List<ScriptedGuest> guests = [];

    public MatchAgainTests() => MatchSide.Enter(cable.Reach, "I", 6000);

    static PVPBaseController Match => PvPGameFlowHandler.Instance.PVPController;

    public void Dispose() => game.Dispose();

    /// <summary>What somebody leaves behind, as a count or a broken line, must not reach into the match after it.</summary>
    [Fact]
    public void Every_match_goes_the_second_time_as_the_first()
    {
        // Before the colon stand the number of players and perhaps a mode, after it the steps,
        // parted by ", ". The text is itself the first line of a course's account, so a changed
        // word here also changes what is compared with the kept file.
        string[] courses =
        [
            "2: wait 3",
            "2: Ann comes, wait 2, Ann leaves, Bob comes, wait 2",
            "2: Ann comes, wait 25",
            "2: Ann comes, all load, I 4, Ann 5, Ann falls first, wait 5",
            "2: Ann comes, all load, I 4, Ann 3, wait 60, Ann falls, wait 14",
            "2: Ann comes, all load, I 4, Ann 3, I fall, wait 20",
            "2: Ann comes, all load, I 4, Ann 3, time, wait 4",
            "2: Ann comes, all load, I 4, Ann 3, I fall, wait 50",
            "2: Ann comes, all load, I 4, Ann 3, I fall, Ann 5, wait 3, Ann wins, wait 2",
            "2: Ann comes, all load, I 2, Ann 3, I fall, wait 4, I ask, wait 1, Ann asks, all load, I 4, Ann 3, Ann leaves, wait 4",
            "2: Ann comes, all load, I 4, Ann 3, Ann falls, wait 4, Ann asks, wait 2, I ask, all load, I 2, Ann 3, I fall, wait 4, Ann leaves",
            "2: Ann comes, all load, I 4, Ann 3, Ann falls, wait 4, I ask, wait 1, Ann leaves, wait 6, Bob comes, all load, Bob 3, I 2, I fall, wait 1",
            "2: Ann comes, all load, I 4, Ann 3, the line breaks, wait 10, the line holds, wait 3, Ann falls, wait 4",
            "2: Ann comes, all load, I 4, Ann 3, the line breaks, wait 40, the line holds, wait 3",
            "2: Ann comes, wait 2, the line breaks, wait 20, the line holds, wait 3",
            "4: Ann comes, Bob comes, Cid comes, all load, I 4, Ann 3, Bob 5, Cid 2, Bob leaves, Ann falls, Cid falls, wait 4, I ask, wait 1, Ann asks, Cid leaves, wait 5, Dan comes, Eve comes, all load, I 2, Ann 3, I fall, wait 2",
            "4: Ann comes, Bob comes, Cid comes, all load, I 6, Ann 3, Bob 5, Cid 2, I fall, wait 3, Ann 7, wait 4",
            "4: Ann comes, Bob comes, wait 2, Ann leaves, wait 1",
            "4 teams: Ann comes, Bob comes, Cid comes, all load, I 4, Ann 3, Bob 3, Cid 4, Ann falls, Bob falls, wait 4",
            "4 teams: Ann comes, Bob comes, Cid comes, all load, I 4, Ann 3, Bob 3, Cid 4, I fall, Cid falls first, wait 50",
            "4 teams: Ann comes, Bob comes, Cid comes, all load, I 2, Ann 3, Bob 3, Cid 2, Cid leaves, I fall, wait 8",
            "2: Ann comes, wait 1, I sleep, wait 2",
            "2: Ann comes, wait 6, I sleep, wait 2",
            "2: Ann comes, all load, I 4, I sleep, wait 2",
            "2: Ann comes, wait 6, Ann is back, wait 2",
            "2: Ann comes, all load, Ann gives up, wait 2",
            "4: Ann comes, Bob comes, Cid comes, all load, I 4, Ann 7, Bob 3, Ann falls first, wait 3, Ann leaves, wait 3",
            "4 teams: Ann comes, Bob comes, Cid comes, all load, I 4, Ann 3, Bob 3, Cid 4, I fall, Cid leaves, wait 50",
            "4 friends: Ann comes, Bob comes, Cid comes, all load, I 4, Ann 3, Bob 5, Cid 1, Bob falls, Cid falls, wait 4, I ask, Ann asks, Bob asks, Cid asks, all load, I 3, Cid 5, Bob 2, I fall, Ann falls, wait 4",
        ];
        // ToList plays the whole first round now. SelectMany is lazy, and without the list the
        // check and the comparison would each play the courses anew.
        var first = courses.SelectMany(Play).ToList();
        Kept.Check("Matches", "Courses", first);
        Assert.Equal(first, courses.SelectMany(Play));
    }

    List<string> Play(string course)
    {
        // Gold, points, energy and the virtual amount are set again before each course, since the
        // one before has changed them and the second round must start from the same numbers.
        DecodeData.Set(GAMESTATE.GOLD, 5 * Stake);
        DecodeData.Set(GAMESTATE.PVP_POINT, 300);
        ItemManager.SetPVPEnergy(100 - ItemManager.GetPVPEnergy());
        WKEncryptedData.SetFloat("pvpVirtualAmount", 0); // who has won too much plays for nothing
        // The answer is dropped on purpose: reading takes the notes away, so nothing from before
        // shows up under this course.
        MatchSide.Heard(true);
        // "4 teams: Ann comes, wait 2" gives the kind ["4", "teams"] and the steps ["Ann comes",
        // "wait 2"]; the order sent below is then "play 4 1000 teams".
        var (kind, steps) = (course.Split(": ")[0].Split(' '), course.Split(": ")[1].Split(", "));
        ItemManager.isPvP22Invite = kind.Contains("friends"); // who choose their sides: the first to come flies with the player
        MatchSide.Do(string.Join(' ', ["play", kind[0], $"{Stake}", .. kind[1..]]));
        Run(1);
        List<string> told = [course, .. Tell("")];
        foreach (var step in steps)
        {
            Do(step);
            told.AddRange(Tell(step));
        }
        MatchSide.Do("leave");
        // Guests are still stepped while the room empties, so the list may be cleared only after
        // the run that follows.
        guests.ForEach(static guest => guest.Leave());
        Run(1.5);
        guests.Clear();
        told.AddRange(Tell("I go"));
        // What he owns at the end is compared too, so a stake paid or returned differently the
        // second time is found even if the screens were told the same.
        told.Add($"    has {MatchSide.Owned()}");
        return told;
    }

    /// <summary>
    /// The condition is never true, so the whole time is used up; it is only the place where the
    /// guests get their step along with the game.
    /// </summary>
    void Run(double seconds) => game.RunUntil(() =>
    {
        guests.ForEach(static guest => guest.Step());
        return false;
    }, seconds);

    void Do(string step)
    {
        var words = step.Split(' ');
        // Null for "I", "the", "wait" and for a guest who is only now coming. The guest's own
        // steps need him to have come earlier in the course.
        var guest = guests.Find(one => one.Record.name == words[0]);
        switch (words)
        {
            case ["wait", var seconds]:
                Run(int.Parse(seconds, CultureInfo.InvariantCulture));
                return;
            case ["time"]:
                // Runs up to second 300 of the match clock; if it shows 12, that is 288 seconds
                // more.
                Run(300 - Match.MatchTime);
                return;
            case ["the", "line", var what]:
                // Only "breaks" cuts the line; "holds" mends it.
                cable.Cut(what == "breaks");
                return;
            case ["all", "load"]:
                Run(6);
                guests.ForEach(static one => one.Load());
                break;
            case ["I", "sleep"]: // until the room has closed
                Frame.Pause(true);
                Frame.Pause(false);
                Match.OnLeftRoom();
                break;
            case ["I", "ask"]:
                MatchSide.Do("replay");
                break;
            case ["I", "fall"]:
                MatchSide.Do("fall");
                break;
            case ["I", var wave]:
                MatchSide.Do($"wave {wave} 0");
                break;
            case [_, "comes"]:
                // The service is exchanged only while the guest is made and joins. It must go back
                // to the cable afterwards, or later breaks of the line would not reach the player.
                PvPPhotonEventHandler.Service = RoomHub.Rooms.Connect; // his own line
                guests.Add(new(words[0], 5000 - guests.Count));
                // Counted after he was added: the first guest gets false, those after him true.
                guests[^1].Record.isRedTeam = guests.Count > 1;
                guests[^1].JoinRandom(69, PvPGameFlowHandler.Instance.Config.maxPlayer);
                PvPPhotonEventHandler.Service = cable.Reach;
                break;
            case [_, "asks"]:
                (guest.Record.life, guest.Record.isDefeat, guest.Record.wave) = (3, false, 1);
                // The record has been put back to three lives, undefeated and wave 1 before this
                // is sent, so the request does not carry the fall of the last match.
                guest.Publish(PvPSyncDataCode.RequestReplay);
                guest.Load(false);
                Run(0.5);
                guest.Begin();
                break;
            case [_, "falls"]:
                guest.Fall();
                break;
            case [_, "falls", "first"]:
                guest.Fall();
                // A guest who falls while leading also sends the start of the countdown; a plain
                // "falls" sends none.
                guest.Publish(PvPSyncDataCode.StartCountDown);
                break;
            case [_, "leaves"]:
                guest.Leave();
                break;
            case [_, "is", "back"]:
                guest.Say(PvPSyncDataCode.Reconnect);
                break;
            case [_, "gives", "up"]:
                guest.Load(false);
                break;
            case [_, "wins"]:
                guest.Claim([Match.LocalPlayer], static _ => false);
                break;
            // "Ann 3" puts her on wave 3, one second ahead of the player's clock. A misspelt deed
            // ends up here as well and fails in int.Parse instead of passing unnoticed.
            default:
                (guest.Record.wave, guest.Record.matchTime) = (int.Parse(words[1], CultureInfo.InvariantCulture), Match.MatchTime + 1);
                guest.Publish();
                break;
        }
        Run(0.5);
    }

    /// <summary>Of each count its first and its last number, and of the rest what is new.</summary>
    static IEnumerable<string> Tell(string step)
    {
        List<string> told = [];
        // Notes that differ only in a counted number form one group: "count 5", "count 4", "count
        // 3" share the key "count " and become "count 5 to 3". Two or fewer are written out, and
        // equal notes are named once.
        foreach (var counts in MatchSide.Heard(true).Split(", ", StringSplitOptions.RemoveEmptyEntries).Where(static note => !note.StartsWith("key ", StringComparison.Ordinal)).GroupBy(static note => OfCount().Replace(note, "")))
            told.Add(counts.Count() > 2 && counts.First() != counts.Key ? $"{counts.First()} to {counts.Last()[counts.Key.Length..]}" : string.Join(", ", counts.Distinct()));
        // A step after which nothing was heard leaves no line.
        return told.Count == 0 ? [] : [$"    {step} → {string.Join(", ", told)}"];
    }

    /// <summary>
    /// Takes off the number only after these words at the start of a note; numbers in other notes
    /// stay and keep those notes apart.
    /// </summary>
    [GeneratedRegex(@"(?<=^(count|death|clock|last|again in|opens in) )\d*$")]
    private static partial Regex OfCount();
}
