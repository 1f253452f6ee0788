using System.Runtime.CompilerServices;

namespace Torvane;

/// <summary>Every button can be heard. What it does need not play a click of its own.</summary>
static class ClickSound
{
    // Before any button exists.
#pragma warning disable CA2255
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Define() => Button.AnyClicked = static button =>
    {
        if (button.Sound == null)
            SoundManager.instance.PlayPress();
        else
            SoundManager.instance.PlaySoundUI(button.Sound, isOneShot: true);
    };
}
