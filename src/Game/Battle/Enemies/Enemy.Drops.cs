/*
 * Spawns the pickups of an enemy, some for certain and some by chance. After a kill, DropOfKill
 * leaves quest items, stones and the like, then DropBoosterOrBonus brings a waiting booster and,
 * through Drop and CheckDropBonus, the roll for a ship or a power-up. A boss still alive is served
 * by CheckDropBonusForBoss. The order matters, because a forced pickup sets isForceDropBonus,
 * which Drop reads to hold back ordinary chance drops. BeginDrops works out the chances from
 * talents and pilots, and ResetDrops clears the flags.
 */
using Torvane.TZScript;

namespace Torvane;

/// <summary>What an enemy leaves for the player: whether, what and how much.</summary>
public partial class Enemy
{
    /// <summary>The forced kinds of <see cref="dropType"/>.</summary>
    const int PowerDrop = 1, SuperDrop = 2, ScavengerDrop = 10;

    /// <summary>
    /// The quest levels include both ends, 11 and 299. TryShipWave is compared with coutWave.
    /// </summary>
    const int FirstQuestLevel = 11, LastQuestLevel = 299, TryShipWave = 9;
    const float PityGap = 0.5f;

    /// <summary>The level that offers a ship for a try, and the ship.</summary>
    static readonly (int Level, int Ship)[] tryShips = [(9, 4), (17, 5), (25, 6), (33, 7), (41, 8), (57, 9), (70, 10)];

    /// <summary>In percent, how often a dropped ship 1 to 10 stays one in the first wave.</summary>
    static readonly int[] shipChances = [100, 100, 100, 90, 80, 70, 60, 50, 40, 30];

    /// <summary>
    /// Without it a kill gives no chance drop, though a waiting booster still comes.
    /// </summary>
    public bool dropBonus;
    public int percentBonus;
    /// <summary>
    /// DropPickup overwrites it with ScavengerDrop when the scavenger bonus forced the drop, so a
    /// preset power or super kind gives way to the choice between ship and item.
    /// </summary>
    public int dropType;
    /// <summary>
    /// Any value but normal skips the roll in CheckDropBonus and is not held back by a forced
    /// pickup.
    /// </summary>
    public DropBonusEnemy dropBonusEnemy;
    public bool isDropCrystal = true;
    public bool isDropBonusDailyChallenge;

    public bool isForceDropBonus;          // it has dropped something for certain, so nothing drops by chance
    public bool forceDropPower;
    public int countTurnDropForBoss;
    public float randomSpawnQuest;
    public int randomQuestBoss;
    /// <summary>
    /// Both are percentages, worked out by BeginDrops.
    /// </summary>
    public float dropQuestEnemy, dropQuestBoss;

    /// <summary>Neither these battles nor these enemies drop any pickup that helps the ship.</summary>
    bool DropsNothing => Battle is not { Mode.HasPickups: true } || IsAdditionalWave || boss && isSentFromOpp;

    /// <summary>One pickup of a kind, or nothing where this enemy may drop none.</summary>
    public BonusController Drop(int index) =>
        DropsNothing || isBoss && this is WKBaseModule and not WKBossController ? null : SpawnBonus(index);

    /// <summary>What the enemy carries, or what chance gives.</summary>
    public void Drop()
    {
        // DropsNothing must stand before Battle.Mode, since it is also true when there is no
        // battle. An enemy with a set dropBonusEnemy still drops after a forced pickup; a normal
        // one does not.
        if (isLucky || isForceDropBonus && dropBonusEnemy == DropBonusEnemy.normal || DropsNothing || !Battle.Mode.DropsByChance)
            return;
        if (!DropBonusTryShip())
            CheckDropBonus();
    }

    public void SpawnQuest()
    {
        var level = DecodeData.Get(GAMESTATE.LEVEL);
        if (level is < FirstQuestLevel or > LastQuestLevel || !ItemManager.isQuestAvaiable || Battle is not { Mode.HasQuestItems: true })
            return;
        if (!boss)
        {
            // With no talent and no event dropQuestEnemy is 2, so a roll of 1.5 leaves an item and
            // one of 2 does not.
            randomSpawnQuest = Rand.Range(0f, 100f);
            if (randomSpawnQuest < dropQuestEnemy)
                SpawnHere("BonusQuest");
            return;
        }
        randomSpawnQuest = Rand.Range(0f, 101f);
        if (randomSpawnQuest > dropQuestBoss)
            return;
        // A second roll, independent of the first, gives a boss's second item on 4 or less.
        randomQuestBoss = Rand.Range(0, 101);
        SpawnHere("BonusQuest");
        if (randomQuestBoss <= 4)
            SpawnHere("BonusQuest");
    }

