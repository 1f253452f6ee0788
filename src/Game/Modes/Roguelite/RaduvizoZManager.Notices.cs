/*
 * Works out the marks on the mode's tabs anew at each call, from waiting gifts, affordable talents
 * and stored flags, where 0 raises the mark.
 */
namespace Torvane;

/// <summary>What waits for the player in the mode.</summary>
public partial class RaduvizoZManager
{
    public bool IsNotiTab(UIRaduvizoZ.TAB_INDEX tab) => tab switch
    {
        UIRaduvizoZ.TAB_INDEX.TALENT => IsCanUpgradeTalent(),
        UIRaduvizoZ.TAB_INDEX.UPGRADE => WKEncryptedData.GetInt(GAMESTATE.X_WEAPON_NOTI) == 0,
        _ => IsCanClaimReward() || WKEncryptedData.GetInt(GAMESTATE.X_MAP_NOTI) == 0,
    };

    /// <summary>
    /// With chapters 0 and 1 complete, HighestChapter is 2 and three chapters are counted. Once all
    /// are complete, Take simply stops at the end.
    /// </summary>
    public int GiftsWaiting => chapterData.Take(HighestChapter + 1).Sum(static chapter => chapter.GiftsWaiting);

    public bool IsCanClaimReward() => GiftsWaiting > 0;

    public bool IsCanUpgradeTalent()
    {
        var tree = RaduvizoZTalent.Instance;
        foreach (var row in tree.TalentData)
            for (var side = RaduvizoZTalent.Right; side <= RaduvizoZTalent.Mid; side++)
                if (row[side] != null && tree.CanLearn(row[side]))
                    return true;
        return false;
    }
}
