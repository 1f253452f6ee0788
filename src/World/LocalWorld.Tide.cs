namespace Torvane;

// What the tide draws for the player: rolls on its board, and summons.
static partial class LocalWorld
{
    /// <summary>How likely a roll ends on each slot, in percent.</summary>
    static readonly float[] slotRates = [12, 6, 12, 7, 5, 12, 5, 5, 5, 7, 5, 7, 12];

    /// <summary>Whoever rolls on has the rare slot, the last one, complete after so many at the latest.</summary>
    const int RollsForSpecial = 200;

    [Answers(UpdateProfileMessageId.RollMysticMatrix)]
    static object RollTide(UpdateProfileMessage message)
    {
        var (missing, total) = (message.Number("mi"), message.Number("tc"));
        var rolls = new int[Math.Clamp(message.Number("c"), 1, 10)];
        var won = new Dictionary<string, int>();
        for (var roll = 0; roll < rolls.Length; roll++)
        {
            var isDue = missing > 0 && RollsForSpecial - total - roll <= missing;
            rolls[roll] = message.v.ContainsKey("rr")
                ? Math.Clamp(message.Number("rr"), 0, slotRates.Length - 1)
                : isDue ? slotRates.Length - 1
                : Draw(slotRates);
            var (kind, amount) = Game.TideSlot(rolls[roll], isSkinOwned: missing <= 0);
            Add(won, kind, amount);
            if (rolls[roll] == slotRates.Length - 1)
                missing--;
        }
        Note(message, won, []);
        return new Dictionary<string, int[]> { ["r"] = rolls };
    }

    /// <summary>Summons since the last legendary and the last immortal prize, of one tide.</summary>
    sealed class Summons
    {
        public int tide, sinceLegendary, sinceImmortal;
    }

    [Answers(ZelRequestType.GACHA)]
    static RollGachaResponse Summon(RollGachaRequest request)
    {
        var (mine, odds) = (Keep<Summons>(), Game.Summons);
        if (mine.tide != request.ei)
            (mine.tide, mine.sinceLegendary, mine.sinceImmortal) = (request.ei, 0, 0);
        var (held, drawn, immortal) = (request.o ?? [], new List<int>(), odds.Rates.Length - 1);
        while (drawn.Count < Math.Clamp(request.c, 0, 10))
        {
            mine.sinceLegendary++;
            mine.sinceImmortal++;
            var id = mine.sinceImmortal >= odds.Immortal ? immortal
                : mine.sinceLegendary >= odds.Legendary ? Legendary(held, odds) : Draw(odds.Rates);
            if (id == immortal)
                mine.sinceImmortal = 0;
            else if (id >= odds.FirstLegendary)
                mine.sinceLegendary = 0;
            held.Add(id);
            drawn.Add(id);
        }
        // Where both are sure at once, the legendary one comes a summon later.
        var (toLegendary, toImmortal) = (Math.Max(1, odds.Legendary - mine.sinceLegendary), odds.Immortal - mine.sinceImmortal);
        return new() { c1 = toLegendary == toImmortal ? toLegendary + 1 : toLegendary, c2 = toImmortal, r = drawn };
    }

    /// <summary>The sure one is first the pilot, then what lacks the fewest pieces, and nothing that is owned while another is missing.</summary>
    static int Legendary(List<int> held, SummonOdds odds) => Enumerable.Range(odds.FirstLegendary, odds.Pieces.Length)
        .OrderBy(id => odds.Pieces[id - odds.FirstLegendary] - held.Count(one => one == id) is > 0 and var missing ? missing : int.MaxValue).First();

    static int Draw(IReadOnlyList<float> rates)
    {
        var chance = Rand.Value * rates.Sum();
        for (var place = 0; place < rates.Count; place++)
            if ((chance -= rates[place]) < 0)
                return place;
        return rates.Count - 1;
    }
}
