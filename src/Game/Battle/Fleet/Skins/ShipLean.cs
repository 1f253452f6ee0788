namespace Torvane;

/// <summary>
/// Leans a ship into its curves: the inner wing sinks away and grows shorter, the nose turns a little, and the flames follow the pace. A heavy weapon pushes it
/// back by a hair.
/// </summary>
class ShipLean : Component
{
    const float FullLean = 9, FullThrust = 8;       // units a second
    const float Turn = 7, InnerWing = 0.42f, OuterWing = 0.1f, Hull = 0.1f, Longer = 0.55f, Flicker = 0.09f, Settling = 22;

    public Transform body, left, right;
    public List<Transform> flames = [];

    Vector2 last, pace;
    float back;

    /// <param name="by">A hundredth is a unit of its pictures.</param>
    public void Kick(float by) => back = by;

    protected override void OnEnabled() => (last, pace) = (Transform.Position, default);

    protected override void OnFrame()
    {
        if (Time.Delta <= 0)
            return;
        var at = Transform.Position;
        // A ship that is put elsewhere has not flown there.
        var way = Vector2.Distance(at, last) > 2 ? default : (at - last) / Time.Delta;
        last = at;
        pace += (way - pace) * Math.Min(1, Time.Delta * 11);
        var lean = Math.Clamp(pace.X / FullLean, -1, 1);
        back *= Math.Max(0, 1 - Time.Delta * Settling);
        body.LocalPosition = new(0, -back);
        body.LocalRotation = -lean * Turn;
        body.LocalScale = new(1 - Hull * Math.Abs(lean), 1);
        left.LocalScale = new(1 - (lean < 0 ? -lean * InnerWing : lean * OuterWing), 1);
        right.LocalScale = new(1 - (lean > 0 ? lean * InnerWing : -lean * OuterWing), 1);
        var thrust = 1 + Longer * Math.Clamp(pace.Y / FullThrust, -0.8f, 1);
        for (var i = 0; i < flames.Count; i++)
            flames[i].LocalScale = new(1, thrust * (1 + Flicker * MathF.Sin((float)Time.Now * 47 + i * 2.1f)));
    }
}
