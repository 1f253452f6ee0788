namespace Torvane;

/// <summary>What the crescent of a free blade carries: on one skin lightning, which jumps on from what it meets.</summary>
public sealed class BulletBlade13 : Component
{
    public PveChainLightningBox chainLightningBox;
}
