/*
 * Runs the way into a survival match: the door page, its prize row, and the checks and payment
 * choice before a join. Show fetches the schedule first and opens the page on a good reply, since
 * Build and OnBegin read the setting it brings. Claims refill the prize row in place, while
 * changes in what the page offers hide it and go through Show again. Enter and EnterForVideo also
 * serve the squad popup: they check energy and connection, leave the chosen payment in static
 * state, and join after the popup has hidden.
 */
namespace Torvane;

/// <summary>The door to survival: the wall of those one will meet, the day's best place with its prizes, and what the next match costs.</summary>
public sealed class UISurvivalPlayCost : SingletonPopup<UISurvivalPlayCost>
{
    const string Tab = "btn_survival";
    /// <summary>
    /// Both goals are tested with &gt;=, so a count beyond them still earns the prize, while
    /// AddGoal caps what is shown: 12 days read as 10/10.
    /// </summary>
    const int DaysForPrize = 10, MasterWins = 2;
    const float Foot = 28; // it has no other tabs

    public PlacePage page;
    public Row prizes;
    public Label txtFreeTurn;

    internal override Action Anew => Show;

    static SurvivalSetting Setting => GAMESTATE.survivalSetting;

    /// <summary>
    /// Line and Sign are functions, so the card can ask for them again as time and prizes change.
    /// Sign adds up: two waiting prizes and a due day prize make 3.
    /// </summary>
    [Card(Shelf.Rivals, 40)]
    static PlaceCard Card() => new(Tab, Show)
    {
        Picture = static () => new Icon("skull", 124),
        Line = static () => Setting.Left > TimeSpan.Zero ? $"{SurvivalSetting.Name}  {Setting.Left.ToShortText()}" : Text("txt_survival_30"),
        FromLevel = GAMESTATE.LEVEL_PVP_UNLOCK, WantsDuel = true, Sign = static () => SurvivalPrize.Waiting + (IsDayPrizeDue ? 1 : 0) + (IsMasterPrizeDue ? 1 : 0),
    };

    /// <summary>Which kind of room is open is asked anew: it changes at midnight.</summary>
    public static void Show()
    {
        // Offline, nothing is requested and the loading screen does not come up.
        if (!RoomManager.CheckConnection())
            return;
        WaitScene.ShowLoading();
        PavoRequestBehaviour.RequestPvPSetting(schedule =>
        {
            // Hidden before the status is looked at, so a failed request does not leave the
            // loading screen standing.
            WaitScene.HideLoading();
            if (schedule.status != Reply.OK)
            {
                ToastManager.Show(Text("msg_check_internet"));
                return;
            }
            // The schedule must be taken in before Open, because Build reads the kind of room, its
            // size and its prizes from the setting.
            HomeController.TakeSchedule(schedule);
            Instance.Open();
        });
    }

    /// <param name="goldButton">Pays with gold where that is possible.</param>
    public void ClickJoinRoom(bool goldButton) => Enter(this, goldButton, SurvivalHomeManager.SendJoinCmd);

    /// <summary>A free match begins at once; else he chooses how to pay.</summary>
    public void ClickQuickSquad()
    {
        if (new SurvivalJoinCost().GetBetAmount() == 0)
            Enter(this, false, SurvivalHomeManager.SendQuickJoinSquad);
        else
            Hide(static () => UiPlaySurvivalGame.Show(isQuickPlay: true));
    }

    public void ClickWatchVideo() => EnterForVideo(this, SurvivalHomeManager.SendJoinCmd);

    /// <summary>The price is only taken when the match begins. Here it is seen whether there is enough.</summary>
    internal static void Enter(BasePopup door, bool goldButton, Action join)
    {
        // Energy is asked for even when the match is free. A failed check returns before Hide, so
        // the popup stays open.
        if (!MatchSearch.CheckEnergy() || !RoomManager.CheckConnection())
            return;
        var cost = new SurvivalJoinCost();
        // A static mark that outlives this call. It is written on each entry, also with false, so
        // an earlier choice of gold does not cling to the next match.
        SurvivalJoinCost.ClickGoldButton = goldButton;
        // The golden-priced button means the second price in gold. The other one takes its
        // currency from GetBetType, which is why the test below looks at the type and not at the
        // button.
        var (price, type) = goldButton ? (cost.GetSecondChoiseBet(), BetType.Gold) : (cost.GetBetAmount(), SurvivalJoinCost.GetBetType());
        // The balance is checked once the popup has hidden, so a shortage dialog takes its place
        // instead of lying over it. A type other than gold or crystal joins without a balance
        // check.
        door.Hide(() =>
        {
            if (type == BetType.Gold && !GoldInapp.CheckGold(price))
                UIDialogBuyItem.CallShowGoldEnough(price);
            else if (type == BetType.Crystal && !GoldInapp.CheckCrystal(price))
                UIDialogBuyItem.ShowNotEnoughCrystal(price);
            else
                join();
        });
    }

