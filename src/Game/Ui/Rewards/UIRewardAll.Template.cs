/*
 * Builds the screen once, empty and hidden, when OnWake runs; Present and the methods it calls
 * fill it for each result. Four layers share the canvas from back to front: icons that fly past,
 * the sheet with the result, the rewards on their way out, and the achievement notice. look
 * governs the sheet and noticeLook the notice, so that each can fade without the other.
 */
namespace Torvane;

// How a result looks: light behind the rewards, above them what they are for, below them the way on.
public partial class UIRewardAll
{
    /// <summary>
    /// Below the 101 of ToastManager on the same sorting layer, so toasts lie above a result.
    /// </summary>
    const int Order = 50;
    const float Middle = 40, Gap = 16;

    /// <summary>Everything that takes the screen while a result is on it.</summary>
    public SceneObject uiReward;

    /// <summary>What comes when the rewards have landed.</summary>
    public Column uiRewardResult;

    /// <summary>
    /// What stands on the board: Arrange adds to it, and Clear empties it after offering each
    /// reward to the wallet and passing the rest to Stow.
    /// </summary>
    public List<ItemRewardAll> itemReward = [];
    public Label txtTitle, txtTitleSub, txtTimeSub, txtMode, txtGetMore, txtBuffDamage, achievement;
    public Column topSub;
    public Image unlockMode, achivementNoti;
    public Row skin2Obj;
    public Icon imgSkin1, imgSkin2;
    public MainButton btnClaim;
    public PushButton btnVideoX2;
    public SideButton btnGoEvent;

    Canvas ground;
    CanvasGroup look;
    readonly CanvasGroup noticeLook = new();
    Rays rays;
    Element board, air, past, head;
    RewardWallet wallet;

    void Build()
    {
        var sheet = new Sheet("Result", dark: 0.96f)
        {
            new Button(1440, 2560, ClickBeside) { TakesHaste = true },
            new Rays(900).At(0, Middle).Out(out rays),
        };
        look = new();
        sheet.Host.Add(look);
        head = new Sheet("Head").Sized(720, 120);
        head.Add(new TitlePlate("").Out(out TitlePlate plate));
        txtTitle = plate.text;
        head.Add(new Column(2)
        {
            new Label("", 28, Ink.Gold).Out(out txtTitleSub), new Label("", 24, Ink.Ice, 680, 32).Out(out txtTimeSub),
        }.Pin(0.5f, 1).At(0, -112).Out(out topSub));
        // The height of 10 lasts only until Arrange computes it from the rows.
        board = new Sheet("Board").Sized(720, 10);
        uiRewardResult = new Column(14, 640, 0, VerticalAlign.Top)
        {
            new Image("ui/card", 420, 84)
            {
                new Icon("unlock", 44, Ink.Green).Pin(0, 0.5f).At(22, 0), new Label("", 28, Ink.Green, 320, 44).At(24, 0).Out(out txtMode),
            }.Out(out unlockMode),
            new Row(20) { new Icon("ship", 110).Out(out imgSkin1), new Icon("next", 40, Ink.Dim), new Icon("ship", 110).Out(out imgSkin2) }.Out(out skin2Obj),
            new Label("", 26, Ink.Ice).Out(out txtGetMore),
            new Label("", 26, Ink.Green).Out(out txtBuffDamage),
            new MainButton(Text("btn_claim"), ClickClaim, 380, 100) { TakesHaste = true }.Out(out btnClaim),
            new PushButton(Text("btn_claim_x2"), ClickVideoX2, 380, 92, "green", RewardVideo.Sign) { new VideoStateAutoCheck() }.Out(out btnVideoX2),
            new SideButton("", ClickGoEvent, 380, 76, "calendar").Out(out btnGoEvent),
        };
        sheet.Add(head);
        sheet.Add(board);
        sheet.Add(uiRewardResult);
        (air, past) = (new Sheet("Air"), new Sheet("Past"));
        ground = new("Rewards", Order, SortingLayers.Of("dialog"))
        {
            past,
            sheet.Hidden().Out(out uiReward),
            air,
            new Image("ui/bubble", 480, 92)
            {
                noticeLook,
                new Icon("trophy", 56).Pin(0, 0.5f).At(26, 0), new Label(Text("txt_achievement_reached"), 27, Ink.Gold, 370, 36).At(34, 17),
                new Label("", 22, Ink.Ice, 370, 30).At(34, -18).Out(out achievement),
            }
                .Hidden().Out(out achivementNoti),
        };
        Host.Add(ground.Host);
        // A function and not a list, so that each call sees the queue as it is then, with the
        // result on view in front. Leave sets current to null before Clear turns to the wallet, so
        // a result that is being claimed is no longer among them.
        wallet = new(air, () => current == null ? showDataQueue : showDataQueue.Prepend(current));
    }
}
