/*
 * Trades pieces of summon rewards for chrono shards, one piece at a time. Wanted walks the rewards
 * from the last index to the first and drops those whose rarity has no rate in ChronoShopConfig.
 * Setup makes a row for each of the rest, and its button calls ClickTrade, which takes the piece,
 * gives the shards and runs Setup again to show the new counts.
 */
using Torvane.Gacha;

namespace Torvane;

/// <summary>Takes pieces of the summons, and gives chrono shards for them.</summary>
public class UIChronoTrader : SingletonPopup<UIChronoTrader>
{
    /// <summary>Runs once the trader has gone.</summary>
    public Action actionOnClose;

    Element shown;

    /// <summary>Only once the tide is over: before, the player can still complete his pieces.</summary>
    public static bool IsThere => TimeEvent.status == 3 || WKDebugHotkey.instance != null;

    /// <summary>The rewards that he takes, from the rarest on.</summary>
    static IEnumerable<(int Reward, TypeRewardAll Kind, int Shards)> Wanted =>
        from reward in Enumerable.Range(0, GachaConfig.instance.REWARDS.Length).Reverse()
        let shards = ChronoShopConfig.instance.quantityShardsExchange.GetValueOrDefault(GachaManager.GetRewardRarity(reward))
        where shards > 0
        select (reward, GachaManager.GetRewardType(reward), shards);

    public static void Show()
    {
        Instance.Setup();
        Instance.Open();
    }

    /// <summary>One piece of a reward.</summary>
    public void ClickTrade(int reward, int shards)
    {
        // The count is checked again at the press, so that a button drawn earlier can't push it
        // below zero.
        if (GachaManager.GetRewardPieceCount(reward) <= 0)
            return;
        SoundManager.PlayClick();
        // The piece is taken before the shards are given.
        GachaManager.AddRewardPieceCount(reward, -1);
        var present = new Present(TransactionSource.Transfer, DetailSource.Chrono);
        present.Give(TypeRewardAll.CHRONO_SHARD, shards);
        present.Show();
        Setup();
    }

    protected override Element Build() => new Sheet("Trader");

    protected override void OnDestroyed() => actionOnClose?.Invoke();

    void Setup()
    {
        shown?.Host.DestroyNow();
        var column = new Column(12, 600, 0, VerticalAlign.Top) { Padding = new(0, 6, 0, 16) };
        foreach (var (reward, kind, shards) in Wanted)
        {
            var pieces = GachaManager.GetRewardPieceCount(reward);
            var button = ChronoShards.Button(Text("btn_exchange_one"), () => ClickTrade(reward, shards), shards, 250);
            // The shared button judges its number as a price against the player's shards. Here the
            // number is what he receives, so the tint is overridden and only the pieces decide
            // whether it can be pressed.
            button.amount.Tint = Ink.White;
            button.Interactable = pieces > 0;
            column.Add(new Tile(590, 150)
            {
                RewardLook.Cell(kind, Math.Max(0, pieces), 116).Pin(0, 0.5f).At(18, 0),
                new Label(ChronoShards.NameOf(kind), 24, Ink.Ice, 170, 90, Align.Left, wrap: true).Pin(0, 0.5f).At(150, 0), button.Pin(1, 0.5f).At(-16, 0),
            });
        }
        // Rewards without pieces still get a row, so the empty state appears only when no reward
        // has a rate in shards.
        shown = new PopupFrame(Text("txt_chorno_shard"), 660, 1000, Hide)
        {
            column.Transform.Count > 0 ? new ScrollView(620, 880, layout: column).Pin(0.5f, 1).At(0, -70) : new EmptyState("piece", Text("txt_find_shards")),
        };
        Host.Add(shown.Host);
    }
}
