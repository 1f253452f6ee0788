/*
 * Runs bomb attacks on a small stock of detonators built in advance. Activate works out how many
 * bombs and what delay the level brings and starts Strike, which takes an idle detonator, throws
 * the bombs, shows lines to them and sets them off. Strikes may overlap, since they share nothing
 * but the detonators, marked by isFiring, and the pool of lines in signs. Meanwhile OnLateFrame
 * keeps the bombs inside the field. The derived trap reuses Strike and the shared Build with its
 * own numbers and settings.
 */
namespace Torvane;

/// <summary>Bombs that scatter over the field and lie there. Thin lines show where the lightning will jump that sets them off.</summary>
public class WKTrapPvpChainLightning : Component, IRivalTrap
{
    const float Charges = 0.5f, Warning = 0.95f;

    public WKBombDetonator[] detonators = [];
    /// <summary>
    /// Gaps between two bombs, picked at random within the range. detonateDelay is no range: it is
    /// indexed, entry 0 for a plain ship and 1 for an evolved one.
    /// </summary>
    public float[] timeGapRange = [0.5f, 1], detonateDelay = [2.5f, 1];

    int[] numShots = [3, 4], numShotsChampions = [3, 5];
    readonly List<SceneObject> signs = [];

    [Attacks(PvpAttackType.Ship, 5, Skin = 5)]
    static PvpAttack Attack() => PvpAttack.By<WKTrapPvpChainLightning>("chain-lightning", "txt_attack_pvpchainlightning");

    public virtual void Activate(int level) =>
        Run(Strike(TrapStrength.Of(numShots, numShotsChampions)[TrapStrength.Evolved(level)], detonateDelay[TrapStrength.Evolved(level)]));

    /// <summary>Bombs come to rest at the edge of the field: where nobody sees them, nobody sees the lightning coming.</summary>
    protected override void OnLateFrame()
    {
        // Done late, after the frame's usual moves, and to X alone: a bomb may still drift up or
        // down along the edge.
        const float Margin = 0.4f;
        var edge = GameManager.screenHalfWidth - Margin;
        foreach (var detonator in detonators)
            foreach (var bomb in detonator.bombs)
                bomb.Transform.Position = bomb.Transform.Position with { X = Math.Clamp(bomb.Transform.Position.X, -edge, edge) };
    }

    /// <summary>
    /// Takes the number of bombs and the seconds from the end of the throwing to the blast.
    /// </summary>
    protected IEnumerator<Wait> Strike(int bombs, float delay)
    {
        WKBombDetonator detonator;
        // With all detonators busy the strike waits its turn instead of being dropped. No yield
        // lies between finding one and marking it, so two strikes cannot take the same.
        while ((detonator = Array.Find(detonators, static one => !one.isFiring)) == null)
            yield return Wait.Frame;
        detonator.isFiring = true;
        detonator.Host.SetActive(true);
        yield return Charges;
        for (; bombs > 0; bombs--)
        {
            // Up to 80 degrees to either side of 180.
            detonator.bombLauncher.Transform.LocalRotation = Rand.Range(100f, 260);
            detonator.bombLauncher.Shot();
            yield return timeGapRange.GetRandomWithin();
        }
        // The lines take up the last 0.95 s of the delay: 2.5 leaves 1.55 s of waiting, 1 leaves
        // 0.05 s. A delay shorter than that counts as none, and the lines still show for their
        // full time.
        yield return Math.Max(0, delay - Warning);
        // A copy, so that laid and lines keep matching by index even if the detonator's list
        // changes during the warning.
        var laid = detonator.bombs.ToArray();
        // ToArray makes Sign run once per bomb. A lazy sequence would light further lines whenever
        // it was walked through.
        var lines = laid.Select(_ => Sign()).ToArray();
        for (var end = Time.Now + Warning; Time.Now < end;)
        {
            // Drawn anew in each frame, because the bombs may still be creeping.
            for (var i = 0; i < laid.Length; i++)
                Warnings.Span(lines[i].Transform, detonator.Transform.Position, laid[i].Transform.Position);
            yield return Wait.Frame;
        }
        foreach (var line in lines)
            line.SetActive(false);
        detonator.DetonateAll(() => detonator.Host.SetActive(false));
    }

    /// <summary>
    /// Hands out a line that is switched off, or adds one to the pool. It is switched on before it
    /// is returned, so the next call in the same frame finds another.
    /// </summary>
    SceneObject Sign()
    {
        var sign = signs.Find(static one => !one.ActiveSelf);
        if (sign == null)
        {
            signs.Add(sign = Warnings.Line(1, Color.Hex("#FF3DC8")));
            Host.Add(sign);
        }
        sign.SetActive(true);
        return sign;
    }

