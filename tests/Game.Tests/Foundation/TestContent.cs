using System.Runtime.CompilerServices;

namespace Torvane.Tests;

/// <summary>Lets tests have scenes and templates of their own.</summary>
static class TestContent
{
    [ModuleInitializer]
    internal static void Register() => Content.Register(typeof(TestContent).Assembly);

    [Scene("Test/Empty")]
    static IEnumerable<SceneObject> Empty() => [];
}
