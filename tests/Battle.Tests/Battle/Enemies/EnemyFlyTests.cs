/*
 * Flies enemies in on small written waves and checks what they do once in place: leap at the ship,
 * dive, change places, tour or roam, and how ice, stun, death and the pool interrupt this.
 * Waves.Write turns JSON into records, Waves.Make builds a wave to be started, and Waves.FlyIn
 * hands back the EnemyFly of a single enemy. Many tests read GameManager.aliveEnemies by index, in
 * the order of the records. Positions are compared exactly where an enemy should rest, and with a
 * tolerance where it is on the move.
 */
namespace Torvane;

public class EnemyFlyTests
{
    /// <summary>A ship for enemies to go for. It stands still.</summary>
    static Vector2 PlaceShip()
    {
        // The controller is switched off, so it is there to be aimed at but does not act. The
        // returned point lets a test measure the distance to it.
        new SceneObject("Ship", at: new(1, -4)) { new PlayerController { On = false } }.Place();
        return new(1, -4);
    }

    [Fact]
    public void A_provoked_enemy_leaps_at_the_ship_and_comes_back()
    {
        using var game = new TestGame();
        var ship = PlaceShip();
        var records = Waves.Write("""{ "who": "ram", "at": [0, 3], "path": "drop" }""");
        Waves.Make(game, records).Start();
        game.Run(0.5);
        var ram = GameManager.aliveEnemies[0].eFly;
        // The blow lands while it is still flying in. It must finish its flight all the same and
        // stand at its place afterwards.
        ram.TakeDmg();
        Assert.True(game.RunUntil(() => ram.doneFly, 3));
        game.Run(1);
        Assert.Equal(new(0, 3), ram.Transform.Position);

        // The leap is provoked twice to show that it can be repeated after the return. Near the
        // ship at 2.65 seconds and home 1.2 later are moments within one leap.
        for (var i = 0; i < 2; i++)
        {
            ram.TakeDmg();
            game.Run(2.65);
            Assert.InRange(Vector2.Distance(ship, ram.Transform.Position), 0, 0.8f);
            game.Run(1.2);
            Assert.InRange(Vector2.Distance(new(0, 3), ram.Transform.Position), 0, 0.01f);
        }
    }

    [Fact]
    public void What_is_broken_on_its_way_in_stops_no_shots()
    {
        using var game = new TestGame();
        PlaceShip();
        Waves.Make(game, Waves.Write("""{ "who": "echo", "at": [-1, 3], "path": "drop" }, { "who": "echo", "at": [1, 3], "path": "drop" }""")).Start();
        game.Run(0.5);
        var echo = GameManager.aliveEnemies[0];
        Assert.False(echo.eFly.doneFly);
        echo.Kill();
        // Its flight goes on to the end though it is dead, and that end must not switch its
        // collider on.
        Assert.True(game.RunUntil(() => echo.eFly.doneFly, 3));
        Assert.False(echo.isColliderEnabled);
    }

    [Fact]
    public void A_swarm_draws_its_pictures_and_dives_after_the_last_one()
    {
        using var game = new TestGame();
        PlaceShip();
        var dart = Waves.FlyIn(game,
            """{ "who": "dart", "at": [0, 3], "path": "drop", "next": [["x "], [" x"]], "durationTransit": 1, "durationNextPointV2": 0.5, "restV2": 1, "jumpToChar": true, "delayJump": 2 }""");
        // The pictures are two columns wide and centred on x = 0, half a unit apart, so the left
        // column is at -0.25 and the right one at 0.25.
        Assert.Equal(new(-0.25f, 3), dart.Transform.Position);
        game.Run(1.6);
        Assert.Equal(new(0.25f, 3), dart.Transform.Position);
        Assert.True(game.RunUntil(() => dart.Transform.Position.Y < 0, 5));
    }

    [Fact]
    public void Without_a_ship_it_stays_where_it_is()
    {
        using var game = new TestGame();
        var lance = Waves.FlyIn(game, """{ "who": "lance", "at": [0, 3], "path": "drop", "delayJump": 1 }""");
        // Its leap is due after one second, so five are plenty for a wrong one to show.
        game.Run(5);
        Assert.Equal(new(0, 3), lance.Transform.Position);
    }

    [Fact]
    public void A_leap_that_is_due_in_ice_waits_until_it_breaks()
    {
        using var game = new TestGame();
        PlaceShip();
        var lance = Waves.FlyIn(game, """{ "who": "lance", "at": [0, 3], "path": "drop", "delayJump": 1 }""");
        lance.BeFrozen(2);
        // The leap was due at 1 second, within the 2 seconds of ice. At 1.9 it has not begun, and
        // by 2.4 it has: the ice puts it off and does not cancel it.
        game.Run(1.9);
        Assert.Equal(new(0, 3), lance.Transform.Position);
        game.Run(0.5);
        Assert.NotEqual(new(0, 3), lance.Transform.Position);
    }

