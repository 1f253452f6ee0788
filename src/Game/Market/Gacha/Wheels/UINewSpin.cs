/*
 * Runs a wheel of equal sectors whose prizes come from a table row for the VIP level. Turn spends
 * a ticket and one of the day's turns; TurnAside plays a video, after which Watched starts the
 * pause and hands the draw to SpinController. Both end in Draw, which grants the prize before the
 * wheel moves. The tickets and the count of videos are shared with LuckySpin.
 */
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>The wheel of the day: a ticket is there each day, videos give more turns, and what lies on it grows with the VIP level.</summary>
sealed class UINewSpin : LuckyWheel
{
    const int MAX_VIDEO_TODAY = 4, LongestPause = 60; // minutes
    const string Cooldown = "VDST";

    /// <summary>By VIP level, ten prizes each.</summary>
    static readonly PackItem[][] wheels = [.. TuningTable.Rows("NewSpin").Select(static row => row.Read(0, PackTable.Read))];

    /// <summary>Where developers let it stop, from 0; -1 leaves it to chance.</summary>
    static int slotCheated = -1;

    /// <summary>
    /// The number typed counts from 1: 3 stops at index 2, and 0 gives -1, which brings chance
    /// back.
    /// </summary>
    [Tests("Wheel of the day")]
    static (string, Action)[] Tests() =>
    [
        ("The day's turns again", static () => ItemManager.SetSpinRemainToday(0)),
        ("5 tickets", static () => WKEncryptedData.AddInt("NumSpin", 5)),
        (slotCheated < 0 ? "Stops at N, 1 to 10" : $"Stops at {slotCheated + 1}",
            static () => slotCheated = Math.Clamp(WKDebugHotkey.Number, 0, Sectors.Length) - 1),
    ];

    /// <summary>
    /// The key changes with the day number, so each new day starts unmarked and nothing has to be
    /// reset.
    /// </summary>
    static string TicketOfToday => "CFST" + ItemManager.GetDayTotalPlay();

    /// <summary>
    /// A level beyond the last row of the table gets the last row.
    /// </summary>
    static PackItem[] Sectors => wheels[Math.Min(ItemManager.vip, wheels.Length - 1)];

    static int Videos => Math.Max(0, MAX_VIDEO_TODAY - ItemManager.GetSpinVideo());

    /// <summary>
    /// Minutes become seconds here. LongestPause must not be shorter than any pause that Watched
    /// writes.
    /// </summary>
    static TimeSpan VideoIn => ItemManager.PauseLeft(Cooldown, LongestPause * 60);

    static bool HasVideo => Videos > 0 && VideoIn <= TimeSpan.Zero && RewardVideo.IsReady;

    /// <summary>Something waits here.</summary>
    public static int Waiting => DecodeData.Get(TicketOfToday) == 0 || Turns > 0 && Tickets > 0 ? 1 : HasVideo ? -1 : 0;

    public override string Name => "wheel_daily";

    public override string Line => Text("txt_get_next_spin", Calendar.LeftToday.ToShortText());

    /// <summary>
    /// A random trial ship is shown as such; Draw settles which one it is.
    /// </summary>
    public override WheelPrize[] Prizes => [.. Sectors.Select(static item => Prize(item.Kind, item.Amount, 1f / Sectors.Length))];

    public override PrizeWheel Make(float size) => new(Sectors.Length, size, "violet");

    /// <summary>The ticket of the day. True where there was one.</summary>
    public static bool TakeTicket()
    {
        if (DecodeData.Get(TicketOfToday) != 0)
            return false;
        DecodeData.Set(TicketOfToday, 1);
        WKEncryptedData.AddInt("NumSpin", 1);
        return true;
    }

    public override void Show(PriceButton main, PriceButton side)
    {
        ShowTickets(main, Tickets, Turns > 0);
        side.Text = RewardVideo.Word();
        side.Interactable = HasVideo;
        // While the pause runs the button shows the time left, otherwise the videos left: 3/4
        // after one was watched.
        side.ShowNoPrice(Videos > 0 && VideoIn > TimeSpan.Zero ? VideoIn.ToShortText() : $"{Videos}/{MAX_VIDEO_TODAY}");
    }

    public override WheelTurn? Turn() => TryTakeTicket() ? Draw("Own") : null;

    public override WheelTurn? TurnAside()
    {
        // A video turn takes neither a ticket nor one of the day's turns.
        if (HasVideo)
            PlayVideo(Watched());
        return null;
    }

    static IEnumerator<Wait> Watched()
    {
        yield return Wait.Frame;
        CountVideo();
        // 60 minutes below VIP 2, 45 up to VIP 4, then 30.
        ItemManager.WriteTimestamp(Cooldown, ItemManager.Now.AddMinutes(ItemManager.vip switch { < 2 => LongestPause, < 5 => 45, _ => 30 }));
        SpinController.Play(Draw("Video"));
    }

    static WheelTurn Draw(string fare)
    {
        Count();
        var place = slotCheated >= 0 ? slotCheated : Rand.Range(0, Sectors.Length);
        var won = new Present(TransactionSource.Spin, DetailSource.Spin);
        var item = Sectors[place];
        // Granted now, so the prize does not depend on the wheel coming to rest.
        won.Give(item.Kind == TRY_SHIP_RANDOM ? RandomShip() : item.Kind, item.Amount);
        AnalysticManager.Spin(place + 1);
        UpdateProfileBehaviour.OnSpin(fare, won.Token);
        return new(PrizeWheel.PlaceOf(place, Sectors.Length), () => won.Show());
    }

    /// <summary>Later ships with the VIP level.</summary>
    static TypeRewardAll RandomShip() => NUM_SPACE4 + Rand.Range(0, Math.Min(9, 5 + ItemManager.vip / 2) - 3);
}
