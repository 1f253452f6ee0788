namespace Torvane;

// The player's points run to their new number, through the leagues; then the ways on come.
public partial class MultiDialogWinLose
{
    const float Look = 1.5f, PerPoint = 0.05f, AfterPress = 0.4f;
    const int BeforeArena = 5;

    /// <summary>The league below whose upper edge so many points are. A full league's edge still belongs to it.</summary>
    public static int GetUserPVPRank(int points)
    {
        var edges = PVPPointCalculator.PointDatas;
        var last = edges.Length - 2;
        if (points < edges[1])
            return 0;
        for (var rank = 0; rank < last; rank++)
            if (edges[rank + 1] >= points)
                return rank;
        return last;
    }

    static int EdgeAbove(int points) => PVPPointCalculator.PointDatas[GetUserPVPRank(points) + 1];

    /// <summary>A press leads to the end at once; a quick second one is not for the ways on.</summary>
    IEnumerator<Wait> ShowLeague()
    {
        var now = DecodeData.Get(GAMESTATE.PVP_POINT);
        var before = isWin ? Math.Max(0, now - pointChange) : now == 0 ? 0 : now + pointChange;
        ShowPoints(before);
        imgMedal.Show(PVPPointCalculator.GetLevelPvP(before));
        txtBeatUser.Text = !isWin
            ? ""
            : Battle.mvpPoint > 0 ? $"MVP +{Battle.mvpPoint}"
            : LoadDataJson.GetPVPBeat(now) is >= 50 and var rate ? Text("txt_pilots_below", Decimal(rate))
            : "";
        ShowNeighbours(before, now);
        var until = Time.Real + Look;
        yield return Wait.Real(AfterPress);
        isHurried = false; // until now a press was meant for the battle
        yield return Wait.Until(() => isHurried || Time.Real > until);
        for (var points = before; points != now;)
        {
            ShowPoints(points += Math.Sign(now - points));
            if (!isHurried)
                yield return Wait.Real(PerPoint);
        }
        var (old, league) = (PVPPointCalculator.GetLevelPvP(before), PVPPointCalculator.GetLevelPvP(now));
        imgMedal.Show(league);
        if (league > old)
        {
            imgMedal.Transform.PunchScale(0.5f, 0.6f, 5).Unscaled();
            SoundManager.instance.PlaySoundUI("Level Up");
            (txtBeatUser.Text, txtBeatUser.Tint, txtBeatUser.Transform.LocalScale) = (Text("title_new_league"), Ink.Gold, new(1.6f));
            txtBeatUser.Transform.PunchScale(0.5f, 0.6f, 5).Unscaled();
        }
        if (isHurried)
            yield return Wait.Real(AfterPress);
        ShowWays();
    }

    /// <summary>The arena's own screen follows by itself, but not while the player still looks at something here. Whoever has seen enough presses.</summary>
    IEnumerator<Wait> GoToArena()
    {
        const float Tick = 0.1f;
        float left = BeforeArena;
        Host.Add(new MainButton("", () => left = 0, 480).At(0, OnHeight).Out(out replayBtn).Host); // there is no rematch, and Enter presses this one
        for (; left > 0; left -= Tick)
        {
            replayBtn.Text = $"{Text("txt_arena")} ({MathF.Ceiling(left)})";
            yield return Wait.Real(Tick);
            yield return Wait.Until(static () => PopupManager.IsScreenFree);
        }
        replayBtn.Interactable = false;
        Flow.LeaveRoom(static () => WaitScene.LoadScene(UIArenaHome.Scene));
    }

    /// <summary>What the match means for the run: so many wins, and the hearts that are left.</summary>
    void ShowRun()
    {
        var hearts = new Row(6);
        for (var heart = 0; heart < PVPArenaControler.Hearts; heart++)
            hearts.Add(new Icon("heart", 56, heart < PVPArenaControler.GetRemainHeart() ? null : Color.White.Fade(0.2f)));
        nextFr.Add(new Label(Text("txt_win_x", $"{PVPArenaControler.GetTotalWin()}/{PVPArenaControler.MAX_TOTAL_WIN}"), 40) { Outline = 3 });
        nextFr.Add(hearts);
        nextFr.Rebuild();
    }

    /// <summary>
    /// The player's place in the day's race, and his neighbours as the service named them when it looked for the match. Whom the player has just overtaken is
    /// green.
    /// </summary>
    void ShowNeighbours(int before, int now)
    {
        if (UpdateProfileBehaviour.config.hPvpEP || IsArena)
            return;
        var race = PvpTournamentManager.pvpTournamentData;
        var isInRace = race.season > 0 && race.IsRunning;
        if (isInRace)
            nextFr.Add(new Row(8) { new Icon("trophy", 52), new Label("", 32, Ink.Gold, 90, 40, Align.Left) { Outline = 3 }.Live(static () => $"#{PvpTournamentManager.pvpTournamentData.rank}") });
        foreach (var (i, id) in GAMESTATE.sugIds.Take(2).Index())
        {
            if (string.IsNullOrEmpty(id) || nextFr.Transform.Count > 1)
                continue; // there is room for two
            var points = GAMESTATE.sugPoints.ElementAtOrDefault(i);
            nextFr.Add(new Row(8)
            {
                new Icon(points > now ? "up" : "down", 26, points > now ? Ink.Gold : points > before ? Ink.Green : Ink.Dim),
                new Face(GAMESTATE.sugAvas.ElementAtOrDefault(i), 64, clicked: ItemManager.ProfileOf(id)),
                new Label($"{GAMESTATE.sugName.ElementAtOrDefault(i)} · {Grouped(points)}", 22, Ink.Ice) { Outline = 2, Rich = false },
            });
        }
        nextFr.Rebuild();
    }

    void ShowPoints(int points)
    {
        var edge = EdgeAbove(points);
        totalPoint.Text = $"{Grouped(points)} / {Grouped(edge)}";
        imgProgressPoint.Jump(points / (float)edge);
    }
}
