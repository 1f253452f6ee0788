/*
 * Draws a drone as a body image with the crest as its child, so the crest follows the hover that
 * OnFrame writes into the body's position until Resting is called.
 */
namespace Torvane;

/// <summary>A drone on a screen, in one of its looks. It hovers.</summary>
public sealed class DronePicture : Element
{
    public Image body, crest;

    bool rests;

    DronePicture() { }

    public DronePicture(float side, int drone = 1, int skin = 0) : base("Drone", side, side)
    {
        Add(new Image(MiniShipController.PictureOf(drone, skin), side, side).Out(out body));
        body.Add(new Image("ships/drones/crest", side * 0.3f, side * 0.3f).Out(out crest));
        Show(drone, skin);
    }

    public void Show(int drone, int skin)
    {
        body.Picture = MiniShipController.PictureOf(drone, skin);
        crest.Host.SetActive(skin is 2 or 4 or 6);
        crest.At(0, drone == 5 ? Rect.Height * -0.26f : Rect.Height * -0.025f);
    }

    public DronePicture Resting()
    {
        rests = true;
        return this;
    }

    protected override void OnFrame()
    {
        // Swings 9 units either way, once in about 3.9 seconds (Tau / 1.6). The remainder keeps
        // the angle small before the cast to float, which would coarsen a large one.
        if (!rests)
            body.At(0, 9 * MathF.Sin((float)(Time.Now * 1.6 % MathF.Tau)));
    }
}
