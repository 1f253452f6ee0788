/*
 * Names the turns of the tour clock that TournamentHandler announces.
 */
namespace Torvane;

public enum EventFireState { StartTournament, StartReward, EndTournament }
