namespace Torvane;

/// <summary>
/// Goes round a plan of what comes between a battle and its result: "i"
/// an offer, "a" an advertisement, anything else nothing. After the first
/// start there is nothing for a few battles, and nothing below a level.
/// </summary>
public class AdShowHandler(string config, int maxDelayCountToEnableShowAd, int minLevel)
{
    const string FirstOpen = "checkAdShowFirstOpen";

    readonly AdShowAction[] plan = ParseAdShowActionConfig(config);
    int delayShowCount, next;

    public AdShowAction GetNextAdShowAction()
    {
        if (WKEncryptedData.GetInt(FirstOpen, 1) == 1 && maxDelayCountToEnableShowAd >= delayShowCount)
        {
            if (++delayShowCount == maxDelayCountToEnableShowAd)
                WKEncryptedData.SetInt(FirstOpen, 0);
            return AdShowAction.Nothing;
        }
        if (ItemManager.PlayerLevel < minLevel)
            return AdShowAction.Nothing;
        var action = plan[next];
        next = (next + 1) % plan.Length;
        return action;
    }

    public static AdShowAction[] ParseAdShowActionConfig(string config) => string.IsNullOrEmpty(config) ? [AdShowAction.AdmobShow] :
    [
        .. config.Select(static step => step switch
        {
            'i' => AdShowAction.InappPopup,
            'a' => AdShowAction.AdmobShow,
            _ => AdShowAction.Nothing,
        }),
    ];
}
