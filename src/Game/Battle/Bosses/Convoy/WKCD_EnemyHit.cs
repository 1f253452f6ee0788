namespace Torvane;

/// <summary>Holds the convoy back. It cannot be destroyed, but each hit lets the convoy get on.</summary>
public sealed class WKCD_EnemyHit : Enemy
{
    public WKMinigame_ConvoyDefense game;

    public override void AddHealth(float delta, DamageType dmgType, BulletController bc = null)
    {
        if (delta >= 0)
            return;
        Flash();
        game.GoOn(-delta);
    }
}
