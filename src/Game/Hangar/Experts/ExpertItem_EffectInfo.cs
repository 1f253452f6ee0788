namespace Torvane;

/// <summary>What an expert item does, with how much of it where that can be said.</summary>
public class ExpertItem_EffectInfo(ExpertItem_EffectId id, params string[] values)
{
    public ExpertItem_EffectId id = id;
    public ExpertItem_ValueArray values = new(values);
}
