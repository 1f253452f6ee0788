namespace Torvane;

/// <summary>The end of a boss that flees: once it is out of sight, nothing of it stays. Its clips call it.</summary>
public class WKBossFlyAway : Component
{
    public SceneObject body, boss;

    public void OnFinish()
    {
        body.Destroy();
        boss.Destroy();
    }
}
