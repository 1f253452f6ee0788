namespace Torvane;

/// <summary>The ways back into a battle after the ship was lost. Each ends at the popup whose button brings the ship back.</summary>
public partial class UIGameplay
{
    /// <summary>After a revive that was free, or paid with an item, crystals or a video.</summary>
    public static Action OnPlayerRelife;

    /// <summary>By the revives that the battle has seen, of every kind.</summary>
    public static readonly int[] newCrystalRevive = [1, 2, 4, 6, 8];

    /// <summary>What the special revive hands over; -1 is nothing.</summary>
    public static int typeShipSpecial = -1, typeDroneSpecial1 = -1, typeDroneSpecial2 = -1;

    public int countRelife, countRelifeItem;
    public bool isSaveSpecial;      // the drones that come with a special revive have their full power
    public int costSaveSpecialCrystal = 5, costSaveSpecialGold = 10000;
    public bool isShowSaveMe;       // the player is asked whether he flies on
    public bool isActiveTimeSave;   // the offer's countdown runs

    static string Token => GameManager.hasInstance ? GameManager.Instance.BindingToken : "TODORelife";

    /// <summary>A squad's next ship offers itself first.</summary>
    bool IsBackUpFirst => GameManager.Instance.Mode is { HasSquad: true } mode && mode.BackUpShip(countRelife) >= 0;

    /// <summary>The battle stands still until he has answered, and is ready.</summary>
    public void ShowSaveMe() => Offer(IsBackUpFirst);

    /// <summary>Offers another ship, or to bring the lost one back. Each of the two leads to the other.</summary>
    public void Offer(bool isBackUp)
    {
        Show(dialogSaveMe, !isBackUp);
        Show(dialogBackupship, isBackUp);
        isShowSaveMe = true;
        Time.Scale = 0;
    }

    public void HideSaveMe()
    {
        Show(dialogSaveMe, false);
        Show(dialogBackupship, false);
        isShowSaveMe = false;
    }

    public int GetCrystalRelife() => newCrystalRevive[Math.Min(countRelife, newCrystalRevive.Length - 1)];

    public void ClickRelifeFree()
    {
        ReportClick();
        HandOver();
        UISaveMe.instance.isRelife = true;
        countRelife++;
        OnPlayerRelife?.Invoke();
    }

    /// <summary>Each of these costs one item more than the last.</summary>
    public void ClickRelifeGold()
    {
        ReportClick();
        var cost = countRelifeItem + 1;
        if (ItemManager.GetGoldenLife() < cost)
        {
            ToastManager.Show(Text("txt_not_enough_golden_life"));
            return;
        }
        ItemManager.SetGoldenLife(-cost, TransactionSource.Relife, Token);
        BattleFare.PayRevive(TypeRewardAll.GOLDEN_LIFE, cost);
        HandOver();
        countRelifeItem++;
        CountPaidRevive();
    }

    public void ClickRelifeCrystal()
    {
        ReportClick();
        var price = GetCrystalRelife();
        if (!PayCrystals(price, SpendCrystal.Relife, "Crystal"))
            return;
        HandOver();
        CountPaidRevive();
    }

    /// <summary>Back with the player's two best drones, which have their full power.</summary>
    /// <param name="currency">1 for crystals, else gold.</param>
    public void ClickRelifeSpecial(int currency)
    {
        ReportClick();
        if (currency == 1)
        {
            if (!PayCrystals(costSaveSpecialCrystal, SpendCrystal.RelifeSpecial, "SpecialCrystal"))
                return;
        }
        else if (GoldInapp.CheckGold(costSaveSpecialGold))
        {
            ReportBossRevive("SpecialGold");
            GoldInapp.UpdateGold(-costSaveSpecialGold, SpendGold.RelifeSpecial);
            BattleFare.PayRevive(TypeRewardAll.GOLD, costSaveSpecialGold);
        }
        else
        {
            UIDialogBuyItem.CallShowGoldEnough(costSaveSpecialGold);
            return;
        }
        var best = BestDrones;
        (typeDroneSpecial1, typeDroneSpecial2) = (best.ElementAtOrDefault(0) - 1, best.ElementAtOrDefault(1) - 1);
        HandOver();
        isSaveSpecial = true;
        countRelife++;
        SquadSkillSaveMe();
    }

    /// <summary>The player's drones from 1, the strongest first.</summary>
    internal static List<int> BestDrones =>
        [
            .. Enumerable.Range(1, DroneTemplates.Count).Where(static drone => ItemManager.GetMiniShip(drone) == 1)
                .OrderByDescending(ItemManager.GetPowerMiniShip),
        ];

    /// <summary>They were handed over. What comes up in the first second still belongs to them.</summary>
    public void ResetSaveSpecial() => After(1, () => isSaveSpecial = false);

    public void ClickRelifeVideo()
    {
        ReportClick();
        PlayVideo(PlacementName.SaveMe, ReviveAfterVideo());
    }

