namespace Torvane;

/// <summary>Rewarded videos, as a player meets them.</summary>
static class Videos
{
    /// <summary>None is left for today.</summary>
    public static void UseUp()
    {
        while (LocalWorld.VideosLeft > 0)
            LocalWorld.CountVideo();
    }

    /// <summary>Sees the one on the screen to its end, and takes the reward.</summary>
    public static void Watch(this TestGame game)
    {
        game.Settle();
        Assert.True(UIVideoCard.hasInstance);
        Assert.True(game.RunUntil(static () => UIVideoCard.Instance.btnDone.Host.Active, 6));
        game.Press(UIVideoCard.Instance.btnDone);
        game.Run(0.1); // a reward comes a frame later
    }
}
