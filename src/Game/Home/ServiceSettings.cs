namespace Torvane;

/// <summary>The makers' addresses, from "tuning/service.json". What has none has no button.</summary>
public class ServiceSettings
{
    static ServiceSettings read;

    public string terms = "", policy = "", store = "", video = "", shortMessages = "", feedback = "";

    /// <summary>Opens the campaign up to level 30 for those who review the game; empty for nobody.</summary>
    public string reviewCode = "";

    public static ServiceSettings Instance => read ??= ConfigJson.Read<ServiceSettings>(Content.Text("tuning/service.json") ?? "{}");
}
