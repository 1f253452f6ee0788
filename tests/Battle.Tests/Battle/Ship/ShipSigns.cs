/*
 * Turns the effect of any deed on the ship into one line of text that can be compared. See brings
 * the game to a known state through Rest, does the deed and then steps frame by frame, counting
 * for each sign in All how long it holds. It stops when nothing has held for a while and adds the
 * damage done to an enemy and any change of weapon level.
 */
namespace Torvane;

/// <summary>What is seen of whatever helps or troubles the ship.</summary>
static class ShipSigns
{
    const int Weapon = 3;

    /// <summary>What is seen of it, and for how long.</summary>
    public static readonly (string Name, Func<ShipGame, bool> Holds)[] All =
    [
        ("safe", static game => game.Ship.isInvul || game.Ship.isShield || game.Ship.isShieldBubbleActive || game.Ship.safeLifeShieldBomb
            || ItemManager.isInvi),
        ("elements", static game => game.Ship.isElementalShieldOn),
        ("half there", static game => game.Ship.isEvading),
        ("glitching", static game => game.Ship.isGlitching),
        ("super", static game => game.Gun.super),
        ("evolved", static game => game.Ship.evolve_currentActiveTime > 0),
        ("stronger", static game => game.Gun.damageMult > 1),
        ("silent", static game => game.Gun.CheckShootBanned()),
        ("held", static game => !game.Gun.canMove || game.Gun.stunDur > 0.01f || game.Gun.isSlow),
        ("ill", static game => game.Gun.debuffStatus.ContainsValue(true)),
        ("hot or cold", static game => game.Ship.temperature != Player.TEMPERATURE_DEFAULT),
        ("company", static _ => MiniShipManager.instance.miniships.Any(static drone => drone.Host.Active)),
        ("fire", static _ => Scenes.Find<WKBurningZone>() != null),
        ("enemy held", static _ => GameManager.aliveEnemies.Exists(static enemy => enemy.eFly.isHeld || enemy.curEmpDur > 0)),
    ];

    /// <summary>
    /// Half a second at a fixed place and weapon level gives each measurement the same start.
    /// </summary>
    public static void Rest(ShipGame game)
    {
        game.Gun.levelBull = game.Gun.levelBulletSave = Weapon;
        game.Ship.Transform.Position = new(0, -4);
        game.Run(0.5);
    }

    /// <summary>All that holds until nothing does any more, in seconds, and what an enemy aside has lost.</summary>
    /// <param name="isPaused">For a while in its midst, which must change nothing.</param>
    public static string See(ShipGame game, Enemy enemy, Action<ShipGame> deed, bool isPaused = false)
    {
        // All four are in frames, 60 to the second: 90 quiet ones end the watch, and 3600 end it
        // after a minute at the latest, for signs that never cease.
        const int Quiet = 90, Longest = 3600, PausedAt = 20, Paused = 70;
        // A fixed seed makes the run repeatable, so that a run with a pause can be compared with
        // one without.
        Rand.Seed(3);
        Rest(game);
        // Health is restored only after Rest, so that shots from that half second do not count as
        // damage of the deed.
        enemy.hp = enemy.maxHp;
        var held = new int[All.Length];
        deed(game);
        // The end moves along with the last sign: if one last holds in frame 149, the loop goes on
        // until frame 239.
        for (int frame = 0, last = 0; frame < last + Quiet && frame < Longest; frame++)
        {
            // The enemy is put back in every frame, so that its own movement cannot change what
            // hits it.
            enemy.Transform.Position = new(3, 3);
            if (isPaused && frame == PausedAt)
            {
                // The paused frames are stepped inside one round of the loop and therefore not
                // counted. An effect that runs on during the pause would come out shorter.
                Time.Scale = 0;
                game.Game.Step(Paused);
                Time.Scale = 1;
            }
            game.Step();
            for (var i = 0; i < All.Length; i++)
                if (All[i].Holds(game))
                    (held[i], last) = (held[i] + 1, frame);
        }
        // Signs that never held are left out. Frames become seconds with one decimal, so 150 reads
        // 2.5 and a single frame reads 0.
        var seen = All.Zip(held).Where(static sign => sign.Second > 0).Select(static sign => $"{sign.First.Name} {sign.Second / 60.0:0.#}");
        if (StandingEnemy.Lost(enemy) > 0)
            seen = seen.Append($"damage {StandingEnemy.Lost(enemy):0}");
        // Only the difference is given, with its sign: level 5 reads as weapon +2.
        if (game.Gun.levelBull != Weapon)
            seen = seen.Append($"weapon {game.Gun.levelBull - Weapon:+0;-0}");
        return string.Join(", ", seen);
    }
}
