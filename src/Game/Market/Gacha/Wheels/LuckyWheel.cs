namespace Torvane;

/// <summary>A turn that is paid, drawn and granted already.</summary>
/// <param name="Degrees">Where the wheel comes to rest.</param>
/// <param name="Show">Tells the player what he has won.</param>
readonly record struct WheelTurn(float Degrees, Action Show);

/// <param name="Share">Of all draws.</param>
readonly record struct WheelPrize(Picture Icon, string Amount, float Share);

/// <summary>One of the wheels of <see cref="SpinController"/>: what lies on it, and the two ways to turn it.</summary>
abstract class LuckyWheel
{
    /// <summary>The key of its text.</summary>
    public abstract string Name { get; }

    /// <summary>What is told below it.</summary>
    public abstract string Line { get; }

    /// <summary>What lies on it, clockwise from the top.</summary>
    public abstract WheelPrize[] Prizes { get; }

    public virtual PrizeWheel Make(float size) => new(Prizes.Length, size);

    /// <summary>What stands between the line and the buttons, if it is not what the day or the event still gives.</summary>
    public virtual Element Below() => null;

    /// <summary>Says what a turn costs, and whether there is one.</summary>
    public abstract void Show(PriceButton main, PriceButton side);

    /// <summary>A turn waits that takes neither gold nor crystals nor a video.</summary>
    public virtual bool HasTurn => Tickets > 0 && Turns > 0;

    /// <summary>Null where nothing turns; the player knows why.</summary>
    public abstract WheelTurn? Turn();

    /// <summary>The other way to a turn, if it is not a video.</summary>
    public abstract WheelTurn? TurnAside();

    protected static int Tickets => WKEncryptedData.GetInt("NumSpin");

    protected static int Turns => Math.Max(0, ItemManager.GetSpinRemainToday());

    protected static WheelPrize Prize(TypeRewardAll kind, int amount, float share) =>
        new(RewardLook.Of(kind).Icon, amount > 999 ? Grouped(amount) : amount > 1 ? "x" + amount : "", share);

    /// <summary>A ticket is only good while the day has turns left.</summary>
    protected static bool TryTakeTicket()
    {
        if (Tickets < 1 || !TryTakeTurn())
        {
            ToastManager.Show(Text(Turns < 1 ? "msg_no_turns" : "msg_no_spin_ticket"));
            return false;
        }
        WKEncryptedData.AddInt("NumSpin", -1);
        return true;
    }

    protected static bool TryTakeTurn()
    {
        if (Turns < 1)
            return false;
        ItemManager.SetSpinRemainToday(-1);
        return true;
    }

    /// <summary>A turn costs one; the button tells how many there are.</summary>
    protected static void ShowTickets(PriceButton button, int tickets, bool canSpin)
    {
        button.Text = Text("btn_spin");
        button.Set("wheel", 1, tickets > 0 && canSpin);
        button.amount.Text = $"x{Grouped(tickets)}";
    }

    /// <summary>For quests and achievements.</summary>
    protected static void Count()
    {
        AchivermentManager.timesRollLuckySpin++;
        AchivermentManager.Instance.UpdateData();
        NewbieEventManager.CompleteQuest(QuestData7DaySO.Type.Spin, 1);
    }

    protected static void PlayVideo(IEnumerator<Wait> whenWatched)
    {
        ItemManager.SetCountClickVideoReward();
        AnalysticManager.VideoPopupClick(PlacementName.Spin);
        RewardVideo.Play(PlacementName.Spin, whenWatched);
    }

    /// <summary>The video was seen, whatever has become of the screen.</summary>
    protected static void CountVideo()
    {
        AnalysticManager.VideoWatched(PlacementName.Spin);
        ItemManager.SetSpinVideo(1);
        ItemManager.SetDailyVideoWatched(1);
    }
}
