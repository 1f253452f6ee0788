using System.Globalization;

namespace Torvane;

/// <summary>What was paid for a battle that has no end yet. Should the program die before that, the player has it back at the next start.</summary>
static class BattleFare
{
    const string Key = "BattleFare";

    /// <param name="ship">The one whose pass was taken, or 0.</param>
    /// <param name="units">Of each booster, in the order of <see cref="Booster.All"/>.</param>
    public static void Note(int energy, int ship, IEnumerable<int> units) => WKEncryptedData.SetString(Key, string.Join(' ', [energy, ship, .. units]));

    /// <summary>The battle is won or lost, was left, or can be taken up again.</summary>
    public static void Use()
    {
        if (WKEncryptedData.GetString(Key) != "")
            WKEncryptedData.SetString(Key, "");
    }

    public static void GiveBack()
    {
        var fare = WKEncryptedData.GetString(Key);
        if (fare == "")
            return;
        Use();
        int[] paid = [.. fare.Split(' ').Select(static amount => int.TryParse(amount, CultureInfo.InvariantCulture, out var number) ? number : 0)];
        if (paid.Length < 2)
            return;
        ItemManager.SetPVPEnergy(paid[0]);
        if (paid[1] > 0)
            ItemManager.AddNumSpaceShip(paid[1], 1);
        foreach (var (booster, units) in Booster.All().Zip(paid.Skip(2)))
            booster.Return(units);
    }
}
