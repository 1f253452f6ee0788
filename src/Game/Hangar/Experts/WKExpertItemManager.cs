namespace Torvane;

/// <summary>The expert items that exist, and the pair that the present ship carries.</summary>
public static partial class WKExpertItemManager
{
    public const int MAX_EQUIP_SLOTS = 2, RARITY_COUNT = 4;

    public static readonly List<ExpertItemInfo> expertItemInfos = ExpertItemCatalogue.Items;

    /// <summary>Those that the player can get.</summary>
    public static readonly List<ExpertItemInfo> readyExpertItemInfos = expertItemInfos.FindAll(static item => item.ready);

    public static readonly Dictionary<ExpertItemId, ExpertItemInfo> expertItemInfoDic = expertItemInfos.ToDictionary(static item => item.itemId);

    public static ExpertItem[] equippedExpertItems = new ExpertItem[MAX_EQUIP_SLOTS];

    /// <summary>On every chance roll of an item.</summary>
    public static float chanceMult = 1;

    public const float missileBarrageBaseDmg = 30;

    public static Picture missileBarrageSprite => Atlas.Load("bullets/rocket");

    static WKLaser piercingLaser;
    static WKSpinShield spinShield;

    /// <summary>Rises from the ship and goes along with it until it is stopped.</summary>
    /// <param name="hpPercPerSec">The share of its health that a target loses in a second.</param>
    public static void FirePiercingLaser(float hpPercPerSec, float width)
    {
        if (piercingLaser == null)
            piercingLaser = PoolUtils.Spawn<WKLaser>("PiercingLaser", Player.Instance.Transform.Position);
        piercingLaser.Get<WKAttachTransform>().target = Player.Instance.Transform;
        (piercingLaser.dps, piercingLaser.hpPercPerSec, piercingLaser.bossMult, piercingLaser.line.Width) = (0, hpPercPerSec, 0.1f, width);
        piercingLaser.Host.SetActive(true);
        piercingLaser.anim.Play("Open", 0);
    }

    public static void StopPiercingLaser()
    {
        if (piercingLaser == null)
            return;
        piercingLaser.anim.Play("Close", 0);
        piercingLaser.isFiring = false;
    }

    public static void ActivateSpinShield(int numShields)
    {
        if (spinShield == null)
            spinShield = PoolUtils.Spawn<WKSpinShield>("SpinShield", Player.Instance.Transform.Position);
        spinShield.Get<WKAttachTransform>().target = Player.Instance.Transform;
        spinShield.SetNumShields(numShields);
        spinShield.Host.SetActive(true);
    }

    public static void StopSpinShield()
    {
        if (spinShield != null)
            spinShield.Host.SetActive(false);
    }
}
