using Torvane.ZELPlugins;

namespace Torvane;

/// <summary>A question whose one button names a cost, as a rule a video.</summary>
[StandIn]
public partial class DialogConfirmAds : SingletonPopup<DialogConfirmAds>
{
    public static void Show(string content, Action OnYesAction = null, Action OnNoAction = null, string title = "", Align align = Align.Center,
        int fontSize = 30, float lineSpacing = 2, TypeRewardAll typeCost = TypeRewardAll.NONE, string textCost = "Watch Ads", float sizeButton = 350) =>
        OnNoAction?.Invoke();
}
