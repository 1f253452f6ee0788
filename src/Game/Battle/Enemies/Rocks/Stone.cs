namespace Torvane;

/// <summary>
/// A rock that falls through the field, or a chicken that a wave has placed: how it is set up, falls and goes. What hits it and what it drops
/// have files of their own. Its looks are three, from small to large.
/// </summary>
public partial class Stone : Component
{
    const float Bottom = -8, ChickenFiresFrom = 8, BurstAbove = -4, BurstDistance = 3;

    /// <summary>The level or wave from which some explode.</summary>
    public const int FirstExploding = 80;

    const int Large = 3;

    // From its template.
    public bool chicken, chickenFire;
    public bool hasOneLook;                // its size stays as it was built
    public SpriteRenderer spriteRenderer;
    public Picture[] sprites = [];         // two for each look
    public Collider[] bCol2D = [];         // one for each look
    public SceneObject[] effectSub = [];
    public SceneObject fxIronStone;
    public WKPlaySoundOnHit ironSound;
    public Picture sprIronStone, sprIronExplose;
    public QorShotCtrl fireSpecial, fireStoneExplose, fireSpecialEnemyStone;

    // Its present life.
    public float hp = 1, maxHp;
    public float speed = 3;
    public int percentBonus, pointForDie;
    public bool isIron;                    // no bullet hurts it
    public bool isExplose;                 // bursts into bullets
    public float randomFireSpecial = -1, maxFireSpecial;
    public float randomIronStone = -1, maxIronStone;
    public float randomExploseStone = -1, maxExploseStone;
    public int waveIndex;
    public float distanceToPlayer;
    public bool addedToAliveStones;

    /// <summary>Takes what only the weapons of the roguelite mode do.</summary>
    public StoneXImpact Impact { get; private set; }

    /// <summary>The collider of its present look.</summary>
    public Collider hitBox => Array.Find(bCol2D, static look => look.On) ?? Get<Collider>();

    public bool isInsideScreen => GameManager.IsInsideScreen(Transform.Position);

    static GameManager Battle => GameManager.Instance;

    static PlayerController Weapons => PlayerController.Instance;

    protected override void OnWake()
    {
        WakeDrops();
        Impact = Host.GetOrAddComponent<StoneXImpact>();
        Impact.stone = this;
        if (!chicken)
            return;
        speed *= 2;
        ConfigHPForPvP();
    }

    protected override void OnEnabled()
    {
        Init();
        if (chicken)
            After(0.1f, StartAnim);
        else
            CheckStoneSpecial();
        if (addedToAliveStones)
            return;
        GameManager.aliveStones.AddDistinct(this);
        addedToAliveStones = true;
    }

    protected override void OnDisabled()
    {
        isIron = isExplose = false;
        GameManager.aliveStones.Remove(this);
        addedToAliveStones = false;
    }

    protected override void OnFrame()
    {
        if (GameManager.state != GameManager.State.Playing)
            return;
        var fall = chicken ? speed : speed + 2 * GameManager.difficultLevelCampaign;
        Transform.Position -= Transform.Up * (fall * Time.Delta);
        var height = Transform.LocalPosition.Y;
        if (chicken && chickenFire && height <= ChickenFiresFrom && fireSpecialEnemyStone != null)
            fireSpecialEnemyStone.Host.SetActive(true);
        if (height <= Bottom)
            Destroy();
    }

    /// <param name="type">1 to 3; anything else is one of the smaller two.</param>
    public void SetInfo(int type, float hp, float speed, bool isDrop, int percentDrop, int point, bool isIron, bool isExplose)
    {
        if (type is < 1 or > Large)
            type = Rand.Range(1, Large);
        maxHp = hp;
        this.hp = hp;
        BattleMode.Current.Harden(this, LevelManager.instanceExists ? LevelManager.Instance.coutWave : 0);
        this.speed = speed;
        percentBonus = percentDrop;
        pointForDie = point;
        (this.isIron, this.isExplose) = (isIron, isExplose);
        Init();
        if (isIron)
            BecomeIron();
        else if (isExplose)
            BecomeExploding();
        else if (!chicken)
        {
            CheckStoneSpecial();
            if (type == Large)
                SetIronExploseStone();
        }
        checkStayDmg = false;
        if (hasOneLook || this.isIron || this.isExplose)
            return;
        ShowLook(type - 1, true);
        spriteRenderer.Picture = sprites[Rand.Range(2 * type - 2, 2 * type)];
    }

    /// <summary>Removes it, killed or not.</summary>
    public virtual void Destroy()
    {
        if (chicken)
        {
            Host.Destroy();
            return;
        }
        if (!hasOneLook)
            for (var look = 0; look < bCol2D.Length; look++)
                ShowLook(look, false);
        if (isIron && fxIronStone != null)
            fxIronStone.SetActive(false);
        isIron = false;
        if (maxFireSpecial != 0)
            FireSpecial();
        isExplose = false;
        PoolUtils.Despawn(Transform, false);
        if (Battle != null)
            Battle.totalEnemiesKilled++;
    }

    /// <summary>It may burst as it goes, high enough above the ship.</summary>
    public void FireSpecial()
    {
        if (chicken || Transform.LocalPosition.Y < BurstAbove)
            return;
        randomFireSpecial = Rand.Range(0f, 101f);
        if (randomFireSpecial > maxFireSpecial)
            return;
        if (!isExplose)
        {
            if (fireSpecial != null)
                fireSpecial.StartShotRoutine();
            return;
        }
        distanceToPlayer = Weapons != null ? Vector2.Distance(Transform.Position, Weapons.Transform.Position) : 0;
        if (distanceToPlayer > BurstDistance && fireStoneExplose != null)
            fireStoneExplose.StartShotRoutine();
    }

    public void CheckStoneSpecial() => maxFireSpecial = BattleMode.Current.Rocks(Wave()).Bursts;

    /// <summary>Some large rocks are of iron, or explode.</summary>
    public void SetIronExploseStone()
    {
        (_, maxIronStone, maxExploseStone) = BattleMode.Current.Rocks(Wave());
        randomIronStone = Rand.Range(0f, 100f);
        if (randomIronStone < maxIronStone)
        {
            isIron = true;
            BecomeIron();
            speed = Rand.Range(1.5f * speed, 2 * speed);
            return;
        }
        randomExploseStone = Rand.Range(0f, 100f);
        if (randomExploseStone >= maxExploseStone)
            return;
        isExplose = dropBonus = true;
        percentBonus = 100;
        hp *= 3;
        BecomeExploding();
    }

    /// <summary>The drop is rolled at each showing, and again when its record is known.</summary>
    void Init()
    {
        RollDrop();
        randomFireSpecial = -1;
        maxFireSpecial = 0;
    }

    int Wave() => waveIndex = LevelManager.instanceExists ? LevelManager.Instance.coutWave : 0;

    void BecomeIron()
    {
        fxIronStone.SetActive(true);
        spriteRenderer.Picture = sprIronStone;
        bCol2D[Large - 1].On = true;
    }

    void BecomeExploding()
    {
        maxFireSpecial = 100;
        ShowLook(Large - 1, true);
        spriteRenderer.Picture = sprIronExplose;
    }

    void ShowLook(int look, bool shown)
    {
        bCol2D[look].On = shown;
        effectSub[look].SetActive(shown);
    }
}
