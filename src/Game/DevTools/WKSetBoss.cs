namespace Torvane;

/// <summary>For developers: opens a boss battle of any level.</summary>
public class WKSetBoss : Component
{
    public static WKSetBoss instance;

    public int levelScene = 21, difficultLevelBoss = 1;

    public void Load()
    {
        GameManager.levelScene = levelScene;
        GameManager.difficultLevelBoss = difficultLevelBoss;
        Scenes.Load("BossCampaign");
    }

    protected override void OnWake() => instance = this;
}
