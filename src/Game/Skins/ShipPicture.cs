namespace Torvane;

/// <summary>A ship on a screen, put together from its pictures: it lies among the other parts and fades with them, and knows nothing of battles.</summary>
public sealed class ShipPicture : Element
{
    const float DrawnHeight = 300, Flicker = 0.12f;

    static readonly Look light = new() { Additive = 1 };

    public List<Image> flames = [];

    ShipPicture() { }

    /// <param name="ship">From 1. One without pictures of its own yet looks like the first.</param>
    /// <param name="skin">From 0.</param>
    public ShipPicture(int ship, int skin, float height) : base("Ship", height, height)
    {
        var model = ShipModel.Of(ship) ?? ShipModel.All[0];
        var palette = skin == 0 ? null : "skin" + skin;
        var body = new SceneObject("Body", transform: new RectTransform(), scale: height / DrawnHeight);
        Add(body);
        foreach (var engine in ShipModel.Twins(model.Engines))
        {
            flames.Add(Part("ships/flame", null, engine));
            flames[^1].Look = light;
        }
        foreach (var (path, at, isFlipped) in model.Pictures())
            Part(path, palette, at).Transform.LocalScale = new(isFlipped ? -1 : 1, 1);

        Image Part(string picture, string palette, Vector2 at)
        {
            var part = new Image(picture, palette: palette);
            part.Rect.Pivot = part.Picture.Pivot;
            part.At(at.X, at.Y);
            body.Add(part.Host);
            return part;
        }
    }

    /// <summary>The one that the player flies.</summary>
    public static ShipPicture OfPlayer(float height)
    {
        var ship = ItemManager.startShip + 1;
        return new(ship, WKEncryptedData.GetInt("SkinActive" + ship), height);
    }

    /// <summary>At rest: its engines do not burn.</summary>
    public ShipPicture Resting()
    {
        foreach (var flame in flames)
            flame.Hidden();
        return this;
    }

    protected override void OnFrame()
    {
        for (var i = 0; i < flames.Count; i++)
            flames[i].Transform.LocalScale = new(1, 1 + Flicker * MathF.Sin((float)(Time.Real * 47 % MathF.Tau) + i * 2.1f));
    }
}
