namespace Torvane;

/// <summary>
/// A young lantern moth ends the first level. In the tutorial the first hits shake a ship out of it, and it waits until the player flies that:
/// then it is a match for it.
/// </summary>
static class TutorialBoss
{
    const float Health = 345, HealthForNewShip = 1500;

    static bool IsTutorial => GameContext.Instance.isTutorial;

    [Template("DataBossCampaign/LevelBoss1-1")]
    static SceneObject Slot() => new("LevelBoss1-1", at: new(0, 1))
    {
        new WKBossVariant
        {
            prefab = Content.Load("Bosses/YoungMoth"), maxHP = IsTutorial ? HealthForNewShip : Health,
            bulletSpeedMult = 0.8f, animSpeedMult = 0.85f, pathPrefix = "Boss/Body/",
        },
        new BossCampain(),
    };

    [Template("Bosses/YoungMoth")]
    static SceneObject Young()
    {
        var moth = Content.Load("Bosses/LanternMoth").Build();
        var boss = moth.InChildren<WKBossController>(inactive: true);
        boss.actionsEnabled = !IsTutorial;
        // A part of it is hit long before the whole falls.
        boss.childModules[0].carriesTutorialShip = true;
        moth.Transform.LocalScale = new(0.72f);
        return moth;
    }
}
