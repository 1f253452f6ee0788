/*
 * Drives the waiting room of the game through RoomManager and PvPGameFlowHandler, against guests
 * that join, leave and step only when a test tells them to. The constructor connects the room
 * service and gives the player 5,000 gold and 300 points, from which the later sums follow. Ask
 * then searches for a match or opens a room with a code, loads the scene and lets a second pass.
 * After that a test moves time on with Run, which steps the game and bob together, and reads the
 * room, the link and the purse.
 */
using static Torvane.Localization.GameText;

namespace Torvane;

/// <summary>The real waiting room, and a guest whose sends are written here.</summary>
public sealed class WaitingRoomTests : IDisposable
{
    readonly TestGame game = new();
    readonly ScriptedGuest guest;

    public WaitingRoomTests()
    {
        PvPPhotonEventHandler.Service = RoomHub.Rooms.Connect;
        guest = new("bob");
        GoldInapp.UpdateGold(5000, CollectGold.Campaign, PVPType.PvP1vs1);
        DecodeData.Set(GAMESTATE.PVP_POINT, 300);
        WKEncryptedData.SetInt("FirstEnergyPVP", 1); // the lobby has given its welcome
    }

    static PvPGameFlowHandler Flow => PvPGameFlowHandler.Instance;

    static RoomManager Room => RoomManager.Instance;

    static int Gold => DecodeData.Get(GAMESTATE.GOLD);

    public void Dispose() => game.Dispose();

    void Run(double seconds)
    {
        for (var frame = 0; frame < seconds * 60; frame++)
        {
            game.Step();
            guest.Step();
        }
    }

    /// <summary>
    /// An empty code starts a quick search, and any other opens a room under that code. The stake
    /// is 1,000 gold. A guest finds the quick search only by the same filter and number of seats,
    /// hence JoinRandom(69, 2) in the tests. The flow is asked before the scene is loaded, and the
    /// closing second gives the room time to appear.
    /// </summary>
    void Ask(string code = "", int players = 2, string scene = "RoomPVP2")
    {
        Flow.SetPhotoEventCallback(PVPMode.PVPSingle);
        var config = PvPGameConfig.CreateGameConfig(players, 1000, BetType.Gold, code, PVPType.PvP1vs1, 3);
        config.roomFilters = [69];
        if (code == "")
            Flow.QuickPlay(config);
        else
            Flow.CreateRoomWithCode(config);
        Scenes.Load(scene);
        Run(1);
    }

    [Fact]
    public void Two_meet_see_what_it_is_about_and_go()
    {
        ItemManager.isReplayPvP = true; // the last match, which was left
        Ask();
        Assert.False(ItemManager.isReplayPvP);
        Assert.Equal((true, true, false), (Room.waiting.Active, RoomManager.isCanLeaveRoom, Room.playerProfiles[1].card.Alive()));
        guest.JoinRandom(69, 2);
        Run(1.5);
        Assert.Equal((false, false, true), (Room.waiting.Active, RoomManager.isCanLeaveRoom, Room.playerProfiles[1].card.Alive()));
        Assert.True(RoomManager.winPointEnd > 0 && Room.winPoint.Host.Active && Room.betAmount.Host.Active);
        Assert.Equal("3", Room.countDownStartGameText.Text);
        // The stake may or may not be gone at this moment. If 5,000 are still there, the next
        // second must take 1,000; if it is 4,000 already, nothing more may go.
        var gold = Gold;
        Run(1);
        Assert.Equal(gold == 5000 ? 4000 : gold, Gold);
        Assert.Equal(4000, Gold);
    }

    [Fact]
    public void Who_leaves_a_full_room_gets_his_stake_back()
    {
        Ask();
        Assert.False(PvPBooster.TryPay(4500)); // 1,000 of his 5,000 are the stake
        // Taken before the guest comes, so that leaving has to bring back gold, energy and points
        // alike, and not only the 1,000 that the full room took.
        var before = (Gold, ItemManager.GetPVPEnergy(), DecodeData.Get(GAMESTATE.PVP_POINT));
        guest.JoinRandom(69, 2);
        Run(2.5);
        Assert.Equal(4000, Gold);
        Room.Leave();
        Run(6);
        Assert.Equal(before, (Gold, ItemManager.GetPVPEnergy(), DecodeData.Get(GAMESTATE.PVP_POINT)));
        Assert.Null(PvPPhotonEventHandler.Instance.Link.Room);
    }

