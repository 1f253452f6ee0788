/*
 * Drives the blades of ship 13 in a cycle that starts itself again. Fire_Blade13 sets the times,
 * marks the cycle in isBladeAttack and runs Strike, which swings the blades in turn, has
 * BladeSkill13 spawn a crescent per stroke, rests and calls Fire_Blade13 once more. GetBlades13
 * has to fetch the blades before ActiveBlade13 can show them, and Fire_Blade13 looks at the right
 * one to choose between one blade and two.
 */
namespace Torvane;

/// <summary>The two free blades of ship 13. They strike a few times in a row, each stroke lets a crescent go, and then they rest.</summary>
public partial class PlayerController
{
    const float Resting = 4;

    static readonly Picture[] crescents = ShipModel.OfSkins("ship13-crescent");

    public BladeShip13 blade13Left, blade13Right;
    public Routine corFire13;
    public bool isBladeAttack;

    // Of the present cycle; seconds.
    public int countHit13 = 2;
    public float timeCooldown13Start = 1, timeFire13 = 0.1f, timeCooldown13 = 1, timeCooldown13Loop = Resting;

    /// <summary>Where the extra shot of the evolved ship 7 starts.</summary>
    public Transform evolve7_bullOri;

    Template _s13k4augBladeSkillPrefab;

    /// <summary>What an augmented blade leaves where it hits.</summary>
    public Template s13k4augBladeSkillPrefab => _s13k4augBladeSkillPrefab ??= Content.Load("WK/BladeShip13AugSkill");

    public void GetBlades13()
    {
        if (MiniShipManager.instance == null)
            return;
        blade13Left = MiniShipManager.instance.blade13Left;
        blade13Right = MiniShipManager.instance.blade13Right;
    }

    /// <summary>Each evolve level, and the super power, bring one more.</summary>
    public void ActiveBlade13(bool isActive, int lvBull)
    {
        // Switching off hides only what the evolve level does not give: at level 1 the left blade
        // stays and the right one goes, from level 2 on both stay. The cycle stops all the same.
        var isSuper = lvBull == SUPER_LEVEL_BULL;
        Show(blade13Left, isSuper || EvolveLevel > 0, EvolveLevel == 0);
        Show(blade13Right, isSuper || EvolveLevel > 1, EvolveLevel <= 1);
        if (!isActive)
            StopBlade13();

        void Show(BladeShip13 blade, bool shows, bool hides)
        {
            if (blade == null)
                return;
            if (isActive && shows)
                blade.Host.SetActive(true);
            else if (!isActive && hides)
                blade.Host.SetActive(false);
        }
    }

    /// <summary>Begins a cycle, unless one runs.</summary>
    public void Fire_Blade13(int lvBull)
    {
        if (isBladeAttack)
            return;
        Halt(corFire13);
        // Chosen once for the cycle, so a right blade that appears while it runs strikes from the
        // next one on.
        var hasTwo = blade13Right is { Host.Active: true };
        WKDebug.Log(DevId.Quessa, hasTwo ? "-----------Blade_Active2" : "------------Blade_Active1");
        SetCooldownSkill13(lvBull);
        isBladeAttack = true;
        corFire13 = Run(hasTwo ? Wait2BladeAttack13(lvBull) : Wait1BladeAttack13(lvBull));
    }

    public void SetCooldownSkill13(int lvBull)
    {
        const int Quicker = 1;
        // At weapon level 10 this is 7 - 1.25 = 5.75 s, and at evolve level 2 the gap is 0.4 - 0.2
        // = 0.2 s. Evolved or super is tested first and overrides both.
        var rest = 7 - 0.125f * lvBull;
        if (IsEvolved)
            WKDebug.Log(DevId.Quessa, "SetCooldownSkill13 Evolve");
        (countHit13, timeCooldown13Loop, timeCooldown13) = IsEvolved || lvBull == SUPER_LEVEL_BULL ? (6, Resting, 0.1f)
            : EvolveLevel switch { 1 => (2, rest, 1), >= 2 => (4, rest, 0.4f - lvBull / 50f), _ => (countHit13, 5.5f, 0.2f) };
        if (Ship13Skin != Quicker)
            return;
        // Both times were set anew above, so the factor does not pile up from cycle to cycle: 4 s
        // becomes 3.4 s.
        timeCooldown13Loop *= 0.85f;
        timeCooldown13 *= 0.85f;
    }

    public void StopBlade13()
    {
        Halt(corFire13);
        isBladeAttack = false;
    }

    public IEnumerator<Wait> Wait1BladeAttack13(int lvBull) => Strike(lvBull, blade13Left);

    public IEnumerator<Wait> Wait2BladeAttack13(int lvBull) => Strike(lvBull, blade13Left, blade13Right);

    /// <summary>A blade lets a crescent go.</summary>
    public void BladeSkill13(Transform posFire)
    {
        const int ChainSkin = 4, CrescentBox = 9;
        const float Weight = 2.5f, Speed = 25, SuperSpeed = 30;
        var skin = Ship13Skin;
        // Where strength counts, ShotDamage already holds the upgrades through PowerMult, and 1
        // keeps them from counting twice. Elsewhere PowerMult yields 1, and PowerOfBlades brings
        // them in.
        var power = BattleMode.Current.Brings(Belonging.Strength) ? 1 : PowerOfBlades;
        var damage = ShotDamage(13, bullet13MainDamage[levelBull] * Weight) * power * (super ? dmgSuperWing : 1) * Evolved13;
        var crescent = PoolUtils.Spawn<BulletController>("BulletBlade13", posFire.Position);
        if (crescent.Get<BulletBlade13>() is { chainLightningBox: { } chain })
        {
            var config = ShipConfig.instance;
            // Written for every skin, off as well as on, since a crescent from the pool may keep
            // earlier settings.
            chain.isEnabled = skin == ChainSkin;
            (chain.chance, chain.maxJumps, chain.damage) = (config.s13k4ch, config.s13k4mj, damage * config.s13k4cldm);
        }
        crescent.customImpactTemplate = WKShipSkin.instance is { shipIndex: Ship13, skinIndex: ChainSkin, isAugmented: true } ? s13k4augBladeSkillPrefab : null;
        crescent.setBull(-1, CrescentBox, damage, super ? SuperSpeed : Speed, type: BulletController.BULLET_BLADE_13);
        crescent.mSpriteRenderer.Picture = BulletController.OfSkin(crescents, 13);
        SoundManager.Instance.PlaySoundFx(GAMESTATE.SOUND_SHIP13_BLADE);
    }

    /// <summary>They keep what upgrades give them also where the ship's own shots do not.</summary>
    float PowerOfBlades => 1 + bull_upgrMultPer[13] * GetLevelPower(13);

    IEnumerator<Wait> Strike(int lvBull, params BladeShip13[] blades)
    {
        yield return timeCooldown13Start;
        for (var hit = 0; hit < countHit13; hit++)
            foreach (var blade in blades)
            {
                // A banned stroke is lost, not put off. countHit13 counts rounds, so two blades at
                // 4 make up to 8 strokes.
                if (!CheckShootBanned())
                {
                    blade.BladeAttackAnim();
                    yield return timeFire13;
                    BladeSkill13(blade.Transform);
                }
                yield return timeCooldown13;
            }
        yield return timeCooldown13Loop;
        // Has to come before the call, which returns at once while the flag is set and would end
        // the cycle for good.
        isBladeAttack = false;
        Fire_Blade13(lvBull); // with the level that it began with, until it is stopped
    }
}
