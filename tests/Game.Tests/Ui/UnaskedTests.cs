/*
 * Checks that each offer, guide, gift and message comes up on the way where a player would meet
 * it. A Row gives the save, the date, the steps and the condition to wait for, and its name in the
 * table is the test case. Meets writes the save, starts the game and goes the steps; the condition
 * is asked while frames pass, and HasCome ends the way as soon as it holds. The tests for what
 * must stay away run the same rows with a changed save and expect the whole way to pass without
 * it.
 */
using System.Globalization;
using static Torvane.Localization.GameText;
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>
/// What comes up by itself, each thing by the way on which a player meets it: he starts the game, travels by its buttons and keys, wins and loses battles.
/// A screen that a test has loaded may show what nobody ever sees.
/// </summary>
public sealed partial class UnaskedTests : IDisposable
{
    /// <param name="Way">After the start of the game, step by step: see <see cref="Go"/>. The name of a tab, a card or a button leads there.</param>
    /// <param name="New">What he has not been told of yet. All else that is in <see cref="told"/> he has.</param>
    /// <param name="Save">What else he brings along.</param>
    /// <param name="Day">How often he has played, with today.</param>
    sealed record Row(int Level, string Way, Func<bool> Comes, string New = "", Action Save = null, int Day = 11, string Date = "2027-01-13");

    /// <summary>
    /// Meets stores 2 under each of these keys, and 0 under the one that the row names as New. A
    /// New that is missing here would have no effect, so a key has to be added to this list before
    /// a row can use it.
    /// </summary>
    static readonly string[] told =
    [
        GAMESTATE.FIRST_PLAY_PVP, GAMESTATE.FIRST_PLAY_TOURNAMENT, GAMESTATE.FIRST_PLAY_BOSSWORLD, GAMESTATE.FIRST_PLAY_EVENT, GAMESTATE.FIRST_PLAY_CLAN,
        GAMESTATE.FIRST_PLAY_BOSS, GAMESTATE.FIRST_PLAY_ENDLESS, TutorialMode.WayToCards, "ShipRecommendNew4", "CampaignWon", "FirstEnergyPVP",
        "CountShowFirstInapp", "ChangedName",
    ];

