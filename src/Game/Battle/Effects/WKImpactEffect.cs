namespace Torvane;

/// <summary>Lets an effect count as an impact for as long as it is shown.</summary>
public class WKImpactEffect : Component
{
    public ImpactType iType;

    protected override void OnEnabled() => WKEffectManager.AddImpact(iType);

    protected override void OnDisabled() => WKEffectManager.RemoveImpact(iType);
}
