using System.Globalization;

namespace Torvane;

/// <summary>The weapon's level, its cap, and what upgrades and skins add to the damage.</summary>
public partial class PlayerController
{
    const int MostPower = 30, ExtraLevelSkin = 5, AbsorbedLosses = 2;

    /// <summary>Developers' levels by wave.</summary>
    public List<int> testWavePower = [];

    /// <summary>The level that outlasts a change of ships; a ship with a lower cap uses less of it.</summary>
    public int levelBulletSave;
    public Action<int> onChangeLevelBull;
    public bool isTrailShip;

    /// <summary>How often the power of each ship was upgraded.</summary>
    public int[] powerUpgradeLevel = new int[GameManager.ShipCount];

    /// <summary>The upgrades of skins 1 to 7 of the present ship.</summary>
    public int[] skinPowerUpgrade = new int[SyncDataUtil.MAX_SKIN_SHIP_NEW];

    public float damageMult = 1;

    /// <summary>What evolved ships add to every shot, in percent.</summary>
    public float rankEvolve;

    int _levelBull, _pvpLevelBullExtra;

    /// <summary>0 to 15. The super power fires as if it were 16.</summary>
    public int levelBull
    {
        get => TestLevel ?? _levelBull;
        set
        {
            var changed = value != _levelBull;
            _levelBull = value;
            if (changed)
                onChangeLevelBull?.Invoke(value);
            if (Battle != null)
                Battle.ExpertItem_OnConditionTriggered(ExpertItem_ConditionId.OnPowerChange);
        }
    }

    public int GetLevelBull => super ? SUPER_LEVEL_BULL : levelBull;

    public int maxLevelBull => HasFullCap ? SyncDataUtil.MAX_BULLET : CapOf(typeBull + 1);

    public bool isMaxLevelBull => levelBull >= maxLevelBull;

    /// <summary>Levels collected above the cap in live matches.</summary>
    public int pvpLevelBullExtra
    {
        get => _pvpLevelBullExtra;
        set
        {
            _pvpLevelBullExtra = value;
            if (PowerController.Instance != null)
                PowerController.Instance.SetExtraLevel(value);
        }
    }

    static bool HasFullCap => !BattleMode.Current.Brings(Belonging.Strength) && Battle is not { isMasterLeague: true };

    int? TestLevel
    {
        get
        {
            if (WKDebugHotkey.instance == null || !LevelManager.instanceExists || !WKEncryptedData.HasKey("testWavePower"))
                return null;
            if (testWavePower.Count == 0)
            {
                var text = WKEncryptedData.GetString("testWavePower").Replace(" ", "");
                testWavePower = text == "" ? [3, 4, 5, 7, 9, 11, 12, 13, 14, 15]
                    : [.. text.Split(',').Select(level => int.TryParse(level, CultureInfo.InvariantCulture, out var number) ? number : 1)];
            }
            return testWavePower[Math.Min(LevelManager.Instance.waveIndex, testWavePower.Count - 1)] - 1;
        }
    }

    /// <summary>A pickup or an item makes the weapon stronger.</summary>
    public void LevelBullUp(int up)
    {
        var cap = HasFullCap || ItemManager.shipTryNow >= 1 && ShipConfig.instance.tryMax >= 1 ? SyncDataUtil.MAX_BULLET : CapOf(typeBull + 1);
        if (levelBulletSave < cap)
        {
            // Only the saved level is held against the cap, so several levels at once may carry the weapon a little beyond it.
            levelBull = Math.Min(levelBull + up, SyncDataUtil.MAX_BULLET);
            levelBulletSave += up;
            if (BattleMode.Current.OwnDrone > 0)
                player.RaiseDronePower();
        }
        else
        {
            if (CollectsExtraLevels())
                pvpLevelBullExtra += up + levelBull - cap;
            levelBull = cap;
        }
        if (up > 0 && UpdateProfileBehaviour.config.barrVer == 5 && UIGameplay.instance != null)
            UIGameplay.instance.AddBarrierOnPowerPickup(up);
    }

    /// <summary>Takes another ship's weapon up, at the saved level as far as that ship can use it.</summary>
    public void UpdateLevelBull(int type, bool isTrailShip)
    {
        this.isTrailShip = isTrailShip;
        if (typeBull < GAMESTATE.turnDropSpaceShip.Length)
            GAMESTATE.turnDropSpaceShip[typeBull] = 0;
        typeBull = type;
        levelBull = LevelOf(type + 1);
    }

    /// <summary>The weapon loses power; one squad of pilots prevents that twice.</summary>
    public void DownBull(int levelb)
    {
        if (UIGameplay.Squad == PilotSquad.AirForce && Battle != null && Battle.countDieLostPower < AbsorbedLosses)
        {
            Battle.countDieLostPower++;
            return;
        }
        levelBull = levelBulletSave = levelb;
    }

