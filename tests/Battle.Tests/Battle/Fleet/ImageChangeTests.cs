/*
 * Checks ImageChange on scene objects built by hand: switching by index for itself and its
 * children, blinking between two pictures, and what an index without a picture does to a UI image.
 * Pictures are compared by reference, so the shared list holds four distinct instances.
 */
namespace Torvane;

public class ImageChangeTests
{
    static readonly List<Picture> pictures = [.. Enumerable.Range(0, 4).Select(_ => new Picture())];

    [Fact]
    public void Switches_itself_and_its_direct_children()
    {
        using var game = new TestGame();
        ImageChange top = new() { listSprite = pictures }, child = new() { listSprite = pictures }, grandchild = new() { listSprite = pictures };
        new SceneObject("Top")
        {
            new SpriteRenderer(), top,
            new SceneObject("Child") { new SpriteRenderer(), child, new SceneObject("Grandchild") { new SpriteRenderer(), grandchild } },
            new SceneObject("Other") { new SpriteRenderer() },
        }.Place();
        top.ChangeAll(2, UI: false);
        Assert.Same(pictures[2], top.mSpriteRenderer.Picture);
        Assert.Same(pictures[2], child.mSpriteRenderer.Picture);
        Assert.Null(grandchild.mSpriteRenderer.Picture);
    }

    [Fact]
    public void Blinks_until_it_is_told_to_stop()
    {
        using var game = new TestGame();
        var sign = new ImageChange { listSprite = pictures };
        new SceneObject("Sign") { new SpriteRenderer(), sign }.Place();
        sign.Fade();
        // Fade shows picture 1 at once, and each run of 0.31 is long enough for one change, so the
        // checks see 1, 0, 1.
        foreach (var shown in new[] { 1, 0, 1 })
        {
            Assert.Same(pictures[shown], sign.mSpriteRenderer.Picture);
            game.Run(0.31);
        }
        sign.StopFade();
        game.Run(1);
        Assert.Same(pictures[0], sign.mSpriteRenderer.Picture);
    }

    [Fact]
    public void A_missing_picture_hides_an_image_until_the_next_one()
    {
        using var game = new TestGame();
        var image = new Image(pictures[0], 10, 10);
        var change = new ImageChange { listSprite = [pictures[0], null, pictures[2]], tmp = image };
        image.Host.Add(change);
        image.Host.Place();
        // Index 1 holds null and 3 is past the end: both switch the image off and leave picture 0
        // in it. Index 2 comes last, to show that a valid picture switches it on again.
        foreach (var (index, on, shown) in new[] { (1, false, 0), (3, false, 0), (2, true, 2) })
        {
            change.ChangeImageUI(index, false);
            Assert.Equal(on, image.On);
            Assert.Same(pictures[shown], image.Picture);
        }
    }
}
