using System.Text.Json;
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>
/// The board of the tide: thirteen slots, each of which gives something once it was hit often enough, the rare
/// one in the middle a look. The service decides where a roll ends. Until it has answered the player keeps his
/// coins; then price and prizes change in one step, once, even if the screen or the game has closed.
/// </summary>
static partial class BigEventMatrix
{
    public const int Slots = 13, Special = 12;

    const int SkinIndex = 134, OnceOwned = 100, MaxtrixRollCost = 50, TaskOfRolls = 4, Many = 10, HitsForSale = 5;

    static readonly (PackItem Gift, int Hits)[] slots =
    [
        (new(ZAROZED_KEY_PIECE, 1), 1), (new(ZAROZED_KEY, 1), 8), (new(SUB_EVENT_COIN, 10), 1),
        (new(NORMAL_CHEST, 1), 2), (new(EPIC_CHEST, 1), 5), (new(SUB_EVENT_COIN, 10), 1),
        (new(SUB_EVENT_COIN, 50), 1), (new(ZAROZED_CHEST, 1), 10), (new(SUB_EVENT_COIN, 50), 1),
        (new(SUB_EVENT_COIN, 30), 1), (new(MYTHICAL_CHEST, 1), 10), (new(SUB_EVENT_COIN, 30), 1),
        (new(SKIN_SHIP_134, 1), 30),
    ];

    /// <summary>Two looks that lower what the rare slot takes.</summary>
    static readonly (int Ship, int Skin)[] saleSkins = [(6, 3), (6, 5)];

    static readonly int[] requireStage = [10, 30, 60, 100, 150, 200];

    /// <summary>Coins, or hits of the rare slot; once its look is owned those are coins, too.</summary>
    static readonly (int Coins, int Hits)[] rewardStage = [(50, 0), (100, 1), (150, 0), (200, 2), (250, 0), (300, 3)];

    /// <summary>Where developers let the rolls end; -1 leaves it to the service.</summary>
    public static int slotCheated = -1;

    static bool IsSkinOwned => Inventory.GetUnlockShipSkin(SkinIndex / 10, SkinIndex % 10);

    public static int GetTotalMatrixRun() => DecodeData.Get(GAMESTATE.BIG_EVENT_MATRIX + GAMESTATE.version);

    static string StageKey(int stage) => $"{GAMESTATE.BIG_EVENT_STAGE_COLLECTED}{GAMESTATE.version}{stage}";

    static int HitsOf(int slot) =>
        slot == Special ? slots[slot].Hits - HitsForSale * saleSkins.Count(static skin => Inventory.GetUnlockShipSkin(skin.Ship, skin.Skin)) : slots[slot].Hits;

    /// <summary>What a hit brings; of what takes several, a piece. For who has the rare one's look these are coins.</summary>
    public static (TypeRewardAll Kind, int Amount) GiftOf(int slot, bool isSkinOwned) =>
        slot == Special && isSkinOwned ? (SUB_EVENT_COIN, OnceOwned) : (slots[slot].Gift.Kind, slots[slot].Gift.Amount);

    public static bool IsInPieces(TypeRewardAll kind) => Array.Exists(slots, slot => slot.Gift.Kind == kind && slot.Hits > 1);

    public static int CostOf(int rolls) => MaxtrixRollCost * (rolls == Many && HalloweenPassManager.HasBonus ? rolls - 1 : rolls);

    static UIChest.State StageState(int stage) =>
        DecodeData.Get(StageKey(stage)) != 0 ? UIChest.State.Open : GetTotalMatrixRun() >= requireStage[stage] ? UIChest.State.Close : UIChest.State.Disable;

    public static int Waiting() => Enumerable.Range(0, requireStage.Length).Count(static stage => StageState(stage) == UIChest.State.Close);

    /// <summary>Asks for one roll or ten. False where that cannot be.</summary>
    static bool Ask(int rolls)
    {
        if (!UpdateProfileBehaviour.canUpload || UpdateProfileBehaviour.IsMessageAlreadyQueued(UpdateProfileMessageId.RollMysticMatrix))
        {
            ToastManager.Show(Text(UpdateProfileBehaviour.canUpload ? "txt_already_requested" : "txt_require_net_save"));
            return false;
        }
        (string, object)[] wish = slotCheated < 0 ? [] : [("rr", slotCheated)];
        UpdateProfileBehaviour.QueueMessage(UpdateProfileMessageId.RollMysticMatrix, [.. wish, ("c", rolls), ("en", GAMESTATE.version), ("tc", GetTotalMatrixRun()),
            ("mi", IsSkinOwned ? 0 : Math.Max(1, HitsOf(Special) - ItemManager.GetSlotEventProgress(Special))), ("bt", WKUtils.NewId_FromRandomLong())]);
        return true;
    }

