namespace Torvane;

/// <summary>Enemies of the Pale Rot: with each of them it matters who falls first.</summary>
static class RotTemplates
{
    /// <summary>A small fish that looks where it swims.</summary>
    [Template("Pools/EnemyMinnow")]
    static SceneObject Minnow() => EnemyTemplates.Build("EnemyMinnow", "minnow", setUp: static enemy =>
    {
        var visual = enemy.wrapper.Find("Visual");
        visual.LocalRotation = enemy.sprBody.Transform.LocalRotation = 180;
        visual.Host.Add(new WKSteerOnMove { speed = 260 });
    });
}
