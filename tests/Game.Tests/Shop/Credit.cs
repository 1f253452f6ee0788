namespace Torvane;

static class Credit
{
    /// <summary>What the player has, in hundredths. Before the store is asked for the first time.</summary>
    public static void Have(int credit) => Files.Write("world.json", "{\"Purse\":{\"credit\":" + credit + "}}");
}
