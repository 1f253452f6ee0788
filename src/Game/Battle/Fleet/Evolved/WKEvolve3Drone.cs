/*
 * Runs an escort from its call to its return. Spawn shows it, plays Intro and starts Leave, which
 * waits out lifeTime and then asks Despawn to send it home. Meanwhile OnFrame moves it between
 * random places and turns the guns towards targetEnemy, and the clips call Track, FireMain,
 * FireSub and Stretch. Despawn only sets isDespawning and plays Outro; Move then flies it to the
 * ship and switches the host off, ready for the next Spawn. With isUI set it only plays clips.
 */
namespace Torvane;

/// <summary>
/// Flies with an evolved ship, low on the field, and fires at one enemy after another. It stays with the ship, out of sight, until the next time. Its clips
/// tell when it moves, aims and fires.
/// </summary>
public class WKEvolve3Drone : Component
{
    const int Centred = -1, WingOfTop = 30;
    const string LongSpin = "Spin";
    /// <summary>
    /// Home and There are compared with squared distances: 0.1 means within about 0.32 units of the
    /// ship, 1e-10 within 0.00001 of movePos.
    /// </summary>
    const float SpinLasts = 4, Reach = 20, Empty = 10, Home = 0.1f, There = 1e-10f, Frames = 60;

    public bool isExt;                          // the one that a costume brings: it has no guns, but beams that turn with it
    public LineLaser[] extLaserBulls = [];
    public bool isUI;                           // on a menu
    public (SpriteRenderer[] Sprites, Picture[] Pictures)[] pairs_srs_ss = []; // by skin of the ship
    public float lifeTime = 7;
    public int droneIndex = Centred;            // 0 left, 1 right
    public Animator anim;
    public Transform mainGunShotOri, tGuns;
    public Transform[] subShotOri = [];
    public Particles fxMainMuzzle;
    public Sound asMainShot;

    public float moveSpeed = 3, moveXmax = 1;
    public float posY = -2, posYExt = -3;
    public bool isMoving, isDespawning, isExtAnimPlaying;
    public Vector2 movePos;

    public Vector2 mainBulletSize = new(0.2f, 0.2f);
    public int enemyLayer = Layers.Mask(Layers.Enemy);
    public float trackingSpeed = 10;            // degrees in a sixtieth of a second
    public bool isTracking;
    public Enemy targetEnemy;
    public float targetRot, shotRotZ;

    Routine life;

    /// <summary>The ship whose skin it wears.</summary>
    protected virtual int ShipNumber => 3;

    static Player Ship => Player.Instance;

    public virtual void Spawn()
    {
        Host.SetActive(true);
        anim.Play("Intro", 0);
        if (isUI)
            return;
        RefreshSkin(-1);
        (isMoving, isDespawning, isExtAnimPlaying) = (true, false, false);
        // Must follow the reset of the flags, because it keeps the old place while
        // isExtAnimPlaying is true, and a spin that was cut short leaves that set.
        RandomizeMovePos();
        ChargeBeams();
        // An earlier Leave still waiting would send the drone home too soon after a second Spawn.
        Halt(life);
        life = Run(Leave());
    }

    /// <param name="forced">Also while the ship is still evolved.</param>
    public virtual void Despawn(bool forced)
    {
        // Away from menus it refuses if the drone is already leaving or hidden, and, unless
        // forced, while the evolved ship still fires as Ship3. Forcing lifts only that last
        // condition.
        if (!isUI && (isDespawning || !Host.Active || !forced && Ship.evolve_currentActiveTime > 0 && PlayerController.Instance.typeBull == Ship3))
            return;
        isDespawning = !isUI;
        anim.Play("Outro", 0);
    }

    /// <param name="skinIndex">-1 is the skin in use.</param>
    public void RefreshSkin(int skinIndex)
    {
        if (isExt)
            return;
        if (skinIndex < 0)
            skinIndex = ItemManager.GetSpaceshipSkinIndex(ShipNumber);
        // A skin beyond the last picture shows the last one: index 5 with three pictures gives
        // picture 2.
        foreach (var (sprites, pictures) in pairs_srs_ss)
            foreach (var sprite in sprites)
                sprite.Picture = pictures[Math.Min(skinIndex, pictures.Length - 1)];
    }

    // What its clips tell.

    public void Stretch(float length) => Array.ForEach(extLaserBulls, beam => beam.length = length);

    public void Track(int isOn) => isTracking = isOn > 0;

    /// <summary>
    /// Casts a small box up to 20 units along the muzzle and bursts where it first touches an
    /// enemy; with nothing in the way the shell goes off 10 units ahead.
    /// </summary>
    public virtual void FireMain()
    {
        if (!MayFire)
            return;
        fxMainMuzzle?.Play();
        SoundManager.Instance.PlaySoundFx(asMainShot);
        var way = mainGunShotOri.Up;
        Launch(Physics.CastBox(mainGunShotOri.Position, mainBulletSize, mainGunShotOri.Rotation, way, Reach, enemyLayer, out var hit)
            ? hit.Point
            : mainGunShotOri.Position + way * Empty);
    }

