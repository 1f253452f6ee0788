/*
 * Lays out the popup and stores the parts that change in the class's fields, where UpdateUI fills
 * in gold, stars and tile states on each choice.
 */
namespace Torvane;

public partial class ConfigDifficulCampaign
{
    protected override Element Build()
    {
        var choice = new Row(14);
        var start = new MainButton(Text("btn_start"), ClickStartGame, 400);
        start.row.Add(new Image("ui/well", 112, 58) { new PriceTag("energy", ItemManager.costEnergyCampaign, 30) });
        for (var i = 0; i < CampaignDifficulty.Count; i++)
        {
            // The click handler captures the variable, not its value: with i itself each tile
            // would choose Count, the value after the loop, which Choose clamps to Crazy.
            var difficulty = i;
            choice.Add(tiles[i] = new(i, () => Choose(difficulty), 164, 190));
        }
        return new PopupFrame(Text("txt_level_x", GameManager.levelScene), 620, 610, OnCloseClick)
        {
            choice.At(0, 126),
            new IconButton("back", ClickBack, 72).Pin(0, 0.5f).At(-30, 126).Out(out back),
            new IconButton("next", ClickNext, 72).Pin(1, 0.5f).At(30, 126).Out(out next),
            new Well(520, 88)
            {
                new Label(Text("title_reward"), 26, Ink.Ice).Pin(0, 0.5f).At(28, 0),
                new PriceTag("gold", 0, 34).Pin(1, 0.5f).At(-28, 0).Out(out awardGold),
            }.At(0, -42),
            new PriceTag("star", "", 26, Ink.Danger).At(0, -114).Out(out starRequire),
            start.At(0, -206).Out(out startGame),
        };
    }
}
