/*
 * Lists the lasting advantages of one VIP level as pictures with a line of text, for the page that
 * ShowContent fills. Of is an iterator: it yields the level's own perks from the switch first,
 * then one entry for the ships and one for the boosters that FreeFrom returns. A level without a
 * case still reaches those last two checks, and may yield nothing at all.
 */
namespace Torvane;

/// <summary>What a VIP level changes for good, besides its gift.</summary>
static class VipPerks
{
    /// <summary>Those that come with this level, each with its pictures. What it adds to every day stands in <see cref="UIDailyGiftNew"/>.</summary>
    public static IEnumerable<(Picture[] Pictures, string Text)> Of(int level)
    {
        const int CardLevels = 3;
        switch (level)
        {
            case 1 or 7: // the first level of a card
                var talent = level == 1 ? TalentID.SHIELD_TIME : TalentID.SLOW_BULLET;
                // The card tells the effect of talent level 3; a player whose talent is already at
                // 4 or more gets no entry.
                if (ItemManager.GetTalentLevel(talent) <= CardLevels)
                    yield return ([TalentLook.Of(talent).Picture], TalentLook.Of(talent).Tell(CardLevels));
                break;
            case 2:
                yield return (Sign("wheel"), Text("vip_spin"));
                break;
            case 4:
                yield return (Sign("gold"), Text("vip_boss_gold"));
                yield return (Sign("energy"), Text("vip_energy", 10));
                break;
            case 5:
                // Depends on the game's own switch, so level 5 brings one entry of its own or two.
                if (GameManager.HasVipRevive)
                    yield return (Sign("heart"), Text("vip_revive"));
                yield return (Sign("wheel"), Text("vip_spin_video"));
                break;
            case 6:
                yield return (Sign("energy"), Text("vip_energy", 10));
                yield return (Sign("medal"), Text("vip_achievement"));
                break;
            case 9:
                yield return (Sign("calendar"), Text("vip_daily_twice"));
                break;
            case 10:
                yield return (Sign("check"), Text("vip_quests_twice"));
                break;
            // This label and the booster one below are constants from other classes; if either
            // took a number that already has a case here, the switch would not compile.
            case PavoRequestBehaviour.FirstVipForClan:
                yield return (Sign("clan"), Text("vip_clan"));
                yield return (Sign("skull"), Text("vip_world_boss"));
                break;
            case 12:
                yield return (Sign("calendar"), Text("vip_no_wait"));
                break;
            case PvPBooster.VipWithFreeBoosters:
                yield return ([.. PvPBooster.All.Select(static booster => RewardLook.Of(booster.Item).Icon)], Text("vip_duel_booster"));
                break;
            case 14:
                yield return (Sign("energy"), Text("vip_endless_energy"));
                break;
            case 15:
                yield return (Sign("pilot"), Text("vip_tireless"));
                break;
        }
        // The icons are gathered first, so that an empty set adds no bare line of text.
        var ships = UIChooseSpaceship.FreeFrom(level).Select(static kind => RewardLook.Of(kind).Icon).ToArray();
        if (ships.Length > 0)
            yield return (ships, Text("vip_ship_pass"));
        var boosters = Booster.FreeFrom(level).Select(static kind => RewardLook.Of(kind).Icon).ToArray();
        if (boosters.Length > 0)
            yield return (boosters, Text("vip_free_booster"));
    }

    static Picture[] Sign(string icon) => [Atlas.Load(Icon.PathOf(icon))];
}
