namespace Torvane.Engine;

/// <summary>An exception ends only the call that threw it, and is logged with the object's path.</summary>
static class Guard
{
    public static void Call(Component component, Action<Component> call)
    {
        try
        {
            call(component);
        }
        catch (Exception exception)
        {
            Log.Error(exception, component.ToString());
        }
    }
}
