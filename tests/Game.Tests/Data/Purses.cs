namespace Torvane.Tests;

/// <summary>What the player pays with, as it is stored: below nothing it reads as 0, so that only here one sees it.</summary>
static class Purses
{
    const int NegativeDigits = 64;

    public static void AssertNoneIsOverdrawn() => Assert.All([GAMESTATE.GOLD, GAMESTATE.CRYSTAl, GAMESTATE.Energy_Time],
        static purse => Assert.False(WKEncryptedData.GetString(purse).Length == NegativeDigits, purse));
}
