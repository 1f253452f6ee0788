/*
 * Builds the special enemies as pool templates. Each hands EnemyTemplates.Busy a callback that
 * hangs guns and other parts on the enemy's wrapper and returns the component that drives it.
 * Tower and Roaming hold what several kinds share, while Juggler and Shimmer call Busy themselves.
 * The times in the clips are part of the attack logic: their events call the gun's controller,
 * which calls the enemy's behaviour, so a lost event would leave a roamer waiting.
 */
namespace Torvane;

/// <summary>Enemies with a look and habits of their own. Levels name them as kinds.</summary>
static class SpecialEnemyTemplates
{
    const int Order = 5;

    /// <summary>Its head fires rings.</summary>
    [Template("Pools/EnemyTurret")]
    static SceneObject Turret()
    {
        // One instance goes both into the behaviour, which fires it, and into the Ring object,
        // which carries it as a component.
        var shot = new QorCircleShot
        {
            _BulletPrefab = EnemyBulls.Pearl, _BulletNum = 10, _BulletSpeed = 2.4f, _InitialPooling = false, useRandomAngle = true,
            shotAudioClip = "Enemy Shot 2",
        };
        // The head turns 2 * 60 = 120 degrees a second. The first ring comes 1.5 seconds after
        // enabling, and the others 3.5 seconds apart.
        return Tower("EnemyTurret", new() { type = TypeBelvedere.Shot, shot = shot, rotateSpeed = 2, delayTimeStartShot = 1.5f, timeLoopShot = 3.5f },
            new SceneObject("Ring") { shot });
    }

    /// <summary>A thin line turns with its head; then the beam stands there.</summary>
    [Template("Pools/EnemyTower")]
    static SceneObject LaserTower()
    {
        // Counted from the start of the clip: the shaking starts at 1.3 and the beam ends at 3.7.
        // With timeLoopShot at 3, charges begin 6.7 seconds apart, unless the tower is helpless
        // when one is due.
        const float Charge = 1.3f, End = Charge + 2.4f, Length = 6; // below its reach one is safe
        // The type is left at its default, Laser. It is made before the gun because the controller
        // in the gun points to it.
        var tower = new BelvedereEnemy { rotateSpeed = 2, delayTimeStartShot = 2, timeLoopShot = 3 };
        var gun = new SceneObject("Gun") { new BelvedereAnimController { enemy = tower }, Warnings.Beam(Length, Charge) };
        // The charge clip runs 0.1 past End, so the event at End falls inside it. That event plays
        // the short clip that leads to Rest, where the beam is hidden. The animator sits on the
        // gun, so the gun is what StartLaserGun shakes.
        gun.Add(tower.anim = new()
        {
            new Clip("Rest", 1, loop: true).Show("Beam", (0, false)),
            new Clip("BelvedereAnim", End + 0.1f).Show("Beam", (0, true))
                .At(Charge, (BelvedereAnimController gun) => gun.StartLaserGun()).At(End, (BelvedereAnimController gun) => gun.EndLaserGun()),
            new Clip("BelvedereAnimAtackLaser", 0.1f).Next("Rest"),
        });
        return Tower("EnemyTower", tower, gun);
    }

    /// <summary>Flies about, and stops to shoot.</summary>
    [Template("Pools/EnemyRoamer")]
    static SceneObject Roamer() => Roaming("EnemyRoamer", "roamer", EneBehavior.GunShot);

