/*
 * Races one mark per ease along its own rail, each on the same 1.2 second loop, so that the curves
 * can be compared side by side; the rows come by reflection from the public static fields of Ease,
 * so a field added there gets a row here.
 */
using System.Reflection;

namespace Torvane;

/// <summary>The gallery's pages on eases, tweens and animators.</summary>
static class MotionPages
{
    static readonly Color cyan = Color.Hex("#18E0FF"), gold = Color.Hex("#FFD75E"), dim = Color.Hex("#9FB8DC"), rail = Color.Hex("#1B2E5E");

    [GalleryPage("Motion/Eases")]
    static SceneObject Eases()
    {
        var page = new Canvas("Eases");
        var eases = typeof(Ease).GetFields(BindingFlags.Public | BindingFlags.Static).Select(f => (f.Name, (Ease)f.GetValue(null))).ToList();
        for (var i = 0; i < eases.Count; i++)
        {
            var (name, ease) = eases[i];
            // Row 0 lies at 480 and row 10 at 150, since each row is 33 units lower than the last.
            var y = 480 - i * 33;
            page.Add(new Label(name, 22, dim, width: 170, height: 30, align: Align.Right).At(-250, y));
            page.Add(new Image(Picture.White, 420, 3, rail).At(70, y));
            page.Add(new Image(Picture.White, 22, 22, cyan).At(-140, y).Out(out Image mark));
            mark.Transform.LocalMoveXTo(280, 1.2f).With(ease).Delay(0.4f).Loop();
        }
        return page.Host;
    }
}
