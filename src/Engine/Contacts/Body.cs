namespace Torvane.Engine;

/// <summary>Moves its object every frame. Nothing pushes it but the game.</summary>
public sealed class Body : Component
{
    /// <summary>Units a second, in the world.</summary>
    public Vector2 Velocity;

    /// <summary>How much of the world's gravity pulls it; below 0 it rises.</summary>
    public float Gravity;

    /// <summary>Degrees a second to the left.</summary>
    public float Spin;

    /// <summary>Moves as told, and neither gravity nor impulses change that.</summary>
    public bool Kinematic;

    public void Impulse(Vector2 change)
    {
        if (!Kinematic)
            Velocity += change;
    }

    public void SpinImpulse(float change)
    {
        if (!Kinematic)
            Spin += change;
    }

    internal void Move(float seconds)
    {
        if (!Kinematic)
            Velocity.Y -= Gravity * Physics.Gravity * seconds;
        if (Velocity != Vector2.Zero)
            Transform.Position += Velocity * seconds;
        if (Spin != 0)
            Transform.Rotation += Spin * seconds;
    }
}
