namespace Torvane;

/// <summary>Asks for the news.</summary>
public class FetchNewsReq() : BaseLogRequest<FetchNewsRes>("fetchNews")
{
    public int pjId = 1, skip, limit = 20;
}

public class FetchNewsRes : BaseLogResponse
{
    public NewsData data;
}

public class NewsData
{
    public NewsInfo[] arr = [];
    public long time;
}

public class NewsInfo
{
    public string _id;

    /// <summary>The name of a <see cref="NewsType"/>.</summary>
    public string type;

    public string title, content;

    /// <summary>What is on the picture.</summary>
    public string banner;

    /// <summary>Empty, or <see cref="NewsReaders"/> as JSON.</summary>
    public string ext;

    public long createdTime, time;
}

/// <summary>Who sees a piece of news: from which VIP level on, and from which version of the game.</summary>
public class NewsReaders
{
    public int vip, ver;
}

/// <summary>The content of a banner with a video, as JSON.</summary>
public class NewsVideoInfor
{
    /// <summary>The still picture for who cannot see the video.</summary>
    public string another_texture = "";

    public float length;
    public string link = "", content = "";
}

public enum NewsType { None, banner, banner_event, banner_video, big_event, mini_event, guide, giftcode, banner_social_vote }
