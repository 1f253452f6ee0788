/*
 * Checks attacks that reach the ship without bullets, or that run as timed sequences of their own:
 * dashes between posts, falling stars, closing pairs, and heat and cold. Tests of the sequence
 * alone run in an empty game, place the attack and listen to its callbacks. Those that need a ship
 * call Fly first, which loads a level, and only then place their hazard.
 */
namespace Torvane;

/// <summary>What strikes, silences, heats and cools the ship without a bullet.</summary>
public class ShipHazardTests
{
    /// <summary>
    /// Returns the component already live in the scene, so that a test can call it at once.
    /// </summary>
    static T Place<T>(T component, Vector2 at = default) where T : Component
    {
        new SceneObject("Thing", at: at) { component }.Place();
        return component;
    }

    /// <summary>
    /// A spin of speed 0 stands still; it is there only to give the post a component to be placed
    /// with.
    /// </summary>
    static SceneObject[] Posts(params float[] heights) => Array.ConvertAll(heights, static y => Place(new WKSpin { speed = 0 }, new(0, y)).Host);

    [Fact]
    public void A_dash_goes_to_the_farthest_post_each_time_and_comes_home()
    {
        using var game = new TestGame();
        var dash = Place(new WKAttack_ElectroDash { killRayRadius = 0, playDelay = 0, dashGap = 0.1f });
        List<float> way = [];
        var isDone = false;
        dash.onReachPoint = at => way.Add(at.Y);
        dash.onFinishPlay = () => isDone = true;
        dash.SetObjectArray(Posts(1, 4, -2));
        game.Run(1);
        // From 0 the post at 4 is the farthest; from 4, the one at -2 is 6 away and the one at 1
        // only 3. A post is visited once, and the dash ends where it began.
        Assert.Equal([4, -2, 1], way);
        Assert.True(isDone && dash.Transform.Position == default);
    }

    [Fact]
    public void A_dash_ends_although_its_last_post_is_gone()
    {
        using var game = new TestGame();
        var dash = Place(new WKAttack_ElectroDash { killRayRadius = 0, playDelay = 0, dashGap = 0.1f, objSearchTimeOut = 0.3f });
        var isDone = false;
        dash.onFinishPlay = () => isDone = true;
        var posts = Posts(4, 1);
        dash.SetObjectArray(posts);
        // The post at 1 goes after the dash has received the array, so the attack meets a dead
        // entry. It has to give up after objSearchTimeOut, 0.3 s, and still report its end.
        posts[1].Destroy();
        game.Run(1);
        Assert.True(isDone);
    }

    [Theory]
    [InlineData(0, true), InlineData(2, false)]
    public void A_dash_kills_the_ship_on_its_way(float x, bool isKilled)
    {
        using var game = new TestGame();
        Fly(game, new(x, -3));
        // The dash runs from height 1 down to -6 along X = 0. A ship at (0, -3) is in its way, one
        // at X = 2 is outside the default kill radius.
        Place(new WKAttack_ElectroDash { playDelay = 0, dashGap = 0 }, new(0, 1)).SetObjectArray(Posts(-6));
        game.Run(0.3);
        Assert.Equal(isKilled, Player.Instance.isDie);
    }

    [Fact]
    public void Stars_land_one_by_one_where_they_were_called_and_drift_outwards()
    {
        using var game = new TestGame();
        var grid = Place(new WKGridRandomPoints { numCols = 2, numRows = 2 });
        SceneObject[] seen = null;
        var call = Place(new WKAttack_FallingStar
        {
            grid = grid, callInGap = [0.5f, 0.5f],
            prefabOrb = new("Test star", static () => new("Star") { new WKAttack_FallingStar_Projectile { moveSpeed = new(0, 2) } }),
        });
        // The array is handed over while still empty and filled in place as the stars land, so the
        // test keeps the reference. Its length comes from the two gaps in callInGap.
        call.onCreateOrbArray = orbs =>
        {
            seen = orbs;
            Assert.All(orbs, Assert.Null);
        };
        call.CallIn();
        game.Run(1.2);
        Assert.True(seen is [not null, null]);
        game.Run(0.5);
        Assert.All(seen, static star =>
        {
            var orb = star.Get<WKAttack_FallingStar_Projectile>();
            Assert.Equal(2, orb.moveSpeed.Length(), 0.01f);
            // The drift keeps its speed of 2 but is turned away from the centre. For parallel
            // vectors this product is exactly 2, so 1.99 allows only a small angle.
            Assert.True(Vector2.Dot(Vector2.Normalize(orb.landingPos), orb.moveSpeed) > 1.99f);
        });
    }

