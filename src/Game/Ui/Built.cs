namespace Torvane;

/// <summary>What can be opened. Entries to anything else stay closed.</summary>
static class Built
{
    public static bool Popup<T>() where T : BasePopup => BasePopup.IsBuilt(typeof(T));
}
