/*
 * Draws a prize on one of two weighted wheels, chosen by combat power. Turn tries the free turn,
 * then the video, then gold, while TurnAside takes a ticket; each way ends in Draw, which picks a
 * place, grants the prize and returns the angle with the action that shows it. Only gold and
 * ticket turns use up the turns of the day. A video turn comes later: Turn returns null, and
 * Watched hands its draw to SpinController.
 */
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>The wheel for everybody: free once an hour, then for a video, gold or a ticket. Strong pilots have a richer one, at twice the price.</summary>
sealed class LuckySpin : LuckyWheel
{
    public const string FreeAgain = "NextFreeSpin";

    const int StrongPower = 200_000, FirstStoneLevel = 6, LastBeginnerLevel = 20, Hour = 3600, ShortHour = 2700;

    readonly record struct Sector(int Weight, TypeRewardAll Kind, int Amount);

    /// <summary>
    /// The position of a sector matters, because Lucky names places 0, 1 and 5 by index. Weights
    /// are relative and come to 299 here, so 45 is about 15 in 100.
    /// </summary>
    static readonly Sector[] plain =
    [
        new(15, STONE_RANDOM, 1), new(15, ITEM_MISSILE, 1), new(8, GOLD, 10_000),
        new(12, ITEM_LIFE, 1), new(12, NUM_SPACE7, 1), new(20, ENERGY, 10), new(20, NUM_SPACE4, 1),
        new(45, ITEM_POWER, 1), new(30, NUM_SPACE5, 1), new(45, GOLD, 1000), new(15, NUM_SPACE6, 1),
        new(30, ITEM_SUPER, 1), new(12, GOLD, 5000), new(20, ITEM_SHIELD, 1),
    ];

    static readonly Sector[] rich =
    [
        new(12, NUM_SPACE10, 1), new(30, ITEM_BOMB, 1), new(17, STONE_RANDOM, 1), new(24, ITEM_LIFE, 1),
        new(15, NUM_SPACE9, 1), new(12, GOLD, 10_000), new(30, NUM_SPACE6, 1),
        new(40, ITEM_POWER, 3), new(24, NUM_SPACE7, 1), new(10, CRYSTAL, 1), new(20, NUM_SPACE8, 1),
        new(30, ITEM_SUPER, 2), new(40, ENERGY, 20), new(40, ITEM_SHIELD, 1),
    ];

    /// <summary>
    /// Each list adds up to 100, the range in which Draw rolls, and the position picked is added to
    /// EVOLVE_STONE_1.
    /// </summary>
    static readonly int[] plainStones = [35, 25, 20, 10, 10], richStones = [15, 14, 13, 12, 11, 9, 8, 7, 6, 5];

    /// <summary>How a turn is paid for.</summary>
    enum Fare { Free, Video, Gold, Own }

    static bool IsRich => ItemManager.combatPower > StrongPower;

    static Sector[] Sectors => IsRich ? rich : plain;

    public static bool IsFree => ItemManager.secFreeSpin < 1;

    /// <summary>One a day is for this wheel.</summary>
    static bool HasVideo => ItemManager.GetSpinVideo() == 0 && RewardVideo.IsReady;

    /// <summary>The next turn is one for a video.</summary>
    public static bool OffersVideo => !IsFree && HasVideo;

    /// <summary>
    /// 3000, or 2400 from VIP 5 on; the rich wheel asks 6000 or 4800.
    /// </summary>
    static int Price => (IsRich ? 2 : 1) * (ItemManager.vip > 4 ? 2400 : 3000);

    public override string Name => "wheel_lucky";

    public override string Line => IsFree ? "" : Text("txt_free_spin_in", TimeSpan.FromSeconds(ItemManager.secFreeSpin).ToShortText());

    public override WheelPrize[] Prizes
    {
        get
        {
            var all = (float)Sectors.Sum(static sector => sector.Weight);
            // A sector that leads to the event shows the event ticket but keeps its share. The
            // others go through Real, so the wheel shows what Draw would give.
            return [.. Sectors.Select(sector => LeadsToEvent(sector) ? new(RewardLook.Of(SPIN_EVENT_TICKET).Icon, "", sector.Weight / all)
                : Prize(Real(sector).Kind, Real(sector).Amount, sector.Weight / all))];
        }
    }

    public override void Show(PriceButton main, PriceButton side)
    {
        main.Text = Text("btn_spin");
        // The order is that of Turn, so the button names the way that a press will take.
        if (IsFree)
            main.ShowNoPrice(Text("btn_free"));
        else if (HasVideo)
            main.ShowNoPrice(RewardVideo.Word());
        else
            main.Set("gold", Price, Turns > 0 && GoldInapp.CheckGold(Price));
        ShowTickets(side, Tickets, Turns > 0);
    }

    /// <summary>
    /// Tickets do not count here, unlike in the base class.
    /// </summary>
    public override bool HasTurn => IsFree;

