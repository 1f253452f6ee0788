/*
 * Fills the result screen after a level of the tide and reports the battle to quests, tasks and
 * achievements. Settle writes the texts and keeps the screen in a static field; ShowRewards uses
 * that field to add the rewards to whichever screen is open. The field is cleared when the screen
 * is destroyed, after which rewards are no longer shown here.
 */
using Torvane.BrisaEvent.Model;

namespace Torvane;

/// <summary>How a level of the tide ended, and what its first win has brought.</summary>
public sealed class DialogEventGAme : ShortResult
{
    const int TaskOfBattles = 1, AugmentedShip = 14, AugmentedSkin = 4;

    static DialogEventGAme instance;

    /// <summary>Its levels close with the tide.</summary>
    protected override bool CanRepeat => TimeEvent.status != 3;

    /// <param name="isAugment">Parts of an augment are among them: a button leads to it.</param>
    public static void ShowRewards(List<RewardItemDBModel> rewards, bool isAugment)
    {
        if (instance == null)
            return;
        // Skips missing entries and those without an amount.
        foreach (var reward in rewards.Where(static reward => reward?.value > 0))
            instance.Show(reward.index, reward.value);
        // Both buttons take the same corner, so one at most is added and the augment goes first.
        // For boosters just the first reward is looked at.
        if (isAugment)
            instance.frame.Add(new SmallButton(Text("btn_augments"), GoToAugment, 190, "purple", "core").Pin(1, 0).At(-16, 30));
        else if (rewards.FirstOrDefault()?.index is TypeRewardAll.EVENT_BOOSTER_10 or TypeRewardAll.EVENT_BOOSTER_20)
            instance.frame.Add(new SmallButton(Text("title_boosters"), DialogEventBooster.Show, 190, "purple", "powerup").Pin(1, 0).At(-16, 30));
    }

    protected override void Settle()
    {
        var level = new TideLevel(GameManager.levelScene);
        instance = this;
        txtHead.Text = Text(level.Name);
        txtBelow.Text = Text("title_level_with_value", level.Number);
        TellWave();
        // Gold is shown here for a lost battle alone, and not if there was none.
        if (!isWin && GameManager.goldMake > 0)
            Show(TypeRewardAll.GOLD, GameManager.goldMake);
        Portray(Portrait.OfBoss(LevelOutlook.BossOf(level.BossLevel), 420, 190));
        (btnHome.caption.Text, btnHome.icon.Picture) = (Text("title_event_tide"), Atlas.Load("ui/icons/back"));
        btnHome.Host.SetActive(!isWin); // there the other one leads to the same place
        // From here on the battle is counted, whether won or lost.
        NewQuestManager.CountBattle(GamePlayMode.Event);
        ItemManager.AddProgressTaskHalloween(TaskOfBattles, 1);
        AchivermentManager.timeJoinEvent++;
        AchivermentManager.Instance.UpdateData();
        PushEvent.Requestt(ItemManager.GetEventCoinWon(), TideLevel.Reached);
        if (isWin)
            CrossAdsManager.ShowFloatAds();
    }

    protected override void OnDisabled()
    {
        CrossAdsManager.HideFloatAds();
        base.OnDisabled();
    }

    protected override void GoOn() => ClickHome();

    protected override void OnDestroyed() => instance = null;

    static void GoToAugment()
    {
        Sortie.ShowInHangar(AugmentedShip, AugmentedSkin);
        // Raises 0 to 1 and leaves a higher count, such as 5, as it is.
        ItemManager.clickUpgradeGame = Math.Max(1, ItemManager.clickUpgradeGame);
        WaitScene.LoadScene("Upgrade");
    }
}
