/*
 * Writes one line of text for each campaign level that has a design and gives them to Kept.Check.
 * For each difficulty a line holds the flight time, shot speed and shot delay; the waves with
 * divers are listed for the medium one alone. Level and difficulty are static and must be set
 * before the design is made, since it takes its values from them.
 */
using Torvane.Tests;

namespace Torvane;

/// <summary>Which waves of the campaign have enemies that leave their places to fly about: how many, how likely, for how long and firing how, on each difficulty. See <see cref="Kept"/>.</summary>
public class DiverTests
{
    [Fact]
    public void As_many_fly_about_in_each_wave_as_before()
    {
        using var game = new TestGame();
        new SceneObject("Battle") { new Waves.Field() }.Place();
        List<string> found = [];
        foreach (var level in Enumerable.Range(1, SyncDataUtil.MAX_LEVEL).Where(static level => LoadLevelDesign.Instance.listLevel.Exists(design => design.level == level)))
        {
            List<string> told = [];
            foreach (var difficulty in Enumerable.Range(0, CampaignDifficulty.Count))
            {
                (GameManager.levelScene, GameManager.difficultLevelCampaign) = (level, difficulty);
                var design = Content.Load("Battle/Attacks").Make<EnemyAttackDesign>();
                // Lets the new design take up its values before they are read.
                game.Step();
                told.Add(FormattableString.Invariant($"{design.timeFly:0.#} s, shots of {design.speedFlyBullet:0.#} each {design.delayFlyBullet:0.#} s"));
                if (difficulty == CampaignDifficulty.Medium)
                    for (var wave = 1; wave <= LevelFile.Find("Level" + level).Waves.Count; wave++)
                    {
                        // Waves count from 1. This loads the wave's numbers into the design,
                        // replacing those of the wave before.
                        design.TakeWave(wave);
                        if (design.maxEnemyFly > 0)
                            told.Add($"wave {wave} {design.maxEnemyFly} of {design.maxFlyAttack}%{(design.goGroup == 1 ? " together" : "")}{(design.typeFlyPath < 0 ? "" : $" along {design.typeFlyPath}")}");
                    }
                // Removed before the next difficulty makes its own.
                design.Host.Destroy();
            }
            found.Add($"{level}: {string.Join(" · ", told)}");
        }
        Kept.Check("Enemies", "divers", found);
    }
}
