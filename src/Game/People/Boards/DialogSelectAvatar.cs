namespace Torvane;

/// <summary>The faces that the player may wear: those that everybody has, and one for each thing that he has won.</summary>
public sealed class DialogSelectAvatar : SingletonPopup<DialogSelectAvatar>
{
    const float Width = 700, CellSize = 116, Gap = 14;
    const int Columns = 5;

    public Column content;

    /// <summary>Bosses, who take a moment each: one a frame.</summary>
    readonly Queue<(Image Icon, int Place)> undrawn = [];

    /// <summary>Who comes here and leaves without another face wears the first one from now on, and is not shown the way again.</summary>
    public static void Show()
    {
        if (GAMESTATE.Us.offlineAvatar < 1)
            UIFriendLeaderboard.SelectAvatar(1);
        Instance.Open();
    }

    /// <param name="place">In the list of avatars, from 0.</param>
    public void Choose(int place) => Hide(() => UIFriendLeaderboard.SelectAvatar(place + 1));

    protected override Element Build()
    {
        content = new Column(16, Width - 50, 0, VerticalAlign.Top) { Padding = new(0, 6, 0, 16) };
        AddGroup(Text("btn_avatars"), Enumerable.Range(0, Avatars.Emotes));
        AddGroup(Text("btn_vip"),
            Enumerable.Range(Avatars.FirstVip, Math.Max(0, ItemManager.vip - Avatars.FirstVip + 1))
                .Select(static vip => Avatars.Vips + vip - Avatars.FirstVip));
        AddGroup(Text("btn_emotes"), ItemManager.emotionOwned.Select(static emote => Avatars.Emotes + emote));
        AddGroup(Text("txt_avatars_ships"), OfShips());
        AddGroup(Text("txt_avatars_bosses"), OfBosses());
        AddVotes();
        return new PopupFrame(Text("btn_avatars"), Width, 1050, OnCloseClick) { new ScrollView(Width - 50, 940, layout: content).Pin(0.5f, 0).At(0, 28) };
    }

    protected override void OnFrame()
    {
        if (undrawn.TryDequeue(out var next))
            next.Icon.Picture = Avatars.PictureOf(next.Place + 1);
    }

    static IEnumerable<int> OfShips()
    {
        for (var ship = 1; ship <= SyncDataUtil.MAX_SHIP; ship++)
        {
            if (DecodeData.Get(UpgradeWP.GetSpaceShipPrefsNew(ship)) == 1)
                yield return Avatars.OfShip(ship, 0);
            if (ZarozedManager.GetZarozedShipLv(ship - 1, TypeZarozedShip.GOLDEN) > 0)
                yield return Avatars.OfGolden(ship);
            foreach (var costume in Enum.GetValues<ShipCostume>())
                if (costume != ShipCostume.NONE && ItemManager.GetShipCostume(ship, (int)costume) == 1)
                    yield return Avatars.OfCostume(ship, costume);
            for (var skin = 1; skin <= SyncDataUtil.MAX_SKIN_SHIP_NEW; skin++)
                if (DecodeData.Get($"{GAMESTATE.SKIN}{ship}{skin}") == 1)
                    yield return Avatars.OfShip(ship, skin);
        }
    }

    /// <summary>Whoever has beaten a boss at all its difficulties may look like it.</summary>
    static IEnumerable<int> OfBosses() => Enumerable.Range(1, ItemManager.lvBossSee / LevelManager.BossEvery)
        .Where(static boss => OnlyBossTypeManager.HasAllStars(boss * LevelManager.BossEvery)).Select(Avatars.OfBoss);

    /// <summary>The pictures that have won a vote, each with its maker. While one runs, its winners have their places already.</summary>
    void AddVotes()
    {
        if (SocialVoteManager.HasNewWinners)
        {
            // It has ended since the game began: the last votes count, too.
            SocialVoteManager.ReadData(_ =>
            {
                SocialVoteManager.TakeWinners();
                if (this == null)
                    return;
                AddVotes();
                content.Rebuild();
            });
            return;
        }
        if (SocialVoteManager.data.ebl && !SocialVoteManager.IsOver)
        {
            var coming = new Grid(new(CellSize), Gap, Columns);
            var end = $"{ItemManager.ConvertTimestampToUTCtime(SocialVoteManager.data.end):yyyy-MM-dd}";
            for (var i = 0; i < UpdateProfileBehaviour.config.rUCE; i++)
                coming.Add(new ItemCell("user", "", Tier.Rare, CellSize, () => ToastManager.Show(Text("msg_avatars_wait", end))) { Locked = true });
            content.Add(new SectionHeader(Text("vote_name"), Width - 70));
            content.Add(coming);
        }
        foreach (var vote in GAMESTATE.Instance.dataTopSocial)
            AddGroup(vote.name, vote.users.Select((_, place) => vote.startIndexAvatar + place),
                place => ToastManager.Show(Text("txt_by_author", vote.users[place - vote.startIndexAvatar], vote.name)));
    }

    void AddGroup(string name, IEnumerable<int> places, Action<int> alsoTell = null)
    {
        var cells = new Grid(new(CellSize), Gap, Columns);
        foreach (var place in places)
        {
            var isBoss = place is >= Avatars.Bosses and < Avatars.Vips;
            var picture = isBoss ? null : Avatars.PictureOf(place + 1);
            if (place > 0 && picture == GAMESTATE.avatarOffline[0])
                continue; // nobody has drawn it
            var cell = new ItemCell("user", "", Tier.Rare, CellSize, () =>
            {
                alsoTell?.Invoke(place);
                Choose(place);
            });
            if (isBoss)
                undrawn.Enqueue((cell.icon, place));
            else
                cell.icon.Picture = picture;
            cell.icon.Rect.Size = new(CellSize * 0.84f);
            cell.icon.At(0, 0);
            cell.Chosen = GAMESTATE.Us.offlineAvatar == place + 1;
            cells.Add(cell);
        }
        if (cells.Transform.Count == 0)
            return;
        content.Add(new SectionHeader(name, Width - 70));
        content.Add(cells);
    }
}
