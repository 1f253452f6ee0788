/*
 * Sets the ship up when its battle begins. OnBegin runs the steps in a fixed order: the chosen
 * ship is settled first, then boosters, the weapon level, evolving and evading, and the wing.
 * Choices come in through the static ItemManager, and one-time ones are cleared there once used,
 * while Battle.Mode decides which of them count in this battle.
 */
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
        // Copied after the developer's choice and before TakeStartShip sets the booster's value
        // back to 0.
        Battle.startShip = ItemManager.startShip;
        Battle.Mode.Lend(this);
        if (Battle.Mode.Brings(Belonging.StartShip))
            TakeStartShip();
        else
            ShowShip(currentPlayerType);
        savePosition = Transform.LocalPosition;
        TakeExtraLife();
        LevelBullUpAtStart();
        if (CurrentSkins != null)
            CurrentSkins.PlayIntro();
        if (IsTryNowBattle)
            timeDown = timeTrynowMini;
        // Comes after LevelBullUpAtStart, so this level replaces whatever talents and squad have
        // given.
        if (ItemManager.isPvpFullSkill)
            playerCtrl.levelBull = playerCtrl.levelBulletSave = FullPvpLevel;
        if (ItemManager.IsPVPRandomShip())
            ChangePlayer(playerCtrl.typeBull = ItemManager.pvpRandomShip);
        QueueEvolve(false);
        InitEvadeMat();
        StopEvade();
        // Ships count from 0 here and from 1 in the inventory: ship 0 is passed as 1.
        Inventory.UpdateItemUsingByShip(playerCtrl.typeBull + 1);
        StartSquadBigBoy();
        queuedUpdateBarrierUI = true;
        PvPOldWingsBlock = false;
        gooPerSec = GameplayConfig.Get(GameplayConfigId.GooPs);
        GetWingEquipedID();
        // Left out while a super power runs, because false would hide the wing it shows.
        if (!playerCtrl.super)
            SetWing(equippedWingId, false); // made before the first super power shows it
        if (Battle.Mode.HasEventShip)
            LoadEventShip();
    }

    static void TakeDevelopersShip()
    {
        if (WKDebugHotkey.instance is { startShip: > 0 and var ship })
            ItemManager.startShip = ship - 1;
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
        if (!Battle.Mode.Brings(Belonging.ExtraLife))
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
        var hasTalent = Battle.Mode.Brings(Belonging.Talents) && !Battle.Mode.BeginsStrong && !ItemManager.isPvpFullSkill;
        // A talent value of 3 gives 2 levels, 0 or 1 gives none, and 9 is held at 4.
        playerCtrl.LevelBullUp(hasTalent ? Math.Clamp(Battle.talentPowerUpValue - 1, 0, MostLevels) : 0);
        if (UIGameplay.Squad != PilotSquad.Ranger || playerCtrl.levelBull > WeakestForRanger)
            return;
        playerCtrl.LevelBullUp(1);
        WKDebug.Log(DevId.Quessa, "PilotSquad.Ranger");
    }
}
