/*
 * Holds what the chrono shop's screens share about shards: icon, balance display, price button and
 * reward names. Balances are read from ItemManager, so nothing is cached here.
 */
namespace Torvane;

/// <summary>The shards, as the screens of the chrono shop show them.</summary>
static class ChronoShards
{
    public static Picture Icon => RewardLook.Of(TypeRewardAll.CHRONO_SHARD).Icon;

    /// <summary>
    /// The press on the shard balance is picked when the wallet is built: the trader if he is there
    /// at that moment, otherwise the item's info.
    /// </summary>
    public static Wallet Wallet() =>
        new((Icon, static () => ItemManager.GetChronoShard(), UIChronoTrader.IsThere ? UIChronoTrader.Show : UIShopChrono.ShowInfo),
            (Atlas.Load("ui/icons/crystal"), static () => DecodeData.Get(GAMESTATE.CRYSTAl), static () => DialogInapp.Show(3, true, null, 1)));

    public static Sheet Tests(Action changed) => TestList.Of(("20 shards", () =>
    {
        ItemManager.SetChronoShard(20, TransactionSource.Chrono, "Cheat");
        changed();
    }
    ));

    /// <summary>A price in shards.</summary>
    public static PriceButton Button(string text, Action clicked, int price, float width = 384)
    {
        var button = new PriceButton(text, clicked, width, 118, "gold");
        // Whether the price is affordable is settled here, so a changed balance shows only on a
        // newly built button.
        button.Set(Icon, price, ItemManager.GetChronoShard() >= price);
        return button;
    }

    public static string NameOf(TypeRewardAll kind) => RewardText.Of(kind) is { } text ? RewardText.Write(text.Name) : "";
}
