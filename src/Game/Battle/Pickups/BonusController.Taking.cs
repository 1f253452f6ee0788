/*
 * Carries out what a touched pickup does: raises the bullet level, gives the super power, counts
 * an item for the match or changes the ship that is flown. ApplyBonus branches on type; for a ship
 * it calls TakeShip, which may let Merge rewrite type before the ship changes. In modes that send
 * attacks, TellOpponents then fills the shared PvPGameManager.localPlayerData, with RollCore
 * adding a skill by chance, and TellMatch sends it. Ship numbers count from 1 and ship indexes
 * from 0, while the kind of a merged ship is its number plus 2.
 */
namespace Torvane;

/// <summary>What the ship gets from a pickup. Two ships taken one after the other may merge into a third.</summary>
public partial class BonusController
{
    /// <summary>
    /// MergedShips is the last ship number before those in merges. Empty stands both for a free
    /// part slot and for a pair that makes no ship.
    /// </summary>
    const int MergedShips = 10, FirstPart = 0, SecondPart = 1, Empty = -1;

    /// <summary>The merged ships by number, and the indexes of their parts.</summary>
    static readonly (int Ship, int First, int Second)[] merges = [(11, 2, 6), (12, 1, 7), (13, 3, 5), (14, 4, 8), (15, 0, 9)];

    /// <summary>The skill that some items give a ship in live matches.</summary>
    public static readonly Dictionary<ExpertItemId, int> CoreItemToSkillIdMap = new()
    {
        [ExpertItemId.TorvaneCore] = 3, [ExpertItemId.PredatorCore] = 5, [ExpertItemId.CyberpunkCore] = 7,
    };

    public virtual void ApplyBonus()
    {
        if (GameContext.Instance.isTutorial && mPlayerController.tutorialManager != null)
            mPlayerController.tutorialManager.HideTutorial();
        switch (type)
        {
            case BULLET_ITEM_INDEX:
                mPlayerController.LevelBullUp(1);
                break;
            case TWIN_POWER:
                mPlayerController.LevelBullUp(1);
                mPlayerController.LevelBullUp(1);
                break;
            case SUPER_ITEM_INDEX:
                mPlayer.SuperPower(true, 0, 0);
                break;
            case CHICKEN_ITEM_INDEX:
                PvPGameManager.localPlayerData.countItem++;
                TellMatch();
                break;
            default:
                // A refusal by TakeShip ends here, so the pickup stays in play with no sound,
                // despawn or event. While canTakeShip is false TakeShip is not asked, and the
                // pickup is used up without a change of ship.
                if (IsShip(type) && Player.canTakeShip && !TakeShip())
                    return;
                break;
        }
        if (PowerController.instanceExists)
            PowerController.Instance.UpdateText();
        // The effect is placed at the pickup's position, so it plays before the pickup is
        // despawned.
        PlayTaken();
        if (usePool)
            PoolUtils.Despawn(mTransform, true);
        else
            Host.SetActive(false);
        if (type == BULLET_ITEM_INDEX)
            Battle?.ExpertItem_OnConditionTriggered(ExpertItem_ConditionId.OnPowerTake);
        // Merge may have changed type by now: a completed pair is reported as the merged kind,
        // such as 13, not as the part that was touched.
        if (type != CHICKEN_ITEM_INDEX)
            UIPvpMatchSummary.AddEvent(PvpSumEventType.Pick_Up, type);
    }

    /// <summary>The index of the merged ship that a pair of ships makes, if the player owns it; else -1.</summary>
    public static int GetTargetOwnedMergeShip(int[] pair)
    {
        if (pair.Length != 2)
        {
            Log.Error("Array of 2 is required");
            return Empty;
        }
        // The order within the pair does not matter: [6, 2] gives 10, the index of ship 11, if
        // that is owned. [2, 2] gives -1, since both parts must be there.
        foreach (var (ship, first, second) in merges)
            if (pair.Contains(first) && pair.Contains(second) && ItemManager.OwnsShip(ship))
                return ship - 1;
        return Empty;
    }

    internal static bool MayMerge => BattleMode.Current.May(ShipTrick.Merge);

    void PlayTaken()
    {
        if (!useTakeBonusFx)
            return;
        SoundManager.instance.PlaySoundFx(GAMESTATE.SOUND_COIN, 1);
        if (type is BULLET_ITEM_INDEX or TWIN_POWER && mPlayer.fxUpgradeBullet is { } upgrade)
        {
            // Going off and on again restarts the effect if it is still active from an earlier
            // pickup.
            upgrade.SetActive(false);
            upgrade.SetActive(true);
        }
        if (psTakeBonus == null)
            mPlayer.SpawEffectTakeBonus();
        else
        {
            psTakeBonus.Transform.Position = mTransform.Position;
            psTakeBonus.Play();
        }
    }

