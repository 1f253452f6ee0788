/*
 * Shows the one-time prize of a boss and pays it out after a video. CheckRewardBoss has to run
 * first, since it stores the boss that ClickClaimReward hands on to Claim. The picture and the
 * payment both come from RewardOf, so they agree. Whether a prize was taken is kept in
 * WKEncryptedData, under a key to which the number of the boss is added.
 */
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>What a boss gives once, for a video, when the player has beaten it at all three difficulties.</summary>
public sealed class UIRewardBoss : Component
{
    const int AllStars = 3;

    public SceneObject objReward;
    public ItemCell reward;
    public SideButton btnClaimReward;
    public Label textClaim;

    int boss;

    /// <param name="boss">From 0.</param>
    public static PackItem RewardOf(int boss) => boss switch
    {
        < 5 => new(GOLD, 2000 * (boss + 1)),
        < 10 => new(CRYSTAL, 1),
        < 15 => new(TICKET_MINISHIP, 2),
        < 20 => new(CRYSTAL, 2),
        < 25 => new(NORMAL_CHEST, 1),
        < 30 => new(NORMAL_CHEST, 2),
        < 35 => new(EPIC_CHEST, 1),
        < 45 => new(MYTHICAL_CHEST, 1),
        _ => new(ZAROZED_CHEST, 1),
    };

    static bool IsClaimed(int boss) => WKEncryptedData.GetInt(GAMESTATE.CLAIM_CHEST_BOSS + boss) != 0;

    public void CheckRewardBoss(int indexBoss, int starBoss)
    {
        boss = indexBoss;
        objReward.SetActive(!IsClaimed(boss));
        var isReady = starBoss >= AllStars;
        btnClaimReward.Host.SetActive(isReady);
        textClaim.Host.SetActive(!isReady);
        var item = RewardOf(boss);
        var look = RewardLook.Of(item.Kind);
        (reward.icon.Picture, reward.Tier) = (look.Icon, look.Tier);
        reward.amount.Text = item.Kind == GOLD ? Grouped(item.Amount) : $"x{item.Amount}";
        if (isReady && objReward.ActiveSelf)
            AnalysticManager.VideoPopupShow(PlacementName.BossMode3Star);
    }

    public void ClickClaimReward()
    {
        AnalysticManager.VideoPopupClick(PlacementName.BossMode3Star);
        RewardVideo.Play(PlacementName.BossMode3Star, Claim(boss));
    }

    /// <summary>For the boss that was chosen when the video began.</summary>
    IEnumerator<Wait> Claim(int claimed)
    {
        yield return Wait.Frame;
        // Read again after the video, so that a second video for the same boss ends here without a
        // second prize.
        if (IsClaimed(claimed))
            yield break;
        AnalysticManager.VideoWatched(PlacementName.BossMode3Star);
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_DAILYTASK_SUCCESS);
        var present = new Present(TransactionSource.BossReward, DetailSource.BossReward);
        UpdateProfileBehaviour.OnClaimBossReward(claimed, present.Token);
        // Written before the prize is given, so that a claim that breaks off below cannot be
        // repeated.
        WKEncryptedData.SetInt(GAMESTATE.CLAIM_CHEST_BOSS + claimed, 1);
        present.Give(RewardOf(claimed).Kind, RewardOf(claimed).Amount);
        present.Show();
        // During the video the player may have left or chosen another boss, whose prize must stay
        // on show.
        if (this != null && claimed == boss)
            objReward.SetActive(false);
    }
}
