/*
 * Passes connections on to RoomHub.Rooms and remembers their ends, so that a cut can send null to
 * them; while it is cut, Reach returns null.
 */
namespace Torvane;

/// <summary>Somebody's line to the rooms, which can be cut.</summary>
sealed class Cable
{
    readonly List<Action<byte[]>> ends = [];
    bool isCut;

    public void Cut(bool isCut)
    {
        this.isCut = isCut;
        if (isCut)
            ends.ForEach(static end => end(null));
        ends.Clear();
    }

    public Action<byte[]> Reach(Action<byte[]> tell)
    {
        if (isCut)
            return null;
        var door = RoomHub.Rooms.Connect(tell);
        ends.Add(door);
        return door;
    }
}
