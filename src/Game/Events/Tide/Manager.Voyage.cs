/*
 * Builds the page on which a level of the tide is chosen and started. MakeVoyage draws everything
 * from levelSelect, which the rest of Manager shares: Step changes it and refreshes the tabs, and
 * StartEventGame plays it. BoosterCard, PlayButton, Wave and Best each make one piece of the page
 * and keep nothing, so a change in stored progress, boosters or rank shows only when the page is
 * made again.
 */
namespace Torvane;

// The page with the levels: the moon over the sea, and before it the boss that waits.
public sealed partial class Manager
{
    static readonly Color sea = Color.Hex("#1A5A80");

    Sheet MakeVoyage()
    {
        // Comes before the level is made, because TideLevel looks up its chapter by Number - 1 and
        // 0 would fall outside the table. Math.Clamp throws if its upper end is below 1, so
        // Reached must be at least 1.
        levelSelect = Math.Clamp(levelSelect, 1, TideLevel.Reached);
        var level = new TideLevel(levelSelect);
        // Listed from back to front: the boss stands between the first wave and the other three,
        // which cover his lower part.
        var page = new Sheet("Voyage")
        {
            new Image("events/tide", 400, 400) { KeepAspect = true, Tint = new(0.62f, 0.72f, 0.82f) }.At(0, 122),
            new Image("ui/glow", 900, 400, Color.Hex("#7AE0FF").Fade(0.4f)) { Look = new() { Additive = 1 } }.At(0, 90),
            Wave(64, -60, Color.Hex("#2A7A9A")),
            Portrait.OfBoss(LevelOutlook.BossOf(level.BossLevel), 400, 300).At(0, 116),
            Wave(-30, -230, sea), Wave(-120, -20, Color.Hex("#0E3E62")), Wave(-240, -160, Color.Hex("#082848")),
            new Image(Picture.White, 720, 400, Color.Hex("#04142A")).At(0, -560),
            new Label(Text(level.Name), 42, width: 560, height: 56) { Outline = 3, Capitals = true }.At(0, 412),
            new Label(Text("txt_level_x", levelSelect), 25, Ink.Ice, 300, 34) { Outline = 2 }.At(0, 368),
            new SideCard("letter", Text("title_letters"), UILetterManager.Show)
            {
                note = { Text = $"{UILetterManager.Kinds}/{UILetterManager.Letters}" }, badge = { Count = UILetterManager.Waiting },
            }.At(-298, -46),
            BoosterCard().At(298, -46),
            UITideShip.Card().At(298, 286),
            new SideCard("medal", Text("btn_social_vote"), OnClickSocialVote).At(-298, 286),
            new SegmentBar(TideLevel.Count, TideLevel.Won, 470, Ink.Cyan, 24).At(-28, -142),
            new Label($"{TideLevel.Won}/{TideLevel.Count}", 27) { Outline = 2 }.At(250, -142),
            Best().At(0, -246),
        };
        page.Add(new IconButton("help", static () => DialogConfirm.Show($"{Text("msg_tide_help")}\n\n{Text("msg_tide_wave")}"), 64).At(-312, 420));
        if (ItemManager.GetSubEvent() == 1)
            page.Add(new Icon("star", 56, Ink.Gold).At(312, 420).WithTip(Text("msg_sub_event")));
        // The arrows are left out at either end, which keeps Step within 1 and Reached without a
        // check of its own.
        if (levelSelect > 1)
            page.Add(new IconButton("back", () => Step(-1), 84).At(-300, 130));
        if (levelSelect < TideLevel.Reached)
            page.Add(new IconButton("next", () => Step(1), 84).At(300, 130));
        page.Add((TimeEvent.IsTideOver ? TideAward.Make() : PlayButton()).At(0, -424));
        return page;
    }

