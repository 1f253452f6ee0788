/*
 * Works out what a hit takes from the barrier in each wave, and changes the health and tempo of
 * bosses. The waveIndex setter calls GetWaveDamage, which reads a table through LookUp, and keeps
 * the result in GameManager. For the boss wave of a campaign level, SetCampaignBossHp applies the
 * difficulty pack and then the level's own tuning, both through SetBossHP. These work on
 * assignedWaveObj, so the wave must be assigned first.
 */
namespace Torvane;

/// <summary>How hard the waves hit the ship's barrier, and how strong their bosses are.</summary>
public partial class LevelManager
{
    /// <summary>
    /// The gear level whose barrier strength, halved, serves as damage where no table gives one.
    /// </summary>
    const int FallbackGearLevel = 30;

    /// <summary>The wave of a boss, from 0.</summary>
    public const int LastOfLevel = 9;

    /// <summary>Which row of the tables the battle uses, from 1.</summary>
    public static int LevelStage => GameManager.Instance.Mode.Stage;

    /// <summary>
    /// The check for 0 keeps the mode from being asked before a level has set its number of waves.
    /// </summary>
    public static int MaxWaveIndex => !instanceExists || _instance.waveLength == 0 ? 0 : Mode.LastWave(_instance);

    /// <summary>
    /// With these settings LookUp gives each wave the damage of the row's last one.
    /// </summary>
    static bool IsSameInWholeStage => UpdateProfileBehaviour.config.barrVer is 2 or 3;

    /// <summary>What one hit takes from the barrier. The stage and the wave count from 0.</summary>
    public static float GetWaveDamage(GamePlayMode mode, int difficulty, int level, int wave)
    {
        var config = BattleGearConfig.instance;
        var damage = BattleGearManager.GetStrength(BattleGearType.BAR, FallbackGearLevel) / 2;
        // A negative level is read as the first stage, while the wave is passed on unchanged for
        // LookUp to check.
        if (config.waveDamage.TryGetValue(mode, out var table))
            damage = LookUp(table, difficulty, Math.Max(0, level), wave, damage);
        // The table is chosen by the mode parameter, the factor by the mode of the running battle;
        // without a battle there is no factor.
        return GameManager.hasInstance && config.wavDmgMul.TryGetValue(GameManager.Instance.Mode.Kind, out var factor) ? damage * factor : damage;
    }

    static float LookUp(float[][][] table, int difficulty, int level, int wave, float fallback)
    {
        // A difficulty above the table uses its first entry. A negative one, or an empty table,
        // finds no stages and ends at the fallback.
        if (difficulty >= table.Length)
            difficulty = 0;
        var stages = difficulty >= 0 && difficulty < table.Length ? table[difficulty] : null;
        var waves = stages != null && level < stages.Length ? stages[level] : null;
        if (waves is { Length: > 0 })
        {
            if (IsSameInWholeStage)
                return waves[^1];
            if (wave >= 0 && wave < waves.Length)
                return waves[wave];
        }
        Log.Error($"LevelManager.GetWaveDamage OutOfRange ERROR: dif {difficulty}, lvl {level}, wave {wave}; "
            + $"lengths {table.Length} {stages?.Length} {waves?.Length}");
        // A wave outside its row still gets the last entry: in a row of 10, wave 12 logs the error
        // and uses index 9. Only a missing or empty row gives the fallback.
        return waves is { Length: > 0 } ? waves[^1] : fallback;
    }

