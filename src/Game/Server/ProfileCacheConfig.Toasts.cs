namespace Torvane;

public partial class ProfileCacheConfig
{
    public float toOvTi = 0.2f;            // seconds until a new toast takes the place of the one on the screen; 0: it never does
}