    internal static void EnterForVideo(BasePopup door, Action join)
    {
        if (!MatchSearch.CheckEnergy() || !RoomManager.CheckConnection())
            return;
        AnalysticManager.VideoPopupClick(PlacementName.Survival);
        // Watched is an iterator: calling it here runs none of its body. The marks, the hiding and
        // the join wait until RewardVideo.Play steps through it.
        RewardVideo.Play(PlacementName.Survival, Watched());

        IEnumerator<Wait> Watched()
        {
            yield return Wait.Frame;
            AnalysticManager.VideoWatched(PlacementName.Survival);
            (GameContext.Instance.videoFreePlay, SurvivalJoinCost.ClickGoldButton) = (true, false);
            // Both payment marks are set by now, so join finds the video noted and gold switched
            // off.
            door.Hide(join);
        }
    }

    protected override Element Build()
    {
        var cost = new SurvivalJoinCost();
        var isSquad = SurvivalSetting.IsSquad;
        page = new PlacePage([new("skull", Tab)], Tab, Text(Tab),
            Setting.Left > TimeSpan.Zero ? new CountdownPill("", 190) { Left = static () => Setting.Left } : null, "red-space")
        {
            new Label(SurvivalSetting.Name, 40) { Outline = 3, Capitals = true }.Pin(0.5f, 1).At(0, -166),
            Masters(),
            new IconButton("help", ClickHelp, 52).Pin(1, 1).At(-14, -174),
            Everybody().Pin(0.5f, 1).At(0, -232),
            new Label(SurvivalSetting.About, 22, width: 660, height: 60, wrap: true) { Outline = 2 }.Pin(0.5f, 0).At(0, Foot + 294),
            new Label(Free(cost), 23, Ink.Ice, 560, 34).Pin(0.5f, 0).At(0, Foot + 256).Out(out txtFreeTurn),
            new IconButton("plus", ClickMoreFree, 44).Pin(1, 0).At(-22, Foot + 252).Hidden(HasMoreFree),
            new Tile(684, 112)
            {
                new Label(Text("txt_daily_top_survival", SurvivalJoinCost.MatchCount > 0 ? $"#{SurvivalPrize.Best(Setting.type)}" : "-"),
                    23, Ink.Ice, 200, 70, Align.Left, wrap: true)
                    .Pin(0, 0.5f).At(20, 0),
                new Row(10).Out(out prizes).Pin(1, 0.5f).At(-14, 0),
            }.Pin(0.5f, 0).At(0, Foot + 138),
        };
        // Has to follow the page's initializer, which is what assigns the prizes row.
        FillPrizes();
        // A squad room gets no row of payment ways here: quick play goes straight in when free,
        // and otherwise both buttons lead to UiPlaySurvivalGame, where the payment is chosen.
        if (isSquad)
        {
            var quick = new PriceButton(Text("btn_play"), ClickQuickSquad, 334, 112, "gold");
            SetPrice(quick, "crystal", cost.GetBetAmount());
            page.Add(new Row(14)
            {
                quick,
                new SideButton(Text("title_squad"), () => Hide(static () => UiPlaySurvivalGame.Show(isQuickPlay: false)), 334, 112, "friends"),
            }.Pin(0.5f, 0).At(0, Foot + 14));
        }
        else
            page.Add(Ways(cost, () => ClickJoinRoom(false), () => ClickJoinRoom(true), ClickWatchVideo).Pin(0.5f, 0).At(0, Foot + 14));
        return page;
    }

    /// <summary>The masters' league is on, or comes again: a bright crown, or a dim one.</summary>
    static Row Masters()
    {
        if (!Setting.isMasterLeague)
            return null;
        // The remaining milliseconds are fixed to a moment once, so the label can count down by
        // the clock. With 3,600,000 ms left at 12:00 the moment is 13:00, and at 12:20 the label
        // has 40 minutes to show.
        var turns = TimeFromToGoogle.UtcNow.AddMilliseconds(UntilMasters);
        var row = new Row(4)
        {
            new IconButton("crown", static () => UIMasterLeague.Show(), 52, Setting.onTimeMaster ? null : Ink.Dim),
            new Label("", 20, Ink.Ice, 140, 52, Align.Left, wrap: true) { Outline = 2 }
                .Live(() => Text(Setting.onTimeMaster ? "txt_end_in" : "txt_opens_in", (turns - TimeFromToGoogle.UtcNow).ToShortText())),
        };
        row.Pin(0, 1).At(14, -174);
        return row;
    }