    /// <summary>The battle goes on in another ship, for energy and gold.</summary>
    public void ClickBackUpShipGold(int ship, int energy, int price)
    {
        if (!GoldInapp.CheckGold(price))
        {
            UIDialogBuyItem.CallShowGoldEnough(price);
            return;
        }
        GoldInapp.UpdateGold(-price, SpendGold.Relife);
        BattleFare.PayRevive(TypeRewardAll.GOLD, price);
        TakeBackUpShip(ship);
        PavoRequestBehaviour.AddEnergyTime(-energy);
        BattleFare.PayRevive(TypeRewardAll.ENERGY, energy);
    }

    public void ClickBackUpShipCrystal(int ship, int energy, int price)
    {
        if (!GoldInapp.CheckCrystal(price))
        {
            UIDialogBuyItem.ShowNotEnoughCrystal(price);
            return;
        }
        GoldInapp.UpdateCrystal(-price, SpendCrystal.Relife, "", true, Token, TransactionSource.Relife);
        BattleFare.PayRevive(TypeRewardAll.CRYSTAL, price);
        TakeBackUpShip(ship);
        PavoRequestBehaviour.AddEnergyTime(-energy);
        BattleFare.PayRevive(TypeRewardAll.ENERGY, energy);
    }

    public void ClickBackUpShipVideo(int ship)
    {
        ReportClick();
        PlayVideo(PlacementName.BackUpShip, BackUpAfterVideo(ship));
    }

    IEnumerator<Wait> ReviveAfterVideo()
    {
        yield return Wait.Frame;
        if (UISaveMe.instance != null)
            UISaveMe.instance.isSaveByVideo = true;
        ItemManager.SetDailyVideoWatched(1);
        if (ItemManager.PlayerLevel > 2 || GameManager.difficultLevelCampaign != CampaignDifficulty.Medium)
            AnalysticManager.VideoWatched(PlacementName.SaveMe);
        HandOver();
        CountPaidRevive();
    }

    IEnumerator<Wait> BackUpAfterVideo(int ship)
    {
        yield return Wait.Frame;
        ItemManager.SetDailyVideoWatched(1);
        EventBackButton.endGameSuccess = false;
        AnalysticManager.VideoWatched(PlacementName.BackUpShip);
        TakeBackUpShip(ship);
    }

    void TakeBackUpShip(int ship)
    {
        countRelife++;
        Sortie.Now.squad = [.. Sortie.Now.squad.Where(other => other != ship)]; // each comes once
        HideSaveMe();
        DialogPauseAds.Instance.Show(ship);
    }

    /// <summary>Gives the battle to the popup that resumes it.</summary>
    void HandOver()
    {
        KeepEndlessRun();
        EventBackButton.endGameSuccess = false;
        HideSaveMe();
        DialogPauseAds.Instance.Show(-1);
    }

    void CountPaidRevive()
    {
        countRelife++;
        SquadSkillSaveMe();
        OnPlayerRelife?.Invoke();
    }

    /// <summary>An endless run that was paid for can be taken up again later, also by who leaves before its ship is back.</summary>
    static void KeepEndlessRun()
    {
        var battle = GameManager.Instance;
        if (!battle.Mode.KeepsRun)
            return;
        WKEncryptedData.SetInt("SaveGameNew", 1);
        battle.endlessLife = 1;
        battle.SaveLife();
    }

    void SquadSkillSaveMe()
    {
        if (Squad != PilotSquad.Jupiter)
            return;
        PlayerController.Instance.LevelBullUp(1);
        PlayerController.Instance.LevelBullUp(1);
    }

    static bool PayCrystals(int price, SpendCrystal reason, string kind)
    {
        if (!GoldInapp.CheckCrystal(price))
        {
            UIDialogBuyItem.ShowNotEnoughCrystal(price);
            return false;
        }
        ReportBossRevive(kind);
        GoldInapp.UpdateCrystal(-price, reason, "", true, Token, TransactionSource.Relife);
        BattleFare.PayRevive(TypeRewardAll.CRYSTAL, price);
        return true;
    }

    static void PlayVideo(PlacementName place, IEnumerator<Wait> whenWatched)
    {
        ItemManager.SetCountClickVideoReward();
        AnalysticManager.VideoPopupClick(place);
        RewardVideo.Play(place, whenWatched);
    }

    static void ReportClick()
    {
        CrossAdsManager.HideFloatAds();
        AnalysticManager.ClickSaveMe();
    }

    static void ReportBossRevive(string kind)
    {
        if (GameManager.Instance.dieByBossCampaign != 0)
            AnalysticManager.Click_Revive_Boss(GameManager.levelScene, kind);
        else
            AnalysticManager.Click_Revive_Wave(GameManager.levelScene, kind, LevelManager.GetWaveIndex());
    }
}
