namespace Torvane;

/// <summary>While it is there, its enemies take nothing but pure damage.</summary>
public class WKNormalDamageBlocker : Component
{
    public Enemy[] targets = [];

    protected override void OnEnabled() => Block(true);

    protected override void OnDisabled() => Block(false);

    void Block(bool isOn)
    {
        foreach (var target in targets)
            target.blocksNormalDamage = isOn;
    }
}
