/*
 * Stages survival from the entry, through the squad and the filling room, to the battle and its
 * result. Screens outside a battle read static state, such as GAMESTATE.survivalSetting and
 * GameContext, so each method writes that first and then opens or builds the screen. Battles and
 * results go through ResultPages.Page in survival mode, with an action that feeds invented rooms
 * to the game's own UI. The helpers Entry, Room, SquadBattle and Result hold what several pages
 * share.
 */
namespace Torvane;

/// <summary>The gallery's pages on survival.</summary>
static class SurvivalPages
{
    [GalleryPage("Survival/Entry of a hundred")]
    static SceneObject Hundred() => Entry(PvPSurvivalType.Survival100);

    [GalleryPage("Survival/Entry of thirty")]
    static SceneObject Thirty() => Entry(PvPSurvivalType.Survival30);

    [GalleryPage("Survival/Entry of squads")]
    static SceneObject Squads() => Entry(PvPSurvivalType.SurvivalSquad);

    [GalleryPage("Survival/A squad")]
    static SceneObject Squad()
    {
        UiPlaySurvivalGame.Show(isQuickPlay: false);
        return new("Page");
    }

    /// <summary>
    /// Counts matches until the second choice has a price, then opens the same screen as Squad.
    /// </summary>
    [GalleryPage("Survival/A squad when nothing is free")]
    static SceneObject DearSquad()
    {
        _ = new SurvivalJoinCost(); // the day has begun
        // A new SurvivalJoinCost is made for every test, so that the bet is read after the latest
        // count. The loop ends only when the bet is no longer 0.
        while (new SurvivalJoinCost().GetSecondChoiseBet() == 0)
            SurvivalJoinCost.IncreaseMatchCount();
        return Squad();
    }

    [GalleryPage("Survival/A squad gathers")]
    static SceneObject Lobby()
    {
        // The player is joined by two others, of whom the first leads, as tLd is true for i 0
        // alone. The data must be there before the lobby is built.
        GameContext.Instance.survivalSquadData = new()
        {
            squadId = 482_113,
            squad =
            [
                SurvivalManager.GetSquadUserInfo(),
                .. People.All.Take(2).Select(static (person, i) => new PvPSurvivalSquadUser
                {
                    id = person.Id, name = person.Name, ava = person.Avatar, cc = person.Country, tLd = i == 0,
                }),
            ],
        };
        var page = new SceneObject("Page");
        // ToArray runs Build to its end, though only the first part joins the page; Room below
        // stops after the first instead.
        page.Add(LoobySurvivalSquad.Build().ToArray()[0]);
        return page;
    }

    [GalleryPage("Survival/Prizes to claim")]
    static SceneObject Prizes()
    {
        // The day is begun before the match is counted, and all results are written before Entry
        // opens the screen that shows them.
        _ = new SurvivalJoinCost(); // the day has begun
        SurvivalJoinCost.IncreaseMatchCount();
        ItemManager.SetTopSurvival1vs100(4);
        for (var day = 0; day < 10; day++)
            ItemManager.SetDayOfTop1(1);
        return Entry(PvPSurvivalType.Survival100);
    }

    [GalleryPage("Survival/The masters")]
    static SceneObject Masters()
    {
        UIMasterLeague.Show();
        return new("Page");
    }

    [GalleryPage("Survival/A room fills")]
    static SceneObject Room() => Room(PvPSurvivalType.Survival100);

    [GalleryPage("Survival/A room of squads fills")]
    static SceneObject SquadRoom()
    {
        // The player and three others make a squad of four, stored before Room builds the screen.
        GameContext.Instance.survivalSquadGameConfig = new()
        {
            squad =
            [
                SurvivalManager.GetSquadUserInfo(),
                .. People.All.Take(3).Select(static person => new PvPSurvivalSquadUser { id = person.Id, ava = person.Avatar, cc = person.Country }),
            ],
        };
        return Room(PvPSurvivalType.SurvivalSquad);
    }

