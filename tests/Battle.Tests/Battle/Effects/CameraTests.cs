/*
 * Checks the two shakers and the zoom of the battle camera. The first three tests use the
 * CameraFollow of a ShipGame, and the last builds a CameraShaking around an object that stands in
 * for the camera. In each shaking test the resting place is the measure, since an offset left
 * behind would shift the view for good.
 */
namespace Torvane;

public class CameraTests
{
    [Fact]
    public void A_shake_protects_the_ship_and_ends_where_it_began()
    {
        using var game = new ShipGame();
        var camera = CameraFollow.Instance;
        camera.ShakeCamera(duration: 0.5f);
        Assert.True(game.Ship.isInvul);
        game.Run(0.2);
        Assert.NotEqual(camera.oriPos, camera.mTransform.LocalPosition);
        camera.ShakeCamera(0.25f); // takes the place of the first
        // A new shake first puts the camera back, so it does not take the offset of the old one
        // for its resting place.
        Assert.Equal(camera.oriPos, camera.mTransform.LocalPosition);
        game.Run(0.7);
        Assert.Equal(camera.oriPos, camera.mTransform.LocalPosition);

        camera.allowShake = false;
        // Two seconds let the protection from the earlier shake run out, so that isInvul tells
        // only about the refused one.
        game.Run(2);
        camera.ShakeCamera();
        game.Run(0.1);
        Assert.False(game.Ship.isInvul);
        Assert.Equal(camera.oriPos, camera.mTransform.LocalPosition);
    }

    [Fact]
    public void A_shake_that_is_broken_off_leaves_nothing_askew()
    {
        using var game = new ShipGame();
        var camera = CameraFollow.Instance;
        camera.ShakeContainer();
        game.Run(0.13);
        Assert.NotEqual(camera.oriPosC, camera.container.Position);
        camera.StopShakeContainer();
        game.Run(0.4);
        Assert.Equal(camera.oriPosC, camera.container.Position);
    }

    [Fact]
    public void Zoom_goes_by_the_size_at_first()
    {
        using var game = new ShipGame();
        var camera = CameraFollow.Instance;
        camera.Zoom(0.5f);
        game.Run(0.4);
        camera.Zoom(0.8f);
        game.Run(0.4);
        // The factor applies to the default size and not to the present one: from a size of 10,
        // zooming by 0.5 and then 0.8 gives 8, not 4.
        Assert.Equal(camera.defaultCamSize * 0.8f, camera.cam.HalfHeight, 0.001f);
    }

    [Fact]
    public void Shakes_of_several_owners_add_up()
    {
        using var game = new TestGame();
        var eye = new SceneObject("Eye", at: new(1, 2));
        var shaking = new CameraShaking { cameraTF = eye.Transform };
        new SceneObject("Shaking", at: new(1, 2)) { shaking, eye }.Place();
        var origin = shaking.ORIGIN_CAMERA_POS;
        CameraShaking.ShakingData strong = new(this, true, 0.5f), weak = new(this, true, 0.1f);
        foreach (var data in new[] { strong, strong, weak, new(this, false, 1) })
            shaking.StartShake(data);
        // Four starts leave three entries. The sum of 0.5 + 0.1 = 0.6 shows that strong counts
        // once although started twice, and that the entry made with false adds nothing.
        Assert.Equal(3, shaking.Datas.Count);
        game.Step();
        Assert.Equal(0.6f, shaking.shakingValue, 0.001f);
        // The view may move by a sixth of the sum at most, here 0.1.
        Assert.InRange(Vector2.Distance(origin, eye.Transform.Position), 0, 0.6f / 6 + 0.001f);
        shaking.StopShake(strong);
        game.Step();
        Assert.Equal(0.1f, shaking.shakingValue, 0.001f);
    }
}
