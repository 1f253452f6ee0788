namespace Torvane;

/// <summary>A mate's ship starts the super power of this one, for so many seconds less than it usually has.</summary>
public sealed class WKBuffPvpSuper : Component
{
    const float Usual = 10;

    public void Activate(float dur) => Player.Instance?.SuperPower(true, Usual - dur, 0);

    [Template("Traps/WKBuffPvpSuper")]
    static SceneObject Build() => new("WKBuffPvpSuper") { new WKBuffPvpSuper() };
}
