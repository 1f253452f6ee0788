namespace Torvane;

public partial class ProfileCacheConfig
{
    public bool fbGFIC;              // friends stand on the campaign map
}
