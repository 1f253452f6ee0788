/*
 * Builds the popup in code and stores the controls that change later in the fields of its
 * ConfigDifficulCampaign, with the reward at 0 and the star text empty until they are filled.
 */
namespace Torvane;

public partial class ConfigDifficulCampaign
{
    [Template("PopUps/ConfigDifficulCampaign")]
    static SceneObject Build()
    {
        var ui = new ConfigDifficulCampaign();
        var choice = new Row(14);
        for (var i = 0; i <= Hardest; i++)
        {
            // A copy for each round. The lambda would otherwise share the loop's i, and each tile
            // would choose Hardest + 1, the value after the loop.
            var difficulty = i;
            choice.Add(ui.tiles[i] = new(i, () => ui.Choose(difficulty), 164, 190));
        }
        return new PopupFrame(Text("txt_level_x", GameManager.levelScene), 620, 610, ui.OnCloseClick)
        {
            ui,
            choice.At(0, 126),
            new IconButton("back", ui.ClickBack, 72).Pin(0, 0.5f).At(-30, 126).Out(out ui.back),
            new IconButton("next", ui.ClickNext, 72).Pin(1, 0.5f).At(30, 126).Out(out ui.next),
            new Well(520, 88)
            {
                new Label(Text("title_reward"), 26, Ink.Ice).Pin(0, 0.5f).At(28, 0),
                new PriceTag("gold", 0, 34).Pin(1, 0.5f).At(-28, 0).Out(out ui.awardGold),
            }.At(0, -42),
            new PriceTag("star", "", 26, Ink.Danger).At(0, -114).Out(out ui.starRequire),
            new MainButton(Text("btn_start"), ui.ClickStartGame).At(0, -206).Out(out ui.startGame),
        }.Host;
    }
}
