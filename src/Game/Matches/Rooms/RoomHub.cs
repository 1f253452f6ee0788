namespace Torvane;

/// <summary>Where live matches meet, on this machine.</summary>
static class RoomHub
{
    static Rooms rooms;

    public static Rooms Rooms => rooms ??= new(static () => Time.Real);

    /// <summary>Guests without a game of their own come into waiting rooms.</summary>
    public static bool HasBots;

    /// <summary>In each frame, also while a menu is open.</summary>
    public static void Step()
    {
        Rooms.Step();
        if (HasBots)
            RoomBot.StepAll(Rooms);
    }
}
