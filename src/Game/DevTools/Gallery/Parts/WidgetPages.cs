/*
 * Shows small components at work on simple parts, since most of them do something only over time
 * or on a press. Helpers and Menus build their parts first, then set timers on the page's canvas
 * that keep the effects going while one watches. Writing offers text boxes with different input
 * rules. Named puts a caption under a part, and Credits makes the text that scrolls.
 */
namespace Torvane;

/// <summary>The gallery's pages on small helpers that are hung on parts of a screen.</summary>
static class WidgetPages
{
    [GalleryPage("Panels/Small helpers")]
    static SceneObject Helpers()
    {
        var number = new Label("", 60, Ink.Gold);
        var grey = new Tile(200, 180) { new Icon("ship", 110), new LVGrayscaleUI().Out(out LVGrayscaleUI look) };
        var room = new Label("ROOM 4711", 30);
        var clock = new Label("", 30, Ink.Danger).Pin(0.5f, 1).At(0, -20);
        // The order inside this expression matters: Out fills details where the component is made,
        // and only after that can the info button and the "Grows" tile take details.Show.
        var page = KitPages.Page(
            new Row(24)
            {
                Named("Counts", new Sheet("Number") { number, new RollNumber { mesh = number, end = 4200, timeRoll = 3 } }.Sized(200, 180)),
                Named("Turns", new Icon("settings", 110) { new WKSpin { speed = 60 } }),
                Named("Turns grey", grey),
            }.At(0, 360),
            new Row(24)
            {
                Named("Explains",
                    new Sheet("Details")
                    {
                        new WKShowDetails { key = "txt_tip57" }.Out(out WKShowDetails details), new IconButton("info", details.Show, 110),
                    }.Sized(110, 110)),
                Named("Grows", new Tile(180, 110, details.Show) { new UIButtonLayout(), new Icon("hand", 60) }),
                Named("Fades", new Label("SUPER", 50) { new ZELGradient.Gradient { topColor = Ink.White, bottomColor = Ink.Orange } }),
            }.At(0, 90),
            new Well(300, 200) { clock, room.Pin(0.5f, 1), new ClipBox() }.At(-170, -190),
            new Well(300, 200) { new ClipBox(), Credits().Pin(0.5f, 1) }.At(170, -190));
        room.Host.Add(new RoomTextAlign { countdownObj = clock.Host });
        // The callback writes what is left and switches the clock off when it reaches 0.
        // RoomTextAlign on the room label holds the same clock object, so both the running and the
        // ended count can be seen beside the room's name.
        CountDownNumber.CreateClockInstance(false).StartCount(1, 5, left =>
        {
            clock.Text = $"{left}";
            clock.Host.SetActive(left > 0);
        });
        // Every two seconds the value v becomes 1 - v, so 0 turns to 1 and the next call brings it
        // back to 0.
        page.Get<Canvas>().Every(2, 2, () => look.SetValue(1 - look.GetValue()));
        return page;
    }

    [GalleryPage("Panels/Menus and flights")]
    static SceneObject Menus()
    {
        string[] icons = ["gift", "calendar", "planet", "medal"];
        // No action is given, as these buttons are here only to be switched on and off by the
        // timer below.
        var buttons = icons.Select(static icon => new IconButton(icon, null, 84)).ToArray();
        var column = new Column(16);
        foreach (var button in buttons)
            column.Add(button);
        var ground = new Panel(99, 100);
        // The menu gets the rects of the panel and of the column inside it, and the host objects
        // of the very buttons that the timer switches.
        var menu = new AutoExtendMenu { rectMain = ground.Rect, rectContent = column.Rect, listButton = [.. buttons.Select(static button => button.Host)] };
        ground.Add(column);
        ground.Host.Add(menu);

        var purse = new CurrencyPill("gold", 0).At(200, 400);
        var coin = new Icon("gold", 120) { new ObjectAutoMove { timeMove = 0.5f, posMove = purse.Transform } }.At(-120, -150);
        var notice = new Ribbon("NEW") { new ObjectAutoHide { timeHide = 1 } }.At(-120, -260);
        var page = KitPages.Page(ground.At(-270, 150), purse, coin, notice);
        var shown = 0;
        page.Get<Canvas>().Every(1, 1, () => buttons[shown++ % buttons.Length].Host.SetActive(shown % 2 == 0));
        // Runs at the same one-second pace as the switching of the buttons, so the menu's rect is
        // set anew after they change.
        page.Get<Canvas>().Every(1, 1, () => menu.SetMenuRect());
        // Starts both flights over: the coin goes back to its first place and both are switched on
        // again. Their own times, 0.5 and 1, are shorter than the 3 seconds between calls, so a
        // run has time to end before the next.
        page.Get<Canvas>().Every(3, 3, () =>
        {
            coin.At(-120, -150).Host.SetActive(true);
            notice.Host.SetActive(true);
        });
        return page;
    }

    /// <summary>
    /// Each box starts with a text that its rule has something to say about, and can then be typed
    /// in.
    /// </summary>
    [GalleryPage("Panels/What may be written")]
    static SceneObject Writing() => KitPages.Page(new Column(40)
    {
        Named("Offensive words are masked", new TextBox(520, text: "what the hell") { new WKProfanityFilterInput() }),
        Named("No slashes", new TextBox(520, text: "1/2") { new WKInputRestrictor() }),
        Named("Digits only", new TextBox(520, text: "42") { new InputFieldCorrector { m_PermitDigits = true } }),
    });

    /// <summary>
    /// The part is added before its label, so the caption comes second in the column.
    /// </summary>
    static Column Named(string name, Element part) => new(12) { part, new Label(name, 22, Ink.Dim) };

    /// <summary>A text that rises by itself.</summary>
    static Label Credits() => new("FONT\nPlay\n\nWORDS\nbadwords-list\n\nSOUND\nTorvane\n\nTHANK YOU\nfor flying", 24, Ink.Ice)
    {
        new ScrollRectMovement { startMoveDelay = 1, autoMoveSpeed = 40, topContentMovementHigh = 420 },
    };
}
