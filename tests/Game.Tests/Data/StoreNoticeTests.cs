namespace Torvane.Tests;

public sealed class StoreNoticeTests
{
    [Fact]
    public void The_player_reads_what_became_of_a_damaged_save_before_the_game_goes_on()
    {
        using var game = new TestGame();
        Files.Write("encData3", "half a save");
        game.Load("Start");
        Assert.True(game.RunUntil(() => DialogConfirm.hasInstance && DialogConfirm.Instance.IsShowed));
        game.Run(20);
        Assert.Equal("LoadStart", Scenes.Current);

        DialogConfirm.Instance.OkButton.Click();
        Assert.True(game.RunUntil(() => Scenes.Current == "Level"));
        Assert.False(WKEncryptedData.HasKey("StoreNotice"));
        Assert.False(DialogConfirm.hasInstance);
    }
}
