namespace Torvane;

// What lies in the gear chests.
static partial class LocalWorld
{
    /// <summary>The parts that the player has drawn.</summary>
    sealed class GearDraws
    {
        public int count;
    }

    /// <summary>Three of four parts are for the ship that the player named, and every tenth is the very one that it needs.</summary>
    [Answers(ZelRequestType.BATTLEGEAR_GACHA_ITEM)]
    static BattleGear_RollGachaResponse DrawGear(BattleGear_RollGachaRequest request)
    {
        const int Sure = 10, MostAtOnce = 10;
        const float ForTarget = 0.75f;
        if (request.a is < 1 or > MostAtOnce)
            return new() { status = 400 };
        var draws = Keep<GearDraws>();
        var rates = Game.GearRates(Math.Clamp(request.l, 1, 10));
        var open = Enumerable.Range(0, Game.Ships * 2).Where(gear => (request.o >> gear & 1) == 0).ToArray();
        if (open.Length == 0)
            open = [.. Enumerable.Range(0, Game.Ships * 2)];
        var wanted = Array.FindAll(open, gear => gear / 2 == request.t - 1);
        return new() { t = $"gear {draws.count}", arr = [.. Enumerable.Range(0, request.a).Select(_ => Draw())] };

        BattleGear_Item Draw()
        {
            if (++draws.count % Sure == 0 && request.i >= 0)
                return new() { s = request.i / 10000, t = request.i / 100 % 100, r = request.i % 100, a = 1 };
            var gears = wanted.Length > 0 && Rand.Value < ForTarget ? wanted : open;
            var gear = gears[Rand.Range(0, gears.Length)];
            var (roll, rarity) = (Rand.Range(0f, 100f), 0);
            while (rarity < rates.Length - 1 && (roll -= rates[rarity]) >= 0)
                rarity++;
            return new() { s = gear / 2, t = gear % 2, r = rarity, a = 1 };
        }
    }
}
