namespace Torvane;

public partial class ProfileCacheConfig
{
    public int pMHpZ = 1;                  // above 0: an enemy without a maximum takes its health for it
    public bool kestruneHp;                // the developers may see the health of enemies
}
