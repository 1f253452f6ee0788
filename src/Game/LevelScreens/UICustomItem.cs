namespace Torvane;

/// <summary>Prepares a campaign level or an endless run. Until it is there, only the difficulty is chosen.</summary>
[StandIn]
public static partial class UICustomItem
{
    public static void Show(bool isEndless)
    {
        if (isEndless)
            WaitScene.LoadScene("LoadingEndLess");
        else
            ConfigDifficulCampaign.Show();
    }
}
