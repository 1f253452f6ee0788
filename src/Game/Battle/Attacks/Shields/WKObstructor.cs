/*
 * Takes one hit from bullets tagged "bull", or destroys them, when they touch it during play, with
 * a spark first if boss is set, unless the battle mode forbids EnemyTrick.Defend.
 */
namespace Torvane;

/// <summary>Armour that ends the player's bullets.</summary>
public class WKObstructor : Component
{
    const int Unstoppable = 31;
    const float SparkAbove = 1 / 3f;

    public bool boss = true;                      // they leave a spark
    public bool destroyBull = true;

    static bool IsOff => !BattleMode.Current.May(EnemyTrick.Defend);

    protected override void OnEnabled()
    {
        if (IsOff && Get<Collider>() is { } collider)
            collider.On = false;
    }

    protected override void OnContactEnter(Collider other)
    {
        if (!destroyBull || IsOff || other.Host.Tag != "bull" || GameManager.state != GameManager.State.Playing
            || other.Host.Get<BulletController>() is not { } bullet)
            return;
        if (boss)
            BulletController.SpawnImpact(SparkOfShip(), bullet.Transform.Position + new Vector2(0, SparkAbove), 0, ImpactType.BulletImpact, true, 1);
        // Such bullets have left their spark by now, but fly on without losing a hit.
        if (bullet.typeBull == Unstoppable || !bullet.destroyedOnHit)
            return;
        // A bullet with 3 hits goes on with 2, then 1, and ends at the third contact.
        if (bullet.hitsBeforeDes > 1)
            bullet.hitsBeforeDes--;
        else
            bullet.Destroy();
    }

    static string SparkOfShip() =>
        PlayerController.Instance is { } ship && (ship.typeBull == Ship9 || ship.typeBull == Ship7 && ship.GetCurrentShipSkin() == 2)
            ? "EffHitBull8"
            : "EffBossHit";
}
