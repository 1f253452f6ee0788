/*
 * Shows the gold gathered offline and pays it once, or twice over after a video. Show copies the
 * amount, writes the labels and opens the popup. Both ways of claiming end in Reward, which pays,
 * restarts the gathering and hides the popup; ClickClose hides it without doing either.
 */
namespace Torvane;

/// <summary>Pays the gold that gathered while the game was closed, twice for a video. Closed without a claim it goes on gathering.</summary>
public class UIOfflineReward : SingletonPopup<UIOfflineReward>
{
    public PushButton btnClaimAds;
    public Label txtGold, txtTime, txtGoldPerTime;

    Action whenClaimed;
    /// <summary>
    /// Copied when shown, so the amount paid matches the amount on the label even if the gathered
    /// gold changes meanwhile.
    /// </summary>
    int gold;
    bool isClaimed;

    /// <param name="whenClaimed">For the button that led here, which goes then.</param>
    public static void Show(Action whenClaimed)
    {
        // Write fills labels that Build hands out, so the popup has to be built before it is
        // called.
        var ui = Instance;
        (ui.whenClaimed, ui.gold) = (whenClaimed, OfflineGold.goldOff);
        ui.Write();
        ui.Open();
    }

    public void ClickClaim() => Reward(1);

    public void ClickClaimAds()
    {
        ItemManager.SetCountClickVideoReward();
        AnalysticManager.VideoPopupClick(PlacementName.OfflineGold);
        RewardVideo.Play(PlacementName.OfflineGold, RewardTwice());
    }

    public void ClickClose() => Hide();

    protected override Element Build() => new PopupFrame(Text("title_offline_gold"), 620, 610, ClickClose)
    {
        new Label("", 28, Ink.Ice, 540, 40).At(0, 210).Out(out txtTime),
        new Rays(420).At(0, 80),
        new Icon("gold", 130).At(0, 100),
        new Label("", 64, Ink.Gold) { Outline = 3 }.At(0, -20).Out(out txtGold),
        new Row(8) { new Label("", 24, Ink.Dim).Out(out txtGoldPerTime), new Icon("gold", 28), new Label(Text("txt_per_minutes", 5), 24, Ink.Dim) }.At(0, -78),
        new Row(20)
        {
            new PushButton(Text("btn_claim_x2"), ClickClaimAds, 250, 100, "purple", RewardVideo.Sign) { new CheckButtonVideo() }.Out(out btnClaimAds),
            new MainButton(Text("btn_claim"), ClickClaim, 270, 100),
        }.At(0, -190),
    };

    void Write()
    {
        const int Day = 24 * 60;
        var minutes = OfflineGold.minOffline;
        // The video offer is reported as shown only if a video is available.
        if (IronSourceManager.IsRewardVideoAvailable)
            AnalysticManager.VideoPopupShow(PlacementName.OfflineGold);
        txtGold.CountUp(gold);
        // Only the text stops at a day: 135 minutes read as 2 hours 15, and 1440 or more as 24
        // hours. The gold is not touched here.
        txtTime.Text = Text("txt_total_playtime", minutes >= Day ? Text("txt_hours_x", 24) : Text("txt_hours_minutes", minutes / 60, minutes % 60));
        txtGoldPerTime.Text = "+" + OfflineGold.goldBase;
    }

    IEnumerator<Wait> RewardTwice()
    {
        yield return Wait.Frame;
        AnalysticManager.VideoWatched(PlacementName.OfflineGold);
        Reward(2);
    }

    void Reward(int times)
    {
        // A plain claim and a finished video can both arrive here; the first one counts, and the
        // other pays nothing.
        if (isClaimed)
            return;
        isClaimed = true;
        // With 350 gathered, a plain claim pays 350 and a video 700; the same sum is shown
        // afterwards.
        var paid = times * gold;
        GoldInapp.UpdateGold(paid, CollectGold.GoldOffline, PVPType.PvP1vs1);
        OfflineGold.Restart();
        // The sound, the display of the gold and the caller's action are left to the callback of
        // Hide. The caller may have given no action.
        Hide(() =>
        {
            SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_CLICK_GETCOINDAILY);
            UIRewardAll.ShowGold(paid);
            whenClaimed?.Invoke();
        });
    }
}
