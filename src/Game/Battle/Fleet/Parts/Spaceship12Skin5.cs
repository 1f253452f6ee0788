/*
 * Gives ship 12 two pairs of homing launchers, mirrored left and right, that fire on two separate
 * timers. Launchers builds them and fills the two lists, OnWake sets their damage from the
 * gameplay config, and the timers run only while the component is enabled. Fire is shared by both
 * pairs and asks the player's gun whether shooting is allowed.
 */
namespace Torvane;

/// <summary>The launchers on the back of ship 12 in its fifth skin: heavy missiles now and then, light ones in between. Each seeks a target.</summary>
public sealed class Spaceship12Skin5 : Component
{
    const float Heavy = 3, Light = 0.75f;

    public List<QorBaseShot> missileLaunchers = [], sMissileLaunchers = [];

    internal static SceneObject Launchers()
    {
        var launchers = new SceneObject("Launchers");
        var own = new Spaceship12Skin5();
        launchers.Add(own);
        foreach (var side in new[] { -1, 1 })
        {
            Add(own.missileLaunchers, "Pools/TyrantMissile", 0.62f, 5);
            Add(own.sMissileLaunchers, "Pools/TyrantDart", 0.44f, 7);

            void Add(List<QorBaseShot> list, string missile, float x, float speed)
            {
                list.Add(new QorHomingShot
                {
                    _BulletPrefab = Content.Load(missile), _BulletNum = 1, _BulletSpeed = speed,
                    _HomingAngleSpeed = 200, useLocalAngle = true, seekKestrunes = true, flyUpIfNoTarget = true,
                    enemyLayer = Layers.Mask(Layers.Enemy), _InitialPooling = false, canShootWhileDisabled = false, _AutoReleaseTime = 5,
                });
                // The shot just added to the list becomes the component of its own launcher
                // object, so the list has to be filled first.
                launchers.Add(new SceneObject("Launcher", at: new(side * x, 0.1f), turn: -side * 30) { list[^1] });
            }
        }
        return launchers;
    }

    protected override void OnWake()
    {
        Tune(missileLaunchers, GameplayConfigId.S12K5MD);
        Tune(sMissileLaunchers, GameplayConfigId.S12K5MDS);

        static void Tune(List<QorBaseShot> launchers, GameplayConfigId damage)
        {
            foreach (var launcher in launchers)
                (launcher.damage, launcher.levelBullDmgIncrMult) = (GameplayConfig.Get(damage), GameplayConfig.Get(GameplayConfigId.S12K5MDM));
        }
    }

    protected override void OnEnabled()
    {
        // The first volleys come after one full interval, not at once.
        Every(Heavy, Heavy, () => Fire(missileLaunchers));
        Every(Light, Light, () => Fire(sMissileLaunchers));
    }

    /// <summary>
    /// OnEnabled starts both timers anew, so without this each return of the ship would add another
    /// pair and double the fire.
    /// </summary>
    protected override void OnDisabled() => CancelAll();

    static void Fire(List<QorBaseShot> launchers)
    {
        // A volley that falls in a ban is dropped, not saved up; the next try is at the next tick.
        if (!GameManager.isPlaying || PlayerController.Instance is not { } gun || gun.CheckShootBanned())
            return;
        foreach (var launcher in launchers)
            launcher.Shot();
        // Played once for the volley, not per launcher.
        SoundManager.Instance.PlaySoundFx("ShortMissileLaunch", 0.4f);
    }

    [Template("Pools/TyrantMissile")]
    static SceneObject Missile() => Missile("TyrantMissile", 1.1f);

    [Template("Pools/TyrantDart")]
    static SceneObject Dart() => Missile("TyrantDart", 0.6f);

    /// <summary>
    /// One size scales picture, hit box and trail together. The box is as wide as the rocket but
    /// shorter: at 1.1 the picture is 0.33 by 0.66 and the box 0.33 by 0.55.
    /// </summary>
    static SceneObject Missile(string name, float size) => new(name, Layers.PlayerBullet, tag: "bull")
    {
        new BulletController { despawnOnDestroy = false, destroyDelay = 0.25f }, new QorBullet(),
        new SpriteRenderer("bullets/rocket") { Order = BulletController.DEFAULT_SORTORDER, Size = new Vector2(0.3f, 0.6f) * size },
        new BoxCollider(0.3f * size, 0.5f * size),
        new TrailRenderer("engine/trail", 0.2f * size) { Lifetime = 0.25f, Order = BulletController.DEFAULT_SORTORDER - 1 },
    };
}
