namespace Torvane;

/// <summary>Freezes the enemies that it meets.</summary>
public sealed class WKIceColumn : WKInstantColumn
{
    public float frozenDur = 3;

    protected override void OnHitEnemy(Enemy enemy) => enemy.eFly?.BeFrozen(frozenDur);
}
