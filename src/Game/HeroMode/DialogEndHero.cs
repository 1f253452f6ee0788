/*
 * Fills the result from the current hero world and level; HeroWorld.Win is called only after a
 * victory, and each prize that it returns is shown.
 */
namespace Torvane;

/// <summary>The result of a level of a hero world.</summary>
public sealed class DialogEndHero : ShortResult
{
    protected override void Settle()
    {
        var (number, level) = (HeroWorld.Number, GameManager.levelScene);
        var world = HeroWorld.Of(number);
        txtHead.Text = Text(world.Name, "");
        txtBelow.Text = Text("txt_level_x", level);
        Portray(new Image(world.Globe.Picture(150)));
        if (isWin)
            foreach (var prize in HeroWorld.Win(number, level))
                Show(prize.Kind, prize.Amount);
    }
}
