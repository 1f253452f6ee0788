namespace Torvane;

/// <summary>What both results of missions share: one of them stands for a victory and for a defeat.</summary>
public abstract class MissionResult : ShortResult
{
    int gold;

    protected static string Mission => ((MissionMode)BattleMode.Current).Name;

    protected override void OnEnabled()
    {
        isWin = GameManager.Instance.isWinSpecialMode;
        base.OnEnabled();
        OfferGold(gold);
        if (!isWin && LevelManager.instanceExists && rewards.Transform.Count == 0)
            TellWave(LevelManager.Instance);
    }

    /// <summary>How far it went.</summary>
    void TellWave(LevelManager waves) =>
        rewards.Add(new Label(Text("txt_wave_x", $"{Math.Min(waves.waveIndex + 1, waves.waveLength)}/{waves.waveLength}"), 34, Ink.Gold));

    protected override void GoOn() => Screen.ClickNextLevel();

    protected void Pay(IEnumerable<PackItem> rewards, Action<string> told)
    {
        var present = new Present(TransactionSource.SpecialMode, DetailSource.SpecialMode);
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
    protected override void Settle()
    {
        var (level, isSkin) = (ItemManager.levelSpecial, ItemManager.isSpecialSkin);
        txtHead.Text = Mission;
        txtBelow.Text = Text($"txt_ship{level}_skin0");
        Portray(new ShipPicture(level, isSkin ? Missions.SkinOf(level) : 0, 140).At(0, 14));
        if (Scenes.Find<SpawnEnemyBomb>() is { } bombs)
            bombs.StopAction();
        var type = isSkin ? 1 : 0;
        if (!isWin)
        {
            AnalysticManager.LoseSpecial(type, level);
            return;
        }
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
    protected override void Settle()
    {
        var (level, mode) = (ItemManager.levelDroneSpecial, ItemManager.droneSpecialMode);
        txtHead.Text = Mission;
        txtBelow.Text = DifficultyTile.NameOf(mode);
        Portray(new DronePicture(150, level));
        if (TrapManager.instance != null)
            TrapManager.instance.StopAll();
        if (!isWin)
            return;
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
