/*
 * Reads the Look of the ship's first sprite in a running battle, to see that a skin or a costume
 * colour stored before the start reaches it.
 */
namespace Torvane;

public class HullTests
{
    [Fact]
    public void A_ship_of_light_is_one_in_battle_too()
    {
        using var battle = new ShipGame(before: static () => ItemManager.SetSpaceshipSkinIndex(1, 7));
        Assert.True(Hull().Glitch.Scanlines > 0 && battle.Game.RunUntil(static () => Hull().Tint.A == 0.86f, 5));
        GlitchManager.instance?.TriggerGlitchEffect(0.2f);
        battle.Run(0.5);
        // The effect of 0.2 is over after a run of 0.5, and the skin's own scanlines must be back,
        // not zero.
        Assert.Equal(0.5f, Hull().Glitch.Scanlines);
    }

    [Fact]
    public void A_ship_flies_in_the_colour_that_the_player_chose()
    {
        using var battle = new ShipGame(ship: 15, before: static () =>
        {
            ItemManager.vip = 15;
            ItemManager.SetShipCostume(15, (int)ShipCostume.VIP15, 1);
            ItemManager.SetShipCostumeUsing(15, (int)ShipCostume.VIP15);
            WKEncryptedData.SetString("CustomizerSettings", """{ "items": [{ "customizerId": 3, "value": 1 }] }""");
        });
        Assert.Equal(0.13f, Hull().Hue, 0.001f);
    }

    static Look Hull() => PlayerController.Instance.currentWKShipSkin.sprShip[0].Look;
}
