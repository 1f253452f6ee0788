namespace Torvane;

/// <summary>Lets a clip reach what it cannot name: its words stand for calls.</summary>
public class WKAnimEventRemote : Component
{
    public WKAnimEventRemoteMethod[] methods = [];

    public void RemoteInvoke(string name) => Array.Find(methods, method => method.name == name)?.action?.Invoke();
}

public sealed class WKAnimEventRemoteMethod
{
    public string name;
    public Action action;
}
