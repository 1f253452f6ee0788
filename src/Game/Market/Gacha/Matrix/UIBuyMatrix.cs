/*
 * Sells one piece of a matrix item for crystals. Show reads the pack, picks an item that the
 * player lacks and fills the popup; ClickBuy checks the crystals and asks for confirmation; Buy
 * pays, gives the piece and leaves through End. In a random pack the item is settled in Show
 * already, so the pictures that pass in Draw decide nothing. The field isSold keeps Buy from
 * running twice and the plain Hide from closing the popup before the prize is shown.
 */
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>Offers a piece of the matrix board after a battle: one that is on view, or one of a rank that is only revealed once it is paid.</summary>
public class UIBuyMatrix : SingletonPopup<UIBuyMatrix>
{
    const int Expert = 0, KindsOfOffer = 4;
    const float Size = 210, RevealTime = 2;

    /// <summary>
    /// Indexed by TypeBuyMatrix, so the order must match the enum: FIX_EXPERT at 0 costs 40,
    /// RANDOM_EXPERT at 4 costs 35. A new pack needs its price here.
    /// </summary>
    static readonly int[] costCrystal = [40, 35, 35, 35, 35, 30, 30, 30];

    public ItemCell imgItem;
    public Label txtNameItem, txtItemDetail, txtBuffDamage;
    public PriceButton btnBuy;

    TypeBuyMatrix typeBuyMatrix;
    MatrixRank rankItem;
    int itemMatrix;
    /// <summary>
    /// What the player lacked when the offer was made. Draw takes its passing pictures from here,
    /// so it needs at least one entry.
    /// </summary>
    List<int> pool;
    bool isSold;
    Action closeAction;

    bool IsFixItem => (int)typeBuyMatrix < KindsOfOffer;

    /// <summary>The offer that the battle's screen has drawn. There is none when the player has all that it could be.</summary>
    public static void Show(Action whenClosed)
    {
        var type = UIGameplay.instance != null ? UIGameplay.instance.packShowMatrix : TypeBuyMatrix.FIX_EXPERT;
        // Fixed and random packs of a rank lie four apart: RANDOM_ITEM_A is 6, 6 % 4 is 2, and 2 -
        // 1 gives rank number 1. This relies on the ranks S, A and B being numbered from 0 in that
        // order.
        var rank = ((int)type % KindsOfOffer) switch { Expert => MatrixRank.EXPERT_ITEM, var place => (MatrixRank)(place - 1) };
        var pool = MatrixPieces.Pool(rank).Where(item => !MatrixPieces.IsOwned(rank, item)).ToList();
        // The caller's next step hangs on whenClosed, so it has to run even though no popup opens.
        // Nothing is counted as an offer then.
        if (pool.Count == 0)
        {
            whenClosed?.Invoke();
            return;
        }
        ItemManager.SetCountMatrixEndgame((int)type, 1);
        var ui = Instance;
        (ui.typeBuyMatrix, ui.rankItem, ui.pool, ui.closeAction) = (type, rank, pool, whenClosed);
        // SetItem reads the fields set above and this one, so it has to come after them.
        ui.itemMatrix = pool[Rand.Range(0, pool.Count)];
        ui.SetItem();
        ui.Open();
    }

    /// <summary>What comes after the offer comes however it is left.</summary>
    public override void Hide()
    {
        // Once sold, this does nothing: going back during the run of pictures can neither cut it
        // short nor start closeAction ahead of the prize. End leaves through the overload instead.
        if (!isSold)
            Hide(closeAction);
    }

    public void ClickBuy()
    {
        var cost = costCrystal[(int)typeBuyMatrix];
        // Only spares the player a useless question. Whether the purchase goes through is decided
        // by TryPayCrystal in Buy.
        if (!GoldInapp.CheckCrystal(cost))
            UIDialogBuyItem.ShowNotEnoughCrystal(cost);
        else
            DialogConfirm.Show(Text("txt_do_you_buy_item"), () => Buy(cost),
                picture: () => new Column(12) { new Icon("gift", 104) { Picture = imgItem.icon.Picture }, new PriceTag("crystal", cost, 46) });
    }

    protected override Element Build() => new PopupFrame(Text("title_matrix"), 600, 780, OnCloseClick)
    {
        new Rays(640).At(0, 130),
        new ItemCell("help", "", size: Size, clicked: ClickInfo).At(0, 140).Out(out imgItem),
        new Label("", 32, Ink.Gold, 520, 44).At(0, -22).Out(out txtNameItem),
        new Label("", 24, Ink.Ice, 500, 96, wrap: true).At(0, -100).Out(out txtItemDetail),
        new Label("", 26, Ink.Green, 500, 36).At(0, -162).Out(out txtBuffDamage),
        new PriceButton(Text("btn_buy"), ClickBuy, 384, 118, "gold").At(0, -250).Out(out btnBuy),
    };

