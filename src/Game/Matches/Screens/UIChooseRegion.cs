/*
 * Lists the regions as tiles and connects to the chosen one when the popup hides. Build makes one
 * tile per region and marks the current choice; a tap only moves the mark through SelectOption,
 * and Hide acts on it.
 */
namespace Torvane;

/// <summary>Where the player looks for his rivals. What he has chosen counts when he closes the list.</summary>
public sealed class UIChooseRegion : SingletonPopup<UIChooseRegion>
{
    const float Wide = 560, High = 96;

    public List<Tile> options = [];

    public Tile selectedOption;

    public static void Show() => Instance.Open();

    public void SelectOption(Tile row)
    {
        selectedOption?.Chosen = false;
        selectedOption = row;
        row.Chosen = true;
    }

    public void ClickClose() => Hide();

    public override void Hide()
    {
        // Tiles and regionNames share their index, so options must keep the order in which Build
        // fills it. Nothing connects without a selection or while enfDefReg is set.
        if (selectedOption != null && !PvpConfig.instance.enfDefReg)
            PhotonRegionSelector.Instance.ConnectToPhotonRegion(PhotonRegionSelector.regionNames[options.IndexOf(selectedOption)].Code);
        base.Hide();
    }

    protected override Element Build()
    {
        var rows = new Column(12, Wide);
        foreach (var (_, code) in PhotonRegionSelector.regionNames)
        {
            // Declared first because the click closure refers to the tile it is being passed to.
            Tile row = null;
            row = new(Wide, High, () => SelectOption(row))
            {
                new Icon("world", 52, Ink.Cyan).Pin(0, 0.5f).At(24, 0), new Label(PhotonRegionSelector.TitleOf(code), 32, width: 400, height: 48, align: Align.Left).Pin(0, 0.5f).At(100, 0),
            };
            options.Add(row);
            rows.Add(row);
            // Marks the present region, so closing without a tap connects to that one again.
            if (code == PhotonRegionSelector.Choice)
                SelectOption(row);
        }
        return new PopupFrame(Text("title_region"), 640, 400, ClickClose)
        {
            rows.At(0, 20),
            new Label(Text("txt_region_about"), 23, Ink.Ice, Wide, 60, wrap: true).Pin(0.5f, 0).At(0, 26),
        };
    }
}
