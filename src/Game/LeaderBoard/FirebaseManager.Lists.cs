namespace Torvane;

public partial class FirebaseManager
{
    /// <summary>The live list of the best players was not read yet.</summary>
    [StandIn]
    public static bool GEttop30 => false;
}