    [Theory]
    [InlineData("dart")]
    [InlineData("tadpole")]
    public void Who_strays_from_the_view_is_missed(string kind)
    {
        using var game = new TestGame();
        var enemy = Waves.FlyIn(game, $$"""{ "who": "{{kind}}", "at": [0, 3], "path": "drop" }""").enemy;
        game.Step(2);
        Assert.Equal(0, enemy.InvisibleTime);
        // Far above the field it is out of view. A frame or two later it has a time at which it
        // was last seen, and the invisible time counts from there.
        enemy.Transform.Position = new(0, 30);
        game.Step(2);
        Assert.True(enemy.visibleTime >= 0);
        Time.Scale = 0; // a pause is no reason to give it up
        // Fifty seconds pass with the time scale at 0, and the invisible time must hardly grow.
        game.Run(50);
        Assert.InRange(enemy.InvisibleTime, 0, 1);
    }

    /// <summary>Neither its guns nor its own attacks go by the ice otherwise.</summary>
    [Theory]
    [InlineData("sniper"), InlineData("turret"), InlineData("roamer"), InlineData("bull"), InlineData("borer"), InlineData("jet"), InlineData("spark")]
    public void Ice_keeps_it_from_everything_until_it_breaks(string kind)
    {
        using var game = new TestGame();
        new SceneObject("Ship", at: new(1, -4), tag: "Player") { new PlayerController { On = false }, new Player { On = false } }.Place();
        var enemy = Waves.FlyIn(game, $$"""{ "who": "{{kind}}", "at": [0, 3], "path": "drop" }""").enemy;
        game.Run(1);
        // This goes through the flight, and the enemy itself must know of it too, since its guns
        // look at checkFrozen.
        enemy.eFly.BeFrozen(12);
        Assert.True(enemy.checkFrozen);
        game.Run(1);
        var at = enemy.VisualTransform.Position;
        // Shots fired before the ice may still be under way. They are removed, so what is found
        // later was fired in the ice.
        foreach (var shot in Shots())
            shot.DestroyNow();
        // That makes 11.5 seconds of the 12, so the ice still holds.
        game.Run(10.5);
        Assert.Equal(at, enemy.VisualTransform.Position);
        Assert.Empty(Shots());
        // Once free it must shoot or move. Without this, a kind that does nothing at all would
        // pass as well.
        Assert.True(game.RunUntil(() => Shots().Length > 0 || enemy.VisualTransform.Position != at, 12));

        static SceneObject[] Shots() => [.. Scenes.FindAll<QorBullet>().Select(static shot => shot.Host)];
    }

    [Fact]
    public void An_enemy_that_died_stunned_or_frozen_flies_in_its_next_life()
    {
        using var game = new TestGame();
        var fly = Waves.FlyIn(game, """{ "who": "dart", "at": [0, 3], "path": "drop" }""");
        fly.Stun(60);
        fly.BeFrozen(60);
        Assert.True(fly.enemy.checkFrozen);
        fly.enemy.Kill();
        game.Step(2);
        // The pool hands out the same enemy again, with a minute of stun and ice not yet served.
        // It has to fly in regardless, and must still take a new stun afterwards.
        Assert.Same(fly, Waves.FlyIn(game, """{ "who": "dart", "at": [0, 3], "path": "drop" }"""));
        fly.Stun(60);
        Assert.True(fly.checkStun);
    }

    [Fact]
    public void Ice_holds_it_until_it_thaws()
    {
        using var game = new TestGame();
        Waves.Make(game, Waves.Write("""{ "who": "hornet", "at": [0, 3], "path": "drop", "speed": 1 }""")).Start();
        game.Run(2.5);
        var fly = GameManager.aliveEnemies[0].eFly;
        var held = fly.Transform.Position;
        fly.BeFrozen(1);
        game.Run(0.9);
        Assert.Equal((held, false), (fly.Transform.Position, fly.enemy.isFire));
        // 0.9 of the 1 second of ice has passed: it hangs where it was caught and may not fire. At
        // 1.3 seconds it is lower and fires again.
        game.Run(0.4);
        Assert.True(fly.Transform.Position.Y < held.Y && fly.enemy.isFire);
    }

