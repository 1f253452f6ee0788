/*
 * Holds the one palette that the widgets draw their tints from, as read-only colours made when the
 * class is first used; callers soften them with Fade.
 */
namespace Torvane;

/// <summary>The colours of the interface.</summary>
public static class Ink
{
    public static readonly Color
        White = Color.White, Ice = Color.Hex("#C4F1FF"), Dim = Color.Hex("#86A3D6"), Faint = Color.Hex("#4F6BA6"),
        Cyan = Color.Hex("#35D3FF"), Gold = Color.Hex("#FFD45C"), Green = Color.Hex("#5DFFA0"), Danger = Color.Hex("#FF5C86"),
        Purple = Color.Hex("#C48BFF"), Orange = Color.Hex("#FF9A3D"), Deep = Color.Hex("#060A1C"), OnGold = Color.Hex("#4A2200"),
        Rival = Color.Hex("#FF5CA8");
}
