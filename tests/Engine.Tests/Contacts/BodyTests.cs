/*
 * Checks how bodies move with the frames: velocity, spin, gravity and impulses, at 60 steps a
 * second.
 */
namespace Torvane.Tests;

public class BodyTests
{
    /// <summary>
    /// Placed in the running game, as the steps would not reach a body outside of it.
    /// </summary>
    static Body Place(Body body) => new SceneObject("thing") { body }.Place().Get<Body>();

    [Fact]
    public void A_body_moves_in_every_frame_and_stands_while_time_does()
    {
        using var game = new TestGame();
        var body = Place(new() { Velocity = new(6, 0), Spin = 60 });
        for (var frame = 1; frame <= 30; frame++)
        {
            game.Step();
            // A speed of 6 makes 0.1 a frame, so 3 after 30 frames, while a spin of 60 turns it by
            // 30 degrees.
            Assert.Equal(frame * 0.1f, body.Transform.Position.X, 0.001f);
        }
        Assert.Equal(30, body.Transform.Rotation, 0.01f);
        Time.Scale = 0;
        game.Step(5);
        Assert.Equal(3, body.Transform.Position.X, 0.001f);
    }

    [Theory]
    [InlineData(1, false, -9.81f + 2)]
    [InlineData(-0.5f, false, 9.81f / 2 + 2)]
    [InlineData(0, false, 2)]
    [InlineData(1, true, 0)]
    public void Gravity_and_impulses_change_the_speed_of_what_is_not_kinematic(float gravity, bool kinematic, float speed)
    {
        using var game = new TestGame();
        var body = Place(new() { Gravity = gravity, Kinematic = kinematic });
        // Adds 2 to the speed at once; a second of gravity 1 then takes 9.81 away, leaving -7.81.
        // A kinematic body ignores both and stays at 0.
        body.Impulse(new(0, 2));
        game.Run(1);
        Assert.Equal(speed, body.Velocity.Y, 0.001f);
        Assert.Equal(speed == 0, body.Transform.Position.Y == 0);
    }
}
