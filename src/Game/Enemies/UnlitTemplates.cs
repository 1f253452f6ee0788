namespace Torvane;

/// <summary>Enemies of the Unlit. With each of them time, light or silence is the weapon.</summary>
static class UnlitTemplates
{
    /// <summary>Has to be broken twice.</summary>
    [Template("Pools/EnemyEcho")]
    static SceneObject Echo() => EnemyTemplates.Build<EchoEnemy>("EnemyEcho", "echo");
}
