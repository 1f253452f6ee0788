namespace Torvane;

/// <summary>One of the game's services: its place on a server, and how its records are written and read.</summary>
sealed record Service(string Path, string ContentType, Func<object, byte[]> Write, Service.Reader Read, Func<byte[], object> ReadCode)
{
    /// <summary>The address of the local world.</summary>
    public const string Local = "local";

    public delegate object Reader(Type type, byte[] bytes, out string fault);

    static readonly Service
        main = new("/game", "application/octet-stream", Wire.Write, Wire.Read,
            body => (Wire.Read(typeof(ZelRequestCode), body, out _) as ZelRequestCode)?.type),
        clan = new("/clan", "application/octet-stream", Wire.Write, Wire.Read,
            body => (Wire.Read(typeof(ClanRequestCode), body, out _) as ClanRequestCode)?.type),
        report = new("/report", "application/octet-stream", Wire.Write, Wire.Read,
            body => (Wire.Read(typeof(ZRRequestCode), body, out _) as ZRRequestCode)?.type),
        profile = new("/profile", "application/json", Wire.WriteJson, Wire.ReadJson,
            body => (Wire.ReadJson(typeof(LogRequestCode), body, out _) as LogRequestCode)?.cmd);

    public static Service Of(object request) => request switch
    {
        BaseRequest => main,
        ClanBaseRequest => clan,
        ZRBaseRequest => report,
        BaseLogRequest => profile,
        _ => throw new ArgumentException($"No service knows {request.GetType().Name}."),
    };

    /// <summary>The service at an address of the local world, or null.</summary>
    public static Service At(string url) => Array.Find([main, clan, report, profile], service => url == Local + service.Path);
}
