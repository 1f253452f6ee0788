namespace Torvane;

/// <summary>The arrows of ship 4 while it is evolved. They grow with the weapon.</summary>
public sealed class WKPlayerQorShot : Component
{
    public QorBaseShot qorShot;
    public float baseDamage = 5, powerBonusMult;

    public void Fire()
    {
        if (!PlayerController.hasInstance || PlayerController.Instance.GetShootBanned)
            return;
        qorShot.Shot();
        if (qorShot.lastBullet?.InChildren<BulletController>() is { } arrow)
            arrow.dmg = baseDamage + powerBonusMult * PlayerController.Instance.levelBull;
        FirePvp();
    }

    /// <summary>With hearts on it, the arrow flies on to the other players of a match.</summary>
    public static void FirePvp()
    {
        if (BattleMode.Current.SendsAttacks && Player.Instance.IsEquippedCostume(4, ShipCostume.VALENTINE25, false))
            PvPGameManager.localPlayerData.AddCustomEvent(PvPPlayerData.CustomEventId.OnCVS4Activate, "");
    }
}