    [Fact]
    public void A_friend_comes_by_the_code_or_the_room_closes()
    {
        ItemManager.boosterX2 = true; // of the last match
        Ask(code: "304512");
        Assert.Equal((true, "304512"), (Room.roomCodeUIGroup.Active, Room.roomCode.Text));
        // One digit off the open code, which must not lead the guest into the room.
        guest.Join("304513");
        Run(0.3);
        Assert.Null(guest.Link.Room);
        guest.Join("304512");
        Run(1);
        Assert.True(Room.playerProfiles[1].card.Alive());
        Assert.Equal((0, false), (RoomManager.winPointEnd, Room.boosterX2.Host.Active)); // friends play for no points, which no sale doubles
        guest.Leave();
        Run(1);
        Assert.True(Room.waiting.Active);
    }

    [Fact]
    public void An_empty_room_with_a_code_is_left_after_five_minutes()
    {
        ItemManager.isPvpFullSkill = true;
        Ask(code: "304512");
        // With the second in Ask this makes 296 seconds, just short of the 300; the next 8 bring
        // it to 304.
        Run(295);
        Assert.NotNull(PvPPhotonEventHandler.Instance.Link.Room);
        Run(8);
        Assert.Null(PvPPhotonEventHandler.Instance.Link.Room);
        Assert.False(ItemManager.isPvpFullSkill); // the super league's skills stay in its matches
    }

    [Fact]
    public void A_search_that_found_no_service_does_not_go_on_later()
    {
        PvPPhotonEventHandler.Service = static _ => null;
        Ask();
        // The search has had three seconds to fail. When the service is back and the link is made
        // by hand, the link must be ready but in no room, or the old search would have come alive
        // again.
        Run(3);
        PvPPhotonEventHandler.Service = RoomHub.Rooms.Connect;
        PvPPhotonEventHandler.Instance.Connect();
        Run(3);
        Assert.Equal((true, null), (PvPPhotonEventHandler.Instance.Link.IsReady, PvPPhotonEventHandler.Instance.Link.Room));
    }

    [Fact]
    public void A_code_that_nobody_opened_leads_back()
    {
        Flow.SetPhotoEventCallback(PVPMode.PVPSingle);
        // No room was opened under this code, so the join fails, and its message has to be on the
        // screen once the scene is loaded.
        Flow.JoinRoomWithCode(PvPGameConfig.CreateGameConfig(2, 0, BetType.Gold, "12345", PVPType.PvP1vs1, 5));
        Scenes.Load("RoomPVP2");
        Run(1);
        Assert.Equal(Text("msg_join_room_failed"), DialogConfirm.Instance.textContent.Text);
    }

    [Fact]
    public void Nobody_plays_against_his_own_account()
    {
        ScriptedGuest twin = new(FiBPvPLeaderBoard.GetOrRandomUserId());
        Ask();
        twin.JoinRandom(69, 2);
        // Run steps only bob, so this second guest has to be stepped by hand for his messages to
        // move. He gets two steps with a little game time around them, after which the player must
        // have left the room.
        Run(0.1);
        twin.Step();
        Run(0.1);
        twin.Step();
        Run(1);
        Assert.Null(PvPPhotonEventHandler.Instance.Link.Room);
    }

    [Fact]
    public void The_world_sends_a_rival()
    {
        RoomHub.HasBots = true;
        Ask();
        // Held from before the ten seconds, so that the last check reads this very manager even if
        // Instance has changed by then. Bob never joins here, so the second player can only be one
        // that the hub sent.
        var room = Room;
        Run(10);
        Assert.Equal((2, false), (Flow.PVPController.Everybody.Count(), RoomManager.isCanLeaveRoom));
        Assert.DoesNotContain("bob", room.optIds);
    }

