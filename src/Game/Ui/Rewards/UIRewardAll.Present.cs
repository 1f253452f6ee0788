/*
 * A coroutine brings one result on, and the claim takes it off again. ShowNext sets current and
 * isFlying and runs Present, which fills the screen that Build has made, lets the rewards fly in
 * and ends in Land. A skipped flight reaches Land as well, through ClickSkipAnim. Land shows the
 * buttons and, for a plain result, starts the coroutine that claims it unasked. Leave calls Clear
 * to empty the board, and the screen closes only when the queue is empty, too. FlyPast stands
 * apart: it touches neither current nor the queue.
 */
namespace Torvane;

// A result comes, stays and goes.
public partial class UIRewardAll
{
    /// <summary>
    /// FadeOut has to stay below Late, because Clear waits out the difference between them after
    /// the fade.
    /// </summary>
    const float Step = 0.07f, Longest = 1.2f, FadeIn = 0.12f, FadeOut = 0.18f, PastTime = 1.2f;

    /// <summary>How much harder a ship hits with so many pieces more; nothing for ship 0.</summary>
    internal static string BonusOfPiece(int ship, int pieces = 1) =>
        ship == 0 ? "" : Text("title_percent_dmg", "+" + Decimal(pieces * Inventory.DamageOfPiece(ship), "0.##"));

