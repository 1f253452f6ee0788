/*
 * Builds the escort drones in code. OfShip3, OfIce and OfFire pass a drone and a picture name to
 * Build, which adds body, guns and clips; OfCostume puts together one without guns, with two
 * beams. WKEvolve3Drone runs the result: its Spawn and Despawn play Intro and Outro by name, and
 * the clips call back into Track, FireSub, FireMain or Stretch. Clips find their parts by path,
 * such as Look/Guns, so object names and paths must change together.
 */
namespace Torvane;

/// <summary>The escorts of evolved ships.</summary>
static class EscortTemplates
{
    const float Size = 0.72f;

    static readonly Look light = new() { Additive = 1 };

    [Template("Battle/Escort")]
    static SceneObject OfShip3() => Build(new WKEvolve3Drone(), "body");

    [Template("Battle/IceEscort")]
    static SceneObject OfIce() => Build(new DroneShip11 { typeDrone = 1, moveXmax = 3 }, "ice");

    [Template("Battle/FireEscort")]
    static SceneObject OfFire() => Build(new DroneShip11 { typeDrone = 2, moveXmax = 3, posY = -2.5f }, "fire");

    /// <summary>A spinning top of neon, whose two beams sweep the lower half of the field.</summary>
    [Template("Battle/TopEscort")]
    static SceneObject OfCostume()
    {
        const float Short = 4, Long = 9;
        Color[] neon = [Color.Hex("#4FF4FF"), Color.Hex("#A9A4FF")];
        var drone = new WKEvolve3Drone
        {
            isExt = true, extLaserBulls = [.. neon.Select(static color => new LineLaser { color = color, width = 0.22f, pierce = 1, length = Short })],
        };
        var spin = new SceneObject("Spin") { new SceneObject("Top", scale: 1.6f) { new SpriteRenderer("ships/costumes/top") { Order = 3 } } };
        var beams = new SceneObject("Beams", active: false);
        // The same LineLaser objects stand in extLaserBulls and hang here, which is how Stretch
        // reaches them. Turns of 0 and 180 degrees set the two beams back to back.
        for (var i = 0; i < neon.Length; i++)
            beams.Add(new SceneObject("Beam", turn: 180 * i) { drone.extLaserBulls[i] });
        spin.Add(beams);
        var aim = new SceneObject("Aim");
        // The drone's OnFrame turns tGuns whether or not there are guns, so an empty object fills
        // the place.
        drone.tGuns = drone.mainGunShotOri = aim.Transform;
        // Fight makes one turn in 2.4 seconds, 150 degrees a second; Spin makes four in 4 seconds,
        // with the longer beams. The drone's Leave plays Spin by name and waits SpinLasts, also 4,
        // so the two lengths belong together.
        drone.anim = new()
        {
            new Clip("Intro", 0.5f).Scale("Look", (0, 0.1f), (0.5f, 1)).With(Ease.OutBack).Show("Look/Spin/Beams", (0, false)).Next("Fight"),
            new Clip("Fight", 2.4f, loop: true).Turn("Look/Spin", (0, 0), (2.4f, -360)).With(Ease.Linear).Show("Look/Spin/Beams", (0, true))
                .At(0, (WKEvolve3Drone one) => one.Stretch(Short)),
            new Clip("Spin", 4).Turn("Look/Spin", (0, 0), (4, -1440)).With(Ease.InOutSine).Show("Look/Spin/Beams", (0, true))
                .At(0, (WKEvolve3Drone one) => one.Stretch(Long)),
            new Clip("Outro", 0.5f).Scale("Look", (0, 1), (0.5f, 0.5f)).Show("Look/Spin/Beams", (0, false)).Next("Away"),
            new Clip("Away", 1, loop: true).Scale("Look", (0, 0.5f)).Show("Look/Spin/Beams", (0, false)),
        };
        return new("TopEscort", scale: Size, active: false)
        {
            drone, drone.anim,
            new SceneObject("Look")
            {
                spin, aim,
                new SceneObject("Shine") { new SpriteRenderer("engine/glow") { Size = new(2.6f), Color = neon[1].Fade(0.45f), Look = light, Order = 1 } },
            },
        };
    }

    static SceneObject Build(WKEvolve3Drone drone, string picture)
    {
        SpriteRenderer body = new() { Order = 2 }, gun = new() { Order = 3 };
        var muzzle = new SceneObject("Muzzle", at: new(0, 0.66f)) { (drone.fxMainMuzzle = Flash()) };
        SceneObject left = new("Left", at: new(-0.3f, 0.3f)), right = new("Right", at: new(0.3f, 0.3f));
        // Muzzle and side guns hang under Guns, so turning tGuns aims them all at once.
        var guns = new SceneObject("Guns") { gun, muzzle, left, right };
        (drone.tGuns, drone.mainGunShotOri, drone.subShotOri) = (guns.Transform, muzzle.Transform, [left.Transform, right.Transform]);
        drone.pairs_srs_ss = [([body], OfSkins(picture)), ([gun], OfSkins("gun"))];
        drone.asMainShot = "Shot Plasma";
        // Tracking starts only when Intro has ended, so the guns point straight ahead while the
        // drone grows. Each Fight loop fires the side guns three times, 0.3 seconds apart, then
        // the main gun at 1.05, with the recoil of the guns timed around that shot.
        drone.anim = new()
        {
            new Clip("Intro", 0.5f).Scale("Look", (0, 0.1f), (0.5f, 1)).With(Ease.OutBack).At(0.5f, (WKEvolve3Drone one) => one.Track(1)).Next("Fight"),
            new Clip("Fight", 1.2f, loop: true)
                .At(0.15f, (WKEvolve3Drone one) => one.FireSub()).At(0.45f, (WKEvolve3Drone one) => one.FireSub())
                .At(0.75f, (WKEvolve3Drone one) => one.FireSub())
                .At(1.05f, (WKEvolve3Drone one) => one.FireMain()).Move("Look/Guns", (0, 0, 0), (1.04f, 0, 0), (1.08f, 0, -0.16f), (1.2f, 0, 0)),
            new Clip("Outro", 0.5f).Scale("Look", (0, 1), (0.5f, 0.5f)).Next("Away"),
            new Clip("Away", 1, loop: true).Scale("Look", (0, 0.5f)),
        };
        return new("Escort", scale: Size, active: false) { drone, drone.anim, new SceneObject("Look") { body, guns } };
    }

    /// <summary>
    /// The place in the array is the skin index that RefreshSkin looks up. Skin 0 has no suffix;
    /// skin 2 asks for "skin2".
    /// </summary>
    static Picture[] OfSkins(string picture) =>
        [.. Enumerable.Range(0, ShipSkinTemplates.Skins).Select(skin => Atlas.Find("ships/escort/" + picture, skin == 0 ? null : "skin" + skin))];

    /// <summary>
    /// One short glow, which does not start by itself: FireMain plays it through fxMainMuzzle.
    /// </summary>
    static Particles Flash() => new("engine/glow")
    {
        Loop = false, PlayOnEnable = false, Duration = 0.05f, Bursts = [new(1)], From = Emitter.Circle(),
        Speed = 0, Lifetime = 0.1f, Size = 0.8f, InWorld = false, Order = 4, Look = light,
        Colors = new Gradient(Color.White, ShipModel.SkinLights[0]).Fade((0, 0.9f), (1, 0)),
    };
}