    /// <summary>
    /// Builds the waiting room for the given type and fills it with 64 of 100 players. The setting
    /// is written first, since the screen is built under it.
    /// </summary>
    static SceneObject Room(PvPSurvivalType type)
    {
        GAMESTATE.survivalSetting = new() { type = type, isMasterLeague = true, onTimeMaster = true };
        var page = new SceneObject("Page");
        // Set from the first part, the only one taken. The updates below use it unchecked, so
        // Build has to yield a part that carries a UISurvivalRoom.
        var ui = (UISurvivalRoom)null;
        foreach (var part in UISurvivalRoom.Build().Take(1))
        {
            ui = part.Get<UISurvivalRoom>();
            page.Add(part);
        }
        var room = new PvPSurvivalRoom { users = [.. People.All.Take(64).Select(static person => new PvPSurvivalUser { avaOff = person.Avatar })] };
        ui.UpdateJoinedPlayer(64, 100, room);
        // Reckoned from the present, so the countdown starts at about 21 seconds whenever the page
        // is opened.
        ui.UpdateEstimateTime(ItemManager.ConvertUTCtimeToTimestamp(TimeFromToGoogle.UtcNow.AddSeconds(21)));
        return page;
    }

    [GalleryPage("Survival/A battle")]
    static SceneObject Battle() => ResultPages.Page(25, 0, 26, static () =>
    {
        GAMESTATE.survivalSetting.type = PvPSurvivalType.Survival100;
        // Waves fall by one with every six players: i 0 to 5 have 14, i 12 has 12. Those after i
        // 26 are dead.
        var users = People.All.Take(99)
            .Select(static (person, i) => new PvPSurvivalUser { id = person.Id, name = person.Name, wave = 14 - i / 6, dead = i > 26 }).ToList();
        var me = SurvivalManager.GetSuvivalUserInfo();
        me.wave = 9;
        // Pushes everyone from 13 on back by one, so users[40] below is the person with i 39, and
        // users[41] the one with i 40. Both are dead, as the feed needs.
        users.Insert(13, me);
        // Set before the feed gets the user. Only this one is given a killer's name, so the feed
        // shows an entry with one and an entry where none is set here.
        users[40].kN = users[2].name;
        var ui = SurvivalManager.instance.UISurvivalGame;
        ui.feed.Enqueue(users[40]);
        ui.feed.Enqueue(users[41]);
        var room = new PvPSurvivalRoom
        {
            users = users, alive = 27, restrictWave = 11, restrictTime = ItemManager.ConvertUTCtimeToTimestamp(TimeFromToGoogle.UtcNow.AddSeconds(42)),
        };
        // The same room goes to both calls, so the figures and the countdown agree on the wave and
        // its time.
        ui.UpdateBattleInfo(room);
        ui.CheckTriggerCountdown(room, static _ => { });
        GameManager.Instance.masterLeague.SetActive(true);
        ui.ShowTrapMessage(Text("sur_other_trap_you", users[2].name), (int)TrapType.TrapBlackHole, Ink.Danger);
    }, GamePlayMode.Survival);

    [GalleryPage("Survival/Pickups")]
    static SceneObject Pickups()
    {
        // One pickup for each card, followed by twelve of other kinds with the value each is to
        // show.
        SurvivalItemInfo[] items =
        [
            .. SurvivalItemManager.Cards.Select(static card => new SurvivalItemInfo(SurvivalItem.Card, 0) { value = card.ToIntValue() }),
            .. new (SurvivalItem, int)[]
            {
                (SurvivalItem.Power, 2), (SurvivalItem.Super, 3), (SurvivalItem.Bomb, 1), (SurvivalItem.Evolve, 2),
                (SurvivalItem.Ship, 4), (SurvivalItem.Skin, 42), (SurvivalItem.Drone, 5),
                (SurvivalItem.DroneSkin1, 5), (SurvivalItem.Trap, 3), (SurvivalItem.GoldLeftGroup, 300), (SurvivalItem.Crystal, 1), (SurvivalItem.Stone, 6),
            }.Select(static item => new SurvivalItemInfo(item.Item1, 0) { value = item.Item2 }),
        ];
        for (var i = 0; i < items.Length; i++)
        {
            // Three in a row at x -2, 0 and 2, with rows 1.8 apart: i 4 is at x 0 and y 4.5 - 1.8
            // = 2.7.
            var pickup = PoolUtils.Spawn<SurvivalItemController>("SurvivalItem", new(-2 + i % 3 * 2, 4.5f - i / 3 * 1.8f));
            // Keeps the pickup at its place in the grid.
            pickup.speed = 0;
            pickup.SetType(items[i], new());
        }
        return new("Page");
    }

