namespace Torvane;

/// <summary>Marks the small spot of the ship that can be hit. It is dark while nothing can hurt the ship.</summary>
sealed class HitSpot : Component
{
    const float Ring = 0.384f, FadeRate = 6; // the ring's part of its picture; as large as what is hit

    SpriteRenderer mark;

    HitSpot() { }

    public static SceneObject Build(float radius)
    {
        var spot = new HitSpot { mark = new("ships/heart") { Size = new(radius / Ring), Order = 33, Alpha = 0 } }; // over explosions, below bullets
        return new("HitSpot") { spot, spot.mark };
    }

    protected override void OnFrame()
    {
        var isOpen = GameManager.isPlaying && GameManager.Instance.countMove == ShipFlight.InPlay
            && Player.Instance is { IsDeath: false, SafeLife: false } && !ItemManager.isInvi;
        mark.Alpha = Math.Clamp(mark.Alpha + (isOpen ? 1 : -1) * FadeRate * Time.UnscaledDelta, 0, 1);
    }
}
