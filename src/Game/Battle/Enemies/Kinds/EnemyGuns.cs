namespace Torvane;

/// <summary>
/// What the enemies of waves fire with besides their plain shots. Each gun waits until its enemy's kind, its record or the level's design
/// has a use for it.
/// </summary>
static class EnemyGuns
{
    const string AttackState = "Attack";

    public static void Mount(Enemy enemy, SceneObject wrapper)
    {
        enemy.linearShot = Aimed(EnemyBulls.Orb, 3, 4.2f);
        enemy.qorShotFly = Aimed(EnemyBulls.Orb, 1, 4);
        enemy.flyWeapon = Control("Dive", enemy.qorShotFly, 2);
        enemy.flyWeapon.Host.SetActive(false);
        enemy.qorAimFire = Control("Aim", Aimed(EnemyBulls.Needle, 1, 5), 3.2f);
        enemy.fireSpecial = Burst(EnemyBulls.Pearl, 8, 2.4f);
        wrapper.Add(new SceneObject("Throw") { enemy.linearShot });
        wrapper.Add(enemy.flyWeapon.Host);
        wrapper.Add(enemy.qorAimFire.Host);
        wrapper.Add(enemy.fireSpecial.Host);
    }

    /// <summary>Gives an enemy any pattern for its shots. Its record says when it fires, and how fast they fly.</summary>
    /// <param name="gun">What it turns with; itself, where nobody says.</param>
    public static void MountVolley(Enemy enemy, QorBaseShot volley, SceneObject gun = null)
    {
        volley._InitialPooling = false;
        enemy.volley = volley;
        (gun ?? enemy.wrapper.Host).Add(new SceneObject("Volley") { volley });
    }

    /// <summary>A ring of bullets, all at once.</summary>
    public static QorShotCtrl Burst(Template bullet, int bullets, float speed) =>
        Control("Burst", new QorCircleShot { _BulletPrefab = bullet, _BulletNum = bullets, _BulletSpeed = speed, _InitialPooling = false }, 1, loop: false);

    /// <summary>The gun of one that appears here and there: it lights up, fires, and moves on.</summary>
    public static void MountTeleporting(EnemyFly fly, SceneObject wrapper)
    {
        var shot = Aimed(EnemyBulls.Orb, 3, 4);
        (shot.prefabMuzzleFlash, shot.eachBulletHasFx) = (Content.Load("Enemies/Muzzle"), true);
        var animator = new Animator
        {
            new Clip("Rest", 1, loop: true).Scale("Light", (0, 0)).To("Fire", If.Is(AttackState, 1)),
            new Clip("Fire", 2)
                .Scale("Light", (0, 0), (0.7f, 1), (0.85f, 0.2f), (2, 0))
                .At(0.8f, (EnemyGunCtr gun) => gun.StartShot())
                .At(1.9f, (EnemyGunCtr gun) => gun.SetAnim(0))
                .At(1.95f, (EnemyGunCtr gun) => gun.Next())
                .Next("Rest"),
        };
        fly.enemeGunCtr = new() { qorShot = shot, anim = animator, enemFly = fly };
        wrapper.Add(new SceneObject("Gun", at: new(0, -0.3f))
        {
            fly.enemeGunCtr,
            animator,
            shot,
            new SceneObject("Light") { new SpriteRenderer("engine/glow") { Size = new(1.1f, 1.1f), Color = Color.Hex("#FF7A5A"), Order = 7 } },
        });
    }

    /// <summary>Hangs on a gun, and flares up with each of its shots.</summary>
    [Template("Enemies/Muzzle")]
    static SceneObject Muzzle() => new("Muzzle")
    {
        new Particles("engine/flare")
        {
            PlayOnEnable = false, Loop = false, Duration = 0.05f, Bursts = [new(1)], From = Emitter.Circle(), Speed = 0,
            Lifetime = 0.14f, Size = (0.7f, 0.95f), Angle = (0, 90), InWorld = false, Order = 8, Look = BossKit.Light,
            Sizes = new() { { 0, 0.5f }, { 0.3f, 1 }, { 1, 0.6f } }, Colors = new Gradient(Color.White, Color.Hex("#FF8A4A")).Fade((0, 1), (1, 0)),
        },
    };

    static QorLinearLockOnShot Aimed(Template bullet, int bullets, float speed) =>
        new() { _BulletPrefab = bullet, _BulletNum = bullets, _BulletSpeed = speed, _BetweenDelay = 0.14f, _InitialPooling = false };

    static QorShotCtrl Control(string name, QorBaseShot shot, float pause, bool loop = true)
    {
        var control = new QorShotCtrl { _StartOnAwake = false, _Loop = loop, _ShotList = [new(shot, pause)] };
        _ = new SceneObject(name) { control, shot };
        return control;
    }
}
