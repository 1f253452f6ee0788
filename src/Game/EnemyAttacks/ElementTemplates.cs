/*
 * Builds one particle trail for each element, registered under its own template path. The element
 * methods differ only in picture, two colours and vertical pull; Trail fixes the rest and gives
 * them one shared additive look.
 */
namespace Torvane;

/// <summary>How each element looks behind its bearers.</summary>
static class ElementTemplates
{
    static readonly Look light = new() { Additive = 0.9f };

    [Template("WK/ElemTrail_Fire")]
    static SceneObject Fire() => Trail("engine/glow", "#FFE9A8", "#FF5A1F", rise: 1.4f);

    [Template("WK/ElemTrail_Ice")]
    static SceneObject Ice() => Trail("engine/star", "#FFFFFF", "#8FD8FF", rise: -0.4f);

    [Template("WK/ElemTrail_Electro")]
    static SceneObject Electro() => Trail("engine/lightning", "#F4E8FF", "#A87AFF", rise: 0);

    [Template("WK/ElemTrail_Acid")]
    static SceneObject Acid() => Trail("engine/disc", "#F0FFC0", "#A8C82A", rise: -1);

    [Template("WK/ElemTrail_Radiant")]
    static SceneObject Radiant() => Trail("engine/flare", "#FFFFFF", "#FFE08A", rise: 0.3f);

    [Template("WK/ElemTrail_Void")]
    static SceneObject Void() => Trail("engine/smoke", "#C890FF", "#2A0A4A", rise: 0.2f);

    static SceneObject Trail(string picture, string from, string to, float rise) => new("Trail")
    {
        new Particles(picture)
        {
            // Enabling alone emits nothing, so whoever uses a trail has to start it. Rise becomes
            // the vertical gravity: 1.4 lifts fire, -1 makes acid sink. Opacity climbs from 0 to
            // 0.8 and back to 0, so particles do not pop.
            PlayOnEnable = false, Rate = 9, RateOverDistance = 5, From = Emitter.Circle(0.22f), Lifetime = (0.35f, 0.7f), Speed = (0.05f, 0.3f), Gravity = new(0, rise), Size = (0.14f, 0.34f), Angle = (0, 360),
            Sizes = new() { { 0, 1 }, { 1, 0.3f } }, Colors = new Gradient(Color.Hex(from), Color.Hex(to)).Fade((0, 0), (0.15f, 0.8f), (1, 0)), Look = light, Order = -2,
        },
    };
}
