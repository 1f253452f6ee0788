/*
 * Lists the perks that begin at exactly one VIP level, for display: first the fixed ones from the
 * switch, then the boosters tied to that level. Perks of lower levels are not repeated, and the
 * list is worked out only while the caller walks through it.
 */
namespace Torvane;

/// <summary>What a VIP level changes for good, besides its gift.</summary>
static class VipPerks
{
    /// <summary>Those that come with this level, each with its picture.</summary>
    public static IEnumerable<(Picture Picture, string Text)> Of(int level)
    {
        // A level without a case, such as 7, gets no fixed perk but still reaches the boosters
        // below.
        switch (level)
        {
            case 4:
                yield return (Sign("gold"), Text("vip_boss_gold"));
                yield return (Sign("energy"), Text("vip_energy", 110));
                break;
            case 5:
                yield return (Sign("heart"), Text("vip_revive"));
                break;
            case 6:
                yield return (Sign("energy"), Text("vip_energy", 120));
                yield return (Sign("medal"), Text("vip_achievement"));
                break;
            case 12:
                yield return (Sign("calendar"), Text("vip_no_wait"));
                break;
            case 14:
                yield return (Sign("energy"), Text("vip_endless_energy"));
                break;
        }
        // One entry for each matching booster, pictured by its first kind, so kinds must not be
        // empty.
        foreach (var booster in Booster.All())
            if (booster.vip == level)
                yield return (RewardLook.Of(booster.kinds[0]).Icon, Text("vip_free_booster"));
    }

    static Picture Sign(string icon) => Atlas.Load(Icon.PathOf(icon));
}