    public void SpawnChickenItem()
    {
        if (IsMultiverse(PvpMultiverseModeType.ChickenDinner))
            SpawnBonus(BonusController.CHICKEN_ITEM_INDEX);
    }

    /// <summary>While the display counts coins of an event.</summary>
    public void SpawnEventCoin()
    {
        const float Chance = 0.12f;
        if (UIGameplay.instance is { trickOrTreat: not null } && Rand.Value < Chance)
            SpawnHere("BonusEvent");
    }

    /// <summary>At most one in a battle.</summary>
    public void SpawnEvolveStone()
    {
        // Only the state 1 lets a stone fall.
        if (Battle == null || Battle.stateDropStone != 1)
            return;
        // The pilot's bonus scales the chance and is not added to it: 4 percent with a bonus of 25
        // becomes 5.
        var chance = Battle.Mode.DueStonePercent * (1 + 0.01f * Pilot(11));
        if (Rand.Range(0f, 100f) >= chance)
            return;
        Drops.EvolveStone(VisualTransform.Position, ShipIndex, VisualTransform.Rotation);
    }

    public void SpawnLucky()
    {
        if (useDefaultExplosion && Battle != null)
            Battle.PlayOneShotExplosion("ExplosionSpecial", VisualTransform.Position, false);
        // The item is told whether the host's name begins with Xmas, so renaming such a host
        // changes what RollItem receives.
        PoolUtils.Spawn<ItemLuckyController>("BonusLucky", VisualTransform.Position + new Vector2(0, 0.5f))
            ?.RollItem(Host.Name.StartsWith("Xmas", StringComparison.Ordinal));
    }

    /// <summary>One of the player's drones, seldom, and never two within two seconds.</summary>
    public void SpawnMiniship()
    {
        if (DropsNothing || !Battle.Mode.DropsDrones || ItemManager.countAvaiableMini == 0)
            return;
        var chance = Battle.Mode.DronePercent(boss);
        if (Battle.isDropMini || chance == 0)
            return;
        randomMini = Rand.Range(0f, 100f);
        // The bonus is a share of the chance itself: 2 percent with a bonus of 50 makes 3, and a
        // roll of 3 or more drops nothing.
        if (randomMini >= chance + chance * Pilot(8) * 0.01f)
            return;
        bonusMini = ItemManager.GetRandomDroneIndex();
        // Drones 6 and 7 are not dropped while theirs is active. The lucky roll is then spent, as
        // no other drone is picked.
        if (bonusMini is not (6 or 7) || !MiniShipManager.instance.miniships[bonusMini].Host.Active)
            Drops.Drone(VisualTransform.Position + new Vector2(0, 0.5f), bonusMini);
    }

    /// <summary>Some levels lend a ship that the player does not own; once in a run of the program.</summary>
    public bool DropBonusTryShip()
    {
        if (ItemManager.checkDrop || !LevelManager.instanceExists || LevelManager.Instance.coutWave != TryShipWave)
            return false;
        foreach (var (level, ship) in tryShips)
        {
            if (level != GameManager.levelScene || ItemManager.OwnsShip(ship))
                continue;
            // Ships are numbered from 1 and kinds from 0, so ship 4 of level 9 is dropped as kind
            // 3.
            Drop(ship - 1);
            // The true result also tells Drop to leave out the chance roll for this enemy.
            return ItemManager.checkDrop = true;
        }
        return false;
    }

