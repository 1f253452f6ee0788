namespace Torvane;

// The vote on the players' pictures.

public class JoinSocialVoteRequest() : BaseRequest<JoinSocialVoteResponse>(ZelRequestType.JOIN_SOCIAL_VOTE)
{
    public string id;
}

public class JoinSocialVoteResponse : BaseResponse
{
    /// <summary>Whether there is a vote.</summary>
    public bool ebl;

    /// <summary>Its end, in milliseconds since 1970.</summary>
    public long end;

    public List<int> voted;
    public List<SocialVoteItem> items;
}

public class SocialVoteItem
{
    public int id;
    public string url, tUrl; // the picture, and a small one
    public string at, des;   // author and description
    public int c;            // votes
}

public class ChangeSocialVoteRequest() : BaseRequest<ChangeSocialVoteResponse>(ZelRequestType.CHANGE_SOCIAL_VOTE)
{
    public string id;
    public List<int> voted;
}

public class ChangeSocialVoteResponse : BaseResponse
{
    public List<int> voted;
}
