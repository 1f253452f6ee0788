/*
 * Blocks the super power by an end time, so nothing has to run or be cleared when it expires.
 * Active works only in a match, and a new call replaces the old end, even with an earlier one.
 */
namespace Torvane;

/// <summary>An opponent's ship forbids the super power for some seconds.</summary>
public sealed class TrapCorruptSuper : Component
{
    double end;

    public bool activate => Time.Now < end;

    [Attacks(PvpAttackType.NONE, 1)]
    static PvpAttack Attack() => new("corrupt-super", "txt_attack_corruptsuper", static seconds => TrapManager.instance.trapCorruptSuper.Active(seconds));

    public void Active(float time)
    {
        if (GameManager.Instance is { isPvP: true })
            end = Time.Now + time;
    }

    [Template("Traps/TrapCorruptSuper")]
    static SceneObject Build() => new("TrapCorruptSuper") { new TrapCorruptSuper() };
}
