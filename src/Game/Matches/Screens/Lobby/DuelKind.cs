namespace Torvane;

/// <summary>What distinguishes duels of two, of four, and of teams.</summary>
/// <param name="Number">Under which the starts in its super league are counted.</param>
/// <param name="LeastPower">Of the player, for any match but those of two.</param>
/// <param name="Delay">Seconds from the full room of any opponents to the battle.</param>
public sealed record DuelKind(int Number, PVPType Free, PVPType Super, PvPMode Mode, int Players, int LeastPower, int Delay, ModePlay Report)
{
    public const int SuperPower = 200_000, SuperStarts = 10, SuperFromVideo = 5, LongDelay = 5;

    public static readonly DuelKind
        Two = new(1, PVPType.PvP1vs1, PVPType.PvP1vs1Super, PvPMode.PVP2, 2, 0, 3, ModePlay.PvP2),
        Teams = new(2, PVPType.PvP2vs2, PVPType.PvP2vs2Super, PvPMode.PVPTeam, 4, 70_000, 5, ModePlay.PvPTeam),
        Four = new(3, PVPType.PvP1vs3, PVPType.PvP1vs3Super, PvPMode.PVP4, 4, 70_000, 5, ModePlay.PvP4);

    /// <summary>Starts in its super league today.</summary>
    public int Starts => ItemManager.GetRemainSuperLeague(Number);

    public bool IsOfTeams => this == Teams;

    /// <summary>How it is won.</summary>
    public string Goal => Text(this == Four ? "txt_four_about" : IsOfTeams ? "txt_teams_about" : "txt_two_about");

    /// <summary>What is flown outside its leagues. Four draw random ships only there; two do in their free league, too.</summary>
    public PVPType OutOfLeague => this == Four && PVPRandomModeController.isOnline ? PVPType.PVP1vs3Random : Free;

    /// <summary>The kind of a match that a code leads to.</summary>
    public static DuelKind Of(PVPType type) =>
        type is PVPType.PvP2vs2 or PVPType.PvP2vs2Super ? Teams : type is PVPType.PvP1vs3 or PVPType.PvP1vs3Super or PVPType.PVP1vs3Random ? Four : Two;

    /// <summary>Whoever came by a code, or stakes crystals, has longer to look around. All in the room must find the same.</summary>
    public PvPGameConfig Ask(PVPType type, int bet = 0, BetType betType = BetType.Gold, string code = "") =>
        PvPGameConfig.CreateGameConfig(Players, bet, betType, code, type, code != "" || bet > 0 && betType == BetType.Crystal ? LongDelay : Delay);
}
