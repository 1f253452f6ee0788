/*
 * Builds sample pages that show the interface parts side by side in different states. A method
 * marked with GalleryPage takes no arguments and returns the root object of a finished page; Page
 * makes that root by putting the given parts on a canvas with the common background. Difficulty,
 * Setting and Statistic build pieces that are repeated within a page. Counters, labels and bars
 * that change while a page is open live in locals captured by its callbacks, so a page built again
 * starts from its first values.
 */
namespace Torvane;

/// <summary>The gallery's pages on the parts that all screens are made of.</summary>
static class KitPages
{
    /// <summary>
    /// An empty action for presses that a page does not follow. It captures nothing, so one
    /// delegate can be shared freely.
    /// </summary>
    static readonly Action nothing = static () => { };

    [GalleryPage("Kit/Popup")]
    static SceneObject Popup() => Page(
        new PopupFrame("LEVEL 9", 640, 800, nothing)
        {
            new Row(14)
            {
                // Only this tile passes chosen, which lights both its name and its frame; the
                // other two fall back to the default of false.
                Difficulty("EASY", 2, chosen: true),
                Difficulty("MEDIUM", 0),
                Difficulty("HARD", 0),
            }.At(0, 255),
            new SectionHeader("BOOSTERS").At(0, 150),
            new Row(18)
            {
                new ItemCell("bomb", 3, Tier.Rare, 128, nothing),
                new ItemCell("shield", 1, Tier.Epic, 128, nothing) { Chosen = true },
                new ItemCell("bolt", 7, Tier.Legend, 128, nothing),
                new ItemCell("missile", "LEVEL 14", size: 128) { Locked = true },
            }.At(0, 50),
            new Well(570, 96)
            {
                new Label("FIRST WIN", 26, Ink.Ice).Pin(0, 0.5f).At(28, 0),
                new Row(28) { new PriceTag("gold", 800), new PriceTag("crystal", 5) }.Pin(1, 0.5f).At(-28, 0),
            }.At(0, -95),
            new MainButton("START", nothing, 440, 112).At(0, -228),
            new PriceTag("energy", 5, 28, Ink.Green).At(0, -320),
        });

    /// <summary>
    /// Every control here reports to the same Tell, so one label shows whether a press arrived. The
    /// two parts with Interactable off get Tell as well, and the count would give away a press that
    /// reached them.
    /// </summary>
    [GalleryPage("Kit/Buttons")]
    static SceneObject Buttons()
    {
        // Captured by Tell and therefore shared by all the buttons of this one page; it is no
        // static field, so opening the page anew counts from zero.
        var clicks = 0;
        var told = new Label("Press them", 26, Ink.Dim).At(0, 480);
        // Counts up before it writes, so the first press shows "1 clicks". The tab bars hand over
        // an argument that Tell has no use for, hence the small lambdas around it below.
        void Tell() => told.Text = $"{++clicks} clicks";
        return Page(
            told,
            new MainButton("UPGRADE", Tell).At(0, 390),
            new MainButton("2,400", Tell, 300, icon: "gold").At(-170, 270),
            new MainButton("LOCKED", Tell, 300) { Interactable = false }.At(170, 270),
            new SideButton("INFO", Tell).At(-170, 150),
            new SideButton("WATCH", Tell, icon: "video").At(170, 150),
            new DangerButton("DELETE", Tell).At(-170, 40),
            new PushButton("CLAIM", Tell, 260, 92, "green").Breathing().At(170, 40),
            new PushButton("EVOLVE", Tell, 260, 92, "purple", "evolve").At(-170, -70),
            new PushButton("LATER", Tell, 260, 92, "dark").At(170, -70),
            new Row(16)
            {
                new SmallButton("GO", Tell),
                new SmallButton("CLAIM", Tell, palette: "gold"),
                new SmallButton("ADD", Tell, palette: "green", icon: "plus"),
                new SmallButton("NO", Tell, palette: "danger"),
            }.At(0, -170),
            new Row(18)
            {
                new IconButton("settings", Tell).WithTip("Settings"),
                new IconButton("mail", Tell).WithBadge(3),
                new IconButton("friends", Tell).WithBadge(-1),
                new IconButton("gift", Tell).WithBadge(120),
                new IconButton("chat", Tell) { Interactable = false },
                new CloseButton(Tell),
            }.At(0, -280),
            new TabBar(640, ["SHIPS", "DRONES", "WINGS", "GEAR"], _ => Tell()).At(0, -390),
            new TabBar(640, ["Home", "Shop", "Clan", "Chat"], _ => Tell(), height: 110, icons: ["home", "shop", "clan", "chat"]).At(0, -500));
    }

