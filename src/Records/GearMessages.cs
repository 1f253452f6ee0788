namespace Torvane;

// The parts that gear chests hold.

/// <summary>Ship, type and rarity of one part.</summary>
public class BattleGear_Item
{
    public int i, s, t, r, a;
}

/// <summary>The chests' level, how many there are, a bit for each gear that is at its end, the ship that the player wants parts for and the part that it needs.</summary>
public class BattleGear_RollGachaRequest() : BaseRequest<BattleGear_RollGachaResponse>(ZelRequestType.BATTLEGEAR_GACHA_ITEM)
{
    public string id;
    public int l, a;
    public long o;
    public int t, i;
}

/// <summary>A part for each chest, and the name of the draw.</summary>
public class BattleGear_RollGachaResponse : BaseResponse
{
    public List<BattleGear_Item> arr;
    public string t;
}