    [Fact]
    public void Linked_pairs_meet_in_the_middle_and_stand_where_they_did_the_next_time()
    {
        using var game = new TestGame();
        var node = new SceneObject("Node") { new WKAttack_PowerMatrix_Node() };
        var spin = new WKSpin();
        var link = new LineRenderer("engine/lightning", 0.1f);
        var pair = new WKAttack_PowerMatrix_NodePair { nodes = [node.Get<WKAttack_PowerMatrix_Node>()], spin = spin, link = link };
        var whole = new WKSpin();
        var wave = new WKAttack_PowerMatrix_Wave { pairs = [pair], spin = whole };
        var matrix = new WKAttack_PowerMatrix { waves = [wave], warnDelay = 0.2f, moveDuration = 1, groupWaveGap = [2], groupGap = 0.2f, finishDelay = 0.1f };
        new SceneObject("Matrix") { matrix, new SceneObject("Wave") { wave, whole, new SceneObject("Pair", at: new(2, 0)) { pair, spin, link, node } } }.Place();
        // Stores the positions that later rounds return to, and hides the wave. It has to come
        // before Play, while the pair is still at its place.
        wave.StorePos();
        Assert.False(wave.Host.Active);
        int released = 0, finished = 0;
        (matrix.onSpawn, matrix.onFinish) = (() => released++, () => finished++);
        matrix.Play();
        // After the warning of 0.2 s the move of 1 s is 0.95 done: the pair is almost in the
        // middle and its node has shrunk.
        game.Run(1.15);
        Assert.True(!link.On && pair.Transform.LocalPosition.X < 0.3f && node.Transform.LocalScale.X < 0.5f);
        Assert.False(whole.On);
        game.Run(1.2);
        // There is only one wave object, so the second release uses the same pair. Place, size and
        // link must be back to their first state by then.
        Assert.Equal((2, new Vector2(2, 0), new Vector2(1), true), (released, pair.Transform.LocalPosition, node.Transform.LocalScale, link.On));
        game.Run(5);
        Assert.Equal((3, 1), (released, finished));
    }

    [Theory]
    [InlineData(3, ShieldType.Fire, 51.5f), InlineData(3, ShieldType.Ice, 53), InlineData(-4, ShieldType.Ice, 48), InlineData(-4, ShieldType.Basic, 46), InlineData(0, ShieldType.Basic, 50)]
    public void The_shield_of_an_element_halves_its_hits(float temperature, ShieldType shield, float expected)
    {
        using var game = new TestGame();
        Fly(game, new(0, -3));
        PlayerController.Instance.shieldType = shield;
        // Without this the temperature would drift by itself and blur the sums.
        Player.Instance.tempDecayPerSec = 0;
        Place(new WKElementalAoeHit { tempPerHit = temperature }, new(0, -2));
        Place(new WKElementalAoeHit { tempPerHit = temperature }, new(0, -1));
        game.Step(2);
        // The temperature starts at 50. Two areas are placed, but the sums contain one hit: 50 + 3
        // = 53 with the other shield, 50 + 1.5 = 51.5 with the matching one. Cold works alike: -4
        // gives 46, or 48 behind ice.
        Assert.Equal(expected, Player.Instance.temperature, 0.01f);
    }

    [Fact]
    public void Particles_that_reach_the_ship_cool_it_once_each()
    {
        using var game = new TestGame();
        Fly(game, new(0, -3));
        Player.Instance.tempDecayPerSec = 0;
        // A single particle without speed stays on the ship for the whole half second, so counting
        // its contact in every frame would cool far below 46.
        var breath = new Particles { Loop = false, Bursts = [new(1)], From = Emitter.Circle(), Speed = 0, Lifetime = 2 };
        new SceneObject("Breath", at: new(0, -3)) { breath, new WKElementalParticle { tempPerHit = -4 } }.Place();
        game.Run(0.5);
        Assert.Equal(46, Player.Instance.temperature, 0.01f);
    }

    /// <summary>
    /// Brings a ship to the given place in a loaded level, unable to shoot. Loading comes first
    /// because the player instances used below belong to the level; the last step runs the game
    /// once with the ship in its new place.
    /// </summary>
    static void Fly(TestGame game, Vector2 at)
    {
        game.Load("BossCampaign");
        Scenes.Find<OpeningBubble>().Host.DestroyNow();
        game.Step(2);
        PlayerController.Instance.Transform.Position = at;
        PlayerController.Instance.shootBanned = true;
        game.Step();
    }
}
