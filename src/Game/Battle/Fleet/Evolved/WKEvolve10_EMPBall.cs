namespace Torvane;

/// <summary>While ship 10 is evolved, lightning jumps from where its embers go out.</summary>
public sealed class WKEvolve10_EMPBall : Component
{
    protected override void OnEnabled() => Charge(true);

    protected override void OnDisabled() => Charge(false);

    static void Charge(bool isOn)
    {
        foreach (var ember in Player.Instance?.ship10Controller?.ballShip10 ?? [])
            ember.Get<BallProtectShip10>().isEvolve = isOn;
    }
}
