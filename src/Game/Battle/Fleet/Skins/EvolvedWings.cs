namespace Torvane;

/// <summary>Wings of light that an evolved ship spreads behind its own: a pair more with each evolve level, each longer than the last.</summary>
static class EvolvedWings
{
    const int Pairs = 3, Order = 1;
    const float Brightness = 0.42f;

    /// <summary>From rest, as they lie back; each beside the one before it.</summary>
    static readonly float[] angles = [26, -24, 50];

    static readonly Look light = new() { Additive = 1 };

    /// <param name="picture">A costume's; otherwise the ship's own.</param>
    public static SceneObject Make(string name, ShipModel model, string picture, string palette, Color color)
    {
        var root = model.Risen.Root / 100;
        picture ??= $"ships/{model.Number}/{model.Risen.Picture}";
        var pairs = new SceneObject[Pairs];
        var wings = new List<Transform>();
        var unfold = new Clip("Unfold", 0.5f);
        var beat = new Clip("Beat", 1.6f, loop: true);
        for (var i = 0; i < Pairs; i++)
        {
            pairs[i] = new($"[Pair {i + 1}]");
            foreach (var side in new[] { -1, 1 })
            {
                var one = new SceneObject(side < 0 ? "[Left]" : "[Right]", at: root with { X = side * root.X })
                {
                    new SpriteRenderer(picture, palette) { FlipX = side < 0, Color = color.Fade(Brightness), Look = light, Order = Order },
                };
                pairs[i].Add(one);
                wings.Add(one.Transform);
                var (path, angle) = ($"{pairs[i].Name}/{one.Name}", -side * angles[i]);
                unfold.Turn(path, (0, 0), (0.1f * (i + 1), 0), (0.5f, angle)).With(Ease.OutBack);
                beat.Turn(path, (0, angle), (0.8f, angle - side * 5), (1.6f, angle));
            }
        }
        return new(name, active: false)
        {
            new Animator { unfold.Next("Beat"), beat },
            new WKEvolveSetup
            {
                fixedShipIndex = model.Number - 1,
                levelOnlyObjs = [[], pairs[..1], pairs[..2], pairs],
                scalePairs = [new() { scaleTargets = [.. wings], scales = [Vector2.One, Vector2.One, new(1.12f), new(1.25f)] }],
            },
            pairs,
        };
    }
}
