namespace Torvane;

/// <summary>
/// A power of the ship in the roguelite mode. One that fires stands in a template
/// of its own, named "Run/TwinPiercer" after its class, and may bring its objects
/// along; its figures are the row of that name in content/tuning/RunArms.tsv.
/// </summary>
public abstract class RaduvizoZSkill : Component
{
    public enum TYPE { NONE, ACTIVE, PASSIVE, WEAPON, TALENT }

    public const string ENEMY_LAYER = "Enemy", PLAYER_LAYER = "Player", PLAYER_BULLET_LAYER = "PlayerBullet", ENEMY_BULLET_LAYER = "EnemyBullet";
    public const int MAX_LEVEL = 5;

    /// <summary>From the speed of a skill's figures to that of a body.</summary>
    public const float AMPLIFY_SPEED = 0.5f;

    static readonly float[] sfxBurstFirePitchR = [0.9f, 1.1f];

    public ObjectContainer objCon;
    public Sound[] acFire = [];
    public int[] sfxBurstFireLvl = [1, 1, 2, 2, 3];
    public float sfxBurstFireGap = 0.05f;
    public WKAudioHelper audioHelper;

    /// <summary>All the damage that it has done in this run, its statuses and blasts included.</summary>
    public float Dealt;

    protected Action updateProperty;
    protected int skillLevel;
    protected bool isCoolDownChange;
    protected float amplifyDamage = 1;

    /// <summary>The class whose own steps for each level count, where one skill is built on another.</summary>
    protected Type skillIdType;

    RaduvizoZSkillSO skillData;

    public virtual TYPE SkillType => TYPE.ACTIVE;

    protected RaduvizoZSkillSO SkillData
    {
        get => skillData ??= RaduvizoZSkillSO.Read(Arm, SkillType);
        set => skillData = value;
    }

    public RaduvizoZSkillSO Data => SkillData;

    public CardData CardData => SkillData.CardData;

    public Action UpdateProperty => updateProperty;

    public bool IsCoolDownChange
    {
        get => isCoolDownChange;
        set => isCoolDownChange = value;
    }

    public virtual int Id => 0;

    /// <summary>0 is not owned. What has its own steps for each level overrides this and calls the base first.</summary>
    public virtual int SkillLevel
    {
        get => skillLevel;
        set
        {
            isCoolDownChange |= value != skillLevel;
            skillLevel = value;
            SkillData.Level = Math.Max(0, value - 1);
        }
    }

    public virtual float DPS => SkillData.Damage * amplifyDamage / SkillData.CoolDown;

    /// <summary>Its name in the tables: that of its class, without the ending.</summary>
    public string Arm =>
        SkillType == TYPE.TALENT ? GetType().Name.Replace("TalentSkill", "") : GetType().Name.Replace("Skill", "").Replace("Weapon", "");

    /// <summary>Binds the skill to the ship, once, before the first wave.</summary>
    public abstract void Initialize(Transform characterTF);

    /// <summary>Arms it: starts its clock, or listens.</summary>
    public abstract void SkillExecute();

    public virtual void BeginPhase() { }

    public virtual void EndPhase() { }

    /// <summary>One use. A change of level or cooldown counts from here on.</summary>
    public virtual void SkillActivation()
    {
        if (acFire.Length > 0)
            SoundManager.Instance.PlayBurstSfx(acFire, sfxBurstFireLvl[SkillData.Level], sfxBurstFireGap, sfxBurstFirePitchR);
        if (!isCoolDownChange)
            return;
        SkillExecute();
        updateProperty?.Invoke();
        OnActivationLevelUp();
        isCoolDownChange = false;
    }

    /// <summary>Ends all that it does, and takes back what it lent to the ship.</summary>
    public abstract void Stop();

    public virtual void OnActivationLevelUp() { }

    public static void ArrangeObjectInCircle(IReadOnlyList<Transform> objects, float time, float distance)
    {
        for (var i = 0; i < objects.Count; i++)
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(360 / objects.Count * i));
            objects[i].LocalMoveTo(new Vector2(cos, sin) * distance, time);
            objects[i].Host.SetActive(true);
        }
    }

    /// <summary>The scale of an area that has this one at level 1.</summary>
    public float GetAOEIncreasingRate(float initVFXScale) => SkillData.AOERange / SkillData.AOERanges[0] * initVFXScale;
}
