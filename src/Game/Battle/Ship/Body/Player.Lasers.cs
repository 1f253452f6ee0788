/*
 * Sizes the beams, muzzles and impacts from one level, which is SuperLevel in super mode or when
 * the caller asks for it, and otherwise the gun's own. Sizes are worked out only when
 * SetLevelLaze10 is called, so a change of level, super or evolution needs another call to show.
 */
namespace Torvane;

/// <summary>How thick the beams of ship 10 are, and how bright their muzzles: it follows the weapon's level.</summary>
public partial class Player
{
    const int SuperLevel = 16;

    public LineRenderer lazeMainLeft10, lazeMainRight10;
    public Particles[] psLaserMuzzle10 = [], psLaserImpact10 = [];

    public Particles fxLaserBoost;              // while an expert item makes them stronger

    float LaserLevel(bool sp) => sp || playerCtrl.super ? SuperLevel : playerCtrl.levelBull;

    public void SetLevelLaze10(bool sp)
    {
        var level = LaserLevel(sp);
        // Level 1 gives 1.34 and level 16 gives 3.44.
        var width = 2 * (level * 0.1f * 0.7f + 0.6f);
        if (lazeMainLeft10 != null)
            lazeMainLeft10.Width = width;
        if (lazeMainRight10 != null)
            lazeMainRight10.Width = width;
        if (playerType[Ship] is { } ship)
            foreach (var laser in ship.AllInChildren<LineLaser>(inactive: true))
                laser.ScaleTexture(level);
        // Evolution enlarges only the muzzles: at level 16 from 5.8 to about 7.4, while impacts
        // stay at 2.92.
        var evolved = evolve_currentActiveTime > 0 ? 1.33f : 1;
        foreach (var muzzle in psLaserMuzzle10)
            Scale(muzzle, level * 0.3f * evolved + 1);
        foreach (var impact in psLaserImpact10)
            Scale(impact, level * 0.12f + 1);
    }

    static void Scale(Particles effect, float size) => effect?.Transform.LocalScale = new(size);
}
