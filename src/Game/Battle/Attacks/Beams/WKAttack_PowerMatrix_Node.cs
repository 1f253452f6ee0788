namespace Torvane;

/// <summary>One end of a linked pair: as large as ever each time that it is shown.</summary>
public class WKAttack_PowerMatrix_Node : Component
{
    protected override void OnEnabled() => Transform.LocalScale = new(1);
}
