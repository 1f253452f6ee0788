/*
 * Shows the week's mission and lets the player claim steps and big gifts or buy the pass. Progress
 * and claims live in OnlineQuestManager; the popup remembers only the chosen line and the week it
 * has drawn. Show renews the week if it is due, picks a tab, fills the page and opens it. Tab
 * changes, successful claims, a finished purchase and a new week all lead to SetInfoQuest, which
 * redraws everything from the manager and needs the parts that Build creates.
 */
namespace Torvane;

/// <summary>The torvane mission: a tab for each line with its four steps, the big gifts of the week, and the pass that doubles all of it.</summary>
public class UIOnlineQuest : SingletonPopup<UIOnlineQuest>
{
    /// <summary>
    /// One product id serves both the price on the button and the purchase, so they name the same
    /// product.
    /// </summary>
    const string TabName = "btn_mission", Pass = "battlepass9993";
    const float GiftSize = 94;

    public TabBar tabs;
    public MissionRow[] itemQuest = [];
    public ItemCell[] listGift = [];
    public MainButton btnBuyInapp;
    public IconButton btnMatrix;

    readonly Label[] txtTotalComplete = new Label[2];
    TypeBattleQuest typeQuestSelect;
    PlacePage page;
    Label txtPass;
    Badge matrixSign;
    DateTime shownWeek;

    [Tab(Place.Rewards, 40)]
    static PlaceTab Tab() => new("target", TabName, Show) { FromLevel = OnlineQuestManager.FromLevel, Sign = static () => OnlineQuestManager.Waiting };

    /// <summary>
    /// The cast keeps the fraction in Progress: 4 of 16 steps give 0.25, where whole numbers would
    /// stay at 0 until the end.
    /// </summary>
    [Card(Shelf.Rewards, 20)]
    static PlaceCard Card() => new(TabName, Show)
    {
        FromLevel = OnlineQuestManager.FromLevel, Icon = "target", Palette = "epic", Sign = static () => OnlineQuestManager.Waiting,
        Line = static () => $"{OnlineQuestManager.Complete}/{OnlineQuestManager.AllSteps}",
        Progress = static () => OnlineQuestManager.Complete / (float)OnlineQuestManager.AllSteps, Left = static () => OnlineQuestManager.Left,
    };

    [Tests("Torvane mission")]
    static (string, Action)[] Tests() =>
        [.. Lines.Select(static type => ($"{Text("mission_line_" + (int)type)} +1000", (Action)(() => OnlineQuestManager.Count(type, 1000)))),
            ("A new week", OnlineQuestManager.ResetAll)];

    internal override Action Again => Show;

    static TypeBattleQuest[] Lines => OnlineQuestManager.Lines;

    /// <summary>On the last line with something to claim.</summary>
    public static void Show()
    {
        // Must come before the choice of tab, since a new week clears the progress that the choice
        // rests on.
        OnlineQuestManager.UpdateSeason();
        // The search gives -1 when nothing waits, and Max turns that into the first tab.
        Instance.tabs.Open(Math.Max(0, Array.FindLastIndex(Lines, static type => WaitingIn(type) > 0)));
        _instance.SetInfoQuest();
        _instance.Open();
    }

    protected override Element Build()
    {
        itemQuest = [.. Enumerable.Range(0, OnlineQuestManager.Steps).Select(_ => new MissionRow(ClickClaim, ClickGoQuest))];
        var rows = new Column(8);
        foreach (var row in itemQuest)
            rows.Add(row);
        // Has to exist before the page is put together, because Gifts writes each cell into it at
        // the gift's number less one.
        listGift = new ItemCell[OnlineQuestManager.Gifts];
        return page = new PlacePage(Place.Rewards, TabName, Text("title_mission"), new CountdownPill("", 172) { Left = static () => OnlineQuestManager.Left })
        {
            new TabBar(MissionRow.Width, [.. Lines.Select(static type => Text("mission_line_" + (int)type))], _ => SetInfoQuest(), height: 64).At(0, 438)
                .Out(out tabs),
            rows.Pin(0.5f, 1).At(0, -246),
            new Panel(MissionRow.Width, 172)
            {
                Gifts(0, 5, 6).Pin(0, 0.5f).At(20, 0),
                Gifts(1, 1, 2, 3, 4).Pin(1, 0.5f).At(-20, 0),
            }.At(0, -228),
            new MainButton("", ClickBuyInapp, 380, icon: "credit").Costs(Pass).At(0, -434).Out(out btnBuyInapp),
            new IconButton("matrix", ClickGoMatrix, 96).WithTip(Text("tab_matrix")).WithBadge(0, out matrixSign).Out(out btnMatrix),
            new Label(Text("txt_mission_pass"), 22, Ink.Ice, 660, 32).At(0, -346).Out(out txtPass),
        };
    }

