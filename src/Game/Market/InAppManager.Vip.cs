namespace Torvane;

// Every purchase earns VIP points, one for each whole credit that it costs. They never go, and the level follows them.
public static partial class InAppManager
{
    public const int MostVip = 15;

    /// <summary>The points that each level asks for, from the first on.</summary>
    public static readonly int[] pointVipMax = [1, 3, 6, 11, 21, 51, 100, 200, 500, 1000, 2000, 4000, 6000, 8000, 10_000];

    public static int VipPoints(string product) => Math.Max(1, ((Product.Price(product) ?? 0) + 50) / 100);

    /// <summary>Adds the points of a purchase.</summary>
    /// <param name="newVipLevel">0 where it has not changed.</param>
    public static void CalcVip(string product, out int vipPointTake, out int newVipLevel)
    {
        Stored.AddCode(GAMESTATE.VIP_POINT, vipPointTake = VipPoints(product));
        DataProcess.SetDataParams("mvp", vipPointTake);
        newVipLevel = ReCalcVip();
        DataProcess.SetDataParams("mv", newVipLevel);
        if (newVipLevel is > 1 and < 5)
            FBManager.AppsFlyerTrackEvent("Vip_" + newVipLevel);
        if (newVipLevel > 0)
        {
            EventLog.Add($"VIP-{newVipLevel}", ("", 1));
            AnalysticManager.SetVIPProperties();
        }
    }

    /// <summary>Works the level out anew; 0 where it has not changed.</summary>
    public static int ReCalcVip()
    {
        var old = DecodeData.Get(GAMESTATE.VIP);
        var points = DecodeData.Get(GAMESTATE.VIP_POINT);
        var level = pointVipMax.Count(needed => needed <= points);
        if (level == old)
            return 0;
        ItemManager.SetVip(level, MostVip);
        Log.Info($"VIP CHANGED: from {old} to {level}");
        return level;
    }
}
