namespace Torvane;

/// <summary>What happens among friends, in the chat and in the arena.</summary>
public enum EventName
{
    RemainFriendRequestEvent, DeleteChatConversationEvent, ChatClickEvent, FriendStatusUpdateEvent, AcceptFriendRequestEvent,
    AcceptFriendRequestSucessEvent, DenyFriendRequestEvent, AddFriendEvent, AddFriendSuccessEvent, JointPWMEvent, ActivePrivateChannel,
    UnfriendEvent, JoinArena,
}

/// <summary>Lets the components of a scene hear of one another by the names of events. The listeners go with the scene.</summary>
public class EventManager : Singleton<EventManager>
{
    readonly Dictionary<string, Action> eventDic = [];
    readonly Dictionary<EventName, Action<object>> eventDictionary = [];

    public static void AddListener(string name, Action listener)
    {
        var events = Instance.eventDic;
        events[name] = events.GetValueOrDefault(name) + listener;
    }

    public static void AddListener(EventName name, Action<object> listener)
    {
        var events = Instance.eventDictionary;
        events[name] = events.GetValueOrDefault(name) + listener;
    }

    // These come at a scene's end, too, when nobody is to make a new manager.

    public static void RemoveListener(string name, Action listener)
    {
        if (instanceExists && _instance.eventDic.TryGetValue(name, out var listeners))
            _instance.eventDic[name] = listeners - listener;
    }

    public static void RemoveListener(EventName name, Action<object> listener)
    {
        if (instanceExists && _instance.eventDictionary.TryGetValue(name, out var listeners))
            _instance.eventDictionary[name] = listeners - listener;
    }

    public static void TriggerEvent(string name)
    {
        if (instanceExists && _instance.eventDic.TryGetValue(name, out var listeners))
            listeners?.Invoke();
    }

    public static void TriggerEvent(EventName name, object argument = null)
    {
        if (instanceExists && _instance.eventDictionary.TryGetValue(name, out var listeners))
            listeners?.Invoke(argument);
    }
}