    /// <param name="shipIndex">The ship's number, from 1.</param>
    public int GetLevelPower(int shipIndex) =>
        ShipConfig.instance.tryMax > 0 && ItemManager.shipTryNow > 0 ? SyncDataUtil.POWER : powerUpgradeLevel[shipIndex - 1];

    public float GetSkinDamageMult(int ship, int skin)
    {
        if (skin < 1 || skin > skinPowerUpgrade.Length)
            return 1;
        return 1 + SkinDamage(ship, skin, skinPowerUpgrade[skin - 1]) / 100;
    }

    /// <summary>What a skin of this level adds to the damage that the ship began with, in percent.</summary>
    public static float SkinDamage(int ship, int skin, int level) => skinDmgMultAdd[Math.Min(ship, skinDmgMultAdd.Length) - 1][skin] * (50 + 5 * level);

    /// <summary>The skin of the present ship, or -1 where there is no such ship.</summary>
    public int GetCurrentShipSkin() => typeBull is >= 0 and < GameManager.ShipCount ? ItemManager.GetSpaceshipSkinIndex(typeBull + 1) : -1;

    /// <summary>
    /// What a shot of a ship carries: its weight in the volley times the ship's base, power, level, tuning and skin.
    /// The patterns add what is their own; the target adds what holds for every hit.
    /// </summary>
    /// <param name="level">Below 0 is the weapon's present level.</param>
    public float ShotDamage(int ship, float weight, int level = -1) =>
        weight * bull_baseDmgMult[ship] * PowerMult(ship) * powerDmgMult[ship][level < 0 ? GetLevelBull : level]
            * OfShip(ShipConfig.instance.shipDmgMul, ship) * GetSkinDamageMult(ship, ItemManager.GetSpaceshipSkinIndex(ship));

    /// <summary>Damage with what the damage talent and the evolved ships add or, where those do not count, a survival card. Bullets ask by themselves.</summary>
    internal static float WithTalent(float damage)
    {
        if (!BattleMode.Current.Brings(Belonging.Strength))
            return damage * (1 + 0.01f * SurvivalItemController.DamageStep * SurvivalItemController.applyDamageCard);
        BulletController.CalculateCardDamage(ref damage);
        return damage;
    }

    /// <summary>How strong a ship is in this battle beside the others: by its kind, and by what the player's upgrades make of it.</summary>
    /// <param name="ship">Its number, from 1.</param>
    public float StrengthOf(int ship)
    {
        var skin = ItemManager.GetSpaceshipSkinIndex(ship);
        var ofSkin = skin < 1 ? 0 : SkinDamage(ship, skin, ItemManager.upgradeSkin[skin - 1][ship - 1]);
        return damageOfKind[ship - 1] * PowerMult(ship) * (1 + LevelOf(ship)) * (1 + ofSkin / 100)
            * (1 + BattleGearManager.GetCurrentStrength(ship - 1, BattleGearType.DMG) / 100);
    }

    /// <summary>The level at which the weapon of a ship goes on.</summary>
    int LevelOf(int ship) => BattleMode.Current.KeepsWeaponLevel ? levelBull : Math.Min(levelBulletSave, CapOf(ship));

    /// <summary>What the power of a ship makes of its shots, where the battle lets it count.</summary>
    float PowerMult(int ship) => bull_upgrMultPer[ship] * (BattleMode.Current.Brings(Belonging.Strength) ? GetLevelPower(ship) : 0) + 1;

    /// <summary>What the evolve form of a ship adds to its shots.</summary>
    static float EvolveDamage(int ship, float mult) => mult * OfShip(ShipConfig.instance.shipEvoDmgMul, ship);

    static float OfShip(float[] tuning, int ship) => ship <= tuning.Length ? tuning[ship - 1] : 1;

    /// <summary>The highest level of a ship's weapon, which the player can raise.</summary>
    public static int CapOf(int ship) => SyncDataUtil.START_BULLET + DecodeData.Get(GAMESTATE.LIMIT_POWER2 + ship);

    void LoadPowerUpgrades()
    {
        for (var ship = 1; ship <= powerUpgradeLevel.Length; ship++)
            powerUpgradeLevel[ship - 1] = Math.Clamp(DecodeData.Get("PowerUpShipDC2" + ship), 0, MostPower);
    }

    /// <summary>Ship 10 in one of its skins goes on collecting where it meets other players' skills.</summary>
    bool CollectsExtraLevels() =>
        typeBull == Ship10 && ItemManager.GetSpaceshipSkinIndex(10) == ExtraLevelSkin &&
        (BattleMode.Current.SendsAttacks || ItemManager.skinTryNow != 0 || WKBossController.instances is [{ hasPvpSkills: true }, ..]);
}
