namespace Torvane;

/// <summary>The bosses that end levels 4, 8 and 12, each in three difficulties. All that differs between these stands here.</summary>
static class CampaignBosses
{
    [Template("DataBossCampaign/LevelBoss4-1")]
    static SceneObject Level4Medium() => Slot("LevelBoss4-1", "LanternMoth", health: 1000);

    [Template("DataBossCampaign/LevelBoss4-2")]
    static SceneObject Level4Hard() => Slot("LevelBoss4-2", "LanternMoth", health: 1500, bullets: 1.15f, tempo: 1.1f);

    [Template("DataBossCampaign/LevelBoss4-3")]
    static SceneObject Level4Crazy() => Slot("LevelBoss4-3", "LanternMoth", health: 2100, bullets: 1.3f, tempo: 1.2f);

    [Template("DataBossCampaign/LevelBoss8-1")]
    static SceneObject Level8Medium() => Slot("LevelBoss8-1", "FurnaceCrab", health: 1400);

    [Template("DataBossCampaign/LevelBoss8-2")]
    static SceneObject Level8Hard() => Slot("LevelBoss8-2", "FurnaceCrab", health: 2100, bullets: 1.15f, tempo: 1.1f);

    [Template("DataBossCampaign/LevelBoss8-3")]
    static SceneObject Level8Crazy() => Slot("LevelBoss8-3", "FurnaceCrab", health: 3000, bullets: 1.3f, tempo: 1.2f);

    [Template("DataBossCampaign/LevelBoss12-1")]
    static SceneObject Level12Medium() => Slot("LevelBoss12-1", "MaskedRegent", health: 1750);

    [Template("DataBossCampaign/LevelBoss12-2")]
    static SceneObject Level12Hard() => Slot("LevelBoss12-2", "MaskedRegent", health: 2650, bullets: 1.15f, tempo: 1.1f);

    [Template("DataBossCampaign/LevelBoss12-3")]
    static SceneObject Level12Crazy() => Slot("LevelBoss12-3", "MaskedRegent", health: 3700, bullets: 1.3f, tempo: 1.2f);

    static SceneObject Slot(string name, string boss, float health, float bullets = 1, float tempo = 1, params WKBossVariant_ShotSetting[] shots) => new(name)
    {
        new WKBossVariant
        {
            prefab = Content.Load("Bosses/" + boss),
            maxHP = health,
            bulletSpeedMult = bullets,
            animSpeedMult = tempo,
            idleRange = tempo > 1 ? [1, 1] : [1, 2],
            pathPrefix = "Boss/Body/",
            shotSettings = shots,
        },
        new BossCampain(),
    };
}
