/*
 * Builds the arena's home scene and the card that leads to it. Build makes the page, Fill draws
 * the stored run onto it, and Foot adds what fits the run's state: a countdown, or the buttons to
 * join, to play or give up, or to claim. Joining and claiming change the stored run and then load
 * the scene anew through Reload, instead of altering the page. Playing asks the server for a
 * match, and Rooms turns the answer into the list of rooms handed to the game flow.
 */
using static Torvane.PVPArenaControler;

namespace Torvane;

/// <summary>The arena between its matches: the prize so far in a ring of twelve lights, and the hearts that are left.</summary>
public sealed class UIArenaHome : Component, IFollowsPlayer
{
    internal const string Scene = "ArenaHome";

    const int Steps = 2, Step = 100, FirstRoom = 3000, LastRoom = 4999, LevelBefore = 8, Widened = 4;
    const float Ring = 226, Middle = 84;

    static readonly Look light = new() { Additive = 1 };

    public PlacePage page;

    /// <summary>
    /// Set by Foot only when the join button is drawn, and null in the other states.
    /// </summary>
    PriceButton join;

    /// <summary>Counts down to the next day.</summary>
    Label closed;

    static PlaceTab[] Tabs => [new("swords", "txt_arena") { Scene = Scene }, new("trophy", "btn_ranking", static () => ArenaLeaderBoard.Show())];

    /// <summary>
    /// The countdown shows only while no run is open. The twelfth win closes the arena, yet the
    /// card goes on showing the wins, with its sign at 1, until the prize is claimed.
    /// </summary>
    [Card(Shelf.Rivals, 40)]
    static PlaceCard Card() => new("txt_arena", ClickArena)
    {
        Picture = static () => new Icon("swords", 130), FromLevel = GAMESTATE.LEVEL_PVP_UNLOCK, WantsDuel = true,
        Line = static () => !ArenaLimitManage.IsCanPlay() && GetCurrentState() == ArenaState.Joinable ? ArenaLimitManage.Left.ToShortText()
            : GetCurrentState() == ArenaState.Joinable ? Text("txt_arena_line") : Text("txt_win_x", GetTotalWin()),
        Sign = static () => GetCurrentState() is ArenaState.WinFinish or ArenaState.LoseFinish ? 1 : 0,
    };

    static void ClickArena()
    {
        if (MatchSearch.CheckPlayCondition(LevelBefore, 0, isOfTwo: false))
            WaitScene.LoadScene(Scene);
    }

    [Scene(Scene)]
    internal static IEnumerable<SceneObject> Build()
    {
        var ui = new UIArenaHome();
        var page = new PlacePage(Tabs, "txt_arena", Text("txt_arena"), new IconButton("gift", ArenaRewardPopup.Show, 72), "red-space").Out(out ui.page);
        // Fill and Foot add to ui.page, which Out has set just above; called any earlier, they
        // would meet null.
        ui.Fill();
        yield return new Canvas("Arena") { ui, page }.Host;
        yield return new("Back") { new EventBackButton { type = EventBackButton.ArenaEntry } };
    }

    protected override void OnBegin()
    {
        if (GetCurrentState() == ArenaState.InProgess)
            SoundManager.instance.PlayMusic("BgmArena", true);
        else
            SoundManager.instance.PlayMenuMusicBg();
    }

    protected override void OnFrame()
    {
        // Foot creates this label only for a closed arena without an open run, and leaves it
        // empty; the text is written here frame by frame.
        if (closed == null)
            return;
        closed.Text = Text("txt_arena_closed", ArenaLimitManage.Left.ToShortText());
        if (!ArenaLimitManage.IsCanPlay())
            return;
        // Cleared before the reload, so that frames which still run until the scene changes do not
        // ask for it again.
        closed = null;
        Reload();
    }

