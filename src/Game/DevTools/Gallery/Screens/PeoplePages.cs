/*
 * Shows letters, profiles, boards, friends, news and other social screens, for a player of a
 * chosen level. Most pages go through At, which passes Lent a preparation for the level and name
 * and a popup page for the opener. Screen does the same for screens that are built from several
 * parts. Meet and OwnAll add what a fuller page needs, friends or possessions, and must run before
 * the popup that shows them. The people come from People.All, and some pages depend on fixed
 * places in it.
 */
namespace Torvane;

/// <summary>The gallery's pages on the people round the player.</summary>
static class PeoplePages
{
    [GalleryPage("People/Letters")]
    static SceneObject Letters() => At(88, static () =>
    {
        LocalWorld.SendPrize("gallery", "btn_ranking", 4, [new(TypeRewardAll.CRYSTAL, 5), new(TypeRewardAll.EPIC_CHEST, 1)]);
        foreach (var person in People.All.Take(12))
            LocalWorld.SendLetter("gallery " + person.Id, person.Id, "letter_follow_title", "letter_follow_1");
        // Set after the letters are sent, so that these two counts stand whatever the sending did
        // to them.
        ItemManager.totalMailUser = 0;
        ItemManager.totalMailGlobal = 1;
        PopupBoxInbox.Show();
    });

    [GalleryPage("People/No letters")]
    static SceneObject NoLetters() => At(5, PopupBoxInbox.Show);

    [GalleryPage("People/A letter")]
    static SceneObject Letter() => At(88, static () =>
    {
        // Uses the id that the letter below carries as ibId, and comes before it opens, so that
        // its items are already noted as taken.
        Stored.Note(Mail.Taken, "gallery");
        PopupOpenMail.Show(new("letter_from_star", Text("letter_from_star"), "", Text("letter_star_title"), Text("letter_star_1"), 0)
        {
            ibId = "gallery", global = true, read = true, time = ItemManager.ConvertUTCtimeToTimestamp(TimeFromToGoogle.UtcNow),
            itemsType = [InboxItem.CRYSTAL, InboxItem.GOLD], itemsAmount = [3, 3000], linkAttach = "https://example.com/harbour",
        });
    });

    /// <summary>
    /// Differs from the letter before in its link, which is a deep link into the game instead of a
    /// web address, and in having a person as its sender.
    /// </summary>
    [GalleryPage("People/A letter that invites")]
    static SceneObject Invites() =>
        At(88, static () => PopupOpenMail.Show(new(People.All[7].Id, People.All[7].Name,
            "", Text("letter_follow_title"), Text("letter_follow_1"), People.All[7].Avatar)
        {
            ibId = "gallery", read = true, time = ItemManager.ConvertUTCtimeToTimestamp(TimeFromToGoogle.UtcNow),
            linkAttach = AppsFlyerObjectScript.LinkTo("deep_link_value=discount"),
        }));

    [GalleryPage("People/A new letter")]
    static SceneObject Write() => At(88, static () => PopupSentMail.Show(People.All[7].Name, People.All[7].Id));

    [GalleryPage("People/An invitation")]
    static SceneObject Invitation() => At(88, static () =>
    {
        // The popup gets a store address to work with, and the callback handed to Show clears it
        // again.
        ServiceSettings.Instance.store = "https://example.com/kestrune";
        InviteFriends.Show(false, static () => ServiceSettings.Instance.store = "");
    });

    [GalleryPage("People/Profile of a new player")]
    static SceneObject NewProfile() => At(5, static () => Own(static () => { }));

    [GalleryPage("People/Profile with everything")]
    static SceneObject FullProfile() => At(SyncDataUtil.MAX_LEVEL, static () => Own(OwnAll));

    [GalleryPage("People/Profile of another")]
    static SceneObject OtherProfile() => At(88, static () => ItemManager.ShowUserProfile(People.All.MaxBy(static person => person.Talent).Id));

    [GalleryPage("People/Avatars")]
    static SceneObject OwnAvatars() => At(SyncDataUtil.MAX_LEVEL, static () =>
    {
        OwnAll();
        DialogSelectAvatar.Show();
    });

    [GalleryPage("People/Emotes")]
    static SceneObject Emotes() => At(88, static () =>
    {
        OwnAll();
        UIEmoteCollection.Show();
    });

