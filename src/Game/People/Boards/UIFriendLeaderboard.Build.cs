/*
 * Lays out a profile from the fields user and isUser, which have to be set before Fill runs. Build
 * makes only the page and an empty body. Fill clears that body and adds the head, the ship and the
 * figures, then the controls of FillOwn or FillOther, and is run again when something has changed.
 * Each run replaces face, txtWorld and txtCountry and leaves both places blank, so the caller has
 * to write them afterwards, as Show and FillAgain do.
 */
namespace Torvane;

public partial class UIFriendLeaderboard
{
    const float Wide = 686, FaceSize = 160, ShipHeight = 330, EmoteSize = 96, PilotSize = 92;

    public PlacePage page;

    protected override Element Build()
    {
        page = new PlacePage(Place.People, "tab_me", Text("title_profile"));
        page.Add(new Sheet("Profile").Out(out body));
        return page;
    }

    void Fill()
    {
        // The old parts have to go at once: the loop waits for the count to reach 0, and the new
        // ones are added to the same sheet right after it.
        while (body.Transform.Count > 0)
            body.Transform[0].Host.DestroyNow();
        // The foot appears only on the player's own profile, and only if it has more than one tab
        // to offer.
        page.foot.Host.SetActive(isUser && page.foot.tabs.Length > 1);
        body.Add(Who().At(0, 366));
        var low = isUser && !HasMatches ? -70 : 0; // a beginner has nothing below the ship yet
        body.Add(new HoloPad(300).At(-178, -96 + low));
        var ship = new WKCanvasSpaceship(ShipHeight).At(-178, 66 + low);
        body.Add(ship);
        // A favourite below 1 is shown as ship 1.
        var (number, extra) = (Math.Max(1, user.fvShip), user.GetExtra());
        // Costumes are listed from 0 and ships from 1, so ship 3 wears co[2]. Without a list, or
        // with one too short, it is 0.
        var costume = user.co?.ElementAtOrDefault(number - 1) ?? 0;
        ship.Show(number, user.fvShipSkin, new(0, -1), costume);
        // Two costumes draw on the extra data: VIP15 is painted in the colours of ucs, and
        // CELESTIAL hands cbW to the wing. With any other costume the wing gets 0.
        if (costume == (int)ShipCostume.VIP15)
            UICustomizer.Paint(ship.Skin, UICustomizer.FromIndexedData(extra.ucs));
        ship.SetWing(user.fvWings, user.fvWings > 0, costume == (int)ShipCostume.CELESTIAL ? extra.cbW : 0);
        body.Add(Figures().At(178, 42 + low));
        if (isUser)
            FillOwn();
        else
            FillOther();
    }

