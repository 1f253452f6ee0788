/*
 * Puts one squad of pilots aboard per helper call and turns what the squad brings into a short
 * text, which a single table compares with the expected one. Fly stores pilots, seats and unlocks
 * in the callback that runs ahead of the battle, and each helper disposes its own game, so no
 * battle carries over into the next row. The rows are arguments of Table.Check, so all the battles
 * have been flown before the first comparison is made.
 */
using Torvane.Tests;

namespace Torvane;

/// <summary>What a whole squad of pilots brings along, each time that it is due.</summary>
public class SquadTests
{
    /// <summary>As a player has it: the three sit together, have the energy, and were paid for as a squad.</summary>
    static ShipGame Fly(PilotSquad squad) => new(before: () =>
    {
        // The second argument that Select hands over is the index, so the first member gets seat
        // 0, the next one seat 1, and so on in the order of Members.
        foreach (var (pilot, seat) in SOPilot.Members(squad).Select(static (pilot, seat) => (pilot, seat)))
        {
            PilotManager.SetPilotUnlock(pilot, 1, PilotSource.NONE, "");
            PilotManager.Seat(seat, pilot);
        }
        PilotManager.SetSquadUnlock((int)squad, 1);
        ItemManager.isActivePilot = ItemManager.isActiveCoPilot1 = ItemManager.isActiveCoPilot2 = true;
        ItemManager.SetMiniShip(1);
        DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(4), 1);
    });

    [Fact]
    public void Each_squad_helps_as_often_as_it_can()
    {
        Table.Check(
            ("Without one", "weapon 0, 0 lives, 0 bombs, 0 shields", Start(PilotSquad.Jupiter)),
            ("Ranger", "weapon 1, 0 lives, 0 bombs, 0 shields", Start(PilotSquad.Ranger)),
            ("Mega", "weapon 0, 1 lives, 0 bombs, 0 shields", Start(PilotSquad.Mega)),
            ("Suicide", "weapon 0, 0 lives, 1 bombs, 0 shields", Start(PilotSquad.Suicide)),
            ("Eastern", "weapon 0, 0 lives, 0 bombs, 1 shields", Start(PilotSquad.Eastern)),
            ("Secret, seconds at which something falls", "29 59", Falls(PilotSquad.Secret, 62)),
            ("Miracle", "59 119", Falls(PilotSquad.Miracle, 122)),
            ("Raptor", "0", Falls(PilotSquad.Raptor, 2)),
            ("Magic, safe seconds when bosses come", "9 9", Bosses(PilotSquad.Magic, static game => (int)(game.Ship.invulUntil - Time.Now))),
            ("Beard, drones", "2 4", Bosses(PilotSquad.Beard, static _ => Scenes.FindAll<BonusMiniController>().Count)),
            ("Power, ships", "1 2", Bosses(PilotSquad.Power, static _ => Scenes.FindAll<BonusController>().Count)),
            ("Super girls, seconds of super powers", "12 8 8", Supers()),
            ("Air force, the weapon at each loss", "6 6 0", Losses()));
    }

    static string Start(PilotSquad squad)
    {
        using var game = Fly(squad);
        var boosters = ItemInGamePlay.Instance;
        // A booster counts only while its flag is on; the use count of one that is off is replaced
        // by 0.
        var (bombs, shields) = (ItemManager.activeBoom ? boosters.bombUseCount : 0, ItemManager.activeInvi ? boosters.shieldUseCount : 0);
        return $"weapon {game.Gun.levelBull}, {Sortie.Now.lives} lives, {bombs} bombs, {shields} shields";
    }

    static string Falls(PilotSquad squad, int seconds)
    {
        using var game = Fly(squad);
        var (times, last) = (new List<int>(), 0);
        for (var second = 0; second < seconds; second++)
        {
            var now = Scenes.FindAll<FallingPickup>().Count;
            // A second is noted when more pickups are there than one second before. The look comes
            // before the run, so "29" means that 29 seconds had passed. Because last follows the
            // count down as well, a pickup that comes after earlier ones are gone is still
            // noticed.
            if (now > last)
                times.Add(second);
            last = now;
            game.Run(1);
        }
        return string.Join(" ", times);
    }

    /// <summary>What is there when each of two bosses has come.</summary>
    static string Bosses(PilotSquad squad, Func<ShipGame, int> look)
    {
        using var game = Fly(squad);
        // Join pulls the items one by one, so the second boss is placed only after the first has
        // been looked at.
        return string.Join(" ", Enumerable.Range(0, 2).Select(_ =>
        {
            new SceneObject("Boss", Layers.Enemy, new(0, 3)) { new Enemy { boss = true, hp = 100 }, new CircleCollider(1) }.Place();
            game.Run(0.5);
            return look(game);
        }));
    }

    static string Supers()
    {
        using var game = Fly(PilotSquad.SuperGirl);
        List<string> seen = [];
        for (var time = 0; time < 3; time++)
        {
            game.Ship.SuperPower(false, 0, 0);
            seen.Add($"{game.Gun.timeSuperFinal}");
        }
        return string.Join(" ", seen);
    }

    static string Losses()
    {
        using var game = Fly(PilotSquad.AirForce);
        List<string> seen = [];
        // Three losses from level 6 read "6 6 0": the first two cost nothing, the third takes all.
        game.Gun.levelBull = 6;
        for (var time = 0; time < 3; time++)
        {
            game.Gun.DownBull(0);
            seen.Add($"{game.Gun.levelBull}");
        }
        return string.Join(" ", seen);
    }
}
