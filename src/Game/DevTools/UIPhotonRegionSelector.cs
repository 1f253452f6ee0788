/*
 * Lets a developer choose a region and a version by hand. Build fills the fields from what is
 * stored now, and OnClickConnect reads them back, stores the version, selects the region and
 * closes the popup.
 */
namespace Torvane;

/// <summary>For developers: in which region and with which version they meet others, whatever the tuning says.</summary>
public sealed class UIPhotonRegionSelector : SingletonPopup<UIPhotonRegionSelector>
{
    const string Version = "PhotonVersion";
    const float Wide = 420;

    public Selector dropdownRegion;

    /// <summary>Empty for the game's own.</summary>
    public TextBox inputCode;

    [GalleryPage("Matches/Region, for developers")]
    static SceneObject Example() => PopupPages.Page(Show);

    public static void Show() => Instance.Open();

    /// <summary>
    /// The config is switched to allow a choice before the region is selected. A version that is no
    /// whole number is stored as 0, which stands for none of one's own: "12" is kept as 12, "abc"
    /// or an empty field becomes 0.
    /// </summary>
    public void OnClickConnect()
    {
        (PvpConfig.instance.enfDefReg, PvpConfig.instance.canSelectReg) = (false, true);
        PhotonRegionSelector.Instance.SelectRegion(dropdownRegion.Options[dropdownRegion.Value]);
        WKEncryptedData.SetInt(Version, int.TryParse(inputCode.Text, out var version) ? version : 0);
        Hide();
    }

    protected override Element Build()
    {
        // Codes and present choice are both put in capitals, because IndexOf tells case apart and
        // would miss the choice otherwise.
        string[] codes = [.. PhotonRegionSelector.regionNames.Select(static region => region.Code.ToUpperInvariant())];
        var version = WKEncryptedData.GetInt(Version);
        return new PopupFrame("MATCHES", 560, 520, OnCloseClick)
        {
            new Label("Region", 24, Ink.Ice, Wide, 36, Align.Left).At(0, 146),
            new Selector(Wide, codes, Array.IndexOf(codes, PhotonRegionSelector.Choice.ToUpperInvariant())).At(0, 94).Out(out dropdownRegion),
            new Label("Version", 24, Ink.Ice, Wide, 36, Align.Left).At(0, 22),
            new TextBox(Wide, PvPConst.version, version == 0 ? "" : $"{version}").At(0, -32).Out(out inputCode),
            new MainButton("CONNECT", OnClickConnect).At(0, -160),
        };
    }
}
