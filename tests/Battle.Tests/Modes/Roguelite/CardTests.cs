using Torvane.Tests;

namespace Torvane;

/// <summary>What the cards of a run say of all skills from level to level, and the line and the signs once one is taken. See <see cref="Kept"/>.</summary>
public class CardTests
{
    static UIRaduvizoZGameplay Screen => UIRaduvizoZGameplay.instance;

    [Fact]
    public void Each_card_says_what_its_next_level_brings_and_the_screen_tells_what_was_taken()
    {
        using var game = new TestGame();
        RaduvizoZManager.CheckingCurrentSeason();
        RaduvizoZManager.Instance.PlayRaduvizoZ(0);
        Assert.True(game.RunUntil(static () => RaduvizoZManager.Instance.currentWave == 1 && Screen != null));
        ShipStatsManager.Instance.isUndying = true;
        var ship = RaduvizoZEvent.ReadPost<RaduvizoZCallSkill.Post>();
        RaduvizoZSkill[] skills = [ship.Weapon, .. RaduvizoZCallSkill.instance.activeSkills, .. ship.PassiveSkills];
        List<string> found = [];
        for (var level = 1; level <= RaduvizoZSkill.MAX_LEVEL; level++)
            foreach (var three in skills.Where(skill => skill.SkillLevel < level).ToArray().Chunk(3))
            {
                ShipStatsManager.Instance.Level = 1; // that brings one card, in place of which these are shown
                Screen.SetCards(three);
                game.Run(1.2); // they spin
                found.AddRange(Screen.Cards.Take(three.Length).Select(card => $"{level}: {PageText.Of(card)}"));
                Screen.OnChooseCard(three[0]);
                Assert.True(game.RunUntil(static () => !Screen.IsShowingCards, 1));
                foreach (var other in three.Skip(1))
                    ship.AddSkill(other);
                Assert.All(three, skill => Assert.Equal((skill.Arm, level), (skill.Arm, skill.SkillLevel)));
                Assert.Equal((three[0].CardData.Name, Text("run_level", level)), (Screen.UISkillItems[0].name.Text, Screen.UISkillItems[0].nextLevel.Text));
            }
        Kept.Check("Runs", "cards", found);
    }

    static string Text(string key, int value) => LocalizationManager.GetLocalizedValue(key, value);
}
