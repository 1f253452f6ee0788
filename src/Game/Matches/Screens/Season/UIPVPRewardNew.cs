/*
 * Shows the day's free and paid reward tracks side by side, with the button that sells the day
 * pass, and a second popup that explains the stages. Show, a claim and a purchase all end in Fill,
 * which writes the rows again from the tracks and hides the button once the pass is owned. Only
 * Show makes the list jump.
 */
namespace Torvane;

/// <summary>The ten stages of the day, which duel points reach and combat power opens.</summary>
public class UIPVPRewardNew : SeasonPage<UIPVPRewardNew>
{
    const string Pass = "duelpass199";

    public Column rows;
    public ScrollView list;
    public MainButton btnPass;

    public static void Show()
    {
        Instance.Fill(jumps: true);
        _instance.Open();
    }

    /// <summary>Until the next day.</summary>
    public void ClickPremiumButton() => InAppManager.PurchaseProduct(Pass, 1, IapStatus.PVPPassPremium, static _ =>
    {
        // A purchase can end after the page has gone, so the rows are filled only while an
        // instance exists. The result itself is ignored, because Fill asks HasDayPass.
        if (hasInstance)
            _instance.Fill(jumps: false);
    });

    protected override Element Build()
    {
        var page = Page("tab_today", Text("title_day_stages"),
            new CountdownPill("", 172) { Left = static () => Calendar.LeftToday });
        page.Add(new Row(24)
        {
            new Label(Text("txt_points_today", Grouped(ItemManager.GetTodayPvPPoint())), 27, Ink.Gold),
            new PriceTag("bolt", ItemManager.combatPower, 27),
        }.Pin(0.5f, 1).At(-20, -176));
        page.Add(new IconButton("help", UIPVPStages.Show, 52).Pin(1, 1).At(-20, -160));
        // The 124 below the list are kept free for the pass button, which is pinned just above the
        // tabs.
        page.Add(List(216, 124, out rows).Out(out list));
        page.Add(new MainButton(Text("btn_day_pass", InAppManager.GetPrice(Pass)), ClickPremiumButton, 480, icon: "credit").Pin(0.5f, 0).At(0, FootBar.Room + 8)
            .Out(out btnPass));
        return page;
    }

    void Fill(bool jumps)
    {
        PvPSeason.Write(rows, [PvPSeason.OfToday, PvPSeason.OfTodayPaid], "swords", Claim);
        btnPass.Host.SetActive(!PvPSeason.HasDayPass);
        page.foot.ShowSigns();
        // Claims and purchases pass false, so the list stays where the player has scrolled it.
        if (jumps)
            PvPSeason.Jump(list, rows, PvPSeason.StagesDone);
    }

    void Claim(RewardTrack track, int step)
    {
        // A closed track is tested before the step's state, so its steps point to the pass button
        // and do not ask for more points.
        if (track.Claim(step, PvPSeason.OfToday, PvPSeason.OfTodayPaid))
            Fill(jumps: false);
        else if (!track.IsOpen)
            btnPass.Transform.PunchScale(0.15f, 1, 10, 1).Unscaled();
        else if (track.GetState(step) == UIChest.State.Disable)
            ToastManager.Show(track.Steps[step].Closed() ?? Text("msg_earn_pvp_points"));
    }
}

/// <summary>What each stage of the day wants, and what an open one adds to a won duel.</summary>
public class UIPVPStages : SingletonPopup<UIPVPStages>
{
    public static void Show() => Instance.Open();

    protected override Element Build()
    {
        const float Wide = 580, High = 62;
        var (rows, bonus) = (new Column(8), new PVPPointCalculator().bonusPercent);
        // The bonus is found by the stage's index, so bonusPercent needs an entry for each stage,
        // in the same order.
        foreach (var (i, (points, power, _)) in PvPSeason.Stages.Index())
            rows.Add(new Tile(Wide, High)
            {
                new Label($"{i + 1}", 30, Ink.Dim, 50, 40).Pin(0, 0.5f).At(8, 0),
                new PriceTag("swords", points, 30).Pin(0, 0.5f).At(66, 0),
                new Label(power == 0 ? "" : Text("txt_from_power", Grouped(power)), 21, Ink.Ice, 230, 30).At(34, 0),
                new Row(6) { new Icon("trophy", 30), new Label($"+{bonus[i]}", 28, Ink.Gold) { Outline = 2 } }.Pin(1, 0.5f).At(-16, 0),
            });
        // The height is reckoned for ten rows: 10 * (62 + 8) + 190 = 890. It does not follow the
        // length of Stages.
        return new PopupFrame(Text("title_day_stages"), Wide + 60, 10 * (High + 8) + 190, Hide)
        {
            new Label(Text("txt_day_stages_about"), 23, Ink.Ice, Wide, 64, wrap: true).Pin(0.5f, 1).At(0, -64),
            rows.Pin(0.5f, 0).At(0, 28),
        };
    }
}
