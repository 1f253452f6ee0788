namespace Torvane;

// What the game knows of the people round the player.
public partial class ItemManager
{
    /// <summary>Unread letters: from people, and from the world itself.</summary>
    public static int totalMailUser, totalMailGlobal;
}