    /// <summary>
    /// The name is what the tests below look up, so renaming a row means renaming it there too, and
    /// a second row of the same name would silently replace the first. Conditions must tell apart
    /// what a way meets twice: "the gift of the next day" passes the first day's gift at the start,
    /// so it also asks for dayReturn == 2. Two saves joined by + run from left to right. In "the
    /// match that was cut off, after them" the things of the subscription may come first; Rest
    /// closes them, and the way goes on until the message about the match is there.
    /// </summary>
    static readonly Dictionary<string, Row> rows = new()
    {
        // as the game starts
        ["a save that was restored"] = new(26, "", static () => Says("msg_save_restored"), Save: static () => StoreNotice.Remember(isRestored: true)),
        ["the gift of the day"] = new(9, "", static () => UIDailyGiftNew.hasInstance),
        ["the gift of the next day"] = new(9, "a day later", static () => UIDailyGiftNew.hasInstance && HomeController.dayReturn == 2),
        ["a welcome after a week"] = new(9, "a week later", static () => UIWelcomeBack.hasInstance),
        ["the match that was cut off"] = new(26, "", static () => Says("msg_match_cut_off"), Save: CutOff),
        ["the news"] = new(26, "an hour later", static () => TZScript.UI.UIWatchNews.hasInstance),
        ["the day's things of a subscription"] = new(26, "", static () => Says("title_monthly_sub_rewards"), Save: Subscribe),
        ["the match that was cut off, after them"] = new(26, "", static () => Says("msg_match_cut_off"), Save: Subscribe + (Action)CutOff),
        ["a present of the makers"] = new(9, "", static () => Says("award_newyear", "2027"), Date: "2027-01-02"),
        ["a message of the makers"] = new(9, "won, home", static () => UIDialogMessage.hasInstance, Date: "2027-04-12"),
        ["what the first seven days have left"] = new(9, "a day later", static () => Says("txt_event_rest", Text("btn_seven_days")), Day: 7),
        ["what a tide has left"] = new(26, "won, home, a week later", static () => Says("txt_event_rest", Text("title_event_tide")), Date: "2027-01-29"),
        ["what is left of a tide that was not open yet"] =
            new(13, "won, home, a week later", static () => Says("txt_event_rest", Text("msg_event_coin")), Date: "2027-01-29"),

        // on the way home
        ["what is new"] = new(13, "won, home", static () => UINewFeature.hasInstance),
        ["a guide to the cards"] = new(26, "won, home", static () => Says("msg_guide_card"), TutorialMode.WayToCards),
        ["a guide to the duels"] = new(26, "won, home", static () => Says("msg_guide_multiplayer"), GAMESTATE.FIRST_PLAY_PVP,
            static () => WKEncryptedData.SetInt("FirstEnergyPVP", 0)), // who has opened their page needs none
        ["a guide to the clan"] = new(26, "won, home", static () => Says("msg_guide_clan"), GAMESTATE.FIRST_PLAY_CLAN),
        ["an invitation to the tournament"] = new(26, "won, home", static () => Invites(TypeRecommendPlay.Tournament), GAMESTATE.FIRST_PLAY_TOURNAMENT),
        ["an invitation to the boss of the world"] = new(26, "won, home", static () => Invites(TypeRecommendPlay.BossWorld), GAMESTATE.FIRST_PLAY_BOSSWORLD),
        ["an invitation to the tide"] = new(26, "won, home", static () => Invites(TypeRecommendPlay.Event), GAMESTATE.FIRST_PLAY_EVENT),
        ["a ship in reach"] = new(26, "lost, home", static () => UIShipUnlocked.hasInstance, "ShipRecommendNew4", Rich),
        ["praise for the whole campaign"] = new(200, "won, home", static () => UICampaignWon.hasInstance, "CampaignWon"),
        ["pieces that were paid for"] =
            new(26, "won, home", static () => UISelectMatrixPiece.hasInstance, Save: static () => UISelectMatrixPiece.Owe(MatrixRank.RANK_S, 3)),
        ["a pilot whose purchase was cut off"] = new(26, "won, home", static () => UISelectPilotIAP.hasInstance, Save: UISelectPilotIAP.AddOwed),
        ["the pack for newcomers"] = new(26, "won, home", static () => UIStarterPack3Day.hasInstance, Day: 2),
        ["the sale of the day"] = new(26, "won, home", static () => DialogSaleItem.hasInstance, Day: 12),
        ["the sale of the month"] = new(26, "won, home", static () => UIMonthlySale.hasInstance, Date: "2027-01-05"),
        ["the best sale"] = new(26, "won, home, won, home", static () => UIBestSale.hasInstance, Date: "2027-02-26"),
        ["the first purchase"] = new(26, "an hour later, won, home", static () => UIFirstInappShow.hasInstance, "CountShowFirstInapp"),
        ["the portrait that has won"] = new(26, "a week later, a week later, an hour later, won, home, won, home", static () => UIHomeVideo.hasInstance),
        ["what the piggy bank has gained"] = new(26, "", static () => CardStart.instance.OrNull()?.Host.AllInChildren<Label>().Exists(IsGain) == true,
            Save: static () => ItemManager.SetPiggyEXPEarned(200)),
        ["a reminder of the videos"] = new(26, "won, home", static () => Reminds("gift")),
        ["a reminder of the wheel"] = new(26, "won, home", static () => Reminds("wheel"), Day: 1),
        ["a reminder of an award"] = new(26, "won, home, a minute passes, won, home", static () => Reminds("trophy"), Day: 1),
        ["friends who are here"] = new(26, "a week later, an hour later, an hour later, an hour later", static () => Says("tab_friends")),

        // on a result, or between it and the next screen
        ["a frozen gift"] = new(3, "won", static () => Result?.newFrozenGift.Host.Active == true),
        ["the first wheel"] = new(6, "won", static () => UISpinEndgame.hasInstance),
        ["what a level opens"] = new(7, "won", static () => Result?.opened.Host.Active == true),
        ["a new booster"] = new(8, "won, home", static () => Result?.newBooster.Host.Active == true),
        ["the first chest"] = new(9, "won, home", static () => Result?.newChest.Host.Active == true),
        ["gold for a video"] = new(11, "won", static () => UIGameplay.instance?.uiDoubleGold.btnDouble.Host.Active == true),
        ["a star of an award"] = new(9, "won, won, won, home", static () => UIRewardAll.instanceExists && UIRewardAll.Instance.achivementNoti.Host.Active),
        ["a ship that can be paid"] = new(13, "won", static () => Result?.shipRecommend.Host.Active == true, "ShipRecommendNew4", Rich),
        ["a wheel on the way home"] = new(26, "ten minutes pass, lost, home, lost, home, lost, home", static () => UISpinEndgame.hasInstance),
        ["help for the next try"] = new(26, "lost, lost, ten minutes pass, lost, lost, lost", static () => UIRetryBooster.hasInstance),

        // on the map
        ["the next level"] = new(9, "won, on", static () => Scenes.Current == "ChoseLevel" && UICustomItem.hasInstance),
        ["a guide to the bosses"] = new(26, "map", static () => Says("msg_guide_boss"), GAMESTATE.FIRST_PLAY_BOSS),
        ["a guide to the endless mode"] = new(40, "map", static () => Says("msg_guide_endless"), GAMESTATE.FIRST_PLAY_ENDLESS),
        ["energy for the endless mode"] = new(26, "btn_endless", static () => Gives(ENERGY)),
        ["energy for the bosses"] = new(26, "btn_boss", static () => Gives(ENERGY)),
        ["energy for the heroes"] = new(50, "txt_hero", static () => Gives(ENERGY)),
        ["thanks to a new VIP"] = new(26, "won", static () => UIWelcomePaid.hasInstance, Save: static () => WKEncryptedData.SetInt("CollectVip1", 1)),
        ["a better ship for a level"] =
            new(12, "lost, lost, lost, lost, home, lost", static () => UIRecommnedGun.hasInstance && ItemManager.shipRecommend == 4, Save: Rich),

        // in other places
        ["a word on the talents"] = new(26, "tab_talents", static () => UIHelpTalent.hasInstance),
        ["stones for pieces of the matrix"] = new(26, "tab_talents", static () => UITransferStone.hasInstance,
            Save: static () => MatrixPieces.Give(MatrixRank.RANK_S, 4, ItemSource.Matrix, "", 5)),
        ["a pilot that was paid for"] = new(26, "tab_pilots", static () => UISelectPilotIAP.hasInstance, Save: UISelectPilotIAP.AddOwed),
        ["energy for the first duels"] = new(26, "tab_rivals", static () => Gives(ENERGY), "FirstEnergyPVP"),
        ["a turn for the day's first duel"] = new(26, "tab_rivals, a duel", static () => Gives(TICKET_MATRIX)),
        ["a new season of duels"] =
            new(26, "tab_rivals, home, a week later, a week later, tab_rivals", static () => Says("msg_new_pvp_season"), Date: "2027-01-29"),
        ["the prizes of a season"] = new(26, "tab_rivals, home, a week later, a week later, tab_rivals", static () => UIPVPSeasonClaim.hasInstance,
            Save: static () => DecodeData.Set(GAMESTATE.PVP_POINT, 3000), Date: "2027-01-29"),
        ["the award of the raid league"] = new(26, "btn_boss_rush", static () => UIBossRushLeagueInfo.hasInstance,
            Save: static () => WKEncryptedData.SetWorld("""{"BossRush":{"season":105,"points":100}}""")),
        ["coins of the tide for less"] = new(26, "title_event_tide", static () => UIEventCoinSale.hasInstance, Date: "2027-01-31"),
        ["pieces for coins of the tide"] = new(26, "title_event_tide, tab_summon, an hour later, title_event_tide, tab_summon",
            static () => Scenes.Find<Gacha.UI.UIEventTrader>() != null, Date: "2027-01-26"),
    };

