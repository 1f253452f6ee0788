/*
 * Checks the inbox, the letters of the local world and the gifts in them through the popups and
 * requests the player uses. Begin sets the world, the clock and the user, and has to follow each
 * Restart before mail is read again. Open shows the tab for system letters once they have arrived,
 * and ReadAll goes through them one by one. Many tests compare Crystals before and after a
 * restart, which shows whether a gift was lost or given twice.
 */
namespace Torvane;

public sealed class MailTests : IDisposable
{
    readonly TestGame game = new();
    readonly DateTime today = new(2027, 3, 1, 12, 0, 0, DateTimeKind.Utc);

    public MailTests() => Begin();

    public void Dispose() => game.Dispose();

    static int Crystals => DecodeData.Get(GAMESTATE.CRYSTAl);

    /// <summary>
    /// The clock stands still at today, so nothing changes by the hour unless a test moves the time
    /// itself.
    /// </summary>
    void Begin()
    {
        Web.Server = LocalWorld.Answer;
        MachineClock.UtcNow = () => today;
        GAMESTATE.user_id = "me";
        SyncDataUtil.SetNameUser("Me");
    }

    /// <summary>Opens all that the world has sent.</summary>
    void ReadAll()
    {
        var box = Open();
        // The rows are looked up again in each round, because reading a letter changes the list,
        // and sorted by Index so that the topmost comes first. The loop ends when no row is
        // Chosen, so a click has to clear that mark.
        while (box.list.Rows.OrderBy(static row => row.Index).Select(static row => row.Row.InChildren<PersonRow>())
            .FirstOrDefault(static row => row.Chosen) is { } letter)
        {
            letter.Click();
            game.Settle();
            // A letter may open further popups, such as its reward. All of them must go before the
            // next row can be clicked.
            while (ZELPlugins.PopupManager.Instance.popupStacks.Peek() != box)
                game.PressBack();
        }
    }

    PopupBoxInbox Open()
    {
        PopupBoxInbox.Show();
        var box = PopupBoxInbox.Instance;
        box.tabs.Selected = (int)PopupBoxInbox.Tab.System;
        game.Settle();
        // Until the sign for waiting disappears the list may lack letters that are still on their
        // way.
        game.RunUntil(() => !box.waiting.Host.ActiveSelf);
        return box;
    }

