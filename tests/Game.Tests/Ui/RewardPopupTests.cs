/*
 * Checks the popup that presents rewards: results queue up, are shown one at a time and report
 * when they are left. Tests add results through the static Show methods of UIRewardAll and move on
 * with the claim button, the back key or GoOn. A result that is still flying in takes one such
 * step to skip the flight and a second to leave, which is why GoOn often comes in pairs. The
 * string Shown tells which rewards are on view.
 */
using static Torvane.TypeRewardAll;

namespace Torvane.Tests;

/// <summary>
/// xUnit makes a new instance of the class for each test case, so each gets its own game, disposed
/// at its end.
/// </summary>
public sealed class RewardPopupTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    static UIRewardAll Popup => UIRewardAll.Instance;

    /// <summary>
    /// Reads as kind and amount, such as "GOLD:100", and is empty while no result is showing.
    /// </summary>
    static string Shown => UIRewardAll.IsShowing() ? string.Join(' ', Popup.itemReward.Select(static reward => $"{reward.Kind}:{reward.Amount}")) : "";

    static void Show(TypeRewardAll kind, int amount, Action whenLeft = null) => UIRewardAll.ShowItem([(int)kind], [amount], onClickClose: whenLeft);

    [Fact]
    public void Results_wait_for_each_other_and_tell_once_that_they_were_left()
    {
        var left = "";
        Show(GOLD, 100, () => left += "a");
        Show(ITEM_BOMB, 3, () => left += "b");
        UIRewardAll.ShowCrystal(5);
        Assert.Equal("GOLD:100", Shown);
        // Two seconds let the flight end, so a single press on the claim button leaves the result.
        // The next one gets no such time, so the first back press only skips its flight.
        game.Run(2);
        game.Press(Popup.btnClaim);
        Assert.Equal(("ITEM_BOMB:3", "a"), (Shown, left));
        game.PressBack(); // skips the flight
        Assert.Equal(("ITEM_BOMB:3", "a"), (Shown, left));
        game.PressBack();
        Assert.Equal(("CRYSTAL:5", "ab"), (Shown, left));
        game.Run(2);
        Popup.btnClaim.Click();
        Popup.btnClaim.Click();
        Assert.Equal(("", "ab"), (Shown, left));
    }

    /// <summary>
    /// The callback of the first result adds GOLD:3 while GOLD:2 is already waiting, so the new one
    /// must queue behind it. The loop notes a result only when it differs from the last one seen,
    /// as GoOn may merely skip a flight.
    /// </summary>
    [Fact]
    public void A_result_that_leads_to_another_loses_none()
    {
        Show(GOLD, 1, static () => Show(GOLD, 3));
        Show(GOLD, 2);
        var seen = Shown;
        while (UIRewardAll.GoOn())
            if (Shown != "" && !seen.EndsWith(Shown, StringComparison.Ordinal))
                seen += " " + Shown;
        Assert.Equal("GOLD:1 GOLD:2 GOLD:3", seen);
    }

    /// <summary>
    /// The wallet holds all 1500 before anything is shown. The pill therefore starts at 1500 - 1000
    /// - 500 = 0 and climbs by each result as it is claimed, and the wallet must still hold 1500 at
    /// the end.
    /// </summary>
    [Fact]
    public void It_only_shows_and_the_balance_above_it_ends_where_the_wallet_stands()
    {
        GoldInapp.UpdateGold(1500, CollectGold.Campaign, PVPType.PvP1vs1);
        UIRewardAll.ShowGold(1000);
        UIRewardAll.ShowGold(500);
        Time.Scale = 0; // a paused battle has rewards, too
        game.Run(2);
        var pill = Popup.Host.InChildren<CurrencyPill>();
        Assert.Equal(0, pill.Value);
        game.Press(Popup.btnClaim);
        game.Run(2);
        Assert.Equal(1000, pill.Value);
        game.Press(Popup.btnClaim);
        game.Run(0.8);
        Assert.Equal((1500, 1500), ((int)pill.Value, DecodeData.Get(GAMESTATE.GOLD)));
        game.Run(2);
        Assert.False(Popup.uiReward.Active);
    }

    [Fact]
    public void Energy_that_waits_for_room_is_seen_to_come_in()
    {
        const int Much = 1200, Won = 50;
        // SetPVPEnergy is given the difference to the present energy, which brings the total to
        // 1200; the pill then starts at 1150 and ends at 1200.
        ItemManager.SetPVPEnergy(Much - ItemManager.GetPVPEnergy());
        Show(ENERGY, Won);
        game.Run(2);
        var pill = Popup.Host.InChildren<CurrencyPill>();
        Assert.Equal(Much - Won, (int)pill.Value);
        game.Press(Popup.btnClaim);
        game.Run(0.8);
        Assert.Equal(Much, (int)pill.Value);
    }

    /// <summary>
    /// Two results take four steps. The flag must hold after the first has been left and fall only
    /// with the last, when GoOn also finds nothing more to do.
    /// </summary>
    [Fact]
    public void What_waited_for_the_player_goes_on_after_the_last_result()
    {
        ItemManager.isSpiningEndgame = true;
        Show(GOLD, 100);
        Show(ENERGY, 10);
        UIRewardAll.GoOn();
        UIRewardAll.GoOn();
        Assert.True(ItemManager.isSpiningEndgame);
        UIRewardAll.GoOn();
        UIRewardAll.GoOn();
        Assert.False(ItemManager.isSpiningEndgame || UIRewardAll.GoOn());
    }

    /// <summary>
    /// Thirty rewards are split into 25 and 5. The caller is told only after the second part, so
    /// the callback still counts as one for the whole list.
    /// </summary>
    [Fact]
    public void A_long_list_comes_in_parts()
    {
        var left = 0;
        UIRewardAll.ShowItem([.. Enumerable.Repeat((int)ITEM_BOMB, 30)], [.. Enumerable.Range(1, 30)], onClickClose: () => left++);
        Assert.Equal(25, Popup.itemReward.Count);
        UIRewardAll.GoOn();
        UIRewardAll.GoOn();
        Assert.Equal((5, 30, 0), (Popup.itemReward.Count, Popup.itemReward[^1].Amount, left));
        UIRewardAll.GoOn();
        UIRewardAll.GoOn();
        Assert.Equal(1, left);
    }

    [Fact]
    public void A_video_gives_the_result_once_more_and_without_one_it_stays()
    {
        var given = 0;
        // The wait of one frame leaves a gap before the new result appears, in which a second
        // click could start the gift again.
        IEnumerator<Wait> Again()
        {
            given++;
            yield return Wait.Frame;
            UIRewardAll.ShowGold(7);
        }
        Videos.UseUp();
        Show(GOLD, 7);
        UIRewardAll.ShowVideoX2(Again(), PlacementName.X2Reward, false);
        game.Run(2);
        game.Press(Popup.btnVideoX2);
        Assert.Equal(("GOLD:7", 0, true), (Shown, given, ToastManager.Instance.isShowing));

        // With this set the button gives the reward although the videos are used up. Of the two
        // clicks only one may count, and the button is gone from the repeated result.
        DecodeData.Set(GAMESTATE.SKIP_ADS_BUYED, 1);
        Popup.btnVideoX2.Click();
        Popup.btnVideoX2.Click();
        game.Run(2);
        Assert.Equal(("GOLD:7", 1, false), (Shown, given, Popup.btnVideoX2.Host.Active));
    }

    [Fact]
    public void An_achievement_covers_nothing_that_one_reads()
    {
        var lines = new Canvas("Result", order: 10);
        Label lowest = null;
        // The labels run from 600 down to -180, and lowest ends up holding the last one.
        for (var y = 600; y > -200; y -= 60)
            lines.Add(new Label($"{y}", 28).At(0, y).Out(out lowest));
        lowest.Transform.LocalRotation = 180; // as on a wheel
        lines.Host.Place();
        UIRewardAll.ShowAchivementNoti("Beat level 3");
        game.Run(2);
        var notice = Popup.achivementNoti;
        // The positions are centres, so the notice is clear of the label when they are at least
        // half the sum of both heights apart.
        Assert.InRange(notice.Rect.AnchoredPosition.Y, -560, lowest.Rect.AnchoredPosition.Y - (lowest.Rect.Height + notice.Rect.Height) / 2);
        game.Run(2);
        Assert.False(notice.Host.Active);
    }

    [Fact]
    public void Two_notices_over_a_popup_leave_each_other_free()
    {
        DialogConfirm.Show("A question");
        UIRewardAll.ShowAchivementNoti("Beat level 3");
        game.Run(1);
        ToastManager.Show("Letters found");
        game.Run(1);
        var (one, other) = (Popup.achivementNoti.Rect, (RectTransform)ToastManager.Instance.toastObj.Transform);
        Assert.True(Math.Abs(one.AnchoredPosition.Y - other.AnchoredPosition.Y) >= (one.Height + other.Height) / 2);
    }

    /// <summary>
    /// The result arrives while the notice is up. Skipping its flight must neither remove the
    /// notice early nor stop the timer that takes it away.
    /// </summary>
    [Fact]
    public void An_achievement_goes_by_itself_also_when_the_flight_of_rewards_is_skipped()
    {
        UIRewardAll.ShowAchivementNoti("Beat level 3");
        game.Run(1.5);
        Show(CHRONO_SHARD, 2);
        game.Step(2);
        Popup.ClickSkipAnim();
        Assert.True(Popup.achivementNoti.Host.Active);
        game.Run(4);
        Assert.False(Popup.achivementNoti.Host.Active);
    }

    /// <summary>
    /// The result would close by itself, but an open item info holds it for the whole five seconds.
    /// Once the info is closed, the result must go within two.
    /// </summary>
    [Fact]
    public void A_result_stays_while_the_player_reads_what_is_in_it()
    {
        Show(CHRONO_SHARD, 2);
        game.Run(1);
        game.Press(Popup.itemReward[0].itemBtn);
        game.Run(5);
        Assert.Equal((true, "CHRONO_SHARD:2"), (UIItemInfo.isShow, Shown));
        game.PressBack();
        Assert.True(game.RunUntil(static () => !UIRewardAll.IsShowing(), 2));
    }

    [Fact]
    public void What_the_caller_says_belongs_to_his_result_even_when_that_must_wait()
    {
        // These static fields describe only the next Show. That result has to wait behind GOLD, so
        // its values must be kept with it and appear neither on the gold before it nor on the bomb
        // after it.
        Show(GOLD, 1);
        (UIRewardAll.isShowPiece, UIRewardAll.needMorePeace, UIRewardAll.shipPieceType) = (true, 3, 2);
        Show(SKIN_SHIP_23, 4);
        Show(ITEM_BOMB, 1);
        UIRewardAll.GoOn();
        Assert.False(Popup.txtGetMore.Host.Active);
        UIRewardAll.GoOn();
        UIRewardAll.GoOn();
        Assert.True(Popup.txtGetMore.Host.Active && Popup.itemReward[0].piece.Active);
        Assert.Contains("2", Popup.txtGetMore.Text);
        UIRewardAll.GoOn();
        UIRewardAll.GoOn();
        Assert.False(Popup.txtGetMore.Host.Active || Popup.itemReward[0].piece.Active);
    }

    [Fact]
    public void Pieces_are_told_with_the_pictures_of_their_own_ship_and_what_they_add()
    {
        // A prize for another ship is shown and left first, so pictures it left behind in the
        // shared popup would be noticed.
        new MatrixPrize(SKIN_SHIP_23, Missing: 5).Show();
        UIRewardAll.GoOn();
        UIRewardAll.GoOn();
        ItemManager.ClaimMatrixReward(17, 4, ""); // skin 3 of ship 9
        UIRewardAll.GoOn();
        Assert.Equal((true, IconConfig.GetShipSkinSprite(9, 3)), (Popup.skin2Obj.Host.Active, Popup.imgSkin2.Picture));
        Assert.Contains("+0.32%", Popup.txtBuffDamage.Text);
    }

    /// <summary>
    /// Gold and event coins are written as plain grouped numbers and items with an x in front,
    /// while a ship ignores its amount and reads "Unlocked".
    /// </summary>
    [Theory]
    [InlineData(GOLD, 12500, "12,500"), InlineData(COIN_EVENT, 12500, "12,500"), InlineData(ITEM_POWER, 3, "x3"), InlineData(ITEM_POWER, 1000, "x1,000"), InlineData(SHIP_4, 0, "Unlocked")]
    public void Amounts_are_written_by_kind(TypeRewardAll kind, int amount, string text) => Assert.Equal(text, ItemRewardAll.ValueText(kind, amount));

    /// <summary>
    /// The kind's number is the ship followed by the skin, so ship 10 with skin 6 gives 106; pairs
    /// without a kind of their own give NONE.
    /// </summary>
    [Theory]
    [InlineData(1, 1, NONE), InlineData(1, 2, SKIN_SHIP_12), InlineData(10, 6, SKIN_SHIP_106), InlineData(11, 1, SKIN_SHIP_111), InlineData(11, 4, NONE), InlineData(14, 1, NONE)]
    public void Skins_have_kinds(int ship, int skin, TypeRewardAll kind) => Assert.Equal(kind, UIRewardAll.GetTypeShipSkin(ship, skin));

    /// <summary>A missing picture is a logged error.</summary>
    [Fact]
    public void Every_kind_has_an_icon() => Assert.All(Enum.GetValues<TypeRewardAll>()[1..], static kind => Assert.NotNull(UIRewardAll.GetSprite(kind)));
}
