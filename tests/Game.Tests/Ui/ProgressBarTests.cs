/*
 * Checks the progress bars' limits, percentage text and slides. Make places a bar in a scene, and
 * the tests then set or tween its progress and read it back as game time runs.
 */
namespace Torvane;

public class ProgressBarTests
{
    /// <summary>
    /// The set-up runs before the bar is placed, so its fields are ready when it enters the scene.
    /// </summary>
    static T Make<T>(Action<T> setUp = null) where T : WKProgressBar, new()
    {
        var bar = new T { imgFill = new Image(Picture.White, 200, 20), txtPercentage = new Label("", 20) };
        setUp?.Invoke(bar);
        new SceneObject("Bar") { bar }.Place();
        return bar;
    }

    /// <summary>
    /// The text rounds up, so 0.423 reads 43%, but 0.07f, which is a hair above 0.07, must not
    /// become 8%. The mark is not clamped: 1.7 puts it at 340 on a bar 200 wide.
    /// </summary>
    [Theory]
    [InlineData(0.423f, 0.423f, "43%")]
    [InlineData(1.7f, 1, "100%")]
    [InlineData(-0.2f, 0, "0%")]
    [InlineData(0.07f, 0.07f, "7%")]
    public void Fill_and_text_keep_to_the_bar_but_the_mark_does_not(float value, float shown, string text)
    {
        using var game = new TestGame();
        var mark = new SceneObject("Mark").Place().Transform;
        var bar = Make<WKProgressBar>(b => (b.indicator, b.barWidth) = (mark, 200));
        bar.progress = value;
        Assert.Equal((shown, text), (bar.progress, bar.txtPercentage.Text));
        Assert.Equal(200 * value, mark.LocalPosition.X, 0.01f);
    }

    [Fact]
    public void A_new_slide_starts_where_the_last_one_was()
    {
        using var game = new TestGame();
        var bar = Make<WKProgressBar>(b => (b.useScale, b.isVertical) = (true, true));
        bar.TweenProgress(0, 1, 2);
        game.Run(1);
        Assert.Equal(0.5f, bar.progress, 0.02f);
        // The slide starts from 0.5 and replaces the first, so halfway to 0.3 it stands at 0.4.
        bar.TweenProgress(0.3f, 0.5f);
        game.Run(0.25);
        Assert.Equal(0.4f, bar.progress, 0.02f);
        game.Run(1);
        Assert.Equal(0.3f, bar.progress, 0.001f);
    }

    [Fact]
    public void One_kind_jumps_up_and_tells_of_it_but_slides_down()
    {
        using var game = new TestGame();
        var jumps = 0;
        var bar = Make<WKProgressBarExt>(b => (b.instantHigher, b.onSetHigherProg) = (true, () => jumps++));
        bar.progress = 0.1f;
        // Going up ignores the duration and reports one jump; going down takes the full second.
        bar.TweenProgress(0.9f, 1);
        Assert.Equal((0.9f, 1), (bar.progress, jumps));
        bar.TweenProgress(0.1f, 1);
        game.Run(0.5);
        Assert.Equal(0.5f, bar.progress, 0.02f);
    }
}