    /// <summary>False where the pickup is left alone: the bot takes no ship that is worse than its own.</summary>
    bool TakeShip()
    {
        // A lower kind is still worth taking if it completes a better ship: a bot on 6 that
        // touches 2 gets 10 and goes on, but without ship 11 it gets -1 and leaves the pickup.
        if (WKPlayerAI.isEnabled && type < mPlayerController.typeBull
            && (!MayMerge || GetTargetOwnedMergeShip([mPlayerController.typeBull, type]) < mPlayerController.typeBull))
            return false;
        // This has to come before ShipOf, because Merge can turn type 6 into 13, which ShipOf maps
        // to index 10.
        if (MayMerge && UIShipMerge.instance != null)
            Merge(UIShipMerge.instance.stakingShip);
        var ship = ShipOf(type);
        mPlayerController.UpdateLevelBull(ship, isTrialShip);
        if (forcedSkin >= 0)
            mPlayer.SetShipSkinIndex(ship, forcedSkin);
        // The signs on the other drops measure against the flown ship, so they are refreshed after
        // the change.
        mPlayer.ChangePlayer(ship);
        foreach (var other in Battle?.droppingBonuses ?? [])
            other.Get<BonusController>()?.CompareShip();
        if (GameContext.Instance.isTutorial && GAMESTATE.tutPVPFirst && UIGameplay.instance is { imgPlayerShip: { } shown })
        {
            shown.Picture = IconConfig.GetShipSkinSprite(ship + 1, 0);
            shown.Transform.ShakeScale(1, 1, 10, 90);
        }
        UIRewardAll.Vibrate(1);
        if (BattleMode.Current.SendsAttacks)
            TellOpponents(ship);
        return true;
    }

    /// <summary>Collects the parts of merged ships. With both of one, the pickup turns into it.</summary>
    void Merge(int[] parts)
    {
        // The array belongs to UIShipMerge and is filled in place, so parts last from one pickup
        // to the next. From [-1, -1], taking 6 gives [-1, 6]; taking 2 then gives [2, 6], and type
        // becomes 11 + 2 = 13. A slot that is filled is not overwritten.
        foreach (var (ship, first, second) in merges)
        {
            if (!ItemManager.OwnsShip(ship) || ItemManager.GetShipUsePvP(ship) != 1)
                continue;
            if (type == second && parts[SecondPart] == Empty)
                parts[SecondPart] = type;
            else if (type == first && parts[FirstPart] == Empty)
                parts[FirstPart] = type;
            if (parts[FirstPart] == first && parts[SecondPart] == second)
                type = ship + 2;
        }
    }

    static void TellMatch() => PvPGameFlowHandler.Instance.FireGameEvent(PvPSyncDataCode.GameDataChange, PvPGameManager.localPlayerData);

    static void TellOpponents(int shipIndex)
    {
        // GetShipSkinIndex takes the index from 0, the ItemManager calls take this number from 1.
        var ship = shipIndex + 1;
        var data = PvPGameManager.localPlayerData;
        data.ownedShip = ship;
        data.shipSkill = RoomManager.GetShipSkinIndex(shipIndex);
        // Reads the skin stored in shipSkill just above, so the two lines must keep their order.
        data.shipSkinLevel = ItemManager.GetPowerSkinShip(ship, data.shipSkill);
        data.evolveLevel = ItemManager.GetShipUnlockEvolve(ship);
        data.droneEvolveLevel = ItemManager.GetDroneUnlockEvolve(data.dronePvP);
        data.pvpShip1SkillDelay = TrapManager.GetShip1Delay();
        data.shipCostume = ItemManager.GetShipCostumeUsing(ship);
        // RollCore writes a skill only when the roll succeeds, so the one from the previous ship
        // is cleared first.
        data.expertSkillPvP = 0;
        if (ship <= MergedShips || PvpConfig.instance.eiCorMer)
            RollCore(data);
        TellMatch();
    }

    static void RollCore(PvPPlayerData data)
    {
        const int QuantumSkin = 7;
        var config = PvpConfig.instance;
        var hasTorvane = Inventory.IsUsingNewExpertItem(ExpertItemId.TorvaneCore);
        // TorvaneCore alone does not count on ship 1, which then falls through to CyberpunkCore. A
        // core that passes here but is stopped by the skin check below gets no roll, and
        // CyberpunkCore is not tried instead.
        if (hasTorvane && data.ownedShip != 1 || Inventory.IsUsingNewExpertItem(ExpertItemId.PredatorCore))
        {
            var isChampionDuel = PvPGameFlowHandler.isChampionsLeague && config.eiCorQcl == 1;
            if (!config.eiCorQuantumIgnore || isChampionDuel || ItemManager.GetSpaceshipSkinIndex(data.ownedShip) != QuantumSkin)
                Roll(hasTorvane ? ExpertItemId.TorvaneCore : ExpertItemId.PredatorCore);
        }
        else if (Inventory.IsUsingNewExpertItem(ExpertItemId.CyberpunkCore))
            Roll(ExpertItemId.CyberpunkCore);

        void Roll(ExpertItemId core)
        {
            var skill = CoreItemToSkillIdMap[core];
            var chance = Inventory.GetValueNewExpertItem(core);
            // The skill's id also serves as a skin index here. A ship without that skin has its
            // chance scaled: 40 with a factor of 0.5 becomes 20.
            if (!Inventory.GetUnlockShipSkin(data.ownedShip, skill))
                chance *= config.eiCorMulWS;
            if (chance > Rand.Range(0, 100f))
                data.expertSkillPvP = skill;
        }
    }
}
