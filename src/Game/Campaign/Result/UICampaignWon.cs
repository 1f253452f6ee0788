/*
 * Builds and opens the popup that follows a won campaign. IsDue tells whether it is still owed,
 * and Show marks it as told and fills in the text before opening. Show does not ask IsDue itself,
 * so a caller has to.
 */
namespace Torvane;

/// <summary>Praises the player who has won the last level, once, and says what is left to win.</summary>
public class UICampaignWon : SingletonPopup<UICampaignWon>
{
    const string Told = "CampaignWon";
    const float Roll = 210;

    public Label txtLeft;

    public static bool IsDue => ItemManager.IsCampaignWon && WKEncryptedData.GetInt(Told) == 0;

    public static void Show()
    {
        const int Levels = SyncDataUtil.MAX_LEVEL;
        // Stored before the popup opens, so IsDue is false from here on, however the popup is
        // closed.
        WKEncryptedData.SetInt(Told, 1);
        // What is left is the levels times the difficulties, less the stars already won.
        var ui = Instance;
        ui.txtLeft.Text = Text("txt_campaign_won", Levels, Levels * CampaignDifficulty.Count - ItemManager.CampaignStars(),
            DifficultyTile.NameOf(CampaignDifficulty.Hard), DifficultyTile.NameOf(CampaignDifficulty.Crazy));
        ui.Open();
    }

    public void ClickOk() => Hide();

    public void ClickCampaign() => Hide(static () => HomeController.Instance.ClickSingleplayer());

    protected override Element Build() => new PopupFrame(Text("title_campaign_won"), 600, 900, ClickOk)
    {
        new Rays(520).At(0, 220),
        new Icon("ui/crown", 210).At(0, 220),
        new Label("", 28, Ink.Ice, 500, 140, wrap: true).At(0, 32).Out(out txtLeft),
        new Well(500, Roll) { new ClipBox(), Bosses() }.At(0, -156),
        new MainButton(Text("btn_campaign"), ClickCampaign, 340).At(0, -356),
    };

    /// <summary>All who stood in the way, as a film ends with its cast.</summary>
    static Label Bosses()
    {
        // One name for every BossEvery levels, numbered from 1 to match the text keys.
        var bosses = Enumerable.Range(1, SyncDataUtil.MAX_LEVEL / LevelManager.BossEvery);
        // Hung by its top edge one well's height down, so the names start just below the visible
        // part and scroll up into it.
        var roll = new Label(Text(() => string.Join("\n", bosses.Select(static boss => Text("txt_boss_name" + boss)))), 26, Ink.Gold).Pin(0.5f, 1).At(0, -Roll);
        roll.Host.Add(new ScrollRectMovement { startMoveDelay = 0.5f, autoMoveSpeed = 50, topContentMovementHigh = roll.TextHeight });
        return roll;
    }

    [GalleryPage("Popups/Campaign won")]
    static SceneObject Example() => PopupPages.Page(Show);
}