    [GalleryPage("Kit/Bars and cells")]
    static SceneObject Bars()
    {
        // These bars, the pill and the stars are held in locals because the repeating action at
        // the end changes them after the page is built.
        ProgressBar power = new(560, 0.4f, Ink.Orange) { Next = 0.5f }, boss = new(560, 0.9f, Ink.Danger, 36, "8,450 / 9,000");
        var pill = new CurrencyPill("gold", 12480, 220, nothing);
        var stars = new StarRow(3, 5, 64);
        var page = Page(
            new Row(14) { new CurrencyPill("energy", 86, 180, nothing), pill, new CurrencyPill("crystal", 320, 200, nothing) }.At(0, 480),
            new Row(20) { new CountdownPill("2d 04:10"), new CountdownPill("00:09:59"), new Ribbon("SALE"), new Ribbon("NEW", "green") }.At(0, 400),
            power.At(0, 330),
            boss.At(0, 280),
            new SegmentBar(10, 6, 560, Ink.Green).At(0, 230),
            stars.At(0, 160),
            new SectionHeader("RARITIES").At(0, 90),
            new Row(12)
            {
                new ItemCell("stone", 12, Tier.Common, 118, nothing).WithTip("A common stone, for the first levels of every ship."),
                new ItemCell("gear", 3, Tier.Rare, 118, nothing),
                new ItemCell("drone", 1, Tier.Epic, 118, nothing),
                new ItemCell("ship", 1, Tier.Legend, 118, nothing),
                new ItemCell("crown", 1, Tier.Mythic, 118, nothing),
            }.At(0, 5),
            new Tile(620, 110, nothing)
            {
                new ItemCell("chest", 2, Tier.Legend, 86).Pin(0, 0.5f).At(16, 0),
                new Label("Destroy 50 enemies", 26, width: 300, height: 36, align: Align.Left).Pin(0, 0.5f).At(122, 20),
                new ProgressBar(290, 0.64f, Ink.Green, 26, "32 / 50").Pin(0, 0.5f).At(122, -20),
                new SmallButton("GO", nothing, 140).Pin(1, 0.5f).At(-20, 0),
            }.At(0, -130),
            new Well(620, 250)
            {
                new Rays(320),
                new Icon("trophy", 130).Breathing(),
            }.At(0, -330));
        // Keeps the bars, the pill and the stars moving, so that their changes can be watched and
        // not just their first look.
        power.Every(2, 2, () =>
        {
            // The test looks at the old value, so the bar runs 0.4, 0.6, 0.8, then falls to 0.2
            // and climbs again. It gets no higher than about 0.8.
            power.Value = power.Value > 0.7f ? 0.2f : power.Value + 0.2f;
            // Must follow the line above, since it builds on the new value: 0.8 gives 0.9, which
            // still lies within a full bar.
            power.Next = power.Value + 0.1f;
            // Runs the other way: from 1 it goes 0.8, 0.6, 0.4, 0.2 and back to 1. Only a value of
            // at least 0.3 is lowered, so it cannot drop below about 0.1.
            boss.Value = boss.Value < 0.3f ? 1 : boss.Value - 0.2f;
            pill.Value += 1500;
            stars.Celebrate();
        });
        return page;
    }

    [GalleryPage("Kit/Settings")]
    static SceneObject Settings()
    {
        // Made before the popup because the language selector's callback writes into it. It stays
        // empty until that callback first runs, and then shows the index it was given, counted
        // from zero.
        var choice = new Label("", 24, Ink.Dim);
        return Page(
            new PopupFrame("SETTINGS", 640, 860, nothing)
            {
                new Column(18, 560, vertical: VerticalAlign.Top)
                {
                    // Setting pins the control to the right end of its row, so sliders, switches
                    // and the selector line up although their widths differ.
                    Setting("music", "Music", new SliderBar(280, 0.7f)),
                    Setting("sound", "Sound", new SliderBar(280, 0.4f)),
                    Setting("phone", "Vibration", new Switch(true)),
                    Setting("bell", "Messages", new Switch()),
                    Setting("world", "Language",
                        new Selector(280, ["English", "Deutsch", "日本語", "العربية", "ไทย", "Русский"], 0, i => choice.Text = $"Number {i}")),
                    new TextBox(560, "Your name"),
                    new CheckBox("Show damage numbers", true, width: 560),
                    choice,
                }.At(0, 20),
                new Row(20) { new SideButton("SUPPORT"), new DangerButton("LOG OUT") }.Pin(0.5f, 0).At(0, 40),
            });
    }

