/*
 * Settles a special mission once its battle is over: shows who flew it, pays a victory and records
 * the progress. MissionResult holds the common frame, and its two subclasses supply SettleMission
 * for ships and for drones, which calls Pay only after a win. Pay also adds up the gold that
 * OnEnabled offers at the end.
 */
namespace Torvane;

/// <summary>What both results of missions share: one of them stands for a victory and for a defeat.</summary>
public abstract class MissionResult : ShortResult
{
    int gold;

    protected static string Mission => ((MissionMode)BattleMode.Current).Name;

    protected override void OnEnabled()
    {
        // Set first because SettleMission branches on it, while the gold is offered last because
        // Pay has to add it up before.
        isWin = GameManager.Instance.isWinSpecialMode;
        base.OnEnabled();
        OfferGold(gold);
    }

    protected sealed override void Settle()
    {
        txtHead.Text = Mission;
        SettleMission();
        TellWave();
    }

    /// <summary>Says who flew it, and pays a victory.</summary>
    private protected abstract void SettleMission();

    protected void Pay(IEnumerable<PackItem> rewards, Action<string> told)
    {
        var present = new Present(TransactionSource.SpecialMode, DetailSource.SpecialMode);
        // The caller learns the token before anything is given, so its claim can carry the same
        // one as the present.
        told(present.Token);
        foreach (var reward in rewards)
        {
            present.Give(reward.Kind, reward.Amount);
            Show(reward.Kind, reward.Amount);
            if (reward.Kind == TypeRewardAll.GOLD)
                gold += reward.Amount;
        }
    }
}

/// <summary>The result of the mission of a ship.</summary>
public sealed class UIEndSpecialMode : MissionResult
{
    private protected override void SettleMission()
    {
        var (level, isSkin) = (ItemManager.levelSpecial, ItemManager.isSpecialSkin);
        txtBelow.Text = Text($"txt_ship{level}_skin0");
        Portray(new ShipPicture(level, isSkin ? Missions.SkinOf(level) : 0, 140).At(0, 14));
        if (Scenes.Find<SpawnEnemyBomb>() is { } bombs)
            bombs.StopAction();
        // Here 1 means the skin, while the claim below counts the other way round, with 0 for the
        // skin.
        var type = isSkin ? 1 : 0;
        if (!isWin)
        {
            AnalysticManager.LoseSpecial(type, level);
            return;
        }
        // Has to be read, and the reward chosen, before the pass is stored, since RewardOf looks
        // at the same value. Mission 1 pays 2000 gold at first and 150 later; storing the pass
        // earlier would pay the 150 at once.
        var isFirst = (isSkin ? ItemManager.GetPassSkinSpecial(level) : ItemManager.GetPassLevelSpecial(level)) == 0;
        Pay([UILevelSpecial.RewardOf(level, isSkin)], token =>
        {
            if (isFirst)
                UpdateProfileBehaviour.OnClaimSpecialMode(isSkin ? 0 : 1, level, token);
        });
        if (!isFirst)
            return;
        AnalysticManager.WinSpecial(type, level);
        if (isSkin)
            ItemManager.SetPassSkinSpecial(level, true);
        else
            ItemManager.SetPassLevelSpecial(level, true);
    }
}

/// <summary>The result of the mission of a drone.</summary>
public sealed class UIEndDroneSpecial : MissionResult
{
    private protected override void SettleMission()
    {
        var (level, mode) = (ItemManager.levelDroneSpecial, ItemManager.droneSpecialMode);
        txtBelow.Text = DifficultyTile.NameOf(mode);
        Portray(new DronePicture(150, level));
        if (TrapManager.instance != null)
            TrapManager.instance.StopAll();
        if (!isWin)
            return;
        // The stored number counts the difficulties won, so it equals the next one to win. With 1
        // stored, winning mode 1 is a first and stores 2; winning mode 0 again changes nothing.
        var isFirst = ItemManager.GetPassDroneSpecial(level) == mode;
        Pay(UIPopupSpecialDrone.RewardsOf(level, mode), token =>
        {
            if (isFirst)
                UpdateProfileBehaviour.OnClaimDroneSpecial(level, mode, token);
        });
        if (isFirst)
            ItemManager.SetPassDroneSpecial(level, mode + 1, true);
    }
}
