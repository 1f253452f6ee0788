namespace Torvane;

/// <summary>The back key. Every scene has one of these, whose type says which screen it is and so where back leads.</summary>
[StandIn]
public partial class EventBackButton : Singleton<EventBackButton>
{
    /// <summary>A result is on the screen, and the key leaves it.</summary>
    public static bool endGameSuccess;

    /// <summary>0 home, 1 and 4 level select and others without a row of their own, 2 hangar, 3 battle, …</summary>
    public int type;

    public void HandlerClick() { }
}
