namespace Torvane;

static class Credit
{
    /// <summary>What the player has, in hundredths. Before the store is asked for the first time. No day brings more: the last one lies ahead.</summary>
    public static void Have(int credit) => WKEncryptedData.SetWorld("{\"Purse\":{\"credit\":" + credit + ",\"day\":\"9999-01-01T00:00:00\"}}");
}
