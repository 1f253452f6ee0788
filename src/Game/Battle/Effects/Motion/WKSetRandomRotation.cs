namespace Torvane;

/// <summary>Turns its object by chance: to one of a list, or somewhere in a range.</summary>
public class WKSetRandomRotation : Component
{
    public bool playOnEnable = true;
    public Vector2 range;
    public List<float> rotations = [];

    public void SetRotation() => Transform.Rotation = rotations.Count > 0 ? rotations.GetRandomElement() : range.GetRandomWithin();

    protected override void OnEnabled()
    {
        if (playOnEnable)
            SetRotation();
    }
}
