/*
 * Flies survival matches on chosen days and writes down what the player reads and what each match
 * moves. The first test walks through days and deeds: for each deed it opens the door page, lets
 * Fly play the match or claim the prizes, and collects pages and ledger lines in one list for
 * Kept.Check. The other two cut the line to the service, and drop the pickups one by one into a
 * single battle. Each of them leans on Until and the field now, so time moves only when a test
 * runs frames or sets the clock forward itself.
 */
using System.Text.RegularExpressions;
using Torvane.Tests;

namespace Torvane;

// Days of survival, from the door to the result and back. The file says what the player reads there, and what each match has moved.
public sealed partial class SurvivalBattleTests
{
    /// <summary>What a victory pays and whose traps struck.</summary>
    [GeneratedRegex(@"(?<=(GOLD|CRYSTAl|DTPVP|EarnedTodayNew|CrystalDropSurvival|WEEKLY_QUEST_PROGRESS[34])\+)\d+|(?<=\[gold\] \+|\[crystal\] x)[\d,]+|\[video\] \+\S+ · \[gold\] |(?<=WAVE 20 · )[^·[#]+ · ")]
    private static partial Regex ByChance();

    /// <summary>
    /// The deeds of a day build on each other. The clock is set to noon once per day and runs on
    /// from there, and energy, place and waiting prizes are not set back between deeds, so changing
    /// the order of the words changes the lines that follow.
    /// </summary>
    [Fact]
    public void What_a_day_of_survival_costs_and_brings()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        ItemManager.SetPVPEnergy(500);
        ItemManager.SetSpaceshipSkinIndex(2, 1);
        GAMESTATE.miniEventInfor = [new() { enable = true, type = MiniEvent.PVP_CHAMPION }];
        game.Load(UIMultiplayer.Scene);
        List<string> found = [];
        var isLong = false;
        // Times of day and countdowns would differ with each small shift of frames, so "12:34"
        // becomes "…". In long matches the amounts that hang on chance go too: "GOLD+1200" leaves
        // "GOLD+", because the pattern only looks behind itself for the name and takes the digits
        // alone.
        void Note(string text) => found.Add("    " + Regex.Replace(isLong ? ByChance().Replace(text, "") : text, @"\d\d:\d\d(:\d\d)?", "…"));
        foreach (var (day, deeds) in new[]
        {
            (0, "falls, late by 60, wins, late by 150, gold and falls, falls, prizes, prizes"), (1, "falls, late by 100, prizes"), (5, "falls, wins, prizes"),
            (7, "falls, wins, prizes"), // the masters' week
        })
        {
            // Day 0 is a Monday, so 1 is Tuesday, 5 is Saturday and 7 the Monday after. The days
            // must rise, or the clock would run backwards within one game.
            now = new DateTime(2026, 12, 28, 12, 0, 0, DateTimeKind.Utc).AddDays(day);
            foreach (var end in deeds.Split(", "))
            {
                // Gold and crystals start from the same sums before each deed, so that a fee can
                // be paid and no line depends on what the last match brought.
                DecodeData.Set(GAMESTATE.GOLD, 50_000);
                DecodeData.Set(GAMESTATE.CRYSTAl, 50);
                UISurvivalPlayCost.Show();
                Assert.True(Until(static () => UISurvivalPlayCost.hasInstance, 10));
                Until(static () => false, 1);
                found.Add($"{now:dddd}, {end}");
                Note(PageText.Now());
                // Set only after the door page has been noted, so that page keeps its numbers even
                // before a long match.
                isLong = end.Contains("late") || end == "wins";
                // Fly notes its own pages while the ledger is still watching, so they stand in the
                // list before the line of what was moved.
                Note(Ledger.Of(() => Fly(end, Note), [.. MatchResultTests.Chance, "UserCountVideo", "drop"]));
                isLong = false;
                ZELPlugins.PopupManager.Instance.HideAllPopup(null);
                game.Load(UIMultiplayer.Scene);
                Until(static () => false, 1);
            }
        }
        Kept.Check("Matches", "Survival", found);
    }

    /// <summary>
    /// Plays one deed from the open door page to the result page. The words steer it: "prizes"
    /// claims and flies nothing, a deed that begins with "gold" joins with true, "late by 60" lets
    /// time pass before the fall, and "wins" never loses the ship.
    /// </summary>
    void Fly(string end, Action<string> note)
    {
        if (end == "prizes")
        {
            SurvivalPrize.Claim(GAMESTATE.survivalSetting.type).Show(null);
            UISurvivalPlayCost.ClaimMasterPrize().Show(null);
            return;
        }
        if (SurvivalSetting.IsSquad)
            UISurvivalPlayCost.Instance.ClickQuickSquad();
        else
            UISurvivalPlayCost.Instance.ClickJoinRoom(end.StartsWith("gold", StringComparison.Ordinal));
        // The waiting room is read at its last second, when the counter shows 1. A later look
        // would find the battle's scene instead.
        Assert.True(Until(static () => Scenes.Find<UISurvivalRoom>() is { timeCounter: { Host.Active: true, Text: "1" } }, 60));
        note(PageText.Now());
        Assert.True(Until(static () => GameManager.hasInstance && SurvivalManager.instance?.room != null && GameManager.isPlaying, 30));
        (Player.Instance.canDie, PlayerController.Instance.shootBanned, Player.Instance.Host.Tag) = (false, true, ""); // it takes no pickups
        Until(static () => false, 1);
        note(PageText.Now());
        var battle = (SurvivalGameManager)GameManager.Instance;
        // Time is skipped in steps of 30 seconds. "late by 60" takes its last word, 60, and makes
        // two steps; "late by 150" makes five; "wins" may take thirty, but stops as soon as a
        // result page is up. "falls" gives 0 and skips the loop.
        for (var late = end == "wins" ? 900 : end.StartsWith("late", StringComparison.Ordinal) ? int.Parse(end.Split(' ')[^1]) : 0; late > 0 && !IsOver(); late -= 30)
        {
            now = now.AddSeconds(30);
            // A jump of the clock alone changes nothing on the field. Up to 60 frames after each
            // one let the room and the battle catch up with it.
            Until(IsOver, 1);
        }
        if (end != "wins")
            battle.Mode.LoseShip(battle);
        Assert.True(Until(IsOver, 90));
        Until(static () => false, 2);
        note(PageText.Of((battle.uiWin.ActiveSelf ? battle.uiWin : battle.uiLose).InChildren<Element>())); // without what still lies on the field

        bool IsOver()
        {
            // The wave is written anew with each question, thus on each frame of a wait, so no
            // gate can end the match before the deed does.
            LevelManager.Instance.coutWave = 20; // beyond all gates
            return battle.uiLose.ActiveSelf || battle.uiWin.ActiveSelf;
        }
    }

    [Fact]
    public void Who_loses_the_line_is_told_and_can_come_again()
    {
        // Both ways in are tried against a dead service first, and each must end in a dialog. Then
        // the service answers until the battle is playing and falls silent again, which must bring
        // the defeat page within 60 seconds.
        ItemManager.SetPVPEnergy(50);
        Web.Server = static _ => WebReply.Failed("a test");
        foreach (var join in new Action[] { SurvivalHomeManager.SendQuickJoinSquad, SurvivalHomeManager.SendJoinCmd })
        {
            join();
            Assert.True(Until(static () => DialogConfirm.hasInstance, 20));
            DialogConfirm.Instance.OnClickOk();
            Until(static () => false, 1);
        }
        Web.Server = LocalWorld.Answer;
        GAMESTATE.survivalSetting.type = PvPSurvivalType.Survival100;
        SurvivalHomeManager.SendJoinCmd();
        Assert.True(Until(static () => GameManager.hasInstance && SurvivalManager.instance?.room != null && GameManager.isPlaying, 90));
        (Player.Instance.canDie, PlayerController.Instance.shootBanned) = (false, true);
        Web.Server = static _ => WebReply.Failed("a test");
        Assert.True(Until(static () => ((SurvivalGameManager)GameManager.Instance).uiLose.ActiveSelf, 60));
    }

    /// <summary>The effect of each pickup, one after the other in the same battle.</summary>
    [Fact]
    public void Each_pickup_does_what_it_did()
    {
        // All pickups fall into one battle without a reset, so each line tells the change against
        // what the earlier ones left behind. A new pickup put in the middle can alter the lines
        // below it.
        ItemManager.SetPVPEnergy(50);
        GAMESTATE.survivalSetting.type = PvPSurvivalType.Survival100;
        SurvivalHomeManager.SendJoinCmd();
        Assert.True(Until(static () => GameManager.hasInstance && SurvivalManager.instance?.room != null && GameManager.isPlaying, 90));
        Until(static () => false, 1);
        var (battle, gun) = ((SurvivalGameManager)GameManager.Instance, PlayerController.Instance);
        (Player.Instance.canDie, gun.shootBanned) = (false, true);
        List<string> found = [];
        foreach (var (type, value) in new[]
        {
            (SurvivalItem.Power, 1), (SurvivalItem.Power, 3), (SurvivalItem.Card, 11), (SurvivalItem.Card, 24), (SurvivalItem.Card, 34), (SurvivalItem.Card, 43), (SurvivalItem.Card, 44),
            (SurvivalItem.Ship, 4), (SurvivalItem.Evolve, 2), (SurvivalItem.Skin, 42), (SurvivalItem.OnlyShip, 7), (SurvivalItem.Skin, 93), (SurvivalItem.Evolve, 1), (SurvivalItem.Skin, 91),
            (SurvivalItem.Drone, 3), (SurvivalItem.DroneSkin1, 5), (SurvivalItem.Drone, 5), (SurvivalItem.GoldLeftGroup, 20), (SurvivalItem.GoldRightGroup, 200), (SurvivalItem.Crystal, 1),
            (SurvivalItem.Stone, 6), (SurvivalItem.Shield, 1), (SurvivalItem.Bomb, 1), (SurvivalItem.Super, 2),
        })
        {
            var before = State();
            var item = PoolUtils.Spawn<SurvivalItemController>("SurvivalItem", Player.Instance.Transform.Position);
            item.SetType(new(type, 0) { value = value }, battle.GetSurvivalItemManager);
            // The label is read before any frame runs, since the pickup lies on the player and may
            // be taken in the very next one.
            var text = item.textMesh.Text;
            var moved = Ledger.Of(() => Until(static () => false, 1), [.. MatchResultTests.Chance, "drop"]);
            // Only entries that are new since before are left: if gold alone went from 0 to 20,
            // the line says "gold 20" and nothing of the rest. A pickup that changes nothing
            // leaves this part empty.
            found.Add($"{type} {value} \"{text}\": {string.Join(", ", State().Except(before))} | {moved}");
        }
        Kept.Check("Matches", "Pickups", found);

        // Each entry carries its own label, because Except compares whole strings and bare numbers
        // of different things would cancel each other. typeBull counts ships from 0 and the skin
        // index from 1, hence the + 1 in one place and not in the other.
        string[] State() =>
        [
            $"ship {gun.typeBull + 1}", $"skin {ItemManager.GetSpaceshipSkinIndex(gun.typeBull + 1)}", $"weapon {gun.levelBull}", $"evolved {ItemManager.evolveLevel[gun.typeBull]}",
            $"gold {battle.bonusCollection.gold}", $"crystals {battle.bonusCollection.crystals}", $"damage {SurvivalItemController.applyDamageCard}",
            $"slow enemies {SurvivalItemController.applySlowEnemyCard}", $"slow bullets {SurvivalItemController.applySlowBulletCard}",
            $"stone {SurvivalGameManager.stoneDropType}", $"left drone {battle.miniLeft}", $"right drone {battle.miniRight}", $"drone skins {string.Concat(ItemManager.indexSkinDrone)}",
            $"wing {(gun.super ? ItemManager.indexSuperWing : 0)}", $"shield {ItemInGamePlay.Instance.objShied.Active}",
        ];
    }
}