    void SetItem()
    {
        var cost = costCrystal[(int)typeBuyMatrix];
        btnBuy.Set("crystal", cost, GoldInapp.CheckCrystal(cost));
        imgItem.Tier = MatrixPieces.TierOf(rankItem, itemMatrix);
        if (IsFixItem)
        {
            Reveal();
            return;
        }
        txtNameItem.Text = Text("txt_random_piece");
        txtItemDetail.Text = Text(rankItem switch
        {
            MatrixRank.RANK_S => "txt_rank_s",
            MatrixRank.RANK_A => "txt_rank_a",
            MatrixRank.RANK_B => "txt_rank_b",
            _ => "txt_rank_expert",
        });
    }

    void Reveal()
    {
        var (kind, owned, needed) = (MatrixPieces.KindOf(rankItem, itemMatrix),
            MatrixPieces.Owned(rankItem, itemMatrix), MatrixPieces.Needed(rankItem, itemMatrix));
        imgItem.icon.Picture = RewardLook.Of(kind).Icon;
        imgItem.amount.Text = $"{owned}/{needed}";
        txtNameItem.Text = RewardText.Write(RewardText.Of(kind)?.Name ?? "");
        // With 3 pieces of 10, the amount reads "3/10" and this line is given 7.
        txtItemDetail.Text = Text("txt_pieces_to_unlock", needed - owned);
        txtBuffDamage.Text = UIRewardAll.BonusOfPiece(MatrixPieces.ShipOf(kind));
    }

    /// <summary>
    /// Switches the labels themselves and keeps their texts, so what Reveal wrote is ready when
    /// they come back.
    /// </summary>
    void ShowTexts(bool isOn)
    {
        foreach (var text in new[] { imgItem.amount, txtNameItem, txtItemDetail, txtBuffDamage })
            text.Host.SetActive(isOn);
    }

    void ClickInfo()
    {
        // In a random pack the press is ignored, as it would give away the item that is already
        // picked.
        if (IsFixItem)
            UIItemInfo.Show(MatrixPieces.KindOf(rankItem, itemMatrix));
    }

    void Buy(int cost)
    {
        var token = WKUtils.NewId_FromRandomLong();
        // isSold is tested first, so a second confirmation takes no crystals. If the payment
        // fails, nothing is given and the offer stays open.
        if (isSold || !GoldInapp.TryPayCrystal(cost, SpendCrystal.BuyMatrixEndgame, token, TransactionSource.MatrixEndGame))
            return;
        isSold = true;
        UpdateProfileBehaviour.OnBuyMatrix(typeBuyMatrix, token);
        AnalysticManager.PopupMatrixEndgameBuy(UIGameplay.instance.OrNull()?.posShowMatrix ?? 0, typeBuyMatrix);
        if (!IsFixItem)
        {
            Reveal(); // as it was before the purchase; hidden until the draw has run
            ShowTexts(false);
        }
        var gift = MatrixPieces.GiftOf(MatrixPieces.KindOf(rankItem, itemMatrix));
        if (gift != NONE)
            RewardAllManager.UpdateRewardData(gift, 1, token, TransactionSource.MatrixEndGame, DetailSource.NONE);
        // The same token goes with the payment, the gift and the piece. Give knows nothing of the
        // gift, so it is added to the prize here for the popup that shows both.
        var prize = MatrixPieces.Give(rankItem, itemMatrix, ItemSource.Matrix, token) with { Gift = gift };
        btnBuy.Host.SetActive(false);
        if (IsFixItem)
            End();
        else
            Run(Draw(End));

        // closeAction is handed on to the prize, so it waits until that has been closed, too.
        void End() => Hide(() => prize.Show(closeAction));
    }

    /// <summary>All that it might have been passes by, slower and slower.</summary>
    IEnumerator<Wait> Draw(Action next)
    {
        const int Pictures = 14;
        // Reveal has already put the prize's picture here; it is kept to be put back after the
        // run.
        var won = imgItem.icon.Picture;
        for (var i = 1; i <= Pictures; i++)
        {
            imgItem.icon.Picture = RewardLook.Of(MatrixPieces.KindOf(rankItem, pool[Rand.Looks.Range(0, pool.Count)])).Icon;
            SoundManager.instance.PlaySoundUI("luckydraw_move", isOneShot: true);
            // The waits grow with i and add up to RevealTime: the first is 4/210, about 0.02 s,
            // the last 56/210, about 0.27 s, and all 14 together 2 s.
            yield return Wait.Real(RevealTime * 2 * i / (Pictures * (Pictures + 1)));
        }
        imgItem.icon.Picture = won;
        ShowTexts(true);
        imgItem.Transform.PunchScale(0.25f, 0.5f, 5).Unscaled();
        SoundManager.instance.PlaySoundUI("luckydraw_movestop", isOneShot: true);
        yield return Wait.Real(0.6f);
        next();
    }
}