    /// <summary>All avatars that there are, with their places.</summary>
    [GalleryPage("People/All avatars")]
    static SceneObject AllAvatars()
    {
        var all = new Grid(new(46), 5, 13);
        // The list counts from 0 but PictureOf from 1, hence place + 1, while the label shows the
        // place from 0. A later place whose picture is the same as the first one's is left out, so
        // that repeats of it do not fill the grid.
        for (var place = 0; place < GAMESTATE.avatarOffline.Count; place++)
            if (Avatars.PictureOf(place + 1) is var picture && (place == 0 || picture != GAMESTATE.avatarOffline[0]))
                all.Add(new Image(picture, 46, 46) { new Label($"{place}", 13).Pin(0, 0) });
        return KitPages.Page(new ScrollView(700, 1080, layout: all).At(0, -10));
    }

    [GalleryPage("People/Boards")]
    static SceneObject Boards() => Screen(88, ManagerLeaderBoard.Build);

    [GalleryPage("People/First boards")]
    static SceneObject FirstBoards() => Screen(88, LeaderBoardManager.Build);

    [GalleryPage("People/First boards, a player")]
    static SceneObject OnFirstBoards()
    {
        var panel = new ButonClose();
        panel.Show(People.All.MaxBy(static person => person.Talent).Record(LocalWorld.Now));
        return KitPages.Page(panel);
    }

    [GalleryPage("People/Friends")]
    static SceneObject Friends() => At(88, static () =>
    {
        Meet();
        PopupChatSocket.Show("");
    });

    [GalleryPage("People/No friends")]
    static SceneObject NoFriends() => At(12, static () => PopupChatSocket.Show(""));

    [GalleryPage("People/Found")]
    static SceneObject Found() => At(88, static () =>
    {
        Meet();
        PopupChatSocket.Show("");
        var ui = PopupChatSocket.Instance;
        // The third tab is clicked before the people are handed over, so that the results come
        // last and are not replaced by what the click does.
        ui.tabs.buttons[2].Click();
        ui.ShowFound([.. People.All.Take(20).Select(static person => new UserDataSocket(person.Id, person.Name, person.Avatar))]);
    });

    [GalleryPage("People/Talk")]
    static SceneObject Talk() => At(88, static () =>
    {
        Meet();
        // Meet follows this same person whether present or not, so the talk is with a friend.
        var friend = People.All[4];
        // Each line is kept under the friend's id, whoever wrote it. Only fK tells the two apart:
        // it is the player's own id, which Meet has set, or the friend's.
        foreach (var (text, isOwn) in new[]
        {
            ("Back from the Mire. My boots are not.", false), ("How do you beat the third wave?", true),
            ("I shoot until it stops.", false), ("Our baker is well, by the way. He will not look up.", true), ("Ha.", false),
        })
            DataStorage.Keep(new() { t = text, fK = isOwn ? GAMESTATE.user_id : friend.Id, fN = friend.Name, fA = friend.Avatar }, friend.Id);
        PopupChatSocket.Show(friend.Id);
    });

    [GalleryPage("People/A better member of the clan")]
    static SceneObject ClanPlus() => At(88, static () =>
    {
        PavoRequestBehaviour.RegisterClanSub();
        PavoRequestBehaviour.InitClan();
    });

    [GalleryPage("People/News")]
    static SceneObject News() => At(88, static () => TZScript.UI.UIWatchNews.Show());

    /// <summary>
    /// The content of the item is itself JSON in a string, so its quotes and names must stay valid
    /// for the screen to read it.
    /// </summary>
    [GalleryPage("People/News with a video")]
    static SceneObject VideoNews() => At(88, static () => TZScript.UI.UIWatchNews.Show(
        [new()
        {
            type = nameof(NewsType.banner_video), title = "First light",
            content = """{"another_texture":"vote/first-light","content":"The makers at work","link":"https://example.com"}""",
        }]));

    [GalleryPage("People/No news")]
    static SceneObject NoNews() => At(88, static () => TZScript.UI.UIWatchNews.Show([]));

    [GalleryPage("People/Vote")]
    static SceneObject Vote() => At(88, UISocialVote.Show);

    /// <summary>
    /// The portrait is opened from the callback of ReadData, since it needs the vote's data to be
    /// there.
    /// </summary>
    [GalleryPage("People/A portrait")]
    static SceneObject Portrait() => At(88, static () => SocialVoteManager.ReadData(static _ => UISocialVoteDraw.Show(4)));

    [GalleryPage("People/Gift code")]
    static SceneObject Code() => At(88, UIDialogGiftCode.Show);

