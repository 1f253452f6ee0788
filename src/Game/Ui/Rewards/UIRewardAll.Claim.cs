namespace Torvane;

// What the buttons do, and what goes on once the player has seen everything.
public partial class UIRewardAll
{
    const int FullProgress = 10;

    public void ClickSkipAnim()
    {
        if (!isFlying)
            return;
        Halt(presenting);
        Land();
    }

    public void ClickClaim()
    {
        if (current == null || isFlying)
            return;
        ItemManager.unlockedMode = "";
        ShowRewardSubscription();
        Leave();
        if (!ShowNext())
            GoOnAfterwards();
    }

    /// <summary>The video comes first: with none ready, the result stays.</summary>
    public void ClickVideoX2()
    {
        if (current?.doneActive is not { } reward || isFlying)
            return;
        var where = current.where;
        AnalysticManager.VideoPopupClick(where);
        if (!RewardVideo.IsReady)
        {
            ToastManager.Show(Text("txt_no_video"));
            return;
        }
        Leave();
        ShowNext();
        RewardVideo.Play(PlacementName.X2Reward, reward);
    }

    /// <summary>Leaves everything that is open for the event.</summary>
    public void ClickGoEvent()
    {
        isGoEvent = UIGameplay.instance != null;
        ZELPlugins.PopupManager.Instance.HideAllPopup(isGoEvent ? UIGameplay.instance.ClickHome : EventController.ClickEvent);
    }

    /// <summary>Takes the result off the screen, its rewards to where they belong, and tells who waited for it.</summary>
    void Leave()
    {
        var left = current;
        current = null;
        Clear();
        left.onClickClose?.Invoke();
    }

    /// <summary>Many a feature waits until the player has taken note of what he got. The first that does goes on.</summary>
    static void GoOnAfterwards()
    {
        if (ItemManager.isRewardDailyGift)
        {
            ItemManager.isRewardDailyGift = false;
            UIDailyGiftNew.ShowPopupInapp();
        }
        if (ItemManager.isSpiningEndgame && !PayFullProgress(UISpinEndgame.Instance.CollectRewardProgress))
        {
            ItemManager.isSpiningEndgame = false;
            UISpinEndgame.Instance.Hide();
        }
        if (!ItemManager.isSpiningEndless || PayFullProgress(UISpinEndless.Instance.CollectRewardProgress))
            return;
        if (UIGameplay.instance != null)
            DropBoosters(UIGameplay.instance);
        UISpinEndless.Instance.Leave();
    }

    /// <summary>Each tenth spin has a prize of its own, which then has a result of its own.</summary>
    static bool PayFullProgress(Action pay)
    {
        if (ItemManager.GetProgress() < FullProgress)
            return false;
        pay();
        ItemManager.SetProgress(0);
        return true;
    }

    static void DropBoosters(UIGameplay battle)
    {
        if (ItemManager.buffPower)
        {
            ItemManager.buffPower = false;
            battle.DropPower();
        }
        else if (ItemManager.buffSuper)
        {
            ItemManager.buffSuper = false;
            battle.DropSuper();
        }
    }
}
