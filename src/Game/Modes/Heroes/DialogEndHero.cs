namespace Torvane;

/// <summary>The result of a level of a hero world, or of its inferno.</summary>
public sealed class DialogEndHero : ShortResult
{
    /// <summary>Where the battle was: a victory may have opened the next world.</summary>
    int number;

    protected override void Settle()
    {
        (number, var level) = (HeroWorld.Number, GameManager.levelScene);
        var world = HeroWorld.Of(number);
        var isInferno = GameManager.Instance.Mode.IsInferno;
        txtHead.Text = isInferno ? Text("txt_inferno", Text(world.Name, "")) : Text(world.Name, "");
        txtBelow.Text = isInferno ? "" : Text("txt_level_x", level);
        if (isWin && !isInferno && level == HeroWorld.Levels && HeroWorld.NextIn(number) == level)
            (txtBelow.Text, txtBelow.Tint) = ($"{Text("txt_new")}: {Text("txt_inferno", Text(world.Name, ""))}", Ink.Gold);
        Portray(new Image(world.Globe.Picture(150)));
        if (isWin)
            foreach (var prize in isInferno ? HellMode.Win(number) : HeroWorld.Win(number, level))
                Show(prize.Kind, prize.Amount);
    }

    protected override void Again()
    {
        ItemManager.planetHero = number;
        base.Again();
    }
}