    /// <summary>
    /// Only the names are handed to the test runner. The rows hold delegates, and a name is also
    /// what a failed case is reported by.
    /// </summary>
    public static TheoryData<string> Things => [.. rows.Keys];

    /// <summary>
    /// Covers each row of the table, so a new row is tested without further work.
    /// </summary>
    [Theory, MemberData(nameof(Things))]
    public void It_comes_up_by_itself(string thing)
    {
        // The popups that came up instead are listed in the order in which he met them, which
        // mostly shows where the way went wrong.
        if (!Meets(rows[thing]))
            Assert.Fail($"It did not come up, but {string.Join(", ", met)}.");
        // Looks for "tab_" anywhere in the way: "tab_rivals, a duel" is left out, while
        // "btn_boss_rush" and "won, home" go on to the ten presses of Enter, which must not cost
        // him gold.
        if (!rows[thing].Way.Contains("tab_", StringComparison.Ordinal)) // he has gone there to spend something
            GoOnAndOn();
    }

    /// <summary>
    /// The new Save runs after Meets has given him credit of 5000, so the zero is what counts. It
    /// replaces the row's own Save, which is harmless only because these rows have none; a row with
    /// one would have to add to it, as the test below does.
    /// </summary>
    [Theory]
    [InlineData("the pack for newcomers")]
    [InlineData("the sale of the day")]
    [InlineData("the sale of the month")]
    [InlineData("the first purchase")]
    public void Nothing_is_offered_to_who_cannot_pay_it(string thing) => Assert.False(Meets(rows[thing] with { Save = static () => Credit.Have(0) }));

