/*
 * Shows the lobby, rooms, votes, histories and summaries of matches with invented players and
 * results. The data is either written into stored or static state before a screen opens, or handed
 * straight to the screen. Player makes the people by seat and serves both the rooms and the match
 * summary; Room plays the part of the arriving players. Where a popup opens by itself, the method
 * returns an empty page to satisfy the gallery.
 */
namespace Torvane;

/// <summary>The gallery's pages on matches against others, without the matches.</summary>
static class MatchPages
{
    /// <summary>
    /// Seats 1 to 3 take their names from here by seat - 1, so a fourth rival needs a fourth name.
    /// </summary>
    static readonly string[] rivals = ["Nea Gheorghe", "Emeka", "Aino"];

    [GalleryPage("Matches/Lobby")]
    static SceneObject Lobby()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 120);
        DecodeData.Set(GAMESTATE.PVP_POINT, 2900);
        // Marks these two as already done before the lobby is built, so that it can open as for a
        // player who has been here.
        foreach (var seen in new[] { "PvP1Played", "FirstEnergyPVP" })
            WKEncryptedData.SetInt(seen, 1);
        PavoRequestBehaviour.RequestPvPSetting(HomeController.TakeSchedule);
        return UIMultiplayer.Build().First();
    }

    [GalleryPage("Matches/Looking for a rival")]
    static SceneObject Search() => Room(2, 1, code: "");

    [GalleryPage("Matches/A room with a code")]
    static SceneObject Code() => Room(2, 1, code: "304512");

    [GalleryPage("Matches/Both are here")]
    static SceneObject Duel() => Room(2, 2, code: "", count: 3);

    [GalleryPage("Matches/Four are here")]
    static SceneObject Four() => Room(4, 4, code: "", count: 5);

    [GalleryPage("Matches/Boosters")]
    static SceneObject Boosters()
    {
        ItemManager.SetShieldUnlocked_LA(true);
        ItemManager.SetShieldAugmented_LA(true);
        UIPvpBoosterSelector.Show();
        return new("Page");
    }

    [GalleryPage("Matches/Ways into a duel")]
    static SceneObject Ways()
    {
        WKEncryptedData.SetInt("PvP1Played", 1);
        ItemManager.combatPower = 350_000;
        // The key is put together from the prefix and the number of the duel kind, so it counts
        // for duels of that kind only.
        DecodeData.Set(GAMESTATE.REMAIN_SUPER_LEAGUE + DuelKind.Two.Number, DuelKind.SuperFromVideo);
        return PopupPages.Page(UINewPlay1vs1.Show);
    }

    [GalleryPage("Matches/Stakes among friends")]
    static SceneObject Stakes() => PopupPages.Page(static () => UIQuickPlay1vs1.Show(isCreate: true));

    [GalleryPage("Matches/With a friend")]
    static SceneObject WithFriend() => PopupPages.Page(UIPlayWithFriend.Show);

    [GalleryPage("Matches/Won too much")]
    static SceneObject Limit() => PopupPages.Page(static () => PVPPlayLimitDialog.Show(limit40: false, null));

    [GalleryPage("Matches/Region")]
    static SceneObject Region() => PopupPages.Page(UIChooseRegion.Show);

    [GalleryPage("Matches/A vote")]
    static SceneObject Vote()
    {
        // The time left is 60,000 milliseconds, one minute. Init comes before the lines below,
        // which work with the manager's instance and a panel made for its vote.
        TZScript.PvpMultiverseManager.Init(new() { ontime = true, tillEndMs = 60_000, modes = [6, 7, 8, 9] });
        TZScript.PvpMultiverseManager.Instance.SetPvpMultiverseModeType(0);
        var panel = new TZScript.PanelVoteMultiverse();
        // The callback is empty, so whatever the panel reports is dropped.
        panel.Setup(static _ => { });
        return KitPages.Page(panel);
    }

    [GalleryPage("Matches/Rules")]
    static SceneObject Rules()
    {
        TZScript.PvpMultiverseManager.Init(new() { ontime = true, tillEndMs = 60_000, modes = [6, 7, 8, 9] });
        UIMultiverse.Show();
        return new("Page");
    }

    [GalleryPage("Matches/Seasons")]
    static SceneObject Seasons()
    {
        ItemManager.SetSeasonJoinPVP(4);
        UIDialogSeasonHistory.Show([7600, 1200, 640, 12_000]);
        return new("Page");
    }

    [GalleryPage("Matches/The best in the arena")]
    static SceneObject Arena() => PopupPages.Page(ArenaLeaderBoard.Show);

    [GalleryPage("Matches/A past match")]
    static SceneObject Past()
    {
        // The lists whose names begin with op are parallel: one index means one rival throughout,
        // so each needs three entries, one for each of the other players in a match of four.
        UiDetailPvPHistory.Show(new()
        {
            id = "me", name = "Pilot", cp = 9000, bestSpaceShip = 3, countryCode = "de", userLv = 12, avaOff = 3,
            opIds = ["a", "b", "c"], opNames = [.. rivals], opAvaOff = [4, 9, 14], opCountryCode = ["ro", "ng", "fi"],
            opCp = [9500, 8100, 12_000], opBestSpaceShip = [5, 8, 2], opUserLv = [14, 22, 9], win = false,
            pvpType = PVPType.PvP2vs2, mId = "1", timestamp = ItemManager.ConvertUTCtimeToTimestamp(TimeFromToGoogle.UtcNow),
        });
        return new("Page");
    }

    [GalleryPage("Matches/Summary")]
    static SceneObject Summary()
    {
        // ShowFromJson takes text, so the summary is serialized first. System.Text.Json skips
        // public fields by default, which is why options are passed along.
        UIPvpMatchSummary.ShowFromJson(System.Text.Json.JsonSerializer.Serialize(Played(), WKExtensionMethods.WithFields));
        return new("Page");
    }

    [GalleryPage("Matches/Past matches")]
    static SceneObject History()
    {
        // Makes twelve matches, three hours apart, from now back to 33 hours ago. Where i % 3 is
        // 1, so for 1, 4, 7 and 10, the match is lost and changes the points by -9; the others are
        // won and give 14 + i, from 14 up to 25. As the rival follows the same remainder, the
        // losses are all against one name.
        List<PvPUserHistory> matches = [.. Enumerable.Range(0, 12).Select(static i => new PvPUserHistory
        {
            id = "me", name = "Pilot", cp = 9000, bestSpaceShip = 3, countryCode = "de", userLv = 12,
            avaOff = 3, opIds = ["a"], opNames = [rivals[i % 3]], opAvaOff = [i + 4], opCountryCode = ["ro"],
            opCp = [9500], opBestSpaceShip = [5], opUserLv = [14], win = i % 3 != 1, change = i % 3 != 1 ? 14 + i : -9,
            pvpType = PVPType.PvP1vs1, mId = "1", timestamp = ItemManager.ConvertUTCtimeToTimestamp(TimeFromToGoogle.UtcNow.AddHours(-i * 3)),
        })];
        UiUserPvPHistory.Show(matches, new() { n = "Pilot", offlineAvatar = 3, idCountry = "de" });
        return new("Page");
    }

    /// <summary>
    /// Seat 0 is the local player, and the seats after it are rivals, up to seat 3. The numbers
    /// move with the seat so that the cards can be told apart: combat power falls by 4000 a seat,
    /// from 171,900 to 159,900, while the avatars run 3, 7, 11 and 15.
    /// </summary>
    internal static PvPPlayerData Player(int seat) => new()
    {
        id = $"player {seat}", name = seat == 0 ? "Pilot" : rivals[seat - 1], countryCode = seat == 0 ? "de" : "ro",
        avaOff = 3 + seat * 4, userLv = 12 + seat, vip = seat * 2, cp = 171_900 - seat * 4000, pvpPoint = 1240 + seat * 60,
        winPercent = 58, clanName = seat == 0 ? "Night Herons" : "Second Breakfast", ownedShip = 4 + seat * 2, shipSkill = 0,
        pilot = 5 + seat, bShield = 3, bBomb = seat == 1 ? 2 : -1, evolveMaxShipLevel = 2, wave = 15 - seat, isLocalPlayer = seat == 0,
    };

    /// <summary>
    /// Here seats is the size of the room and seated how many have arrived, so 2 and 1 leave one
    /// place open. A negative count, the default, means no countdown.
    /// </summary>
    static SceneObject Room(int seats, int seated, string code, int count = -1)
    {
        // Turned into an array so that the parts are made once and can be indexed. The second part
        // must carry the RoomManager.
        var parts = RoomManager.Room(seats).ToArray();
        var room = parts[1].Get<RoomManager>();
        PvPGameFlowHandler.Instance.PVPController.mPvPGameConfig = PvPGameConfig.CreateGameConfig(seats,
            1000, BetType.Gold, code, seats == 2 ? PVPType.PvP1vs1 : PVPType.PvP1vs3, 3);
        // Starts without cached players, so that none remain from a room shown earlier.
        PvPGameFlowHandler.Instance.PVPController.mCachedPlayerDatas = [];
        var page = new SceneObject("Page") { parts[0], parts[1] };
        // The players arrive a tenth of a second later, through the handler for changed player
        // data, and only then does the countdown tick.
        room.After(0.1f, () =>
        {
            room.OnSomePlayerDataChangeEvent([.. Enumerable.Range(0, seated).Select(Player)], DataIn.Room);
            if (count >= 0)
                room.OnDelayCountdownTick(count);
        });
        return page;
    }

    static PvpMatchSummary Played()
    {
        // Gives a player 29 events: two for each of 14 waves, then the result. Their times must
        // rise: a wave starts at most 1100 after its multiple of 14,000 and its second event comes
        // at 6000, so wave 3 of seat 1 has 43,100 and 48,000. The last wave's second event is at
        // 188,000, before the result at 212,000. Waves 3, 7 and 11 bring an attack, whose middle
        // value is 1, 0 and 1; the other waves bring a pickup.
        PvpMatchSummaryPlayer One(int seat) => new()
        {
            n = Player(seat).name, u = $"{seat}", a = Player(seat).avaOff, o = 171_900, d = 812_300 - seat * 91_000,
            s = 2710, x = 4100, h = 940_000, q = new() { p = [1, 2, 3], ss = [0, 3, 5] },
            e =
            [
                .. Enumerable.Range(0, 14).SelectMany(wave => new PvpMatchSummaryEvent[]
                {
                    new() { e = (int)PvpSumEventType.Wave_Start, v = [wave, 120 + wave * 14, $"{wave + 4}-2"], t = wave * 14_000 + seat * 900 + 200 },
                    new()
                    {
                        e = (int)(wave % 4 == 3 ? PvpSumEventType.Attacked : PvpSumEventType.Pick_Up),
                        v = wave % 4 == 3 ? [3, wave % 8 == 3 ? 1 : 0, "14"] : [wave % 9], t = wave * 14_000 + 6000,
                    },
                }),
                new() { e = (int)(seat == 0 ? PvpSumEventType.Win : PvpSumEventType.Lose), t = 212_000 },
            ],
        };

        // The list keeps four places; a match of two leaves the last two null.
        return new() { mId = "room", st = DateTime.UtcNow.Ticks, ps = [One(0), One(1), null, null] };
    }
}
