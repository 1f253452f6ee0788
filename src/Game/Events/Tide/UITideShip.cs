namespace Torvane;

/// <summary>The ship that the tide washes up, part by part. Who likes it flies it there in place of his own, whose weapons it takes over.</summary>
sealed class UITideShip : SingletonPopup<UITideShip>
{
    const float Size = 176;

    /// <summary>So many levels of the tide are to be won for each of its forms.</summary>
    static readonly int[] steps = [2, 8, 15];

    public MainButton btnFly;

    static string Chosen => "TideShipFlown" + GAMESTATE.version;

    static string Seen => "TideShipSeen" + GAMESTATE.version;

    /// <summary>The form that it has by now; 0 before the first one.</summary>
    public static int Level => steps.Count(static step => TideLevel.Won >= step);

    public static bool IsFlown => Level > 0 && WKEncryptedData.GetInt(Chosen) == 1;

    /// <summary>The sea has brought something that the player has not looked at.</summary>
    public static bool IsNew => Level > WKEncryptedData.GetInt(Seen);

    /// <summary>The next battle of the tide begins with it, or without.</summary>
    public static void Take() => DecodeData.Set("EventShipLevel", IsFlown ? Level : 0);

    public static SideCard Card()
    {
        var card = new SideCard("ship", Text("title_tide_ship"), Show)
        {
            note = { Text = IsFlown ? Text("btn_run_equipped") : "" }, badge = { Count = IsNew ? -1 : 0 },
        };
        card.icon.Hidden();
        card.Add(EventShipController.Portray(Math.Max(1, Level), 74, Level == 0 ? Color.Hex("#0A2038") : null).At(0, 16));
        return card;
    }

    public static void Show()
    {
        WKEncryptedData.SetInt(Seen, Level);
        Instance.Open();
        Manager.Refresh();
    }

    public void ClickFly()
    {
        WKEncryptedData.SetInt(Chosen, IsFlown ? 0 : 1);
        Manager.Refresh();
        Hide();
    }

    protected override Element Build()
    {
        var forms = new Row(12);
        for (var form = 1; form <= steps.Length; form++)
        {
            var isBuilt = Level >= form;
            var tile = new Tile(Size, Size + 52, null) { Chosen = form == Level };
            tile.Add(EventShipController.Portray(form, Size - 24, isBuilt ? null : Color.Hex("#0A2038")).At(0, 22));
            tile.Add(new Label(isBuilt ? "" : Text("txt_level_x", steps[form - 1]), 22, Ink.Dim, Size - 16, 30).Pin(0.5f, 0).At(0, 12));
            forms.Add(tile);
        }
        var frame = new PopupFrame(Text("title_tide_ship"), 620, 610, () => Hide())
        {
            forms.At(0, 112),
            new Label(Text("msg_tide_ship"), 25, Ink.Ice, 540, 120, wrap: true).At(0, -84),
            new MainButton(Text(IsFlown ? "btn_take_off" : "title_equip"), ClickFly, 340).At(0, -212).Out(out btnFly),
        };
        btnFly.Host.SetActive(Level > 0);
        return frame;
    }
}
