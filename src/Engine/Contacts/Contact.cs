namespace Torvane.Engine;

/// <summary>Two colliders that touch.</summary>
sealed class Contact
{
    public Collider Older, Younger;

    /// <summary>Both sides are being told something, and hear it to the end before they hear of the exit.</summary>
    public bool Telling;

    public bool Ending, Over;
}
