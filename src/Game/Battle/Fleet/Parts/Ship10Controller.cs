namespace Torvane;

/// <summary>
/// The embers of ship 10, and its two lives. In the first they circle the ship and take with them what they touch; the first death of a battle is only a
/// change into the second, in which they fly off as arrows, one by one. It hangs on the ship, so whatever hides that also ends a change that has begun, and
/// it starts anew when the ship comes back.
/// </summary>
public class Ship10Controller : Component
{
    public const int Count = 5;

    const int ArrowBox = 14;
    const float FirstPause = 5, SecondPause = 4, ChangeTime = 1.5f, RabbitWing = 29;

    static readonly string[] skillBulletId =
    [
        "BullPlayer_skill10", "BullPlayer_skill10", "BullPlayer_skill10_2", "BullPlayer_skill10_3",
        "BullPlayer_skill10_4", "BullPlayer_skill10_5", "BullPlayer_skill10_6",
    ];

    /// <summary>By weapon level.</summary>
    public static readonly float[] dmgBall = [10, 15, 20, 25, 30, 35, 40, 45, 50, 55, 60, 65, 70, 75, 80, 90];

    public float[] dmgSkill = dmgBall;
    public float timeSkill = FirstPause;        // between two arrows, and until the embers are back
    public int countBall = Count;
    public bool isRelife;                       // it lives its second life
    public bool rabbitGoLeft;

    // From the skin.
    public SceneObject skillShip10;
    public Animator animShip10, animSkill10;
    public List<SceneObject> ballShip10 = [];

    public SceneObject fxRelife;                // white feathers, for the moment of the change
    public SceneObject fxReborn;                // burns about it in its second life
    public Picture[] ballSprites1 = [], ballSprites2 = [];      // of each life, by skin
    public Sound acLaunchRabbit = "Bounce";

    // Where the beams leave the ship, and through where.
    public Transform posStartLeft, posEndLeft, posStartRight, posEndRight;

    double armedAt;
    Routine guard;

    /// <summary>False for a moment after it has risen. A time, not a switch: nothing can leave it without weapons.</summary>
    public bool isAllowAttack => Time.Now >= armedAt;

    static int Skin => ItemManager.GetSpaceshipSkinIndex(10);

    static int Level => Math.Min(PlayerController.Instance.levelBull, SyncDataUtil.MAX_BULLET);

    protected override void OnEnabled()
    {
        UpdateBallImages();
        animSkill10?.Play("SkillGun10Start", 0);
        armedAt = 0;
        fxRelife.SetActive(false);
        StopSkill();
        guard = Run(Guard(isEmpty: true));
    }

    public void ActivateSkill()
    {
        DisableSkill();
        skillShip10?.SetActive(true);
    }

    public void DisableSkill()
    {
        skillShip10?.SetActive(false);
        foreach (var ball in ballShip10)
            ball.SetActive(true);
        countBall = Count;
    }

    public void ReStartSkill()
    {
        skillShip10?.SetActive(true);
        Halt(guard);
        guard = Run(Guard(isEmpty: false));
    }

    public void StopSkill() => HaltAll();

    public void CheckBallState()
    {
        if (countBall < 1)
            skillShip10?.SetActive(false);
    }

    /// <summary>Its second life.</summary>
    public void ChangeLife()
    {
        StopSkill();
        timeSkill = SecondPause;
        if (!isRelife)
        {
            isRelife = true;
            Player.Instance?.GetWingEquipedID();
        }
        UpdateBallImages();
        armedAt = Time.Now + ChangeTime;
        fxRelife.SetActive(false);
        fxRelife.SetActive(true);
        Run(Rise());
        animShip10?.Play("Morph", 0);
        ReStartSkill();
    }

    public void UpdateBallImages()
    {
        fxReborn.SetActive(isRelife);
        var pictures = isRelife ? ballSprites2 : ballSprites1;
        var costume = WKShipSkin.instance?.ship10ballsprites;
        var picture = costume == null ? pictures[Math.Min(Skin, pictures.Length - 1)] : isRelife ? costume.subRelife : costume.subNormal;
        foreach (var ball in ballShip10)
            ball.Get<SpriteRenderer>().Picture = picture;
    }

    /// <summary>An ember flies off as an arrow, which breaks enemy bullets.</summary>
    public void FireSkill(Vector2 position, float damage)
    {
        const float Speed = 17, ByUpgrade = 0.045f;
        var skin = Skin;
        var arrow = PoolUtils.Spawn<BulletController>(skillBulletId[Math.Min(skin, skillBulletId.Length - 1)], position);
        arrow.setBull(-1, ArrowBox, damage * (1 + ByUpgrade * DecodeData.Get("PowerUpShipDC2" + 10)), Speed, type: BulletController.BULLET_SKILL10);
        arrow.mSpriteRenderer.Picture = BulletController.OfSkin(WKBulletConfig.instance.ship10_bullArrow_sprites, 10);
        if (Player.Instance.equippedWingId == RabbitWing)
            LaunchRabbit(damage);
    }

    void LaunchRabbit(float damage)
    {
        var config = ShipConfig.instance;
        var rabbit = PoolUtils.Spawn<ElectricRabbit>("BullPlayer_ElectricRabbit", Transform.Position, config.s10c12sa[rabbitGoLeft ? 0 : 1]);
        rabbitGoLeft = !rabbitGoLeft;
        rabbit.Launch(config.s10c12dm * damage, config.s10c12bs, config.s10c12mb, config.s10c12mj, config.s10c12ch);
        SoundManager.Instance.PlaySoundFx(acLaunchRabbit);
    }

    /// <param name="isEmpty">All embers are gone. They come back after a while.</param>
    IEnumerator<Wait> Guard(bool isEmpty)
    {
        while (true)
        {
            if (isEmpty)
            {
                DisableSkill();
                yield return timeSkill;
                skillShip10?.SetActive(true);
            }
            yield return timeSkill;
            if (isRelife && GameManager.isPlaying && ballShip10.Find(static ball => ball.Active) is { } ember)
            {
                FireSkill(ember.Transform.Position, dmgSkill[Level]);
                ember.SetActive(false);
                countBall--;
            }
            isEmpty = countBall < 1;
        }
    }

    static IEnumerator<Wait> Rise()
    {
        SoundManager.Instance.PlaySoundFx("Bomb+1");
        yield return 0.35f;
        SoundManager.Instance.PlaySoundFx("Transform10");
    }
}
