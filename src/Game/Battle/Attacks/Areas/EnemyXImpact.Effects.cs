/*
 * Keeps the running statuses of one enemy and the marks that show them. StartEffect takes an
 * effect from EffectManager, fills it in and passes it to AddEffect, which drops it, combines it
 * with a present one or lets it run. A stopping effect calls RemoveEffect through _OnEffectStop,
 * and that gives it back to the pool. The marks are kept apart from this, one slot for each kind,
 * filled and emptied by the attach and detach methods.
 */
using static Torvane.AOEDamage;

namespace Torvane;

/// <summary>The statuses that an enemy has, and what is seen of them.</summary>
public partial class EnemyXImpact
{
    /// <summary>By kind, and by what two of them make; a kind without one shows nothing here.</summary>
    static readonly string[] marks =
    [
        "FreezeSlowEffect", "SilentEffect", "BurningEffect", null, "BleedingEffect",
        null, "PoisonEffect", null, "FireRateBuffEffect", "ImmediatelyAttackEffect",
    ],
        combinationMarks = ["BloodlossEffect", null, "IceBreakingEffect", "IceMeltingEffect"];

    public List<BaseEffect> effects = [];

    readonly Action<BaseEffect> removeEffect;
    readonly WKEffectAttacher[] attachers = new WKEffectAttacher[marks.Length], combinationAttachers = new WKEffectAttacher[combinationMarks.Length];

    public EnemyXImpact() => removeEffect = RemoveEffect;

    public virtual void StartEffect(EFFECT type, float time, float damage)
    {
        if (time <= 0 || type == EFFECT.WEAKEN || EffectManager.Inst.PopEffect(type) is not { } effect)
            return;
        (effect.BaseTime, effect.Source) = (time, Attacker);
        // Wind keeps the BaseDamage that it came with; the damage passed in is ignored for it.
        if (type != EFFECT.WIND)
            effect.BaseDamage = damage;
        AddEffect(effect);
    }

    public void AddEffect(BaseEffect effect)
    {
        if (effect == null || enemy == null)
            return;
        // The effect is already out of the pool, so a dead enemy has to hand it back.
        if (enemy.hp <= 0)
        {
            EffectManager.Inst.PushEffect(effect, checkDuplicate: true);
            return;
        }
        for (var i = 0; i < effects.Count;)
        {
            var present = effects[i];
            // The running effect of the same kind stays as it is, and the newcomer's time and
            // damage are lost.
            if (present.Index == effect.Index)
            {
                EffectManager.Inst.PushEffect(effect, checkDuplicate: false);
                return;
            }
            if (present.IsCombining || !present.IsCanCombine(effect))
            {
                i++;
                continue;
            }
            present.AddEffect(effect);
            // The outcome takes the newcomer's place and i stays, as the trigger may change the
            // list. With [A, B], if B and C make D, D is compared from index 1 on and not with A.
            effect = present.Trigger(this);
            if (effect == null)
                return;
        }
        // Listed and subscribed before it is triggered, so that one which stops during its own
        // Trigger is still removed and pooled.
        effects.Add(effect);
        effect._OnEffectStop += removeEffect;
        effect.Trigger(this);
    }

    public void RemoveEffect(BaseEffect effect)
    {
        effects.Remove(effect);
        // Unsubscribed before it is pooled, or its next stop on another enemy would call this one
        // as well.
        effect._OnEffectStop -= removeEffect;
        EffectManager.Inst.PushEffect(effect, checkDuplicate: true);
    }

    /// <param name="code">Ice looks another way on what it stops, 0, than on what it slows, 1.</param>
    public void AttachVFXEffect(EFFECT type, int code)
    {
        if (type == EFFECT.FREEZE && code == 0)
        {
            if (enemy.canBeFrozen)
                enemy.ShowFrozen();
            return;
        }
        Attach(ref attachers[(int)type], marks[(int)type], forSeconds: -1);
    }

    /// <summary>
    /// The type of the second argument picks the overload: an int is a code and the mark gets a
    /// delay of -1, a float is the seconds until it detaches.
    /// </summary>
    public void AttachVFXEffect(EFFECT type, float time) => Attach(ref attachers[(int)type], marks[(int)type], time);

    public void AttachVFXEffect(COMBINE_EFFECT type, float time) => Attach(ref combinationAttachers[(int)type], combinationMarks[(int)type], time);

    public void DetachVFXEffect(EFFECT type, int code)
    {
        if (type == EFFECT.FREEZE && code == 0)
            enemy.frozenObj?.SetActive(false);
        else
            Detach(ref attachers[(int)type]);
    }

    public void DetachVFXEffect(COMBINE_EFFECT type) => Detach(ref combinationAttachers[(int)type]);

    /// <summary>Tells what has just taken hold, unless the field is full of such signs.</summary>
    public void ShowIndicator(EFFECT type)
    {
        if (UIEffectIndicator.HasRoom)
            PoolUtils.Spawn<UIEffectIndicator>(BaseEffect.EFFECT_INDICATOR_NAME, Transform.Position).Play((int)type, Transform);
    }

    void Attach(ref WKEffectAttacher mark, string name, float forSeconds)
    {
        // The old mark goes first, so a kind has at most one here, and a kind without a name ends
        // with an empty slot.
        Detach(ref mark);
        if (name == null)
            return;
        mark = PoolUtils.Spawn<WKEffectAttacher>(name, Transform.Position);
        (mark.target, mark.detachDelay) = (Transform, forSeconds);
    }

    /// <summary>One that has gone by itself may follow somebody else by now.</summary>
    void Detach(ref WKEffectAttacher mark)
    {
        if (mark != null && mark.target == Transform)
            mark.Detach();
        mark = null;
    }
}