    /// <summary>
    /// Milliseconds to the league's next change: its end while it is on, its next opening
    /// otherwise.
    /// </summary>
    static long UntilMasters => Setting.onTimeMaster ? Setting.tillEndMs_Master : Setting.tillNextMs_Master;

    /// <summary>When a room or the masters' league closes or opens, or the free matches come back, the page begins anew.</summary>
    protected override void OnBegin()
    {
        var untilFree = SurvivalJoinCost.GetRemainFreeTurnTime().TotalMilliseconds;
        // The nearest change ahead wins. Values of zero or less are dropped, and when none remains
        // DefaultIfEmpty yields 0, so no reload is planned.
        var turn = new[] { Setting.tillEndMs, Setting.isMasterLeague ? UntilMasters : 0, untilFree }.Where(static left => left > 0).DefaultIfEmpty().Min();
        // One second more puts the reload past the change and not right on it: 30,000 ms give 31
        // seconds.
        if (turn > 0)
            After((float)turn / 1000 + 1, () => Hide(Show));
        // A new cost is made each second, so the text follows both the count of free matches and
        // the time until they return.
        Every(1, 1, () => txtFreeTurn.Text = Free(new()));
    }

    /// <summary>The ways to pay: the golden button, and beside it gold or a video where these are taken too.</summary>
    internal static Row Ways(SurvivalJoinCost cost, Action pay, Action payGold, Action watch)
    {
        var (price, gold) = (cost.GetBetAmount(), cost.GetSecondChoiseBet());
        // Gold goes before video, and a video counts when the cost allows it and one is ready.
        // With another way the main button shrinks from 460 to 370 to leave room for the 290
        // beside it.
        var hasOther = gold > 0 || cost.IsSecondChoiseWatchVideo && RewardVideo.IsReady;
        var row = new Row(14);
        row.Add(new PriceButton(Text("btn_play"), pay, hasOther ? 370 : 460, 112, "gold").Out(out PriceButton main));
        SetPrice(main, "crystal", price);
        if (gold > 0)
        {
            row.Add(new PriceButton(Text("btn_play"), payGold, 290, 112).Out(out PriceButton play));
            SetPrice(play, "gold", gold);
        }
        else if (hasOther)
        {
            row.Add(new SideButton(RewardVideo.Word(), watch, 290, 112, RewardVideo.Sign));
            AnalysticManager.VideoPopupShow(PlacementName.Survival);
        }
        return row;
    }

    /// <summary>Every match takes energy, the free ones too.</summary>
    static void SetPrice(PriceButton way, string currency, int price)
    {
        const int Energy = ItemManager.costEnergyPVP;
        // At price 0 the energy itself becomes the price, and having enough is judged by it.
        // Otherwise it is judged by the currency's balance, and energy is added as a second cost.
        if (price == 0)
            way.Set("energy", Energy, ItemManager.GetPVPEnergy() >= Energy);
        else
        {
            way.Set(currency, price, GoldInapp.Balance(currency) >= price);
            way.AddEnergy(Energy);
        }
    }

    static string Free(SurvivalJoinCost cost) => cost.Free > 0 ? Text("txt_survival_turn_left", cost.Free)
        : Text("txt_survival_free_turn", SurvivalJoinCost.FreeTomorrow, SurvivalJoinCost.GetRemainFreeTurnTime().ToShortText());

    static SurvivalWall Everybody()
    {
        var size = SurvivalSetting.Size;
        var wall = new SurvivalWall(size, 700);
        // The player comes first and the others fill up the rest: a size of 100 takes 99 people.
        // Should People.All hold fewer, the list is shorter, but the wall is still told the full
        // size.
        wall.Show([SurvivalManager.GetSuvivalUserInfo(), .. People.All.Take(size - 1).Select(static person => new PvPSurvivalUser
        {
            id = person.Id, avaOff = person.Avatar,
        })],
            size);
        return wall;
    }

