namespace Torvane;

/// <summary>What hangs on it stays where it is in the world, wherever its owner goes.</summary>
public sealed class Moored : Component
{
    /// <summary>Whoever shows it may have placed that already.</summary>
    protected override void OnEnabled()
    {
        var placed = Array.ConvertAll([.. Transform.GetChildren()], static thing => (thing, thing.Position, thing.Rotation));
        Moor();
        foreach (var (thing, place, turn) in placed)
            (thing.Position, thing.Rotation) = (place, turn);
    }

    protected override void OnLateFrame() => Moor();

    void Moor() => (Transform.Position, Transform.Rotation) = (default, 0);
}
