namespace Torvane;

/// <summary>What the player's shots do to its flight: some stun it, some freeze it.</summary>
public partial class EnemyFly
{
    const int MainShotOfShip7 = 20;

    static readonly float[] CARD_SLOW_ENEMY_VALUES = [0, 0.02f, 0.04f, 0.06f, 0.07f];

    public float speedEnemySlow;           // the part of its pace that a card takes
    public bool checkStun;                 // stunned
    public bool startCheckStun;            // shots can stun it: it has flown in
    public bool isHaveFire;                // it was firing when it froze

    protected override void OnContactEnter(Collider other)
    {
        if (other.Host.Tag != "bull" || other.Get<BulletController>() is not { } bullet)
            return;
        TakeDmg();
        if (bullet.typeBull == MainShotOfShip7 && startCheckStun)
            Stun(ItemManager.GetSpaceshipSkinIndex(7) switch { 1 => 1, 2 => 1.5f, _ => 0.5f });
        else if (bullet.typeBull is BulletController.BULLET_MINISHIP6 or BulletController.BULLET_ROCKET_11)
            BeFrozen(enemy.boss ? 2 : 3);
        else if (bullet.typeBull == BulletController.BULLET_SUB_11 && startCheckStun)
            Stun(1);
        else if (bullet.frozenDur > 0 && !(bullet.noFreezeBottom && Transform.Position.Y <= GameManager.noFreezeBottomY))
            BeFrozen(enemy.boss ? bullet.frozenDur * 2 / 3 : bullet.frozenDur);
    }

    public void Stun(float delay)
    {
        if (checkStun)
            return;
        HoldStill();
        checkStun = true;
        After(delay, CancelStun);
    }

    public void CancelStun()
    {
        checkStun = false;
        MoveOn();
    }

    public void BeFrozen(float delay)
    {
        if (enemy.checkFrozen || enemy.isLucky || enemy.isTeleporting || !enemy.canBeFrozen)
            return;
        enemy.RemoveSlowed();
        PoolUtils.Spawn("EffHitBull8Skin1", Transform.Position + new Vector2(0, 0.5f));
        isHaveFire = enemy.isFire;
        enemy.stopFire();
        if (enemy.boss)
        {
            if (enemy.bossMove != null)
                Tweens.Pause(enemy.bossMove.Transform);
        }
        else
        {
            HoldStill();
            enemy.ShowFrozen();
        }
        enemy.checkFrozen = true;
        After(delay, CancelFrozen);
    }

    public void CancelFrozen()
    {
        if (!Host.Active)
            return;
        enemy.checkFrozen = false;
        MoveOn();
        if (Battle != null)
            Battle.PlayOneShotExplosion("EffHitBull7", Transform.Position, false);
        if (isHaveFire)
        {
            enemy.isFire = true;
            enemy.ActiveFire(false);
        }
        if (enemy.boss)
        {
            if (enemy.bossMove != null)
                Tweens.Resume(enemy.bossMove.Transform);
            return;
        }
        if (enemy.frozenObj != null)
            enemy.frozenObj.SetActive(false);
        enemy.StartAnim();
    }

    /// <summary>Until <see cref="MoveOn"/>, if nothing else holds it then.</summary>
    public void HoldStill()
    {
        Tweens.Pause(Transform);
        Tweens.Pause(enemy.VisualTransform); // its own attacks move this one
    }

    public void MoveOn()
    {
        if (isHeld)
            return;
        Tweens.Resume(Transform);
        Tweens.Resume(enemy.VisualTransform);
    }

    /// <summary>In survival a card slows it, as a talent does elsewhere.</summary>
    public void ApplySlowdownCard() => speedEnemySlow = SlowOfCard(SurvivalItemController.applySlowEnemyCard);

    internal static float SlowOfCard(int level) => CARD_SLOW_ENEMY_VALUES[level];

    /// <summary>Ice and stun may overlap: the longer one holds it. A boss moves by himself.</summary>
    public bool isHeld => checkStun || enemy.checkFrozen && !enemy.boss;
}