    [GalleryPage("Kit/Lists")]
    static SceneObject Lists()
    {
        // The list gets one method that makes an empty row and another that fills a row for an
        // index. The 600 and 96 are also the size of the tile in MakeRow and have to change
        // together with it.
        var list = new RecycledList(600, 560, 96, MakeRow, FillRow);
        // Indexes run from 0 to 9,999; the sums in FillRow are chosen to hold over that range.
        list.Count = 10_000;
        var pages = new Pages(640, 220, 520, 20);
        // Each entry becomes one panel. The glow is added first, so that the icon and the name
        // come after it and are not covered.
        foreach (var (name, icon, tint) in new[] { ("WEEKEND SALE", "gift", Ink.Danger), ("BOSS RUSH", "skull", Ink.Purple), ("CLAN WAR", "clan", Ink.Cyan) })
            pages.Add(new Panel(520, 190)
            {
                new Image("ui/glow", 420, 300, tint.Fade(0.4f)), new Icon(icon, 110).At(-160, 0), new Label(name, 38, width: 300, height: 60).At(70, 0),
            });
        return Page(
            new Panel(660, 620) { list }.At(0, 190),
            pages.At(0, -300),
            new IconButton("back", pages.Previous, 64).At(-300, -460),
            new IconButton("next", pages.Next, 64).At(300, -460),
            new EmptyState("mail", "No letters today").Scaled(0.6f).At(0, -470));

        // Makes the frame of a row only: the texts are empty and the price is 0 until FillRow
        // writes them. It returns the host object, not the tile, so FillRow has to look the parts
        // up again.
        static SceneObject MakeRow() => new Tile(600, 96, nothing)
        {
            new Label("", 28, Ink.Gold, 90, 40).Named("Rank").Pin(0, 0.5f).At(10, 0),
            new Label("", 28, width: 260, height: 40, align: Align.Left).Named("Name").Pin(0, 0.5f).At(120, 0),
            new PriceTag("trophy", 0, 28).Pin(1, 0.5f).At(-24, 0),
        }.Host;

        // Writes everything that depends on the index, because the same row may be handed in again
        // for another index and would otherwise keep old content.
        static void FillRow(SceneObject row, int index)
        {
            // Finds the label by the name given in MakeRow, so the two strings must stay equal.
            // The index starts at 0 and the rank at 1.
            row.Transform.Find("Rank").Host.Get<Label>().Text = $"{index + 1}";
            // Mixes the numbers so that neighbours look unrelated: index 1 gives 7919, index 2
            // gives 15838 % 10007 = 5831. Both factors are prime, so no number comes twice below
            // index 10,007, and the product for 9,999 still fits an int.
            row.Transform.Find("Name").Host.Get<Label>().Text = $"Pilot {index * 7919 % 10007}";
            // Falls by 97 a row, which keeps the list in order of rank; the last row, index 9,999,
            // still has 30,097.
            row.InChildren<PriceTag>().Set(1_000_000 - index * 97);
            // Assigned for every index and not only set for the third row, so that a reused row
            // loses its mark.
            row.Get<Tile>().Chosen = index == 2;
        }
    }

    /// <summary>
    /// Puts the parts together as a whole screen. The glow and the ship share the place (0, 150),
    /// so the glow has to come first to lie behind the ship.
    /// </summary>
    [GalleryPage("Kit/Screen")]
    static SceneObject Screen() => Page(
        new Row(10) { new CurrencyPill("gold", 12480, 190, nothing), new CurrencyPill("crystal", 320, 170, nothing) }.Pin(1, 1).At(-12, -16),
        new Label("AURORA", 60) { LetterSpacing = 8, ShadowBlur = 8, ShadowColor = Ink.Cyan.Fade(0.8f) }.At(0, 470),
        new StarRow(3, 5, 46).At(0, 410),
        new Image("ui/glow", 620, 620, Ink.Cyan.Fade(0.45f)).At(0, 150),
        new Icon("ship", 300).At(0, 150),
        new IconButton("back", nothing, 72).At(-300, 150),
        new IconButton("next", nothing, 72).At(300, 150),
        new Panel(660, 260)
        {
            new Column(16)
            {
                // In all three rows the second number is 0.1 above the first, so the bar has a
                // stretch to show between value and Next.
                Statistic("POWER", 0.42f, 0.52f, "12", Ink.Orange),
                Statistic("FIRE RATE", 0.3f, 0.4f, "9", Ink.Cyan),
                Statistic("EVOLVE", 0.66f, 0.76f, "2", Ink.Purple),
            },
        }.At(0, -220),
        new MainButton("UPGRADE", nothing).At(0, -430),
        new TabBar(720, ["Ships", "Drones", "Wings", "Gear"], height: 110, icons: ["ship", "drone", "wing", "gear"]).Pin(0.5f, 0));

    /// <summary>
    /// The name, bar and level have fixed widths of 170, 310 and 60, so the bars of rows stacked in
    /// a column start and end at the same place however long the texts are.
    /// </summary>
    static Row Statistic(string name, float value, float next, string level, Color tint) => new(18)
    {
        new Label(name, 25, Ink.Ice, 170, 40, Align.Left),
        new ProgressBar(310, value, tint, 26) { Next = next },
        new Label(level, 30, width: 60, height: 40, align: Align.Right),
    };

