namespace Torvane;

/// <summary>Ship 7: a spray of fast shots from the nose, and two from the sides that turn towards targets now and then.</summary>
public partial class PlayerController
{
    const int NoseShot = 20, SideShot = 21;

    /// <summary>Shots from the nose that are a moment late.</summary>
    readonly List<(double Due, Vector2 From, float Weight, float Speed, float Scale)> lateShots = [];

    public void Fire7(int level)
    {
        const float LongestDelay = 0.1f;
        if (level >= StarLancer.Volleys.Length)
            return;
        var ship = mTransform.Position;
        var (big, bigWeight, count, weight, side) = StarLancer.Volleys[level];
        var wing = level == SUPER_LEVEL_BULL ? dmgSuperWing : 1;
        for (var i = 0; i < big + count; i++)
        {
            // The big ones of a super power are big by themselves.
            var isBig = i < big && level < SUPER_LEVEL_BULL;
            Fire7_Main(ship + new Vector2(0, 1.3f), (i < big ? bigWeight : weight) * wing, 30, Rand.Range(0, LongestDelay), isBig ? bullScaleSuper : 1);
        }
        var muzzle = Ship7Skin == 2 ? new Vector2(0.6f, 0.8f) : new(0.5f, 1.1f);
        Fire7_Sub(ship + muzzle with { X = -muzzle.X }, side * wing, 90, secCD > 0 ? null : getDirLeft(), 0, 0);
        Fire7_Sub(ship + muzzle, side * wing, -90, secCD > 0 ? null : getDirRight(), 0, 0);
    }

    public void Fire7_Main(Vector2 posFire, float dmg, float speed, float timedelay, float scale) =>
        lateShots.Add((Time.Now + timedelay, posFire, dmg, speed, scale));

    /// <param name="fixedDmg">Above 0 it is the damage itself, and the shot leaves whenever it is fired.</param>
    public void Fire7_Sub(Vector2 posFire, float damage, float rot, Transform dir, float speed, float fixedDmg)
    {
        const float Speed = 10, EvolvedSpeed = 15, OfSkin2 = 0.75f;
        if (fixedDmg <= 0 && secCD > 0)
            return;
        if (fixedDmg <= 0)
            damage = ShotDamage(7, damage) * (Ship7Skin == 2 ? OfSkin2 : 1);
        else
            damage = fixedDmg;
        var bullet = PoolUtils.Spawn<BulletController>("BullPlayerNew2", posFire, rot);
        bullet.setBullet(damage, IsEvolved ? EvolvedSpeed : Speed, dir, SideShot);
        if (fixedDmg <= 0 && Ship7Skin is 4 or 5 or 6)
            bullet.onHitTarget += () => OnBull7SubHit(bullet);
    }

    /// <summary>Some skins split a side shot that hits.</summary>
    public void OnBull7SubHit(BulletController bc)
    {
        if (Ship7Skin is not (4 or 5 or 6) || ship7skin4dupRate < Rand.Value)
            return;
        var from = bc.Transform.Position - new Vector2(0, 0.1f);
        Split(Rand.Range(120, 160));
        Split(Rand.Range(-160, -120));

        void Split(int angle) =>
            Fire7_Sub(from, 0, angle, FindNearestTarget(0, WideSweep, false, null, -FieldTop), 0, bc.dmg * ship7skin4dupDmgMult);
    }

    /// <summary>Each frame, before the next volley.</summary>
    void FireLateShots()
    {
        for (var i = 0; i < lateShots.Count; i++)
        {
            var (due, from, weight, speed, scale) = lateShots[i];
            if (due > Time.Now)
                continue;
            lateShots.RemoveAt(i--);
            var spread = levelBull / 3 + 4f;
            var bullet = PoolUtils.Spawn<BulletController>(Bullet, from, Rand.Range(-spread, spread));
            Scale(bullet, super ? bullScaleSuper : scale);
            bullet.setBullet(ShotDamage(7, IsEvolved ? weight * EvolveDamage(7, bull7evolve_dmgMult) : weight), speed, null, NoseShot);
        }
    }
}