    /// <summary>Tells how many boosters serve the shown level, or what one that is on will do.</summary>
    SideCard BoosterCard()
    {
        // Splits the boosters that still work at this level by whether they are in use, each with
        // the sum of its two stored counts. One whose LastLevel is 5 drops out from level 6.
        var serving = DialogEventBooster.boosters.Where(booster => levelSelect <= booster.LastLevel)
            .ToLookup(static booster => ItemManager.GetEventBoosterUsing(booster.Key),
                static booster => WKEncryptedData.GetInt(booster.Key) + WKEncryptedData.GetInt(booster.Key + "Claiming"));
        // A lookup gives an empty group for a missing key, so the sums are 0 when nothing matches.
        // With none in use and counts of 3 and 2, the card reads "x5".
        var (isOn, damage) = (serving[true].Sum() > 0, EventConfig.instance.evbodp);
        var card = new SideCard("powerup", Text("btn_boosters"), OnClickHelp) { note = { Text = isOn ? $"+{damage}%" : $"x{serving[false].Sum()}" } };
        return isOn ? card.WithTip(Text("msg_active_booster", damage)) : card;
    }

    void Step(int by)
    {
        levelSelect += by;
        place.Refresh();
    }

    static void OnClickHelp() => DialogEventBooster.Show();

    static void OnClickSocialVote() => UISocialVote.Show();

    Element PlayButton()
    {
        var play = new PriceButton(Text("btn_play"), StartEventGame, 420, 118, "gold").OnEnter();
        // Only for the look of the button; Play checks the energy again and opens the energy popup
        // if it is short.
        play.Set("energy", ItemManager.costEnergyCampaign, EnergyTimeManager.CheckEnoughEnergy(ItemManager.costEnergyCampaign));
        return play;
    }

    static Sheet Wave(float y, float x, Color tint)
    {
        // Lowered by half its height: a y of 64 puts the middle at -66.
        var wave = new Sheet("Wave").Sized(720, 260).At(0, y - 130);
        // Three pictures of 480 are wider than the 720 of the sheet, so no gap opens at the sides
        // as the row sways by 40.
        for (var i = 0; i < 3; i++)
            wave.Add(new Image("events/wave", 480, 260, tint).At(x - 200 + i * 480, 0));
        // The time grows with the offset, so that the rows don't sway in step: 5 seconds for an x
        // of -60, about 7.8 for -230.
        wave.Transform.LocalMoveXTo(40, 4 + MathF.Abs(x) / 60).With(Ease.InOutSine).BackAndForth();
        return wave;
    }

    /// <summary>The first three, and how the player stands.</summary>
    static Tile Best()
    {
        var row = new Row(10);
        // With fewer than three entries the row is shorter, and with none it stays empty. The
        // order is taken as it comes, the first entry being number 1.
        for (var place = 0; place < Math.Min(3, GAMESTATE.EV.Count); place++)
        {
            var best = GAMESTATE.EV[place];
            row.Add(new Row(8)
            {
                new Face(best.avaOff, 72) { new Image("ui/round", 30, 30) { new Label($"{place + 1}", 18) }.Pin(0, 1).At(-6, 6) },
                new Column(0, 92)
                {
                    new Label(best.b, 20, width: 92, height: 28, align: Align.Left) { Outline = 2, Rich = false },
                    new Label(Text("txt_level_x", Math.Max(1, best.d)), 20, Ink.Gold, 92, 28, Align.Left) { Outline = 2 },
                },
            });
        }
        return new(688, 124, UITideBoard.Show)
        {
            row.Pin(0, 0.5f).At(10, 0),
            new Column(0, 98)
            {
                new Label(Capitals(Text("txt_you")), 20, Ink.Cyan, 98, 28) { Outline = 2 },
                new Label(GAMESTATE.rank > 0 ? $"#{GAMESTATE.rank}" : "--", 34, width: 98, height: 46) { Outline = 2 },
            }
                .Pin(1, 0.5f).At(-34, 0),
            new Icon("next", 26, Ink.Cyan).Pin(1, 0.5f).At(-10, 0),
        };
    }
}