    [GalleryPage("Survival/A battle of squads")]
    static SceneObject SquadBattle() => SquadBattle(isOut: false);

    [GalleryPage("Survival/Out, and the squad flies on")]
    static SceneObject SquadFliesOn() => SquadBattle(isOut: true);

    /// <summary>
    /// Flies on with the player's squad, or with the waiting panel over it when isOut is true. The
    /// type is set before the page is made, the room only once its action runs.
    /// </summary>
    static SceneObject SquadBattle(bool isOut)
    {
        GAMESTATE.survivalSetting.type = PvPSurvivalType.SurvivalSquad;
        return ResultPages.Page(25, 0, 26, () =>
        {
            // Four neighbours share a team, numbered from 2, so i 12 to 15 are team 5, the
            // player's own; of them i 12 is dead, as 12 % 5 is 2. Of i 0 to 40, eight are dead by
            // that rule, which leaves 33; with the player that makes the 34 alive given to the
            // room.
            var users = People.All.Take(99)
                .Select(static (person, i) => new PvPSurvivalSquadUser
                {
                    id = person.Id, name = person.Name, wave = 14 - i / 6, dead = i > 40 || i % 5 == 2, tId = 2 + i / 4,
                })
                .ToList();
            var me = SurvivalManager.GetSquadUserInfo();
            (me.name, me.wave, me.tId) = (GAMESTATE.name, 11, 5);
            users.Insert(13, me);
            var room = new PvPSurvivalSquadRoom
            {
                users = users, alive = 34, restrictWave = 13, restrictTime = ItemManager.ConvertUTCtimeToTimestamp(TimeFromToGoogle.UtcNow.AddSeconds(12)),
            };
            // Taken after the player was inserted, so the squad holds the player as well as the
            // four of team 5.
            GameContext.Instance.survivalSquadGameConfig = new() { room = room, squad = [.. users.Where(static user => user.tId == 5)] };
            var ui = SurvivalManager.instance.UISurvivalGame;
            ui.UpdateBattleInfo(room);
            ui.CheckTriggerCountdown(room, static _ => { });
            if (isOut)
                ui.ShowWaiting();
        }, GamePlayMode.Survival);
    }

    [GalleryPage("Survival/The last one")]
    static SceneObject Won() => Result(new(true, 1, 22, 4300, 2, 100, 3, 100));

    [GalleryPage("Survival/Out")]
    static SceneObject Lost() => Result(new(false, 27, 9, 400, 0, 15, 0, 100));

    /// <summary>
    /// Shows the end of a battle. The result is stored before a panel is switched on, so that the
    /// panel finds it, and the rank is recorded for a win and a loss alike.
    /// </summary>
    static SceneObject Result(SurvivalResult result) => ResultPages.Page(25, 0, 26, () =>
    {
        GAMESTATE.survivalSetting.type = PvPSurvivalType.Survival100;
        SurvivalGameManager.Result = result;
        _ = new SurvivalJoinCost(); // the day has begun
        SurvivalJoinCost.IncreaseMatchCount();
        ItemManager.SetTopSurvival1vs100(result.Rank);
        // The cast holds because the page is made in GamePlayMode.Survival; under another manager
        // it would throw.
        var battle = (SurvivalGameManager)GameManager.Instance;
        // The battle's own UI is hidden so that the result panel stands alone.
        battle.SurvivalManager.UISurvivalGame.Host.SetActive(false);
        (result.IsWin ? battle.uiWin : battle.uiLose).SetActive(true);
    }, GamePlayMode.Survival);

    /// <summary>
    /// The three types give three cases: a hundred has the master league on time, squads have it
    /// but not on time, and thirty has none. The time to the end, 15,129,000 ms, is 4 hours, 12
    /// minutes and 9 seconds.
    /// </summary>
    static SceneObject Entry(PvPSurvivalType type)
    {
        GAMESTATE.survivalSetting = new()
        {
            type = type, tillEndMs = 15_129_000, isMasterLeague = type != PvPSurvivalType.Survival30,
            onTimeMaster = type == PvPSurvivalType.Survival100, tillEndMs_Master = 200_000_000, tillNextMs_Master = 300_000_000,
        };
        UISurvivalPlayCost.Instance.Open();
        return new("Page");
    }
}
