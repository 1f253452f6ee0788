/*
 * Turns events of the battle into the effects of the equipped expert items. ApplyExpertItems waits
 * a moment, then fills the slots of the display and raises the opening events; from then on
 * ExpertItem_OnConditionTriggered offers each event to the slots, ListensTo decides, and
 * ExpertItemCor runs the effects. An effect is either a share in one of the player's modifiers,
 * which the slot notes in addedMods, or an act done at once. The slots hold what is running, while
 * ei_onceTriggeredItems is kept when the items are applied anew.
 */
using static Torvane.ExpertItem_ConditionId;
using static Torvane.ExpertItem_EffectId;

namespace Torvane;

/// <summary>
/// The expert items in battle. Each stands in a slot of the display and waits for its event; when that comes and its conditions hold, its
/// effects run. All is applied anew at the battle's start, after a revive and with every change of ship.
/// </summary>
public partial class GameManager
{
    const float ApplyDelay = 0.1f, WaveStartDelay = 5, SwapDelay = 1, PopUpScale = 0.8f, BeamWidth = 3, MissileGap = 0.05f;
    /// <summary>
    /// Drones is the highest number that BestDrone and RandomDrone try, so it has to grow with the
    /// range of drones.
    /// </summary>
    const int Drones = 10, PowerUpBonus = 10;

    static readonly Vector2 shipDropPlace = new(0, 3), powerDropPlace = new(0, 1.5f);

    public bool expertItemsEnabled = true;
    public bool isApplyingExpertItems;
    public List<ExpertItemId> appliedExpertItems = [], ei_onceTriggeredItems = [];
    public Dictionary<ExpertItemId, float> expertItemUsage = []; // seconds
    public float expertItemGoldBonus;
    public float expertItemEquipDmgMult = 1;

    Routine corDelayApplyExpertItems, corDelayTriggerOWS;

    /// <summary>
    /// Without a display there are no slots, and the loops over them simply do nothing.
    /// </summary>
    ExpertItemHUDSlot[] ExpertSlots => hud != null ? hud.expertItems : [];

    /// <param name="injectTriggers">Events that are raised once the items stand.</param>
    public void ApplyExpertItems(List<ExpertItem_ConditionId> injectTriggers)
    {
        // The routine raises the flag in its first step and lowers it at its end, so a request
        // that comes within the delay is dropped together with its triggers.
        if (!expertItemsEnabled || isApplyingExpertItems)
            return;
        Halt(corDelayApplyExpertItems);
        corDelayApplyExpertItems = Run(DelayApplyExpertItems(injectTriggers));
    }

    public void ActualApplyExpertItems(List<ExpertItem_ConditionId> injectTriggers)
    {
        expertItemGoldBonus = 0;
        appliedExpertItems.Clear();
        // typeBull counts from 0 and the rank is asked for from 1; without a gun, ship 1 is taken.
        // Rank 5 gives 1.1.
        expertItemEquipDmgMult = 1 + 0.02f * Inventory.GetUnlockRank(PlayerController.Instance != null ? PlayerController.Instance.typeBull + 1 : 1);
        var equipped = WKExpertItemManager.equippedExpertItems;
        for (var i = 0; i < ExpertSlots.Length; i++)
        {
            var slot = ExpertSlots[i];
            // This comes before the new item is set, so that the slot gives back what the old one
            // added.
            slot.DeactivateSlot();
            if (i >= equipped.Length || equipped[i].itemId == ExpertItemId.NONE)
            {
                slot.ClearSlot();
                continue;
            }
            var item = equipped[i];
            slot.SetItem(item);
            appliedExpertItems.Add(item.itemId);
            if (item.duration <= 0)
                slot.ShowReady(!HasFired(item) && ExpertItem_CheckApplyCondition(item));
        }
        if (appliedExpertItems.Count == 0)
            return;
        // The three fixed events start the items that depend on the present state; the caller's
        // follow. The list may be empty but not null, since it is spread here.
        foreach (var trigger in (ReadOnlySpan<ExpertItem_ConditionId>)[OnApplyItems, OnPowerChange, OnShipSwitch, .. injectTriggers])
            ExpertItem_OnConditionTriggered(trigger);
    }

