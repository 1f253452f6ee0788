/*
 * Builds the sheet of the offer to revive around a single UISaveMe component and hands it the
 * controls it drives. The main buttons get no action here, since UISaveMe.OnBegin hooks them,
 * while the tiles made by Other carry theirs from the start. Texts such as "0/2" or "3/1" only
 * hold the place until OnEnabled and ChooseButtons write the real ones.
 */
namespace Torvane;

static class UISaveMeTemplate
{
    /// <summary>
    /// Ring sizes both the back of the countdown and its radial fill, so the two must stay equal to
    /// cover each other.
    /// </summary>
    const float Ring = 240, Sign = 42;

    public static Sheet Build()
    {
        // The component has to exist before the tree, because each Out below writes into its
        // fields and the drone tile binds its ClickSpecial.
        var ui = new UISaveMe { group = new() };
        // ChooseButtons keeps the layout from clashing. The free button excludes the other three
        // of its row, and of those at most two are active together, 250 + 18 + 250 = 518 in a
        // frame of 600. The drone and backup ship tiles share the place at -250, as the first is
        // only shown when there is no backup.
        return new Sheet("SaveMe", 0.66f)
        {
            ui,
            ui.group,
            new PopupFrame(Text("title_save_me"), 600, 760)
            {
                new Label("", 30, Ink.Ice, 540, 44).At(0, 288).Out(out ui.txtResurrect),
                new Sheet("Progress").Sized(420, 16).At(0, 254).Out(out ui.progress),
                new Image("ui/battle/countdown-back", Ring, Ring)
                {
                    new Image("ui/battle/countdown", Ring, Ring, Ink.Cyan) { Kind = ImageKind.Filled, Fill = FillKind.Radial360, FillOrigin = 2 }
                        .Out(out ui.imgAround),
                    new Label("10", 104).At(0, 6).Out(out ui.txtCountdown),
                }.At(0, 106),
                new Row(10) { new Icon("refresh", 30, Ink.Dim), new Label("0/2", 26, Ink.Dim) { Outline = 2 }.Out(out ui.txtCountSave) }.At(0, -42)
                    .Out(out ui.obCountSave),
                new Row(18)
                {
                    new PushButton(Text("btn_relife_free"), null, 440, 120, "green", "play").Out(out ui.btnRelifeFree),
                    Way(new Icon(RewardVideo.Sign, Sign).Out(out ui.iconVideo), RewardVideo.Word("btn_watch"), null, out _).Out(out ui.btnRelifeVideo),
                    Way(new Icon("heart", Sign) { Picture = RewardLook.Of(TypeRewardAll.GOLDEN_LIFE).Icon }, "3/1", "gold", out ui.txtGoldenLife)
                        .Out(out ui.btnRelifeGold),
                    Way(new("crystal", Sign), "x1", "purple", out ui.txtCostCrystal).Out(out ui.btnRelifeCrystal),
                }.At(0, -148),
                Other("drone", "btn_relife_drones", ui.ClickSpecial, new PriceTag("crystal", 0, 28).Out(out ui.special)).At(0, -250)
                    .Out(out ui.btnRelifeSpecial),
                Other("ship", "title_backup_ship", static () => UIGameplay.instance.Offer(isBackUp: true)).At(0, -250).Out(out ui.btnBackUp),
                new SmallButton(Text("btn_skip"), width: 240, palette: "dark").At(0, -322).Out(out ui.btnSkip),
            }.At(0, 20),
        };
    }

    /// <summary>One more way, below the others.</summary>
    internal static Tile Other(string icon, string text, Action clicked, PriceTag price = null) => new(536, 66, clicked)
    {
        new Icon(icon, 46).Pin(0, 0.5f).At(14, 0),
        new Label(Text(text), 25, width: 330, height: 40, align: Align.Left) { Outline = 2 }.Pin(0, 0.5f).At(74, 0),
        price?.Pin(1, 0.5f).At(-18, 0),
    };

    /// <summary>A button that says what it does, and below that what it takes.</summary>
    static PushButton Way(Icon currency, string price, string palette, out Label text)
    {
        // The caption is the same for each way; what tells them apart is the row with the currency
        // and price below.
        var button = new PushButton(Text("btn_relife_free"), null, 250, 120, palette);
        button.row.At(0, 27);
        // The price label goes out to the caller so that ChooseButtons can rewrite it; the video
        // button discards it, as its word stays.
        button.Add(new Row(8) { currency, new Label(price, 30, button.ink).Out(out text) }.At(0, -22));
        return button;
    }
}
