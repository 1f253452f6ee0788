namespace Torvane;

/// <summary>A pickup: more power, the super power, or another ship. It falls until the ship touches it.</summary>
public partial class BonusController : FallingPickup
{
    public const int
        SHIP_1_INDEX = 0, SHIP_2_INDEX = 1, SHIP_3_INDEX = 2, SHIP_4_INDEX = 3, SHIP_5_INDEX = 4,
        SHIP_6_INDEX = 5, SHIP_7_INDEX = 6, SHIP_8_INDEX = 7, SHIP_9_INDEX = 8, SHIP_10_INDEX = 9,
        BULLET_ITEM_INDEX = 10, SUPER_ITEM_INDEX = 11, TWIN_POWER = 12,
        SHIP_11_INDEX = 13, SHIP_12_INDEX = 14, SHIP_13_INDEX = 15, SHIP_14_INDEX = 16, SHIP_15_INDEX = 17,
        SHIP_16_INDEX = 18, SHIP_17_INDEX = 19, SHIP_18_INDEX = 20, SHIP_19_INDEX = 21, SHIP_20_INDEX = 22,
        CHICKEN_ITEM_INDEX = 23;

    const float OutOfReach = -99, EdgeX = 3.7f, WithinX = 3.6f, ShipSpeed = 1.1f, ShipSize = 100;

    // What its template sets.
    public Picture[] sprites = [];           // by kind
    public Picture[] spritesTwinPower = [];  // by the ship that finds it
    public SpriteRenderer render;
    public SceneObject shipRing;             // round a ship
    public SpriteRenderer shipSign;          // whether it is stronger or weaker than the one that is flown
    public float attractSpeed = 15;
    public bool usePool = true;
    public bool useTakeBonusFx = true;
    public Particles psTakeBonus;            // without one the ship's own effect plays

    /// <summary>One of the constants above.</summary>
    public int type;
    public bool super;
    public bool isTrialShip;

    /// <summary>The skin that comes with a ship; -1 is the player's own choice.</summary>
    public int forcedSkin = -1;

    /// <summary>Nobody can take it yet.</summary>
    public bool isProtected;

    /// <summary>From this height down it flies to the ship.</summary>
    public float forceAttractY = OutOfReach;
    public bool isMoveToPlayer;
    public Vector2 velocity, attractDir;

    public Transform mTransform;

    PlayerController mPlayerController => PlayerController.Instance;

    Player mPlayer => Player.Instance;

    public static bool IsShip(int type) => type is >= SHIP_1_INDEX and <= SHIP_10_INDEX or >= SHIP_11_INDEX and <= SHIP_20_INDEX;

    protected override void OnWake()
    {
        render ??= InChildren<SpriteRenderer>(inactive: true);
        mTransform = Transform;
    }

