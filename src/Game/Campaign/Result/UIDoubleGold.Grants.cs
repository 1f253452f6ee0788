/*
 * Pays out the offers that Show puts on the screen. A click hands its grant to Watch, which runs
 * it at once or passes it to the reward video. Each grant waits a frame, claims its button through
 * Take, pays, starts the next countdown with EndOffer and only then shows the gain.
 */
namespace Torvane;

// What the offers give. The player gets it even where the result is gone by the time the video ends.
public partial class UIDoubleGold
{
    public void ClickDoubleGold() => Watch(PlacementName.DoubleGold, DoubleGold());

    public void ClickBonusGold() => Watch(PlacementName.BonusGold, GiveBonusGold());

    public void ClickBonusCrystal() => Watch(PlacementName.BonusCrystal, GiveBonusCrystal());

    /// <summary>The gift of the day's last video.</summary>
    public TypeRewardAll RandomGiftMaxVideo()
    {
        // 2 gives a stone, 1 a miniship ticket and anything else a crystal. The same token goes to
        // the profile report and to the claim.
        var gift = Rand.Range(0, 3);
        var token = WKUtils.NewId_FromRandomLong();
        if (UpdateProfileBehaviour.ENABLED)
            UpdateProfileBehaviour.OnClaimMaxVideo(gift, token);
        switch (gift)
        {
            case 2:
                var stone = ItemManager.GetTypeStoneRandom();
                ItemManager.ClaimStoneByType(stone, 1, token, TransactionSource.MaxVideoToday);
                return stone;
            case 1:
                ItemManager.SetTicketMiniship(1, false, token, TransactionSource.MaxVideoToday);
                return TypeRewardAll.TICKET_MINISHIP;
            default:
                GoldInapp.UpdateCrystal(1, CollectCrystal.MaxVideoToday, "", true, token, TransactionSource.MaxVideoToday);
                return TypeRewardAll.CRYSTAL;
        }
    }

    static void Watch(PlacementName place, IEnumerator<Wait> grant)
    {
        ItemManager.SetCountClickVideoReward();
        AnalysticManager.VideoPopupClick(place);
        // Subscribers skip the video, except for the crystal, which goes through RewardVideo for
        // them too.
        if (IsSubscribed && place != PlacementName.BonusCrystal)
            WKCoroutineHost.StartCor(grant);
        else
            RewardVideo.Play(place, grant);
    }

    IEnumerator<Wait> DoubleGold()
    {
        // An iterator's body runs only once it is started, so this is read then and not at the
        // click; the copy holds over the frame's wait.
        var made = GameManager.goldMake;
        yield return Wait.Frame;
        if (!Take(btnDouble))
            yield break;
        AnalysticManager.VideoWatched(PlacementName.DoubleGold);
        GoldInapp.UpdateGold(made, CollectGold.WatchVideoX2, PVPType.PvP1vs1);
        EndOffer();
        // The gold is paid by now; only the counting up needs the view.
        if (GoldDoubleView.instanceExists)
            GoldDoubleView.Instance.RunDouble();
    }

    IEnumerator<Wait> GiveBonusGold()
    {
        // Copied because the field is rewritten whenever an offer is made.
        var bonus = gold;
        yield return Wait.Frame;
        if (!Take(btnBonus))
            yield break;
        AnalysticManager.VideoWatched(PlacementName.BonusGold);
        // Has to come before EndOffer, whose countdown reads this count, and before the test of
        // Watched below. That test is for equality, so only the video that reaches the limit
        // brings the extra gift.
        CountBonusVideo();
        GoldInapp.UpdateGold(bonus, CollectGold.WatchVideoBonus, PVPType.PvP1vs1);
        EndOffer();
        if (Watched == SyncDataUtil.MAX_VIDEO_INGAME)
            UIRewardAll.ShowItem([(int)TypeRewardAll.GOLD, (int)RandomGiftMaxVideo()], [bonus, 1]);
        else
            UIRewardAll.ShowGold(bonus);
    }

    IEnumerator<Wait> GiveBonusCrystal()
    {
        yield return Wait.Frame;
        if (!Take(btnCrystal))
            yield break;
        var token = WKUtils.NewId_FromRandomLong();
        if (UpdateProfileBehaviour.ENABLED)
            UpdateProfileBehaviour.OnClaimBonusVideo(token);
        AnalysticManager.VideoWatched(PlacementName.BonusCrystal);
        CountBonusVideo();
        GoldInapp.UpdateCrystal(1, CollectCrystal.VideoReward, "BonusCrystal", true, token, TransactionSource.VideoReward);
        // DrawBonus compares this tally with its maximum and offers gold instead once it is
        // reached.
        ItemManager.SetTimeReceiveCrystal(ItemManager.GetTimeReceiveCrystal() + 1);
        EndOffer();
        UIRewardAll.ShowCrystal(1);
    }

    /// <summary>Takes an offer off the screen. False where it was taken already, by another click.</summary>
    bool Take(Button offer)
    {
        // With the result gone there is no button to hide, but the reward is still due.
        if (IsDestroyed)
            return true;
        // The button's visibility is the mark that the offer is still open.
        if (!offer.Host.ActiveSelf)
            return false;
        Hide(offer.Host, objFree, objGold, videoGift);
        return true;
    }

    void EndOffer()
    {
        ItemManager.SetDailyVideoWatched(1);
        // Reads the passed-over turns, so it comes before they are set to 0. With one video
        // counted and none passed over, the wait is 1 * 60 + 60 = 120 seconds, unless the cooldown
        // is shorter.
        SetTime();
        // Anything but 1 makes CheckTurnDontWatchVideo return, so a taken offer does not count as
        // passed over.
        ItemManager.checkWatchVideoBonus = 2;
        ItemManager.SetTurnDontWatchVideo(0);
    }

    /// <summary>
    /// The first counter is held against the video limit, the second lengthens the wait in SetTime.
    /// Doubled gold raises neither here.
    /// </summary>
    static void CountBonusVideo()
    {
        WKEncryptedData.AddInt(BonusWatched, 1);
        WKEncryptedData.AddInt(GAMESTATE.COUNT_VIDEO_BONUS_SUCCESS, 1);
    }
}
