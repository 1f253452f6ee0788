namespace Torvane;

/// <summary>The queue of small messages that tell the profile service of every change of progress.</summary>
[StandIn]
public partial class UpdateProfileBehaviour : Component
{
    public const int CLIENT_VERSION = 202504280;

    /// <summary>Messages are queued only while this is true.</summary>
    public static bool ENABLED;

    public static ProfileCacheConfig config { get; } = new();

    public static ProfileCacheConfig GetConfig() => config;
}
