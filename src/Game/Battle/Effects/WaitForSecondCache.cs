namespace Torvane;

/// <summary>Waits of a given length. They are values, so that none is ever made twice.</summary>
public static class WaitForSecondCache
{
    public static Wait Get(float time) => time;
}
