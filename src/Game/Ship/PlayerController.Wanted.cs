namespace Torvane;

public partial class PlayerController
{
    public bool super, isFrozen;
    public ShieldType shieldType;
    public BombType bombType;
    public float[] valueShip = new float[20];

    public void Evolve10_FireChainEMP(Vector2 position, float damage, Transform follow, int extraJumps, string bullet) { }

    public void Fire13_Sub(Transform from, bool left) { }

    public void Bull6_InjectedExplode(Vector2 position, bool isMiniBoss) { }

    public void FreezeWeapon(float duration) { }
}
