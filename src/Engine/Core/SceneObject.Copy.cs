namespace Torvane.Engine;

/// <summary>Doubling a living object, and telling its components something by name.</summary>
public sealed partial class SceneObject
{
    /// <summary>
    /// A second one like this, awake where this stands (or below another parent). Public fields go along, references and callbacks
    /// inside the object point into the copy, private fields start afresh.
    /// </summary>
    public SceneObject Copy(Transform parent = null)
    {
        var copy = new Copier().Copy(this);
        copy.Name += "(Clone)";
        parent ??= Transform.Parent;
        return copy.Place(parent);
    }

    /// <summary>Calls a method by its name on every component that has it, with the argument where it takes one.</summary>
    public bool Tell(string name, object argument = null)
    {
        var heard = false;
        for (var i = 0; i < components.Count; i++)
        {
            var component = components[i];
            try
            {
                heard |= component.type.Tell(component, name, argument);
            }
            catch (Exception exception)
            {
                Log.Error(exception, $"Telling {component} \"{name}\"");
            }
        }
        return heard;
    }
}