    Well Who()
    {
        // An empty name, "---" and null are shown as "you". The label is kept in a variable
        // because the pen is placed by the width of its text.
        var (name, clan) = (new Label(user.n is "" or "---" or null ? Text("txt_you") : user.n, 38, null, 260, 52, Align.Left)
        {
            Outline = 3, Rich = false, MinSize = 13,
        },
            user.clanName);
        var head = new Well(Wide, 212)
        {
            new Face(user.offlineAvatar, FaceSize, user.idCountry, clicked: isUser ? DialogSelectAvatar.Show : null, frame: Face.FrameOf(user.userLv))
                .WithLevel(Math.Max(1, user.userLv)).Pin(0, 0.5f).At(22, 0).Out(out face),
            name.Pin(0, 1).At(212, -18),
            new Row(14)
            {
                new Label(Text("txt_level_x", Math.Max(1, user.c)), 25) { Outline = 2, Capitals = true },
                new Row(6) { new Icon("vip", 34), new Label($"{user.vip}", 26, Ink.Gold) },
            }.Pin(0, 0).At(214, 22),
            new LeagueMark(IsHidden("hrank") ? 0 : PVPPointCalculator.GetLevelPvP(user.pvpPoint), 110).Pin(1, 0.5f).At(-30, 10),
        };
        // A title of 0 or less shows nothing, and those above 6 share the text of 6: title 9 reads
        // txt_pvp_rank6.
        if (Title is > 0 and var title && !IsHidden("htitle"))
            head.Add(new Label(Text($"txt_pvp_rank{Math.Min(title, 6)}"), 21, Ink.Gold, 140, 30).Pin(1, 1).At(-15, -8));
        if (isUser)
        {
            head.Add(UiSubscriptionBenefit.Badges().Pin(0, 0).At(424, 20));
            // The pen follows the name, which starts at 212 and takes at most 260: a text 100 wide
            // puts it at 324, one of 400 at 484. It is placed only here, so a text that changes
            // its width needs a new Fill.
            head.Add(new IconButton("edit", ClickRename, 48).Pin(0, 1).At(212 + Math.Min(260, name.TextWidth) + 12, -20));
            head.Add(new IconButton("edit", DialogSelectAvatar.Show, 50).Pin(0, 0).At(146, 14));
            head.Add(NotiTutorial.At("OfflineAva1").Pin(0, 0).At(136, 0)); // nobody has to be a bear
            head.Add(new Button(66, 66, ClickCountry).Pin(0, 0).At(6, 14)); // his flag
        }
        // Null, an empty text and "0" count as no ID. With a clan the line moves down from -74 to
        // -124, because the clan's button takes the space from -78 to -122.
        if (ExtraConfig.instance.snid && user.nId is not (null or "" or "0"))
            head.Add(new Label($"ID {user.nId}", 19, Ink.Dim, 260, 26, Align.Left).Pin(0, 1).At(214, string.IsNullOrEmpty(clan) ? -74 : -124));
        if (!string.IsNullOrEmpty(clan))
            head.Add(new Button(290, 44, ClickClan)
            {
                new Image(GAMESTATE.GetEmblem(clan, user.clanAvatar, user.clanAvatarVip), 40, 40).Pin(0, 0.5f),
                new Label(clan, 25, Ink.Cyan, 240, 36, Align.Left) { Rich = false }.Pin(0, 0.5f).At(48, 0),
            }.Pin(0, 1).At(212, -78));
        return head;
    }

    Panel Figures()
    {
        var rows = new Column(10);
        rows.Add(Figure("bolt", Text("title_power"), Grouped(user.e)));
        rows.Add(Figure("star", Text("title_star"), Grouped(user.d)));
        // Points and win rate appear only from the level at which matches open. A hidden value
        // keeps its row and shows a placeholder.
        if (HasMatches)
        {
            rows.Add(Figure("swords", Text("mission_line_3"), IsHidden("hpvp") ? Text("txt_unknown") : Grouped(user.pvpPoint)));
            rows.Add(Figure("trophy", Text("txt_win_rate"), IsHidden("hwr") ? "???" : $"{user.winRate:0}%"));
        }
        // Both places start empty. Their labels are kept in the fields, so that Show can write
        // what is known and AskForPlaces what the service answers later.
        rows.Add(Figure("world", Text("btn_world"), "", out txtWorld));
        rows.Add(Figure("clan", user.idCountry is { Length: 2 } ? FlagManager.GetCountryNane(user.idCountry) : Text("txt_country"), "", out txtCountry));
        return new(332, 396) { rows };
    }

    internal static Row Figure(string icon, string name, string value) => Figure(icon, name, value, out _);

    /// <summary>
    /// The parts are 38, 118 and 122 wide; with two gaps of 8 that makes 294 of the 296. A wider
    /// part has to take its space from another.
    /// </summary>
    static Row Figure(string icon, string name, string value, out Label figure) => new(8, 296, 50)
    {
        new Icon(icon, 38),
        new Label(name, 21, Ink.Ice, 118, 50, Align.Left, wrap: true),
        new Label(value, 25, null, 122, 40, Align.Right).Out(out figure),
    };

