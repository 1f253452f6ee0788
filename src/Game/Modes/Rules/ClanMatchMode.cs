namespace Torvane;

/// <summary>Two clans send one player each.</summary>
sealed class ClanMatchMode() : MatchMode("ClanMultiPlayerGame", "LoadingClanEndLessMulti");

/// <summary>A match of the clans' tournament.</summary>
sealed class ClanTourMode() : MatchMode("MultiClanTour", "LoadingMultiClanTour")
{
    public override bool HasGears => ClanConfig.instance.topBaGe;

    public override bool HasGoldenShips => ClanConfig.instance.topGoSh;

    public override PvPMode Type => PvPMode.ClanTour;

    protected override string Home => WayBack.Here;
}
