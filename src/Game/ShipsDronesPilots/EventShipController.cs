namespace Torvane;

/// <summary>The ship that belongs to an event. What its parts look like depends on its level; a part without a picture there is hidden.</summary>
public class EventShipController : Component
{
    const float PictureUnit = 0.5f;

    public int shipLevel = 1;

    /// <summary>A part has the name of its picture.</summary>
    public SpriteRenderer[] parts = [];

    /// <summary>The pictures of each level, by the parts that show them.</summary>
    public Dictionary<string, Picture>[] levels = [];

    /// <summary>It is put together from what other ships have left: with each level it gets better wings.</summary>
    [Template("WK/EventShip")]
    static SceneObject Build()
    {
        var right = new Vector2(0.22f, 0);
        var body = new SceneObject("Parts", scale: PictureUnit) { Part("tail", 1, right with { Y = -0.55f }), Part("tail", 1, -right with { Y = -0.55f }), Part("wing", 2, right), Part("wing", 2, -right), Part("hull", 3, default) };
        var ship = new EventShipController
        {
            parts = [.. body.AllInChildren<SpriteRenderer>(inactive: true)],
            levels = [Of(hull: 7, wing: 7), Of(hull: 7, wing: 1, tail: 7), Of(hull: 10, wing: 10, tail: 1)],
        };
        foreach (var engine in new[] { right, -right })
            body.Add(new SceneObject("Flame", at: new(engine.X / 2, -0.95f)) { new SpriteRenderer("ships/flame") { Look = ShipModel.Light } });
        ship.SetLevel(1);
        return new("EventShip") { ship, body };

        static SceneObject Part(string name, int order, Vector2 at) => new(name, at: at) { new SpriteRenderer { Order = order, FlipX = at.X < 0 } };

        static Dictionary<string, Picture> Of(int hull, int wing, int tail = 0)
        {
            const string Paint = "costume10";
            var pictures = new Dictionary<string, Picture> { ["hull"] = Atlas.Load($"ships/{hull}/hull", Paint), ["wing"] = Atlas.Load($"ships/{wing}/wing", Paint) };
            if (tail > 0)
                pictures["tail"] = Atlas.Load($"ships/{tail}/wing", Paint);
            return pictures;
        }
    }

    /// <summary>A level that it does not have changes nothing.</summary>
    public void SetLevel(int lvl)
    {
        if (lvl < 1 || lvl > levels.Length)
            return;
        shipLevel = lvl;
        AssignSprites();
    }

    public void AssignSprites()
    {
        var pictures = levels[shipLevel - 1];
        foreach (var part in parts)
        {
            part.On = pictures.TryGetValue(part.Host.Name, out var picture);
            if (part.On)
                part.Picture = picture;
        }
    }
}
