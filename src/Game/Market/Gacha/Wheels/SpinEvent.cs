/*
 * Runs a short wheel of ten equal sectors, paid in crystals or event tickets. Turn and TurnAside
 * take the payment and go on to Draw, which counts the turn, picks a place and grants the prize
 * before the wheel moves. The counts of turns live in the object, so a new one starts again at
 * three turns and the lowest price. Neither way to turn looks at IsOver; that is for the caller to
 * ask first.
 */
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>
/// The wheel of the spin event. A piece of a ship on the lucky wheel opens it for three turns, each for crystals, ten more each time, or for an event ticket.
/// </summary>
sealed class SpinEvent : LuckyWheel
{
    /// <summary>
    /// Draw casts the place to this type, so the order must be that of Prizes: place 3, for one, is
    /// 10,000 gold in both.
    /// </summary>
    enum ItemSpinEvent { PIECE, ITEM_S, TICKET_1, GOLD_10K, ITEM_A, STONE, TICKET_2, ITEM_B, GOLD_5K, EXPERT_ITEM }

    const int MostTurns = 3, PriceStep = 10, Sectors = 10;

    int turned, paid;

    /// <summary>All turns are used.</summary>
    public bool IsOver => turned >= MostTurns;

    /// <summary>
    /// Only crystal turns raise it: 10, 20, 30. A ticket turn in between leaves it as it is.
    /// </summary>
    int Price => PriceStep * (paid + 1);

    public override string Name => "txt_spin_event";

    public override string Line => Text("txt_event_turns", MostTurns - turned);

    public override WheelPrize[] Prizes =>
    [
        Prize(PIECE, 1, 0.1f), Item("S", MatrixRank.RANK_S), Prize(TICKET_MINISHIP, 1, 0.1f), Prize(GOLD, 10_000, 0.1f),
        Item("A", MatrixRank.RANK_A), Prize(STONE_RANDOM, 1, 0.1f), Prize(TICKET_MINISHIP, 2, 0.1f),
        Item("B", MatrixRank.RANK_B), Prize(GOLD, 5000, 0.1f),
        ItemManager.isMaxExpertItem() ? Prize(STONE_RANDOM, 1, 0.1f) : new(Atlas.Load("ui/icons/core"), "", 0.1f),
    ];

    public override PrizeWheel Make(float size) => new(Sectors, size, "violet") { IsLively = true };

    public override void Show(PriceButton main, PriceButton side)
    {
        main.Text = side.Text = Text("btn_spin");
        main.Set("crystal", Price, GoldInapp.CheckCrystal(Price));
        // The number is how many tickets the player owns, though a turn takes one.
        side.Set(RewardLook.Of(SPIN_EVENT_TICKET).Icon, ItemManager.GetNumSpinEvent(), ItemManager.GetNumSpinEvent() > 0);
    }

    /// <summary>
    /// Tickets for the event do not count as a waiting turn.
    /// </summary>
    public override bool HasTurn => false;

    public override WheelTurn? Turn()
    {
        var token = WKUtils.NewId_FromRandomLong();
        if (!GoldInapp.TryPayCrystal(Price, SpendCrystal.Spin, token, TransactionSource.Spin))
        {
            UIDialogBuyItem.ShowNotEnoughCrystal(Price);
            return null;
        }
        // Raised only after the payment, since Price is worked out from it and the refusal above
        // must name the same sum.
        paid++;
        return Draw("Crystal");
    }

    /// <summary>Who has no ticket learns where they come from.</summary>
    public override WheelTurn? TurnAside()
    {
        if (ItemManager.GetNumSpinEvent() < 1)
        {
            UISpinEventDetail.Show();
            return null;
        }
        ItemManager.SetNumSpinEvent(-1);
        return Draw("Ticket");
    }

    /// <summary>
    /// Where no piece of the rank is of use any more, a stone is shown in its place. An empty pool
    /// counts as that too.
    /// </summary>
    static WheelPrize Item(string name, MatrixRank rank) =>
        MatrixPieces.Pool(rank).All(item => MatrixPieces.IsPointless(rank, item))
            ? Prize(STONE_RANDOM, 1, 0.1f)
            : new(MatrixPieces.PictureOf(rank), name, 0.1f);

    WheelTurn Draw(string fare)
    {
        turned++;
        Count();
        var place = Rand.Range(0, Sectors);
        // The first spin of all lands on place 0, a PIECE. The action has to run before place is
        // read below.
        Stored.Once(GAMESTATE.FIRST_SPIN_EVENT, () => place = 0);
        var won = new Present(TransactionSource.Spin, DetailSource.Spin);
        UpdateProfileBehaviour.OnSpin(fare, won.Token);
        // Give runs here and grants at once; only the action it returns waits for the wheel.
        return new(PrizeWheel.PlaceOf(place, Sectors), Give((ItemSpinEvent)place, won));
    }

    /// <summary>The answer shows it.</summary>
    static Action Give(ItemSpinEvent prize, Present won)
    {
        switch (prize)
        {
            case ItemSpinEvent.ITEM_S: return Piece(MatrixRank.RANK_S, ItemManager.GetRandomItemS());
            case ItemSpinEvent.ITEM_A: return Piece(MatrixRank.RANK_A, ItemManager.GetRandomItemA());
            case ItemSpinEvent.ITEM_B: return Piece(MatrixRank.RANK_B, ItemManager.GetRandomItemB());
            case ItemSpinEvent.EXPERT_ITEM: return Piece(MatrixRank.EXPERT_ITEM, ItemManager.GetRandomExpertItemId());
            case ItemSpinEvent.PIECE: won.Give(PIECE, 1); break;
            case ItemSpinEvent.TICKET_1: won.Give(TICKET_MINISHIP, 1); break;
            case ItemSpinEvent.TICKET_2: won.Give(TICKET_MINISHIP, 2); break;
            case ItemSpinEvent.GOLD_10K: won.Give(GOLD, 10_000); break;
            case ItemSpinEvent.GOLD_5K: won.Give(GOLD, 5000); break;
            default: won.Give(STONE_RANDOM, 1); break;
        }
        return () => won.Show();

        // Pieces are granted by MatrixPieces and shown through its own result, so won stays empty.
        // Its token still ties them to the spin reported in Draw.
        Action Piece(MatrixRank rank, int item)
        {
            var prize = MatrixPieces.Give(rank, item, ItemSource.Spin, won.Token);
            return () => prize.Show();
        }
    }
}
