/*
 * Puts the battle screen together in code and fills the fields of UIRaduvizoZGameplay on the way,
 * mostly through Out. Build makes the canvas with its overlays and skill lines, then adds the
 * sheet of cards and the top bar. CardScreen starts hidden, and SetCards shows it when there is
 * something to choose. The rest of the class relies on these fields, so Build has to run before
 * cards are set.
 */
using static Torvane.RaduvizoZ.CONSTANTS;

namespace Torvane;

public partial class UIRaduvizoZGameplay
{
    const int SkillSlots = 5, Passives = 12, Lines = 5;

    internal static SceneObject Build()
    {
        var ui = new UIRaduvizoZGameplay();
        var canvas = new Canvas("RunScreen", order: 2, layer: SortingLayers.Of("ui"))
        {
            ui,
            new Image("ui/battle/vignette", 720, 1280, Ink.Danger).Hidden().Out(out ui.Anim.damageHpOverlay),
            new Image("ui/battle/vignette", 720, 1280, Ink.Cyan).Hidden().Out(out ui.Anim.damageArmorOverlay),
            new Column(4, 56, 620, VerticalAlign.Top).Pin(1, 1).At(-12, -220).Out(out ui.Anim.indicatorContain),
        };
        // One line for each row number from 0 to 4, kept in the list and also added to the canvas.
        ui.UISkillItems = [.. Enumerable.Range(0, Lines).Select(static row => new UISkillItem(row))];
        foreach (var line in ui.UISkillItems)
            canvas.Add(line);
        canvas.Add(CardScreen(ui));
        canvas.Add(Top(ui));
        return canvas.Host;
    }

    static Sheet Top(UIRaduvizoZGameplay ui)
    {
        var bar = new ProgressBar(240, 0, Ink.Cyan, 16).Out(out ui.waveBar);
        // A skull stands at each boss wave, at its share of the bar. If bosses came every 5 waves
        // of 20, they would be at 0.25, 0.5, 0.75 and 1. The cast to float matters, as whole
        // numbers would give 0 for all but the last.
        for (var boss = WAVE_BOSS; boss <= WAVE_MAX; boss += WAVE_BOSS)
            bar.Add(new Icon("skull", 26).Pin(boss / (float)WAVE_MAX, 0.5f).At(boss == WAVE_MAX ? 6 : 13, 0));
        var top = new Sheet("Top")
        {
            new Row(8) { new Icon("clock", 30), new Label("00:00", 30) { Outline = 3 }.Out(out ui.timeText) }.Pin(0, 1).At(22, -26),
            new Label("", 30, width: 240, height: 40) { Outline = 3, Capitals = true }.Pin(1, 1).At(-40, -18).Out(out ui.waveText),
            bar.Pin(1, 1).At(-40, -62),
            new IconButton("pause", size: 64) { AtOnce = true }.Pin(1, 0).At(-14, 14).Out(out ui.btnPause),
            new UIRaduvizoZHPBar().Pin(0, 1).At(20, -76).Out(out ui.uiHpBar),
        };
        ui.Anim.topRaduvizoZ = top;
        return top;
    }

    static Sheet CardScreen(UIRaduvizoZGameplay ui)
    {
        // Both arrays must be filled before the sheet below is made, because Owned puts their
        // signs into rows right away.
        ui.activeSkillSlots = Slots(SkillSlots, 60);
        ui.passiveSkillSlots = Slots(Passives, 50);
        var cards = new Row(12);
        for (var i = 0; i < 3; i++)
        {
            // Cards call the screen's own OnChooseCard, which ignores a second press, and not the
            // _OnChooseCard action behind it. SetCards later deals by index into this list.
            ui.Cards.Add(new(ui.OnChooseCard));
            cards.Add(ui.Cards[i]);
        }
        // The backdrop takes presses, so they don't reach what lies below. It stays outside the
        // sheet with the CanvasGroup, as it fades to 0.65 while the choice itself fades to 1.
        return new Sheet("Cards")
        {
            new Image(Picture.White, 1440, 2560, Ink.Deep) { TakesPresses = true }.Out(out ui.cardBackground),
            new Sheet("Choice")
            {
                new CanvasGroup().Out(out ui.cardGroup),
                new Image("ui/battle/banner", 640, 92) { new Label(Text("title_run_cards"), 40, width: 520, height: 60) { Outline = 3 } }.At(0, 372),
                Owned("run_active", Color.Hex("#FFAA61"), Align.Left, ui.activeSkillSlots).At(-180, 308),
                Owned("run_passive", Color.Hex("#7CA5FF"), Align.Right, ui.passiveSkillSlots).At(180, 308),
                cards.At(0, -116),
                new SideButton(Text("btn_run_reroll"), null, 300, 88, "refresh").WithBadge(0, out ui.rerolls).At(0, -440).Out(out ui.RerollButton),
            },
        }.Hidden().Out(out ui.cardCanvas);
    }

    static SkillSign[] Slots(int count, float size) => [.. Enumerable.Range(0, count).Select(_ => new SkillSign(size))];

    static Column Owned(string name, Color ink, Align side, SkillSign[] slots)
    {
        var column = new Column(4) { new Label(Text(name), 20, ink) { Outline = 2, Capitals = true } };
        column.Align = side;
        // Hung by its top edge, so both headings stay level although the 12 passive slots need two
        // rows and the 5 active ones a single row.
        column.Rect.Pivot = new(0.5f, 1);
        for (var first = 0; first < slots.Length; first += 6)
        {
            var row = new Row(6);
            foreach (var slot in slots.Skip(first).Take(6))
                row.Add(slot);
            column.Add(row);
        }
        return column;
    }
}
