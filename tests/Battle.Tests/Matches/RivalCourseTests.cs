/*
 * Plays seven sets of matches against rivals of the local world, each with a rematch if they
 * agree. MatchSide.Do gives the player's commands, Hears collects what the game reports, and Fly
 * steps through one match and compares each rival with his state a second earlier. What rivals do
 * is up to chance, so single matches check only rules that must hold at all times. That each
 * behaviour occurs at all is gathered in seen and checked once, after the last match.
 */
namespace Torvane;

/// <summary>
/// Rivals of the local world, second by second, in match after match and in the rematch. Whatever chance does: they begin anew each time,
/// nobody gets back a life or a wave, each attack ends, and each fall leads to what it must lead to.
/// </summary>
public sealed class RivalCourseTests : IDisposable
{
    /// <summary>
    /// Seconds the player needs for a wave, and the number of seconds in a row in which a rival's
    /// attack may be found running.
    /// </summary>
    const int PerWave = 14, LongestAttack = 9;

    readonly TestGame game = new();
    /// <summary>
    /// Reports since the last Clear. It has to be emptied before waiting for something that was
    /// reported earlier, or Hears succeeds at once.
    /// </summary>
    readonly List<string> heard = [];

    /// <summary>What all of them have done in all matches.</summary>
    readonly HashSet<string> seen = [];

    public RivalCourseTests()
    {
        DecodeData.Set(GAMESTATE.PVP_POINT, 3000);
        MatchSide.Enter(RoomHub.Rooms.Connect, "me", 200_000);
        RoomHub.HasBots = true;
        for (var duel = 0; duel < 3; duel++) // a newcomer's first rivals spare him
            MatchLedger.Settle(MatchLedger.Stake(PVPType.PvP1vs1), MatchEnd.Won);
    }

    static PVPBaseController Match => PvPGameFlowHandler.Instance.PVPController;

    /// <summary>
    /// The first place is the player himself, and places without a player hold null.
    /// </summary>
    static IEnumerable<PvPPlayerData> Rivals => Match.mCachedPlayerDatas.Skip(1).Where(static player => player != null);

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Runs the game until the report has come or the time is over. Everything reported meanwhile
    /// is kept, so a later check can still find it.
    /// </summary>
    bool Hears(string what, double within) => game.RunUntil(() =>
    {
        heard.AddRange(MatchSide.Heard(withCounts: true).Split(", ", StringSplitOptions.RemoveEmptyEntries));
        return heard.Contains(what);
    }, within);

    [Fact]
    public void Whatever_happens_each_match_begins_anew_and_comes_to_its_end()
    {
        // A fall at 0 means that the player does not fall, since Fly counts its seconds from 1.
        foreach (var (kind, fallsAt) in new[] { ("2 0", 0), ("2 0", 100), ("4 0", 0), ("2 0", 60), ("4 0 teams", 0), ("4 0 teams", 90), ("2 0", 0) })
        {
            // Refilled for each set, so that no match fails to start for want of energy.
            ItemManager.SetPVPEnergy(100);
            MatchSide.Do($"play {kind}");
            for (var match = 1; match <= 2; match++)
            {
                Assert.True(Hears("StartGame", 40), string.Join(' ', heard));
                Fly($"{kind}, match {match}", match == 1 ? fallsAt : 0);
                game.Run(0.5);
                heard.Clear();
                MatchSide.Do("replay");
                // Rivals may decline, which ends the set without an error; that they agree at
                // least once is checked at the end through "plays again".
                if (!Hears("AllPlayerJoinedRoomDone", 5))
                    break;
                seen.Add("plays again");
            }
            MatchSide.Do("leave");
            game.Run(3);
            heard.Clear();
        }
        // The first set is what must have occurred; seen may hold more.
        Assert.Superset(new HashSet<string> { "falls", "leads and falls", "loses a life", "attacks", "talks", "changes ships", "plays again", "wishes for another", "has a ship that attacks" }, seen);
    }

