/*
 * Gives the present weapon, chosen by typeBull, what it gains from an evolve, then hands over to
 * the ship's skin if there is one.
 */
namespace Torvane;

/// <summary>The weapon's side of an evolve, after the ship's own.</summary>
public partial class PlayerController
{
    public WKPlayerQorShot evolve4_arrowShot;

    public void ActivateEvolve()
    {
        const int MostLuck = 7;
        switch (typeBull)
        {
            case 3:
                evolve4_arrowShot.baseDamage = evolve4_arrowDmg;
                break;
            case 6:
                bull7evolve_timeTillNextShot = bull7evolve_shotInterval;
                break;
            case 8:
                Fire9_ShieldWave(true);
                break;
            // At the third evolve level, the draws 0 to 7 out of 0 to 99 gain a life, 8 in 100.
            case 12 when EvolveLevel == 3 && Rand.Range(0, 100) <= MostLuck:
                Player.GainLife();
                break;
        }
        isPlayingTransAnim = currentWKShipSkin != null;
        currentWKShipSkin?.ActivateEvolve();
    }

    public void DeactivateEvolve() => currentWKShipSkin?.DeactivateEvolve();
}
