namespace Torvane;

/// <summary>A gun of the ship's that fires chains of lightning.</summary>
public sealed class WKPveWeapon_ChainLightningZapper : Component
{
    public Transform muzzle;
    public string bulletId = "BullPlayer_Chain_Purple";
    public float damage = 10;
    public Animator anim;

    /// <summary>What goes with a shot, each in its time.</summary>
    public WKDelayedActionGroup fireAction;

    public void Fire()
    {
        anim?.Play("Fire", 0);
        fireAction?.Play();
        PlayerController.Instance.Evolve10_FireChainEMP(muzzle.Position, damage, muzzle, 1, bulletId);
    }
}
