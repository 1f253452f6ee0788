namespace Torvane;

// The bar at the top of a screen.
public partial class GoldInapp
{
    public bool IsSaleLabelShown => false;

    public static void UpdateUI() { }

    public void ShowMoreInfo() { }
}
