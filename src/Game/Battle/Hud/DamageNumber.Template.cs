/*
 * Builds the two damage number prefabs, which differ only in tint and font size; both carry a dark
 * outline and a DamageNumber wired to their label.
 */
namespace Torvane;

static class DamageNumberTemplates
{
    [Template("WK/DamageNumber")]
    static SceneObject Plain() => Number(Color.Hex("#FFE37A"), 46);

    [Template("WK/DamageNumberB")]
    static SceneObject Heavy() => Number(Color.Hex("#FF9A3D"), 64);

    static SceneObject Number(Color ink, float size)
    {
        var text = new Label("", size, ink) { Outline = 4, OutlineColor = Color.Hex("#3A1400"), SortingLayer = SortingLayers.Of("effect"), Order = 50 };
        text.Add(new DamageNumber { text = text });
        return text.Host;
    }
}
