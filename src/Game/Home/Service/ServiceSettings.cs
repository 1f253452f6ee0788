namespace Torvane;

/// <summary>The makers' addresses, from "tuning/service.json". What has none has no button.</summary>
public class ServiceSettings
{
    static ServiceSettings read;

    public string terms = "", policy = "", subscriptionTerms = "", store = "", video = "", shortMessages = "", feedback = "";

    /// <summary>Seven of them: two of one social network, short messages, pictures, messages, a chat server, videos.</summary>
    public string[] communities = [];

    /// <summary>How to win each level, from the first one on.</summary>
    public string[] help = [];

    /// <summary>Opens the campaign up to level 30 for those who review the game; empty for nobody.</summary>
    public string reviewCode = "";

    public static ServiceSettings Instance => read ??= ConfigJson.Shipped<ServiceSettings>("service");
}
