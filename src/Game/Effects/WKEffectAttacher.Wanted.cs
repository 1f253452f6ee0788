/*
 * Tints the effect's sprite; without a sprite the call does nothing.
 */
namespace Torvane;

public partial class WKEffectAttacher
{
    public bool copyRot;
    public SpriteRenderer sr;

    [StandIn]
    public void SetFxColor(Color color, bool play = false) => sr?.Color = color;
}
