/*
 * Lists one promise: skin 3 of ship 3 multiplies what flown.One() measures by one plus
 * SkinDamage's percentage.
 */
namespace Torvane;

/// <summary>Costumes and augments of ships.</summary>
public static partial class PromiseTests
{
    static IEnumerable<Promise> Ships =>
    [
        new("Needle Quill", Battle.Campaign, static () => Wear(3, 3), static flown => flown.One(), 1 + PlayerController.SkinDamage(3, 3, 0) / 100, Ship: 3),
    ];

    static void Wear(int ship, int skin)
    {
        // Ship 3 and skin 3 give a key ending in 33.
        DecodeData.Set($"{GAMESTATE.SKIN}{ship}{skin}", 1);
        ItemManager.SetSkinActive(ship, skin);
    }
}
