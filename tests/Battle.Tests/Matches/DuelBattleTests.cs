/*
 * Plays duels against a SteadyRival and checks waves, attacks, boosters, chat, the end of a match
 * and what the two players learn of each other. The constructor stores the player's data, meets
 * the rival and waits for the battle to start, so a test begins in a running match; xunit makes a
 * new instance for each case and disposes of it afterwards. Tests act on the game's objects, let
 * game time pass with Run, Step or RunUntil, and then read localPlayerData, TrapManager or the
 * rival's copy of the player. Long results are gathered as lines of text and handed to Kept.Check.
 */
using System.Text.RegularExpressions;
using Torvane.Tests;

namespace Torvane;

/// <summary>A duel in a real battle, against a rival who keeps his pace.</summary>
public sealed class DuelBattleTests : IDisposable
{
    /// <summary>
    /// The initializer runs before the body of the constructor, so the game exists when the
    /// player's data are written.
    /// </summary>
    readonly TestGame game = new();

    public DuelBattleTests()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 30);
        ItemManager.LoadDataSprites();
        // Emote 7 is owned and put in slot 0 before the match starts; a later test clicks the
        // first button after the faces.
        ItemManager.SetEmote(7, 1);
        ItemManager.SetEmoteSelect(0, 7);
        SteadyRival.Meet();
        Assert.True(game.RunUntil(static () => Battle is { isGameStarted: true }, 30));
    }

    /// <summary>
    /// Null as long as the running manager is not that of a duel, which is why the constructor
    /// waits with a pattern that null does not match.
    /// </summary>
    static PvPGameManager Battle => GameManager.Instance as PvPGameManager;

    /// <summary>
    /// Index 0 of playerInGames is the own player and index 1 the rival; pvpTrapCtrls keeps the
    /// same order.
    /// </summary>
    static PVPPlayerInGame Rival => Battle.playerInGames[1];

    public void Dispose() => game.Dispose();

    [Fact]
    public void Both_are_seen_and_the_leader_has_the_crown()
    {
        Assert.True(game.RunUntil(static () => GameManager.aliveEnemies.Count > 0, 10));
        game.Run(15);
        Assert.Equal(("W: 02", "W: 01"), (Rival.wave.Text, Battle.playerInGames[0].wave.Text));
        Assert.True(Rival.crown.Host.Active);
        Assert.False(Battle.playerInGames[0].crown.Host.Active);
        Assert.StartsWith("4:", Battle.timeController.mesh.Text);
    }

    /// <summary>Of two in the same wave, who has been in it for longer is farther.</summary>
    [Fact]
    public void Each_wave_counts_its_own_seconds()
    {
        // Longer than both rounds can take: 2 × (5 + 40 + 3.1) = 96.2 seconds.
        Player.Instance.SetInvul(100);
        for (var wave = 2; wave <= 3; wave++)
        {
            // Time spent in the old wave makes the check below tell: without a new start the count
            // would be above 8 after the next 3.1 seconds, not between 2 and 4.
            game.Run(5);
            Assert.True(game.RunUntil(() =>
            {
                // A copy, since a killed enemy may leave the list during the loop, and a list that
                // changes under foreach throws.
                foreach (var enemy in GameManager.aliveEnemies.ToArray())
                    enemy.TakeDamageByLazer(1e7f, 0, DamageType.Beam, 1);
                return PvPGameManager.localPlayerData.wave == wave;
            }, 40));
            game.Run(3.1);
            Assert.InRange(PvPGameManager.localPlayerData.waveTime, 2, 4);
            Assert.InRange(Scenes.Find<SteadyRival>().Player.waveTime, 2, 4);
        }
    }

    [Fact]
    public void One_wave_follows_the_other_with_a_boss_in_each_sixth()
    {
        const int Waves = 26;
        Player.Instance.canDie = false;
        Scenes.Find<SteadyRival>().IsMirror = true; // he is as far
        List<int> bosses = [];
        // Ends waves 1 to 25, each by killing whatever is alive until the number of the wave has
        // gone up by one.
        for (var wave = 1; wave < Waves; wave++)
        {
            var hasBoss = false;
            Assert.True(game.RunUntil(() =>
            {
                foreach (var enemy in GameManager.aliveEnemies.ToArray())
                {
                    // Noted before the damage, while the enemy is still there to be asked.
                    hasBoss |= enemy.isBoss;
                    enemy.TakeDamageByLazer(1e7f, 0, DamageType.Beam, 1);
                }
                return PvPGameManager.localPlayerData.wave == wave + 1;
            }, 40), $"Wave {wave} does not end.");
            if (hasBoss)
                bosses.Add(wave);
        }
        // Only multiples of six are compared: a boss in wave 9 changes nothing, a missing one in
        // wave 12 fails.
        Assert.Equal([6, 12, 18, 24], bosses.Where(static wave => wave % 6 == 0)); // others may have a small one
    }

    /// <summary>The first line is that of a common duel; of the others only what differs.</summary>
    [Fact]
    public void Each_round_has_rules_of_its_own()
    {
        var rounds = TZScript.PvpMultiverseManager.Instance;
        List<string> rules = [.. Tests.Rules.Of(Battle.Mode)], found = [.. rules];
        foreach (var round in Enum.GetValues<TZScript.PvpMultiverseModeType>())
        {
            // The mode is read again under each round, and Except leaves only the rules whose text
            // is not among those of the common duel.
            rounds.PvpMultiverseModeType = round;
            found.Add($"{round}: {string.Join(" | ", Tests.Rules.Of(Battle.Mode).Except(rules))}");
        }
        // The manager is reached through a static Instance, so the last round would otherwise stay
        // set.
        rounds.PvpMultiverseModeType = TZScript.PvpMultiverseModeType.None;
        Kept.Check("Rules", "duel", found);
    }

    [Fact]
    public void An_attack_is_announced_two_seconds_before_it_arrives()
    {
        Assert.True(game.RunUntil(static () => Battle.notice.Host.Active, 40));
        Assert.False(TrapManager.instance.isShield || TrapManager.instance.isBombBullet);
        // The two checks enclose the two seconds: nothing has arrived after 1.8, and at 2.2 it
        // has.
        game.Run(1.8);
        Assert.False(TrapManager.instance.isShield || TrapManager.instance.isBombBullet);
        game.Run(0.4);
        Assert.True(TrapManager.instance.isShield || TrapManager.instance.isBombBullet);
        Assert.Equal($"{(int)PvpAttackType.Wing}", PvPGameManager.localPlayerData.customEventsParams[(int)PvPPlayerData.CustomEventId.OnAttacked]);
        Assert.False(Battle.notice.Host.Active);
    }

    /// <summary>At the beginning, and after each use of any of them.</summary>
    [Fact]
    public void Boosters_lie_in_the_dark_until_they_can_be_used()
    {
        var hud = Battle.hud;
        ItemManager.activeBoom = true;
        Player.Instance.canDie = false;
        // The first pass sees the wait at the beginning, the second the one that the shield of the
        // first pass has caused. Using only the shield must darken the bomb as well.
        for (var use = 0; use < 2; use++)
        {
            ItemInGamePlay.Instance.Give(BoosterType.Shield);
            game.Run(0.5);
            Assert.All([hud.btnBomb, hud.btnShield], static button => Assert.True(button.cooldown.Host.Active));
            // The loop waits for the bomb alone, so the next line proves that both come free at
            // the same moment.
            Assert.True(game.RunUntil(() => !hud.btnBomb.cooldown.Host.Active, 90));
            Assert.False(hud.btnShield.cooldown.Host.Active);
            hud.OnClickShield();
            Assert.True(ItemInGamePlay.Instance.objShied.Active);
        }
    }

    [Fact]
    public void Squads_of_pilots_hurry_the_own_attacks_and_stop_others_for_a_minute()
    {
        var traps = TrapManager.instance;
        WKEncryptedData.SetInt("CombatPower", 250_000);
        UIGameplay.instance.pilotSquadActive = (int)PilotSquad.Sniper;
        foreach (var ship in traps.pvpTrapCtrls.Take(2))
            ship.QueuePvpSkill(10);
        // Both were queued with 10. The squad shortens only the own ship's delay, at index 0, to
        // 7; the rival's stays as it was.
        Assert.Equal([7, 10], traps.pvpTrapCtrls.Take(2).Select(static ship => ship.skillDelay));
        traps.squadImmune = true;
        Player.Instance.SetInvul(100);
        Battle.OpponentPVPSuperWingEventStart(1, 6);
        game.Run(2.2);
        Assert.NotEqual(0, PvPGameManager.localPlayerData.customEvents[(int)PvPPlayerData.CustomEventId.OnBlockAttack]);
        // The attack arrives about 2 seconds after its announcement, and the minute counts from
        // there: this run ends at about 59.2 seconds of it and the next at 61.2.
        game.Run(59);
        Assert.True(traps.CheckImmunePvpAttack());
        game.Run(2);
        Assert.False(traps.CheckImmunePvpAttack());
    }

    /// <summary>Seconds of the match in which they work for who presses them by turns all the time.</summary>
    [Theory, InlineData(PVPType.PvP1vs1, "11 22 52"), InlineData(PVPType.PvP1vs1Champion, "4 8 11 18 22 29 32 39 43 50 53")]
    public void Bombs_and_shields_wait_at_first_and_then_for_each_other(PVPType type, string expected)
    {
        // 80 presses, 0.7 seconds apart, cover 56 seconds. In the common duel a bomb works at 11,
        // a shield at 22 and a bomb again at 52.
        const int Presses = 80;
        const float PerPress = 0.7f;
        PvPGameFlowHandler.Instance.Config.pvpType = type;
        Player.Instance.canDie = false;
        var (hud, boosters) = (GameManager.Instance.hud, ItemInGamePlay.Instance);
        List<string> used = [];
        for (var press = 1; press <= Presses; press++)
        {
            game.Run(PerPress);
            // Read before the click, because a press that works is known only by the change of
            // this time; a refused one leaves it alone and is not counted.
            var next = TrapManager.instance.pvpBoosterNextAvail;
            // Both are given before each press, so a refusal comes from the waiting and not from
            // an empty stock.
            boosters.Give(BoosterType.Bomb);
            boosters.Give(BoosterType.Shield);
            (used.Count % 2 == 0 ? hud.OnClickBomb : (Action)hud.OnClickShield)();
            if (TrapManager.instance.pvpBoosterNextAvail != next)
                used.Add($"{press * PerPress:0}");
        }
        Assert.Equal(expected, string.Join(' ', used));
    }

    [Fact]
    public void A_panel_shows_how_immune_a_player_is_and_for_how_long_he_cannot_be()
    {
        const int Pause = 5;
        var (ui, last) = (Rival.playerUI, 0f);
        // The second pass keeps the same panel and the same last, so what the first has left
        // behind must not stop the panel from showing a new pause.
        for (var time = 0; time < 2; time++)
        {
            var now = PvPPhotonEventHandler.NetworkTime;
            ui.Show(new() { protectProgress = 40 }, ref last, now);
            Assert.Equal((0.4f, false), (ui.progImmune.Value, ui.progBreak.Host.Active));
            // The pause ends 5 seconds from now on the network's clock: the bar is still there
            // after 4 seconds and gone after 6.
            ui.Show(new() { protectAvailTime = (float)now + Pause }, ref last, now);
            game.Run(Pause - 1);
            Assert.True(ui.progBreak.Host.Active);
            game.Run(2);
            Assert.False(ui.progBreak.Host.Active);
        }
    }

    [Fact]
    public void Snow_that_hits_breaks_what_keeps_attacks_off()
    {
        var traps = TrapManager.instance;
        WKEncryptedData.SetInt("CombatPower", 250_000);
        // While the ship is in its safe time the snow might do nothing to it, so the test waits
        // for the end of that.
        Assert.True(game.RunUntil(static () => !Player.Instance.SafeLife, 20));
        traps.StartImmunePvpAtk();
        Assert.True(traps.CheckImmunePvpAttack());
        // Spawned right at the ship, so it hits without any aiming.
        PoolUtils.Spawn("TrapSnowball", Player.Instance.Transform.Position);
        game.Run(1);
        Assert.False(traps.CheckImmunePvpAttack() || traps.isPvpImmuneAvail);
        // The break is also written into the player's own events, where the rival can read of it.
        Assert.NotEqual(0, PvPGameManager.localPlayerData.customEvents[(int)PvPPlayerData.CustomEventId.OnImmuneBroken]);
    }

    [Fact]
    public void The_own_ship_attacks_once_when_it_comes()
    {
        Player.Instance.SetInvul(100);
        ItemManager.SetSpaceshipSkinIndex(3, 5);
        ItemManager.SetSpaceshipSkinIndex(4, 5);
        var own = TrapManager.instance.pvpTrapCtrls[0];
        // Select is lazy, so the ships change while the assertion walks through them. Strikes add
        // up: ship 2 brings none, 3 and 4 one each, and the return to 2 adds none and leaves no
        // further attack waiting.
        Assert.Equal([(0, false), (1, true), (2, true), (2, false)], new[] { 2, 3, 4, 2 }.Select(Take));
        PvPGameManager.localPlayerData.expertSkillPvP = 5; // a core item makes one of a plain ship, too
        TrapManager.instance.OnPlayerChangeShip();
        game.Run(0.1);
        Assert.Equal((3, true), (own.strikes, own.skillTargetTime > 0));
        ItemManager.SetSpaceshipSkinIndex(10, 5);
        PlayerController.Instance.shootBanned = true; // nothing else drops
        Assert.Equal((3, true), Take(10)); // it attacks nobody
        PvPGameManager.localPlayerData.wave = Rival.waveValue + 4;
        // The first look is at once and the second 70 seconds later, when another present must
        // have come and the first be gone.
        foreach (var later in new[] { 0, 70 }) // but brings a present each time
        {
            game.Run(later);
            Assert.Single(Scenes.FindAll<BonusController>(), static bonus => bonus.Running && bonus.type == BonusController.BULLET_ITEM_INDEX);
        }

        (int, bool) Take(int ship)
        {
            // Bonus numbers start at 0 and ships at 1, so ship 3 comes from bonus 2. Two seconds
            // are enough for the pickup, as the check of ownedShip confirms.
            Battle.DropBonus(ship - 1, Player.Instance.Transform.Position, -1);
            game.Run(2);
            Assert.Equal(ship, PvPGameManager.localPlayerData.ownedShip);
            return (own.strikes, own.skillTargetTime > 0);
        }
    }

    [Fact]
    public void The_first_ship_attacks_when_its_owner_says_and_then_like_all_others()
    {
        const int Delay = 20, Pause = 70;
        PvPGameManager.localPlayerData.wave = 6; // else the match would end
        var ship = TrapManager.instance.pvpTrapCtrls[2];
        ship.SetData(new() { ownedShip = 1, shipSkill = 5 });
        ship.StartPvpGame();
        game.Run(3);
        ship.playerData.pvpShip1SkillDelay = Delay; // now his game has told it
        // The times add up to 19, 21, 89 and 91 seconds since the delay was told. The strikes fall
        // at 20 and at 20 + 70 = 90, so each is enclosed by a look just before and one just after.
        Assert.Equal([0, 1, 1, 2], new[] { Delay - 1, 2, Pause - 2, 2 }.Select(Strikes));

        int Strikes(int after)
        {
            game.Run(after);
            return ship.strikes;
        }
    }

    [Fact]
    public void An_attack_that_gear_or_pilots_send_sooner_strikes_each_rival_once()
    {
        Player.Instance.SetInvul(100);
        ItemManager.SetSpaceshipSkinIndex(3, 7);
        Scenes.Find<SteadyRival>().IsMirror = true; // so the player sees what the rival does
        Battle.DropBonus(2, Player.Instance.Transform.Position, -1);
        // The first number is the own ship's count and the second that of the mirroring rival;
        // equal numbers mean that nothing was struck twice or lost on one side.
        Assert.Equal([1, 1], Strikes(after: 5));
        Player.Instance.ForceSendPVPSkill();
        Assert.Equal([2, 2], Strikes(after: 5));
        UIGameplay.instance.pilotSquadActive = (int)PilotSquad.Sniper;
        Player.Instance.ForceSendPVPSkill();
        // This time the count grows by two: 23 seconds leave room for one more strike besides the
        // forced one.
        Assert.Equal([4, 4], Strikes(after: 23));

        IEnumerable<int> Strikes(double after)
        {
            // Run happens at the call, as this is no iterator, while the strikes are read only
            // when the assertion walks through the result.
            game.Run(after);
            return TrapManager.instance.pvpTrapCtrls.Take(2).Select(static ship => ship.strikes);
        }
    }

    [Fact]
    public void A_drone_comes_once_however_often_its_owner_tells_of_it()
    {
        WKEncryptedData.SetInt("CombatPower", 250_000);
        TrapManager.instance.squadImmune = true; // nothing of it comes through, and yet it was its turn
        Player.Instance.SetInvul(100);
        for (var second = 0; second < 40; second++)
        {
            // Told once in each of 40 seconds and once more after the change of type, 41 times in
            // all, and yet a single entry may remain in the summary.
            Battle.OpponentPVPDroneSkillEventStart(1, 2, 4, 0);
            game.Run(1);
            if (second == 20)
                Assert.Empty(Drones());
        }
        PvPGameFlowHandler.Instance.Config.pvpType = PVPType.PvP1vs1Super; // where drones do nothing, and nobody is warned of them
        game.Run(25);
        Battle.OpponentPVPDroneSkillEventStart(1, 2, 4, 0);
        game.Run(3);
        Assert.Single(Drones());

        // The word compared holds the last three arguments of the event, 2, 4 and 0, so other
        // attacks of the rival do not count.
        static IEnumerable<PvpMatchSummaryEvent> Drones() =>
            UIPvpMatchSummary.GetSummary(trim: false).ps[0].e.Where(static one => one.Type == PvpSumEventType.Attacked && one.Word(2) == "2|4|0");
    }

    [Fact]
    public void Who_falls_behind_the_other_has_lost_and_sees_the_result()
    {
        // The rival gets ahead in this time, as the test of the crown shows, so the last death
        // loses the match.
        game.Run(16);
        for (var life = 3; life > 0; life--)
        {
            // The protection must go before each death, or it could keep the ship alive; the 3
            // seconds after it let the next life begin.
            Player.Instance.ClearInvulStatus();
            Player.Instance.Die(true, "a test");
            game.Run(3);
        }
        Assert.True(game.RunUntil(static () => UIGameplay.instance.dialogLose.Active, 10));
        Assert.Equal(GameManager.State.LoseMulti, GameManager.state);
        Assert.False(UIGameplay.instance.dialogWin.Active);
    }

    [Fact]
    public void A_victory_tells_of_its_crystals_and_of_the_days_gift()
    {
        (Battle.crystalsDropped, Battle.stonesTaken, Battle.bossMedal) = (2, [1, 2, 3], 1); // more than the panel is wide
        // One point short of the first stage, so that this victory reaches it and the panel reads
        // 1 of 10.
        ItemManager.SetTodayPvPPoint(PvPSeason.Stages[0].Points - 1);
        Assert.True(game.RunUntil(static () =>
        {
            // Set anew at each check, because the rival goes on to further waves while the match
            // runs.
            PvPGameManager.localPlayerData.wave = Rival.waveValue + PvPConst.ABOVE_WAVE_TO_WIN;
            return UIGameplay.instance.dialogWin.Active;
        }, 60));
        Assert.Contains(MultiDialogWinLose.Instance.nextFr.Host.AllInChildren<Label>(), static label => label.Text == "Today 1/10");
        Assert.Contains(MultiDialogWinLose.Instance.rewards.Host.AllInChildren<ItemCell>(),
            static cell => cell.icon.Picture == RewardLook.Of(TypeRewardAll.CRYSTAL).Icon && cell.amount.Text == "x2");
        var rewards = MultiDialogWinLose.Instance.rewards;
        // The row of rewards is too wide and has to be scaled down: its width times its scale must
        // equal the width of the league's panel.
        Assert.Equal(MultiDialogWinLose.Instance.league.Rect.Width, rewards.Rect.Width * rewards.Transform.LocalScale.X, 0.1f);
    }

    /// <summary>The file says what each deed changes in what he knows. The rival flies whatever the player flies, so both panels look alike.</summary>
    [Fact]
    public void The_rival_sees_what_the_player_flies_and_does()
    {
        // These change by themselves as time passes and would appear behind every deed, so they
        // are left out.
        string[] always = ["photonTime", "matchTime", "wave", "waveTime", "customEvents", "pvpShip1SkillDelay"];
        // Found by their attribute, so a member that is sent from now on enters the comparison
        // without a change here.
        var members = typeof(PvPPlayerData).GetMembers().Where(member => member.IsDefined(typeof(SentAttribute), false) && !always.Contains(member.Name)).ToArray();
        var rival = Scenes.Find<SteadyRival>();
        rival.IsMirror = true;
        (Player.Instance.canDie, PlayerController.Instance.shootBanned) = (false, true); // nothing else drops
        TrapManager.instance.squadImmune = true;
        List<string> found = [];
        for (var ship = 1; ship <= PvPPlayerData.Ships; ship++)
        {
            // The remainders give neighbouring ships different looks, so a mix-up shows in the
            // file. Ship 9 gets evolution 1, skin 1 and a costume, because 9 % 5 is 4.
            ItemManager.SetShipUnlockEvolve(ship, ship % 4);
            ItemManager.SetSpaceshipSkinIndex(ship, ship % 8);
            ItemManager.SetShipCostumeUsing(ship, ship % 5 == 4 ? 1 : 0);
        }
        // Ships up to 10 have the bonus one below their number, later ones the bonus two above it:
        // ship 10 comes from 9 and ship 11 from 13.
        for (var ship = PvPPlayerData.Ships; ship > 0; ship--)
            See($"ship {ship}", () => Battle.DropBonus(ship > 10 ? ship + 2 : ship - 1, Player.Instance.Transform.Position, -1));
        See("golden", () => UIGameplay.instance.ShowPVPGoldenShip(true));
        See("no longer", () => UIGameplay.instance.ShowPVPGoldenShip(false));
        See("wing", () => Player.Instance.SuperPower(true, 0, 0));
        See("drone", () => BonusMiniController.ShowDrone(3));
        See("face", () => InGameChatManager.Instance.OnEmotionClick(1));
        See("emote", () =>
        {
            InGameChatManager.Instance.ToggleControlPanel();
            InGameChatManager.Instance.controlPanel.AllInChildren<Button>()[ChatMood.Emotions].Click(); // the first after the faces
        });
        See("rematch", () => InGameChatManager.Instance.RegisterReplay());
        Kept.Check("Matches", "Seen by others", found);

        void See(string what, Action deed)
        {
            var before = Known();
            deed();
            // A little over a second, so that the change can reach the rival before his copy is
            // read.
            game.Run(1.1);
            var own = Battle.playerInGames[0];
            found.Add($"{what}: {string.Join(", ", Known().Except(before))} | {own.shipIcon.Picture.Path} {own.evolved.Text}");
            Assert.Equal((own.shipIcon.Picture.Path, own.evolved.Text), (Rival.shipIcon.Picture.Path, Rival.evolved.Text));
        }

        // Each member becomes its name and value as text, and Except then finds what has changed.
        // Arrays are joined, since their own ToString gives just the type and would hide a change.
        string[] Known() =>
        [
            .. from member in members
               let value = member is System.Reflection.FieldInfo field ? field.GetValue(rival.Player) : ((System.Reflection.PropertyInfo)member).GetValue(rival.Player)
               select $"{member.Name} {(value is Array many ? string.Join('/', many.Cast<object>()) : value)}",
        ];
    }

    /// <summary>What the rival's bubble and the own one show for each code, each time, and to whom who wants to read only what matters.</summary>
    [Fact]
    public void Each_word_and_face_is_seen_each_time()
    {
        // A code that hides the bubble. See sends it after each word, so the next one has to open
        // the bubble again.
        const int Nothing = -1;
        var chat = InGameChatManager.Instance;
        List<string> found = [];
        // The range runs two codes past the last message, and the emotes are tried with the first,
        // the one 7 after it and a number far beyond, so that codes without a picture are covered
        // too.
        foreach (var code in Enumerable.Range(0, ChatMood.Emotions + ChatMood.Messages + 2).Concat([ChatMood.FirstEmote, ChatMood.FirstEmote + 7, ChatMood.FirstEmote + 999]))
        {
            ChatMood.ShowsAll = true;
            var (all, own) = (See(isOwn: false), See(isOwn: true));
            Assert.Equal((all, own), (See(isOwn: false), See(isOwn: true)));
            ChatMood.ShowsAll = false;
            var few = See(isOwn: false);
            found.Add($"{code}: {all}{(few == all ? "" : $" | {few}")}{(own == all ? "" : $" | own: {own}")}");

            string See(bool isOwn)
            {
                var bubble = isOwn ? chat.myChatMood : chat.optChatMoods[1];
                Say(code);
                // A dash means that no bubble came up; otherwise its text or, for a face, the path
                // of its picture.
                var shown = !bubble.Host.ActiveSelf ? "–" : bubble.message.Host.ActiveSelf ? bubble.message.Text : bubble.emotion.Picture.Path;
                Say(Nothing);
                Assert.False(bubble.Host.ActiveSelf);
                return shown;

                void Say(int what)
                {
                    if (isOwn)
                        chat.ShowMyShortChat(what);
                    else
                        chat.ShowOptShortChat(what);
                }
            }
        }
        Kept.Check("Matches", "Chat", found);
    }

    /// <summary>What can be read later of each deed, and of each of its repetitions.</summary>
    [Fact]
    public void The_summary_of_a_match_has_each_deed_each_time()
    {
        var (ship, boosters) = (Player.Instance, ItemInGamePlay.Instance);
        (PlayerController.Instance.shootBanned, LevelManager.Instance.On) = (true, false);
        ship.canDie = false;
        List<string> found = [];
        See("a ship", () => Battle.DropBonus(2, ship.Transform.Position, -1));
        See("a drone", () => PoolUtils.Spawn<BonusMiniController>("BonusMini", ship.Transform.Position).SetType(3));
        See("a bomb", () => boosters.BoomClick(false, true), pause: 11); // they wait for each other
        See("a shield", () => boosters.InviClick(true), pause: 31);
        See("a blessing", () => boosters.SupportClick(true));
        See("a wing", () => Battle.OpponentPVPSuperWingEventStart(1, 6));
        See("a wave", () => UIPvpMatchSummary.EndWave(4));
        // Kept for the end, as the deeds before it need a ship that cannot fall.
        ship.canDie = true;
        See("a fall", () =>
        {
            ship.ClearInvulStatus();
            ship.Die(true, "a test");
        });
        Kept.Check("Matches", "Summary", found);

        List<PvpMatchSummaryEvent> Events() => UIPvpMatchSummary.GetSummary(trim: false).ps[0].e;

        void See(string what, Action deed, int pause = 3)
        {
            List<string> told = [];
            for (var time = 0; time < 2; time++)
            {
                // The number of events so far marks where the new ones begin, so each repetition
                // lists only its own.
                var before = Events().Count;
                deed();
                PvPGameManager.localPlayerData.wave = Rival.waveValue + 1; // else the match would end
                game.Run(pause);
                told.Add(string.Join(", ", Events().Skip(before).Where(one => one.Type != PvpSumEventType.Attacked || what == "a wing") // the rival sends some, too
                    .Select(static one => $"{one.Type} {(one.Type == PvpSumEventType.Wave_End ? one.Number(0) : string.Join(' ', one.v))}")));
            }
            found.Add($"{what}: {told[0]}{(told[1] == told[0] ? "" : $" | again: {told[1]}")}");
        }
    }

    /// <summary>What the rival hears of wings, drones, costumes and boosters that do something to him, the second time as well.</summary>
    [Fact]
    public void Each_attack_of_the_player_is_sent_each_time()
    {
        var rival = Scenes.Find<SteadyRival>();
        var (ship, gun) = (Player.Instance, PlayerController.Instance);
        (PvpConfig.instance.wingsSkillCapping, ship.canDie, gun.shootBanned, TrapManager.instance.squadImmune) = (2, false, true, true);
        ItemManager.SetSupportAugmented_CelestialBlessing(true);
        List<string> found = [];
        foreach (var wing in new[] { 2, 6, SuperWings.Turkey, SuperWings.Christmas, SuperWings.Viper, SuperWings.Heart })
        {
            ItemManager.SetSuperWing(wing, 1, ItemSource.Event, "");
            ItemManager.SetSuperWingEquipPvP(1, wing - 1);
            Send($"wing {wing}", 5, () =>
            {
                ship.SuperPower(true, 0, 1);
                var present = TrapManager.instance.trapChristmasGift.giftDrops[0];
                (present.wingDrop, present.Transform.Position) = (18, ship.Transform.Position);
            });
        }
        // Takes every seventh drone: 1, 8, 15 and so on up to DronePVPSkill.Count.
        for (var drone = 1; drone <= DronePVPSkill.Count; drone += 7)
        {
            ItemManager.indexSkinDrone[drone - 1] = 4;
            ItemManager.SetDroneUnlockEvolve(drone, 2);
            Send($"drone {drone}", 2, () =>
            {
                BonusMiniController.ShowDrone(drone - 1);
                // Half a second of life lets the drone be gone within the 2 seconds of listening,
                // so that the second one is a new arrival.
                MiniShipManager.Drone(drone).timeLife = 0.5f;
            });
        }
        foreach (var (number, costume) in new[] { (6, ShipCostume.VOIDSHADOW), (5, ShipCostume.STPATRICK25) })
        {
            ItemManager.SetShipCostumeUsing(number, (int)costume);
            Send($"ship {number} in {costume}", 5, () =>
            {
                Battle.DropBonus(number - 1, ship.Transform.Position, -1);
                // The new ship has to be taken before its power can be used.
                game.Run(1);
                ship.SuperPower(false, 0, 1);
            });
        }
        Send("an arrow through a heart", 2, static () =>
        {
            Content.Load("EnemyBulls/HeartGift").Make(new Vector2(0, 3));
            Content.Load("Pools/Arrow").Make(new Vector2(0, 3));
        });
        Send("a blessing", 12, () => ItemInGamePlay.Instance.SupportClick(true));
        Kept.Check("Matches", "Sent", found);

        void Send(string what, int seconds, Action deed)
        {
            // The tuple is evaluated from left to right, so the second hearing starts with what
            // the first has left behind.
            var (first, again) = (Hear(seconds, deed), Hear(seconds, deed));
            found.Add($"{what}: {first}{(again == first ? "" : $" | again: {again}")}");
        }

        string Hear(int seconds, Action deed)
        {
            // Filled before the deed, so that what the rival already knew does not count as heard.
            HashSet<string> heard = [], before = [.. Told()];
            deed();
            // Wings and drones may be told only for a short while, so the rival is asked again and
            // again: 5 seconds make 50 looks, 6 steps apart. The set keeps each answer once.
            for (var sample = 0; sample < seconds * 10; sample++)
            {
                PvPGameManager.localPlayerData.wave = Rival.waveValue; // else the match would end
                game.Step(6);
                heard.UnionWith(Told().Except(before));
            }
            // The part after the @ makes a repeated event with the same parameter count as new; it
            // is cut off here because it differs from run to run.
            return string.Join(", ", heard.Select(static one => Regex.Replace(one.Split('@')[0], @"(?<=OnCBSuppActivate) [\d.]+", ""))); // until when
        }

        IEnumerable<string> Told()
        {
            var told = rival.Player;
            if (told.isSuperWingPVP)
                yield return $"wing {told.wingPvP}";
            if (told.dronePvP > 0)
                yield return $"drone {told.dronePvP} in look {told.skinDronePvP} at {told.droneEvolveLevel}";
            // A zero means that the event has not been sent. The two left out tell of the rival's
            // attacks on the player, not of what the player does.
            for (var sent = 0; sent < PvPPlayerData.CustomEvents; sent++)
                if (told.customEvents[sent] != 0 && (PvPPlayerData.CustomEventId)sent is not (PvPPlayerData.CustomEventId.OnAttacked or PvPPlayerData.CustomEventId.OnBlockAttack))
                    yield return $"{(PvPPlayerData.CustomEventId)sent} {told.customEventsParams[sent]}@{told.customEvents[sent]}";
        }
    }

    [Fact]
    public void The_way_out_asks_first_and_loses_the_match()
    {
        game.PressBack();
        // The first press only opens the question; the match ends after the yes.
        Assert.True(DialogConfirm.hasInstance);
        DialogConfirm.Instance.OnClickYes();
        Assert.True(game.RunUntil(static () => WaitScene.Instance.nameSceneNext == "EndLessChose", 5));
        Assert.True(PvPGameFlowHandler.Instance.PVPController.isMatchEnded);
    }
}
