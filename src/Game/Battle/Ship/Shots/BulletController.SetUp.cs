namespace Torvane;

/// <summary>Setting a shot up, right after it was taken from the pool.</summary>
public partial class BulletController
{
    const int Ship7Main = 20, HeavyShip8 = 30, BoxOfShip7 = 8;
    const float UsualTurn = 15;

    /// <summary>The damage talent in steps of a twentieth, for all shots of a battle; -1 is not yet known.</summary>
    public static float dameCard = -1;

    public float speed;

    /// <summary>The configured box that it was given. The circle of its own hit test is as wide.</summary>
    public BoxCollider baseBox;

    static float TalentCard => ItemManager.GetTalentLevel(TalentID.DAMAGE) / 3f;

    /// <param name="img">A picture of the common list; below 1 the caller gives it one.</param>
    /// <param name="dir">A target makes it homing.</param>
    public void setBull(int img, int box, float damage, float sp, Transform dir = null, int type = 0, int levelBullet = 0,
        float dmgPercentagePerBoss = 0, float dmgPercentagePerEnemy = 0, float damagePerEnemy = 0, int sortOrder = DEFAULT_SORTORDER,
        bool reHitSameTarget = true, DamageType dmgType = DamageType._NONE, bool alwaysSeekTarget = false, bool isInviBull = false,
        float nonVelSpeed = 0)
    {
        this.reHitSameTarget = reHitSameTarget;
        this.alwaysSeekTarget = alwaysSeekTarget;
        if (nonVelSpeed > 0)
            this.nonVelSpeed = nonVelSpeed;
        hitTargets.Clear();
        isSkill10 = false;
        InvisibleBullet = isInviBull;
        if (mSpriteRenderer != null)
        {
            mSpriteRenderer.Picture = img < 1 ? null : WKBulletConfig.instance.imageBull[img];
            mSpriteRenderer.Order = sortOrder;
        }
        SetCol(box);
        this.dmgPercentagePerBoss = dmgPercentagePerBoss;
        this.dmgPercentagePerEnemy = dmgPercentagePerEnemy;
        dmgPerEnemy = PlayerController.WithTalent(damagePerEnemy);
        Arm(PlayerController.WithTalent(damage), sp, type, dir, dmgType);

        if (type == BULLET_SKILL10)
        {
            isSkill10 = true;
            Follow(PoolUtils.Spawn<WKEffectAttacher>("FxSkill10", mTransform.Position));
            SetVelocity();
        }
        else if (type is NIGHT_MARE or HeavyShip8 && useVelocity)
        {
            // They start slowly and are pulled upwards.
            Fly(0.3f, type == NIGHT_MARE ? -0.05f : -5);
            return;
        }
        if (mRigidbody2D != null && type != BULLET_SKILL10)
            mRigidbody2D.Gravity = 0;
        if (mRigidbody2D != null && !useVelocity)
            mRigidbody2D.Velocity = default;
        if (dir != null || alwaysSeekTarget)
            MoveDir(dir, UsualTurn, 0);
        else
            SetVelocity();
    }

    /// <summary>A drone's shot.</summary>
    public void setBullMini(int img, int box, float damage, float sp, Transform dir, int type, int levelBullet)
    {
        if (mSpriteRenderer != null)
            mSpriteRenderer.Picture = WKBulletConfig.instance.imageBullMini[img];
        SetCol(box);
        CalculateCardDamage(ref damage);
        Arm(damage, sp, type, dir, damageType);
        if (type == BULLET_MINISHIP7)
        {
            const float GrowTime = 1.5f;
            mTransform.LocalScale = oriScale / 20;
            mTransform.ScaleTo(oriScale, GrowTime);
        }
        SetOff(dir, UsualTurn, 0);
    }

    /// <summary>A shot that homes in at a turn rate of its own, or flies straight.</summary>
    public void setBullet(float dmg, float sp, Transform dir = null, int type = 0, float dirMaxDelta = UsualTurn, float offsetRadius = 0,
        DamageType dmgType = DamageType._NONE, bool alwaysSeekTarget = false)
    {
        this.alwaysSeekTarget = alwaysSeekTarget;
        CalculateCardDamage(ref dmg);
        Arm(dmg, sp, type, dir, dmgType);
        if (type == Ship7Main)
            mSpriteRenderer.Picture = OfSkin(WKBulletConfig.instance.ship7_bullMain_sprites, 7);
        SetCol(type == Ship7Main ? BoxOfShip7 : 0);
        SetOff(dir, dirMaxDelta, offsetRadius);
    }

    public void SetShip9Rocket(float dmg, float sp, Transform dir, int type, float dirMaxDelta)
    {
        if (!ItemManager.isPvpFullSkill)
            CalculateCardDamage(ref dmg);
        Arm(dmg, sp, type, dir, damageType);
        mSpriteRenderer.Picture = OfSkin(WKBulletConfig.instance.ship9_bullHoming_sprites, 9);
        SetCol(type == Ship7Main ? BoxOfShip7 : 0);
        SetOff(dir, dirMaxDelta, 0);
    }

    /// <summary>A drone's rocket.</summary>
    public void setBulletRocketMini(int img, float dmg, float sp, Transform dir, float valueScale, int type, float dirMaxDelta)
    {
        if (!ItemManager.isPvpFullSkill)
            CalculateCardDamage(ref dmg);
        Arm(dmg, sp / 2, type, dir, damageType);
        mSpriteRenderer.Picture = WKBulletConfig.instance.imageBullMini[img];
        mTransform.LocalScale = new(valueScale);
        SetCol(0);
        SetOff(dir, dirMaxDelta, 0, straight: 1);
    }

    public void SetDamage(float dmg, bool attachElement)
    {
        CalculateCardDamage(ref dmg);
        if (attachElement)
            AttachElementalBullet(ref dmg);
        this.dmg = dmg;
    }

    /// <summary>Gives it a hit box of the common list. A number beyond the list changes nothing.</summary>
    public void SetCol(int index)
    {
        var boxes = WKBulletConfig.instance.hitBoxes;
        if (index >= boxes.Length)
            return;
        baseBox = boxes[index];
        if (hitBox == null)
            return;
        hitBox.Offset = baseBox.Offset;
        hitBox.Size = baseBox.Size;
        hitBox.On = true;
    }

    /// <summary>Adds what the damage talent and the evolved ships of the player give.</summary>
    public static void CalculateCardDamage(ref float damage)
    {
        const float MostSteps = 4;
        if (dameCard == -1)
            dameCard = TalentCard;
        if (dameCard > MostSteps || !BattleMode.Current.Brings(Belonging.Talents))
            dameCard = 0;
        if (SurvivalItemController.applyDamageCard != 0)
            dameCard = SurvivalItemController.applyDamageCard;
        var rank = PlayerController.Instance != null ? PlayerController.Instance.rankEvolve : 0;
        damage += damage / 20 * dameCard + damage * rank / 100;
    }

    /// <summary>The picture for the skin that a ship wears.</summary>
    public static Picture OfSkin(Picture[] pictures, int ship) => pictures[Math.Min(ItemManager.GetSpaceshipSkinIndex(ship), pictures.Length - 1)];

    void Arm(float damage, float sp, int type, Transform target, DamageType kind)
    {
        damageType = target != null ? DamageType.Homing : kind;
        AttachElementalBullet(ref damage);
        dmg = damage;
        speed = sp;
        typeBull = type;
    }
}
