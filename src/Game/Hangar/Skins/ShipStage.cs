namespace Torvane;

/// <summary>A ship on a screen, large and alive: it floats before light of its own, and a new one flies in.</summary>
public class ShipStage : Element
{
    const float ShipHeight = 150;           // of a skin, in the units of a battle
    const float FlyIn = 0.45f, RiseIn = 0.9f, Way = 620;

    public WKShipSkinLoader loader;

    readonly IdleGestures gestures = new();
    SceneObject model;
    int ship, skin, costume;

    protected ShipStage() { }

    public ShipStage(float height) : base("Ship stage", height, height)
    {
        loader = new() { isUI = true };
        Host.Add(new SceneObject("Model", transform: new RectTransform())
        {
            // As one thing it takes its place among the parts of the screen.
            new SceneObject("Skin", scale: height / ShipHeight)
            {
                new SortingGroup(), loader, ShipLooks.Shine(), new SceneObject("Escorts", scale: 100) { (loader.evolve3_droneUIManager = new()) },
            },
        });
        model = loader.Transform.Parent.Host;
        Host.Add(gestures);
    }

    public WKShipSkin Skin => loader.loadedSkin;

    /// <param name="ship">From 1.</param>
    /// <param name="from">The side from which it comes: (-1, 0) is the left. Without one it is there at once.</param>
    /// <param name="costume">-1 is the one that the ship wears.</param>
    public void Show(int ship, int skin, Vector2 from = default, int costume = -1)
    {
        costume = costume < 0 ? ItemManager.GetShipCostumeUsing(ship) : costume;
        if ((this.ship, this.skin, this.costume) == (ship, skin, costume))
            return;
        (this.ship, this.skin, this.costume) = (ship, skin, costume);
        loader.LoadShipSkin(ship, skin, costume);
        Tweens.Stop(model.Transform);
        model.Transform.LocalPosition = from * Way;
        model.Transform.LocalRotation = from.X * -14;
        model.Transform.LocalMoveTo(default, from.Y != 0 ? RiseIn : FlyIn).With(Ease.OutBackBy(0.9f));
        model.Transform.LocalTurnTo(0, FlyIn * 1.3f).With(Ease.OutBack);
    }

    protected override void OnFrame()
    {
        var time = (float)(Time.Now % 1000);
        loader.Transform.LocalPosition = new(MathF.Sin(time * 0.8f) * 5, MathF.Sin(time * 1.5f) * 9);
        gestures.anim = Skin.OrNull()?.anim;
    }
}
