namespace Torvane;

/// <summary>What one part of the mode lets the others see and call.</summary>
public abstract class Post(int id)
{
    public int ID = id;
}