    /// <summary>Flies about, and has three shots, of which it takes another one each time.</summary>
    [Template("Pools/EnemyJuggler")]
    static SceneObject Juggler()
    {
        const float Pause = 2.6f;
        return EnemyTemplates.Busy("EnemyJuggler", "roamer", static enemy =>
        {
            QorBaseShot[] shots =
            [
                new QorNwayShot { _BulletPrefab = EnemyBulls.Orb, _BulletNum = 5, _WayNum = 5, _BetweenAngle = 20, _BulletSpeed = 2.6f },
                new QorCircleShot { _BulletPrefab = EnemyBulls.Pearl, _BulletNum = 12, useRandomAngle = true, _BulletSpeed = 2.2f },
                new QorLinearLockOnShot { _BulletPrefab = EnemyBulls.Needle, _BulletNum = 3, _BetweenDelay = 0.14f, _BulletSpeed = 4.2f },
            ];
            var juggling = new SceneObject("Juggling");
            foreach (var shot in shots)
            {
                (shot._InitialPooling, shot.shotAudioClip, shot.prefabMuzzleFlash) = (false, "Enemy Shot 2", Content.Load("Enemies/Muzzle"));
                juggling.Add(shot);
            }
            // This controller starts by itself 2.4 seconds after enabling and runs apart from the
            // roaming, so the enemy shoots while it flies.
            juggling.Add(new QorShotCtrl
            {
                _AtRandom = true, _StartOnEnable = true, _StartOnEnableDelay = 2.4f,
                _ShotList = [.. shots.Select(static shot => new QorShotCtrl.ShotInfo(shot, Pause))],
            });
            enemy.wrapper.Host.Add(juggling);
            // Its costume turns from pink to gold on the way across the field.
            var costume = new ColorChange();
            var body = enemy.wrapper.Find("Visual").Host;
            // The same ColorChange is a component of the body and an entry in the group's list.
            body.Add(costume);
            body.Add(new WKColorChangeGroup { colorChanges = [costume], tol = 0.22f, sat = 1, isPositional = true });
            // With rateAttack at 0 Attack is not reached, so gunShot and anim can stay unset here.
            // A speed of 0.7 gives flights of 1.96 to 2.24 units a second.
            return new EnemyPupple { typeEne = EneBehavior.MoveRandom, vectorDown = Ahead(enemy), rateAttack = 0, speed = 0.7f };
        });
    }

    /// <summary>Flies about, and stops for a beam.</summary>
    [Template("Pools/EnemyLancer")]
    static SceneObject Lancer() => Roaming("EnemyLancer", "roamer", EneBehavior.FireLaser);

    /// <summary>Leaps about, and shoots between leaps.</summary>
    [Template("Pools/EnemyLeaper")]
    static SceneObject Leaper() => Roaming("EnemyLeaper", "leaper", EneBehavior.JumRandom);

    /// <summary>While it is not seen, a haze that lags behind tells where it flies.</summary>
    [Template("Pools/EnemyShimmer")]
    static SceneObject Shimmer()
    {
        var shot = new QorRandomShot
        {
            _BulletPrefab = EnemyBulls.Orb, _BulletNum = 5, _RandomRangeSize = 70,
            _RandomSpeedMin = 2.6f, _RandomSpeedMax = 3.8f, _InitialPooling = false, useLocalAngle = true, shotAudioClip = "Enemy Shot 1",
        };
        return EnemyTemplates.Busy("EnemyShimmer", "shimmer", enemy =>
        {
            var ahead = Ahead(enemy);
            shot.prefabMuzzleFlash = Content.Load("Enemies/Muzzle");
            enemy.wrapper.Host.Add(new SceneObject("Gun") { shot });
            // The haze hangs on the wrapper, yet LefpToPoint sets its world position late in each
            // frame, so it trails. At 0.06 about 16 percent of a gap to a resting target is left
            // after half a second (0.94 to the power of 30).
            enemy.wrapper.Host.Add(new SceneObject("Haze")
            {
                new SpriteRenderer("engine/glow") { Size = new(1.5f, 1.1f), Color = Color.Hex("#6FD8FF").Fade(0.3f), Order = 1, Look = BossKit.Light },
                new LefpToPoint { isLefp = true, speedLefp = 0.06f, targetTranform = enemy.wrapper },
            });
            // Only the three body sprites fade; the haze is left out of mat and so stays visible
            // while the enemy is not.
            return new TeleShootingEnemy
            {
                vectorDown = ahead, gunEnemy = shot, colider = enemy.boxCollider, mat = [enemy.sprBody, enemy.sprLeft, enemy.sprRight], speedRotate = 90,
            };
        });
    }

    static SceneObject Tower(string name, BelvedereEnemy tower, SceneObject gun) => EnemyTemplates.Busy(name, "tower", enemy =>
    {
        // The gun is a child of the head, so turning gunHead swings the ring or the beam with it.
        var head = new SceneObject("Head") { new SpriteRenderer("enemies/tower-head") { Order = Order }, gun };
        enemy.wrapper.Host.Add(head);
        tower.gunHead = head.Transform;
        return tower;
    });