    public override WheelTurn? Turn()
    {
        if (IsFree)
        {
            // An hour below VIP 2, else 45 minutes. The wait is stored both as seconds and as a
            // point in time, before anything is drawn.
            ItemManager.secFreeSpin = ItemManager.vip < 2 ? Hour : ShortHour;
            WKEncryptedData.SetInt("SecFreeSpinNew3", ItemManager.secFreeSpin);
            ItemManager.WriteTimestamp(FreeAgain, ItemManager.Now.AddSeconds(ItemManager.secFreeSpin));
            return Draw(Fare.Free);
        }
        // The count of videos is shared with UINewSpin, so one watched there closes this way too.
        if (HasVideo)
        {
            PlayVideo(Watched());
            return null;
        }
        // Turns are checked before the gold is taken, so nobody pays when the day has none left.
        if (Turns < 1)
            ToastManager.Show(Text("msg_no_turns"));
        else if (!GoldInapp.TryPayGold(Price, SpendGold.Spin))
            UIDialogBuyItem.CallShowGoldEnough(Price);
        else
        {
            TryTakeTurn();
            return Draw(Fare.Gold);
        }
        return null;
    }

    public override WheelTurn? TurnAside() => TryTakeTicket() ? Draw(Fare.Own) : null;

    static IEnumerator<Wait> Watched()
    {
        yield return Wait.Frame;
        CountVideo();
        SpinController.Play(Draw(Fare.Video));
    }

    /// <summary>During the event a piece of a ship opens its wheel instead.</summary>
    static bool LeadsToEvent(Sector sector) => ItemManager.isSpinEvent && sector.Kind is >= NUM_SPACE2 and <= NUM_SPACE10;

    /// <summary>Who cannot evolve yet has no use for stones.</summary>
    static Sector Real(Sector sector) =>
        sector.Kind == STONE_RANDOM && ItemManager.PlayerLevel < FirstStoneLevel ? sector with { Kind = GOLD, Amount = 3000 } : sector;

    static WheelTurn Draw(Fare fare)
    {
        Count();
        var place = Lucky(fare)
            ?? ItemManager.PickByShare([.. Sectors.Select(static sector => sector.Weight)], Rand.Range(0, Sectors.Sum(static sector => sector.Weight)));
        var sector = Real(Sectors[place]);
        AnalysticManager.Spin(place + 1);
        // The turn is spent and counted, but nothing is granted here; showing the result opens the
        // event's wheel instead.
        if (LeadsToEvent(sector))
            return new(PrizeWheel.PlaceOf(place, Sectors.Length), SpinController.OpenEvent);
        if (sector.Kind == STONE_RANDOM)
        {
            var stone = ItemManager.PickByShare(IsRich ? richStones : plainStones, Rand.Range(0, 100));
            // The sector now holds the very stone drawn, so GiveAgain doubles that one and does
            // not roll another.
            sector = sector with { Kind = EVOLVE_STONE_1 + stone };
            AnalysticManager.Collect_Stone(stone + 1, "Spin");
        }
        var won = Give(sector, IsRich ? TransactionSource.SpinVip : TransactionSource.Spin);
        UpdateProfileBehaviour.OnSpin($"{fare}", won.Token);
        // Rolled at the draw, for free turns below VIP 1. A rate of 30 lets 0 to 29 pass, which is
        // 30 in 100.
        var isOffered = fare == Fare.Free && ItemManager.vip < 1 && Rand.Range(0, 100) < ItemManager.rate_Spin_X2Reward;
        return new(PrizeWheel.PlaceOf(place, Sectors.Length), () =>
        {
            won.Show();
            if (isOffered)
                UIRewardAll.ShowVideoX2(GiveAgain(sector), PlacementName.X2Reward, true);
        });
    }

    /// <summary>The first spins of a player are lucky ones. Null where chance decides.</summary>
    static int? Lucky(Fare fare)
    {
        // The fixed places below belong to the plain wheel.
        if (IsRich)
            return null;
        // Above level 20 one draw lands on STONE_RANDOM, whatever the fare.
        if (ItemManager.PlayerLevel > LastBeginnerLevel)
            return Once("FisrtSpinHomeStone", 0);
        // Up to level 20, one video turn lands on ENERGY and one free turn on ITEM_MISSILE, each
        // with its own key. Gold and tickets are left to chance.
        return fare switch { Fare.Video => Once("FisrtSpinHomeGold", 5), Fare.Free => Once("FisrtSpinHomeBomb", 1), _ => null };

        static int? Once(string key, int place)
        {
            // Stays null when the key is used up and the action does not run, which sends Draw
            // back to the weights.
            int? drawn = null;
            Stored.Once(key, () => drawn = place);
            return drawn;
        }
    }

    static Present Give(Sector sector, TransactionSource source)
    {
        // Grants at once; the caller decides when the present is shown.
        var present = new Present(source, DetailSource.Spin);
        present.Give(sector.Kind, sector.Amount);
        return present;
    }

    static IEnumerator<Wait> GiveAgain(Sector sector)
    {
        yield return Wait.Frame;
        ItemManager.SetDailyVideoWatched(1);
        Give(sector, IsRich ? TransactionSource.SpinX2Vip : TransactionSource.SpinX2).Show();
    }
}
