/*
 * Shows the ranking of the tide with the player's own row fixed at the bottom, and in a second
 * popup the prizes for each rank. Show first requests the ranking and opens the board from the
 * callback, because Build reads GAMESTATE.EV and GAMESTATE.rank just once. Both lists are built
 * whole when their popup opens.
 */
namespace Torvane;

/// <summary>The best players of the tide, the player among them, with what the first twenty get.</summary>
sealed class UITideBoard : SingletonPopup<UITideBoard>
{
    const int Medals = 3;

    public static void Show() => GetTopEvent.Request(static () => Instance.Open());

    protected override Element Build()
    {
        var rows = new Column(10, 720, 0, VerticalAlign.Top) { Padding = new(0, 10, 0, 20) };
        // The place is the position in the list, so EV has to be in ranking order already.
        for (var place = 1; place <= GAMESTATE.EV.Count; place++)
            rows.Add(Row(GAMESTATE.EV[place - 1], place));
        if (GAMESTATE.EV.Count == 0)
            rows.Add(new EmptyState("trophy", Text("msg_check_internet")));
        // A player who is not in the list gets a row made from local data, so the bottom row is
        // there in either case. Its place comes from GAMESTATE.rank, not from the list.
        var mine = GAMESTATE.EV.Find(static row => row.c == GAMESTATE.user_id)
            ?? new EventGame(0, SyncDataUtil.GetNameUser(Text("txt_you")), GAMESTATE.user_id, TideLevel.Reached,
            ItemManager.GetEventCoinWon(), ItemManager.vip, GAMESTATE.Us.idCountry, GAMESTATE.Us.offlineAvatar);
        return new Sheet("Board")
        {
            new PageBackground("green-space"), new PlaceHead(Text("title_event_tide"), Ways()),
            new ScrollView(720, 966, layout: rows).Pin(0.5f, 1).At(0, -180), Row(mine, GAMESTATE.rank).Pin(0.5f, 0).At(0, 16),
        };
    }

    static Row Ways()
    {
        var ways = new Row(10) { new IconButton("gift", PopupDetailEventReward.Show, 72) };
        // The way to the clan's board appears only for members of a clan.
        if (PavoRequestBehaviour.IsInClan)
            ways.Add(new IconButton("clan", UIClanBigEvent.Load, 72));
        return ways;
    }

    /// <summary>
    /// The player's own face cannot be pressed, an empty country is passed as null, and a level
    /// below 1 is shown as 1. A place of 0 or less appears as two dashes, and places 1 to 3 are
    /// golden.
    /// </summary>
    static PersonRow Row(EventGame row, int place) =>
        new(new Face(row.avaOff, 78, string.IsNullOrEmpty(row.country) ? null : row.country,
            clicked: row.c == GAMESTATE.user_id ? null : () => ItemManager.ShowUserProfile(row.c)), row.b,
        Text(() => Text("txt_level_x", Math.Max(1, row.d)) + (row.vip > 0 ? $"   VIP {row.vip}" : "")), new Row(14)
    {
        new PriceTag("gold", row.e, 26, Ink.Gold) { icon = { Picture = RewardLook.Of(TypeRewardAll.COIN_EVENT).Icon } },
        new Label(place > 0 ? $"#{place}" : "--", 30, place is > 0 and <= Medals ? Ink.Gold : null, 84, 42),
    }, isOwn: row.c == GAMESTATE.user_id);
}

/// <summary>What each place of the tide is worth at its end.</summary>
sealed class PopupDetailEventReward : SingletonPopup<PopupDetailEventReward>
{
    public static void Show() => Instance.Open();

    protected override Element Build()
    {
        var rows = new Column(6, 500, 0, VerticalAlign.Top) { Padding = new(0, 6, 0, 12) };
        // Both amounts are worked out from the rank by TideAward, so the list follows its rules
        // down to LastRank without a table here.
        for (var rank = 1; rank <= GetAwardEvent.LastRank; rank++)
            rows.Add(new Well(500, 56)
            {
                new Label($"#{rank}", 27, rank <= 3 ? Ink.Gold : null, 90, 38).Pin(0, 0.5f).At(10, 0),
                new PriceTag("gold", TideAward.Gold(rank), 26).Pin(0, 0.5f).At(130, 0),
                new PriceTag("crystal", TideAward.Crystals(rank), 26).Pin(0, 0.5f).At(350, 0),
            });
        return new PopupFrame(Text("title_reward"), 580, 900, Hide) { new ScrollView(520, 780, layout: rows).At(0, -24) };
    }
}
