namespace Torvane;

public partial class EBull
{
    // What it does to the ship instead of hitting it
    public bool isFrozenBull, isFearBull, isDisorientedBull, isJamBull, isDisruptBull, isStunBull, isPoisonBull, isGainShieldBull, isHeartBull, isSupHeartBull;
    public bool canPierceShield, canIgnoreDestroyers;
    public QorBaseShot sourceShot;

    [StandIn]
    public void DestroyByDestroyer() => Host.SetActive(false);
}
