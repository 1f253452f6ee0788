namespace Torvane;

/// <summary>Puts an enemy into the clothes of another kind, each time into others.</summary>
public sealed class CheatRandomSprite : Component
{
    public SpriteRenderer sprBody, sprWing1, sprWing2;
    public List<Picture> listSprBody = [], listSprWing = [];

    /// <summary>Goes to a fancy dress ball: nothing but its health tells it from a dart.</summary>
    [Template("Pools/EnemyReveller")]
    static SceneObject Reveller()
    {
        var costume = new CheatRandomSprite { listSprBody = EnemyLooks.Bodies(), listSprWing = EnemyLooks.Wings() };
        var made = EnemyTemplates.Build("EnemyReveller", "squid",
            setUp: enemy => (costume.sprBody, costume.sprWing1, costume.sprWing2) = (enemy.sprBody, enemy.sprLeft, enemy.sprRight));
        made.Add(costume);
        return made;
    }

    protected override void OnEnabled()
    {
        var some = Rand.Looks.Range(0, listSprBody.Count);
        sprBody.Picture = listSprBody[some];
        sprWing1.Picture = sprWing2.Picture = listSprWing[some];
    }
}
