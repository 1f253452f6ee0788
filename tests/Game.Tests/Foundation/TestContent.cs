using System.Runtime.CompilerServices;

namespace Torvane.Tests;

/// <summary>Lets tests have scenes and templates of their own, and a date that goes on with the frames.</summary>
static class TestContent
{
    public static readonly DateTime Start = new(2025, 3, 10, 12, 0, 0, DateTimeKind.Utc);

    [ModuleInitializer]
    internal static void Register()
    {
        Content.Register(typeof(TestContent).Assembly);
        Environment.SetEnvironmentVariable("TZ", "Asia/Kolkata"); // so that no date of the world passes for one of the machine
        TimeZoneInfo.ClearCachedData();
        MachineClock.UtcNow = () => Start.AddSeconds(Time.Real);
        MachineClock.Elapsed = () => Time.Real;
        MachineClock.Offset = () => TimeSpan.FromHours(1);
    }

    [Scene("Test/Empty")]
    static IEnumerable<SceneObject> Empty() => [];
}
