namespace Torvane;

/// <summary>
/// What stands in each kind of scenery. All of it is far larger than anything that kills, out of focus, without a light of its own,
/// and keeps to the sides: nobody has to wonder whether he can hit it.
/// </summary>
static class Sceneries
{
    /// <param name="Aside">How far from the middle it stands, on either side.</param>
    readonly record struct Piece(string Picture, float Size, float Aside, float Spin = 0);

    const float Strength = 0.42f;

    static readonly Dictionary<EnvType, Piece[]> pieces = new()
    {
        [EnvType.None] = [new("open-1", 1.5f, 2.6f), new("open-2", 1.5f, 2.9f)],
        [EnvType.Swamp] = [new("swamp-1", 1.9f, 1.5f), new("swamp-2", 1.3f, 2.5f)],
        [EnvType.Undersea] = [new("undersea-1", 1.9f, 2.3f), new("undersea-2", 1.7f, 1.9f)],
        [EnvType.Glacier] = [new("glacier-1", 1.8f, 2.3f), new("glacier-2", 1.3f, 2.6f), new("glacier-3", 1.8f, 2.1f)],
        [EnvType.Volcanic] = [new("volcanic-1", 1.8f, 2.2f), new("volcanic-2", 1.7f, 2.3f)],
        [EnvType.Blight] = [new("blight-1", 1.9f, 1.5f), new("blight-2", 1.6f, 2.5f)],
        [EnvType.Storm] = [new("storm-1", 2, 2.2f), new("storm-2", 1.8f, 2.3f)],
        [EnvType.Nexus] = [new("nexus-1", 1.9f, 2.9f, 5), new("nexus-2", 1.7f, 2.5f)],
        [EnvType.Inferno] = [new("inferno-1", 1.9f, 2), new("inferno-2", 1.7f, 2.2f)],
    };

    public static SceneObject Of(Region region, QorBackground background)
    {
        var environment = new LevelEnvironment { background = background, envType = region.scenery };
        var scenery = new SceneObject("Environment") { environment };
        var tint = Tint(region);
        var standing = region.isRuined ? pieces.Values.Select(kind => kind[^1]) : pieces[region.scenery];
        environment.envObjects = [.. standing.SelectMany(piece => new[] { Build(piece, tint, -1), Build(piece, tint, 1) })];
        foreach (var thing in environment.envObjects)
        {
            scenery.Add(thing.Host);
            if (region.isRuined)
                thing.Host.Add(AnyWreck(thing.Host));
        }
        return scenery;
    }

    static LevelEnvObject Build(Piece piece, Color tint, int side)
    {
        var thing = new LevelEnvObject
        {
            spawnAreaMin = new(side * piece.Aside - 0.3f, -2.5f), spawnAreaMax = new(side * piece.Aside + 0.3f, -1),
            scrollSpeedRange = new(0.55f, 0.75f),
        };
        _ = new SceneObject(piece.Picture, scale: piece.Size, active: false)
        {
            // Drawn to come in from the left.
            new SpriteRenderer("scenery/" + piece.Picture) { FlipX = side > 0, Color = tint, SortingLayer = QorBackground.Behind, Order = 50 },
            thing,
            piece.Spin == 0 ? null : new WKSpin { speed = side * piece.Spin },
        };
        return thing;
    }

    /// <summary>Among ruins it is another piece of its kind each time.</summary>
    static WKRandomSprite AnyWreck(SceneObject thing) => new()
    {
        spriteRenderer = thing.Get<SpriteRenderer>(),
        sprites =
        [
            .. pieces.Values.First(kind => kind.Any(piece => piece.Picture == thing.Name)).Select(static piece => Atlas.Load("scenery/" + piece.Picture)),
        ],
    };

    /// <summary>The region's own colours, as bright as those of any other.</summary>
    static Color Tint(Region region)
    {
        var color = Color.Lerp(Color.Lerp(region.light, region.otherLight, 0.35f), Color.Hex("#5A6488"), 0.3f);
        var strength = Strength / MathF.Max(color.R, MathF.Max(color.G, color.B));
        return new(color.R * strength, color.G * strength, color.B * strength);
    }
}
