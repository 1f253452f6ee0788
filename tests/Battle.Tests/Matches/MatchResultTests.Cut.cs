/*
 * Plays scripts of matches that break off, never start or run into a second one, and notes for
 * each what was told, where the player ended and what moved. Go does the steps that concern the
 * room, the dialogs and the line, and leaves the others to Do. After each step it reads the text
 * on show and adds it to the caller's list when it is new. Ledger.Of wraps the whole script, and
 * the tidying between scripts happens outside it, so that it isn't counted.
 */
using Torvane.Tests;

namespace Torvane;

// Matches that somebody leaves, that never begin, and those that follow on another. The file says what the player reads, where he is then, and what it has moved.
public sealed partial class MatchResultTests
{
    /// <summary>
    /// Each course gives two lines: its heading, then the texts told, the scene and the changes.
    /// The purse and the streaks aren't reset in between, so the order of the courses matters here
    /// too.
    /// </summary>
    [Fact]
    public void Whatever_cuts_a_match_short_is_told_and_settled_once()
    {
        MachineClock.UtcNow = static () => new(2026, 12, 30, 12, 0, 0, DateTimeKind.Utc);
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        DecodeData.Set(GAMESTATE.GOLD, 50_000);
        DecodeData.Set(GAMESTATE.CRYSTAl, 50);
        WKEncryptedData.SetInt("CombatPower", ItemManager.combatPower = 500_000);
        ItemManager.SetPVPEnergy(500);
        GAMESTATE.user_id = "me";
        game.Load(UIMultiplayer.Scene);
        game.Run(2);
        // None of these may be null or a clan duel without a code, since Go knows only the search
        // and the code.
        PvPGameConfig two = DuelKind.Two.Ask(PVPType.PvP1vs1, 1000), clan = DuelKind.Two.Ask(PVPType.PvP1vs1Clan, 4, BetType.Crystal, "Ben"),
            super = DuelKind.Two.Ask(PVPType.PvP1vs1Super, 1, BetType.Crystal), four = DuelKind.Four.Ask(PVPType.PvP1vs3, 5000), together = DuelKind.Two.Ask(PVPType.PvPCoUp);
        // Opens the save's first match outside the ledger. This test gives screens no list, so the
        // looks within Fly leave nothing behind.
        Fly(two, "I 2, Ann 3, I fall");
        List<string> found = [];
        // A course reads from left to right. "I" is the player, a name is a rival, and a rival
        // must come before he can fly, fall or leave.
        foreach (var (config, course) in new[]
        {
            (two, "wait 3, I go"),
            (two, "Ann comes, wait 1, Ann leaves, wait 4, I go"),
            (two, "Ann comes, the battle, Ann leaves, wait 20, no"),
            (two, "Ann comes, the battle, wait 20, no"),
            (two, "Ann comes, the battle, wait 20, yes, Bob comes, Bob flies, I 4, Bob falls, wait 4, I go"),
            (super, "Ann comes, the battle, wait 20, no"),
            (clan, "Ann comes, the battle, wait 20, ok"),
            (two, "Ann comes, the line breaks, wait 1, ok"),
            (two, "Ann comes, the battle, the line breaks, wait 1, ok"),
            (two, "Ann comes, wait 1, I sleep, wait 1, ok"),
            (two, "Ann comes, the battle, I sleep, wait 1"),
            (clan, "Ann comes, wait 1, I sleep, wait 1, ok"),
            (two, "Ann comes, Ann flies, the line breaks, wait 1, ok"),
            (two, "Ann comes, Ann flies, I sleep, wait 1, ok"),
            (two, "Ann comes, Ann flies, I 4, Ann 3, Ann falls, wait 4, again, Ann again, Ann flies, I 2, Ann 3, I fall, wait 4, I go"),
            (two, "Ann comes, Ann flies, I 4, Ann 3, Ann wishes, I wish, Ann falls, wait 6, Ann again, Ann flies, I 2, Ann 3, I fall, wait 4, I go"),
            (two, "Ann comes, Ann flies, I 4, Ann 3, I talk, Ann talks, Ann falls, wait 6"),
            (two, "Ann comes, Ann flies, I 4, Ann 5, Ann falls first, wait 1, I go"),
            (two, "Ann comes, Ann flies, I 5, Ann 4, wait 45, Ann falls, wait 4"), // the countdown has ended with the last match
            (four, "Ann comes, Bob comes, Cid comes, Ann flies, the line breaks, wait 1, ok"),
            (together, "Ann comes, Ann flies, the line breaks, wait 1, ok"),
        })
        {
            WKEncryptedData.SetString("lastOpponent", "");
            List<string> told = [];
            // The usual moves are passed over by name, so the last two characters are cut off:
            // "timesPlayPVP+1" becomes "timesPlayPVP". Energy_Time-10 is held back from that list,
            // which lets the file show which courses cost energy.
            var changes = Ledger.Of(() => Go(config, course, told), [.. Chance, .. always.Where(static one => one != "Energy_Time-10").Select(static one => one[..^2])]);
            found.Add($"{config.pvpType}: {course}");
            // The scene is read before the room is left below, so it is the one in which the
            // course itself put the player.
            found.Add($"    {string.Join(" · ", told)} → {Scenes.Current} {changes}");
            // An open popup would still be there when the next course starts, and its text would
            // be told as if it belonged to that one.
            ZELPlugins.PopupManager.Instance.HideAllPopup(null);
            Run(0.5);
            PvPGameFlowHandler.Instance.LeaveRoom(static () => Scenes.Load(UIMultiplayer.Scene));
            Run(2);
        }
        Kept.Check("Matches", "Cut short", found);
    }

