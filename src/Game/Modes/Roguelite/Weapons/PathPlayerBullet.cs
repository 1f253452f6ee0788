namespace Torvane;

/// <summary>A shot that swings between its first heading and straight up.</summary>
public sealed class PathPlayerBullet : Component
{
    public bool IsFire;

    Body body;
    float angle, swing, speed, age;

    /// <param name="swing">Seconds from one end to the other.</param>
    public void Fire(float angle, float swing, float speed) => (this.angle, this.swing, this.speed, age, IsFire) = (angle, swing, speed, 0, true);

    protected override void OnWake() => body = Get<Body>();

    protected override void OnPhysicsStep()
    {
        if (!IsFire)
            return;
        age += Time.Delta;
        Transform.Rotation = angle * MathF.Abs(1 - age / swing % 2);
        body.Velocity = Transform.Up * (speed * RaduvizoZSkill.AMPLIFY_SPEED);
    }

    protected override void OnDisabled() => IsFire = false;
}