    /// <summary>
    /// The trap comes in ready made, so a derived type keeps its own Activate. set may change a
    /// detonator before its scene object exists.
    /// </summary>
    protected static SceneObject Build(string name, WKTrapPvpChainLightning trap, string bomb, Color light, Action<WKBombDetonator> set = null)
    {
        // Three detonators allow three strikes at a time. Stored as an array, so the hosts listed
        // below belong to these same ones.
        trap.detonators = [.. Enumerable.Range(0, 3).Select(_ => Detonator())];
        return new(name, at: new(0, 4.6f)) { trap, trap.detonators.Select(static one => one.Host) };

        WKBombDetonator Detonator()
        {
            var launcher = new QorNwayShot
            {
                _BulletPrefab = Content.Load(bomb), _BulletNum = 1, _WayNum = 1, useLocalAngle = true, _BulletSpeedRange = [5, 7],
                _AccelerationSpeed = -3.4f, _MinimumSpeed = 0.02f, _AutoReleaseTime = 14, _InitialPooling = false, shotAudioClip = "Enemy Shot 3",
            };
            var detonator = new WKBombDetonator
            {
                gap = 0.12f, acShot = "Zap", bombLauncher = launcher,
                lrLaser = new("engine/beam", 0.4f) { On = false, Color = light, Look = new() { Additive = 1 }, Order = 33 },
            };
            launcher.onPreShot += detonator.OnUbhSpawnBomb;
            set?.Invoke(detonator);
            // The result may be dropped, since the detonator is reached later through its Host. It
            // starts inactive and Strike switches it on.
            _ = new SceneObject("Detonator", active: false)
            {
                detonator, detonator.lrLaser, new SceneObject("Launcher") { launcher },
                new Particles("engine/bolt")
                {
                    Rate = 24, From = Emitter.Circle(0.5f), Lifetime = (0.08f, 0.2f), Speed = 0,
                    Size = (0.4f, 1.1f), Angle = (0, 360), StartColor = light, Order = 32,
                },
                new SpriteRenderer("engine/glow") { Size = new(1.8f), Color = light, Look = new() { Additive = 1 }, Order = 31 },
            };
            return detonator;
        }
    }

    [Template("Traps/WKTrapPvpChainLightning")]
    static SceneObject Build() => Build("WKTrapPvpChainLightning", new(), "RivalBulls/ChainBomb", Color.Hex("#FFC0F0"));
}

/// <summary>More bombs, which lie longer. Their lightning takes no life, but disturbs the ship.</summary>
public sealed class WKTrapPvpCyberpunk5 : WKTrapPvpChainLightning
{
    /// <summary>
    /// These do not replace the private tables of the base class, whose Activate would go on
    /// reading its own. Hence the override below.
    /// </summary>
    int[] numShots = [6, 9, 12], numShotsChampions = [9, 12, 15];

    [Attacks(PvpAttackType.Ship, 5, Skin = 7)]
    static PvpAttack Attack() => PvpAttack.By<WKTrapPvpCyberpunk5>("cyberpunk-5", "txt_attack_pvpchainlightning");

    /// <summary>
    /// A third of the table entry goes into a strike: 6, 9, 12 give 2, 3, 4 bombs. The delay is
    /// entry 1 at any level, so s5k7dela needs two entries.
    /// </summary>
    public override void Activate(int level) => Run(Strike(TrapStrength.Of(numShots, numShotsChampions)[TrapStrength.OfSkin(level)] / 3, detonateDelay[1]));

    [Template("Traps/WKTrapPvpCyberpunk5")]
    static SceneObject Build()
    {
        var config = PvpConfig.instance;
        // s5k7lshp and s5k7lzap are numbers used as switches: above 0 means on.
        return Build("WKTrapPvpCyberpunk5", new WKTrapPvpCyberpunk5 { detonateDelay = config.s5k7dela }, "RivalBulls/NeonBomb", Color.Hex("#C9A0FF"), one =>
        {
            (one.laserCanKill, one.laserHalvePower, one.laserZapStun) = (false, config.s5k7lshp > 0, config.s5k7lzap > 0);
            (one.bombLauncher._BulletSpeedRange, one.bombLauncher._AccelerationTurn) = (config.s5k7bspd, config.s5k7turn);
            one.extraMask = Layers.Mask(0);
            // Sets off firework smoke that the lightning touches. Other things it hits have no
            // such component and are passed over.
            one.onLaserHitExtra = static hit => hit.Object.Get<TrapFirework_Smoke>()?.Explode();
        });
    }
}