    /// <summary>The side guns fire as ship 3 does.</summary>
    public void FireSub()
    {
        const float Weight = 1.15f, Speed = 20;
        if (!MayFire)
            return;
        // Both side guns take the main gun's rotation, so their shots fly parallel.
        shotRotZ = mainGunShotOri.Rotation;
        foreach (var gun in subShotOri)
            PlayerController.Instance.Fire3_Main(gun.Position, default, Weight, Speed, shotRotZ, false, 0, 1);
    }

    /// <summary>Its main gun: a shell that bursts there.</summary>
    protected virtual void Launch(Vector2 target) => LaunchShell(target, 12);

    /// <summary>
    /// The level is clamped to the three templates there are. At levelBull 10 with damage 12 the
    /// shell does 1.2 * 10 + 12 = 24; its speed is 0 because Fire makes it jump.
    /// </summary>
    protected void LaunchShell(Vector2 target, float damage)
    {
        var shell = PoolUtils.Spawn<WKEvolveBull3>("BullPlayer_3Evolve" + Math.Clamp(Ship.evolveLevel, 0, 2), mainGunShotOri.Position);
        shell.bulletCtrl.setBull(-1, 1, 1.2f * PlayerController.Instance.levelBull + damage, 0);
        shell.Fire(target);
    }

    protected virtual void RandomizeMovePos()
    {
        const float Apart = 1.3f;
        if (isExtAnimPlaying)
            return;
        // With moveXmax 1 the left drone roams from -2.3 to -0.3 and the right one from 0.3 to
        // 2.3, so their ranges do not overlap; a centred one has -1 to 1.
        var side = droneIndex switch { 0 => -1, 1 => 1, _ => 0 };
        movePos = new(Rand.Range(-moveXmax, moveXmax) + side * Apart * moveXmax, isExt ? posYExt : posY);
    }

    /// <summary>
    /// Sets only the wanted angle, which OnFrame then approaches. A missing or inactive target is
    /// replaced and the guns head for straight ahead until the next frame; a teleporting one is
    /// replaced while the last angle is kept.
    /// </summary>
    protected virtual void Aim()
    {
        if (!isTracking)
            targetRot = 0;
        else if (targetEnemy is not { Host.Active: true })
            (targetEnemy, targetRot) = (Ship.AcquireEvolve3Target(), 0);
        else if (targetEnemy.isTeleporting)
            targetEnemy = Ship.AcquireEvolve3Target();
        else
            targetRot = WKUtils.Get2DRotationToward(targetEnemy.centerPos, tGuns.Position);
    }

    protected override void OnFrame()
    {
        if (isUI)
            return;
        if (isMoving)
            Move();
        Aim();
        // Makes the turn independent of the frame rate: 10 * 60 is 600 degrees a second, so 10
        // degrees in a frame of 1/60 second and nine such frames for 90 degrees.
        var most = trackingSpeed * Frames * Time.Delta;
        tGuns.LocalRotation += Math.Clamp(WKUtils.ShortWay(targetRot - tGuns.LocalRotation), -most, most);
    }

    bool MayFire => !isUI && !isDespawning && GameManager.isPlaying && !GameManager.IsWon && Ship is { IsDeath: false };

    void Move()
    {
        var at = Transform.Position;
        if (!isDespawning)
        {
            // Covers a share of the remaining way, 5% a frame at speed 3 and 60 frames a second,
            // so it slows down as it nears. From one unit away it takes nearly four seconds to
            // count as there and get a new place.
            if (Vector2.DistanceSquared(at, movePos) < There)
                RandomizeMovePos();
            else
                Transform.Position += (movePos - at) * Math.Clamp(Time.Delta * moveSpeed, 0, 1);
            return;
        }
        // The ship keeps moving, so its place is read again in each frame.
        movePos = Ship.Transform.Position;
        var way = movePos - at;
        // Steady this time, at twice moveSpeed; the cap of 1 prevents overshooting, and the lower
        // bound on the length prevents a division by zero.
        Transform.Position = at + way * Math.Min(1, 2 * moveSpeed * Time.Delta / Math.Max(way.Length(), 1e-5f));
        if (Vector2.DistanceSquared(Transform.Position, movePos) >= Home)
            return;
        isDespawning = isMoving = false;
        Host.SetActive(false);
    }

    void ChargeBeams()
    {
        // Done at each Spawn, so the beams follow the present level. A multiplier of 0.1 at level
        // 10 would give 0.1 * 10 + 1, twice the base damage.
        var config = ShipConfig.instance;
        foreach (var beam in extLaserBulls)
            (beam.damagePerSecond, beam.bossMult) = (config.s3c13dlbd * (config.s3c13dlbpm * PlayerController.Instance.GetLevelBull + 1), config.s3c13dlbpmB);
    }

    /// <summary>With one wing the costume's drone sweeps the whole field before it goes.</summary>
    IEnumerator<Wait> Leave()
    {
        yield return lifeTime;
        if (isExt && Ship is { IsDeath: false } && Ship.GetWingEquipedID() == WingOfTop)
        {
            anim.Play(LongSpin, 0);
            // Sends it to the middle, at posY instead of posYExt; the flag set next stops
            // RandomizeMovePos from choosing another place during the spin.
            movePos = new(0, posY);
            isExtAnimPlaying = true;
            yield return SpinLasts;
            isExtAnimPlaying = false;
        }
        Despawn(false);
    }
}
