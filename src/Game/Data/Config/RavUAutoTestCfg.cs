/*
 * Plain public fields that RaduvizoZAutoTestConfig writes to and reads from a JSON file; the
 * initial values here fill that file when a fresh record creates it.
 */
namespace Torvane;

/// <summary>What the automatic test of the RaduvizoZ mode plays. -1 leaves a choice open.</summary>
public class RavUAutoTestCfg
{
    public bool testCampaign;
    public float waveTimeout = 300;
    /// <summary>
    /// Only the two maxima start at -1; the two sets before them start at 0.
    /// </summary>
    public int activeSkillSet, passiveSkillSet, maxActiveSkillSet = -1, maxPassiveSkillSet = -1;
    public int randomLevelIndex = -1, randomWaveIndex = -1, miniWavePathIndex = -1;
    public int startWave, endWave = 3, bossWave = 3;
    public float speed = 11;
    public bool randomSkill = true, spawnSkill = true, spawnLucky = true, melee;
    public float bossHealthMult = 20;
    public int skillSlots = 5, activeSkillCount = 15, passiveSkillCount = 8, weaponCount = 11, activeSkillSets, passiveSkillSets;
}
