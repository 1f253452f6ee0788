using static Torvane.RaduvizoZ.CONSTANTS;

namespace Torvane;

/// <summary>The ship in a run: its level is the last wave that it has cleared, and its life is counted in hits.</summary>
public partial class ShipStatsManager
{
    const float ACTIVE_SAFE_ZONE_HP_TIME = 1.5f, ACTIVE_SAVE_ZONE_ARMOR_TIME = 0.5f;
    const float Rage = 100, RageTime = 50;

    public event Action<int> _OnHpChange, _OnArmorChange, _OnLevelChange, _OnMaxHPChange;

    /// <summary>A hit that would end the run does nothing.</summary>
    public bool isUndying;

    /// <summary>Beneath <see cref="Level"/>, for where no cards are to come.</summary>
    internal int level = 1;

    int hp, armor, bonusMaxHp;
    UIRaduvizoZGameplay.Post gameplayPost;

    /// <summary>Writing it offers cards where the wave brings any.</summary>
    public int Level
    {
        get => level;
        set
        {
            level = value;
            if (GetWaveSkillPoint(value) >= 1)
                _OnLevelChange?.Invoke(value);
        }
    }

    public int BonusMaxHp
    {
        get => bonusMaxHp;
        set
        {
            bonusMaxHp = value;
            _OnMaxHPChange?.Invoke(MaxHp);
        }
    }

    /// <summary>Less than there is counts as a hit: it may be evaded, and armor goes first.</summary>
    public int Hp
    {
        get => hp;
        set
        {
            if (value < 1 && isUndying)
                return;
            var damage = hp - value;
            if (damage > 0)
            {
                if (Utilities.PercentRandom((TalentEVADEBonus + BonusEvade) / 100))
                {
                    gameplayPost?.PlayCharacterVFX?.Invoke(2);
                    return;
                }
                var held = Math.Min(armor, damage);
                Armor -= held;
                damage -= held;
                if (damage == 0)
                    return;
                value += held;
            }
            if (value < 1 && RemoveTalentSkill(TALENT_SKILL.BERSERKER))
            {
                gameplayPost?.PlayCharacterVFX?.Invoke(1);
                gameplayPost?.UpdateTalentSkill?.Invoke(TALENT_SKILL.BERSERKER, false);
                SetBooster(BOOSTER.ATTACK, RageTime, Rage);
                Protect(ACTIVE_SAFE_ZONE_HP_TIME);
                value = 1;
            }
            else if (damage > 0)
            {
                gameplayPost?.DamageReceiving?.Invoke(damage, DAMAGE_TYPE.HP);
                Protect(ACTIVE_SAFE_ZONE_HP_TIME);
            }
            hp = Math.Clamp(value, 0, MaxHp);
            _OnHpChange?.Invoke(hp);
        }
    }

    public int Armor
    {
        get => armor;
        set
        {
            if (value == armor)
                return;
            if (value < armor)
            {
                gameplayPost?.DamageReceiving?.Invoke(armor - value, DAMAGE_TYPE.ARMOR);
                Protect(ACTIVE_SAVE_ZONE_ARMOR_TIME);
            }
            else
                gameplayPost?.PlayAnim?.Invoke(UIRaduvizoZGameplayAnim.ANIM.ARMOR_SHOW);
            if (value == 0)
                gameplayPost?.PlayAnim?.Invoke(UIRaduvizoZGameplayAnim.ANIM.ARMOR_HIDE);
            armor = value;
            _OnArmorChange?.Invoke(value);
        }
    }

    /// <summary>How many cards a cleared wave brings: one in the first act, later one for two waves, and two after a boss and in the last act.</summary>
    public int GetWaveSkillPoint(int wave)
    {
        if (wave == 0)
            return IsHaveTalentSkill(TALENT_SKILL.STARTER_PACK) ? 1 : 0;
        if (wave % WAVE_BOSS == 0 || wave % 2 == 0 && wave > WAVE_MAX - WAVE_BOSS)
            return 2;
        return wave < WAVE_BOSS || wave % 2 == 0 || wave == WAVE_MAX - 1 ? 1 : 0;
    }

    /// <summary>A fresh ship, as its talents make it.</summary>
    public void Prepare()
    {
        shipClass = Mode.GetShipClass();
        level = 1;
        armor = 0;
        hp = MaxHp;
    }

    public void OnStartGame() => gameplayPost = RaduvizoZEvent.ReadPost<UIRaduvizoZGameplay.Post>();

    /// <summary>Nothing of a run outlives it.</summary>
    public void OnReleaseGame()
    {
        BonusDamage = BonusCoolDown = BonusSpeed = BonusEffectTime = BonusGold = BonusRange = BonusEvade = bonusMaxHp = armor = 0;
        TalentActiveSkill.Clear();
        TalentSkills.Clear();
        gameplayPost = null;
        isUndying = false;
        ForgetBooster();
    }

    static void Protect(float seconds) => Player.Instance?.SetInvul(seconds);
}
