/*
 * Flies a single bomber that tracks the ship from above and fires beams downwards. Activate sets
 * how many shots are left and starts Fly only if the bomber is not already out; otherwise the
 * running Fly picks up the new number. nShots is thus the link between the two, and
 * weapon.ActiveSelf tells whether a Fly is under way. Three shots take about 0.6 + 3 x 2.7 + 0.6 =
 * 9.3 s from arrival to departure.
 */
namespace Torvane;

/// <summary>A bomber that follows the ship along the upper edge, stops, and then fires a beam straight down.</summary>
public sealed class WKTrapPvpLaserBomber : Component, IRivalTrap
{
    const float aimSpeed = 5, Opens = 0.6f, Aims = 1.1f, Warning = 0.9f, Fires = 0.7f, Beside = 0.3f, Height = 5.2f;

    public SceneObject weapon, beam, flame;

    /// <summary>Those that are left.</summary>
    public int nShots;

    int[] numShots = [3, 4], numShotsChampions = [4, 5];

    [Attacks(PvpAttackType.Ship, 9, Skin = 5)]
    static PvpAttack Attack() => PvpAttack.By<WKTrapPvpLaserBomber>("laser-bomber", "txt_attack_pvplaserbomber");

    public void Activate(int level)
    {
        // The larger number wins, they do not add up: with 2 left, an attack worth 4 makes it 4.
        nShots = Math.Max(nShots, TrapStrength.Of(numShots, numShotsChampions)[TrapStrength.Evolved(level)]);
        // A plain attack leaves the flame of a bomber that is already out as it is.
        if (level != 0 || !weapon.ActiveSelf)
            flame.SetActive(level != 0);
        if (!weapon.ActiveSelf)
            Run(Fly());
    }

    IEnumerator<Wait> Fly()
    {
        weapon.Transform.LocalPosition = new(0, Height + 3);
        weapon.SetActive(true);
        while (nShots > 0) // another attack may call it back while it leaves
        {
            weapon.Transform.LocalMoveYTo(Height, Opens).With(Ease.OutQuad);
            yield return Opens;
            while (nShots > 0)
            {
                // Either side with equal chance, as the upper bound of 2 is left out.
                var aside = Rand.Range(0, 2) == 0 ? Beside : -Beside; // so that there is a shorter way out
                for (var end = Time.Now + Aims; Time.Now < end;)
                {
                    // Covers a share of the remaining distance, half of it for a frame of 0.1 s.
                    // The clamp stops a frame longer than 0.2 s from overshooting. Without a ship
                    // the bomber stays put.
                    if (Player.Instance is { } ship)
                        weapon.Transform.Position += new Vector2((ship.Transform.Position.X + aside - weapon.Transform.Position.X) * Math.Clamp(Time.Delta * aimSpeed, 0, 1),
                            0);
                    yield return Wait.Frame;
                }
                // Counted before the beam, so an attack that comes during it is measured against
                // the shots still to follow.
                nShots--;
                beam.SetActive(true);
                // The bomber stands still from here on, so the ship can leave the marked strip
                // during the 0.9 s of warning.
                yield return Warning + Fires;
                beam.SetActive(false);
            }
            weapon.Transform.LocalMoveYTo(Height + 3, Opens).With(Ease.InQuad);
            yield return Opens;
        }
        // No yield separates this from the last look at nShots, so an attack comes either in time
        // to turn the bomber back or late enough to start a new Fly.
        weapon.SetActive(false);
    }

    [Template("Traps/WKTrapPvpLaserBomber")]
    static SceneObject Build()
    {
        var trap = new WKTrapPvpLaserBomber { beam = Warnings.Beam(14, Warning) };
        trap.flame = new("Flame", at: new(0, 0.7f), active: false)
        {
            new Particles("engine/glow")
            {
                Rate = 30, From = Emitter.Circle(0.5f), Lifetime = (0.25f, 0.5f), Speed = (1, 2), Angle = (-20, 20), Size = (0.4f, 0.9f),
                StartColor = Color.Hex("#FF6AC0").Fade(0.7f), Look = new() { Additive = 1 }, InWorld = false, Order = 30,
            },
        };
        // Flame and beam hang on the bomber and move with it.
        trap.weapon = new("Bomber", active: false)
        {
            new SceneObject("Body", turn: 180) { new SpriteRenderer("rivals/traps/bomber") { Size = new(2.6f, 1.66f), Order = 31 } }, trap.flame, trap.beam,
        };
        return new("WKTrapPvpLaserBomber") { trap, trap.weapon };
    }
}
