/*
 * Holds objects and components until Frame.Step calls Run, after the frame's hooks, routines and
 * tweens.
 */
namespace Torvane.Engine;

/// <summary>What ends at the end of a frame.</summary>
static class Destruction
{
    static readonly List<(SceneObject Object, Component Component, double Due)> waiting = [];

    public static void Add(SceneObject @object, float delay) => waiting.Add((@object, null, delay > 0 ? Time.Now + delay : 0));

    public static void Add(Component component) => waiting.Add((null, component, 0));

    public static void Run()
    {
        // Count is read on each turn, so what a destruction adds without delay ends in this pass
        // too; i-- revisits the slot that RemoveAt refilled.
        for (var i = 0; i < waiting.Count; i++)
        {
            var (@object, component, due) = waiting[i];
            if (due > Time.Now)
                continue;
            waiting.RemoveAt(i--);
            if (component is null)
                @object.DestroyNow();
            else
                component.Host.RemoveNow(component);
        }
    }

    public static void Reset() => waiting.Clear();
}