    /// <summary>Matches are open to him.</summary>
    bool HasMatches => user.c >= GAMESTATE.LEVEL_PVP_UNLOCK;

    /// <summary>That of the last season. The others end each in the same league.</summary>
    int Title => isUser ? user.lastSeasonTitle : PvPSeason.HonorOf(PVPPointCalculator.GetLevelPvP(user.pvpPoint));

    /// <summary>The player hides it from the others, and sees it as they do.</summary>
    bool IsHidden(string what) => isUser && WKEncryptedData.GetInt(what) == 1;

    void FillOwn()
    {
        // With a single look there is nothing to step through, and both arrows are hidden.
        var looks = Owned().Count;
        // The arrows stand 130 to either side of the ship's middle at -178, so at -308 and -48.
        // The step of -1 or 1 is what ClickSelectFavourite adds to the position in Owned.
        foreach (var (icon, step) in new[] { ("back", -1), ("next", 1) })
            body.Add(new IconButton(icon, () => ClickSelectFavourite(step), 56).At(-178 + step * 130, HasMatches ? -110 : -200).Hidden(looks < 2));
        if (HasMatches) // they are sent there
        {
            var slots = new Row(18);
            // A slot here does not change anything by itself: whichever is pressed, the same
            // collection opens.
            for (var slot = 0; slot < UIEmoteCollection.Slots; slot++)
                slots.Add(UIEmoteCollection.Cell(ItemManager.GetEmoteSelect(slot), EmoteSize, UIEmoteCollection.Show));
            body.Add(new SectionHeader(Text("btn_emotes"), Wide - 30).At(0, -194));
            body.Add(slots.At(0, -262));
        }
        var ways = new Row(14);
        if (HasMatches)
            ways.Add(new SideButton(Text("txt_past_seasons"), ClickSeasonHistory, 336, 88, "medal"));
        ways.Add(new SideButton(Text("title_settings"), UIProfileSettings.Show, 336, 88, "eye"));
        body.Add(ways.At(0, HasMatches ? -384 : -410));
    }

    void FillOther()
    {
        var isHere = DataStorage.IsOnline(user.k);
        // The face is new after each Fill, and ShowPresence compares this value with the current
        // presence. Left unset for somebody online, it would have the profile filled again at each
        // change.
        face.IsHere = isHere;
        // Without a pilot, at 0, the button is left out.
        if (user.pu > 0)
            body.Add(new Button(PilotSize, PilotSize, () => UIPilotInfo.Show(user.pu, isPlayer: false, user.pl)) { new PilotPicture(PilotSize, user.pu) }
                .At(-298, -156));
        // Read once per Fill, so the text of the button changes only when RefreshFriend fills the
        // profile again.
        var (follow, ways) = (DataStorage.Follows(user.k), new Row(14));
        // Here the player's own level decides, not that of the person shown.
        if (ItemManager.PlayerLevel >= SocketManager.FirstLevel)
            ways.Add(new SideButton(Text(follow ? "btn_unfollow" : "btn_follow"), ClickFollow, 336, 92, "friends"));
        if (!UpdateProfileBehaviour.config.hMail)
            ways.Add(new SideButton(Text("btn_write"), Mail, 336, 92, "mail"));
        body.Add(ways.At(0, -262));
        // Presence changes only the look of the button; somebody who is away can be asked, too.
        if (SocketManager.CanDuel)
            body.Add(new PushButton(Text("btn_duel"), ClickDuel, Wide, 112, isHere ? "gold" : null, "swords").At(0, -384));
        var past = new Row(14);
        if (!UpdateProfileBehaviour.config.hPvpHB)
            past.Add(new SideButton(Text("btn_matches"), ShowHistoryPvP, 336, 88, "list"));
        // HasMatches goes by the level of the user shown, so here it is the other's level that
        // counts.
        if (HasMatches)
            past.Add(new SideButton(Text("txt_past_seasons"), ClickSeasonHistory, 336, 88, "medal"));
        body.Add(past.At(0, -496));
    }
}
