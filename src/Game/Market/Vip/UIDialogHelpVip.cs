/*
 * Adds to the rule for earning points a line on the next level, while there is one.
 */
namespace Torvane;

/// <summary>Where VIP points come from, and how many are missing.</summary>
public class UIDialogHelpVip : HelpPopup<UIDialogHelpVip>
{
    protected override (string Icon, string Text)[] Lines
    {
        get
        {
            var (level, points) = (DecodeData.Get(GAMESTATE.VIP), DecodeData.Get(GAMESTATE.VIP_POINT));
            (string, string) rule = ("credit", Text("msg_vip_points"));
            // The top level has no next one to count towards. Below it, an entry of 500 and 320
            // points held leave 180.
            return level == InAppManager.MostVip
                ? [rule]
                : [rule, ("crown", Text("msg_need_x_vip_point_for_vip", InAppManager.pointVipMax[level] - points, level + 1))];
        }
    }

    public static void Show() => Instance.Open();
}
