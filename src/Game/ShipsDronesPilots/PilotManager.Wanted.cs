namespace Torvane;

public static partial class PilotManager
{
    /// <summary>The pilots' bonuses, in percent.</summary>
    public static float[] pilotIndex = new float[15];
}
