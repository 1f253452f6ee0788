/*
 * Keeps one of three groups of objects active and gives its tab picture 1, the others picture 0.
 * The group chosen by the static index opens at once, while the buttons get their handlers from a
 * coroutine that waits first. Taps on the boss tab and on the start button must also pass a check
 * of the player's level. A new or continued endless run then leaves the scene by way of a saved
 * flag.
 */
namespace Torvane;

/// <summary>Tabs that stand in the world as things to tap: the campaign, the bosses and endless mode, with the button that starts an endless run.</summary>
public class ChoselevelManager : Component
{
    const int LastLevelWithout = 3;
    const float WiredAfter = 2;

    /// <summary>The tab to begin with: 0 campaign, 1 endless, else the bosses.</summary>
    public static int indexBeginShow;

    public SceneObject groupCampaign, groupBoss, groupEndless;
    public EventClickButton btnCampaign, btnBoss, btnEndless, startEndless;

    protected override void OnBegin()
    {
        Run(ActiveClick());
        Open(indexBeginShow switch { 0 => groupCampaign, 1 => groupEndless, _ => groupBoss });
    }

    /// <summary>A tap that was meant for the screen before this one opens nothing.</summary>
    public IEnumerator<Wait> ActiveClick()
    {
        // Until these two seconds are over no handler is attached, so an early tap does nothing at
        // all, not even a click sound.
        yield return WiredAfter;
        btnBoss.OnClickButton += HandleEventManagerOnClickBoss;
        btnCampaign.OnClickButton += HandleEventManagerOnClickCampaign;
        btnEndless.OnClickButton += HandleEventManagerOnClickEndless;
        startEndless.OnClickButton += HandleEventManagerOnClickOffline;
    }

    public void HandleEventManagerOnClickCampaign()
    {
        SoundManager.PlayClick();
        Open(groupCampaign);
    }

    public void HandleEventManagerOnClickEndless()
    {
        SoundManager.PlayClick();
        Open(groupEndless);
    }

    public void HandleEventManagerOnClickBoss()
    {
        SoundManager.PlayClick();
        if (IsFarEnough())
            Open(groupBoss);
    }

    public void HandleEventManagerOnClickOffline()
    {
        const string SavedRun = "SaveGameNew";
        SoundManager.PlayClick();
        if (!IsFarEnough())
            return;
        // Only a stored 1 brings up the question, and both answers end in Start: yes keeps the 1,
        // no writes 0. Any other value starts anew without asking.
        if (WKEncryptedData.GetInt(SavedRun) == 1)
            DialogConfirm.Show(Text("msg_you_want_continue"), () => Start(isSaved: true), () => Start(isSaved: false));
        else
            Start(isSaved: false);

        static void Start(bool isSaved)
        {
            // A new run raises this flag; a continued one leaves it as it was.
            DialogItemManager.check |= !isSaved;
            WKEncryptedData.SetInt(SavedRun, isSaved ? 1 : 0);
            WaitScene.LoadScene("LoadingEndLess");
        }
    }

    static bool IsFarEnough()
    {
        // Level 3 is refused and level 4 passes. The refusal shows its own message, so callers
        // just stop.
        if (ItemManager.PlayerLevel > LastLevelWithout)
            return true;
        ToastManager.Show(Text("msg_pass_x_lv_campaign_first", LastLevelWithout));
        return false;
    }

    void Open(SceneObject group)
    {
        foreach (var (each, tab) in new[] { (groupCampaign, btnCampaign), (groupBoss, btnBoss), (groupEndless, btnEndless) })
        {
            each.SetActive(each == group);
            tab.Get<ImageChange>().ChangeImage(each == group ? 1 : 0);
        }
    }
}
