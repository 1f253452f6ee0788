namespace Torvane;

// Where live matches meet, on this machine.
static partial class LocalWorld
{
    static Rooms rooms;

    public static Rooms Rooms => rooms ??= new(static () => Time.Real);

    /// <summary>Guests without a game of their own come into waiting rooms.</summary>
    public static bool HasRoomBots;

    /// <summary>In each frame, also while a menu is open.</summary>
    public static void StepRooms()
    {
        Rooms.Step();
        if (HasRoomBots)
            RoomBot.StepAll(Rooms);
    }
}
