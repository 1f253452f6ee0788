/*
 * Checks how a battle finds targets and what counts as inside its field, on a fixed layout of one
 * ship and four enemies. Battle builds the layout and returns the enemies by name, so that a
 * search can be judged by whom it finds. The edges of the field are tested without any battle, and
 * the casts against the ship in one without the layout.
 */
namespace Torvane;

public class TargetingTests
{
    /// <summary>The ship stands at (0, -3); enemies in the order of their coming, each one's place, then its name.</summary>
    static readonly (float X, float Y, string Name)[] field = [(3, 3, "far"), (1, -1, "near"), (-2, 0, "left"), (0, 8, "outside")];

    /// <summary>
    /// The caller owns the returned game and has to dispose of it.
    /// </summary>
    static ShipGame Battle(out Dictionary<string, Enemy> enemies)
    {
        var game = new ShipGame();
        game.Ship.Transform.Position = new(0, -3);
        enemies = [];
        foreach (var (x, y, name) in field)
        {
            var enemy = PoolUtils.Spawn<Enemy>("EnemyNew", new(x, y));
            enemy.hp = enemy.maxHp = 100;
            enemies.Add(name, enemy);
        }
        return game;
    }

    /// <summary>
    /// The data exist before any battle does, so each search is a function that gets the battle and
    /// its enemies later. From the ship, "near" is about 2.2 away, "left" 3.6 and "far" 6.7. A null
    /// name means that nobody may be found.
    /// </summary>
    public static TheoryData<string, Func<GameManager, Dictionary<string, Enemy>, Enemy>, string> Searches => new()
    {
        { "nearest to a point, at any distance", (b, _) => b.GetClosestEnemyInRange(new(3, 4), -1), "far" },
        { "none there", (b, _) => b.GetClosestEnemyInRange(new(-3, -6), 2), null },
        { "exactly there", (b, _) => b.GetClosestEnemyInRange(new(1, -1), 0), "near" },
        { "but for one", (b, e) => b.GetClosestEnemyInRange(new(1, -1), 5, [e["near"]]), "left" },
        { "nearest to the ship, wherever the shot is", (b, _) => b.GetClosestEnemy(new(3, 4)), "near" },
        { "no dead one", (b, e) => { e["near"].hp = 0; return b.GetClosestEnemy(default); }, "left" },
        { "no shielded one", (b, e) => { e["near"].protectByShield = true; return b.GetClosestEnemy(default, 1, ignoreShield: true); }, "left" },
        { "shields do not matter", (b, e) => { e["near"].protectByShield = true; return b.GetClosestEnemy(default); }, "near" },
    };

    [Theory, MemberData(nameof(Searches))]
    public void Who_is_found(string search, Func<GameManager, Dictionary<string, Enemy>, Enemy> find, string name)
    {
        using var game = Battle(out var enemies);
        var found = find(game.Battle, enemies);
        Assert.True(found == (name == null ? null : enemies[name]), search);
    }

    [Fact]
    public void One_of_the_closest_few_is_drawn()
    {
        using var game = Battle(out var enemies);
        // Sixty draws make it all but certain that both turn up. A set has no order of its own, so
        // "near" is sorted before "left" for the comparison.
        var drawn = Enumerable.Range(0, 60).Select(_ => game.Battle.GetClosestEnemy(default, 2)).ToHashSet();
        Assert.Equal([enemies["near"], enemies["left"]], drawn.OrderBy(enemy => enemy == enemies["left"]));
    }

    /// <summary>
    /// The edges at 4 and 7 belong to the field. Clamping with an offset of 1 pulls even points
    /// inside it back to 3 and 6.
    /// </summary>
    [Theory]
    [InlineData(4, 7, true, 3, 6)]
    [InlineData(-4, -7, true, -3, -6)]
    [InlineData(4.01f, 0, false, 3, 0)]
    [InlineData(0, 7.01f, false, 0, 6)]
    public void The_field_has_edges(float x, float y, bool isInside, float clampedX, float clampedY)
    {
        Assert.Equal(isInside, GameManager.IsInsideScreen(new(x, y)));
        Assert.Equal(new(clampedX, clampedY), GameManager.ClampInsideScreenOffset(new(x, y), 1, 1));
    }

    [Fact]
    public void A_cone_starts_at_the_bow_and_a_circle_takes_all()
    {
        using var game = Battle(out var enemies);
        // The enemy straight ahead, at (0, 8), is 11 units from the ship.
        Assert.Null(game.Battle.GetEnemyOrStoneInCone(0, 10));
        Assert.Same(enemies["near"], game.Battle.GetEnemyOrStoneInCone(40, 4).Host.GetEnemy(true));
        // From (0, -1) "near" is 1 away and "left" about 2.24, both within 2.5, while "far" is 5
        // away.
        Assert.Equal(2, game.Battle.GetAliveEnemiesInCircleByRaycast(new(0, -1), 2.5f).Count);
    }

    [Fact]
    public void A_cast_kills_the_ship_unless_it_is_protected()
    {
        using var game = new ShipGame();
        game.Ship.Transform.Position = default;
        game.Ship.SetInvul(5);
        // The check reports a hit even on a protected ship; only the killing cast respects the
        // protection, which the 6 seconds below outlast.
        Assert.True(GameManager.RayCastCheckPlayer(new(-3, 0), 0.1f, new(1, 0), 6));
        Assert.False(GameManager.RayCastCheckPlayer(new(-3, 3), 0.1f, new(1, 0), 6));
        GameManager.CircleCastKillPlayer(new(-3, 0), 0.1f, new(1, 0), 6, "test");
        Assert.False(game.Ship.IsDeath);
        game.Run(6);
        GameManager.CircleCastKillPlayer(new(-3, 0), 0.1f, new(1, 0), 6, "test");
        Assert.True(game.Ship.IsDeath);
    }
}
