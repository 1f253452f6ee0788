using System.Globalization;
using System.Text.Json;
using static Torvane.TypeZarozedShip;
using static Torvane.UpdateProfileMessageId;

namespace Torvane;

/// <summary>
/// Makes golden ships out of parts. The service decides what lies in a chest and what comes of two parts. Until it has answered the player keeps what he has;
/// then price and prize change in one step, once, even if the screen or the game has closed meanwhile.
/// </summary>
static class GoldenCraft
{
    public const int REQUIRE_KEY_PIECE = 10, MostAtOnce = LocalWorld.MostGoldenChests, HighestLevel = 5, SureAfter = LocalWorld.SureGoldenPart, ToMerge = 2;

    static readonly UpdateProfileMessageId[] asked = [OpenChestSS, ZarozedCraftShip, ZarozedCraftKey, ZarozedMergePart];

    /// <summary>Chests that there are keys for.</summary>
    public static int ChestsToOpen => Math.Min(MostAtOnce, Math.Min(ZarozedManager.GetZarozedChest(GOLDEN), ZarozedManager.GetZarozedKey()));

    public static int KeysToCraft => ZarozedManager.GetZarozedKeyPiece() / REQUIRE_KEY_PIECE;

    public static bool CanCraft(int ship) => ZarozedManager.TakesParts(ship) && Owned(ship).All(static count => count > 0);

    /// <summary>How many of each part of a ship, from 0.</summary>
    public static IEnumerable<int> Owned(int ship) =>
        Enumerable.Range(0, ZarozedManager.totalPart[ship]).Select(part => ZarozedManager.GetZarozedPart(ship, part, GOLDEN));

    /// <summary>Asks for what lies in the chests. False where that cannot be.</summary>
    public static bool OpenChests() =>
        ChestsToOpen > 0 && Ask(OpenChestSS, ("ct", TypeChest.GoldenChest), ("sr", 0), ("am", ChestsToOpen), ("ow", Drawn.Sum(static ship => 1 << ship)));

    public static bool CraftKeys() => KeysToCraft > 0 && Ask(ZarozedCraftKey, ("am", KeysToCraft));

    public static bool CraftShip(int ship) => CanCraft(ship) && Ask(ZarozedCraftShip, ("st", ship), ("ht", GOLDEN));

    /// <summary>Two parts of a ship, perhaps twice the same one. Those that a finished ship has left become a part of another one.</summary>
    public static bool Merge(int ship, int first, int second)
    {
        int[] others = ZarozedManager.TakesParts(ship) ? [] : Drawn;
        return Ask(ZarozedMergePart, ("p1", ZarozedManager.GetShipPartEnum(ship, first, GOLDEN)),
            ("p2", ZarozedManager.GetShipPartEnum(ship, second, GOLDEN)), ("st", others.Length > 0 ? others[Rand.Range(0, others.Length)] : ship));
    }

    static bool Ask(UpdateProfileMessageId message, params ReadOnlySpan<(string, object)> values)
    {
        var problem = !UpdateProfileBehaviour.canUpload
            ? "txt_require_net_save"
            : Array.Exists(asked, UpdateProfileBehaviour.IsMessageAlreadyQueued) ? "txt_already_requested"
            : null;
        if (problem != null)
        {
            ToastManager.Show(Text(problem));
            return false;
        }
        var target = ZarozedManager.GetTargetShip();
        UpdateProfileBehaviour.QueueMessage(message,
            [.. values, ("tg", target), ("mi", target > 0 ? Missing(target - 1) : 0), ("bt", WKUtils.NewId_FromRandomLong())]);
        return true;
    }

    [ProfileResult(OpenChestSS)]
    static void TakeParts(UpdateProfileMessage message, bool isDone, JsonElement result)
    {
        var parts = isDone ? TakeWon(message, result, TransactionSource.Chest) : [];
        if (parts.Count > 0)
        {
            var opened = message.Number("am");
            ZarozedManager.SetZarozedChest(GOLDEN, -opened, TransactionSource.Chest, message.Text("bt"));
            AnalysticManager.ChestZarozedOpen();
            ZarozedManager.SetZarozedKey(-opened, TransactionSource.Chest, message.Text("bt"));
            NewQuestManager.SetDailyQuestProgress(NewDailyQuestID.OPEN_CHEST, opened);
            NewQuestManager.SetWeeklyQuestProgress(NewWeekyQuestID.OPEN_CHEST, opened);
            WKEncryptedData.Save();
        }
        Screen?.ShowChest(parts);
    }