    void Fill()
    {
        var (state, wins, reward) = (GetCurrentState(), GetTotalWin(), GetCurrentReward());
        var isIn = state != ArenaState.Joinable;
        page.Add(new Image("ui/glow", 900, 760, Ink.Gold.Fade(isIn ? 0.35f : 0.2f)) { Look = light }.At(0, 120));
        page.Add(new Label(isIn ? Text("txt_win_x", wins) : Text("txt_arena_about"), isIn ? 44 : 28, width: 620, height: 90, wrap: true) { Outline = 3 }
            .At(0, 400));
        for (var i = 0; i < MAX_TOTAL_WIN; i++)
        {
            // The lights start at the top and go clockwise, 30 degrees apart: i = 0 has the angle
            // π/2 and sits at (0, 310), i = 3 has the angle 0 and sits at (226, 84).
            var turn = MathF.PI / 2 - MathF.Tau * i / MAX_TOTAL_WIN;
            var isLit = isIn && i < wins;
            page.Add(new Image("ui/round", 76, 76, isLit ? null : Color.White.Fade(0.45f), isLit ? "gold" : null) { new Icon(isLit ? "check" : "swords",
                38, isLit ? Ink.OnGold : Ink.Dim) }
                .At(Ring * MathF.Cos(turn), Middle + Ring * MathF.Sin(turn)));
        }
        // In a run this is what the wins are worth now. Before one it is the best prize there is,
        // 10 crystals for twelve wins with three hearts.
        var prize = isIn ? reward : GetReward(MAX_TOTAL_WIN, Hearts);
        page.Add(RewardLook.Cell(prize.Kind, prize.Amount, 190).At(0, Middle));
        var hearts = new Row(18);
        for (var i = 0; i < Hearts; i++)
            hearts.Add(new Icon("heart", 76, !isIn || i < GetRemainHeart() ? null : Color.White.Fade(0.2f)));
        page.Add(hearts.At(0, -228));
        Foot(state, wins);
    }

    /// <summary>
    /// Refresh can come in any state, so a missing button is passed over. The cost is worked out
    /// afresh because it depends on the runs played today.
    /// </summary>
    void ShowPrice() => join?.Set("crystal", GetJoinCost(), GoldInapp.CheckCrystal(GetJoinCost()));

    /// <summary>The first run of a new day costs more than the last one of the day before.</summary>
    void IFollowsPlayer.Refresh() => ShowPrice();

    /// <summary>The golden button is always the next step.</summary>
    void Foot(ArenaState state, int wins)
    {
        switch (state)
        {
            // Being closed matters only to a player without a run; a finished run still reaches
            // the claim button below.
            case ArenaState.Joinable when !ArenaLimitManage.IsCanPlay():
                page.Add(new Label("", 30, Ink.Gold, 640, 90, wrap: true).At(0, -400).Out(out closed));
                break;
            case ArenaState.Joinable:
                page.Add(new PriceButton(Text("btn_join"), OnClickJoin, 420, 118, "gold").At(0, -424).Out(out join));
                ShowPrice();
                break;
            case ArenaState.InProgess:
                // A run in progress has at most 11 wins, so wins + 1 never passes twelve. With 11
                // wins and two hearts the next prize is 7 crystals.
                var next = GetReward(wins + 1, GetRemainHeart());
                page.Add(new Row(14) { new Label(Text("txt_with_next_win"), 26, Ink.Ice), RewardLook.Cell(next.Kind, next.Amount, 78) }.At(0, -300));
                page.Add(new PriceButton(Text("btn_play"), OnClickPlay, 400, 118, "gold").OnEnter().At(-110, -434).Out(out PriceButton play));
                play.Set("energy", ItemManager.costEnergyPVP, ItemManager.GetPVPEnergy() >= ItemManager.costEnergyPVP);
                page.Add(new SideButton(Text("btn_end_run"), OnClickLeave, 210, 100).At(220, -434));
                break;
            // Takes both finished states, twelve wins and no hearts left.
            default:
                page.Add(new MainButton(Text("btn_claim"), OnClickClaim, 420, 118).OnEnter().At(0, -424));
                break;
        }
    }

