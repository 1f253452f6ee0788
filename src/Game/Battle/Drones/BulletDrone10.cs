namespace Torvane;

/// <summary>A Falcon on its raid: out in a second, and back to where it flies by then.</summary>
public sealed class BulletDrone10 : Component
{
    const int Drone = 10;
    const float Out = 1, BackSpeed = 10, Home = 0.05f;

    public float damage;
    public SpriteRenderer picture;
    public TrailRenderer trail;

    Falcon owner;
    bool isReturn;

    public void SetInfo(float dmg, Falcon owner)
    {
        (damage, this.owner) = (dmg, owner);
        var skin = MiniShipController.SkinInBattle(Drone);
        picture.Picture = MiniShipController.PictureOf(Drone, skin);
        trail.Color = ShipModel.SkinLights[skin];
    }

    public void Shoot(float posXAdd, float posY)
    {
        // A pooled one may still carry true from its last flight, which would send it home during
        // the tween.
        isReturn = false;
        Transform.MoveTo(new(Transform.Position.X + posXAdd, posY), Out).With(Ease.InSine).Then(() => isReturn = true);
    }

    protected override void OnFrame()
    {
        if (!isReturn)
            return;
        var way = owner.Transform.Position - Transform.Position;
        var step = BackSpeed * Time.Delta;
        // Counting this frame's step prevents overshooting, and a zero distance never reaches
        // Normalize. At 60 frames a second, home begins at about 0.22.
        var isHome = way.Length() <= step + Home;
        // An owner switched off ends the flight on the spot.
        if (!isHome && owner.Host.Active)
        {
            Transform.Position += Vector2.Normalize(way) * step;
            return;
        }
        owner.ShowImageMini10();
        PoolUtils.Despawn(Transform, false);
    }
}
