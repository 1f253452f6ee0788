/*
 * Opens one page for each row, switches it through all languages while it stays open, and gathers
 * the labels that IsWrong rejects. A label fails when it had to shrink too far, is wider than its
 * room, or runs over the side of the screen. The faults of all languages are collected first, so
 * one failure shows every text of that page that needs other words.
 */
namespace Torvane;

/// <summary>Whether the texts of all languages fit the screens that every player meets.</summary>
public class TextFitTests
{
    /// <summary>A text that has to shrink further, or below so many pixels, wants shorter words.</summary>
    const float LeastShare = 0.65f, LeastSize = 15;

    /// <summary>Half the screen's width, without a rim.</summary>
    const float Edge = 3.56f;

    [Theory]
    [InlineData("Home"), InlineData("ChoseLevel"), InlineData("Upgrade"), InlineData("Achivement")]
    [InlineData("World boss/Much to claim"), InlineData("World boss/Fallen"), InlineData("World boss/Preparation"), InlineData("World boss/Won")]
    [InlineData("Start/Settings"), InlineData("Start/Service"), InlineData("Before a battle/Level 9"), InlineData("Before a battle/Endless"), InlineData("Before a battle/Ships")]
    [InlineData("Battle/A lost ship"), InlineData("Battle/Ready to go on"), InlineData("Results/Double gold"), InlineData("Results/Lost"), InlineData("Results/The wheel")]
    [InlineData("Results/The tutorial"), InlineData("Rewards/Nine and a video"), InlineData("Popups/Energy"), InlineData("Popups/Not enough gold"), InlineData("Popups/Offline gold")]
    [InlineData("DailyTask"), InlineData("Quests/Week"), InlineData("Quests/Pass, nothing yet"), InlineData("Quests/Buying the pass"), InlineData("Quests/Seven days, much to claim")]
    [InlineData("Quests/Daily gift"), InlineData("Quests/Level gifts"), InlineData("Quests/Credit gifts")]
    [InlineData("Chests/None"), InlineData("Chests/Many"), InlineData("Chests/Chances"), InlineData("Chests/Gear"), InlineData("Rewards/Explained")]
    [InlineData("Quests/Mission, nothing yet"), InlineData("Quests/Collection"), InlineData("Quests/Collection before a level")]
    [InlineData("Wheels/Lucky wheel of a strong pilot"), InlineData("Wheels/Daily wheel"), InlineData("Wheels/Ship wheel"), InlineData("Wheels/Event wheel"), InlineData("Wheels/Event quests")]
    [InlineData("Matrix/Board, first day"), InlineData("Matrix/Board with tickets"), InlineData("Matrix/All items"), InlineData("Matrix/Offer after a battle")]
    [InlineData("DailyChallenge"), InlineData("Levels/A planet"), InlineData("Levels/Endless"), InlineData("Results/A whole planet")]
    [InlineData("Boss rush/Ladder"), InlineData("Boss rush/End of a season"), InlineData("Boss rush/Shop"), InlineData("Boss rush/Coins by league"), InlineData("Boss rush/Who flies")]
    [InlineData("Gear/Weapon"), InlineData("Gear/Cloak"), InlineData("Items/All"), InlineData("Items/Rank up")]
    [InlineData("Talents/Some"), InlineData("Talents/Cards"), InlineData("Talents/Tech"), InlineData("Talents/Power-up")]
    [InlineData("Crafting/Stones"), InlineData("Crafting/Complete"), InlineData("Crafting/Merging"), InlineData("Crafting/Gift")]
    public void Every_language_can_be_read(string page)
    {
        using var game = new TestGame();
        DecodeData.Set(GAMESTATE.LEVEL, 12);
        // Load gets only the name of a scene, so the page within the gallery is handed over here,
        // before loading.
        LaunchOptions.Current = new() { Page = page };
        // A slash marks a page of the gallery; any other name is itself a scene.
        game.Load(page.Contains('/') ? "Gallery" : page);
        game.Run(1.5);
        var faults = new List<string>();
        foreach (var language in Enum.GetValues<LanguageSetting>())
        {
            LocalizationManager.ChangeLaguage(language);
            // The labels need to be laid out anew before their sizes tell anything about the new
            // language.
            game.Step(2);
            faults.AddRange(Scenes.FindAll<Label>().Where(IsWrong).Select(label => $"{language}: {label.Text}"));
        }
        Assert.Empty(faults);
    }

    static bool IsWrong(Label label)
    {
        // Labels inside the Gallery component are not judged.
        if (label.Text == "" || label.Rect is not { } rect || label.InParents<Gallery>() != null)
            return false;
        // Both limits hold only for a label that has shrunk; one designed at size 12 passes. At
        // size 20 the share allows 13, but 14 still fails against 15; at size 40 the share
        // decides, with 26. The width has one unit to spare.
        if (label.ShownSize < label.Size && (label.ShownSize < label.Size * LeastShare || label.ShownSize < LeastSize) || label.TextWidth > rect.Size.X + 1)
            return true;
        var middle = rect.ToWorld(rect.Middle).X;
        // Dividing by 200 halves the width and turns it into world units, 100 to one. A text 400
        // wide with its middle at 2 reaches 4 and fails; at 300 it reaches 3.5 and passes. Labels
        // whose middle lies outside the screen are left out.
        return !label.Wrap && label.Align == Align.Center && Math.Abs(middle) < Edge && Math.Abs(middle) + label.TextWidth / 200 > Edge;
    }
}