    [Fact]
    public void Four_seats_fill_one_by_one()
    {
        Ask(players: 4, scene: "RoomPvP");
        ScriptedGuest[] others = [guest, new("cid"), new("dan")];
        foreach (var (i, other) in others.Index())
        {
            other.JoinRandom(69, 4);
            // Run would step only the first guest, so the sixty frames are written out here with
            // all three in step. The player has a seat already, so guest number i brings the count
            // to i + 2.
            for (var frame = 0; frame < 60; frame++)
            {
                game.Step();
                foreach (var one in others)
                    one.Step();
            }
            Assert.Equal(i + 2, Room.playerProfiles.Count(static seat => seat.card.Alive()));
        }
        Assert.Equal(["bob", "cid", "dan"], Room.optIds);
    }

    [Fact]
    public void Boosters_are_armed_once_and_paid_once()
    {
        ItemManager.SetShieldUnlocked_LA(true);
        ItemManager.SetShieldAugmented_LA(true);
        UIPvpBoosterSelector.Show();
        var ui = UIPvpBoosterSelector.Instance;
        ui.ClickBooster(1); // not his
        Assert.Equal(Text("title_requirement"), DialogConfirm.Instance.txtTit.Text);
        Assert.Contains(Source.Tell(PvPBooster.Bomb.Item), DialogConfirm.Instance.textContent.Text);
        game.PressBack();
        game.Settle();
        // Unlocking is not enough: a booster must be augmented as well, as the shield was above,
        // before it can be bought.
        ItemManager.SetBombUnlocked_Dragonfire(true);
        ui.ClickBooster(1); // his, but a plain one
        Assert.Equal(Text("title_requirement"), DialogConfirm.Instance.txtTit.Text);
        game.PressBack();
        game.Settle();
        ui.ClickBooster(0);
        game.Settle();
        game.Press(UIDialogBuyItem.Instance.btnBuy);
        game.Settle();
        // One shield costs 1,500, which leaves 3,500 of the 5,000.
        Assert.Equal((3500, true), (Gold, PvPBooster.Shield.IsArmed));
        ui.ClickBooster(0); // now it only tells what it does
        game.Settle();
        Assert.Equal((Text("title_shield_booster"), false, 3500), (DialogConfirm.Instance.txtTit.Text, UIDialogBuyItem.hasInstance, Gold));
        game.PressBack();
        game.Settle();
        Flow.PVPController.CheckBuyBoosters(); // nothing is missing
        Assert.Equal(3500, Gold);
        // Taking the flag away makes the shield missing again. With automatic buying on, the check
        // pays another 1,500, down to 2,000.
        WKEncryptedData.SetBool(PvPBooster.Shield.Flag, false);
        UIPvpBoosterSelector.autoBuyPvpBoosters = true;
        Flow.PVPController.CheckBuyBoosters();
        Assert.Equal((2000, 3), (Gold, PvPBooster.Shield.Carried));
        ItemManager.ClearBoosterSelect(); // as the home screen does
        Ask();
        Assert.Equal((true, 3), (ItemManager.activeInvi, ItemManager.typeActiveInvi));
        Assert.True(Room.boostersButton.Active);
        Flow.Config.pvpType = PVPType.PVPArena; // which lets none in
        // The shield is missing once more and automatic buying is still on, so only the arena can
        // be what keeps the 2,000 whole and hides the button.
        WKEncryptedData.SetBool(PvPBooster.Shield.Flag, false);
        Flow.PVPController.CheckBuyBoosters();
        Room.ShowLeaveButton();
        Assert.Equal((2000, false), (Gold, Room.boostersButton.Active));
    }

    [Fact]
    public void Who_turns_back_from_the_super_league_has_his_skins_again()
    {
        ItemManager.SetSkinActive(3, 2);
        ItemManager.isPvpFullSkill = true;
        Ask();
        // In the super league the ship reads as skin 0, though skin 2 was chosen. The choice
        // itself has to survive, as the check after the way back shows.
        Assert.Equal(0, ItemManager.GetSpaceshipSkinIndex(3));
        game.PressBack();
        Assert.True(game.RunUntil(static () => Scenes.Current == UIMultiplayer.Scene, 5));
        Assert.Equal((false, 2), (ItemManager.isPvpFullSkill, ItemManager.GetSpaceshipSkinIndex(3)));
    }
}
