namespace Torvane;

/// <summary>
/// The wallet: gold and crystals, which are never below 0. Everything here is static and works in any scene; the component of this class is the bar
/// at the top of a screen. Changes of gold are not reported to the profile service, changes of crystals are.
/// </summary>
public partial class GoldInapp : Singleton<GoldInapp>
{
    static readonly CollectGold[] boughtGold = [CollectGold.IAP, CollectGold.VIPreward, CollectGold.VIPdailyreward];
    static readonly CollectCrystal[] boughtCrystals = [CollectCrystal.IAP, CollectCrystal.VIPreward, CollectCrystal.VIPdailyReward];

    /// <summary>The balances as they were last seen; the store is the truth.</summary>
    public static int gold, crystal;

    public static bool CheckGold(int coutCheck) => ReadGold() >= coutCheck;

    public static bool CheckCrystal(int coutCheck) => ReadCrystal() >= coutCheck;

    /// <summary>Pays, if there is enough.</summary>
    public static bool TryPayGold(int price, SpendGold spendGold)
    {
        if (!CheckGold(price))
            return false;
        UpdateGold(-price, spendGold);
        return true;
    }

    /// <summary>Pays, if there is enough.</summary>
    public static bool TryPayCrystal(int price, SpendCrystal spendCrystal, string bindingToken, TransactionSource source)
    {
        if (!CheckCrystal(price))
            return false;
        UpdateCrystal(-price, spendCrystal, "", true, bindingToken, source);
        return true;
    }

    /// <summary>Gains gold.</summary>
    public static void UpdateGold(int up, CollectGold collectGold, PVPType type)
    {
        ChangeGold(up);
        if (up > 0)
            NewQuestManager.SetWeeklyQuestProgress(NewWeekyQuestID.EARN_GOLD, up);
        if (up == 0)
            return;
        AnalysticManager.CollectGold(collectGold, up, type);
        if (!boughtGold.Contains(collectGold))
            ItemManager.SetGoldEarnedToday(up);
    }

    /// <summary>Spends gold: <paramref name="up"/> is the price below 0. Ask first whether there is enough.</summary>
    public static void UpdateGold(int up, SpendGold spendGold)
    {
        AnalysticManager.SetTotalGoldSpend(Math.Abs(up));
        ChangeGold(up);
        if (up != 0)
            AnalysticManager.SpendGold(spendGold, -up);
    }

    /// <summary>Gains gold that was picked up in a battle, without any report.</summary>
    public static void ShowGoldUp(int up) => ChangeGold(up);

    /// <summary>Gains crystals.</summary>
    public static void UpdateCrystal(int up, CollectCrystal collectCrystal, string des, bool save, string bindingToken, TransactionSource transactionSource)
    {
        var before = ChangeCrystal(up);
        Report("OBTAIN", () => UpdateProfileBehaviour.OnObtainCrystal(up, collectCrystal, crystal, des, bindingToken, before, transactionSource));
        if (collectCrystal == CollectCrystal.IAP && string.IsNullOrEmpty(bindingToken))
            Log.Error("UpdateCrystal IAP EXCEPTION: NO TRANSACTION ID");
        if (up == 0)
            return;
        if (save)
            SyncGameManager.SaveBatchData(true, true, SendSaveReason.ObtainCrystal);
        if (!boughtCrystals.Contains(collectCrystal))
            ItemManager.SetCrystalEarnedToday(up);
        NewQuestManager.SetWeeklyQuestProgress(NewWeekyQuestID.EARN_CRYSTAL, up);
    }

    /// <summary>Spends crystals: <paramref name="up"/> is the price below 0. Ask first whether there are enough.</summary>
    public static void UpdateCrystal(int up, SpendCrystal spendCrystal, string des, bool save, string bindingToken, TransactionSource sourceTrans)
    {
        AnalysticManager.SetTotalCrystalSpend(Math.Abs(up));
        NewbieEventManager.CompleteSpendCrystalQuest(Math.Abs(up));
        var before = ChangeCrystal(up);
        Report("SPEND", () => UpdateProfileBehaviour.OnSpendCrystal(-up, spendCrystal, crystal, "", bindingToken, before, sourceTrans));
        AnalysticManager.SpendCrystal(spendCrystal, up);
        SyncGameManager.SaveBatchData(true, true, SendSaveReason.SpendCrystal);
    }

    /// <summary>Gives a present for the first sign-in with a social network.</summary>
    public static void ReceiveGoldLogin()
    {
        const int Present = 1000;
        Stored.Once("FirstLoginFB", () => UpdateGold(Present, CollectGold.LoginFB, PVPType.PvP1vs1));
        if (ItemManager.isLoginFBInvite)
            DialogConfirm.Show(Text("msg_get_gold_in_game", Present));
    }

    public static bool IsBestSaleCrystal() => ItemManager.packBestSaling is 1 or 4 or 7 or 8 or 9;

    /// <summary>By the sign of a currency; null for one that no price follows.</summary>
    public static int? Balance(string currency) =>
        currency switch { "gold" => ReadGold(), "crystal" => ReadCrystal(), "energy" => ItemManager.GetPVPEnergy(), _ => null };

    internal static int ReadGold() => gold = DecodeData.Get(GAMESTATE.GOLD);

    internal static int ReadCrystal() => crystal = DecodeData.Get(GAMESTATE.CRYSTAl);

    static void ChangeGold(int up)
    {
        gold = Math.Max(0, Stored.Sum(ReadGold(), up));
        DecodeData.Set(GAMESTATE.GOLD, gold);
        UpdateUI();
    }

    /// <summary>Gives the amount before the change.</summary>
    static int ChangeCrystal(int up)
    {
        var before = ReadCrystal();
        crystal = Math.Max(0, Stored.Sum(before, up));
        DecodeData.Set(GAMESTATE.CRYSTAl, crystal);
        UpdateUI();
        return before;
    }

    /// <summary>A report that fails must not cost the player his crystals.</summary>
    static void Report(string what, Action report)
    {
        try
        {
            report();
        }
        catch (Exception failure)
        {
            Log.Error(failure, what + " CRYSTAL EXCEPTION");
        }
    }
}