    /// <summary>
    /// Needs current to be set and isFlying to be true. Arrange has to come before WriteHead, which
    /// lifts the head by 70 from the height that Arrange sets anew for each result.
    /// </summary>
    IEnumerator<Wait> Present()
    {
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_DAILYTASK_START);
        Appear();
        Arrange();
        WriteHead();
        wallet.Open(current);
        uiRewardResult.Host.SetActive(false);
        if (!current.isTotal)
        {
            // The starts are spread over 0.6 seconds at most: up to eight rewards keep 0.07 each,
            // while 25 get 0.6 / 25 = 0.024.
            var step = Math.Min(Step, (Longest - 0.6f) / Math.Max(1, itemReward.Count));
            var landed = 0f;
            for (var i = 0; i < itemReward.Count; i++)
                landed = itemReward[i].FlyIn(Vector2.Zero, 0.1f + i * step);
            yield return Wait.Real(landed + 0.15f);
        }
        Land();
    }

    /// <summary>Everything is in its place; the player may go on.</summary>
    void Land()
    {
        isFlying = false;
        foreach (var reward in itemReward)
            reward.Land();
        ShowButtons();
        if (IsPlain(current))
            Run(LeaveByItself(current));
    }

    /// <summary>
    /// Things that are counted: the player has them, and nothing is left to choose. A new ship, or a piece of one, stays until he has seen enough of it.
    /// </summary>
    static bool IsPlain(ShowItemData result) => result is { doneActive: null, isShowEvent: false, isShowPiece: false, isTotal: false }
        && !result.pieces.Contains(true) && ItemManager.unlockedMode == "" && !ItemManager.isSpiningEndless
        && result.types.All(static kind => RewardName.Of((TypeRewardAll)kind).Family == RewardFamily.Other);

    /// <summary>It waits for a pointer that moves, which may be on its way to the button, and for who reads what a reward is.</summary>
    IEnumerator<Wait> LeaveByItself(ShowItemData result)
    {
        const float Least = 1, Each = 0.4f, Letter = 0.05f, Rest = 0.5f, Tremor = 0.05f; // of a hand that lies on the mouse
        // Two rewards without a title give 1 + 2 * 0.4 = 1.8 seconds, and the loop adds at least
        // another 0.5.
        yield return Wait.Real(Least + Each * result.types.Count + Letter * result.title.Length);
        Vector2 pointer;
        do
        {
            pointer = Input.Pointer;
            yield return Wait.Real(Rest);
        }
        while (Vector2.Distance(Input.Pointer, pointer) > Tremor || UIItemInfo.isShow);
        // Meanwhile the player may have claimed it himself, or ShowVideoX2 may have attached an
        // offer that he has to decide on.
        if (current != result || result.doneActive != null)
            yield break;
        // Set before the claim, because Clear reads it through HasJustGone while ClickClaim runs.
        goneAt = Time.Real;
        ClickClaim();
    }

    void Appear()
    {
        // A result can follow while Clear's fade still runs, whose last step would switch uiReward
        // off under the new one. The alpha restarts from 0 only if the screen was already off.
        Tweens.Stop(look);
        if (!uiReward.ActiveSelf)
            look.Alpha = 0;
        uiReward.SetActive(true);
        look.TakesPresses = true;
        look.FadeTo(1, FadeIn).Unscaled();
        rays.Transform.LocalScale = new(0.3f);
        rays.Transform.ScaleTo(1, 0.5f).With(Ease.OutBack).Unscaled();
    }

    /// <summary>Few rewards are large, many stand in rows.</summary>
    void Arrange()
    {
        var count = current.types.Count;
        // Five rewards stand as 3 and 2, seven as 3, 3 and 1, ten as 5 and 5. For five, the board
        // becomes 2 * (146 + 16) - 16 = 308 high.
        var (inRow, size) = count switch { 1 => (1, 196f), <= 4 => (count, 150f), <= 9 => (count <= 6 ? (count + 1) / 2 : 3, 146f), _ => (5, 118f) };
        var rows = (count + inRow - 1) / Math.Max(1, inRow);
        board.Rect.Height = rows * (size + Gap) - Gap;
        for (var i = 0; i < count; i++)
        {
            var (row, column) = (i / inRow, i % inRow);
            // A last row that is not full is centred by itself: of five rewards, the two in the
            // second row get x = -81 and 81.
            var here = Math.Min(inRow, count - row * inRow);
            var place = new Vector2((column - (here - 1) / 2f) * (size + Gap), ((rows - 1) / 2f - row) * (size + Gap));
            var reward = new ItemRewardAll((TypeRewardAll)current.types[i],
                current.quantity.ElementAtOrDefault(i), place, size, current.pictures?.ElementAtOrDefault(i));
            // With isShowPiece every reward is marked as a piece, unless a bonus is shown, too:
            // then it marks only the first, and the last carries the bonus text.
            reward.piece.SetActive(current.pieces.ElementAtOrDefault(i) || current.isShowPiece && (i == 0 || !current.isShowBonus));
            reward.bonusText.SetActive(current.isShowBonus && i == count - 1);
            itemReward.Add(reward);
            board.Add(reward);
        }
        board.At(0, Middle);
        head.At(0, Middle + board.Rect.Height / 2 + 96);
        uiRewardResult.Pin(0.5f, 1).At(0, 0);
        uiRewardResult.Rect.AnchorMin = uiRewardResult.Rect.AnchorMax = new(0.5f);
        uiRewardResult.At(0, Middle - board.Rect.Height / 2 - 44);
    }

    void WriteHead()
    {
        txtTitle.Text = Text("title_rewards_shown");
        // The order of the cases counts: a result's own title wins over a subscription, and goes
        // into the lower label, below the congratulation. A headline that stays empty hides
        // topSub.
        var shown = current; // the text outlives it
        var (title, time) = shown switch
        {
            { title: { Length: > 0 } text } => (Text(LocalizationKey.title_congratulation), text),
            { isRewardSub: true, typeSub: -1, timeSub: { Length: > 0 } text } => (text, "You have special reward"),
            { isRewardSub: true, typeSub: -1 } => ("You have receive gift from TRVK!", ""),
            { isRewardSub: true } => (SubscriptionName(shown.typeSub), Text(() => $"{Text("txt_days_left", shown.dayLeft)} - {shown.timeSub}")),
            _ => ("", ""),
        };
        (txtTitleSub.Text, txtTimeSub.Text) = (title, time);
        topSub.Host.SetActive(title != "");
        if (title != "")
            head.At(0, head.Rect.AnchoredPosition.Y + 70);
        head.Transform.LocalScale = new(0.7f);
        head.Transform.ScaleTo(1, 0.3f).With(Ease.OutBack).Unscaled();
    }

    static string SubscriptionName(int typeSub) => typeSub switch
    {
        Golden => Text(LocalizationKey.txt_goldsub),
        Crystal => Text(LocalizationKey.txt_crystalsub),
        Legendary => Text(LocalizationKey.txt_legendarysub),
        _ => "",
    };

    /// <summary>
    /// Runs a second time when ShowVideoX2 brings its offer after the landing, so each part is
    /// switched on or off afresh.
    /// </summary>
    void ShowButtons()
    {
        Show(unlockMode.Host, ItemManager.unlockedMode != "", () => txtMode.Text = Text("txt_mode_unlocked", ItemManager.unlockedMode));
        ShowPieces();
        btnClaim.Text = Text(current.doneActive == null ? "title_ok" : "btn_claim");
        btnVideoX2.Host.SetActive(current.doneActive != null);
        Show(btnGoEvent.Host, current.isShowEvent, () => btnGoEvent.Text = GAMESTATE.nameBigEvent);
        uiRewardResult.Host.SetActive(true);
        uiRewardResult.Rebuild();
        uiRewardResult.Transform.LocalScale = new(0.8f);
        uiRewardResult.Transform.ScaleTo(1, 0.22f).With(Ease.OutBack).Unscaled();
    }

    /// <summary>How many pieces are missing, and what the finished skin will give.</summary>
    void ShowPieces()
    {
        // needMorePeace still includes the piece just given: 3 announces 2 more, and 1 announces
        // the unlocked ship.
        var isOn = current.isShowPiece && (current.types.Count == 1 || current.isShowBonus) && current.needMorePeace > 0;
        Show(txtGetMore.Host, isOn, () => txtGetMore.Text = current.needMorePeace > 1
            ? Text("txt_get_more_piece_unlock", current.needMorePeace - 1) : Text("txt_unlocked_ship"));
        // shipPieceType keeps its value from one result to the next, so it counts only while isOn
        // holds; 0 hides the bonus and both skins.
        var ship = isOn ? current.shipPieceType : 0;
        Show(txtBuffDamage.Host, ship > 0, () =>
            txtBuffDamage.Text = BonusOfPiece(ship, current.quantity[0]));
        Show(skin2Obj.Host, ship > 0,
            () => (imgSkin1.Picture, imgSkin2.Picture) = (IconConfig.GetShipSkinSprite(ship, 2), IconConfig.GetShipSkinSprite(ship, 3)));
    }

    static void Show(SceneObject part, bool isOn, Action fill)
    {
        if (isOn)
            fill();
        part.SetActive(isOn);
    }

    /// <summary>The currencies fly to the wallet, the rest drops into the hold. Nothing of it keeps the player waiting.</summary>
    void Clear()
    {
        foreach (var reward in itemReward)
            if (!wallet.Take(reward))
                Stow(reward);
        itemReward.Clear();
        uiRewardResult.Host.SetActive(false);
        // With another result waiting the screen stays up for it. ClickClaim lets the
        // subscriptions queue theirs before Leave, so that they are found here.
        if (showDataQueue.Count > 0)
            return;
        // After a result that left by itself, the fading screen goes on catching presses. The fade
        // of 0.18 and the wait of 0.32 make up Late, the time for which HasJustGone holds.
        look.TakesPresses = HasJustGone;
        Tweens.Sequence(look).Append(look.FadeTo(0, FadeOut)).AppendWait(Late - FadeOut).Unscaled().Then(() => uiReward.SetActive(false));
        wallet.Close();
    }

    /// <summary>
    /// air lies outside the sheet that fades, so the reward stays visible on its way down; it is
    /// destroyed on arrival.
    /// </summary>
    void Stow(ItemRewardAll reward)
    {
        const float StowTime = 0.3f;
        reward.Transform.SetParent(air.Transform);
        reward.Transform.ScaleTo(0.25f, StowTime).With(Ease.InQuad).Unscaled();
        reward.Rect.AnchoredMoveTo(new(0, -700), StowTime).With(Ease.InBack).Unscaled().Then(reward.Host.DestroyNow);
    }

    void ClickBeside()
    {
        // Beside the offer of a video a careless tap must not throw it away.
        if (isFlying || current?.doneActive == null)
            GoOn();
    }

    /// <summary>
    /// Three icons stand at x = -150, 0 and 150. Each takes 0.3 seconds to come, stays for 0.6 and
    /// takes 0.3 to go, which is PastTime in all.
    /// </summary>
    void FlyPast(TypeRewardAll[] kinds, bool withPiece)
    {
        if (kinds.Length == 0)
            return;
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_DAILYTASK_START);
        for (var i = 0; i < kinds.Length; i++)
        {
            var icon = new Image(GetSprite(kinds[i]), 130, 130) { KeepAspect = true };
            if (withPiece && i == 0)
                icon.Add(new Icon("piece", 54).Pin(0, 1));
            past.Add(icon.At((i - (kinds.Length - 1) / 2f) * 150, -120));
            icon.Transform.LocalScale = Vector2.Zero;
            Tweens.Sequence(icon).Append(icon.Transform.ScaleTo(1, 0.3f).With(Ease.OutBack)).Join(icon.Rect.AnchoredMoveYTo(60, 0.3f).With(Ease.OutCubic))
                .AppendWait(PastTime - 0.6f).Append(icon.Rect.AnchoredMoveYTo(240, 0.3f).With(Ease.InCubic)).Join(icon.FadeTo(0, 0.3f)).Unscaled()
                .Then(icon.Host.DestroyNow);
        }
    }
}