    /// <param name="forced">Whatever their conditions say.</param>
    /// <param name="enemy">Whom the event is about, if anybody.</param>
    public void ExpertItem_OnConditionTriggered(ExpertItem_ConditionId trigger, bool forced = false, Enemy enemy = null)
    {
        foreach (var slot in ExpertSlots)
        {
            // Forcing skips the conditions and the mark of items that fire once, but not an empty
            // or inactive slot, nor a cooldown, which ExpertItemCor checks.
            if (slot.eItem.itemId == ExpertItemId.NONE || !slot.Host.Active || !forced && !ListensTo(slot, trigger))
                continue;
            // Its first step, inside this call, ends the run before it.
            slot.corItem = Run(ExpertItemCor(slot, enemy));
            if (slot.eItem.itemId == ExpertItemId.Chronoshpere)
                EI_MarkOnceTriggered(slot.eItem.itemId);
        }
    }

    public bool ExpertItem_CheckApplyCondition(ExpertItem eItem)
    {
        foreach (var condition in eItem.info.applyConditions)
            if (!ExpertItem_CheckCondition(eItem, condition))
                return false;
        return true;
    }

    public bool ExpertItem_CheckCondition(ExpertItem eItem, ExpertItem_ConditionInfo cond)
    {
        var gun = PlayerController.Instance;
        // Both indices count from 0 and are compared from 1: the first wave is wave 1, and a gun
        // at level 0 has power 1.
        int wave = LevelManager.GetWaveIndex() + 1, power = gun != null ? gun.levelBull + 1 : 1;
        // The limits differ: with a value of 5, PowerGreaterThan holds at power 5, but
        // WaveGreaterThan only from wave 6. Without a gun NotUsingShip, HasNoLaser and HasNoHoming
        // hold, and their opposites fail.
        return cond.id switch
        {
            WaveLessThan => wave < Whole(),
            WaveGreaterThan => wave > Whole(),
            PowerLessThan => power < Whole(),
            PowerGreaterThan => power >= Whole(),
            Chance => Rolls(1),
            ChanceMultWave => Rolls(Math.Clamp(wave, 0, eItem.info.waveMultMax)),
            TimesDied => Player.Instance != null && Player.Instance.timesDied >= Whole(),
            UsingShip => IsShipListed(),
            NotUsingShip => !IsShipListed(),
            PowerIsMax => gun != null && gun.isMaxLevelBull,
            HasLaserWeapon => gun != null && gun.hasLaserWeapon,
            HasNoLaser => gun == null || !gun.hasLaserWeapon,
            HasHomingWeapon => gun != null && gun.hasHomingWeapon,
            HasNoHoming => gun == null || !gun.hasHomingWeapon,
            NumWavesNoShip => numWavesNoShip >= Whole(),
            BossAlive => aliveEnemies.Exists(static enemy => enemy.isBoss),
            IsShipDropAllowed => !ItemManager.IsPVPRandomShip(),
            _ => true, // the events themselves
        };

        int Whole() => cond.values.IntValue(eItem.rarity);

        // The value is a percentage: 10 with 3 times and a chanceMult of 1 gives a limit of 0.3.
        // Each call rolls anew, so asking twice can give two answers.
        bool Rolls(int times) => Rand.Value <= cond.values.FloatValue(eItem.rarity) * times * 0.01f * WKExpertItemManager.chanceMult;

        // The value is a list of ship numbers from 1, so "1,4" matches a typeBull of 0 or 3.
        // Entries that are not numbers are passed over.
        bool IsShipListed() => gun != null && cond.values.StringValue(eItem.rarity).Split(',').Any(ship => int.TryParse(ship, out var number) && number == gun.typeBull + 1);
    }

    public void EI_MarkOnceTriggered(ExpertItemId id) => ei_onceTriggeredItems.AddDistinct(id);

    public ExpertItemHUDSlot GetExpertItemSlot(ExpertItemId id) => Array.Find(ExpertSlots, slot => slot.eItem.itemId == id);

    public void OnLevelWaveChanged(int waveIndex)
    {
        // The flag still speaks of the wave that has just ended, so it is read before it is
        // cleared, and the count stands before the events below, whose conditions may ask for it.
        if (!droppedShipInWave)
            numWavesNoShip++;
        droppedShipInWave = false;
        // A wave that changes within the five seconds cancels the event still pending, so
        // OnWaveStart comes once, for the latest wave.
        Halt(corDelayTriggerOWS);
        corDelayTriggerOWS = Run(DelayTriggerOnWaveStart());
        ExpertItem_OnConditionTriggered(OnWaveStartInstant);
        if (WKDebugHotkey.instance != null && PowerController.Instance != null)
            PowerController.Instance.UpdateText();
    }

