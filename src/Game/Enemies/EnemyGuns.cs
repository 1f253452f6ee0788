namespace Torvane;

/// <summary>The guns that every enemy of a wave carries. Which of them speak is up to its kind, its moves and its end.</summary>
static class EnemyGuns
{
    public static void Arm(Enemy enemy, SceneObject wrapper)
    {
        enemy.linearShot = Quiet(new QorLinearLockOnShot { _BulletPrefab = EnemyBulls.Needle, _BulletNum = 3, _BulletSpeed = 4.6f, _BetweenDelay = 0.14f });
        enemy.qorShotFly = Quiet(new QorLinearLockOnShot { _BulletPrefab = EnemyBulls.Orb, _BulletNum = 1, _BulletSpeed = 3.4f });
        enemy.flyWeapon = Control(enemy.qorShotFly, 0.9f);
        var aimed = Quiet(new QorNwayLockOnShot { _BulletPrefab = EnemyBulls.Orb, _BulletNum = 3, _WayNum = 3, _BetweenAngle = 14, _BulletSpeed = 3 });
        enemy.qorAimFire = Control(aimed, 2.4f);
        var last = Quiet(new QorCircleShot { _BulletPrefab = EnemyBulls.Pearl, _BulletNum = 8, _BulletSpeed = 2.2f, useRandomAngle = true });
        enemy.fireSpecial = Control(last, 1);
        enemy.fireSpecial._Loop = false;

        wrapper.Add(new SceneObject("Gun") { enemy.linearShot });
        wrapper.Add(new SceneObject("Fly weapon", active: false) { enemy.qorShotFly, enemy.flyWeapon });
        wrapper.Add(new SceneObject("Aimed gun") { aimed, enemy.qorAimFire });
        wrapper.Add(new SceneObject("Last shot") { last, enemy.fireSpecial });
    }

    /// <summary>Most enemies never use them, so no bullets are made ahead.</summary>
    static T Quiet<T>(T shot) where T : QorBaseShot
    {
        shot._InitialPooling = false;
        return shot;
    }

    static QorShotCtrl Control(QorBaseShot shot, float pause) => new() { _StartOnAwake = false, _ShotList = [new(shot, pause)] };
}
