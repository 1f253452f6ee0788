using System.Text.Json.Serialization;

namespace Torvane;

// What goes over the line between friends: texts of JSON, each with its number. Requests have 1 and 50 to 66, answers and news the others.

public class SocialText(int c)
{
    /// <summary>Comes first, and tells which record it is.</summary>
    [JsonPropertyOrder(-1)]
    public int c = c;

    public SocialText() : this(0) { }
}

public class UserDataSocket
{
    public string k, n; // id, name
    public int a;       // avatar, from 1

    public UserDataSocket() { }

    public UserDataSocket(string id, string name, int avatar) => (k, n, a) = (id, name, avatar);
}

/// <summary>Whether the last request of its kind was granted: 0 is yes.</summary>
public class SocketResBase() : SocialText(101)
{
    public int fC, s;
}

public class LoginReq() : SocialText(50)
{
    public string k, n;
    public int a;
    public string ps, dv; // the word by which the services know the device, and the device; belong into no log
}

/// <summary>Whom the player has met in a match.</summary>
public class MeetOtherReq() : SocialText(52)
{
    public List<string> oIds;
}

public class FollowOtherReq() : SocialText(53)
{
    public string oId;
}

public class UnFollowOtherReq() : SocialText(65)
{
    public string oId;
}

public class SearchOtherReq() : SocialText(54)
{
    public string n;
}

public class SearchOtherRes() : SocialText(2)
{
    public int s, fC;
    public List<UserDataSocket> us;
}

public class InvitePvPReq() : SocialText(55)
{
    public string oK;

    /// <summary>The room to come to; empty where the other one shall open it.</summary>
    public string r = "";
}

/// <summary>Somebody asks for a duel; a member of the clan says in which room he waits.</summary>
public class InvitePvPRes() : SocialText(3)
{
    public string r, oK, oN;
    public int oA;
}

public class AcceptPvPReq() : SocialText(56)
{
    public string oK, r;
}

/// <summary>He comes: the room has his name.</summary>
public class AcceptPvPRes() : SocialText(4)
{
    public string r, oK, oN;
    public int oA;
}

public class ReadListFollowReq() : SocialText(57);

public enum ChatUserState { Offline, Online, Playing, Out_Of_Turn }

/// <summary>Whether the members of his clan may ask the player for a duel.</summary>
public class ClanStatusReq() : SocialText(66)
{
    public int s;
}

/// <summary>Who is there of those who follow the player, and of those whom he follows.</summary>
public class ReadListFollowRes() : SocialText(5)
{
    public List<UserDataSocket> rUs, us;
    public int s, fC;
}

public class ChatReq() : SocialText(58)
{
    public string tK, t;
}

public class ChatReceipt() : SocialText(6)
{
    public string t, fK;
    public long ti;
    public string fN;
    public int fA;
}

/// <summary>Somebody came, or has gone.</summary>
public class UserStatus() : SocialText(7)
{
    public bool ol;
    public string n, k;
    public int a;
}
