/*
 * Builds a scrolling list from CrossAdsManager.MoreGames, one row for each game whose
 * enableMoreGame is set; a click on a row opens that game's own adsUrl, and an empty list leaves
 * the frame without rows.
 */
namespace Torvane;

/// <summary>The makers' other games, one below the other.</summary>
public class MoreAdsControllerPopup : SingletonPopup<MoreAdsControllerPopup>
{
    public static void Show() => Instance.Open();

    protected override Element Build()
    {
        var rows = new ScrollView(EventRow.Width, 720, gap: 12);
        foreach (var app in CrossAdsManager.MoreGames)
            rows.Add(new EventRow(app.adsTitle, app.adsRate, new WebImage(app.adsIconUrl, 88, 88, "Ads"), clicked: () => Links.Open(app.adsUrl)));
        return new PopupFrame(Text("btn_more_games"), 660, 860, Hide) { rows.Scaled(0.9f).At(0, -30) };
    }
}
