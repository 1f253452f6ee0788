/*
 * Congratulates on the finished campaign and counts the stars still missing. IsDue tells whether
 * to call Show, which does not check it again; both buttons close the popup.
 */
namespace Torvane;

/// <summary>Praises the player who has won the last level, once, and says what is left to win.</summary>
public class UICampaignWon : SingletonPopup<UICampaignWon>
{
    const string Told = "CampaignWon";

    public Label txtLeft;

    public static bool IsDue => ItemManager.IsCampaignWon && WKEncryptedData.GetInt(Told) == 0;

    /// <summary>
    /// The mark is set before the popup opens, so IsDue is false from then on. Each level has one
    /// star per difficulty: 60 levels on 3 difficulties with 100 stars won would leave 80.
    /// </summary>
    public static void Show()
    {
        const int Levels = SyncDataUtil.MAX_LEVEL;
        WKEncryptedData.SetInt(Told, 1);
        var ui = Instance;
        ui.txtLeft.Text = Text("txt_campaign_won", Levels, Levels * CampaignDifficulty.Count - ItemManager.CampaignStars(),
            DifficultyTile.NameOf(CampaignDifficulty.Hard), DifficultyTile.NameOf(CampaignDifficulty.Crazy));
        ui.Open();
    }

    public void ClickOk() => Hide();

    /// <summary>
    /// The campaign opens from the callback given to Hide.
    /// </summary>
    public void ClickCampaign() => Hide(static () => HomeController.Instance.ClickSingleplayer());

    protected override Element Build() => new PopupFrame(Text("title_campaign_won"), 600, 640, ClickOk)
    {
        new Rays(520).At(0, 90),
        new Icon("ui/crown", 210).At(0, 90),
        new Label("", 28, Ink.Ice, 500, 140, wrap: true).At(0, -98).Out(out txtLeft),
        new MainButton(Text("btn_campaign"), ClickCampaign, 340).At(0, -226),
    };
}