    /// <summary>
    /// Runs one course and fills told with the texts that appeared. Unlike Fly it waits for no
    /// result and leaves no room at the end, since a course may stop anywhere.
    /// </summary>
    void Go(PvPGameConfig config, string course, List<string> told)
    {
        rivals.ForEach(static rival => rival.Leave());
        rivals.Clear();
        wave = 0;
        if (config.password == "")
            MatchSearch.QuickPlay(config);
        else
            MatchSearch.PlayByCode(config, isNew: true);
        // A rival joins through this room, so no step may run before it exists.
        Assert.True(Until(static () => PvPPhotonEventHandler.Instance.Link.Room != null, 30));
        Run(1);
        // The text seen after the step before, empty at the start.
        var last = "";
        foreach (var step in course.Split(", "))
        {
            // The second word is read only in the default branch. The answers of a single word are
            // caught before it and never reach that index.
            var words = step.Split(' ');
            switch (step)
            {
                case "I go":
                    PvPGameFlowHandler.Instance.LeaveRoom(static () => Scenes.Load(UIMultiplayer.Scene));
                    Run(1);
                    break;
                case "yes" or "no" or "ok":
                    (step == "yes" ? DialogConfirm.Instance.OnClickYes : step == "no" ? DialogConfirm.Instance.OnClickNo : (Action)DialogConfirm.Instance.OnClickOk)();
                    Run(1);
                    break;
                // Waits for the battle to be there without letting a rival report that he has
                // loaded, which leaves the player waiting for him.
                case "the battle":
                    Assert.True(Until(static () => GameManager.Instance is PvPGameManager, 40));
                    break;
                case "the line breaks":
                    // The handler is called directly, in place of a real loss of the line.
                    PvPGameFlowHandler.Instance.OnDisconnectFromPhoton();
                    break;
                case "I sleep": // until the room has closed
                    Frame.Pause(true);
                    Frame.Pause(false);
                    Match.OnLeftRoom();
                    break;
                case "again":
                    Result.replayBtn.Click();
                    break;
                case "I wish":
                    InGameChatManager.Instance.RegisterReplay();
                    break;
                case "I talk":
                    InGameChatManager.Instance.RegisterGoChat();
                    break;
                default:
                    switch (words[1])
                    {
                        case "comes":
                            // Each rival is a little weaker than the one before: the first gets
                            // the player's power less 1, the second less 2. The count includes
                            // those who have left but are still in the list, so Bob after Ann gets
                            // less 2.
                            rivals.Add(new(words[0], Match.LocalPlayer.cp - 1 - rivals.Count));
                            rivals[^1].Join(PvPPhotonEventHandler.Instance.Link.Room);
                            Run(0.3);
                            break;
                        case "flies":
                            // The battle must be loaded but not begun. Then all rivals report in,
                            // whoever is named, so "Ann flies" also brings Bob and Cid to the
                            // start, and only then is the start awaited.
                            Assert.True(Until(static () => GameManager.Instance is PvPGameManager { isGameStarted: false }, 40));
                            rivals.ForEach(static rival => rival.Load());
                            Assert.True(Until(static () => Match.isGameStarted, 20));
                            // After a moment of flight the player is kept from shooting and dying,
                            // so that the outcome comes from the course and not from the battle
                            // around him.
                            Run(1);
                            (PlayerController.Instance.shootBanned, Player.Instance.canDie, Player.Instance.Host.Tag) = (true, false, ""); // it takes no pickups
                            break;
                        case "again":
                            // The same rival plays on, so his record must lose the marks of the
                            // last match: three lives, not defeated, first wave, no wish open.
                            var record = rivals[0].Record;
                            (record.life, record.isDefeat, record.wave, record.replayAfterMath) = (3, false, 1, false);
                            wave = 0;
                            // The request for another match goes out before he loads and begins.
                            rivals[0].Publish(PvPSyncDataCode.RequestReplay);
                            rivals[0].Load(false);
                            Run(0.5);
                            rivals[0].Begin();
                            break;
                        // One of the two is switched on and the other off by the same line, then
                        // the record is sent.
                        case "wishes" or "talks":
                            (rivals[0].Record.replayAfterMath, rivals[0].Record.chatAfterMacth) = (words[1] == "wishes", words[1] == "talks");
                            rivals[0].Publish();
                            break;
                        default:
                            Do(step);
                            break;
                    }
                    break;
            }
            // A short run lets a dialog that the step has caused appear before it is looked for.
            Run(0.2);
            // An open dialog goes before the cause on the result page, and with neither there is
            // no text. Line breaks become slashes to keep the report on one line.
            var now = DialogConfirm.hasInstance ? DialogConfirm.Instance.textContent.Text.Replace('\n', '/') : UIGameplay.instance is { } ui && (ui.dialogWin.Active || ui.dialogLose.Active) ? Result.cause.Text : "";
            // A text that stays through several steps is told once. As last also takes the empty
            // text, one that goes away and comes back is told again.
            if (now != last && now != "")
                told.Add(now);
            last = now;
        }
    }
}