    [ProfileResult(ZarozedMergePart)]
    static void TakeMerged(UpdateProfileMessage message, bool isDone, JsonElement result)
    {
        var parts = isDone ? TakeWon(message, result, TransactionSource.ZarozedMerge) : [];
        if (parts.Count > 0)
        {
            foreach (var name in new[] { "p1", "p2" })
            {
                var (ship, part) = ZarozedManager.GetShipPartIndex((TypeRewardAll)message.Number(name), GOLDEN);
                ZarozedManager.SetZarozedPart(ship, part, -1, TransactionSource.ZarozedMerge, message.Text("bt"), GOLDEN);
            }
            WKEncryptedData.Save();
        }
        Screen?.ShowMerged(parts);
    }

    [ProfileResult(ZarozedCraftKey)]
    static void TakeKeys(UpdateProfileMessage message, bool isDone, JsonElement result)
    {
        var keys = isDone ? message.Number("am") : 0;
        if (keys > 0)
        {
            ZarozedManager.SetZarozedKeyPiece(-keys * REQUIRE_KEY_PIECE, TransactionSource.ZarozedCraftKey, message.Text("bt"));
            ZarozedManager.SetZarozedKey(keys, TransactionSource.ZarozedCraftKey, message.Text("bt"));
            WKEncryptedData.Save();
        }
        Screen?.ShowKeys(keys);
    }

    [ProfileResult(ZarozedCraftShip)]
    static void TakeShip(UpdateProfileMessage message, bool isDone, JsonElement result)
    {
        var ship = message.Number("st");
        if (isDone)
        {
            for (var part = 0; part < ZarozedManager.totalPart[ship]; part++)
                ZarozedManager.SetZarozedPart(ship, part, -1, TransactionSource.ZarozedCraftShip, message.Text("bt"), GOLDEN);
            ZarozedManager.SetZarozedShipLv(ship, 1, GOLDEN);
            WKEncryptedData.Save();
        }
        Screen?.ShowShip(ship, isDone);
    }

    /// <summary>The ships, from 0, whose parts chance brings: the player's own that take more, and any others only once he has no such ship.</summary>
    static int[] Drawn =>
        Array.FindAll(ZarozedManager.OpenShips, static ship => ItemManager.OwnsShip(ship + 1)) is { Length: > 0 } own ? own : ZarozedManager.OpenShips;

    static UIZarozed Screen => UIZarozed.hasInstance ? UIZarozed.Instance : null;

    /// <summary>Grants the parts that an answer names, and nothing else that it may name.</summary>
    static List<TypeRewardAll> TakeWon(UpdateProfileMessage message, JsonElement result, TransactionSource source)
    {
        var won = new List<TypeRewardAll>();
        foreach (var item in result.EnumerateObject())
            if (int.TryParse(item.Name, CultureInfo.InvariantCulture, out var kind) && ZarozedManager.IsPart((TypeRewardAll)kind)
                && item.Value.TryGetInt32(out var count) && count is > 0 and <= MostAtOnce)
                won.AddRange(Enumerable.Repeat((TypeRewardAll)kind, count));
        foreach (var kind in won)
        {
            var (ship, part) = ZarozedManager.GetShipPartIndex(kind, GOLDEN);
            ZarozedManager.SetZarozedPart(ship, part, 1, source, message.Text("bt"), GOLDEN);
        }
        if (result.TryGetProperty("fc", out var failed) && failed.TryGetInt32(out var draws))
            ZarozedManager.SetFailedCount(draws);
        return won;
    }

    /// <summary>A bit for each part that a ship lacks.</summary>
    static int Missing(int ship) => Owned(ship).Select(static (count, part) => count == 0 ? 1 << part : 0).Sum();
}
