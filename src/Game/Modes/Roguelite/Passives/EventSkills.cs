/*
 * Holds four passive skills whose gift depends on how the run goes. The base class calls Lend
 * whenever the level is set and Listen when the skill starts or stops; between these, the start of
 * a wave or a change of life gives the gift anew. Each remembers in fields when it last gave or
 * how much, and the number on its sign is worked out from that.
 */
using static Torvane.RaduvizoZ.CONSTANTS;

namespace Torvane;

/// <summary>Heals once in some waves.</summary>
public sealed class RegenModuleSkill() : PassiveSkill(PASSIVE_SKILL.REGEN_MODULE)
{
    int healCounter; // the wave of the last time

    /// <summary>
    /// Waves left until the next heal. At level 2 HealStop is 5, so after a heal in wave 3 the sign
    /// shows 5, and wave 8 heals again.
    /// </summary>
    protected override int Count => healCounter + HealStop - Mode.currentWave;

    int HealStop => 7 - SkillLevel;

    protected override void Lend(int level)
    {
        // Each level taken heals at once and restarts the wait; the 0 of setup and of stopping
        // must not heal.
        if (level > 0)
            Heal();
    }

    protected override void Listen(bool on)
    {
        Mode.OnStartWave -= StartWave;
        if (on)
            Mode.OnStartWave += StartWave;
    }

    void StartWave(int wave)
    {
        if (wave - healCounter >= HealStop)
            Heal();
        ShowCount();
    }

    void Heal()
    {
        healCounter = Mode.currentWave;
        Ship.Heal(1);
    }
}

/// <summary>Plates that take hits, new ones every few waves and before each boss. Unused ones rust away.</summary>
public sealed class SpectrePlateSkill() : PassiveSkill(PASSIVE_SKILL.SPECTRE_PLATE)
{
    const int waveCooldown = 3;

    int lastActiveWave = 1;
    bool isLevelUp;

    protected override int Count => Math.Max(0, lastActiveWave + waveCooldown - Mode.currentWave);

    protected override void Lend(int level)
    {
        isLevelUp = true;
        if (level > 0)
            Give();
    }

    protected override void Listen(bool on)
    {
        Mode.OnStartWave -= StartWave;
        if (on)
            Mode.OnStartWave += StartWave;
    }

    void StartWave(int wave)
    {
        if (wave % WAVE_BOSS == 0 || wave - lastActiveWave >= waveCooldown)
            Give();
        else if (isLevelUp)
        {
            // The first ordinary wave after a level-up keeps the plates and moves the wait along
            // with it. Taken in wave 4, they last through wave 5, rust in wave 6 and come anew in
            // wave 8, if no boss wave lies between. The count stays 3 + 4 - 4 = 3 + 5 - 5, so the
            // sign needs no update.
            isLevelUp = false;
            lastActiveWave++;
            return;
        }
        else
            Ship.Armor = 0;
        ShowCount();
    }

    void Give()
    {
        Ship.Armor = SkillLevel;
        lastActiveWave = Mode.currentWave;
    }
}

/// <summary>Stronger and nimbler with each boss that fell.</summary>
public sealed class ThrillOfTheHuntSkill() : PassiveSkill(PASSIVE_SKILL.THRILL_OF_THE_HUNT)
{
    float bonusDamage, bonusEvade;

    /// <summary>
    /// The next level's whole bonus less what is lent now: with two bosses down at level 1 that is
    /// 2 * 7 - 12 = 2.
    /// </summary>
    internal override float MoreDamage => Count * (5 + SkillLevel + 1) - bonusDamage;

    /// <summary>By the waves that are cleared: a card taken right after a boss counts him.</summary>
    protected override int Count => Ship.Level / WAVE_BOSS;

    protected override void Lend(int level)
    {
        // The old bonus is read before the new one is stored, so only the difference reaches the
        // ship: from 12 to 14 adds 2, and level 0 takes back all 12. Other skills' shares of the
        // same sum stay untouched.
        Ship.BonusDamage += -bonusDamage + (bonusDamage = level > 0 ? Count * (5 + level) : 0);
        Ship.BonusEvade += -bonusEvade + (bonusEvade = level > 0 ? Count * (3 + level) : 0);
        skills?.UpdateSkillProp();
    }

    protected override void Listen(bool on)
    {
        Mode.OnStartWave -= StartWave;
        if (on)
            Mode.OnStartWave += StartWave;
    }

    void StartWave(int wave)
    {
        // Only the wave right after a boss wave can raise the count, so the others are passed
        // over.
        if (wave % WAVE_BOSS != 1)
            return;
        Lend(SkillLevel);
        ShowCount();
    }
}

/// <summary>The less life is left, the harder everything hits.</summary>
public sealed class BattleFurySkill() : PassiveSkill(PASSIVE_SKILL.BATTLE_FURY)
{
    float bonusDamage;

    internal override float MoreDamage => Count;

    protected override int Count => Ship.MaxHp - Ship.Hp;

    protected override void Lend(int level)
    {
        // Level 2 with 3 life missing lends 6; healing one point lowers that to 4.
        Ship.BonusDamage += -bonusDamage + (bonusDamage = level * Count);
        skills?.UpdateSkillProp();
    }

    protected override void Listen(bool on)
    {
        Ship._OnHpChange -= Feel;
        if (on)
            Ship._OnHpChange += Feel;
    }

    void Feel(int hp)
    {
        Lend(SkillLevel);
        ShowCount();
    }
}
