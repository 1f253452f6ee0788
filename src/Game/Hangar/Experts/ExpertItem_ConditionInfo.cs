namespace Torvane;

/// <summary>What an expert item waits for or asks, with its value where it takes one.</summary>
public class ExpertItem_ConditionInfo(ExpertItem_ConditionId id, params string[] values)
{
    public ExpertItem_ConditionId id = id;
    public ExpertItem_ValueArray values = new(values);
}
