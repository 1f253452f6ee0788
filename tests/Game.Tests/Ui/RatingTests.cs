/*
 * Checks that the rating dialog lets its caller go on, and that quick taps in AboutUs copy the
 * saved game to the clipboard.
 */
namespace Torvane;

public class RatingTests
{
    /// <summary>
    /// Zero stars stands for leaving with the back key. RateGame stores 1 for a rating, not the
    /// number of stars.
    /// </summary>
    [Theory]
    [InlineData(4, 1)]
    [InlineData(0, 0)]
    public void The_way_goes_on_whether_the_player_answers_or_not(int stars, int rated)
    {
        using var game = new TestGame();
        game.Load("Gallery");
        var wentOn = 0;
        DialogRateGame.Show(() => wentOn++);
        game.Settle();
        Assert.True(ItemManager.isShowRate);
        if (stars > 0)
            DialogRateGame.Instance.ClickStar(stars);
        else
            game.PressBack();
        game.Run(1);
        Assert.Equal((1, rated, false), (wentOn, WKEncryptedData.GetInt("RateGame"), ItemManager.isShowRate));
    }

    [Fact]
    public void Five_quick_taps_copy_the_saved_game()
    {
        using var game = new TestGame();
        game.Load("Gallery");
        AboutUs.Show();
        game.Settle();
        // Four taps, a pause and one more make no run of five; that last tap starts a new run,
        // which the next four complete.
        Tap(4);
        game.Run(0.6);
        Tap(1);
        Assert.Equal("", Clipboard.Text);
        Tap(4);
        Assert.NotEqual("", Clipboard.Text);

        static void Tap(int times)
        {
            for (var i = 0; i < times; i++)
                AboutUs.Instance.OnClickShowData();
        }
    }
}
