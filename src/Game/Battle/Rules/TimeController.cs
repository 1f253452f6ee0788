using System.Globalization;

namespace Torvane;

/// <summary>
/// The battle's clock: whole seconds in play, without those at a wheel, or what is left of a live match. There it follows the clock that all players share,
/// for one's own game may have stood still.
/// </summary>
public sealed class TimeController : Singleton<TimeController>
{
    public Label mesh;

    /// <summary>Minutes and seconds, of what is left.</summary>
    public bool isCountdown;

    /// <summary>Whole seconds in play; in a live match, what is left of it.</summary>
    public int timebonus;
    public float sec;
    public int matchTime;

    /// <summary>After so many seconds the ship has to leave, and the clock shows what is left of them; 0 is never.</summary>
    public int limit;

    double startOffset = double.NaN, timeOffset; // of the shared clock against this game's own; the first is unknown until a match asks

    /// <summary>Seconds of the match that are over.</summary>
    public int PVPPassedTime => matchTime - timebonus;

    public bool IsOver => limit > 0 && timebonus >= limit;

    protected override void OnWake()
    {
        if (mesh == null)
            return;
        if (limit > 0)
            Show(timebonus);
        if (ItemManager.shipTryNow > 0)
            mesh.Host.SetActive(true);
        if (GameManager.state == GameManager.State.GameOver)
            mesh.Text = "";
    }

    protected override void OnFrame()
    {
        if (isCountdown || IsOver || !GameManager.IsUndecided || ItemManager.isSpiningEndless)
            return;
        sec += Time.Delta;
        if (sec < 1)
            return;
        sec--;
        TimeUp();
    }

    /// <summary>A run that was kept has lasted so long already.</summary>
    public void GoOnFrom(int seconds) => Show(timebonus = seconds);

    public void TimeUp()
    {
        timebonus++;
        Show(CorrectTime(timebonus));
    }

    /// <summary>Takes off what the shared clock has run ahead of this game since the first call.</summary>
    public int CorrectTime(int time)
    {
        if (!BattleMode.Current.SendsAttacks || PvPPhotonEventHandler.isReconnect)
            return time;
        var offset = PvPPhotonEventHandler.NetworkTime - Time.Now;
        if (double.IsNaN(startOffset))
            startOffset = offset;
        else
            timeOffset = offset - startOffset;
        return Math.Max(0, time - (int)timeOffset);
    }

    /// <summary>What the match says is left, as it came over the wire.</summary>
    public void UpdatePvPRemainTime(string remainTime)
    {
        if (!int.TryParse(remainTime, NumberStyles.Integer, CultureInfo.InvariantCulture, out var seconds))
        {
            Log.Warn($"The match sent \"{remainTime}\" as its remaining time.");
            return;
        }
        timebonus = seconds;
        matchTime = Math.Max(matchTime, timebonus);
        Show(CorrectTime(timebonus));
    }

    void Show(int time)
    {
        if (limit > 0)
            time = Math.Max(0, limit - time);
        if (mesh != null)
            mesh.Text = isCountdown || limit > 0 ? $"{time / 60}:{time % 60:00}" : time.ToString(CultureInfo.InvariantCulture);
    }
}
