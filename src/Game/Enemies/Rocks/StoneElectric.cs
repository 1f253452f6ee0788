namespace Torvane;

/// <summary>A rock under current.</summary>
public sealed class StoneElectric : Stone
{
    public SceneObject electronic;
}