    static SceneObject Roaming(string name, string shape, EneBehavior behaviour) => EnemyTemplates.Busy(name, shape, enemy =>
    {
        // For the beam, tracking stops at 1.3 - 0.7 = 0.6 seconds, the warning ends at 1.3, and
        // End is 2.4. A longer Held gives the player more time to leave the lane.
        const float Aim = 0.9f, Warning = 1.3f, Held = 0.7f, End = Warning + 1.1f; // the beam's lane stands still before it burns
        var shot = new QorLinearShot
        {
            _BulletPrefab = EnemyBulls.Orb, _BulletNum = 3, _BulletSpeed = 4.2f, _BetweenDelay = 0.14f, useLocalAngle = true, _InitialPooling = false,
            shotAudioClip = "Enemy Shot 1",
        };
        var roamer = new EnemyPupple { typeEne = behaviour, vectorDown = Ahead(enemy), gunShot = shot, rateAttack = 35, speed = 0.8f };
        var gun = new SceneObject("Gun") { new PupbleEneAnimCtr { enePupble = roamer }, Warnings.Beam(14, Warning) };
        gun.Add(new SceneObject("Light", at: new(0, -0.34f))
        {
            new SpriteRenderer("engine/glow") { Size = new(0.9f), Color = Color.Hex("#FF7A5A"), Order = Order + 2 },
        });
        // NextStep picks the clip out of Rest, and StopLookAtChar (0.6) or the shot (0.9) clears
        // it before Rest returns. EndLaser at 2.35 and EndShootBullet at 1.5 come just before
        // their clips end, and send the roamer on. The leaper differs: its shot sets
        // stateMoveRandom to 0, which holds it in Cool until a timer sets 2, two seconds after the
        // shot. Cool starts at the light's scale of 0.5, where Shoot left it.
        gun.Add(roamer.anim = new()
        {
            new Clip("Rest", 0.2f, loop: true).Scale("Light", (0, 0)).Show("Beam", (0, false)).To("Laser", If.Is("NextStep", 1))
                .To("Shoot", If.Is("NextStep", 2)),
            new Clip("Laser", End)
                .Scale("Light", (0, 0), (Warning, 1), (End, 0)).Show("Beam", (0, true), (End - 0.1f, false))
                .At(Warning - Held, (PupbleEneAnimCtr gun) => gun.StopLookAtChar()).At(End - 0.05f, (PupbleEneAnimCtr gun) => gun.EndLaser()).Next("Rest"),
            behaviour == EneBehavior.JumRandom
                ? new Clip("Shoot", Aim + 0.2f).Scale("Light", (0, 0), (Aim, 1), (Aim + 0.2f, 0.5f)).At(Aim, (PupbleEneAnimCtr gun) => gun.GunShotRandom())
                .Next("Cool")
                : new Clip("Shoot", Aim + 0.7f).Scale("Light", (0, 0), (Aim, 1), (Aim + 0.2f, 0))
                    .At(Aim, (PupbleEneAnimCtr gun) => gun.StartShotBullet()).At(Aim + 0.6f, (PupbleEneAnimCtr gun) => gun.EndShootBullet()).Next("Rest"),
            new Clip("Cool", 0.5f, loop: true).Scale("Light", (0, 0.5f), (0.25f, 0.35f), (0.5f, 0.5f)).To("Rest", If.Is("stateMoveRandom", 2)),
        });
        (shot.prefabMuzzleFlash, shot.eachBulletHasFx) = (Content.Load("Enemies/Muzzle"), true);
        // The muzzle lies where the light does but outside the gun, so the shaking does not move
        // it.
        enemy.wrapper.Host.Add(new SceneObject("Shot", at: new(0, -0.34f)) { shot });
        enemy.wrapper.Host.Add(gun);
        return roamer;
    });

    static Transform Ahead(Enemy enemy)
    {
        // One unit down in the wrapper's own space, so it turns with the wrapper. The behaviours
        // take both their heading and their length of flight from the gap to it, so moving it
        // changes how far they fly.
        var ahead = new SceneObject("Ahead", at: new(0, -1));
        enemy.wrapper.Host.Add(ahead);
        return ahead.Transform;
    }
}