    /// <summary>
    /// No trigger needs passing, because ActualApplyExpertItems raises OnShipSwitch itself.
    /// </summary>
    public void OnShipSwitched() => ApplyExpertItems([]);

    public void RecordExpertItemUsage(ExpertItemId id, float seconds) => expertItemUsage[id] = expertItemUsage.GetValueOrDefault(id) + seconds;

    public void ReportExpertItemUsage()
    {
        if (isCampaign && levelScene == 0)
            return;
        // The slots are shut before the sums are read, so whatever they record on closing still
        // counts. Clearing the sums at the end keeps a second report from counting them again.
        foreach (var slot in ExpertSlots)
            slot.DeactivateSlot();
        foreach (var (id, seconds) in expertItemUsage)
        {
            AnalysticManager.UseExpertItem(id, seconds);
            WKDebug.Log(DevId.Sibrel, FormattableString.Invariant($"EXPERT ITEM USAGE: {WKExpertItemManager.expertItemInfoDic[id].itemName} {seconds:F2} seconds."));
        }
        expertItemUsage.Clear();
    }

    /// <summary>A ship that was dropped last is joined by more power.</summary>
    public void SwapShipToPower()
    {
        if (lastBonusDropped != null)
            Run(SwapShip(lastBonusDropped));
    }

    IEnumerator<Wait> DelayApplyExpertItems(List<ExpertItem_ConditionId> injectTriggers)
    {
        isApplyingExpertItems = true;
        yield return ApplyDelay;
        ActualApplyExpertItems(injectTriggers);
        isApplyingExpertItems = false;
    }

    IEnumerator<Wait> DelayTriggerOnWaveStart()
    {
        yield return WaveStartDelay;
        ExpertItem_OnConditionTriggered(OnWaveStart);
    }

    bool HasFired(ExpertItem item) => item.info.triggerOnce && ei_onceTriggeredItems.Contains(item.itemId);

    /// <summary>An item with a single condition needs no more than its event.</summary>
    bool ListensTo(ExpertItemHUDSlot slot, ExpertItem_ConditionId trigger)
    {
        var item = slot.eItem;
        var conditions = item.info.conditions;
        // The event must be among the item's conditions, and an item that has had its one turn no
        // longer listens.
        if (HasFired(item) || item.info.GetCondition(trigger) == null)
            return false;
        if (conditions.Count < 2)
            return true;
        // The event passes its own check through the last arm of ExpertItem_CheckCondition, so the
        // others decide. With revokeOnFailCond a failure also takes back what runs: an item with
        // OnPowerChange and PowerLessThan 5 loses its bonus at the event that finds the power at
        // 5.
        foreach (var condition in conditions)
            if (!ExpertItem_CheckCondition(item, condition))
            {
                if (item.info.revokeOnFailCond)
                    slot.DeactivateSlot();
                return false;
            }
        return true;
    }

    IEnumerator<Wait> ExpertItemCor(ExpertItemHUDSlot slot, Enemy enemy)
    {
        // While the cooldown shows progress a new event is ignored, and the slot is left
        // untouched.
        if (slot.progCooldown.progress > 0)
            yield break;
        var item = slot.eItem;
        // Read before the slot is deactivated, which takes its shares back; read later, the damage
        // stacked so far would be lost. It goes in again with the first round only, or each round
        // would count it anew.
        var stacked = mod_Damage.modifiers.GetValueOrDefault(ShareId(PlayerStatModifierSource.EI, AddDamagePercStack));
        slot.DeactivateSlot();
        // 0 means one round and 3 means three; a negative number is never counted down, so the
        // rounds go on until the routine is halted. The cooldown is drawn once and holds for all
        // rounds of this run.
        var loops = item.loops == 0 ? 1 : item.loops;
        var cooldown = item.cooldownMax > 0 ? Rand.Range(item.cooldown, item.cooldownMax) : item.cooldown;
        slot.corDur = Run(DeactivateExpertItem(slot, item.duration));
        for (var isFirst = true; loops != 0; isFirst = false)
        {
            if (loops > 0)
                loops--;
            var isWatched = false;
            foreach (var effect in item.info.effects)
                if (ModifierOf(effect.id) is { } modifier)
                    isWatched |= Raise(slot, modifier, effect, cooldown, isFirst ? stacked : 0);
                else
                {
                    slot.watchingMod = null;
                    Act(item, effect, enemy);
                }
            // There is no wait here if a modifier carries the cooldown itself or there is none.
            // The frame between rounds is still needed: without it an endless item would never
            // leave this loop.
            if (isWatched || cooldown <= 0)
            {
                if (!isWatched)
                    slot.StopCooldown();
                if (loops != 0)
                    yield return Wait.Frame;
                continue;
            }
            // The progress runs from 1 to 0 during the wait, and it is what the check at the top
            // of this routine reads.
            slot.progCooldown.TweenProgress(1, 0, cooldown);
            yield return cooldown;
        }
    }

