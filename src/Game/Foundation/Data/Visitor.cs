namespace Torvane.Torm.Utilitys.Data;

public interface Visitor<T>
{
    void Visit(T element);
}

/// <summary>Something that lets a visitor in.</summary>
public interface VisitingElement<T>
{
    void Accepted(T element);
}