    [ProfileResult(UpdateProfileMessageId.RollMysticMatrix)]
    static void Take(UpdateProfileMessage message, bool isDone, JsonElement result)
    {
        var rolls = isDone && result.TryGetProperty("r", out var told)
            ? told.EnumerateArray().Select(static slot => slot.GetInt32()).Where(static slot => slot is >= 0 and < Slots).ToArray()
            : [];
        // One that was made for a tide that is over has cost nothing yet.
        if (rolls.Length == 0 || rolls.Length != message.Number("c")
            || message.Number("en") != GAMESTATE.version || ItemManager.GetEventCoin() < CostOf(rolls.Length))
        {
            Show([], null);
            return;
        }
        var present = new Present(TransactionSource.EventMatrix, DetailSource.Event);
        ItemManager.SetEventCoin(-CostOf(rolls.Length), EventCoinSource.Gacha, TransactionSource.EventMatrix, present.Token);
        foreach (var slot in rolls)
            Hit(present, slot);
        // One of the sale looks may have completed it since its last hit.
        if (!IsSkinOwned)
            Complete(present, Special);
        Stored.AddCode(GAMESTATE.BIG_EVENT_MATRIX + GAMESTATE.version, rolls.Length);
        ItemManager.AddProgressTaskHalloween(TaskOfRolls, rolls.Length);
        PavoRequestBehaviour.ContributeClanPoint(ClanPointSupply.EventGacha, ClanConfig.instance.egcp * rolls.Length);
        WKEncryptedData.Save();
        Show(rolls, present);
    }

    static void Hit(Present present, int slot)
    {
        if (slot == Special && IsSkinOwned)
        {
            present.Give(SUB_EVENT_COIN, OnceOwned);
            return;
        }
        ItemManager.AddSlotEventProgress(1, slot, TransactionSource.EventMatrix, present.Token);
        if (!Complete(present, slot))
            present.Note(slots[slot].Gift.Kind, 1, isPiece: true);
    }

    /// <summary>Gives what lies in a slot that was hit often enough.</summary>
    static bool Complete(Present present, int slot)
    {
        if (ItemManager.GetSlotEventProgress(slot) < HitsOf(slot))
            return false;
        present.Give([slots[slot].Gift]);
        ItemManager.ClearSlotEventProgress(slot, TransactionSource.EventMatrix);
        return true;
    }

    static void ClickStageReward(int stage)
    {
        if (StageState(stage) != UIChest.State.Close)
        {
            if (requireStage[stage] - GetTotalMatrixRun() is > 0 and var missing)
                ToastManager.Show(missing == 1 ? Text("msg_one_turn_left") : Text("msg_need_turns", missing));
            return;
        }
        var present = new Present(TransactionSource.EventMatrix, DetailSource.Event);
        if (TakeStage(present, stage) is > 0 and var coins)
            present.Give(SUB_EVENT_COIN, coins);
        present.Show();
        Manager.Refresh();
    }

    /// <summary>Gives its hits, or says how many coins it brings.</summary>
    static int TakeStage(Present present, int stage, bool wantsHits = true)
    {
        DecodeData.Set(StageKey(stage), 1);
        UpdateProfileBehaviour.OnClaimEventMatrixStage(stage, present.Token);
        var (coins, hits) = rewardStage[stage];
        if (hits == 0 || IsSkinOwned || !wantsHits)
            return coins;
        for (var hit = 0; hit < hits; hit++)
            Hit(present, Special);
        return 0;
    }

    /// <summary>
    /// What was reached and not taken, when the tide is over: gives it, and says how many coins were there. Hits that do not complete the look are coins, too.
    /// </summary>
    public static int GiveRest(Present present)
    {
        int[] stages = [.. Enumerable.Range(0, requireStage.Length).Where(static stage => StageState(stage) == UIChest.State.Close)];
        var isComplete = ItemManager.GetSlotEventProgress(Special) + stages.Sum(static stage => rewardStage[stage].Hits) >= HitsOf(Special);
        return stages.Sum(stage => TakeStage(present, stage, wantsHits: isComplete));
    }
}
