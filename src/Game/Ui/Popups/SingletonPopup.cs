namespace Torvane.ZELPlugins;

/// <summary>A popup of which there is one: made when somebody first asks, gone when it was hidden.</summary>
public abstract class SingletonPopup<T> : BasePopup where T : BasePopup, new()
{
    static readonly List<Type> noInstanceWhilePlaying = [typeof(UIFriendLeaderboard)];

    protected static T _instance;

    /// <summary>Nothing where the game does without the popup, or where it must not open in a battle.</summary>
    public static T Instance
    {
        get
        {
            if (_instance != null)
                return _instance;
            if (GameManager.isPlaying && noInstanceWhilePlaying.Contains(typeof(T)))
                return null;
            _instance = Scenes.Find<T>();
            if (_instance != null)
                return _instance;
            Singletons.LogCreation<T>("Popup Singleton");
            return _instance = PopupManager.Instance.CheckInstancePopupPrebab<T>();
        }
    }

    public static bool hasInstance => _instance != null;
}