    protected override float LowestY => -9;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        isProtected = false;
        // A ship that is evolved would be lost to whatever drops beside it. The kind is still that of the last life.
        if (mPlayer == null || mPlayer.evolve_currentActiveTime <= 0 || type > SHIP_10_INDEX || WKPlayerAI.isEnabled)
            return;
        isProtected = true;
        After(mPlayerController.typeBull == SHIP_8_INDEX ? 1 : 0.5f, Unprotect);
    }

    protected override Vector2 Steer()
    {
        if (mTransform.Position.Y <= forceAttractY)
            MoveToPlayer();
        if (isMoveToPlayer && mPlayer != null)
        {
            attractDir = WKUtils.Normalized(mPlayer.Transform.Position - mTransform.Position);
            velocity += (attractDir * attractSpeed - velocity) * Math.Clamp(attractSpeed * Time.Delta, 0, 1);
        }
        else
            velocity = new(0, IsShip(type) ? -speed * ShipSpeed : -speed);
        return velocity;
    }

    protected override void Miss()
    {
        if (type is >= SHIP_1_INDEX and <= SHIP_10_INDEX)
            Battle?.ExpertItem_OnConditionTriggered(ExpertItem_ConditionId.OnShipDropSkipped);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        Cancel(Unprotect);
        isMoveToPlayer = false;
        forceAttractY = OutOfReach;
    }

    protected override void Take()
    {
        if (!isProtected)
            ApplyBonus();
    }

    // It was touched while it was protected.
    protected override void OnContactStay(Collider other) => OnContactEnter(other);

    /// <summary>Gives it its kind and look. Whoever takes it from the pool calls this at once.</summary>
    public virtual void SetType(int typeBonus, bool isTrailShip, int forcedSkin)
    {
        this.forcedSkin = forcedSkin;
        isTrialShip = isTrailShip;
        if (Battle is { } battle)
            battle.lastBonusDropped = this;
        super = typeBonus == SUPER_ITEM_INDEX;
        if (typeBonus is not (BULLET_ITEM_INDEX or SUPER_ITEM_INDEX or TWIN_POWER or CHICKEN_ITEM_INDEX))
            CountShip(typeBonus);
        type = typeBonus == BULLET_ITEM_INDEX && IsTwinPower() ? TWIN_POWER : typeBonus;
        ShowKind();
        var at = mTransform.Position;
        if (Math.Abs(at.X) >= EdgeX)
            mTransform.Position = at with { X = Math.Sign(at.X) * WithinX };
        if (type != CHICKEN_ITEM_INDEX)
            UIPvpMatchSummary.AddEvent(PvpSumEventType.Drop, type);
    }

    /// <summary>Makes it the super power.</summary>
    public void SuperPower()
    {
        super = true;
        type = SUPER_ITEM_INDEX;
        ShowKind();
    }

    public void MoveToPlayer() => isMoveToPlayer = true;

    /// <summary>A ship comes with the upgrades that the player gave it, which may be none.</summary>
    internal void CompareShip()
    {
        const float Much = 1.2f;
        if (shipSign == null)
            return;
        var change = IsShip(type) && !isTrialShip && mPlayerController is { } gun && gun != null
            ? gun.StrengthOf(ShipTaken + 1) / gun.StrengthOf(gun.typeBull + 1)
            : 1;
        shipSign.Host.SetActive(change is < 1 / Much or > Much);
        shipSign.Picture = Atlas.Load(change < 1 ? "pickups/weaker" : "pickups/stronger");
    }

    /// <summary>The ship into which it turns the one that is flown, from 0.</summary>
    int ShipTaken =>
        MayMerge && GetTargetOwnedMergeShip([mPlayerController.typeBull, type]) is >= 0 and var merged && ItemManager.GetShipUsePvP(merged + 1) == 1
            ? merged
            : ShipOf(type);

    static int ShipOf(int kind) => kind < SHIP_11_INDEX ? kind : kind - 3;

    void Unprotect() => isProtected = false;

    static void CountShip(int kind)
    {
        const int Merged = 10;
        var counts = GAMESTATE.turnDropSpaceShip;
        var slot = kind < SHIP_11_INDEX ? kind : Merged;
        if (slot >= 0 && slot < counts.Length)
            counts[slot]++;
        else
            Log.Error($"GAMESTATE.turnDropSpaceShip.Length = {counts.Length} typeBonus = {kind}");
    }

    /// <summary>Ships on trial often find two levels at once, and ships that have learned it now and then.</summary>
    bool IsTwinPower()
    {
        if (mPlayerController == null)
            return false;
        if (ItemManager.shipTryNow > 0 && ShipConfig.instance.tryMax > 0 && Rand.Value < 0.7f)
            return true;
        var ship = mPlayerController.typeBull + 1;
        if (ItemManager.GetTwinPower(ship) != 1)
            return false;
        var chance = (DecodeData.Get(GAMESTATE.LIMIT_POWER2 + ship) + 8) * (1 + 0.01f * TechManager.GetTechStat(TechID.POWER_OF_REVIVAL));
        return Rand.Range(0, 100) < chance;
    }

    void ShowKind()
    {
        render.Transform.LocalScale = Vector2.One;
        if (type == TWIN_POWER)
            render.Picture = spritesTwinPower.ElementAtOrDefault(mPlayerController != null ? mPlayerController.typeBull : 0) ?? spritesTwinPower[0];
        else if (type >= 0 && type < sprites.Length)
            render.Picture = sprites[type];
        if (shipRing != null)
            shipRing.SetActive(IsShip(type));
        CompareShip();
        if (!IsShip(type))
            return;
        if (Battle is { } battle)
        {
            battle.numWavesNoShip = 0;
            battle.droppedShipInWave = true;
        }
        var ship = ShipOf(type) + 1;
        var skin = forcedSkin >= 0 ? forcedSkin : ItemManager.GetSpaceshipSkinIndex(ship);
        if (skin > 0 || forcedSkin >= 0)
            render.Picture = IconConfig.GetShipSkinSprite(ship, skin);
        // All ships are shown in one size.
        var size = render.Picture.Size;
        if (size.X + size.Y > 0)
            render.Transform.LocalScale = new(ShipSize / ((size.X + size.Y) / 2));
    }
}
