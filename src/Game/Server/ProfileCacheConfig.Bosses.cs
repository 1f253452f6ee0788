namespace Torvane;

public partial class ProfileCacheConfig
{
    public bool ZP_HHC = true;             // the hits on a part count against all that carries it
    public bool ZP_HD = true;              // what has lost all its parts counts as dead
    public bool ZP_HDH = true;             // health is shared out down to the last part
}
