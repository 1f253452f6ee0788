/*
 * Keeps an end time, set when the attack calls Active with its seconds, until which activate is
 * true and a sign with a beating ring follows the ship.
 */
namespace Torvane;

/// <summary>An opponent's ship forbids the super power for some seconds.</summary>
public sealed class TrapCorruptSuper : Component
{
    public SceneObject sign;

    double end;

    public bool activate => Time.Now < end;

    [Attacks(PvpAttackType.NONE, 1)]
    static PvpAttack Attack() => new("corrupt-super", "txt_attack_corruptsuper", static seconds => TrapManager.instance.trapCorruptSuper.Active(seconds)) { Sound = "Glitch 1" };

    public void Active(float time)
    {
        // A new call replaces the end instead of adding to it: 5 seconds at time 10 and again at
        // 12 end at 17, not at 20. In a mode that sends no attacks, nothing happens.
        if (BattleMode.Current.SendsAttacks)
            end = Time.Now + time;
    }

    /// <summary>Whoever waits for his super power sees why it does not come.</summary>
    protected override void OnLateFrame()
    {
        sign.SetActive(activate);
        // Without a ship the sign stays at its last place until the time is up.
        if (activate && Player.Instance is { } ship)
            Transform.Position = ship.Transform.Position;
    }

    [Template("Traps/TrapCorruptSuper")]
    static SceneObject Build()
    {
        const float Above = 1;
        var sign = new SceneObject("Sign", active: false)
        {
            new SceneObject("Ring") { new SpriteRenderer("engine/ring") { Size = new(1.9f), Color = Ink.Rival, Alpha = 0.5f, Order = 20 } },
            new SceneObject("Wing", at: new(0, Above)) { new SpriteRenderer("rivals/attacks/corrupt-super") { Size = new(0.6f), Order = 21 } },
            new Animator { new Clip("Beat", 1, loop: true).Scale("Ring", (0, 0.92f), (0.5f, 1.05f), (1, 0.92f)) },
        };
        return new("TrapCorruptSuper") { new TrapCorruptSuper { sign = sign }, sign };
    }
}
