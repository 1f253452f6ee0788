namespace Torvane;

// The summons of the big event.

public class RollGachaRequest() : BaseRequest<RollGachaResponse>(ZelRequestType.GACHA)
{
    public string id;

    /// <summary>The event, and how many; 0 only asks for the counts.</summary>
    public int ei, c;

    /// <summary>The best prizes that the player has, once for each piece.</summary>
    public List<int> o;
}

public class RollGachaResponse : BaseResponse
{
    /// <summary>Summons left until a legendary and until an immortal prize is sure.</summary>
    public int c1, c2;

    /// <summary>The prizes by their numbers.</summary>
    public List<int> r;
}
