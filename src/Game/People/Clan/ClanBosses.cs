using Torvane.Clan;

namespace Torvane;

/// <summary>The bosses of clans are some of the campaign that have grown. What the clan has shot off one of them stays off.</summary>
static class ClanBosses
{
    /// <summary>The levels that they come from, one each week.</summary>
    static readonly int[] levels = [40, 60, 80, 100, 120, 140, 160];

    /// <summary>Whoever comes without asking how it stands finds the first one, fresh.</summary>
    public static ClanBossInfo Now => GAMESTATE.clanBoss ??= new() { level = levels[0], startHp = 60_000, currHp = 60_000, maxDamage = 6_000 };

    public static string Name => Text("txt_boss_name" + Now.level / LevelManager.BossEvery);

    public static string Slot => $"DataBossCampaign/LevelBoss{Now.level}-2";

    public static int Of(int round) => levels[round % levels.Length];

    /// <summary>Gives it the health that it has left. The parts of its first phases went first.</summary>
    public static void Wear(WKBossController boss)
    {
        boss.Multi_SetBossHP(Now.startHp, []); // shares it out
        var lost = Now.startHp - Now.currHp;
        var left = new long[boss.childModules.Length];
        foreach (var place in Enumerable.Range(0, left.Length).OrderBy(place => boss.childModules[place].myPhase))
        {
            var whole = (long)boss.childModules[place].maxHp;
            var gone = Math.Min(lost, whole);
            (left[place], lost) = (whole - gone, lost - gone);
        }
        boss.Multi_SetBossHP(Now.startHp, left);
        boss.hp = Now.currHp;
    }
}
