using System.Runtime.CompilerServices;

namespace Torvane;

/// <summary>Every button can be heard. What it does need not play a click of its own.</summary>
static class ClickSound
{
    // Before any button exists.
#pragma warning disable CA2255
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Define() => Button.AnyClicked = static button => SoundManager.instance.PlayPress(button switch
    {
        Toggle => "Toggle",
        _ when button.InParents<TabBar>() != null => "Tab",
        _ => GAMESTATE.SOUND_CLICK,
    });
}