    public void CheckDropBonus()
    {
        if (DropsNothing)
            return;
        if (dropBonusEnemy != DropBonusEnemy.normal)
        {
            if (dropBonusEnemy == DropBonusEnemy.super)
                SpawnBonus(BonusController.SUPER_ITEM_INDEX);
            else if (dropBonusEnemy == DropBonusEnemy.bullet)
                SpawnBonus(BonusController.BULLET_ITEM_INDEX);
            return;
        }
        // One roll decides both whether something drops and what, as it is handed on to be
        // compared with the ships' share. With a chance of 4 and a share of 1, a roll of 0.5 leads
        // to a ship, 2.5 to an item and 6 to nothing.
        var roll = Rand.Range(0f, 100f);
        // Most enemies have 4 percent: in whole numbers pilots and items would add nothing.
        var chance = percentBonus * (1 + 0.01f * Pilot(0));
        var scavenger = Battle.mod_AddPowerChance.total;
        // A total of 1 doubles the chance: with 4 percent, a roll of 6 misses on its own but is
        // forced, since 8 is more than 6. A total of 0 forces nothing.
        forceDropPower = scavenger > 0 && (scavenger + 1) * chance > roll;
        if (roll >= chance && !forceDropPower)
        {
            // A missed roll is the only way here, so the help for a weak weapon never adds to a
            // regular drop.
            BuffDrop();
            return;
        }
        Battle.Mode.DropPickup(this, roll);
    }

    internal void DropPickup(float roll)
    {
        if (forceDropPower)
            dropType = ScavengerDrop;
        if (dropType is SuperDrop or PowerDrop)
            DropPowerOrSuperBonus(dropType == SuperDrop);
        else if (roll < Battle.Mode.Ships.Share)
            CheckDropShip();
        else
            CheckDropItem();
    }

    /// <summary>Helps a ship whose weapon is behind the wave.</summary>
    public void BuffDrop()
    {
        // The time is stamped only after a drop, at the end, so failed rolls do not start the gap.
        if (Time.SinceLoad - GAMESTATE.LastTimeBuffDrop < PityGap)
            return;
        var wave = LevelManager.GetWaveIndex();
        var behind = Battle.Mode.WeaponOf(wave) - WeaponLevel;
        // Two levels behind in wave 3 gives 2 * 7, or 14 in 100. From wave 10 on the product is 0
        // and the floor of 2 applies.
        if (behind <= 0 || Rand.Range(0, 100) >= Math.Max(behind * Math.Max(10 - wave, 0), 2))
            return;
        var isSuper = Rand.Range(0, 100) <= 5 + (int)(5 * GameManager.perDropSuperWing);
        SpawnBonus(isSuper ? BonusController.SUPER_ITEM_INDEX : BonusController.BULLET_ITEM_INDEX);
        GAMESTATE.LastTimeBuffDrop = (float)Time.SinceLoad;
    }

    public void DropPowerOrSuperBonus(bool superItem) => Drops.Help(VisualTransform.Position, superItem);

    public void CheckDropShip()
    {
        if (DropsNothing)
            return;
        var kind = BonusController.GetRandomType(ShipIndex, WeaponLevel);
        // May turn the kind into -1, which is sorted out below after the time test.
        AddFilterShipByWave(ref kind);
        // The mode and the random-ship match refuse only ships, while Equality refuses whatever
        // kind was rolled.
        if (BonusController.IsShip(kind) && (!Battle.Mode.DropsShips || ItemManager.IsPVPRandomShip()) || IsMultiverse(PvpMultiverseModeType.Equality))
            return;
        var isTime = BonusController.IsDropBonusTimePass(kind, false);
        WKDebug.Log(DevId.Lestrel, $"Pass Drop ==========={isTime}====={kind}");
        if (!isTime || kind == -1)
            return;
        if (!Battle.Mode.Allows(kind))
        {
            // A kind that the mode does not allow is exchanged for a power-up, so the drop is not
            // lost.
            DropPowerOrSuperBonus(false);
            return;
        }
        SpawnBonus(kind);
        // The scavenger is shown only for the bullet item, even if the bonus forced a ship.
        if (forceDropPower && kind == BonusController.BULLET_ITEM_INDEX)
            Drops.ShowScavenger(Transform.Position);
    }

    /// <summary>Later ships are rarer, above all in early waves: then the kind becomes -1.</summary>
    public static void AddFilterShipByWave(ref int shipType)
    {
        // Kinds outside the table, such as -1, pass unchanged, and so do ships in a mode without
        // LaterByWave.
        if (shipType < 0 || shipType >= shipChances.Length || BattleMode.Current.Ships.LaterByWave is not { } ofWave)
            return;
        var perWave = ofWave + 0.5f * Pilot(3);
        var talent = Battle != null ? 0.01f * Battle.talentLuckyValue : 0;
        // For kind 9 in wave 5 with 5 per wave and no talent, the limit is 30 + 25 = 55, and a
        // higher roll turns the ship into -1.
        if ((shipChances[shipType] + LevelManager.GetWaveIndex() * perWave) * (1 + talent) < Rand.Range(0, 100))
            shipType = -1;
    }

