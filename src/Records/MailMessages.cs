/*
 * Carries a player's letters between the game and the clan service: sending, fetching, marking as
 * read, deleting, counting the unread and blocking a writer. A request hands its ClanRequestType
 * to the base class and names its reply as the type argument, so the two are changed as a pair.
 * Inbox is the letter itself, going out in SendInboxRequest and coming back in FetchInboxResponse.
 * These types only hold data; nothing here checks it. Gifts travel as InboxItem numbers, so both
 * sides must count that enum alike.
 */
namespace Torvane;

// The player's letters. Who has read one says nothing about its gifts: what he has taken, his own game knows.

/// <summary>What can be put into a letter. The numbers travel.</summary>
public enum InboxItem
{
    /* 0 */ NOTHING, GOLD, CRYSTAL, CLAN_GOLD, SPIN_TICKET, STONE_1, STONE_2, STONE_3, STONE_4, STONE_5, STONE_6, STONE_7, STONE_8, STONE_9, STONE_10,
    /* 15 */ DRONE_TICKET, NORMAL_CHEST, EPIC_CHEST, MYTHICAL_CHEST,
    /* 19 */ MATRIX_TICKET, PIECE, VIP_POINT, ZAROZED_CHEST, ZAROZED_KEY, EVENT_COIN, REMOVE_ADS, SKIN_SHIP141_PIECE, OVERLOAD_ORB, GOLDEN_WING, PREDATOR_WING,
    /* 30 */ SHIP_8, SHIP_9, SHIP_10, SHIP_11, SHIP_12, SHIP_13, SHIP_14,
    /* 37 */ PILOT_1, PILOT_2, PILOT_3, PILOT_4, PILOT_5, PILOT_6, PILOT_7, PILOT_8, PILOT_9, PILOT_10, PILOT_11, PILOT_12, PILOT_13, PILOT_14, PILOT_15, PILOT_16,
    /* 53 */ PILOT_17, PILOT_18, PILOT_19, PILOT_20, PILOT_21, PILOT_22, PILOT_23, PILOT_24, PILOT_25, PILOT_26, PILOT_27, PILOT_28, PILOT_29, PILOT_30,
    /* 67 */ MILITARY_CHEST,
    /* 68 */ TWIN_POWER_1, TWIN_POWER_2, TWIN_POWER_3, TWIN_POWER_4, TWIN_POWER_5, TWIN_POWER_6, TWIN_POWER_7, TWIN_POWER_8, TWIN_POWER_9, TWIN_POWER_10,
    /* 78 */ TWIN_POWER_11, TWIN_POWER_12, TWIN_POWER_13, TWIN_POWER_14, SUPER_WING_2, SUPER_WING_3, SUPER_WING_4, SUPER_WING_5, SUPER_WING_6, SUPER_WING_7,
    /* 88 */ SUPER_WING_8, SUPER_WING_9, SUPER_WING_10, SUPER_WING_11, SUPER_WING_12, SUPER_WING_13, SUPER_WING_14, SUPER_WING_15,
    /* 96 */ SHIP1_SKIN4, SHIP2_SKIN4, SHIP2_SKIN3, SHIP3_SKIN4, SHIP3_SKIN3, SHIP4_SKIN4, SHIP4_SKIN3, SHIP5_SKIN4, SHIP5_SKIN3, SHIP6_SKIN4, SHIP6_SKIN3,
    /* 107 */ SHIP7_SKIN4, SHIP7_SKIN3, SHIP8_SKIN4, SHIP8_SKIN3, SHIP9_SKIN4, SHIP9_SKIN3, SHIP10_SKIN4, SHIP10_SKIN3, SHIP11_SKIN2, SHIP11_SKIN3, SHIP12_SKIN2,
    /* 118 */ SHIP12_SKIN3, SHIP13_SKIN2, SHIP13_SKIN3, SHIP14_SKIN2, SHIP14_SKIN3,
    /* 123 */ DRONE1_SKIN2, DRONE1_SKIN3, DRONE2_SKIN2, DRONE2_SKIN3, DRONE3_SKIN2, DRONE3_SKIN3, DRONE4_SKIN2, DRONE4_SKIN3, DRONE5_SKIN2, DRONE5_SKIN3,
    /* 133 */ DRONE6_SKIN2, DRONE6_SKIN3, DRONE7_SKIN2, DRONE7_SKIN3, DRONE8_SKIN2, DRONE8_SKIN3, DRONE9_SKIN2, DRONE9_SKIN3, DRONE10_SKIN2, DRONE10_SKIN3,
    /* 143 */ ZAROZED_KEY_PIECE, COSTUME_DRAGONFIRE_14, RANDOM_BOOSTER, RANDOM_TRY_SHIP, SUB_CARD, SUB_SUPER_CARD, SUB_PREMIUM_CARD, COSTUME_CELESTIAL_13,
    /* 151 */ SHIP11_SKIN1, SHIP11_SKIN4, DRONE5_SKIN1, DRONE5_SKIN4, AQUA_WING, LOVER_WING, GOLDEN_LIFE, CHRONO_SHARD, SHIP12_SKIN1, SHIP12_SKIN4, DRONE3_SKIN1,
    /* 162 */ DRONE3_SKIN4, RANDOM_SKIN_SHIP, SHIP9_SKIN2, SHIP9_SKIN5, DRONE7_SKIN1, DRONE7_SKIN4, CLAN_PLUS, PVP_BOOSTER_WIN, PVP_BOOSTER_LOSE, SHIP_15,
}

