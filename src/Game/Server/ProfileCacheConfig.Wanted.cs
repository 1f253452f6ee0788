namespace Torvane;

public partial class ProfileCacheConfig
{
    public float ruptDur = 5;        // seconds that an enemy stays ruptured
    public float ruptDmgMul = 1.5f;  // what hits do to it then
}
