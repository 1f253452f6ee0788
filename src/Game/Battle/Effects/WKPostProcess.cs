namespace Torvane;

/// <summary>Light that spreads over the picture of a battle, below its texts. It outlives scenes; the cameras that want it switch it on.</summary>
public sealed class WKPostProcess : Component
{
    const int BelowTexts = 40;

    static WKPostProcess made;

    public Bloom bloom;

    public static WKPostProcess instance => made.OrNull() ?? (made = Content.Load("ExtraObjects/WKPostProcess").Make<WKPostProcess>());

    [Template("ExtraObjects/WKPostProcess")]
    static SceneObject Build()
    {
        var bloom = new Bloom { SortingLayer = SortingLayers.Of("effect"), Order = BelowTexts, On = false };
        return new("WKPostProcess") { bloom, new WKPostProcess { bloom = bloom } };
    }

    protected override void OnWake() => Host.Keep();
}
