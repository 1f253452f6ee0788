/*
 * Lays the equipped items into the display's slots and then offers battle events to them.
 * ApplyExpertItems waits a moment, then ActualApplyExpertItems rebuilds slots and totals and
 * raises the opening events. ExpertItem_OnConditionTriggered asks ListensTo whether a slot reacts
 * and starts ExpertItemCor, which runs effects, rounds and cooldown while DeactivateExpertItem
 * counts the duration beside it. The slots hold both routines. Items marked as fired stay in
 * ei_onceTriggeredItems, which applying anew does not clear.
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
    const float ApplyDelay = 0.1f, WaveStartDelay = 5;

    public bool expertItemsEnabled = true;
    public bool isApplyingExpertItems;
    public List<ExpertItemId> appliedExpertItems = [], ei_onceTriggeredItems = [];
    public Dictionary<ExpertItemId, float> expertItemUsage = []; // seconds
    /// <summary>
    /// Added to a reward as an amount, not as a factor: 150 turns 1000 gold into 1150.
    /// </summary>
    public float expertItemGoldBonus;
    public float expertItemEquipDmgMult = 1;

    Routine corDelayApplyExpertItems, corDelayTriggerOWS;

    ExpertItemHUDSlot[] ExpertSlots => hud != null ? hud.expertItems : [];

    /// <param name="injectTriggers">Events that are raised once the items stand.</param>
    public void ApplyExpertItems(List<ExpertItem_ConditionId> injectTriggers)
    {
        // The flag is set in the routine's first step, so a second call during the delay changes
        // nothing, and its triggers are dropped.
        if (!expertItemsEnabled || isApplyingExpertItems)
            return;
        Halt(corDelayApplyExpertItems);
        corDelayApplyExpertItems = Run(DelayApplyExpertItems(injectTriggers));
    }

    public void ActualApplyExpertItems(List<ExpertItem_ConditionId> injectTriggers)
    {
        expertItemGoldBonus = 0;
        appliedExpertItems.Clear();
        // Two percent for each unlock rank of the current ship, so rank 5 gives 1.1. Inventory
        // counts ships from 1 and typeBull from 0; without a controller the rank of ship 1 is
        // used.
        expertItemEquipDmgMult = 1 + 0.02f * Inventory.GetUnlockRank(PlayerController.Instance != null ? PlayerController.Instance.typeBull + 1 : 1);
        var equipped = WKExpertItemManager.equippedExpertItems;
        // Taken before any slot is deactivated and put back in the loop below, so that the state
        // outlives the reset.
        var isChronoArmed = Player.Instance is { isChronoProtected: true }; // it works once, and a change of ships does not use it up
        for (var i = 0; i < ExpertSlots.Length; i++)
        {
            var slot = ExpertSlots[i];
            slot.DeactivateSlot();
            if (i >= equipped.Length || equipped[i].itemId == ExpertItemId.NONE)
            {
                slot.ClearSlot();
                continue;
            }
            var item = equipped[i];
            slot.SetItem(item);
            appliedExpertItems.Add(item.itemId);
            if (isChronoArmed && item.itemId == ExpertItemId.Chronoshpere)
            {
                Player.Instance.isChronoProtected = true;
                slot.ShowReady(true);
            }
            else if (item.duration <= 0)
                slot.ShowReady(!HasFired(item) && ExpertItem_CheckApplyCondition(item));
        }
        // Without items no event is raised, not even the injected ones. Otherwise those come last,
        // after the three that belong to every application.
        if (appliedExpertItems.Count == 0)
            return;
        foreach (var trigger in (ReadOnlySpan<ExpertItem_ConditionId>)[OnApplyItems, OnPowerChange, OnShipSwitch, .. injectTriggers])
            ExpertItem_OnConditionTriggered(trigger);
    }

    /// <param name="forced">Whatever their conditions say.</param>
    /// <param name="enemy">Whom the event is about, if anybody.</param>
    public void ExpertItem_OnConditionTriggered(ExpertItem_ConditionId trigger, bool forced = false, Enemy enemy = null)
    {
        foreach (var slot in ExpertSlots)
        {
            // ListensTo stands last because it may roll a chance or deactivate the slot, and an
            // empty, inactive or cooling slot must not get that far. A forced event passes over it
            // altogether, the once-only rule included.
            if (slot.eItem.itemId == ExpertItemId.NONE || !slot.Host.Active || slot.progCooldown.progress > 0 || !forced && !ListensTo(slot, trigger))
                continue;
            // Its first step, inside this call, ends the run before it.
            slot.corItem = Run(ExpertItemCor(slot, enemy));
            // Marked only after the run has begun: its first step already asks HasFired, and would
            // otherwise show a once-only item without duration as not ready.
            if (slot.eItem.itemId == ExpertItemId.Chronoshpere)
                EI_MarkOnceTriggered(slot.eItem.itemId);
        }
    }

    /// <summary>
    /// All conditions must hold, and an item without any passes. A chance among them is rolled anew
    /// at each call.
    /// </summary>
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
        // Both count from 1, and power is 1 without a controller. The bounds differ: with a value
        // of 3, WaveGreaterThan holds from wave 4, but PowerGreaterThan already from power 3.
        int wave = LevelManager.GetWaveIndex() + 1, power = gun != null ? gun.levelBull + 1 : 1;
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
            IsShipDropAllowed => Mode.May(ShipTrick.Change),
            _ => true, // the events themselves
        };

        int Whole() => cond.values.IntValue(eItem.rarity);

        // The value is a percentage. With a value of 2, a waveMultMax of 10 and a chanceMult of 1,
        // wave 15 is clamped to 10 and the limit is 2 * 10 * 0.01 = 0.2.
        bool Rolls(int times) => Rand.Value <= cond.values.FloatValue(eItem.rarity) * times * 0.01f * WKExpertItemManager.chanceMult;

        // The text lists ship numbers from 1, so "3,7" matches typeBull 2 and 6. Entries that are
        // not numbers are skipped, and without a controller no ship is listed, so NotUsingShip
        // holds.
        bool IsShipListed() => gun != null
            && cond.values.StringValue(eItem.rarity).Split(',').Any(ship => int.TryParse(ship, out var number) && number == gun.typeBull + 1);
    }

    public void EI_MarkOnceTriggered(ExpertItemId id) => ei_onceTriggeredItems.AddDistinct(id);

    public ExpertItemHUDSlot GetExpertItemSlot(ExpertItemId id) => Array.Find(ExpertSlots, slot => slot.eItem.itemId == id);

    public void OnLevelWaveChanged(int waveIndex)
    {
        // Settles the wave that has just ended before the event below is raised, since
        // NumWavesNoShip reads this counter.
        if (!droppedShipInWave)
            numWavesNoShip++;
        droppedShipInWave = false;
        // A new wave within the five seconds replaces the waiting event, so OnWaveStart then comes
        // only for the later wave.
        Halt(corDelayTriggerOWS);
        corDelayTriggerOWS = Run(DelayTriggerOnWaveStart());
        ExpertItem_OnConditionTriggered(OnWaveStartInstant);
        if (WKDebugHotkey.instance != null && PowerController.Instance != null)
            PowerController.Instance.UpdateText();
    }

    public void OnShipSwitched() => ApplyExpertItems([]);

    public void RecordExpertItemUsage(ExpertItemId id, float seconds) => expertItemUsage[id] = expertItemUsage.GetValueOrDefault(id) + seconds;

    public void ReportExpertItemUsage()
    {
        if (Mode.IsTrial)
            return;
        // The slots are ended before the totals are read. Clearing the totals afterwards keeps a
        // second report from sending the same seconds again.
        foreach (var slot in ExpertSlots)
            slot.DeactivateSlot();
        foreach (var (id, seconds) in expertItemUsage)
        {
            AnalysticManager.UseExpertItem(id, seconds);
            WKDebug.Log(DevId.Sibrel,
                FormattableString.Invariant($"EXPERT ITEM USAGE: {WKExpertItemManager.expertItemInfoDic[id].itemName} {seconds:F2} seconds."));
        }
        expertItemUsage.Clear();
    }

    IEnumerator<Wait> DelayApplyExpertItems(List<ExpertItem_ConditionId> injectTriggers)
    {
        isApplyingExpertItems = true;
        yield return ApplyDelay;
        ActualApplyExpertItems(injectTriggers);
        // Cleared only once the items stand, so that an effect which changes the ship during the
        // application does not start another one.
        isApplyingExpertItems = false;
    }

    IEnumerator<Wait> DelayTriggerOnWaveStart()
    {
        yield return WaveStartDelay;
        ExpertItem_OnConditionTriggered(OnWaveStart);
    }

    /// <summary>
    /// Being in the list counts only for items with triggerOnce; marking any other leaves it free
    /// to fire again.
    /// </summary>
    bool HasFired(ExpertItem item) => item.info.triggerOnce && ei_onceTriggeredItems.Contains(item.itemId);

    /// <summary>An item with a single condition needs no more than its event.</summary>
    bool ListensTo(ExpertItemHUDSlot slot, ExpertItem_ConditionId trigger)
    {
        var item = slot.eItem;
        var conditions = item.info.conditions;
        if (HasFired(item) || item.info.GetCondition(trigger) == null)
            return false;
        if (conditions.Count < 2)
            return true;
        // Events among the conditions pass as true, so the limits and chances decide.
        foreach (var condition in conditions)
            if (!ExpertItem_CheckCondition(item, condition))
            {
                // An event can thus also end an item: with OnPowerChange and PowerGreaterThan 3, a
                // drop to power 2 takes its effects back.
                if (item.info.revokeOnFailCond)
                    slot.DeactivateSlot();
                return false;
            }
        return true;
    }

    IEnumerator<Wait> ExpertItemCor(ExpertItemHUDSlot slot, Enemy enemy)
    {
        var item = slot.eItem;
        // Must be read before DeactivateSlot, which gives back what the slot added. The first
        // round hands it to Raise, later rounds hand over 0.
        var stacked = mod_Damage.modifiers.GetValueOrDefault(ShareId(PlayerStatModifierSource.EI, AddDamagePercStack, item.itemId));
        slot.DeactivateSlot();
        // Zero means one round and a positive number that many. A negative one never reaches zero,
        // so the rounds go on until the routine is halted.
        var loops = item.loops == 0 ? 1 : item.loops;
        // Drawn once for the run, so all its rounds wait equally long.
        var cooldown = item.cooldownMax > 0 ? Rand.Range(item.cooldown, item.cooldownMax) : item.cooldown;
        // Runs beside the rounds, so the duration counts from the start of the run and not from
        // its last round.
        slot.corDur = Run(DeactivateExpertItem(slot, item.duration));
        for (var isFirst = true; loops != 0; isFirst = false)
        {
            if (loops > 0)
                loops--;
            var skipsCooldown = false;
            // One effect is enough to spare the whole item its cooldown. The |= does not
            // short-circuit, so Raise still runs for the effects after it.
            foreach (var effect in item.info.effects)
                if (ModifierOf(effect.id) is { } modifier)
                    skipsCooldown |= Raise(slot, modifier, effect, cooldown, isFirst ? stacked : 0);
                else
                {
                    slot.watchingMod = null;
                    skipsCooldown |= effect.id == Headshot && enemy is { boss: true } or { enemyOld: true }; // who is too strong for it costs nothing
                    Act(item, effect, enemy);
                }
            if (skipsCooldown || cooldown <= 0)
            {
                if (!skipsCooldown)
                    slot.StopCooldown();
                // Without this frame, endless rounds with no cooldown would never hand control
                // back.
                if (loops != 0)
                    yield return Wait.Frame;
                continue;
            }
            // While this progress is above zero, new events pass the slot over.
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
}