/// <summary>
/// The same type serves both directions, so a letter that is about to be sent also has fields such
/// as read and claimed, which stay false until something sets them.
/// </summary>
public class Inbox
{
    public string ibId;
    public string userId, name;      // who writes
    public string toUserId;          // one, or several with commas between them
    public string title, text;
    /// <summary>
    /// Kind and amount belong together by place: [GOLD, CRYSTAL] with [500, 20] is 500 gold and 20
    /// crystals. The empty arrays let a letter without gifts be looped over with no null check. New
    /// kinds go to the end of the enum, since one put in before SHIP_15 would take its number, 171.
    /// </summary>
    public InboxItem[] itemsType = [];
    public int[] itemsAmount = [];   // as many as there are kinds
    public long time;                // milliseconds since 1970
    public bool global;              // from the world itself, not from a player
    public bool read, claimed, spam;
    public string linkAttach;
    public int avaOff;               // the writer's avatar, from 1

    /// <summary>
    /// Has to be written out, because the constructor below takes away the one that C# would
    /// supply, and "new Inbox()" would no longer compile.
    /// </summary>
    public Inbox() { }

    /// <summary>
    /// Makes a plain letter without gifts: the arrays keep their empty start values, while ibId
    /// stays null and time 0. The parameters hide the fields of the same name, so without "this."
    /// the tuple would only assign the parameters to themselves.
    /// </summary>
    public Inbox(string userId, string name, string toUserId, string title, string text, int avaOff) =>
        (this.userId, this.name, this.toUserId, this.title, this.text, this.avaOff) = (userId, name, toUserId, title, text, avaOff);
}

public class SendInboxRequest() : ClanBaseRequest<SendInboxResponse>(ClanRequestType.SEND_INBOX)
{
    public Inbox data;
}

/// <summary>
/// Adds nothing to its base, but gives the request a reply type of its own.
/// </summary>
public class SendInboxResponse : ClanBaseResponse;

/// <summary>A part of the letters that players wrote to him.</summary>
public class FetchReceivedInboxRequest() : ClanBaseRequest<FetchInboxResponse>(ClanRequestType.FETCH_RECEIVED_INBOX)
{
    /// <summary>
    /// Whose letters are asked for, whereas userId in Inbox is the one who wrote.
    /// </summary>
    public string userId;
    public int skip, limit = 100;

    /// <summary>The last kind of gift that this game knows.</summary>
    public int mI = Enum.GetValues<InboxItem>().Length - 1;
}

/// <summary>The same for those of the world itself.</summary>
public class FetchGlobalInboxRequest() : ClanBaseRequest<FetchInboxResponse>(ClanRequestType.FETCH_GLOBAL_INBOX)
{
    public string userId;
    /// <summary>
    /// Starts at the first letter and asks for 50, half of what the fetch of players' letters asks
    /// for. Nothing here moves skip on: a caller that wants the next 50 sets it to 50 himself.
    /// </summary>
    public int skip, limit = 50;
    /// <summary>
    /// The enum has 172 members, numbered from 0 without a gap, so the length less 1 is 171, the
    /// number of SHIP_15. A new member at the end raises this by itself; one with a number of its
    /// own that leaves a gap would make it wrong.
    /// </summary>
    public int mI = Enum.GetValues<InboxItem>().Length - 1;
}

/// <summary>The latest letter comes last.</summary>
public class FetchInboxResponse : ClanBaseResponse
{
    public List<Inbox> records;
    public int total;
}

public class ReadInboxRequest() : ClanBaseRequest<ReadInboxResponse>(ClanRequestType.READ_INBOX)
{
    public string userId, ibId;
}

public class ReadInboxResponse : ClanBaseResponse;

public class DeleteInboxRequest() : ClanBaseRequest<DeleteInboxResponse>(ClanRequestType.DELETE_INBOX)
{
    /// <summary>
    /// A letter can have several receivers in toUserId, so ibId alone does not tell which of them
    /// is meant.
    /// </summary>
    public string userId, ibId;
}

public class DeleteInboxResponse : ClanBaseResponse;

public class CountUnreadInboxRequest() : ClanBaseRequest<CountUnreadInboxResponse>(ClanRequestType.COUNT_UNREAD_INBOX)
{
    public string userId;
    public int mI = Enum.GetValues<InboxItem>().Length - 1;
}

public class CountUnreadInboxResponse : ClanBaseResponse
{
    /// <summary>
    /// Counted apart, as the two kinds of letters are also fetched apart; one figure for both is
    /// the sum of the two.
    /// </summary>
    public int unreadInbox, unreadGlobal;
}

/// <summary>No more letters from this player.</summary>
public class BlockUserSpamInboxRequest() : ClanBaseRequest<FetchBlockedUserInboxResponse>(ClanRequestType.BLOCK_USER_SPAM_INBOX)
{
    public string userId, spamUserId;
    public bool spam;
}

public class FetchBlockedUserInboxResponse : ClanBaseResponse
{
    public List<string> records;
    public int total;
}
