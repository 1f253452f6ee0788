namespace Torvane;

/// <summary>What enemies, bosses and rocks leave in a kind of battle.</summary>
abstract partial class BattleMode
{
    /// <summary>Kills leave something at all.</summary>
    public virtual bool HasDrops => true;

    /// <summary>Pickups that help the ship.</summary>
    public virtual bool HasPickups => true;

    /// <summary>Kills may leave them by chance.</summary>
    public virtual bool DropsByChance => HasPickups;

    /// <summary>Chance has granted one: here it falls.</summary>
    /// <param name="roll">What was rolled, from 0 to 100.</param>
    public virtual void DropPickup(Enemy enemy, float roll) => enemy.DropPickup(roll);

    public virtual void DropPickup(Stone rock) => rock.DropPickup();

    /// <summary>What the quest of the week collects.</summary>
    public virtual bool HasQuestItems => true;

    /// <summary>Now and then a lucky enemy flies by.</summary>
    public virtual bool HasLuckyEnemies => false;

    /// <summary>Kills are worth points, which stand on the screen.</summary>
    public virtual bool KeepsScore => false;

    /// <summary>Coins of an enemy. They are for the eye: a battle's gold is settled at its end.</summary>
    public virtual int CoinsOfKill => 5;

    /// <summary>The least seconds between two pickups of a kind. Rocks wait longer.</summary>
    public virtual float PauseAfter(int pickup, bool isOfRock) =>
        BonusController.IsShip(pickup) ? 7 : pickup == BonusController.SUPER_ITEM_INDEX ? 12 : isOfRock ? 6 : 1;

    /// <summary>The weapon that a ship should have in a wave, from 0: one that has less is helped.</summary>
    public virtual int WeaponOf(int wave) => wave + 1;

    // Ships and drones.

    public virtual bool DropsShips => true;

    public virtual ShipDrops Ships => new();

    /// <summary>The last word on the ships 1 to 10 that may fall: 1 for each.</summary>
    public virtual void ChooseShips(List<int> ships, int flown) { }

    /// <summary>Whether a ship that was drawn may be flown. More power takes the place of others.</summary>
    public virtual bool Allows(int ship) => true;

    /// <summary>The player's drones can be called.</summary>
    public virtual bool HasDrones => true;

    public virtual bool DropsDrones => HasPickups && HasDrones;

    /// <summary>How often a kill leaves one.</summary>
    public virtual int DronePercent(bool isOfBoss) => isOfBoss ? 0 : 2;

    // Evolve stones.

    /// <summary>Asked each frame until an evolve stone is due: each kind of battle has its own occasions for one.</summary>
    public virtual void RollForStone(GameManager battle) { }

    /// <summary>The chance of that stone, before what each occasion makes of it.</summary>
    public virtual float StonePercent(GameManager battle) => 0;

    /// <summary>How likely a kill leaves the stone that is due.</summary>
    public virtual float DueStonePercent => 15;

    /// <summary>The player has caught a stone, for a ship by its number.</summary>
    public virtual void TakeStone(GameManager battle, int ship) => ItemManager.SetEvolveStone(ship, 1, battle.BindingToken, TransactionSource.None);

    /// <summary>How the log calls the place where it was caught.</summary>
    public virtual CollectStone? PlaceOfStones => null;

    // Kills.

    /// <summary>What a kill leaves only here.</summary>
    public virtual void LeaveMore(Enemy enemy) { }

    public virtual void LeaveMore(Stone rock) { }

    /// <summary>An enemy is dead, and has left what it leaves.</summary>
    public virtual void OnKill(Enemy enemy) { }

    public virtual void OnBossKill(Enemy boss) { }

    /// <summary>A boss that lives on helps the ship now and then.</summary>
    /// <param name="roll">0 to 99, as is the second one.</param>
    public virtual void HelpAgainst(Enemy boss, int roll, int second) { }

    /// <summary>Who hunts bosses gets medals for this one.</summary>
    public virtual void PayMedals(GameManager battle, int medals) { }

    /// <summary>The crystal that a boss may leave; null where there is none.</summary>
    public virtual CrystalDrop? CrystalOf(GameManager battle)
    {
        int level = GameManager.levelScene, difficulty = GameManager.difficultLevelCampaign + 1;
        return new(CrystalDrop.OfCampaign, $"{difficulty}{level}", CrystalDrop.ChanceOf(difficulty),
            level % LevelManager.BossEvery == 0 ? level / LevelManager.BossEvery : null);
    }
}
