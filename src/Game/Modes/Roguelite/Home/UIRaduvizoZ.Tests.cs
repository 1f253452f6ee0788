/*
 * Gives developers a list of shortcuts for the mode's home. One entry hands out currencies and
 * leaves the screen as it is. The others change progress, talents, the pass or the season, and go
 * through Again, which loads the scene after the change.
 */
namespace Torvane;

/// <summary>What developers may do in the mode's home.</summary>
public partial class UIRaduvizoZ
{
    /// <summary>
    /// The pass entry hands over the opposite of the present value, so choosing it twice restores
    /// it.
    /// </summary>
    static Sheet Tests() => TestList.Of(
        ("Energy, coins, sapphires", Enrich),
        ("Complete this chapter", static () => Again(static () => Mode.SetHighestWave(RaduvizoZ.CONSTANTS.WAVE_MAX, Chapter))),
        ("All talents", static () => Again(static () => RaduvizoZTalent.Instance.UnlockAllTalent())),
        ("No talents", static () => Again(static () => RaduvizoZTalent.Instance.ResetTalentData())),
        ("The pass", static () => Again(static () => Mode.SetXMapRewardIAP(!Mode.XMapRewardIAP))),
        ("A new season", static () => Again(static () => DecodeData.Set(GAMESTATE.X_CURRENT_SEASON, 0))));

    static void Enrich()
    {
        Mode.SetXEnergy(5, TransactionSource.RavU_Test, "");
        Mode.SetXCoin(1000, TransactionSource.RavU_Test, "");
        Mode.SetXSapphire(100, TransactionSource.RavU_Test, "");
    }

    /// <summary>The screen shows it when it opens anew.</summary>
    static void Again(Action change)
    {
        // The change has to come first, so that the loaded scene is built from the new values.
        change();
        WaitScene.LoadScene(Scene);
    }
}