    /// <summary>When its time is over the slot gives back all that it added; without a time it stays.</summary>
    IEnumerator<Wait> DeactivateExpertItem(ExpertItemHUDSlot slot, float dur)
    {
        slot.icon.Tint = slot.icon.Tint.Fade(1);
        if (dur <= 0)
        {
            slot.ShowReady(!HasFired(slot.eItem));
            yield break;
        }
        slot.prog.TweenProgress(1, 0, dur);
        yield return dur;
        slot.DeactivateSlot();
    }

    /// <summary>Adds a share to a modifier; true where that brings a cooldown of its own, which the slot then shows.</summary>
    bool Raise(ExpertItemHUDSlot slot, PlayerStatModifier modifier, ExpertItem_EffectInfo effect, float cooldown, float stacked)
    {
        var isStack = effect.id == AddDamagePercStack;
        // A value of 5 is a share of 0.05; with 0.1 stacked before, the first round puts in 0.15.
        var share = effect.values.FloatValue(slot.eItem.rarity) * 0.01f + (isStack ? stacked : 0);
        slot.addedMods[modifier] = AddPlayerStatModifier(PlayerStatModifierSource.EI, effect.id, share, modifier, !isStack);
        modifier.checkInterval = slot.eItem.checkInterval;
        modifier.cooldown = cooldown;
        slot.watchingMod = cooldown > 0 ? modifier : null;
        // The boost shows when the laser gains: always for the beam's own modifier, but for
        // general damage only if the gun has a laser.
        if (modifier == mod_DamageBeam || (modifier == mod_Damage || modifier == mod_DamageMultWave) && PlayerController.Instance.hasLaserWeapon)
            Player.Instance.fxLaserBoost?.Play();
        return cooldown > 0;
    }

    /// <summary>
    /// This decides the path of an effect: one listed here lasts as a share until the slot gives it
    /// back, while null sends it to Act.
    /// </summary>
    PlayerStatModifier ModifierOf(ExpertItem_EffectId effect) => effect switch
    {
        AddDamagePerc or AddDamagePercStack => mod_Damage,
        AddDamagePercMultWave => mod_DamageMultWave,
        SetLaserDmgPerc => mod_DamageBeam,
        SetHomingDmgPerc => mod_DamageHoming,
        AddEvasionPerc => mod_Evasion,
        AddCritDmgPerc => mod_CritMult,
        AddCritChance => mod_CritRate,
        AddShieldBreakChance => mod_ShieldBreakChance,
        AvoidTrapChance => mod_TrapAvoidChance,
        NoPowerLossChance => mod_NoPowerLossChance,
        AddThermalResist => mod_ThermalResist,
        AddPowerChance => mod_AddPowerChance,
        AddHeadshotChance => mod_Headshot,
        AddRuptureChance => mod_RuptureChance,
        _ => null,
    };

