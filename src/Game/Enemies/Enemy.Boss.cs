namespace Torvane;

/// <summary>What only bosses do.</summary>
public partial class Enemy
{
    public BossContainer bossCon;
    public SceneObject parentDes;          // what goes in the boss's place
    public bool dropShipTutorial;
    public QorShotCtrl QorShotCtrl;

    public float maxRandomMiniByBoss;
    public float randomMini;
    public int bonusMini;
    public bool isAllowSpawn;              // the next hit shakes a drone out of it

    /// <summary>Something between a boss with a mover and its pictures, so that it can be pulled and shrunk.</summary>
    [StandIn]
    public void CreateBossWrapper() { }

    [StandIn]
    public void SpawnMiniByBoss() { }

    public void EnableDropShipTutorial() => dropShipTutorial = true;

    [StandIn]
    public void EnableHitDamageTutorial() { }

    [StandIn]
    public void StartTutorialShoot() { }

    [StandIn]
    public void StartShotTutorial() { }

    [StandIn]
    public void MoveBossOut() { }

    [StandIn]
    public void OnCompleteMove() { }

    [StandIn]
    public string GetBossPrefabName() => "";
}
