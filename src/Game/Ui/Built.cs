namespace Torvane;

/// <summary>What can be opened already. Entries to anything else stay closed.</summary>
static class Built
{
    public static bool Part<T>() => !typeof(T).IsDefined(typeof(StandInAttribute), false);

    public static bool Popup<T>() where T : BasePopup => BasePopup.IsBuilt(typeof(T));

    public static bool Screen(string scene) => Scenes.Exists(scene);
}
