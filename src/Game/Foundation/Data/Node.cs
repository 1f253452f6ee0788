using System.Collections.ObjectModel;

namespace Torvane.Torm.Utilitys.Data;

/// <summary>A tree, such as the targets that a chain lightning jumps to.</summary>
public class Node<T>
{
    public Node<T> Parent;
    public T Data;

    List<Node<T>> children;

    /// <summary>Nothing until a first child was inserted.</summary>
    public ReadOnlyCollection<Node<T>> Children => children?.AsReadOnly();

    public void InsertChildNode(Node<T> node)
    {
        node.Parent = this;
        (children ??= []).Add(node);
    }

    public void RemoveChildNode(Node<T> node) => children?.Remove(node);

    public void ClearChildNodes() => children?.Clear();

    /// <summary>Parents before their children.</summary>
    public void Traverse(Action<Node<T>> action)
    {
        action(this);
        if (children != null)
            foreach (var child in children)
                child.Traverse(action);
    }

    /// <summary>While the action runs, <paramref name="level"/> is the depth of its node below the start.</summary>
    public void Traverse(Action<Node<T>> action, ref int level)
    {
        action(this);
        if (children == null)
            return;
        level++;
        foreach (var child in children)
            child.Traverse(action, ref level);
        level--;
    }
}
