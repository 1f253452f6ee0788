/*
 * Loads and shows two boards of live matches, one of all players and one of the player's own
 * badge. Each change of tab goes through ActiveTabPVP, which hides the old list, sends the
 * player's score and asks the service for the board. Fill draws the answer; if the service fails,
 * ReadHosted brings the hosted board into the same form and hands it to Fill. Answers may come
 * late, so both callbacks check that the page still exists and that its tab is still the one they
 * were asked for.
 */
namespace Torvane;

/// <summary>The best in live matches: of all, by their points, and of the player's own metal, by what they have won today.</summary>
public class UIPVPRanking : SeasonPage<UIPVPRanking>
{
    const int Size = 100;

    public Column rows;
    public ScrollView list;
    public TabBar boards;
    public WaitSign wait;
    public SceneObject nobody;
    public PersonRow own;

    /// <summary>With the same board.</summary>
    internal override Action Anew
    {
        get
        {
            // The tab is read now, from the page that is still there. The added step runs after
            // the base's one, when _instance is the page shown anew, and opens the same tab on it.
            var board = boards.Selected;
            return base.Anew is { } show ? show + (() => _instance.boards.Open(board)) : null;
        }
    }

    public static void Show()
    {
        ItemManager.isNotiPVPRanking = false;
        Instance.Open();
    }

    /// <summary>The player's own row.</summary>
    public static PvPUserScore OwnerRank
    {
        get
        {
            var (points, me) = (DecodeData.Get(GAMESTATE.PVP_POINT), GAMESTATE.Us);
            var league = PVPPointCalculator.GetLevelPvP(points);
            // Each badge has three leagues, and the stars count within it: league 4 has 1 star,
            // league 6 has 3, and league 0 has none.
            return new()
            {
                id = FiBPvPLeaderBoard.GetOrRandomUserId(), userId = GAMESTATE.user_id, nickname = SyncDataUtil.GetNameUser("NoName"),
                pvpPoint = points, badge = BadgeOf(league), stars = league == 0 ? 0 : (league - 1) % 3 + 1,
                pvpD = ItemManager.GetTodayPvPPoint(), idCountry = me.idCountry, avaOff = me.offlineAvatar, clanName = me.clanName,
                clanAvatar = me.clanAvatar, clanAvatarVip = me.clanAvatarVip, vip = ItemManager.vip, c = ItemManager.PlayerLevel,
                userLv = Inventory.GetUserProfileLevel(),
            };
        }
    }

    /// <summary>What stands below somebody's name.</summary>
    internal static string About(string clan, int vip) => $"{clan}   {(vip == 0 ? "" : $"VIP {vip}")}".Trim();

    /// <summary>
    /// Leagues 1 to 3 give badge 1 and 4 to 6 give badge 2. Max keeps league 0 in badge 1 as well.
    /// </summary>
    public static PvPBadge BadgeOf(int league) => (PvPBadge)(Math.Max(0, league - 1) / 3 + 1);

    public void ActiveTabPVP(bool global)
    {
        wait.Host.SetActive(true);
        nobody.SetActive(false);
        list.Host.SetActive(false);
        // The score is taken once, so that what is sent, what is asked for and the row at the foot
        // agree even if the points change meanwhile.
        var mine = OwnerRank;
        // Nobody waits for this answer; the player's own row is drawn from mine and takes only the
        // rank from the board's reply.
        RequestBehaviour.PostRequest(new UpdatePvPLeaderboardRequest { score = mine });
        RequestBehaviour.PostRequest(new QueryPvPLeaderboardRequest { userId = mine.id, global = global, badge = mine.badge, size = Size }, reply =>
        {
            // The comparison reads as (Selected == 0) != global. If the player has moved to tab 1,
            // the answer for the global board is dropped here, as the new tab has sent its own
            // request.
            if (this == null || boards.Selected == 0 != global)
                return;
            if (reply.status == Reply.OK)
                Fill(reply, global, mine);
            else
                ReadHosted(global, mine);
        }, timeout: 3, tries: 2);
    }

