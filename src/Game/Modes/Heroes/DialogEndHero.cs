namespace Torvane;

/// <summary>The result of a level of a hero world.</summary>
public class DialogEndHero : ShortResult
{
    /// <summary>Where the battle was: a victory may have opened the next world.</summary>
    int number;

    private protected HeroWorld World => HeroWorld.Of(number);

    protected override void Settle()
    {
        number = HeroWorld.Number;
        Portray(new Image(World.Globe.Picture(150)));
        var won = Tell(number).ToList();
        foreach (var prize in won)
            Show(prize.Kind, prize.Amount);
        TellWave();
        OfferGold(won.Where(static prize => prize.Kind == TypeRewardAll.GOLD).Sum(static prize => prize.Amount));
    }

    /// <summary>Says where the battle was, and settles a victory. Answers what that gave.</summary>
    private protected virtual IEnumerable<PackItem> Tell(int world)
    {
        var level = GameManager.levelScene;
        txtHead.Text = Text(World.Name, "");
        txtBelow.Text = Text("txt_level_x", level);
        if (!isWin)
            return [];
        if (level == HeroWorld.Levels && HeroWorld.NextIn(world) == level)
            (txtBelow.Text, txtBelow.Tint) = ($"{Text("txt_new")} · {Text("txt_inferno", Text(World.Name, ""))}", Ink.Gold);
        return HeroWorld.Win(world, level);
    }

    protected override void Again()
    {
        ItemManager.planetHero = number;
        base.Again();
    }
}

/// <summary>The result of the inferno of a hero world.</summary>
public sealed class DialogEndInferno : DialogEndHero
{
    private protected override IEnumerable<PackItem> Tell(int world)
    {
        txtHead.Text = Text("txt_inferno", Text(World.Name, ""));
        txtBelow.Text = "";
        return isWin ? HellMode.Win(world) : [];
    }
}
