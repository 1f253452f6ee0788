/*
 * Shows a dragon for 5.4 seconds and puts the Fear debuff on the player 3.4 seconds in. Activate
 * starts Roar, which switches the dragon on, waits, roars, applies the debuff, waits again and
 * switches it off. The clip built in Build runs beside that coroutine and is tied to it only by
 * the shared delays.
 */
namespace Torvane;

/// <summary>A dragon of light rises over the field. When it roars, the ship takes fright and steers by itself for a while.</summary>
public sealed class WKTrapPvpSpectralWrath : Component, IRivalTrap
{
    const float explodeDelay = 3.4f, disableDelay = 2;

    public SceneObject dragonAnim;

    [Attacks(PvpAttackType.Ship, 14, Skin = 3)]
    static PvpAttack Attack() => PvpAttack.By<WKTrapPvpSpectralWrath>("spectral-wrath", "txt_attack_pvpspectralwrath");

    public void Activate(int level)
    {
        // The dragon's active state doubles as the busy flag: a call during those 5.4 seconds is
        // dropped, and the level has no effect.
        if (!dragonAnim.ActiveSelf)
            Run(Roar());
    }

    IEnumerator<Wait> Roar()
    {
        dragonAnim.SetActive(true);
        yield return explodeDelay;
        SoundManager.instance.PlaySoundFx("Boss Roar");
        // Without a player controller only the debuff is skipped; the coroutine goes on, so the
        // dragon is still put away.
        PlayerController.Instance?.ApplyDebuff(PlayerDebuff.Fear, ShipConfig.instance.s14k3dur, canStack: true);
        yield return disableDelay;
        dragonAnim.SetActive(false);
    }

    [Template("Traps/WKTrapPvpSpectralWrath")]
    static SceneObject Build()
    {
        // The same sum as the waits in Roar, 3.4 + 2, so the fade reaches zero just as the dragon
        // is switched off.
        const float End = explodeDelay + disableDelay;
        var trap = new WKTrapPvpSpectralWrath
        {
            dragonAnim = new("Dragon", at: new(0, 2), active: false)
            {
                new SceneObject("Body") { new SpriteRenderer("rivals/traps/spectral-dragon") { Size = new(4.4f, 4.16f), Order = 6 } },
                new SceneObject("Ring", active: false) { new SpriteRenderer("engine/ring") { Size = new(3), Color = Color.Hex("#C08AFF"), Order = 5 } },
                new AudioSource { Clip = "Charge Long", PlayOnEnabled = true },
                new Animator
                {
                    new Clip("Rise", End)
                        .Scale("Body", (0, 0.2f), (explodeDelay - 0.5f, 0.9f), (explodeDelay - 0.15f, 0.75f), (explodeDelay, 1.25f), (End, 1.1f))
                        .Fade("Body", (0, 0), (1, 0.5f), (explodeDelay, 1), (End - 0.8f, 1), (End, 0))
                        .Show("Ring", (0, false), (explodeDelay, true), (explodeDelay + 0.7f, false))
                        .Scale("Ring", (0, 0.2f), (explodeDelay, 0.2f), (explodeDelay + 0.7f, 4)),
                },
            },
        };
        return new("WKTrapPvpSpectralWrath") { trap, trap.dragonAnim };
    }
}
