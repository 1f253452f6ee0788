using static Torvane.RaduvizoZ.CONSTANTS;

namespace Torvane;

/// <summary>
/// The ship's statistics in the roguelite mode: what talents and the weapon give it for good, and what a run lends it. It lives from scene to scene.
/// </summary>
public partial class ShipStatsManager : Localization.Singleton<ShipStatsManager>
{
    public enum SHIP_CLASS { H, G, E, D, C, B, A, S, SS, SSS, SSR }

    public int maxHp = 3;
    public SHIP_CLASS shipClass;

    // What talents give.
    public float TalentATKBonus, TalentHITBonus, TalentEVADEBonus;
    public int TalentHPBonus;
    public readonly List<int> TalentActiveSkill = [];
    public readonly List<TALENT_SKILL> TalentSkills = [];

    // What a run lends, in percent.
    public float BonusDamage, BonusCoolDown, BonusSpeed, BonusEffectTime, BonusGold, BonusRange, BonusEvade;

    WEAPON_NAME weapon;

    static RaduvizoZManager Mode => RaduvizoZManager.Instance;

    /// <summary>The equipped weapon. Skills ask for it with every shot, so it is not read from the store each time.</summary>
    public WEAPON_NAME Weapon
    {
        get => weapon != WEAPON_NAME.NONE ? weapon : weapon = (WEAPON_NAME)Mode.EquipWeapon;
        set => Mode.SetEquipWeapon((int)(weapon = value));
    }

    public int MaxHp => maxHp + BonusMaxHp + TalentHPBonus;
    public float ShipATK => Mode.ShipData.GetShipATK(Mode.GetShipLevel());
    public int WeaponLevel => Mode.GetWeaponLevel((int)Weapon);
    public float WeaponATK => FigureOfWeapon(0);
    public float WeaponHIT => FigureOfWeapon(1);
    public float WeaponSPD => FigureOfWeapon(2);
    public float WeaponAOE => FigureOfWeapon(3);
    public float TotalATK => ShipATK + WeaponATK + TalentATKBonus;
    public float TotalHIT => WeaponHIT + TalentHITBonus;
    public float TotalEvade => TalentEVADEBonus;

    public void AddTalentSkill(TALENT_SKILL skill) => TalentSkills.Add(skill);

    /// <summary>It is used up; false where the ship never had it.</summary>
    public bool RemoveTalentSkill(TALENT_SKILL skill) => TalentSkills.Remove(skill);

    public bool IsHaveTalentSkill(TALENT_SKILL skill) => TalentSkills.Contains(skill);

    /// <summary>Before a run, and before the talents are counted anew.</summary>
    public void ResetTalents()
    {
        TalentATKBonus = TalentHITBonus = TalentEVADEBonus = TalentHPBonus = 0;
        TalentActiveSkill.Clear();
        TalentSkills.Clear();
        weapon = WEAPON_NAME.NONE;
    }

    float FigureOfWeapon(int figure) => Mode.GetWeaponStats((int)Weapon, figure);
}
