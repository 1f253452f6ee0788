/*
 * Lets dying enemies drop a mine, by a chance that depends on the skill's level. Listen hooks
 * Leave to the death event; Leave rolls the chance and, after the fuse, shows a mine from the
 * pool. Lend and Size write burn, damage, range and scale to the pooled mines beforehand, so Leave
 * only has to place one.
 */
using static Torvane.RaduvizoZ.CONSTANTS;

namespace Torvane;

/// <summary>Who falls may leave a mine that goes off at once.</summary>
public sealed class NanoMineSkill() : PassiveSkill(PASSIVE_SKILL.NANO_MINE)
{
    const int Mines = 14;
    const float Fuse = 0.2f, Radius = 1.1f, Hop = 0.1f;

    /// <summary>
    /// Indexed by level: level 3 gives 0.4.
    /// </summary>
    static readonly float[] chances = [0, 0.2f, 0.3f, 0.4f, 0.45f, 0.5f];

    float explodeChance;

    public override void Initialize(Transform characterTF)
    {
        objCon.OnInit();
        updateProperty = Size;
        base.Initialize(characterTF);
    }

    protected override void Lend(int level)
    {
        explodeChance = chances[level];
        foreach (var mine in objCon.Data[0])
        {
            // Cleared first, so that lending the highest level again does not add a second burn.
            mine.AOEDamage.RemoveAllEffect();
            if (level == MAX_LEVEL)
                mine.AOEDamage.AddEffect(AOEDamage.EFFECT.BURN, SkillData.EffectTime, SkillData.Damage);
        }
        Size();
    }

    protected override void Listen(bool on)
    {
        // Taken off before it is added, so that listening twice does not roll twice for one death.
        EnemyXImpact.OnEnemyDie -= Leave;
        if (on)
            EnemyXImpact.OnEnemyDie += Leave;
    }

    void Size()
    {
        var scale = GetAOEIncreasingRate(1);
        foreach (var mine in objCon.Data[0])
        {
            (mine.AOEDamage.Damage, mine.AOEDamage.AOERange, mine.AOEDamage.EffectDamage) = (SkillData.Damage, SkillData.AOERange, SkillData.Damage);
            mine.Tf.LocalScale = new(scale);
        }
    }

    void Leave(Transform at, Enemy enemy)
    {
        if (!Utilities.PercentRandom(explodeChance))
            return;
        // Read at the death, since the enemy's transform may be elsewhere once the fuse ends.
        var place = at.Position;
        TimerManager.inst.WaitForTime(Fuse, () =>
        {
            var mine = objCon.Pop(0);
            mine.Tf.ShowAt(place);
            objCon.Push(0, mine);
            SoundManager.Instance.PlaySoundFx("Small Explosion 1", 0.5f, Hop);
        });
    }

    [Template("Run/NanoMine")]
    static SceneObject Build()
    {
        var skill = new NanoMineSkill();
        var mine = SkillParts.Blast("Mine", AOEDamage.EFFECT.BURN, Radius);
        return new("NanoMine") { skill, (skill.objCon = new() { MainObjects = [mine], Amounts = [Mines] }), mine };
    }
}
