/*
 * Activate takes one of three ways: the match's controller revives a player whom it holds for
 * dead, the game manager brings back a ship that is down, and a living ship gets its super power.
 * After each of them Shine keeps a halo on the ship for 3 seconds.
 */
namespace Torvane;

/// <summary>A mate's blessing: it brings a fallen ship back, and gives any other its super power.</summary>
public sealed class WKTrapPvpCelestialBlessing : Component, ITrapBase
{
    const float Shines = 3, Super = 7;

    public SceneObject shine;

    Routine shining;

    public void Activate(bool isOpponent)
    {
        Log.Info($"WKTrapPvpCelestialBlessing Activate: isOpponent {isOpponent}");
        if (isOpponent || Player.Instance is not { } ship)
            return;
        var safe = PvpConfig.instance.cbSuppRDur;
        // Null outside a PvP match, which rules out the first way and the count below.
        var match = GameManager.Instance as PvPGameManager;
        if (match != null && PvPGameFlowHandler.Instance.PVPController is { isDeath: true } control)
            control.Revive(safe);
        else if (ship.isDie)
            GameManager.Instance.Relife(safe);
        else
        {
            ship.SuperPower(PvpConfig.instance.cbSuppSCA, 0, Super);
            // Dropped so that only a rescue, not a super power, counts as a revive used.
            match = null;
        }
        if (match != null)
            match.teammateUsedRevive++;
        // Otherwise the older routine would switch the halo off before the new one's time is up.
        Halt(shining);
        shining = Run(Shine());
    }

    public void Demo() => Activate(true);

    IEnumerator<Wait> Shine()
    {
        SoundManager.instance.PlaySoundFx("Revive");
        shine.SetActive(true);
        for (var end = Time.Now + Shines; Time.Now < end;)
        {
            // Looked up anew each frame; while there is no ship the halo stays where it was.
            if (Player.Instance is { } ship)
                shine.Transform.Position = ship.Transform.Position;
            yield return Wait.Frame;
        }
        shine.SetActive(false);
    }

    [Template("Traps/WKTrapPvpCelestialBlessing")]
    static SceneObject Build()
    {
        var trap = new WKTrapPvpCelestialBlessing
        {
            shine = new("Shine", active: false) { new SpriteRenderer("rivals/traps/halo") { Size = new(2.6f), Order = 9 }, new WKSpin { speed = -90 } },
        };
        return new("WKTrapPvpCelestialBlessing") { trap, trap.shine };
    }
}
