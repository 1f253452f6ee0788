namespace Torvane;

/// <summary>Two clans send one player each.</summary>
sealed class ClanMatchMode() : MatchMode("ClanMultiPlayerGame", "LoadingClanEndLessMulti");

/// <summary>A match of the clans' tournament.</summary>
sealed class ClanTourMode() : MatchMode("MultiClanTour", "LoadingMultiClanTour")
{
    public override bool Brings(Belonging thing) => thing switch
    {
        Belonging.Gears => ClanConfig.instance.topBaGe,
        Belonging.GoldenShips => ClanConfig.instance.topGoSh,
        _ => base.Brings(thing),
    };

    public override PvPMode Type => PvPMode.ClanTour;

    protected override string Home => WayBack.Here;
}