    /// <summary>
    /// Here the change is added after the row's own Save and so has the last word: "a ship in
    /// reach" first gets 200,000 gold and then 0. "The first purchase" has no Save, and null plus a
    /// delegate is just that delegate.
    /// </summary>
    [Theory]
    [InlineData("the first purchase", GAMESTATE.VIP_POINT, 100)]
    [InlineData("a ship in reach", GAMESTATE.GOLD, 0)]
    public void It_stays_away_from_who_has_no_use_for_it(string thing, string key, int value) =>
        Assert.False(Meets(rows[thing] with { Save = rows[thing].Save + (Action)(() => DecodeData.Set(key, value)) }));

    /// <summary>
    /// True as soon as the row's condition holds, false when the whole way has passed without it. A
    /// way that gets stuck fails its own assertion, which is not caught here, so a blocked way
    /// cannot pass for a thing that stayed away.
    /// </summary>
    bool Meets(Row row)
    {
        DecodeData.Set(GAMESTATE.LEVEL, row.Level);
        // Levels below his own count as passed: level 26 marks 1 to 25. The level he is at stays
        // open, for the way to win or lose.
        for (var level = 1; level < row.Level; level++)
            DecodeData.Set(GAMESTATE.PASS_CAMPAIGN + level, 1);
        // An empty New matches no key, so he has been told of everything.
        foreach (var key in told)
            WKEncryptedData.SetInt(key, key == row.New ? 0 : 2);
        // The start of the game counts today itself. Day 7 is stored as 6, and a way that goes on
        // "a day later" gets to the eighth.
        WKEncryptedData.SetInt("DayTotalPlay", row.Day - 1);
        SyncDataUtil.SetNameUser("Aurora");
        Credit.Have(5000); // who could not pay is offered nothing
        // Comes after the general settings so that a row can overrule them. The guide to the duels
        // needs this: it sets "FirstEnergyPVP" back to 0 after the loop above has stored 2.
        row.Save?.Invoke();
        (now, awaited) = (DateTime.Parse(row.Date + "T10:00Z", CultureInfo.InvariantCulture, DateTimeStyles.AdjustToUniversal), row.Comes);
        // From here on the condition is set, and any frame that Watch lets pass may end the way.
        // The date was read as ten o'clock UTC whatever the machine's language and time zone, so
        // that a row gives the same day everywhere.
        try
        {
            // The first start adds no time to the row's date. What comes up during loading already
            // counts.
            Open(default);
            Rest();
            // "won, home" becomes two calls of Go. An empty way gives no step at all, and the row
            // then rests on the start, the Rest above and the seconds below.
            foreach (var step in row.Way.Split(", ", StringSplitOptions.RemoveEmptyEntries))
                Go(step);
            // Time for what comes up late, after the last step has come to rest.
            Watch(3);
        }
        catch (HasCome)
        {
            // The steps that were left are not gone. The game stays as it is, with the thing still
            // on the screen, and GoOnAndOn goes on from there.
            return true;
        }
        // The tests of what must stay away want this answer, and pay for it with the full length
        // of the way.
        return false;
    }

