namespace Torvane;

/// <summary>The expert items of a battle: what sets them off, and what they do.</summary>
public partial class GameManager
{
    public bool expertItemsEnabled = true;
    public bool isApplyingExpertItems;
    public List<ExpertItemId> appliedExpertItems = [], ei_onceTriggeredItems = [];
    public Dictionary<ExpertItemId, float> expertItemUsage = [];
    public float expertItemGoldBonus;
    public float expertItemEquipDmgMult = 1;

    [StandIn]
    public void ApplyExpertItems(List<ExpertItem_ConditionId> injectTriggers) { }

    [StandIn]
    public void ExpertItem_OnConditionTriggered(ExpertItem_ConditionId trigger, bool forced = false, Enemy enemy = null) { }

    [StandIn]
    public void OnLevelWaveChanged(int waveIndex) { }

    [StandIn]
    public void OnShipSwitched() { }

    [StandIn]
    public void RecordExpertItemUsage(ExpertItemId id, float seconds) { }

    [StandIn]
    public void ReportExpertItemUsage() { }
}
