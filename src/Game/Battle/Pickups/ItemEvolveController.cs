namespace Torvane;

/// <summary>A stone that helps one of the ships to evolve.</summary>
public class ItemEvolveController : HomingPickup
{
    public SpriteRenderer sprItem;
    public Picture[] listSprEvolve = []; // by ship index

    string bossMark;
    int ship;

    /// <summary>Marks that the boss of a level has given its stone.</summary>
    public static string MarkOfBoss(int level) => "DropStoneBoss" + level;

    /// <summary>Chooses the ship. A boss gives the stone of its own kind.</summary>
    public void SetInfoStone(bool isDropByBoss)
    {
        bossMark = isDropByBoss ? MarkOfBoss(GameManager.levelScene) : null;
        if (isDropByBoss)
            Battle.typeEvolveDrop = ItemManager.typeStoneBoss[Math.Clamp(GameManager.levelScene / 4 - 1, 0, ItemManager.typeStoneBoss.Length - 1)];
        else
            ItemManager.SetStoneLimitDropToday(Battle.typeEvolveDrop, 1);
        ship = Battle.typeEvolveDrop;
        sprItem.Picture = listSprEvolve[ship - 1];
    }

    /// <summary>A boss whose stone was not taken has it still.</summary>
    protected override void OnDisabled()
    {
        base.OnDisabled();
        if (bossMark != null)
            WKEncryptedData.SetInt(bossMark, 0);
        bossMark = null;
    }

    protected override void Grant()
    {
        bossMark = null;
        UIRewardAll.Vibrate(1);
        PlayTaken(1);
        Battle.stonesTaken.Add(ship);
        Battle.Mode.TakeStone(Battle, ship);
        Stored.AddInt(GAMESTATE.STONE_COLLECT_GAMEPLAY + ship, 1);
        if (Battle.Mode.PlaceOfStones is { } place)
            AnalysticManager.Collect_Stone(ship, place.ToString());
    }
}