    public void CheckDropItem()
    {
        var isSuper = Rand.Range(0, 100) < 25;
        // The time test is asked for the kind just rolled; if it fails, the other kind is not
        // tried instead.
        if (!BonusController.IsDropBonusTimePass(isSuper ? BonusController.SUPER_ITEM_INDEX : BonusController.BULLET_ITEM_INDEX, false))
            return;
        if (isSuper)
        {
            Drops.SuperPower(VisualTransform.Position);
            return;
        }
        SpawnBonus(BonusController.BULLET_ITEM_INDEX);
        if (forceDropPower)
            Drops.ShowScavenger(Transform.Position);
    }

    /// <summary>What a boss drops from time to time while it lives.</summary>
    public void CheckDropBonusForBoss()
    {
        if (DropsNothing)
            return;
        DropBooster();
        // Both rolls are made here and passed to the mode, which decides what they mean for this
        // boss.
        int check1 = Rand.Range(0, 100), check2 = Rand.Range(0, 100);
        Log.Info($"check1 {check1} check2 {check2}");
        Battle.Mode.HelpAgainst(this, check1, check2);
        // Counts the turn even when nothing fell, but not where DropsNothing ended it above.
        countTurnDropForBoss++;
    }

    public void DropPowerItem()
    {
        if (!DropsNothing)
            DropPowerOrSuperBonus(false);
    }

    public void SpawnGoldDrop()
    {
        // No gold is paid while a ship or a miniship is being tried.
        if (Battle == null || ItemManager.shipTryNow != 0 || ItemManager.miniShipTryNow != 0)
            return;
        DropGold(Battle.Mode.CoinsOfKill);
    }

    /// <summary>
    /// Gives the bare number, and the caller sets its weight: most take it as percent, the ship
    /// filter as half a point per wave.
    /// </summary>
    static float Pilot(int bonus) => PilotManager.pilotIndex[bonus];

    Transform SpawnHere(string pool) => PoolUtils.Spawn(pool, VisualTransform.Position);

    internal void LeaveStone(bool isOfBoss) =>
        PoolUtils.Spawn<ItemEvolveController>("BonusEvolve", VisualTransform.Position, VisualTransform.Rotation)?.SetInfoStone(isOfBoss);

    /// <summary>
    /// Does not ask DropsNothing itself, so a caller that must respect it has to test it first.
    /// </summary>
    BonusController SpawnBonus(int kind) => Drops.Pickup(VisualTransform.Position, kind);

    void DropGold(int pieces)
    {
        for (var i = 0; i < pieces; i++)
            SpawnHere("BonusGold");
    }

    internal void DropHelp(int check1, int check2)
    {
        // A first roll of 80 or more tries for a ship. Otherwise the second must stay below 100
        // less 10 per weapon level: below 70 at level 3, and out of reach from level 10.
        if (check1 >= 80)
            CheckDropShip();
        else if (check2 < 100 - 10 * Battle.GetLevelBullPlayer)
            DropPowerItem();
    }

    void BeginDrops()
    {
        var talent = Battle != null ? Battle.talentQuestItemValue : 0;
        // A talent of 100 raises the base of 2 to 4, and the mini event doubles that to 8.
        dropQuestEnemy = (2 * talent / 100 + 2) * (ItemManager.CheckMiniEvent(MiniEvent.DRONE_FORCE) ? 2 : 1);
        // Starts at 50 percent and gains half of the talent, so 50 makes 75.
        dropQuestBoss = talent * 50 / 100 + 50;
        maxRandomMiniByBoss = 0.4f * Pilot(8) + 40;
    }

    void ResetDrops()
    {
        // A pooled enemy would otherwise keep the flag from its last life and drop nothing by
        // chance.
        isForceDropBonus = forceDropPower = false;
        countTurnDropForBoss = 0;
    }