    [Fact]
    public void A_freed_star_writes_once_and_what_is_in_its_letter_is_the_player_s()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 41);
        ReadAll();
        // The letters due at level 41 hold three crystals together. The same sum after the restart
        // shows that they were neither written nor paid again.
        Assert.Equal(3, Crystals);

        game.Restart();
        Begin();
        ReadAll();
        Assert.Equal((3, 0), (Crystals, ItemManager.totalMailGlobal));
    }

    [Fact]
    public void A_letter_with_a_code_leads_to_where_it_counts()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 12);
        // At level 12 there is just one letter, as Single demands.
        Open().list.Rows.Single().Row.InChildren<PersonRow>().Click();
        game.Settle();
        // Kept for the end of the test, where the same letter is shown again after its code was
        // used.
        var letter = PopupOpenMail.Instance.data;
        Input.PressKey(Key.Enter);
        game.Run(1);
        // Nothing is typed here, so the letter itself must have filled in the code. Once it has
        // been used, the letter no longer offers the way there.
        UIDialogGiftCode.Instance.checkcode();
        Assert.True(game.RunUntil(static () => Crystals == 5, 3));

        PopupOpenMail.Show(letter);
        Assert.False(PopupOpenMail.Instance.btnGo.Host.Active);
    }

    [Fact]
    public void One_press_takes_the_gifts_of_all_letters()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 41);
        var box = Open();
        game.Press(box.btnClaimAll);
        Assert.Equal((3, false), (Crystals, box.btnClaimAll.Host.Active));

        // The program is killed instead of closed, so the gifts and the read marks must already
        // have been stored.
        game.Restart(isKilled: true);
        Begin();
        ReadAll();
        Assert.Equal((3, 0), (Crystals, ItemManager.totalMailGlobal));
    }

    /// <summary>One answer holds fifty letters.</summary>
    [Theory, InlineData(50), InlineData(51), InlineData(120)]
    public void One_press_takes_every_prize_also_after_months(int prizes)
    {
        // One crystal a day, so the balance has to equal the number of prizes. The counts lie
        // around the size of an answer: 50 fill one, 51 need a second for a single letter, and 120
        // take three (50, 50 and 20).
        for (var day = 1; day <= prizes; day++)
            LocalWorld.SendPrize($"race {day}", "btn_race", day, [new(TypeRewardAll.CRYSTAL, 1)]);
        var box = Open();
        Assert.Equal(prizes, box.list.Count);
        Assert.StartsWith($"Place {prizes}.", LineOf(0)); // the latest first
        Assert.StartsWith("Place 1.", LineOf(prizes - 1));
        game.Press(box.btnClaimAll);
        while (UIRewardAll.IsShowing())
            game.PressBack();
        Assert.Equal((prizes, 0, false), (Crystals, ItemManager.totalMailGlobal, box.btnClaimAll.Host.Active));

        // The entry is scrolled into view first, so that there is a row to read its line from.
        string LineOf(int letter)
        {
            box.list.ShowEntry(letter);
            return box.list.RowOf(letter).InChildren<PersonRow>().line.Text;
        }
    }

    [Fact]
    public void A_letter_counts_on_the_tab_where_it_lies_and_there_the_box_opens()
    {
        // Low enough that no star has written, which leaves the aid letter as the only one to
        // count.
        DecodeData.Set(GAMESTATE.LEVEL, 1);
        LocalWorld.SendLetter("aid 1", People.All[0].Id, "letter_aid_title", "letter_aid");
        Mail.Count();
        game.Run(1);
        PopupBoxInbox.Show();
        game.Run(2);
        Assert.Equal([0, 0, 1], PopupBoxInbox.Instance.tabs.badges.Select(static badge => badge.Count));
        // No tab was chosen here: the box itself opened where the unread letter lies.
        Assert.Equal((PopupBoxInbox.Tab.GiveTake, 1), (PopupBoxInbox.Instance.Current, PopupBoxInbox.Instance.list.Count));
        game.Settle();
        game.Press(PopupBoxInbox.Instance.btnDeleteAll);
        game.Settle();
        game.Press(DialogConfirm.Instance.YesButton);
        game.Settle();
        Assert.Equal((0, true), (PopupBoxInbox.Instance.list.Count, PopupBoxInbox.Instance.emptyMail.Host.ActiveSelf));
    }

    [Fact]
    public void After_years_of_other_letters_neither_a_star_nor_the_clan_writes_again()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 41);
        PavoRequestBehaviour.ContributeClanPoint(ClanPointSupply.BossWorld, 100);
        game.Step(2);
        ReadAll();
        for (var letter = 0; letter < 1200; letter++)
        {
            LocalWorld.SendLetter($"word {letter}", People.All[0].Id, "letter_follow_title", "letter_follow_1");
            // Counts only after letters 299, 599, 899 and 1199, so the world is asked four times
            // while the letters pile up.
            if (letter % 300 != 299)
                continue;
            Mail.Count();
            game.Step(2);
        }
        // The friend's letters do not belong to this count, so any rise would come from a star
        // that wrote twice.
        Assert.Equal((0, 3), (ItemManager.totalMailGlobal, Crystals));
        List<Inbox> letters = null;
        RequestBehaviour.PostRequest(new FetchReceivedInboxRequest { limit = int.MaxValue }, reply => letters = reply.records);
        game.Step(2);
        Assert.Single(letters, static letter => letter.ibId == "clan");
    }

    [Fact]
    public void Letters_lie_in_the_order_in_which_they_were_written()
    {
        var friend = People.All[0].Id;
        // Sent out of order on purpose. The request gives the oldest first, while the box shows
        // the latest first.
        foreach (var days in new[] { 0, 3, 1 })
            LocalWorld.SendLetter($"{days} days ago", friend, "letter_aid_title", "letter_aid", at: LocalWorld.Now.AddDays(-days));
        List<Inbox> letters = null;
        RequestBehaviour.PostRequest(new FetchReceivedInboxRequest { limit = int.MaxValue }, reply => letters = reply.records);
        game.Step(2);
        Assert.Equal(["3 days ago", "1 days ago", "0 days ago"], letters.Select(static letter => letter.ibId));
    }

    /// <summary>Whatever the last thing was that reached the disk.</summary>
    [Fact]
    public void A_prize_is_given_once_wherever_the_program_is_killed()
    {
        var lost = 0;
        // How many frames pass between the click and the end of writing, one entry for each race.
        // The last two races first wait until the crystals have arrived, so they are killed after
        // the gift and not before it.
        int[] frames = [0, 1, 2, 4, 8, 20, 0, 3];
        for (var race = 0; race < frames.Length; race++)
        {
            var before = Crystals;
            LocalWorld.SendPrize($"race {race}", "btn_ranking", 4, [new(TypeRewardAll.CRYSTAL, 7)]);
            // The world must know the letter before the kill, or there would be nothing left to
            // claim afterwards.
            LocalWorld.Save();
            game.Step();
            game.CatchUp();
            Open().list.RowOf(0).InChildren<PersonRow>().Click();
            if (race >= frames.Length - 2)
                Assert.True(game.RunUntil(() => Crystals > before));
            game.Step(frames[race]);
            StoreFile.Finish();
            if (race == frames.Length - 1)
            {
                game.Step(2); // what had to wait for another write
                StoreFile.Finish();
            }
            game.Restart(isKilled: true);
            Begin();
            // Counts the races whose gift had not reached the disk. Their letter must then still
            // be there to be claimed.
            lost += Crystals == before ? 1 : 0;
            ReadAll();
            // Exactly seven more, whichever way it went: without the gift it would be 0, with a
            // second one 14.
            Assert.Equal(before + 7, Crystals);
        }
        // At least one race of the eight must have lost its gift and at least one kept it,
        // otherwise the frames would test only one side.
        Assert.InRange(lost, 1, frames.Length - 1);
    }

    [Fact]
    public void Who_gets_a_letter_writes_back_when_he_is_here()
    {
        // He has to be away, so that his answer cannot be there at once.
        var friend = People.All.First(person => !person.IsHere(today));
        DecodeData.Set(GAMESTATE.LEVEL, 1);
        SyncDataUtil.SetNameUser("Me");
        PopupSentMail.Show(friend.Name, friend.Id);
        game.Settle();
        // Escape closes the letter, but the text must be kept for the next time it opens.
        Write(" Hi there ", Key.Escape);
        game.Settle();
        PopupSentMail.Show(friend.Name, friend.Id); // with what he had written
        var letter = PopupSentMail.Instance;
        game.Settle();
        Write("", Key.Tab);
        Write("", Key.Tab);
        // With the content empty, Enter must not send but lead to the field that is missing.
        Write("", Key.Enter);
        Assert.True(letter.ipfContent.IsFocused); // which is still empty
        Write("<size=90>x</size>", Key.Enter);
        game.Settle();
        Assert.Equal((false, 0), (PopupSentMail.hasInstance, Unread()));

        // Moves the time to one minute after his next visit begins; only then may the answer
        // arrive.
        var later = Time.Real + (friend.NextHere(today) - today).TotalSeconds + 60;
        MachineClock.Elapsed = () => later;
        Assert.Equal(1, Unread());

        // Press and release fall into different frames, so that the same key counts as pressed
        // anew the next time.
        void Write(string text, Key next)
        {
            Input.Type(text);
            game.Step();
            Input.PressKey(next);
            game.Step();
            Input.ReleaseKey(next);
            game.Step();
        }

        int Unread()
        {
            Mail.Count();
            game.Step(2);
            return ItemManager.totalMailUser;
        }
    }

    [Fact]
    public void Whoever_has_no_name_gives_himself_one_before_he_reads()
    {
        SyncDataUtil.SetNameUser("");
        PopupBoxInbox.Show();
        Assert.False(PopupBoxInbox.hasInstance);
        var dialog = TZScript.UI.DialogInputName.Instance;
        game.Settle();
        dialog.inputName.Text = "Mira";
        game.Press(dialog.btnOK);
        game.Settle();
        // The box was asked for only once, before the name was given, so the dialog has to open it
        // afterwards.
        Assert.True(PopupBoxInbox.hasInstance);
    }

    [Fact]
    public void A_week_as_a_better_member_of_the_clan_is_known_to_the_clan()
    {
        MailGifts.Give(new(TransactionSource.Inbox, DetailSource.Inbox), InboxItem.CLAN_PLUS, 1);
        var end = ItemManager.ConvertUTCtimeToTimestamp(today.AddDays(7));
        Assert.Equal(1, GAMESTATE.memberInfo.subType);
        game.Step(2);
        DecodeData.Set(GAMESTATE.LEVEL, UIClanInfor.FromLevel);
        PavoRequestBehaviour.ContributeClanPoint(ClanPointSupply.BossWorld, 100);
        game.Step(2);
        // Throws away what the game knows, so that the values checked below can only come from the
        // clan in the world.
        GAMESTATE.memberInfo = new();
        PavoRequestBehaviour.InitClan();
        game.Settle();
        // Of the 100 points contributed 150 are counted, half as many again for the better member.
        Assert.Equal((1, 150), (GAMESTATE.memberInfo.subType, GAMESTATE.memberInfo.point));
        Assert.InRange(GAMESTATE.memberInfo.subEnd, end - 60_000, end + 60_000);
    }

    /// <summary>Whatever fits into a letter can be given.</summary>
    [Fact]
    public void All_gifts_have_their_kind()
    {
        // There and back must give the same item, which fails if two items that can be granted
        // share a kind.
        foreach (var item in Enum.GetValues<InboxItem>())
            if (RewardAllManager.CanGrant(MailGifts.KindOf(item)))
                Assert.Equal(item, MailGifts.ItemOf(MailGifts.KindOf(item)));
        // Fixed pairs are needed as well, since a mapping shifted alike in both directions would
        // pass the loop.
        Assert.Equal((TypeRewardAll.SKIN_SHIP_103, TypeRewardAll.EVOLVE_STONE_4, TypeRewardAll.PILOT30, TypeRewardAll.SHIP_COSTUME_CELESTIAL_13),
            (MailGifts.KindOf(InboxItem.SHIP10_SKIN3), MailGifts.KindOf(InboxItem.STONE_4),
                MailGifts.KindOf(InboxItem.PILOT_30), MailGifts.KindOf(InboxItem.COSTUME_CELESTIAL_13)));
        MailGifts.Give(null, InboxItem.PVP_BOOSTER_WIN, 1);
        Assert.Equal((1, 0), (ItemManager.PVPSaleActive(isWin: true), ItemManager.PVPSaleActive(isWin: false)));
    }
}
