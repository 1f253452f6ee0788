namespace Torvane;

// The parts that gear chests hold.

/// <summary>Ship, type and rarity of one part.</summary>
public class BattleGear_Item
{
    public int i, s, t, r, a;
}

/// <summary>
/// The chests' level, how many there are, a bit for each gear that is at its end, the ship that the player wants parts for and the part that it needs.
/// </summary>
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

// What the service keeps of a player's parts. This game keeps them itself, and sends none of these.

public class BattleGear_AddItemRequest() : BaseRequest<BattleGear_AddItemResponse>(ZelRequestType.BATTLEGEAR_ADD_ITEM)
{
    public string id;
    public int s, t, r, a;
}

public class BattleGear_AddItemResponse : BaseResponse;

public class BattleGear_FetchListItemRequest() : BaseRequest<BattleGear_FetchListItemResponse>(ZelRequestType.BATTLEGEAR_FETCH_LIST_ITEM)
{
    public string id;
    public int s, t, r, sk, l;
}

public class BattleGear_FetchListItemResponse : BaseResponse
{
    public List<BattleGear_Item> arr;
}

public class BattleGear_MergeItemRequest() : BaseRequest<BattleGear_MergeItemResponse>(ZelRequestType.BATTLEGEAR_MERGE_ITEM)
{
    public string id;
    public int i, a;
}

public class BattleGear_MergeItemResponse : BaseResponse
{
    public List<BattleGear_Item> arr;
}

public class BattleGear_BurnItemRequest() : BaseRequest<BattleGear_BurnItemResponse>(ZelRequestType.BATTLEGEAR_BURN_ITEM)
{
    public string id;
    public List<BattleGear_Item> arr;
}

public class BattleGear_BurnItemResponse : BaseResponse
{
    public int p;
}
