namespace Torvane;

public partial class ProfileCacheConfig
{
    public int theme;                // the season's looks: 2 is Halloween
    public float ruptDur = 5;        // seconds that an enemy stays ruptured
    public float ruptDmgMul = 1.5f;  // what hits do to it then

    public bool sShortId;            // players see the number of their account, not its id
}
