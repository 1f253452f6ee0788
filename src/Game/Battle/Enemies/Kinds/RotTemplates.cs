namespace Torvane;

/// <summary>Enemies of the Pale Rot: with each of them it matters who falls first.</summary>
static class RotTemplates
{
    /// <summary>A small fish that looks where it swims.</summary>
    [Template("Pools/EnemyMinnow")]
    static SceneObject Minnow() => EnemyTemplates.Build("EnemyMinnow", "minnow", setUp: static enemy =>
    {
        var visual = enemy.wrapper.Find("Visual");
        visual.LocalRotation = enemy.sprBody.Transform.LocalRotation = 180;
        visual.Host.Add(new WKSteerOnMove { speed = 260 });
    });

    /// <summary>Breathes a cloud in which hardly a shot hurts anybody but itself.</summary>
    [Template("Pools/EnemyPuffer")]
    static SceneObject Puffer() => EnemyTemplates.Busy<Enemy>("EnemyPuffer", "puffer", static enemy =>
    {
        var cloud = Cloud(1.3f);
        cloud.owner = enemy;
        var spit = new QorNwayShot
        {
            _BulletPrefab = EnemyBulls.Pearl, _BulletNum = 4, _WayNum = 4, _BetweenAngle = 26,
            _BulletSpeed = 2.2f, _InitialPooling = false, shotAudioClip = "Enemy Shot 2",
        };
        enemy.wrapper.Host.Add(cloud.Host);
        enemy.wrapper.Host.Add(new SceneObject("Mouth") { spit });
        return new Puffer { enemy = enemy, cloud = cloud.cloudParticles, spit = spit, visual = enemy.wrapper.Find("Visual") };
    });

    /// <summary>It shelters as long as it is seen.</summary>
    public static ThickCloudProtectEnemy Cloud(float radius)
    {
        Color pale = Color.Hex("#E8B8DC"), dim = Color.Hex("#8A5A94");
        var smoke = new Particles("engine/smoke")
        {
            PlayOnEnable = false, InWorld = false, Rate = 26 * radius, From = Emitter.Circle(radius * 0.75f),
            Lifetime = (0.8f, 1.1f), Speed = 0.15f, Size = (radius * 0.7f, radius * 1.1f), Angle = (0, 360), Spin = (-40, 40),
            Colors = new Gradient(pale, dim).Fade((0, 0), (0.3f, 0.5f), (0.7f, 0.45f), (1, 0)), Order = 28,
        };
        var cloud = new ThickCloudProtectEnemy { cloudParticles = smoke, damageReduction = 0.15f };
        _ = new SceneObject("Cloud", Layers.Cloud) { new CircleCollider(radius), smoke, cloud };
        return cloud;
    }
}
