/*
 * Owns which skills the ship has during a run. On waking it gathers the cards and publishes its
 * Post, through which other code adds skills and reports changed bonuses; on being enabled for the
 * first time it initializes all skills, picks the weapon, applies talents and starts firing.
 * AddSkill then grows the player's lists until the end of the game stops and empties them. The
 * weapon is kept in its own field and not in playerSkills, so whatever concerns all skills must
 * handle it separately.
 */
using static Torvane.RaduvizoZ.CONSTANTS;

namespace Torvane;

/// <summary>Carries the ship's skills through a run: gives it its weapon, adds and raises what the player picks, and stops all at the end.</summary>
public partial class RaduvizoZCallSkill : Component
{
    /// <summary>A new skill, by its place among the active ones and, behind them, the passive ones.</summary>
    public static event Action<int> OnAddSkill;

    const float SummaryAfter = 0.5f;

    public static RaduvizoZCallSkill instance;

    /// <summary>All of a kind that the ship has on board.</summary>
    public List<RaduvizoZSkill> weaponSkills = [], activeSkills = [], passiveSkills = [];

    /// <summary>Those of them that may be offered in this run.</summary>
    public List<RaduvizoZSkill> currentActiveSkills = [], currentPassiveSkills = [];

    public ShipTransformController ShipTransformController;

    readonly List<RaduvizoZSkill> playerSkills = [], playerActiveSkills = [], playerPassiveSkills = [];
    readonly List<CardData> allCurrentCardData = [];
    /// <summary>
    /// The skills that now keep the weapon silent; it may fire only while this is empty.
    /// </summary>
    readonly HashSet<RaduvizoZSkill> silencers = [];
    RaduvizoZSkill weapon;
    bool isInitialize, isActiveSkill;

    static ShipStatsManager Ship => ShipStatsManager.Instance;

    public RaduvizoZSkill Weapon => weapon;

    public Post PostInst { get; private set; }

    protected override void OnWake()
    {
        instance = this;
        // Needs the lists already filled. Skills that a talent must open are missing here and join
        // in AddTalentActiveSkill.
        allCurrentCardData.AddRange(weaponSkills.Concat(currentActiveSkills).Concat(currentPassiveSkills).Select(static skill => skill.CardData));
        RaduvizoZEvent.PublishPost(PostInst = new(this));
        RaduvizoZManager.Instance.OnEndGame += RemoveAllSkills;
    }

    protected override void OnEnabled()
    {
        // Being enabled again must not repeat the setup, which would set the passives back to
        // level 0.
        if (isInitialize)
            return;
        isInitialize = true;
        ShipTransformController?.SetShipClass(Ship.shipClass);
        PlayIntroAnim();
        // All skills on board are set up, owned or not, and before any talent gives a level, since
        // a passive's Initialize resets it to 0.
        foreach (var skill in activeSkills.Concat(passiveSkills).Concat(weaponSkills))
            skill.Initialize(Transform);
        // An unknown weapon name falls back to the first weapon; with none on board it stays null,
        // which most steps below allow for.
        weapon = weaponSkills.Find(static skill => skill.CardData.WeaponName == Ship.Weapon) ?? weaponSkills.FirstOrDefault();
        weapon?.UpdateProperty?.Invoke();
        AddTalentActiveSkill();
        AddTalentSkills();
        StartAllSkills();
    }

    protected override void OnDestroyed()
    {
        RaduvizoZEvent.RemovePost(PostInst);
        if (RaduvizoZManager.Instance is { } mode)
            mode.OnEndGame -= RemoveAllSkills;
    }

    /// <summary>
    /// Takes a card: a weapon's raises the mounted one, whatever weapon it shows. What is new acts at once, what is raised from its next use on.
    /// </summary>
    public void AddSkill(RaduvizoZSkill skill)
    {
        if (skill.SkillType == RaduvizoZSkill.TYPE.WEAPON)
            weapon.SkillLevel++;
        else if (playerSkills.Contains(skill))
            skill.SkillLevel++;
        else
        {
            // Listed before its level is set: a passive's level may call UpdateSkillProp, which
            // goes through playerSkills. The level also comes before SkillExecute, so the skill
            // starts with its values in place.
            playerSkills.Add(skill);
            ListOf(skill)?.Add(skill);
            skill.Data.Ripeness = RaduvizoZSkillSO.RipenessNow;
            skill.SkillLevel = 1;
            skill.SkillExecute();
            skill.SkillActivation();
            // With 6 active skills on board, the passive at index 2 is reported as 8. The places
            // are those on board, not those among the player's skills.
            OnAddSkill?.Invoke(activeSkills.IndexOf(skill) is >= 0 and var place ? place : activeSkills.Count + passiveSkills.IndexOf(skill));
        }
    }

