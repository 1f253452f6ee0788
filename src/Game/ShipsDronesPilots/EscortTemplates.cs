/*
 * Builds three escorts on one plan. Each template chooses the drone component, its limits and its
 * body picture; Build then hangs body, guns and muzzle under it and hands the drone the transforms
 * it fires from. The animation sets the pace of the fire, as its clips call the drone's methods at
 * fixed times. Clips find what they move by name, so "Look" and "Look/Guns" must match the objects
 * built here.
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

    static SceneObject Build(WKEvolve3Drone drone, string picture)
    {
        SpriteRenderer body = new() { Order = 2 }, gun = new() { Order = 3 };
        var muzzle = new SceneObject("Muzzle", at: new(0, 0.66f)) { (drone.fxMainMuzzle = Flash()) };
        SceneObject left = new("Left", at: new(-0.3f, 0.3f)), right = new("Right", at: new(0.3f, 0.3f));
        var guns = new SceneObject("Guns") { gun, muzzle, left, right };
        (drone.tGuns, drone.mainGunShotOri, drone.subShotOri) = (guns.Transform, muzzle.Transform, [left.Transform, right.Transform]);
        drone.pairs_srs_ss = [([body], OfSkins(picture)), ([gun], OfSkins("gun"))];
        drone.asMainShot = "Shot Plasma";
        // A round of Fight takes 1.2 seconds: FireSub at 0.15, 0.45 and 0.75, then FireMain at
        // 1.05, while the guns kick back between 1.04 and 1.08. Intro runs on into Fight and Outro
        // into Away, but no clip leads from Fight to Outro, so that step needs a call from
        // outside.
        drone.anim = new()
        {
            new Clip("Intro", 0.5f).Scale("Look", (0, 0.1f), (0.5f, 1)).With(Ease.OutBack).At(0.5f, (WKEvolve3Drone one) => one.Track(1)).Next("Fight"),
            new Clip("Fight", 1.2f, loop: true)
                .At(0.15f, (WKEvolve3Drone one) => one.FireSub()).At(0.45f, (WKEvolve3Drone one) => one.FireSub()).At(0.75f, (WKEvolve3Drone one) => one.FireSub())
                .At(1.05f, (WKEvolve3Drone one) => one.FireMain()).Move("Look/Guns", (0, 0, 0), (1.04f, 0, 0), (1.08f, 0, -0.16f), (1.2f, 0, 0)),
            new Clip("Outro", 0.5f).Scale("Look", (0, 1), (0.5f, 0.5f)).Next("Away"),
            new Clip("Away", 1, loop: true).Scale("Look", (0, 0.5f)),
        };
        return new("Escort", scale: Size, active: false) { drone, drone.anim, new SceneObject("Look") { body, guns } };
    }

    /// <summary>
    /// A skin's number is its place in the array: 0 has no variant, 2 loads "skin2".
    /// </summary>
    static Picture[] OfSkins(string picture) => [.. Enumerable.Range(0, ShipSkinTemplates.Skins).Select(skin => Atlas.Load("ships/escort/" + picture, skin == 0 ? null : "skin" + skin))];

    static Particles Flash() => new("engine/glow")
    {
        Loop = false, PlayOnEnable = false, Duration = 0.05f, Bursts = [new(1)], From = Emitter.Circle(), Speed = 0, Lifetime = 0.1f, Size = 0.8f, InWorld = false, Order = 4, Look = light,
        Colors = new Gradient(Color.White, ShipModel.SkinLights[0]).Fade((0, 0.9f), (1, 0)),
    };
}