    public void OnClickJoin()
    {
        if (!MatchSearch.CheckPlayCondition(LevelBefore + 1, 0, isOfTwo: false))
            return;
        if (!JoinArena())
        {
            UIDialogBuyItem.ShowNotEnoughCrystal(GetJoinCost());
            return;
        }
        // JoinArena has by now taken the crystals and stored a new run with no wins and three
        // hearts, so the reloaded scene offers the play button.
        AnalysticManager.PlayMode(ModePlay.PvPArena, 1);
        Reload();
    }

    /// <summary>
    /// Giving up is an early claim: after a yes the run ends and pays for the wins so far, for
    /// instance 5000 gold for four.
    /// </summary>
    public void OnClickLeave() => DialogConfirm.Show(Text("txt_arena_leave_msg"), OnClickClaim, static () => { });

    /// <summary>
    /// Claim calls Reload only once the present has been seen, and not at all if no run is open.
    /// </summary>
    public void OnClickClaim() => Claim(Reload);

    public void OnClickPlay()
    {
        if (!MatchSearch.CheckEnergy() || !RoomManager.CheckConnection())
            return;
        WaitScene.ShowLoading();
        ItemManager.BlockRecieptNot();
        ItemManager.pvpMode = PvPMode.PVPArena;
        (ItemManager.isJoiningArena, ItemManager.backWhileJoiningArena) = (true, false);
        ZelClientLib.RequestMananger.PvPArenaMatching(GetTotalWin(), GetRemainHeart(), ItemManager.combatPower, PVPDifficultController.Instance.WinPoint,
            PVPFeeManager.VirtualAmount(), static reply =>
        {
            WaitScene.HideLoading();
            var isAnswered = reply.status == Reply.OK;
            // When Told returns true the search ends here, and the joining flag set above has to
            // be taken back.
            if (isAnswered && MatchSearch.Told(reply))
            {
                ItemManager.isJoiningArena = false;
                return;
            }
            var config = PvPGameConfig.CreateGameConfig(2, 0, BetType.Crystal, "", PVPType.PVPArena, 5);
            // A failed request does not stop the search; it goes on with -1 as the only filter.
            config.roomFilters = isAnswered ? Rooms(reply.idx, PvpConfig.instance.dRPA) : [-1];
            PvPGameFlowHandler.Instance.SetPhotoEventCallback(PVPMode.PVPSingle);
            PvPGameFlowHandler.Instance.QuickPlay(config);
        });
    }

    static void Reload() => WaitScene.LoadScene(Scene);

    /// <summary>The own room again between those that are further away, then its neighbours and theirs.</summary>
    /// <param name="widened">How many neighbours, by kind of match.</param>
    internal static int[] Rooms(int own, IReadOnlyList<int> widened)
    {
        // Rooms below 3000 are left to the common widening; the steps of a hundred below serve
        // only the arena's own range.
        if (own < FirstRoom)
            return MatchSearch.Widen(PVPType.PvP1vs1, own, widened);
        List<int> rooms = [own];
        // From 3500 this gives 3500, 3400, 3600, 3500, 3300, 3700, 3500.
        for (var step = 1; step <= Steps; step++)
            AddBoth(own - Step * step, own + Step * step);
        // A null list or a missing fifth entry skips this loop. An entry of 1 adds, from 3500:
        // 3499, 3501, 3500, 3399, 3601, 3500, 3299, 3701, 3500.
        for (var near = 1; near <= widened?.ElementAtOrDefault(Widened); near++)
            for (var step = 0; step <= Steps; step++)
                AddBoth(own - near - Step * step, own + near + Step * step);
        return [.. rooms];

        // Each side is dropped by itself when it leaves 3000 to 4999, while the own room is added
        // regardless. From 3050 a step of 100 adds only 3150 and 3050.
        void AddBoth(int below, int above)
        {
            if (below >= FirstRoom)
                rooms.Add(below);
            if (above <= LastRoom)
                rooms.Add(above);
            rooms.Add(own);
        }
    }
}
