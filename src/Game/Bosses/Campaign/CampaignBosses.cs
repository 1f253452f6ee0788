namespace Torvane;

/// <summary>The bosses that end levels 4, 8 and 12, each in three difficulties.</summary>
static class CampaignBosses
{
    [Template("DataBossCampaign/LevelBoss4-1")]
    static SceneObject Level4Medium() => Slot("LevelBoss4-1", "LanternMoth", health: 2200);

    [Template("DataBossCampaign/LevelBoss4-2")]
    static SceneObject Level4Hard() => Slot("LevelBoss4-2", "LanternMoth", health: 3600, bullets: 1.15f, tempo: 1.1f);

    [Template("DataBossCampaign/LevelBoss4-3")]
    static SceneObject Level4Crazy() => Slot("LevelBoss4-3", "LanternMoth", health: 5200, bullets: 1.3f, tempo: 1.2f);

    static SceneObject Slot(string name, string boss, float health, float bullets = 1, float tempo = 1, WKBossVariant_ShotSetting[] shots = null) => new(name)
    {
        new WKBossVariant
        {
            prefab = Content.Load("Bosses/" + boss),
            maxHP = health,
            bulletSpeedMult = bullets,
            animSpeedMult = tempo,
            pathPrefix = "Boss/Body/",
            shotSettings = shots ?? [],
        },
        new BossCampain(),
    };
}
