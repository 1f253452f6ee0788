namespace Torvane;

/// <summary>Lets the components of a scene hear of one another by the names of events. The listeners go with the scene.</summary>
[StandIn]
public partial class EventManager : Singleton<EventManager>
{
    readonly Dictionary<string, Action> eventDic = [];

    public static void AddListener(string name, Action listener)
    {
        var events = Instance.eventDic;
        events[name] = events.GetValueOrDefault(name) + listener;
    }

    public static void RemoveListener(string name, Action listener)
    {
        if (instanceExists && _instance.eventDic.TryGetValue(name, out var listeners))
            _instance.eventDic[name] = listeners - listener;
    }

    public static void TriggerEvent(string name)
    {
        if (instanceExists && _instance.eventDic.TryGetValue(name, out var listeners))
            listeners?.Invoke();
    }
}
