namespace Torvane.Engine;

public class GlobeTests
{
    [Fact]
    public void A_world_is_lit_from_above_and_stands_alone()
    {
        var noise = new Noise3(1);
        Color At(Globe globe, float x, float y) => globe.At(new(x, y), 0.02f, noise);

        var ball = new Globe { Clouds = 0.3f };
        Assert.Equal(0, At(ball, 0.9f, -1.1f).A);
        Assert.Equal(1, At(ball, 0, 0).A);
        Assert.True(At(ball, -0.3f, 0.6f).R > At(ball, 0.3f, -0.7f).R + 0.15f);

        // Lit from the side, half of it lies in the dark.
        var half = ball with { Sun = new(0.6f, -0.5f, 0) };
        Assert.True(At(half, 0.6f, -0.5f).G > At(half, -0.6f, 0.5f).G + 0.3f);

        // A ring reaches far beyond the ball to both sides, and not over it.
        var ringed = new Globe { Ring = Color.White, Lean = 0 };
        Assert.True(At(ringed, -1.6f, 0).A > 0 && At(ringed, 1.6f, 0).A > 0);
        Assert.Equal(0, At(ringed, 0, 1.6f).A);
    }
}
