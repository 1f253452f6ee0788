/*
 * Buys packs from a local server and checks that credit, goods and VIP points agree after a
 * purchase, a refusal, a lost answer, a kill or a jump of the clock. The constructor gives 500 of
 * credit and opens the store, and the expected sums start from there. Buy asks and confirms as a
 * player would, while some tests call the store directly to hear its answer or to stop halfway.
 * Restart brings the game back from its files and opens the store again, so what is read
 * afterwards is what was kept.
 */
namespace Torvane;

public sealed class StoreTests : IDisposable
{
    /// <summary>
    /// The pack number that belongs to missile10: ten bombs for 199 of credit, which leaves 301 of
    /// 500.
    /// </summary>
    const int Bombs = 104;

    readonly TestGame game = new();

    public StoreTests()
    {
        Credit.Have(500);
        Open();
    }

    public void Dispose() => game.Dispose();

    static int Vip => DecodeData.Get(GAMESTATE.VIP_POINT);

    void Open()
    {
        // Set at each opening, so a test that replaced the server gets the answering one back with
        // its next restart.
        Web.Server = LocalWorld.Answer;
        InAppManager.Visit();
        // The answer to the visit comes in while the game steps. Without these frames the credit
        // would be read too early.
        game.Step(2);
    }

    /// <summary>As a player does: he is asked, and says yes.</summary>
    void Buy(string product = "missile10", int pack = Bombs, IapStatus family = IapStatus.BuyItem)
    {
        // This only puts the question. Nothing is paid until the yes button is pressed.
        InAppManager.PurchaseProduct(product, pack, family);
        game.Press(DialogConfirm.Instance.YesButton);
    }

    /// <summary>The program is gone, and comes back.</summary>
    void Restart(bool isKilled)
    {
        if (isKilled)
            StoreFile.Finish(); // what is half written counts for nothing, and a test must know which
        game.Restart(isKilled);
        Open();
        // Brings the static bomb count up to date, since tests read it straight after a restart.
        ItemManager.UpdateNumBoom(true);
    }

    [Fact]
    public void A_pack_is_paid_with_credit_and_earns_VIP_points()
    {
        Buy();
        game.Step(3);
        Assert.Equal((10, 301, 2, 1), (ItemManager.numBoom, InAppManager.Credit, Vip, DecodeData.Get(GAMESTATE.VIP)));
        Assert.True(UIRewardAll.IsShowing());
    }

    [Fact]
    public void Credit_is_not_won_back_by_a_file_of_an_earlier_game_or_a_world_that_has_forgotten()
    {
        // A file from an earlier game claims 500 of credit. After the purchase and a restart the
        // balance must still be 301, and no dialog may complain.
        Files.Write("world.json", """{"Purse":{"credit":500,"day":"2026-01-01T00:00:00"}}""");
        Buy();
        game.Step(3);
        Restart(isKilled: false);
        Assert.Equal((301, false), (InAppManager.Credit, DialogConfirm.hasInstance));

        // Now the world is lost twice over, as a file and as the copy in the saved data. The
        // credit stays at 301 and the player is told.
        Files.Delete("world.json");
        WKEncryptedData.encData.world = null;
        Restart(isKilled: false);
        Assert.Equal((301, GameText.Text("msg_world_lost")), (InAppManager.Credit, DialogConfirm.Instance.textContent.Text));
    }

    /// <summary>Up to level 4 the game begins on the map, and after a victory that was cut off on its result. Both lead on without the home screen.</summary>
    [Theory, InlineData(3, "", "ChoseLevel"), InlineData(14, "14 0", "Level")]
    public void Who_does_not_begin_at_home_has_his_credit_too(int level, string won, string screen)
    {
        DecodeData.Set(GAMESTATE.LEVEL, level);
        WKEncryptedData.SetString("WonLevel", won);
        game.Restart(isKilled: false);
        // The server is set by hand and Open is not called, so the credit has to arrive on the way
        // that the game itself takes from its start scene.
        Web.Server = LocalWorld.Answer;
        Scenes.Load("Start");
        game.RunUntil(() => Scenes.Current == screen, 20);
        game.Run(1);
        Assert.Equal((screen, 500), (Scenes.Current, InAppManager.Credit));
    }

    [Fact]
    public void Each_day_brings_credit_once_wherever_the_clock_has_been()
    {
        var day = 0;
        MachineClock.Elapsed = () => TimeSpan.FromDays(day).TotalSeconds + Time.Real;
        // Each pair is a day and the credit after it. Days 1 and 400 bring 100 each, going back to
        // 1 brings nothing, yet day 2 still pays although 400 was seen before. A repeated day
        // gives nothing, so the days are told apart one by one and not by the latest.
        foreach (var (next, credit) in new[] { (1, 600), (400, 700), (1, 700), (2, 800), (400, 800), (2, 800), (3, 900) })
        {
            day = next;
            InAppManager.Visit();
            game.Step(2);
            Assert.Equal(credit, InAppManager.Credit);
        }
    }

    [Fact]
    public void Who_has_too_little_credit_or_changes_his_mind_keeps_what_he_has()
    {
        PurchaseCallBack? heard = null;
        InAppManager.PurchaseProduct("missile10", Bombs, IapStatus.BuyItem, answer => heard = answer);
        // Going back counts as a cancel, which the answer tells apart from a purchase that failed
        // for lack of credit.
        game.PressBack();
        Assert.Equal(new(false, cancel: true), heard);

        InAppManager.PurchaseProduct("crystal7", 111, IapStatus.BuyItem, answer => heard = answer);
        // The refusal is heard before the game runs another frame: no yes is asked for when the
        // credit cannot suffice. The dialog then names the 5.00 that he has, as credit is counted
        // in hundredths.
        Assert.Equal(new(false), heard);
        game.Settle();
        Assert.Contains("5.00", DialogConfirm.Instance.textContent.Text);
        Assert.Equal((500, 0, 0), (InAppManager.Credit, Vip, DecodeData.Get(GAMESTATE.CRYSTAl)));
    }