    /// <summary>Makes the boss of a wave stronger or weaker. Numbers of 0 or less leave a value as it is.</summary>
    /// <param name="splitHpMultiBoss">Shares the health among several bosses.</param>
    public static void SetBossHP(SceneObject assignedWaveObj, float newHP, float bulletSpdMult, bool splitHpMultiBoss = false, float newHpChangeMult = 0,
        float animSpdMult = 0, float bulletNumberMult = 0, float shotCtrlAfterDelayMult = 0)
    {
        // The kinds of wave are tried in order and the first that fits ends the search: a slot, a
        // container, children with a boss controller, and only then plain enemies.
        if (assignedWaveObj.Get<WKBossVariant>() is { } slot)
        {
            SetSlot(slot);
            return;
        }
        if (assignedWaveObj.Get<BossContainer>() is { } container)
        {
            // A factor takes precedence over newHP, here and in the other branches. A container
            // takes only health and bullet speed; the other numbers have no effect on it.
            if (newHpChangeMult > 0)
                newHP = container.maxHp * newHpChangeMult;
            Set(ref container.maxHp, newHP);
            Set(ref container.bullSpeedMult, bulletSpdMult);
            return;
        }
        var hasController = false;
        foreach (var child in assignedWaveObj.Transform)
            if (child.Host.Get<WKBossController>() is { } boss)
            {
                hasController = true;
                // Worked out anew for each boss from his own maxHp, so one boss's result does not
                // carry over to the next.
                if (newHpChangeMult > 0)
                    newHP = boss.maxHp * newHpChangeMult;
                if (newHP > 0)
                    boss.SetHp(newHP);
                SetTempo(boss);
            }
        if (hasController)
            return;
        foreach (var child in assignedWaveObj.Transform)
            if (child.Host.Get<Enemy>() is { } enemy)
                SetEnemy(enemy);

        void SetSlot(WKBossVariant slot)
        {
            if (newHpChangeMult > 0)
                newHP = slot.maxHP * newHpChangeMult;
            // A slot with grief counts one boss more: 3000 health with a spawnCount of 2 gives
            // 1000 each, without grief 1500.
            if (splitHpMultiBoss && slot.spawnCount > 1)
                newHP /= slot.spawnCount + (slot.grief ? 1 : 0);
            Set(ref slot.maxHP, newHP);
            Set(ref slot.shotCtrlAfterDelayMult, shotCtrlAfterDelayMult);
            Set(ref slot.bulletSpeedMult, bulletSpdMult);
            Set(ref slot.bulletNumberMult, bulletNumberMult);
            Set(ref slot.animSpeedMult, animSpdMult);
            // Comes last, when the slot's values have all been set.
            slot.ApplyDifficult();
        }

        void SetEnemy(Enemy enemy)
        {
            // An enemy whose maxHp is not set yet takes its present health as the base for the
            // factor.
            if (enemy.maxHp == 0)
                enemy.maxHp = enemy.hp;
            if (newHpChangeMult > 0)
                newHP = (enemy.maxHp > 0 ? enemy.maxHp : enemy.hp) * newHpChangeMult;
            // Each twin gets half: 1000 becomes 500. newHP itself stays whole for the next child.
            if (newHP > 0)
                enemy.SetHp(enemy.isPavoTwinBoss ? newHP / 2 : newHP);
            SetTempo(enemy);
        }

        void SetTempo(Enemy enemy)
        {
            if (shotCtrlAfterDelayMult > 0)
                enemy.SetShotCtrlAfterDelayMult(shotCtrlAfterDelayMult);
            if (bulletSpdMult > 0)
                enemy.SetBulletSpeedMult(bulletSpdMult);
            if (bulletNumberMult > 0)
                enemy.SetBulletNumberMult(bulletNumberMult);
            if (animSpdMult > 0)
                enemy.SetAnimSpeedMult(animSpdMult);
        }

        static void Set(ref float value, float next)
        {
            if (next > 0)
                value = next;
        }
    }

    void SetCampaignBossHp()
    {
        // Both steps may apply, and the second builds on the first: a container of 1000 goes to
        // 800 by a pack of 80 percent, then to 1200 by an hpm of 1.5.
        if (GAMESTATE.isChangeLevelofDefficult && UpdateProfileBehaviour.config.frcBossHp)
            SetBossHpByPack();
        if (CampaignConfig.instance.GetBoss(level) is { } tuning)
            SetBossHP(assignedWaveObj, 0, tuning.bsm, false, tuning.hpm, tuning.asm, tuning.bnm, tuning.adm);
    }

    /// <summary>The difficulty packs give bosses a percentage of their health, by how well the player has done lately.</summary>
    void SetBossHpByPack()
    {
        var packs = GAMESTATE.dataConfig.PackData;
        // Both ends of a pack's range belong to it; a level outside all ranges uses the first
        // pack, so the list must not be empty.
        var pack = packs.Find(p => p.startLevel <= level && level <= p.endLevel) ?? packs[0];
        // Skill levels count from 1, the entries of data from 0.
        var percent = pack.data[(int)ItemManager.GetUserSkillLevel(level) - 1].hpBoss;
        if (percent < 0)
            Log.Error($"ERROR: SetCampaignBossHp < 0: hpBoss {percent}; ");
        else if (percent is not (0 or 100))
            SetBossHP(assignedWaveObj, 0, 0, newHpChangeMult: percent / 100f);
    }
}
