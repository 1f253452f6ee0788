/*
 * Builds the shop cards of a board event and the popup that sells its currency for crystals. Make
 * reads the saved counts afresh at each call, so the cards it has built show a new count only when
 * the shop is made again, which is what the refresh callback is for. The crystal card leads to
 * PopupBoardBuy, which works on the board that Show puts in a static field. Packs go through
 * InAppManager instead, and BrisaEventManager.GivePack hands out what they hold.
 */
namespace Torvane;

/// <summary>
/// The shop of a board event: a video, the currency for crystals, and its packs. A pack that was sold often enough goes on without its chests.
/// </summary>
static class BoardShop
{
    public static Grid Make(BoardManager board, Action refresh)
    {
        var grid = new Grid(new(ShopCard.Width, ShopCard.High), 14, 3);
        if (board.IsForCrystals)
            grid.Add(Crystals(board));
        foreach (var video in board.Videos)
            grid.Add(Video(video, refresh));
        foreach (var pack in board.IsThrough ? [] : board.Assets.listShopPack)
        {
            var left = pack.limit - board.Saved.listShopPack[pack.index].count;
            // The number picks the variant of the pack: from FirstPack on while some are left,
            // from 1 on once the limit is reached. GivePack looks up the contents by it, so it
            // must agree with PackTable.
            var number = pack.index + (left > 0 ? BoardManager.FirstPack : 1);
            // The first reward must be the board's currency, as the card pairs its amount with the
            // currency's picture. The event version travels along so that GivePack can tell a late
            // purchase and pay crystals for its currency.
            var card = Card(board.currency, pack.listRwItem[0].value,
                () => InAppManager.PurchaseProduct(pack.sku, number, board.family, _ => refresh(), extra: GAMESTATE.versionMiniEvent))
                .CostsCredit(pack.sku);
            if (left > 0 && pack.listRwItem.Count > 1)
            {
                var chest = pack.listRwItem[1];
                card.Add(new Row(2) { new Icon("gift", 50) { Picture = RewardLook.Of(chest.index).Icon }, new Label($"+{chest.value}", 22) { Outline = 2 } }
                    .Pin(1, 0.5f).At(-8, 8));
                card.Add(Left(left, pack.limit));
            }
            if (pack.saleValue > 0)
                card.WithRibbon($"-{pack.saleValue}%");
            grid.Add(card);
        }
        return grid.At(0, 120);
    }

    static ShopCard Card(TypeRewardAll kind, int amount, Action clicked) =>
        new(new Icon("gift", 104) { Picture = RewardLook.Of(kind).Icon }, $"x{amount}", clicked);

    static Label Left(int left, int limit) => new Label($"{left}/{limit}", 21, Ink.Ice, 70, 28, Align.Left) { Outline = 2 }.Pin(0, 1).At(14, -10);

    static ShopCard Video(EventTrade video, Action refresh)
    {
        var card = Card(video.Gives[0].Kind, video.Gives[0].Amount, () => video.Click(refresh));
        card.Add(Left(video.Limit - video.Count(), video.Limit));
        // Being sold out is asked first, so a used-up video shows as claimed whatever its wait.
        return video.IsSold ? card.Waits(Text("txt_claimed")) : card.IsFreeAfter(() => video.Wait, Text("btn_free"));
    }

    static ShopCard Crystals(BoardManager board) =>
        Card(board.currency, 1, () => PopupBoardBuy.Show(board)).Costs("crystal", $"{board.price}", GoldInapp.crystal >= board.price);
}

/// <summary>So many of what a board is played with, for crystals.</summary>
sealed class PopupBoardBuy : ZELPlugins.SingletonPopup<PopupBoardBuy>
{
    const int Most = 99;

    static BoardManager board;

    int count = 1;
    Label txtTicket;
    PriceButton btnBuy;
    IconButton btnDown, btnUp;

    public static void Show(BoardManager board)
    {
        // Comes before Instance, because Build reads the board for its picture.
        PopupBoardBuy.board = board;
        var ui = Instance;
        // Adding 0 keeps the count but draws price and buttons anew for this board and the
        // crystals owned now.
        ui.ChangeTicket(0);
        ui.Open();
    }

    protected override Element Build() => new PopupFrame(Text("btn_buy"), 540, 470, Hide)
    {
        new Icon("gift", 130) { Picture = RewardLook.Of(board.currency).Icon }.At(0, 104),
        new Row(34)
        {
            new IconButton("minus", () => ChangeTicket(-1), 76).Out(out btnDown),
            new Label("1", 54, width: 130, height: 70).Out(out txtTicket), new IconButton("plus", () => ChangeTicket(1), 76).Out(out btnUp),
        }.At(0, -14),
        new PriceButton(Text("btn_buy"), ExchangeTicket, 340, 116, "gold").At(0, -136).Out(out btnBuy),
    };

    void ChangeTicket(int value)
    {
        count = Math.Clamp(count + value, 1, Most);
        txtTicket.Text = $"x{count}";
        btnDown.Interactable = count > 1;
        // Plus asks for the price of one more: at a price of 20 with 50 crystals it stops at 2,
        // since 3 would cost 60, while buying 2 for 40 stays possible.
        btnUp.Interactable = count < Most && GoldInapp.crystal >= (count + 1) * board.price;
        btnBuy.Set("crystal", count * board.price, GoldInapp.crystal >= count * board.price);
    }

    void ExchangeTicket()
    {
        // The popup closes only when Buy succeeds; otherwise it stays open with its count.
        if (board.Buy(count))
            Hide();
        else
            UIDialogBuyItem.ShowNotEnoughCrystal(count * board.price);
    }
}
