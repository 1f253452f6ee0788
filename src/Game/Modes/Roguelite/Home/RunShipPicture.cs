namespace Torvane;

/// <summary>The ship of the roguelite mode on a screen, with the parts that it has so far.</summary>
public sealed class RunShipPicture : Element
{
    const float DrawnHeight = 300;

    SceneObject body;

    RunShipPicture() { }

    public RunShipPicture(float height) : base("Ship", height, height) => Show(ShipStatsManager.SHIP_CLASS.H);

    public void Show(ShipStatsManager.SHIP_CLASS shipClass)
    {
        body?.Destroy();
        body = new("Body", transform: new RectTransform(), scale: Rect.Height / DrawnHeight);
        Add(body);
        foreach (var part in ShipTransformController.PictureOf(shipClass))
        {
            var image = new Image(part.Path);
            image.Rect.Pivot = image.Picture.Pivot;
            image.At(part.At.X, part.At.Y).Transform.LocalScale = new(part.FlipX ? -1 : 1, 1);
            body.Add(image.Host);
        }
    }

    /// <summary>Its parts unfold, and it hovers from then on.</summary>
    public void Arrive()
    {
        const float Height = 8, Time = 1.6f;
        var unfolded = ShipTransformController.Unfold(Enumerable.Range(0, body.Transform.Count).Select(part => body.Transform[part].Host));
        ((RectTransform)body.Transform).AnchoredMoveYTo(Height, Time).With(Ease.InOutSine).Delay(unfolded).BackAndForth();
    }
}
