namespace Torvane;

/// <summary>What the ship brings into a battle: the ship that was chosen, boosters, its first weapon level.</summary>
public partial class Player
{
    const int FullPvpLevel = 6;

    public ReplayRecorder replayRecorder;
    public ReplayPlayer replayPlayer;

    protected override void OnBegin()
    {
        InitPool();
        LoadCelestialBlessing();
        TakeDevelopersShip();
        Battle.startShip = ItemManager.startShip;
        TakeLentShip();
        if (Battle.Mode.TakesStartShip)
            TakeStartShip();
        else
            ShowShip(currentPlayerType);
        savePosition = Transform.LocalPosition;
        TakeExtraLife();
        LevelBullUpAtStart();
        if (CurrentSkins != null)
            CurrentSkins.PlayIntro();
        if (IsTryNowBattle && !ItemManager.isSpecialDrone)
            timeDown = timeTrynowMini;
        if (ItemManager.isPvpFullSkill)
            playerCtrl.levelBull = playerCtrl.levelBulletSave = FullPvpLevel;
        if (ItemManager.IsPVPRandomShip())
            ChangePlayer(playerCtrl.typeBull = ItemManager.pvpRandomShip);
        QueueEvolve(false);
        InitEvadeMat();
        StopEvade();
        Inventory.UpdateItemUsingByShip(playerCtrl.typeBull + 1);
        StartSquadBigBoy();
        queuedUpdateBarrierUI = true;
        PvPOldWingsBlock = false;
        gooPerSec = GameplayConfig.Get(GameplayConfigId.GooPs);
        GetWingEquipedID();
        if (!playerCtrl.super)
            SetWing(equippedWingId, false); // made before the first super power shows it
        if (Battle.Mode.HasEventShip)
            LoadEventShip();
    }

    static void TakeDevelopersShip()
    {
        if (WKDebugHotkey.instance == null)
            return;
        if (WKDebugHotkey.instance.startShip > 0)
            ItemManager.startShip = WKDebugHotkey.instance.startShip - 1;
        else if (Battle.isDailyChallenge && WKDebugSetup.instantChallenge)
        {
            ItemManager.startShip = DailyChallengeSO.typeConfig.maxShip - 1;
            canTakeShip = false;
        }
    }

    /// <summary>Special modes and trials give a ship or a drone of their own.</summary>
    void TakeLentShip()
    {
        if (!ItemManager.isSpecialMode)
        {
            if (IsTryNowBattle && ItemManager.shipTryNow > 0)
                ItemManager.startShip = ItemManager.shipTryNow - 1;
            return;
        }
        if (!ItemManager.isSpecialSkin && !ItemManager.isSpecialDrone)
            SurvivalManager.ResetAllSkins();
        if (ItemManager.isSpecialDrone)
        {
            var drone = ItemManager.levelDroneSpecial;
            currentDrone = MiniShipManager.Drone(drone);
            ChangeMiniShip(drone);
            ItemManager.startShip = drone - 1;
            Battle.miniLeft = drone;
        }
        else
            ItemManager.startShip = ItemManager.levelSpecial - 1;
        Log.Info("ItemManager.startShip:" + ItemManager.startShip);
    }

    void TakeStartShip()
    {
        if (ItemManager.startShip != 0 && GameManager.levelScene != 0)
            AchivermentManager.CountBoosterUse();
        playerCtrl.UpdateLevelBull(ItemManager.startShip, false);
        ChangePlayer(ItemManager.startShip);
        ChangeMiniShip(ItemManager.miniShipTryNow);
        ItemManager.startShip = 0;
    }

    void TakeExtraLife()
    {
        if (!ItemManager.life)
            return;
        if (!Battle.Mode.TakesExtraLife)
        {
            ItemManager.life = false;
            return;
        }
        ShowSafeZone();
        AchivermentManager.CountBoosterUse();
    }

    void LevelBullUpAtStart()
    {
        const int MostLevels = 4, WeakestForRanger = 3;
        var hasTalent = !Battle.survival && !Battle.bossCampaign && !ItemManager.isPvpFullSkill;
        playerCtrl.LevelBullUp(hasTalent ? Math.Clamp(Battle.talentPowerUpValue - 1, 0, MostLevels) : 0);
        if (UIGameplay.Squad != PilotSquad.Ranger || playerCtrl.levelBull > WeakestForRanger)
            return;
        playerCtrl.LevelBullUp(1);
        WKDebug.Log(DevId.Quessa, "PilotSquad.Ranger");
    }
}
