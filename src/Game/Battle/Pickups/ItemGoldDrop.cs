namespace Torvane;

/// <summary>A coin. It is for the eye and the ear: a battle's gold is settled at its end.</summary>
public class ItemGoldDrop : HomingPickup
{
    protected override Vector2 HopWay => new(Rand.Range(-0.3f, 0.3f), Rand.Range(0.3f, 1));

    protected override void Grant() => PlayTaken(0.2f);
}
