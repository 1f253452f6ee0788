/*
 * Draws a drone's body with a crest on top, which some skins show, and moves it in two independent
 * ways: animator clips for gestures, and OnFrame for the hovering. Show swaps the drone or skin in
 * place, and Resting stops both movements.
 */
namespace Torvane;

/// <summary>A drone on a screen, in one of its looks. It hovers.</summary>
public sealed class DronePicture : Element
{
    public Image body, crest;

    IdleGestures gestures;
    bool rests;

    DronePicture() { }

    public DronePicture(float side, int drone = 1, int skin = 0) : base("Drone", side, side)
    {
        Add(new Image(MiniShipController.PictureOf(drone, skin), side, side).Out(out body));
        body.Add(new Image("ships/drones/crest", side * 0.3f, side * 0.3f).Out(out crest));
        Show(drone, skin);
        // The clips find the body by this name, so the two must stay the same.
        body.Named("Body");
        var moves = new Animator
        {
            new Clip("Idle", 1, loop: true),
            new Clip("Gesture0", 0.8f).Turn("Body", (0, 0), (0.8f, 360)).With(Ease.InOutSine).Next("Idle"),
            new Clip("Gesture1", 1).Turn("Body", (0, 0), (0.2f, 16), (0.5f, -14), (0.75f, 8), (1, 0)).Next("Idle"),
            new Clip("Gesture2", 0.8f).Scale("Body", (0, 1), (0.2f, 0.86f), (0.45f, 1.14f), (0.8f, 1)).Next("Idle"),
        };
        Host.Add(moves);
        Host.Add(gestures = new() { anim = moves });
    }

    public void Show(int drone, int skin)
    {
        body.Picture = MiniShipController.PictureOf(drone, skin);
        crest.Host.SetActive(skin is 2 or 4 or 6);
        // At a side of 230 the crest sits about 6 below the centre, but about 60 for drone 5.
        crest.At(0, drone == 5 ? Rect.Height * -0.26f : Rect.Height * -0.025f);
    }

    public DronePicture Resting()
    {
        rests = true;
        gestures.On = false;
        return this;
    }

    protected override void OnFrame()
    {
        // Swings 9 up and down about every 3.9 seconds. The remainder is taken before the cast to
        // float, so the motion stays smooth however large the time grows.
        if (!rests)
            body.At(0, 9 * MathF.Sin((float)(Time.Now * 1.6 % MathF.Tau)));
    }
}
