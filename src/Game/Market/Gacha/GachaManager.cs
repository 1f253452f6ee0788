using static Torvane.TypeRewardAll;

namespace Torvane.Gacha;

/// <summary>One summoned prize.</summary>
/// <param name="Held">Of a prize that comes in pieces: how many of them the player had with this one; 0 for others.</param>
/// <param name="IsWhole">It is his by now.</param>
readonly record struct Summoned(int Id, TypeRewardAll Kind, int Amount, int Held, bool IsWhole);

/// <summary>
/// The summons of the tide. The service draws and keeps count of what is sure to come. Until it has answered the player keeps his coins; then price and prizes
/// change in one step.
/// </summary>
static class GachaManager
{
    public const int FirstInPieces = 12, Pilot = 16, Immortal = 20;

    const int Many = 10, ClanScoreOfOne = 20, ClanScoreOfMany = 200;

    public static GachaConfig CONFIG => GachaConfig.instance;

    public static int CostOf(int rolls) => CONFIG.ROLL_COST * (rolls == Many && HalloweenPassManager.HasBonus ? rolls - 1 : rolls);

    public static RARITY GetRewardRarity(int id) => id switch
    {
        < 4 => RARITY.COMMON,
        < 9 => RARITY.RARE,
        < 12 => RARITY.EPIC,
        < 16 => RARITY.MYTHICAL,
        < 20 => RARITY.LEGENDARY,
        _ => RARITY.IMMORTAL,
    };

    /// <summary>How a prize is shown before it is drawn.</summary>
    public static TypeRewardAll GetRewardType(int id) => id == Pilot ? PilotManager.GetTypeRewardPilot(EventController.PilotSaling(1, 1)) : CONFIG.REWARDS[id];

    public static int GetRequired(int id) => CONFIG.REQUIRE_EVENT_SKIN_PIECES[id - FirstInPieces];

    public static int GetRewardPieceCount(int id) => id < FirstInPieces ? -1 : WKEncryptedData.GetInt(PieceKey(id));

    public static void SetRewardPieceCount(int id, int count) => WKEncryptedData.SetInt(PieceKey(id), count);

    public static void AddRewardPieceCount(int id, int quantity) => SetRewardPieceCount(id, GetRewardPieceCount(id) + quantity);

    /// <summary>Whether the player has it already, where it can be owned but once.</summary>
    public static bool IsOwned(int id) => id >= Pilot && ItemManager.CheckStatusItem(GetRewardType(id), 1, 1);

    /// <summary>Summons until one is sure to bring it.</summary>
    public static int GetRemainingRolls(RARITY rarity) => rarity == RARITY.LEGENDARY
        ? WKEncryptedData.GetInt(GAMESTATE.LEGENDARY_REMAINING_ROLL + GAMESTATE.version, CONFIG.LEGENDARY_ROLLS)
        : WKEncryptedData.GetInt(GAMESTATE.IMMORTAL_REMAINING_ROLL + GAMESTATE.version, CONFIG.IMMORTAL_ROLLS);

    /// <param name="num">1 or 10; 0 only asks how many are left until something is sure.</param>
    /// <param name="whenDone">Gets what was won, or nothing where there was no answer.</param>
    public static void RequestReward(int num, Action<List<Summoned>> whenDone = null)
    {
        if (num > 0 && ItemManager.GetEventCoin() < CostOf(num))
            return;
        var version = GAMESTATE.version;
        RequestBehaviour.PostRequest(new RollGachaRequest { id = GAMESTATE.user_id, ei = version, c = num, o = GetOwnLegendaryImmortalItem() }, reply =>
        {
            var isRight = reply.status == Reply.OK && version == GAMESTATE.version && reply.r != null
                && reply.r.Count == num && reply.r.TrueForAll(static id => id is >= 0 and <= Immortal);
            if (isRight)
                CountRemainingRollGacha(reply);
            if (num == 0)
                return;
            if (!isRight || ItemManager.GetEventCoin() < CostOf(num))
            {
                whenDone?.Invoke([]);
                return;
            }
            var present = new Present(TransactionSource.Event, DetailSource.Gacha);
            ItemManager.SetEventCoin(-CostOf(num), EventCoinSource.Gacha, TransactionSource.Event, present.Token);
            var won = reply.r.ConvertAll(id => Give(present, id));
            UpdateProfileBehaviour.OnGachaBigEvent("HALLOWEEN", num, [.. reply.r], [.. won.Select(static prize => prize.Amount)], present.Token);
            PavoRequestBehaviour.ContributeClanPoint(ClanPointSupply.EventGacha, ClanConfig.instance.egcp * num);
            ScoreClanBigEvent.Request(num == Many ? ClanScoreOfMany : ClanScoreOfOne);
            WKEncryptedData.Save();
            whenDone?.Invoke(won);
        });
    }

    static string PieceKey(int id) => $"{GAMESTATE.EVENT_REWARD_PIECES}{GAMESTATE.version}{id - FirstInPieces}";

    static void CountRemainingRollGacha(RollGachaResponse reply)
    {
        WKEncryptedData.SetInt(GAMESTATE.LEGENDARY_REMAINING_ROLL + GAMESTATE.version, reply.c1);
        WKEncryptedData.SetInt(GAMESTATE.IMMORTAL_REMAINING_ROLL + GAMESTATE.version, reply.c2);
    }

    /// <summary>Each piece of the best prizes that the player has; all of them for what he owns.</summary>
    static List<int> GetOwnLegendaryImmortalItem() =>
        [.. Enumerable.Range(Pilot, Immortal - Pilot + 1)
            .SelectMany(static id => Enumerable.Repeat(id, IsOwned(id) ? GetRequired(id) : GetRewardPieceCount(id)))];

    /// <summary>What comes in pieces is given with the last of them; what is owned by now becomes shards.</summary>
    internal static Summoned Give(Present present, int id)
    {
        var kind = GetRewardFromId(id);
        if (IsOwned(id))
        {
            var shards = ChronoShopConfig.instance.quantityShardsExchange[GetRewardRarity(id)];
            SetRewardPieceCount(id, 0);
            present.Give(CHRONO_SHARD, shards);
            return new(id, CHRONO_SHARD, shards, 0, true);
        }
        var amount = id == 0 ? Rand.Range(1, CONFIG.REWARD_COUNTS[0] + 1) : CONFIG.REWARD_COUNTS[id];
        var held = id < FirstInPieces ? 0 : GetRewardPieceCount(id) + 1;
        var isWhole = held == 0 || held >= GetRequired(id);
        if (held > 0)
            SetRewardPieceCount(id, isWhole ? 0 : held);
        if (isWhole)
            present.Give(kind, amount);
        return new(id, kind, amount, held, isWhole);
    }

    static TypeRewardAll GetRewardFromId(int id) => id switch
    {
        3 => EVOLVE_STONE_1 + Utilities.WheelRandom([15, 10, 5]),
        6 => EVOLVE_STONE_4 + Utilities.WheelRandom([20, 15, 10, 5]),
        8 => EVOLVE_STONE_8 + Utilities.WheelRandom([15, 10, 5]),
        15 => ItemManager.GetRandomEmoteNotOwned() is >= 0 and var emote ? ItemManager.ConvertEmoteIdToTypeRewardAll(emote) : EMOTE_1,
        _ => GetRewardType(id),
    };
}
