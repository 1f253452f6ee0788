namespace Torvane;

/// <summary>A young lantern moth ends the first level. In the tutorial it leaves a ship behind.</summary>
static class TutorialBoss
{
    [Template("DataBossCampaign/LevelBoss1-1")]
    static SceneObject Slot() => new("LevelBoss1-1", at: new(0, 1))
    {
        new WKBossVariant { prefab = Content.Load("Bosses/YoungMoth"), maxHP = 320, bulletSpeedMult = 0.8f, animSpeedMult = 0.85f, pathPrefix = "Boss/Body/" },
        new BossCampain(),
    };

    [Template("Bosses/YoungMoth")]
    static SceneObject Young()
    {
        var moth = Content.Load("Bosses/LanternMoth").Build();
        moth.InChildren<WKBossController>(inactive: true).carriesTutorialShip = true;
        moth.Transform.LocalScale = new(0.72f);
        return moth;
    }
}