    /// <summary>What happens at once.</summary>
    void Act(ExpertItem item, ExpertItem_EffectInfo effect, Enemy enemy)
    {
        var ship = Player.Instance;
        var gun = PlayerController.Instance;
        if (ship == null || gun == null)
            return;
        // A case whose guard fails does nothing, so effects on an enemy pass quietly when the
        // event names none.
        switch (effect.id)
        {
            case EMPInSecs when enemy != null:
                enemy.GotHitByEMP(Number());
                break;
            case FreezeInSecs when enemy != null && enemy.eFly != null:
                enemy.eFly.BeFrozen(Number());
                break;
            case BurnInSecs when enemy != null:
                enemy.ApplyBurned(Number(), 0);
                break;
            case Headshot when enemy is { isBoss: false, enemyOld: false }:
                enemy.TakeHeadshot();
                break;
            case SummonBestDrone:
                SummonDrone(BestDrone());
                break;
            case SummonRandomDrone:
                SummonDrone(RandomDrone());
                break;
            case FireLaserDPS:
                WKExpertItemManager.FirePiercingLaser(Number() * 0.01f, BeamWidth, false);
                break;
            case ActivateSuper:
                ship.SuperPower(true, 0, 0);
                break;
            case AddLevelBull:
                gun.LevelBullUp(1);
                break;
            case SpinShield:
                WKExpertItemManager.ActivateSpinShield((int)Number());
                break;
            case RapidEvolve:
                ship.SetEvolveCooldownMod(-Number(), 3);
                break;
            case KeepMinPower:
                ship.pvpMinDownBull = (int)Number();
                break;
            case FullShield:
                ship.ActiveShield(item.duration, false);
                break;
            case DropBonusShip when !ItemManager.isSpecialMode && !ItemManager.isSpecialDrone:
                DropShipBonus(shipDropPlace, -1, -1);
                PlayEIPopUpEffect(shipDropPlace, ExpertItemId.CarrierUplink, PopUpScale);
                break;
            case ExpertItem_EffectId.SwapShipToPower:
                SwapShipToPower();
                break;
            case PointDefence:
                ship.ActivatePointDefence(item.duration);
                break;
            case IceColumn:
                ship.ActivateIceColumn();
                break;
            case FlameColumn:
                ship.InitFlameColumn(2 * Number() * Strength());
                break;
            case FireMissileBarrage:
                gun.FireMissileBarrage(WKExpertItemManager.missileBarrageBaseDmg * 2 * Strength(), (int)Number(), MissileGap,
                    WKExpertItemManager.missileBarrageSprite, "MissileBarrageExplosion", "SmokeTrail", true);
                break;
            case EnableChronosphere:
                ship.isChronoProtected = true;
                break;
        }

        float Number() => effect.values.FloatValue(item.rarity);

        // A typeBull of 2 at levelBull 4 gives 1.1 * 1.6 = 1.76.
        float Strength() => (1 + 0.05f * gun.typeBull) * (1 + 0.15f * gun.levelBull);
    }

    static void SummonDrone(int drone)
    {
        // Drone numbers start at 1 here, with 0 for none, but ShowDrone counts from 0.
        if (drone > 0)
            BonusMiniController.ShowDrone(drone - 1);
    }

    /// <summary>The best one that is better than a drone that flies already; 0 for none.</summary>
    int BestDrone()
    {
        // Goes from the highest number down. With 3 on the left and 7 on the right, 5 is taken
        // because it beats the 3, while 7 is refused because it flies already. An empty side is 0,
        // which any other drone beats.
        for (var drone = Drones; drone > 0; drone--)
            if (ItemManager.GetMiniShip(drone) >= 1 && (drone > miniLeft && drone != miniRight || drone != miniLeft && drone > miniRight))
                return drone;
        return 0;
    }

    int RandomDrone()
    {
        // Unlike BestDrone this replaces nothing: it needs an empty side.
        if (miniLeft != 0 && miniRight != 0)
            return 0;
        var free = Enumerable.Range(1, Drones).Where(drone => drone != miniLeft && drone != miniRight && ItemManager.GetMiniShip(drone) >= 1).ToArray();
        return free.Length > 0 ? free.GetRandomELement() : 0;
    }

    IEnumerator<Wait> SwapShip(BonusController dropped)
    {
        yield return SwapDelay;
        // The ship may have gone during the wait, and then no power is dropped. It was passed in
        // at the start, so a later drop does not change which one is meant.
        if (dropped == null || !dropped.Host.Active)
            yield break;
        DropBonus(PowerUpBonus, powerDropPlace, -1);
        PlayEIPopUpEffect(powerDropPlace, ExpertItemId.PowerConverter, PopUpScale);
    }
}
