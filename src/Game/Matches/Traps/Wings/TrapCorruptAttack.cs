/*
 * Keeps an end time, set by Active, until which activate is true and OnLateFrame shows the ring
 * and moves it along with the ship.
 */
namespace Torvane;

/// <summary>The player's own wing keeps the attacks of other players' ships away for a while.</summary>
public sealed class TrapCorruptAttack : Component
{
    public SceneObject fxPvpShield;

    double end;

    public bool activate => Time.Now < end;

    public void Active()
    {
        // Without rivals nothing starts. A missing Config compares as unequal to PvP1vs1Champion,
        // so the normal time applies.
        if (BattleMode.Current.HasRivals)
            end = Time.Now
                + (PvPGameFlowHandler.Instance.Config?.pvpType == PVPType.PvP1vs1Champion ? PvpConfig.instance.CorruptTimeChampion : PvpConfig.instance.CorruptTimeNormal);
    }

    protected override void OnLateFrame()
    {
        // Only the child ring is switched, so this component keeps running and can show it again.
        fxPvpShield.SetActive(activate);
        if (activate && Player.Instance is { } ship)
            Transform.Position = ship.Transform.Position;
    }

    [Template("Traps/TrapCorruptAttack")]
    static SceneObject Build()
    {
        var shield = new SceneObject("Shield", active: false)
        {
            new SpriteRenderer("engine/ring") { Size = new(2.6f), Color = Ink.Gold, Alpha = 0.7f, Order = 20 }, new WKSpin { speed = 60 },
        };
        return new("TrapCorruptAttack") { new TrapCorruptAttack { fxPvpShield = shield }, shield };
    }
}
