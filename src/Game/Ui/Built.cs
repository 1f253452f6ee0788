namespace Torvane;

/// <summary>What can be opened already. Entries to anything else stay closed.</summary>
static class Built
{
    public static bool Part<T>() => !typeof(T).IsDefined(typeof(StandInAttribute), false);

    public static bool Call(Type type, string method) => !type.GetMethod(method).IsDefined(typeof(StandInAttribute), false);

    public static bool Popup<T>() where T : ZELPlugins.BasePopup => UIService.Has<T>();

    public static bool Screen(string scene) => Scenes.Exists(scene);
}
