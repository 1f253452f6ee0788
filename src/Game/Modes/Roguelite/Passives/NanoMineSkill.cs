/*
 * Lets a fallen enemy set off a blast by chance, from a small pool of mines built once. Listen
 * ties Leave to enemy deaths; Leave rolls the chance, waits out the fuse and shows a mine at the
 * place of death. Lend and Size write the level's values into every pooled mine beforehand, so
 * Leave has nothing to set up but the place.
 */
using static Torvane.RaduvizoZ.CONSTANTS;

namespace Torvane;

/// <summary>Who falls may leave a mine that goes off at once.</summary>
public sealed class NanoMineSkill() : PassiveSkill(PASSIVE_SKILL.NANO_MINE)
{
    const int Mines = 14;
    const float Fuse = 0.2f, Apart = 0.1f;

    /// <summary>
    /// Indexed by level, with 0 for a skill not taken; a level above 5 would run off the end.
    /// </summary>
    static readonly float[] chances = [0, 0.2f, 0.3f, 0.4f, 0.45f, 0.5f];

    float explodeChance;

    public override void Initialize(Transform characterTF)
    {
        // The pool comes first: the base sets the level to 0, which runs Lend over the pool's
        // mines.
        objCon.OnInit();
        updateProperty = Size;
        base.Initialize(characterTF);
    }

    protected override void Lend(int level)
    {
        explodeChance = chances[level];
        foreach (var mine in objCon.Data[0])
        {
            // Cleared first, so that setting the level again does not pile up burns; only the top
            // level adds one.
            mine.AOEDamage.RemoveAllEffect();
            if (level == MAX_LEVEL)
                mine.AOEDamage.AddEffect(AOEDamage.EFFECT.BURN, SkillData.EffectTime, SkillData.Damage);
        }
        Size();
    }

    protected override void Listen(bool on)
    {
        EnemyXImpact.OnEnemyDie -= Leave;
        if (on)
            EnemyXImpact.OnEnemyDie += Leave;
    }

    void Size()
    {
        foreach (var mine in objCon.Data[0])
        {
            (mine.AOEDamage.Damage, mine.AOEDamage.AOERange) = (SkillData.Damage, SkillData.AOERange);
            (mine.AOEDamage.EffectDamage, mine.AOEDamage.EffectTime) = (SkillData.Damage, SkillData.EffectTime);
            mine.Tf.LocalScale = new(SkillData.AOERange);
        }
    }

    void Leave(Transform at, Enemy enemy)
    {
        if (!Utilities.PercentRandom(explodeChance))
            return;
        // Read now and not after the fuse, since the enemy's transform may be elsewhere by then.
        var place = at.Position;
        TimerManager.inst.WaitForTime(Fuse, () =>
        {
            var mine = objCon.Pop(0);
            mine.Tf.ShowAt(place);
            // Given back in the same step, so nothing has to return the mine when its blast ends.
            objCon.Push(0, mine);
            SoundManager.Instance.PlaySoundFx("Small Explosion 1", 0.5f, Apart);
        });
    }

    internal static SceneObject Build(out RaduvizoZSkill mines)
    {
        NanoMineSkill skill = new();
        mines = skill;
        var mine = SkillParts.Blast("Mine", StatusTemplates.Of(AOEDamage.EFFECT.BURN));
        return new("NanoMine") { skill, (skill.objCon = new() { MainObjects = [mine], Amounts = [Mines] }), mine };
    }
}
