namespace Torvane;

/// <summary>With each ball that ship 10 fires in its Easter costume an egg breaks at its nose.</summary>
public class Ship10Costume12_Easter25 : WKShipCostume
{
    const int Splinters = 7;

    public Particles shells;

    WKShipSkin skin;

    protected override void OnEnabled()
    {
        skin = InParents<WKShipSkin>();
        skin.onEaster25Fire10 += Break;
    }

    protected override void OnDisabled() => skin.onEaster25Fire10 -= Break;

    void Break() => shells.Emit(Splinters);
}
