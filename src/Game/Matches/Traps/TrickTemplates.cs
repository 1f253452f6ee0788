namespace Torvane;

/// <summary>The tricks of Halloween: pumpkins that come down through the field with their mouths open. None can be shot; all can be flown around.</summary>
static class TrickTemplates
{
    const int Order = 30;
    const float Way = -19;

    /// <summary>A giant that swings from side to side.</summary>
    [Template("Pools/HeroEnemyMouth")]
    static SceneObject Giant() => Falling("HeroEnemyMouth", 6.5f, Mouth(0, 0, 1.5f, sway: 2));

    /// <summary>Three, one after the other, each in its lane.</summary>
    [Template("Pools/HeroEnemyMouth2")]
    static SceneObject Three() => Falling("HeroEnemyMouth2", 6, Mouth(-2.2f, 0, 0.95f, 0.4f), Mouth(2.2f, 2.4f, 0.95f, 0.4f), Mouth(0, 4.8f, 0.95f, 0.4f));

    /// <summary>Two jaws with a way between them, which wanders.</summary>
    [Template("Pools/HeroEnemyMouth3")]
    static SceneObject Gate() => Falling("HeroEnemyMouth3", 7, Mouth(-2.5f, 0, 1.15f, 0.7f), Mouth(2.5f, 0, 1.15f, 0.7f));

    static SceneObject Falling(string name, float seconds, params SceneObject[] mouths) => new(name)
    {
        new EffectRelease { time = seconds },
        new WKPlayAudioRemote { ac = ["Boss Laugh"], playOnEnabled = true },
        new SceneObject("Pack") { mouths },
        new Animator { new Clip("Fall", seconds).Move("Pack", (0, 0, 0), (seconds, 0, Way)) },
    };

    static SceneObject Mouth(float x, float y, float size, float sway)
    {
        const float Swing = 2.4f;
        return new("Lane", at: new(x, y))
        {
            new SceneObject("Mouth", Layers.EnemyBullet, tag: "Ebull", scale: size)
            {
                new SpriteRenderer("traps/pumpkin") { Order = Order },
                new CircleCollider(0.72f, new(0, -0.1f)),
            },
            new Animator
            {
                new Clip("Swing", Swing, loop: true)
                    .Move("Mouth", (0, -sway, 0), (Swing / 2, sway, 0), (Swing, -sway, 0)).With(Ease.InOutSine)
                    .Turn("Mouth", (0, -12), (Swing / 2, 12), (Swing, -12)),
            },
        };
    }
}