    void Fly(string match, int fallsAt)
    {
        game.Run(1);
        Dictionary<string, PvPPlayerData> before = [];
        Dictionary<string, int> attacks = [];
        // A new match must not inherit anything: wave 1, the player's own number of lives, the
        // first ship, and no wish or talk left from the match before. The match name is in both
        // tuples only to show up in a failure.
        foreach (var rival in Rivals)
            Assert.Equal((match, 1, false, PvPGameManager.localPlayerData.life, 1, false),
                (match, rival.wave, rival.isDefeat, rival.life, rival.ownedShip, rival.replayAfterMath || rival.chatAfterMacth));
        var wave = 1;
        for (var second = 1; second < 310 && !Match.isMatchEnded; second++)
        {
            // Second 14 brings wave 2 and second 28 wave 3; a fallen player stays where he is.
            if (second % PerWave == 0 && PvPGameManager.localPlayerData.life > 0)
                MatchSide.Do($"wave {++wave} 0");
            if (second == 30)
                PvPGameManager.localPlayerData.replayAfterMath = true; // he may wish for another match, too
            if (second == fallsAt)
                MatchSide.Do("fall");
            heard.Clear();
            // Taken before the second passes, because a fall below is judged by how the others
            // stood before it.
            var (mine, others) = (Match.LocalPlayer, Rivals.ToArray());
            // Empty entries are removed from the reports, so "" is not found and this runs the
            // full second while collecting.
            Hears("", 1);
            foreach (var rival in Rivals)
            {
                var at = $"{match}, {second} s, {rival.name}";
                // Exactly one of the two must hold: lives left, or defeated.
                Assert.True(rival.life > 0 != rival.isDefeat, at);
                // Counts seconds of attack without a break; one second without it starts again at
                // 0.
                attacks[rival.id] = rival.isSuperWingPVP ? attacks.GetValueOrDefault(rival.id) + 1 : 0;
                Assert.True(attacks[rival.id] <= LongestAttack, at);
                if (rival.isSuperWingPVP || rival.dronePvP > 0 || rival.customEvents.Any(static sent => sent != 0))
                    seen.Add("attacks");
                if (rival.replayAfterMath)
                    seen.Add("wishes for another");
                if (TrapManager.IsPvpSkin(rival.ownedShip - 1, rival.shipSkill))
                    seen.Add("has a ship that attacks");
                Assert.True(rival.matchTime is > 95 and < 206 || !TrapManager.IsPvpSkin(rival.ownedShip - 1, rival.shipSkill), at); // only for a while
                if (rival.chatCode > 0)
                    seen.Add("talks");
                if (rival.ownedShip > 1)
                    seen.Add("changes ships");
                // In the first second there is nothing to compare with yet.
                if (!before.TryGetValue(rival.id, out var last))
                    continue;
                // Within a second a rival may gain one wave at most, and his lives may only go
                // down.
                Assert.True(rival.wave - last.wave is 0 or 1 && rival.life <= last.life, at);
                if (last.isDefeat)
                    Assert.True(rival.wave == last.wave, at);
                if (rival.life < last.life)
                    seen.Add(rival.isDefeat ? "falls" : "loses a life");
                // Goes on only for a rival who fell in this very second, outside team matches,
                // while the player was still flying and the rival was ahead of him and of all
                // others.
                if (!rival.isDefeat || last.isDefeat || match.Contains("teams") || mine.isDefeat || !others.All(other => other.id == rival.id || rival.IsAheadOf(other)) || !rival.IsAheadOf(mine))
                    continue;
                seen.Add("leads and falls");
                // The report may come a little late, so up to one more second is allowed. The game
                // runs on during that wait, while the counter of the loop stands still.
                Assert.True(heard.Contains("death 45") || Hears("death 45", 1), at);
            }
            // Keeps references, so the comparison needs an update to bring a new record instead of
            // writing into the old one.
            before = Rivals.ToDictionary(static rival => rival.id);
        }
        // The loop also stops at 310 seconds; a match still running then has failed to come to its
        // end.
        Assert.True(Match.isMatchEnded, match);
        heard.Clear();
    }
}
