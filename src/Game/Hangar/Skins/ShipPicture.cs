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
    /// <param name="costume">Worn over it; 0 is none.</param>
    public ShipPicture(int ship, int skin, float height, int costume = 0) : base("Ship", height, height)
    {
        var model = ShipModel.Of(ship) ?? ShipModel.All[0];
        var body = new SceneObject("Body", transform: new RectTransform(), scale: height / DrawnHeight);
        Add(body);
        foreach (var engine in ShipModel.Twins(model.Engines))
        {
            flames.Add(Part(new("ships/flame", At: engine)));
            flames[^1].Look = light;
        }
        foreach (var part in model.Pictures(skin == 0 ? null : "skin" + skin, CostumeLook.Of(ship, costume)))
            Part(part);

        Image Part(PicturePart part)
        {
            var image = new Image(part.Path, palette: part.Palette);
            image.Rect.Pivot = image.Picture.Pivot;
            image.At(part.At.X, part.At.Y).Transform.LocalScale = new(part.FlipX ? -part.Scale : part.Scale, part.Scale);
            body.Add(image.Host);
            return image;
        }
    }

    /// <summary>The one that the player flies.</summary>
    public static ShipPicture OfPlayer(float height)
    {
        var ship = ItemManager.startShip + 1;
        return new(ship, ItemManager.GetSkinActive(ship), height, ItemManager.GetShipCostumeUsing(ship));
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
