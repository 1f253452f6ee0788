/*
 * Tunes a battle that belongs to one drone on top of what MissionMode does. The number of the
 * drone, ItemManager.levelDroneSpecial, picks the level data, the drone and ship lent to the
 * player, the prizes and the reported number; ItemManager.droneSpecialMode is the difficulty, from
 * 0. Both are static and read afresh at each call, so a change between LoadLevel and the result
 * would mix two missions.
 */
namespace Torvane;

/// <summary>The mission of a drone, at one of three difficulties.</summary>
sealed class DroneMissionMode : MissionMode
{
    public override void LoadLevel(GameManager battle)
    {
        battle.ShowTraps();
        battle.MakeLevel("DataDroneSpecial/Level" + OwnDrone, ModePlay.Event, OwnDrone);
    }

    public override void StartTraps(TrapManager traps) => traps.ActiveInDroneMission();

    /// <summary>
    /// Difficulty and drone add up before they multiply the base factor: drone 2 at difficulty 1
    /// gives 1 + 0.5 + 1.8 = 3.3.
    /// </summary>
    public override float HealthFactor(Enemy enemy) => base.HealthFactor(enemy)
        * (1 + ItemManager.droneSpecialMode * 0.5f + ItemManager.levelDroneSpecial switch { 1 => 1.3f, 2 or 3 => 1.8f, 4 or 5 => 2, _ => 2.5f });

    public override void ChooseAttacks(Enemy enemy)
    {
        // Goes first, since the limits below replace what it has chosen; at difficulty 0 its
        // limits stay.
        base.ChooseAttacks(enemy);
        if (ItemManager.droneSpecialMode != 0)
        {
            // Drone 8 at difficulty 2 gives 2 * 7 + 10 = 24, of which the next limit takes only
            // 20.
            enemy.maxTeleAttack = ItemManager.droneSpecialMode * (ItemManager.levelDroneSpecial - 1) + 10;
            enemy.maxFastAttack = Math.Min(enemy.maxTeleAttack, 20);
        }
        enemy.rateTargetPlayer = enemy.maxFastAttack;
    }

    /// <summary>The harder the mission, and the further the player has come, the more of them fire.</summary>
    public override void Adjust(SpawnEnemy wave, EnemyObject record, EnemyFlyObject flight, int index) =>
        Heat(record, 5 + 3 * Practice, 0.2f + 0.1f * (Practice + ItemManager.droneSpecialMode) + 0.4f * Progress);

    public override float HiddenBursts => 0;

    public override bool May(ShipTrick trick) => trick == ShipTrick.Merge;

    public override float SweepShare => 0.6f;

    public override bool DropsDrones => false;

    public override bool Brings(Belonging thing) => thing != Belonging.ExtraLife && base.Brings(thing);

    public override void Lend(Player ship)
    {
        ship.currentDrone = MiniShipManager.Drone(OwnDrone);
        ship.ChangeMiniShip(OwnDrone);
        // Ships are counted from 0 here and drones from 1: drone 3 starts with ship 2.
        ItemManager.startShip = OwnDrone - 1;
        GameManager.Instance.miniLeft = OwnDrone;
    }

    public override int OnlyShip => -1;

    public override int OwnDrone => ItemManager.levelDroneSpecial;

    public override (string, string)? TitleOf(int level, int difficulty) => (Name, NameOf(ItemManager.droneSpecialMode));

    public override bool HasBoosters => false;

    public override void AddResults(UIGameplay screen) => screen.dialogSpecialDroneResult = ShortResult.Add<UIEndDroneSpecial>(screen);

    public override int Ship => OwnDrone;

    protected override IEnumerable<PackItem> Prizes => UIPopupSpecialDrone.RewardsOf(ItemManager.levelDroneSpecial, ItemManager.droneSpecialMode);

    protected override int Hardness => ItemManager.droneSpecialMode;

    protected override string Number => "D" + ItemManager.levelDroneSpecial;

    /// <summary>
    /// Waves count from 1, the entries of levelEvent from 0.
    /// </summary>
    protected override string WaveOf(LevelManager waves, int wave) => "Level" + waves.levelEvent[wave - 1];

    protected override SceneObject ResultOf(UIGameplay screen) => screen.OrNull()?.dialogSpecialDroneResult;

    protected override void PrepareAgain() => UIPopupSpecialDrone.Show(ItemManager.levelDroneSpecial - 1, ItemManager.droneSpecialMode);
}
