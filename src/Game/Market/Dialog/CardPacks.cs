namespace Torvane;

/// <summary>Cards for credit, at once at one of their first levels. Each day it is another card, as long as the player lacks some.</summary>
static class CardPacks
{
    const int Top = 3;

    static readonly Dictionary<int, (TypeRewardAll Reward, string[] Names)> cards = new()
    {
        [Cards.Damage] = (TypeRewardAll.TALENT_DAMAGE, ["title_damage_bronze", "title_damage_silve", "title_damage_gold"]),
        [Cards.Power] = (TypeRewardAll.TALENT_POWER_UP, ["title_power_up_bronze", "title_power_up_silver", "title_power_up_gold"]),
        [Cards.SuperTime] = (TypeRewardAll.TALENT_SUPER, ["title_super_time_bronze", "title_super_time_silver", "title_super_time_gold"]),
    };

    /// <summary>A card is shown as the talent that it lifts.</summary>
    public static TypeRewardAll RewardOf(int card) => cards[card].Reward;

    public static IEnumerable<ShopCard> OfToday()
    {
        var open = SalePacks.cards.GroupBy(static pack => pack.Value.Card, static pack => pack.Key).Where(static packs => Cards.Level(packs.Key) < Top)
            .ToArray();
        return open.Length == 0 ? [] : open[ItemManager.Now.DayOfYear % open.Length].Select(Card);
    }

    static ShopCard Card(int pack)
    {
        var ((card, level), product) = (SalePacks.cards[pack], $"salepack{pack}");
        var look = TalentLook.Of(Cards.TalentOf(card));
        var picture = new Icon(look.Icon, 92) { look.Mark(38).Pin(1, 1).At(10, 4), new StarRow(level, Top, 26).Pin(0.5f, 0).At(0, -12) };
        var isOwned = Cards.Level(card) >= level;
        var ware = new ShopCard(picture, Text(cards[card].Names[level - 1]), Click).WithTip(look.Tell(Cards.TalentLevelOf(card, level)));
        return isOwned ? ware.Costs("check", Text("txt_owned")) : ware.CostsCredit(product);

        // One that the player has leads to what comes after it.
        void Click()
        {
            if (isOwned)
                CardManager.Enter(card);
            else
                InappButton.Buy(product, pack, IapStatus.Sale);
        }
    }
}
