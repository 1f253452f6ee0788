/*
 * Blocks the super power by a flag that a routine sets and clears. Active starts the routine,
 * which also shows the sign for the same time, and the attack reaches it through Activate.
 */
namespace Torvane;

/// <summary>Forbids the super power for some seconds.</summary>
public sealed class TrapCorruptSuper : Component, IRivalTrap
{
    public bool activate;
    public SceneObject sign;

    Routine time;

    [Attacks(PvpAttackType.NONE, (int)PvPPlayerData.CustomEventId.OnCorruptSuper)]
    static PvpAttack Attack() => PvpAttack.By<TrapCorruptSuper>("corrupt-super", "txt_attack_corruptsuper");

    public void Activate(int seconds) => Active(seconds);

    public void Active(float seconds)
    {
        // Without this, the older routine would clear the flag too early: 5 seconds, renewed after
        // 3, must last until 8, not 5.
        Halt(time);
        time = Run(Last(seconds));
    }

    IEnumerator<Wait> Last(float seconds)
    {
        activate = true;
        sign.SetActive(true);
        SoundManager.instance.PlaySoundFx("Shield Down");
        yield return seconds;
        activate = false;
        sign.SetActive(false);
    }

    [Template("Traps/TrapCorruptSuper")]
    static SceneObject Build()
    {
        var trap = new TrapCorruptSuper { sign = ShipSign.Build("rivals/attacks/corrupt-super", 0.7f, 0, new(0.8f, 0.6f)) };
        return new("TrapCorruptSuper") { trap, trap.sign };
    }
}
