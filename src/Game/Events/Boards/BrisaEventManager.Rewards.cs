using Torvane.BrisaEvent.Model;
using static Torvane.TypeRewardAll;

namespace Torvane;

// All rewards of the boards come this way. What the player owns already becomes chests or keys of the golden ships.
public static partial class BrisaEventManager
{
    const int LastOldWing = 15;

    /// <summary>What comes in the place of a random thing for who has all that it could be.</summary>
    static readonly PackItem[] insteadOfWing = [new(CHRONO_SHARD, 100), new(ZAROZED_CHEST, 2), new(ZAROZED_KEY, 2)],
        insteadOfLook = [new(CHRONO_SHARD, 50), new(ZAROZED_CHEST, 2), new(ZAROZED_KEY, 2)], insteadOfTwin = [new(ZAROZED_CHEST, 1)];

    internal static IEnumerable<TypeRewardAll> OldWings => Enumerable.Range(2, LastOldWing - 1).Select(ConvertWingIndex);

    public static void ClaimRwItem(List<RewardItemDBModel> listRwItem, string bindingToken, TransactionSource transactionSource) =>
        Grant(listRwItem, bindingToken, transactionSource).Show();

    /// <summary>Gives them at once; the result can be shown later.</summary>
    public static Present Grant(IEnumerable<RewardItemDBModel> rewards, string bindingToken, TransactionSource source)
    {
        var present = new Present(source, DetailSource.Event, bindingToken);
        foreach (var reward in rewards)
            Give(present, reward.index, reward.value);
        return present;
    }

    public static void Give(Present present, TypeRewardAll kind, int amount)
    {
        switch (kind)
        {
            case PILOT_RANDOM_NEW:
                GiveOr(present, GetRandomPilotIndex(), new(CHRONO_SHARD, 50), new(MYTHICAL_CHEST, 2), new(CRYSTAL, 50));
                return;
            case OLD_WING_RANDOM:
                GiveOr(present, GetRandomWings(LastOldWing) is not 0 and var wing ? ConvertWingIndex(wing) : NONE, insteadOfWing);
                return;
            case SHIP_RANDOM:
                GiveOr(present, GetRandomSkinShip(), insteadOfLook);
                return;
            case TWIN_POWER_RANDOM:
                GiveOr(present, ItemManager.GetTypeTwinRandom(), insteadOfTwin);
                return;
        }
        (kind, amount, _) = UnlessOwned(new(kind, amount));
        var thing = RewardName.Of(kind);
        switch (thing.Family)
        {
            case RewardFamily.SuperWing:
                ItemManager.SetSuperWing(thing.Item, 1, ItemSource.Event, present.Token);
                break;
            case RewardFamily.ShipSkin:
                Inventory.SetUnlockShipSkin($"{thing.Owner}{thing.Item}", 1, SkinUnlockType.Event, present.Token);
                break;
            case RewardFamily.DroneSkin:
                ItemManager.SetDroneSkin(thing.Owner, thing.Item, 1, DroneUnlockType.MiniEvent, present.Token);
                break;
            case RewardFamily.Pilot:
                PilotManager.SetPilotUnlock(thing.Item, 1, PilotSource.Mini, present.Token);
                break;
            default:
                present.Give(kind, amount);
                return;
        }
        present.Note(kind, 0);
    }

    /// <summary>The gift, or what comes in the place of a thing that the player has already.</summary>
    public static PackItem UnlessOwned(PackItem gift) => RewardName.Of(gift.Kind).Family switch
    {
        RewardFamily.Other => gift,
        _ when !ItemManager.CheckStatusItem(gift.Kind, 1, 1) => gift,
        RewardFamily.Pilot => new(ZAROZED_KEY, 1),
        RewardFamily.Costume => new(ZAROZED_KEY, gift.Amount),
        RewardFamily.ShipSkin => new(ZAROZED_CHEST, 2),
        _ => new(ZAROZED_CHEST, 1),
    };

    /// <summary>The gift, or what comes in the place of a random one that could be nothing new any more.</summary>
    internal static PackItem[] Shown(PackItem gift) => gift.Kind switch
    {
        OLD_WING_RANDOM when GetRandomWings(LastOldWing) == 0 => insteadOfWing,
        SHIP_RANDOM when GetRandomSkinShip() == NONE => insteadOfLook,
        TWIN_POWER_RANDOM when ItemManager.GetTypeTwinRandom() == NONE => insteadOfTwin,
        _ => [gift],
    };

    /// <summary>A pilot that the player lacks.</summary>
    public static TypeRewardAll GetRandomPilotIndex() =>
        Any(Enumerable.Range(1, SyncDataUtil.MAX_PILOT).Where(static pilot => PilotManager.GetPilotUnlock(pilot) == 0)) is not 0 and var pilot
            ? PilotManager.GetTypeRewardPilot(pilot)
            : NONE;

    /// <summary>A wing that the player lacks, or 0.</summary>
    public static int GetRandomWings(int maxWing) =>
        Any(Enumerable.Range(2, Math.Max(0, maxWing - 1)).Where(static wing => ItemManager.GetSuperWing(wing) != 1));

    public static TypeRewardAll ConvertWingIndex(int index) => Enum.TryParse<TypeRewardAll>($"SUPER_WING_{index}", out var wing) ? wing : SUPER_WING_2;

    /// <summary>A ship's look that the player lacks: chance picks how rare it is, as long as there is one.</summary>
    public static TypeRewardAll GetRandomSkinShip()
    {
        var assets = DragonNestAssetData.instance;
        var pools = assets.grandPrizePool.Where(static prize => !ItemManager.CheckStatusItem(prize.typeIndex, 1, 1)).ToLookup(static prize => prize.Rarity);
        var rarity = Utilities.WheelRandom(assets.grandPrizeRates);
        var pool = pools[rarity].Any() ? pools[rarity] : pools.MinBy(static pool => pool.Key);
        return pool == null ? NONE : (TypeRewardAll)Any(pool.Select(static prize => (int)prize.typeIndex));
    }

    static int Any(IEnumerable<int> choices)
    {
        var all = choices.ToArray();
        return all.Length == 0 ? 0 : all[Rand.Range(0, all.Length)];
    }

    static void GiveOr(Present present, TypeRewardAll kind, params PackItem[] instead)
    {
        if (kind != NONE)
            Give(present, kind, 1);
        else
            present.Give(instead);
    }
}
