namespace Torvane;

public enum ArenaState { Joinable, InProgess, WinFinish, LoseFinish }

/// <summary>A run through the arena: up to twelve wins, with three hearts. Each match stakes one; who wins it has it back.</summary>
public static class PVPArenaControler
{
    public const int MAX_TOTAL_WIN = 12, Hearts = 3;

    const string Win = "arenaWinCount", Heart = "arenaHeartCount", Joined = "JoinArena";

    /// <summary>By wins. The last one is for who has all his hearts.</summary>
    static readonly string[] rewards =
    [
        "GOLD 1000", "GOLD 2000", "GOLD 3000", "GOLD 4000", "GOLD 5000", "GOLD 6000", "CRYSTAL 1",
        "CRYSTAL 1", "CRYSTAL 2", "CRYSTAL 2", "CRYSTAL 3", "CRYSTAL 3", "CRYSTAL 10",
    ];

    public static int GetTotalWin() => Math.Min(WKEncryptedData.GetInt(Win), MAX_TOTAL_WIN);

    public static int GetRemainHeart() => WKEncryptedData.GetInt(Heart, Hearts);

    public static ArenaState GetCurrentState() => WKEncryptedData.GetInt(Joined) == 0 ? ArenaState.Joinable
        : GetTotalWin() == MAX_TOTAL_WIN ? ArenaState.WinFinish
        : GetRemainHeart() == 0 ? ArenaState.LoseFinish : ArenaState.InProgess;

    /// <summary>What so many wins are worth; with all twelve, the more the more hearts are left.</summary>
    public static PackItem GetReward(int wins, int hearts)
    {
        var reward = PackTable.Read(rewards[Math.Min(wins, MAX_TOTAL_WIN)])[0];
        return wins < MAX_TOTAL_WIN ? reward : reward with { Amount = hearts switch { 1 => 4, 2 => 7, _ => 10 } };
    }

    /// <summary>While the eggs are out, a run without a lost heart brings one besides.</summary>
    public static bool HasEgg(PackItem reward) => reward is { Kind: TypeRewardAll.CRYSTAL, Amount: 10 } && ItemManager.isEasterEggEvent;

    public static PackItem GetCurrentReward() => GetReward(GetTotalWin(), GetRemainHeart());

    /// <summary>The stronger the player, the more; each further run of the day costs one less.</summary>
    public static int GetJoinCost() => Math.Max(1, Math.Min(3, (RoomManager.CalcCPRange() + 1) / 2) - ItemManager.GetArenaPlayedToday());

    /// <summary>False where it cannot be paid.</summary>
    public static bool JoinArena()
    {
        if (GetCurrentState() != ArenaState.Joinable || !GoldInapp.TryPayCrystal(GetJoinCost(), SpendCrystal.PvPArena, "", TransactionSource.None))
            return false;
        ResetArena();
        WKEncryptedData.SetInt(Joined, 1);
        ItemManager.SetArenaPlayedToday(1);
        return true;
    }

    /// <summary>Gives what the wins are worth, and ends the run.</summary>
    public static void Claim(Action whenSeen)
    {
        if (GetCurrentState() == ArenaState.Joinable)
            return;
        var (reward, wins) = (GetCurrentReward(), GetTotalWin());
        ResetArena();
        ItemManager.pvpMode = PvPMode.None;
        var present = new Present(TransactionSource.PvPArena, DetailSource.Event);
        UpdateProfileBehaviour.OnClaimPvPArena(wins, present.Token);
        present.Give(reward.Kind, reward.Amount);
        if (reward.Kind == TypeRewardAll.CRYSTAL)
        {
            AchivermentManager.rewardCrystalArena += reward.Amount;
            AchivermentManager.Instance.UpdateData();
        }
        if (HasEgg(reward))
            present.Give(TypeRewardAll.EASTER_EGG, 1);
        present.Show(whenSeen);
    }

    static void ResetArena()
    {
        WKEncryptedData.SetInt(Joined, 0);
        WKEncryptedData.SetInt(Win, 0);
        WKEncryptedData.SetInt(Heart, Hearts);
    }

    [Moves("heart")]
    static int MoveHeart(int change)
    {
        var before = GetRemainHeart();
        WKEncryptedData.SetInt(Heart, Math.Clamp(before + change, 0, Hearts));
        return GetRemainHeart() - before;
    }

    /// <summary>The twelfth win closes the arena for today.</summary>
    [Books]
    static void Book(MatchLedger.Row row, MatchEnd end)
    {
        if (row.type != PVPType.PVPArena || end == MatchEnd.Void)
            return;
        if (end == MatchEnd.Won)
        {
            WKEncryptedData.SetInt(Win, GetTotalWin() + 1);
            if (GetTotalWin() == MAX_TOTAL_WIN)
                ArenaLimitManage.PreventPlay();
        }
        ZelClientLib.RequestMananger.PushPvPArena(new()
        {
            id = FiBPvPLeaderBoard.GetOrRandomUserId(), userId = GAMESTATE.user_id,
            nickname = SyncDataUtil.GetNameUser("NoName"), win = GetTotalWin(), lose = GetRemainHeart(),
            countryCode = GAMESTATE.Us.idCountry, avaOff = GAMESTATE.Us.offlineAvatar, clanName = GAMESTATE.Us.clanName,
            clanAvatar = GAMESTATE.Us.clanAvatar, clanAvatarVip = GAMESTATE.Us.clanAvatarVip, vip = ItemManager.vip,
            cp = ItemManager.combatPower, timestamp = ItemManager.ConvertUTCtimeToTimestamp(TimeFromToGoogle.UtcNow),
        }, static _ => { });
    }
}
