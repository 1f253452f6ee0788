namespace Torvane;

/// <summary>The page of the wheels. Whatever a turn brings is the player's before the wheel moves.</summary>
public partial class SpinController : SingletonPopup<SpinController>
{
    const string TabName = "tab_wheel";

    public PrizeWheel wheel;
    public PriceButton main, side;

    LuckyWheel[] wheels;
    LuckyWheel chosen;
    float untilClock;

    [Tab(Place.Chests, 20)]
    static PlaceTab Tab() =>
        new("wheel", TabName, Show) { Sign = static () => Entry.Sum(LuckySpin.IsFree ? 1 : 0, UINewSpin.Waiting, UISpinEventDetail.Waiting) };

    public static void Show()
    {
        NewQuestManager.isGoSpin = false;
        if (HomeController.instanceExists)
            HomeController.Instance.CheckShowAvatar(false);
        var isNewDay = UINewSpin.TakeTicket(); // before the page looks which wheel has a turn
        Instance.Open();
        SpinNewSpaceShip.PayBack();
        if (LuckySpin.OffersVideo)
            AnalysticManager.VideoPopupShow(PlacementName.Spin);
        if (isNewDay)
            UIRewardAll.ShowItem([(int)TypeRewardAll.SPIN], [1], isOnlyAnim: true);
        else if (ItemManager.isSpinEvent && ItemManager.GetFirstSpinDetail() == 0)
            UISpinEventDetail.Show();
    }

    /// <summary>A piece of a ship, while the event runs.</summary>
    internal static void OpenEvent()
    {
        if (hasInstance)
            _instance.Choose(new SpinEvent());
    }

    /// <summary>Shows a turn that has been paid for with a video, here or wherever the player is.</summary>
    internal static void Play(WheelTurn turn)
    {
        if (hasInstance && !_instance.wheel.IsTurning)
            _instance.Turn(turn);
        else
            turn.Show();
    }

    internal override Action Again => Show;

    /// <summary>Each day brings a turn, but ends none that were won. Once the ship is won, the page comes anew without its wheel.</summary>
    internal override bool IsOver =>
        !wheel.IsTurning && (base.IsOver && chosen is not SpinEvent || chosen is SpinNewSpaceShip && !SpinNewSpaceShip.IsThere);

    internal override Action Anew => Show;

    /// <summary>Enter turns a wheel, but pays for no turn.</summary>
    internal override Button EnterButton => chosen.HasTurn && !wheel.IsTurning ? main : null;

    /// <summary>Back first brings a wheel to its end, then ends the event's turns.</summary>
    public override void Hide()
    {
        if (wheel.IsTurning)
            wheel.Hurry();
        else if (chosen is SpinEvent)
            Choose(wheels[choice.Selected]);
        else
            base.Hide();
    }

    protected override void OnDestroyed()
    {
        GoldInapp.Hold(false);
        if (HomeController.instanceExists)
            HomeController.Instance.CheckShowAvatar(true);
    }

    protected override void OnFrame()
    {
        if ((untilClock -= Time.UnscaledDelta) <= 0 && !wheel.IsTurning)
            Refresh();
    }

    public void ClickMain() => Begin(chosen.Turn);

    public void ClickSide() => Begin(chosen.TurnAside);

    void Begin(Func<WheelTurn?> turn)
    {
        if (wheel.IsTurning)
            return;
        // What is won would show in the wallet at once.
        GoldInapp.Hold(true);
        if (turn() is { } drawn)
            Turn(drawn);
        else
            GoldInapp.Hold(false);
        Refresh();
    }

    void Turn(WheelTurn turn)
    {
        GoldInapp.Hold(true);
        cover.Host.SetActive(true);
        wheel.Turn(turn.Degrees, () =>
        {
            GoldInapp.Hold(false);
            cover.Host.SetActive(false);
            turn.Show();
            if (chosen is SpinEvent { IsOver: true })
                Choose(wheels[choice.Selected]);
            else
                Refresh();
        });
    }
}
