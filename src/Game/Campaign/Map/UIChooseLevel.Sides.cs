/*
 * Fills the places beside the campaign map with the pilot, the weekly quest and the two event
 * buttons. OnBegin calls ShowSideButtons and SetInfoPilot before it turns to the tutorial, so both
 * run in the very first game too, while CheckShowQuest runs only without it. Each click handler
 * opens its popup and puts out the badge on its button; SetInfoPilot lights the pilot's again
 * while his energy is low.
 */
namespace Torvane;

/// <summary>What stands beside the map: the pilot, and the ways to events.</summary>
public partial class UIChooseLevel
{
    /// <summary>
    /// OnWake shows the pilot button from level 21 on. Energy counts as low below 10, so 10 itself
    /// stays white and without a badge.
    /// </summary>
    const int FirstPilotLevel = 21, LowPilotEnergy = 10;

    public Button btnMainStage, btnEvent7Day, btnPilot;

    /// <summary>They stand beside the road; other modes need the room.</summary>
    public SceneObject sides;

    public Badge notiMainStage, notiEvent7Day, notiPilot;
    public Label txtTimeEvent7Day, txtPilotLevel, txtEnergy;
    public Image imgPilot;
    public RectTransform rectPilotEnergy;

    /// <summary>The quest of the week.</summary>
    public SceneObject questObject;

    /// <summary>Not between the end of a chain and the next week.</summary>
    public void CheckShowQuest() => questObject.SetActive(WeekyQuestManager.IsOpen && (WeekyQuestManager.CurrentQuest > 1 || WeekyQuestManager.IsCollecting));

    public void ClickMainStage()
    {
        UIClearedCampaign.Show();
        // Takes away only the mark for something new: rewards that still wait are counted again by
        // the next ShowSideButtons.
        ItemManager.isNotiMainStage = true;
        notiMainStage.Host.SetActive(false);
    }

    public void ClickEvent7Day()
    {
        notiEvent7Day.Host.SetActive(false);
        UINewbieEvent.Show();
    }

    public void ClickPilot()
    {
        UIPilotForce.Show();
        notiPilot.Host.SetActive(false);
    }

    /// <summary>Shows the pilot who flies along, and how tired he is.</summary>
    public void SetInfoPilot()
    {
        var pilot = PilotManager.GetPilotUsing();
        rectPilotEnergy.Host.SetActive(pilot > 0);
        imgPilot.At(0, pilot > 0 ? 23 : 0); // alone he stands in the middle
        if (pilot == 0)
        {
            imgPilot.Picture = Atlas.Load(Icon.PathOf("pilot"));
            (txtPilotLevel.Text, txtEnergy.Text) = ("", "");
            notiPilot.Host.SetActive(false);
            return;
        }
        PilotManager.UpdatePilotEnergy(pilot);
        var energy = PilotManager.GetPilotEnergy(pilot);
        // Pilots count from 1 and pictures from 0, so pilot 1 takes picture 0. A number beyond the
        // list gets the general icon.
        imgPilot.Picture = UIRewardAll.sprPilot.ElementAtOrDefault(pilot - 1) ?? Atlas.Load(Icon.PathOf("pilot"));
        txtPilotLevel.Text = Text("txt_lv_x", PilotManager.GetPilotLevel(pilot));
        // Without the cast, whole-number division would leave the bar empty until the energy is
        // full.
        rectPilotEnergy.LocalScale = new(energy / (float)SyncDataUtil.MAX_PILOT_ENERGY, 1);
        txtEnergy.Text = $"{energy}/{SyncDataUtil.MAX_PILOT_ENERGY}";
        txtEnergy.Tint = energy < LowPilotEnergy ? new(1, 0, 0) : Color.White;
        notiPilot.Host.SetActive(energy < LowPilotEnergy);
    }

    void ShowSideButtons()
    {
        if (ItemManager.GetDayTotalPlay() >= MainStageFromDay)
        {
            var tabs = NewbieEventManager.ClearedCampaignQuests;
            var isNew = !ItemManager.isNotiMainStage && Array.Exists(tabs, static tab => !tab.IsOpen);
            btnMainStage.Host.SetActive(true);
            // Waiting rewards go before news: with 3 waiting the badge gets 3, with none it gets
            // -1 for an unseen closed tab, or else 0.
            notiMainStage.Count = tabs.Sum(static tab => tab.Waiting) is > 0 and var waiting ? waiting : isNew ? -1 : 0;
        }
        if (NewbieEventManager.IsNewbieEvent())
        {
            btnEvent7Day.Host.SetActive(true);
            ShowTime();
            txtTimeEvent7Day.Every(1, 1, ShowTime);
            notiEvent7Day.Count = NewbieEventManager.Waiting();
        }

        void ShowTime() => txtTimeEvent7Day.Text = NewbieEventManager.TimeLeft.ToShortText();
    }
}
