/*
 * Decides what a broken rock leaves behind. WakeDrops sets the quest rate and RollDrop settles the
 * pickup in advance, in dropBonus and forceDropPower, so both must have run before LeaveDrops
 * reads them. CheckDie calls LeaveDrops in modes with drops, and DropGold for chickens in any
 * mode.
 */
namespace Torvane;

/// <summary>What a rock leaves for the player.</summary>
public partial class Stone
{
    const int FirstQuestLevel = 11;

    public bool dropBonus;                 // its record's chance has come
    public bool forceDropPower;
    public float dropQuestRate;            // in percent
    public float randomSpawnQuest;
    public int randomMini, bonusMini;

    /// <summary>One pickup of a kind, whenever the last one came.</summary>
    public void Drop(int kind) => Drops.Pickup(Transform.Position, kind);

    public void DropPowerOrSuperBonus(bool superItem) => Drops.Help(Transform.Position, superItem);

    public void SpawnQuest()
    {
        if (DecodeData.Get(GAMESTATE.LEVEL) < FirstQuestLevel || !ItemManager.isQuestAvaiable || Battle is not { Mode.HasQuestItems: true })
            return;
        randomSpawnQuest = Rand.Range(0f, 100f);
        // Both numbers are percentages, so a rate of 2 lets through rolls below 2.
        if (randomSpawnQuest < dropQuestRate)
            SpawnHere<Component>("BonusQuest");
    }

    /// <summary>At most one in a battle.</summary>
    public void SpawnEvolveStone()
    {
        const int Chance = 15;
        if (Battle is { stateDropStone: 1 } && Rand.Range(0, 100) < Chance)
            Drops.EvolveStone(Transform.Position, Weapons != null ? Weapons.typeBull : 0);
    }

    /// <summary>One of the player's drones, very seldom.</summary>
    public void SpawnMiniship()
    {
        if (Battle is not { Mode.DropsDrones: true, isDropMini: false } || ItemManager.countAvaiableMini == 0)
            return;
        randomMini = Rand.Range(0, 101);
        // Only a roll of 0 goes on, about one in a hundred.
        if (randomMini != 0)
            return;
        bonusMini = ItemManager.GetRandomDroneIndex();
        // Drones 6 and 7 are held back while the player has that one active; other kinds drop
        // regardless.
        if (bonusMini is not (6 or 7) || !MiniShipManager.instance.miniships[bonusMini].Host.Active)
            Drops.Drone(Transform.Position, bonusMini);
    }

    void WakeDrops()
    {
        if (Battle == null)
            return;
        // The base is one percent. A talent value of 100 makes it 2, and the drone event doubles
        // that to 4.
        dropQuestRate = (1 + Battle.talentQuestItemValue / 100) * (ItemManager.CheckMiniEvent(MiniEvent.DRONE_FORCE) ? 2 : 1);
    }

    void RollDrop()
    {
        // One roll serves both questions. With percentBonus 4 the chance is 5; a scavenger total
        // of 1 widens it to (1 + 1) * 5 = 10. A roll of 7 then misses the plain chance but forces
        // a power pickup, and a forced one sets dropBonus too.
        var (roll, chance) = (Rand.Range(0f, 100f), percentBonus + 1);
        var scavenger = Battle != null ? Battle.mod_AddPowerChance.total : 0;
        forceDropPower = scavenger > 0 && (scavenger + 1) * chance > roll;
        dropBonus = roll < chance || forceDropPower;
    }

    void LeaveDrops()
    {
        SpawnQuest();
        SpawnEvolveStone();
        SpawnMiniship();
        if (Battle == null)
            return;
        Score.Count(pointForDie);
        // Only one branch runs. While a booster is waiting, the rolled pickup is not considered,
        // even if DropBooster leaves nothing this time.
        if (ItemManager.powerUp)
            DropBooster(ref Sortie.Now.powerUp, BonusController.BULLET_ITEM_INDEX, Battle.Mode.Brings(Belonging.Power));
        else if (ItemManager.superPower)
            DropBooster(ref Sortie.Now.superPower, BonusController.SUPER_ITEM_INDEX, Battle.Mode.Brings(Belonging.SuperPower));
        else if (dropBonus)
            Battle.Mode.DropPickup(this);
    }

    /// <summary>A booster taken before the level comes as soon as a pickup may.</summary>
    void DropBooster(ref bool booster, int kind, bool isTaken)
    {
        // A booster that the mode does not bring is struck off without a drop.
        if (!isTaken)
        {
            booster = false;
            return;
        }
        // Too soon after the last pickup: the flag stays set, so a later rock tries again. It is
        // passed by reference so that clearing it reaches the Sortie.
        if (!BonusController.IsDropBonusTimePass(kind, true))
            return;
        Drop(kind);
        booster = false;
        AchivermentManager.coutBoosterUse++;
    }

    /// <summary>A rock drops no ships, but where the roll for one fails it drops nothing.</summary>
    internal void DropPickup()
    {
        const int PowerShare = 75;
        // This type only decides whether anything drops. What drops is rolled separately below, so
        // a ship that passes here still ends as a power or super pickup.
        var gate = forceDropPower ? BonusController.BULLET_ITEM_INDEX
            : BonusController.GetRandomType(Weapons != null ? Weapons.typeBull : 0, Weapons != null ? Weapons.levelBull : 0);
        Enemy.AddFilterShipByWave(ref gate);
        // The wave filter may have turned the type into -1, which means no drop.
        if (gate == -1 || ItemManager.IsPVPRandomShip() && BonusController.IsShip(gate) || !Battle.Mode.HasPickups)
            return;
        // Rolls from 75 up give the super pickup, about a quarter of them. The time check then
        // asks for the kind that was chosen.
        var isSuper = Rand.Range(0, 100) >= PowerShare;
        if (!BonusController.IsDropBonusTimePass(isSuper ? BonusController.SUPER_ITEM_INDEX : BonusController.BULLET_ITEM_INDEX, true))
            return;
        if (isSuper)
        {
            Drops.SuperPower(Transform.Position);
            return;
        }
        Drop(BonusController.BULLET_ITEM_INDEX);
        if (forceDropPower)
            Drops.ShowScavenger(Transform.Position);
    }

    void DropGold()
    {
        // The number of coins is rolled once, before the loop, and counted down.
        for (var left = Rand.Range(1, 5); left > 0; left--)
            SpawnHere<Component>("BonusGold");
        if (ItemInGamePlay.instanceExists && Weapons != null && Weapons.bombType == BombType.Dragonfire)
            ItemInGamePlay.Instance.dragonfireBomb.AddEnergy(EnemyType.OldEnemy);
    }

    T SpawnHere<T>(string pool) where T : class => PoolUtils.Spawn<T>(pool, Transform.Position);
}
