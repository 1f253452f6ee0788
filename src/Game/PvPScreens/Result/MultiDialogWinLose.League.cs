/*
 * Runs the points display from the total before the match to the present one, a point at a time.
 * ShowLeague is a coroutine that works out the old total, shows it with its medal and the
 * neighbours, waits, counts, and then sets the new medal and calls ShowWays. ShowPoints draws each
 * step against the edge that GetUserPVPRank finds.
 */
using System.Globalization;

namespace Torvane;

// The player's points run to their new number, through the leagues; then the ways on come.
public partial class MultiDialogWinLose
{
    const float Look = 1.5f, PerPoint = 0.05f;

    /// <summary>The league below whose upper edge so many points are. A full league's edge still belongs to it.</summary>
    public static int GetUserPVPRank(int points)
    {
        var edges = PVPPointCalculator.PointDatas;
        // The last rank is two below the length, so that rank + 1 is still a valid index for
        // EdgeAbove.
        var last = edges.Length - 2;
        if (points < edges[1])
            return 0;
        // With edges 0, 100, 200 and 300, 100 points give rank 0, 101 give rank 1, and 1000 fall
        // through to rank 2.
        for (var rank = 0; rank < last; rank++)
            if (edges[rank + 1] >= points)
                return rank;
        return last;
    }

    static int EdgeAbove(int points) => PVPPointCalculator.PointDatas[GetUserPVPRank(points) + 1];

    IEnumerator<Wait> ShowLeague()
    {
        var now = DecodeData.Get(GAMESTATE.PVP_POINT);
        // The old total is worked back from the new one: a loss of 20 that ends at 80 starts at
        // 100. After a loss that ends at 0 the count starts at 0 too, so nothing runs.
        var before = isWin ? Math.Max(0, now - pointChange) : now == 0 ? 0 : now + pointChange;
        ShowPoints(before);
        imgMedal.Show(PVPPointCalculator.GetLevelPvP(before));
        txtBeatUser.Text = !isWin ? "" : Battle.mvpPoint > 0 ? $"MVP +{Battle.mvpPoint}" : LoadDataJson.GetPVPBeat(now) is > 0 and var rate ? Text("txt_you_beat_rate", rate.ToString("0.#", CultureInfo.InvariantCulture)) : "";
        ShowNeighbours();
        yield return Wait.Real(Look);
        // Steps of exactly one, up or down, are sure to meet the new total, which ends the loop.
        for (var points = before; points != now;)
        {
            ShowPoints(points += Math.Sign(now - points));
            yield return Wait.Real(PerPoint);
        }
        var (old, league) = (PVPPointCalculator.GetLevelPvP(before), PVPPointCalculator.GetLevelPvP(now));
        imgMedal.Show(league);
        // Only a rise is celebrated; after a fall the medal just changes.
        if (league > old)
        {
            imgMedal.Transform.PunchScale(0.5f, 0.6f, 5).Unscaled();
            SoundManager.instance.PlaySoundUI("Level Up");
            txtBeatUser.Text = Text("title_new_league");
        }
        ShowWays();
    }

    /// <summary>As the service named them when it looked for the match.</summary>
    void ShowNeighbours()
    {
        if (UpdateProfileBehaviour.config.hPvpEP)
            return;
        foreach (var (i, id) in GAMESTATE.sugIds.Take(2).Index())
        {
            if (string.IsNullOrEmpty(id))
                continue;
            nextFr.Add(new Row(8)
            {
                new Icon(i == 0 ? "down" : "up", 26, i == 0 ? Ink.Dim : Ink.Gold),
                new Face(GAMESTATE.sugAvas.ElementAtOrDefault(i), 64, clicked: ItemManager.ProfileOf(id)),
                new Label(GAMESTATE.sugName.ElementAtOrDefault(i), 22, Ink.Ice, 150, 30, Align.Left) { Outline = 2, Rich = false },
            });
        }
        nextFr.Rebuild();
    }

    void ShowPoints(int points)
    {
        var edge = EdgeAbove(points);
        totalPoint.Text = $"{Grouped(points)} / {Grouped(edge)}";
        // The bar measures from zero, not from the league's lower edge: 150 points below an edge
        // of 200 fill it to 0.75.
        imgProgressPoint.Jump(points / (float)edge);
    }
}
