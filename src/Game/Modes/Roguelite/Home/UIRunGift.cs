/*
 * Shows what a gift of the map holds and how to get it. Show adds a cell for each reward to the
 * parts that Build made, then lets the reward's state decide the text, the caption and what the
 * button does.
 */
namespace Torvane;

/// <summary>What is in a gift of the map, and what it takes.</summary>
public class UIRunGift : SingletonPopup<UIRunGift>
{
    public Row items;
    public Label condition;
    public MainButton btnPass;

    public static void Show(ChapterDataSO.Rewards reward)
    {
        var ui = Instance;
        foreach (var item in reward.Data)
        {
            var look = RewardLook.Of(item.Kind);
            var cell = new ItemCell("gift", RewardLook.CountOf(item.Kind, item.Amount), look.Tier, 124, () => UIItemInfo.Show(item.Kind));
            cell.icon.Picture = look.Icon;
            ui.items.Add(cell);
        }
        // This state alone decides between the pass and the wave condition, for all three parts
        // below.
        var needsPass = reward.State == RaduvizoZ.CONSTANTS.REWARD_STATES.DISABLE;
        ui.condition.Text = needsPass ? Text("run_pass_does") : Text("txt_reward_condition", reward.ConditionValue);
        ui.btnPass.caption.Text = Text(needsPass ? "run_pass" : "title_ok");
        // Passes on what follows the closing: the shop, where the pass is sold, or nothing for a
        // plain OK.
        ui.btnPass.Clicked = () => ui.Hide(needsPass ? UIWatchAds.Show : null);
        ui.Open();
    }

    protected override Element Build() => new PopupFrame(Text("title_reward"), 560, 430, () => Hide())
    {
        new Row(14).At(0, 70).Out(out items),
        new Label("", 26, Ink.Ice, 480, 76, wrap: true).At(0, -42).Out(out condition),
        new MainButton("", null, 320).At(0, -134).Out(out btnPass),
    };
}