    /// <summary>The gifts of half of the steps, and those of all.</summary>
    Sheet Gifts(int group, params int[] numbers)
    {
        var row = new Row(8);
        foreach (var gift in numbers)
        {
            // The picture is only a placeholder: SetInfoQuest sets the real one, as the skin
            // behind gifts 2 and 5 can change with the week. Each pass of the loop has its own
            // number, so each click claims its own gift.
            var cell = listGift[gift - 1] = new("gift", OnlineQuestManager.GiftOf(gift).Amount, size: GiftSize, clicked: () => ClickGift(gift));
            // SetInfoQuest finds the padlock by this name. Gifts that are free of the pass have
            // none, so the search there must bear a null.
            if (OnlineQuestManager.NeedsPass(gift))
                cell.Add(new Icon("lock", 30, Ink.Gold).Pin(1, 1).At(8, 8).Named("Lock"));
            if (gift is 2 or 5)
                cell.Add(new Icon("piece", 28).Pin(0, 1).At(-4, 4));
            row.Add(cell);
        }
        row.Rebuild();
        return new Sheet("Gifts") { new Label("", 24, Ink.Gold, row.Rect.Width, 34).Pin(0.5f, 1).Out(out txtTotalComplete[group]), row.Pin(0.5f, 0) }
            .Sized(row.Rect.Width, GiftSize + 44);
    }

    /// <summary>The next week may begin while the page is open.</summary>
    protected override void OnFrame()
    {
        // SetInfoQuest stores the new end, so a change costs one redraw and not one in each frame.
        if (OnlineQuestManager.End != shownWeek)
            SetInfoQuest();
    }

    public void SetInfoQuest()
    {
        shownWeek = OnlineQuestManager.End;
        typeQuestSelect = Lines[tabs.Selected];
        for (var step = 0; step < itemQuest.Length; step++)
            itemQuest[step].Show(typeQuestSelect, step);
        // Counts all lines, not just the open one, because a claim empties them all.
        for (var i = 0; i < Lines.Length; i++)
            tabs.badges[i].Count = WaitingIn(Lines[i]);
        var (complete, all) = (OnlineQuestManager.Complete, OnlineQuestManager.AllSteps);
        // Group 0 holds the gifts for half of the steps, so its count stops there: with 11 of 16
        // done it reads 8/8, and the other 11/16.
        txtTotalComplete[0].Text = $"{Math.Min(complete, all / 2)}/{all / 2}";
        txtTotalComplete[1].Text = $"{complete}/{all}";
        for (var gift = 1; gift <= listGift.Length; gift++)
        {
            var (cell, look, isReady) = (listGift[gift - 1], RewardLook.Of(OnlineQuestManager.GiftOf(gift).Kind), OnlineQuestManager.IsGiftReady(gift));
            (cell.icon.Picture, cell.Tier) = (look.Icon, look.Tier);
            cell.Chosen = OnlineQuestManager.IsGiftClaimed(gift);
            cell.icon.Tint = cell.frame.Tint = Color.White.Fade(isReady || cell.Chosen ? 1 : 0.6f);
            cell.Transform.Find("Lock")?.Host.SetActive(!OnlineQuestManager.HasPass);
            // Ends the pulse of an earlier redraw and restores the size; otherwise a claimed gift
            // would go on pulsing or stay enlarged.
            Tweens.Stop(cell.Transform);
            cell.Transform.LocalScale = new(1);
            if (isReady)
                cell.Transform.ScaleTo(1.08f, 0.5f).With(Ease.InOutSine).BackAndForth().Unscaled();
        }
        btnBuyInapp.Host.SetActive(!OnlineQuestManager.HasPass);
        txtPass.Host.SetActive(!OnlineQuestManager.HasPass);
        // With the pass the buy button is hidden, and this one moves into the middle.
        btnMatrix.At(OnlineQuestManager.HasPass ? 0 : 280, -434);
        matrixSign.Count = MatrixBoard.FreeRuns;
        page.foot.ShowSigns();
    }

    /// <summary>Takes what waits in the other lines, too.</summary>
    public void ClickClaim()
    {
        if (OnlineQuestManager.ClaimAll())
            SetInfoQuest();
    }

    /// <summary>Claims a big gift, or tells what it is.</summary>
    public void ClickGift(int gift)
    {
        // ClaimGift checks and takes in one call; a false leaves the gift as it was, so the click
        // only explains it.
        if (OnlineQuestManager.ClaimGift(gift))
            SetInfoQuest();
        else
            UIItemInfo.Show(OnlineQuestManager.GiftOf(gift).Kind);
    }

    public void ClickGoQuest()
    {
        // A boss counts once a week, so the way leads to the lowest number not yet counted, or 0
        // when none is left.
        if (typeQuestSelect == TypeBattleQuest.BOSS_QUEST)
            ItemManager.levelBossQuest = OnlineQuestManager.GetBossCanPlay();
        // Lines holds only types for which QuestWay.Of finds a way, so the result is not null
        // here.
        QuestWay.Of(OnlineQuestManager.PlaceOf(typeQuestSelect)).Press();
    }

    /// <summary>Where the tickets of the steps are good, and the rest of the skin's pieces.</summary>
    public void ClickGoMatrix() => QuestWay.Tab(Place.Chests, "tab_matrix").Press();

    /// <summary>
    /// The answer may come after the popup is gone, hence the check that it is alive. The redraw
    /// then goes by HasPass.
    /// </summary>
    public void ClickBuyInapp() => InAppManager.PurchaseProduct(Pass, 1, IapStatus.TorvanePass, purchase =>
    {
        if (purchase.success && this.Alive())
            SetInfoQuest();
    });

    /// <summary>
    /// Can count steps behind the one in play: with the pass just bought, two steps claimed and the
    /// third unfinished, it gives 2.
    /// </summary>
    static int WaitingIn(TypeBattleQuest type) => Enumerable.Range(0, OnlineQuestManager.Steps).Count(step => OnlineQuestManager.IsReady(type, step));
}
