/*
 * Plays a row of matches against rivals on a local server and room hub, then checks that the
 * pilot's share of wins and the changes of lead lie within bounds. The fact reads its settings
 * from environment variables, connects the services, sets progress and equipment once, and calls
 * Fly for each duel. Fly queues, loads the room, steps a pilot until an end state, collects the
 * figures and goes back to the Upgrade scene. The matches share one game, so each begins with what
 * the one before has left.
 */
using System.Globalization;

namespace Torvane;

/// <summary>Pilots fly whole matches against rivals of the local world, one after the other, as a player does.</summary>
[Trait("Category", "Long")]
public sealed class DuelFlightTests : IDisposable
{
    const int Seed = 5;

    readonly TestGame game = new(Seed);

    static PVPBaseController Match => PvPGameFlowHandler.Instance.PVPController;

    /// <summary>
    /// An empty variable counts as unset, so that int.Parse gets the usual value instead of failing
    /// on it.
    /// </summary>
    static string Setting(string name, string usual) => Environment.GetEnvironmentVariable(name) is { Length: > 0 } set ? set : usual;

    public void Dispose() => game.Dispose();

    /// <summary>DUELS=100 KIND=four SKILL=Beginner RULE=5 REPORT=/tmp/duels.txt tells of each match.</summary>
    [Fact]
    public void Rivals_are_worth_beating_in_the_air()
    {
        var duels = int.Parse(Setting("DUELS", "30"), CultureInfo.InvariantCulture);
        var kind = Setting("KIND", "two") switch { "four" => DuelKind.Four, "teams" => DuelKind.Teams, _ => DuelKind.Two };
        var skill = Setting("SKILL", "") switch { "Beginner" => Skill.Beginner, "Good" => Skill.Good, _ => Skill.Average };
        Web.Server = LocalWorld.Answer;
        PvPPhotonEventHandler.Service = RoomHub.Rooms.Connect;
        RoomHub.HasBots = true;
        DecodeData.Set(GAMESTATE.LEVEL, 30);
        WKEncryptedData.SetInt("PvP1Played", 1);
        PilotShips.Equip(30);
        if (int.Parse(Setting("RULE", "0"), CultureInfo.InvariantCulture) is > 0 and var rule)
            TZScript.PvpMultiverseManager.Init(new() { ontime = true, tillEndMs = 1_000_000_000, modes = [rule] });
        List<string> lines = [];
        // The first fifth of the matches is flown and reported but not judged: of 30 duels 6,
        // which leaves 24. With fewer than 5 duels the division gives 0, and all count.
        var (won, changes, learned) = (0, 0, duels / 5);
        for (var duel = 0; duel < duels; duel++)
        {
            var flown = Fly(kind, skill, duel);
            lines.Add(string.Create(CultureInfo.InvariantCulture,
                $"{duel + 1,3}: {(flown.HasWon ? "won " : "lost")} {flown.Seconds,3:0} s, wave {flown.Wave,2} against {flown.Other,2}, {flown.Changes} changes of lead, {flown.Lives} lives left, wave {flown.Slowest.Wave} took {flown.Slowest.Seconds:0} s, pace {RivalForm.Pace(kind.Free, false):0.00}"));
            // Written after each match, so that the finished ones are on record even if a later
            // one fails an assertion.
            if (Setting("REPORT", "") is { Length: > 0 } report)
                File.AppendAllText(report, lines[^1] + "\n");
            if (duel < learned)
                continue;
            won += flown.HasWon ? 1 : 0;
            changes += flown.Changes;
        }
        var counted = duels - learned;
        // Of 24 counted matches 9 to 18 must be won (24 * 0.35 = 8.4, 24 * 0.75 = 18), with at
        // least 24 changes of lead among them all.
        Assert.True(won >= counted * 0.35 && won <= counted * 0.75 && changes >= counted,
            $"{won} of {counted} won, {changes} changes of lead\n{string.Join('\n', lines)}");
    }

    (bool HasWon, float Seconds, int Wave, int Other, int Changes, int Lives, (int Wave, float Seconds) Slowest) Fly(DuelKind kind, Skill skill, int duel)
    {
        PvPGameFlowHandler.Instance.SetPhotoEventCallback(kind.IsOfTeams ? PVPMode.PVPTeam : PVPMode.PVPSingle);
        ItemManager.SetPVPEnergy(10);
        var config = kind.Ask(kind.Free);
        config.roomFilters = [LocalWorld.RoomsOfTwo + Rivals.Nearest(ItemManager.combatPower)];
        PvPGameFlowHandler.Instance.QuickPlay(config);
        game.Load(kind == DuelKind.Two ? "RoomPVP2" : kind == DuelKind.Four ? "RoomPvP" : "RoomPvPTeam");
        game.Run(1);
        Assert.True(game.RunUntil(static () => Match.isGameStarted, 90), $"match {duel} does not start");
        // Each match has a pilot seed of its own: 5000 for the first, 5001 for the next.
        var pilot = new Pilot(skill, Seed * 1000 + duel);
        var (leader, changes) = (0, 0);
        var (wave, since, slowest) = (0, 0f, (Wave: 0, Seconds: 0f));
        Assert.True(game.RunUntil(() =>
        {
            pilot.Step();
            // Nobody wearing the crown is position 0, the value that leader starts with.
            var now = PvPGameManager.pvpInstance.playerInGames.FirstOrDefault(static panel => panel.crown.Host.ActiveSelf)?.Position ?? 0;
            if (now != leader && Match.MatchTime > 10)
                changes++;
            leader = now;
            // Measured at each step and before the wave is updated below, so the wave still
            // running at the end counts, too. One begun at 20 s has taken 15 s when the clock
            // shows 35.
            if (Match.MatchTime - since is var spent && spent > slowest.Seconds)
                slowest = (wave, (float)spent);
            if (Match.LocalPlayer.wave != wave)
                (wave, since) = (Match.LocalPlayer.wave, (float)Match.MatchTime);
            return GameManager.state is GameManager.State.WinMulti or GameManager.State.LoseMulti or GameManager.State.Win4Pvp or GameManager.State.Lose4PvP;
        }, 400), $"match {duel} has no end");
        // The figures are read while the match is still there; only then is the room left.
        var others = Match.Everybody.Where(static player => !player.isLocalPlayer).ToArray();
        var flown = (GameManager.state is GameManager.State.WinMulti or GameManager.State.Win4Pvp, (float)Match.TotalMatchTime,
            Match.LocalPlayer.wave, others.Max(static other => other.wave), changes, PvPGameManager.localPlayerData.life, slowest);
        game.Run(4);
        PvPGameFlowHandler.Instance.LeaveRoom(static () => { });
        game.Run(1);
        ZELPlugins.PopupManager.Instance.HideAllPopup(static () => { });
        game.Load("Upgrade");
        game.Run(1);
        return flown;
    }
}
