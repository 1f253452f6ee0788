/*
 * Sizes the beams, muzzles and impacts of the laser ships from the weapon's level. Each SetLevel
 * method picks the parts of the worn skin, works out a level or size in which super power counts
 * as a fixed high value, and applies it. They share At, Scale and ShowOnly, which put up with
 * missing parts. Only SetLevelLaser5 remembers its last level and skips work that changes nothing.
 */
namespace Torvane;

/// <summary>How thick the beams of ships 5, 9 and 10 are, and how bright their muzzles: it follows the weapon's level.</summary>
public partial class Player
{
    const int SuperLevel = 16, FullBeams = 11;

    // By the skin of the ship.
    public SceneObject[] laserSkills = [];
    public LineRenderer[] lazeMain = [];
    public Particles[] psLaserMuzzle5 = [], psLaserImpact5 = [];
    public LineLaser[] lbls5 = [];
    public SceneObject[] ship9lasers = [];
    public LineRenderer[] ship9laserLines = [];
    public Particles[] ship9laserMuzzles = [];

    public LineRenderer lazeMainLeft10, lazeMainRight10;
    public Particles[] psLaserMuzzle10 = [], psLaserImpact10 = [];

    public Particles fxLaserBoost;              // while an expert item makes them stronger

    public float laser5sizeMult = 0.6f;
    /// <summary>
    /// Starts below any real level, so that the first call is not skipped.
    /// </summary>
    public float currentLaserLevel = -1;

    float LaserLevel(bool sp) => sp || playerCtrl.super ? SuperLevel : playerCtrl.levelBull;

    LineLaser ShipLaser => playerType[Ship]?.InChildren<LineLaser>(inactive: true);

    /// <param name="sp">As it looks in the super power.</param>
    public void SetLevelLaser5(bool sp, bool forced)
    {
        // At weapon level 7 this is 4.2, and skin 0 gets a beam of (0.672 + 0.5) * 3 = 3.516.
        var level = LaserLevel(sp) * laser5sizeMult;
        // Only the level is compared, so after a change of skin or ship the caller must pass
        // forced.
        if (level == currentLaserLevel && !forced)
            return;
        currentLaserLevel = level;
        var skin = ItemManager.GetSpaceshipSkinIndex(5);
        ShowOnly(laserSkills, skin);
        var least = skin switch { 0 => 0.5f, 1 => 0.55f, _ => 0.6f };
        if (At(lazeMain, skin) is { } beam)
            beam.Width = (level * 0.16f + least) * 3;
        // Other ships use the laser found among their own children, and skip the scaling below.
        var laser = Ship == Ship5 ? At(lbls5, skin) : ShipLaser;
        if (Ship == Ship5)
        {
            Scale(At(psLaserMuzzle5, skin), level * 0.6f + 1);
            Scale(At(psLaserImpact5, skin), level * 0.2f + 1);
            laser?.ScaleTexture(level);
        }
        if (laser == null)
            return;
        var isSuper = sp || playerCtrl.super;
        // The super arc is what level 11 would give: 0.15 + 11 * 0.02 = 0.37.
        laser.SetArc(isSuper ? 0.37f : 0.15f + playerCtrl.levelBull * 0.02f);
        laser.ShowSubBeams(isSuper ? FullBeams : playerCtrl.levelBull);
    }

    public void SetLevelLaze10(bool sp)
    {
        var level = LaserLevel(sp);
        ShowOnly(laserSkills, ItemManager.GetSpaceshipSkinIndex(5));
        // Level 7 gives 2 * (0.49 + 0.6) = 2.18, super 3.44.
        var width = 2 * (level * 0.1f * 0.7f + 0.6f);
        if (lazeMainLeft10 != null)
            lazeMainLeft10.Width = width;
        if (lazeMainRight10 != null)
            lazeMainRight10.Width = width;
        if (playerType[Ship] is { } ship)
            foreach (var laser in ship.AllInChildren<LineLaser>(inactive: true))
                laser.ScaleTexture(level);
        // The evolved form enlarges only the muzzles, not beams or impacts.
        var evolved = evolve_currentActiveTime > 0 ? 1.33f : 1;
        foreach (var muzzle in psLaserMuzzle10)
            Scale(muzzle, level * 0.3f * evolved + 1);
        foreach (var impact in psLaserImpact10)
            Scale(impact, level * 0.12f + 1);
    }

    public void SetLevelLaze9(bool sp)
    {
        var skin = ItemManager.GetSpaceshipSkinIndex(9);
        if (At(ship9lasers, skin) is { ActiveSelf: false })
            ShowOnly(ship9lasers, skin);
        // Super continues the line to level 16: 16 * 0.03846 + 0.5 = 1.11536. With sp the size is
        // 1, about that of level 13.
        var size = sp ? 1 : playerCtrl.super ? 1.11536f : playerCtrl.levelBull * 0.03846f + 0.5f;
        var isEvolved = evolve_currentActiveTime > 0;
        // From evolve level 1 on, an evolved ship has a fixed width whatever the weapon's level;
        // the muzzle below is half of it.
        if (At(ship9laserLines, skin) is { } beam)
            beam.Width = !isEvolved || evolveLevel == 0 ? 2 * size : evolveLevel == 1 ? 3 : 4;
        Scale(At(ship9laserMuzzles, skin), !isEvolved || evolveLevel == 0 ? size : evolveLevel == 1 ? 1.5f : 2);
    }

    /// <summary>
    /// An index past the end gives null, so empty arrays are fine; a negative one throws.
    /// </summary>
    static T At<T>(T[] bySkin, int skin) where T : class => skin < bySkin.Length ? bySkin[skin] : null;

    static void Scale(Particles effect, float size) => effect?.Transform.LocalScale = new(size);

    /// <summary>
    /// An index outside the array hides them all.
    /// </summary>
    static void ShowOnly(SceneObject[] things, int index)
    {
        for (var i = 0; i < things.Length; i++)
            things[i]?.SetActive(i == index);
    }
}
