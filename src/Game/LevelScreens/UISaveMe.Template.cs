/*
 * Builds the dialog that offers a revive, around a new UISaveMe whose fields receive the parts.
 * Filled runs last, because it takes captions and an icon out of the finished buttons. The buttons
 * get no click action here, so one has to be attached before they can do anything.
 */
namespace Torvane;

static class UISaveMeTemplate
{
    /// <summary>
    /// Shared by the ring and its back, so that they cover each other exactly.
    /// </summary>
    const float Ring = 240;

    public static Sheet Build()
    {
        var ui = new UISaveMe { group = new() };
        // Even without gaps the four revive buttons need 440 + 3 * 250 = 1190 units in a frame of
        // 600. The free one fits alone, or two of the others together; the rest must be hidden.
        return new Sheet("SaveMe", 0.66f)
        {
            ui,
            ui.group,
            new PopupFrame(Text("title_save_me"), 600, 760)
            {
                new Label(Text("txt_resurrect"), 30, Ink.Ice).At(0, 275).Out(out ui.txtResurrect),
                new Image("ui/battle/countdown-back", Ring, Ring)
                {
                    new Image("ui/battle/countdown", Ring, Ring, Ink.Cyan) { Kind = ImageKind.Filled, Fill = FillKind.Radial360, FillOrigin = 2 }.Out(out ui.imgAround),
                    new Label("10", 104).At(0, 6).Out(out ui.txtCountdown),
                }.At(0, 112),
                new Row(10) { new Icon("heart", 38), new Label("0/2", 28) { Outline = 2 }.Out(out ui.txtCountSave) }.At(0, -48).Out(out ui.obCountSave),
                new Row(18)
                {
                    new PushButton(Text("btn_relife_free"), null, 440, 108, "green", "play").Out(out ui.btnRelifeFree),
                    new PushButton(Text("btn_watch"), null, 250, 108, null, "video").Out(out ui.btnRelifeVideo),
                    new PushButton("3/1", null, 250, 108, "gold", "heart", Ink.OnGold).Out(out ui.btnRelifeGold),
                    new PushButton("x1", null, 250, 108, "purple", "crystal").Out(out ui.btnRelifeCrystal),
                }.At(0, -152),
                new SmallButton(Text("btn_skip"), width: 240, palette: "dark").At(0, -290).Out(out ui.btnSkip),
            }.At(0, 20),
        }.Filled(ui);
    }

    /// <summary>Texts that are the captions of buttons.</summary>
    static Sheet Filled(this Sheet sheet, UISaveMe ui)
    {
        // The casts hold as long as Build makes these buttons as PushButton; another kind would
        // throw here.
        ui.txtGoldenLife = ((PushButton)ui.btnRelifeGold).caption;
        ui.txtCostCrystal = ((PushButton)ui.btnRelifeCrystal).caption;
        ui.iconVideo = ((PushButton)ui.btnRelifeVideo).icon;
        return sheet;
    }
}