    [Fact]
    public void A_gunner_goes_round_its_places_and_fires_at_each()
    {
        using var game = new TestGame();
        PlaceShip();
        Waves.Make(game, Waves.Write("""{ "who": "gunner", "form": ["x   x", "x   x"], "at": [0, 3] }""")).Start();
        game.Step(2);
        var gunner = GameManager.aliveEnemies[0].eFly;
        // It starts at stop 0, goes through the others in order and wraps round from 3 to 0. Stop
        // 1 comes twice to show that the tour goes on.
        foreach (var stop in new[] { 1, 2, 3, 0, 1 })
            Assert.True(game.RunUntil(() => gunner.Transform.Position == gunner.flight.paths[stop], 6), $"It never came to {stop}.");
    }

    [Fact]
    public void Neighbours_change_places_and_the_last_one_stays()
    {
        using var game = new TestGame();
        Waves.Make(game, Waves.Write("""{ "who": "moth", "at": [-1, 3], "path": "drop" }, { "who": "dart", "at": [1, 3], "path": "drop" }""")).Start();
        game.Run(2);
        var (moth, dart) = (GameManager.aliveEnemies[0], GameManager.aliveEnemies[1]);
        // Both must be at the other's place at the same moment, so one moving onto an occupied
        // place is not enough.
        Assert.True(game.RunUntil(() => moth.Transform.Position == new Vector2(1, 3) && dart.Transform.Position == new Vector2(-1, 3), 10));
        dart.Kill();
        // With its only neighbour dead the moth has nobody to change with, and must not go back to
        // the empty place.
        game.Run(10);
        Assert.Equal(new(1, 3), moth.Transform.Position);
    }

    [Fact]
    public void Nobody_changes_places_with_one_that_dives()
    {
        using var game = new TestGame();
        Waves.Make(game, Waves.Write("""{ "who": "moth", "at": [-1, 3], "path": "drop" }, { "who": "dart", "at": [1, 3], "path": "drop" }""")).Start();
        game.Step(5);
        var (moth, dart) = (GameManager.aliveEnemies[0], GameManager.aliveEnemies[1]);
        // isFast marks the dart as a diver after a few frames, before the two have had time to
        // change places.
        dart.isFast = true;
        game.Run(4);
        // It looks once a second, because a change there and back could go unnoticed in a single
        // look at the end.
        for (var i = 0; i < 20; i++)
        {
            game.Run(1);
            Assert.Equal(new(-1, 3), moth.Transform.Position);
        }
    }

    [Fact]
    public void Its_place_is_where_this_flight_ends_whatever_its_last_life_has_left()
    {
        using var game = new TestGame();
        const string Dart = """{ "who": "dart", "at": [0, 3], "path": "drop" }""";
        Waves.Make(game, Waves.Write(Dart)).Start();
        game.Run(2);
        var dart = GameManager.aliveEnemies[0];
        // The return point is cut loose and moved away to stand for what a previous life may
        // leave. The next flight of the same pooled enemy must set it to its own end.
        dart.posReturn.SetParent(null);
        dart.posReturn.Position = new(1, -8);
        dart.Kill();
        game.Run(2);
        Waves.Make(game, Waves.Write(Dart)).Start();
        game.Run(2);
        Assert.Same(dart, GameManager.aliveEnemies[0]);
        Assert.Equal(new(0, 3), dart.posReturn.Position);
    }

    [Fact]
    public void A_wheel_turns_at_its_signal()
    {
        using var game = new TestGame();
        var wave = Waves.Make(game, Waves.Write("""
            { "who": "dart", "form": ["x x", "x x"], "order": "round", "at": [0, 3], "path": "drop", "isSwappedEnemy": true }
            """));
        (wave.isWaveSwapp, wave.delayStartSwapp) = (true, 3);
        wave.Start();
        // The wheel is due at 3 seconds, so the places are noted just before it and compared at
        // 4.0.
        game.Run(2.9);
        var places = GameManager.aliveEnemies.ConvertAll(enemy => enemy.Transform.Position);
        game.Run(1.1);
        // Everyone takes the place of the next in the list, and the last one that of the first:
        // places 0, 1, 2, 3 become 1, 2, 3, 0.
        Assert.Equal([.. places[1..], places[0]], GameManager.aliveEnemies.Select(enemy => enemy.Transform.Position));
    }

    [Fact]
    public void Nobody_takes_the_place_of_one_that_roams()
    {
        using var game = new TestGame();
        Waves.Make(game, Waves.Write("""
            { "who": "moth", "at": [0, 3], "path": "drop" },
            { "who": "leaper", "at": [0, 1], "path": "drop" }
            """)).Start();
        game.Run(3);
        var moth = GameManager.aliveEnemies.Find(static enemy => enemy.typeEnemy == 5).Transform;
        var place = moth.LocalPosition;
        // RunUntil gives false when the time runs out, so here it means that the moth kept its
        // place for all 12 seconds.
        Assert.False(game.RunUntil(() => moth.LocalPosition != place, atMost: 12));
    }
}
