namespace Torvane;

public partial class Player
{
    /// <summary>A plain ship to fly and fire with. Its local units are the interface's, like those of all that hangs on it.</summary>
    [StandIn]
    [Template("Battle/Ship")]
    static SceneObject Plain()
    {
        var gun = new PlayerController { flyInStartYoffset = 400 };
        WeaponParts.Mount(gun);
        return new SceneObject("ShipCanvas", scale: 0.01f)
        {
            new SceneObject("Player", Layers.Player, new(0, -400), tag: "Player")
            {
                new Player(),
                gun,
                new CircleCollider(14),
                new SceneObject("Look", scale: 70) { new SpriteRenderer("ships/plain") { Order = 3 } },
                gun.psFireMuzzle.Host,
            },
        };
    }
}
