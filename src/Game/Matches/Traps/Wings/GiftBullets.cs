/*
 * Builds the templates of bullets that a player wants to touch. They carry the layer and tag of
 * enemy bullets, and one flag on their EBull tells which present they are. Gun makes the shooter
 * for them and loads its bullet by name, so that name has to be one of the templates under
 * "EnemyBulls/".
 */
namespace Torvane;

/// <summary>What flies like a bullet, and is a present.</summary>
static class GiftBullets
{
    [Template("EnemyBulls/HeartGift")]
    static SceneObject Heart() => Gift("heart", 0.6f, new() { isHeartBull = true });

    [Template("EnemyBulls/GreatHeartGift")]
    static SceneObject GreatHeart() => Gift("heart", 0.95f, new() { isSupHeartBull = true });

    [Template("EnemyBulls/ShieldGift")]
    static SceneObject Shield() => Gift("shield", 0.65f, new() { isGainShieldBull = true });

    /// <summary>
    /// Everything grows with size: at 0.6 the icon is 0.6 wide, the ring 1.02, and the collider
    /// gets 0.36.
    /// </summary>
    static SceneObject Gift(string icon, float size, EBull bullet) => new("Gift", Layers.EnemyBullet, tag: "Ebull")
    {
        new CircleCollider(size * 0.6f), bullet, new QorBullet(),
        new SceneObject("Look")
        {
            new SpriteRenderer("engine/ring") { Size = new(size * 1.7f), Color = Ink.Cyan, Order = 41 },
            new SpriteRenderer("ui/icons/" + icon) { Size = new(size), Order = 42 }, new WKKeepRotation(),
        },
    };

    /// <summary>A gun at the top that sends some of them down, snaking.</summary>
    public static QorSinWaveBulletNwayShot Gun(string gift) =>
        new()
        {
            _BulletPrefab = Content.Load("EnemyBulls/" + gift), _BulletNum = 1, _WayNum = 1,
            _BulletSpeed = 3, _WaveRangeSize = 40, _WaveSpeed = 4, _InitialPooling = false,
        };
}
