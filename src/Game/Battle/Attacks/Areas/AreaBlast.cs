namespace Torvane;

/// <summary>A blast for all who need no special one. Its ring is seen as far out as it hurts.</summary>
public sealed class AreaBlast : AOEDamage
{
    const float AtOnce = 0.3f, PicturePerRadius = 2.2f, BetweenBlasts = 0.05f;

    static readonly Look light = new() { Additive = 1 };

    /// <param name="growTime">Seconds until the ring has reached its range; it hits each target once. 0 is a blast at once.</param>
    /// <param name="isEnemy">It hits the ship, not the enemies.</param>
    public static AreaBlast At(Vector2 at, float damage, float range, float growTime = 0, bool isEnemy = false)
    {
        var blast = PoolUtils.Spawn<AreaBlast>(isEnemy ? "AreaBlastEnemy" : "AreaBlast", at);
        (blast.Damage, blast.AOERange, blast.timeExplode) = (damage, range, growTime);
        blast.type = growTime > 0 ? TYPE.INCREASE_SINGLE_EXPLODE : TYPE.SINGLE_EXPLODE;
        blast.numOfExplode = Math.Max(1, (int)(growTime / BetweenBlasts));
        blast.Trigger();
        return blast;
    }

    public override void Trigger()
    {
        var seconds = type == TYPE.SINGLE_EXPLODE ? AtOnce : Math.Max(AtOnce, timeExplode);
        foreach (var wave in particleSystems)
            (wave.Lifetime, wave.Size) = (seconds, AOERange * PicturePerRadius);
        existTime = seconds + AtOnce;
        base.Trigger();
    }

    [Template("Pools/AreaBlast")]
    static SceneObject Blast() => Build("AreaBlast", "Enemy", Color.Hex("#DDFBFF"), Color.Hex("#2FA8FF"));

    [Template("Pools/AreaBlastEnemy")]
    static SceneObject EnemyBlast() => Build("AreaBlastEnemy", "Player", Color.Hex("#FFE0C8"), Color.Hex("#FF3D8B"));

    static SceneObject Build(string name, string layer, Color from, Color to)
    {
        Particles ring = Wave("engine/ring", from, to, 1), flash = Wave("engine/glow", from, to, 0.5f);
        return new(name)
        {
            new AreaBlast { ENEMY_LAYER = layer, autoTrigger = false, autoPushToPool = true, particleSystems = [ring, flash] },
            ring,
            new SceneObject("Flash") { flash },
        };
    }

    static Particles Wave(string picture, Color from, Color to, float alpha) => new(picture)
    {
        Loop = false, PlayOnEnable = false, Duration = 0.05f, Bursts = [new(1)], From = Emitter.Circle(), Speed = 0, InWorld = false, Order = 14, Look = light,
        Sizes = new() { { 0, 0.1f }, { 1, 1 } }, Colors = new Gradient(from, to).Fade((0, alpha), (0.7f, alpha), (1, 0)),
    };
}