    /// <summary>Where the service is silent, the hosted board may still answer. It knows nothing of today.</summary>
    void ReadHosted(bool global, PvPUserScore mine)
    {
        var own = new PvPRankUser
        {
            id = mine.id, nickname = mine.nickname, userId = mine.userId, pvpPoint = mine.pvpPoint, badge = $"{mine.badge}", stars = mine.stars,
        };
        FiBPvPLeaderBoard.ReadPvPLeaderboard(own, global, reloadFromServer: true, (rows, _) =>
        {
            if (this == null || boards.Selected == 0 != global)
                return;
            // FindIndex gives -1 for a player who is not on the board, so place becomes 0 and the
            // rank "--", which Row shows without a number.
            var place = Array.FindIndex(rows, row => row.id == own.id) + 1;
            // Fill gets true on either tab: hosted rows carry no pvpD, and global makes Row show
            // pvpPoint instead.
            if (rows.Length > 0)
                Fill(new()
                {
                    records = [.. rows.Select(static row => new PvPUserScore
                    {
                        id = row.id, userId = row.userId, nickname = row.nickname, pvpPoint = row.pvpPoint,
                    })],
                    rank = place == 0 ? "--" : $"{place}",
                },
                    true, mine);
            // Fill has already hidden the sign, but with no rows it was not called, and the sign
            // must give way to the notice with its button.
            wait.Host.SetActive(false);
            nobody.SetActive(rows.Length == 0);
        });
    }

    protected override Element Build()
    {
        var page = Page("btn_ranking", Text("btn_ranking"), Share.Button("pvp ranking"));
        // The second tab covers a whole badge, so the ending figure of the league's name is cut
        // off: a name ending in " 2" loses both the figure and the space.
        page.Add(new TabBar(688, [Text("btn_global"), Text(static () => PvPSeason.NameOf(PvPSeason.League).TrimEnd('1', '2', '3', ' '))],
            tab => ActiveTabPVP(tab == 0), height: 66).Pin(0.5f, 1).At(0, -168).Out(out boards));
        page.Add(List(246, PersonRow.High + 16, out rows).Out(out list));
        page.Add(new WaitSign().Hidden().Out(out wait));
        page.Add(new Sheet("Nobody")
        {
            new EmptyState("world", Text("msg_check_internet")).At(0, 60),
            new SideButton(Text("btn_try_again"), () => ActiveTabPVP(boards.Selected == 0), 320, icon: "refresh").At(0, -120),
        }.Hidden().Out(out nobody));
        return page;
    }

    protected override void OnBegin() => ActiveTabPVP(global: boards.Selected == 0);

    void Fill(QueryPvPLeaderboardResponse reply, bool global, PvPUserScore mine)
    {
        wait.Host.SetActive(false);
        list.Host.SetActive(true);
        // DestroyNow takes the row out at once, so the next one moves to index 0. With a delayed
        // removal Count would not fall and the loop would not end.
        while (rows.Transform.Count > 0)
            rows.Transform[0].Host.DestroyNow();
        var place = 0;
        foreach (var record in reply.records ?? [])
            rows.Add(Row(record, $"{++place}", global, record.id == mine.id));
        rows.Rebuild();
        // The row at the foot is outside the list, so clearing the list does not remove it;
        // without this each load would lay another one on top.
        if (own != null)
            own.Host.DestroyNow();
        page.Add(Row(mine, reply.rank, global, isOwn: true).Pin(0.5f, 0).At(0, FootBar.Room + 8).Out(out own));
    }

    static PersonRow Row(PvPUserScore record, string place, bool global, bool isOwn)
    {
        var league = PVPPointCalculator.GetLevelPvP(record.pvpPoint);
        // A rank that is not a number, such as "--", leaves 0, and then no place stands before the
        // name.
        _ = int.TryParse(place, out var number);
        // Rows from the hosted board have no level in c, so the text is left out for them.
        var level = record.c > 0 ? "   " + Text("txt_level_x", record.c) : "";
        // The player's own face does not react to a press. A missing profile level is shown as 1,
        // and an empty nickname as "---".
        return new(new Face(record.avaOff, 78, record.idCountry,
            clicked: isOwn ? null : () => ItemManager.ShowUserProfile(record.id), frame: Face.FrameOf(record.userLv))
            .WithLevel(Math.Max(1, record.userLv)), $"{(number > 0 ? $"{number}. " : "")}{(record.nickname is { Length: > 0 } name ? SyncDataUtil.ShownName(name) : "---")}", (About(record.clanName, record.vip) + level)
            .Trim(),
            new Row(12)
            {
                PersonRow.Cup(number), new Label(Grouped(global ? record.pvpPoint : record.pvpD), 29, Ink.Gold) { Outline = 2 }, new LeagueMark(league, 64),
            },
            isOwn: isOwn,
            emblem: GAMESTATE.GetEmblem(record.clanName, record.clanAvatar, record.clanAvatarVip));
    }
}
