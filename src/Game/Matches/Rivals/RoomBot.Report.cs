/*
 * Keeps the rival's own log of a match and sends it to the human players for their summary.
 * BeginReport fills in the header once he flies, Report adds timed events to it, and ReportWave
 * and ReportEnd first bring the damage figures up to date in Weigh and then send the whole report
 * again. HearReport acknowledges the letters addressed to him.
 */
using System.Text.Json;
using static Torvane.PvpSumEventType;

namespace Torvane;

// What he tells of his match, for the summary that players read afterwards.
public sealed partial class RoomBot
{
    PvpMatchSummaryPlayer report;
    int reports;

    void BeginReport()
    {
        report = new()
        {
            n = Record.name, a = Record.avaOff, u = Record.id, ni = "0", g = Record.clanName, o = Record.cp, v = WKUtils.AppVersion,
            c = LocalWorld.Now.AddDays(-60 - 900 * person.Luck("account")).Ticks,
        };
        Report(Game_Start);
    }

    /// <summary>
    /// Does nothing until BeginReport has made the report. The time is in milliseconds since
    /// takeoff, so the last event must be added before the stage turns and resets since.
    /// </summary>
    void Report(PvpSumEventType type, params object[] values) => report?.e.Add(new() { e = (int)type, v = values, t = (int)((Now - since) * 1000) });

    void ReportWave()
    {
        Weigh();
        var inWave = (long)(report.s * Between(0.8f, 1.3f));
        report.x = Math.Max(report.x, inWave);
        // Live has already moved him to the next wave, so the one that ended is one less.
        Report(Wave_End, Record.wave - 1, report.s, inWave);
        SendReport();
    }

    void ReportEnd()
    {
        Weigh();
        Report(others.Values.Any(other => !IsMate(other) && other.IsAheadOf(Record)) ? Lose : Win);
        SendReport();
    }

    /// <summary>He has met the same waves as the player, as far as he came.</summary>
    void Weigh()
    {
        if (GameManager.Instance is not { } battle || Player is not { } player)
            return;
        // With 9000 in total at the player's wave 3, a wave weighs 3000; halfway through his own
        // wave 4, he has met 12000 and done 10500.
        var wave = battle.totalKestruneHp / Math.Max(1, player.wave);
        (report.h, report.d) = ((long)(wave * Record.wave), (long)(wave * (Far - 1)));
        report.s = report.d / Math.Max(1, second);
    }

    void SendReport()
    {
        reports++;
        var text = JsonSerializer.Serialize(report, WKExtensionMethods.WithFields);
        foreach (var player in Humans)
            Link.Raise(PvpLogSynchronizer.ReceiveLog, PvpLogSynchronizer.Letter(player.Number, reports, text));
    }

    /// <summary>Who tells him something of the match is answered, and need not say it again.</summary>
    void HearReport(object content, int sender)
    {
        if (content is not Dictionary<string, object> said || said.GetValueOrDefault("to") is not int to
            || to != Link.Me?.Number || said.GetValueOrDefault("version") is not int version)
            return;
        Link.Raise(PvpLogSynchronizer.AcknowledgeLog, PvpLogSynchronizer.Letter(sender, version));
    }
}
