namespace Torvane;

/// <summary>
/// The way into a live match without the lobby, for who looks closer: <c>./play --scene Duel --bot</c>, or
/// "Duel of four", "of teams", "of champions", "by chance", "with a vote" and "together". "Survival" is
/// whichever room is open on the day, so <c>--date 2027-01-04</c> has a hundred players, a Saturday squads.
/// </summary>
static class DuelRange
{
    [Scene("Duel")]
    static IEnumerable<SceneObject> Two() => Seek(DuelKind.Two);

    [Scene("Duel of four")]
    static IEnumerable<SceneObject> Four() => Seek(DuelKind.Four);

    [Scene("Duel of teams")]
    static IEnumerable<SceneObject> Teams() => Seek(DuelKind.Teams);

    [Scene("Survival")]
    static IEnumerable<SceneObject> Survival() => [new("Seek") { new SurvivalSeeker() }];

    [Scene("Duel together")]
    static IEnumerable<SceneObject> Together() => Seek(DuelKind.Two, PVPType.PvPCoUp);

    [Scene("Duel of champions")]
    static IEnumerable<SceneObject> Champions() => Seek(DuelKind.Two, PVPType.PvP1vs1Champion);

    [Scene("Duel by chance")]
    static IEnumerable<SceneObject> ByChance()
    {
        PVPRandomModeController.Init(true, 3_600_000);
        return Seek(DuelKind.Two);
    }

    [Scene("Duel with a vote")]
    static IEnumerable<SceneObject> WithVote()
    {
        PvPLevelGenerator.IncreaseMatchCount();
        TZScript.PvpMultiverseManager.Init(new() { ontime = true, tillEndMs = 3_600_000 });
        return Seek(DuelKind.Two);
    }

    static IEnumerable<SceneObject> Seek(DuelKind kind, PVPType type = 0) => [new("Seek") { new Seeker { kind = kind, type = type == 0 ? kind.Free : type } }];

    sealed class Seeker : PvPModeManager
    {
        public DuelKind kind;
        public PVPType type;

        protected override void OnBegin()
        {
            base.OnBegin();
            After(0, () => MatchSearch.QuickPlay(kind.Ask(type)));
        }
    }

    sealed class SurvivalSeeker : Component
    {
        protected override void OnBegin() => PavoRequestBehaviour.RequestPvPSetting(static schedule =>
        {
            HomeController.TakeSchedule(schedule);
            if (SurvivalSetting.IsSquad)
                SurvivalHomeManager.SendQuickJoinSquad();
            else
                SurvivalHomeManager.SendJoinCmd();
        });
    }
}