    [GalleryPage("Kit/Icons")]
    static SceneObject Icons()
    {
        var grid = new Grid(new(74, 84), 6, 8);
        // Reads the folder each time the page is built, so a new svg file appears without a change
        // here. The system promises no order of files, hence the sorting. A missing folder throws,
        // while an empty one gives an empty grid.
        foreach (var file in Directory.GetFiles(Path.Combine(Content.Folder, "art/ui/icons"), "*.svg").Order())
        {
            // The file name without its ending is both the key for the icon and the caption:
            // "gold.svg" becomes "gold".
            var name = Path.GetFileNameWithoutExtension(file);
            grid.Add(new Column(4) { new Icon(name, 52), new Label(name, 15, Ink.Dim) });
        }
        return Page(grid.At(0, 10));
    }

    [GalleryPage("Kit/Text")]
    static SceneObject Text()
    {
        var column = new Column(1, 660) { Align = Align.Left };
        // Each pair becomes a row with the language on the left and a sample on the right. The
        // samples bring in markup, accents, several scripts and right-to-left text with digits in
        // it.
        foreach (var (language, text) in new[]
        {
            ("English", "Save the <color=#35D3FF>galaxy</color>, <size=40>pilot</size>!"),
            ("Indonesia", "Selamatkan galaksi, pilot!"), ("Português", "Salve a galáxia, piloto! Ação"),
            ("日本語", "銀河を救え、パイロット！"), ("中文", "拯救银河系，飞行员！"), ("Español", "¡Salva la galaxia, piloto!"), ("Русский", "Спаси галактику, пилот!"),
            ("한국어", "은하계를 구하라, 파일럿!"), ("Italiano", "Salva la galassia, pilota! Più"),
            ("Deutsch", "Rette die Galaxie! Ausrüstung"), ("Français", "Sauvez la galaxie, pilote ! Ça"),
            ("Tiếng Việt", "Hãy cứu dải ngân hà, phi công!"), ("ไทย", "กอบกู้กาแล็กซี่ นักบิน!"),
            ("Türkçe", "Galaksiyi kurtar, pilot! Işığı"), ("العربية", "أنقذ المجرة أيها الطيار 25!"),
        })
            column.Add(new Row(16) { new Label(language, 22, Ink.Dim, 150, 40, Align.Right), new Label(text, 30, width: 480, height: 50, align: Align.Left) });
        // Below the samples come an outlined title, a title whose shadow has no offset and so
        // spreads evenly as a glow, and a long text that must wrap and shrink into 600 by 140.
        return Page(
            column.At(0, 170),
            new Label("GLORY", 76, Color.Hex("#FFF3B8"))
            {
                Foot = Color.Hex("#FF9A1F"), Outline = 4, OutlineColor = Color.Hex("#5A1E00"), Shadow = new(0, -5),
            }.At(-180, -290),
            new Label("PLASMA", 64, Color.White) { Shadow = default, ShadowBlur = 9, ShadowColor = Ink.Cyan }.At(170, -290),
            new Well(640, 170)
            {
                new Label("Lines break where the language allows it, and a text that is too long for its box grows smaller until it fits, as this one had to.",
                    34, Ink.Ice, 600, 140, wrap: true),
            }.At(0, -440));
    }

    /// <summary>
    /// Adds the background before the parts, then the parts in the order given, so a later one lies
    /// over an earlier one. The panel pages use it too.
    /// </summary>
    internal static SceneObject Page(params Component[] parts)
    {
        var page = new Canvas("Page") { new PageBackground() };
        foreach (var part in parts)
            page.Add(part);
        return page.Host;
    }

    /// <summary>
    /// The colour of the name is picked once, while building; setting Chosen on the tile later does
    /// not pass through this choice again.
    /// </summary>
    static Tile Difficulty(string name, int stars, bool chosen = false)
    {
        var tile = new Tile(184, 112, nothing)
        {
            new Label(name, 25, chosen ? Color.White : Ink.Dim).At(0, 22),
            new StarRow(stars).At(0, -20),
        };
        // Set afterwards because C# does not allow a property and child elements in the same
        // initializer.
        tile.Chosen = chosen;
        return tile;
    }

    /// <summary>
    /// Pins and moves the control it is given, replacing any place set before. The name ends at 74
    /// + 180 = 254, and a control 280 wide starts at 560 - 16 - 280 = 264, so a wider one soon runs
    /// into the name.
    /// </summary>
    static Tile Setting(string icon, string name, Component control) => new(560, 76)
    {
        new Icon(icon, 38, Ink.Cyan).Pin(0, 0.5f).At(20, 0),
        new Label(name, 27, width: 180, height: 44, align: Align.Left).Pin(0, 0.5f).At(74, 0),
        control.Pin(1, 0.5f).At(-16, 0),
    };
}
