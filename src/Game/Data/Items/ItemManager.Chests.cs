/*
 * Keeps the player's counts of chests, card pieces, tickets and shards as numbers in DecodeData
 * and tells the profile service of the changes. The four public methods that add chests differ
 * only in their kind and their analytics call; all go through AddChest, which reads, adds, stores
 * and then reports. Chest kinds are turned into keys in one place, ChestKey. Pieces and miniship
 * tickets also ask SyncGameManager for a save once the new count is stored.
 */
namespace Torvane;

// Chests, card pieces, tickets and shards.
public partial class ItemManager
{
    public static int GetNormalChest() => DecodeData.Get(GAMESTATE.NORMAL_CHEST);
    public static int GetEpicChest() => DecodeData.Get(GAMESTATE.EPIC_CHEST);
    public static int GetMythicalChest() => DecodeData.Get(GAMESTATE.MYTHICAL_CHEST);
    public static int GetMilitaryChest() => DecodeData.Get(GAMESTATE.MILITARY_CHEST);

    public static void AddNormalChest(int value, CollectChest collectChest, string bindingToken, TransactionSource source) =>
        AddChest(TypeChest.NormalChest, value, collectChest, bindingToken, source, AnalysticManager.CollectNormalChest);

    public static void AddEpicChest(int value, CollectChest collectChest, string bindingToken, TransactionSource source) =>
        AddChest(TypeChest.EpicChest, value, collectChest, bindingToken, source, AnalysticManager.CollectEpicChest);

    public static void AddMythicalChest(int value, CollectChest collectChest, string bindingToken, TransactionSource source) =>
        AddChest(TypeChest.MythicalChest, value, collectChest, bindingToken, source, AnalysticManager.CollectMythicalChest);

    public static void AddMilitaryChest(int value, CollectChest collectChest, string bindingToken, TransactionSource source) =>
        AddChest(TypeChest.MilitaryChest, value, collectChest, bindingToken, source, AnalysticManager.CollectMilitaryChest);

    /// <summary>0 for a kind that is not counted here.</summary>
    public static int GetChest(TypeChest type) => ChestKey(type) is { } key ? DecodeData.Get(key) : 0;

    /// <summary>
    /// The result is 0 whether or not something was stored, so it says nothing about the new count.
    /// A kind without a key is passed over.
    /// </summary>
    public static int SetChest(TypeChest type, int amount)
    {
        if (ChestKey(type) is { } key)
            DecodeData.Set(key, amount);
        return 0;
    }

    public static int GetPiece() => DecodeData.Get(GAMESTATE.PIECE);

    /// <summary>
    /// A positive value gives pieces and a negative one spends them. With 0 nothing is reported,
    /// but the total is still written and a save asked for.
    /// </summary>
    public static void AddPiece(int value, PieceSource source, string bindingToken, TransactionSource sourceTrans)
    {
        var before = GetPiece();
        var total = Stored.Sum(before, value);
        // A report that fails is only logged, so the pieces are stored and saved below in any
        // case.
        try
        {
            // Spending is reported as a positive amount: a value of -5 goes out as 5, along with
            // the count before and after.
            if (value > 0)
                UpdateProfileBehaviour.OnObtainPiece(value, source, total, "", bindingToken, before, sourceTrans);
            else if (value < 0)
                UpdateProfileBehaviour.OnSpendPiece(-value, source, total, "", bindingToken, before, sourceTrans);
        }
        catch (Exception failure)
        {
            Log.Error(failure, $"UPDATE PIECE EXCEPTION: value {value}");
        }
        DecodeData.Set(GAMESTATE.PIECE, total);
        SyncGameManager.SaveBatchData(true, false, SendSaveReason.AddPiece);
    }

    public static int GetTicketMiniship() => DecodeData.Get(GAMESTATE.TICKET);

    /// <summary>
    /// Adds to the tickets rather than replacing their number. Campaign tickets count towards the
    /// campaign quest by the same value.
    /// </summary>
    public static void SetTicketMiniship(int value, bool isCampaign, string bindingToken, TransactionSource source)
    {
        Stored.AddCode(GAMESTATE.TICKET, value);
        SyncGameManager.SaveBatchData(true, false, SendSaveReason.SetTicketMS);
        if (isCampaign)
            OnlineQuestManager.Count(TypeBattleQuest.CAMPAIGN_QUEST, value);
        UpdateProfileBehaviour.OnAddDroneTicket(value, bindingToken, source);
    }

    public static void SetTicketMatrix(int quantity, string bindingToken, TransactionSource source)
    {
        Stored.AddCode(GAMESTATE.MATRIX_FREE_TURN, quantity);
        UpdateProfileBehaviour.OnAddMatrixTicket(quantity, bindingToken, source);
    }

    public static int GetChronoShard() => DecodeData.Get(GAMESTATE.CHRONO_SHARD);

    /// <summary>Adds shards; 0 takes them all.</summary>
    public static void SetChronoShard(int value, TransactionSource source, string bindingToken)
    {
        Stored.AddOrClearCode(GAMESTATE.CHRONO_SHARD, value);
        // The shards are read again after the change, so the report carries the new total. Taking
        // them all is not reported.
        if (value != 0)
            UpdateProfileBehaviour.OnZarozedAddItem(value, GetChronoShard(), source, bindingToken, TypeRewardAll.CHRONO_SHARD);
    }

    /// <summary>
    /// The key ends in the name of the enum member, so renaming a member would leave its stored
    /// number behind under the old name.
    /// </summary>
    public static int GetPartChrono(TypeRewardAll type) => DecodeData.Get("CHRONO_" + type);

    public static void SetPartChrono(TypeRewardAll type, int value) => DecodeData.Set("CHRONO_" + type, value);

    public static int ReadCode(string key) => DecodeData.Get(key);

    /// <summary>
    /// Mind the order: the value comes first and the key second.
    /// </summary>
    public static void WriteCode(int value, string key) => DecodeData.Set(key, value);

    /// <summary>
    /// The null for other kinds is what makes GetChest answer 0 and SetChest write nothing.
    /// </summary>
    static string ChestKey(TypeChest type) => type switch
    {
        TypeChest.NormalChest => GAMESTATE.NORMAL_CHEST,
        TypeChest.EpicChest => GAMESTATE.EPIC_CHEST,
        TypeChest.MythicalChest => GAMESTATE.MYTHICAL_CHEST,
        TypeChest.MilitaryChest => GAMESTATE.MILITARY_CHEST,
        _ => null,
    };

    static void AddChest(TypeChest type, int value, CollectChest from, string bindingToken, TransactionSource source, Action<CollectChest> report)
    {
        // The count never falls below 0: 3 chests and a value of -5 store 0. The profile report
        // still carries the -5, together with the total of 0.
        var total = Math.Max(0, Stored.Sum(GetChest(type), value));
        SetChest(type, total);
        // Analytics hears of gains only, the profile service of each change.
        if (value > 0)
            report(from);
        UpdateProfileBehaviour.OnObtainChest(type, value, from, total, bindingToken, source);
    }
}