    /// <summary>For certain, and behind all else that the enemy leaves. False where it may leave nothing.</summary>
    bool ForceDrop(int kind)
    {
        const float Behind = 0.7f;
        if (Drop(kind) is not { } pickup)
            return false;
        // The first forced pickup is set 0.7 higher and one that follows 1.4, so that the two do
        // not lie on each other.
        pickup.Transform.Position += new Vector2(0, isForceDropBonus ? 2 * Behind : Behind);
        return isForceDropBonus = true;
    }

    void DropTutorialShip()
    {
        // The flag is cleared right below, because CheckDie asks this again at each check of the
        // same boss.
        if (!dropShipTutorial || !boss || !GameContext.Instance.isTutorial)
            return;
        dropShipTutorial = false;
        TutorialManager.CheckShowTutorialWithItem(Drop(BonusController.SHIP_7_INDEX));
        isForceDropBonus = true;
    }

    /// <summary>The tutorial's power-ups come at certain kills.</summary>
    void DropTutorialPower()
    {
        var deaths = ItemManager.enemyDeathCount;
        // Only the kill whose number is next in the schedule brings a power-up.
        if (deaths != ItemManager.spawBonusIndex)
            return;
        var context = GameContext.Instance;
        var wave = LevelManager.Instance.coutWave;
        var isFirst = context.firstWave || wave is 3 or 5;
        var schedule = isFirst ? context.tutorialWave1BonusIndexConfig : context.tutorialWave2BonusIndexConfig;
        // The super item comes only at the first entry of the second schedule; the rest are bullet
        // items.
        var item = Drop(!isFirst && schedule[0] == deaths ? BonusController.SUPER_ITEM_INDEX : BonusController.BULLET_ITEM_INDEX);
        isForceDropBonus = true;
        if (schedule[0] == deaths && wave <= 2)
            TutorialManager.CheckShowTutorialWithItem(item);
        if (context.nextBonusIndex >= schedule.Length)
            return;
        // With a schedule of 3 and 8 and nextBonusIndex 1, the next drop is set to kill 8 and the
        // index becomes 2. That is the length, so the lines below start over at 0 and end the
        // first wave's schedule.
        ItemManager.spawBonusIndex = schedule[context.nextBonusIndex++];
        if (context.nextBonusIndex < schedule.Length)
            return;
        context.nextBonusIndex = 0;
        context.firstWave = false;
    }

    /// <summary>All that a kill drops besides boosters and the chance drops.</summary>
    void DropOfKill()
    {
        if (Battle != null && Battle.IsAffectDiffiult() && ItemManager.enemyDeathCount == ItemManager.spawBonusIndex)
        {
            // CheckDie has raised the count before this, so 0 matches no later kill and the drop
            // comes once.
            ItemManager.spawBonusIndex = 0;
            ForceDrop(Rand.Range(0, 100) < 50 ? BonusController.SUPER_ITEM_INDEX : BonusController.BULLET_ITEM_INDEX);
        }
        SpawnQuest();
        SpawnChickenItem();
        SpawnEventCoin();
        Drops.EventStone(VisualTransform.Position);
        SpawnEvolveStone();
        if (isLucky)
            SpawnLucky();
        else
            SpawnMiniship();
    }

    void DropBoosterOrBonus()
    {
        // Goes first, because a booster sets isForceDropBonus and so takes the place of an
        // ordinary chance drop.
        DropBooster();
        if (dropBonus)
            Drop();
    }

    /// <summary>One that was taken before the battle comes with the first kill, or from a boss who lives on.</summary>
    void DropBooster()
    {
        // One booster at most comes per call; the super power waits while a power-up is still due.
        if (ItemManager.powerUp)
            DropBooster(ref Sortie.Now.powerUp, BonusController.BULLET_ITEM_INDEX, BattleMode.Current.Brings(Belonging.Power));
        else if (ItemManager.superPower)
            DropBooster(ref Sortie.Now.superPower, BonusController.SUPER_ITEM_INDEX, BattleMode.Current.Brings(Belonging.SuperPower));
    }

    /// <summary>An enemy that leaves no pickups leaves the booster to the next one.</summary>
    void DropBooster(ref bool booster, int kind, bool isTaken)
    {
        // A booster that the mode does not bring is cleared without a pickup or a count. One that
        // it brings stays due until ForceDrop succeeds.
        if (isTaken && !ForceDrop(kind))
            return;
        booster = false;
        if (isTaken)
            AchivermentManager.CountBoosterUse();
    }
}
