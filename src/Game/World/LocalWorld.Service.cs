namespace Torvane;

// What the game asks at every start.
static partial class LocalWorld
{
    /// <summary>By what the world knows this device.</summary>
    sealed class Acquaintance
    {
        public string word;
    }

    [Answers(ZelRequestType.PING)]
    static PingResponse Ping(PingRequest request) => new()
    {
        id = request.id,
        ts = new DateTimeOffset(MachineClock.UtcNow()).ToUnixTimeMilliseconds(),
        s = Keep<Acquaintance>().word ??= Guid.NewGuid().ToString("N"),
    };

    /// <summary>There is none but this one.</summary>
    [Answers(ZelRequestType.CHECK_VERSION)]
    static CheckVersionResponse CheckVersion(CheckVersionRequest request) => new();

    [Answers(ZelRequestType.GET_TUTORIAL)]
    static GetTutorialResponse Tutorial(GetTutorialRequest request) => new();
}
