namespace Torvane;

/// <summary>The dives that a battle knows. Each level names the ones that its waves use by their number.</summary>
static class AttackTemplate
{
    static readonly Vector2[][] dives =
    [
        [new(-3, 1.5f), new(-1.8f, -2), new(0, -4.2f), new(1.8f, -2), new(3, 1.5f)],      // 0 a bow from the left
        [new(3, 1.5f), new(1.8f, -2), new(0, -4.2f), new(-1.8f, -2), new(-3, 1.5f)],      // 1 and from the right
        [new(2.4f, 0.5f), new(-2.4f, -1), new(2.4f, -2.6f), new(-2.4f, -4.2f), new(0, 1)], // 2 from side to side
        [new(0, -1.5f), new(-2.2f, -3.4f), new(0, -5), new(2.2f, -3.4f), new(0, -1.5f)],  // 3 a ring below
    ];

    [Template("Battle/Attacks")]
    static SceneObject Build()
    {
        var design = new EnemyAttackDesign();
        var made = new SceneObject("Attacks") { design };
        foreach (var points in dives)
        {
            var path = new EnemyFlyPath();
            var authored = new SceneObject("Path") { path };
            foreach (var point in points)
            {
                var mark = new SceneObject("Point", at: point);
                authored.Add(mark);
                path.listTrans.Add(mark.Transform);
            }
            design.path.Add(path);
            made.Add(authored);
        }
        return made;
    }
}
