/*
 * Shows the survival mode's entries, squad popup, masters and waiting room. The popups open by
 * themselves and leave the page an empty object; only the room is built into its page, since it
 * must be filled by hand with players and a time.
 */
namespace Torvane;

/// <summary>The gallery's pages on survival.</summary>
static class SurvivalPages
{
    [GalleryPage("Survival/Entry of a hundred")]
    static SceneObject Hundred() => Entry(PvPSurvivalType.Survival100);

    [GalleryPage("Survival/Entry of thirty")]
    static SceneObject Thirty() => Entry(PvPSurvivalType.Survival30);

    [GalleryPage("Survival/Entry of squads")]
    static SceneObject Squads() => Entry(PvPSurvivalType.SurvivalSquad);

    [GalleryPage("Survival/A squad")]
    static SceneObject Squad()
    {
        UiPlaySurvivalGame.Show(isQuickPlay: false);
        return new("Page");
    }

    [GalleryPage("Survival/The masters")]
    static SceneObject Masters()
    {
        UIMasterLeague.Show();
        return new("Page");
    }

    [GalleryPage("Survival/A room fills")]
    static SceneObject Room()
    {
        GAMESTATE.survivalSetting.type = PvPSurvivalType.Survival100;
        var page = new SceneObject("Page");
        var ui = (UISurvivalRoom)null;
        foreach (var part in UISurvivalRoom.Build().Take(1))
        {
            // The component is kept because the calls below fill it; they need it to be there, so
            // the first part built must carry a UISurvivalRoom.
            ui = part.Get<UISurvivalRoom>();
            page.Add(part);
        }
        var room = new PvPSurvivalRoom { users = [.. People.All.Take(64).Select(static person => new PvPSurvivalUser { avaOff = person.Avatar })] };
        ui.UpdateJoinedPlayer(64, 100, room);
        ui.UpdateEstimateTime(ItemManager.ConvertUTCtimeToTimestamp(TimeFromToGoogle.UtcNow.AddSeconds(21)));
        return page;
    }

    static SceneObject Entry(PvPSurvivalType type)
    {
        // Written before the popup opens, so that it finds the chosen type. As milliseconds,
        // 15,129,000 come to 4 hours, 12 minutes and 9 seconds.
        GAMESTATE.survivalSetting = new() { type = type, tillEndMs = 15_129_000 };
        UISurvivalPlayCost.Instance.Open();
        return new("Page");
    }
}
