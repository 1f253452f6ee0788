namespace Torvane;

/// <summary>The level that a battle plays.</summary>
public partial class GameManager
{
    // The world boss's two shapes and the clan boss stand in their scenes.
    public SceneObject boss1, boss2, clanBoss;
    public WKBossController clanBossController;
    public SceneObject fxSpecialMode, fxSpecialSkin;

    public void LoadLevel()
    {
        if (Content.Exists("Level" + levelScene))
            Content.Load("Level" + levelScene).Make();
    }
}
