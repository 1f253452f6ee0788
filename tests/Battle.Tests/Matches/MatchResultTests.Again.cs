/*
 * Plays three matches in a row in one session and demands that the screens and the state of the
 * ship read the same in each. A round puts the stored means back, enters by a search or by a
 * rematch, and looks three times: at the start, in the battle and at the result. After the second
 * look it loads the player with effects that would show in the next round's first lines if they
 * outlived the match.
 */
namespace Torvane;

// One match after the other, with everything real.
public sealed partial class MatchResultTests
{
    /// <summary>
    /// What he reads in the room, in the battle and in the result. In each match he has another ship, more weapon, a trap upon him, a wing and a life less,
    /// and says something: nothing of it is there when the next one begins.
    /// </summary>
    [Theory, InlineData("Duel"), InlineData("Duel of four"), InlineData("Duel of teams")]
    public void Each_match_in_a_row_shows_the_same_at_the_same_moments(string kind)
    {
        // Holds the account of the first round, which the later ones are measured against.
        List<string> first = null;
        foreach (var way in new[] { "searches", kind == "Duel of teams" ? "searches" : "again", "searches" }) // teams are drawn anew
        {
            DecodeData.Set(GAMESTATE.PVP_POINT, 300);
            DecodeData.Set(GAMESTATE.GOLD, 50_000);
            DecodeData.Set(GAMESTATE.CRYSTAl, 50);
            ItemManager.SetPVPEnergy(100 - ItemManager.GetPVPEnergy());
            WKEncryptedData.SetString("lastOpponent", "");
            // The wave and the list of screens belong to the class and outlive a round, so they
            // are begun anew here; a new list also leaves the one kept in first untouched.
            wave = 0;
            screens = [];
            if (way == "again")
            {
                Result.replayBtn.Click();
                Run(2);
                // The rivals' records still hold the last match, so lives, defeat, wave, wing and
                // words are put back before the request for a rematch carries them to the player.
                foreach (var rival in rivals)
                {
                    (rival.Record.life, rival.Record.isDefeat, rival.Record.wave, rival.Record.matchTime) = (Match.LocalPlayer.life, false, 0, 0);
                    (rival.Record.isSuperWingPVP, rival.Record.chatCode) = (false, 0);
                    rival.Publish(PvPSyncDataCode.RequestReplay);
                    rival.Load(false);
                }
                Run(0.5);
                rivals.ForEach(static rival => rival.Begin());
                Assert.True(Until(static () => RoomManager.Instance.OrNull() is { } room && !room.waiting.Active, 5));
                TakeOff();
            }
            else
            {
                // In the first round there is no match to leave yet.
                if (first != null)
                    PvPGameFlowHandler.Instance.LeaveRoom(static () => Scenes.Load(UIMultiplayer.Scene));
                Run(2);
                rivals.ForEach(static rival => rival.Leave());
                // The old rivals have left by now; the list must be empty before Meet brings the
                // next ones.
                rivals.Clear();
                Meet(kind);
            }
            Look();
            var (gun, ship) = (PlayerController.Instance, Player.Instance);
            // Gathers in one line whatever the effects below could leave behind: weapon, lives,
            // hits, drones, waiting times, slowness, hearts and damage.
            screens.Add($"ship {gun.typeBull + 1}, weapon {gun.levelBull}, super {gun.super}, lives {Match.LocalPlayer.life}, hits {Match.pvpAttackCount}, "
                + $"drones {Scenes.FindAll<MiniShipController>().Count(static drone => drone.Host.Active)}, waits {ship.PvPWingsBlock || ship.PvPOldWingsBlock || Traps?.pvpBoosterNextAvail > Time.Now}, "
                + $"slow {gun.HasDebuff(PlayerDebuff.Slow)}, hearts {Traps?.trapAngelHeart.TotalHeart ?? 0}, safe {ship.SafeLife}, damage {GameManager.Instance.mod_Damage.total}");
            Array.ForEach((kind == "Duel of teams" ? "I 2, Ann 3, Bob 3, Cid 2" : kind == "Duel" ? "I 2, Ann 3" : "I 2, Ann 3, Bob 4, Cid 1").Split(", "), Do);
            Drops.Pickup(Player.Instance.Transform.Position, 4); // another ship
            (rivals[0].Record.wingPvP, rivals[0].Record.isSuperWingPVP) = (14, true);
            rivals[0].Record.chatCode = ChatMood.GoodLuck;
            rivals[0].Publish();
            InGameChatManager.Instance.SendMessageWithCode(ChatMood.GoodLuck);
            Run(2);
            Look();
            // From here on effects are laid on that are meant to last 100 seconds or have no end
            // here, far longer than the rest of the match, so only the change of match can take
            // them away.
            BonusMiniController.ShowDrone(2);
            ship.SuperPower(true, 0, 0);
            gun.ApplyDebuff(PlayerDebuff.Slow, 100);
            Traps.OnUsePvpBooster(100);
            Traps.trapAngelHeart.TotalHeart = 9;
            Traps.buffPvpDamageBooster.Activate("a mate", 0.5f, 100);
            Assert.Equal(5, PvPGameManager.localPlayerData.ownedShip);
            // In teams his mate Cid has to fall as well before the match is lost.
            Array.ForEach((kind == "Duel of teams" ? "Cid falls, I fall, wait 5" : "I fall").Split(", "), Do);
            Assert.True(Until(static () => UIGameplay.instance.dialogLose.Active, 5));
            Run(4);
            Look();
            screens[0] = screens[0].Replace("[exit] LEAVE · ", "").Replace("[shield] BOOSTERS · ", ""); // before a rematch he still has time for them
            // The first round sets the measure and is compared with itself; only the second and
            // the third can fail here.
            Assert.Equal(first ??= screens, screens);
        }
    }
}
