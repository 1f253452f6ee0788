namespace Torvane;

/// <summary>The waves that the mini-bosses have to themselves, in the order of the stages. Levels may name them as well.</summary>
static class MiniBossSlots
{
    [Template("DataBossCampaign/LevelBoss601-1")]
    static SceneObject BroodMother() => Slot(1, "BroodMother");

    [Template("DataBossCampaign/LevelBoss602-1")]
    static SceneObject PebbleKing() => Slot(2, "PebbleKing");

    [Template("DataBossCampaign/LevelBoss603-1")]
    static SceneObject EggWarden() => Slot(3, "EggWarden");

    [Template("DataBossCampaign/LevelBoss604-1")]
    static SceneObject Loudmouth() => Slot(4, "Loudmouth");

    [Template("DataBossCampaign/LevelBoss605-1")]
    static SceneObject SplitPair() => Slot(5, "SplitPair");

    [Template("DataBossCampaign/LevelBoss606-1")]
    static SceneObject OldCrater() => Slot(6, "OldCrater");

    [Template("DataBossCampaign/LevelBoss607-1")]
    static SceneObject Grumbler() => Slot(7, "Grumbler");

    [Template("DataBossCampaign/LevelBoss608-1")]
    static SceneObject VoidNurse() => Slot(8, "VoidNurse");

    [Template("DataBossCampaign/LevelBoss609-1")]
    static SceneObject CoalEye() => Slot(9, "CoalEye");

    [Template("DataBossCampaign/LevelBoss610-1")]
    static SceneObject TheFool() => Slot(10, "TheFool");

    [Template("DataBossCampaign/LevelBoss611-1")]
    static SceneObject LoudSister() => Slot(11, "LoudSister");

    [Template("DataBossCampaign/LevelBoss612-1")]
    static SceneObject BullsEye() => Slot(12, "BullsEye");

    [Template("DataBossCampaign/LevelBoss613-1")]
    static SceneObject Gatekeepers() => Slot(13, "Gatekeepers");

    [Template("DataBossCampaign/LevelBoss614-1")]
    static SceneObject LoudMother() => Slot(14, "LoudMother");

    [Template("DataBossCampaign/LevelBoss615-1")]
    static SceneObject SmallWidow() => Slot(15, "SmallWidow");

    [Template("DataBossCampaign/LevelBoss616-1")]
    static SceneObject ThornCub() => Slot(16, "ThornCub");

    [Template("DataBossCampaign/LevelBoss617-1")]
    static SceneObject LittleAnvil() => Slot(17, "LittleAnvil");

    [Template("DataBossCampaign/LevelBoss618-1")]
    static SceneObject SawPup() => Slot(18, "SawPup");

    [Template("DataBossCampaign/LevelBoss619-1")]
    static SceneObject HydraCalf() => Slot(19, "HydraCalf");

    [Template("DataBossCampaign/LevelBoss620-1")]
    static SceneObject HeirOfMasks() => Slot(20, "HeirOfMasks");

    /// <summary>
    /// Where no mode says how strong it is, it has a good half of what the boss of such a level has in a mission, and less as a guest of the campaign.
    /// </summary>
    static SceneObject Slot(int number, string boss)
    {
        var share = BattleMode.Current.GuestBossShare * LifeOf(number);
        return new($"LevelBoss{LevelManager.FirstMiniBoss + number}-1")
        {
            new WKBossVariant { prefab = Content.Load("Bosses/" + boss), maxHP = MathF.Round(DifficultyCurve.Here.Boss * share) }, new BossCampain(),
        };
    }

    /// <summary>The part of its health that each of its lives has: Old Crater has three.</summary>
    public static float LifeOf(int number) => number == 6 ? 0.28f : 1;
}
