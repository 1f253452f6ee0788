/*
 * Spawns pickups above the field at a common height, each through Drop, which takes an object from
 * a named pool. The immediate drops choose a random place across the field, and the delayed ones
 * wrap the same calls in the DropLater routine.
 */
namespace Torvane;

/// <summary>Pickups that the screen brings into a battle, for squads of pilots and for rewards.</summary>
public partial class UIGameplay
{
    const float DropHeight = 8, DropDelay = 3, DropRange = 2.5f;

    public void Drop1Power() => DropBonus(AnyPlace, BonusController.BULLET_ITEM_INDEX);

    public void Drop1Super() => DropBonus(AnyPlace, BonusController.SUPER_ITEM_INDEX);

    public void DropDrone() => Drop("BonusMini", AnyPlace).Get<BonusMiniController>().SetType(ItemManager.GetRandomDroneIndex());

    /// <summary>One of the player's other ships, if he has any.</summary>
    public void DropShip()
    {
        var flown = PlayerController.Instance.typeBull;
        // Ships count from 0 here but from 1 in OwnsShip. Flying ship 2 and owning numbers 3 and 5
        // leaves only index 4 to drop.
        var others = Enumerable.Range(0, 11).Where(ship => ship != flown && ItemManager.OwnsShip(ship + 1)).ToArray();
        if (others.Length > 0)
            DropBonus(AnyPlace, others[Rand.Range(0, others.Length)]);
    }

    /// <summary>Two, after a moment.</summary>
    public void DropPower() => Run(DropLater(() =>
    {
        // Fixed places keep the two apart.
        DropBonus(-2, BonusController.BULLET_ITEM_INDEX);
        DropBonus(2, BonusController.BULLET_ITEM_INDEX);
    }));

    /// <summary>
    /// The random place is drawn when the wait ends, not when this is called.
    /// </summary>
    public void DropSuper() => Run(DropLater(Drop1Super));

    static float AnyPlace => Rand.Range(-DropRange, DropRange);

    static IEnumerator<Wait> DropLater(Action drop)
    {
        yield return DropDelay;
        drop();
    }

    static void DropBonus(float x, int type) => Drop("Bonus", x).Get<BonusController>().SetType(type, false, -1);

    static SceneObject Drop(string pool, float x) => PoolUtils.Spawn(pool, new(x, DropHeight)).Host;
}