    /// <summary>The store knows better than the game how much there is.</summary>
    [Theory, InlineData(StoreResponse.TooDear, 120, "1.20"), InlineData(404, 500, "not charged")]
    public void What_the_store_refuses_is_neither_paid_nor_given(int status, int credit, string told)
    {
        // The server says 120 in both cases. When the pack is too dear the game takes that over
        // and shows 1.20, but with any other failure it keeps its own 500.
        Web.Server = _ => new(200, Wire.WriteJson(new StoreResponse { status = status, credit = 120 }));
        PurchaseCallBack? heard = null;
        InAppManager.PurchaseProduct("missile10", Bombs, IapStatus.BuyItem, answer => heard = answer);
        game.Press(DialogConfirm.Instance.YesButton);
        game.Run(1);
        Assert.Equal((new(false), credit, 0, 0), (heard, InAppManager.Credit, ItemManager.numBoom, Vip));
        Assert.Contains(told, DialogConfirm.Instance.textContent.Text);
    }

    [Theory]
    [InlineData(true), InlineData(false)]
    public void Who_was_killed_before_the_pack_came_finds_it_once(bool isAnswerLost)
    {
        // The server carries out the purchase in both cases. With a lost answer it has booked the
        // payment, but the game hears nothing of it.
        Web.Server = request =>
        {
            var reply = LocalWorld.Answer(request);
            return isAnswerLost ? null : reply;
        };
        InAppManager.PurchaseProduct("missile10", Bombs, IapStatus.BuyItem);
        game.Settle();
        DialogConfirm.Instance.YesButton.Click();
        // With a lost answer the condition cannot come true and the full time passes. Otherwise
        // the run stops as soon as the bombs are there, so the kill follows at once.
        game.RunUntil(() => !isAnswerLost && ItemManager.numBoom == 10, 1);

        Restart(isKilled: true);
        Assert.Equal((10, 301, 2), (ItemManager.numBoom, InAppManager.Credit, Vip));
        // One more visit and two more starts, none of which may deliver the pack or charge for it
        // again.
        Open();
        Restart(isKilled: false);
        Restart(isKilled: false);
        Assert.Equal((10, 301, 2), (ItemManager.numBoom, InAppManager.Credit, Vip));
    }

    [Fact]
    public void Whoever_is_killed_at_any_moment_has_paid_and_got_it_or_neither()
    {
        const int Price = 99, Amount = 4000;
        // Each round lets the game live one frame longer after the yes, from 0 upwards. A round
        // that was cut off too early costs nothing, and the loop ends when five purchases have
        // brought 500 down to 5.
        for (var frames = 0; InAppManager.Credit >= Price; frames++)
        {
            var (credit, gold) = (InAppManager.Credit, DecodeData.Get(GAMESTATE.GOLD));
            InAppManager.PurchaseProduct("gold4000", Amount, IapStatus.BuyItem);
            game.Settle();
            DialogConfirm.Instance.YesButton.Click();
            game.Step(frames);
            Restart(isKilled: true);
            // Losing 99 without the gold, or getting 4000 gold without paying, is in neither pair
            // and fails.
            Assert.Contains((credit - InAppManager.Credit, DecodeData.Get(GAMESTATE.GOLD) - gold), new[] { (0, 0), (Price, Amount) });
        }
    }

    [Fact]
    public void Credit_grows_with_each_day_of_play_up_to_a_hundred()
    {
        for (var day = 1; day <= 97; day++)
        {
            // A local of the loop body, so the clocks set in this round keep this value. Steps of
            // two days make sure that a new day has begun.
            var later = TimeSpan.FromDays(2 * day);
            (MachineClock.UtcNow, MachineClock.Elapsed) = (() => DateTime.UtcNow + later, () => later.TotalSeconds);
            // The second opening on the same day must add nothing. The sum reaches 10,000 on day
            // 95 and stays there for the last two.
            Open();
            Open();
            Assert.Equal(Math.Min(500 + 100 * day, 10_000), InAppManager.Credit);
        }
    }

    /// <summary>
    /// The families come from the table itself, so a new one in it is tested without a change here.
    /// </summary>
    public static TheoryData<IapStatus> Families => [.. TuningTable.Rows("Packs").Select(static row => row.Name<IapStatus>(0)).Distinct()];

    [Theory]
    [MemberData(nameof(Families))]
    public void Each_pack_gives_what_it_shows(IapStatus family)
    {
        game.Load("Gallery");
        foreach (var row in TuningTable.Rows("Packs").Where(row => row[0] == family.ToString()))
        {
            var pack = row.Number(1);
            Stored.AddInt("Before", 1);
            var before = WKEncryptedData.GetDataString();
            InAppManager.Fulfil(new() { id = $"{family}{pack}", product = "crystal3", family = family, pack = pack });
            Assert.NotEqual(before, WKEncryptedData.GetDataString());
            // Drawn pieces are chosen by the player afterwards and so are missing from the shown
            // rewards. They are taken off the expected count.
            var chosen = family == IapStatus.TorvaneShop ? PackTable.Of(family, pack).Count(static item => item.Drawn != null) : 0; // by the player, later
            if (family != IapStatus.Chest) // the things in them are shown
                Assert.Equal(PackTable.Of(family, pack).Length - chosen, UIRewardAll.Instance.itemReward.Count);
            // Closes what this pack showed, so the next round counts only its own rewards.
            UIRewardAll.GoOn();
            UIRewardAll.GoOn();
        }
    }
}
