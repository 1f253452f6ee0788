namespace Torvane;

/// <summary>The ship that belongs to an event. What its parts look like depends on its level; a part without a picture there is hidden.</summary>
public class EventShipController : Component
{
    const float PictureUnit = 0.5f, DrawnHeight = 300;

    /// <summary>From the back to the front, in units of the drawing.</summary>
    static readonly (string Name, Vector2 At)[] places =
    [
        ("tail", new(0.22f, -0.55f)), ("tail", new(-0.22f, -0.55f)), ("wing", new(0.22f, 0)), ("wing", new(-0.22f, 0)), ("hull", default),
    ];

    static readonly Vector2[] engines = [new(0.11f, -0.95f), new(-0.11f, -0.95f)];

    /// <summary>Whose ship it stands for.</summary>
    public Player player;

    public int shipLevel = 1;
    public SceneObject partContainer;

    /// <summary>A part has the name of its picture.</summary>
    public SpriteRenderer[] parts = [];

    /// <summary>The pictures of each level, by the parts that show them.</summary>
    public Dictionary<string, Picture>[] levels = [];

    WKShipSkin hidden;

    [Template("WK/EventShip")]
    static SceneObject Build()
    {
        var body = new SceneObject("Parts", scale: PictureUnit);
        for (var i = 0; i < places.Length; i++)
            body.Add(new SceneObject(places[i].Name, at: places[i].At) { new SpriteRenderer { Order = i + 1, FlipX = places[i].At.X < 0 } });
        var ship = new EventShipController { partContainer = body, parts = [.. body.AllInChildren<SpriteRenderer>(inactive: true)], levels = Looks() };
        foreach (var engine in engines)
            body.Add(new SceneObject("Flame", at: engine) { new SpriteRenderer("ships/flame") { Look = ShipModel.Light } });
        ship.SetLevel(1);
        return new("EventShip") { ship, body };
    }

    /// <summary>It is put together from what other ships have left: with each level it gets better wings.</summary>
    static Dictionary<string, Picture>[] Looks()
    {
        return [Of(hull: 7, wing: 7), Of(hull: 7, wing: 1, tail: 7), Of(hull: 10, wing: 10, tail: 1)];

        static Dictionary<string, Picture> Of(int hull, int wing, int tail = 0)
        {
            const string Paint = "costume10";
            var pictures = new Dictionary<string, Picture>
            {
                ["hull"] = Atlas.Load($"ships/{hull}/hull", Paint), ["wing"] = Atlas.Load($"ships/{wing}/wing", Paint),
            };
            if (tail > 0)
                pictures["tail"] = Atlas.Load($"ships/{tail}/wing", Paint);
            return pictures;
        }
    }

    /// <summary>The same for a screen.</summary>
    /// <param name="tint">Dark for one that the player does not have yet.</param>
    public static Element Portray(int level, float height, Color? tint = null)
    {
        const float Unit = 100, Lower = 0.08f; // without its flames it would stand too high
        var look = Looks()[level - 1];
        var body = new SceneObject("Body", transform: new RectTransform(), scale: height / DrawnHeight);
        foreach (var (name, at) in places)
            if (look.TryGetValue(name, out var picture))
            {
                var image = new Image(picture) { Tint = tint ?? Color.White };
                image.Rect.Pivot = picture.Pivot;
                image.At(at.X * Unit, at.Y * Unit).Transform.LocalScale = new(at.X < 0 ? -1 : 1, 1);
                body.Add(image.Host);
            }
        var portrait = new Sheet("Event ship").Sized(height, height);
        portrait.Add(body);
        ((RectTransform)body.Transform).AnchoredPosition = new(0, -Lower * height);
        return portrait;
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

    /// <summary>Whatever ship the player changes to stays hidden below it, and with him it is gone.</summary>
    protected override void OnLateFrame()
    {
        if (player == null)
            return;
        partContainer.SetActive(!player.isDie);
        if (hidden == WKShipSkin.instance)
            return;
        hidden = WKShipSkin.instance;
        player.HideShip(true);
    }
}
