namespace Torvane.Clan;

/// <summary>A member of a clan.</summary>
[StandIn]
public class MemberInfo
{
    public string name, userId;
    public int avaOff, subType;
    public long subEnd;
}
