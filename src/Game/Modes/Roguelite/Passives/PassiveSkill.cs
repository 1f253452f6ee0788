using static Torvane.RaduvizoZ.CONSTANTS;

namespace Torvane;

/// <summary>
/// A skill that does not fire: it lends something to the ship, for good or at certain moments of a run. Its sign on the screen may carry a number.
/// </summary>
public abstract class PassiveSkill(PASSIVE_SKILL kind) : RaduvizoZSkill
{
    protected UIRaduvizoZGameplay.Post screen;
    protected RaduvizoZCallSkill.Post skills;

    bool isDirty;

    protected static ShipStatsManager Ship => ShipStatsManager.Instance;

    protected static RaduvizoZManager Mode => RaduvizoZManager.Instance;

    public sealed override TYPE SkillType => TYPE.PASSIVE;

    public sealed override int Id => (int)kind;

    public override int SkillLevel
    {
        get => base.SkillLevel;
        set
        {
            base.SkillLevel = value;
            Lend(value);
            if (value > 0)
                screen?.UpdatePassiveSkill?.Invoke(kind, Count);
        }
    }

    /// <summary>What one level more would add to all damage, in percent, as things stand.</summary>
    internal virtual float MoreDamage => 0;

    /// <summary>What its sign counts; -1 is nothing.</summary>
    protected virtual int Count => -1;

    public override void Initialize(Transform characterTF)
    {
        (screen, skills) = (RaduvizoZEvent.ReadPost<UIRaduvizoZGameplay.Post>(), RaduvizoZEvent.ReadPost<RaduvizoZCallSkill.Post>());
        SkillLevel = 0;
    }

    public override void SkillExecute()
    {
        if (!isDirty)
            Listen(isDirty = true);
    }

    public override void Stop()
    {
        if (isDirty)
            Listen(isDirty = false);
        Lend(0);
    }

    protected override void OnDestroyed()
    {
        if (isDirty)
            Listen(isDirty = false);
    }

    /// <summary>Gives the ship what this level has, in place of what it had; at 0 takes it back.</summary>
    protected virtual void Lend(int level) { }

    /// <summary>To the events of a run, or no longer.</summary>
    protected virtual void Listen(bool on) { }

    protected void ShowCount() => screen?.UpdatePassiveSkill?.Invoke(kind, Count);
}
