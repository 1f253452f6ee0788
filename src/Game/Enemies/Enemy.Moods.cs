/*
 * Holds the settings for an enemy's anger and its morph, beside the calls for both.
 */
namespace Torvane;

/// <summary>Anger, and growing into something else.</summary>
public partial class Enemy
{
    public bool isAngry;
    /// <summary>
    /// Factors, where 1 changes nothing: SetFireRateMult(2) makes timeLoopMult 0.5.
    /// </summary>
    public float angryAnimSpeedMult = 2, angryRateOfFireMult = 2, angryBullSpeedMult = 2, angryMoveSpeedMult = 2;
    public Particles fxAngry;
    public Sound[] acAngry = [];

    public Template morphPrefab;
    public float morphLifeTime = 10;
    public Particles morphFx;
    public bool morphIntoLarva, morphPassSpawn;

    [StandIn]
    public void SetAngry(bool isOn) { }

    [StandIn]
    public void Morph() { }
}
