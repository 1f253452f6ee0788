/*
 * Shows the screens of a match season over invented figures. The marked methods hand Of a number
 * of points and an action; Of writes the player's figures, runs the action and returns a bare
 * scene object. The screens open themselves and are not added to that page.
 */
namespace Torvane;

/// <summary>The gallery's pages on the season of live matches, its boards and races.</summary>
static class SeasonPages
{
    [GalleryPage("Seasons/The running one")]
    static SceneObject Season() => Of(2900, UIPVPSeason.Show);

    [GalleryPage("Seasons/Stages of the day")]
    static SceneObject Stages() => Of(2900, UIPVPRewardNew.Show);

    [GalleryPage("Seasons/What the stages want")]
    static SceneObject StageHelp() => Of(2900, UIPVPStages.Show);

    [GalleryPage("Seasons/Gifts of the leagues")]
    static SceneObject Leagues() => Of(2900, UIPVPReward.Show);

    [GalleryPage("Seasons/The end of one")]
    static SceneObject End() => Of(31_000, UIPVPSeasonClaim.Show);

    [GalleryPage("Seasons/Ranking")]
    static SceneObject Ranking() => Of(2900, UIPVPRanking.Show);

    [GalleryPage("Seasons/Prizes of the arena")]
    static SceneObject Arena() => Of(2900, ArenaRewardPopup.Show);

    /// <summary>
    /// Reading, joining and showing hang on one another: each begins in the callback of the one
    /// before, so the screen opens only once the join has called back. What the callbacks carry is
    /// ignored.
    /// </summary>
    [GalleryPage("Seasons/Race of the day")]
    static SceneObject Race() =>
        Of(2900, static () => PvpTournamentManager.ReadData(static _ => PvpTournamentManager.JoinNewPvpTour(static _ => UIPvpTournament.Instance.Show())));

    [GalleryPage("Seasons/Prizes of the race")]
    static SceneObject RacePrizes() => Of(2900, UIPvpTournament.ClickInfo);

    [GalleryPage("Seasons/All tours")]
    static SceneObject Tours() => Of(2900, TourLeaderboard.Show);

    static SceneObject Of(int points, Action show)
    {
        DecodeData.Set(GAMESTATE.PVP_POINT, points);
        ItemManager.combatPower = 200_000;
        ItemManager.SetTodayPvPPoint(140);
        // Runs last, as a screen that reads the figures while opening would miss later ones.
        show();
        return new("Page");
    }
}
