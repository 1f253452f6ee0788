/*
 * Offers recharge items through three cards, where pack 1 is a video and packs 2 and 3 are
 * purchases. ClickBuy sends each to its service; Watched grants the video's item, while a purchase
 * only calls Refresh here when it is done. One stored timestamp, read through Left, governs the
 * video card, the click and the grant. Refresh brings both this popup and the pilot screens up to
 * date.
 */
namespace Torvane;

/// <summary>Recharge items for tired pilots: one for a video, or packs of them. Who has the subscription can have them used by themselves.</summary>
public class UIPilotBuyEnergy : SingletonPopup<UIPilotBuyEnergy>
{
    /// <summary>
    /// VideoKind picks this video's own timestamp slot, and 600 seconds make ten minutes between
    /// two videos.
    /// </summary>
    const int VideoKind = 6, SecondsBetweenVideos = 600, ForVideo = 1;

    /// <summary>
    /// Indexed by pack - 2, so pack 2 is the first entry; the order must match the cards.
    /// </summary>
    static readonly string[] skuInapp = ["pilotenergy2", "pilotenergy3"];

    public ShopCard[] cards;
    public Label txtItems;
    public CheckBox auto;

    public static void Show()
    {
        AnalysticManager.VideoPopupShow(PlacementName.DailyPilotEnergy);
        Instance.UpdateUIAds();
        Instance.Open();
    }

    public void ClickClose() => Hide();

    /// <param name="pack">1 is the video, 2 and 3 are sold.</param>
    public void ClickBuy(int pack)
    {
        if (pack > 1)
        {
            InAppManager.PurchaseProduct(skuInapp[pack - 2], pack, IapStatus.PilotEnergy, static _ => Refresh());
            return;
        }
        // A click during the pause does nothing; the card is already counting down.
        if (Left > TimeSpan.Zero)
            return;
        AnalysticManager.VideoPopupClick(PlacementName.DailyPilotEnergy);
        // Watched is an iterator: calling it here runs none of its body, so nothing is granted
        // until the video service steps through it.
        RewardVideo.Play(PlacementName.DailyPilotEnergy, Watched());
    }

    public void UpdateUIAds()
    {
        txtItems.Text = Text("txt_you_have_x", PilotManager.GetItemRecharge());
        if (Left > TimeSpan.Zero)
            cards[0].Waits(Left.ToStringDDHHMMSS());
        else
            cards[0].IsFree(RewardVideo.Word());
    }

    protected override Element Build()
    {
        cards =
        [
            Card(1, ForVideo), Card(2, PackTable.Of(IapStatus.PilotEnergy, 2)[0].Amount),
            Card(3, PackTable.Of(IapStatus.PilotEnergy, 3)[0].Amount),
        ];
        // The box starts ticked only if the benefit is there and the stored choice is 1. Without
        // the benefit the stored choice is left as it is.
        var hasSubscription = MonthlySubscriptionManager.BenefitData.AutoRechargePilotEnergy;
        // Shifted by one, because cards[0] is the video and has no price.
        for (var i = 0; i < skuInapp.Length; i++)
            cards[i + 1].CostsCredit(skuInapp[i]);
        return new PopupFrame(Text("txt_pilot_energy"), 680, 560, ClickClose)
        {
            new Label(Text("txt_pilot_energy_des"), 24, Ink.Ice, 620, 60, wrap: true).Pin(0.5f, 1).At(0, -96),
            new Row(10) { cards[0], cards[1], cards[2] }.Scaled(0.92f).Pin(0.5f, 1).At(0, -176),
            new Label("", 24, Ink.Gold, 400, 34).Pin(0.5f, 1).At(0, -396).Out(out txtItems),
            new CheckBox(Text("txt_auto_recharge"), hasSubscription && PilotManager.GetAutoRechargeEnergy() == 1, SetAuto, 520).Pin(0.5f, 0).At(0, 36)
                .Out(out auto),
        };
    }

    /// <summary>Only monthly packs allow it.</summary>
    void SetAuto(bool isOn)
    {
        // Switching off is open to everybody; only switching on needs the benefit.
        if (!isOn || MonthlySubscriptionManager.BenefitData.AutoRechargePilotEnergy)
        {
            PilotManager.SetAutoRechargeEnergy(isOn ? 1 : 0);
            return;
        }
        // Nothing has been stored, so the tick is taken back before the subscription is offered.
        auto.SetQuietly(false);
        ToastManager.Show(Text("msg_needs_monthly_sub"));
        UIMonthlySubscription.Show(null, MonthlySubscriptionConfig.instance.BENEFIT_AUTO_PILOT_ENERGY_RECHARGE);
    }

    protected override void OnBegin()
    {
        base.OnBegin();
        Every(1, 1, UpdateUIAds);
    }

    static TimeSpan Left => ItemManager.PauseLeft(GAMESTATE.NEW_VIDEO_RECORD_CD + VideoKind, SecondsBetweenVideos);

    /// <summary>
    /// The pile grows with the pack number, as 1, 3 and 5, and is not the amount received.
    /// </summary>
    ShopCard Card(int pack, int amount) => new(new Pile("potion", pack * 2 - 1, 90), "x" + amount, () => ClickBuy(pack));

    static void Refresh()
    {
        // A purchase or video can end after the popup is gone; the pilot screens are refreshed
        // either way.
        if (hasInstance)
            Instance.UpdateUIAds();
        UIPilotForce.RefreshScreens();
    }

    /// <summary>The popup may be gone by then.</summary>
    static IEnumerator<Wait> Watched()
    {
        yield return Wait.Frame;
        // Checked again, since the click's check is old by now. A second run within the pause
        // finds the timestamp written below and grants nothing.
        if (Left > TimeSpan.Zero)
            yield break;
        AnalysticManager.VideoWatched(PlacementName.DailyPilotEnergy);
        // Adds one item to those he has, despite the name of the method.
        PilotManager.SetItemRecharge(ForVideo);
        // Stores when the pause ends, not when the video was watched.
        ItemManager.WriteTimestamp(GAMESTATE.NEW_VIDEO_RECORD_CD + VideoKind, ItemManager.Now.AddSeconds(SecondsBetweenVideos));
        UIRewardAll.ShowItem(TypeRewardAll.PILOT_ITEM_RECHARGE, ForVideo);
        Refresh();
    }
}
