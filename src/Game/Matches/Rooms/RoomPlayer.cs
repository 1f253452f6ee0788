namespace Torvane;

/// <summary>A player of a room, as another one sees him.</summary>
public sealed class RoomPlayer
{
    /// <summary>His own for as long as the room stands, even if he goes and comes back. The lowest one present is the room's master.</summary>
    public int Number { get; init; }

    public string Id { get; init; }
    public string Name { get; init; }

    /// <summary>His link is lost, and his place is still kept.</summary>
    public bool IsAway { get; internal set; }

    public Dictionary<string, object> Properties { get; init; } = [];

    public T Get<T>(string key, T otherwise = default) => Properties.GetValueOrDefault(key) is T value ? value : otherwise;

    internal void Take(Dictionary<string, object> changed)
    {
        foreach (var (key, value) in changed)
            Properties[key] = value;
    }
}
