/*
 * A protected ship that dies is brought back by a rewind that slows time, and this test disturbs
 * that rewind in three ways. Each must end with the rewind over, the skin and collider on and time
 * at full speed.
 */
namespace Torvane;

/// <summary>A death that is undone: however the rewind ends, the ship is whole and time runs as before.</summary>
public class RewindTests
{
    [Theory]
    [InlineData("it ends by itself")]
    [InlineData("another ship takes over")]
    [InlineData("a pause comes between")]
    public void The_ship_comes_back(string how)
    {
        using var game = new ShipGame();
        var skin = WKShipSkin.instance;
        game.Ship.isChronoProtected = true;
        game.Ship.Die(false, null, "test");
        game.Run(0.4);
        Assert.False(skin.anim.Host.Active);
        Assert.True(WKTimeBody.isPlayingRewind && Time.Scale < 1);
        if (how.StartsWith("another"))
            game.Ship.ChangePlayer(2);
        if (how.StartsWith("a pause"))
        {
            // The rewind changes the time scale itself, so it must leave a pause at zero instead
            // of writing its own value over it.
            Time.Scale = 0;
            game.Run(3);
            Assert.Equal(0, Time.Scale);
            Time.Scale = 1;
        }
        game.Run(4);
        Assert.False(WKTimeBody.isPlayingRewind);
        // ActiveSelf asks only for the object's own flag, which must be on again even if another
        // ship has taken over meanwhile.
        Assert.True(skin.anim.Host.ActiveSelf && game.Ship.col2D.On);
        Assert.Equal(1, Time.Scale, 0.001f);
    }
}
