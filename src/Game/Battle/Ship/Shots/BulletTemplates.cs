namespace Torvane;

/// <summary>The shots of the player's side: soft and see-through, so that what can kill him is never hidden. Each ship's has a shape of its own.</summary>
static class BulletTemplates
{
    /// <summary>Where shots lie over one another they grow brighter, like light.</summary>
    static readonly Look light = new() { Additive = 0.4f };

    /// <summary>The one shot behind nearly all weapons; who fires it gives it its picture and its box.</summary>
    [Template("Pools/BullPlayer")]
    static SceneObject Bullet() => Shot("BullPlayer");

    /// <summary>The side shots of ship 7, with a trail.</summary>
    [Template("Pools/BullPlayerNew2")]
    static SceneObject SideShot()
    {
        var shot = Shot("BullPlayerNew2", "bullets/ship7-side");
        var trail = new TrailRenderer("engine/trail", 0.16f) { Lifetime = 0.16f, Order = BulletController.DEFAULT_SORTORDER - 1 };
        shot.Add(trail);
        shot.Add(new WKBull7Sub
        {
            ball = shot.Get<SpriteRenderer>(), trail = trail, mainColors = ShipModel.OfSkins("ship7-side"),
            trailColors = Array.ConvertAll(ShipModel.SkinLights, static light => light.Fade(0.5f)),
        });
        return shot;
    }

    [Template("WK/WKBulletConfig")]
    static SceneObject Config()
    {
        var config = new WKBulletConfig
        {
            playerMask = Layers.Mask(Layers.Player), enemyMask = Layers.Mask(Layers.Enemy),
            enemyBulletMask = Layers.Mask(Layers.EnemyBullet), playerBulletMask = Layers.Mask(Layers.PlayerBullet),
            colorBurned = Color.Hex("#FF9A3C"), colorChilled = Color.Hex("#9CE4FF"), colorToxic = Color.Hex("#D8B8FF"),
            colorEvolveS1 = Color.Hex("#8F9BFF"), colorEvolveS2 = Color.Hex("#5FF0FF"),
            colorShip1Skin4 = Color.Hex("#BFF3FF"), colorShip3Skin4 = Color.Hex("#BFF3FF"),
            imageBull = [Picture.White], imageBullMini = DroneShots.Pictures,
            hitBoxes =
            [
                new(0.36f, 0.7f), new(0.18f, 0.4f), new(0.44f, 0.8f), new(0.2f, 0.32f), new(0.3f, 0.3f), new(0.16f, 0.24f), new(0.3f, 0.5f),
                new(0.2f, 0.36f), new(0.18f, 0.46f), new(1.2f, 0.4f), new(0.5f, 0.5f), new(0.3f, 0.5f), new(0.3f, 0.5f), new(0.3f, 0.5f),
            ],
        };
        foreach (var model in ShipModel.All)
            model.AddBullets(config);
        return new("WKBulletConfig") { config };
    }

    static SceneObject Shot(string name, string picture = null) => new(name, Layers.PlayerBullet, tag: "bull")
    {
        new BulletController(),
        new SpriteRenderer { Picture = picture == null ? null : Atlas.Load(picture), Order = BulletController.DEFAULT_SORTORDER, Look = light },
        new BoxCollider(0.2f, 0.4f),
        new Body(),
    };
}