    /// <summary>
    /// The button is made only to run its check and is not added to the page; level 13 is what the
    /// check gets to see.
    /// </summary>
    [GalleryPage("People/New features")]
    static SceneObject Features() => At(13, static () => new UIHomeButton().CheckShowNewFeature());

    [GalleryPage("People/Rename")]
    static SceneObject Rename() => At(88, static () => TZScript.UI.DialogInputName.Show(null));

    [GalleryPage("People/Country")]
    static SceneObject Country() => At(88, static () => DialogSelectCountry.Show(null));

    [GalleryPage("People/What others see")]
    static SceneObject Hidden() => At(88, UIProfileSettings.Show);

    /// <summary>
    /// Follows up to seven people who are here at this moment, so their number varies with the
    /// time. Person 4 is appended regardless, because Talk counts on it, and may therefore come up
    /// twice.
    /// </summary>
    static void Meet()
    {
        GAMESTATE.user_id = "me";
        foreach (var friend in People.All.Where(static person => person.IsHere(LocalWorld.Now)).Take(7).Append(People.All[4]))
            LocalWorld.Follow(friend.Id, isOn: true);
    }

    /// <summary>
    /// Lent gets an empty page first and build is called only afterwards, because building happens
    /// at once and the parts may read the level. In At the opener is wrapped in a page instead.
    /// </summary>
    static SceneObject Screen(int level, Func<IEnumerable<SceneObject>> build)
    {
        var page = ShopPages.Lent(() => DecodeData.Set(GAMESTATE.LEVEL, level), new("Page"));
        foreach (var part in build())
            page.Add(part);
        return page;
    }

    /// <summary>
    /// The outfit runs first, then the name is chosen by comparing delegates. OwnAll must be passed
    /// as itself: a lambda that calls it would not be equal, and the name would stay blank. If
    /// there is no user data, GAMESTATE.Us stands in.
    /// </summary>
    static void Own(Action outfit)
    {
        outfit();
        WKEncryptedData.SetString("NameUser", outfit == OwnAll ? "Grandmother Willow" : "");
        var user = FirebaseManager.GetDataUser() ?? GAMESTATE.Us;
        ZELPlugins.PopupManager.Instance.Show_Profile(user, null, true, "1204", "6");
    }

    static void OwnAll()
    {
        DecodeData.Set(GAMESTATE.VIP_POINT, 10_000);
        // Follows the points just written, as the rank is worked out from them.
        InAppManager.ReCalcVip();
        // Has to come before the loop, which takes its length from the loaded sprites.
        ItemManager.LoadDataSprites();
        for (var emote = 0; emote < ItemManager.emotionSprites.Length; emote += 2)
            ItemManager.SetEmote(emote, 1);
        // Puts emotes 0, 6, 12 and 18 into the four slots. These are even, and the loop above
        // gives the even ones, so the chosen emotes are owned as long as there are more than 18.
        for (var slot = 0; slot < 4; slot++)
            ItemManager.SetEmoteSelect(slot, slot * 6);
        for (var ship = 1; ship <= SyncDataUtil.MAX_SHIP; ship++)
        {
            DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(ship), 1);
            // The key is the prefix with ship and skin written one after the other, so skin 2 of
            // ship 4 ends in 42.
            for (var skin = 1; skin <= 3; skin++)
                DecodeData.Set($"{GAMESTATE.SKIN}{ship}{skin}", 1);
        }
        ItemManager.lvBossSee = SyncDataUtil.MAX_LEVEL;
        // Boss levels are the multiples of BossEvery, with MAX_LEVEL included if it is one; each
        // gets three stars under its own key.
        for (var boss = LevelManager.BossEvery; boss <= SyncDataUtil.MAX_LEVEL; boss += LevelManager.BossEvery)
            WKEncryptedData.SetInt("StarBoss" + boss, 3);
        WKEncryptedData.SetInt("CombatPower", 1_268_200);
        DecodeData.Set(GAMESTATE.PVP_POINT, 4_240);
        ItemManager.SetSeasonHistoryPoint(0, 40_000);
        WKEncryptedData.SetString("ClanName", "Night Herons");
    }

    /// <summary>
    /// The level and the name are set in the preparation, apart from the opener, so an opener such
    /// as Own can still write a name of its own.
    /// </summary>
    static SceneObject At(int level, Action open) => ShopPages.Lent(() =>
    {
        DecodeData.Set(GAMESTATE.LEVEL, level);
        SyncDataUtil.SetNameUser("Pilot");
    }, PopupPages.Page(open));
}