    /// <summary>What talents have opened comes among the cards.</summary>
    void AddTalentActiveSkill()
    {
        foreach (var number in Ship.TalentActiveSkill)
            if (activeSkills.Find(skill => skill.Arm == RaduvizoZTalentSO.activeSkills[number]) is { } skill)
            {
                currentActiveSkills.Add(skill);
                allCurrentCardData.Add(skill.CardData);
            }
    }

    /// <summary>What talents give at the start, used up by that.</summary>
    void AddTalentSkills()
    {
        List<UISkillItem.Data> summary = [];
        // The weapon is checked first, so the talent is not used up when there is nothing to
        // raise.
        if (weapon != null && Ship.RemoveTalentSkill(TALENT_SKILL.WEAPON_KIT))
        {
            summary.Add(new(weapon, 2));
            weapon.SkillLevel = 2;
        }
        if (passiveSkills.Find(static skill => skill.SkillType == RaduvizoZSkill.TYPE.TALENT) is { } talent
            && Ship.RemoveTalentSkill(TALENT_SKILL.PERFECTIONIST))
        {
            summary.Add(new(talent, 1));
            AddSkill(talent);
        }
        // The wait lets the screen be looked up only when the summary is due; without a screen
        // nothing is shown.
        if (summary.Count > 0)
            TimerManager.inst.WaitForTime(SummaryAfter, () => RaduvizoZEvent.ReadPost<UIRaduvizoZGameplay.Post>()?.LevelUpSkills?.Invoke(summary));
    }

    void StartAllSkills()
    {
        isActiveSkill = true;
        weapon?.SkillExecute();
    }

    void RemoveAllSkills(bool isWin)
    {
        // Cleared before the skills stop, so that one lifting its silence on the way out cannot
        // start the weapon again.
        isActiveSkill = false;
        weapon?.Stop();
        foreach (var skill in playerSkills)
            skill.Stop();
        playerSkills.Clear();
        playerActiveSkills.Clear();
        playerPassiveSkills.Clear();
    }

    /// <summary>
    /// A talent skill has no list of its own and is kept in playerSkills alone, hence the null.
    /// </summary>
    List<RaduvizoZSkill> ListOf(RaduvizoZSkill skill) => skill.SkillType switch
    {
        RaduvizoZSkill.TYPE.ACTIVE => playerActiveSkills,
        RaduvizoZSkill.TYPE.PASSIVE => playerPassiveSkills,
        _ => null,
    };

    void UpdatePlayerSkillProperty()
    {
        weapon?.UpdateProperty?.Invoke();
        foreach (var skill in playerSkills)
            skill.UpdateProperty?.Invoke();
    }

    /// <summary>
    /// Only marks the skills, whereas UpdatePlayerSkillProperty makes them rework their values at
    /// once.
    /// </summary>
    void UpdatePlayerSkillCooldown()
    {
        if (weapon != null)
            weapon.IsCoolDownChange = true;
        foreach (var skill in playerSkills)
            skill.IsCoolDownChange = true;
    }

    void PlayIntroAnim() =>
        ShipTransformController?.PlayAnim(ShipTransformController.ANIM.INTRO, () => ShipTransformController.PlayAnim(ShipTransformController.ANIM.IDLE));

    /// <summary>
    /// Acts only when silence begins or ends. If A and then B silence the weapon, A stops it and B
    /// changes nothing; when A lets go B still holds it, and only B's release starts it again.
    /// Repeated calls by the same skill count once.
    /// </summary>
    void ActivateWeapon(RaduvizoZSkill by, bool on)
    {
        var wasSilent = silencers.Count > 0;
        _ = on ? silencers.Remove(by) : silencers.Add(by);
        // The set is updated even when no weapon may run, so the next change starts from the right
        // state.
        if (!isActiveSkill || weapon == null || wasSilent == silencers.Count > 0)
            return;
        if (wasSilent)
            weapon.SkillExecute();
        else
            weapon.Stop();
    }
}