    void FillPrizes()
    {
        // FillPrizes also runs after a claim, so the old cells go first. DestroyNow matters: the
        // loop ends when Count reaches zero, so a cell must leave the row at once.
        while (prizes.Transform.Count > 0)
            prizes.Transform[0].Host.DestroyNow();
        foreach (var prize in SurvivalPrize.Of(Setting.type))
        {
            // The cell pictures the first gift of the pack, and its amount is then overwritten
            // with the place that wins it.
            var gift = PackTable.Read(prize.Gifts)[0];
            var cell = RewardLook.Cell(gift.Kind, gift.Amount, CellSize);
            cell.amount.Text = $"#{prize.Place}";
            cell.Chosen = prize.IsClaimed;
            cell.Clicked = () => SurvivalPrize.Claim(Setting.type).Show(FillPrizes);
            cell.TakesPresses = prize.IsClaimable;
            if (prize.HasEgg)
                cell.Add(new Image("events/gift-box", CellSize * 0.42f, CellSize * 0.42f).Pin(0, 1).At(-4, 4));
            prizes.Add(prize.IsClaimable ? cell.WithBadge(1) : cell);
        }
        AddGoal(TypeRewardAll.ZAROZED_CHEST, ItemManager.GetDayOfTop1(), DaysForPrize, IsDayPrizeDue, ClickRewarDayTop1);
        if (Setting.isMasterLeague)
            AddGoal(TypeRewardAll.RANDOM_EVOLVE_STONE, ItemManager.GetTop1Master(), MasterWins, IsMasterPrizeDue, ClickRewarTop1Master);
    }

    /// <summary>
    /// A full goal may still take no press: a claimed master prize can read 2/2, but it is no
    /// longer due.
    /// </summary>
    void AddGoal(TypeRewardAll kind, int done, int goal, bool isDue, Action claim)
    {
        var cell = RewardLook.Cell(kind, 1, CellSize);
        cell.amount.Text = $"{Math.Min(done, goal)}/{goal}";
        cell.Clicked = claim;
        cell.TakesPresses = isDue;
        prizes.Add(isDue ? cell.WithBadge(1) : cell);
    }

    /// <summary>
    /// The master league adds one more goal to the row, so the cells are made smaller to fit.
    /// </summary>
    static float CellSize => Setting.isMasterLeague ? 62 : 74;

    static bool IsDayPrizeDue => ItemManager.GetDayOfTop1() >= DaysForPrize;

    /// <summary>
    /// Unlike the day count, which a claim sets back to 0, the count of master wins stays and a
    /// separate mark records the claim.
    /// </summary>
    static bool IsMasterPrizeDue => ItemManager.GetTop1Master() >= MasterWins && ItemManager.GetClaimTop1Master() == 0;

    public void ClickRewarTop1Master() => ClaimMasterPrize().Show(FillPrizes);

    /// <summary>Two first places among the masters bring stones.</summary>
    public static Present ClaimMasterPrize()
    {
        // The present is returned even when nothing is due, merely empty, so callers can go on to
        // Show without a null check.
        var present = new Present(TransactionSource.PVPSurvival, DetailSource.Event);
        if (IsMasterPrizeDue)
        {
            // Marked before giving, so a second call finds nothing due.
            ItemManager.SetClaimTop1Master(1);
            present.Give(TypeRewardAll.STONE_RANDOM, Setting.type == PvPSurvivalType.Survival100 ? 3 : 2);
        }
        return present;
    }

    /// <summary>Ten days on the first place bring a golden chest.</summary>
    public void ClickRewarDayTop1()
    {
        if (!IsDayPrizeDue)
            return;
        // The count starts over, and days beyond the goal are not carried on: 12 becomes 0, not 2.
        ItemManager.SetDayOfTop1(0);
        var present = new Present(TransactionSource.PVPSurvival, DetailSource.Event);
        UpdateProfileBehaviour.OnSurvivalTop10Days(present.Token);
        present.Give(TypeRewardAll.ZAROZED_CHEST, 1);
        present.Show(FillPrizes);
    }

    static bool HasMoreFree => MonthlySubscriptionManager.BenefitData.SurvivalTurnBonus > 0;

    /// <summary>The monthly packs bring more free matches a day.</summary>
    public void ClickMoreFree() => UIMonthlySubscription.Show(() =>
    {
        // Whether the plus button is hidden is settled in Build, so a newly gained bonus needs the
        // page built again.
        if (HasMoreFree)
            Hide(Show);
    });

    /// <summary>The rule, and what the row of prizes is for.</summary>
    public static void ClickHelp() =>
        DialogConfirm.Show(Text(() => $"{SurvivalSetting.About}\n\n{Text("txt_survival_days", Text("txt_chest_zarozed"))}"), title: Text(Tab));
}