    /// <summary>
    /// Enough for the rows that wait for a ship he can pay. It is an amount he has, not one that is
    /// added.
    /// </summary>
    static void Rich() => DecodeData.Set(GAMESTATE.GOLD, 200_000);

    /// <summary>
    /// Leaves the save as a match leaves it that never came to its end. The next start reads it and
    /// has to tell him.
    /// </summary>
    static void CutOff() => WKEncryptedData.SetInt("PVPSSTATE", 16);

    /// <summary>
    /// The key ends in the number of the subscription. The date belongs together with the day on
    /// which the rows start, so changing one may need a change of the other.
    /// </summary>
    static void Subscribe() => WKEncryptedData.SetString(GAMESTATE.MONTHLY_SUBSCRIPTION_EXPIRED + 1, "02/01/2027 00:00:00");

    /// <summary>
    /// The same screen invites to several modes, so its being there is not enough. It is asked for
    /// first, and typeShow is read only when it exists.
    /// </summary>
    static bool Invites(TypeRecommendPlay mode) => UIRecommendPlay.hasInstance && UIRecommendPlay.Instance.typeShow == mode;

    /// <summary>
    /// The whole text has to match, with the given values filled in, in the language the game runs
    /// in. A label that only contains the text is not found.
    /// </summary>
    static bool Says(string key, params object[] with)
    {
        var text = Text(key, with);
        // Hidden labels may carry the text long before anyone sees it, so the host has to be
        // active as well.
        return Scenes.FindAll<Label>().Exists(label => label.Text == text && label.Host.Active);
    }

    /// <summary>
    /// A gain is recognised by its sign alone: "+200" counts and "200" does not. The amount is not
    /// checked.
    /// </summary>
    static bool IsGain(Label label) => label.Host.Active && label.Text.StartsWith('+');

    /// <summary>
    /// Rewards are told apart by their picture: one visible image with the icon of this kind is
    /// enough, whatever the amount and whatever else is given with it.
    /// </summary>
    static bool Gives(TypeRewardAll kind) => UIRewardAll.IsShowing()
        && UIRewardAll.Instance.Host.AllInChildren<Image>().Exists(image => image.Picture == RewardLook.Of(kind).Icon && image.Host.Active);

    /// <summary>At the edge of the screen.</summary>
    static bool Reminds(string icon) => GoldInapp.instanceExists && GoldInapp.Instance.Host.AllInChildren<IconButton>()
        .Exists(button => button.Transform.Parent == GoldInapp.Instance.Transform && button.InChildren<Icon>()?.Picture?.Path == "ui/icons/" + icon);
}
