namespace Torvane;

/// <summary>What the best twenty get when the tide is over. The game marks it and pays in one step; the service hears of it until it has answered.</summary>
static class TideAward
{
    const string Claimed = "TideAward";

    static readonly int[] goldReward =
    [
        100000, 50000, 30000, 20000, 15000, 10000, 9000, 8000, 7000, 6000, 5000, 5000, 4000, 4000, 3000, 3000, 2000, 2000, 1000, 1000,
    ];
    static readonly int[] crystalReward = [100, 50, 30, 20, 15, 10, 9, 8, 7, 6, 5, 5, 4, 4, 3, 3, 2, 2, 1, 1];

    public static int Gold(int rank) => goldReward[rank - 1];

    public static int Crystals(int rank) => crystalReward[rank - 1];

    /// <summary>What a letter brings when the time to claim is over.</summary>
    public static PackItem[] Rest(int tide, int rank) =>
        DecodeData.Get(Claimed + tide) != 0 ? [] : [new(TypeRewardAll.GOLD, Gold(rank)), new(TypeRewardAll.CRYSTAL, Crystals(rank))];

    static bool IsClaimed => GAMESTATE.eventInfo is { } info && DecodeData.Get(Claimed + info.id) != 0;

    public static bool IsWaiting => TimeEvent.status == 3 && GAMESTATE.CheckClamGive == 1 && !IsClaimed && GAMESTATE.rank is >= 1 and <= GetAwardEvent.LastRank;

    /// <summary>A claim whose answer was lost is told again.</summary>
    public static void Tell()
    {
        if (GAMESTATE.CheckClamGive == 1 && IsClaimed)
            ClamAwardEvent.RequestAwardEvent(static _ => GAMESTATE.CheckClamGive = 2);
    }

    /// <summary>Takes the place of the button into the next battle.</summary>
    public static Element Make()
    {
        if (!IsWaiting)
            return new Well(620, 136)
            {
                new Label(Text(IsClaimed || GAMESTATE.CheckClamGive == 2 ? "ev_givegift" : "ev_goodluck"), 30, width: 580, height: 42).At(0, 40),
                new Label(Text("txt_tide_over"), 23, Ink.Ice, 580, 70, wrap: true).At(0, -20),
            };
        var rank = GAMESTATE.rank;
        return new Sheet("Award")
        {
            new Row(26)
            {
                new Label($"#{rank}", 32, Ink.Gold) { Outline = 2 }, new PriceTag("gold", Gold(rank), 28),
                new PriceTag("crystal", Crystals(rank), 28),
            }.At(0, 86),
            new MainButton(Text("btn_claim"), ClamGiveEvent, 420, 118, "gift").OnEnter(),
        }.Sized(560, 118);
    }

    public static void ClamGiveEvent()
    {
        if (!IsWaiting)
            return;
        var present = new Present(TransactionSource.Event, DetailSource.Event);
        DecodeData.Set(Claimed + GAMESTATE.eventInfo.id, 1);
        UpdateProfileBehaviour.OnClaimEvent(GAMESTATE.rank, present.Token);
        AnalysticManager.CollectAwardEvent(GAMESTATE.rank);
        present.Give(TypeRewardAll.GOLD, Gold(GAMESTATE.rank));
        present.Give(TypeRewardAll.CRYSTAL, Crystals(GAMESTATE.rank));
        present.Show();
        Tell();
        Manager.Refresh();
    }
}
